// The movies that draw the user interface. Scripts invoke functions on a movie's root and hear back by
// commands.
#pragma once
#include <initializer_list>
#include <optional>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

#include "client/Object.h"

// A user name or a password. Movies get to see it; whatever writes logs writes stars in its place.
struct Secret {
  std::string text;
};

using UiArgument = std::variant<bool, int, float, std::string, Secret, std::vector<std::string>>;

// The arguments of a movie's command, counted from 1. They come from outside: a missing one, or one of
// another kind, reads as an empty text or as no number.
class UiArguments {
 public:
  UiArguments(std::initializer_list<UiArgument> arguments) : m_arguments(arguments) {}
  std::string Text(size_t number) const;
  std::optional<float> Number(size_t number) const;  // also of a text that is a number
  std::optional<int> Whole(size_t number) const;     // the same, without a fraction and up to a million
  std::optional<bool> Flag(size_t number) const;     // also of the texts "true" and "false"
  UiArgument AsItCame(size_t number) const;          // to be passed on

 private:
  std::vector<UiArgument> m_arguments;
};

class UiMovieValue : public Object {
 public:
  virtual void Display_SetVisible(bool visible) = 0;
  virtual void Invoke(std::string_view function, std::initializer_list<UiArgument> arguments = {}) = 0;
};

class UiMovie : public Object {
 public:
  virtual UiMovieValue* GetVariableValue(std::string_view name) = 0;  // "_root" is the movie's root
  virtual void SetVisible(bool visible) = 0;
  virtual void EnableInput(bool on) = 0;
  virtual void Pause(bool paused) = 0;
};

class UiMovieSystem {
 public:
  virtual ~UiMovieSystem() = default;
  virtual UiMovie* Load(std::string_view path, int offsetX, int offsetY) = 0;
  virtual UiMovie* Find(std::string_view path) = 0;  // null while it is not loaded
  virtual void Unload(UiMovie* movie) = 0;           // null unloads nothing
  virtual void UnloadAll() = 0;
};
