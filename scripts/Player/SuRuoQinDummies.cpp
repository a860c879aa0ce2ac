/*
 * Times the blows of what SuRuoQin's skills leave in the scene. A Fire method of a striking dummy
 * hands a list of seconds to Strikes, a coroutine that calls the class's own Strike with the
 * number of the blow and then removes the dummy. Strike looks for targets afresh and deals damage
 * through the caster. The hook has no blows: it plays an animation and removes itself.
 */
#include "scripts/Player/SuRuoQinDummies.h"

#include <fmt/format.h>

#include "client/Client.h"
#include "framework/Registry.h"
#include "framework/player/SkillAttacking.h"

// Times count from the start of the coroutine and have to rise. If a slow frame passes two of
// them, the wait for the next frame still keeps the blows apart. Without a caster the blow is
// dropped but the number moves on, so later blows keep their own index.
Routine StrikingDummy::Strikes(std::vector<float> times, float lingers) {
  Clock clock;
  for (int number = 0; number < static_cast<int>(times.size()); ++number) {
    if (number > 0) co_await NextFrame();
    co_await clock.Until(times[number]);
    if (Character* caster = self.GetCaster()) Strike(*caster, number);
  }
  co_await KillSelf(lingers);
}

void Dumy_SRQ_PaoTai::FirePaoTaiSkill() {
  constexpr int shots = 60;
  std::vector<float> times = {0.3f};
  // Shots 0 to 60 make 61 times about 0.098 seconds apart, from 1.67 to 7.57. The landing at 0.3
  // stands before them, so shot 0 reaches Strike as number 1.
  for (int shot = 0; shot <= shots; ++shot) times.push_back(1.67f + 5.9f * static_cast<float>(shot) / shots);
  self.Run(Strikes(times, 0.5f));
}

void Dumy_SRQ_PaoTai::Strike(Character& caster, int number) {
  const bool lands = number == 0;
  for (Character* target :
       lands ? caster.FindAttackableEntitiesByCircle(350, self.GetPosition()) : InLineOfFire(caster)) {
    DoKnockDown(*target, KnockDown_Blowup_Low);
    caster.DelayAttackTargetWithSkillIndex(gSkillID::DianGun, 0, *target);
  }
}

Characters Dumy_SRQ_PaoTai::InLineOfFire(Character& caster) {
  const auto* graph = self.GetComponent<BehaviourGraph>();
  if (!graph) {
    client.log.Error(fmt::format("{} has no BehaviourGraph to aim with", self.GetKey()));
    return {};
  }
  const Vector3 from = self.GetPosition();
  Vector3 barrel = (graph->GetBonePosition("Bone021") + graph->GetBonePosition("Bone019")) / 2.f;
  // Lowers the aim to the dummy's own height, so that the strip lies level however high the barrel
  // is.
  barrel.z = from.z;
  return caster.FindEntitiesByRect(from, from + DirectionTo(from, barrel) * 500.f, 80);
}

void Dumy_SRQ_ReQingGuanZhao::FireReQingGuanZhaoSkill() {
  Play(70);
  self.Run(Strikes({0.333f, 0.466f, 0.599f, 0.732f, 0.865f, 0.998f, 1.131f, 1.264f, 1.397f, 1.8f}, 2));
}

void Dumy_SRQ_ReQingGuanZhao::Strike(Character& caster, int number) {
  const Vector3 centre = self.GetPosition();
  for (Character* target : caster.FindAttackableEntitiesByCircle(500, centre)) {
    const float distance = glm::distance(target->GetPosition(), centre);
    // A target exactly at the centre gives no direction to pull in, so it takes damage without
    // moving. Others cover 0.3 of their distance: 150 from 500 away, 30 from 100.
    if (distance > 0)
      DoKnockBack(*target, DirectionTo(target->GetPosition(), centre), 0.1f, 0.3f * distance, KnockBack_Left);
    caster.DelayAttackTargetWithSkillIndex(gSkillID::ReQingGuanZhao, number, *target);
  }
}

void Dumy_SRQ_DianGun::FireDianGunSkill() {
  Play(70);
  self.Run(Strikes({2.5f, 3.6f, 4.2f, 4.8f, 5.4f, 6, 6.2f, 6.8f, 7.4f, 8}));
}

void Dumy_SRQ_DianGun::Strike(Character& caster, int number) {
  const Vector3 centre = self.GetPosition() + self.GetDirection() * 300.f;
  for (Character* target : caster.FindAttackableEntitiesByCircle(300, centre)) {
    DoKnockDown(*target, KnockDown_Blowup_Low);
    caster.DelayAttackTargetWithSkillIndex(gSkillID::DianGun, number, *target);
  }
}

void Dumy_SRQ_PaoHuoZhiYuan::Fire_PaoHuoZhiYuan() {
  Play(gSkillID::PaoHuoZhiYuan);
  self.Run(Strikes({0.1f, 0.8f, 1.5f, 2.2f, 2.9f}));
}

void Dumy_SRQ_PaoHuoZhiYuan::Strike(Character& caster, int number) {
  // The first blow fixes the line, and the later ones follow it even if the caster turns or walks
  // off: number 2 covers 400 to 600 ahead of the start, number 4 ends at 1000.
  if (number == 0) {
    m_start = caster.GetPosition();
    m_facing = caster.GetDirection();
  }
  const Vector3 step = m_facing * 200.f;
  const Vector3 from = m_start + step * static_cast<float>(number);
  SkillDefine::DelayCircleAttackTarget_Rand(
      caster.FindEntitiesByRect(from, from + step, 300), caster, gSkillID::PaoHuoZhiYuan, number,
      {.m_fKnockBackTime = 0.1f, .m_fKnockBackDist = 200, .m_nKnockBackType = KnockBack_UpLow});
}

void Dumy_SRQ_XingSuo::Fire_XingSuo_Second(float seconds) {
  Play(68);
  self.Run(KillSelf(seconds));
}

static const MixedScripts dummies = {
    {"Scripts/Player/Dumy_SRQ_PaoTai", Alone<Dumy_SRQ_PaoTai>{}},
    {"Scripts/Player/Dumy_SRQ_ReQingGuanZhao", Alone<Dumy_SRQ_ReQingGuanZhao>{}},
    {"Scripts/Player/Dumy_SRQ_DianGun", Alone<Dumy_SRQ_DianGun>{}},
    {"Scripts/Player/Dumy_SRQ_PaoHuoZhiYuan", Alone<Dumy_SRQ_PaoHuoZhiYuan>{}},
    {"Scripts/Player/Dumy_SRQ_FaZhang", Alone<Dumy_SRQ_FaZhang>{}},
    {"Scripts/Player/Dumy_SRQ_XingSuo", Alone<Dumy_SRQ_XingSuo>{}},
    {"Scripts/Player/Dumy_DiTuPao", Alone<Dumy_DiTuPao>{}},
    {"Scripts/Player/Dumy_DaLiSheng", Alone<TimedDummy>{}},
};
