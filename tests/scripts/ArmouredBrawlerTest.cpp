/*
 * Asks the behaviour leaves of one boss to tell its story and counts the subtitles that follow. A
 * repeated request must neither restart a running story nor repeat a finished one; only
 * ResetSubititleVar makes it start again.
 */
#include "framework/monster/Monster.h"
#include "tests/Fixture.h"

namespace {

TEST_F(Fixture, TheBrawlerOfTheTreasureMapTellsItsStoryOnceToEverybody) {
  Player({10000, 0, 0}).profession = Vornesk::Profession_TianZui;
  Mob& boss = Monster("Scripts/Monster/CangBaoTu/JQBOSS_MZY_000");
  const auto ask = [&](std::string_view leaf) { return boss.GetScript<::Monster>()->OnLeaf(leaf); };
  // Clears the journal first, so the count covers just these seconds. Three lines in the first 5
  // and five in the next 13 make the eight that the full 18 seconds bring after the reset.
  const auto toldIn = [&](float seconds) {
    journal.calls.clear();
    world.Run(seconds);
    return Calls("ShowSubititleUIAndPlaySound");
  };
  const std::string first = "true, 40046, 70961, Story_1_04, Voice_Story_74, true";
  const std::string last = "false, 51002, 70963, Story_1_04, Voice_Story_76, true";

  EXPECT_EQ(ask("OnStoryAfterByNoTen"), NodeStatus::SUCCESS);
  EXPECT_EQ(toldIn(5).size(), 3);
  EXPECT_EQ(ask("OnStoryAfterByNoTen"), NodeStatus::SUCCESS);  // goes on where it is
  Lines rest = toldIn(13);
  EXPECT_EQ(rest.size(), 5);
  EXPECT_EQ(rest.back(), last);
  ask("OnStoryAfterByNoTen");
  EXPECT_TRUE(toldIn(1).empty());

  ask("ResetSubititleVar");
  EXPECT_TRUE(toldIn(1).empty());
  ask("OnStoryAfterByNoTen");
  EXPECT_EQ(toldIn(1), Lines{first});
  ask("ResetSubititleVar");  // in the middle: from the first line again
  rest = toldIn(18);
  EXPECT_EQ(rest.size(), 8);
  EXPECT_EQ(rest.front(), first);
  ask("OnStoryAfterByNoTen");
  EXPECT_TRUE(toldIn(1).empty());
}

}  // namespace
