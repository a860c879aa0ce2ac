/*
 * Plays single events of dungeon scenes against a simulated world and checks what the scripts
 * leave behind: positions of gates, recorded calls and flags in shared tables. A test adds the
 * named props, lets a volume carry the script under test, and then sends it the events of entering
 * or of a wave's death by hand. Scripts of different volumes meet through the entities and shared
 * tables of one world, so the order in which things are added and events are sent is part of each
 * case. Several tests send an event too early on purpose, to show that it changes nothing.
 */
#include "client/SharedTable.h"
#include "tests/Fixture.h"

namespace {

struct ScenesTest : Fixture {
  // Sends the loaded event right after attaching the script, so a test gets a volume that is ready
  // for events. Whatever the script should find at that moment has to be in the world before this
  // call.
  Volume& Carrier(std::string key, std::string_view script) {
    Volume& volume = world.AddVolume(std::move(key));
    volume.Attach(script);
    volume.Call([](Script& script) { script.OnAfterSceneLoaded(); });
    return volume;
  }
  // The volume itself stands in for whoever enters. Where it matters who comes, a test sends the
  // event with the hero instead.
  static void Enter(Volume& volume) {
    volume.Call([&](Script& script) { script.OnObjectEnter(volume); });
  }
  static void Clear(Volume& volume) {
    volume.Call([](Script& script) { script.OnAllBodyDead(); });
  }
};

TEST_F(ScenesTest, TheOldGateScriptOf137StillWorksWhereATriggerCarriesIt) {
  const std::string_view script = "Scripts/Scenes/137_JYFB_ZhiYanGuangMo_02/Door_Trigger";
  Thing& gate = world.Add("Door_1");
  world.AddEffect("Effect_Wall_01");
  Enter(Carrier("MonsterTrigger3", script));
  EXPECT_EQ(gate.position.z, 500);
  // Another volume with the same script brings the gate back, so the two carriers work on one gate
  // in the world.
  Clear(Carrier("MonsterTrigger1", script));
  EXPECT_EQ(gate.position.z, 0);
}

TEST_F(ScenesTest, FourDeadSkeletonsOpenAGateAndFourMoreTheNext) {
  const std::string_view script = "Scripts/Scenes/102_FB_WuMingGuSen/Door_SpawnTrigger";
  Volume& volume = Carrier("SkeletonTrigger", script);
  Thing& first = world.Add("Door_1", {0, 0, 300});
  Enter(volume);
  // A second entry must not spawn again; the count stays at 1.
  Enter(volume);
  EXPECT_EQ(Calls("InstantiatePrefab").size(), 1u);

  Mob& skeleton = Monster(script);
  // One skeleton dies again and again in place of many, as the script counts the events and not
  // the bodies.
  const auto die = [&](int deaths) {
    for (int i = 0; i < deaths; ++i) skeleton.Call([](Script& script) { script.OnDie(); });
  };
  die(4);  // not counted while the scene lacks the second gate
  Thing& second = world.Add("Door_2");
  // Three counted deaths leave the gate at 300, and the fourth moves it by 1000 to -700.
  die(3);
  EXPECT_EQ(first.position.z, 300);
  die(1);
  EXPECT_EQ(first.position.z, -700);
  die(3);
  EXPECT_EQ(second.position.z, 0);
  // The first of these five is the eighth counted death and moves the second gate from 0 to -1000.
  // The other four find nothing left to open and must not move either gate again.
  die(5);
  EXPECT_EQ(first.position.z, -700);
  EXPECT_EQ(second.position.z, -1000);
}

TEST_F(ScenesTest, AnAnimatedPropOf161AnswersTwoTriggersOnceItsSceneIsThere) {
  Thing& prop = world.Add("prop");
  // The exposed values are set before the script is attached, and come back in the expected
  // Play(Move, false).
  prop.exposed = {{"Loop", false}, {"AniName", std::string("Move")}};
  prop.Attach("Scripts/Scenes/161_FB_UndergroundPalace_01/SimpleAnimation");
  const auto fire = [&](std::string_view target) {
    prop.Call([&](Script& script) { script.OnTrigger(prop, target); });
  };
  fire("start");
  world.Load();
  for (const char* target : {"start", "over", "start"}) fire(target);
  // The start that was sent before loading leaves no call of its own. The list ends with Pause(),
  // although the last trigger sent is another start.
  EXPECT_EQ(journal.All("prop"), (Lines{"Play(Move, false)", "SetTime(0)", "SetSpeed(1)", "Pause()"}));
}

TEST_F(ScenesTest, ABossWhoWaitsOutOfReachIsBroughtOnceHisGuardsAreDead) {
  for (const char* scene : {"242_FB_Snowberg_02", "263_HD_Activity_01"}) {
    SCOPED_TRACE(scene);
    Mob& boss = Monster("Scripts/Monster/BOSS_LFQS_000");
    // The script finds its boss by this key. It is the same in both rounds, so the first boss has
    // to be gone before the next one takes it.
    boss.SetKey("NZSTZ");
    Clear(Carrier("guards", fmt::format("Scripts/Scenes/{}/name", scene)));
    // Checks that he no longer stands at the origin, not which spot he was brought to.
    EXPECT_NE(boss.position, Vector3(0));
    boss.Remove();
    world.Frame();
  }
}

TEST_F(ScenesTest, TheBossOf163ComesBackOncePerBirth) {
  const std::string folder = "Scripts/Scenes/163_FB_UndergroundPalace_03/";
  Thing& spawner = world.Add("BossSpwan");
  spawner.Attach(folder + "BossSpwan");
  const auto ask = [&] { return spawner.GetScript<Script>()->OnGetSpawnInfo(); };
  EXPECT_FALSE(ask());  // the scene has no second trigger yet

  Volume& second = Carrier("BossTrigger2", folder + "BossTrigger2");
  Volume& first = Carrier("BossTrigger", folder + "BossTrigger");
  Thing& boss = world.Add("BOSSLCX");
  Thing& gate = world.Add("Door_9");
  // The second volume is kept from firing until the first one's wave is dead. Entering it before
  // that must neither remove the boss nor start his return.
  EXPECT_FALSE(second.firesTargets);
  Enter(second);
  EXPECT_FALSE(boss.removed);  // he still fights
  Clear(first);
  EXPECT_FALSE(boss.removed);
  EXPECT_TRUE(second.firesTargets);
  Enter(second);
  EXPECT_TRUE(boss.removed);
  EXPECT_EQ(gate.position.z, -4000);

  // Without the shared flag the answer is an ordinary birth. The flag turns the next answer into a
  // rebirth and is used up by it, so the third answer is ordinary again.
  EXPECT_FALSE(ask()->reborn);
  second.shared.yesornotBorn = true;
  EXPECT_TRUE(ask()->reborn);
  EXPECT_FALSE(ask()->reborn);
  // One move of 500 from -4000; had the later ordinary answer moved the gate as well, it would
  // stand at -3000.
  EXPECT_EQ(gate.position.z, -3500);
}

TEST_F(ScenesTest, WhoWaitsInTheSecondArenaOf163MeetsItsBossAtOnce) {
  const std::string folder = "Scripts/Scenes/163_FB_UndergroundPalace_03/";
  Player();
  for (const bool stays : {true, false}) {
    SCOPED_TRACE(stays);
    journal.calls.clear();
    Volume& second = Carrier("BossTrigger2", folder + "BossTrigger2");
    Thing& gate = world.Add("Door_6");
    second.Call([&](Script& script) { script.OnObjectEnter(*world.hero); });
    // Decides the case: the hero is either still inside or already gone when the first wave dies.
    if (!stays) second.Call([&](Script& script) { script.OnObjectLeave(*world.hero); });
    Clear(Carrier("BossTrigger", folder + "BossTrigger"));
    // With the hero inside, the targets are fired at once and the volume stays unable to fire by
    // itself. With the hero gone, nothing happens yet, and the volume is made ready for the next
    // entry.
    EXPECT_EQ(journal.All("BossTrigger2").size(), stays ? 1u : 0u);
    EXPECT_EQ(second.firesTargets, !stays);
    EXPECT_EQ(gate.position.z, stays ? -4000 : 0);
    Enter(second);
    // The later entry starts the fight for a hero who had left, and must not move the gate a
    // second time for one who had stayed.
    EXPECT_EQ(gate.position.z, -4000);
    second.Remove();
    gate.Remove();
  }
}

TEST_F(ScenesTest, ALaneSendsReinforcementsWhileItsShadowLives) {
  const std::string_view script = "Scripts/Scenes/165_FB_UndergroundPalace_05/Door_Trigger";
  Volume& boss = Carrier("BossTrigger", script);
  Volume& shadow = Carrier("MonsterTrigger2B", script);
  for (const char* key : {"MonsterTrigger1A1", "MonsterTrigger2A1", "MonsterTrigger2A2", "MonsterTrigger2A3"})
    world.Add(key);
  Enter(boss);  // without a gate nothing begins
  world.Add("Door_1");
  world.AddEffect("Effect_Wall_01");
  Enter(boss);
  // Lists who fired and at which second of the world's clock, rounded to whole seconds, so both
  // order and spacing can be compared.
  const auto fired = [&] {
    Lines lines;
    for (const Journal::Call& call : journal.calls) {
      if (call.name == "MyTriggerAllTargets") lines.push_back(fmt::format("{:.0f} {}", call.time, call.who));
    }
    return lines;
  };
  world.Run(20);
  EXPECT_TRUE(fired().empty());
  // Set at second 20, the flag brings the first wave at 21 and another every 15 s, with the two
  // triggers taking turns. Before it was set, 20 s passed without a wave.
  world.shared.TimeTrigger_165[1] = true;
  world.Run(60);
  EXPECT_EQ(fired(), (Lines{"21 MonsterTrigger2A1", "36 MonsterTrigger2A2", "51 MonsterTrigger2A1",
                            "66 MonsterTrigger2A2"}));
  journal.calls.clear();
  // The next wave would be due at 81. With the boss and the shadow dead, the run up to 95 has to
  // stay silent.
  Clear(boss);
  Clear(shadow);
  world.Run(15);
  EXPECT_TRUE(fired().empty());
  // The clock stands at 95, so the first wave comes one second later. It is a third trigger now,
  // not one of the two that took turns while the shadow lived.
  world.shared.TimeTrigger_165 = {true, true, false, false};
  world.Run(15);
  EXPECT_EQ(fired(), (Lines{"96 MonsterTrigger2A3", "108 MonsterTrigger1A1"}));  // goes on where it stopped
}

TEST_F(ScenesTest, AnotherEntryPutsOffTheBossAlarm) {
  Volume& arena = Carrier("BossTrigger", "Scripts/Scenes/173_JYFB_UndergroundPalace_03/BOSSAlarm_173");
  Enter(arena);
  world.Run(30);
  Enter(arena);
  world.Run(34);
  // By now 64 s have passed since the first entry but 34 s since the second, which has begun the
  // wait anew.
  EXPECT_TRUE(Calls("OnShowBossBornWarn").empty());
  world.Run(40);
  // One warning and not two, so the first entry has left no alarm of its own running.
  EXPECT_EQ(Calls("OnShowBossBornWarn").size(), 1u);
}

TEST_F(ScenesTest, TheBarricadeOf321GoesAsAWhole) {
  for (int piece = 0; piece < 3; ++piece) world.Add("ML");
  Enter(Carrier("ObstacleTrigger", "Scripts/Scenes/321_FB_JiQiaoTang_01/ObstacleTrigger"));
  // All pieces share one key, so finding nothing proves that none is left, not merely that the
  // first match has gone.
  EXPECT_EQ(world.Find("ML", false), nullptr);
}

TEST_F(ScenesTest, TheFiguresOf321GoInPairs) {
  const std::string folder = "Scripts/Scenes/321_FB_JiQiaoTang_01/";
  for (const char* key : {"JQBY07", "JQBY08", "JQBY09", "JQBY10"}) world.Add(key);
  Enter(Carrier("MonsterTrigger3", folder + "Door_Trigger2"));
  // The earlier volume must leave the second pair alone; that pair goes together with the later
  // one.
  EXPECT_TRUE(world.Find("JQBY09", false));
  Enter(Carrier("MonsterTrigger4", folder + "Door_Trigger3"));
  EXPECT_FALSE(world.Find("JQBY09", false));
  EXPECT_FALSE(world.Find("JQBY10", false));
}

TEST_F(ScenesTest, AStoneOf189FallsForItsOwnPlace) {
  const std::string folder = "Scripts/Scenes/189_FB_ChiYanShan_09/";
  Thing& stone = world.Add("ShiTouZhuiLuo1");
  stone.Attach(folder + "SimpleAnimation");
  world.Load();
  // Entity11 begins with the key that does count, so a script that compared only the beginning
  // would let the stone fall here.
  for (const char* place : {"Entity11", "Place1"}) Enter(Carrier(place, folder + "Anima"));
  EXPECT_TRUE(Calls("Play").empty());
  Enter(Carrier("Entity1", folder + "Anima"));
  EXPECT_EQ(Calls("Play").size(), 1u);
}

TEST_F(ScenesTest, TheLiftOf117GoesDownByTheFrame) {
  const std::string folder = "Scripts/Scenes/117_FB_YunMengShan_05/";
  Thing& gate = world.Add("Door_4");
  world.AddEffect("Effect_Wall_04");
  Volume& trigger = Carrier("Elevator_Trigger", folder + "Elevator_Trigger");
  Player();
  const auto board = [&] { trigger.Call([&](Script& script) { script.OnCharacterEnter(*world.hero); }); };
  board();
  // The gate must not close on a hero who has no platform to ride, so the script has to look for
  // the platform before it does anything else.
  EXPECT_EQ(gate.position.z, 0);  // nothing to board
  Thing& platform = world.Add("elevator", {0, 0, 160});
  platform.Attach(folder + "107_elevator");
  board();
  world.Frame();
  // One frame takes the lift down by 2, and the player's input is locked for the ride.
  EXPECT_EQ(platform.position.z, 158);
  EXPECT_FALSE(world.game.playing.input);
  world.Run(1);
  // The ride ends at 130, 30 units or 15 such steps below its start, and gives the input back.
  // Without that the player would be stuck.
  EXPECT_EQ(platform.position.z, 130);
  EXPECT_TRUE(world.game.playing.input);
  board();
  world.Frame();
  // A second boarding after the ride must not send the lift further down.
  EXPECT_EQ(platform.position.z, 130);
  EXPECT_EQ(gate.position.z, 1200);
}

TEST_F(ScenesTest, TheGateOf343SpeaksOnlyOnceItIsOpen) {
  const std::string_view script = "Scripts/Scenes/343_FB_BattleShip_03/Door_Trigger1";
  Player();
  world.Add("Door_2");
  Volume& first = Carrier("MonsterTrigger1", script);
  Volume& second = Carrier("MonsterTrigger2", script);
  // Lets one frame pass before counting, so a line that is spoken on the next tick is seen too.
  // The journal is never cleared here, so the count runs on over the whole test.
  const auto lines = [&] {
    world.Frame();
    return Calls("ShowSubititleUIAndPlaySound").size();
  };
  Clear(second);
  Clear(first);
  EXPECT_EQ(lines(), 0u);
  // The same event was sent before the first volume was cleared and said nothing; now that the
  // first is done, it speaks once.
  Clear(second);
  EXPECT_EQ(lines(), 1u);
}

TEST_F(ScenesTest, TheBossOf398ComesThoughAnotherDialogueHasTakenThePlaceOfHis) {
  const std::string folder = "Scripts/Scenes/398_FB_Spring_04/";
  world.AddVolume("MonsterTrigger5");
  Enter(Carrier("first", folder + "StoryTrigger"));
  world.Run(1);
  Enter(Carrier("second", folder + "StoryTrigger_398"));
  // Half a second short of the second dialogue's time is already half a second past the first
  // one's, so nothing may fire at the moment when the first would have ended.
  world.Run(Dialogues::Seconds - 0.5f);
  EXPECT_EQ(journal.All("MonsterTrigger5"), Lines());
  world.Run(1);
  // Exactly one call, although two scripts have each begun a dialogue.
  EXPECT_EQ(journal.All("MonsterTrigger5"), Lines{"MyTriggerAllTargets()"});
  EXPECT_TRUE(world.game.playing.uisShown);
}

TEST_F(ScenesTest, OneOfTheTwoFinalesOf350EndsTheDungeon) {
  // The actor that must not end the dungeon comes first, because the flag lives in the shared
  // world and is not reset between rounds.
  for (const auto& [script, ends] : {std::pair("Story_Camera", false), std::pair("350_Camera3", true)}) {
    Thing& actor = world.Add(script);
    actor.Attach(fmt::format("Scripts/Scenes/350_FB_BattleShip_10/{}", script));
    for (const char* mark : {"Effect_JuQing_ChuanBaoZha", "Event_JuQing_101_PangbaiZimu00"})
      actor.Call([&](Script& each) { each.OnAnimationEvent(mark, 0); });
    EXPECT_EQ(world.game.fight.ended, ends) << script;
  }
}

TEST_F(ScenesTest, TheLessonOfArmourLeavesNoPauseBehindWhenTheDungeonEnds) {
  for (const char* folder : {"104_FB_YunMengShan_01", "396_FB_Spring_02"}) {
    Thing& layer = world.Add(folder);
    layer.Attach(fmt::format("Scripts/Scenes/{}/104_MainLayer", folder));
    for (int hint : {2, 9, 12}) {
      // The shared number chooses which hint is on show; the answer with the sizes then makes the
      // script act on it.
      world.shared.NoTwoSceneButtonNum = hint;
      const auto answer = [](Script& script) { script.OnUISizeDataToDalo({1, 2, 3, 4}); };
      layer.Call(answer);
      layer.Call([](Script& script) { script.OnFBEndType(); });
      // An answer that arrives after the end must not pause the game or lock the screen again, as
      // nobody would be left to undo it.
      layer.Call(answer);  // a late one
      world.Run(1);
      // The journal grows over all rounds, so it is the last call that tells in which state the
      // game was left.
      EXPECT_EQ(journal.All("pause").back(), "PausedEnd()") << folder << hint;
      EXPECT_EQ(journal.All("game").back(), "UnLockScreen()") << folder << hint;
    }
  }
}

}  // namespace
