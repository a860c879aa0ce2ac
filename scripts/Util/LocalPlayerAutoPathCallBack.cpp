// The player's automatic walks through the city: when one arrives, the step of the story that asked for it
// goes on. A walk that is broken off gives the input back, and its step has to be asked for again.
#include "scripts/Util/LocalPlayerAutoPathCallBack.h"

#include <fmt/format.h>

#include <utility>

#include "client/Character.h"
#include "client/Client.h"
#include "client/SharedTable.h"
#include "framework/City.h"
#include "framework/Movies.h"
#include "framework/Registry.h"
#include "framework/Windows.h"
#include "framework/scene/CutScene.h"
#include "framework/scene/Steps.h"

namespace {

// Follows one walk at a time. A request waits in client.shared.AutoPathCallBackTag until the
// controller enters kAutoPathForDalo, then moves to m_tag. OnThink watches the walk, and the
// change to another state ends it and decides through isNormalEnd whether the step is run.
class LocalPlayerAutoPathCallBack : public Script {
 public:
  using Script::Script;

  // A walk that starts while another one runs replaces it: nothing ends.
  void OnFSMStateChange(Vornesk::ControllerState state) override {
    const bool walked = std::exchange(m_walks, state == Vornesk::kAutoPathForDalo);
    // Cleared at each change of state, so that an arrival counts for the walk it ended and not for
    // a later one.
    const bool arrived = std::exchange(isNormalEnd, false);
    std::string& next = client.shared.AutoPathCallBackTag;
    // Taking the request empties the shared tag. A tag found there later therefore belongs to a
    // walk that has not begun, which OnThink and AutoPathForDaloCallBackFun rely on.
    if (m_walks && !next.empty()) m_tag = std::exchange(next, "");
    if (walked && !m_walks) AutoPathForDaloCallBackFun(arrived);
  }
  void OnThink() override;
  void OnBeforeSceneUnloaded() override { client.shared.AutoPathCallBackTag.clear(); }
  void UnLockBlackChapterTitle() override { ::UnLockBlackChapterTitle(client); }

 private:
  void AutoPathForDaloCallBackFun(bool arrived);

  std::string m_tag;  // the step that this walk is for
  bool m_walks = false;
  bool isNormalEnd = false;
};

const MixedScripts scripts = {
    {"Scripts/Util/LocalPlayerAutoPathCallBack", Alone<LocalPlayerAutoPathCallBack>{}}};

void LocalPlayerAutoPathCallBack::OnThink() {
  std::string& next = client.shared.AutoPathCallBackTag;
  // A request that no walk has taken within two seconds of AutoPathSentAt is dropped; otherwise a
  // later walk would pick up its tag.
  if (!m_walks && !next.empty() && client.clock.now >= client.shared.AutoPathSentAt + 2) {
    next.clear();  // the client doesn't begin that walk
    OnShowModuleWindow(client, false);
  }
  PlayerCharacter* player = m_walks ? Vornesk::CastToPlayer(&self) : nullptr;
  RPG_PlayerControllerComponent* controller = player ? player->GetController() : nullptr;
  if (!controller) return;
  // The key is checked first: a walk broken off in the same frame in which the controller reports
  // the end doesn't count as arrived, unless an earlier frame had noted it.
  if (controller->IsAnyKeyPressed()) {
    controller->SetState(Vornesk::kIdling);
  } else if (controller->GetState(Vornesk::kAutoPathForDalo).GetProperty("m_bIsNormalEndForDalo") != 0) {
    isNormalEnd = true;
  }
}

// The city's story triggers tell by the tag which dialogue was skipped.
Step TalkAt(std::string_view trigger, int dialogue, std::string_view tag) {
  // The closure copies the string views, not the text, so trigger and tag must be literals or live
  // as long as the steps table.
  return {[=](SceneEntity& self) {
    SceneEntity* listener = self.client.scene.GetEntity(trigger);
    if (!listener) return;
    self.client.shared.DialogueTag = tag;
    PlayDialogue(*listener, dialogue);
  }};
}

// A cut-scene behind a black screen. The player keeps its place.
struct CityScene {
  StoryCast cast;
  std::vector<std::string_view> shows;  // keys
  std::string_view starts;              // the role of the first camera
  std::vector<Step> then = {};
};
Step Play(CityScene scene) {
  return {[scene = std::move(scene)](SceneEntity& self) {
    Client& client = self.client;
    // The cast has to be set before GetRole can turn a role such as "Camera1" into the entity
    // "Story02_Camera".
    GetRolesEntityByKeys(client, scene.cast);
    SceneEntity* camera = GetRole(client, scene.starts);
    if (!camera) return;  // nobody would ever end it
    for (std::string_view key : scene.shows) {
      if (SceneEntity* shown = client.scene.GetEntity(key)) shown->SetVisible(true);
    }
    ShowMovie(client, SafeMain, false);
    SetVisiableOfMainUI(client, false);
    RoleToNextAction(client, camera);
    PlayBlackChapterTitleAndSetTag(client, -1);
    for (const Step& step : scene.then) step.take(self);
  }};
}

// Names start with "Tag_", which WalkToStep puts in front of the step it is given; an entry
// without that prefix could not be reached from there.
const std::pair<std::string_view, Step> steps[] = {
    {"Tag_RunToPuTiZi", TalkAt("StoryTrigger", 11, "DiaTag_RunToPuTiZi")},
    {"Tag_RunToSecond", TalkAt("MXStoryTrigger", 10027, "DiaTag_RunToSecond")},
    {"Tag_RunToThird", TalkAt("MXStoryTrigger", 10029, "DiaTag_RunToThird")},
    {"Tag_RunToFourth", Play({.cast = {{"Camera1", "Story02_Camera"}, {"Camera2", "Story02_Camera1"}},
                              .shows = {"JuQing_xiaoxiao2"},
                              .starts = "Camera1"})},
    {"Tag_RunToNinth", Play({.cast = {{"Camera1", "Story03_Camera"}, {"Camera2", "Story03_Camera1"}},
                             .shows = {"JuQing_xiaoxiao3"},
                             .starts = "Camera1"})},
    {"Tag_RunToEleth",
     Play({.cast = {{"TieDan", "Story04_TieDan"},
                    {"XuanYuanHuang", "Story04_XuanYuanHuang"},
                    {"SuRuoQin", "Story04_SuRuoQin"},
                    {"XiaoMi", "Story04_XiaoMi"},
                    {"Camera", "Story04_Camera"}},
           .shows = {"Story04_TieDan", "Story04_XuanYuanHuang", "Story04_SuRuoQin", "Story04_XiaoMi"},
           .starts = "Camera"})},
    {"Tag_RunToThirtyOne",
     Play({.cast = {{"TieDan", "Story05_TieDan"},
                    {"XuanYuanHuang", "Story05_XuanYuanHuang"},
                    {"SuRuoQin", "Story05_SuRuoQin"},
                    {"XiaoMi", "Story05_XiaoMi"},
                    {"XiaoYe", "Story05_XiaoYe"},
                    {"Camera", "Story05_Camera"}},
           .shows = {"Story05_TieDan", "Story05_XuanYuanHuang", "Story05_SuRuoQin", "Story05_XiaoMi",
                     "Story05_XiaoYe"},
           .starts = "Camera",
           .then = {Fire({"MusicPause"}), PlaySound("Music_MiShaGuiGu", "Music_MiShaGuiGu_BOSS_01_Short"),
                    PlaySound("PoFengShip", "Scene_Login_Wind"), PlaySound("PoFengShip", "Sound_Down_01")}})},
    {"Tag_RunToThirtyNine",
     Play({.cast = {{"XiaoMi", "Story06_XiaoMi"}, {"XiaoYe", "Story06_XiaoYe"}, {"Camera", "Story06_Camera"}},
           .shows = {"Story06_XiaoMi", "Story06_XiaoYe"},
           .starts = "Camera",
           .then = {Fire({"MusicPause"}), PlaySound("GanTanCi2", "Voice_ShiTian_Loop")}})},
    {"Tag_RunToFortyOne", TalkAt("MXStoryTrigger", 5110, "DiaTag_RunToFortyOne")},
    {"Tag_RunToFortyFour", TalkAt("MXStoryTrigger", 5132, "DiaTag_RunToFortyFour")},
    {"Tag_RunToFifty", TalkAt("MXStoryTrigger", 5192, "DiaTag_RunToFifty")},
    {"Tag_RunToFiftyOne", TalkAt("MXStoryTrigger", 5210, "DiaTag_RunToFiftyOne")},
};

// Null for a tag without an entry, the empty one included. The result points into the table and
// stays valid.
const Step* FindStep(std::string_view tag) {
  for (const auto& [name, step] : steps) {
    if (name == tag) return &step;
  }
  return nullptr;
}

// Of two requests the later wins. If the walk for Tag_RunToSecond arrives while Tag_RunToThird
// waits in the shared tag, the third step is run and the second is dropped.
void LocalPlayerAutoPathCallBack::AutoPathForDaloCallBackFun(bool arrived) {
  std::string tag = std::exchange(m_tag, "");
  std::string& next = client.shared.AutoPathCallBackTag;  // of a walk that was asked for meanwhile
  if (!next.empty()) {
    // The waiting request keeps its place for the walk to come, and the windows stay as they are;
    // should that walk not begin, OnThink ends the request.
    if (!arrived) return;
    tag = std::exchange(next, "");  // it went on from this one
  }
  // A walk that breaks off without a tag was not for a story step, so there is nothing to undo; an
  // arrival makes the call with or without a tag.
  if (arrived || !tag.empty()) OnShowModuleWindow(client, false);
  const Step* step = arrived ? FindStep(tag) : nullptr;
  if (!step) return;
  client.game.UnLockScreen();
  step->take(self);
}

}  // namespace

// A step without an entry in the table is ignored and no walk starts. "RunToSecond" becomes
// "Tag_RunToSecond" and leads to "100"; only "RunToPuTiZi" uses "StoryPath".
void WalkToStep(Client& client, std::string_view step) {
  const std::string tag = fmt::format("Tag_{}", step);
  if (FindStep(tag)) GoToNPCWithObjKey(client, step == "RunToPuTiZi" ? "StoryPath" : "100", tag);
}
