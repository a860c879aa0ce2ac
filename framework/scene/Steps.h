// What the scripts of a scene do besides moving things: a step is a value that a table can hold.
#pragma once
#include <functional>
#include <initializer_list>
#include <string_view>
#include <vector>

class SceneEntity;

struct Step {
  std::function<void(SceneEntity& self)> take;
  std::vector<std::string_view> effects = {};  // that the scene holds for it
};

void ShowObjective(SceneEntity& anyone, int text);  // -1 clears the line; skipped without a user interface

Step Objective(int text);
Step WarnOfBoss();
Step ShowEffects(std::initializer_list<std::string_view> keys);
Step RestartEffects(std::initializer_list<std::string_view> keys);  // only when the scene has them all
