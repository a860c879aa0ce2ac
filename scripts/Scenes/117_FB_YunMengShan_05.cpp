// Dungeon 117, YunMengShan 05.
#include "framework/monster/BossIntro.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

static const SceneScripts scene = {
    "117_FB_YunMengShan_05",
    {
        {"TitleWord_117", TitleCard{70199, 70211, 70223}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_1"},
                                         {"MonsterTrigger3", "Door_3"}},
                               .rise = 400,
                               .opens = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_2"},
                                         {"MonsterTrigger3", "Door_4", ShowEffects({"guide"})}},
                               .fall = -600,
                               .showGateEffect = true,
                               .entered = {{"MonsterTrigger1", Objective(70299)},
                                           {"MonsterTrigger5", Objective(70301).After(7)},
                                           {"MonsterTrigger5", ShowBossBanner}},
                               .cleared = {{"MonsterTrigger5", Objective(-1)}}}},
        {"Door_Open_trigger", Gates{.opens = {{"MonsterTrigger2", "Door_2"},
                                              {"MonsterTrigger4", "Door_4", ShowEffects({"guide"})}},
                                    .fall = -600,
                                    .loaded = {{"", HideEffects({"guide"})}},
                                    .cleared = {{"MonsterTrigger2", Objective(70300)}}}},
    }};
