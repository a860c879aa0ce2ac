// Dungeon 196, Volcano 16: a portal leads on to the boss, and shuts behind the player.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Portals.h"
#include "framework/scene/Story.h"

// Leads the player through waves by doors, effects and portals, and closes the dungeon with a
// story. The main layer begins the farewell at the exit, and Story_Camera carries the same story.
// Door_5 is removed before the actors show. The last event and the skip both come to EndDungeon,
// so the dungeon ends either way; the last event closes the narration first.
static const Story farewell = {
    .cast = {{"HuoChanWang", "Story_HuoChanWang"},
             {"NiuMoWang", "Story_NiuMoWang"},
             {"WuKong", "Story_WuKong"},
             {"Camera", "Story_Camera"}},
    .before = RemoveEntities({"Door_5"}),
    .shows = {"HuoChanWang", "NiuMoWang", "WuKong"},
    .starts = {"Camera"},
    .events = {{"Event_JuQing_196_1", {Talk(321), Next({"Camera"})}},
               {"Event_JuQing_196_Pangbai_01", Narrate(71582, 3, "PangBai_PTZS", "PTZS_PangBai_11")},
               {"Event_JuQing_196_Pangbai_02", Narrate(71583, 3)},
               {"Event_JuQing_196_Pangbai_03", {EndNarration(), EndDungeon()}}},
    .skipped = EndDungeon()};

// MonsterTrigger4 shuts Door_5 and has no row to open it: its clear opens the portal P1 instead,
// and the door goes when the farewell begins. The BOSSTrigger row shuts P2 on entry.
static const SceneScripts scene = {
    "196_FB_Volcano_16",
    {
        {"TitleWord_196", TitleCard{70004, 70040, 1341}},
        {"Subititle_Trigger_196_1", Subtitles{{5, 1.2f, 40075, 71078}}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_3"},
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
        {"196_MainLayer", AtExit(farewell)},
        {"Story_Camera", farewell},
    }};
