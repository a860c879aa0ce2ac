// What every monster script has to do, whatever its family.
#include <algorithm>
#include <set>

#include "client/Surroundings.h"
#include "framework/monster/Monster.h"
#include "headless/world/Taken.h"
#include "tests/Fixture.h"

namespace {

// How often a skill has to strike, as its record says.
int HitsOf(Mob& mob, int skill) {
  const SkillStyle* style = mob.GetScript<::Monster>()->m_settings.skills.Find(skill);
  const ActionsInfo& record = dynamic_cast<const CommonUseSkillAttackStyle&>(*style).m_actionsInfo;
  int hits = 0;
  for (const SkillStep& step : record.m_damageActions) hits += step.act ? 0 : step.m_nDamageTimes;
  return hits;
}

// Blows that reach somebody, shots that leave, and marks on the ground.
int64_t Strikes(const Journal& journal) {
  static const std::set<std::string_view> strikes = {
      "DelayAttackTargetWithSkillIndex", "RangedAttackCurTarget_Long", "DoCamberRangedAttack",
      "DoSetOrRandomDirectionRangedAttack", "PerfromEffectOnTarget"};
  return std::count_if(journal.calls.begin(), journal.calls.end(),
                       [](const Journal::Call& call) { return strikes.contains(call.name); });
}

// Each skill strikes a player who stands near, comes to its end, with a target or without, and leaves nothing
// switched on, wherever it is broken off.
TEST_F(Fixture, EveryMonsterPlaysItsSkillsToTheirEnd) {
  constexpr int longest = 250;  // frames of 0.1 s
  Player().traces.unharmable = true;
  for (const std::string& path : AllScripts().Paths()) {
    const bool immortal = path.find("Scripts/ImmortalSkill/") == 0;
    if (path.find("Scripts/Monster/") != 0 && !immortal) continue;
    const Surroundings nature = AllScripts().Find(path)->surroundings();
    if (nature.skills.empty()) continue;  // a prop
    if (nature.choice != Surroundings::Choice::BehaviourTree) continue;
    Mob& mob = Monster(path);
    const auto play = [&](int skill, Fighter* target, int frames) {
      mob.position = {0, 0, 0};
      mob.direction = {1, 0, 0};
      world.hero->position = {60, 4, 0};  // close, and not quite ahead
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
      journal.calls.clear();
      SCOPED_TRACE(fmt::format("{} skill {}", path, skill));
      const int whole = play(skill, world.hero, longest);
      if (!immortal) {  // those strike in their summoner's name
        EXPECT_GE(Strikes(journal), HitsOf(mob, skill));
      }
      EXPECT_GT(whole, 1);
      EXPECT_LT(whole, longest);
      EXPECT_EQ(play(skill, nullptr, longest), whole);
      play(skill, &Monster("Scripts/Monster/JY_LFQS_000"), whole);
      for (int frames = 0; frames < whole; frames += 4) play(skill, world.hero, frames);
      EXPECT_TRUE(Calls("Error").empty());
    }
    mob.Remove();
    world.Frame();
  }
}

// Its behaviour tree may ask each leaf at any time, and its hit points fall through all phases until it dies:
// a boss in the middle of its introduction.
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
      for (const std::string& leaf : nature.leaves) {
        call([&](Script& script) {
          if (leaf == "IsArmourBroken") script.OnArmourBroken();
          if (leaf == "IsArmourRenew") script.OnArmourRenew();
          const bool succeeds = script.OnLeaf(leaf) == NodeStatus::SUCCESS;
          EXPECT_TRUE(succeeds || leaf.find("IsArmour") != 0) << leaf << " fails";
        });
        EXPECT_FALSE(leaf == "KillSelfByScript" && mob && mob->Alive()) << "it lives on";
      }
      world.Frame();
    }
    for (const Passage& phase : nature.passages) EXPECT_TRUE(world.reached.contains(phase.id)) << phase.name;
    if (mob) mob->Call([](Script& script) { script.OnDie(); });
    EXPECT_EQ(TakenFromPlayer(world), "") << "is lost to a boss that has fallen";
    if (mob) mob->Remove();
    world.Run(0.5f);
    EXPECT_TRUE(Calls("Error").empty());
  }
}

}  // namespace
