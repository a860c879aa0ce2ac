// The boss that teaches what armour is (WXSWZ): a long blow, and a leap that ends in a blast all around. Its
// armour and the guides of its dungeon lead each other on, step by step.
#include "client/Client.h"
#include "client/SharedTable.h"
#include "framework/Movies.h"
#include "framework/monster/Monster.h"

namespace {

enum SkillIndex { PuGong, ShiZiZhan };

constexpr Particle mark = {R"(Particles\TX_TongYong_YuJing_YuanXing_1.5_003.xml)", 0.5f};

SkillSet Skills(float knockTime) {
  return {{PuGong,
           {.m_damageActions = {At(1.5f).Rect(450, 60).KnockBack(knockTime, 100, KnockBack_Center)},
            .m_fActionTime = 2.2f}},
          {ShiZiZhan,
           {.m_damageActions = {Aim(AtEntry), Show(1.6f, mark),
                                At(2.6f).Circle(300).KnockDown(KnockDown_Blowup_High)},
            .m_fActionTime = 4.4f,
            .m_fActionDistance = 200}}};
}

struct ArmourTeacher : Monster {
  using Monster::Monster;

  void OnBeHit(Character&) override { GoOn(1); }
  void OnArmourBroken() override {
    Monster::OnArmourBroken();
    GoOn(8);
  }
  void OnArmourRenew() override {
    Monster::OnArmourRenew();
    GoOn(11);
  }

 private:
  // The dungeon's guide waits at that step for the boss, and points at its armour bar next.
  void GoOn(int awaited) {
    std::optional<int>& step = client.shared.NoTwoSceneButtonNum;
    if (step != awaited) return;
    step = awaited + 1;
    InvokeOnMovie(client, MainUi, "RequestBossArmourBarInfo");
  }
};

SettingsOf<ArmourTeacher> Boss(float knockTime, float dissolve, const Intro& intro) {
  return {{.skills = Skills(knockTime),
           .anger = Unshaken,
           .death = {dissolve, arenaBlockers},
           .intro = intro,
           .armour = true}};
}

const Scripts<SettingsOf<ArmourTeacher>> armourTeacher = {
    {"Scripts/Monster/BOSS_WXSWZ_100", Boss(0.4f, 0.1f, Intro::Shared)},
    {"Scripts/Monster/JYFB/JYBOSS_WXSWZ_100", Boss(0.1f, 2, Intro::Shared)},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_WXSWZ_100", Boss(0.1f, 2, Intro::None)},
};

}  // namespace
