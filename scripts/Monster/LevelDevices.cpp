// Things that stand in levels: a gate with a wall of fire, and props that break when they are struck.
#include "client/Character.h"
#include "client/Client.h"
#include "framework/EntityEffects.h"
#include "framework/scene/Gates.h"

namespace {

class Breakable : public Script {
 public:
  explicit Breakable(SceneEntity& self) : Script(self), self(dynamic_cast<AiCharacter&>(self)) {}
  void OnDie() override { BreakProp(self); }

 protected:
  AiCharacter& self;
};

// A beam of light stands above it for as long as it does.
class Totem : public Breakable {
 public:
  using Breakable::Breakable;
  void OnCreate() override { self.Run(LightUp()); }
  void OnDie() override {
    Breakable::OnDie();
    if (m_beam) m_beam->IncPosition({0, 0, -500});
  }

 private:
  Routine LightUp() {
    co_await WaitForSecond(2);
    m_beam = client.scene.CreateEffect(self.GetPosition() + Vector3(0, 0, 230),
                                       R"(Particles\TX_CJ_GuiGu_GuangXian_001.xml)", "GuangXian");
    if (m_beam) m_beam->SetOrientation(self.GetOrientation() - Vector3(90, 0, 0));
  }
  Ref<ParticleEffect> m_beam;
};

class Chest : public Breakable {
 public:
  using Breakable::Breakable;
  void OnDie() override {
    self.AddComponent<AnimationPlayer>("Animation").Play("DaKai", false);
    if (PlayerCharacter* player = client.vornesk.GetLocalPlayer())
      player->PlaySoundOfEvent("UI", "Sound_Chest_HitMoney_01");
    Breakable::OnDie();
  }
};

const MixedScripts scripts = {"Scripts/Monster/ObstacleMonster/",
                              {
                                  {"CloseFire", Gates{.shuts = {{"MonsterTriggerB", "Door_7"}}}},
                                  {"OM_TuTeng", Alone<Totem>{}},
                                  {"OM_MuTong", Alone<Breakable>{}},
                                  {"BaoXiang", Alone<Chest>{}},
                              }};

}  // namespace
