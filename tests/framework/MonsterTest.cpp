/*
 * Runs monster scripts in a recorded world and compares the calls they make, from single hits and
 * shots to whole skills, stuns, freezes, phases, deaths and boss intros. With swaps a monster's
 * registered script for one with the test's own settings, and Play takes one skill through enter,
 * ticks and exit. The tests of stuns and freezes keep the registered scripts and move the time
 * through world.Run or the clock. The journal grows over a test until it is cleared, so a count
 * can include calls from further up.
 */
#include "framework/monster/Monster.h"

#include "tests/Fixture.h"

namespace {

constexpr std::string_view boss = "Scripts/Monster/BOSS_LFQS_000";
constexpr std::string_view elite = "Scripts/Monster/JYFB/JYJY_LFQS_000";

// A monster with settings of the test's own in place of a registered script.
struct MonsterTest : Fixture {
  ::Monster& With(const MonsterSettings& settings, Vector3 position = {0, 0, 0}) {
    // The type is written ::Monster because the fixture's Monster function hides it in here. The
    // reference is taken before the move, since the pointer is null afterwards; the mob owns the
    // script from then on.
    Mob& mob = Monster(boss, position);
    mob.scripts.clear();
    auto script = std::make_unique<::Monster>(mob, settings);
    ::Monster& added = *script;
    mob.scripts.push_back(std::move(script));
    return added;
  }
  // Frames until the skill is over.
  int Play(::Monster& monster, int skill, float dt = 0.5f) {
    // Counting starts at one because the tick that reports the end counts too. A skill that didn't
    // report it would hang the test.
    monster.OnSkillActionEnter(skill);
    int frames = 1;
    while (!monster.OnSkillActionTick(dt)) ++frames;
    monster.OnSkillActionExit();
    return frames;
  }
  Lines All(std::initializer_list<std::string_view> names) {
    // Keeps the names in the order of the calls, so that a test can check the order across several
    // kinds of call.
    Lines found;
    for (const Journal::Call& call : journal.calls) {
      if (std::find(names.begin(), names.end(), call.name) != names.end()) found.push_back(call.name);
    }
    return found;
  }
};

TEST_F(MonsterTest, PlaysARecordAndReportsItsEndOneFrameLater) {
  // The list gives the hit at 1 s before the one at 0.5 s, yet the damage comes out as entry 0 and
  // then entry 1, with a turn to the target ahead of each. OnBreakTime runs at a normal end as
  // well, before the motion is switched back.
  const MonsterSettings settings = {
      .skills = {{1, ActionsInfo{.m_damageActions = {At(1).Circle(200), At(0.5f).Circle(200)},
                                 .m_fActionTime = 2,
                                 .m_fActionDistance = 120,
                                 .m_fTurnToTarget = true,
                                 .OnBreakTime = GiveCameraBack}}}};
  ::Monster& monster = With(settings);
  Player();
  EXPECT_EQ(Play(monster, 1), 6);  // starts, four steps to 2 s, and the answer
  EXPECT_EQ(All({"EnableUpdateMotionDeltaFromHBT", "UpdateSkillMotionScaleToTarget", "TurnToTarget",
                 "DelayAttackTargetWithSkillIndex", "ReplaceCameraAndUIToPlayer"}),
            (Lines{"EnableUpdateMotionDeltaFromHBT", "UpdateSkillMotionScaleToTarget", "TurnToTarget",
                   "DelayAttackTargetWithSkillIndex", "TurnToTarget", "DelayAttackTargetWithSkillIndex",
                   "ReplaceCameraAndUIToPlayer", "EnableUpdateMotionDeltaFromHBT"}));
  EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex"), (Lines{"1, 0, player, 0", "1, 1, player, 0"}));
  EXPECT_EQ(Play(monster, 9), 1);  // a slot without a skill
}

struct HitCase {
  const char* name;
  DamageAction hit;
  // The calls expected on the player. Damage isn't among them, because the journal keeps it under
  // the attacker.
  Lines reactions;
};

TEST_F(MonsterTest, AppliesWhatAHitCarries) {
  Player({100, 0, 0});
  // The player stands 100 away along x, so a push goes (1, 0, 0) and TargetToAttacker_Dir turns it
  // into (-1, 0, 0). One hit may push and knock down together. A push of distance 0 is dropped
  // along with its SetWordVar call.
  const std::vector<HitCase> cases = {
      {"both reactions",
       At(0).Cone(200, 90).KnockBack(0.5f, 100, KnockBack_Roll).KnockDown(KnockDown_Down),
       {"SetWordVar(SelectKnockBack, 4)", "ApplyKnockBack((1, 0, 0), 0.5, 100)",
        "SetWordVar(SelectKnockDown, 0)", "ApplyKnockDown()"}},
      {"pulls",
       At(0).Rect(200, 50).KnockBack(0.5f, 100, KnockBack_Center, TargetToAttacker_Dir),
       {"SetWordVar(SelectKnockBack, 2)", "ApplyKnockBack((-1, 0, 0), 0.5, 100)"}},
      {"no distance", At(0).Circle(200).KnockBack(0.5f, 0, KnockBack_Center), {}},
      {"out of reach", At(0).Circle(50).KnockDown(KnockDown_Down), {}},
      {"behind it", At(0).Cone(200, 90).KnockDown(KnockDown_Down), {}},
  };
  Mob& mob = Monster(boss);
  for (const HitCase& each : cases) {
    SCOPED_TRACE(each.name);
    mob.direction = each.name == std::string("behind it") ? Vector3(-1, 0, 0) : Vector3(1, 0, 0);
    journal.calls.clear();
    // The last argument counts entries from one and the damage reports them from zero: 2 comes out
    // as the 1 in "3, 1, player, 0".
    DoCommonUseSkillAttack(each.hit, mob, 3, 2);
    EXPECT_EQ(journal.All("player"), each.reactions);
  }
  // without a shape: the current target, if there is one
  journal.calls.clear();
  DoCommonUseSkillAttack(At(0), mob, 3, 2);
  EXPECT_TRUE(journal.calls.empty());
  mob.target = world.hero;
  DoCommonUseSkillAttack(At(0), mob, 3, 2);
  EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex"), Lines{"3, 1, player, 0"});
}

TEST_F(MonsterTest, ShapeAttacksKnockBackOrDownButNeverBoth) {
  Player({100, 0, 0});
  Mob& mob = Monster(boss);
  DamageAction hit = At(0).Cone(200, 90).KnockDown(KnockDown_Down);
  FanShapedSkillAttack(hit, mob, 1, 1);
  EXPECT_EQ(Calls("ApplyKnockDown").size(), 1u);
  // What counts is that the time is set, not its value, so 0 already picks the push over the
  // knock-down. DoCommonUseSkillAttack differs on both points: it can do both, and it drops a push
  // without distance.
  hit.m_fKnockBackTime = 0;  // set is enough
  FanShapedSkillAttack(hit, mob, 1, 1);
  EXPECT_EQ(Calls("ApplyKnockBack"), Lines{"(1, 0, 0), 0, 0"});
  EXPECT_EQ(Calls("ApplyKnockDown").size(), 1u);
}

TEST_F(MonsterTest, FiresProjectilesByWhatIsSet) {
  Mob& mob = Monster(boss);
  DamageAction hit = At(0);
  DoCommonUseSkillRangeAttack(hit, mob, 2, 1);
  EXPECT_TRUE(journal.calls.empty());
  hit = hit.Projectile(6);
  DoCommonUseSkillRangeAttack(hit, mob, 2, 1);
  hit.Arc(25, 3);
  DoCommonUseSkillRangeAttack(hit, mob, 2, 1);
  // The settings pile up on one hit: the arc is still set here, and the scatter wins over it, just
  // as the arc won over the plain shot.
  hit.Scatter(10, -90, 180);
  DoCommonUseSkillRangeAttack(hit, mob, 2, 1);
  EXPECT_EQ(journal.All(), (Lines{"RangedAttackCurTarget_Long(false, 6, 2, 0)",
                                  "DoCamberRangedAttack(false, 6, 2, 0, 25, 3)",
                                  "DoSetOrRandomDirectionRangedAttack(false, 10, -90, 180, 6, 2, 0)"}));
}

TEST_F(MonsterTest, AStunAbortsTheSkillAndAngersByOneStep) {
  Player();
  Mob& mob = Monster(boss);
  auto& script = dynamic_cast<::Monster&>(*mob.scripts.front());
  mob.StartSkill(2);
  mob.ApplyKnockDown();
  world.Run(0.25f);
  // The second call shows that the stun runs the skill's exit, which takes back what its start
  // switched on.
  EXPECT_EQ(Calls("EnableUpdateMotionDeltaFromHBT"), (Lines{"true", "false"}));
  EXPECT_FLOAT_EQ(script.m_fAngryTime, World::FrameTime);
  mob.ApplyKnockBack({1, 0, 0}, 0.1f, 10);
  mob.ApplyKnockDown();
  world.Run(0.25f);
  EXPECT_FLOAT_EQ(script.m_fAngryTime,
                  2 * World::FrameTime);  // the first of the two was left before it could run
  EXPECT_TRUE(Calls("DelayAttackTargetWithSkillIndex").empty());
}

TEST_F(MonsterTest, AngerDecaysAfterCalmAndBreaksOutOfAStun) {
  Mob& mob = Monster(boss);
  auto& script = dynamic_cast<::Monster&>(*mob.scripts.front());
  // One stun is one think between two state changes. With the clock's step at 0.125 it adds 0.125
  // to the anger.
  const auto stun = [&] {
    script.OnFSMStateChange(Vornesk::kKnockDown);
    script.OnThink();
    script.OnFSMStateChange(Vornesk::kBehaviorTree);
  };
  world.clock.step = 0.125f;
  script.m_fAngryTime = 0.375f;
  stun();
  EXPECT_FLOAT_EQ(script.m_fAngryTime, 0.5f);  // the first stun of its life forgets nothing
  EXPECT_EQ(Calls("SetState").size(), 1u);     // past 0.4: out of the stun
  // Asking uses the answer up, so breaking out counts as anger once. A new threshold between 0.3
  // and 0.5 has been drawn by then.
  EXPECT_EQ(script.OnLeaf("IsAngryingAction"), NodeStatus::SUCCESS);
  EXPECT_EQ(script.OnLeaf("IsAngryingAction"), NodeStatus::FAILURE);
  EXPECT_GE(script.m_fTimeToAngry, 0.3f);
  EXPECT_LE(script.m_fTimeToAngry, 0.5f);

  // The anger of 0.375 after this stun lies within the range of the drawn threshold, so breaking
  // out is a matter of chance here and only the anger is checked.
  script.m_fAngryTime = 0.25f;
  world.clock.now += 3;  // exactly the grace
  stun();
  EXPECT_FLOAT_EQ(script.m_fAngryTime, 0.375f);
  // The loss stops at zero: 0.375 less 0.8 would be -0.425, and the stun's 0.125 on top would
  // leave -0.3 instead of 0.125.
  world.clock.now += 4;
  stun();
  EXPECT_FLOAT_EQ(script.m_fAngryTime, 0.125f);  // 4 s at 0.2 took all of it
}

TEST_F(MonsterTest, FreezesForTheSecondsOfTheRequest) {
  Mob& mob = Monster(elite);
  mob.PauseMeForDalo(5);  // before its first frame: ignored
  world.Run(0.5f);
  EXPECT_TRUE(Calls("SetFloatVar").empty());
  // The second counts from here: the monster is still frozen at 0.9 s and released by 1.2 s. It
  // passes through kShowTime before its tree takes over again.
  mob.PauseMeForDalo(1);
  world.Run(0.9f);
  EXPECT_EQ(mob.state, Vornesk::kPauseMe);
  EXPECT_EQ(Calls("SetFloatVar"), Lines{"AttackAniPlaySpeed, 0"});
  world.Run(0.3f);
  EXPECT_EQ(mob.state, Vornesk::kShowTime);
  EXPECT_EQ(Calls("SetFloatVar").back(), "AttackAniPlaySpeed, 1");
  world.Run(1);
  EXPECT_EQ(mob.state, Vornesk::kBehaviorTree);
}

TEST_F(MonsterTest, FiresOnePhaseAReport) {
  // A phase needs a fraction below its threshold, so 0.9 itself fires nothing. A drop to 0.1
  // passes all three, but a report takes just the next in the list, so it takes three reports to
  // catch up.
  const MonsterSettings settings = {
      .phases = {{0.9f, {"MonsterTrigger1"}}, {0.6f, {"Missing"}}, {0.3f, {"A", "B"}}}};
  ::Monster& monster = With(settings);
  for (const char* key : {"MonsterTrigger1", "A", "B"}) world.Add(key);
  const auto fired = [&](float fraction) {
    journal.calls.clear();
    monster.NofityCurHpPercent(fraction);
    return journal.calls.size();
  };
  EXPECT_EQ(fired(0.9f), 0u);
  EXPECT_EQ(fired(0.1f), 1u);
  EXPECT_EQ(fired(0.1f), 0u);  // the missing trigger is used up
  EXPECT_EQ(fired(0.1f), 2u);
  EXPECT_EQ(fired(0.1f), 0u);
}

TEST_F(MonsterTest, AnswersItsLeavesByName) {
  // The two armour leaves aren't in the table; they are answered by the monster itself. An empty
  // coordinate in TeleportTo keeps the monster's own, so from (1, 2, 3) it goes to (5, 2, 7).
  const MonsterSettings settings = {
      .armour = true,
      .leaves = {{"IsAttackOver", [](::Monster& monster) { return monster.IsAttackOver(); }},
                 {"ShadowActivation", FireTriggers({"MonsterTrigger1"})},
                 {"Transmit", TeleportTo(5, {}, 7)},
                 {"SetMoveToTargetPos", SetPointWithoutTarget({0, 0, 2123})},
                 {"PauseMonsterInScene", PauseOthers(7)},
                 {"KillSelfByScript", KillSelfByScript}}};
  ::Monster& monster = With(settings, {1, 2, 3});
  Monster(elite);
  world.Add("MonsterTrigger1");
  const auto ask = [&](std::string_view name) { return monster.OnLeaf(name); };
  constexpr auto yes = NodeStatus::SUCCESS;
  constexpr auto no = NodeStatus::FAILURE;
  EXPECT_EQ(ask("NoSuchLeaf"), no);
  // Three questions succeed, the fourth fails, and then the count starts over.
  for (NodeStatus answer : {yes, yes, yes, no, yes}) EXPECT_EQ(ask("IsAttackOver"), answer);
  monster.OnArmourBroken();
  monster.OnArmourRenew();  // withdraws the break
  EXPECT_EQ(ask("IsArmourBroken"), no);
  EXPECT_EQ(ask("IsArmourRenew"), yes);
  EXPECT_EQ(ask("IsArmourRenew"), no);
  EXPECT_EQ(ask("ShadowActivation"), yes);
  EXPECT_EQ(ask("Transmit"), yes);
  EXPECT_EQ(ask("SetMoveToTargetPos"), std::nullopt);
  EXPECT_EQ(ask("PauseMonsterInScene"), yes);
  EXPECT_EQ(ask("KillSelfByScript"), yes);
  EXPECT_EQ(Calls("MyTriggerAllTargets").size(), 1u);
  EXPECT_EQ(Calls("Teleport"), Lines{"(5, 2, 7)"});
  // One call, for the elite: the monster that asks leaves itself out.
  EXPECT_EQ(Calls("PauseMeForDalo"), Lines{"7"});
  EXPECT_EQ(Calls("Remove").size(), 1u);
}

TEST_F(MonsterTest, DiesAndOpensItsArena) {
  // A gap in the numbers doesn't end the search, so MTT2 is removed all the same.
  Thing& blocker = world.Add("MTT2");  // there is no MTT1
  Monster(boss).Call([](Script& script) { script.OnDie(); });
  EXPECT_EQ(Calls("SetDeathDissolveDelay"), Lines{"3"});
  EXPECT_TRUE(blocker.removed);
  for (int i = 0; i < 50; ++i) Monster(elite).Call([](Script& script) { script.OnDie(); });
  // Elites draw their delay by chance, hence the fifty deaths, and the bounds leave a little room
  // around 0.6 and 1.5. The boss's 3 is still in the journal and has to be let through.
  for (const std::string& seconds : Calls("SetDeathDissolveDelay")) {
    EXPECT_TRUE(seconds == "3" || (std::stof(seconds) > 0.59f && std::stof(seconds) < 1.51f)) << seconds;
  }
}

TEST_F(MonsterTest, IntroducesABoss) {
  Mob& mob = Monster(boss);
  StartBossIntro(Intro::Shared, mob);  // without a player nothing is switched off
  EXPECT_EQ(Calls("Print"), Lines{"Error:OnEventCameraStart getLocalPlayer = nil "});
  EXPECT_TRUE(world.game.playing.input);
  Player();
  journal.calls.clear();
  StartBossIntro(Intro::Shared, mob);
  OnBossIntroEvent(Intro::Shared, mob, "Camera_UI");
  EXPECT_EQ(journal.All(), (Lines{"SetState(0)", "ShowCurrentShowingUIs(false)", "SetInputEnabled(false)",
                                  "ShowInputMap(0, false)", "OnShowBossBornWarn()",
                                  fmt::format("AddToFakeDepthOfField({})", mob.GetKey()),
                                  "SetNameForBossRebornUI(BOSS_LFQS_000)"}));
  journal.calls.clear();
  StartBossIntro(Intro::BannerAndMap, mob);
  EndBossIntro(Intro::BannerAndMap, mob);
  EXPECT_EQ(journal.All(), (Lines{"ShowCurrentShowingUIs(false)", "SetInputEnabled(false)",
                                  "ShowInputMap(0, false)", "Load(0, 0)", "Display_SetVisible(true)",
                                  "ReplaceCameraAndUIToPlayer()", "ShowInputMap(0, true)"}));

  // The view comes back however the intro ends, and a body that goes later doesn't take it from anybody.
  const MonsterSettings settings = {.intro = {.plays = true, .slowStop = true}};
  ::Monster& monster = With(settings);
  // Asks for exactly one call, so giving the view back twice would fail too.
  const auto givesBack = [&](auto callback) {
    journal.calls.clear();
    callback();
    return Calls("ReplaceCameraAndUIToPlayer").size() == 1;
  };
  EXPECT_TRUE(givesBack([&] { monster.OnAnimationEvent("SlowStop", 0); }));
  // Each round starts the camera again, because an ending uses up the one return. Whichever of the
  // three comes first gives the view back, and the callbacks after it find nothing left to give.
  for (void (Script::*ends)() : {&Script::OnEventCameraEnd, &Script::OnDie, &Script::OnDestroy}) {
    monster.OnEventCameraStart();
    EXPECT_TRUE(givesBack([&] { (monster.*ends)(); }));
    for (void (Script::*late)() : {&Script::OnEventCameraEnd, &Script::OnDestroy})
      EXPECT_FALSE(givesBack([&] { (monster.*late)(); }));
  }
}

TEST_F(MonsterTest, StrikesTheSpotsItHasAimedAt) {
  const Particle warning = {"warning", 1};
  // Entries are numbered among the hits alone: in skill 1 the hit at 1.5 s follows an aim and a
  // warning and is still entry 0. In skill 2, Each lays its three steps down twice, shifted by 0
  // and 1 s, so the second aim falls at 1.5 s.
  const MonsterSettings settings = {
      .skills = {
          {1, {.m_damageActions = {Aim(AtEntry), Show(0.5f, warning), At(1.5f).Spot(100), At(2).Circle(50)}}},
          {2, {.m_damageActions = {Each({0, 1}, {Aim(0.5f), Show(0.5f, warning), At(1).Spot(100)})}}},
          {3,
           {.m_damageActions = {Aim(0, AtTarget, {{0, 0, 0}, {0, 900, 0}, {50, 0, 0}}),
                                Show(0, warning).On(2), InTurn(Every(0.5f, 0.5f, 3), {At(0).Spot(100)}),
                                At(2).Spot(100).As(9)}}},
          {4, {.m_damageActions = {Aim(0, AtSelf), At(0).Circle(500).Repeat(2, 0.5f).As([](int caught) {
                                     // Gets the number of characters caught and returns the entry
                                     // counted from one: with one caught it gives 7, which the
                                     // damage shows as 6.
                                     return caught == 1 ? 7 : 0;
                                   })}}}}};
  ::Monster& monster = With(settings);
  auto& mob = dynamic_cast<Mob&>(monster.self);
  Play(monster, 1);  // without a target it runs on to its end
  EXPECT_TRUE(journal.Of("PerfromEffectOnTarget").empty());

  struct Case {
    int skill;
    Lines warnings, damage;
  };
  // Skill 3 aims at (300, 0, 0), (300, 900, 0) and (350, 0, 0). Its hits in turn take one spot
  // apiece; the second misses, so entry 1 is absent. The hit at 2 s names no spot and strikes all
  // three. The player is within 100 of the first and the third, so he is hit twice, as entry 8
  // from As(9).
  for (const Case& each :
       std::vector<Case>{{1, {"(300, 0, 0), warning, 1"}, {"1, 0, player, 0"}},
                         {2,
                          {"(301, 0, 0), warning, 1", "(303, 0, 0), warning, 1"},
                          {"2, 0, player, 0", "2, 1, player, 0"}},
                         {3,
                          {"(300, 900, 0), warning, 1"},
                          {"3, 0, player, 0", "3, 2, player, 0", "3, 8, player, 0", "3, 8, player, 0"}},
                         {4, {}, {"4, 6, player, 0", "4, 6, player, 0"}}}) {
    SCOPED_TRACE(each.skill);
    Hero& player = world.hero ? *world.hero : Player();
    player.position = {300, 0, 0};
    mob.target = &player;
    journal.calls.clear();
    // The player moves 1 along x after each unfinished tick, so he is at 301 at 0.5 s and at 303
    // at 1.5 s, when skill 2 aims. Skill 1 keeps the 300 from its entry.
    monster.OnSkillActionEnter(each.skill);
    while (!monster.OnSkillActionTick(0.5f)) player.position.x += 1;
    monster.OnSkillActionExit();
    EXPECT_EQ(Calls("PerfromEffectOnTarget"), each.warnings);
    EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex"), each.damage);
  }
}

TEST_F(MonsterTest, IsWhatItsSkillSaysUntilThatEnds) {
  const MonsterSettings settings = {
      .skills = {{1,
                  {.m_damageActions = {SwitchOn(1, MovesToTarget), SwitchOff(2, Unharmable)},
                   .m_fActionTime = 3,
                   .rootMotion = false,
                   .during = Unharmable | Unbreakable | PassesCharacters}}}};
  ::Monster& monster = With(settings);
  auto& mob = dynamic_cast<Mob&>(monster.self);
  const std::function<void()> ends[] = {[&] { monster.OnSkillActionExit(); },
                                        [&] { monster.OnSkillActionEnter(2); }};  // another one replaces it
  for (const auto& end : ends) {
    // The first tick is at 0 s and they are 0.5 s apart, so the switch at 1 s comes with the third
    // and the one at 2 s with the fifth. Seven ticks don't finish a skill of 3 s, so each round
    // cuts it short.
    for (int frames = 0; frames < 8; ++frames) {  // at any of them
      SCOPED_TRACE(frames);
      monster.OnSkillActionEnter(1);
      EXPECT_TRUE(mob.traces.unbreakable && mob.traces.unharmable && mob.traces.passesCharacters);
      for (int i = 0; i < frames; ++i) monster.OnSkillActionTick(0.5f);
      EXPECT_EQ(mob.traces.movesToTarget, frames >= 3);
      EXPECT_EQ(mob.traces.unharmable, frames < 5);
      end();
      // Both ways of ending must put back what was set at the entry as well as what was switched
      // on later.
      EXPECT_EQ(mob.traces, Traces());
    }
  }
  EXPECT_TRUE(Calls("EnableUpdateMotionDeltaFromHBT").empty());
}

}  // namespace
