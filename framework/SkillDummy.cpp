#include "framework/SkillDummy.h"

#include "framework/Hits.h"

SkillElement* SpawnDummy(Character& caster, const DummySource& source, float distance) {
  auto* component = caster.GetComponent<CSkillElementComponent_DumyEntity>(source.component);
  if (!component && !source.prefab.empty()) {
    component = &caster.AddComponent<CSkillElementComponent_DumyEntity>(source.component);
    component->LoadPrefab(source.prefab);
  }
  return component ? component->FireSkillElement(caster, distance) : nullptr;
}

void SkillDummy::Play(int animation) {
  if (auto* graph = self.GetComponent<BehaviourGraph>()) TriggerHATSkillAttack_First(*graph, animation);
}

Routine SkillDummy::KillSelf(float afterSeconds) {
  co_await WaitForSecond(afterSeconds);
  self.Remove();
}

void TimedDummy::Fire(int skill, float seconds) {
  Play(skill);
  if (auto* appearance = self.GetComponent<ChangeTransparencyComponent>()) appearance->Play();
  self.Run(KillSelf(seconds));
}
