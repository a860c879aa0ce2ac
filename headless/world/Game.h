// The game around the scene: every call is recorded, and what a player would notice is told.
#pragma once
#include <fmt/format.h>

#include <array>
#include <map>
#include <optional>
#include <set>
#include <string>
#include <vector>

#include "client/GameManager.h"
#include "client/Object.h"
#include "client/SceneEntity.h"
#include "headless/world/FightDisplay.h"
#include "headless/world/Journal.h"

class World;

// What all services of the game share.
class Service : public Speaker {
 protected:
  // The world and its journal are kept by reference, so the World must outlive its services. The
  // name is what the journal shows as the caller.
  Service(World& world, std::string name);
  World& m_world;
};

// Tracks what the player can see and do while scripts take control away and give it back. Service
// is a private base here and in the classes below: outside code gets the interface and the public
// fields, while the methods can still use Record, m_journal and m_world.
class Playing : public GamePlayingModule, Service {
 public:
  // Both serve as paths in Movies, where Find compares whole strings, so they must differ from
  // each other and from the paths of other movies.
  static constexpr std::string_view Title = "the black chapter title";  // movies
  static constexpr std::string_view Narration = "the narration caption";

  explicit Playing(World& world) : Service(world, "playing") {}
  void ShowCurrentShowingUIs(bool show) override;
  void EnableCurrentShowingUisInput(bool on) override;
  void SetInputEnabled(bool on) override;
  void SetInputProcessModule(Vornesk::InputProcess module) override;
  void ShowInputMap(Vornesk::VirtualInputMap map, bool show) override;
  void EnablePlayerRebornEffect(bool on) override;
  void ReplaceCameraAndUIToPlayer() override;
  void ShowSceneDlg(int firstText, int secondText) override;
  void ShowSceneDlg(int firstText, int secondText, int thirdText) override;
  void ShowSubititleUIAndPlaySound(bool show, int speakerText, int lineText, std::string_view soundGroup,
                                   std::string_view soundEvent, bool canStop) override;
  void SetNameForBossRebornUI(std::string_view name) override;
  // This class adds nothing to completeTasks; whoever sets up the play has to fill it.
  bool GetIsCompleteByTaskID(int task) override { return completeTasks.count(task) > 0; }
  UiMovieValue* GetAndShowSubititleTitleUI() override;
  void UnLoadSubititleTitleUI() override;
  UiMovieValue* GetAndShowBlackChapterUI() override;
  void UnLoadBlackChapterUI() override;
  // Kept as it comes and handed back unchanged; empty until the first call.
  void SetBlackChapterCallBackTag(std::string_view tag) override { m_blackChapterTag = tag; }
  std::string GetBlackChapterCallBackTag() override { return m_blackChapterTag; }
  void Temp_SendGameEndToGS(int result) override;
  void SetPlayerStateForSecretHeavenElevator(bool riding) override;

  // This and the next three follow their setters and start on, so that a player has control until
  // a script takes it.
  bool uisShown = true;
  bool uisInput = true;
  bool input = true;
  bool inputMap = true;
  bool view = true;  // a camera of a cut-scene has it otherwise
  std::set<int> completeTasks;
  // Also serves to tell a real change from a repeated call.
  bool rebornEffect = false;
  bool ridesTower = false;  // the client moves him in its own way meanwhile

 private:
  std::string m_blackChapterTag;
};

class Fight : public GameFightModule, Service {
 public:
  explicit Fight(World& world) : Service(world, "fight") {}
  void SetDuplicateEnd() override;
  void HideSkillGuideUI() override;
  // Set by SetDuplicateEnd, by Playing::Temp_SendGameEndToGS and by Game when the tower has no
  // further layer. No method here sets it back.
  bool ended = false;
};

class City : public GameCityModule, Service {
 public:
  explicit City(World& world) : Service(world, "city") {}
  void GoToSceneByIDInCity(int scene) override;
  void MoveToSetPointInCity(Vector3 point) override;
  void ChangeNewCityModule(bool on) override;
  void ActiveGuideByDalo() override;
  void CompleteDaloStoryScriptGuide(int guide) override;
  void SetHideGameCityModulePlacard(bool hidden) override;
  void BaoXiangIsDead() override;
  void ImmortalComposeFinish() override;

  // Empty until a script asks to leave, which keeps staying apart from any scene number, 0
  // included.
  std::optional<int> destination;  // the scene for which the player leaves
  bool sendsPlayer = true;         // or his walk never begins
};

class Ui : public UIManager, Service {
 public:
  explicit Ui(World& world) : Service(world, "ui") {}
  void ShowMissionUI(int text) override;
  void OnShowBossBornWarn() override;
  void DisableFinghtUI() override;
};

// Shows one dialogue at a time; each closes by itself.
class Dialogues : public DialogueManager, Service {
 public:
  // How long a dialogue stays open when nobody skips it. It must be above 1, because skipping
  // closes a dialogue once less than Seconds - 1 is left, and that has to fall within its open
  // time.
  static constexpr float Seconds = 3;

  explicit Dialogues(World& world) : Service(world, "dialogues") {}
  void ShowDialogueUI(int dialogue) override;
  // Still gives the last dialogue after it has closed, and 0 before the first; Open tells whether
  // one is showing.
  int GetCurDialogueIndex() override { return m_dialogue; }
  void OnRegisterEvent(SceneEntity* entity, Vornesk::DialogueEvent event) override;
  void UnRegisterEvent(SceneEntity* entity, Vornesk::DialogueEvent event) override;
  void Update(float dt);
  void Skip() { Close(true); }  // as a player in a hurry does
  // Being open follows from the time left alone, so there is no second flag to keep in step with
  // it.
  bool Open() const { return m_left > 0; }
  bool skips = false;  // every dialogue, after a moment

 private:
  void Close(bool skipped);

  // Each entity stands here at most once. Entries whose reference has become empty stay until the
  // next Close drops them.
  std::vector<Ref<SceneEntity>> m_listeners;
  int m_dialogue = 0;
  float m_left = 0;
};

// Hands out whatever camera was put into active, or null when there is none. RestoreCameraProxy is
// only journaled and leaves active alone.
class Tracks : public CameraTrackMng, Service {
 public:
  explicit Tracks(World& world) : Service(world, "tracks") {}
  CAdventureCamera* GetActiveAdventureCamera() override { return active.get(); }
  void RestoreCameraProxy() override;
  Ref<CAdventureCamera> active;
};

// What the server keeps of a player's character.
struct Role {
  std::string name;
  Vornesk::Profession profession;
  // A new role starts with this, as CreateRole gives only the name and the profession.
  int level = 1;
};

// One object serves all font configurations, so the aliases of all of them are journaled under one
// name.
class Fonts : public FontConfig, Service {
 public:
  explicit Fonts(World& world) : Service(world, "fonts") {}
  void AddFontMap(std::string_view alias, std::string_view face) override;
};

// Journals its calls and keeps no state, so their order has no effect here.
class Guideline : public NewGuidelineSystem, Service {
 public:
  explicit Guideline(World& world) : Service(world, "guideline") {}
  void AddOneStep(int step) override;
  void Load() override;
  void HideTwoStage() override;
  void StartNewGuide_Stage_Video(bool on) override;
};

class Pause : public PauseFrame, Service {
 public:
  explicit Pause(World& world) : Service(world, "pause") {}
  void SetPausedTime(float seconds) override;
  void PausedBegin(float speed) override;
  void PausedEnd() override;

  // True from PausedBegin to PausedEnd, for slow motion too. It lets an end without a beginning
  // pass without a line in the story.
  bool holds = false;
};

// Filled by position, and element comes before id. Both are integers, so swapping them compiles
// and makes the getters for the UI element and the step answer with each other's number.
struct GuideStep {
  int element;
  int id;
  float delay = 0;
};

std::string_view NameOf(Vornesk::GameModule module);

// Owns the services as members, so the pointers from its getters hold as long as the Game does.
// Which of them a script gets depends on the current module and on the switches below, and a null
// stands for a service that isn't there.
class Game : public GameManager, Service {
 public:
  explicit Game(World& world)
      : Service(world, "game"),
        playing(world),
        fight(world),
        city(world),
        ui(world),
        dialogues(world),
        tracks(world),
        fonts(world),
        guideline(world),
        pause(world) {}
  // Available in the city and in a fight alike, because In accepts the given module and those
  // after it; the fight module below needs PlayingFight. During the login both are null.
  GamePlayingModule* GetGamePlayingModule() override {
    return In(Vornesk::GameModule_PlayingCity) ? &playing : nullptr;
  }
  GameFightModule* GetGameFightModule() override {
    return In(Vornesk::GameModule_PlayingFight) ? &fight : nullptr;
  }
  GameCityModule* GetGameCityModule() override {
    // Compared for equality, since a fight comes later in the order and has no city module. A
    // lobby has one whatever the module.
    return module == Vornesk::GameModule_PlayingCity || isLobby ? &city : nullptr;
  }
  Vornesk::GameModule GetCurrentGameModule() override { return module; }
  UIManager* GetUIManager() override { return hasUi ? &ui : nullptr; }
  DialogueManager* GetDialogueManager() override { return hasDialogues ? &dialogues : nullptr; }
  CameraTrackMng* GetCameraTrackMng() override { return &tracks; }
  NewGuidelineSystem* GetNewGuidelineSystem() override { return &guideline; }
  PauseFrame* GetPauseFrame() override { return &pause; }
  std::vector<AiCharacter*> GetAiMonsterList() override;
  void AddToFakeDepthOfField(SceneEntity& entity) override;
  void RemoveFromFakeDepthOfField(SceneEntity& entity) override;
  void ShowInput(bool shown) override;
  void LoadScene(std::string_view scene) override;
  bool IsHaveMission(int mission) override { return missions.contains(mission); }
  // The name is made from the number, as "mission 7", so each mission has one, accepted or not.
  std::string GetMissionName(int mission) override { return fmt::format("mission {}", mission); }
  void SetShowMissionID(int mission) override;
  void AcceptMission(int mission) override;
  void ComplateMission(int mission) override;
  void ShowMission(int mission) override;
  int GetCurrentRole_VipLevel() override { return vipLevel; }
  int GetCurrentRoleLevel() override { return level; }
  int GetCurRole_FinishMap() override { return finishedMap; }
  // Counts the same list that scripts get, so dead mobs and those on the player's side are left
  // out.
  int GetAllAttackableEntities() override { return static_cast<int>(GetAiMonsterList().size()); }
  bool GetIsBossAliveOfCurScene() override;
  int GetGuideStepID_ByLockGuideIDAndStepIndex(int guide, int step) override;
  int GetUI_ID_ByLockGuideIDAndStepIndex(int guide, int step) override;
  float GetDelayTime_ByLockGuideIDAndStepIndex(int guide, int step) override;
  void BeInterestedInThisUIID(int element) override;
  void LockScreenWithGuideInfo(int guideStep, float x, float y, float width, float height) override;
  void UnLockScreen() override;
  void DoneGuideStep(int guideStep) override;
  void LockScreenGuideFinished() override;
  int GetCurNeedActiveGuideId() override { return dueGuide; }
  void SetFirstEnterCityGuideStatus(bool running) override;
  void ShowGuideHandAndLockScreen(ScreenArea free, int kindA, int kindB, int text,
                                  std::optional<bool> flag) override;
  // Asks the display for the place, so that a hint's opening agrees with where the stick is taken
  // to be.
  ScreenArea GetThumbCircleMaskInfo() override { return FightDisplay::PlaceOf(FightDisplay::ThumbStick); }
  void SetVelloqInput(bool on) override;
  void ShowCameraShakeEffect(float a, float b) override;
  void SetTargetRoadMark(int mark) override;
  void SetSyncPositionIgnoreZ(bool on) override;
  void SetGameModule(Vornesk::GameModule next) override;
  int CreateRole(std::string_view name, Vornesk::Profession profession, int slot) override;
  int DeleteRole(int slot) override;
  void ExitSelectRole() override;
  void OnGoToPlaying(int slot) override;
  void OnLogout() override;
  int GetEndlessTowerCurrentLayer() override { return clearedLayers; }
  void EnterEndlessTowerNextLayer() override;
  void OnResetPlayTime(float seconds) override;
  FontConfig& CreateFontConfig(std::string_view name, std::string_view fontMovie,
                               std::string_view loadingFont, int language, int size) override;
  void LoadExcelDataTables() override;
  void GetLocalPlayerPosAndDir(Vector3& position, Vector3& direction) override;
  void OpenChildOfSafeMainUI(int panel, std::optional<int> page) override;

  // Starting in a fight makes both the playing and the fight module available at once; the city
  // module is null then unless isLobby is set.
  Vornesk::GameModule module = Vornesk::GameModule_PlayingFight;
  bool isLobby = false;  // one may leave it for the city
  Playing playing;
  Fight fight;
  City city;
  Ui ui;
  Dialogues dialogues;
  Tracks tracks;
  Fonts fonts;
  Guideline guideline;
  Pause pause;
  // Steps by guide, in the order in which they are asked for, from index 0. StepOf answers zeros
  // for what isn't here.
  std::map<int, std::vector<GuideStep>> guides;
  std::set<int> missions;  // that the player has accepted
  // 0 means none. Set from outside; completing a guide or the calls about the first entry clear
  // it.
  int dueGuide = 0;
  // Two calls set it, with and without a pointing hand, and UnLockScreen clears it after either.
  bool screenLocked = false;  // by a hint or a guide
  bool moviesInput = true;
  bool hidesHeight = false;  // of the player, from the others
  int clearedLayers = 0;     // of the endless tower
  int level = 1;
  int vipLevel = 0;
  int finishedMap = 0;
  Vector3 leftCityAt{0};
  bool hasUi = true;
  bool hasDialogues = true;
  // An empty entry is a free slot. The bounds 0 to 2 are written out in CreateRole, DeleteRole and
  // OnGoToPlaying and must follow a change of the size.
  std::array<std::optional<Role>, 3> roles;
  std::optional<int> played;  // the slot of the role that enters the game

 private:
  GuideStep StepOf(int guide, int step) const;
  // Relies on the order of the enum, in which the city comes before the fight.
  bool In(Vornesk::GameModule least) const { return module >= least; }
};
