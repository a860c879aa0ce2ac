#include "client/UiMovie.h"

#include <charconv>

std::string UiArguments::Text(size_t number) const {
  if (number < 1 || number > m_arguments.size()) return "";
  const auto* text = std::get_if<std::string>(&m_arguments[number - 1]);
  return text ? *text : "";
}

std::optional<float> UiArguments::Number(size_t number) const {
  if (number < 1 || number > m_arguments.size()) return {};
  const UiArgument& argument = m_arguments[number - 1];
  if (const auto* whole = std::get_if<int>(&argument)) return static_cast<float>(*whole);
  if (const auto* real = std::get_if<float>(&argument)) return *real;
  const std::string text = Text(number);
  float value = 0;
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
  if (error != std::errc() || end != text.data() + text.size() || text.empty()) return {};
  return value;
}
