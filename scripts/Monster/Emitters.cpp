// Props that attack for a boss or a stage, each with a single skill: emitters of one projectile, a mine and a
// powder keg that blow up, a spinner that sweeps a beam around.
#include "client/Client.h"
#include "framework/monster/Monster.h"

namespace {

enum SkillIndex { PuGong };

MonsterSettings Prop(const SkillSteps& steps, float seconds,
                     std::vector<Leaf> leaves = {{"KillSelfByScript", KillSelfByScript}}) {
  return {.skills = {{PuGong, {.m_damageActions = steps, .m_fActionTime = seconds}}},
          .anger = Unshaken,
          .death = {0.1f},
          .leaves = std::move(leaves)};
}

class Keg : public Monster {
 public:
  using Monster::Monster;
  void OnBeHit(Character&) override { wasHit = true; }
  bool wasHit = false;
};
std::optional<NodeStatus> BombWarn(Monster& keg) {
  return static_cast<Keg&>(keg).wasHit ? NodeStatus::SUCCESS : NodeStatus::FAILURE;
}

// The beam goes from its middle towards the tip that turns.
void SweepBeam(SkillRun& run) {
  static const DamageAction hit = At(0).KnockBack(0.1f, 5, KnockBack_Center, AttackerToTarget_Dir);
  const Vector3 start = run.owner.GetPosition();
  Vector3 tip = run.owner.GetBehaviourGraph().GetBonePosition("Bip001");
  tip.z = start.z;
  if (tip == start) return;
  const Vector3 end = start + 300.f * glm::normalize(tip - start);
  HitTargets(run.owner.FindEntitiesByRect(start, end, 50), run.owner, hit, run.skill, 1);
}

class Spinner : public Monster {
 public:
  using Monster::Monster;
  void OnDie() override {
    Monster::OnDie();
    self.SetDeathDissolveDelay(0.05f * static_cast<float>(client.random.Whole(6, 15)));
  }
};

const MixedScripts props = {
    "Scripts/Monster/",
    {
        {"HuoLang", Prop(At(0.1f).Projectile(86), 10)},
        {"NiuShiZhaDan", Prop(At(0.1f).Projectile(85), 8)},
        {"JYFB/LouHuang-HunFeiPoSan", Prop(At(0.1f).Projectile(88).Scatter(1, 0, 0), 1)},
        {"SunWuKong-YinShenMonster", Prop(At(0.1f).Projectile(99), 10)},
        {"TieShanGongZhu-YinShenMonster", Prop(At(0.1f).Projectile(34).Scatter(1, -30, 30), 10)},
        {"LongSiHai_DiLei", Prop(At(0.1f).Circle(100).KnockDown(KnockDown_Blowup_High), 0.2f)},
        {"ZhaYaoTong",
         SettingsOf<Keg>{Prop(At(2).Circle(200).KnockBack(0.8f, 350, KnockBack_UpLow, AttackerToTarget_Dir),
                              4, {{"KillSelfByScript", KillSelfByScript}, {"BombWarn", BombWarn}})}},
        {"XuanZhuanMuLong",
         SettingsOf<Spinner>{Prop(Each(Every(0, 10.f / 29, 30), {Do(0, SweepBeam)}), 10.5f, {})}},
    }};

}  // namespace
