/*
 * Takes the screen and the input from the player while a boss's camera runs, and hands them back.
 * StartBossIntro does the taking, OnBossIntroEvent answers events in between, and EndBossIntro
 * adds the banner before it goes through BreakOffBossIntro, so that both endings share one way
 * back. The start and the way back read the same Intro switches, so a switch that takes something
 * new needs its counterpart in BreakOffBossIntro.
 */
#include "framework/monster/BossIntro.h"

#include "client/Character.h"
#include "client/Client.h"
#include "framework/EntityEffects.h"

void ShowBossBanner(SceneEntity& anyone) {
  constexpr std::string_view banner = "UI/Bosscamerapass.swf";
  UiMovieSystem& movies = anyone.client.movies;
  // Must come before the load: afterwards Find could return the new movie, which has the same
  // name.
  movies.Unload(movies.Find(banner));
  UiMovie* movie = movies.Load(banner, 0, 0);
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

void StartBossIntro(const Intro& intro, SceneEntity& boss) {
  Client& client = boss.client;
  GamePlayingModule* module = client.game.GetGamePlayingModule();
  if (!intro.plays || !module) return;
  // Tested before anything is hidden or switched off, so a missing player or controller leaves the
  // display and the input as they were.
  if (intro.idlesPlayer && !IdlePlayer(client)) return;
  module->ShowCurrentShowingUIs(false);
  module->SetInputEnabled(false);
  if (intro.map) module->ShowInputMap(Vornesk::ETypeVirtualInputMap_DaloCamera, false);
  if (!intro.warns) return;
  if (UIManager* ui = client.game.GetUIManager()) ui->OnShowBossBornWarn();
  client.game.AddToFakeDepthOfField(boss);
}

static Routine StopListening(SceneEntity& boss) {
  co_await WaitForSecond(0.3f);
  // Looked up after the wait: "Camera_UI" and "SlowStop" can each start this routine, and the
  // later run then finds no listener and does nothing.
  if (auto* listener = boss.GetComponent<CHATEventScriptListener>()) boss.RemoveComponent(*listener);
}

void OnBossIntroEvent(const Intro& intro, SceneEntity& boss, std::string_view event) {
  Client& client = boss.client;
  GamePlayingModule* module = client.game.GetGamePlayingModule();
  UIManager* ui = client.game.GetUIManager();
  if (intro.warnsWhenAsked && event == "BornWarn" && ui) ui->OnShowBossBornWarn();
  if (intro.names && event == "Camera_UI") {
    AiCharacter* monster = Vornesk::CastToAiCharacter(&boss);
    if (monster && module && ui) module->SetNameForBossRebornUI(monster->GetName());
    boss.Run(StopListening(boss));
  }
  if (intro.slowStop && event == "SlowStop") {
    FadeIn(client, 0.3f);
    if (module) module->ReplaceCameraAndUIToPlayer();
    boss.Run(StopListening(boss));
  }
}

void EndBossIntro(const Intro& intro, SceneEntity& boss) {
  if (intro.plays && intro.banner && boss.client.game.GetGamePlayingModule()) ShowBossBanner(boss);
  BreakOffBossIntro(intro, boss);
}

void BreakOffBossIntro(const Intro& intro, SceneEntity& boss) {
  GamePlayingModule* module = boss.client.game.GetGamePlayingModule();
  if (!intro.plays || !module) return;
  if (intro.warns) boss.client.game.RemoveFromFakeDepthOfField(boss);
  module->ReplaceCameraAndUIToPlayer();
  if (intro.map) module->ShowInputMap(Vornesk::ETypeVirtualInputMap_DaloCamera, true);
}
