// The player's mouse button and finger, as input maps see them.
#pragma once
#include <glm/vec2.hpp>

#include <optional>

#include "client/ControlMap.h"

class Pointer : public InputMapper {
 public:
  std::unique_ptr<ControlMap> Create() override;

  bool leftButton = false;
  std::optional<glm::vec2> finger;  // where it touches the screen, in pixels
  int maps = 0;                     // in force

 private:
  class Map;
};
