// Dungeon 402, Spring 08.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Opens with dialogue 5440 and then works four fights from a single door entity. The first three
// each shut one door and open the next: MonsterTrigger1 takes Door_1 and Door_2, MonsterTrigger2
// takes Door_3 and Door_4, MonsterTrigger3 takes Door_5 and Door_6. MonsterTrigger4 breaks the
// pattern, shutting and opening the same Door_7.
static const SceneScripts scene = {"402_FB_Spring_08",
                                   {
                                       {"402_MainLayer", OpeningDialogue{5440}},
                                       {"TitleWord_402", TitleCard{70248, 70041, 1343}},
                                       {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                                                        {"MonsterTrigger2", "Door_3"},
                                                                        {"MonsterTrigger3", "Door_5"},
                                                                        {"MonsterTrigger4", "Door_7"}},
                                                              .opens = {{"MonsterTrigger1", "Door_2"},
                                                                        {"MonsterTrigger2", "Door_4"},
                                                                        {"MonsterTrigger3", "Door_6"},
                                                                        {"MonsterTrigger4", "Door_7"}}}},
                                   }};
