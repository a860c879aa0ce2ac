/*
 * Lets traps, pickups and scenery run against the clock and checks when they act and whom they
 * reach. Hazards are monsters beside a player, and their hits are counted over stretches of time;
 * props are plain things whose callbacks are fired by hand. The clock is never set back within a
 * test, so a stretch begins where the last one ended, and changing one length shifts all that
 * follow.
 */
#include <cstdio>
#include <set>

#include "framework/monster/Monster.h"
#include "headless/characters/Element.h"
#include "tests/Fixture.h"

namespace {

struct HazardTest : Fixture {
  Mob& Hazard(const std::string& script) { return Monster("Scripts/Monster/" + script); }
  // How often somebody is hit until then.
  size_t HitsIn(float seconds) {
    // Clearing first limits the count to this stretch. Calls looked up afterwards come from it as
    // well, until the next clearing.
    journal.calls.clear();
    world.Run(seconds);
    return Calls("DelayAttackTargetWithSkillIndex").size();
  }
  Hero& hero = Player({150, 0, 0});
};

TEST_F(HazardTest, ATrapHurtsForSevenSecondsInFourteenAndWanders) {
  Mob& trap = Hazard("HuoDongMonster/Trap_01");
  hero.traces.unharmable = true;
  hero.position.z = 199;
  // Thirteen hits in 6.9 s are about one each half second. The stretches then add up: at 7.1 s the
  // trap has moved, until 13.9 s it is quiet, and the last five seconds fall into its second
  // active time.
  EXPECT_EQ(HitsIn(6.9f), 13u);
  EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex").front().substr(0, 4), "0, 1");
  world.Run(0.2f);
  EXPECT_NE(trap.position, Vector3(0));
  EXPECT_LE(std::abs(trap.position.x), 200);
  EXPECT_EQ(HitsIn(6.8f), 0u);
  // One unit decides: with the trap at height 0 the hero at 199 was hit, with the trap at -1 he is
  // 200 above it and out of reach.
  trap.position = {0, 0, -1};
  EXPECT_EQ(HitsIn(5), 0u);  // too high above it
}

TEST_F(HazardTest, AFlameBurnsForOneSecondInFiveUntilItIsPutOut) {
  hero.traces.unharmable = true;
  Mob& jet = Hazard("ObstacleMonster/Fire_JingYing");
  EXPECT_EQ(HitsIn(1.25f), 0u);
  // The first flame falls between 1.25 and 2.1 s. The next two stretches run to 6 s and 6.45 s,
  // and the hits in the second of them show that it returns after about five seconds.
  EXPECT_EQ(HitsIn(0.85f), 4u);
  EXPECT_EQ(HitsIn(3.9f), 0u);
  EXPECT_EQ(HitsIn(0.45f), 2u);
  jet.Call([&](Script& script) { script.OnTrigger(jet, "Close"); });
  EXPECT_EQ(journal.All("Fire").back(), "SetVisible(false)");
  EXPECT_EQ(HitsIn(10), 0u);

  // The first jet is already shut, so a hit in these ten seconds could only come from this one,
  // which is stopped by its death instead of a trigger.
  Mob& other = Hazard("ObstacleMonster/Fire");
  other.Call([](Script& script) { script.OnDie(); });
  EXPECT_EQ(HitsIn(10), 0u);
}

TEST_F(HazardTest, AMechanismHurtsWhoeverTouchesIt) {
  Hazard("HuoDongMonster/LingWu_JiGuan");
  hero.traces.unharmable = hero.traces.unbreakable = true;
  EXPECT_EQ(HitsIn(1), 0u);
  hero.position.x = 30;
  EXPECT_GT(HitsIn(1), 1u);
}

TEST_F(HazardTest, AMushroomBlowsUpOnce) {
  // He stands far off while the scene loads, so that nothing is set off before he comes near.
  hero.position.x = 500;
  Mob& bomb = Hazard("ObstacleMonster/TriggerBomb");
  bomb.Call([](Script& script) { script.OnAfterSceneLoaded(); });
  EXPECT_EQ(HitsIn(3), 0u);
  hero.position = {100, 0, 1000};  // sets it off at any height
  EXPECT_EQ(HitsIn(1.3f), 0u);
  // He comes down after the fuse has been lit but before the blast, which therefore finds him. He
  // then stays for five seconds and is still hit just once.
  hero.position.z = 0;
  EXPECT_EQ(HitsIn(5), 1u);
  EXPECT_EQ(Calls("ApplyKnockBack").size(), 1u);
  EXPECT_EQ(Calls("Remove"), Lines{""});
}

TEST_F(HazardTest, AKegKnowsWhetherItWasHit) {
  Mob& keg = Hazard("ZhaYaoTong");
  const auto warns = [&] { return keg.GetScript<::Monster>()->OnLeaf("BombWarn"); };
  EXPECT_EQ(warns(), NodeStatus::FAILURE);
  keg.Call([&](Script& script) { script.OnBeHit(hero); });
  EXPECT_EQ(warns(), NodeStatus::SUCCESS);
  // Asking doesn't use the hit up: the leaf goes on succeeding.
  EXPECT_EQ(warns(), NodeStatus::SUCCESS);
}

TEST_F(HazardTest, APickupGoesOnlyToAPlayerAtItsHeight) {
  Mob& star = Hazard("HuoDongMonster/HD_DXX_01");
  const auto ask = [&] { return star.GetScript<::Monster>()->OnLeaf("KillSelfByScript"); };
  hero.position.z = 120;
  // The leaf succeeds whether or not the star is taken, so only its being alive tells the two
  // cases apart. The limit lies between 119, where it goes, and 120, where it stays.
  EXPECT_EQ(ask(), NodeStatus::SUCCESS);
  EXPECT_TRUE(star.Alive());
  hero.position.z = 119;
  EXPECT_EQ(ask(), NodeStatus::SUCCESS);
  EXPECT_FALSE(star.Alive());
  EXPECT_EQ(Calls("CreateEffect").size(), 1u);
}

TEST_F(HazardTest, ADummyComplainsOnceInThreeSeconds) {
  Mob& dummy = Hazard("HuoDongMonster/HD_MuRen_000");
  // The blows fall at 0, 1.6 and 3.2 s, and the count is a running total. The second comes too
  // early for another complaint, the third is past the three seconds.
  for (size_t complaints : {1u, 1u, 2u}) {
    dummy.Call([](Script& script) { script.NofityCurHpPercent(0.5f); });
    EXPECT_EQ(Calls("ShowSceneDlg").size(), complaints);
    world.Run(1.6f);
  }
}

TEST_F(HazardTest, ABladeStrikesAtTheTimeThatTheLevelNamesAsText) {
  Mob& lord = Monster("Scripts/Monster/JY_LFQS_000");
  // Text that is a number is taken as seconds; for text that isn't, such as "soon", the strike
  // comes after 0.8 s.
  for (const auto& [text, strikes] : {std::pair("0.25", 0.25), {"soon", 0.8}}) {
    journal.calls.clear();
    auto& formation = world.Put<Element>("formation", hero.position, lord);
    formation.AddChild(std::make_unique<Thing>(world, "blade", hero.position));
    auto& blade = dynamic_cast<Thing&>(*formation.GetChild(0));
    // The time is set before the script is attached, and the start is read just before that, so
    // the strike is measured from the moment the script begins.
    blade.exposed["FirstAttackTime"] = std::string(text);
    const double start = world.clock.now;
    blade.Attach("Scripts/Monster/TianGangZhen/Dumy_TianGangZhen_Dao");
    world.Run(1);
    ASSERT_FALSE(journal.calls.empty()) << text;
    EXPECT_EQ(journal.calls.front().name, "SetWordVar") << text;
    EXPECT_NEAR(journal.calls.front().time - start, strikes, 0.07) << text;
    // The old blade has to be gone before the next round, which takes the first call in the
    // journal for its own.
    formation.Remove();
    world.Frame();
  }
}

struct PropTest : Fixture {
  // Exposed values are in place before the script is attached. Only numbers can be given here;
  // switches and texts are set by the caller, as for the looping shout below.
  Thing& Prop(const std::string& script, std::map<std::string, float> exposed = {}) {
    Thing& prop = world.Add(script);
    for (const auto& [name, value] : exposed) prop.exposed[name] = value;
    prop.Attach("Scripts/" + script);
    prop.Call([](Script& script) { script.OnAfterSceneLoaded(); });
    return prop;
  }
  void Fire(Thing& prop) {
    prop.Call([&](Script& script) { script.OnTrigger(prop, "x"); });
  }
};

TEST_F(PropTest, TheHeroShoutsOnceOrAgainAndAgain) {
  Player();
  Thing& volume = Prop("ActorDefiance");
  // Two entries lead to a single shout, and it comes with a delay of more than 0.8 s.
  for (int i = 0; i < 2; ++i) volume.Call([&](Script& script) { script.OnObjectEnter(volume); });
  world.Run(0.8f);
  EXPECT_TRUE(Calls("PlaySoundOfEvent").empty());
  world.Run(3);
  EXPECT_EQ(Calls("PlaySoundOfEvent"), Lines{"ZhuJue_TieDan, Shout_TIEDAN_Defiance"});

  Thing& third = Prop("ActorDefiance_RPGTrigger", {{"TriggerTimes", 3.f}});
  third.exposed["IsLoop"] = true;
  third.exposed["StrEvent_TIEDAN"] = std::string("Hurrah");
  journal.calls.clear();
  // Three triggers are needed for the first shout. As it loops, the fourth brings another at once
  // instead of starting a new count of three.
  for (size_t shouts : {0u, 0u, 1u, 2u}) {
    Fire(third);
    world.Run(1.1f);
    EXPECT_EQ(Calls("PlaySoundOfEvent").size(), shouts);
  }
  EXPECT_EQ(Calls("PlaySoundOfEvent").back(), "ZhuJue_TieDan, Hurrah");
}

TEST_F(PropTest, ABlastThrowsUpTheBodiesInItsReach) {
  Thing& range = Prop("TriggerRange");
  Thing& trigger = Prop("Trigger");
  Thing& box = world.Add("box");
  Thing& gone = world.Add("gone");
  Thing& attack = world.Add("Attack");
  for (Thing* body : {&box, &gone}) body->AddComponent<PhysicsBody>();
  const auto enter = [](Thing& volume, Thing& other) {
    volume.Call([&](Script& script) { script.OnObjectEnter(other); });
  };
  // The box stays in reach, the other body enters and leaves again, and the attack has no physics
  // body. Two blasts therefore give two impulses, both to the box, and none to the one that left.
  for (Thing* thing : {&box, &gone, &attack}) enter(range, *thing);
  range.Call([&](Script& script) { script.OnObjectLeave(gone); });
  enter(trigger, box);
  EXPECT_TRUE(Calls("ApplyLinearImpulse").empty());
  enter(trigger, attack);
  enter(trigger, attack);
  const Lines impulses = Calls("ApplyLinearImpulse");
  ASSERT_EQ(impulses.size(), 2u);
  EXPECT_EQ(impulses[0], impulses[1]);  // within one second
  EXPECT_EQ(journal.All("gone"), Lines());

  std::set<float> forces;
  for (int blast = 0; blast < 10; ++blast) {
    world.Run(1);
    enter(trigger, attack);
    Vector3 impulse;
    std::sscanf(Calls("ApplyLinearImpulse").back().c_str(), "(%f, %f, %f)", &impulse.x, &impulse.y,
                &impulse.z);
    forces.insert(glm::length(impulse));
  }
  // The set is sorted, so its ends are the weakest and the strongest of ten throws. If the weakest
  // were 100, the strongest would have to exceed 150.
  EXPECT_GT(*forces.rbegin(), 1.5f * *forces.begin()) << "they all throw the first body alike";
}

TEST_F(PropTest, BirdsShowThemselvesFlyUpAndGo) {
  Thing& bird = Prop("Scenes/General/FlyingBirds");
  Fire(bird);
  world.Run(2.9f);
  EXPECT_FALSE(bird.removed);
  world.Run(0.2f);
  EXPECT_EQ(journal.All("Scenes/General/FlyingBirds"),
            (Lines{"SetVisible(false)", "SetVisible(true)", "Remove()"}));
}

TEST_F(PropTest, SceneryGoesOffOnceSomeoneEntersItsVolume) {
  const struct {
    const char* volume;
    const char* scenery;
    const char* event;
  } rows[] = {{"NPC/Bird001", "WuYa003", "GoOut"},
              {"NPC/Bomb", "SenceTx_Boat", "Bomb"},
              {"NPC/BombBox", "SenceTx_Box", "Bomb"},
              {"NPC/BombBox02", "SenceTx_Box03", "Bomb"},
              {"NPC/BombBox03", "SenceTx_Box04", "Bomb"}};
  for (const auto& row : rows) {
    Thing& volume = Prop(row.volume);
    // Any monster will do as scenery, as the volume's script finds it by its key. The journal is
    // cleared afterwards, so that its arrival isn't counted.
    Monster("Scripts/Monster/PT_CWY_000").SetKey(row.scenery);
    journal.calls.clear();
    volume.Call([&](Script& script) { script.OnObjectEnter(volume); });
    EXPECT_EQ(journal.All(row.scenery), Lines{fmt::format("TriggerEvent({})", row.event)}) << row.volume;
  }
}

TEST_F(PropTest, OthersWarnLeadAwaySoundAndMove) {
  Prop("BOSSAlarm_SP").Call([](Script& script) { script.OnAiSPSpawn(); });
  EXPECT_EQ(Calls("OnShowBossBornWarn").size(), 1u);

  Thing& way = Prop("JumpToScene");
  way.Call([&](Script& script) { script.OnObjectEnter(way); });
  EXPECT_EQ(Calls("LoadScene"), Lines{"Scenes/3_PT_LveYingDao/3_PT_LveYingDao.vscene"});

  // Built by hand and not with Prop, because the name of the sound is text and has to be there
  // before the script is attached.
  Thing& sound = world.Add("sound");
  sound.exposed["TonvelEvent"] = std::string("Wind");
  sound.Attach("Scripts/TonvelPlay");
  sound.Call([](Script& script) { script.OnAfterSceneLoaded(); });
  world.Run(1.9f);
  EXPECT_FALSE(world.sounds.playing.contains("Wind"));
  world.Run(0.2f);
  EXPECT_TRUE(world.sounds.playing.contains("Wind"));

  Prop("NPC/TiShenCaoRen");
  world.Run(0.2f);
  EXPECT_EQ(Calls("Play"), Lines{"NPC_MuRen_TiShen, false"});
}

TEST_F(PropTest, APickUpChestTellsHowLongItPlays) {
  Thing& chest = Prop("pickupAnimation");
  float seconds = 0;
  chest.Call([&](Script& script) { seconds = script.OnPlayDown() + script.OnPlayOpen(); });
  chest.Call([](Script& script) { script.OnPlayIdle(); });
  EXPECT_EQ(seconds, 2);
  EXPECT_EQ(Calls("Play"), (Lines{"Down, false", "Open, false", "Idle, true"}));
}

TEST_F(PropTest, APlatformSwingsExactlyBetweenItsEnds) {
  // At 130 a second the way of 200 takes about 1.54 s, which doesn't have to fall on a whole
  // frame, so the platform must be stopped at its end and not overshoot. With the first second of
  // delay it arrives at 2.54 s, leaves at 4.54 s and is back at about 6.08 s, before the last
  // check.
  Thing& box = Prop("Scenes/277_HD_LingWuBaoKu_01/BoxMove_Y", {{"speed", 130.f}, {"TimeOfFirstDalay", 1.f}});
  float farthest = 0;
  world.Run(1);
  EXPECT_EQ(box.position.y, 0);
  for (int frame = 0; frame < 60; ++frame) {
    world.Frame();
    farthest = std::max(farthest, box.position.y);
  }
  EXPECT_FLOAT_EQ(farthest, 200);
  EXPECT_FLOAT_EQ(box.position.y, 200);  // it stands for 2 s
  world.Run(4);
  EXPECT_NEAR(box.position.y, 0, 0.01f);
}

}  // namespace
