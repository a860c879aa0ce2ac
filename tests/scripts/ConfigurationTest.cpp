/*
 * Checks the texts and tables that scripts hand to the engine: the message waits, the pictures and
 * tips of loading screens, and the login addresses. The tests parse or compare the returned values
 * directly, and Split serves the two that take strings apart.
 */
#include <map>
#include <set>
#include <sstream>

#include "client/GlobalScript.h"
#include "tests/Fixture.h"

namespace {

// Keeps empty parts and always returns at least one: "a->b" split at "->" gives "a" and "b", a
// text without the separator comes back whole.
Lines Split(const std::string& text, const std::string& separator) {
  Lines parts;
  size_t start = 0;
  for (size_t end; (end = text.find(separator, start)) != std::string::npos; start = end + separator.size())
    parts.push_back(text.substr(start, end - start));
  parts.push_back(text.substr(start));
  return parts;
}

TEST_F(Fixture, EveryWaitNamesItsMessagesAsItNumbersThem) {
  std::istringstream text{std::string(world.Global("Scripts/IniConfig/MsgLoading").GetMsgLoadingConfg())};
  std::map<std::string, std::string> names;
  int lines = 0;
  for (std::string line; std::getline(text, line); ++lines) {
    SCOPED_TRACE(line);
    ASSERT_EQ(line.front(), '(');
    const Lines halves = Split(line.substr(1), ") ");
    ASSERT_EQ(halves.size(), 2u);
    const Lines numbers = Split(halves[0], ",");
    const Lines messages = Split(halves[1], "->");
    ASSERT_EQ(numbers.size(), messages.size());
    EXPECT_GE(numbers.size(), 2u);
    // emplace leaves an existing entry alone and returns it. A number met again with another
    // message thus fails against the name it had first.
    for (size_t i = 0; i < numbers.size(); ++i)
      EXPECT_EQ(names.emplace(numbers[i], messages[i]).first->second, messages[i]);
  }
  EXPECT_EQ(lines, 46);
}

TEST_F(Fixture, ALoadingScreenShowsOneProfessionWithItsName) {
  GlobalScript& loading = world.Global("Scripts/GameLoadingMap");
  // The words depend on the picture drawn by index 0, so asking for them first yields an empty
  // object.
  EXPECT_EQ(loading.GetCurShowLoadingMapName(1, 2), "{}");  // nothing has been drawn
  EXPECT_EQ(loading.GetCurShowLoadingMapName(0, 0), "{}");
  std::set<std::string> drawn;
  // Fifty draws make it very unlikely to miss one of three names if they are drawn evenly.
  for (int i = 0; i < 50; ++i) {
    const std::string picture = loading.GetCurShowLoadingMapName(0, 2);
    // Cut at the quotes, the text gives "{", the field name, ":" and then the picture's name, at
    // index 3.
    const std::string name = Split(picture, "\"")[3];
    drawn.insert(name);
    EXPECT_EQ(picture,
              "{\"m_strPicName\":\"" + name + "\",\"m_nPosX\":448,\"m_nPosY\":94,\"m_bNeedFullSceen\":1}");
    const std::string words =
        "{\"m_strPicName\":\"" + name + "_zi\",\"m_nPosX\":0,\"m_nPosY\":121,\"m_bNeedFullSceen\":0}";
    EXPECT_EQ(loading.GetCurShowLoadingMapName(1, 2), words);
    EXPECT_EQ(loading.GetCurShowLoadingMapName(2, 2), words);
  }
  EXPECT_EQ(drawn.size(), 3u);
}

TEST_F(Fixture, TipsChangeEverySecond) {
  GlobalScript& loading = world.Global("Scripts/GameLoadingMap");
  // The tip follows from the clock alone: 61 plus the whole seconds, starting over after nine. At
  // 8.99 seconds that is 61 + 8 = 69, at 9 it is 61 again.
  const auto tipAt = [&](double seconds) {
    world.clock.processorTime = seconds;
    return loading.GetCurShowLoadingMapText(0);
  };
  EXPECT_EQ(tipAt(0.9), 61);
  EXPECT_EQ(tipAt(8.99), 69);
  EXPECT_EQ(tipAt(9), 61);
  EXPECT_EQ(loading.GetCurShowLoadingMapText(3), -1);  // the login has none
}

TEST_F(Fixture, LogsInWhereTheSettingsSay) {
  world.settings = {.lanServer = {10, 0, 0, 5}, .internetServer = {1, 2, 3, 4}};
  GlobalScript& login = world.Global("Scripts/Login");
  // Only the four parts of the address come from the settings; the last two numbers are the same
  // for both servers.
  EXPECT_EQ(login.GetIpAndPort(), (std::array{10, 0, 0, 5, 2008, 1}));
  EXPECT_EQ(login.GetIpAndPortInternet(), (std::array{1, 2, 3, 4, 2008, 1}));
}

}  // namespace
