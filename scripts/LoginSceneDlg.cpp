// The login scene: an intro that can be skipped, the login screen, and the heroes among whom the player
// chooses.
#include <fmt/format.h>

#include "client/Cameras.h"
#include "client/Client.h"
#include "client/ControlMap.h"
#include "client/SharedTable.h"
#include "client/Sounds.h"
#include "framework/Registry.h"
#include "scripts/CharacterScreen.h"

namespace {

// Runs the login scene from the intro to the choice of a hero. While the game module is Logo,
// loading starts the intro sound and a countdown, and the update then waits for a press that
// switches to the Login module. Once the scripts are loaded, the login movie is looked up and the
// ambience replaces the intro sound. Calls from the user interface either name a hero, which
// changes the stage and the camera, or are offered to the command tables.
constexpr std::string_view movie = "UI/UI_LoginScene_01.swf";
constexpr std::string_view introSound = "Tonvel -VideoSound";

class LoginSceneDlg : public CharacterScreen {
 public:
  using CharacterScreen::CharacterScreen;

  Vornesk::GameModule OnGetGameModule(std::string_view) override { return Vornesk::GameModule_Login; }

  void OnAfterSceneLoaded() override;
  void OnScriptAfterSceneLoaded() override;
  void OnUpdateSceneBegin() override;
  // Drops the countdown and the key map, so that neither carries over into the next scene.
  void OnBeforeSceneUnloaded() override {
    gSkipIntroTime = 0;
    gKeyMap.reset();
  }
  void BindMainCamera(std::string_view entity) override;

  void ShowMainLogin() override {
    if (UiMovie* login = client.movies.Find(movie)) login->SetVisible(true);
  }
  void SetUsernameAndPassword(const Secret& userName, const Secret& password) override {
    InvokeOnMovie(client, movie, "SetUsernameAndPassword", {userName, password});
  }
  void InitDropdownMenu(const std::vector<std::string>& servers) override {
    InvokeOnMovie(client, movie, "InitDropdownMenu", {servers});
  }

  // Forgets the earlier choice, since Choose ignores a hero that is already chosen.
  void OnSelCharAfterSceneLoaded() override {
    m_chosen.clear();
    Open();
  }
  float GetPerformTailTime() override { return 4.5f; }
  void StartPerformTail() override { TriggerOnStage("StartPlayingGame"); }

  void OnExternalInterfaceCall(std::string_view, std::string_view command,
                               const UiArguments& arguments) override {
    // A hero's name is handled here alone; anything else is offered to all three tables in turn.
    if (IsHero(command)) return Choose(command);
    Obey(m_loginCommands, command, arguments);
    Obey(m_commands, command, arguments);
    Obey(m_windowCommands, command, arguments);
  }

 private:
  void Choose(std::string_view hero);
  void Show(std::string_view hero) override;
  void TriggerOnStage(std::string_view event);
  void ListenForSkip();
  void StartAmbience();
  void Start(std::string_view sound);

  float gSkipIntroTime = 0;             // seconds until the intro can be skipped
  std::unique_ptr<ControlMap> gKeyMap;  // listens for the skip
  std::string m_chosen;                 // the hero, until the player logs out

  const Commands m_loginCommands = {
      {"LoadingLOGO",
       [this](const UiArguments& shown) {
         const auto visible = shown.Flag(1);
         // Tests whether a flag was passed, not its value, so a passed false still hides the menu.
         if (visible && client.shared.PromptSceneMenu)
           client.shared.PromptSceneMenu->Display_SetVisible(*visible);
       }},
      {"ReturnUserCentre",
       [this](const UiArguments&) {
         client.game.OnLogout();
         m_chosen.clear();
       }},
  };
};

const MixedScripts scripts = {{"Scripts/LoginSceneDlg", Alone<LoginSceneDlg>{}}};

void LoginSceneDlg::OnAfterSceneLoaded() {
  BindMainCamera("MyCamera");
  // Outside the Logo module there is no intro: the countdown stays at 0 and the ambience starts
  // right away.
  if (client.game.GetCurrentGameModule() != Vornesk::GameModule_Logo) return StartAmbience();
  gSkipIntroTime = 3;
  Start(introSound);
  for (std::string_view sound : {"Tonvel -Wind", "Tonvel -ShipNoise", "Tonvel -Engine", "Tonvel -Music"}) {
    if (SoundCue* event = client.sounds.GetEvent(sound)) event->Stop();
  }
}

void LoginSceneDlg::OnScriptAfterSceneLoaded() {
  UiMovie* login = client.movies.Find(movie);
  // Stored even when it is null, so the shared table holds no movie from an earlier scene.
  client.shared.mainLogin = login;
  InvokeOnMovie(client, movie, "SetNumber");
  // The login screen stays hidden while something plays over it; ShowMainLogin brings it back.
  const bool covered = client.vornesk.GetShowingCGFlag() || client.shared.mainLogo || client.shared.mainCG;
  if (login && covered) login->SetVisible(false);
  if (SoundCue* intro = client.sounds.GetEvent(introSound)) client.sounds.Remove(*intro);
  StartAmbience();
}

// A press skips the intro once it has run for a while; one that is held until then counts.
void LoginSceneDlg::OnUpdateSceneBegin() {
  if (client.game.GetCurrentGameModule() != Vornesk::GameModule_Logo) return;
  if (gSkipIntroTime > 0) {
    gSkipIntroTime -= client.clock.step;
    // Made on the first update of the countdown. After the skip the countdown is over, so no
    // second map is made.
    if (!gKeyMap) ListenForSkip();
  }
  // With steps of 0.5 the 3 seconds are used up in the sixth update, and a press already counts in
  // that one.
  if (gSkipIntroTime > 0 || !gKeyMap || gKeyMap->GetValue("Skip") <= 0) return;
  client.game.SetGameModule(Vornesk::GameModule_Login);
  gKeyMap.reset();
}

void LoginSceneDlg::ListenForSkip() {
  gKeyMap = client.input.Create();
  if (client.device.desktop) {
    gKeyMap->MapLeftMouseButton("Skip");
  } else {
    // The touch area is the whole screen, so a touch anywhere skips.
    gKeyMap->MapTouch("Skip", 0, 0, client.device.width, client.device.height);
  }
}

void LoginSceneDlg::BindMainCamera(std::string_view entity) {
  SceneEntity* carrier = client.scene.GetEntity(entity);
  if (!carrier) return;
  client.view.AttachTo(*carrier);
  // With no offset from the carrier, the view follows the entity's own movement exactly.
  client.view.SetPosition({0, 0, 0});
  client.view.SetRotation({.direction = {0, 0, -1}, .up = {-1, 0, 0}});
}

void LoginSceneDlg::Choose(std::string_view hero) {
  // A second click on the same hero would otherwise restart its animation and the stage.
  if (hero == m_chosen) return;
  m_chosen = hero;
  SceneEntity* chosen = Animate(hero);
  Show(hero);
  // For SuRuoQin the event is "ToSuRuoQin". Each actor on the stage receives it, not just the
  // chosen one.
  TriggerOnStage(fmt::format("To{}", hero));
  if (chosen) LookAt(*chosen);
}

// All heroes stay in the picture; the chosen one shows its effects. TianZui has none and borrows TieDan's.
void LoginSceneDlg::Show(std::string_view hero) {
  // Pausing all comes first; in the other order the chosen hero's effects would be stopped again.
  for (std::string_view model : models) PauseEffects(model, true);
  PauseEffects(hero == "TianZui" ? "TieDan" : hero, false);
}

void LoginSceneDlg::TriggerOnStage(std::string_view event) {
  for (std::string_view key : {"TieDan", "TieDan", "XuanYuanHuang", "SuRuoQin", "FeiChuan"}) {
    SceneEntity* actor = client.scene.GetEntity(key);
    // An actor that is absent or has no graph is skipped, and the others still get the event.
    auto* graph = actor ? actor->GetComponent<BehaviourGraph>() : nullptr;
    if (graph) graph->TriggerEvent(event);
  }
}

void LoginSceneDlg::StartAmbience() {
  for (std::string_view sound : {"Tonvel -Wind", "Tonvel -Music", "Tonvel -ShipNoise", "Tonvel -Engine"})
    Start(sound);
}

void LoginSceneDlg::Start(std::string_view sound) {
  if (SoundCue* event = client.sounds.GetEvent(sound)) event->Start();
}

}  // namespace
