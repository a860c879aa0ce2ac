// The scene in which the game's data tables are exported.
#include "client/Client.h"
#include "client/GlobalScript.h"
#include "framework/Registry.h"

namespace {

// Loads its movie when the scene is there, then waits for "ExportBinary" and ignores other
// commands. On leaving, it unloads every movie and not just its own.
class ExportTool : public GlobalScript {
 public:
  using GlobalScript::GlobalScript;
  void OnAfterSceneLoaded() override { client.movies.Load("UI/ExportToolUI.swf", 0, -50); }
  void OnExternalInterfaceCall(std::string_view, std::string_view command, const UiArguments&) override {
    if (command == "ExportBinary") client.game.LoadExcelDataTables();
  }
  void OnAfterSceneUnloaded() override { client.movies.UnloadAll(); }
};

const MixedScripts scripts = {{"Scripts/ExportExcelTableTool", Alone<ExportTool>{}}};

}  // namespace
