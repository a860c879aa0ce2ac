/*
 * Runs the leaf by which a firebrand kills itself and checks that its key decides which trigger
 * fires: FHZ0 calls MonsterTrigger1, FHZ3 calls MonsterTrigger4, the other two keys call none.
 */
#include "framework/monster/Monster.h"
#include "tests/Fixture.h"

namespace {

TEST_F(Fixture, AFirebrandThatGoesCallsTheWaveOfItsPlace) {
  for (const char* key : {"MonsterTrigger1", "MonsterTrigger4"}) world.Add(key);
  const std::pair<const char*, Lines> places[] = {
      {"FHZ0", {"MonsterTrigger1"}}, {"FHZ2", {}}, {"FHZ3", {"MonsterTrigger4"}}, {"elsewhere", {}}};
  for (const auto& [key, waves] : places) {
    SCOPED_TRACE(key);
    Mob& firebrand = Monster("Scripts/Monster/JYFB/JYPT_YHFHZ_200");
    firebrand.SetKey(key);
    journal.calls.clear();
    EXPECT_EQ(firebrand.GetScript<::Monster>()->OnLeaf("KillSelfByScript"), NodeStatus::SUCCESS);
    Lines fired;
    for (const Journal::Call& call : journal.calls) {
      if (call.name == "MyTriggerAllTargets") fired.push_back(call.who);
    }
    EXPECT_EQ(fired, waves);
    // The leaf reports success at once; the entity is looked up a moment later.
    world.Run(0.1f);
    EXPECT_EQ(world.GetEntity(key), nullptr);
  }
}

}  // namespace
