// A boss whom several players challenge together: the display counts down to its birth and tells of its
// death.
#pragma once
#include "client/Script.h"
#include "framework/scene/SceneScripts.h"

// On the trigger of a boss.
struct BossChallenge {
  using Script = class BossChallengeScript;
  bool warns = false;  // at the entry, after 44 s and after 88 s

  void Describe(Surroundings& surroundings) const;
};

class BossChallengeScript : public Script {
 public:
  BossChallengeScript(SceneEntity& self, const BossChallenge& settings)
      : Script(self), m_settings(settings) {}
  void SetSpawnBossChallengeID(int challenge, int value) override;
  void OnObjectEnter(SceneEntity& other) override;
  void OnThink() override;
  void OnBossBirth() override;
  void OnAllBodyDead() override;

  void Pause(bool paused) { m_paused = paused; }  // its warnings

 private:
  Routine Warn();

  const BossChallenge& m_settings;
  int m_challenge = 0;  // as the client and its display know it
  int m_value = 0;
  Routine m_warnings;
  bool m_paused = false;
};

// On the main layer: the warnings of "MonsterTrigger1" wait while the game is paused.
struct PausesWarnings {
  using Script = class PauseScript;
};

class PauseScript : public Script {
 public:
  using Script::Script;
  void OnPauseGame() override { Pause(true); }
  void OnContinueGame() override { Pause(false); }

 private:
  void Pause(bool paused);
};
