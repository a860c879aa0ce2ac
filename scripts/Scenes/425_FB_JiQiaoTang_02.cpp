// Dungeon 425, JiQiaoTang 02.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Runs the fights under two door triggers and moves the objective on with them: 70305 on entering
// MonsterTrigger1, put off by After(3), 70306 on clearing MonsterTrigger2 and 70307 on entering
// MonsterTrigger3. That last entry also removes JQBY05 and JQBY06 as Door_3 is shut.
static const SceneScripts scene = {
    "425_FB_JiQiaoTang_02",
    {
        {"TitleWord_425", TitleCard{70245, 70059, 70079}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}},
                                .opens = {{"MonsterTrigger2", "Door_2"}},
                                .showGateEffect = true,
                                .entered = {{"", RemoveEntities({"JQBY01", "JQBY02", "JQBY03", "JQBY04"})},
                                            {"MonsterTrigger1", Objective(70305).After(3)}},
                                .cleared = {{"MonsterTrigger2", Objective(70306)}}}},
        {"Door_Trigger2",
         Gates{.shuts = {{"MonsterTrigger3", "Door_3"}},
               .rise = 1100,
               .entered = {{"MonsterTrigger3", {RemoveEntities({"JQBY05", "JQBY06"}), Objective(70307)}}}}},
    }};
