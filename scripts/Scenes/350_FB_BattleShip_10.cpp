// Dungeon 350, BattleShip 10, where the ship blows up.
#include "client/Client.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

namespace {

// All four roles start together, so no event has to move an actor on; the first event only speaks
// and the second closes the story.
const Story arrival = {
    .cast = {{"TieDan", "Story2_TieDan"},
             {"XuanYuanHuang", "Story2_XuanYuanHuang"},
             {"SuRuoQin", "Story2_SuRuoQin"},
             {"Camera", "Story2_Camera"}},
    .starts = {"TieDan", "XuanYuanHuang", "SuRuoQin", "Camera"},
    .events = {{"Event_JuQing_101_2_a", Say({{2, 0, 40006, 71191, "Story_101", "Voice_HanHua_101_15"}})},
               {"Event_JuQing_101_2", Close()}}};

// Only the camera starts by itself. The first event moves it and the three companions on, but
// leaves out NiuMoWang, who is moved on only by the gates of Door_Trigger3.
const Story ambush = {
    .cast = {{"TieDan", "Story3_TieDan"},
             {"XuanYuanHuang", "Story3_XuanYuanHuang"},
             {"SuRuoQin", "Story3_SuRuoQin"},
             {"Camera", "Story3_Camera"},
             {"NiuMoWang", "Story3_NiuMoWang"}},
    .before = {HideMainUI(), Wait(1)},
    .shows = {"TieDan", "XuanYuanHuang", "SuRuoQin", "NiuMoWang"},
    .starts = {"Camera"},
    .events = {{"Event_JuQing_101_3_b", Next({"Camera", "TieDan", "XuanYuanHuang", "SuRuoQin"})},
               {"Event_JuQing_101_3_c", CloseButKeep("Camera", 0.1f)}}};

// Builds the gates whose cleared rule begins ambush. The roles passed in must come from that
// story's cast.
Gates EndsInAmbush(Roles followCamera) {
  // UnlessTold comes first because two door triggers carry this rule, and the ambush must not
  // begin again once told. Next follows Begin and a wait of 0.6, so the roles move on in a story
  // already under way.
  return {.shuts = {{"MonsterTrigger3", "Door_3"}},
          .counted = {"Door_4"},
          .cleared = {{"MonsterTrigger4",
                       {UnlessTold(ambush), Begin(ambush), Wait(0.6f), Next(std::move(followCamera))}}}};
}

// Shared by Door_Trigger1 and Door_Trigger2, so a change here alters both.
const Gates twoWaves = {.shuts = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger5", "Door_5"}},
                        .counted = {"Door_2"}};

// What the level's last actor leads through, in one of two ways
Steps Explode(std::string_view sound) {
  // The view points at a string literal, which lives as long as the program, so steps that run
  // after this function returns can still use it.
  constexpr std::string_view explosion = "TX_CJ_ChuanBaoZha_01";
  // The check leads the list, so a scene without the effect gets neither the explosion nor its
  // sound.
  return {OnlyIf([=](SceneEntity& self) { return self.client.scene.GetEffect(explosion) != nullptr; }),
          ShowEffects({explosion}), RestartEffects({explosion}), PlaySound("Scene_Ship", sound)};
}
// Only the first line's voice differs between the two finales; the second and third lines are the
// same for both.
Step Laugh(std::string_view firstVoice) {
  return Say({{3, 0, 40130, 70990, "Story_101", firstVoice},
              {5, 1.8f, 40130, 70991, "Story_101", "Voice_Story_13_2"},
              {4, 1.5f, 40130, 70992, "Story_101", "Voice_Story_14"}});
}
// Has no cast or start of its own and only answers events: the explosion, two narrations and the
// laugh.
const Story toldFinale = {
    .events = {{"Effect_JuQing_ChuanBaoZha", Explode("Sound_101_JuQing_ChuanBaoZha")},
               {"Event_JuQing_101_PangbaiZimu00", Narrate(71521, 2, "PangBai_PTZS", "PTZS_PangBai_01")},
               {"Event_JuQing_101_PangbaiZimu01", Narrate(71522, 4)},
               {"Sound_ChuanZhang_Laugh_01", Laugh("Voice_Story_13")}}};
// The event that begins the narration in toldFinale ends the dungeon here, so swapping the two
// stories between their entities would change how the level finishes.
const Story shortFinale = {
    .events = {{"Effect_JuQing_ChuanBaoZha", Explode("Sound_101_JuQing_ChuanBaoZha_350")},
               {"Sound_ChuanZhang_Laugh_01", Laugh("Voice_Story_13_350")},
               {"Event_JuQing_101_PangbaiZimu00", EndDungeon()}}};

// A plain function with this signature can stand among the steps of farewell.
void ShakeView(SceneEntity& self) { self.client.game.ShowCameraShakeEffect(40, 3); }
// The shake falls between dialogues 5284 and 5285, and the dungeon ends last. A skipped farewell
// needs its own EndDungeon, as the one closing the list belongs to the full telling.
const Story farewell = {.then = {HideMainUI(), Talk(5284), ShakeView, Talk(5285), EndDungeon()},
                        .skipped = EndDungeon()};

// The ambush is bound without AtLoad or OnEntry because the gates of Door_Trigger3 and
// Door_Trigger4 begin it. The farewell waits for the exit.
const SceneScripts scene = {
    "350_FB_BattleShip_10",
    {
        {"TitleWord_350", TitleCard{70482, 12254, 12255}},
        {"350_Camera1", AtLoad(arrival)},
        {"Door_Trigger1", twoWaves},
        {"Door_Trigger2", twoWaves},
        {"Door_Trigger3", EndsInAmbush({"TieDan", "XuanYuanHuang", "SuRuoQin", "NiuMoWang"})},
        {"Door_Trigger4", EndsInAmbush({"TieDan", "XuanYuanHuang", "SuRuoQin"})},
        {"350_Camera2", ambush},
        {"Story_Camera", toldFinale},
        {"350_Camera3", shortFinale},
        {"350_MainLayer", AtExit(farewell)},
        {"350_GO", Alone<Script>{}},  // the main layer itself hears its dialogues end
    }};

}  // namespace
