/*
 * Reaches a loaded movie by its path and acts on its "_root" value, and runs the handler that a
 * table holds for a command.
 */
#include "framework/Movies.h"

#include <fmt/format.h>

#include "client/Client.h"

static UiMovieValue* RootOf(Client& client, std::string_view movie) {
  UiMovie* loaded = client.movies.Find(movie);
  return loaded ? loaded->GetVariableValue("_root") : nullptr;
}

void InvokeOnMovie(Client& client, std::string_view movie, std::string_view function,
                   std::initializer_list<UiArgument> arguments) {
  UiMovieValue* root = RootOf(client, movie);
  // Tells of a missing movie in the log, whereas ShowMovie passes over it in silence.
  if (!root) return client.log.Print(fmt::format("{}is nil", movie));
  root->Invoke(function, arguments);
}

void ShowMovie(Client& client, std::string_view movie, bool shown) {
  if (UiMovieValue* root = RootOf(client, movie)) root->Display_SetVisible(shown);
}

void Obey(const Commands& commands, std::string_view command, const UiArguments& arguments) {
  // The keys are views, so their text must outlive the table.
  const auto found = commands.find(command);
  if (found != commands.end()) found->second(arguments);
}
