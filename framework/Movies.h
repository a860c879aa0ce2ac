// Steps on movies that scripts take everywhere.
#pragma once
#include "client/UiMovie.h"

struct Client;

// The player's display in a level
constexpr std::string_view MainUi = "UI/UI_MainUi_01.swf";

// Invokes a function on the root of a movie, if that movie is loaded.
void InvokeOnMovie(Client& client, std::string_view movie, std::string_view function,
                   std::initializer_list<UiArgument> arguments = {});
