// The headless client's world: it holds what a scene consists of, steps it evenly, and calls the scripts.
#pragma once
#include <functional>
#include <memory>
#include <random>
#include <set>
#include <string>
#include <string_view>
#include <vector>

#include "client/Client.h"
#include "client/ScriptLibrary.h"
#include "client/SharedTable.h"
#include "headless/world/Cameras.h"
#include "headless/world/FightDisplay.h"
#include "headless/world/Game.h"
#include "headless/world/Journal.h"
#include "headless/world/Movies.h"
#include "headless/world/Pointer.h"
#include "headless/world/Sounds.h"
#include "headless/world/Thing.h"

class GlobalScript;
class Hero;
class Mob;
class Volume;

class Dice : public RandomSource {
 public:
  explicit Dice(unsigned seed) : m_numbers(seed) {}
  int Whole(int least, int greatest) override;
  float Real(float greatest) override;

 private:
  std::mt19937 m_numbers;
};

// A hit on its way: dealt when its time has passed, at the end of a frame.
struct PendingHit {
  Ref<Character> attacker;
  Ref<Character> target;
  int skill;
  int hitIndex;
  float seconds;
  std::optional<float> amount = {};  // in place of the skill's own damage
};

// Bars the way while it stands out of its place in the ground, or has come down from its place above.
struct Gate {
  Thing* thing;
  float shutSide;       // 1: shut above height 0; -1: shut below it
  bool passed = false;  // from then on it only bars the way back: scripts may put the player before it again
  bool IsShut() const { return thing->position.z * shutSide > 0; }
};

class World : public SceneContext, public Vornesk, public DiagnosticLog {
 public:
  static constexpr float FrameTime = 1.f / 32;  // exact in binary, so that times add up

  explicit World(const ScriptLibrary& library, unsigned seed = 1);
  ~World() override;

  virtual void Frame();
  void Run(float seconds);

  template <class Kind, class... Rest>
  Kind& Put(Rest&&... rest) {
    auto thing = std::make_unique<Kind>(*this, std::forward<Rest>(rest)...);
    Kind& put = *thing;
    things.push_back(std::move(thing));
    return put;
  }
  Thing& Add(std::string key, Vector3 position = {0, 0, 0});
  Volume& AddVolume(std::string key, Vector3 position = {0, 0, 0});
  Effect& AddEffect(std::string key, Vector3 position = {0, 0, 0});
  Mob& AddMonster(std::string_view script, Vector3 position);
  Hero& AddPlayer(std::string_view script, Vector3 position);
  virtual void Load();  // the scene is complete: every script hears of it
  void FireLinks(SceneEntity& trigger);
  void CallAll(const std::function<void(Script&)>& callback);  // every script in the scene
  void Unload();                                               // the scene goes, with all that stands in it
  // The script with that path that answers for the game as a whole; it starts with the first question.
  GlobalScript& Global(std::string_view path);
  GlobalScript& ScriptOfScene(std::string_view path);  // the same for the open scene, and goes with it

  // What a boss trigger brings: a spawner's script may name another monster than the client's data do.
  std::string AskForSpawn(const std::string& script);

  // How far a step really leads: a shut gate stops it.
  Vector3 Walk(Vector3 from, Vector3 to);
  int NewNumber() { return ++m_numbers; }

  Thing* Find(std::string_view key, bool effect);  // of what stands in the scene now
  SceneEntity* GetEntity(std::string_view key) override;
  ParticleEffect* GetEffect(std::string_view key) override;
  std::vector<SceneEntity*> InstantiatePrefab(Vector3 position, std::string_view path) override;
  ParticleEffect* CreateEffect(Vector3 position, std::string_view file, std::string_view key) override;
  std::unique_ptr<ScreenOverlay> CreateScreenOverlay(std::string_view texture) override;
  PlayerCharacter* GetLocalPlayer() override;
  PlayerCamera& GetPlayerCamera() override { return camera; }
  bool GetShowingCGFlag() override { return showingCG; }
  void SetShowingCGFlag(bool showing) override;
  bool GetShowLoadingMapFlag() override { return showLoadingMap; }
  void FaceToTargetSmooth(RPG_PlayerControllerComponent& controller, float angle) override;
  Characters StepJuQiZhanAttack(RPG_PlayerControllerComponent& controller, float length,
                                float width) override;
  void OnTickPressMove(RPG_PlayerControllerComponent& controller) override;
  void Print(std::string_view line) override;
  void Error(std::string_view line) override;
  void Reached(const void* passage) override { reached.insert(passage); }

  const ScriptLibrary& library;
  Journal journal;
  FrameClock clock;
  Settings settings;
  Dice dice;
  SharedTable shared;
  Game game;
  Movies movies;
  FightDisplay display{*this};
  Sounds sounds;
  Pointer pointer;
  View view;
  Device device;
  Client client;

  std::vector<std::unique_ptr<Thing>> things;
  std::vector<Gate> gates;
  float end = 1e9f;  // nobody walks further along x
  std::vector<PendingHit> hits;
  Hero* hero = nullptr;
  PlayerCamera camera;
  bool showingCG = false;
  bool showLoadingMap = true;
  // Adds what a script asks for and the scene never had; empty in a scene that lacks things.
  std::function<Thing&(std::string_view key, bool effect)> provide;
  std::set<std::pair<std::string, bool>, std::less<>> removed;  // by key, and whether it was an effect
  std::set<const void*> reached;                                // passages
  std::vector<int> ownedImmortals;                              // of the player, by their ids
  std::vector<int> ownedWeaponSkills;
  double lastProgress = 0;  // when the player last reached a volume or a hit landed

 private:
  void DealHits();
  Thing* Ask(std::string_view key, bool effect);
  std::vector<std::unique_ptr<Thing>> m_globals;
  std::string m_ofScene;  // that one of them
  int m_numbers = 0;
};
