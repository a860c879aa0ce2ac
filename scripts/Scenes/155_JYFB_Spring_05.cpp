// Elite dungeon 155, Spring 05.
#include "framework/scene/Gates.h"
#include "framework/scene/Guide.h"
#include "framework/scene/Openings.h"

// Shows the title card and sets the gates and objectives of dungeon 155. rise is 400 and fall
// -600; they need not match, as the odd doors only shut and the even ones only open.
// MonsterTrigger1 brings two objectives, 70293 shortly after entry and 70294 once it is cleared.
static const SceneScripts scene = {
    "155_JYFB_Spring_05",
    {
        {"TitleWord_155", TitleCard{70198, 70210, 70222}},
        {"155_MainLayer", hidesUntaughtSkillC},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_3"},
                                         {"MonsterTrigger3", "Door_5"}},
                               .rise = 400,
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger2", "Door_4"}},
                               .fall = -600,
                               .showGateEffect = true,
                               .entered = {{"MonsterTrigger1", Objective(70293).After(1)},
                                           {"MonsterTrigger3", Objective(70295).After(4.5f)}},
                               .cleared = {{"MonsterTrigger1", Objective(70294)}}}},
    }};
