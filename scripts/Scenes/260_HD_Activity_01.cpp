// Activity 260: rooms in turn, with waves for the player's level.
#include <fmt/format.h>

#include "client/Client.h"
#include "framework/scene/Guide.h"
#include "framework/scene/RoomLoop.h"
#include "framework/scene/Story.h"

static const Rooms rooms = {{"11"}, {"12"}, {"21"}, {"22"}, {"31"}, {"32"},
                            {"41"}, {"42"}, {"51"}, {"52"}, {"00"}};

// The scene holds the waves of all levels. Those go that are not for the player.
static void KeepWavesForLevel(SceneEntity& self) {
  constexpr int levels[] = {27, 31, 36, 41, 46, 51, 56, 61};  // each group serves from there to the next
  const int level = self.client.game.GetCurrentRoleLevel();
  int kept = levels[0];
  for (int from : levels) {
    if (level >= from) kept = from;
  }
  for (int from : levels) {
    SceneEntity* group = self.client.scene.GetEntity(fmt::format("Level{}", from));
    if (group && from != kept) group->Remove();
  }
}

static const SceneScripts scene = {"260_HD_Activity_01",
                                   {
                                       {"260_MainLayer", RoomLoop{}, AtLoad({KeepWavesForLevel}),
                                        DisplaySetup{Display("TimerDisplay", false)}},
                                       {"MonsterTrigger", RoomEntries{rooms}},
                                       {"Door_Trigger", RoomClears{.rooms = rooms, .anyTriggerCounts = true}},
                                   }};
