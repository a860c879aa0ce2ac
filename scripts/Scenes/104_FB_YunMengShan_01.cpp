// Dungeon 104, YunMengShan 01, where players learn what armour is: their own and their last enemy's.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"
#include "scripts/Scenes/ArmourLesson.h"

// Shared by the last event and by skipped in the story below, so that watching to the end and
// skipping finish in the same way. A step added here takes effect on both paths.
static const Steps end = Close();
// Told in four shots, each with its own camera and its own copies of the actors, numbered 1 to 4;
// the cast maps these short keys to entities. Events move the story on: Event_JuQing_104_1 goes to
// shot 2, 1_a2 to shot 3 and 1_b1 to shot 4. In shot 3 all actors are shown at once, but XiaoYe3
// and the WXZQ30x wait for 1_a1 and 1_b2 to be moved on. Where Talk stands before Next, the talk
// comes first. A new key must be in the cast before an event can use it.
static const Story arrival = {
    .cast = {{"Camera1", "Story_Camera1"}, {"XiaoYe1", "Story_XiaoYe1"}, {"XiaoMi1", "Story_XiaoMi1"},
             {"WXZQ101", "Story_WXZQ1-1"}, {"WXZQ102", "Story_WXZQ1-2"}, {"WXZQ103", "Story_WXZQ1-3"},
             {"Camera2", "Story_Camera2"}, {"XiaoYe2", "Story_XiaoYe2"}, {"XiaoMi2", "Story_XiaoMi2"},
             {"WXZQ201", "Story_WXZQ2-1"}, {"WXZQ202", "Story_WXZQ2-2"}, {"WXZQ203", "Story_WXZQ2-3"},
             {"Camera3", "Story_Camera3"}, {"XiaoYe3", "Story_XiaoYe3"}, {"XiaoMi3", "Story_XiaoMi3"},
             {"WXZQ301", "Story_WXZQ3-1"}, {"WXZQ302", "Story_WXZQ3-2"}, {"WXZQ303", "Story_WXZQ3-3"},
             {"Camera4", "Story_Camera4"}, {"XiaoYe4", "Story_XiaoYe4"}, {"XiaoMi4", "Story_XiaoMi4"},
             {"WXZQ4", "Story_WXZQ4"}},
    .before = {FadeIn(2), Wait(0.5f)},
    .starts = {"Camera1", "XiaoYe1", "XiaoMi1", "WXZQ101", "WXZQ102", "WXZQ103"},
    .leads = {"WXZQ4", "XiaoMi4"},
    .events = {{"Event_JuQing_104_PangBai_01", Narrate(71502, 4, "PangBai_PTZS", "PTZS_PangBai_05")},
               {"Event_JuQing_104_PangBai_02", Narrate(71503, 4)},
               {"Event_JuQing_104_XiaoMiHanHua_00",
                Say({{2, 0, 40012, 71127, "Story_104", "Voice_Story_104_13"}})},
               {"Event_JuQing_104_1",
                Next({"Camera2", "XiaoYe2", "XiaoMi2", "WXZQ201", "WXZQ202", "WXZQ203"})},
               {"Event_JuQing_104_1_a3", Say({{2, 0, 40070, 71504, "Story_104", "Voice_Story_104_09"},
                                              {2, 0.5f, 40012, 71505, "Story_104", "Voice_Story_104_12"}})},
               {"Event_JuQing_104_1_a2",
                {Next({"Camera3", "XiaoMi3"}),
                 Show({"XiaoMi3", "XiaoYe3", "WXZQ301", "WXZQ302", "WXZQ303"})}},
               {"Event_JuQing_104_1_a1", Next({"XiaoYe3"})},
               {"Event_JuQing_104_1_b", Say({{6, 0, 40070, 71506, "Story_104", "Voice_Story_104_10"}})},
               {"Event_JuQing_104_1_b2", Next({"WXZQ301", "WXZQ302", "WXZQ303"})},
               {"Event_JuQing_104_1_b1",
                {Next({"Camera4"}), Show({"XiaoMi4", "XiaoYe4", "WXZQ4"}), Hide({"XiaoMi3", "XiaoYe3"})}},
               {"Event_JuQing_104_2", {Talk(52), Next({"WXZQ4"})}},
               {"Event_JuQing_104_3", {Talk(53), Next({"XiaoMi4", "XiaoYe4"})}},
               {"Event_JuQing_104_4", {Talk(54), end}}},
    .skipped = end};

// Has to stand above the scene table, which uses it twice in the row of 104_MainLayer: as a script
// and as the guide that Teach sets going. Both must name the same guide, or the lesson begun would
// not be the one installed there.
static const Guide armour = TeachArmour(
    {.atBoss = {3, 3}, .atPlayer = {2, 3}, .begins = PlaySound("XinShouYinDao_PTZ", "PTZ_XinShouYinDao_15")});

// Six rows carry the arrival story, but only Story_Camera01 wraps it in AtLoad. Mind the names:
// Story_Camera01 here is another string than Story_Camera1 in the cast. In DisplaySetup the order
// counts: UnlessDone(50007) stands before both HideButtons and Teach, UnlessDone(50002) before
// Teach alone. The gates are split over two rows: Door_Open_trigger has Door_1, and Door_Trigger
// has doors 2 to 4. MonsterTrigger4 shuts Door_4 and, once cleared, takes two steps, the second of
// which unlocks the screen.
static const SceneScripts scene = {
    "104_FB_YunMengShan_01",
    {
        {"TitleWord_104", TitleCard{70003, 70039, 1340}},
        {"Story_Camera01", AtLoad(arrival)},
        {"Story_Camera02", arrival},
        {"Story_Camera03", arrival},
        {"Story_Camera04", arrival},
        {"Story_WXZQ", arrival},
        {"Story_XiaoMi", arrival},
        {"104_MainLayer", armour,
         DisplaySetup{UnlessDone(50007), HideButtons({2}), UnlessDone(50002),
                      Teach(armour, ArmourLesson::BossComes)}},
        {"Door_Open_trigger",
         Gates{.opens = {{"MonsterTrigger1", "Door_1"}},
               .fall = -1000,
               .entered = {{"MonsterTrigger1", Objective(70290)}},
               .cleared = {{"MonsterTrigger1", ShowEffects({"A1", "A2"})}, {"", Objective(70291)}}}},
        {"Door_Trigger", Gates{.shuts = {{"DoorTrigger1", "Door_2"}, {"MonsterTrigger4", "Door_4"}},
                               .rise = 1000,
                               .opens = {{"MonsterTrigger2", "Door_3"}},
                               .fall = -1000,
                               .entered = {{"MonsterTrigger4", Objective(70295).After(4.5f)}},
                               .cleared = {{"MonsterTrigger1", Objective(70291)},
                                           {"MonsterTrigger2", ShowEffects({"A3"})},
                                           {"MonsterTrigger4", {Objective(-1), UnlockScreen()}}}}},
        {"Subititle_Trigger_104", Subtitles{{3.6f, 1.2f, 40012, 71039}, {3.6f, 0, 40006, 71552}}},
    }};
