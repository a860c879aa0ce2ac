// Steps on movies that scripts take everywhere.
#pragma once
#include "client/UiMovie.h"

struct Client;

// Invokes a function on the root of a movie, if that movie is loaded.
void InvokeOnMovie(Client& client, std::string_view movie, std::string_view function,
                   std::initializer_list<UiArgument> arguments = {});
