/*
 * Places a scene's rows under its own folder in Scripts/Scenes.
 */
#include "framework/scene/SceneScripts.h"

SceneScripts::SceneScripts(std::string_view folder, std::initializer_list<Row> rows)
    : MixedScripts("Scripts/Scenes/" + std::string(folder) + "/", rows) {}
