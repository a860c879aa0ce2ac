// Every skill of every profession, every immortal and every weapon skill, also when something breaks it off.
#include <algorithm>
#include <set>

#include "client/Surroundings.h"
#include "tests/Fixture.h"

namespace {

std::vector<std::string> PlayerScriptPaths() {
  std::vector<std::string> paths;
  for (const std::string& path : AllScripts().Paths()) {
    if (!AllScripts().Find(path)->surroundings().buttons.empty()) paths.push_back(path);
  }
  return paths;
}

// A player in the middle of a fight, who has just begun a skill.
struct Fight {
  Fight(const std::string& script, int skill) : hero(AddOwner(script, skill)) {
    for (const float y : {-30.f, 40.f}) {
      Mob& enemy = world.AddMonster("Scripts/Monster/JY_LFQS_000", {90, y, 0});
      enemy.hasWill = false;
    }
    world.Frame();
    hero.Aim();
    hero.Use(skill);
  }
  Hero& AddOwner(const std::string& script, int skill) {
    world.ownedImmortals = world.ownedWeaponSkills = {skill};
    return world.AddPlayer(script, {0, 0, 0});
  }
  int FramesToItsEnd() {
    int frames = 1;
    for (world.Frame(); hero.state != Vornesk::kIdling && frames < 32 * 30; ++frames) world.Frame();
    return frames;
  }
  void ExpectNothingLeft() {
    const auto summoned = [&] {
      return std::count_if(world.things.begin(), world.things.end(), [&](const auto& thing) {
        const auto* fighter = dynamic_cast<const Fighter*>(thing.get());
        return fighter != &hero && (!fighter || fighter->IsOnPlayersSide());
      });
    };
    world.Run(5);
    // A turret, an immortal and a growth outlive their skill.
    for (int more = 0; more < 20 && (summoned() > 0 || hero.scale.x != 1); ++more) world.Run(1);
    EXPECT_EQ(summoned(), 0) << "something was left in the scene";
    EXPECT_EQ(hero.scale, Vector3(1));
    EXPECT_EQ(hero.traces, Traces());
    EXPECT_FALSE(hero.IsLent(Vornesk::SKILL_BUTTON_TYPE_A));
    EXPECT_FALSE(world.game.playing.rebornEffect);
    EXPECT_TRUE(world.journal.Of("Error").empty());
    EXPECT_EQ(world.journal.Of("OnSkillStart").size(), world.journal.Of("OnSkillFinish").size());
  }

  World world{AllScripts()};
  Hero& hero;
};

void ExpectToEndAndLeaveNothing(const std::string& script, int skill) {
  Fight whole(script, skill);
  const int frames = whole.FramesToItsEnd();
  SCOPED_TRACE(fmt::format("skill {}, {} frames", skill, frames));
  EXPECT_LT(frames, 32 * 10) << "the client had to end it";
  whole.ExpectNothingLeft();

  for (int frame = 1; frame < frames; ++frame) {
    SCOPED_TRACE(fmt::format("broken off in frame {}", frame));
    Fight fight(script, skill);
    for (int i = 0; i < frame; ++i) fight.world.Frame();
    switch (frame % 3) {
      case 0:
        fight.hero.ApplyKnockDown();
        break;
      case 1:
        fight.hero.Request(Vornesk::kDashing);
        break;
      default:
        fight.hero.Use(skill);
        break;
    }
    fight.FramesToItsEnd();
    fight.ExpectNothingLeft();
    if (testing::Test::HasFailure()) return;
  }
}

struct Players : testing::TestWithParam<std::string> {};

TEST_P(Players, EverySkillEndsAndLeavesNothingBehind) {
  const Surroundings surroundings = AllScripts().Find(GetParam())->surroundings();
  std::set<int> skills(surroundings.skills.begin(), surroundings.skills.end());
  skills.insert(surroundings.buttons.begin(), surroundings.buttons.end());
  for (int skill : skills) {
    ExpectToEndAndLeaveNothing(GetParam(), skill);
    if (HasFailure()) return;
  }
}

INSTANTIATE_TEST_SUITE_P(All, Players, testing::ValuesIn(PlayerScriptPaths()),
                         [](const auto& info) { return info.param.substr(info.param.rfind('/') + 1); });

struct Owned : testing::TestWithParam<int> {};

TEST_P(Owned, EndsAndLeavesNothingBehind) {
  const std::string script = "Scripts/Player/PlayerTieDan_BroadSword";
  Fight fight(script, GetParam());
  fight.world.Frame();
  EXPECT_EQ(fight.world.journal.Of("OnSkillStart").size(), 1u) << "the player doesn't know it";
  ExpectToEndAndLeaveNothing(script, GetParam());
}

INSTANTIATE_TEST_SUITE_P(Immortal, Owned, testing::Range(1001, 1016));
INSTANTIATE_TEST_SUITE_P(WeaponSkill, Owned, testing::Range(2001, 2010));

TEST_F(Fixture, EffectsOfABrokenChargeStandStillUntilTheNextState) {
  Hero& hero = Player();
  hero.Request(Vornesk::kJuQiZhan);
  world.Run(0.2f);
  hero.ApplyKnockBack({1, 0, 0}, 0.5f, 100);
  world.Run(0.3f);
  EXPECT_EQ(Calls("PauseAllEffect"), Lines{"true"});
  world.Run(1);
  EXPECT_EQ(Calls("PauseAllEffect"), (Lines{"true", "false"}));

  journal.calls.clear();
  hero.Request(Vornesk::kJuQiZhan);
  world.Run(0.2f);
  hero.Request(Vornesk::kIdling);  // as a boss does that is introduced, for as long as that takes
  world.Run(0.1f);
  EXPECT_EQ(Calls("PauseAllEffect"), (Lines{"true", "false"}));
}

}  // namespace
