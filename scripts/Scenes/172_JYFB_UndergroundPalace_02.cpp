// Elite dungeon 172, UndergroundPalace 02.
#include "client/Client.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// The camera flies by while the player stays where he is.
static const Story flight = {
    .cast = {"Camera"}, .parksPlayer = false, .starts = {"Camera"}, .then = ShowMainUI().After(4)};

// The last step after the boss warning and a wait of 2, so the name is set later than the warning.
static void NameBosses(SceneEntity& self) {
  // Without a playing module no name is set, and the step just ends.
  if (GamePlayingModule* module = self.client.game.GetGamePlayingModule())
    module->SetNameForBossRebornUI("鬼军双雄");
}

// Camera_Trigger starts flight on entry, apart from the gate and its boss warning.
static const SceneScripts scene = {
    "172_JYFB_UndergroundPalace_02",
    {
        {"TitleWord_172", TitleCard{70202, 70214, 70226}},
        {"Camera_Trigger", OnEntry(flight)},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTriggerB", "Door_7"}},
                               .entered = {{"", {WarnOfBoss(), Wait(2), NameBosses}}}}},
    }};
