// The game's own script: it answers what the client asks at its start and before each scene, and keeps the
// windows that every screen shares.
#include "client/Character.h"
#include "client/Client.h"
#include "framework/LogoAndCG.h"
#include "framework/Registry.h"
#include "framework/Windows.h"

namespace {

class GameScript : public LogoAndCG {
 public:
  using LogoAndCG::LogoAndCG;

  Vornesk::GameModule OnGetGameModule(std::string_view scene) override;
  bool CanShowLoadingMap() override { return client.vornesk.GetShowLoadingMapFlag(); }

  void OnInitNetConnect() override {
    Load(NetConnectMovie, "UI/UI_PromptScene_01.swf", client.shared.PromptSceneMenu);
    SetNetConnetVisble(false);
  }
  void OnUnNetConnect() override { client.movies.Unload(NetConnectMovie.get()); }
  void OpenNetUI(bool loading) override;
  void SetNetConnetVisble(bool visible) override { ::SetNetConnetVisble(client, visible); }

  void OnLoadMsgBox() override {
    Load(ErrorWinMovie, "UI/UI_ErrorWindow_01.swf", client.shared.ErrorWinMenu);
    SetMsgBoxVisble(false);
  }
  void OnUnLoadMsgBox() override { client.movies.Unload(ErrorWinMovie.get()); }
  void SetMsgBoxVisble(bool visible) override { ::SetMsgBoxVisble(client, visible); }
  void CloseErrorWin() override { SetMsgBoxVisble(false); }

  void OnLoadPormpMsgBox() override {
    Load(PromptWindowMovie, "UI/UI_PromptWindow_01.swf", client.shared.PromptWindowMenu);
    SetPrompMsgBoxVisble(false);
  }
  void OnUnLoadPormpMsgBox() override { client.movies.Unload(PromptWindowMovie.get()); }
  void SetPrompMsgBoxVisble(bool visible) override { ::SetPrompMsgBoxVisble(client, visible); }

  void OnExternalInterfaceCall(std::string_view, std::string_view command,
                               const UiArguments& arguments) override {
    if (command == "Exec_Script_Fun" && arguments.Text(1) == "CloseAutoPath") CloseAutoPath();
  }

 private:
  void Load(Ref<UiMovie>& movie, std::string_view path, Ref<UiMovieValue>& root);
  void CloseAutoPath();

  Ref<UiMovie> NetConnectMovie;
  Ref<UiMovie> ErrorWinMovie;
  Ref<UiMovie> PromptWindowMovie;
};

const Scripts<Alone<GameScript>> scripts = {{"Scripts/GameScript", {}}};

Vornesk::GameModule GameScript::OnGetGameModule(std::string_view scene) {
  struct Row {
    std::string_view scene;
    Vornesk::GameModule module;
  };
  constexpr Row rows[] = {
      {R"(Scenes\Logo\Logo.scene)", Vornesk::GameModule_Logo},
      {R"(Scenes\CharacterCreate\CharacterCreate.scene)", Vornesk::GameModule_CreateCharacter},
      {R"(Scenes\ExcelExportTool\ExcelExportTool.scene)", Vornesk::GameModule_Logo},
      {R"(Scenes\LoginScence\Login.scene)", Vornesk::GameModule_Logo},  // until its intro is over
      {R"(Scenes\3_PT_JuJiDi\3_PT_JuJiDi.scene)", Vornesk::GameModule_PlayingCity},
  };
  for (const Row& row : rows) {
    if (row.scene == scene) return row.module;
  }
  return Vornesk::GameModule_PlayingFight;
}

void GameScript::OpenNetUI(bool loading) {
  SetNetConnetVisble(true);
  if (!client.shared.PromptSceneMenu) return;
  client.shared.PromptSceneMenu->Invoke("OpenReNetPanl", {!loading});
  client.shared.PromptSceneMenu->Invoke("OpenLoadPanl", {loading});
}

void GameScript::Load(Ref<UiMovie>& movie, std::string_view path, Ref<UiMovieValue>& root) {
  movie = client.movies.Load(path, 0, 0);
  root = movie ? movie->GetVariableValue("_root") : nullptr;
}

// Ends an automatic walk.
void GameScript::CloseAutoPath() {
  PlayerCharacter* player = client.vornesk.GetLocalPlayer();
  if (!player) return;
  if (auto* controller = player->GetController()) controller->SetState(Vornesk::kIdling);
}

}  // namespace
