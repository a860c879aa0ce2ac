// What happens in dungeon 101 alone: each is a script of its own.
#pragma once
#include "client/UiMovie.h"
#include "framework/scene/Steps.h"

namespace XinShouYinDao {

// A bomb has gone off: the player stands dazed, and hears what has happened.
class BombAfter : public StepScript {
 public:
  using StepScript::StepScript;
  static void Describe(Surroundings& surroundings);
  void OnObjectEnter(SceneEntity& other) override;

 private:
  void Tell();
};

// Heals the player again and again, once somebody has come by.
class HealingPlace : public Script {
 public:
  using Script::Script;
  static void Describe(Surroundings& surroundings);
  void OnAfterSceneLoaded() override;
  void OnObjectEnter(SceneEntity& other) override;

 private:
  Routine Heal();
  bool m_heals = false;
};

// A companion and a soldier stand in the way and talk. Then the companion leaves.
class Companion : public StepScript {
 public:
  using StepScript::StepScript;
  static void Describe(Surroundings& surroundings);
  void OnAfterSceneLoaded() override;
  void OnObjectEnter(SceneEntity& other) override;

 private:
  void Leave();
  void GiveBack();
  Ref<SceneEntity> SNPC;
  Ref<SceneEntity> SPlayer;
};

// On the trigger of the last wave: the ship goes down, and a film tells the rest.
class Finale : public StepScript {
 public:
  using StepScript::StepScript;
  static void Describe(Surroundings& surroundings);
  void OnAfterSceneLoaded() override;
  void OnDialogueEvent(int type, int dialogue, bool skipped) override;  // of every one in this dungeon
  void OnAllBodyDead() override;
  void OnDestroy() override;
  void OnBeforeSceneUnloaded() override { OnDestroy(); }  // or the film stays on the screen

 private:
  void Play();
  Ref<UiMovie> m_TipMovie;
};

// The film's end is the dungeon's.
class MainLayer : public Script {
 public:
  using Script::Script;
  void OnAfterSceneLoaded() override;
  void OnExternalInterfaceCall(std::string_view movie, std::string_view command,
                               const UiArguments& arguments) override;
};

}  // namespace XinShouYinDao
