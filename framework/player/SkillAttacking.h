// The state in which a player fires every skill: it looks the number up, tells the client of the skill's
// start and end, and hands the frames to the skill.
#pragma once
#include <map>
#include <memory>
#include <optional>

#include "framework/Hits.h"
#include "framework/player/Player.h"

class stateSkillAttacking : public FSMState {
 public:
  explicit stateSkillAttacking(Player& owner) : m_owner(owner) {}
  void Register(int skill, std::shared_ptr<PlayerSkill> style) { m_skills[skill] = std::move(style); }

  void OnEnter() override;
  void OnPreTick(float dt) override;
  Routine OnTick() override;
  void OnExit() override;

  std::optional<int> m_nToFireSkillID;  // chosen by the client, taken on entry

 private:
  Routine Run(std::shared_ptr<PlayerSkill> skill);

  Player& m_owner;
  std::map<int, std::shared_ptr<PlayerSkill>> m_skills;
  std::shared_ptr<PlayerSkill> m_curSkillInterState;
  int m_nCurSkillID = 0;  // while a skill runs
};

// Hits that arrive later than the skill deals them, and whatever has become of the skill by then.
struct SkillDefine {
  static constexpr float m_fBulletSpeed = 1166.6666f;

  struct Reaction {  // the first that is set applies
    std::optional<float> radialPush = {};
    float m_fKnockBackTime = 0;
    std::optional<float> m_fKnockBackDist = {};
    std::optional<gKnockBackActionType> m_nKnockBackType = {};
    std::optional<gKnockDownActionType> m_nKnockDownType = {};
  };

  // A shot: each target is hit when the bullet has reached it, and pushed along the shooter's facing.
  static void DelayAttackTarget(const Characters& targets, Character& attacker, int skill, int hitIndex,
                                float knockBackDistance, gKnockBackActionType kind, int attackDirection = 0);
  static void DelayCircleAttackTarget_Rand(const Characters& targets, Character& attacker, int skill,
                                           int hitIndex, Reaction reaction);  // each 0 to 0.4 s later
  static void DelayCircleAttackTarget(const Characters& targets, Character& attacker, int skill, int hitIndex,
                                      Reaction reaction);
};

// The display follows the player at this machine: what others fire shows nothing.
// The guide's notice of a fired skill and the seconds for which its chain stays open.
void OnFiredSkill(PlayerCharacter& player, int skill, float seconds);
// The progress of a firing.
void BeginFiringProgress(PlayerCharacter& player, int shots, int all);
