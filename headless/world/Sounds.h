// Sound events that are recorded instead of heard.
#pragma once
#include <map>
#include <memory>
#include <set>
#include <string>

#include "client/Sounds.h"

class Journal;

class Sounds : public SoundSystem {
 public:
  explicit Sounds(Journal& journal) : m_journal(journal) {}
  SoundCue* GetEvent(std::string_view name) override;
  SoundCue* CreateSound(std::string_view file) override { return GetEvent(file); }
  void Remove(SoundCue& event) override;

  std::set<std::string, std::less<>> missing;  // the client has every other event
  std::set<std::string, std::less<>> playing;

 private:
  class Cue;
  Journal& m_journal;
  std::map<std::string, std::unique_ptr<SoundCue>, std::less<>> m_events;
};
