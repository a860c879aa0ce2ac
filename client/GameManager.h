// The game around the scene: its modules, user interface and dialogues. Each may be missing; callers skip the
// step.
#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "client/ScreenArea.h"
#include "client/UiMovie.h"
#include "client/Vector3.h"
#include "client/Vornesk.h"

class CAdventureCamera;

// A level that is being played.
class GamePlayingModule {
 public:
  virtual ~GamePlayingModule() = default;
  virtual void ShowCurrentShowingUIs(bool show) = 0;  // the UIs that are open now
  virtual void EnableCurrentShowingUisInput(bool on) = 0;
  virtual void SetInputEnabled(bool on) = 0;
  virtual void SetInputProcessModule(Vornesk::InputProcess module) = 0;
  virtual void ShowInputMap(Vornesk::VirtualInputMap map, bool show) = 0;
  virtual void EnablePlayerRebornEffect(bool on) = 0;  // the screen effect of a revival
  virtual void ReplaceCameraAndUIToPlayer() = 0;       // gives back camera, shown UIs, input and input maps
  virtual void ShowSceneDlg(int firstText, int secondText) = 0;
  virtual void ShowSceneDlg(int firstText, int secondText, int thirdText) = 0;
  virtual void ShowSubititleUIAndPlaySound(bool show, int speakerText, int lineText,
                                           std::string_view soundGroup, std::string_view soundEvent,
                                           bool canStop) = 0;
  virtual void SetNameForBossRebornUI(std::string_view name) = 0;
  virtual bool GetIsCompleteByTaskID(int task) = 0;
  virtual UiMovieValue* GetAndShowSubititleTitleUI() = 0;  // the narration caption
  virtual void UnLoadSubititleTitleUI() = 0;
  // A black screen with a chapter's title. It may cover a change of scenes: the client takes it down once it
  // is over and the next scene stands.
  virtual UiMovieValue* GetAndShowBlackChapterUI() = 0;
  virtual void UnLoadBlackChapterUI() = 0;
  virtual void SetBlackChapterCallBackTag(std::string_view tag) = 0;  // what follows it; "" for nothing
  virtual std::string GetBlackChapterCallBackTag() = 0;
  virtual void Temp_SendGameEndToGS(int result) = 0;  // tells the game server
  virtual void SetPlayerStateForSecretHeavenElevator(bool riding) = 0;
};

// A dungeon.
class GameFightModule {
 public:
  virtual ~GameFightModule() = default;
  virtual void SetDuplicateEnd() = 0;  // ends the dungeon as won
  virtual void HideSkillGuideUI() = 0;
};

// The gathering place.
class GameCityModule {
 public:
  virtual ~GameCityModule() = default;
  virtual void GoToSceneByIDInCity(int scene) = 0;  // once the callback or routine that asks has returned
  virtual void MoveToSetPointInCity(Vector3 point) = 0;  // the player walks there in kAutoPathForDalo
  virtual void ChangeNewCityModule(bool on) = 0;
  virtual void ActiveGuideByDalo() = 0;  // begins the guide that is due; a story by OnDaloStoryScriptGuide
  virtual void CompleteDaloStoryScriptGuide(int guide) = 0;
  virtual void SetHideGameCityModulePlacard(bool hidden) = 0;
  virtual void BaoXiangIsDead() = 0;         // the chest has opened
  virtual void ImmortalComposeFinish() = 0;  // the new immortal was shown
};

class UIManager {
 public:
  virtual ~UIManager() = default;
  virtual void ShowMissionUI(int text) = 0;  // the objective line; -1 clears it
  virtual void OnShowBossBornWarn() = 0;
  virtual void DisableFinghtUI() = 0;
};

class DialogueManager {
 public:
  virtual ~DialogueManager() = default;
  // Returns at once; whoever listens hears of its end, but not of that of an open one, whose place it takes.
  virtual void ShowDialogueUI(int dialogue) = 0;
  virtual int GetCurDialogueIndex() = 0;  // the dialogue that was opened last
  // The entity's scripts get OnDialogueEvent from now on, for as long as it exists. Without an entity nobody
  // hears of the end, and the client itself shows the UIs again that were hidden for the dialogue.
  virtual void OnRegisterEvent(SceneEntity* entity, Vornesk::DialogueEvent event) = 0;
  virtual void UnRegisterEvent(SceneEntity* entity, Vornesk::DialogueEvent event) = 0;
};

class CameraTrackMng {
 public:
  virtual ~CameraTrackMng() = default;
  virtual CAdventureCamera* GetActiveAdventureCamera() = 0;  // null while none is enabled
  virtual void RestoreCameraProxy() = 0;                     // after a path that the player's camera followed
};

class FontConfig {
 public:
  virtual ~FontConfig() = default;
  virtual void AddFontMap(std::string_view alias, std::string_view face) = 0;
};

// The guideline of new players.
class NewGuidelineSystem {
 public:
  virtual ~NewGuidelineSystem() = default;
  virtual void AddOneStep(int step) = 0;
  virtual void Load() = 0;  // after its steps were added
  virtual void HideTwoStage() = 0;
  virtual void StartNewGuide_Stage_Video(bool on) = 0;
};

// Holds or slows the game while a tutorial waits for the player. The display answers him all the same.
class PauseFrame {
 public:
  virtual ~PauseFrame() = default;
  virtual void SetPausedTime(float seconds) = 0;  // 0 lasts until PausedEnd
  virtual void PausedBegin(float speed) = 0;
  virtual void PausedEnd() = 0;
};

class GameManager {
 public:
  virtual ~GameManager() = default;
  virtual GamePlayingModule* GetGamePlayingModule() = 0;  // null outside a level
  virtual GameFightModule* GetGameFightModule() = 0;      // null outside a dungeon
  // Null outside the city, but for the lobbies of the activities 261 and 263: who waits there in vain goes
  // back through it.
  virtual GameCityModule* GetGameCityModule() = 0;
  virtual Vornesk::GameModule GetCurrentGameModule() = 0;
  virtual UIManager* GetUIManager() = 0;
  virtual DialogueManager* GetDialogueManager() = 0;
  virtual CameraTrackMng* GetCameraTrackMng() = 0;
  virtual NewGuidelineSystem* GetNewGuidelineSystem() = 0;
  virtual PauseFrame* GetPauseFrame() = 0;
  virtual std::vector<AiCharacter*> GetAiMonsterList() = 0;  // the player's enemies that are alive
  virtual void AddToFakeDepthOfField(SceneEntity& entity) = 0;
  virtual void RemoveFromFakeDepthOfField(SceneEntity& entity) = 0;

  virtual void ShowInput(bool shown) = 0;  // what is on the screen to play with; a new scene shows it again
  virtual void LoadScene(std::string_view scene) = 0;  // once the callback that asks has returned
  virtual void ShowCameraShakeEffect(float, float) = 0;
  virtual void SetTargetRoadMark(int mark) = 0;      // of a lift's ride
  virtual void SetSyncPositionIgnoreZ(bool on) = 0;  // other players don't hear of the player's height

  // Missions
  virtual bool IsHaveMission(int mission) = 0;
  virtual std::string GetMissionName(int mission) = 0;
  virtual void SetShowMissionID(int mission) = 0;  // the one that the caption shows
  virtual void AcceptMission(int mission) = 0;
  virtual void ComplateMission(int mission) = 0;
  virtual void ShowMission(int mission) = 0;

  // What decides how the client plays for the player
  virtual int GetCurrentRole_VipLevel() = 0;
  virtual int GetCurrentRoleLevel() = 0;
  virtual int GetCurRole_FinishMap() = 0;  // the scene that the player finished last
  virtual int GetAllAttackableEntities() = 0;
  virtual bool GetIsBossAliveOfCurScene() = 0;

  // Guides. Their steps are counted from 0; past the last one both ids are 0 or less.
  virtual int GetGuideStepID_ByLockGuideIDAndStepIndex(int guide, int step) = 0;
  virtual int GetUI_ID_ByLockGuideIDAndStepIndex(int guide, int step) = 0;
  virtual float GetDelayTime_ByLockGuideIDAndStepIndex(int guide, int step) = 0;
  virtual void BeInterestedInThisUIID(int element) = 0;  // SetUiSizeData tells where the element is
  // Locks the screen but for a rectangle, and shows the hint of the step there.
  virtual void LockScreenWithGuideInfo(int guideStep, float x, float y, float width, float height) = 0;
  virtual void UnLockScreen() = 0;  // harmless when nothing is locked
  virtual void DoneGuideStep(int guideStep) = 0;
  virtual void LockScreenGuideFinished() = 0;
  virtual int GetCurNeedActiveGuideId() = 0;  // the guide that is due
  virtual void SetFirstEnterCityGuideStatus(bool running) = 0;

  // Hints while the player fights: the screen is locked but for an area, where a hand points and a text
  // stands, until UnLockScreen. What the two kinds and the flag choose is the client's.
  virtual void ShowGuideHandAndLockScreen(ScreenArea free, int kindA, int kindB, int text,
                                          std::optional<bool> flag = {}) = 0;
  virtual ScreenArea GetThumbCircleMaskInfo() = 0;  // where the thumb stick is
  virtual void SetVelloqInput(bool on) = 0;         // the input of all movies

  // The way into the game. A player has up to three roles, in the slots 0 to 2.
  virtual void SetGameModule(Vornesk::GameModule module) = 0;
  // 0 when it is made. Only here the slot counts as the movie counts it, from 3 down to 1.
  virtual int CreateRole(std::string_view name, Vornesk::Profession profession, int slot) = 0;
  virtual int DeleteRole(int slot) = 0;  // 0 when it is gone
  virtual void ExitSelectRole() = 0;
  virtual void OnGoToPlaying(int slot) = 0;
  virtual void OnLogout() = 0;

  virtual FontConfig& CreateFontConfig(std::string_view name, std::string_view fontMovie,
                                       std::string_view loadingFont, int language, int size) = 0;
  virtual void LoadExcelDataTables() = 0;

  // The city: where the player left it, written over both arguments, and the panels of its main screen
  virtual void GetLocalPlayerPosAndDir(Vector3& position, Vector3& direction) = 0;
  virtual void OpenChildOfSafeMainUI(int panel, std::optional<int> page) = 0;

  // The endless tower
  virtual int GetEndlessTowerCurrentLayer() = 0;
  virtual void EnterEndlessTowerNextLayer() = 0;    // answered by OnEnterNewLayerCallBack
  virtual void OnResetPlayTime(float seconds) = 0;  // what is left for the layer
};
