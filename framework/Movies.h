// Steps on movies that scripts take everywhere.
#pragma once
#include <functional>
#include <map>

#include "client/UiMovie.h"

struct Client;

constexpr std::string_view MainUi = "UI/UI_MainUi_01.swf";      // the player's display in a level
constexpr std::string_view SafeMain = "UI/UI_SafeMain_01.swf";  // and in the city
constexpr std::string_view BigMap = "UI/UI_BigmapScene_01.swf";
constexpr std::string_view MissionCaption = "UI/UI_MissionCaption.swf";
constexpr std::string_view MissionDialog = "UI/UI_MissionDialog_01.swf";

// These act on the root of a movie, if that movie is loaded.
void InvokeOnMovie(Client& client, std::string_view movie, std::string_view function,
                   std::initializer_list<UiArgument> arguments = {});
void ShowMovie(Client& client, std::string_view movie, bool shown);

// What a script does on each command that its movies may send. Whatever else arrives does nothing.
using Commands = std::map<std::string_view, std::function<void(const UiArguments& arguments)>>;

void Obey(const Commands& commands, std::string_view command, const UiArguments& arguments);
