// The scene in which a player makes a new role, or plays on with one of the others.
#include "client/Client.h"
#include "client/SharedTable.h"
#include "framework/Registry.h"
#include "scripts/CharacterScreen.h"

namespace {

// Fills the character screen's movie with the player's roles and turns the movie's commands into
// actions on the stage. Slots go through InMovie before they reach the movie, while Pro is indexed
// by the slot itself. A command that names a hero first animates and shows that hero, then runs
// through m_commands and m_windowCommands like any other, and turns the view to the hero last.
class MainScene_CreateCharacter : public CharacterScreen {
 public:
  using CharacterScreen::CharacterScreen;

  Vornesk::GameModule OnGetGameModule(std::string_view) override {
    return Vornesk::GameModule_CreateCharacter;
  }

  void OnScriptAfterSceneLoaded() override {
    Invoke("SetNumber", {SharedTable::visionnumber});
    Open();
    HideModels();
  }

  void OnInitRoleList() override { Invoke("SetWorkInfo", {0}); }

  void OnListRoleOk(int slot, const UiArgument& name, Vornesk::Profession profession,
                    const UiArgument& level) override {
    Pro[slot] = profession;
    const int place = InMovie(slot);
    Invoke("SetInfoById", {place, level, name, profession});
    Invoke("SetCreateToSelect", {place, place});
    Invoke("SetInfoToLable", {place});
    Invoke("btnSetSelectInfo", {place});
  }

  void SetSelectRole(int slot) override {
    Invoke("btnSetSelectInfo", {InMovie(slot)});
    Invoke("SetInfoToLable", {InMovie(slot)});
  }

  void OnExternalInterfaceCall(std::string_view, std::string_view command,
                               const UiArguments& arguments) override {
    SceneEntity* chosen = nullptr;
    if (IsHero(command)) {
      chosen = Animate(command);
      Show(command);
    }
    Obey(m_commands, command, arguments);
    // The hero on stage answers to every button.
    auto* graph = m_hero ? m_hero->GetComponent<BehaviourGraph>() : nullptr;
    // Skipped when no hero is on stage or the hero has no behaviour graph, but the window commands
    // below still run.
    if (graph) graph->TriggerEvent("BeSelected");
    Obey(m_windowCommands, command, arguments);
    if (chosen) LookAt(*chosen);
  }

 private:
  void Show(std::string_view hero) override {
    // Hiding every model and pausing every effect first leaves the chosen hero as the one that is
    // visible with running effects, whoever stood there before.
    HideModels();
    for (std::string_view model : models) PauseEffects(model, true);
    SetVisible(hero, true);
    PauseEffects(hero, false);
  }
};

const MixedScripts scripts = {{"Scripts/MainScene_CreateCharacter", Alone<MainScene_CreateCharacter>{}}};

}  // namespace
