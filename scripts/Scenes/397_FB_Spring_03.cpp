// Dungeon 397, Spring 03.
#include "framework/scene/Gates.h"
#include "framework/scene/Guide.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Opens with dialogue 5320 and lets a conversation start the last fight. On the first entry
// StoryTrigger talks, shows the UI again and only then fires MonsterTrigger5 and MonsterTrigger6.
// The gates split the work between them: MonsterTrigger6 shuts Door_5, and MonsterTrigger5 brings
// objective 70298 after 6.
static const SceneScripts scene = {
    "397_FB_Spring_03",
    {
        {"397_MainLayer", OpeningDialogue{5320}},
        {"TitleWord_397", TitleCard{70236, 70055, 70075}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger3", "Door_3"},
                                         {"MonsterTrigger6", "Door_5"}},
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger3", "Door_4"}},
                               .showGateEffect = true,
                               .entered = {{"MonsterTrigger1", Objective(70296).After(2)},
                                           {"MonsterTrigger5", Objective(70298).After(6)}},
                               .cleared = {{"MonsterTrigger1", Objective(70297)}}}},
        {"NewPlayerGuide", Gates{.entered = {{"Guide01", ShowButtons({2})}}}},
        {"StoryTrigger", OnFirstEntry({Talk(205), ShowUIs(), Fire({"MonsterTrigger5", "MonsterTrigger6"})})},
    }};
