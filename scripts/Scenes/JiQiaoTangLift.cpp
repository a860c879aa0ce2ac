/*
 * Describes the lift and the carriage as data for Lift. The lift has two legs in z, the second
 * ending at the height the level gives; the carriage moves in x and then in y. HideGear belongs
 * before the carriage's first ride, because departing only resumes the animation it prepares.
 */
#include "scripts/Scenes/JiQiaoTangLift.h"

#include "client/Client.h"

static Step Sounds() { return RideSounds("Scene_JiQiaoTang", "Scene_Elevator"); }

// No ride is ready at first: firstRide raises the count to 1 and secondRide to 2.
Lift JiQiaoTangLift(const JiQiaoTangRides& rides) {
  return {
      .platforms = {"elevator1"},
      .ready = 0,
      .holdsInput = true,
      .wait = 0.5f,
      .departs = Sounds(),
      .arrives = rides.arrives,
      .legs = {{.z = 1375, .guide = "guideEffect", .fences = 660, .boarded = rides.firstBoarded},
               {.z = rides.top, .guide = "guideEffect0", .fences = 1400, .boarded = rides.secondBoarded}}};
}

// The gear is looked up when the step runs, not when it is built, so the step can be made before
// the level has loaded. An animation player is added if the gear has none.
static Step WithGear(void (*act)(SceneEntity& gear, AnimationPlayer& animation)) {
  return {[=](SceneEntity& self) {
    SceneEntity* gear = self.client.scene.GetEntity("chilun");
    if (!gear) return;
    auto* animation = gear->GetComponent<AnimationPlayer>("Animation");
    act(*gear, animation ? *animation : gear->AddComponent<AnimationPlayer>("Animation"));
  }};
}

Step HideGear() {
  return WithGear([](SceneEntity& gear, AnimationPlayer& animation) {
    gear.SetVisible(false);
    animation.Play("Idle", true);
    animation.Stop();
  });
}

// The gear stops before the caller's own arrival steps. Boarding the first leg moves wall_4, while
// wall_2 moves when the second has arrived.
Lift JiQiaoTangCarriage(const Steps& arrives) {
  const Step turnGear = WithGear([](SceneEntity& gear, AnimationPlayer& animation) {
    gear.SetVisible(true);
    animation.Resume();
  });
  const Step stopGear = WithGear([](SceneEntity&, AnimationPlayer& animation) { animation.Stop(); });
  return {.stops = false,
          .takesInput = false,
          .departs = {Sounds(), turnGear},
          .arrives = {stopGear, arrives},
          .legs = {{.x = 28, .seconds = 3, .guide = "guide", .boarded = SetHeights({"wall_4"}, 846)},
                   {.y = 643, .seconds = 3, .arrived = SetHeights({"wall_2"}, 580)}}};
}
