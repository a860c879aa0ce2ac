// Dungeon 398, Spring 04.
#include "framework/monster/BossIntro.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Guide.h"
#include "framework/scene/Lift.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Joins gates, a lift and a boss entrance. The first entry to StoryTrigger talks, shows the UI
// again and then fires MonsterTrigger5, which has no door but two entered rules: the boss banner,
// and objective 70301 after 7. Opening Door_4 shows the effect named guide, the same name the
// lift's single leg carries, so the two must be renamed together. Only the player's entry boards
// the lift, not that of other characters.
static const SceneScripts scene = {
    "398_FB_Spring_04",
    {
        {"398_MainLayer", OpeningDialogue{5350}},
        {"107_MainLayer", DisplaySetup{Display("TuoGuanDisplay", false), HideButtons({2})}},
        {"TitleWord_398", TitleCard{70239, 70054, 70074}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_1"},
                                         {"MonsterTrigger4", "Door_3"}},
                               .opens = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger3", "Door_2"},
                                         {"MonsterTrigger4", "Door_4", ShowEffects({"guide"})}},
                               .showGateEffect = true,
                               .entered = {{"MonsterTrigger1", Objective(70299)},
                                           {"MonsterTrigger5", Objective(70301).After(7)},
                                           {"MonsterTrigger5", ShowBossBanner}},
                               .cleared = {{"MonsterTrigger3", ShowEffects({"JianTou_4"})}}}},
        {"Elevator_Trigger", OnPlayerEntry(Board("elevator"))},
        {"107_elevator", Lift{.wait = 0.5f, .legs = {{.z = 130, .guide = "guide"}}}},
        {"StoryTrigger", OnFirstEntry({Talk(207), ShowUIs(), Fire({"MonsterTrigger5"})})},
        {"StoryTrigger_398", OnEntry({Talk(5352), ShowUIs()})},
    }};
