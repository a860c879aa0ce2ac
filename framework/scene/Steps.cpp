#include "framework/scene/Steps.h"

#include <algorithm>

#include "client/Client.h"
#include "client/SceneEntity.h"

void ShowObjective(SceneEntity& anyone, int text) {
  if (UIManager* ui = anyone.client.game.GetUIManager()) ui->ShowMissionUI(text);
}

Step Objective(int text) {
  return {[text](SceneEntity& self) { ShowObjective(self, text); }};
}

Step WarnOfBoss() {
  return {[](SceneEntity& self) {
    if (UIManager* ui = self.client.game.GetUIManager()) ui->OnShowBossBornWarn();
  }};
}

static std::vector<ParticleEffect*> Find(SceneEntity& self, const std::vector<std::string_view>& keys) {
  std::vector<ParticleEffect*> effects;
  for (std::string_view key : keys) effects.push_back(self.client.scene.GetEffect(key));
  return effects;
}

Step ShowEffects(std::initializer_list<std::string_view> keys) {
  return {[keys = std::vector(keys)](SceneEntity& self) {
            for (ParticleEffect* effect : Find(self, keys)) {
              if (effect) effect->SetVisible(true);
            }
          },
          keys};
}

Step RestartEffects(std::initializer_list<std::string_view> keys) {
  return {[keys = std::vector(keys)](SceneEntity& self) {
            const auto effects = Find(self, keys);
            if (std::find(effects.begin(), effects.end(), nullptr) != effects.end()) return;
            for (ParticleEffect* effect : effects) effect->Restart();
          },
          keys};
}
