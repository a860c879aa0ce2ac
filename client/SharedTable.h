// What scripts share through the client, all in one place; what they leave on an entity for others stands in
// EntityValues.h. An unset value is one that nobody wrote.
#pragma once
#include <array>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "client/Object.h"
#include "client/UiMovie.h"
#include "client/Vector3.h"

class SceneEntity;
struct Story;

// Lives as long as the client.
struct SharedTable {
  static constexpr int visionnumber = 1193;  // the resource version, which the character screens show

  // The roots of the windows that every screen shares: net-connect, errors, questions
  Ref<UiMovieValue> PromptSceneMenu;
  Ref<UiMovieValue> ErrorWinMenu;
  Ref<UiMovieValue> PromptWindowMenu;
  Ref<UiMovieValue> inputTaker;  // the one of them that has taken the input

  Ref<UiMovieValue> RolePanleMenu;  // the root of the role panel, from the client
  int curShowMissionID = 100;       // the mission that the caption shows

  // What plays before the login: the login screen stays hidden while one of them is loaded
  Ref<UiMovie> mainLogo;
  Ref<UiMovie> mainCG;

  bool Scene286ScripsControl = false;  // a run through the endless tower goes on

  // The screens whose input a shared window takes away
  Ref<UiMovie> mainLogin;
  Ref<UiMovie> mainCreatCharacter;

  // The cut-scene that runs
  std::shared_ptr<const Story> story;                            // from when it takes the stage
  std::map<std::string, Ref<SceneEntity>, std::less<>> objRole;  // its actors
  std::optional<Vector3> qubPlayerPosition;  // where the player stood, for as long as it is parked
  std::optional<bool> bVisiableOfMainUI;     // true once a dialogue was opened; unset without a cut-scene
  bool InCutScene() const { return bVisiableOfMainUI.has_value(); }

  Ref<SceneEntity> carrier;  // the platform that has the player's input while he rides on it

  // The story's steps in the city: where the player walks, and the dialogue that has opened there
  std::string AutoPathCallBackTag;
  double AutoPathSentAt = 0;  // in seconds of the client's clock
  std::string DialogueTag;

  // The steps of the hints that some dungeons give while the player fights; unset: none is due
  std::optional<int> NewPlayerSceneButtonNum;  // scene 101: to move, to attack, a chain of skills
  std::optional<int> NoOneSceneButtonNum;      // 105: the reach of an alarm; scene and boss take turns
  std::optional<int> NoTwoSceneButtonNum;      // 104 and 396: armour; the same
  std::optional<int> NoFourSceneButtonNum;     // 168: the client plays for the player
  std::optional<int> NoSevenSceneButtonNum;    // 186: a chain of skills
  bool isCanShowSkill_2GuideInfo = false;      // the next skill of the chain is being shown

  std::optional<int> CangBaoTuSwitch;          // the escort of the treasure map: 0 lets it go on, 1 holds it
  std::optional<int> DuoHunMiJingButtonNum;    // the room loops: rooms and laps so far
  std::optional<int> DuoHunMiJingSoundNum;     // and the changes of their music
  bool IfWorldBossTrigger = false;             // a world boss was born whose end is to be announced
  bool IfHuanYingOver = false;                 // the monkey king's phantoms are gone
  std::vector<Ref<SceneEntity>> sRigidBodies;  // bodies in the reach of a blast, in the order of their entry

  // Scene 165: whether reinforcements come down each of its four lanes. The boss switches all of them on.
  std::array<bool, 4> TimeTrigger_165 = {};
};
