// The wheel demon (DHZO): rams and spins in ten hits each, and nothing that hits it breaks its skills off.
#include "client/Client.h"
#include "framework/monster/Monster.h"
#include "framework/scene/Steps.h"

namespace {

// Gives four skills their timed hits and registers them under four script paths, which share the
// skills and the anger and differ in death, intro, phases and leaves. The table calls Spin once,
// while it is being filled. EachTenth builds the phases of one script, and each of these calls
// FireTwoTriggers, which sets off two spawners of the scene.
enum SkillIndex { PuGong, FeiLun, ChongZhuang, XuanZhuan };

// The circle of its spin grows and shrinks again.
SkillSteps Spin() {
  SkillSteps hits;
  // The ten hits run from 1.6 to 4.3 seconds, 0.3 apart, with the widest circle of 800 from 2.8 to
  // 3.7. The last has to stay below the action time of XuanZhuan, which is 5.
  float time = 1.6f;
  for (float range : {300, 300, 600, 700, 800, 800, 800, 800, 600, 400}) {
    hits.Add(At(time).Circle(range).KnockBack(0.3f, 30, KnockBack_Center, AttackerToTarget_Dir));
    time += 0.3f;
  }
  return hits;
}

// ChongZhuang repeats one cone ten times from second 2 on, 0.2 apart, so the last falls at 3.8,
// before the skill ends at 4.2.
const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {At(1.6f).Cone(250, 120).KnockBack(0.3f, 50, KnockBack_Center),
                          At(2.3f).Cone(250, 120).KnockBack(0.5f, 100, KnockBack_Center)},
      .m_fActionTime = 3.6f}},
    {FeiLun,
     {.m_damageActions = {At(1.7f).Rect(600, 100).KnockBack(1.2f, 450, KnockBack_UpLow)},
      .m_fActionTime = 3.4f}},
    {ChongZhuang,
     {.m_damageActions = {Each(Every(2, 0.2f, 10),
                               {At(0).Cone(250, 120).KnockBack(1, 400, KnockBack_UpLow)})},
      .m_fActionTime = 4.2f}},
    {XuanZhuan, {.m_damageActions = Spin(), .m_fActionTime = 5}},
};

// Two of the four spawners around the arena, drawn anew each time; none unless both are there
void FireTwoTriggers(Monster& boss) {
  // These are all six ways to pick two of four, without regard to order.
  static constexpr std::string_view pairs[][2] = {{"Trigger1", "Trigger2"}, {"Trigger1", "Trigger3"},
                                                  {"Trigger1", "Trigger4"}, {"Trigger2", "Trigger3"},
                                                  {"Trigger2", "Trigger4"}, {"Trigger3", "Trigger4"}};
  Client& client = boss.self.client;
  // The bounds are the first and last index of the six pairs, so they have to change along with
  // the table.
  const auto& [first, second] = pairs[client.random.Whole(0, 5)];
  // Both are looked up before either is fired, so a missing second one can't leave the first fired
  // alone.
  if (!client.scene.GetEntity(first) || !client.scene.GetEntity(second)) return;
  FireTrigger(client, first);
  FireTrigger(client, second);
}

std::vector<Phase> EachTenth() {
  std::vector<Phase> phases;
  // Eight thresholds, the last at 0.2. Every phase holds the same function, which draws its own
  // pair when it is called.
  for (float below : {0.9f, 0.8f, 0.7f, 0.6f, 0.5f, 0.4f, 0.3f, 0.2f})
    phases.push_back({.below = below, .also = FireTwoTriggers});
  return phases;
}

const MonsterScripts wheelDemon = {
    {"Scripts/Monster/BOSS_DHZO_000",
     {.skills = skills, .anger = Unshaken, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_DHZO_000",
     {.skills = skills, .anger = Unshaken, .death = ofBoss}},
    {"Scripts/Monster/JYFB/JYBOSS_DHZO_000",
     {.skills = skills, .anger = Unshaken, .death = ofBoss, .intro = Intro::Shared, .phases = EachTenth()}},
    {"Scripts/Monster/JYFB/JYJY_DHZO_000",
     {.skills = skills,
      .anger = Unshaken,
      .death = {2},
      .intro = Intro::Shared,
      .leaves = {{"KillSelfByScript", KillSelfByScript}}}},
};

}  // namespace
