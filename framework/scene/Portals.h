// The portals of a scene: each carries the player to its partner for as long as it is open. A scene's scripts
// open and shut them by their keys:
//
//   .entered = {{"BossTrigger", ShutPortal("P4")}}, .cleared = {{"MonsterTrigger1", OpenPortal("P1")}}
#pragma once
#include "framework/scene/Steps.h"

Step OpenPortal(std::string_view key);
Step ShutPortal(std::string_view key);

// What the player sees of a portal, its first child, shows whether it is open. Skipped when the scene lacks
// it.
void SetPortalOpen(Client& client, std::string_view key, bool open);
