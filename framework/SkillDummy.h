// Skill dummies: entities that carry a part of a skill, such as a turret. Each has a script class of its own
// with a firing function, which the skill calls once the dummy stands:
//
//   if (auto* turret = SpawnDummy<Dumy_SRQ_PaoTai>(player, 235)) turret->FirePaoTaiSkill();
//
// The caster deals their hits, whatever has become of the skill, and they remove themselves.
#pragma once
#include "client/Script.h"
#include "client/SkillElement.h"

// The component of the caster that spawns a kind of dummy. Where a prefab is named, a caster that lacks the
// component gets one.
struct DummySource {
  std::string_view component;
  std::string_view prefab = {};
};
CSkillElementComponent_DumyEntity* SpawnerOf(Character& caster, const DummySource& source);
SkillElement* SpawnDummy(Character& caster, const DummySource& source, float distance);
SkillElement* SpawnDummy(Character& caster, const DummySource& source, Vector3 point);

// Null when none came.
template <class Dummy>
Dummy* SpawnDummy(Character& caster, float distance = 0) {
  SkillElement* element = SpawnDummy(caster, Dummy::Source, distance);
  return element ? element->GetScript<Dummy>() : nullptr;
}

class SkillDummy : public Script {
 public:
  explicit SkillDummy(SceneEntity& self) : Script(self), self(dynamic_cast<SkillElement&>(self)) {}

  SkillElement& self;

 protected:
  void Play(int animation);  // of its own model
  Routine KillSelf(float afterSeconds);
};

// Appears, plays the animation of a skill, and goes after a while.
class TimedDummy : public SkillDummy {
 public:
  using SkillDummy::SkillDummy;
  void Fire(int skill, float seconds);
};
