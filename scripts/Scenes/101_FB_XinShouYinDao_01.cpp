// Dungeon 101, XinShouYinDao 01, where new players learn to fight. Its rows stand in the order in which the
// player meets them.
#include "client/SharedTable.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Shouts.h"
#include "framework/scene/Story.h"
#include "scripts/Scenes/101_FB_XinShouYinDao_01_Events.h"
#include "scripts/Scenes/101_FB_XinShouYinDao_01_Guide.h"

using namespace XinShouYinDao;

static Step IfEffect(std::string_view key) {
  // Looks for the effect when the step runs, not when the table is built. The lambda copies only
  // the view, so the key's text must outlive the step, as a string literal does.
  return OnlyIf([key](SceneEntity& self) { return self.client.scene.GetEffect(key) != nullptr; });
}

namespace {

// Lets all four actors start together. Its last event closes the story but keeps the camera,
// teaches the stick and shows GuideEffect_02, which stays until the MoveGuide row in the scene
// table removes it.
const Story onDeck = {
    .cast = {{"TieDan", "Story2_TieDan"},
             {"XuanYuanHuang", "Story2_XuanYuanHuang"},
             {"SuRuoQin", "Story2_SuRuoQin"},
             {"Camera", "Story2_Camera"}},
    .starts = {"TieDan", "XuanYuanHuang", "SuRuoQin", "Camera"},
    .events = {{"Event_JuQing_101_2_a", Say({{2, 0, 40006, 71191, "Story_101", "Voice_HanHua_101_15"}})},
               {"Event_JuQing_101_2",
                {CloseButKeep("Camera"), Teach(controls, MoveStick), ShowEffects({"GuideEffect_02"})}}}};

// Serves atSea twice, as its regular end and as what follows a skip, so both ways lead on to
// onDeck. It must stand between the two stories, because constants in a file are initialized from
// top to bottom.
const Steps goOnDeck = {Close(0.1f), Begin(onDeck)};
// Only the camera starts; the others are brought in by events. Event_JuQing_101_0 moves XiaoMi on,
// Event_JuQing_101_1 holds the dialogue and then moves the three heroes and the camera on
// together, and Event_JuQing_101_1_End goes to the deck. The names on the left of the cast are the
// ones that starts, leads and Next use, so a renamed actor must be changed in all of them.
const Story atSea = {
    .cast = {{"TieDan", "Story1_TieDan"},
             {"XuanYuanHuang", "Story1_XuanYuanHuang"},
             {"SuRuoQin", "Story1_SuRuoQin"},
             {"XiaoYe", "Story1_XiaoYe"},
             {"XiaoMi", "Story1_XiaoMi"},
             {"Camera", "Story1_Camera"}},
    .before = {Wait(0.5f)},
    .starts = {"Camera"},
    .leads = {"XiaoMi", "XuanYuanHuang"},
    .then = {PlaySound("Music_ChiLongHao", "Music_BattleShip_01_Short"),
             PlaySound("Scene_Ship", "Scene_Wave"), PlaySound("Scene_Ship", "Scene_rain"),
             PlaySound("Scene_Ship", "Scene_thunder")},
    .events = {{"Event_JuQing_101_0", Next({"XiaoMi"})},
               {"Event_JuQing_ZiMu_01", Say({{2, 0, 40070, 70994, "Story_101", "Voice_Story_101_16"}})},
               {"Event_JuQing_101_1", {Talk(1), Next({"TieDan", "XuanYuanHuang", "SuRuoQin", "Camera"})}},
               {"Sound_JuQing_Go", PlaySound("Story_101", "Sound_JuQing_Go")},
               {"Event_JuQing_101_1_End", goOnDeck}},
    .skipped = goOnDeck};

// The player looks for the skill again that the story has interrupted.
const Step skillAgain = TeachAgain(controls, {FirstSkill, Finisher});

// A skip may have ended the story before.
bool StillActs(SceneEntity& self) { return self.client.shared.story != nullptr; }

// Builds the same scene with a different pause before the heroes move on. StillActs is asked after
// that pause, because a skip during it may already have closed the story, and Next would then
// address actors of a story that is over. The regular end and the skip both close with 0.1 and
// then run skillAgain, so the interrupted lesson returns either way; only the regular end keeps
// the camera.
Story NiuMoWangComes(float wait) {
  return {.cast = {{"TieDan", "Story3_TieDan"},
                   {"XuanYuanHuang", "Story3_XuanYuanHuang"},
                   {"SuRuoQin", "Story3_SuRuoQin"},
                   {"NiuMoWang", "Story3_NiuMoWang"},
                   {"Camera", "Story3_Camera"}},
          .before = {HideMainUI(), Wait(1), FadeIn(2)},
          .shows = {"TieDan", "XuanYuanHuang", "SuRuoQin", "NiuMoWang"},
          .starts = {"Camera"},
          .leads = {"TieDan", "XuanYuanHuang"},
          .then = {Wait(wait), OnlyIf(StillActs), Next({"TieDan", "XuanYuanHuang", "SuRuoQin"})},
          .events = {{"Event_JuQing_101_3_a", {Talk(3), Next({"XuanYuanHuang"})}},
                     {"Event_JuQing_101_3_b",
                      Next({"Camera", "NiuMoWang", "TieDan", "XuanYuanHuang", "SuRuoQin"})},
                     {"Event_JuQing_101_3_d", Next({"Camera", "NiuMoWang"})},
                     {"Effect_JuQing_TanHao", Say({{2.2f, 0, 1016, 70888, "Story_101", "Voice_Story_04"},
                                                   {5, 0, 40069, 70889, "Story_101", "Voice_Story_05"}})},
                     {"Event_JuQing_101_3_c", {CloseButKeep("Camera", 0.1f), skillAgain}}},
          .skipped = {Close(0.1f), skillAgain}};
}
// Trigger_01 begins this one and Trigger_02 the other; apart from the pause of 2 against 0.6 they
// are equal.
const Story ambush = NiuMoWangComes(2);
const Story earlyAmbush = NiuMoWangComes(0.6f);

// A story or a dialogue comes once the wave is dead. The follow-up is out of reach then: the player begins
// again with the first skill.
void DropHint(SceneEntity& self) {
  // Stands before the test below, so the screen is unlocked whichever lesson is running.
  self.client.game.UnLockScreen();
  SharedTable& shared = self.client.shared;
  // Any lesson but the follow-up is left as it is, with its pause and its flag untouched.
  if (shared.NewPlayerSceneButtonNum != FollowUp) return;
  PauseFrame_End(self.client);
  // Sets the lesson back to one that skillAgain lists. FollowUp is not in that list, so this has
  // to happen before skillAgain runs.
  shared.NewPlayerSceneButtonNum = FirstSkill;
  shared.isCanShowSkill_2GuideInfo = false;
}

Gates ClearBegins(const Story& story) {
  // Monster_trigger1 has three rows on being cleared, and their order counts: the hint goes before
  // the story begins. The conditions stand in the story's own row, so Arrow06 restarts even when
  // Arrow05 is missing or the story has been told. UnlessTold and Begin must be given the same
  // story, or the test would ask about another one.
  return {.opens = {{"Monster_trigger1", "Door1", {}, 2}, {"Monster_trigger4", "Door4"}},
          .fall = -600,
          .cleared = {{"Monster_trigger4", RestartEffects({"Arrow04"})},
                      {"Monster_trigger1", DropHint},
                      {"Monster_trigger1",
                       {IfEffect("Arrow05"), RestartEffects({"Arrow05"}), UnlessTold(story), Begin(story)}},
                      {"Monster_trigger1", RestartEffects({"Arrow06"})}}};
}

// The guideline of new players, which the client leads
Step HideTwoStage() {
  return {[](SceneEntity& self) {
    // The guideline is fetched anew each time the step runs; while the client has none, the step
    // does nothing.
    if (NewGuidelineSystem* guideline = self.client.game.GetNewGuidelineSystem()) guideline->HideTwoStage();
  }};
}
// The value is fixed when the table is built, so one step can only switch on or only switch off.
// The scene table therefore needs two: Monster_trigger2 passes true on entry and Monster_trigger1
// passes false.
Step StartNewGuide_Stage_Video(bool on) {
  return {[on](SceneEntity& self) {
    if (NewGuidelineSystem* guideline = self.client.game.GetNewGuidelineSystem())
      guideline->StartNewGuide_Stage_Video(on);
  }};
}

// ChuanZhang_Boss alone starts and leads; the rest hangs on events. The explosion tests for its
// effect first, so without that effect the sound stays out as well. It is shown before it is
// restarted.
const Story lastWords = {
    .cast = {"ChuanZhang_Boss", "JiaBan_Boss", "TieDan_Boss", "XuanYuanHuang_Boss", "SuRuoQin_Boss"},
    .starts = {"ChuanZhang_Boss"},
    .leads = {"ChuanZhang_Boss"},
    .events = {
        {"Effect_JuQing_ChuanBaoZha",
         {IfEffect("TX_CJ_ChuanBaoZha_01"), ShowEffects({"TX_CJ_ChuanBaoZha_01"}),
          RestartEffects({"TX_CJ_ChuanBaoZha_01"}), PlaySound("Scene_Ship", "Sound_101_JuQing_ChuanBaoZha")}},
        {"Event_JuQing_101_PangbaiZimu00", Narrate(71521, 2, "PangBai_PTZS", "PTZS_PangBai_01")},
        {"Event_JuQing_101_PangbaiZimu01", Narrate(71522, 5)},
        {"Sound_ChuanZhang_Laugh_01", Say({{3, 0, 40130, 70990, "Story_101", "Voice_Story_13"},
                                           {5, 1.8f, 40130, 70991, "Story_101", "Voice_Story_13_2"},
                                           {4, 1.5f, 40130, 70992, "Story_101", "Voice_Story_14"}})}}};

// DropHint comes first because it turns a pending FollowUp into FirstSkill, which skillAgain can
// then find. The dialogue follows, and the UI is shown again before the skill is taught.
const Steps talkAfterWave = {DropHint, Talk(ENUM_NewPlayMap_1), ShowUIs(), skillAgain};

// The lessons are spread over the rows and build on each other: NoneYet at display setup,
// MoveStick from onDeck, Attack at AttackGuide, AttackAgain at Guide01 and FirstSkill at Guide02.
// The guide effects pass along the same way, each row removing the one before: MoveGuide swaps
// GuideEffect_02 for GuideEffect_01, and AttackGuide removes that. In Tigger the rise of 600 and
// the fall of -600 mirror each other, and ClearBegins uses the same fall, so change them together.
// Row names are the keys by which scripts are found, odd spellings included.
const SceneScripts scene = {
    "101_FB_XinShouYinDao_01",
    {
        {"TitleWord_101", TitleCard{70000, 70036, 1615}},
        {"XinShouYinDao_MainLayer", controls,
         DisplaySetup{Display("SettingDisplay", false), Display("TuoGuanDisplay", false),
                      Display("TimerDisplay", false), HideButtons({0, 1, 2, 3, 4}), Teach(controls, NoneYet)},
         Alone<MainLayer>{}},

        {"Story1_Camera", AtLoad(atSea)},
        {"Story1_XiaoMi", atSea},
        {"Story1_SuRuoQin", atSea},
        {"Story1_XuanYuanHuang", atSea},
        {"Story2_Camera", onDeck},

        {"MoveGuide", OnEntry({RemoveEffects({"GuideEffect_02"}), ShowEffects({"GuideEffect_01"})})},
        {"AttackGuide",
         OnEntry({UnlockScreen(), RemoveEffects({"GuideEffect_01"}), Teach(controls, Attack)})},
        {"Subititle_Trigger_101_0",
         Subtitles{ForTieDan({2, 0, 40006, 71179}), ForXuanYuanHuang({2, 0, 40005, 71178}),
                   ForSuRuoQin({2, 0, 40005, 71178})}},
        {"ObstacleDoorTrigger",
         Gates{.loaded = {{"", {[](SceneEntity& self) { self.MyTriggerAllTargets(); }}}},
               .cleared = {{"", {RemoveEntities({"ObstacleDoor"}), UnlockScreen()}}}}},
        {"ActorDefiance_VolumeTrigger_101_1", Shout{Shout::OnCharacterEntry,
                                                    {{"ZhuJue_TieDan", "Shout_TIEDAN_Defiance_101"},
                                                     {"ZhuJue_XuanYuanHuang", "Shout_XYH_Defiance_101"},
                                                     {"ZhuJue_SuRuoQin", "Shout_SRQ_Defiance_101"}}}},
        {"NewPlayerGuide", Gates{.entered = {{"Guide01", Teach(controls, AttackAgain)},
                                             {"Guide02", {UnlockScreen(), Teach(controls, FirstSkill)}}}}},
        {"Subititle_Trigger_101_1",
         Subtitles{ForTieDan({2, 0.2f, 40007, 71181, "Story_101", "Voice_HanHua_101_04"}),
                   ForTieDan({2.5f, 1.5f, 40005, 71182, "Story_101", "Voice_HanHua_101_05"}),
                   ForXuanYuanHuang({2, 0.2f, 40005, 71180, "Story_101", "Voice_HanHua_101_03"}),
                   ForXuanYuanHuang({2.5f, 1.5f, 40006, 71183, "Story_101", "Voice_HanHua_101_06"}),
                   ForXuanYuanHuang({1, 0, 40007, 71241, "Story_101", "Voice_HanHua_101_16"}),
                   ForSuRuoQin({2, 0.2f, 40005, 71180, "Story_101", "Voice_HanHua_101_03"}),
                   ForSuRuoQin({2.5f, 1.5f, 40007, 71184, "Story_101", "Voice_HanHua_101_07"})}},
        {"Tigger", Gates{.shuts = {{"Monster_trigger", "Door4"},
                                   {"Monster_trigger5", "Door3"},
                                   {"Monster_trigger2", "Door2"},
                                   {"Monster_trigger1", "Door3"}},
                         .rise = 600,
                         .opens = {{"Monster_trigger1", "Door1", talkAfterWave, 2}},
                         .fall = -600,
                         .entered = {{"Monster_trigger", Objective(70127)},
                                     {"Monster_trigger5", Objective(70128)},
                                     {"Monster_trigger2", Objective(70129)},
                                     {"Monster_trigger4", HideTwoStage()},
                                     {"Monster_trigger1", StartNewGuide_Stage_Video(false)},
                                     {"Monster_trigger2", StartNewGuide_Stage_Video(true)}},
                         .cleared = {{"Monster_trigger", UnlockScreen()}}}},
        {"Trigger_01", ClearBegins(ambush)},
        {"Trigger_02", ClearBegins(earlyAmbush)},
        {"Story3_Camera", ambush},
        {"Story3_TieDan", ambush},
        {"Story3_XuanYuanHuang", ambush},
        {"Story3_NiuMoWang", ambush},

        {"Buff", Alone<HealingPlace>{}},
        {"Subititle_Trigger_101",
         Subtitles{ForTieDan({5, 2, 1016, 70891, "Story_101", "Voice_Story_07"}),
                   ForTieDan({5, 0, 1014, 70892, "Story_101", "Voice_Story_08"}),
                   ForXuanYuanHuang({5, 2, 1016, 70894, "Story_101", "Voice_Story_10"}),
                   ForXuanYuanHuang({2, 0, 1014, 70895, "Story_101", "Voice_Story_11"}),
                   ForSuRuoQin({5, 2, 1016, 70891, "Story_101", "Voice_Story_07"}),
                   ForSuRuoQin({4, 0, 1018, 70893, "Story_101", "Voice_Story_09"})}},
        {"ActorDefiance_VolumeTrigger_101_2", Shout{Shout::OnCharacterEntry,
                                                    {{"Story_101", "Voice_Story_07"},
                                                     {"Story_101", "Voice_Story_10"},
                                                     {"Story_101", "Voice_Story_07"}}}},
        {"ActorDefiance_VolumeTrigger_101_3", Shout{Shout::OnCharacterEntry,
                                                    {{"Story_101", "Voice_Story_08"},
                                                     {"Story_101", "Voice_Story_11"},
                                                     {"Story_101", "Voice_Story_09"}}}},
        {"Subititle_Trigger_101_3", Subtitles{{2.75f, 0.5f, 1360, 71185},
                                              ForTieDan({2.75f, 0, 40005, 71186}),
                                              ForXuanYuanHuang({2.75f, 0, 40006, 71187}),
                                              ForSuRuoQin({2.75f, 0, 40007, 71188})}},
        {"StoryTrigger", Alone<Companion>{}},
        {"Subititle_Trigger_101_4",
         Subtitles{ForTieDan({3.5f, 0.5f, 40005, 71189}), ForXuanYuanHuang({3.5f, 0.5f, 40006, 70896}),
                   ForSuRuoQin({2.5f, 0.5f, 40007, 71190})}},
        {"BombAfter", Alone<BombAfter>{}},
        {"Subititle_Trigger_101_5", Subtitles{{5, 0, 1016, 70890}}},
        {"Subititle_Trigger_101_2",
         Subtitles{{5, 3, 40069, 70990}, {5, 0, 40069, 70991}, {5, 0, 40069, 70992}, {5, 0, 40069, 70993}}},
        {"Trigger_AllMonsterBeKilled", Alone<Finale>{}},
        {"Story_Camera", lastWords},
    }};

}  // namespace
