// What every cut-scene stands on. It takes the screen, the input and the place from the player, moves staged
// actors on, opens dialogues, and gives everything back. What is missing on the way is skipped.
#pragma once
#include <string_view>
#include <vector>

class SceneEntity;
struct Client;

// A role, and the key of the actor that plays it.
struct StoryRole {
  StoryRole(std::string_view name, std::string_view key) : name(name), key(key) {}
  StoryRole(const char* name) : name(name), key(name) {}  // plays itself
  bool operator==(const StoryRole&) const = default;
  std::string_view name;
  std::string_view key;
};
using StoryCast = std::vector<StoryRole>;

// Dialogues that scripts know by name
enum DialogueUIBaseDefine {
  ENUM_DIALOGUE_2_Parts_1 = -1,
  ENUM_CARICATURE_1 = 0,
  ENUM_DIALOGUE_1 = 1,
  ENUM_DIALOGUE_3_Parts_1 = 2,
  ENUM_DIALOGUE_2_Parts_2 = 3,
  ENUM_NewPlayMap_1 = 201,
  ENUM_NewPlayMap_2 = 202,
};

void SetVisiableOfMainUI(Client& client, bool visible);  // with the player's input
void SetPlayerOutOfScreen(Client& client);               // until the cut-scene closes

void GetRolesEntityByKeys(Client& client, const StoryCast& cast);  // it is the running one from now on
SceneEntity* GetRole(Client& client, std::string_view role);       // of the running cast
void RoleToNextAction(Client& client, SceneEntity* actor);

// The listener's scripts hear of its end. False when nothing can open it.
bool PlayDialogue(SceneEntity& listener, int dialogue);

// Removes the cast, but for one role where that stays, brings the player back and fades in from black.
void CloseAndRemoveThisAction(Client& client, float fadeSeconds = 2, std::string_view keptRole = "");
// For a cut-scene that ends with its scene.
void ForgetCutScene(Client& client);

void PlaySubTitleWithSound(Client& client, int text, float seconds, std::string_view soundGroup = "",
                           std::string_view soundEvent = "");
bool GetIsTaskComplete(Client& client, int task);
