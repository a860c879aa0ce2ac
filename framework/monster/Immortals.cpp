/*
 * Lets a summoned monster strike on its summoner's behalf. Hit, for the plain style, and
 * ImmortalMarkedStrike both end in DoImmortalSkillAttack, which picks the targets by the shape
 * that the hit's record sets. They differ in the centre they pass: Hit works it out at the moment
 * of the strike, while the marked strike fixes it earlier, when it shows the mark.
 */
#include "framework/monster/Immortals.h"

#include <algorithm>

#include "client/SkillElement.h"

static Character* SummonerOf(AiCharacter& immortal) {
  auto* element = dynamic_cast<SkillElement*>(&immortal);
  return element ? element->GetCaster() : nullptr;
}

static Vector3 Ahead(const AiCharacter& immortal, Vector3 from, float distance) {
  const Vector3 facing = immortal.GetDirection();
  return from + Vector3(facing.x, facing.y, 0) * distance;
}

static void DoImmortalSkillAttack(AiCharacter& immortal, const DamageAction& hit, int skill, int number,
                                  Vector3 centre) {
  constexpr int entries = 10;  // that the client's data have for a skill; later hits use the last one
  // Comes before the summoner is looked up, so a shot goes out even when there is none.
  if (hit.m_nProjectileID) return DoCommonUseSkillRangeAttack(hit, immortal, skill, number);
  Character* summoner = SummonerOf(immortal);
  if (!summoner) return;
  Characters targets;
  // Range with angle has to be tested first, or the circle's branch would take such a hit too. A
  // hit with no complete shape leaves the list empty.
  if (hit.m_fCheckRange && hit.m_fCheckAngle) {
    targets = summoner->FindAttackableEntities(*hit.m_fCheckRange, *hit.m_fCheckAngle);
  } else if (hit.m_fCheckRange) {
    targets = summoner->FindAttackableEntitiesByCircle(*hit.m_fCheckRange, centre);
  } else if (hit.m_fRectLength && hit.m_fRectWidth) {
    targets = summoner->FindEntitiesByRect(centre, Ahead(immortal, centre, *hit.m_fRectLength),
                                           *hit.m_fRectWidth / 2);
  }
  HitTargets(targets, immortal, hit, skill, std::min(number, entries), *summoner);
}

void ImmortalUseSkillAttackStyle::OnEnter(AiCharacter& immortal) const {
  if (CharacterController* controller = immortal.GetController())
    controller->EnableUpdateMotionDeltaFromHBT(true);
  if (m_actionsInfo.OnEnter) m_actionsInfo.OnEnter(immortal);
}

void ImmortalUseSkillAttackStyle::OnExit(AiCharacter& immortal) const {
  if (m_actionsInfo.OnExit) m_actionsInfo.OnExit(immortal);
}

void ImmortalUseSkillAttackStyle::Hit(AiCharacter& immortal, const DamageAction& hit, int skill,
                                      int number) const {
  RPG_AiControllerComponent* controller = immortal.GetController();
  if (controller && m_actionsInfo.m_fTurnToTarget) {
    controller->AcquireTarget();
    controller->FaceToTargetSmooth();
  }
  DoImmortalSkillAttack(immortal, hit, skill, number,
                        Ahead(immortal, immortal.GetPosition(), hit.m_fFrontDis));
}

Routine ImmortalMarkedStrike::operator()(AiCharacter& immortal, const ActionsInfo& info, int skill) const {
  const auto show = [&](const Particle& particle, Vector3 spot) {
    Character* summoner = SummonerOf(immortal);
    CharacterController* controller = summoner ? summoner->GetController() : nullptr;
    if (controller) controller->PerfromEffectOnTarget(spot, particle.path, particle.seconds);
  };
  Clock clock;
  int number = 0;
  for (const DamageAction& hit : info.m_damageActions) {
    // One clock serves the whole list, so times count from the start of the routine: a hit with
    // 0.5 and 1.2 is marked at 0.5 s and strikes 0.7 s later. The next hit isn't marked before
    // this one has struck, whatever its m_FocusTime.
    co_await clock.Until(hit.m_FocusTime.value_or(0));
    CharacterController* controller = immortal.GetController();
    const Character* target = controller ? controller->GetTarget() : nullptr;
    const Vector3 spot = target ? target->GetPosition() : Ahead(immortal, immortal.GetPosition(), 400);
    show(mark, spot);
    co_await clock.Until(hit.m_fDamageTime);
    // A shot isn't given the spot, so no effect is shown there.
    if (!hit.m_nProjectileID) show(effect, spot);
    DoImmortalSkillAttack(immortal, hit, skill, ++number, spot);
  }
}
