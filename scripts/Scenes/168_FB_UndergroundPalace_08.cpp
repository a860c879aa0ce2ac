// Dungeon 168, UndergroundPalace 08, where players learn to let the client fight for them.
#include "client/Client.h"
#include "client/SharedTable.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Guide.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Plays a cutscene, teaches auto-fight, and later brings in the boss with a second cutscene. The
// story arrival is attached through AtLoad; its last event or a skip takes fight, which closes the
// story and puts the guide at AskedFor. The guide pauses the game, moves to Shown and is over once
// auto-fight is switched on. Entry to Story2_Trigger starts bossComes, which raises the last gate
// and fires the boss triggers.
enum { AskedFor = 1, Shown = 2 };
// The step is kept in SharedTable, so Teach(), called from the story, and the guide on
// 168_MainLayer work on the same value. The hint at AskedFor (1) pauses the game and goes to Shown
// (2). The single move out of Shown resumes it and unlocks the screen; nothing else in this scene
// resumes the game, so the two lists must be changed together.
static const Guide autoFight = {
    .step = &SharedTable::NoFourSceneButtonNum,
    .hints = {{.at = AskedFor,
               .element = AutoFightButton,
               .text = 11128,
               .kindA = 3,
               .kindB = 3,
               .after = 1,
               .then = PauseGame(),
               .to = Shown}},
    .moves = {{Shown, SwitchesAutoFightOn(), Guide::Over, {ResumeGame(), UnlockScreen()}}}};

// Close() comes before Teach(), so the story has ended before the guide pauses the game. The skip
// path takes these steps too, so a player who skips the story still gets the lesson.
static const Steps fight = {RemoveEntities({"JuQing_xiaoxiao"}), Close(), Teach(autoFight, AskedFor)};
// Events are found by name, and the table does not follow their numbers: 168_3 stands before 168_1
// and 168_2. Event 168_3 ends the narration, hides three figures and hands over to Camera_1.
// TieDan is named in leads and, like the two cameras, has its own scene entry with this story.
static const Story arrival = {
    .cast = {{"TieDan", "Story1_TieDan"},
             {"XuanYuanHuang", "Story1_XuanYuanHuang"},
             {"SuRuoQin", "Story1_SuRuoQin"},
             {"XiaoYe", "Story1_XiaoYe"},
             {"XiaoMi", "Story1_XiaoMi"},
             {"YangLiDaXian", "Story1_YangLiDaXian"},
             {"HuLiDaXian", "Story1_HuLiDaXian"},
             {"LuLiDaXian", "Story1_LuLiDaXian"},
             {"Camera", "Story1_Camera"},
             {"Camera_1", "Story1_Camera_1"}},
    .shows = {"TieDan", "XuanYuanHuang", "SuRuoQin", "XiaoYe", "XiaoMi", "YangLiDaXian", "HuLiDaXian",
              "LuLiDaXian"},
    .starts = {"Camera"},
    .leads = {"TieDan"},
    .events = {{"Event_JuQing_168_PangBai_01", Narrate(71557, 4, "PangBai_PTZS", "PTZS_PangBai_07")},
               {"Event_JuQing_168_PangBai_02", Narrate(71558, 5)},
               {"Event_JuQing_168_3",
                {TalkAndGoOn(142), EndNarration(), FadeIn(1),
                 Hide({"YangLiDaXian", "HuLiDaXian", "LuLiDaXian"}), Next({"Camera_1"})}},
               {"Event_JuQing_168_1", {Talk(141), Next({"TieDan", "XuanYuanHuang", "SuRuoQin"})}},
               {"Event_JuQing_168_2", {Talk(143), FadeIn(2), fight}}},
    .skipped = fight};

// The then step of bossComes. Door_5 is in none of this scene's Gates, so this is the one place
// here that raises it.
static void RaiseLastGate(SceneEntity& self) {
  // If the scene has no Door_5, nothing is raised and the function simply returns.
  if (SceneEntity* gate = self.client.scene.GetEntity("Door_5")) Raise(*gate, 1200);
}
// There are no skipped steps here, unlike in arrival. The boss is let loose by event 168_4, which
// fires its three triggers after the dialogue and before Close().
static const Story bossComes = {
    .cast = {{"SunWuKong", "Story2_SunWuKong"},
             {"YangLiDaXian", "Story2_YangLiDaXian"},
             {"Camera", "Story2_Camera"}},
    .before = FadeIn(2),
    .shows = {"SunWuKong", "YangLiDaXian"},
    .starts = {"Camera"},
    .then = RaiseLastGate,
    .events = {
        {"Event_JuQing_168_4", {Talk(161), Fire({"MonsterTrigger4", "MTT1", "BossTrigger"}), Close()}}}};

// Each of the two monster triggers handles a pair of doors: MonsterTrigger1 shuts Door_1 and opens
// Door_2, MonsterTrigger2 shuts Door_3 and opens Door_4.
static const SceneScripts scene = {
    "168_FB_UndergroundPalace_08",
    {
        {"TitleWord_168", TitleCard{70011, 70047, 1609}},
        {"168_MainLayer", autoFight, hidesUntaughtSkillC},
        {"Story1_Camera", AtLoad(arrival)},
        {"Story1_Camera_1", arrival},
        {"Story1_TieDan", arrival},
        {"Subititle_Trigger_168_ZhuJue",
         Subtitles{{4, 0, 40007, 71562}, {4, 0, 40006, 71563}, {4, 0, 40005, 71564}}},
        {"Subititle_Trigger_168_1", Subtitles{{4, 0, 40155, 71056}}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger2", "Door_3"}},
                                .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger2", "Door_4"}},
                                .showGateEffect = true}},
        {"Subititle_Trigger_168_2", Subtitles{{4, 0, 40155, 71057}}},
        {"Subititle_Trigger_168_HuLiDaXuan", Subtitles{{4, 0, 40146, 71561}}},
        {"Story2_Trigger", OnEntry(bossComes)},
        {"Story2_Camera", bossComes},
    }};
