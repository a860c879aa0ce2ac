/*
 * Plays the scripted moments of the dungeon from engine hooks: a volume entered, a wave dead, a
 * dialogue closed, a call from a film. BombAfter, Companion and Finale hand lists of steps to
 * Take, so their waits and talks stretch over time while the hook itself returns at once.
 * BombAfter and Companion take the player's input away first and give it back in their last step,
 * so a list that starts must also reach its end. Finale takes it away for good and starts a film,
 * and the command MovieEnd makes MainLayer report the end of the game.
 */
#include "scripts/Scenes/101_FB_XinShouYinDao_01_Events.h"

#include "client/Character.h"
#include "client/Client.h"
#include "client/ScriptLibrary.h"
#include "client/Surroundings.h"
#include "framework/Movies.h"
#include "framework/Windows.h"
#include "framework/scene/CutScene.h"
#include "scripts/Scenes/101_FB_XinShouYinDao_01_Guide.h"

namespace XinShouYinDao {

static void ShowUIs(Client& client, bool shown) {
  if (GamePlayingModule* module = client.game.GetGamePlayingModule()) module->ShowCurrentShowingUIs(shown);
}

// Player input is switched even when no playing module exists; the two virtual input maps can only
// follow when there is one.
static void SetInput(Client& client, bool on) {
  SetPlayerInput(client, on);
  GamePlayingModule* module = client.game.GetGamePlayingModule();
  if (!module) return;
  module->ShowInputMap(Vornesk::ETypeVirtualInputMap_DaloCamera, on);
  module->ShowInputMap(Vornesk::ETypeVirtualInputMap_101SceneDalo, on);
}

// A null actor is allowed, so the result of GetEntity can be passed straight in. An actor without
// a BehaviourGraph is merely made visible.
static void Cue(SceneEntity* actor, std::string_view event = "ShowTime") {
  if (!actor) return;
  actor->SetVisible(true);
  if (auto* graph = actor->GetComponent<BehaviourGraph>()) graph->TriggerEvent(event);
}

void BombAfter::Describe(Surroundings& surroundings) { surroundings.entered = true; }

void BombAfter::OnObjectEnter(SceneEntity&) {
  // Entering again while the steps run must not queue a second scene over the first.
  if (Busy()) return;
  ShowUIs(client, false);
  SetInput(client, false);
  // Tell runs as the last step here and calls Take anew, so the dialogue index is read after the
  // four seconds and not on entry.
  Take({Wait(4), [this](SceneEntity&) { Tell(); }}, this);
}

void BombAfter::Tell() {
  // Only the camera map comes back for the talk; the other map and the player's input wait for
  // goOn.
  if (GamePlayingModule* module = client.game.GetGamePlayingModule())
    module->ShowInputMap(Vornesk::ETypeVirtualInputMap_DaloCamera, true);
  const Steps goOn = [](SceneEntity& self) {
    ShowUIs(self.client, true);
    SetInput(self.client, true);
  };
  DialogueManager* dialogues = client.game.GetDialogueManager();
  // Without a dialogue manager this is false, and so it is at an index of ENUM_NewPlayMap_2 or
  // above. The talk is then left out, but goOn still runs, so the player gets control back either
  // way.
  const bool isNew = dialogues && dialogues->GetCurDialogueIndex() < ENUM_NewPlayMap_2;
  Take(isNew ? Steps{Talk(ENUM_NewPlayMap_2), goOn} : goOn, this);
}

void HealingPlace::Describe(Surroundings& surroundings) { surroundings.entered = true; }

void HealingPlace::OnAfterSceneLoaded() {
  if (PlayerCharacter* player = client.vornesk.GetLocalPlayer()) player->OnStartEffectByStateID(278);
}

void HealingPlace::OnObjectEnter(SceneEntity&) {
  // exchange returns the old value, so the first entry alone starts the routine. A second loop
  // would heal in parallel.
  if (!std::exchange(m_heals, true)) self.Run(Heal());
}

// The wait comes first, so healing falls 20, 40, 60 seconds after the first entry, and the loop
// has no end of its own. The player is fetched anew after each wait, because a pointer kept over
// 20 seconds could be stale. The coroutine reads client through this, so the script has to outlive
// it.
Routine HealingPlace::Heal() {
  for (;;) {
    co_await WaitForSecond(20);
    if (PlayerCharacter* player = client.vornesk.GetLocalPlayer()) player->SetHp(player->GetMaxHP());
  }
}

static constexpr const char* Soldier = "ChiLongShuiYong";
// The order matters: OnObjectEnter picks index 0 for a TieDan player and 1 for the others, so that
// TieDan doesn't meet himself.
static constexpr const char* companions[] = {"XuanYuanHuang_JuQing", "TieDan_JuQing"};

void Companion::Describe(Surroundings& surroundings) {
  surroundings.entered = true;
  // Describe is static and can't know the player's profession, so both companions are listed
  // although one entry uses just one of them.
  surroundings.cutScenes.push_back({{Soldier, companions[0], companions[1]}, {}, false});
}

void Companion::OnAfterSceneLoaded() {
  // Cue later shows the soldier and the chosen companion; the other companion stays hidden.
  for (const char* key : {Soldier, companions[0], companions[1]}) {
    if (SceneEntity* actor = client.scene.GetEntity(key)) actor->SetVisible(false);
  }
}

void Companion::OnObjectEnter(SceneEntity&) {
  if (Busy()) return;
  const PlayerCharacter* player = client.vornesk.GetLocalPlayer();
  // With no local player this is false, and the companion is TieDan_JuQing.
  const bool isTieDan = player && player->GetProfession() == Vornesk::Profession_TieDan;
  SNPC = client.scene.GetEntity(Soldier);
  SPlayer = client.scene.GetEntity(companions[isTieDan ? 0 : 1]);
  if (!SNPC || !SPlayer) return;  // gone: nobody would give the input back
  InvokeOnMovie(client, MainUi, "PlayBtnShow", {false});
  SetInput(client, false);
  Cue(SNPC.get());
  Cue(SPlayer.get());
  // The companion gets 4 seconds to walk off after Leave and is then removed; 0.2 seconds later
  // GiveBack runs. Without the talk that makes 5.3 + 4 + 0.2 = 9.5 seconds with the input off.
  // SPlayer is tested again before Remove because the talk and 9.3 of those seconds lie between.
  Take({Wait(5.3f), Talk(ENUM_DIALOGUE_3_Parts_1), [this](SceneEntity&) { Leave(); }, Wait(4),
        [this](SceneEntity&) {
          if (SPlayer) SPlayer->Remove();
        },
        Wait(0.2f), [this](SceneEntity&) { GiveBack(); }},
       this);
}

void Companion::Leave() {
  Cue(SPlayer.get(), "TakeControl");
  SetInput(client, false);  // the dialogue may have given it back
}

// Undoes both things that OnObjectEnter took: the play button and the input.
void Companion::GiveBack() {
  InvokeOnMovie(client, MainUi, "PlayBtnShow", {true});
  SetInput(client, true);
}

void Finale::Describe(Surroundings& surroundings) { surroundings.entered = true; }

void Finale::OnAfterSceneLoaded() {
  // Loaded with the scene but kept hidden and paused, so that Play only has to show it and let it
  // run.
  m_TipMovie = client.movies.Load("UI/UI_StoryMode_01.swf", 0, 0);
  if (m_TipMovie) {
    m_TipMovie->SetVisible(false);
    m_TipMovie->Pause(true);
  }
  if (DialogueManager* dialogues = client.game.GetDialogueManager())
    dialogues->OnRegisterEvent(&self, Vornesk::ENUM_DIALOGUE_EVENT_UICLOASE);
}

// The arguments are ignored: whichever dialogue the event is about, the UIs come back.
void Finale::OnDialogueEvent(int, int, bool) { ShowUIs(client, true); }

void Finale::OnAllBodyDead() {
  Take({EndGuide(controls), Objective(-1), Wait(2), [this](SceneEntity&) { Play(); }}, this);
}

void Finale::Play() {
  // The profession's number is the index, so the order must follow the enum, and
  // Profession_SuRuoQin may not be above 2. With no player, or a profession beyond it, only the
  // two of the ship's crew in cast appear.
  constexpr const char* heroes[] = {"TieDan_Boss", "XuanYuanHuang_Boss", "SuRuoQin_Boss"};
  std::vector<const char*> cast = {"ChuanZhang_Boss", "JiaBan_Boss"};
  const PlayerCharacter* player = client.vornesk.GetLocalPlayer();
  if (player && player->GetProfession() <= Vornesk::Profession_SuRuoQin)
    cast.push_back(heroes[player->GetProfession()]);
  for (const char* name : cast) Cue(client.scene.GetEntity(name));

  InvokeOnMovie(client, "UI/SkillGuideOperation.swf", "CompelHideUI");
  InvokeOnMovie(client, MainUi, "PlayBtnShow", {false});
  if (GamePlayingModule* module = client.game.GetGamePlayingModule()) {
    module->SetInputEnabled(false);
    module->ShowInputMap(Vornesk::ETypeVirtualInputMap_101SceneDalo, false);
  }
  if (SceneEntity* light = client.scene.GetEntity("DyLight")) light->SetVisible(false);
  if (m_TipMovie) {
    m_TipMovie->SetVisible(true);
    m_TipMovie->Pause(false);
  }
  if (UIManager* ui = client.game.GetUIManager()) ui->DisableFinghtUI();
}

void Finale::OnDestroy() {
  client.movies.Unload(m_TipMovie.get());
  // The override replaces the base version, so StepScript's own clean-up runs only through this
  // call.
  StepScript::OnDestroy();
}

void MainLayer::OnAfterSceneLoaded() {
  if (GameFightModule* fight = client.game.GetGameFightModule()) fight->HideSkillGuideUI();
}

void MainLayer::OnExternalInterfaceCall(std::string_view, std::string_view command, const UiArguments&) {
  // The film's name is not looked at: MovieEnd from whichever film calls here ends the dungeon.
  if (command != "MovieEnd") return;
  OnUnLoadSubititleTitle(client);
  if (GamePlayingModule* module = client.game.GetGamePlayingModule()) module->Temp_SendGameEndToGS(-1);
}

}  // namespace XinShouYinDao
