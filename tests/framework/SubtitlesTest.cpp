/*
 * Plays a volume's subtitles on a simulated clock and compares the journalled calls that open and
 * close each line. Enter marks the time and hands the script an entry directly, world.Run lets
 * time pass, and Shown writes the calls down in frames counted from that mark. The expected
 * numbers fit 32 frames to the second.
 */
#include "framework/scene/Subtitles.h"

#include "tests/Fixture.h"

namespace {

struct SubtitlesTest : Fixture {
  SubtitlesTest() {
    volume.scripts.push_back(std::make_unique<SubtitleScript>(volume, subtitles));
    Player({10000, 0, 0});
  }
  void Enter() {
    entered = world.clock.now;
    volume.Call([&](Script& script) { script.OnObjectEnter(volume); });
  }
  // The lines that were shown and closed, with the frame after the last entry.
  Lines Shown() const {
    Lines lines;
    for (const Journal::Call& call : journal.calls) {
      if (call.name != "ShowSubititleUIAndPlaySound") continue;
      lines.push_back(fmt::format("{}: {}", (call.time - entered) / World::FrameTime, call.arguments));
    }
    return lines;
  }

  // The first two numbers are seconds: how long a line stays, and the wait before it. Here 0.5 s
  // is 16 frames, so the line opens at 17, and 2 s are 64 more, so it closes at 81.
  const Subtitles subtitles{{2, 0.5f, 1, 11, "Story", "Voice"},
                            ForXuanYuanHuang({1, 0, 2, 22}),
                            ForSuRuoQin({3, 0, 2, 23}),
                            {1, 1, 3, 33, "", "", false}};
  Volume& volume = world.AddVolume("Subititle_Trigger");
  double entered = 0;
};

TEST_F(SubtitlesTest, SpeaksOneLineAfterAnother) {
  Enter();
  world.Run(6);
  EXPECT_EQ(Shown(), (Lines{"17: true, 1, 11, Story, Voice, true", "81: false, 1, 11, Story, Voice, true",
                            "114: true, 3, 33, , , false", "146: false, 3, 33, , , false"}));
}

TEST_F(SubtitlesTest, SpeaksToEachProfessionInItsOwnWords) {
  // The last one gets nothing, not even the two lines that name no profession.
  const std::pair<Vornesk::Profession, size_t> linesOf[] = {{Vornesk::Profession_TieDan, 2},
                                                            {Vornesk::Profession_XuanYuanHuang, 3},
                                                            {Vornesk::Profession_SuRuoQin, 3},
                                                            {Vornesk::Profession_TianZui, 0}};
  for (const auto& [profession, lines] : linesOf) {
    journal.calls.clear();
    world.hero->profession = profession;
    Enter();
    world.Run(9);
    EXPECT_EQ(Shown().size(), 2 * lines) << profession;
  }
}

TEST_F(SubtitlesTest, StartsOverOnAnotherEntry) {
  Enter();
  world.Run(1);
  Enter();  // the line stays until the first one takes its place
  // 2.5 s are 80 frames, one short of the close at 81, so the journal holds just the two openings.
  world.Run(2.5f);
  EXPECT_EQ(Shown(), (Lines{"-15: true, 1, 11, Story, Voice, true", "17: true, 1, 11, Story, Voice, true"}));
}

TEST_F(SubtitlesTest, TakesTheLineDownWithItsSpeaker) {
  Enter();
  world.Run(1);
  // This is frame 32, so the close comes at 33 instead of 81, and the second line, due at 114,
  // stays away.
  volume.Remove();
  world.Run(3);
  EXPECT_EQ(Shown(), (Lines{"17: true, 1, 11, Story, Voice, true", "33: false, 1, 11, Story, Voice, true"}));
}

}  // namespace
