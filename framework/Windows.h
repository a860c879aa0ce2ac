// Windows that every screen of the game shares, and who has the input meanwhile.
#pragma once

struct Client;

// Takes the current module's input away while a window is shown. Nobody counts: the last call wins.
void OnShowModuleWindow(Client& client, bool shown);

// The narration caption
void OnLoadSubititleTitle(Client& client, int text, float seconds);
void OnUnLoadSubititleTitle(Client& client);

void GoToSceneById(Client& client, int scene);  // from the city
