// What every screen of the game shows, and who has the input meanwhile.
#pragma once
#include <string>

class UiMovie;
class UiMovieValue;
struct Client;

// Takes the current module's input away while a window is shown. Nobody counts: the last call wins, but in a
// cut-scene the player gets nothing back.
void OnShowModuleWindow(Client& client, bool shown);

// Each shows or hides one window and takes or gives back the input; nothing happens while it is not loaded.
void SetNetConnetVisble(Client& client, bool visible);
void SetMsgBoxVisble(Client& client, bool visible);
void SetPrompMsgBoxVisble(Client& client, bool visible);
// Gives the input back only if this window has taken it: a cut-scene may have it.
void UnloadWindow(Client& client, UiMovie* movie, UiMovieValue* root);

void ShowError(Client& client, const std::string& text);

void SetPlayerInput(Client& client, bool on);  // with that of the UIs that are open
void ShowSceneCaption(Client& client, int firstText, int secondText, int thirdText);

// The narration caption
void OnLoadSubititleTitle(Client& client, int text, float seconds);
void OnUnLoadSubititleTitle(Client& client);

void GoToSceneById(Client& client, int scene);  // from the city
