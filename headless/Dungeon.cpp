#include "headless/Dungeon.h"

#include "client/GlobalScript.h"
#include "headless/Hero.h"
#include "headless/Pilot.h"
#include "headless/Stage.h"
#include "headless/Volume.h"
#include "headless/World.h"

namespace {

// What the client asks its scripts before it lets the player in.
void Open(World& world, const std::string& folder) {
  GlobalScript& game = world.Global("Scripts/GameScript");
  GlobalScript& login = world.Global("Scripts/Login");
  game.OnInitNetConnect();
  game.OnLoadMsgBox();
  game.OnLoadPormpMsgBox();
  const std::array<int, 6> server = login.GetIpAndPort();
  world.journal.Tell("client", "version {}, updates from {}, game server {}.{}.{}.{} port {}",
                     game.GetResourceVersion(), login.GetGameUpdateURL(), server[0], server[1], server[2],
                     server[3], server[4]);
  world.game.module = game.OnGetGameModule(fmt::format("Scenes\\{0}\\{0}.scene", folder));
  world.journal.Tell("loading", "tip {}", world.Global("Scripts/GameLoadingMap").GetCurShowLoadingMapText(0));
}

// The main layer may play a closing story, which then ends the dungeon.
bool BeginsClosingStory(World& world) {
  bool begins = false;
  for (size_t i = 0; i < world.things.size(); ++i) {
    world.things[i]->Call([&](Script& script) { begins = script.OnExit_PlayStory() || begins; });
  }
  return begins;
}

}  // namespace

Outcome PlayDungeon(World& world, const std::string& folder, const std::string& playerScript) {
  constexpr float patience = 60;  // seconds without a new volume or a hit
  Open(world, folder);
  Pilot pilot(world, LayOut(world, folder));
  world.AddPlayer(playerScript, {-1000, 0, 0});
  world.Load();

  bool closing = false;
  while (!world.game.fight.ended) {
    pilot.Frame(World::FrameTime);
    world.Frame();
    if (!world.hero->Alive()) return Outcome::Lost;
    if (pilot.Arrived() && !closing) {
      closing = BeginsClosingStory(world);
      if (!closing) return Outcome::Won;
    }
    // A closing story that gives the player back leaves the end to the client.
    const bool over = closing && world.game.playing.input;
    if (world.clock.now - world.lastProgress > patience) return over ? Outcome::Won : Outcome::Stuck;
  }
  return Outcome::Won;
}
