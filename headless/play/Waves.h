// Who comes with the waves of a scene: always the same few monsters, whatever others there are, and those on
// whom its scripts wait.
#pragma once
#include <string>
#include <string_view>
#include <vector>

class ScriptLibrary;

struct WaveKinds {
  std::vector<std::string> soldiers;  // scripts; one kind comes in a wave
  std::string boss;
  size_t called = 3;  // at once, by a trigger that only scripts fire
};
WaveKinds WavesOf(const ScriptLibrary& library, std::string_view folder);

// The script of the boss whom a level holds back under that key, until a script brings him in; empty for any
// other thing.
std::string HeldBackAs(const ScriptLibrary& library, std::string_view key);

// The script of whoever walks through the scene beside the player; empty for most.
std::string_view CompanionIn(std::string_view folder);

// Nobody's entry brings that one: the client says when it is born.
bool HasWorldBoss(std::string_view folder);
