/*
 * Reads a movie command's arguments by position. Each reader takes a copy through AsItCame, which
 * checks the bounds, and asks it for the kinds that it accepts. Whole builds on Number, and Number
 * and Flag fall back on Text.
 */
#include "client/UiMovie.h"

#include <charconv>
#include <cmath>

UiArgument UiArguments::AsItCame(size_t number) const {
  return number < 1 || number > m_arguments.size() ? UiArgument("") : m_arguments[number - 1];
}

std::string UiArguments::Text(size_t number) const {
  const UiArgument argument = AsItCame(number);
  // A Secret is a kind of its own and comes out empty here.
  const auto* text = std::get_if<std::string>(&argument);
  return text ? *text : "";
}

std::optional<float> UiArguments::Number(size_t number) const {
  const UiArgument argument = AsItCame(number);
  if (const auto* whole = std::get_if<int>(&argument)) return static_cast<float>(*whole);
  if (const auto* real = std::get_if<float>(&argument)) return *real;
  const std::string text = Text(number);
  float value = 0;
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
  // The text has to be used up to its end: "12" gives 12, "12px" nothing.
  if (error != std::errc() || end != text.data() + text.size() || text.empty()) return {};
  return value;
}

std::optional<int> UiArguments::Whole(size_t number) const {
  const std::optional<float> value = Number(number);
  // NaN fails the first comparison and infinity the limit, so the cast stays within int.
  if (!value || std::trunc(*value) != *value || std::abs(*value) > 1e6f) return {};
  return static_cast<int>(*value);
}

std::optional<bool> UiArguments::Flag(size_t number) const {
  const UiArgument argument = AsItCame(number);
  if (const auto* flag = std::get_if<bool>(&argument)) return *flag;
  const std::string text = Text(number);
  if (text == "true" || text == "false") return text == "true";
  return {};
}
