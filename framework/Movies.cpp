#include "framework/Movies.h"

#include "client/Client.h"

void InvokeOnMovie(Client& client, std::string_view movie, std::string_view function,
                   std::initializer_list<UiArgument> arguments) {
  UiMovie* loaded = client.movies.Find(movie);
  UiMovieValue* root = loaded ? loaded->GetVariableValue("_root") : nullptr;
  if (root) root->Invoke(function, arguments);
}

bool Obey(const Commands& commands, std::string_view command, const UiArguments& arguments) {
  const auto found = commands.find(command);
  if (found == commands.end()) return false;
  found->second(arguments);
  return true;
}
