/*
 * Stages cut-scenes through the client's shared table, which remembers the cast, the player's
 * place and whether the main UI is shown. Taking the screen or the player away records there what
 * CloseAndRemoveThisAction needs to give back. Between the two, RoleToNextAction moves actors on
 * and PlayDialogue lends the screen to a dialogue. An unset entry means that no cut-scene has
 * touched it.
 */
#include "framework/scene/CutScene.h"

#include <fmt/format.h>

#include "client/Character.h"
#include "client/Client.h"
#include "client/SharedTable.h"
#include "framework/EntityEffects.h"
#include "framework/Movies.h"
#include "framework/Windows.h"

void SetVisiableOfMainUI(Client& client, bool visible) {
  client.shared.bVisiableOfMainUI = visible;
  if (GamePlayingModule* module = client.game.GetGamePlayingModule()) {
    module->SetInputEnabled(visible);
    module->ShowInputMap(Vornesk::ETypeVirtualInputMap_DaloCamera, visible);
  }
  InvokeOnMovie(client, MainUi, "PlayBtnShow", {visible});
  if (!visible) InvokeOnMovie(client, "UI/SkillGuideOperation.swf", "CompelHideUI");
}

void SetPlayerOutOfScreen(Client& client) {
  PlayerCharacter* player = client.vornesk.GetLocalPlayer();
  if (!player) return client.log.Print("Error: Player is Nil ！！！");
  // A second save would store the hiding place: from a height of 100 the player goes to -9900, and
  // closing would bring him back there.
  if (client.shared.qubPlayerPosition) return;  // an earlier cut-scene has not given it back
  const Vector3 place = player->GetPosition();
  client.shared.qubPlayerPosition = place;
  player->Teleport(place - Vector3(0, 0, 10000));
}

void GetRolesEntityByKeys(Client& client, const StoryCast& cast) {
  client.shared.objRole.clear();
  for (const auto& [role, key] : cast) {
    if (SceneEntity* actor = client.scene.GetEntity(key)) {
      client.shared.objRole.emplace(role, actor);
    } else {
      client.log.Print(fmt::format("  Error: there is a nill Entity,The Key is {}", key));
    }
  }
}

SceneEntity* GetRole(Client& client, std::string_view role) {
  const auto found = client.shared.objRole.find(role);
  return found == client.shared.objRole.end() ? nullptr : found->second.get();
}

void RoleToNextAction(Client& client, SceneEntity* actor) {
  // A dialogue has given the player the screen back. Outside a cut-scene a missing actor takes nothing:
  // nobody would give it back.
  const std::optional<bool> visible = client.shared.bVisiableOfMainUI;
  // In a cut-scene the record decides: true hides the UI again, false means that it is hidden
  // already. When unset, only an actor that exists hides it.
  if (visible.value_or(actor != nullptr)) SetVisiableOfMainUI(client, false);
  if (!actor) return client.log.Print("Error: There is a NILL Entity ! ! ! ");
  if (auto* graph = actor->GetComponent<BehaviourGraph>()) graph->TriggerEvent("ShowTime");
}

bool PlayDialogue(SceneEntity& listener, int dialogue) {
  Client& client = listener.client;
  DialogueManager* dialogues = client.game.GetDialogueManager();
  // Checked before the UIs are hidden.
  if (!dialogues) return false;  // nobody would bring the UIs back
  if (GamePlayingModule* module = client.game.GetGamePlayingModule()) module->ShowCurrentShowingUIs(false);
  // Makes the next RoleToNextAction hide the UI again. An unset record does not equal false, so a
  // dialogue outside a cut-scene leaves it unset.
  if (client.shared.bVisiableOfMainUI == false) client.shared.bVisiableOfMainUI = true;
  // Registered before the dialogue opens, so that its end cannot be missed.
  dialogues->OnRegisterEvent(&listener, Vornesk::ENUM_DIALOGUE_EVENT_UICLOASE);
  dialogues->ShowDialogueUI(dialogue);
  return true;
}

void CloseAndRemoveThisAction(Client& client, float fadeSeconds, std::string_view keptRole) {
  DialogueManager* dialogues = client.game.GetDialogueManager();
  const auto cast = std::exchange(client.shared.objRole, {});  // whoever goes is no longer missed
  for (const auto& [role, actor] : cast) {
    if (!actor) continue;
    // The kept role is unregistered too; it stays in the scene but no longer hears of dialogues.
    if (dialogues) dialogues->UnRegisterEvent(actor.get(), Vornesk::ENUM_DIALOGUE_EVENT_UICLOASE);
    if (role != keptRole) actor->Remove();
  }
  PlayerCharacter* player = client.vornesk.GetLocalPlayer();
  if (player && client.shared.qubPlayerPosition) player->Teleport(*client.shared.qubPlayerPosition);
  FadeIn(client, fadeSeconds);
  SetVisiableOfMainUI(client, true);
  if (GamePlayingModule* module = client.game.GetGamePlayingModule()) {
    module->ReplaceCameraAndUIToPlayer();
    module->ShowInputMap(Vornesk::ETypeVirtualInputMap_DaloCamera, true);
  }
  // Comes last, as the steps above still read the saved place and set the visibility. Left at
  // true, that record would let a later RoleToNextAction with a missing actor hide the UI outside
  // a cut-scene.
  ForgetCutScene(client);
}

void ForgetCutScene(Client& client) {
  client.shared.story.reset();
  client.shared.objRole.clear();
  client.shared.qubPlayerPosition.reset();
  client.shared.bVisiableOfMainUI.reset();
}

void PlaySubTitleWithSound(Client& client, int text, float seconds, std::string_view soundGroup,
                           std::string_view soundEvent) {
  OnLoadSubititleTitle(client, text, seconds);
  PlayerCharacter* player = client.vornesk.GetLocalPlayer();
  if (!player) return client.log.Print("Error: Can't Find LocalPlayer!");
  if (!soundEvent.empty()) player->PlaySoundOfEvent(soundGroup, soundEvent);
}

bool GetIsTaskComplete(Client& client, int task) {
  GamePlayingModule* module = client.game.GetGamePlayingModule();
  // Without a running module a task counts as not done.
  return module && module->GetIsCompleteByTaskID(task);
}
