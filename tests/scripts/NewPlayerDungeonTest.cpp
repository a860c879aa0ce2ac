#include "client/SharedTable.h"
#include "headless/characters/Actor.h"
#include "tests/Fixture.h"

namespace {

struct NewPlayerDungeonTest : Fixture {
  Volume& Carrier(const std::string& script) {
    Volume& volume = world.AddVolume(script);
    volume.Attach("Scripts/Scenes/101_FB_XinShouYinDao_01/" + script);
    volume.Call([](Script& script) { script.OnAfterSceneLoaded(); });
    return volume;
  }
  static void Enter(Volume& volume) {
    volume.Call([&](Script& script) { script.OnObjectEnter(volume); });
  }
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
  Enter(volume);
  EXPECT_FALSE(CanPlay());
  world.Run(6);
  EXPECT_EQ(Calls("ShowDialogueUI"), Lines{"2"});
  world.game.dialogues.Skip();
  EXPECT_EQ(Calls("TriggerEvent"), (Lines{"ShowTime", "ShowTime", "TakeControl"}));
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
  for (int dialogues : {1, 1}) {  // the second entry has nothing new to tell
    Enter(volume);
    EXPECT_FALSE(world.game.playing.input);
    world.Run(4.5f + Dialogues::Seconds);
    EXPECT_TRUE(CanPlay());
    EXPECT_EQ(Calls("ShowDialogueUI").size(), dialogues);
  }
}

TEST_F(NewPlayerDungeonTest, TheLastWaveEndsTheGuideAndAFilmTheDungeon) {
  Player();
  Volume& last = Carrier("Trigger_AllMonsterBeKilled");
  Carrier("XinShouYinDao_MainLayer");
  world.Put<Actor>("TieDan_Boss");
  world.shared.NewPlayerSceneButtonNum = 5;
  last.Call([](Script& script) { script.OnAllBodyDead(); });
  EXPECT_EQ(world.shared.NewPlayerSceneButtonNum, std::nullopt);
  EXPECT_EQ(Calls("UnLockScreen").size(), 1u);
  world.Run(2.5f);
  EXPECT_EQ(journal.All("TieDan_Boss"), (Lines{"SetVisible(true)", "TriggerEvent(ShowTime)"}));
  EXPECT_EQ(journal.All("UI/UI_StoryMode_01.swf").back(), "Pause(false)");
  EXPECT_FALSE(world.game.playing.input);
  last.Call([](Script& script) { script.OnExternalInterfaceCall("", "MovieEnd", {}); });
  EXPECT_TRUE(Calls("Temp_SendGameEndToGS").empty());  // it is for the main layer
  world.CallAll([](Script& script) { script.OnExternalInterfaceCall("", "MovieEnd", {}); });
  EXPECT_EQ(Calls("Temp_SendGameEndToGS"), Lines{"-1"});
}

}  // namespace
