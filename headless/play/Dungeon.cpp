/*
 * Plays one scene from the start of the client to an outcome. PlayScene hands over to PlayCity or
 * to PlayDungeon, which starts the client, enters the scene and then steps the world frame by
 * frame. The World carries the state these steps share, so their order counts: the scene is opened
 * before the level is laid out, and the hero is added before the world loads. In each frame
 * arrivals come first, then the pilot, then the world itself.
 */
#include "headless/play/Dungeon.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>

#include "client/GlobalScript.h"
#include "headless/characters/Companion.h"
#include "headless/characters/Hero.h"
#include "headless/play/City.h"
#include "headless/play/Pilot.h"
#include "headless/play/Stage.h"
#include "headless/play/Waves.h"
#include "headless/world/Volume.h"
#include "headless/world/World.h"

namespace {

// The main layer may play a closing story, which then ends the dungeon.
bool BeginsClosingStory(World& world) {
  bool begins = false;
  // The call stands before the || so that each script is asked, even after one has said yes.
  world.CallAll([&](Script& script) { begins = script.OnExit_PlayStory() || begins; });
  return begins;
}

// The other players of a lobby come in one after another. Once all are there, someone pauses the game for a
// moment.
class Arrivals {
 public:
  Arrivals(World& world, int players) : m_world(world), m_players(players) {}
  // With three players, arrivals are due at 0, 5 and 10 seconds on the world's clock, and the
  // pause at 15. The count rises on after that, so neither branch runs again.
  void Frame() {
    if (m_world.clock.now < 5 * m_here) return;
    if (++m_here <= m_players) {
      if (m_players > 1) m_world.journal.Tell("client", "player {} has arrived", m_here);
      m_world.CallAll([&](Script& script) { script.OnPlayerCompleteEnter(*m_world.hero); });
    } else if (m_here == m_players + 1) {
      m_world.CallAll([](Script& script) { script.OnPauseGame(); });
      m_world.CallAll([](Script& script) { script.OnContinueGame(); });
    }
  }
  bool Complete() const { return m_here >= m_players; }

 private:
  World& m_world;
  const int m_players;
  int m_here = 0;
};

// Some of what a script has begun comes late, like the end of a countdown, or a boss from afar.
bool HasMoreToShow(World& world) {
  return world.game.GetIsBossAliveOfCurScene() ||
         std::any_of(world.things.begin(), world.things.end(),
                     [](const auto& thing) { return thing->HasMoreToShow(); });
}

// It is born as the player comes in.
void BearWorldBoss(World& world, const Way& way) {
  const int level = world.dice.Whole(1, 20);
  world.journal.Tell("client", "a world boss of level {} is born", level);
  // Needs a way whose first volume is there. The hero stands at it before the scripts hear of the
  // boss.
  world.hero->position = way.volumes.front()->position;
  world.CallAll([&](Script& script) { script.OnSpawnWorldBoss(level, 0); });
}

Outcome PlayToTheEnd(World& world, Pilot& pilot, Arrivals arrivals) {
  constexpr float patience = 60;      // seconds without a new volume or a hit
  constexpr float longestWait = 150;  // for what is still to come
  bool closing = false;
  while (!world.game.fight.ended) {
    arrivals.Frame();
    if (arrivals.Complete()) pilot.Frame(World::FrameTime);
    world.Frame();
    if (!world.hero->Alive()) return Outcome::Lost;
    // Only an exact whole second passes, so the frame steps have to add up to one without a
    // remainder.
    if (std::fmod(world.clock.now, 1) != 0) continue;  // once a second he looks whether it is over
    const double quiet = world.clock.now - world.lastProgress;
    const bool seemsOver = pilot.Arrived() ? quiet > 5 : quiet > patience;
    // A hero who has arrived and had 6 quiet seconds, or one still on his way after 61, is kept
    // waiting while more is to come, but no longer than 150.
    if (seemsOver && quiet < longestWait && HasMoreToShow(world)) continue;
    if (pilot.Arrived() && !closing) {
      // Asked once a second after arrival until a script begins a story. From then on the play is
      // won only through fight.ended.
      closing = BeginsClosingStory(world);
      if (!closing && quiet > 5 && world.game.playing.input) return Outcome::Won;
    }
    if (quiet > patience) return Outcome::Stuck;
  }
  return Outcome::Won;
}

}  // namespace

void StartClient(World& world) {
  GlobalScript& game = world.Global("Scripts/GameScript");
  GlobalScript& login = world.Global("Scripts/Login");
  game.OnInitNetConnect();
  game.OnLoadMsgBox();
  game.OnLoadPormpMsgBox();
  const auto endpoint = [](const std::array<int, 6>& server) {
    return fmt::format("{}.{}.{}.{} port {}", server[0], server[1], server[2], server[3], server[4]);
  };
  world.journal.Tell("client",
                     "version {}, updates from {}, game server {} in the local network, {} on the internet",
                     game.GetResourceVersion(), login.GetGameUpdateURL(), endpoint(login.GetIpAndPort()),
                     endpoint(login.GetIpAndPortInternet()));
}

void OpenScene(World& world, const std::string& scene) {
  const Vornesk::GameModule module = world.Global("Scripts/GameScript").OnGetGameModule(scene);
  // IsCity gets the whole scene path here but the bare folder in PlayScene, so it has to know
  // both.
  world.game.module = IsCity(scene) ? Vornesk::GameModule_PlayingCity : module;
  world.game.isLobby = scene.starts_with(R"(Scenes\261_)") || scene.starts_with(R"(Scenes\263_)");
  world.journal.Tell("client", "opens {} in the module {}", scene, NameOf(world.game.module));
}

Way EnterDungeon(World& world, const std::string& folder, const std::string& playerScript, const Turn& turn) {
  OpenScene(world, fmt::format(R"(Scenes\{0}\{0}.scene)", folder));
  world.journal.Tell("loading", "tip {}", world.Global("Scripts/GameLoadingMap").GetCurShowLoadingMapText(0));
  // atoi stops at the first character that is no digit: "195_JYFB_Volcano_05" gives 195, and a
  // folder without a leading number gives 0.
  world.Global("Scripts/GameScript").GetPreLoadPrefabsBySceneId(std::atoi(folder.c_str()));
  const Way way = LayOut(world, folder, turn.favourite);
  Hero& hero = world.AddPlayer(playerScript, {-1000, 0, 0});
  if (const std::string_view companion = CompanionIn(folder); !companion.empty())
    world.Put<Companion>(companion, hero.position);
  // Set before the world loads, so that it already holds for a dialogue that begins there.
  world.game.dialogues.skips = turn.skipsDialogues;
  world.Load();
  if (world.game.GetGameFightModule()) world.display.Open();
  // A scene's own view comes after the one for all.
  world.Global("Scripts/GameScript").OnInitPlayerCamera(world.camera, hero.profession);
  world.CallAll([&](Script& script) { script.OnInitPlayerCamera(world.camera, hero.profession); });
  return way;
}

Outcome PlayDungeon(World& world, const std::string& folder, const std::string& playerScript,
                    const Turn& turn) {
  StartClient(world);
  const Way way = EnterDungeon(world, folder, playerScript, turn);
  if (HasWorldBoss(folder)) BearWorldBoss(world, way);
  // The pilot gets a copy of the way, and counts as new only the passages reached from here on.
  Pilot pilot(world, way);
  const Outcome outcome = PlayToTheEnd(world, pilot, {world, way.players});
  world.CallAll([](Script& script) { script.OnFBEndType(); });
  return outcome;
}

Outcome PlayScene(World& world, const std::string& folder, const std::string& playerScript,
                  const Turn& turn) {
  // Both functions must keep the same signature, or the choice between them no longer compiles.
  return (IsCity(folder) ? PlayCity : PlayDungeon)(world, folder, playerScript, turn);
}
