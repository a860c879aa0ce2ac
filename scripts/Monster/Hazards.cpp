// Hazards hurt whoever is near, on clocks of their own: a trap that roams, a mechanism that never rests, a
// jet of flame, a mushroom that blows up once.
#include <array>
#include <cmath>

#include "client/Character.h"
#include "client/Client.h"
#include "client/Sounds.h"
#include "framework/EntityEffects.h"
#include "framework/Hits.h"
#include "framework/Registry.h"

namespace {

// Deals damage to those in reach, while the derived scripts decide when. Each kind of hazard is a
// struct of settings that names its script, and the table at the end binds the two to a path. The
// scripts run endless or one-time routines that call TakeDamage between their waits; the trap, the
// mechanism and the bomb hand theirs to the entity, whereas the flame drives its own to be able to
// stop it. The hit is kept by reference, so the settings must outlive the scripts.
class Hazard : public Script {
 public:
  // The entity has to be an AiCharacter: a failed cast to a reference throws. The member then
  // hides the plainer self of Script.
  Hazard(SceneEntity& self, const DamageAction& hit)
      : Script(self), self(dynamic_cast<AiCharacter&>(self)), m_hit(hit) {}

 protected:
  // Whoever is in its reach, and about as high as it stands. Nobody is spared for having been hit before.
  void TakeDamage() {
    for (Character* target : TargetsOf(self, m_hit)) {
      // A target 199 above or below is still hit, one at 200 is not.
      if (std::abs(target->GetPosition().z - self.GetPosition().z) >= 200) continue;
      // A hit whose number is below 1 counts as number 1.
      Deal(m_hit, self, 0, std::max(1, m_hit.number), *target);
      // Asks whether a time was set, not whether it is above zero: the flame's KnockBack of 0
      // passes, a trap without any stops here. The distance is read on the strength of this test.
      if (!m_hit.m_fKnockBackTime) continue;
      DoKnockBack(*target, KnockDirection(m_hit.m_nKnockDirType, self, *target), *m_hit.m_fKnockBackTime,
                  *m_hit.m_fKnockBackDist, m_hit.m_nKnockBackType);
    }
  }
  AiCharacter& self;

 private:
  const DamageAction& m_hit;
};

// Lives for 7 s and sleeps for as long, each time a little further on.
constexpr float LifeTime = 7;

// The alias also declares the class, whose body follows only later.
struct RoamingTrap {
  using Script = class TrapScript;
  DamageAction hit;
};

class TrapScript : public Hazard {
 public:
  TrapScript(SceneEntity& self, const RoamingTrap& trap) : Hazard(self, trap.hit) {}
  void OnCreate() override { self.Run(Roam()); }

 private:
  Routine Roam() {
    for (;;) {
      // A new clock for each round. Waiting for points on it, not for spans, keeps small delays
      // from adding up within the round.
      const Clock life;
      // Hits 14 times, from 0.5 to 7. Steps of 0.5 are exact in floating point, so the last one
      // isn't lost to rounding.
      for (float time = 0.5f; time <= LifeTime; time += 0.5f) {
        co_await life.Until(time);
        TakeDamage();
      }
      const auto aside = [&] { return static_cast<float>(client.random.Whole(-200, 200)); };
      // Drawn in a statement of its own, because the order in which arguments are evaluated isn't
      // fixed, and x and y could change places.
      const float x = aside();
      self.Teleport(self.GetPosition() + Vector3(x, aside(), 0));
      co_await life.Until(2 * LifeTime);
    }
  }
};

// What is seen of the trap stands beside it, and does not move.
class TrapEffect : public Script {
 public:
  using Script::Script;
  void OnCreate() override { self.Run(Blink()); }

 private:
  // Keeps time with the trap only through LifeTime; no signal passes between the two.
  Routine Blink() {
    for (;;) {
      const Clock life;
      co_await life.Until(LifeTime);
      self.SetVisible(false);
      co_await life.Until(2 * LifeTime);
      self.SetVisible(true);
    }
  }
};

struct Mechanism {
  using Script = class MechanismScript;
  DamageAction hit;
};

class MechanismScript : public Hazard {
 public:
  MechanismScript(SceneEntity& self, const Mechanism& mechanism) : Hazard(self, mechanism.hit) {}
  void OnCreate() override { self.Run(HitAlways()); }

 private:
  Routine HitAlways() {
    // The wait comes first, so nobody is hurt in the first tenth of a second.
    for (;; TakeDamage()) co_await WaitForSecond(0.1f);
  }
};

struct FlameJet {
  using Script = class FlameScript;
  DamageAction hit;
  std::array<int, 2> firstCooldown;  // seconds, from one to the other
  bool closes = false;               // for good, when a trigger link tells it to
};

class FlameScript : public Hazard {
 public:
  FlameScript(SceneEntity& self, const FlameJet& jet) : Hazard(self, jet.hit), m_jet(jet) {}
  // Kept here instead of being given to Run, so that OnThink can leave it standing once the flame
  // is out.
  void OnCreate() override { m_burning = Burn(); }
  void OnThink() override {
    if (!m_out) m_burning.Resume(client.clock.step);
  }
  void OnTrigger(SceneEntity&, std::string_view target) override {
    if (m_jet.closes && target == "Close") GoOut();
  }
  void OnDie() override {
    BreakProp(self);
    GoOut();
  }

 private:
  Routine Burn() {
    co_await WaitForSecond(
        static_cast<float>(client.random.Whole(m_jet.firstCooldown[0], m_jet.firstCooldown[1])));
    // The first burst hits at 0.3, 0.5, 0.7 and 0.9. The next time, 1.1, less the 1 of the burst
    // becomes 0.1, so later bursts hit five times, from 0.1 to 0.9.
    for (float hitAt = 0.3f;; hitAt -= 1) {  // the hits go on evenly from burst to burst
      ShowFlame();
      const Clock burst;
      for (; hitAt <= 1; hitAt += 0.2f) {
        co_await burst.Until(hitAt);
        TakeDamage();
      }
      co_await burst.Until(1);
      co_await WaitForSecond(4);
    }
  }

  void ShowFlame() {
    // The effect is made once and started again for each burst. If it couldn't be made, the next
    // burst tries anew.
    if (m_flame) return m_flame->Restart();
    const Vector3 facing = self.GetDirection();
    const Vector3 mouth = self.GetPosition() + 45.f * Vector3(facing.x, facing.y, 0);
    const Vector3 outOfSight = {0, 0, 10000};  // until it is turned
    m_flame = client.scene.CreateEffect(mouth + outOfSight, R"(Particles\TX_TongYong_Huo_XianJing_001.xml)",
                                        "Fire");
    if (!m_flame) return;
    m_flame->SetOrientation(self.GetOrientation() + Vector3(180, 0, 0));
    // Without this there might be nothing left to restart after the first burst.
    m_flame->KeepAfterFinish();
    m_flame->SetPosition(mouth);
  }

  // Nothing sets m_out back, so this is final. Calling it twice does no harm.
  void GoOut() {
    m_out = true;
    if (m_flame) m_flame->SetVisible(false);
  }

  const FlameJet& m_jet;
  Routine m_burning;
  bool m_out = false;
  Ref<ParticleEffect> m_flame;
};

struct Bomb {
  using Script = class BombScript;
  DamageAction hit;
};

class BombScript : public Hazard {
 public:
  BombScript(SceneEntity& self, const Bomb& bomb) : Hazard(self, bomb.hit) {}
  void OnAfterSceneLoaded() override { self.Run(Watch()); }

 private:
  Routine Watch() {
    auto& animation = self.AddComponent<AnimationPlayer>("Animation");
    animation.Play("MoGu_BaoZha_Idle", true);
    const Ref<ParticleEffect> blast = client.scene.CreateEffect(
        self.GetPosition() + Vector3(0, 0, 20), R"(Particles\TX_TongYong_MoGuBaoZhai_002.xml)", "BaoZha");
    // Made ahead and held, so that it only has to be started when the bomb goes off.
    if (blast) blast->Pause();
    // Looks every half second, and not before the first one has passed.
    do {
      co_await WaitForSecond(0.5f);
    } while (self.FindAttackableEntitiesByCircle(300).empty());

    animation.Play("MoGu_BaoZha_BaoZha", false);
    Start(self.GetChild(2));
    // Time to flee: the damage falls 1.4 s after the alarm, and only on those who are still within
    // the circle.
    co_await WaitForSecond(1.3f);
    // Only hidden for now, as TakeDamage still needs its position.
    self.SetVisible(false);
    RemoveShadow(self);
    if (blast) blast->Restart();
    Start(self.GetChild(1));
    co_await WaitForSecond(0.1f);
    TakeDamage();
    if (SceneEntity* fuse = self.GetChild(0)) fuse->Remove();
    co_await WaitForSecond(1);
    self.Remove();
  }
  // A missing child is allowed: casting a null pointer gives null, and nothing is started.
  static void Start(SceneEntity* part) {
    if (auto* effect = dynamic_cast<ParticleEffect*>(part)) effect->Restart();
    if (auto* sound = dynamic_cast<SoundCue*>(part)) sound->Start();
  }
};

// The time is 0 because the script picks the moment itself.
const DamageAction flame = At(0).Rect(400, 50).KnockBack(0, 0, KnockBack_Center);

const MixedScripts scripts = {
    "Scripts/Monster/",
    {
        {"HuoDongMonster/Trap", RoamingTrap{At(0).Cone(200, 360)}},
        {"HuoDongMonster/Trap_01", RoamingTrap{At(0).Cone(300, 360).As(2)}},
        {"HuoDongMonster/Trap_Effect", Alone<TrapEffect>{}},
        {"HuoDongMonster/LingWu_JiGuan",
         Mechanism{At(0).Cone(49, 360).KnockBack(0.8f, 350, KnockBack_UpLow)}},
        {"ObstacleMonster/Fire", FlameJet{flame, {1, 5}}},
        {"ObstacleMonster/Fire_JingYing", FlameJet{flame, {1, 1}, true}},
        {"ObstacleMonster/TriggerBomb",
         Bomb{At(0).Circle(300).KnockBack(1.2f, 100, KnockBack_UpLow, AttackerToTarget_Dir)}},
    }};

}  // namespace
