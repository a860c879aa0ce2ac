#include "framework/scene/Steps.h"

#include <algorithm>

#include "client/Character.h"
#include "client/Client.h"
#include "framework/EntityEffects.h"

Step Step::After(float seconds) const {
  Step later = *this;
  later.after = seconds;
  return later;
}

void ShowObjective(SceneEntity& anyone, int text) {
  if (UIManager* ui = anyone.client.game.GetUIManager()) ui->ShowMissionUI(text);
}

void FireTrigger(Client& client, std::string_view key) {
  if (SceneEntity* trigger = client.scene.GetEntity(key)) trigger->MyTriggerAllTargets();
}

Step Objective(int text) {
  return {[text](SceneEntity& self) { ShowObjective(self, text); }};
}

Step WarnOfBoss() {
  return {[](SceneEntity& self) {
    if (UIManager* ui = self.client.game.GetUIManager()) ui->OnShowBossBornWarn();
  }};
}

static Step SetEffectsVisible(std::initializer_list<std::string_view> keys, bool visible) {
  return {[keys = std::vector(keys), visible](SceneEntity& self) {
    for (std::string_view key : keys) {
      if (ParticleEffect* effect = self.client.scene.GetEffect(key)) effect->SetVisible(visible);
    }
  }};
}

Step ShowEffects(std::initializer_list<std::string_view> keys) { return SetEffectsVisible(keys, true); }
Step HideEffects(std::initializer_list<std::string_view> keys) { return SetEffectsVisible(keys, false); }

// Does something with all things of these keys, or nothing when the scene lacks one of them.
template <class Thing, class Base>
static Step WithAll(std::initializer_list<std::string_view> keys,
                    Thing* (SceneContext::*find)(std::string_view), void (Base::*act)()) {
  return {[=, keys = std::vector(keys)](SceneEntity& self) {
    std::vector<Thing*> things;
    for (std::string_view key : keys) things.push_back((self.client.scene.*find)(key));
    if (std::find(things.begin(), things.end(), nullptr) != things.end()) return;
    for (Thing* thing : things) (thing->*act)();
  }};
}

Step RestartEffects(std::initializer_list<std::string_view> keys) {
  return WithAll(keys, &SceneContext::GetEffect, &ParticleEffect::Restart);
}
Step RemoveEffects(std::initializer_list<std::string_view> keys) {
  return WithAll(keys, &SceneContext::GetEffect, &ParticleEffect::Remove);
}
Step RemoveEntities(std::initializer_list<std::string_view> keys) {
  return WithAll(keys, &SceneContext::GetEntity, &SceneEntity::Remove);
}

Step Fire(std::initializer_list<std::string_view> triggers) {
  return {[keys = std::vector(triggers)](SceneEntity& self) {
    for (std::string_view key : keys) FireTrigger(self.client, key);
  }};
}

Step FireOneOf(std::initializer_list<std::string_view> triggers) {
  const std::vector<std::string_view> keys = triggers;
  return {.take =
              [keys](SceneEntity& self) {
                const int last = static_cast<int>(keys.size()) - 1;
                FireTrigger(self.client, keys[self.client.random.Whole(0, last)]);
              },
          .spawners = keys};
}

Step FadeIn(float seconds) {
  return {[seconds](SceneEntity& self) { FadeIn(self.client, seconds); }};
}

Step TeleportPlayer(Vector3 position) {
  return {[position](SceneEntity& self) {
    if (PlayerCharacter* player = self.client.vornesk.GetLocalPlayer()) player->Teleport(position);
  }};
}

Step PlaySound(std::string_view group, std::string_view event) {
  return {[=](SceneEntity& self) {
    if (PlayerCharacter* player = self.client.vornesk.GetLocalPlayer())
      player->PlaySoundOfEvent(group, event);
  }};
}

Step EndDungeon() {
  return {[](SceneEntity& self) {
    if (GameFightModule* fight = self.client.game.GetGameFightModule()) fight->SetDuplicateEnd();
  }};
}
