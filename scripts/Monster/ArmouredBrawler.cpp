// The armoured brawler (MZY): a boss who knocks down all around him, again and again. On the treasure map he
// tells a story while he fights.
#include "framework/monster/Monster.h"
#include "framework/scene/Subtitles.h"

namespace {

// Describes the brawler's skills as timed damage actions and builds his settings for three
// scripts. Boss makes the part they share; OfEliteDungeon adds phases and other knock back times,
// and OfTreasureMap adds two leaves that start the story. Those leaves cast the monster they get
// to Storyteller, so they fit only settings that are registered as SettingsOf<Storyteller>.
enum SkillIndex {
  PuGong,
  WuDiTieQuan,
  WuQingJianTa,
  QuanLiYiJi,
  ChuiDiSanLianJi,
  BaoPoZhuanJia,
  ZiLv,
  KuangBao
};

constexpr Particle mark = {R"(Particles\TX_TongYong_YuJing_YuanXing_2_004.xml)", 1};
constexpr Particle impact = {R"(Particles\TX_Boss_GuangMuTianWang_ZhaDan_003.xml)", 0.5f};

// Its own time is 0 because Each adds the time of every single blow to it.
const DamageAction launchAll = At(0).Circle(400).KnockDown(KnockDown_Blowup_High);

// Times count in seconds from the start of the skill, and each skill ends after its last hit.
// QuanLiYiJi, for example, strikes nine times, from 1.8 to 1.8 + 8 * 0.1 = 2.6, and ends at 3.2.
const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {At(1.4f).Cone(250, 120).KnockBack(0.4f, 100, KnockBack_Center)},
      .m_fActionTime = 2.4f}},
    {WuDiTieQuan,
     {.m_damageActions = {At(1.6f).Cone(250, 120).KnockBack(0.3f, 50, KnockBack_Right),
                          At(2.1f).Cone(250, 120).KnockBack(0.3f, 50, KnockBack_Left),
                          At(2.8f).Cone(250, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 4.1f}},
    {WuQingJianTa,  // marks where the target stood, but strikes around himself
     {.m_damageActions = {Aim(AtEntry), Show(1.2f, mark), Show(2.8f, impact), Each({2.8f}, launchAll)},
      .m_fActionTime = 3.4f,
      .m_fActionDistance = 100}},
    {QuanLiYiJi, {.m_damageActions = Each(Every(1.8f, 0.1f, 9), launchAll), .m_fActionTime = 3.2f}},
    {ChuiDiSanLianJi,
     {.m_damageActions = {At(1.1f).Projectile(39), At(2).Projectile(43), At(2.8f).Projectile(44)},
      .m_fActionTime = 3.9f}},
    {BaoPoZhuanJia, {.m_fActionTime = 1.9f}},
    {ZiLv, {.m_damageActions = Each({1, 1.5f, 2}, launchAll), .m_fActionTime = 2.7f}},
    {KuangBao,
     {.m_damageActions = Each({0.66f, 1.2f, 1.7f},
                              At(0).Circle(500).KnockBack(0.5f, 10, KnockBack_UpLow, AttackerToTarget_Dir)),
      .m_fActionTime = 3}},
};

// PuGong's knock back time goes from 0.4 to 0.1. WuDiTieQuan has three blows but gets two times
// here, for the two that had 0.3.
const SkillSet eliteDungeon =
    skills.WithKnockBackTimes(PuGong, {0.1f}).WithKnockBackTimes(WuDiTieQuan, {0.1f, 0.1f});

const SubtitleGroup story = {{4, 0, 40046, 70961, "Story_1_04", "Voice_Story_74"},
                             {3.5f, 0, 40046, 70987, "Story_1_04", "Voice_Story_75", false},
                             {6.5f, 0, 40046, 70962},
                             {3, 0, 51002, 70963, "Story_1_04", "Voice_Story_76"}};

// Tells the story once, unless the client has it start over.
struct Storyteller : Monster {
  using Monster::Monster;

  bool told = false;
  int tales = 0;  // that run: one that starts over outlives the one before it for a moment

  static Routine Tell(Storyteller& boss) {
    // Raised before the wait and lowered after it, so a count above zero means that a tale is
    // still being told.
    ++boss.tales;
    co_await Speak(boss.self, story);
    --boss.tales;
  }

  static std::optional<NodeStatus> OnStoryAfterByNoTen(Monster& monster) {
    auto& boss = static_cast<Storyteller&>(monster);
    // The exchange sets told and hands back its old value, so the first call starts the story and
    // later calls just succeed.
    if (!std::exchange(boss.told, true)) boss.self.Run(Tell(boss));
    return NodeStatus::SUCCESS;
  }

  static std::optional<NodeStatus> ResetSubititleVar(Monster& monster) {
    auto& boss = static_cast<Storyteller&>(monster);
    // With a tale still running, told stays true and another one starts at once, so tales can go
    // from 1 to 2 until the older one ends. With none running, told becomes false and the next
    // OnStoryAfterByNoTen tells the story.
    boss.told = boss.tales > 0;
    if (boss.told) boss.self.Run(Tell(boss));
    return {};
  }
};

// The parameter hides the file's own skills, so the set used is the one the caller passes.
MonsterSettings Boss(const SkillSet& skills, float dissolve) {
  return {.skills = skills,
          .anger = Unshaken,
          .death = {dissolve, arenaBlockers},
          .intro = Intro::Shared,
          .armour = true};
}

MonsterSettings OfTreasureMap() {
  MonsterSettings boss = Boss(skills, 0.2f);
  boss.leaves = {{"OnStoryAfterByNoTen", Storyteller::OnStoryAfterByNoTen},
                 {"ResetSubititleVar", Storyteller::ResetSubititleVar}};
  return boss;
}

MonsterSettings OfEliteDungeon() {
  MonsterSettings boss = Boss(eliteDungeon, 2);
  boss.phases = Waves(0.7f, 0.4f);
  return boss;
}

const MixedScripts armouredBrawler = {
    {"Scripts/Monster/BOSS_MZY_000", Boss(skills, 2)},
    {"Scripts/Monster/CangBaoTu/JQBOSS_MZY_000", SettingsOf<Storyteller>{OfTreasureMap()}},
    {"Scripts/Monster/JYFB/JYBOSS_MZY_000", OfEliteDungeon()},
};

}  // namespace
