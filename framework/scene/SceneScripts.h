// The scripts of one scene: a row for each, named like the script, with the settings of its behaviour or of
// several.
#pragma once
#include "framework/Registry.h"

struct SceneScripts : MixedScripts {
  SceneScripts(std::string_view folder, std::initializer_list<Row> rows);
};
