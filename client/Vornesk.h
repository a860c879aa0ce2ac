// The client's constants, and what it answers without an entity at hand.
#pragma once
#include <vector>

class AiCharacter;
class Character;
class PlayerCamera;
class PlayerCharacter;
class RPG_PlayerControllerComponent;
class SceneEntity;
using Characters = std::vector<Character*>;

class Vornesk {
 public:
  enum ControllerState {
    kIdling,
    kMoving,
    kMeleeAttacking,
    kSkillAttacking,
    kDashing,
    kKnockBacking,
    kKnockDown,
    kPushBack,
    kPauseMe,
    kShowTime,
    kBehaviorTree,
    kNotBeingControlled,
    kPoSuiZhan,
    kJuQiZhan,
    kHuiXinYiYue,
    kMiaoMiaoXuanFeng,
    kAutoPathForDalo,
  };
  enum Profession { Profession_TieDan, Profession_XuanYuanHuang, Profession_SuRuoQin, Profession_TianZui };
  enum Department { Department_First, Department_Second };
  enum SkillButton {
    SKILL_BUTTON_TYPE_A,
    SKILL_BUTTON_TYPE_B,
    SKILL_BUTTON_TYPE_C,
    SKILL_BUTTON_TYPE_D,
    SKILL_BUTTON_TYPE_WEAPON_SKILL_A
  };
  enum BeAttackEffect { ENUM_MYEFFECT_BEATTACK_COMMON };
  enum TemporaryState { ENUM_CANNOT_BE_BREAK, ENUM_CANNOT_BE_HIRM };
  enum DialogueEvent { ENUM_DIALOGUE_EVENT_UICLOASE = 4 };
  enum VirtualInputMap {
    ETypeVirtualInputMap_DaloCamera,
    ETypeVirtualInputMap_ModeUI,
    ETypeVirtualInputMap_101SceneDalo
  };
  enum InputProcess { InputProcess_Module_CG };
  enum GameModule {
    GameModule_Logo,
    GameModule_Login,
    GameModule_CreateCharacter,
    GameModule_PlayingCity,
    GameModule_PlayingFight,
  };
  enum CameraTrackEffect {
    CAdventureCamera_normal,
    CAdventureCamera_movie_skeleton,
    CAdventureCamera_moive_skeleton_pos,
    CAdventureCamera_moive_skeleton_pos_vertical,
    CAdventureCamera_movie_skeleton_NoFadeOut,
    CAdventureCamera_movie_skeleton_FadeOut,
    CAdventureCamera_fly,
  };

  enum CameraEventType {
    kEventCameraStart,
    kEventCameraEnd,
    kEventCameraBonePosStart,
    kEventCameraBonePosEnd,
    kEventCameraBonePosVerticalStart,
    kEventCameraBonePosVerticalEnd,
  };

  virtual ~Vornesk() = default;
  virtual PlayerCharacter* GetLocalPlayer() = 0;  // null while there is none
  virtual PlayerCamera& GetPlayerCamera() = 0;
  virtual bool GetShowingCGFlag() = 0;  // the logo or a film is up
  virtual void SetShowingCGFlag(bool showing) = 0;
  virtual bool GetShowLoadingMapFlag() = 0;  // the next loading screen shows its picture
  virtual void FaceToTargetSmooth(RPG_PlayerControllerComponent& controller, float angle) = 0;
  // The enemies that one frame of the JuQiZhan sweep catches
  virtual Characters StepJuQiZhanAttack(RPG_PlayerControllerComponent& controller, float length,
                                        float width) = 0;
  virtual void OnTickPressMove(
      RPG_PlayerControllerComponent& controller) = 0;  // the move input steers the skill

  // Null when the entity is not of that kind.
  static Character* CastToCharacter(SceneEntity* entity);
  static AiCharacter* CastToAiCharacter(SceneEntity* entity);
  static PlayerCharacter* CastToPlayer(SceneEntity* entity);
};
