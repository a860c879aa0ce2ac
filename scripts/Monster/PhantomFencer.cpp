// The phantom fencer (WXTG): a sweep and a stab of seven hits. In dungeon 105 the first mark with which it
// warns of a blow ends a lesson.
#include "client/Client.h"
#include "client/SharedTable.h"
#include "framework/monster/Monster.h"

namespace {

// Holds two versions of the same pair of skills, a quick one and a slower one with longer reach,
// and shares them among five monsters. Four use the common script. The fifth has a class that
// listens to animation events, through which it moves a lesson forward in the shared table and
// puts its name on the screen.
enum SkillIndex { PuGong, HuanYingCi };

// Every(0.9f, 0.2f, 6) gives 0.9, 1.1 and so on to 1.9. Those six stabs push by just 1, so the
// target is still near when the seventh at 2.7 throws it 350.
const SkillSet quick = {
    {PuGong,
     {.m_damageActions = {At(0.6f).Cone(220, 120).KnockBack(0.1f, 50, KnockBack_Center),
                          At(1.3f).Cone(220, 120).KnockBack(0.1f, 150, KnockBack_Center)},
      .m_fActionTime = 2}},
    {HuanYingCi,
     {.m_damageActions = {Each(Every(0.9f, 0.2f, 6),
                               {At(0).Cone(250, 90).KnockBack(0.1f, 1, KnockBack_Center)}),
                          At(2.7f).Cone(300, 90).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 3.2f}},
};

const SkillSet farReaching = {
    {PuGong,
     {.m_damageActions = {At(1.4f).Cone(300, 120).KnockBack(0.3f, 50, KnockBack_Center),
                          At(2.1f).Cone(300, 120).KnockBack(1, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.9f}},
    {HuanYingCi,
     {.m_damageActions = {Each(Every(1.5f, 0.2f, 6),
                               {At(0).Rect(400, 100).KnockBack(0.2f, 1, KnockBack_Center)}),
                          At(3.4f).Rect(400, 100).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 4}},
};

const MonsterScripts phantomFencer = {
    {"Scripts/Monster/JYFB/JYBOSS_WXTG_000", {.skills = quick, .anger = Unshaken, .intro = Intro::Shared}},
    {"Scripts/Monster/JYFB/JYJY_WXTG_100", {.skills = farReaching, .anger = Touchy, .intro = Intro::Shared}},
    {"Scripts/Monster/JY_WXTG_100", {.skills = quick, .anger = Touchy, .intro = Intro::BannerAndMap}},
    {"Scripts/Monster/PT_WXTG_100", {.skills = quick.Without({HuanYingCi}), .anger = Unshaken}},
};

struct AlarmBoss : Monster {
  using Monster::Monster;

  // It goes on hearing its events after its introduction.
  void OnAnimationEvent(std::string_view event, int) override {
    // A reference, so the step to 2 lands in the shared table.
    std::optional<int>& lesson = client.shared.NoOneSceneButtonNum;
    // Acts on lesson 1 alone: an empty value doesn't equal 1, and once it is 2 further marks
    // change nothing.
    if (event == "Effect_AlarmRange_00" && lesson == 1) lesson = 2;
    GamePlayingModule* module = client.game.GetGamePlayingModule();
    if (event == "Camera_UI" && module && client.game.GetUIManager())
      module->SetNameForBossRebornUI(self.GetName());
  }
};

// Needs a table of its own because the script class is part of the settings' type.
const Scripts<SettingsOf<AlarmBoss>> ofDungeon105 = {
    {"Scripts/Monster/BOSS_WXTG_000",
     {{.skills = farReaching,
       .anger = Unshaken,
       .death = ofBoss,
       .intro = {.plays = true, .map = true, .warns = true}}}},
};

}  // namespace
