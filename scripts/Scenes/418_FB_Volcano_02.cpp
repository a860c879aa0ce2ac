// Dungeon 418, Volcano 02: a portal leads on to the boss, and shuts behind the player.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Portals.h"

// Strings the fights together with doors, effects and portals. MonsterTrigger1 and MonsterTrigger2
// open Door_2 and Door_4, and clearing them restarts A2 and A3. Clearing MonsterTrigger4 restarts
// A4 and opens portal P1, and entering BOSSTrigger shuts P2. Door_6 stands in both door lists
// under BOSSTrigger, so a change of its name or trigger has to be made in both.
static const SceneScripts scene = {
    "418_FB_Volcano_02",
    {
        {"418_MainLayer", OpeningDialogue{5370}},
        {"TitleWord_418", TitleCard{70241, 70040, 1341}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger3", "Door_3"},
                                         {"MonsterTrigger4", "Door_5"},
                                         {"BOSSTrigger", "Door_6"}},
                               .rise = 1500,
                               .opens = {{"MonsterTrigger1", "Door_2"},
                                         {"MonsterTrigger2", "Door_4"},
                                         {"BOSSTrigger", "Door_6"}},
                               .entered = {{"BOSSTrigger", ShutPortal("P2")}},
                               .cleared = {{"MonsterTrigger1", RestartEffects({"A2"})},
                                           {"MonsterTrigger2", RestartEffects({"A3"})},
                                           {"MonsterTrigger4", {RestartEffects({"A4"}), OpenPortal("P1")}}}}},
    }};
