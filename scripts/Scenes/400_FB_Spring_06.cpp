// Dungeon 400, Spring 06.
#include "framework/monster/BossIntro.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Runs a chain of gates that ends in a boss entrance. The first entry to StoryTrigger talks, shows
// the UI again and then fires BOSSTrigger. That trigger has no door, only two entered rules: the
// boss banner, and objective 70301 after 7. The trigger name must be the same in the story and in
// both rules.
static const SceneScripts scene = {
    "400_FB_Spring_06",
    {
        {"TitleWord_400", TitleCard{70243, 70046, 1608}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_1"},
                                         {"MonsterTrigger4", "Door_3"}},
                               .opens = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger3", "Door_2"},
                                         {"MonsterTrigger4", "Door_4", ShowEffects({"guide"})}},
                               .showGateEffect = true,
                               .entered = {{"MonsterTrigger1", Objective(70299)},
                                           {"BOSSTrigger", Objective(70301).After(7)},
                                           {"BOSSTrigger", ShowBossBanner}},
                               .cleared = {{"MonsterTrigger3", ShowEffects({"JianTou_5"})}}}},
        {"StoryTrigger", OnFirstEntry({Talk(209), ShowUIs(), Fire({"BOSSTrigger"})})},
    }};
