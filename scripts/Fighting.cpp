// The commands of the big map and of the role panel.
#include "client/Client.h"
#include "client/GlobalScript.h"
#include "client/SharedTable.h"
#include "framework/Movies.h"
#include "framework/Registry.h"

namespace {

// Each command is looked up in m_commands, so a new one needs only a new entry there.
class Fighting : public GlobalScript {
 public:
  using GlobalScript::GlobalScript;
  void OnExternalInterfaceCall(std::string_view, std::string_view command,
                               const UiArguments& arguments) override {
    Obey(m_commands, command, arguments);
  }

 private:
  void ShowRolePanel(bool shown) {
    // The panel's root lies in the shared table and may be null; the command then does nothing to
    // the panel.
    if (client.shared.RolePanleMenu) client.shared.RolePanleMenu->Display_SetVisible(shown);
  }

  const Commands m_commands = {
      {"OpenBigMap",
       [this](const UiArguments&) {
         ShowMovie(client, BigMap, true);
         client.game.ShowInput(true);
       }},
      {"CloseBigMap",
       [this](const UiArguments&) {
         // Closing takes the role panel along, since "OpenRolePanle" can have shown it over the
         // map.
         ShowMovie(client, BigMap, false);
         ShowRolePanel(false);
         client.game.ShowInput(false);
       }},
      {"OpenRolePanle", [this](const UiArguments&) { ShowRolePanel(true); }},
      {"ChangeSence", [this](const UiArguments&) { ShowMovie(client, BigMap, false); }},
      {"GotoFB_05",
       [this](const UiArguments&) {
         // The scene is asked for by path, and the map is hidden afterwards, as with
         // "ChangeSence", which leaves the input alone.
         client.game.LoadScene("Scenes/PellumTest/Pellum_test.vscene");
         ShowMovie(client, BigMap, false);
       }},
  };
};

const MixedScripts fighting = {{"Scripts/Fighting", Alone<Fighting>{}}};

}  // namespace
