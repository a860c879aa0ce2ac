// Input that a script listens to by itself. A map is in force until its script lets go of it.
#pragma once
#include <memory>
#include <string_view>

class ControlMap {
 public:
  virtual ~ControlMap() = default;
  virtual void MapLeftMouseButton(std::string_view trigger) = 0;
  virtual void MapTouch(std::string_view trigger, float x, float y, float width, float height) = 0;
  virtual float GetValue(std::string_view trigger) const = 0;  // above 0 for as long as it is pressed
};

class InputMapper {
 public:
  virtual ~InputMapper() = default;
  virtual std::unique_ptr<ControlMap> Create() = 0;
};
