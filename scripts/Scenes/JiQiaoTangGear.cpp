/*
 * Makes the steps that hide, turn and stop the gear. They go through WithGear, which looks up
 * "chilun" whenever a step runs and does nothing if it is missing.
 */
#include "scripts/Scenes/JiQiaoTangGear.h"

#include "client/Client.h"

static Step WithGear(void (*act)(SceneEntity& gear, AnimationPlayer& animation)) {
  return {[=](SceneEntity& self) {
    SceneEntity* gear = self.client.scene.GetEntity("chilun");
    if (!gear) return;
    auto* animation = gear->GetComponent<AnimationPlayer>("Animation");
    act(*gear, animation ? *animation : gear->AddComponent<AnimationPlayer>("Animation"));
  }};
}

// Idle is started and stopped at once, so that TurnGear, which only resumes, has a clip to go on
// with.
Step HideGear() {
  return WithGear([](SceneEntity& gear, AnimationPlayer& animation) {
    gear.SetVisible(false);
    animation.Play("Idle", true);
    animation.Stop();
  });
}

Step TurnGear() {
  return WithGear([](SceneEntity& gear, AnimationPlayer& animation) {
    gear.SetVisible(true);
    animation.Resume();
  });
}

Step StopGear() {
  return WithGear([](SceneEntity&, AnimationPlayer& animation) { animation.Stop(); });
}
