// The nine weapon skills: five strikes of a player who has grown, a lunge, a burst, and two that leave
// something with him for a while.
#include "scripts/WeaponSkill/WeaponSkills.h"

#include "client/Client.h"
#include "client/ScenePath.h"
#include "framework/EntityEffects.h"
#include "framework/SkillDummy.h"
#include "framework/player/Skills.h"

namespace {

enum : int {
  BroadSword = 2001,
  TianShanXiaFan = 2002,
  FanShang = 2003,
  ShanBi = 2004,
  XiXue = 2005,
  BaoJi = 2006,
  HuTiFaQiu = 2007,
  MoYuXueCha = 2008,
  KuangBaoZhiYi = 2009,
};

// Everyone around a player who grows that instant. When it catches someone, the animation has a second part.
bool GrowAndStrike(const DamageAction& hit, Character& owner, int skill, int number) {
  // The growth doesn't depend on a hit: a player with nobody near still takes 0.5 s to reach a
  // scale of 1.5 and keeps it for 10 s.
  ScaleTo(owner, 1.5f, 0.5f, 10);
  const Characters targets = TargetsOf(owner, hit);
  if (!targets.empty()) TriggerHATSkillAttack_Second(owner, skill);
  HitTargets(targets, owner, hit, skill, number);
  return !targets.empty();
}

PlayerActionsInfo GrowthStrike(int skill, float strikes, float breaks, float ends) {
  return {.m_damageActions = {At(strikes)
                                  .Cone(300, 360)
                                  .KnockBack(1, 3, KnockBack_Center, AttackerToTarget_Dir)
                                  .By(GrowAndStrike)
                                  .Stop(0.01f)},
          .m_fBreakTime = breaks,
          .m_fActionTime = ends,
          .hitStop = 0.15f,
          .firesWeaponSkill = true,
          .chain = {.weaponSkill = skill}};
}

// Throws back who stands ahead; only then a sweep all around follows, which throws the same way.
class Lunge : public innerStateJuFengZhanStyle {
 public:
  // No damage actions are given, because Hits deals the damage itself. The 1.8 s leave room for
  // the sweep at 0.8 s; a lunge that meets nobody is cut to 1 s.
  Lunge(Player& owner, int skill)
      : innerStateJuFengZhanStyle(owner, skill,
                                  {.m_fBreakTime = 0.4f,
                                   .m_fActionTime = 1.8f,
                                   .hitStop = 0.15f,
                                   .firesWeaponSkill = true,
                                   .chain = {.weaponSkill = skill}}) {}

  void OnEnter() override {
    innerStateJuFengZhanStyle::OnEnter();
    m_owner.Controller().UpdateSkillMotionScaleToTarget(400);
  }

 protected:
  Routine Hits() override {
    PlayerCharacter& self = m_owner.self;
    Clock clock;
    co_await clock.Until(0.25f);
    // Read once and used for both throws, so that a turn of the player in between doesn't change
    // their direction.
    const Vector3 facing = self.GetDirection();
    const Characters ahead = self.FindAttackableEntities(600, 90);
    if (ahead.empty()) {
      m_fActionTime = 1;
      co_return;
    }
    TriggerHATSkillAttack_Second(self, m_skill);
    self.client.log.Print("TriggerHATSkillAttack_Second1");
    Throw(ahead, facing, 0);
    co_await clock.Until(0.8f);
    // The search is made anew after the wait: characters found at 0.25 s may be gone, others may
    // have come near, and one who is still there can be struck a second time.
    Throw(self.FindAttackableEntities(500, 360), facing, 1);
  }

 private:
  void Throw(const Characters& targets, Vector3 facing, int hitIndex) {
    if (!targets.empty()) m_hitStop.Begin(0.01f);
    for (Character* target : targets) {
      DoKnockBack(*target, facing, 0.1f, 250, KnockBack_Center);
      m_owner.self.DelayAttackTargetWithSkillIndex(m_skill, hitIndex, *target);
    }
  }
};

// Around a point ahead of the player, wherever he turns meanwhile.
DamageAction BurstAhead(float pushes) {
  // MoYuXueCha uses it twice from 1.2 s on: one push of 5 and a series of 2. Sixteen steps of 0.2
  // s end at 4.4 s at the latest, before its m_fBreakTime of 4.7 s.
  return At(1.2f)
      .Cone(200, 360)
      .Ahead(300)
      .KnockBack(0.5f, pushes, KnockBack_UpLow)
      .DamageFirst()
      .By(DoCommonUseSkillAttack);
}

// Six orbs that circle a player and hurt whoever comes near him.
class Dumy_SuRuoQin_HuTiFaQiu : public SkillDummy {
 public:
  static constexpr DummySource Source{"HuTiFaQiu",
                                      "Prefabs/Profession/Dumy_SRQWeaponSkill_HuTiFaQiu.vprefab"};
  using SkillDummy::SkillDummy;

  // Has to be called after the spawn: until then OnThink leaves the orbs where they are and nobody
  // is hurt.
  void Fire(int skill) {
    m_fired = true;
    constexpr float starts[] = {0.17f, 0.33f, 0.5f, 0.67f, 0.83f, 0};  // of the orbs on their orbit
    // The six orbs are expected as children 0 to 5 and the path as child 6. Without the path the
    // orbs don't circle, but Guard still runs.
    auto* orbit = dynamic_cast<ScenePath*>(self.GetChild(6));
    for (int orb = 0; orbit && orb < 6; ++orb) {
      if (SceneEntity* entity = self.GetChild(orb))
        entity->AddComponent<PathFollower>("FollowPath").Follow(*orbit, 1.5f, starts[orb]);
    }
    self.Run(Guard(skill));
  }

  void OnThink() override {
    Character* caster = m_fired ? self.GetCaster() : nullptr;
    // Set anew each frame, since the dummy isn't attached to the caster; without a caster it stays
    // where it was.
    if (caster) self.SetPosition(caster->GetBehaviourGraph().GetBonePosition("Bip001 Spine1"));
  }

 private:
  Routine Guard(int skill) {
    Clock clock;
    for (int time = 1; time <= 40; ++time) {
      // Forty rounds from 0.5 s to 20 s. Each waits for a time since the start rather than for 0.5
      // s more, so late frames don't add up.
      co_await clock.Until(0.5f * static_cast<float>(time));
      Character* caster = self.GetCaster();
      if (!caster) continue;
      for (Character* target : caster->FindAttackableEntitiesByCircle(200))
        caster->DelayAttackTargetWithSkillIndex(skill, 0, *target);
    }
    self.Remove();
  }

  bool m_fired = false;
};

// Wings on a player's back, which fade in the end.
class Dumy_XuanYuanHuang_KuangBaoZhiYi : public SkillDummy {
 public:
  static constexpr DummySource Source{"KuangBaoZhiYi",
                                      "Prefabs/Profession/Dumy_XuanYuanHuang_KuangBaoZhiYi.vprefab"};
  using SkillDummy::SkillDummy;

  // Without a back the wings stay where they were spawned, yet still fade and go after 20 s.
  void Fire(SceneEntity* back) {
    if (back) {
      self.SetPosition(back->GetPosition());
      self.SetOrientation(back->GetOrientation());
      self.AttachTo(*back);
    }
    self.Run(Fade());
  }

 private:
  Routine Fade() {
    co_await WaitForSecond(20);
    // Fetched after the wait, because the caster may have left in those 20 s. The effect needs his
    // controller; the removal doesn't.
    Character* caster = self.GetCaster();
    CharacterController* controller = caster ? caster->GetController() : nullptr;
    if (controller)
      controller->PerfromEffectOnTarget(self.GetPosition(), "Particles\\TX_ZhuJue_JiNeng_ChiBang_03.xml", 2);
    self.Remove();
  }
};

// Answers false, since nobody is hit at this moment; the harm comes later from Guard.
bool SetUpOrbs(const DamageAction&, Character& owner, int skill, int) {
  if (auto* orbs = SpawnDummy<Dumy_SuRuoQin_HuTiFaQiu>(owner, 200)) orbs->Fire(skill);
  return false;
}

bool SetUpWings(const DamageAction&, Character& owner, int, int) {
  // The cast throws for an owner who isn't a PlayerCharacter, so only players can use this skill.
  SceneEntity* back = dynamic_cast<PlayerCharacter&>(owner).GetCharacterObjectByKey("EffKeyChiBang");
  if (auto* wings = SpawnDummy<Dumy_XuanYuanHuang_KuangBaoZhiYi>(owner)) wings->Fire(back);
  return false;
}

const MixedScripts dummies = {
    {"Scripts/WeaponSkill/Dumy_SuRuoQin_HuTiFaQiu", Alone<Dumy_SuRuoQin_HuTiFaQiu>{}},
    {"Scripts/WeaponSkill/Dumy_XuanYuanHuang_KuangBaoZhiYi", Alone<Dumy_XuanYuanHuang_KuangBaoZhiYi>{}},
};

}  // namespace

const std::vector<PlayerSkillEntry>& AllWeaponSkills() {
  // Built at the first call and kept, so the reference stays valid and the list doesn't depend on
  // the order in which files are initialised. The orbs and wings last for 20 s, far beyond their
  // actions of 3 and 2.8 s, because the dummies carry them.
  static const std::vector<PlayerSkillEntry> all = {
      {BroadSword, Plain<Lunge>{}},
      {TianShanXiaFan, GrowthStrike(TianShanXiaFan, 1.6f, 2.3f, 2.33f)},
      {FanShang, GrowthStrike(FanShang, 1.6f, 2.3f, 2.33f)},
      {ShanBi, GrowthStrike(ShanBi, 1.3f, 2.6f, 2.6f)},
      {XiXue, GrowthStrike(XiXue, 1.3f, 2.6f, 2.6f)},
      {BaoJi, GrowthStrike(BaoJi, 1.2f, 2.3f, 2.3f)},
      {HuTiFaQiu, PlayerActionsInfo{.m_damageActions = {At(1.56f).By(SetUpOrbs)},
                                    .m_fBreakTime = 3,
                                    .m_fActionTime = 3,
                                    .movesCamera = false}},
      {MoYuXueCha, PlayerActionsInfo{.m_damageActions = {BurstAhead(5), BurstAhead(2).Repeat(16, 0.2f)},
                                     .m_fBreakTime = 4.7f,
                                     .m_fActionTime = 5.4f,
                                     .movesCamera = false}},
      {KuangBaoZhiYi, PlayerActionsInfo{.m_damageActions = {At(1).By(SetUpWings)},
                                        .m_fBreakTime = 1.8f,
                                        .m_fActionTime = 2.8f,
                                        .movesCamera = false}},
  };
  return all;
}
