/*
 * Plays whole scenes in a headless World and judges them by their outcome and by the story that
 * the journal tells. Play::Tell builds a fresh World for each call, lets PlayScene drive it, and
 * keeps only the reached passages, so that several tellings of one scene add up. EveryScene uses
 * that sum to find passages that were left out, while the Dungeon and City tests look for texts in
 * a single story. The Stage tests play nothing: Way lays a scene out and writes its volumes and
 * gates as one string to compare. The last test puts a throwing script beside a monster in the
 * Fixture's world.
 */
#include <map>

#include "headless/play/Dungeon.h"
#include "headless/play/Seating.h"
#include "tests/Fixture.h"

namespace {

constexpr const char* TieDan = "Scripts/Player/PlayerTieDan_BroadSword";

// An aggregate that is filled by position, as in Play{folder, seed, player}, so the order of the
// fields matters to its callers. The first three are const; reached alone changes and carries over
// from one Tell to the next.
struct Play {
  const std::string folder;
  const unsigned seed = 1;
  const std::string player = TieDan;
  Passages reached = {};

  // Plays the scene once from its start and returns the story as text, one "time who what" line
  // for each entry after a heading. The callback is a plain function pointer, so a lambda handed
  // in here must not capture anything; it gets what it needs from the world.
  std::string Tell(Outcome expected, const Turn& turn = {}, void (*onEachLine)(World& world) = nullptr) {
    World world(AllScripts(), seed);
    std::string story = fmt::format("{} plays, {} first\n", player, turn.favourite);
    world.journal.story = [&](double time, std::string_view who, const std::string& what) {
      story += fmt::format("{:.2f} {} {}\n", time, who, what);
      // Lines told while the world has no hero are kept in the story but do not reach the
      // callback, which may therefore use world.hero without a check.
      if (onEachLine && world.hero) onEachLine(world);
    };
    // The story is streamed after the play has run, so a failure prints all that happened and not
    // just the heading.
    EXPECT_EQ(PlayScene(world, folder, player, turn), expected) << story;
    EXPECT_TRUE(world.journal.Of("Error").empty()) << story;
    for (const std::string& line : world.journal.Of("Print")) {
      EXPECT_EQ(line.find("NILL Entity"), std::string::npos)
          << "a story names a role that is not in its cast";
    }
    // The world ends with this call, so its passages must be taken over before the return.
    // Passages known from an earlier telling do not count twice.
    reached.merge(world.reached);
    return story;
  }
};

// Passages that no play can reach, as "folder/script: passage", each with its reason.
const std::map<std::string, std::string> neverReached = {
    {"263_HD_Activity_01/name: begins on its clear", "the level chooses the wave that it sits on"},
    {"101_FB_XinShouYinDao_01/Tigger: Monster_trigger1 opens Door1", "a play has one trigger of each key"},
    {"101_FB_XinShouYinDao_01/Trigger_01: Monster_trigger1 opens Door1", "the same"},
    {"101_FB_XinShouYinDao_01/Trigger_02: Monster_trigger1 opens Door1", "the same"},
    {"101_FB_XinShouYinDao_01/XinShouYinDao_MainLayer: hint 11119", "not every weapon has the skills"},
    {"101_FB_XinShouYinDao_01/XinShouYinDao_MainLayer: hint 11120", "the same"},
    {"186_FB_Volcano_06/186_MainLayer: hint 11126", "the same"},
    {"345_FB_BattleShip_05/Door_Trigger2: MonsterTrigger3 shuts Door_3",
     "its wave comes up to the player, and the clear carries him past the trigger"},
    {"345_FB_BattleShip_05/Door_Trigger2: nobody enters", "the same"},
    {"350_FB_BattleShip_10/Story_Camera: Effect_JuQing_ChuanBaoZha", "only the level starts that actor"},
    {"350_FB_BattleShip_10/Story_Camera: Event_JuQing_101_PangbaiZimu00", "the same"},
    {"350_FB_BattleShip_10/Story_Camera: Event_JuQing_101_PangbaiZimu01", "the same"},
    {"350_FB_BattleShip_10/Story_Camera: Sound_ChuanZhang_Laugh_01", "the same"},
    {"396_FB_Spring_02/104_MainLayer: hint 11124", "against some weapons the boss falls too soon"},
    {"396_FB_Spring_02/104_MainLayer: hint 11127", "the same"},
};

// Each shard plays some of the scenes, every one to its end and until all of it has come.
class EveryScene : public testing::TestWithParam<int> {
 public:
  // Serves both as the number of test instances and as the step through the folders. The two must
  // stay equal, or scenes would be played twice or not at all.
  static constexpr int Shards = 16;
};

TEST_P(EveryScene, IsPlayedToItsEndAndNothingIsLeftOut) {
  const std::vector<std::string> folders = SceneFolders(AllScripts());
  // Scene i belongs to shard i % 16: shard 3 plays the scenes 3, 19, 35 and so on. The shards
  // share nothing, so they can run in separate processes.
  for (size_t i = GetParam(); i < folders.size(); i += Shards) {
    // The profession changes with each step of a shard and not with each folder: scenes 32 to 47
    // all give 2, scene 48 gives 3 and scene 64 gives 0 again. A folder added in the middle of the
    // list shifts the professions of those after it.
    const auto profession = static_cast<Vornesk::Profession>(i / Shards % 4);
    Play play{folders[i], 1, ScriptOf(profession, Vornesk::Department_First)};
    SCOPED_TRACE(play.folder);
    // A second telling with skipped dialogues is worth its time only where the first one had a
    // dialogue. It must be won as well, and what it reaches is added to the same play.
    if (play.Tell(Outcome::Won).find(" dialogue ") != std::string::npos)
      play.Tell(Outcome::Won, {.skipsDialogues = true});
    // Lets LeftOut ask for more plays of this scene with turns of its own choice. Each goes
    // through Tell, so it has to be won without errors like the first.
    const auto playOn = [&](const Turn& turn) { play.Tell(Outcome::Won, turn); };
    // The key is put together just as neverReached spells it, "folder/script: passage". When a
    // folder, script or passage is renamed, its entry there has to follow.
    for (const std::string& passage : LeftOut(AllScripts(), play.folder, play.reached, playOn))
      EXPECT_TRUE(neverReached.contains(play.folder + "/" + passage)) << passage;
  }
}

// Range leaves out its end, so the shards are 0 to 15.
INSTANTIATE_TEST_SUITE_P(Shard, EveryScene, testing::Range(0, EveryScene::Shards));

TEST(Dungeon, TheLordOfThePalaceCallsForReinforcements) {
  const std::string story = Play{"165_FB_UndergroundPalace_05"}.Tell(Outcome::Won);
  EXPECT_NE(story.find("MonsterTrigger1B spawns"), std::string::npos) << story;
  EXPECT_NE(story.find("A1 spawns"), std::string::npos) << story;  // down one of the lanes
}

// "hint is over" stands after each text, so the player has to close one before the next comes up.
TEST(Dungeon, ThePlayerTapsThroughTheWholeLessonOfArmour) {
  ExpectInThisOrder({"text 11122", "hint is over", "text 11123", "hint is over", "text 11124", "hint is over",
                     "text 11127", "hint is over"},
                    Play{"396_FB_Spring_02"}.Tell(Outcome::Won));
}

// Both cities must tell the same course. "UI_SafeMain_01 shows" is expected twice, once after each
// story, because a display that came back only at the end would not be enough.
TEST(City, GivesTheDisplayBackAfterEachOfItsFirstStories) {
  for (const char* city : {"1_PT_DanRenZhuCheng", "3_PT_JuJiDi"}) {
    ExpectInThisOrder({"the black chapter title opens", "Story1_Camera1 acts", "Story1_TieDan_1 has moved to",
                       "UI_SafeMain_01 shows", "takes up the task RunToPuTiZi", "Story_Camera acts",
                       "UI_SafeMain_01 shows", "takes up the task RunToSecond"},
                      Play{city}.Tell(Outcome::Won));
  }
}

TEST(Dungeon, TheTowerGoesOnLayerByLayer) {
  ExpectInThisOrder(
      {"Trigger1 spawns", "counts 1 cleared layers", "Trigger2 spawns", "counts 2 cleared layers"},
      Play{"286_HD_WuJinZhiTa_01"}.Tell(Outcome::Won));
}

TEST(Dungeon, ThePlacesHaveTheirMusic) {
  ExpectInThisOrder({"MusicTrigger2", "Music_BOSS_01 plays"}, Play{"102_FB_WuMingGuSen"}.Tell(Outcome::Won));
  ExpectInThisOrder({"BGM_Spring plays", "BGM_Spring stops", "BGM_SnowHill plays", "BGM_SnowHill stops"},
                    Play{"501_HD_DuoHunMiJing_01"}.Tell(Outcome::Won));
}

// The same seed must repeat the story to the letter, times included. The heading holds the player
// and the favourite but not the seed, so the difference between 5 and 6 has to come from the play
// itself.
TEST(Dungeon, TheSeedDecides) {
  const std::string folder = "137_JYFB_ZhiYanGuangMo_02";
  const auto play = [&](unsigned seed) { return Play{folder, seed}.Tell(Outcome::Won); };
  const std::string story = play(5);
  EXPECT_EQ(play(5), story);
  EXPECT_NE(play(6), story);
}

// Builds its world by hand because the immortals and weapon skills must be owned before the play
// begins, and Tell makes its world inside. The story leaves out the times here.
TEST(Dungeon, APlayerSummonsHisImmortalsAndWieldsHisWeaponSkill) {
  World world(AllScripts(), 1);
  world.ownedImmortals = {1001};
  world.ownedWeaponSkills = {2002};
  std::string story;
  world.journal.story = [&](double, std::string_view who, const std::string& what) {
    story += fmt::format("{} {}\n", who, what);
  };
  EXPECT_EQ(PlayDungeon(world, "137_JYFB_ZhiYanGuangMo_02", TieDan), Outcome::Won);
  ExpectInThisOrder({"client prompts the player to summon immortal 1001", "player summons DaSheng",
                     "begins skill 1202", "player skill 1202, hit 1", "is sent away",
                     "player begins skill 2002", "player begins skill 1001", "player summons DaSheng"},
                    story);
}

// Each callback repeats its change at every line, so nothing that happens in between can heal the
// hero or give him his speed back for long. The two tellings share no world, so the death in the
// first does not touch the second.
TEST(Dungeon, ADungeonCanBeLostAndCanGetStuck) {
  Play play{"136_JYFB_ZhiYanGuangMo_05"};
  play.Tell(Outcome::Lost, {}, [](World& world) { world.hero->SetHp(0); });
  play.Tell(Outcome::Stuck, {}, [](World& world) { world.hero->speed = 0; });
}

// The way through a scene: its volumes with the gates between them, "(…)" for one that is open at the start.
std::string Way(const std::string& folder) {
  World world(AllScripts());
  std::string way;
  for (const Ref<Volume>& volume : LayOut(world, folder).volumes) {
    for (const Gate& gate : world.gates) {
      // A gate is written with the volume whose near edge it stands on, exactly one Radius before
      // the centre. The floats are compared without tolerance, so a gate that is even slightly off
      // would drop out of the string.
      if (gate.thing->position.x != volume->position.x - Volume::Radius) continue;
      const std::string& key = gate.thing->GetKey();
      way += gate.IsShut() ? key + " " : "(" + key + ") ";
    }
    // The volume follows its gates, so "Door_2 MonsterTrigger5 " means that Door_2 stands in front
    // of MonsterTrigger5. The space at the end belongs to the expected strings too.
    way += volume->GetKey() + " ";
  }
  return way;
}

// Several gates may stand before one volume, as Door_6 to Door_9 do before BossTrigger2.
TEST(Stage, PutsAGateWhereItOpensForThePlayerOrShutsBehindHim) {
  // Counted gates
  EXPECT_EQ(Way("137_JYFB_ZhiYanGuangMo_02"),
            "MonsterTrigger1 MonsterTrigger2 Door_1 MonsterTrigger3 MonsterTrigger4 Door_2 MonsterTrigger5 ");
  // Gates that come down to shut
  EXPECT_EQ(
      Way("163_FB_UndergroundPalace_03"),
      "TitleWord_163 MissionTrigger1 (Door_1) MonsterTrigger1 Door_5 MonsterTrigger2 (Door_2) "
      "MonsterTrigger3 (Door_3) MonsterTrigger4 (Door_4) BossTrigger (Door_6) (Door_7) (Door_8) (Door_9) "
      "BossTrigger2 ");
  // Door_3 and Door_5 are shut twice and never opened
  EXPECT_EQ(Way("110_FB_YueLongLin_01"),
            "TitleWord_110 (Door_3) DoorTrigger1 DoorTrigger2 (Door_5) DoorTrigger3 MonsterTrigger1 Door_1 "
            "MonsterTrigger2 MonsterTrigger3 Door_2 MonsterTrigger4 (Door_4) MonsterTrigger5 Trigger1 ");
}

// StoryTrigger has to come before MonsterTrigger5 and MonsterTrigger6, although no gate before
// them is shut at the start to show that they must wait.
TEST(Stage, PutsWavesBehindTheStoryThatLetsThemLoose) {
  EXPECT_EQ(
      Way("146_FB_Spring_06"),
      "Subititle_Trigger_146_InstantTalk MonsterTrigger2 Door_2 MonsterTrigger3 MonsterTrigger4 (Door_3) "
      "Elevator_Trigger StoryTrigger (Door_4) MonsterTrigger5 (Door_5) MonsterTrigger6 ");
}

// Throws whenever it is asked to think, to show that the world goes on after an exception from a
// script.
struct Broken : Script {
  using Script::Script;
  void OnThink() override { throw std::runtime_error("no such thing"); }
};

TEST_F(Fixture, OneBrokenScriptStopsNothing) {
  Thing& thing = world.Add("prop");
  // Pushed in directly, since Attach finds scripts by their path and this one exists only in the
  // test.
  thing.scripts.push_back(std::make_unique<Broken>(thing));
  Mob& mob = Monster("Scripts/Monster/JY_LFQS_000");
  mob.StartSkill(0);
  // Three seconds must see the monster's skill through, although the script of the other thing
  // throws in the meantime.
  world.Run(3);
  EXPECT_FALSE(mob.InSkill());
  // The entry is made of the key of the thing and the text of the exception.
  EXPECT_EQ(Calls("Error").front(), "prop: no such thing");
}

}  // namespace
