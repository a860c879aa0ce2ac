// What the client asks and tells scripts that belong to the game or to a scene as a whole. Each runs on an
// entity that stands in no scene, and hears when one is loaded and unloaded like the scripts in it. The
// script of a single scene, as "Scripts/LoginSceneDlg" or "Scripts/Scenes/3_PT_JuJiDi", goes with its scene.
// Several may know the same question; the client decides whom it asks.
#pragma once
#include <array>
#include <optional>
#include <string>
#include <utility>

#include "client/Script.h"
#include "client/UiMovie.h"

class GlobalScript : public Script {
 public:
  using Script::Script;

  // The start
  virtual int GetResourceVersion() { return 0; }
  virtual void OnInitLanguageConfig(int /*language*/) {}  // from 1
  virtual std::string_view GetMsgLoadingConfg() { return ""; }
  virtual std::pair<std::string_view, int> GetDefaultEnterSceneNameAndID() { return {}; }
  virtual bool IsRealTimeReConnect() { return false; }
  virtual bool IsOpenCheatSystem() { return false; }
  virtual int GetSelectCharPos() { return 0; }
  virtual int GetLimitMaxFPS() { return 0; }
  virtual std::array<int, 2> GetOneKeyBtnToChangeEquipConfig() { return {}; }

  // The login
  virtual std::array<int, 2> GetUserAndPossword() { return {}; }  // numbers leave the form empty
  virtual std::string GetGameUpdateURL() { return ""; }
  virtual int GetRolePos() { return 0; }
  // The four parts of an address, the port, and 1.
  virtual std::array<int, 6> GetIpAndPort() { return {}; }
  virtual std::array<int, 6> GetIpAndPortInternet() { return {}; }

  // Scenes
  virtual Vornesk::GameModule OnGetGameModule(std::string_view /*scene*/) {
    return Vornesk::GameModule_PlayingFight;
  }
  virtual std::string_view GetPreLoadPrefabsBySceneId(int /*scene*/) { return ""; }  // separated by commas
  virtual std::array<int, 2> GetSkillGuideSceneId() { return {}; }
  virtual int GetFightScenePassTime() { return 0; }
  virtual int FuBenevaluate(float /*seconds*/) { return 0; }  // the grade of a cleared dungeon; 1 is the best
  virtual void OnEnterNewLayerCallBack(int /*layer*/) {}      // of the endless tower
  virtual void OnChangeNewCityModule(int /*module*/) {}
  // Places a player who comes back to the city. False: the player stays where the client put it.
  virtual bool UpdateLocalPlayerPosAndDir(PlayerCharacter&, int /*mode*/, int /*lastScene*/) { return false; }

  // Loading screens
  virtual bool CanShowLoadingMap() { return false; }
  virtual int GetCurShowLoadingMapText(int /*kind*/) { return -1; }  // a text id; -1 for none
  virtual int GetCurShowLoadingForPro() { return -1; }
  virtual int GetCurShowLoadingTextForCityID() { return -1; }
  virtual int GetCurLoadingMapNum() { return 0; }
  // One of the screen's pictures, as JSON.
  virtual std::string GetCurShowLoadingMapName(int /*picture*/, int /*count*/) { return "{}"; }
  // Whether a single picture fills the screen, and which.
  virtual std::pair<bool, std::string_view> GerIsNeedFullScreen(int /*kind*/) { return {}; }
  virtual std::array<float, 3> GetCurLoadingMapInfo() { return {}; }

  // Touch
  virtual std::array<int, 4> GetCurAreaForMultitouch() { return {}; }
  virtual std::array<float, 2> GetThumbRelativePos() { return {}; }  // of the screen
  virtual float GetThumbInchSize() { return 0; }
  virtual bool GetThumbDefaultVisible() { return false; }

  // Players
  virtual void OnInitNormalEffectInfo() {}
  virtual std::string_view CPP_GetBrokenArmourEffectFile() { return ""; }
  // The model of a high-level piece of equipment; -1 for none.
  virtual int GetHighLevelEquipModel(int /*profession*/, int /*equipment*/) { return -1; }
  // The prefab of a player character; empty when there is none.
  virtual std::string GetProfessionPrefabPath(Vornesk::Profession, Vornesk::Department) { return ""; }
  // A player's property as scripts scale it; none when they leave it alone.
  virtual std::optional<float> GetPlayerProperty(int /*kind*/, float /*a*/, float /*b*/) { return {}; }

  // A level that is being played
  virtual bool OnExit_PlayDialogue(int /*dialogue*/) { return false; }  // true: a dialogue ends the dungeon
  virtual std::pair<bool, std::string_view> GetPlayCGName(std::string_view /*scene*/) { return {}; }
  virtual void OnReceiveSceneCGEvent(int /*value*/) {}  // the scene's film is over
  virtual void OnClickTick() {}
  virtual bool CanOpenNewGuidelineSystem(int /*scene*/) { return false; }
  virtual Vornesk::Profession GetCurProOfPlayer() { return Vornesk::Profession_TieDan; }

  // The end of each frame of a scene, after everything in it has moved
  virtual void OnUpdateSceneEnd() {}

  // The player's immortals, shown as models in the city
  virtual void ChangeImmortalID(int /*shown*/, int /*hidden*/) {}
  virtual void Immortal_Show(int /*immortal*/, int /*view*/) {}
  virtual void Immortal_Hide(int /*immortal*/) {}
  virtual void Immortal_Compose(int /*immortal*/) {}  // a new one appears
  virtual void Immortal_ComposeFinish(int /*immortal*/) {}
  virtual std::string_view GetImmortalObjectkey(int /*immortal*/) { return ""; }  // empty: it has no model

  // Missions
  virtual void InitMainMission(int /*value*/) {}
  virtual void ShowCanAcceptMission(int /*mission*/) {}
  virtual void SetAccetpMission(const std::string& /*text*/, const std::string& /*caption*/) {}
  virtual void ShowMission(const std::string& /*text*/) {}
  virtual void SetComplateMission(const std::string& /*text*/) {}
  virtual void OnMissionDone(int /*mission*/) {}
  virtual void SetMissionBtnState(int /*state*/) {}
  virtual void SetHide() {}
  virtual void ShowOnHide() {}

  // A guide locks the screen but for one element of the user interface after the other
  virtual void BeginLockGuide(int /*guide*/) {}
  virtual void SetUiSizeData(int /*element*/, float /*x*/, float /*y*/, float /*width*/, float /*height*/) {}
  virtual void ClearUISizeData(int /*element*/) {}
  virtual bool OnUIEvent(int /*event*/) { return false; }  // true once it has finished the guide
  virtual void OnTick(float /*dt*/) {}
  virtual void LockTotalScreen() {}
  virtual void UnLockScreen() {}
  virtual void Stop() {}

  // The guideline of new players
  virtual void OnInitAllSteps() {}
  virtual void OnStepEnter(int /*step*/) {}
  virtual void OnStepTick(int /*step*/, float /*dt*/) {}
  virtual void OnStepLeave(int /*step*/) {}
  virtual void ShowBtnABC(char /*button*/, bool /*visible*/) {}
  virtual void EnableBtnABC(char /*button*/, bool /*enabled*/) {}
  virtual void ShowBackGround(bool /*visible*/) {}
  virtual void UpdateLatout(const UiArgument& /*layout*/) {}

  // The buttons that the client presses when it plays for the player: one letter each
  virtual std::string getNormalAiSkillArray(Vornesk::Profession, int /*variant*/) { return ""; }
  virtual std::string getPVPAiSkillArray(Vornesk::Profession, int /*variant*/) { return ""; }

  // The window that shows the state of the connection
  virtual void OnInitNetConnect() {}
  virtual void OnUnNetConnect() {}
  virtual void OpenNetUI(bool /*loading*/) {}  // false: offers to connect again
  virtual void SetNetConnetVisble(bool /*visible*/) {}

  // The window for errors
  virtual void OnLoadMsgBox() {}
  virtual void OnUnLoadMsgBox() {}
  virtual void SetMsgBoxVisble(bool /*visible*/) {}
  virtual void SetErrorInfo(std::string_view /*text*/) {}  // screens bring their own texts with "ErrorMsg"
  virtual void CloseErrorWin() {}

  // The window for questions
  virtual void OnLoadPormpMsgBox() {}
  virtual void OnUnLoadPormpMsgBox() {}
  virtual void SetPrompMsgBoxVisble(bool /*visible*/) {}

  // The logo and the game's film
  virtual void BeCalled_OnAfterSceneLoaded() {}
  virtual void BeCalled_OnAfterSceneUnloaded() {}
  virtual void BeCalled_LoadGameCG() {}
  virtual void HideCG() {}
  virtual void BeCalled_UnLoadGameCG() {}
  virtual void BeCalled_LoadSceneCG(std::string_view /*movie*/) {}  // a film that belongs to a scene
  virtual void HideSceneCG() {}
  virtual void BeCalled_UnLoadSceneCG() {}

  // The login scene
  virtual void OnScriptAfterSceneLoaded() {}  // the scene's movie is loaded too
  virtual void OnUpdateSceneBegin() {}        // every frame, before anything in the scene moves
  virtual void ShowMainLogin() {}
  virtual void SetUsernameAndPassword(const Secret& /*userName*/, const Secret& /*password*/) {}
  virtual void InitDropdownMenu(const std::vector<std::string>& /*servers*/) {}
  virtual void BindMainCamera(std::string_view /*entity*/) {}
  virtual void OnSelCharAfterSceneLoaded() {}  // the player is logged in and picks a hero
  virtual float GetPerformTailTime() { return 0; }
  virtual void StartPerformTail() {}  // the heroes' last performance before the game begins

  // The player's roles, in the slots 0 to 2. Name and level are the movie's business.
  virtual void OnInitRoleList() {}  // there are none yet
  virtual void OnListRoleOk(int /*slot*/, const UiArgument& /*name*/, Vornesk::Profession,
                            const UiArgument& /*level*/) {}
  virtual void SetSelectRole(int /*slot*/) {}
  virtual void SetToSelect() {}  // the role that was made last
  virtual void SetInfoToPanel(const UiArgument&, const UiArgument&) {}
  virtual std::optional<int> GetRoleWorkID(Vornesk::Profession) { return {}; }
  virtual void HideCreateCharUI() {}
};
