// Dungeon 128, ZhiYanGuangMo 08, with a lift down.
#include "framework/scene/Gates.h"
#include "framework/scene/Lift.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Three scripts shut the same gates; each opens others.
static const std::vector<Gates::Move> shuts = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger3", "Door_4"}};
// Shared by the same three scripts as the list above, so a change here alters what entering
// MonsterTrigger1 does in all of them.
static const std::vector<Gates::Then> entered = {{"MonsterTrigger1", Objective(70334).After(2)}};

// Door_Trigger names the gates it opens by trigger, while Door_Trigger1 and Door_Trigger2 each
// give one gate with a count of 1. For the lift, elevator_trigger boards the entity "elevator",
// and the Lift script holds the input, waits 0.5 and takes a single leg with z at -1300. Its
// sounds are split between departs and arrives, so the final one belongs to the end of the ride.
static const SceneScripts scene = {
    "128_FB_ZhiYanGuangMo_08",
    {
        {"Scene_Script", OpeningDialogue{.dialogue = 491, .wait = 0.1f}},
        {"Subititle_Trigger_128_1", Subtitles{{5.4f, 0.1f, 40147, 71428}}},
        {"Door_Trigger",
         Gates{.shuts = shuts,
               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger3", "Door_3"}},
               .showGateEffect = true,
               .entered = entered,
               .cleared = {{"MonsterTrigger1", Objective(70335)}, {"MonsterTrigger3", Objective(70336)}}}},
        {"Door_Trigger1", Gates{.shuts = shuts, .counted = {"Door_2", 1}, .entered = entered}},
        {"Door_Trigger2", Gates{.shuts = shuts, .counted = {"Door_3", 1}, .entered = entered}},
        {"elevator_trigger", OnPlayerEntry(Board("elevator"))},
        {"128_elevator", Lift{.holdsInput = true,
                              .wait = 0.5f,
                              .departs = RideSounds("Scene_ZhiYanGuangMo", "Scene_WoodElevator"),
                              .arrives = PlaySound("Scene_ZhiYanGuangMo", "Scene_WoodElevator_fin"),
                              .legs = {{.z = -1300, .guide = "guide"}}}},
        {"Subititle_Trigger_128_2", Subtitles{ForTieDan({3.1f, 0.1f, 40005, 71424}),
                                              ForXuanYuanHuang({4.5f, 0.1f, 40006, 71426}),
                                              ForSuRuoQin({4.5f, 0.1f, 40006, 71426}),
                                              {3.1f, 0, 40007, 71425}}},
    }};
