// The game's own script: it answers what the client asks at its start and before each scene, and keeps the
// windows that every screen shares.
#include "client/Character.h"
#include "client/Client.h"
#include "client/SharedTable.h"
#include "framework/LogoAndCG.h"
#include "framework/Registry.h"
#include "framework/Windows.h"
#include "framework/scene/CutScene.h"
#include "framework/scene/Guide.h"
#include "framework/scene/Openings.h"
#include "scripts/ReturnToCity.h"
#include "scripts/Scenes/EndlessTower.h"

namespace {

// The three shared windows follow one pattern: Load fetches the movie and puts its root into the
// shared table, and the window is hidden at once until someone asks for it.
class GameScript : public LogoAndCG {
 public:
  using LogoAndCG::LogoAndCG;

  int GetResourceVersion() override { return SharedTable::visionnumber; }
  void OnInitLanguageConfig(int language) override;

  Vornesk::GameModule OnGetGameModule(std::string_view scene) override;
  std::string_view GetPreLoadPrefabsBySceneId(int scene) override;
  bool CanShowLoadingMap() override { return client.vornesk.GetShowLoadingMapFlag(); }
  std::array<int, 2> GetSkillGuideSceneId() override { return {101, 186}; }
  int GetFightScenePassTime() override { return 2; }
  int FuBenevaluate(float seconds) override {
    // Each bound belongs to the slower grade: 89.9 seconds give 1, exactly 90 give 2, 120 give 3,
    // and 150 or more give 4.
    return seconds < 90 ? 1 : seconds < 120 ? 2 : seconds < 150 ? 3 : 4;
  }
  void OnEnterNewLayerCallBack(int layer) override {
    // Layers entered before the client has asked about the tower's scene are ignored. The move
    // runs as a task of this entity.
    if (m_towerIsReady) self.Run(EnterNextLayer(client, layer));
  }
  void OnChangeNewCityModule(int module) override;
  void OnBeforeSceneUnloaded() override;
  bool UpdateLocalPlayerPosAndDir(PlayerCharacter& player, int mode, int lastScene) override {
    // For any mode but 1 ReturnToCity is not even called, and the answer is false.
    return mode == 1 && ReturnToCity(player, lastScene);
  }

  void OnInitPlayerCamera(PlayerCamera& camera, Vornesk::Profession profession) override {
    InitPlayerCamera(camera, profession);
  }
  void OnRefreshPlayerCamera(PlayerCamera& camera) override {
    camera.InitialPitch = 90;
    camera.CameraDistance = 1000;
  }
  std::string_view CPP_GetBrokenArmourEffectFile() override {
    return R"(Particles\TX_TongYong_PoJia_001.xml)";
  }
  int GetHighLevelEquipModel(int profession, int equipment) override;

  std::array<int, 4> GetCurAreaForMultitouch() override { return {0, 192, 512, 768}; }
  std::array<float, 2> GetThumbRelativePos() override { return {0.25f, 0.75f}; }
  float GetThumbInchSize() override { return 0.95f; }
  bool GetThumbDefaultVisible() override { return true; }

  void OnInitNetConnect() override {
    Load(NetConnectMovie, "UI/UI_PromptScene_01.swf", client.shared.PromptSceneMenu);
    SetNetConnetVisble(false);
  }
  void OnUnNetConnect() override {
    UnloadWindow(client, NetConnectMovie.get(), client.shared.PromptSceneMenu.get());
  }
  void OpenNetUI(bool loading) override;
  // The :: is needed: inside the class the plain name finds this method and not the function that
  // takes the client.
  void SetNetConnetVisble(bool visible) override { ::SetNetConnetVisble(client, visible); }

  void OnLoadMsgBox() override {
    Load(ErrorWinMovie, "UI/UI_ErrorWindow_01.swf", client.shared.ErrorWinMenu);
    SetMsgBoxVisble(false);
  }
  void OnUnLoadMsgBox() override {
    UnloadWindow(client, ErrorWinMovie.get(), client.shared.ErrorWinMenu.get());
  }
  void SetMsgBoxVisble(bool visible) override { ::SetMsgBoxVisble(client, visible); }
  void CloseErrorWin() override { SetMsgBoxVisble(false); }

  void OnLoadPormpMsgBox() override {
    Load(PromptWindowMovie, "UI/UI_PromptWindow_01.swf", client.shared.PromptWindowMenu);
    SetPrompMsgBoxVisble(false);
  }
  void OnUnLoadPormpMsgBox() override {
    UnloadWindow(client, PromptWindowMovie.get(), client.shared.PromptWindowMenu.get());
  }
  void SetPrompMsgBoxVisble(bool visible) override { ::SetPrompMsgBoxVisble(client, visible); }

  void OnExternalInterfaceCall(std::string_view, std::string_view command,
                               const UiArguments& arguments) override {
    // The first argument names the function that the movie wants to run, and only this one is
    // accepted.
    if (command == "Exec_Script_Fun" && arguments.Text(1) == "CloseAutoPath") CloseAutoPath();
  }

 private:
  void Load(Ref<UiMovie>& movie, std::string_view path, Ref<UiMovieValue>& root);
  void CloseAutoPath();

  // Set by GetPreLoadPrefabsBySceneId and never reset in this class, so it stays true from the
  // first question about scene 286.
  bool m_towerIsReady = false;  // the client has prepared the endless tower
  Ref<UiMovie> NetConnectMovie;
  Ref<UiMovie> ErrorWinMovie;
  Ref<UiMovie> PromptWindowMovie;
};

const MixedScripts scripts = {{"Scripts/GameScript", Alone<GameScript>{}}};

void GameScript::OnInitLanguageConfig(int language) {
  struct Fonts {
    std::string_view name, fontMovie, loadingFont;
    int size;
    std::string_view titleFace, numberFace;
  };
  constexpr std::string_view bold = "goh_basic Bold";
  // The rows stand in the order of the language numbers, which start at 1: language 2 takes the
  // second row, ENGLISH with size 70.
  constexpr Fonts languages[] = {
      {"CHINESE", "UI/Localization/fonts_cn.swf", "Fonts/Loading_chinese.fnt", 50, "DFPYuanW7-GB",
       "DFPYuanW9-GB"},
      {"ENGLISH", "UI/Localization/fonts_en.swf", "Fonts/Loading_english.fnt", 70, bold, bold},
      {"KOREAN", "UI/Localization/fonts_ko.swf", "Fonts/Loading_hanwen.fnt", 60, bold, bold},
      {"CH_TRA", "UI/Localization/fonts_tr.swf", "Fonts/Loading_chinesefan.fnt", 50, bold, bold},
  };
  // An unknown language creates no font configuration at all. The check also keeps the index below
  // within the table.
  if (language < 1 || language > 4) return;
  const Fonts& fonts = languages[language - 1];
  FontConfig& config =
      client.game.CreateFontConfig(fonts.name, fonts.fontMovie, fonts.loadingFont, language, fonts.size);
  config.AddFontMap("$TitleFont", fonts.titleFace);
  config.AddFontMap("$NumberFont", fonts.numberFace);
}

// Paths are compared letter by letter, backslashes included, so the same scene written with
// forward slashes would not be found.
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
  // A scene without a row counts as a fight, so one that is no fight needs a row above.
  return Vornesk::GameModule_PlayingFight;
}

std::string_view GameScript::GetPreLoadPrefabsBySceneId(int scene) {
  // This has to stand before the return below: for scene 286 the answer is empty like that for
  // most scenes, but the question itself marks the tower as prepared.
  if (scene == 286) m_towerIsReady = true;
  if (scene != 263) return "";
  // The literals join into one list with commas between the paths, so each piece but the last has
  // to end in a comma. The view stays valid because literals last as long as the program.
  return "Prefabs/Monster/HDBOSS_CGTW_000.vprefab,Prefabs/Monster/HDBOSS_DWTW_000.vprefab,"
         "Prefabs/Monster/HDBOSS_GMTW_000.vprefab,Prefabs/Monster/HDBOSS_ZZTW_000.vprefab,"
         "Prefabs/Monster/HDBOSS_NZSTZ_000.vprefab,Prefabs/Monster/HDBOSS_ELS_000.vprefab";
}

void GameScript::OnChangeNewCityModule(int module) {
  GameCityModule* city = client.game.GetGameCityModule();
  // 5 is passed on as true and 1 as false; other numbers change nothing.
  if (city && (module == 5 || module == 1)) city->ChangeNewCityModule(module == 5);
}

// A scene may go in the middle of anything. What its scripts have taken from the player is his again.
void GameScript::OnBeforeSceneUnloaded() {
  ForgetCutScene(client);  // before its actors go: nobody has to end it any more
  GamePlayingModule* module = client.game.GetGamePlayingModule();
  // Without the module the rest is skipped, the input and screen lock included; the cut scene has
  // been forgotten by then.
  if (!module) return;
  module->ReplaceCameraAndUIToPlayer();
  module->UnLoadSubititleTitleUI();
  module->SetPlayerStateForSecretHeavenElevator(false);
  module->EnablePlayerRebornEffect(false);
  // From here on each call undoes something that a script may have left behind, whether or not it
  // did, since no record is kept of what was taken.
  SetPlayerInput(client, true);
  client.game.SetVelloqInput(true);
  client.game.UnLockScreen();
  PauseFrame_End(client);
  client.game.SetSyncPositionIgnoreZ(false);
}

int GameScript::GetHighLevelEquipModel(int profession, int equipment) {
  struct Row {
    int equipment, model;
  };
  // One line for each profession, 0 to 2. Equipment 23100 gives model 2045 for profession 1, but
  // -1 for profession 0, whose line does not have it.
  constexpr Row rows[3][5] = {
      {{11100, 1050}, {12100, 1032}, {13100, 1033}, {14100, 1034}, {15100, 1035}},
      {{21100, 2065}, {22100, 2044}, {23100, 2045}, {24100, 2046}, {25100, 2047}},
      {{31100, 3001}, {32100, 3026}, {33100, 3027}, {34100, 3028}, {35100, 3029}},
  };
  // Checked before the number is used as an index; -1 also stands for equipment without a row.
  if (profession < 0 || profession > 2) return -1;
  for (const Row& row : rows[profession]) {
    if (row.equipment == equipment) return row.model;
  }
  return -1;
}

void GameScript::OpenNetUI(bool loading) {
  SetNetConnetVisble(true);
  if (!client.shared.PromptSceneMenu) return;
  // Both panels are told each time, with opposite values, because the window may still show the
  // other one from an earlier call. With loading true, the first gets false and the second true.
  client.shared.PromptSceneMenu->Invoke("OpenReNetPanl", {!loading});
  client.shared.PromptSceneMenu->Invoke("OpenLoadPanl", {loading});
}

// Fills both references that the caller passes in. If the movie does not load, the root becomes
// null, which is why users of the shared table test it before they call Invoke.
void GameScript::Load(Ref<UiMovie>& movie, std::string_view path, Ref<UiMovieValue>& root) {
  movie = client.movies.Load(path, 0, 0);
  root = movie ? movie->GetVariableValue("_root") : nullptr;
}

// Ends an automatic walk.
void GameScript::CloseAutoPath() {
  PlayerCharacter* player = client.vornesk.GetLocalPlayer();
  if (!player) return;
  // Idling replaces whatever state the controller is in; there is no check that the player was
  // walking.
  if (auto* controller = player->GetController()) controller->SetState(Vornesk::kIdling);
}

}  // namespace
