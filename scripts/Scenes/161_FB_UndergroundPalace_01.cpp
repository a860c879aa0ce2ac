// Dungeon 161, UndergroundPalace 01, with props that move while triggers want it.
#include "client/Client.h"
#include "client/Surroundings.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

namespace {

// Serves both shows and the Hide in the first event, so whoever is added to the first shot also
// leaves with it.
const Roles firstRoom = {"SuRuoQin1", "XuanYuanHuang1", "SaiWanTiSi1", "TieDan1", "XiaoMi1", "XiaoYe1"};
// Three roles occur twice, as separate entities for the two shots, such as SuRuoQin1 and
// SuRuoQin2. The first event takes all six of the first shot away and shows the three doubles
// before it leads to Camera2.
const Story arrival = {.cast = {{"XuanYuanHuang1", "Story_XuanYuanHuang1"},
                                {"SuRuoQin1", "Story_Suruoqin1"},
                                {"TieDan1", "Story_TieDan1"},
                                {"XiaoMi1", "Story_XiaoMi1"},
                                {"XiaoYe1", "Story_XiaoYe1"},
                                {"SaiWanTiSi1", "Story_SaiWanTiSi1"},
                                {"XuanYuanHuang2", "Story_XuanYuanHuang2"},
                                {"SuRuoQin2", "Story_Suruoqin2"},
                                {"TieDan2", "Story_TieDan2"},
                                {"Camera1", "Story_Camera1"},
                                {"Camera2", "Story_Camera2"}},
                       .shows = firstRoom,
                       .starts = {"Camera1"},
                       .events = {{"Event_JuQing_161_01_1",
                                   {Talk(481), Hide(firstRoom),
                                    Show({"SuRuoQin2", "XuanYuanHuang2", "TieDan2"}), Next({"Camera2"})}},
                                  {"Event_JuQing_161_01_2", {Talk(482), Close()}}}};

// Starts and pauses its animation, with an effect, when a trigger link says so. Everything is the level's
// choice.
class AnimatedProp : public Script {
 public:
  using Script::Script;
  // Their addresses tell the two passages apart, not their values, which are both 0. Describe
  // registers the same addresses that OnTrigger reports.
  static constexpr char starts = 0, pauses = 0;
  // The names in fired are the targets that OnTrigger compares with, so the two places have to
  // agree.
  static void Describe(Surroundings& surroundings) {
    surroundings.fired = {"start", "over"};
    surroundings.passages = {{&starts, "starts"}, {&pauses, "pauses"}};
  }

  // OnTrigger looks the player up by the same name, "Animation", and does nothing until it is
  // there. The effect stays hidden until the first start.
  void OnAfterSceneLoaded() override {
    self.AddComponent<AnimationPlayer>("Animation");
    Effect = client.scene.GetEffect(self.GetExposed<std::string>("Effect", ""));
    if (Effect) Effect->SetVisible(false);
  }

  void OnTrigger(SceneEntity&, std::string_view target) override {
    const bool Loop = self.GetExposed("Loop", true);
    auto* animation = self.GetComponent<AnimationPlayer>("Animation");  // none before the load
    // The cap counts only with Loop off. At the default TriggerTime of 2, the calls that find
    // m_calls at 0 and 1 pass, and the third is turned away.
    if (!animation || (!Loop && m_calls >= self.GetExposed("TriggerTime", 2.f))) return;
    // Counts before it looks at the target, so an "over" uses up a call as well: at the default
    // cap, one start and one "over" are all that is answered.
    ++m_calls;
    if (target == "start") {
      animation->Play(self.GetExposed<std::string>("AniName", ""), Loop);
      // Set anew on each start, so a start after a pause goes back to StartTime instead of going
      // on from where it stopped.
      animation->SetTime(self.GetExposed("StartTime", 0.f));
      animation->SetSpeed(self.GetExposed("PlaySpeed", 1.f));
      if (Effect) Effect->SetVisible(true);
      if (Effect) Effect->Restart();
      client.log.Reached(&starts);
    } else if (target == "over" && self.GetExposed("IsOverOnLeave", true)) {
      // Pauses the animation only; the effect stays visible.
      animation->Pause();
      client.log.Reached(&pauses);
    }
  }

 private:
  Ref<ParticleEffect> Effect;
  float m_calls = 0;  // that it has answered
};

// Dialogue 481 is named by OpeningDialogue and by the first event of arrival, so a new number has
// to go into both. Door_1 is opened by MonsterTrigger1 and shut by MonsterTrigger2, the next stage
// on.
const SceneScripts scene = {
    "161_FB_UndergroundPalace_01",
    {
        {"Scene_Script", OpeningDialogue{481}},
        {"Story_Camera1", AtLoad(arrival)},
        {"Story_Camera2", arrival},
        {"TitleWord_161", TitleCard{70021, 70057, 70077}},
        {"Mission", Gates{.entered = {{"MissionTrigger1", Objective(70318)}}}},
        {"SimpleAnimation", Alone<AnimatedProp>{}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger2", "Door_1"},
                                         {"MonsterTrigger3", "Door_4"},
                                         {"MonsterTrigger4", "Door_3"}},
                               .opens = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger2", "Door_2"}}}},
    }};

}  // namespace
