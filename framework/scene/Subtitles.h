// Lines that are spoken in a scene: each shows its speaker's name and its text for a while, with its voice.
#pragma once
#include <initializer_list>
#include <optional>
#include <string_view>
#include <vector>

#include "client/Routine.h"
#include "client/Script.h"
#include "framework/scene/SceneScripts.h"

struct SubtitleRow {
  float m_nTotalShowTime;
  float m_fDelayShowTime;  // seconds since the line before it went
  int m_nNPCNameId;
  int m_nWordTextId;
  std::string_view m_sSoundGroupName = "";  // "" for a line without a voice
  std::string_view m_sSoundEventName = "";
  bool m_sIsCanStopSound = true;
  std::optional<Vornesk::Profession> only = {};  // the players who get it; none: everybody does
};
using SubtitleGroup = std::vector<SubtitleRow>;

SubtitleRow ForTieDan(SubtitleRow row);
SubtitleRow ForXuanYuanHuang(SubtitleRow row);
SubtitleRow ForSuRuoQin(SubtitleRow row);

// Speaks the lines one after another, from the next frame on. Each call starts over, and they end with the
// speaker.
void ToastSubititle(SceneEntity& speaker, const SubtitleGroup& lines);
// The same lines for every player, whatever their profession. Over once the last one has gone.
Routine Speak(SceneEntity& speaker, SubtitleGroup lines);

// Speaks on every entry:
//
//   Subtitles{{6, 0.2f, 40090, 71356, "Story_324", "Voice_Story_324_01"},
//             ForTieDan({2.2f, 0.1f, 40005, 71357, "Story_324", "Voice_Story_324_02"})}
struct Subtitles {
  using Script = class SubtitleScript;
  Subtitles(std::initializer_list<SubtitleRow> lines) : lines(lines) {}
  SubtitleGroup lines;

  void Describe(Surroundings& surroundings) const;
};

class SubtitleScript : public Script {
 public:
  SubtitleScript(SceneEntity& self, const Subtitles& subtitles) : Script(self), m_subtitles(subtitles) {}
  void OnObjectEnter(SceneEntity&) override;

 private:
  const Subtitles& m_subtitles;
};

extern template Behaviour::Behaviour(Subtitles);
