/*
 * Starts the headless client as a process of its own and judges it by its exit status and printed
 * text alone. PlayWith runs one command line to its end and returns both as an Answer. Where the
 * status is checked, accepted arguments give 0 and refused ones 2. The settings test goes the same
 * way, through a file written before each run.
 */
#include <gtest/gtest.h>
#include <sys/wait.h>
#include <unistd.h>

#include <cstdio>
#include <fstream>

namespace {

struct Answer {
  int status;
  std::string output;
};

// The arguments pass through the shell, so quotes work and '' is one empty argument. Standard
// error is joined to the output, so messages are found there too.
Answer PlayWith(const std::string& arguments) {
  Answer answer{-1, ""};
  std::FILE* pipe = popen(fmt::format("{} {} 2>&1", PLAY, arguments).c_str(), "r");
  char buffer[4096];
  while (std::fgets(buffer, sizeof buffer, pipe)) answer.output += buffer;
  // The loop has read all output by now; closing the pipe sooner could cut the program off while
  // it still prints. pclose waits for its end and returns a wait status that holds the exit
  // status.
  answer.status = WEXITSTATUS(pclose(pipe));
  return answer;
}

TEST(CommandLine, TakesANumberOrAFolder) {
  const Answer byNumber = PlayWith("137");
  EXPECT_EQ(byNumber.status, 0);
  EXPECT_NE(byNumber.output.find("the dungeon is won"), std::string::npos);
  EXPECT_NE(byNumber.output.find("enters MonsterTrigger3 (script Door_Trigger2)"), std::string::npos);
  // Equal output shows that a play can be repeated, and that no seed means the same as seed 1.
  EXPECT_EQ(PlayWith("137_JYFB_ZhiYanGuangMo_02 --seed 1").output, byNumber.output);
  EXPECT_EQ(PlayWith("login").status, 0);
  EXPECT_EQ(PlayWith("--lan-server 10.0.0.5 137").status, 0);
  EXPECT_NE(PlayWith("--scenes").output.find("\n137_JYFB_ZhiYanGuangMo_02\n"), std::string::npos);
  EXPECT_NE(PlayWith("--skills Scripts/Monster/JY_LFQS_000").output.find("skill 3\n"), std::string::npos);
  EXPECT_NE(PlayWith("--skills Scripts/Monster/BOSS_QJJL_000").output.find("MyTriggerAllTargets()"),
            std::string::npos);  // it calls its troops
  EXPECT_EQ(PlayWith("--skills Scripts/Monster/ObstacleMonster/EndMonster").status, 0);  // it kills itself
  EXPECT_EQ(PlayWith("--skills Scripts/Scenes/269_HD_MoNengBaoKu_01/BaoXiang").status, 0);
  EXPECT_EQ(PlayWith("--immortals 1001 137").output.find("137_"), 0u);
  EXPECT_NE(PlayWith("--help").output.find("./play [OPTIONS] [scene]"), std::string::npos);
  EXPECT_NE(PlayWith("--scripts").output.find("\nScripts/Monster/JY_LFQS_000\n"), std::string::npos);
}

TEST(CommandLine, RefusesWhatItDoesNotKnowInOneLine) {
  for (const char* arguments :
       {"13", "nowhere", "137 138", "--sed 1", "--seed", "--seed -1", "--seed 1x", "--profession Nobody",
        "--department 3", "--lan-server 10.0.0 131", "--lan-server 10.0.0.5.", "--update-url http://", "''",
        "--update-url 'http://up dates'", "--skills Scripts/Monster/Nobody", "--skills Scripts/Player",
        "--skills Scripts/Monster/ObstacleMonster/Machine_Portal"}) {
    SCOPED_TRACE(arguments);
    const Answer answer = PlayWith(arguments);
    EXPECT_EQ(answer.status, 2);
    EXPECT_EQ(answer.output.compare(0, 6, "play: "), 0) << answer.output;
    // The first line break must be the last character. Empty output would pass here, as both sides
    // become npos, but it fails the check above.
    EXPECT_EQ(answer.output.find('\n'), answer.output.size() - 1) << answer.output;
  }
}

TEST(CommandLine, ReadsItsSettingsFromAFile) {
  const std::string path =
      fmt::format("{}settings{}", testing::TempDir(), getpid());  // tests run side by side
  const auto playWith = [&](const std::string& settings) {
    // The temporary stream closes at the end of this statement, so the text is written before the
    // client reads it. Each call replaces the earlier settings.
    std::ofstream(path) << settings;
    return PlayWith("--settings " + path);
  };
  const Answer fine = playWith("# ours\nlan-server = 10.0.0.5\nupdate-url = https://updates.example/\n");
  EXPECT_EQ(fine.status, 0);
  EXPECT_NE(fine.output.find("updates from https://updates.example/, game server 10.0.0.5 port 2008"),
            std::string::npos);
  for (const char* wrong : {"lan-server = 10.0.0.500", "lan-server = 10.0.0", "internet-server = here",
                            "update-url = updates.example", "lan-sever = 10.0.0.5"}) {
    SCOPED_TRACE(wrong);
    const Answer answer = playWith(wrong);
    EXPECT_EQ(answer.status, 2);
    // Takes what stands before the first blank, such as lan-sever, so each entry needs a blank
    // after its name.
    const std::string name(wrong, std::string(wrong).find(' '));
    EXPECT_NE(answer.output.find(name), std::string::npos) << answer.output;
  }
  EXPECT_EQ(PlayWith("--settings /nowhere/settings").status, 2);
  std::remove(path.c_str());
}

}  // namespace
