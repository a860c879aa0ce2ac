/*
 * Speaks subtitle lines in a scene. SubtitleScript starts them on every entry through
 * ToastSubititle, which keeps the rows meant for the local player's profession and runs Speak on
 * the speaker. Speak shows them one by one through Line objects, and a counter in the shared state
 * lets a newer group stop an older one.
 */
#include "framework/scene/Subtitles.h"

#include "client/Character.h"
#include "client/Client.h"
#include "client/Surroundings.h"

static SubtitleRow For(Vornesk::Profession profession, SubtitleRow row) {
  row.only = profession;
  return row;
}
SubtitleRow ForTieDan(SubtitleRow row) { return For(Vornesk::Profession_TieDan, row); }
SubtitleRow ForXuanYuanHuang(SubtitleRow row) { return For(Vornesk::Profession_XuanYuanHuang, row); }
SubtitleRow ForSuRuoQin(SubtitleRow row) { return For(Vornesk::Profession_SuRuoQin, row); }

// Nobody speaks to the fourth profession.
static SubtitleGroup GetSubititleGroupInfoByProfession(Client& client, const SubtitleGroup& lines) {
  const PlayerCharacter* player = client.vornesk.GetLocalPlayer();
  SubtitleGroup heard;
  // Without a local player the list is empty, yet Speak still counts up and so stops an older
  // group.
  if (!player || player->GetProfession() > Vornesk::Profession_SuRuoQin) return heard;
  for (const SubtitleRow& row : lines) {
    if (!row.only || row.only == player->GetProfession()) heard.push_back(row);
  }
  return heard;
}

namespace {

// A line on the screen. It goes with its speaker, but not once the speaker has started over: the next line
// then takes its place.
class Line {
 public:
  Line(SceneEntity& speaker, const SubtitleRow& row)
      : m_speaker(speaker), m_row(row), m_group(speaker.shared.subtitleGroup) {
    Show(true);
  }
  ~Line() {
    if (m_speaker.shared.subtitleGroup == m_group) Show(false);
  }
  // A copy would hide the line a second time when it goes.
  Line(const Line&) = delete;

 private:
  void Show(bool shown) const {
    if (GamePlayingModule* module = m_speaker.client.game.GetGamePlayingModule()) {
      module->ShowSubititleUIAndPlaySound(shown, m_row.m_nNPCNameId, m_row.m_nWordTextId,
                                          m_row.m_sSoundGroupName, m_row.m_sSoundEventName,
                                          m_row.m_sIsCanStopSound);
    }
  }
  SceneEntity& m_speaker;
  const SubtitleRow& m_row;
  const int m_group;
};

}  // namespace

// Takes the lines by value: the coroutine keeps them, and each Line refers to its row across the
// waits.
Routine Speak(SceneEntity& speaker, SubtitleGroup lines) {
  const int group = ++speaker.shared.subtitleGroup;
  for (const SubtitleRow& row : lines) {
    co_await NextFrame();
    co_await WaitForSecond(row.m_fDelayShowTime);
    // A group that started as 8 stops here once another call has made the counter 9, before its
    // next line appears.
    if (speaker.shared.subtitleGroup != group) co_return;
    const Line line(speaker, row);
    co_await WaitForSecond(row.m_nTotalShowTime);
  }
}

void ToastSubititle(SceneEntity& speaker, const SubtitleGroup& lines) {
  speaker.Run(Speak(speaker, GetSubititleGroupInfoByProfession(speaker.client, lines)));
}

void Subtitles::Describe(Surroundings& surroundings) const {
  surroundings.entered = true;
  surroundings.passages.push_back({this, "lines"});
}

void SubtitleScript::OnObjectEnter(SceneEntity&) {
  ToastSubititle(self, m_subtitles.lines);
  // Reported as soon as the lines are started, not when they are over.
  client.log.Reached(&m_subtitles);
}

template Behaviour::Behaviour(Subtitles);
