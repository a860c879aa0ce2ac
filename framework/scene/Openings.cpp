/*
 * Holds three independent openings: a caption shown on entry, a dialogue opened after a delay, and
 * the starting values of the player's camera. The first two log that they were reached only once
 * they have been shown.
 */
#include "framework/scene/Openings.h"

#include "client/Client.h"
#include "client/SharedTable.h"
#include "client/Surroundings.h"

void TitleCard::Describe(Surroundings& surroundings) const {
  surroundings.entered = true;
  surroundings.passages.push_back({this, "title"});
}

void TitleCardScript::OnObjectEnter(SceneEntity&) {
  GamePlayingModule* module = client.game.GetGamePlayingModule();
  if (!module) return;
  if (m_card.third) {
    module->ShowSceneDlg(m_card.first, m_card.second, *m_card.third);
  } else {
    module->ShowSceneDlg(m_card.first, m_card.second);
  }
  client.log.Reached(&m_card);
}

void OpeningDialogue::Describe(Surroundings& surroundings) const {
  surroundings.passages.push_back({this, "opening"});
}

Routine OpeningDialogueScript::Open() {
  co_await WaitForSecond(m_opening.wait);
  DialogueManager* dialogues = client.game.GetDialogueManager();
  // Asked after the wait, so that a cut-scene which began during it counts as well.
  if (!dialogues || client.shared.InCutScene()) co_return;  // a cut-scene has its own words
  // Hidden only after the checks above, because a return there would leave the UIs hidden with no
  // dialogue to follow.
  if (GamePlayingModule* module = client.game.GetGamePlayingModule()) module->ShowCurrentShowingUIs(false);
  // Nobody waits for its end: the client itself brings the hidden UIs back.
  dialogues->OnRegisterEvent(nullptr, Vornesk::ENUM_DIALOGUE_EVENT_UICLOASE);
  dialogues->ShowDialogueUI(m_opening.dialogue);
  client.log.Reached(&m_opening);
}

void InitPlayerCamera(PlayerCamera& camera, Vornesk::Profession profession, const CameraView& view) {
  camera.InitialPitch = view.InitialPitch;
  camera.RelativeLookAtHeight = view.RelativeLookAtHeight;
  // Without a yaw in the view, the camera keeps the one it came with.
  if (view.InitialYaw) camera.InitialYaw = view.InitialYaw;
  const bool fights = profession == Vornesk::Profession_TieDan ||
                      profession == Vornesk::Profession_XuanYuanHuang ||
                      profession == Vornesk::Profession_SuRuoQin;
  // Set whatever the view says, since CameraView has no distance of its own.
  camera.CameraDistance = fights ? 800 : 650;
}

template Behaviour::Behaviour(TitleCard);
template Behaviour::Behaviour(OpeningDialogue);
template Behaviour::Behaviour(CameraView);
