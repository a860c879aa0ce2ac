/*
 * Plays a player's skills against a single enemy and checks the logged hits, pushes and state
 * changes, along with the player's own position and camera. The fixture sets up the enemy first,
 * then each test adds the player with the weapon it needs. Journal entries add up through a test
 * unless it clears them.
 */
#include <algorithm>

#include "framework/GameDefine.h"
#include "tests/Fixture.h"

namespace {

using namespace gSkillID;

struct XuanYuanHuangTest : Fixture {
  Hero& With(std::string_view weapon) {
    return world.AddPlayer(fmt::format("Scripts/Player/PlayerXuanYuanHuang_{}", weapon), {0, 0, 0});
  }
  std::string Hit(int skill, int hitIndex, int attackDirection = 0) const {
    return fmt::format("{}, {}, {}, {}", skill, hitIndex, enemy.GetKey(), attackDirection);
  }
  Mob& enemy = Monster("Scripts/Monster/JY_LFQS_000", {90, 0, 0});
  XuanYuanHuangTest() { enemy.traces.unbreakable = enemy.traces.unharmable = true; }  // it stays where it is
};

TEST_F(XuanYuanHuangTest, TheGrabGoesOnOnlyWithSomeoneInReach) {
  Hero& hero = With("Dagger");
  enemy.position.x = 160;
  hero.Fire(FengWuHuiTan);
  world.Run(1.2f);
  EXPECT_EQ(hero.state, Vornesk::kIdling);
  EXPECT_TRUE(Calls("DelayAttackTargetWithSkillIndex").empty());

  hero.Fire(FengWuHuiTan);
  world.Run(0.5f);
  // The enemy comes within reach only when the second grab is already half a second old; 160 was
  // too far, 140 is near enough.
  enemy.position.x = 140;
  world.Run(3.5f);
  // The first entry is left over from the grab that missed, which never got to a second attack.
  EXPECT_EQ(Calls("TriggerEvent"), (Lines{"Skill_FirstAttack", "Skill_FirstAttack", "Skill_SecondAttack"}));
  EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex"),
            (Lines{Hit(FengWuHuiTan, 0), Hit(FengWuHuiTan, 1, 1), Hit(FengWuHuiTan, 2), Hit(FengWuHuiTan, 3),
                   Hit(FengWuHuiTan, 4)}));
}

TEST_F(XuanYuanHuangTest, TheSpinMovesOnAndDrawsEveryoneAlong) {
  Hero& hero = With("Dagger");
  hero.Use(MiaoMiaoXuanFeng);
  world.Run(1);
  EXPECT_NEAR(hero.position.x, 200, 10);
  EXPECT_EQ(Calls("ApplyRadialPush"), Lines(6, "player, -40"));
  Lines hits;
  for (int i = 0; i < 7; ++i) hits.push_back(Hit(MiaoMiaoXuanFeng, i));
  EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex"), hits);
}

TEST_F(XuanYuanHuangTest, AFlyingKickGivesBackWhatItChangedWheneverItIsLeft) {
  Hero& hero = With("Dagger");
  for (float seconds : {0.25f, 0.75f}) {  // before its hit, and after its break time
    journal.calls.clear();
    hero.Fire(LiuXingSanChongTi_2);
    world.Run(seconds);
    EXPECT_EQ(hero.traces.cameraStiffness, 0.1f);
    hero.Request(Vornesk::kKnockDown);
    world.Frame();
    EXPECT_EQ(hero.traces.cameraStiffness, 1);
    EXPECT_EQ(Calls("ResetSkllMotionScale").back(), "1");
    // The journal is cleared each round, so there is exactly one change to 2.4 and one return to
    // 0, whether the kick is cut off early or late.
    EXPECT_EQ(Calls("SetASkillIDResetTime"), (Lines{"2.4", "0"}));
  }
}

TEST_F(XuanYuanHuangTest, TheLastBlowOfTheComboFreezesOnlyItsEffects) {
  With("Dagger").input.attack = true;
  world.Run(2.5f);
  // Kept in a variable because begin and end must belong to the same list.
  const Lines effects = Calls("SetParticleSpeed");
  EXPECT_GT(std::count(effects.begin(), effects.end(), "0"), 0);
  EXPECT_TRUE(Calls("SetFloatVar").empty());
}

TEST_F(XuanYuanHuangTest, TheVortexHoldsWhomItCatchesUntilItBursts) {
  Hero& hero = With("Loop");
  enemy.position.x = 280;
  hero.Fire(XYH_ZhoneJie02);
  hero.input.move = true;  // heeded only once it is over
  world.Run(2.45f);
  // Twenty-one hits in all: the first has index 0, the other twenty index 1.
  Lines hits(21, Hit(XYH_ZhoneJie02, 1));
  hits.front() = Hit(XYH_ZhoneJie02, 0);
  EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex"), hits);
  EXPECT_EQ(Calls("ApplyKnockBack").front(), "(1, 0, 0), 0.1, 30");
  EXPECT_EQ(Calls("ApplyKnockBack").back(), "(1, 0, 0), 1, 5");
  EXPECT_TRUE(Calls("SetState").empty());
  // Movement has been held down since the start, so the state change places the end of the vortex
  // between 2.45 and 2.65 seconds.
  world.Run(0.2f);
  EXPECT_EQ(Calls("SetState"), Lines{std::to_string(Vornesk::kMoving)});
}

}  // namespace
