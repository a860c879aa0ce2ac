/*
 * Turns flags spread over the game's state into a readable list of what is still withheld. Both
 * functions name their loans in a fixed order, and only those that are out reach the text, so
 * nothing out gives an empty string.
 */
#include "headless/world/Taken.h"

#include "headless/world/World.h"

namespace {

struct Loan {
  std::string_view name;
  bool isOut;
};

std::string ToText(std::initializer_list<Loan> loans) {
  std::string text;
  for (const Loan& loan : loans) {
    if (loan.isOut) text.append(text.empty() ? "" : ", ").append(loan.name);
  }
  return text;
}

}  // namespace

std::string TakenFromPlayer(World& world) {
  const Game& game = world.game;
  return ToText({{"view", !game.playing.view},
                 {"display", !game.playing.uisShown},
                 {"input", !game.playing.input},
                 {"input of the UIs", !game.playing.uisInput},
                 {"input map", !game.playing.inputMap},
                 {"input of the movies", !game.moviesInput},
                 {"unlocked screen", game.screenLocked},
                 {"running game", game.pause.holds},
                 {"place", world.shared.qubPlayerPosition.has_value()}});
}

std::string LeftByScene(World& world) {
  const bool cutScene = !world.shared.objRole.empty() || world.shared.InCutScene();
  const std::string taken = TakenFromPlayer(world);
  // The player's whole list counts as one loan here: "view, input" and a hidden height give "view,
  // input, height for the others". The loan only views the text, so it has to stay in a local.
  return ToText({{taken, !taken.empty()},
                 {"height for the others", world.game.hidesHeight},
                 {"end of the ride", world.game.playing.ridesTower},
                 {"picture without a caption", world.movies.Find(Playing::Narration) != nullptr},
                 {"end of the cut-scene", cutScene}});
}
