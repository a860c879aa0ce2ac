// The places between the dungeons: the city and the gathering places. Their main layers begin the story that
// is due, walk the player to its next step, and show chests and friends. The stories themselves stand
// elsewhere.
#include "client/Character.h"
#include "client/Client.h"
#include "client/GlobalScript.h"
#include "framework/Cameras.h"
#include "framework/City.h"
#include "framework/Movies.h"
#include "framework/scene/CutScene.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Steps.h"
#include "scripts/Util/LocalPlayerAutoPathCallBack.h"

namespace {

// Each pair holds a role and the key of the entity that plays it. A cast needs a Camera1, because
// PrepareStory checks for that role and BeginStory starts the story with it.
const StoryCast firstEntry = {{"TieDan1", "Story1_TieDan_1"},
                              {"XuanYuanHuang1", "Story1_XuanYuanHuang_1"},
                              {"SuRuoQin1", "Story1_SuRuoQin_1"},
                              {"TieDan2", "Story1_TieDan_2"},
                              {"XuanYuanHuang2", "Story1_XuanYuanHuang_2"},
                              {"SuRuoQin2", "Story1_SuRuoQin_2"},
                              {"TieDan", "Story_TieDan"},
                              {"XuanYuanHuang", "Story_XuanYuanHuang"},
                              {"SuRuoQin", "Story_SuRuoQin"},
                              {"Camera1", "Story1_Camera1"},
                              {"Camera2", "Story1_Camera2"},
                              {"Camera3", "Story1_Camera3"},
                              {"Camera4", "Story1_Camera4"},
                              {"Camera5", "Story1_Camera5"},
                              {"Camera02", "Story_Camera"}};
// The camera roles have the same names as in the first cast but stand for other entities, so
// BeginStory serves both stories.
const StoryCast descent = {{"PuTiZi", "Story07_PuTiZi"},
                           {"Camera1", "Story07_Camera1"},
                           {"Camera2", "Story07_Camera2"},
                           {"Camera3", "Story07_Camera3"},
                           {"Camera4", "Story07_Camera4"}};

// What the main layers share. A derived class binds a cast with PrepareStory and then calls
// BeginStory. When a black title ends, the movie's ShowBlackChapterEnd command leads to
// OnTitleOver, where the derived class tells by the tag whether its story is done and brings the
// screen back.
class CityLayer : public Script {
 public:
  using Script::Script;

  void OnExternalInterfaceCall(std::string_view, std::string_view command,
                               const UiArguments& arguments) override {
    Obey(m_commands, command, arguments);
  }

  void TeleportTempFriend(PlayerCharacter& friendly) override {
    // This is also the fallback: a profession that is neither of the two below gets this marker.
    // If the level lacks the chosen marker, the friend stays where it is.
    std::string_view place = "UICameraPos_friendPlayerInfoEntity_TieDan";
    if (friendly.GetProfession() == Vornesk::Profession_XuanYuanHuang)
      place = "UICameraPos_friendPlayerInfoEntity_XuanYuanHuang";
    if (friendly.GetProfession() == Vornesk::Profession_SuRuoQin)
      place = "UICameraPos_friendPlayerInfoEntity_SuRuoQin";
    if (const SceneEntity* marker = client.scene.GetEntity(place))
      friendly.Teleport(marker->GetPosition(), marker->GetDirection());
  }

  void PlayBaoXiangAnimationEvent() override {
    // The chest is looked up first, so the camera does not move in a level without one. Without
    // the camera marker the event is not sent.
    if (client.scene.GetEntity(chest) && FlyTo("UICamera_BaoXiangCameraInfoEntity"))
      SendEvent("Die", {chest}).take(self);
  }
  void ResetBaoXiangAnimationEvent() override {
    SwitchCamera(Vornesk::CAdventureCamera_normal);
    SendEvent("TakeControl", {chest}).take(self);
  }

 protected:
  virtual void OnTitleOver(std::string_view tag) = 0;  // the black screen with a chapter's title

  // False without the story's first camera: nobody would ever end it.
  bool PrepareStory(const StoryCast& cast) {
    // The roles are bound first because GetRole looks for Camera1 among them. SafeMain is hidden
    // only after that check, so a story that can't start leaves it on show.
    GetRolesEntityByKeys(client, cast);
    if (!GetRole(client, "Camera1")) return false;
    ShowMovie(client, SafeMain, false);
    return true;
  }
  // Call this only after PrepareStory has returned true. Without a ZuoBiao marker the story starts
  // with the player wherever he stands.
  void BeginStory() {
    const SceneEntity* place = client.scene.GetEntity("ZuoBiao");
    PlayerCharacter* player = client.vornesk.GetLocalPlayer();
    if (place && player) player->Teleport(place->GetPosition());
    RoleToNextAction(client, GetRole(client, "Camera1"));
  }

 private:
  static constexpr std::string_view chest = "UICamera_BaoXiangInfoEntity";

  // Returns the camera for further orders, or null if there is no track manager or no active
  // camera.
  CAdventureCamera* SwitchCamera(Vornesk::CameraTrackEffect effect) {
    CameraTrackMng* tracks = client.game.GetCameraTrackMng();
    CAdventureCamera* camera = tracks ? tracks->GetActiveAdventureCamera() : nullptr;
    if (camera) camera->SwitchCameraTrackEffect(effect);
    return camera;
  }
  // The result tells only whether the marker exists. It is true even when no camera could be
  // moved, so the chest still gets its event then.
  bool FlyTo(std::string_view key) {
    const SceneEntity* marker = client.scene.GetEntity(key);
    if (!marker) return false;
    if (CAdventureCamera* camera = SwitchCamera(Vornesk::CAdventureCamera_fly)) {
      camera->FlyPos(marker->GetPosition());
      camera->FlyDir(marker->GetDirection());
    }
    return true;
  }

  // The handlers capture this object, so the table belongs to it alone and lives as long as it
  // does. What a command is about is read from argument 1.
  const Commands m_commands = {
      {"ShowBlackChapterEnd",
       [this](const UiArguments&) {
         // The overrides of OnTitleOver use the city module without a test of their own and rely
         // on this one.
         if (client.game.GetGameCityModule()) OnTitleOver(GetBlackChapterTitleTag(client));
       }},
      {"Task_Exec_Fun", [this](const UiArguments& task) { WalkToStep(client, task.Text(1)); }},
      {"AsCallDaloFunction",
       [this](const UiArguments& function) {
         // Observing a friend moves the camera and leaves SafeMain alone; the reset shows SafeMain
         // and returns the camera to normal.
         if (function.Text(1) == "MoveCameraToObserveFriend") FlyTo("UICameraPos_CameraFriendInfoEntity");
         if (function.Text(1) != "ResetCameraByObserveFriend") return;
         ShowMovie(client, SafeMain, true);
         SwitchCamera(Vornesk::CAdventureCamera_normal);
       }},
  };
};

constexpr int chapterOne = 71029;

// Here a story starts when its guide number is reported: 10001 plays the first entry, 50002 and
// 50060 the descent. Loading just binds the first cast and activates the guide.
class HubCity : public CityLayer {
 public:
  using CityLayer::CityLayer;
  void LoadUISafeMainFinsh() override {
    GetRolesEntityByKeys(client, firstEntry);
    if (GameCityModule* city = client.game.GetGameCityModule()) city->ActiveGuideByDalo();
  }
  void OnDaloStoryScriptGuide(int guide) override {
    GameCityModule* city = client.game.GetGameCityModule();
    const bool isFirst = guide == 10001;
    // Any other number is ignored before anything is hidden or bound.
    if (!city || (!isFirst && guide != 50002 && guide != 50060)) return;
    if (!PrepareStory(isFirst ? firstEntry : descent)) return;
    // The placard is hidden only once the story is sure to start, since it is OnTitleOver that
    // shows it again. A descent begins without the chapter title.
    city->SetHideGameCityModulePlacard(true);
    if (isFirst) PlayBlackChapterTitleAndSetTag(client, chapterOne);
    BeginStory();
  }
  // Moves x and y independently by up to 35 either way, so the goal falls in a square around the
  // point: (100, 200) may become (80, 230). The height is kept.
  void RandomAutoPathForTaskEndPoint(Vector3& goal) override {
    goal.x += static_cast<float>(client.random.Whole(-35, 35));
    goal.y += static_cast<float>(client.random.Whole(-35, 35));
  }

 private:
  void OnTitleOver(std::string_view tag) override {
    // Zero marks a title that doesn't end a story here; the screen and the placard then stay as
    // they are. The number completed differs from the one that began the story: 10001 ends with
    // 100.
    const int done = tag == "EndCameraAction_HuanCheng" ? 100 : tag == "EndCameraAction_Sixty" ? 5000 : 0;
    if (!done) return;
    ShowMovie(client, SafeMain, true);
    client.game.GetGameCityModule()->CompleteDaloStoryScriptGuide(done);
    client.game.GetGameCityModule()->SetHideGameCityModulePlacard(false);
  }
};

// Here the story hangs on loading. If guide 100 is the one needed, the first entry plays at once
// and the guide is activated after its closing title; otherwise the guide is activated straight
// away.
class GatheringPlace : public CityLayer {
 public:
  using CityLayer::CityLayer;
  void LoadUISafeMainFinsh() override {
    GameCityModule* city = client.game.GetGameCityModule();
    if (!city) return;
    if (client.game.GetCurNeedActiveGuideId() != 100) {
      GetRolesEntityByKeys(client, firstEntry);
      return city->ActiveGuideByDalo();
    }
    if (!PrepareStory(firstEntry)) return;
    // Set only after PrepareStory has succeeded, because OnTitleOver is what clears it again.
    client.game.SetFirstEnterCityGuideStatus(true);
    PlayBlackChapterTitleAndSetTag(client, chapterOne);
    BeginStory();
  }

 private:
  void OnTitleOver(std::string_view tag) override {
    if (tag != "EndCameraAction_HuanCheng") return;
    ShowMovie(client, SafeMain, true);
    client.game.GetGameCityModule()->ActiveGuideByDalo();
    client.game.SetFirstEnterCityGuideStatus(false);
  }
};

// Without the stick and the buttons of a fight.
class HidesInput : public GlobalScript {
 public:
  using GlobalScript::GlobalScript;
  void OnUpdateSceneEnd() override {
    // The exchange returns the old value, so input is hidden at the first update only. If it is
    // shown again later, this script does not hide it a second time.
    if (!std::exchange(m_hidden, true)) client.game.ShowInput(false);
  }

 private:
  bool m_hidden = false;
};

// Tells the city module when the chest's animation reaches its Camera_UI event; other events pass
// unheeded.
class ChestModel : public Script {
 public:
  using Script::Script;
  void OnAnimationEvent(std::string_view event, int) override {
    GameCityModule* city = client.game.GetGameCityModule();
    if (city && event == "Camera_UI") city->BaoXiangIsDead();
  }
};

// StartTime lets props with the same clip run out of step. Where the level exposes no values, the
// clip starts at 0 and runs at speed 1.
class LoopingProp : public Script {
 public:
  using Script::Script;
  void OnAfterSceneLoaded() override {
    auto& animation = self.AddComponent<AnimationPlayer>("Animation");
    animation.Play(self.GetExposed<std::string>("AniName", ""), true);
    animation.SetTime(self.GetExposed("StartTime", 0.f));
    animation.SetSpeed(self.GetExposed("PlaySpeed", 1.f));
  }
};

// The path has to be loaded before the route starts. A level without a PathCamera route is left as
// it is.
class FlyingCamera : public Script {
 public:
  using Script::Script;
  void OnAfterSceneLoaded() override {
    CameraRoute* route = FindRoute(client, "PathCamera");
    if (!route) return;
    route->LoadPath("UI/XML/JuJiDi_CameraPath.xml");
    route->Start();
  }
};

// Only the two main layers have a CameraView beside their script. HidesInput sits on an entry of
// its own next to the main layer of the gathering place.
const MixedScripts cities = {"Scripts/Scenes/",
                             {
                                 {"1_PT_DanRenZhuCheng/1_MainLayer", Alone<HubCity>{}, CameraView{}},
                                 {"1_PT_DanRenZhuCheng/BaoXiangModel", Alone<ChestModel>{}},
                                 {"1_PT_DanRenZhuCheng/SimpleAnimationPlay", Alone<LoopingProp>{}},
                                 {"3_PT_JuJiDi/3_MainLayer", Alone<GatheringPlace>{}, CameraView{}},
                                 {"3_PT_JuJiDi", Alone<HidesInput>{}},
                                 {"4_PT_JuJiDi/4_camera", Alone<FlyingCamera>{}},
                             }};

}  // namespace
