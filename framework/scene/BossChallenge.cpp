/*
 * Tells the player's display how a boss fight goes. SetSpawnBossChallengeID stores the numbers
 * that later calls pass on, so it has to come before the entry. The entry sends the countdown and
 * may start the warnings, which OnThink moves on unless PauseScript holds them.
 */
#include "framework/scene/BossChallenge.h"

#include "client/Client.h"
#include "client/Surroundings.h"
#include "framework/Movies.h"

void BossChallenge::Describe(Surroundings& surroundings) const {
  surroundings.entered = true;
  surroundings.volumes = {warns ? "MonsterTrigger1" : "BossTrigger"};
  surroundings.passages.push_back({this, "boss beaten"});
}

void BossChallengeScript::SetSpawnBossChallengeID(int challenge, int value) {
  m_challenge = challenge;
  m_value = value;
}

void BossChallengeScript::OnObjectEnter(SceneEntity&) {
  if (m_settings.warns) {
    m_warnings = Warn();
    // Resumed with no time passed, so that the warning at 0 s need not wait for the next OnThink.
    m_warnings.Resume(0);
  }
  const float birth = self.GetExposed("m_fTriggerDelayBirthMonster", 0.f);
  InvokeOnMovie(client, MainUi, "SetBossBirthCountDown", {m_challenge, birth, m_value});
}

void BossChallengeScript::OnThink() {
  // Paused time does not count: a pause of 10 s begun at 30 s puts the second warning at 54 s.
  if (!m_paused) m_warnings.Resume(client.clock.step);
}

Routine BossChallengeScript::Warn() {
  const Clock clock;
  for (float time : {0.f, 44.f, 88.f}) {
    co_await clock.Until(time);
    if (UIManager* ui = client.game.GetUIManager()) ui->OnShowBossBornWarn();
  }
}

void BossChallengeScript::OnBossBirth() { InvokeOnMovie(client, MainUi, "OnBossBirth", {m_challenge}); }
void BossChallengeScript::OnAllBodyDead() {
  InvokeOnMovie(client, MainUi, "OnBossDead", {m_challenge});
  client.log.Reached(&m_settings);
}

void PauseScript::Pause(bool paused) {
  SceneEntity* trigger = client.scene.GetEntity("MonsterTrigger1");
  if (auto* challenge = trigger ? trigger->GetScript<BossChallengeScript>() : nullptr)
    challenge->Pause(paused);
}
