// Skills of an immortal: an ally that a player has summoned and that the client drives like a monster. It
// hits in the name of its summoner, who is also the one that looks for targets.
#pragma once
#include "framework/monster/Skills.h"

// A hit with a projectile is a shot. Any other strikes around the immortal, or around the hit's point ahead
// of it; but a sector is the summoner's own, wherever the immortal stands. The skill's animation goes on
// moving the immortal when the skill is over.
struct ImmortalSkill {
  using Style = class ImmortalUseSkillAttackStyle;
  ActionsInfo record;
};

class ImmortalUseSkillAttackStyle : public CommonUseSkillAttackStyle {
 public:
  explicit ImmortalUseSkillAttackStyle(ImmortalSkill skill)
      : CommonUseSkillAttackStyle(std::move(skill.record)) {}
  void OnEnter(AiCharacter& immortal) const override;
  void OnExit(AiCharacter& immortal) const override;

 private:
  void Hit(AiCharacter& immortal, const DamageAction& hit, int skill, int number) const override;
};

// For the `strike` of an immortal's record: each hit marks the spot where the target stands, or one ahead
// when there is none, and strikes around it later.
struct ImmortalMarkedStrike {
  Particle mark;    // at a hit's m_FocusTime
  Particle effect;  // when it strikes

  Routine operator()(AiCharacter& immortal, const ActionsInfo& info, int skill) const;
};
