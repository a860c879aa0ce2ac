/*
 * Drives a player's script through blows, dashes and skills and compares the calls a journal
 * records with the expected ones. A test either steps the script itself through Frames, which
 * calls nothing but OnThink, or lets world.Run move everything together. Use swaps the script for
 * one built from the test's own settings. Recorded calls pile up until journal.calls is cleared,
 * so a later expectation still sees the earlier ones.
 */
#include "client/GlobalScript.h"
#include "framework/player/SkillAttacking.h"
#include "framework/player/Skills.h"
#include "tests/Fixture.h"

namespace {

struct PlayerTest : Fixture {
  // Inside this struct the name Player means the fixture's method, hence ::Player for the script
  // class.
  Hero& hero = Player({0, 0, 0});
  Mob& enemy = Monster("Scripts/Monster/JY_LFQS_000", {60, 0, 0});

  // Leads the player's script by hand, without the controller's own moves.
  template <class Done>
  void Frames(::Player& player, Done done) {
    world.clock.step = World::FrameTime;
    // The condition is checked before each step, so one that holds already takes none. After 640
    // steps the loop gives up, and the next expectation fails instead of the test hanging.
    for (int i = 0; i < 32 * 20 && !done(); ++i) player.OnThink();
  }
  void Use(const PlayerSettings& settings) {
    // Destroys the script the hero came with, so a reference got from Script() earlier must not be
    // used afterwards.
    hero.scripts.clear();
    hero.scripts.push_back(std::make_unique<::Player>(hero, settings));
  }
  ::Player& Script() { return dynamic_cast<::Player&>(*hero.scripts.front()); }
};

TEST_F(PlayerTest, ComboGoesOnWhileTheButtonIsHeld) {
  hero.input.attack = true;
  Script().OnFSMStateChange(Vornesk::kMeleeAttacking);
  Frames(Script(), [&] { return Calls("DelayAttackTargetWithSkillIndex").size() == 6; });
  const std::string key = enemy.GetKey();
  Lines hits;
  // The combo counts its hits from 0 to 4, and the sixth is number 0 again. The patterns aren't
  // constant expressions inside the loop, so fmt::runtime is needed to pass them.
  for (const char* hit :
       {"12, 0, {}, 0", "12, 1, {}, 1", "12, 2, {}, 0", "12, 3, {}, 0", "12, 4, {}, 0", "12, 0, {}, 0"}) {
    hits.push_back(fmt::format(fmt::runtime(hit), key));
  }
  EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex"), hits);
  EXPECT_EQ(Calls("TriggerEvent"),
            (Lines{"MeleeAttackStart", "MeleeAttack", "MeleeAttack", "MeleeAttack", "MeleeAttackStart"}));
  hero.input.attack = false;
  hero.input.move = true;  // a continue that is latched already goes first
  Frames(Script(), [&] { return !Calls("SetState").empty(); });
  EXPECT_EQ(Calls("SetState"), Lines{std::to_string(Vornesk::kMoving)});
}

TEST_F(PlayerTest, DashStrikesEachEnemyOnceAndLeadsIntoTheCombo) {
  Script().OnFSMStateChange(Vornesk::kDashing);
  // One step before the button goes down, so that the press falls within the dash.
  Script().OnThink();
  hero.input.attack = true;
  Frames(Script(), [&] { return !Calls("SetState").empty(); });
  EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex"), Lines{"28, 0, " + enemy.GetKey() + ", 0"});
  EXPECT_EQ(Calls("SetState"), Lines{std::to_string(Vornesk::kMeleeAttacking)});
}

TEST_F(PlayerTest, TheDisplayShowsNothingOfAnotherPlayersSkills) {
  for (const char* movie : {"UI/SkillGuideOperation.swf", "UI/UI_SkillProcess.swf"})
    world.movies.Load(movie, 0, 0);
  const auto join = [&]() -> Hero& {
    return world.AddPlayer("Scripts/Player/PlayerSuRuoQin_Ice", {0, 0, 0});
  };
  Hero& other = join();
  Hero& own = join();
  const auto shown = [&](Hero& player, int skill) {
    journal.calls.clear();
    player.Use(skill);
    world.Run(1);
    return std::pair(!Calls("SkillTimerEndFail").empty(), !Calls("handleProgressUpdate").empty());
  };
  EXPECT_EQ(shown(other, gSkillID::JiQiangSiChongZou), std::pair(false, false));
  EXPECT_EQ(shown(own, gSkillID::JiQiangSiChongZou), std::pair(true, true));

  own.Use(gSkillID::Reborn);
  world.Run(1);
  // The other player's skill is broken off while that of own still runs, and its cleanup must
  // leave the shared effect on.
  other.Use(gSkillID::Reborn);
  other.Request(Vornesk::kIdling);
  world.Frame();
  EXPECT_TRUE(world.game.playing.rebornEffect);
  world.Run(2);
  // The reverse case: the effect of own has run out by now, and the other player's start must not
  // switch it on.
  other.Use(gSkillID::Reborn);
  world.Frame();
  EXPECT_FALSE(world.game.playing.rebornEffect);
}

TEST_F(PlayerTest, TheClientAsksWhatAPlayerIsBuiltFrom) {
  GlobalScript& prefabs = world.Global("Scripts/PrefessionConfig");
  GlobalScript& properties = world.Global("Scripts/PlayerProperty");
  EXPECT_EQ(prefabs.GetProfessionPrefabPath(Vornesk::Profession_SuRuoQin, Vornesk::Department_Second),
            "Prefabs/Profession/Player_SuRuoQin_Ice.vprefab");
  EXPECT_EQ(
      prefabs.GetProfessionPrefabPath(Vornesk::Profession_XuanYuanHuang, static_cast<Vornesk::Department>(2)),
      "");
  EXPECT_EQ(Calls("Print"), Lines{"Dalo - Invalid profession:1"});
  EXPECT_EQ(properties.GetPlayerProperty(2, 10, 1.5f), 15);
  EXPECT_EQ(properties.GetPlayerProperty(4, 10, 1.5f), std::nullopt);
}

// Skill 5 leads on to 6, and 6 has 5 as its next, so a press that counted twice would show as a
// third start. Skill 5 has its hit at 0.25, its break time at 0.5 and its end at 1.
const PlayerSettings chained = {
    .states = {},
    .skills = {{5,
                PlayerActionsInfo{
                    .m_damageActions = {At(0.25f).Cone(100, 90).KnockBack(0.3f, 50, KnockBack_Left).Stop(0)},
                    .m_fBreakTime = 0.5f,
                    .m_fActionTime = 1,
                    .m_fDodgeTime = 0.25f,
                    .chain = {.A = 6, .resets = Chain::Open, .next = 6, .closes = Chain::AtEnd}}},
               {6, PlayerActionsInfo{.m_fBreakTime = 0.25f, .m_fActionTime = 0.5f, .chain = {.next = 5}}}}};

TEST_F(PlayerTest, SkillsFollowOneAnotherAndAreReportedOnce) {
  Use(chained);
  hero.Fire(5);
  world.Run(0.3f);
  // Pressed at 0.3, before the break time of 0.5; the run below ends at 0.3 + 0.25 = 0.55, just
  // past it. The button is let go there, before skill 6 reaches its own break time.
  hero.input.button = Vornesk::SKILL_BUTTON_TYPE_A;
  world.Run(0.25f);  // into the next skill, which it doesn't lead on as well
  hero.input = {};
  world.Run(2);
  const Lines all = journal.All("player");
  Lines reports;
  for (const std::string& call : all) {
    // The order of these calls matters: the follow-up is asked for while 5 still runs, and 5
    // reports its finish before 6 reports its start.
    if (call.compare(0, 7, "OnSkill") == 0 || call.compare(0, 4, "Fire") == 0) reports.push_back(call);
  }
  EXPECT_EQ(reports, (Lines{"OnSkillStart(5)", "FireSkillAttack(6)", "OnSkillFinish(5)", "OnSkillStart(6)",
                            "OnSkillFinish(6)"}));
  EXPECT_EQ(Calls("SetASkillIDResetTime"), Lines{"2"});
  EXPECT_EQ(Calls("SetDodgeLockTime"), Lines{"0.25"});
  EXPECT_EQ(hero.state, Vornesk::kIdling);
  // The journal was not cleared, so the single 6 below comes from the first round; a second would
  // mean that the old press was remembered.
  hero.Fire(5);
  world.Run(2);
  EXPECT_EQ(Calls("FireSkillAttack"), Lines{"6"}) << "it leads on, though nothing was pressed this time";
}

TEST_F(PlayerTest, ASkillWhoseFollowUpTheClientRefusesEndsASecondLater) {
  Use(chained);
  // The id goes first, because OnFSMStateChange carries only the state and can't tell which skill
  // is meant.
  Script().OnSetCurSkillID(5);
  Script().OnFSMStateChange(Vornesk::kSkillAttacking);
  hero.input.button = Vornesk::SKILL_BUTTON_TYPE_A;
  Frames(Script(), [&] { return !Calls("FireSkillAttack").empty(); });
  int frames = 0;
  // The condition does the counting: 30 steps are taken and the 31st check stops.
  Frames(Script(), [&] { return ++frames > 30; });
  EXPECT_EQ(Calls("SetState"), Lines{});
  Frames(Script(), [&] { return !Calls("SetState").empty(); });
  EXPECT_EQ(Calls("SetState"), Lines{std::to_string(Vornesk::kIdling)});
}

TEST_F(PlayerTest, ASkillBrokenDuringItsHitStopLeavesNothingFrozen) {
  Use(chained);
  hero.Fire(5);
  // The hit at 0.25 has begun its stop. Leaving the skill now has to undo it, or the animation
  // would stay at speed 0 in the states that follow.
  world.Run(0.35f);
  EXPECT_EQ(Calls("SetFloatVar").back(), "AttackAniPlaySpeed, 0");
  hero.Request(Vornesk::kKnockDown);
  world.Run(0.1f);
  EXPECT_EQ(Calls("SetFloatVar").back(), "AttackAniPlaySpeed, 1");
  EXPECT_EQ(Calls("EnableUpdateMotionDeltaFromHBT").back(), "false");
  EXPECT_EQ(Calls("SetASkillIDResetTime").back(), "0");  // left before its break time
}

TEST_F(PlayerTest, UnknownSkillsEndAtOnceAndReportNothing) {
  Use(chained);
  hero.Fire(77);
  hero.Fire(78);
  world.Run(0.25f);
  EXPECT_EQ(hero.state, Vornesk::kIdling);
  hero.Fire(6);
  world.Run(1);
  EXPECT_EQ(Calls("OnSkillStart"), Lines{"6"});
  EXPECT_EQ(Calls("OnSkillFinish"), Lines{"6"});
}

// The client registers it again and leaves it while its routine runs.
struct LongLived : PlayerSkill {
  // Doesn't set alive, so that the instance made by the second registration can't hide the end of
  // the first. The flags are static because they are read after the object is gone.
  LongLived(::Player& owner, int) : m_owner(owner) {}
  ~LongLived() override { alive = false; }
  Routine OnTick() override {
    co_await NextFrame();
    m_owner.PostInitProperties();
    // This goes through m_owner, a member, although the line above has just registered the skill
    // anew, so the old object has to be kept until its routine returns.
    m_owner.OnFSMStateChange(Vornesk::kIdling);
    EXPECT_TRUE(alive);
    ended = true;
  }
  static inline bool alive, ended;
  ::Player& m_owner;
};

TEST_F(PlayerTest, ASkillThatIsRegisteredAgainLivesUntilItsRoutineIsOver) {
  world.ownedWeaponSkills = {2001};
  const PlayerSettings settings = {
      .states = {}, .weaponSkills = []() -> const std::vector<PlayerSkillEntry>& {
        static const std::vector<PlayerSkillEntry> all = {{2001, Plain<LongLived>{}}};
        return all;
      }};
  Use(settings);
  Script().PostInitProperties();
  LongLived::alive = true;
  hero.Fire(2001);
  world.Run(0.25f);
  EXPECT_TRUE(LongLived::ended);
  EXPECT_FALSE(LongLived::alive);
  EXPECT_EQ(Calls("OnSkillFinish"), Lines{"2001"});
}

TEST_F(PlayerTest, AHitCatchesThoseInItsShape) {
  const struct {
    DamageAction shape;
    float from, to;  // along the player's facing
  } cases[] = {{At(0).Cone(200, 90), 0, 200},
               {At(0).Cone(200, 360), -200, 200},
               {At(0).Cone(200, 360).Ahead(300), 100, 500},
               {At(0).Rect(600, 120), 0, 600}};
  for (const auto& [shape, from, to] : cases) {
    // Probes 10 inside and 10 outside both ends. A reach of 200 moved 300 ahead spans 100 to 500,
    // so 90 and 510 miss while 110 and 490 hit.
    for (const float x : {from - 10, from + 10, to - 10, to + 10}) {
      enemy.position.x = x;
      EXPECT_EQ(JuFengZhanStyleAttack(shape, hero, 5, 1), x > from && x < to) << from << " " << x;
    }
  }
}

TEST_F(PlayerTest, ShotsArriveLaterThanTheyAreFired) {
  Mob& gone = Monster("Scripts/Monster/JY_LFQS_000", {70, 0, 0});
  enemy.position = {583.3333f, 0, 0};
  SkillDefine::DelayAttackTarget({&enemy, &gone}, hero, 30, 2, 20, KnockBack_Center);
  // Removed while the shot is on its way, so only the enemy may be struck when it arrives, between
  // 0.45 and 0.55 seconds after firing.
  gone.Remove();
  world.Run(0.45f);
  EXPECT_TRUE(Calls("DelayAttackTargetWithSkillIndex").empty());
  world.Run(0.1f);
  EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex"), Lines{"30, 2, " + enemy.GetKey() + ", 0"});
  journal.calls.clear();
  SkillDefine::DelayCircleAttackTarget({&enemy}, hero, 30, 0, {.radialPush = 50, .m_fKnockBackTime = 1});
  EXPECT_EQ(Calls("ApplyRadialPush"), Lines{"player, 50"});  // at once, and nothing else
  EXPECT_TRUE(Calls("ApplyKnockBack").empty());
}

}  // namespace
