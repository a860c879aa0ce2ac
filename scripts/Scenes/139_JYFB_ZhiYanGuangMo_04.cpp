// Elite dungeon 139, ZhiYanGuangMo 04.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Shows a title card and works the gates of three fights. MonsterTrigger5 only shuts Door_4, and
// the shutting of Door_5 for MonsterTrigger3 is listed in both scripts, so the two must agree.
static const SceneScripts scene = {
    "139_JYFB_ZhiYanGuangMo_04",
    {
        {"TitleWord_139", TitleCard{70479, 70504, 70454}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger3", "Door_5"},
                                         {"MonsterTrigger5", "Door_4"}},
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger3", "Door_3"}}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_5"}}, .counted = {"Door_3", 2}}},
    }};
