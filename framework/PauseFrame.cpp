/*
 * Hands a pause's length and then its speed to the game's PauseFrame, if there is one.
 */
#include "framework/PauseFrame.h"

#include "client/Client.h"

void PauseFrame_Begin(Client& client, float seconds, float speed) {
  PauseFrame* pause = client.game.GetPauseFrame();
  if (!pause) return;
  pause->SetPausedTime(seconds);
  pause->PausedBegin(speed);
}

void PauseFrame_End(Client& client) {
  if (PauseFrame* pause = client.game.GetPauseFrame()) pause->PausedEnd();
}
