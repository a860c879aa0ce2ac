// Steps on movies that scripts take everywhere.
#pragma once
#include <functional>
#include <map>

#include "client/UiMovie.h"

struct Client;

// The player's display in a level
constexpr std::string_view MainUi = "UI/UI_MainUi_01.swf";

// Invokes a function on the root of a movie, if that movie is loaded.
void InvokeOnMovie(Client& client, std::string_view movie, std::string_view function,
                   std::initializer_list<UiArgument> arguments = {});

// What a script does on each command that its movies may send. Whatever else arrives does nothing.
using Commands = std::map<std::string_view, std::function<void(const UiArguments& arguments)>>;

// Answers whether the table has the command.
bool Obey(const Commands& commands, std::string_view command, const UiArguments& arguments);
