/*
 * Turns the arguments of recorded calls into text and searches the list of calls. The list only
 * grows here, so both searches return calls in the order in which they were made.
 */
#include "headless/world/Journal.h"

#include <cmath>

// With four digits, values from 9999.5 up would turn into exponents, as 1e+04, so they are printed
// as whole numbers instead: 12.3456 gives 12.35 and 12345.6 gives 12346.
std::string Rounded(float value) {
  return std::abs(value) < 9999.5f ? fmt::format("{:.4g}", value) : fmt::format("{:.0f}", value);
}

void Journal::Add(std::string_view who, std::string_view name, std::initializer_list<std::string> arguments) {
  calls.push_back({now, std::string(who), std::string(name), fmt::format("{}", fmt::join(arguments, ", "))});
}

std::string Journal::Text(bool value) { return value ? "true" : "false"; }
std::string Journal::Text(int value) { return std::to_string(value); }
std::string Journal::Text(float value) { return fmt::format("{}", value); }
std::string Journal::Text(double value) { return fmt::format("{}", value); }
std::string Journal::Text(const char* value) { return value; }
std::string Journal::Text(std::string_view value) { return std::string(value); }
std::string Journal::Text(Vector3 value) { return fmt::format("{}", value); }
std::string Journal::Text(const Secret& value) { return fmt::format("{}", value); }

// Matches the name alone, so calls of the same name by different speakers come mixed.
std::vector<std::string> Journal::Of(std::string_view name) const {
  std::vector<std::string> found;
  for (const Call& call : calls) {
    if (call.name == name) found.push_back(call.arguments);
  }
  return found;
}

std::vector<std::string> Journal::All(std::string_view who) const {
  std::vector<std::string> found;
  for (const Call& call : calls) {
    if (who.empty() || call.who == who) found.push_back(fmt::format("{}({})", call.name, call.arguments));
  }
  return found;
}
