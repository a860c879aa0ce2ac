// Dungeon 396, Spring 02, where players learn once more what armour is.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "scripts/Scenes/ArmourLesson.h"

// Sets up an armour lesson and the gates around it. The guide is bound to 104_MainLayer and also
// handed to Teach in the same entity's display setup, which takes it to the BossComes stage. Both
// uses must name the same guide, or the lesson taught would not be the one bound.
static const Guide armour = TeachArmour({.atBoss = {2, 1}, .atPlayer = {2, 1}, .pausesAgain = true});

// MonsterTrigger1 has rules on both door entities. For MonsterTrigger4, entering brings objective
// 70295 after 4.5 and clearing sets -1.
static const SceneScripts scene = {
    "396_FB_Spring_02",
    {
        {"TitleWord_396", TitleCard{70235, 70039, 1340}},
        {"104_MainLayer", armour,
         DisplaySetup{Display("TuoGuanDisplay", false), HideButtons({2}),
                      Teach(armour, ArmourLesson::BossComes)}},
        {"Door_Open_trigger",
         Gates{.opens = {{"MonsterTrigger1", "Door_1"}},
               .entered = {{"MonsterTrigger1", Objective(70290)}},
               .cleared = {{"MonsterTrigger1", RestartEffects({"A1"})}, {"", Objective(70291)}}}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger2", "Door_2"}, {"MonsterTrigger4", "Door_4"}},
                               .rise = 400,
                               .opens = {{"MonsterTrigger2", "Door_3"}},
                               .entered = {{"MonsterTrigger4", Objective(70295).After(4.5f)}},
                               .cleared = {{"MonsterTrigger1", Objective(70291)},
                                           {"MonsterTrigger2", RestartEffects({"A3"})},
                                           {"MonsterTrigger4", Objective(-1)}}}},
    }};
