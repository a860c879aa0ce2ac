/*
 * Stands in for audible playback: cues write to the journal and keep the set of playing names, so
 * a repeated Start or Stop is recorded again but told only once.
 */
#include "headless/world/Sounds.h"

#include "headless/world/Journal.h"

class Sounds::Cue : public SoundCue {
 public:
  Cue(Sounds& sounds, std::string name) : name(std::move(name)), m_sounds(sounds) {}
  void Start() override {
    m_sounds.m_journal.Record(name, "Start");
    if (m_sounds.playing.insert(name).second) m_sounds.m_journal.Tell(name, "plays");
  }
  void Stop() override {
    m_sounds.m_journal.Record(name, "Stop");
    if (m_sounds.playing.erase(name)) m_sounds.m_journal.Tell(name, "stops");
  }
  void Unpause() override { Start(); }
  const std::string name;

 private:
  Sounds& m_sounds;
};

SoundCue* Sounds::GetEvent(std::string_view name) {
  if (missing.count(name)) return nullptr;
  auto& event = m_events[std::string(name)];
  if (!event) event = std::make_unique<Cue>(*this, std::string(name));
  return event.get();
}

void Sounds::Remove(SoundCue& event) {
  // A copy, because erasing the event below destroys the cue that holds the name.
  const std::string name = dynamic_cast<Cue&>(event).name;
  m_journal.Record(name, "Remove");
  if (playing.erase(name)) m_journal.Tell(name, "stops");
  m_events.erase(name);
}
