// Dungeon 186, Volcano 06, where players learn a chain of skills that begins on button C.
#include "client/Client.h"
#include "client/SharedTable.h"
#include "framework/GameDefine.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Guide.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"
#include "scripts/Scenes/SkillChains.h"

using namespace gSkillID;

// Gives the short names that arrival uses in shows, starts and Next(), so a figure or camera added
// to the story needs an entry here too.
static const StoryCast cast = {{"TieDan", "Story_TieDan"},     {"XuanYuanHuang", "Story_XuanYuanHuang"},
                               {"SuRuoQin", "Story_SuRuoQin"}, {"SunWuKong", "Story_SunWuKong"},
                               {"XiaoMi", "Story_XiaoMi"},     {"Camera1", "Story_Camera1"},
                               {"Camera2", "Story_Camera2"},   {"Camera3", "Story_Camera3"}};
// The cameras take over from one another by events: 00 starts Camera2, and 01 plays dialogue 184
// and then starts Camera3 together with SunWuKong. The last narration event ends the narration and
// closes the story, and a skip goes straight to Close().
static const Story arrival = {
    .cast = cast,
    .shows = {"TieDan", "XuanYuanHuang", "SuRuoQin", "XiaoMi", "SunWuKong"},
    .starts = {"Camera1"},
    .events = {{"Event_JuQing_186_00", Next({"Camera2"})},
               {"Event_JuQing_186_01", {Talk(184), Next({"SunWuKong", "Camera3"}), FadeIn(1.5f)}},
               {"Event_JuQing_186_Pangbai_01", Narrate(71571, 4, "PangBai_PTZS", "PTZS_PangBai_10")},
               {"Event_JuQing_186_Pangbai_02", Narrate(71572, 5)},
               {"Event_JuQing_186_Pangbai_03", {EndNarration(), Close()}}},
    .skipped = Close()};

// Steps of the guide chain, kept in SharedTable::NoSevenSceneButtonNum. The way is not just
// upward: a player who is too slow drops from 2 to 1, and one skill leads from 1 straight to 3.
enum { SkillOnC = 1, FollowUp = 2, Learnt = 3 };

// The lists are the stages of the chain, and the moves of the guide match against them. They read
// the result of WithHammerAndLoop(), not the bare lists written here.
static const SkillChains skills =
    WithHammerAndLoop({.first = {FengLunZhan, LueKongTui, LanDun},
                       .followUps = {TieQuan_1, MiaoMiaoZhua_1, JiQiangSiChongZou},
                       .finishers = {JuQiZhan, WuMiaoSha, DiTuPao}});

// Using one of skills.first leads from SkillOnC to FollowUp and offers the next skill; when that
// first skill ends, the game pauses so that the player can answer. A follow-up leads to Learnt,
// while MeleeAttacking on button A takes the offer back and returns to SkillOnC. Both ways out of
// FollowUp call ResumeGame(), and a new one must as well, or the game could stay paused.
// ShuangXuanZhan needs no follow-up, but its move holds only if IsTianZui.
static const Guide chain = {
    .step = &SharedTable::NoSevenSceneButtonNum,
    .hints = {{.at = SkillOnC,
               .element = ButtonC,
               .text = 11125,
               .kindA = 1,
               .kindB = 3,
               .flag = false,
               .then = PlaySound("XinShouYinDao_PTZ", "PTZ_XinShouYinDao_17")},
              {FollowUp, ButtonA, 11126, 1, 3, false}},
    .moves = {{Guide::Anywhere, EndsSkill(), Guide::Stay, MovieInput(true)},
              {SkillOnC,
               UsesSkill(skills.first),
               FollowUp,
               {OffersFollowUp(true), UnlockScreen(), MovieInput(false)}},
              {SkillOnC, UsesSkill({ShuangXuanZhan}), Learnt, {OnlyIf(IsTianZui), UnlockScreen()}},
              {FollowUp, EndsSkill(skills.first), Guide::Stay, PauseGame(5, 0.4f)},
              {FollowUp, UsesSkill(skills.followUps), Learnt, {ResumeGame(), UnlockScreen()}},
              // Too slow: the button has its own skill back.
              {FollowUp, GetsOnA({MeleeAttacking}), SkillOnC, {ResumeGame(), OffersFollowUp(false)}},
              {Learnt, GetsOnD(skills.finishers), Guide::Stay, ResumeGame()}}};

// Two gate entries set the guide's step from outside. Guide01 starts it at SkillOnC unless 50007
// is done. MonsterTrigger4 puts it at Learnt and also resumes the game and unlocks the screen, so
// a player who gets there in the middle of the lesson is not left paused or locked.
static const SceneScripts scene = {
    "186_FB_Volcano_06",
    {
        {"TitleWord_186", TitleCard{70012, 70048, 1610}},
        {"Story_Camera1", AtLoad(arrival)},
        {"Story_Camera2", arrival},
        {"Story_Camera3", arrival},
        {"186_MainLayer", chain, hidesUntaughtSkillC},
        {"Subititle_Trigger_186_1",
         Subtitles{{4.33f, 0, 40005, 71074}, {4.33f, 0, 40006, 71075}, {4.34f, 0, 40007, 71076}}},
        {"NewPlayerGuide", Gates{.entered = {{"Guide01", {UnlessDone(50007), Teach(chain, SkillOnC)}}}}},
        {"Door_Trigger",
         Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                         {"MonsterTrigger2", "Door_3"},
                         {"MonsterTrigger4", "Door_5"}},
               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger3", "Door_4"}},
               .showGateEffect = true,
               .entered = {{"MonsterTrigger4", {Teach(chain, Learnt), ResumeGame(), UnlockScreen()}}},
               .cleared = {{"MonsterTrigger3", ShowEffects({"JianTou_5"})}}}},
        {"UnLockScreen", OnEntry({ResumeGame(), UnlockScreen()})},
        {"Subititle_Trigger_186_2", Subtitles{{5, 0, 40074, 71077}}},
    }};
