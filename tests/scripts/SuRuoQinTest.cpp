/*
 * Fires the skills of two player scripts at posts set at chosen distances and compares the
 * recorded hits, pushes and button changes. A post takes every hit without leaving its place, so
 * the indices that reach it show which parts of a skill cover that spot. The table tests empty the
 * world and the journal after each case, so that no hero, shot or call leaks into the next. The
 * later tests follow single skills through time: when a shot arrives, what a hook drags along, and
 * what has to be undone when a skill is broken off.
 */
#include <algorithm>

#include "framework/GameDefine.h"
#include "scripts/Player/SuRuoQinDummies.h"
#include "tests/Fixture.h"

namespace {

constexpr const char* Ice = "Scripts/Player/PlayerSuRuoQin_Ice";
constexpr const char* Second = "Scripts/Player/PlayerSuRuoQin";

struct SuRuoQinTest : Fixture {
  // Takes every hit and stays where it is.
  Mob& Post(Vector3 position) {
    Mob& post = Monster("Scripts/Monster/JY_LFQS_000", position);
    post.traces.unharmable = post.traces.unbreakable = true;
    return post;
  }
  // The hits that were dealt to it: the indices in the skill's data, in order.
  std::string HitsOn(const Mob& post) {
    std::string hits;
    for (const Journal::Call& call : journal.calls) {
      if (call.name != "DelayAttackTargetWithSkillIndex") continue;
      if (call.arguments.find(post.GetKey() + ",") == std::string::npos) continue;
      // The arguments begin with the target's key, and the index follows the first comma. One
      // character is taken, so this reads indices from 0 to 9.
      hits += call.arguments.substr(call.arguments.find(", ") + 2, 1);
    }
    return hits;
  }
};

TEST_F(SuRuoQinTest, EverySkillHitsWhoIsInItsShape) {
  struct Case {
    const char* script;
    int skill;
    Vector3 position;
    std::string hits;
  };
  // Each of the ten indices once; the hits are sorted before they are compared.
  const std::string ten = "0123456789";
  // Two distances for one skill show how its parts differ in reach: DiTuPao deals all of 0 to 5 at
  // 490 but just 4 and 5 at 840. A repeated digit, as in "0012", means that the same index hit
  // twice.
  for (const Case& expected : {
           Case{Ice, gSkillID::LongPoDan, {240, 0, 0}, "0012"},
           Case{Ice, gSkillID::LongPoDan, {390, 0, 0}, "0"},
           Case{Ice, gSkillID::LongJuanLanDan_1, {-290, 0, 0}, "012"},
           Case{Ice, gSkillID::LongJuanLanDan_3, {290, 0, 0}, "01234"},
           Case{Ice, gSkillID::BaoYuLongYanDan, {190, 0, 0}, ten},
           Case{Ice, gSkillID::BaoYuLongYanDan, {390, 0, 0}, "0"},
           Case{Ice, gSkillID::JiQiangSiChongZou, {470, 0, 0}, std::string(60, '0')},
           Case{Ice, gSkillID::LanDun, {490, 0, 0}, "0"},
           Case{Ice, gSkillID::DiTuPao, {490, 0, 0}, "012345"},
           Case{Ice, gSkillID::DiTuPao, {840, 0, 0}, "45"},
           Case{Ice, gSkillID::XingSuo, {550, 0, 0}, "0"},
           Case{Ice, gSkillID::ReQingGuanZhao, {710, 0, 0}, ten},
           Case{Ice, gSkillID::DianGun, {580, 0, 0}, std::string(62, '0')},  // the landing and 61 shots
           Case{Ice, gSkillID::DianGun, {-100, 0, 0}, "0"},
           Case{Ice, gSkillID::Reborn, {290, 0, 0}, ""},
           Case{Second, gSkillID::GeLinQiangJi, {-290, 0, 0}, "0"},
           Case{Second, gSkillID::GeLinHuoShe_2, {390, 0, 0}, "0123"},
           Case{Second, gSkillID::GeLinHuoShe_6, {390, 0, 0}, "01234"},
           Case{Second, gSkillID::PaoHuoZhiYuan, {500, 0, 0}, "2"},
       }) {
    SCOPED_TRACE(fmt::format("skill {} at {}", expected.skill, expected.position.x));
    Hero& hero = world.AddPlayer(expected.script, {0, 0, 0});
    Mob& post = Post(expected.position);
    hero.Fire(expected.skill);
    world.Run(10);
    std::string hits = HitsOn(post);
    std::sort(hits.begin(), hits.end());  // many arrive at random
    EXPECT_EQ(hits, expected.hits);
    EXPECT_EQ(Calls("Print"), Lines()) << "no movie shows the guide, nor how far the firing is";
    // Drops hero, post and dummies alike, so the next case begins in an empty world.
    world.things.clear();
    journal.calls.clear();
  }
}

TEST_F(SuRuoQinTest, SomeSkillsThrowByTheDistance) {
  struct Case {
    int skill;
    float distance;
    std::string thrown;
  };
  // LongPoDan pushes away by 500 minus the distance: 400 at 100, and 100 at 400. LanDun uses 300
  // minus the distance and stops at 0. BaoYuLongYanDan pulls to 50 units from the hero: 250 at a
  // distance of 300, and -30 at 20, which pushes a target that is too close.
  for (const Case& expected : {
           Case{gSkillID::LongPoDan, 100, "(1, 0, 0), 1, 400"},
           Case{gSkillID::LongPoDan, 400, "(1, 0, 0), 1, 100"},
           Case{gSkillID::LanDun, 100, "(1, 0, 0), 0.2, 200"},
           Case{gSkillID::LanDun, 400, "(1, 0, 0), 0.2, 0"},
           Case{gSkillID::BaoYuLongYanDan, 300, "(-1, 0, 0), 1, 250"},
           Case{gSkillID::BaoYuLongYanDan, 20, "(-1, 0, 0), 1, -30"},
           Case{gSkillID::ReQingGuanZhao, 460, "(-1, 0, 0), 0.1, 72"},
       }) {
    SCOPED_TRACE(fmt::format("skill {} at {}", expected.skill, expected.distance));
    Hero& hero = world.AddPlayer(Ice, {0, 0, 0});
    Post({expected.distance, 0, 0});
    hero.Fire(expected.skill);
    world.Run(2);
    // A skill may push several times; the first push is the one that shows the distance at the
    // start.
    EXPECT_EQ(Calls("ApplyKnockBack").front(), expected.thrown);
    world.things.clear();
    journal.calls.clear();
  }
}

TEST_F(SuRuoQinTest, ShotsOfTheComboTravel) {
  Hero& hero = world.AddPlayer(Ice, {0, 0, 0});
  // The shot covers 466.6666 units in 0.4 s, about 1167 units a second. Landing between 0.7 and
  // 0.8 s, it was fired 0.3 to 0.4 s after the start, well before the knock-down.
  Post({466.6666f, 0, 0});  // 0.4 s away
  hero.input.attack = true;
  world.Run(0.7f);
  hero.input = {};
  hero.Request(Vornesk::kKnockDown);  // what was fired arrives all the same
  EXPECT_TRUE(Calls("DelayAttackTargetWithSkillIndex").empty());
  world.Run(0.1f);
  EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex").size(), 1u);
}

TEST_F(SuRuoQinTest, TheDashShootsOnceAndLeadsIntoTheCombo) {
  Hero& hero = world.AddPlayer(Ice, {0, 0, 0});
  Mob& post = Post({190, 0, 0});
  hero.Request(Vornesk::kDashing);
  world.Run(0.5f);
  // The press comes while the dash is under way, and 0.2 s later the hero has to be in the melee
  // state. The single "0" shows that the dash has fired once and the combo has not hit yet.
  hero.input.attackPressed = true;
  world.Run(0.2f);
  EXPECT_EQ(HitsOn(post), "0");
  EXPECT_EQ(hero.state, Vornesk::kMeleeAttacking);
}

TEST_F(SuRuoQinTest, TheHookFetchesAnEnemyAndDragsOthersAlong) {
  Hero& hero = world.AddPlayer(Ice, {0, 0, 0});
  Mob& fetched = Monster("Scripts/Monster/JY_LFQS_000", {150, 0, 0});
  Mob& beside = Monster("Scripts/Monster/JY_LFQS_000", {180, 60, 0});
  hero.Fire(gSkillID::XingSuo);
  world.Run(0.5f);
  EXPECT_EQ(fetched.position.x, 0);
  EXPECT_EQ(beside.position.x, 180);
  // The fetched enemy and the one beside it both get the hero's own displacement of 40, the one
  // from 0 to 40 and the other from 180 to 220. Neither is pulled to a new spot.
  hero.position.x += 40;
  world.Run(0.1f);
  EXPECT_EQ(fetched.position.x, 40);
  EXPECT_EQ(beside.position.x, 220);
  EXPECT_EQ(Calls("UpdateSkillMotionScaleToTarget"), Lines{"285"});
  EXPECT_EQ(Calls("ResetSkllMotionScale"), Lines());
  // The motion scale stays changed as long as the skill runs. Leaving it by a knock-down has to
  // reset it to 1, or later motions would keep the scale.
  hero.ApplyKnockDown();
  world.Run(0.1f);
  EXPECT_EQ(Calls("ResetSkllMotionScale"), Lines{"1"});
}

TEST_F(SuRuoQinTest, AChainClosesAsSoonAsItsSkillIsLeft) {
  Hero& hero = world.AddPlayer(Ice, {0, 0, 0});
  hero.Fire(gSkillID::XingSuo);
  world.Run(1);
  EXPECT_EQ(hero.OnButton(Vornesk::SKILL_BUTTON_TYPE_A), gSkillID::ReQingGuanZhao);
  hero.Fire(gSkillID::ReQingGuanZhao);
  world.Run(1.5f);
  // The follow-up sits on the button as a loan. Breaking the skill off has to end the loan at
  // once, and button D is left with DianGun.
  EXPECT_TRUE(hero.IsLent(Vornesk::SKILL_BUTTON_TYPE_A));
  hero.ApplyKnockDown();
  world.Run(0.1f);
  EXPECT_FALSE(hero.IsLent(Vornesk::SKILL_BUTTON_TYPE_A));
  EXPECT_EQ(hero.OnButton(Vornesk::SKILL_BUTTON_TYPE_D), gSkillID::DianGun);
}

TEST_F(SuRuoQinTest, TheBatonBeatsTheGroundAheadOfIt) {
  Hero& hero = world.AddPlayer(Ice, {0, 0, 0});
  Mob& post = Post({580, 0, 0});
  SpawnDummy<Dumy_SRQ_DianGun>(hero)->FireDianGunSkill();
  world.Run(8.1f);
  // The hits are compared unsorted here, so the ten beats also have to come in order.
  EXPECT_EQ(HitsOn(post), "0123456789");
  // Hero and post are the two that remain, so the baton has removed itself.
  EXPECT_EQ(world.things.size(), 2u);
}

}  // namespace
