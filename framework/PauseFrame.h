// Tutorials hold the game, or slow it down, until the player has done what they ask for.
#pragma once

struct Client;

void PauseFrame_Begin(Client& client, float seconds, float speed);
void PauseFrame_End(Client& client);  // harmless while nothing is paused
