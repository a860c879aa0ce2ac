// Dungeon 242, Snowberg 02.
#include "client/Character.h"
#include "client/Client.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Shows a title card, and teleports the character NZSTZ to a fixed point when the trigger entity
// is cleared. If no such character is found, nothing is moved.
static void BringBoss(SceneEntity& self) {
  Character* boss = Vornesk::CastToCharacter(self.client.scene.GetEntity("NZSTZ"));
  if (boss) boss->Teleport({3000, -2200, 0});
}

static const SceneScripts scene = {"242_FB_Snowberg_02",
                                   {
                                       {"TitleWord_242", TitleCard{70464, 70489, 70439}},
                                       {"name", OnClear({BringBoss})},
                                   }};
