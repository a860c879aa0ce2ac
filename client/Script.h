// What the client calls: a script is an object on one entity, and every callback that it lacks is harmless.
// An error that leaves a callback is logged by the client, which goes on with the next one. A callback may
// bring in entities, attach scripts and change who listens, also to what the client is just walking through.
#pragma once
#include <optional>
#include <string_view>

#include "client/SceneEntity.h"

class Character;
struct ScreenArea;
class UiArguments;

// The answer of a behaviour-tree leaf. None is an answer too: the leaf was called for its effect.
enum class NodeStatus { FAILURE = 1, SUCCESS = 2, EXECUTING = 3 };

class PlayerCamera {
 public:
  float InitialPitch = 0;
  float CameraDistance = 0;
  float RelativeLookAtHeight = 0;
  std::optional<float> InitialYaw;

  SceneEntity* GetOwner() const { return m_owner.get(); }
  void SetOwner(SceneEntity* owner) { m_owner = owner; }  // whom it follows; nobody leaves the view alone

 private:
  Ref<SceneEntity> m_owner;
};

// What a spawner brings up in place of its own data.
struct SpawnInfo {
  int monster;  // its id
  bool reborn;
  std::string_view prefab;
};

class Script {
 public:
  explicit Script(SceneEntity& self) : self(self), client(self.client) {}
  Script(const Script&) = delete;
  Script& operator=(const Script&) = delete;
  virtual ~Script() = default;

  // Entities
  virtual void OnCreate() {}  // right after it was attached
  virtual void OnAfterSceneLoaded() {}
  virtual void OnBeforeSceneUnloaded() {}  // every service still answers, and no frame comes any more
  virtual void OnAfterSceneUnloaded() {}
  virtual void OnThink() {}    // every frame
  virtual void OnDestroy() {}  // the entity was removed; not when its scene is unloaded
  virtual void OnTrigger(SceneEntity& /*source*/, std::string_view /*target*/) {}  // a trigger fired at it
  virtual void OnAnimationEvent(std::string_view /*event*/, int /*value*/) {}

  // Trigger volumes. Gates and stories take whoever enters for the player: report only him to them.
  virtual void OnObjectEnter(SceneEntity& /*other*/) {}
  virtual void OnObjectLeave(SceneEntity& /*other*/) {}
  virtual void OnCharacterEnter(Character& /*character*/) {}
  virtual void OnAllBodyDead() {}  // the last body of the trigger's wave has died
  virtual std::optional<SpawnInfo> OnGetSpawnInfo() { return {}; }

  // Movies: a command by its name, from outside. What a script does not know, it ignores.
  virtual void OnExternalInterfaceCall(std::string_view /*movie*/, std::string_view /*command*/,
                                       const UiArguments&) {}

  // Stories
  virtual void OnDialogueEvent(int /*type*/, int /*dialogue*/, bool /*skipped*/) {}
  // The dungeon's goal is met. True: a closing story has begun, which will end the dungeon.
  virtual bool OnExit_PlayStory() { return false; }
  // The settings are new with each scene: where one turns the view, nobody turns it back.
  virtual void OnInitPlayerCamera(PlayerCamera&, Vornesk::Profession) {}
  virtual void OnRefreshPlayerCamera(PlayerCamera&) {}

  // A scene's main layer: what happens around its fights
  virtual void OnFightUIFinished() {}                                // the display of a fight is loaded
  virtual void OnUISizeDataToDalo(const ScreenArea& /*element*/) {}  // where an element is that was asked for
  virtual void OnUseSkill(int /*skill*/) {}                          // the player begins it
  virtual void OnSkillFinish(int /*skill*/) {}
  virtual void OnReFreshBtnSkillIndex(Vornesk::SkillButton, int /*skill*/) {}  // A or D fires another one now
  virtual void OnGuideClickScreenTime() {}  // the player taps a locked screen
  // A player has arrived, the local one too. Whoever does so while the scene loads is reported after that.
  virtual void OnPlayerCompleteEnter(PlayerCharacter&) {}
  virtual void OnPauseGame() {}
  virtual void OnContinueGame() {}
  virtual void OnFBEndType() {}                                      // the dungeon is over
  virtual void OnSpawnWorldBoss(int /*level*/, int /*bornTime*/) {}  // the boss is due

  // A boss challenge, on the trigger of its boss
  virtual void SetSpawnBossChallengeID(int /*challenge*/, int /*value*/) {}
  virtual void OnBossBirth() {}

  // Cameras
  virtual void OnEventCameraStart() {}  // the view goes to the entity: a boss's intro, an answer
  virtual void OnEventCameraEnd() {}    // follows each start, also when the player skips what is shown
  virtual void OnProcessEvent(int /*event*/) {}  // an animation event of the player's camera
  virtual void OnPathCameraAction(std::string_view /*action*/) {}  // of a path that it follows
  virtual void Init() {}                                           // the view goes to the city's path camera
  virtual void OnEndPathCamera() {}

  // The city
  virtual void UnLockBlackChapterTitle() {}              // the black screen with a chapter's title is over
  virtual void LoadUISafeMainFinsh() {}                  // the main screen of the city is loaded
  virtual void OnDaloStoryScriptGuide(int /*guide*/) {}  // a guide that is a story begins
  virtual void RandomAutoPathForTaskEndPoint(Vector3& /*goal*/) {}   // may move where a walk will end
  virtual void TeleportTempFriend(PlayerCharacter& /*friendly*/) {}  // a friend is to be looked at
  virtual void PlayBaoXiangAnimationEvent() {}                       // the view of the chest opens
  virtual void ResetBaoXiangAnimationEvent() {}

  // Props
  virtual std::optional<int> OnAiSPSpawn() { return {}; }  // a special monster was spawned
  virtual void OnPlayIdle() {}                             // a chest to be picked up
  virtual float OnPlayDown() { return 0; }                 // how long it takes
  virtual float OnPlayOpen() { return 0; }

  // Characters
  virtual void OnInitProperties() {}  // once, when the character and its controller exist
  virtual void PostInitProperties() {}
  virtual void OnFSMStateChange(Vornesk::ControllerState) {}
  virtual void OnFSMStateLogic(int /*argument*/) {}
  virtual void OnBeHit(Character& /*attacker*/) {}
  virtual void OnDie() {}
  virtual void NofityCurHpPercent(float /*fraction*/) {}  // after damage; 1 is unhurt
  virtual void OnArmourBroken() {}
  virtual void OnArmourRenew() {}

  // Monsters: the skill nodes and leaves of their behaviour trees, and what other monsters do to them
  virtual void OnSkillActionEnter(int /*skill*/) {}
  virtual bool OnSkillActionTick(float /*dt*/) { return true; }  // true once the skill is over
  virtual void OnSkillActionLogic(int /*argument*/) {}
  virtual void OnSkillActionExit() {}  // it is over or broken off
  virtual std::optional<NodeStatus> OnLeaf(std::string_view /*name*/) { return NodeStatus::FAILURE; }
  virtual void DealPauseMe(float /*seconds*/) {}

  // The skills of a monster without a behaviour tree, for the client to watch over; they are counted from 1
  virtual int CPP_GetSkillsCount() { return 0; }
  virtual int CPP_GetSkillInfo_ID(int /*entry*/) { return -1; }
  virtual float CPP_GetSkillInfo_CD(int /*entry*/) { return -1; }  // seconds until it is ready again

  // A monster's magic shield: how far it keeps away, how long the shield lasts, what it absorbs, how it looks
  virtual float CPP_GetFleeRange() { return 0; }
  virtual float CPP_GetStateExistTim() { return 0; }
  virtual float CPP_GetWithstandDamage() { return 0; }
  virtual std::string_view CPP_GetEffectFile() { return {}; }

  // Players
  virtual void OnSetCurSkillID(int /*skill*/) {}  // before the state kSkillAttacking; of some monsters too
  virtual void FirePromptSkill(int /*immortal*/) {}
  virtual void OnTargetArmourBroken() {}
  virtual void PlaySoundForAttack(int /*sound*/) {}
  virtual float GetPoSuiZhanAttackTime() { return 0; }
  virtual float GetHuiXinYiYueAttackTime() { return 0; }

 protected:
  SceneEntity& self;
  Client& client;
};
