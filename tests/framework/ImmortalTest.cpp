/*
 * Plays attack records on a summoned ally and checks when its hits land, whom they catch and in
 * whose name they are dealt. Play wraps a record as skill 1201, runs it through SkillActions in
 * fixed ticks and turns the journal's damage calls into lines; Hit builds the line expected for
 * damage dealt by the player. The fixture keeps a monster 100 to the side of the ally, who faces
 * along y, so the numbers in the records decide whether it is caught.
 */
#include "framework/monster/Immortals.h"

#include "headless/characters/Ally.h"
#include "tests/Fixture.h"

namespace {

struct ImmortalTest : Fixture {
  // The order of these members matters: they are initialised from top to bottom, and the ally
  // needs its summoner.
  Hero& summoner = Player({0, 0, 0});
  Ally& ally = world.Put<Ally>("ally", "Scripts/Monster/JY_LFQS_000", Vector3(1000, 0, 0), summoner);
  Mob& beside = Monster("Scripts/Monster/JY_LFQS_000", {1100, 0, 0});

  ImmortalTest() {
    ally.hasWill = false;
    ally.direction = {0, 1, 0};
  }
  // The time of each damage, by whom it was dealt, its entry and its target.
  Lines Play(const ActionsInfo& record) {
    journal.calls.clear();
    const SkillSet skills = {{1201, ImmortalSkill{record}}};
    SkillActions actions(ally, skills, world.client.log);
    actions.OnEnter(1201);
    // The clock moves on after an unfinished tick, so the first tick is stamped 0 and a hit at 1 s
    // falls into the ninth, after eight steps of 0.125. That step is exact in binary, which lets
    // the times be compared as text.
    for (journal.now = 0; !actions.OnTick(0.125f); journal.now += 0.125) {
    }
    actions.OnExit();
    Lines hits;
    for (const Journal::Call& call : journal.calls) {
      if (call.name == "DelayAttackTargetWithSkillIndex" || call.name == "RangedAttackCurTarget_Long")
        hits.push_back(fmt::format("{} {} {}", call.time, call.who, call.arguments));
    }
    return hits;
  }
  std::string Hit(double time, int entry, const Mob& target) {
    return fmt::format("{} player 1201, {}, {}, 0", time, entry, target.GetKey());
  }
};

TEST_F(ImmortalTest, HitsInTheNameOfItsSummoner) {
  const Mob& ahead = Monster("Scripts/Monster/JY_LFQS_000", {1000, 400, 0});
  const Mob& atSummoner = Monster("Scripts/Monster/JY_LFQS_000", {200, 0, 0});
  // Circles are laid around the ally, or 400 in front of it with Ahead, which puts the centre on
  // the monster at (1000, 400, 0). The cone goes out from the summoner instead: it catches the
  // monster 200 from him and none near the ally. The last entry has neither shape nor target and
  // hits nobody.
  EXPECT_EQ(Play({.m_damageActions = {At(0.5f).Circle(200).KnockBack(0.1f, 50, KnockBack_Center),
                                      At(1).Circle(200).Ahead(400), At(1.5f).Cone(300, 90), At(1.5f)},
                  .m_fActionTime = 2}),
            (Lines{Hit(0.5, 0, beside), Hit(1, 1, ahead), Hit(1.5, 2, atSummoner)}));
  EXPECT_EQ(Calls("ApplyKnockBack"), Lines{"(0, 1, 0), 0.1, 50"});    // the way that the immortal faces
  EXPECT_EQ(Calls("EnableUpdateMotionDeltaFromHBT"), Lines{"true"});  // and it stays so
  summoner.Remove();
  world.Frame();
  EXPECT_EQ(Play({.m_damageActions = {At(0.5f).Circle(200)}, .m_fActionTime = 1}), Lines{});
}

TEST_F(ImmortalTest, FightsWithoutAController) {
  struct Uncontrolled : Ally {
    // SceneEntity is a virtual base, so the most derived class has to construct it itself.
    Uncontrolled(World& world, Character& caster)
        : SceneEntity(world.client),
          Ally(world, "alone", "Scripts/Monster/JY_LFQS_000", {1000, 0, 0}, caster) {}
    RPG_AiControllerComponent* GetController() override { return nullptr; }
  };
  // The record turns to the target before it hits, and that turn has to manage with a null
  // controller.
  auto& alone = world.Put<Uncontrolled>(summoner);
  alone.hasWill = false;
  const SkillSet skills = {
      {1201, ImmortalSkill{
                 {.m_damageActions = {At(0).Circle(200)}, .m_fActionTime = 0.1f, .m_fTurnToTarget = true}}}};
  SkillActions actions(alone, skills, world.client.log);
  actions.OnEnter(1201);
  while (!actions.OnTick(0.125f)) {
  }
  actions.OnExit();
  EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex").size(), 1u);
}

TEST_F(ImmortalTest, RepeatsHitsAndTurnsBeforeEach) {
  EXPECT_EQ(Play({.m_damageActions = {At(1).Circle(200).Repeat(3, 0.25f)},
                  .m_fActionTime = 2,
                  .m_fTurnToTarget = true}),
            (Lines{Hit(1, 0, beside), Hit(1.25, 0, beside), Hit(1.5, 0, beside)}));
  EXPECT_EQ(Calls("TurnToTarget").size(), 3u);
}

TEST_F(ImmortalTest, LaterHitsShareTheLastEntryOfTheData) {
  const Lines hits =
      Play({.m_damageActions = {Each(Every(0, 0, 12), {At(0).Circle(200)}), At(0).Projectile(90, true)}});
  // Twelve circles and one shot make thirteen. Entries run from 0 to 9, and the circles at index
  // 10 and 11 use 9 again, while the shot at index 12 reports 12.
  ASSERT_EQ(hits.size(), 13u);
  EXPECT_EQ(hits[8], Hit(0, 8, beside));
  EXPECT_EQ(hits[9], Hit(0, 9, beside));
  EXPECT_EQ(hits[11], Hit(0, 9, beside));
  EXPECT_EQ(hits[12], "0 ally true, 90, 1201, 12");  // but shots have their own
}

TEST_F(ImmortalTest, StrikesTheSpotThatItHasMarked) {
  DamageAction hit = At(1).Circle(50);
  hit.m_FocusTime = 0.5f;
  const ActionsInfo record = {.m_damageActions = {hit},
                              .strike = ImmortalMarkedStrike{.mark = {"warning", 2}, .effect = {"strike"}},
                              .m_fActionTime = 1.5f};
  // The target is 100 away and the circle reaches 50, so a hit around the ally itself would miss.
  // It lands because it is laid around the marked spot.
  ally.target = &beside;
  EXPECT_EQ(Play(record), Lines{Hit(1, 0, beside)});
  EXPECT_EQ(Calls("PerfromEffectOnTarget"), (Lines{"(1100, 0, 0), warning, 2", "(1100, 0, 0), strike, 1"}));
  ally.target = nullptr;
  const Mob& ahead = Monster("Scripts/Monster/JY_LFQS_000", {1000, 400, 0});
  EXPECT_EQ(Play(record), Lines{Hit(1, 0, ahead)});
}

}  // namespace
