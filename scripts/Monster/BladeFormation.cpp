// The formation that a blade lord sets up with his skill TianGangZhen: each of its blades strikes where it
// appears, and then whatever it flies past. He deals their hits.
#include "client/UiMovie.h"
#include "framework/Hits.h"
#include "framework/Registry.h"
#include "framework/SkillDummy.h"

namespace {

// The level holds these times as text.
float SecondsOf(const SceneEntity& entity, std::string_view name, float otherwise) {
  const UiArguments text = {entity.GetExposed<std::string>(name, "")};
  return text.Number(1).value_or(entity.GetExposed(name, otherwise));
}

class Formation : public SkillDummy {
 public:
  using SkillDummy::SkillDummy;
  void OnCreate() override { self.Run(KillSelf(SecondsOf(self, "TimeToDie", 2.2f))); }
};

// The first thing that it carries is its trail.
class Blade : public Script {
 public:
  using Script::Script;
  void OnCreate() override {
    self.Run(Strike());
    self.Run(ShowTrail());
  }

 private:
  Character* GetCaster() {
    auto* formation = dynamic_cast<SkillElement*>(self.GetParent());
    return formation ? formation->GetCaster() : nullptr;
  }

  static void Hit(const Characters& targets, Character& caster, int number) {
    HitTargets(targets, caster, At(0).KnockDown(KnockDown_Blowup_High), gSkillID::HuangGuWuSheng_TianGangZhen,
               number);
  }

  Routine Strike() {
    co_await NextFrame();
    Clock clock;
    co_await clock.Until(SecondsOf(self, "FirstAttackTime", 0.8f));
    if (Character* caster = GetCaster())
      Hit(caster->FindAttackableEntitiesByCircle(80, self.GetPosition()), *caster, 1);
    co_await clock.Until(SecondsOf(self, "SecondAttackTime", 1.5f));
    for (Vector3 from = self.GetPosition(); !clock.Reached(2.3f);) {
      co_await NextFrame();
      Character* caster = GetCaster();
      if (!caster) co_return;
      const Vector3 to = self.GetPosition();
      Hit(caster->FindEntitiesByRect(from, to, 100), *caster, 2);
      from = to;
    }
  }

  Routine ShowTrail() {
    const float seconds = SecondsOf(self, "FireFollowParticleTime", 0.9f);
    if (seconds < 0) co_return;
    co_await WaitForSecond(seconds);
    if (auto* trail = dynamic_cast<ParticleEffect*>(self.GetChild(0))) trail->Restart();
  }
};

const MixedScripts formation = {
    {"Scripts/Monster/TianGangZhen/Dumy_TianGangZhen_Root", Alone<Formation>{}},
    {"Scripts/Monster/TianGangZhen/Dumy_TianGangZhen_Dao", Alone<Blade>{}},
};

}  // namespace
