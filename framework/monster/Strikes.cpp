/*
 * Supplies routines that a record can use as its strike in place of the usual steps, along with
 * small hooks for records. One kind fixes a single spot, marks it and strikes there; the other
 * repeats the record's first hit evenly over a span of time. Both only do the striking: the style
 * that awaits them goes on to the break time and the end of the skill.
 */
#include "framework/monster/Strikes.h"

#include <algorithm>

#include "client/Character.h"
#include "client/Client.h"

namespace {

struct Spot {
  Vector3 position;
  Vector3 facing;
};

std::optional<Spot> SpotOfTarget(AiCharacter& owner) {
  const Character* target = owner.GetController()->GetTarget();
  if (!target) return {};
  return Spot{target->GetPosition(), target->GetDirection()};
}

void Play(AiCharacter& owner, const Particle& particle, Vector3 position) {
  owner.GetController()->PerfromEffectOnTarget(position, particle.path, particle.seconds);
}

// The strike and the record are taken by reference and must outlive the routine. The spot is a
// copy, so all hits land there even if the target walks away. The three waits run in order: a mark
// time later than the effect time would hold the effect back.
Routine Strike(const MarkedStrike& strike, AiCharacter& owner, const ActionsInfo& info, int skill,
               std::optional<Spot> spot) {
  Clock clock;
  if (strike.lock == MarkedStrike::AtFirstFrame) spot = SpotOfTarget(owner);
  if (!spot) co_return;  // without a target the skill runs on to its end without hits
  int number = 0;
  for (const DamageAction& hit : info.m_damageActions) {
    if (hit.m_FocusTime) {
      co_await clock.Until(*hit.m_FocusTime);
      Play(owner, strike.mark, spot->position);
    }
    if (hit.m_eEffectTime) {
      co_await clock.Until(*hit.m_eEffectTime);
      Play(owner, strike.effect, spot->position);
    }
    co_await clock.Until(hit.m_fDamageTime);
    strike.hit(hit, owner, spot->facing, spot->position, skill, ++number);
  }
}

}  // namespace

Routine MarkedStrike::operator()(AiCharacter& owner, const ActionsInfo& info, int skill) const {
  return Strike(*this, owner, info, skill, SpotOfTarget(owner));
}

// Without an angle the hit goes all round; without a range it searches with 0.
void HitSpot(const DamageAction& hit, AiCharacter& owner, Vector3 facing, Vector3 spot, int skill,
             int number) {
  HitTargets(owner.FindAttackableEntities(hit.m_fCheckRange.value_or(0), hit.m_fCheckAngle.value_or(360),
                                          facing, spot),
             owner, hit, skill, number);
}

Routine RepeatedHits::operator()(AiCharacter& owner, const ActionsInfo& info, int skill) const {
  Clock clock;
  // The record needs at least one step; its own time is ignored in favour of this strike's.
  const DamageAction& hit = info.m_damageActions.front();
  // At least 2, since the gap is the total divided by count - 1. A start of 1, a total of 2 and 5
  // hits give 1, 1.5, 2, 2.5 and 3.
  const int count = std::max(m_nRepeatCount, 2);
  for (int k = 0; k < count; ++k) {
    co_await clock.Until(m_fDamageTime +
                         static_cast<float>(k) * m_fSkillTotalTime / static_cast<float>(count - 1));
    if (hit.DoAttack) {
      hit.DoAttack(hit, owner, skill, 1);
    } else {
      DoCommonUseSkillAttack(owner, hit, skill, 1);
    }
  }
}

void GiveCameraBack(AiCharacter& owner) {
  if (GamePlayingModule* module = owner.client.game.GetGamePlayingModule())
    module->ReplaceCameraAndUIToPlayer();
}

void StopMoveToTarget(AiCharacter& owner) { owner.GetController()->EnableMoveToTarget(false); }

// The style's exit doesn't know of a state set by this hook, so a record that uses it needs
// CanBeBroken as well, or Unbreakable among its own states.
void CannotBeBroken(AiCharacter& owner) {
  owner.SetTemporaryState_OwingToSkill(Vornesk::ENUM_CANNOT_BE_BREAK, true);
}

void CanBeBroken(AiCharacter& owner) {
  owner.SetTemporaryState_OwingToSkill(Vornesk::ENUM_CANNOT_BE_BREAK, false);
}
