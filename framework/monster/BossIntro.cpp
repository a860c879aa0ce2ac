#include "framework/monster/BossIntro.h"

#include "client/Character.h"
#include "client/Client.h"

void ShowBossBanner(SceneEntity& anyone) {
  UiMovie* movie = anyone.client.movies.Load("UI/Bosscamerapass.swf", 0, 0);
  UiMovieValue* root = movie ? movie->GetVariableValue("_root") : nullptr;
  if (root) root->Display_SetVisible(true);
}

static bool IdlePlayer(Client& client) {
  PlayerCharacter* player = client.vornesk.GetLocalPlayer();
  if (!player) {
    client.log.Print("Error:OnEventCameraStart getLocalPlayer = nil ");
    return false;
  }
  CharacterController* controller = player->GetController();
  if (!controller) {
    client.log.Print("Error:OnEventCameraStart GetController = nil ");
    return false;
  }
  controller->SetState(Vornesk::kIdling);
  return true;
}

void StartBossIntro(Intro intro, SceneEntity& boss) {
  Client& client = boss.client;
  GamePlayingModule* module = client.game.GetGamePlayingModule();
  if (intro == Intro::None || !module) return;
  if (intro == Intro::Shared) {
    if (!IdlePlayer(client)) return;
    module->ShowCurrentShowingUIs(false);
    module->SetInputEnabled(false);
  } else {
    module->SetInputEnabled(false);
    module->ShowCurrentShowingUIs(false);
  }
  if (intro == Intro::Shared || intro == Intro::PassAndMap || intro == Intro::Map) {
    module->ShowInputMap(Vornesk::ETypeVirtualInputMap_DaloCamera, false);
  }
  if (intro != Intro::Shared) return;
  if (UIManager* ui = client.game.GetUIManager()) ui->OnShowBossBornWarn();
  client.game.AddToFakeDepthOfField(boss);
}

static Routine StopListening(SceneEntity& boss) {
  co_await WaitForSecond(0.3f);
  if (auto* listener = boss.GetComponent<CHATEventScriptListener>()) boss.RemoveComponent(*listener);
}

void OnBossIntroEvent(Intro intro, SceneEntity& boss, std::string_view event) {
  if (intro != Intro::Shared || event != "Camera_UI") return;
  AiCharacter* monster = Vornesk::CastToAiCharacter(&boss);
  GamePlayingModule* module = boss.client.game.GetGamePlayingModule();
  if (monster && module && boss.client.game.GetUIManager())
    module->SetNameForBossRebornUI(monster->GetName());
  boss.Run(StopListening(boss));
}

void EndBossIntro(Intro intro, SceneEntity& boss) {
  GamePlayingModule* module = boss.client.game.GetGamePlayingModule();
  if (intro == Intro::None || !module) return;
  if (intro == Intro::Shared) boss.client.game.RemoveFromFakeDepthOfField(boss);
  if (intro == Intro::Pass || intro == Intro::PassAndMap) ShowBossBanner(boss);
  module->ReplaceCameraAndUIToPlayer();
  if (intro == Intro::Shared || intro == Intro::PassAndMap || intro == Intro::Map) {
    module->ShowInputMap(Vornesk::ETypeVirtualInputMap_DaloCamera, true);
  }
}
