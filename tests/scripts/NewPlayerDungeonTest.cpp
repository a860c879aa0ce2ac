/*
 * Plays the opening dungeon's triggers, guide and waves in a headless world. A test puts a script
 * on a volume or layer, fires its callbacks by hand, lets the clock run, and then looks at the
 * journal, the input flags and the guide's step. That step lives in the world's shared table and
 * the screen lock in the game, so scripts on different carriers work on the same values, and a
 * test sets them before it fires the callback.
 */
#include "client/SharedTable.h"
#include "headless/characters/Actor.h"
#include "tests/Fixture.h"

namespace {

struct NewPlayerDungeonTest : Fixture {
  // The script is attached first and told that the scene has loaded afterwards, so it is set up
  // before a test sends it anything else.
  Volume& Carrier(const std::string& script) {
    Volume& volume = world.AddVolume(script);
    volume.Attach("Scripts/Scenes/101_FB_XinShouYinDao_01/" + script);
    volume.Call([](Script& script) { script.OnAfterSceneLoaded(); });
    return volume;
  }
  static void Enter(Volume& volume) {
    volume.Call([&](Script& script) { script.OnObjectEnter(volume); });
  }
  // Control counts as given back only when these four flags are set together. A false result tells
  // merely that at least one is off, which is why some tests look at the input flag alone.
  bool CanPlay() const {
    const Playing& playing = world.game.playing;
    return playing.input && playing.inputMap && playing.uisInput && playing.uisShown;
  }
};

TEST_F(NewPlayerDungeonTest, ACompanionTakesTheInputOnlyToGiveItBack) {
  Player();
  Volume& volume = Carrier("StoryTrigger");
  world.Put<Actor>("ChiLongShuiYong");
  Enter(volume);  // without the companion nobody would give it back
  EXPECT_TRUE(CanPlay());

  world.Put<Actor>("XuanYuanHuang_JuQing");
  Enter(volume);
  // The second entry must not start the story again: after six seconds there is still just one
  // dialogue.
  Enter(volume);
  EXPECT_FALSE(CanPlay());
  world.Run(6);
  EXPECT_EQ(Calls("ShowDialogueUI"), Lines{"2"});
  world.game.dialogues.Skip();
  EXPECT_EQ(Calls("TriggerEvent"), (Lines{"ShowTime", "ShowTime", "TakeControl"}));
  // The input is still taken 4.1 s after the skip and is back by 4.4 s. The companion has left by
  // then, so one more entry finds nobody and takes nothing.
  world.Run(4.1f);
  EXPECT_FALSE(world.game.playing.input);
  world.Run(0.3f);
  EXPECT_TRUE(world.game.playing.input && world.game.playing.inputMap);
  EXPECT_FALSE(world.GetEntity("XuanYuanHuang_JuQing"));
  Enter(volume);
  EXPECT_TRUE(world.game.playing.input);
}

TEST_F(NewPlayerDungeonTest, ABombDazesThePlayerForAWhile) {
  Player();
  Volume& volume = Carrier("BombAfter");
  // The journal is not cleared between the rounds, so the count is a running total: 1 after the
  // first entry, and still 1 after the second.
  for (int dialogues : {1, 1}) {  // the second entry has nothing new to tell
    Enter(volume);
    EXPECT_FALSE(world.game.playing.input);
    world.Run(4.5f + Dialogues::Seconds);
    EXPECT_TRUE(CanPlay());
    EXPECT_EQ(Calls("ShowDialogueUI").size(), dialogues);
  }
}

// Each skill unlocks the screen that a hint has locked around its button.
TEST_F(NewPlayerDungeonTest, GuidesKnowTheChainsOfAllWeapons) {
  // The step is passed as a pointer to a member, so the same lesson serves both dungeons, which
  // count in different fields. The screen is locked again before each skill, so that every one of
  // them has to unlock it. The step left at the end is returned, and an empty one means that the
  // guide is over.
  const auto learn = [&](const char* layer, std::optional<int> SharedTable::*step, int begins,
                         Vornesk::Profession profession, const std::vector<int>& skills) {
    Thing& guide = world.Add("main layer");
    guide.Attach(std::string("Scripts/Scenes/") + layer);
    Player().profession = profession;
    world.shared.*step = begins;
    for (int skill : skills) {
      world.game.screenLocked = true;
      guide.Call([&](Script& script) { script.OnUseSkill(skill); });
      EXPECT_FALSE(world.game.screenLocked) << skill;
    }
    return world.shared.*step;
  };
  const auto inside101 = [&](Vornesk::Profession profession, const std::vector<int>& skills) {
    return learn("101_FB_XinShouYinDao_01/XinShouYinDao_MainLayer", &SharedTable::NewPlayerSceneButtonNum, 3,
                 profession, skills);
  };
  const auto inside186 = [&](Vornesk::Profession profession, const std::vector<int>& skills) {
    return learn("186_FB_Volcano_06/186_MainLayer", &SharedTable::NoSevenSceneButtonNum, 1, profession,
                 skills);
  };
  EXPECT_EQ(inside101(Vornesk::Profession_TieDan, {11, 5, 1}), std::nullopt);
  // First skills below 50 (40 and 44) belong to one profession, 50 and 55 to the other. The first
  // dungeon takes the whole chain from step 3 to its end, the second only the first two skills,
  // from step 1 to 3.
  for (const auto& [first, followUp, finisher] :
       {std::array{40, 41, 43}, {44, 45, 49}, {50, 51, 54}, {55, 56, 60}}) {
    const auto profession = first < 50 ? Vornesk::Profession_TieDan : Vornesk::Profession_XuanYuanHuang;
    EXPECT_EQ(inside101(profession, {first, followUp, finisher}), std::nullopt);
    EXPECT_EQ(inside186(profession, {first, followUp}), 3);
  }
  // D gets his finisher only from a combo.
  EXPECT_EQ(inside101(Vornesk::Profession_TianZui, {11, 5}), std::nullopt);
  // A single skill takes this profession from step 1 to 3, where the others above need two.
  EXPECT_EQ(inside186(Vornesk::Profession_TianZui, {2}), 3);
}

// The wave in which the player learns to follow a skill up ends with a story or a dialogue.
TEST_F(NewPlayerDungeonTest, NoHintShowsOnceItsWaveIsDead) {
  Carrier("XinShouYinDao_MainLayer");
  world.movies.Load("UI/UI_MainUi_01.swf", 0, 0);
  world.Add("Door1");
  for (const std::string script : {"Trigger_01", "Trigger_02", "Tigger"}) {
    SCOPED_TRACE(script);
    Volume& wave = world.AddVolume("Monster_trigger1");
    wave.Attach("Scripts/Scenes/101_FB_XinShouYinDao_01/" + script);
    world.shared.NewPlayerSceneButtonNum = 5;
    // The step, the lock and the pause are set afresh for each script, since the round before has
    // already cleared them.
    world.game.screenLocked = world.game.pause.holds = true;
    world.GetEntity("Door1")->shared.times = 1;
    wave.Call([](Script& script) { script.OnAllBodyDead(); });
    EXPECT_EQ(world.shared.NewPlayerSceneButtonNum, 3);
    EXPECT_FALSE(world.game.screenLocked || world.game.pause.holds);
    if (script != "Tigger") continue;
    EXPECT_EQ(Calls("ShowDialogueUI"), Lines{"201"});
    // This stops half a second before the dialogue is over, when the screen must still be free.
    // The next run ends half a second after it, and by then the hint for B has come up without
    // taking the input.
    world.Run(Dialogues::Seconds - 0.5f);
    EXPECT_FALSE(world.game.screenLocked);
    world.Run(1);
    EXPECT_EQ(world.display.pointedAt, FightDisplay::ButtonB);
    EXPECT_TRUE(CanPlay());
  }
}

TEST_F(NewPlayerDungeonTest, TheLastWaveEndsTheGuideAndAFilmTheDungeon) {
  Player();
  Volume& last = Carrier("Trigger_AllMonsterBeKilled");
  Carrier("XinShouYinDao_MainLayer");
  world.Put<Actor>("TieDan_Boss");
  world.shared.NewPlayerSceneButtonNum = 5;
  world.game.screenLocked = world.game.pause.holds = true;
  last.Call([](Script& script) { script.OnAllBodyDead(); });
  // Unlike the waves above, which go back to step 3, the last one leaves no step at all, so no
  // further hint can follow.
  EXPECT_EQ(world.shared.NewPlayerSceneButtonNum, std::nullopt);
  EXPECT_FALSE(world.game.screenLocked || world.game.pause.holds);
  world.Run(2.5f);
  EXPECT_EQ(journal.All("TieDan_Boss"), (Lines{"SetVisible(true)", "TriggerEvent(ShowTime)"}));
  EXPECT_EQ(journal.All("UI/UI_StoryMode_01.swf").back(), "Pause(false)");
  EXPECT_FALSE(world.game.playing.input);
  last.Call([](Script& script) { script.OnExternalInterfaceCall("", "MovieEnd", {}); });
  EXPECT_TRUE(Calls("Temp_SendGameEndToGS").empty());  // it is for the main layer
  // The volume alone has just been told and sent nothing. Now all scripts hear it, the main
  // layer's too, and the end is reported exactly once.
  world.CallAll([](Script& script) { script.OnExternalInterfaceCall("", "MovieEnd", {}); });
  EXPECT_EQ(Calls("Temp_SendGameEndToGS"), Lines{"-1"});
  world.Unload();
  EXPECT_FALSE(world.movies.Find("UI/UI_StoryMode_01.swf"));
}

}  // namespace
