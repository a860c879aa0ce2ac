// Strikes that several monster families have, for the `strike` of a skill's record, and hooks that go with
// them.
#pragma once
#include <string_view>

#include "framework/monster/Skills.h"

struct Particle {
  std::string_view path;
  float seconds = 1;
};

// Locks the spot where the target stands, warns there, and strikes the spot, wherever the target is by then.
struct MarkedStrike {
  enum Lock { AtStart, AtFirstFrame };  // when the skill is chosen, or one frame later
  using Hit = void (*)(const DamageAction& hit, AiCharacter& owner, Vector3 facing, Vector3 spot, int skill,
                       int number);

  Lock lock = AtStart;
  Particle mark;    // at a hit's m_FocusTime
  Particle effect;  // at its m_eEffectTime
  Hit hit;

  Routine operator()(AiCharacter& owner, const ActionsInfo& info, int skill) const;
};

// A MarkedStrike::Hit: everyone in the hit's sector around the spot, with the common hit's reactions.
void HitSpot(const DamageAction& hit, AiCharacter& owner, Vector3 facing, Vector3 spot, int skill,
             int number);

// Deals the record's first hit again and again, evenly spaced, each time as hit 1.
struct RepeatedHits {
  float m_fDamageTime;      // of the first
  float m_fSkillTotalTime;  // from the first to the last
  int m_nRepeatCount;       // at least 2

  Routine operator()(AiCharacter& owner, const ActionsInfo& info, int skill) const;
};

// Hooks
void GiveCameraBack(AiCharacter& owner);
void StopMoveToTarget(AiCharacter& owner);
void CannotBeBroken(AiCharacter& owner);  // on entry; the client breaks the skill off no more
void CanBeBroken(AiCharacter& owner);     // on exit
