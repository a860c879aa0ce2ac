// What the scripts of a scene do besides moving gates: a step is a value that a table can hold.
#pragma once
#include <functional>
#include <initializer_list>
#include <string_view>
#include <vector>

#include "client/Vector3.h"

class SceneEntity;
struct Client;

struct Step {
  std::function<void(SceneEntity& self)> take;
  float after = 0;                              // seconds
  std::vector<std::string_view> spawners = {};  // monster triggers that it may fire and nobody enters

  Step After(float seconds) const;
};

void ShowObjective(SceneEntity& anyone, int text);  // -1 clears the line; skipped without a user interface
void FireTrigger(Client& client, std::string_view key);  // fires everything linked to it, if the scene has it

Step Objective(int text);
Step WarnOfBoss();
Step ShowEffects(std::initializer_list<std::string_view> keys);
Step HideEffects(std::initializer_list<std::string_view> keys);
// These act on all things of a group, or on none when the scene lacks one.
Step RestartEffects(std::initializer_list<std::string_view> keys);
Step RemoveEffects(std::initializer_list<std::string_view> keys);
Step RemoveEntities(std::initializer_list<std::string_view> keys);

Step Fire(std::initializer_list<std::string_view> triggers);
Step FireOneOf(std::initializer_list<std::string_view> triggers);  // each with the same chance
Step FadeIn(float seconds);                                        // from black
Step TeleportPlayer(Vector3 position);
Step PlaySound(std::string_view group, std::string_view event);  // at the player
Step EndDungeon();                                               // as won
