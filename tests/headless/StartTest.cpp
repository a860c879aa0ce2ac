/*
 * Runs PlayStart with a user name, a password and a role name until the game is in its fighting
 * module, then searches everything the journal holds to make sure that neither the user name nor
 * the password is written there.
 */
#include "headless/play/Start.h"

#include "tests/Fixture.h"

namespace {

TEST_F(Fixture, ANewPlayerGetsIntoTheGameAndNobodyReadsThePassword) {
  std::string everything;
  journal.story = [&](double, std::string_view who, const std::string& what) {
    everything += fmt::format("{} {}\n", who, what);
  };
  EXPECT_TRUE(PlayStart(world, {.userName = {"wu.ming"}, .password = {"gu-sen"}, .name = "Lan"}));
  EXPECT_EQ(world.game.module, Vornesk::GameModule_PlayingFight);
  EXPECT_EQ(world.game.roles[0]->name, "Lan");
  EXPECT_TRUE(Calls("Error").empty());
  EXPECT_GT(world.camera.CameraDistance, 0) << "nobody sets the view of the first dungeon";
  ExpectInThisOrder({"UI_Action_01 closes", "view goes with MyCamera",
                     "UI_LoginScene_01 gets InitDropdownMenu([\"Server 1\"",
                     "UI_LoginScene_01 gets SetUsernameAndPassword(***"},
                    everything);

  // The story and the recorded calls are kept apart in the journal, so the calls are added before
  // the search; a password could appear in either.
  for (const Journal::Call& call : journal.calls)
    everything += fmt::format("{} {} {}\n", call.who, call.name, call.arguments);
  EXPECT_EQ(everything.find("wu.ming"), std::string::npos);
  EXPECT_EQ(everything.find("gu-sen"), std::string::npos);
}

}  // namespace
