// Everything that scripts asked of the client, in order, and the story of the play for people to read.
#pragma once
#include <fmt/format.h>

#include <functional>
#include <initializer_list>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "client/UiMovie.h"
#include "client/Vector3.h"

// Four digits, or as many as a whole number has.
std::string Rounded(float value);

template <>
struct fmt::formatter<Vector3> : fmt::formatter<std::string_view> {
  template <class Context>
  auto format(Vector3 v, Context& context) const {
    return fmt::format_to(context.out(), "({}, {}, {})", Rounded(v.x), Rounded(v.y), Rounded(v.z));
  }
};

template <>
struct fmt::formatter<Secret> : fmt::formatter<std::string_view> {
  template <class Context>
  auto format(const Secret&, Context& context) const {
    return fmt::format_to(context.out(), "***");
  }
};

class Journal {
 public:
  struct Call {
    double time;
    std::string who;
    std::string name;
    std::string arguments;  // separated by ", "
  };

  template <class... Arguments>
  void Record(std::string_view who, std::string_view name, const Arguments&... arguments) {
    if (on) Add(who, name, {Text(arguments)...});
  }

  // A line of the story.
  template <class... Arguments>
  void Tell(std::string_view who, fmt::format_string<Arguments...> format, Arguments&&... arguments) {
    if (on && story) story(now, who, fmt::format(format, std::forward<Arguments>(arguments)...));
  }

  // The arguments of all calls of that name, in order.
  std::vector<std::string> Of(std::string_view name) const;
  // "name(arguments)" of all calls, in order, or only of those by one.
  std::vector<std::string> All(std::string_view who = {}) const;

  bool on = true;
  bool searches = false;  // recorded as well: the shapes in which characters look for enemies
  double now = 0;
  std::vector<Call> calls;
  std::function<void(double time, std::string_view who, const std::string& what)> story;

 private:
  // Compiled once: nearly every call of the headless client is recorded.
  void Add(std::string_view who, std::string_view name, std::initializer_list<std::string> arguments);
  static std::string Text(bool value);
  static std::string Text(int value);
  static std::string Text(float value);
  static std::string Text(double value);
  static std::string Text(const char* value);
  static std::string Text(std::string_view value);
  static std::string Text(Vector3 value);
  static std::string Text(const Secret& value);
};

// Whoever speaks for himself in the journal.
class Speaker {
 public:
  Speaker(Journal& journal, std::string name) : m_journal(journal), m_name(std::move(name)) {}
  template <class... Arguments>
  void Record(std::string_view call, const Arguments&... arguments) const {
    m_journal.Record(m_name, call, arguments...);
  }
  template <class... Arguments>
  void Tell(fmt::format_string<Arguments...> format, Arguments&&... arguments) const {
    m_journal.Tell(m_name, format, std::forward<Arguments>(arguments)...);
  }

 protected:
  Journal& m_journal;
  std::string m_name;
};
