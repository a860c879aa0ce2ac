// Elite dungeon 151, YunMengShan 04.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Spreads the gates of dungeon 151 over four scripts that share trigger and door names. Door_2
// occurs in three of them: MonsterTrigger1 opens it in two and also shuts it in Door_Trigger1, and
// MonsterTrigger2 opens it in Door_Open_trigger. Look at all four before changing a pair.
static const SceneScripts scene = {
    "151_JYFB_YunMengShan_04",
    {
        {"TitleWord_151", TitleCard{70480, 70505, 70455}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger3", "Door_3"},
                                         {"MonsterTrigger5", "Door_5"}},
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger3", "Door_4"}},
                               .showGateEffect = true,
                               .entered = {{"MonsterTrigger5", Objective(70298).After(8)}}}},
        {"Door_Trigger1",
         Gates{.shuts = {{"MonsterTrigger1", "Door_2"}}, .opens = {{"MonsterTrigger1", "Door_2"}}}},
        {"Door_Open_trigger", Gates{.opens = {{"MonsterTrigger2", "Door_2"}, {"MonsterTrigger4", "Door_4"}},
                                    .cleared = {{"MonsterTrigger2", Objective(70297)}}}},
        {"Door_Trigger3", Gates{.shuts = {{"MonsterTrigger4", "Door_5"}}}},
    }};
