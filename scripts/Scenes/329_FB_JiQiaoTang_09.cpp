// Dungeon 329, JiQiaoTang 09: a carriage takes the player across the hall.
#include "framework/scene/Gates.h"
#include "framework/scene/Story.h"
#include "scripts/Scenes/JiQiaoTangLift.h"

// Two gate sets stand on either side of a carriage ride. The carriage takes the defaults, with no
// arrival sound given, and its gear is hidden as the scene loads.
static const Lift carriage = JiQiaoTangCarriage();

static const SceneScripts scene = {
    "329_FB_JiQiaoTang_09",
    {
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}},
                                .rise = 450,
                                .opens = {{"MonsterTrigger1", "Door_2", Objective(70312)}}}},
        {"324_elevator", carriage, AtLoad(HideGear())},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_3", Objective(70315)}}, .rise = 1800}},
    }};
