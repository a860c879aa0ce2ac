#include "headless/world/Journal.h"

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
