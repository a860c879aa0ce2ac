// Every value that crosses from one script to another, in one place. An unset value is one that nobody wrote.
#pragma once
#include <array>
#include <map>
#include <optional>
#include <string>

#include "client/Object.h"
#include "client/UiMovie.h"
#include "client/Vector3.h"

class SceneEntity;

// Lives as long as the client.
struct SharedTable {
  static constexpr int visionnumber = 1193;  // the resource version, which the character screens show

  // The roots of the windows that every screen shares: net-connect, errors, questions
  Ref<UiMovieValue> PromptSceneMenu;
  Ref<UiMovieValue> ErrorWinMenu;
  Ref<UiMovieValue> PromptWindowMenu;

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
  std::map<std::string, Ref<SceneEntity>, std::less<>> objRole;  // its actors
  std::optional<Vector3> qubPlayerPosition;  // where the player stood, for as long as it is parked
  std::optional<bool> bVisiableOfMainUI;     // true once a dialogue was opened; unset without a cut-scene

  // The story's steps in the city: where the player walks, and the dialogue that has opened there
  std::string AutoPathCallBackTag;
  std::string DialogueTag;

  // Scene 165: whether reinforcements come down each of its four lanes. The boss switches all of them on.
  std::array<bool, 4> TimeTrigger_165 = {};
};

// Written on an entity for the scripts of others, and lives as long as it.
struct EntityValues {
  std::optional<int> Times;   // on a counted gate: the clears that it still waits for
  int times = 0;              // on a gate of the new-player dungeon: the clears so far
  int Counter = 0;            // on a gate that opens for dead skeletons: the deaths so far
  bool yesornotBorn = false;  // on the second boss trigger of scene 163: its boss has been born
  int subtitleGroup = 0;      // the groups of lines that it has begun to speak: only the last one plays
};
