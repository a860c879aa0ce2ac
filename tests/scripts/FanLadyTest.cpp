/*
 * Tests two scripts of the boss: one fires waves through triggers as her health falls, the other
 * calls for help during skill 4. Triggers are plain things found by key, so the journal shows
 * which was fired.
 */
#include <set>

#include "framework/monster/Monster.h"
#include "tests/Fixture.h"

namespace {

TEST_F(Fixture, FireWavesCrossTheArenaOfTheFanLadyAsSheGrowsWeaker) {
  for (const char* key : {"HuoLangTrigger1", "HuoLangTrigger2", "MonsterTrigger1", "MonsterTrigger2"})
    world.Add(key);
  std::set<std::string> waves;
  // Which wave comes varies, so several fights are needed to see both.
  for (int fight = 0; fight < 5; ++fight) {
    auto& boss = *Monster("Scripts/Monster/JYFB/JYBOSS_TSGZ_200").GetScript<::Monster>();
    boss.NofityCurHpPercent(0.9f);
    for (size_t report = 1; report <= 9; ++report) {
      SCOPED_TRACE(report);
      journal.calls.clear();
      // The health is already at its lowest, yet each report fires just one wave. Eight reports
      // use them up and the ninth finds none.
      boss.NofityCurHpPercent(0.1f);
      Lines fired;
      for (const Journal::Call& call : journal.calls) fired.push_back(call.who);
      if (report == 3 || report == 6) {
        ASSERT_EQ(fired.size(), 2u);
        EXPECT_EQ(fired[1], report == 3 ? "MonsterTrigger1" : "MonsterTrigger2");
      } else {
        ASSERT_EQ(fired.size(), report == 9 ? 0u : 1u);
      }
      if (!fired.empty()) waves.insert(fired[0]);
    }
  }
  EXPECT_EQ(waves, (std::set<std::string>{"HuoLangTrigger1", "HuoLangTrigger2"}));
}

TEST_F(Fixture, TheFanLadyCallsForHelpOnceSheIsHidden) {
  world.Add("YinShenTrigger1");
  Mob& boss = Monster("Scripts/Monster/BOSS_TSGZ_200");
  for (const float brokenOffAfter : {1.5f, 2.5f}) {
    journal.calls.clear();
    boss.StartSkill(4);
    boss.Call([&](Script& script) {
      // The loop ticks 7 times for 1.5 and 11 times for 2.5, that is 1.75 and 2.75 seconds. Only
      // the longer one reaches the call.
      for (float t = 0; t <= brokenOffAfter; t += 0.25f) script.OnSkillActionTick(0.25f);
      script.OnSkillActionExit();
    });
    EXPECT_EQ(Calls("MyTriggerAllTargets").size(), brokenOffAfter > 2 ? 1u : 0u);
  }
}

}  // namespace
