/*
 * Checks monsters that choose and carry out their attacks by script instead of a behaviour tree.
 * Some tests offer a monster a list of skills and look at the first thing it asks for; others let
 * the world run, or step a script directly and break it off. After an attack ends or is broken
 * off, the monster's traces are compared with a fresh Traces, so anything left switched on shows
 * up there.
 */
#include "client/Surroundings.h"
#include "framework/monster/ScriptDriven.h"

#include "headless/characters/Ally.h"
#include "headless/characters/TreelessMob.h"
#include "tests/Fixture.h"

namespace {

using namespace gSkillID;

constexpr std::string_view boar = "Scripts/Monster/JQFB/JY_GMYZ_000";
constexpr std::string_view soldier = "Scripts/Monster/JQFB/PT_CLSY_100";

// What the monster asks of its controller, when the client offers it those skills.
struct OfferedMob : TreelessMob {
  // SceneEntity is a virtual base, so this most derived class has to construct it itself; the call
  // that TreelessMob makes for it is ignored here.
  OfferedMob(World& world, std::string key, std::string_view script, Vector3 position)
      : SceneEntity(world.client), TreelessMob(world, std::move(key), script, position) {}
  std::vector<int> GetCanPerFormSkillList() override { return offered; }
  std::vector<int> offered;
};

struct ScriptDrivenTest : Fixture {
  OfferedMob& Offered(std::string_view script) {
    auto& mob = world.Put<OfferedMob>("monster", script, Vector3(0));
    // Without a will of its own the mob leaves the choice to the callbacks the test sends. The
    // target is taken from world.hero, so a player has to be added first.
    mob.hasWill = false;
    mob.target = world.hero;
    return mob;
  }
  std::string Choice(OfferedMob& mob, Vornesk::ControllerState state, float distance,
                     std::vector<int> offered) {
    world.hero->position = {distance, 0, 0};
    mob.offered = std::move(offered);
    journal.calls.clear();
    mob.Call([&](Script& script) {
      script.OnFSMStateChange(state);
      script.OnFSMStateLogic(0);
    });
    // Returns the first request only. Pace changes are passed over because setting out draws a
    // pace as well, and an empty result means that the script asked for nothing else.
    for (const std::string& call : journal.All("monster")) {
      if (!call.starts_with("SetDesiredSpeed")) return call;
    }
    return "";
  }
};

TEST_F(ScriptDrivenTest, ChoosesByTheDistanceToItsTarget) {
  const std::string sets_out = fmt::format("SetState({})", static_cast<int>(Vornesk::kMoving));
  struct Case {
    std::string_view script;
    Vornesk::ControllerState state;
    float distance;
    std::vector<int> offered;
    std::string choice;
  };
  // The rows sit on both sides of each limit: the boar strikes at 200 and sets out at 201. A
  // fitting blow goes before the skills on offer. Zeros depend on the script: {0, 1} offers the
  // boar nothing, while BOSS_SYLS_000 passes over two of them and takes the 3.
  const std::vector<Case> cases = {
      {boar, Vornesk::kIdling, 600, {3, 1}, "TrySkillAttack(1)"},  // 3 is for near targets
      {boar, Vornesk::kIdling, 200, {1, 2, 3}, "TryMeleeAttack()"},
      {boar, Vornesk::kIdling, 201, {2, 3}, sets_out},
      {boar, Vornesk::kIdling, 201, {0, 1}, sets_out},  // a 0 ends the list
      {boar, Vornesk::kMoving, 300, {}, "RequestPath((300, 0, 0))"},
      {boar, Vornesk::kKnockDown, 100, {}, ""},  // only skills break out of a stun
      {boar, Vornesk::kKnockDown, 100, {2}, "TrySkillAttack(2)"},
      {boar, Vornesk::kIdling, -100, {}, sets_out},  // it strikes only whom it sees
      {soldier, Vornesk::kIdling, 500, {1, 3}, sets_out},
      {soldier, Vornesk::kIdling, 250, {}, "TryMeleeAttack()"},
      {soldier, Vornesk::kKnockDown, 100, {2}, ""},
      {"Scripts/Monster/BOSS_SYLS_000", Vornesk::kMoving, 900, {0, 0, 3, 2}, "TrySkillAttack(3)"},
      {"Scripts/Monster/BOSS_WXZL_202", Vornesk::kIdling, 300, {2, 5}, "TrySkillAttack(2)"},
      {"Scripts/Monster/BOSS_WXZL_202", Vornesk::kIdling, 450, {2, 5}, "TrySkillAttack(5)"},
      {"Scripts/Monster/BOSS_WXZL_202", Vornesk::kIdling, 600, {4}, "TrySkillAttack(4)"},
      {"Scripts/Monster/BOSS_WXZQ_102", Vornesk::kIdling, 500, {4}, sets_out},
  };
  Player();
  for (const Case& each : cases) {
    SCOPED_TRACE(fmt::format("{} at {}", each.script, each.distance));
    OfferedMob& mob = Offered(each.script);
    EXPECT_EQ(Choice(mob, each.state, each.distance, each.offered), each.choice);
    // Choice reads the journal under the key "monster", so the old mob has to be gone before the
    // next takes its place.
    mob.Remove();
    world.Frame();
  }
}

TEST_F(ScriptDrivenTest, WalksStrikesAndBreaksASkillOffWhenItIsStunned) {
  Player({500, 0, 0});
  Mob& mob = world.AddMonster(boar, {0, 0, 0});
  mob.skills = {0};  // no skill is ready yet
  world.Run(3);
  EXPECT_GT(mob.position.x, 250);
  EXPECT_EQ(mob.state, Vornesk::kMeleeAttacking);
  world.Run(1);
  EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex"), Lines{"0, 0, player, 0"});

  // From here on the test alone starts its attacks, and the new position puts the player 100 ahead
  // of it.
  mob.hasWill = false;
  mob.skills = {GuangMoYeZhu_GangYaTiaoCi};
  mob.position = world.hero->position - Vector3(100, 0, 0);
  journal.calls.clear();
  mob.StartSkill(GuangMoYeZhu_GangYaTiaoCi);
  mob.skills = {};  // none to break out of the stun with
  world.Run(1.5f);  // between its two hits
  EXPECT_TRUE(mob.traces.rootMotion);
  mob.ApplyKnockDown();
  world.Run(2);
  // Only hit 0 was dealt. The stun came before hit 1, which must not arrive later from the
  // abandoned skill.
  EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex"), Lines{"2, 0, player, 0"});
  EXPECT_EQ(mob.traces, Traces{});

  // An unknown id and the plain blow both pass straight to kShowTime, without an event or a switch
  // of the motion.
  for (int none : {9, 0}) {  // nor is its blow a skill
    journal.calls.clear();
    mob.Fire(none);
    world.Run(0.1f);
    EXPECT_EQ(mob.state, Vornesk::kShowTime);
    EXPECT_EQ(Calls("TriggerEvent"), Lines());
    EXPECT_EQ(Calls("EnableUpdateMotionDeltaFromHBT"), Lines());
  }
}

TEST_F(ScriptDrivenTest, ASkillMayFollowStraightOnAnother) {
  Player();
  Mob& mob = Monster(boar);
  mob.StartSkill(GuangMoYeZhu_KuangYeZhuangJi);
  world.Run(0.5f);
  mob.StartSkill(GuangMoYeZhu_FeiTianYeZhu);
  world.Run(0.5f);
  EXPECT_EQ(Calls("SetWordVar"), (Lines{"nFiredSkillID, 1", "nFiredSkillID, 3"}));
  // The first skill switches its motion off before the second switches it on. The other way round,
  // the second would run without any.
  EXPECT_EQ(Calls("EnableUpdateMotionDeltaFromHBT"), (Lines{"true", "false", "true"}));
  EXPECT_EQ(mob.state, Vornesk::kSkillAttacking);
}

TEST_F(ScriptDrivenTest, LeavesNothingSwitchedOnWhereverAnAttackIsBrokenOff) {
  Player();
  world.clock.step = 0.1f;
  for (const std::string& path : AllScripts().Paths()) {
    if (AllScripts().Find(path)->surroundings().choice == Surroundings::Choice::BehaviourTree) continue;
    Mob& mob = Monster(path);
    for (int skill : mob.skills) {
      SCOPED_TRACE(fmt::format("{} skill {}", path, skill));
      // Breaks the attack off after 0, 3, 6 and so on up to 138 steps, which at 0.1 each covers
      // 13.8 seconds. Steps of 3 make the count even and odd by turns, so the cuts alternate
      // between having a target and having none.
      for (int frames = 0; frames < 140; frames += 3) {
        mob.target = frames % 2 == 0 ? world.hero : nullptr;
        mob.Call([&](Script& script) {
          script.OnSetCurSkillID(skill);
          script.OnFSMStateChange(skill == 0 ? Vornesk::kMeleeAttacking : Vornesk::kSkillAttacking);
          for (int frame = 0; frame < frames; ++frame) script.OnThink();
          script.OnFSMStateChange(Vornesk::kPushBack);
        });
        EXPECT_EQ(mob.traces, Traces{}) << "broken off at frame " << frames;
      }
    }
  }
  EXPECT_TRUE(Calls("Error").empty());
}

TEST_F(ScriptDrivenTest, TellsTheClientItsSkills) {
  Monster(boar).Call([](Script& script) {
    EXPECT_EQ(script.CPP_GetSkillsCount(), 1);
    // Index 1 is the one skill that the count reports; the index after it gives -1.
    EXPECT_EQ(script.CPP_GetSkillInfo_ID(1), 2);
    EXPECT_EQ(script.CPP_GetSkillInfo_CD(1), 10);
    EXPECT_EQ(script.CPP_GetSkillInfo_ID(2), -1);
  });
  Monster(soldier).Call([](Script& script) { EXPECT_EQ(script.CPP_GetSkillsCount(), 0); });
}

TEST_F(ScriptDrivenTest, DrawsAPaceOnSettingOutAndEveryTwoSeconds) {
  // Within 5 seconds the soldier draws on setting out, at 2 and at 4, which makes 3. The other
  // script draws only on setting out.
  for (const auto& [script, draws] : {std::pair(soldier, 3u), {"Scripts/Monster/JQFB/JY_WXJGM_000", 1u}}) {
    Mob& mob = Monster(script);
    journal.calls.clear();
    mob.Request(Vornesk::kMoving);
    world.Run(5);
    EXPECT_EQ(Calls("SetDesiredSpeed").size(), draws) << script;
    mob.Remove();
  }
}

struct BrawlerCase {
  const char* name;
  Vector3 target;
  Vornesk::ControllerState doing;  // what the player does
  Lines reactions;
};

TEST_F(ScriptDrivenTest, ABlowThrowsBackOnlyWhoStandsIdle) {
  Hero& player = Player();
  Ally& immortal =
      world.Put<Ally>("immortal", "Scripts/ImmortalSkill/Dummy_ImmortalSkill_DaSheng", Vector3(0), player);
  // Keeps the ally where the test puts it, so that it can't walk out of the blow.
  immortal.hasWill = false;
  Mob& mob = Monster("Scripts/Monster/JQFB/PT_BadDog_000");
  const std::vector<BrawlerCase> cases = {
      {"idle",
       {150, 0, 0},
       Vornesk::kIdling,
       {"SetWordVar(SelectKnockBack, 0)", "DelayKnockBack((1, 0, 0), 0.13, 50)",
        "PlayEffectForBeAttack(0, 0)"}},
      {"busy",
       {150, 0, 0},
       Vornesk::kMeleeAttacking,
       {"SetWordVar(SelectKnockBack, 0)", "PlayEffectForBeAttack(0, 0)"}},
      {"aside", {0, 150, 0}, Vornesk::kIdling, {}},
      {"too far", {250, 0, 0}, Vornesk::kIdling, {}},
  };
  for (Fighter* target : {static_cast<Fighter*>(&player), static_cast<Fighter*>(&immortal)}) {
    mob.target = target;
    for (const BrawlerCase& each : cases) {
      SCOPED_TRACE(fmt::format("{} {}", target->GetKey(), each.name));
      mob.StartSkill(0);
      world.Run(1.2f);
      // Placed and given its state only now, shortly before the blow lands, so these are what the
      // hit finds. The journal is emptied for the same reason: the next 0.1 seconds hold the hit
      // and the reactions to it.
      target->position = each.target;
      target->Call([&](Script& script) { script.OnFSMStateChange(each.doing); });
      journal.calls.clear();
      world.Run(0.1f);
      // A case without reactions is one the blow misses. "aside" stands 150 away like "idle" but
      // not in front, and "too far" is in front but 250 away.
      EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex").size(), each.reactions.empty() ? 0u : 1u);
      Lines reactions = journal.All(target->GetKey());
      std::erase_if(reactions, [&](const std::string& call) {
        return std::find(each.reactions.begin(), each.reactions.end(), call) == each.reactions.end();
      });
      EXPECT_EQ(reactions, each.reactions);
      journal.calls.clear();
      world.Run(2);
      EXPECT_EQ(mob.traces, Traces{});
      const Lines after = journal.All(mob.GetKey());
      const std::string goesOn = fmt::format("SetState({})", Vornesk::kShowTime);
      // Exactly one request, whether the blow hit or missed: none would leave the mob stuck in its
      // attack.
      EXPECT_EQ(std::count(after.begin(), after.end(), goesOn), 1) << "it never strikes again";
    }
  }
}

}  // namespace
