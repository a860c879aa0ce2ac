// How a dungeon opens: the title card at its entrance, the first dialogue, the player's view.
#pragma once
#include <optional>

#include "client/Script.h"
#include "framework/scene/SceneScripts.h"

// Shows a caption of two or three text ids on every entry.
struct TitleCard {
  using Script = class TitleCardScript;
  int first;
  int second;
  std::optional<int> third = {};

  void Describe(Surroundings& surroundings) const;
};

class TitleCardScript : public Script {
 public:
  TitleCardScript(SceneEntity& self, const TitleCard& card) : Script(self), m_card(card) {}
  void OnObjectEnter(SceneEntity& other) override;

 private:
  const TitleCard& m_card;
};

// Opens a dialogue shortly after the scene has loaded, unless a cut-scene has begun there.
struct OpeningDialogue {
  using Script = class OpeningDialogueScript;
  int dialogue;
  float wait = 0.5f;

  void Describe(Surroundings& surroundings) const;
};

class OpeningDialogueScript : public Script {
 public:
  OpeningDialogueScript(SceneEntity& self, const OpeningDialogue& opening)
      : Script(self), m_opening(opening) {}
  void OnAfterSceneLoaded() override { self.Run(Open()); }

 private:
  Routine Open();
  const OpeningDialogue& m_opening;
};

// Where the follow camera starts, once the client sets it up. The professions that fight stand a little
// further from it.
struct CameraView {
  using Script = class CameraViewScript;
  float InitialPitch = 45;
  float RelativeLookAtHeight = 0.2f;
  std::optional<float> InitialYaw = {};
};
void InitPlayerCamera(PlayerCamera& camera, Vornesk::Profession profession, const CameraView& view = {});

class CameraViewScript : public Script {
 public:
  CameraViewScript(SceneEntity& self, const CameraView& view) : Script(self), m_view(view) {}
  void OnInitPlayerCamera(PlayerCamera& camera, Vornesk::Profession profession) override {
    InitPlayerCamera(camera, profession, m_view);
  }

 private:
  const CameraView& m_view;
};

extern template Behaviour::Behaviour(TitleCard);
extern template Behaviour::Behaviour(OpeningDialogue);
extern template Behaviour::Behaviour(CameraView);
