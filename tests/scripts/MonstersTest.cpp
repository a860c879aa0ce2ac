// What every monster script has to do, whatever its family.
#include "client/Surroundings.h"
#include "tests/Fixture.h"

namespace {

// Each skill comes to its end, with a target or without, and leaves nothing switched on, wherever it is
// broken off.
TEST_F(Fixture, EveryMonsterPlaysItsSkillsToTheirEnd) {
  constexpr int longest = 250;  // frames of 0.1 s
  Player({100, 0, 0}).traces.unharmable = true;
  for (const std::string& path : AllScripts().Paths()) {
    const bool immortal = path.find("Scripts/ImmortalSkill/") == 0;
    if (path.find("Scripts/Monster/") != 0 && !immortal) continue;
    const Surroundings nature = AllScripts().Find(path)->surroundings();
    if (nature.skills.empty()) continue;  // a prop
    if (nature.choice != Surroundings::Choice::BehaviourTree) continue;
    Mob& mob = Monster(path);
    const auto play = [&](int skill, Fighter* target, int frames) {
      mob.target = target;
      mob.StartSkill(skill);
      int frame = 0;
      for (bool over = false; frame < frames && !over; ++frame) {
        mob.Call([&](Script& script) { over = script.OnSkillActionTick(0.1f); });
        if (target && target != world.hero && frame == frames / 2) {
          target->Remove();
          world.Frame();
        }
      }
      mob.StopSkill();
      EXPECT_EQ(mob.traces, Traces{.rootMotion = immortal}) << "broken off at frame " << frame;
      return frame;
    };
    for (int skill : mob.skills) {
      SCOPED_TRACE(fmt::format("{} skill {}", path, skill));
      const int whole = play(skill, world.hero, longest);
      EXPECT_GT(whole, 1);
      EXPECT_LT(whole, longest);
      EXPECT_EQ(play(skill, nullptr, longest), whole);
      play(skill, &Monster("Scripts/Monster/JY_LFQS_000"), whole);
      for (int frames = 0; frames < whole; frames += 4) play(skill, world.hero, frames);
    }
    EXPECT_TRUE(Calls("Error").empty()) << path;
    mob.Remove();
    world.Frame();
  }
}

// Its behaviour tree may ask each leaf at any time, and its hit points fall through all phases until it dies.
TEST_F(Fixture, EveryMonsterAnswersItsTreeAndPassesItsPhases) {
  Player({100, 0, 0}).traces.unharmable = true;
  for (const std::string& path : AllScripts().Paths()) {
    if (path.find("Scripts/Monster/") != 0) continue;
    SCOPED_TRACE(path);
    const Surroundings nature = AllScripts().Find(path)->surroundings();
    if (nature.leaves.empty()) continue;  // it has no tree
    const Ref<Mob> mob = &Monster(path);  // some leaves remove it
    mob->target = world.hero;
    world.Frame();
    for (float left : {1.f, 0.8f, 0.6f, 0.5f, 0.4f, 0.3f, 0.2f, 0.1f, 0.05f}) {
      const auto call = [&](const std::function<void(Script&)>& callback) {
        if (mob) mob->Call(callback);
      };
      call([&](Script& script) { script.NofityCurHpPercent(left); });
      for (const std::string& leaf : nature.leaves) call([&](Script& script) { script.OnLeaf(leaf); });
      world.Frame();
    }
    for (const Passage& phase : nature.passages) EXPECT_TRUE(world.reached.contains(phase.id)) << phase.name;
    if (mob) mob->Call([](Script& script) { script.OnDie(); });
    if (mob) mob->Remove();
    world.Run(0.5f);
    EXPECT_TRUE(Calls("Error").empty());
  }
}

}  // namespace
