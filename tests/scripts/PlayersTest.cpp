// Every skill of every profession, every immortal and every weapon skill, also when something breaks it off.
#include <algorithm>
#include <set>

#include "client/Surroundings.h"
#include "framework/GameDefine.h"
#include "tests/Fixture.h"

namespace {

using namespace gSkillID;

// The parameters of the whole suite come from here: a script counts as a player's when its
// surroundings list at least one button, so a new one is tested without being named in this file.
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
  // The skill goes into both lists whatever its kind, so a caller needn't tell an immortal from a
  // weapon skill. This happens before the player is added.
  Hero& AddOwner(const std::string& script, int skill) {
    world.ownedImmortals = world.ownedWeaponSkills = {skill};
    return world.AddPlayer(script, {0, 0, 0});
  }
  // One frame passes before the state is first looked at, so the result is at least 1. A skill
  // that never ends stops the count at 960, which the caller's limit of 320 then catches.
  int FramesToItsEnd() {
    int frames = 1;
    for (world.Frame(); hero.state != Vornesk::kIdling && frames < 32 * 30; ++frames) world.Frame();
    return frames;
  }
  void ExpectNothingLeft() {
    // Counts what doesn't belong here: things that are no fighters, and fighters on the player's
    // side other than himself. The two enemies are left out, as they are meant to stay.
    const auto summoned = [&] {
      return std::count_if(world.things.begin(), world.things.end(), [&](const auto& thing) {
        const auto* fighter = dynamic_cast<const Fighter*>(thing.get());
        return fighter != &hero && (!fighter || fighter->IsOnPlayersSide());
      });
    };
    // Waits 5 s in any case, then up to 20 more, one at a time, but only while something remains
    // or the hero hasn't regained his size. What is still there after 25 s counts as left behind.
    world.Run(5);
    // A turret, an immortal and a growth outlive their skill.
    for (int more = 0; more < 20 && (summoned() > 0 || hero.scale.x != 1); ++more) world.Run(1);
    EXPECT_EQ(summoned(), 0) << "something was left in the scene";
    EXPECT_EQ(hero.scale, Vector3(1));
    EXPECT_EQ(hero.traces, Traces());
    EXPECT_FALSE(hero.IsLent(Vornesk::SKILL_BUTTON_TYPE_A));
    EXPECT_FALSE(world.game.playing.rebornEffect);
    EXPECT_TRUE(world.journal.Of("Error").empty());
    // A skill that was broken off has to report its finish as well, or the two counts differ.
    EXPECT_EQ(world.journal.Of("OnSkillStart").size(), world.journal.Of("OnSkillFinish").size());
  }

  // Has to be declared before the hero: members are built in this order, and AddOwner already uses
  // the world to make him.
  World world{AllScripts()};
  Hero& hero;
};

// Plays the skill once undisturbed to learn its length, then once more for every frame before its
// end, broken off there. A skill of 100 frames thus takes 99 further fights, each in a world of
// its own, so that nothing carries over from one to the next.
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
    // The three ways to break off take turns: frame 3 knocks him down, frame 4 makes him dash,
    // frame 5 uses the same skill again.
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
    // Stops at the first failure, so the log ends with the earliest frame that goes wrong.
    if (testing::Test::HasFailure()) return;
  }
}

// The members below are set up before the constructor's body runs, so it adds to a set that
// already holds the melee attack and the dash. A skill that is listed both as a skill and as a
// button is kept once. PoShuiZhan joins only where the script gives it an attack time.
struct Players : Fixture, testing::WithParamInterface<std::string> {
  Players() {
    attacks.insert(surroundings.skills.begin(), surroundings.skills.end());
    attacks.insert(surroundings.buttons.begin(), surroundings.buttons.end());
    if (hero.scripts.front()->GetPoSuiZhanAttackTime() > 0) attacks.insert(PoShuiZhan);
  }
  const Surroundings surroundings = AllScripts().Find(GetParam())->surroundings();
  Hero& hero = world.AddPlayer(GetParam(), {0, 0, 0});
  std::set<int> attacks = {MeleeAttacking, Dash};  // all that he has
};

TEST_P(Players, EverySkillEndsAndLeavesNothingBehind) {
  for (int skill : attacks) {
    ExpectToEndAndLeaveNothing(GetParam(), skill);
    if (HasFailure()) return;
  }
}

TEST_P(Players, EveryAttackHurtsAndThrowsWhoIsNearEachTime) {
  std::set<int> harmless = {Reborn, GeLinHuoShe_1};
  if (GetParam() == "Scripts/PlayerLongDan") harmless.insert({JuFengZhan_1, JuFengZhan_2});
  for (int skill : harmless) attacks.erase(skill);
  Mob& enemy = Monster("Scripts/Monster/JY_LFQS_000");
  enemy.traces.unbreakable = enemy.traces.unharmable = true;  // it stays where it is
  // Puts both fighters back in the same places, so that the counts of several calls can be
  // compared. The journal is cleared before each frame, hence hurts and throws are matched within
  // one frame and only their hurts are added up.
  const auto hits = [&](int skill, float stunnedAfter) {
    hero.position = {0, 0, 0};
    hero.direction = {1, 0, 0};
    enemy.position = {90, 0, 0};
    hero.Use(skill);
    size_t all = 0;
    for (float seconds = 0; seconds < 15; seconds += World::FrameTime) {
      // An exact comparison: the moment has to be one that the sum of frame times meets precisely,
      // or he would never be knocked down.
      if (seconds == stunnedAfter) hero.ApplyKnockDown();
      journal.calls.clear();
      world.Frame();
      const size_t hurts = Calls("DelayAttackTargetWithSkillIndex").size() + Calls("DelayTakeDamage").size();
      const size_t throws = Calls("ApplyKnockBack").size() + Calls("DelayKnockBack").size() +
                            Calls("ApplyKnockDown").size() + Calls("ApplyRadialPush").size();
      // The last one may also just carry it along.
      const bool pushes = throws > 0 || !Calls("ApplyPushBack").empty();
      EXPECT_TRUE(hurts > 0 || throws == 0) << "a blow throws, but doesn't hurt, after " << seconds << " s";
      EXPECT_TRUE(hurts == 0 || pushes) << "a blow hurts, but doesn't throw, after " << seconds << " s";
      all += hurts;
    }
    return all;
  };
  for (int skill : attacks) {
    SCOPED_TRACE(fmt::format("skill {}", skill));
    // The same count is expected on first use, on the second, and after a run cut short at 0.625
    // s. A script that keeps a counter or a timer from the last use would differ in one of them.
    const size_t first = hits(skill, 12);
    EXPECT_GT(first, 0u) << "it strikes nobody";
    EXPECT_EQ(hits(skill, 12), first) << "the second time";
    hits(skill, 0.625f);
    EXPECT_EQ(hits(skill, 12), first) << "after it was broken off";
  }
}

TEST_P(Players, EveryAttackIsAnimatedAlsoWhereItHitsNobody) {
  const std::set<int> byClient = {PoShuiZhan, JuQiZhan, Dash};  // which plays the animation itself
  for (int skill : attacks) {
    SCOPED_TRACE(fmt::format("skill {}", skill));
    journal.calls.clear();
    hero.Use(skill);
    world.Run(12);
    EXPECT_TRUE(byClient.count(skill) > 0 || !Calls("TriggerEvent").empty()) << "no animation is played";
    const Lines moves = Calls("EnableUpdateMotionDeltaFromHBT");
    EXPECT_TRUE(moves.empty() || moves.front() == "true") << "its animation doesn't move him";
    const Lines speeds = Calls("SetParticleSpeed");
    // Compares with a list of equally many ones, so a skill that never sets the speed passes too.
    EXPECT_EQ(speeds, Lines(speeds.size(), "1")) << "a blow into the air freezes him";
  }
}

// Strikes off whatever can be reached from a button or the melee attack while A is pressed in
// every eighth frame. Both the skills that really began and the answers to D count, and the set
// must be empty in the end.
TEST_P(Players, HisButtonsLeadToEverySkill) {
  for (int fromElsewhere : {Dash, Reborn}) attacks.erase(fromElsewhere);
  std::vector<int> first = surroundings.buttons;
  first.push_back(MeleeAttacking);
  for (int skill : first) {
    attacks.erase(skill);
    Fight fight(GetParam(), skill);
    for (int frame = 0; frame < 32 * 20; ++frame) {  // he keeps pressing A
      fight.hero.input = {};
      if (frame % 8 == 0) fight.hero.input.button = Vornesk::SKILL_BUTTON_TYPE_A;
      fight.world.Frame();
      attacks.erase(fight.hero.OnButton(Vornesk::SKILL_BUTTON_TYPE_D));
    }
    for (const std::string& begun : fight.world.journal.Of("OnSkillStart")) attacks.erase(std::stoi(begun));
  }
  EXPECT_EQ(attacks, std::set<int>()) << "neither A nor D leads there";
}

// A test is named after the part of the path behind the last slash, as in PlayerLongDan. Two
// scripts with the same last part would clash, since names have to be unique.
INSTANTIATE_TEST_SUITE_P(All, Players, testing::ValuesIn(PlayerScriptPaths()),
                         [](const auto& info) { return info.param.substr(info.param.rfind('/') + 1); });

struct Owned : testing::TestWithParam<int> {};

TEST_P(Owned, EndsAndLeavesNothingBehind) {
  const std::string script = "Scripts/Player/PlayerTieDan_BroadSword";
  Fight fight(script, GetParam());
  fight.world.Frame();
  // An unknown skill would begin nothing and so leave nothing behind, and the checks below would
  // pass for no reason. This one rules that out.
  EXPECT_EQ(fight.world.journal.Of("OnSkillStart").size(), 1u) << "the player doesn't know it";
  ExpectToEndAndLeaveNothing(script, GetParam());
}

// Range leaves out its upper bound, so these are 1001 to 1015, and below 2001 to 2009.
INSTANTIATE_TEST_SUITE_P(Immortal, Owned, testing::Range(1001, 1016));
INSTANTIATE_TEST_SUITE_P(WeaponSkill, Owned, testing::Range(2001, 2010));

TEST_F(Fixture, NothingTouchesAPlayerWhoRevives) {
  Hero& hero = Player();
  hero.Fire(Reborn);
  world.Run(2);
  EXPECT_EQ(hero.state, Vornesk::kSkillAttacking);
  EXPECT_TRUE(hero.traces.unharmable && hero.traces.unbreakable);
}

TEST_F(Fixture, EffectsOfABrokenChargeStandStillUntilTheNextState) {
  Hero& hero = Player();
  hero.Request(Vornesk::kJuQiZhan);
  world.Run(0.2f);
  hero.ApplyKnockBack({1, 0, 0}, 0.5f, 100);
  // The knock-back lasts 0.5 s. After 0.3 s the effects have been halted but not released; a
  // second later he has left that state and the release has followed.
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
