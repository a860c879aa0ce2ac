/*
 * Finds or creates the caster's spawning component, fires a dummy from it by distance or at a
 * point, and gives dummies their animation and their timed removal.
 */
#include "framework/SkillDummy.h"

#include "framework/Hits.h"

CSkillElementComponent_DumyEntity* SpawnerOf(Character& caster, const DummySource& source) {
  auto* component = caster.GetComponent<CSkillElementComponent_DumyEntity>(source.component);
  // Without a prefab to load, no component is added; the result stays null and both SpawnDummy
  // overloads pass that on.
  if (!component && !source.prefab.empty()) {
    component = &caster.AddComponent<CSkillElementComponent_DumyEntity>(source.component);
    component->LoadPrefab(source.prefab);
  }
  return component;
}

SkillElement* SpawnDummy(Character& caster, const DummySource& source, float distance) {
  auto* component = SpawnerOf(caster, source);
  return component ? component->FireSkillElement(caster, distance) : nullptr;
}

SkillElement* SpawnDummy(Character& caster, const DummySource& source, Vector3 point) {
  auto* component = SpawnerOf(caster, source);
  return component ? component->FireSkillElement(caster, point) : nullptr;
}

void SkillDummy::Play(int animation) {
  // Uses the dummy's own graph, not the caster's, and skips the animation if it has none.
  if (auto* graph = self.GetComponent<BehaviourGraph>()) TriggerHATSkillAttack_First(*graph, animation);
}

Routine SkillDummy::KillSelf(float afterSeconds) {
  co_await WaitForSecond(afterSeconds);
  self.Remove();
}

void TimedDummy::Fire(int skill, float seconds) {
  Play(skill);
  if (auto* appearance = self.GetComponent<ChangeTransparencyComponent>()) appearance->Play();
  // Run as a routine, since KillSelf has to wait: the dummy goes only after the given seconds.
  self.Run(KillSelf(seconds));
}
