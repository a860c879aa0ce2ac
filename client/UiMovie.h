// The movies that draw the user interface. Scripts invoke functions on a movie's root and hear back by
// commands.
#pragma once
#include <initializer_list>
#include <string>
#include <string_view>
#include <variant>

#include "client/Object.h"

using UiArgument = std::variant<bool, int, float, std::string>;

class UiMovieValue : public Object {
 public:
  virtual void Display_SetVisible(bool visible) = 0;
  virtual void Invoke(std::string_view function, std::initializer_list<UiArgument> arguments = {}) = 0;
};

class UiMovie : public Object {
 public:
  virtual UiMovieValue* GetVariableValue(std::string_view name) = 0;  // "_root" is the movie's root
};

class UiMovieSystem {
 public:
  virtual ~UiMovieSystem() = default;
  virtual UiMovie* Load(std::string_view path, int offsetX, int offsetY) = 0;
  virtual UiMovie* Find(std::string_view path) = 0;  // null while it is not loaded
  virtual void Unload(UiMovie* movie) = 0;           // null unloads nothing
};
