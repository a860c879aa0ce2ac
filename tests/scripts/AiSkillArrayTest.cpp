/*
 * Checks the strings of buttons that one script hands out for automatic play. They depend on the
 * VIP level, the monsters in the world, the profession and the requests made before, so the order
 * of the calls is part of the test. Each row asks three times, a full turn through c, v and b, and
 * so leaves the next row to start at c.
 */
#include "client/GlobalScript.h"
#include "tests/Fixture.h"

namespace {

TEST_F(Fixture, PlaysForThePlayerByLevelAndEnemies) {
  constexpr std::string_view soldier = "Scripts/Monster/JY_LFQS_000";
  constexpr std::string_view boss = "Scripts/Monster/BOSS_LFQS_000";
  GlobalScript& script = world.Global("Scripts/Util/AiSkillArray");
  // The rows show one rule each: c, v and b come at VIP level 7, the leading aaaa from level 6
  // with fewer than five enemies, and z just once when a boss is there.
  const struct {
    int vipLevel;
    int soldiers;
    bool withBoss;
    Lines buttons;
  } cases[] = {
      {1, 5, false, {"xaasyaaas", "xaasyaaas", "xaasyaaas"}},
      {6, 4, false, {"aaaaxaasyaaas", "aaaaxaasyaaas", "aaaaxaasyaaas"}},
      {6, 5, true, {"zxaasyaaas", "xaasyaaas", "xaasyaaas"}},
      {7, 0, false, {"aaaaxaascyaaas", "aaaaxaasvyaaas", "aaaaxaasbyaaas"}},
      {7, 5, false, {"xaascyaaas", "xaasvyaaas", "xaasbyaaas"}},
      {7, 5, true, {"zxaascyaaas", "xaasvyaaas", "xaasbyaaas"}},
  };
  for (const auto& each : cases) {
    SCOPED_TRACE(each.buttons[0]);
    // Monsters of the row before would be counted as enemies of this one.
    world.things.clear();
    for (int i = 0; i < each.soldiers; ++i) Monster(soldier);
    if (each.withBoss) Monster(boss);
    world.game.vipLevel = each.vipLevel;
    for (const std::string& buttons : each.buttons) {
      EXPECT_EQ(script.getNormalAiSkillArray(Vornesk::Profession_TieDan, 0), buttons);
    }
  }
  // Both kinds of request take turns together.
  EXPECT_EQ(script.getPVPAiSkillArray(Vornesk::Profession_SuRuoQin, 1), "xaaasaazyasc");
  // The turn runs on across both methods: c went to the call before, v comes here and b goes to
  // the next.
  EXPECT_EQ(script.getNormalAiSkillArray(Vornesk::Profession_TieDan, 1), "xaasvyaaaas");
  EXPECT_EQ(script.getPVPAiSkillArray(Vornesk::Profession_XuanYuanHuang, 1), "xaaasyaaaasb");
  EXPECT_EQ(script.getPVPAiSkillArray(Vornesk::Profession_TianZui, 0), "");
  EXPECT_EQ(script.getNormalAiSkillArray(Vornesk::Profession_TianZui, 0), "");
  world.game.finishedMap = 148;
  EXPECT_EQ(script.getNormalAiSkillArray(Vornesk::Profession_TianZui, 0), "");
  EXPECT_EQ(script.getNormalAiSkillArray(Vornesk::Profession_TieDan, 1), "aaaaxaas");
  EXPECT_EQ(script.getPVPAiSkillArray(Vornesk::Profession_TieDan, 0), "xaasaazyaaasc");
}

}  // namespace
