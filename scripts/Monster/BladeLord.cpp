// The blade lord and those who fight like him: the event warlord (HGWS) and the blade demon king (BYMJ). Four
// great cuts, a formation of flying blades or a ring of projectiles, and lightning on nine points in turn.
#include "client/Client.h"
#include "client/SharedTable.h"
#include "framework/SkillDummy.h"
#include "framework/Windows.h"
#include "framework/monster/Monster.h"

namespace {

// Defines great cuts, a summoned formation, a ring of shots and strikes on nine points, and
// combines them into sets for several bosses. mainStory leads to bladeLord and arenaWarlord, and
// arenaWarlord to eliteDungeon and demonKing; storyDungeon is written separately and leads only to
// storyWarlord. The formation skill merely spawns a dummy, whose blades deal their own hits. The
// table at the end binds the sets to script paths, together with the leaves, phases and way of
// dying that each boss uses.
enum SkillIndex {
  TianGangZhen = 1,
  MoYanZhuShen = 1,  // in its place
  // Counting goes on from the 1 above, so this is 2 and MieShiDaoZhen is 7. The shared 1 means
  // that an entry for MoYanZhuShen takes the place of the one for TianGangZhen.
  HengDaoLiMa,
  XiongBaTianXia,
  YiDaoDuanKong,
  ChongYunDao,
  KuangBao,
  MieShiDaoZhen
};

constexpr Particle mark = {R"(Particles\TX_TongYong_YuJing_YuanXing_1_002.xml)", 1};
constexpr Particle lightning = {R"(Particles\TX_BOSS_DuoWenTianWang_LeiDian_001.xml)", 1};
constexpr Particle fallingBlade = {R"(Particles\TX_HuangGuWuSheng_Dao_002.xml)", 1};

// The blades strike by themselves, in his name, whatever becomes of him.
const ActionsInfo formation = {.m_fActionTime = 3.2f, .rootMotion = false, .OnEnter = [](AiCharacter& boss) {
                                 // The skill lists no hits of its own. Each blade finds the caster
                                 // through its parent and, unless the level sets other times,
                                 // first strikes at about 0.8 s.
                                 SpawnDummy(boss, {"TianGangZhen"}, 0);
                               }};

// Nine points around where the target stood at 1 s, whichever way anybody turns.
ActionsInfo NinePoints(const SkillSteps& strikes) {
  // Offsets from the aimed place, the first being that place itself, and all raised by 5. Their
  // number must match the count of 9 in the strike times below.
  const std::vector<Vector3> points = {{0, 0, 5},       {0, 400, 5},    {0, -550, 5},
                                       {400, 0, 5},     {-400, 450, 5}, {550, -540, 5},
                                       {-400, -400, 5}, {-650, 0, 5},   {400, 450, 5}};
  // Aim and the marks share the time 1, so the marks appear where the points have just been fixed.
  // The first lightning follows at 1.6 s, which leaves 0.6 s to step away.
  return {.m_damageActions = {Aim(1, AtTarget, points), Show(1, mark), strikes}, .m_fActionTime = 3.3f};
}
// Its time of 0 counts from the moment InTurn gives to each point. As(2) puts all nine strikes
// under the one hit number 2.
const DamageAction onAPoint = At(0).Spot(200).KnockDown(KnockDown_Down).As(2).DamageFirst();
// Nine times, 0.05 s apart: 1.6, 1.65 and so on up to 2.
const std::vector<float> lightnings = Every(1.6f, 0.05f, 9);

// As the lightning strikes, or by a blade that follows it
const ActionsInfo lightningStrikes = NinePoints(InTurn(lightnings, {Show(0, lightning), onAPoint}));
// Here the lightning is only shown and the blades do the damage. They come at 2.2 to 2.6 s, each
// 0.6 s after the lightning on the same point and before the skill ends at 3.3 s.
const ActionsInfo bladeStrikes =
    NinePoints({InTurn(lightnings, Show(0, lightning)),
                InTurn(Every(2.2f, 0.05f, 9), {Show(0, fallingBlade), onAPoint})});

// No path uses this set as it stands; each entry that starts from it changes or removes something.
// XiongBaTianXia strikes all around with a range growing from 200 to 300, then once more to the
// front only.
const SkillSet mainStory = {
    {TianGangZhen, formation},
    {HengDaoLiMa,
     {.m_damageActions = {At(2.3f).Cone(300, 360).KnockBack(0.8f, 350, KnockBack_UpLow,
                                                            AttackerToTarget_Dir)},
      .m_fActionTime = 3.2f}},
    {XiongBaTianXia,
     {.m_damageActions = {At(1.7f).Cone(200, 360).KnockBack(0.3f, 50, KnockBack_Center),
                          At(2.2f).Cone(200, 360).KnockBack(0.3f, 50, KnockBack_Center),
                          At(2.4f).Cone(250, 360).KnockBack(0.3f, 50, KnockBack_Center),
                          At(2.6f).Cone(250, 360), At(2.8f).Cone(300, 360),
                          At(3.2f).Cone(300, 120).KnockBack(1, 450, KnockBack_UpLow)},
      .m_fActionTime = 4.7f}},
    {YiDaoDuanKong,
     {.m_damageActions = {At(1.8f).Circle(300).KnockBack(0.8f, 350, KnockBack_UpLow, AttackerToTarget_Dir)},
      .m_fActionTime = 2.8f,
      .m_fActionDistance = 300}},
    {ChongYunDao,
     {.m_damageActions = {At(1.6f).Cone(350, 120).KnockBack(0.2f, 250, KnockBack_Center),
                          At(2.2f).Rect(650, 100).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 3.4f}},
    {KuangBao, Rage(3)},
    {MieShiDaoZhen, lightningStrikes},
};

const SkillSet bladeLord = mainStory.With(KuangBao, [](ActionsInfo& rage) {
  // Assigning replaces any exit handler that Rage may have set. The other sets with KuangBao show
  // no such caption.
  rage.OnExit = [](AiCharacter& boss) { ShowSceneCaption(boss.client, 11691, 0, 0); };
});

// Changes to mainStory don't reach this set; only formation is common to both. It has no
// MieShiDaoZhen, and its XiongBaTianXia has seven hits where mainStory has six.
const SkillSet storyDungeon = {
    {TianGangZhen, formation},
    {HengDaoLiMa,
     {.m_damageActions = {At(0.8f).Cone(400, 360).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 1.7f}},
    {XiongBaTianXia,
     {.m_damageActions = {At(1.1f).Cone(200, 360).KnockBack(0.3f, 50, KnockBack_Center),
                          At(1.3f).Cone(200, 360).KnockBack(0.3f, 50, KnockBack_Center),
                          At(1.5f).Cone(250, 360).KnockBack(0.3f, 50, KnockBack_Center),
                          At(1.9f).Cone(250, 360), At(2.1f).Cone(300, 360), At(2.3f).Cone(300, 360),
                          At(2.6f).Cone(450, 120).KnockBack(1, 450, KnockBack_UpLow)},
      .m_fActionTime = 3.4f}},
    {YiDaoDuanKong,
     {.m_damageActions = {At(1.9f).Cone(300, 120).KnockBack(0.8f, 300, KnockBack_UpLow)},
      .m_fActionTime = 2.8f,
      .m_fActionDistance = 300}},
    {ChongYunDao,
     {.m_damageActions = {At(0.8f).Cone(350, 60).KnockBack(0.3f, 250, KnockBack_Center),
                          At(1.3f).Cone(600, 30).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.5f}},
    {KuangBao, Rage(8.6f)},
};

// Index 6 is the seventh and last cut, whose range drops from 450 to 350. It exists only because
// this set has seven; on mainStory's six the same index would lie past the end.
const SkillSet storyWarlord =
    storyDungeon.With(HengDaoLiMa, [](ActionsInfo& cut) { cut.m_damageActions[0].m_fCheckRange = 300; })
        .With(XiongBaTianXia, [](ActionsInfo& cuts) { cuts.m_damageActions[6].m_fCheckRange = 350; });

// Entries with a known key replace the old ones whole, and the rest of mainStory stays.
// YiDaoDuanKong turns from a circle of 300 at 1.8 s into a full cone of 400 at 1.9 s.
const SkillSet arenaWarlord = mainStory.With({
    {YiDaoDuanKong,
     {.m_damageActions = {At(1.9f).Cone(400, 360).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.8f,
      .m_fActionDistance = 300}},
    {KuangBao, Rage(2.2f)},
    {MieShiDaoZhen, bladeStrikes},
});

// The two functions lengthen only the ends of the cuts, such as HengDaoLiMa from 3.2 to 3.8 s.
// Their hits stay at 2.3 and 1.9 s, so the boss stands longer after each blow.
const SkillSet eliteDungeon = arenaWarlord.Without({MieShiDaoZhen})
                                  .With({{KuangBao, Rage(5.9f)}})
                                  .With(HengDaoLiMa, [](ActionsInfo& cut) { cut.m_fActionTime = 3.8f; })
                                  .With(YiDaoDuanKong, [](ActionsInfo& cut) { cut.m_fActionTime = 3; });

// Both bounds of the scatter are the same angle, which leaves nothing to chance: the single shot
// takes exactly that direction.
DamageAction ShotAt(float degrees) { return At(0).Projectile(1).Scatter(1, degrees, degrees); }

// The first key equals TianGangZhen, so the ring replaces the formation that came with
// arenaWarlord. The second volley has six shots 60 degrees apart, at 30, 90, 150 and their
// negatives, between the 120 and 180 of the first.
const SkillSet demonKing = arenaWarlord.With({
    {MoYanZhuShen,
     {.m_damageActions =
          {Each({2.2f}, {At(0).Projectile(1).Arc(60, 2), ShotAt(180), ShotAt(120), ShotAt(-120)}),
           Each({3.5f}, {ShotAt(30), ShotAt(90), ShotAt(150), ShotAt(-30), ShotAt(-90), ShotAt(-150)})},
      .m_fActionTime = 4.5f}},
});

// His shadows go into the four lanes of his palace, and each calls for reinforcements while it lives.
std::optional<NodeStatus> CastShadows(Monster& boss) {
  // FireTriggers only builds a leaf, so it is called on the boss at once. Its answer is dropped,
  // and the function reports success whatever came of the triggers.
  FireTriggers({"MonsterTrigger1B", "MonsterTrigger2B", "MonsterTrigger3B", "MonsterTrigger4B"})(boss);
  // One flag for each of the four lanes, all raised together.
  boss.self.client.shared.TimeTrigger_165 = {true, true, true, true};
  return NodeStatus::SUCCESS;
}

// CastShadows is itself the leaf, while TeleportTo is called here once to make one that holds the
// place.
const std::vector<Leaf> ofThePalace = {{"ShadowActivation", CastShadows},
                                       {"Transmit", TeleportTo(3124, -324)}};
// Every entry of the table below uses this, so a change alters the death of all these bosses.
const Death falls = {5.3f};

// Two of the sets are made on the spot from mainStory: one trades its last skill for bladeStrikes,
// the other drops it. Both elite dungeon bosses have phases at 0.9 and 0.6, but the demon king
// names his triggers himself.
const MonsterScripts bladeLords = {
    {"Scripts/Monster/BOSS_HuangGuWuSheng_001",
     {.skills = bladeLord, .death = falls, .intro = Intro::Shared, .armour = true, .leaves = ofThePalace}},
    {"Scripts/Monster/BOSS_JTC_000",
     {.skills = mainStory.With({{MieShiDaoZhen, bladeStrikes}}),
      .death = falls,
      .intro = Intro::Shared,
      .armour = true,
      .leaves = ofThePalace}},
    {"Scripts/Monster/JQFB/BOSS_HuangGuWuSheng_001",
     {.skills = storyDungeon, .death = falls, .intro = Intro::BannerAndMap}},
    {"Scripts/Monster/JYFB/JYBOSS_HuangGuWuSheng_001",
     {.skills = eliteDungeon,
      .death = falls,
      .intro = Intro::Shared,
      .phases = Waves(0.9f, 0.6f),
      .leaves = {{"PauseMonsterInScene", PauseOthers(7)}}}},

    {"Scripts/Monster/HD_KL_BOSS_HGWS_001",
     {.skills = mainStory.Without({MieShiDaoZhen}), .death = falls, .intro = Intro::BannerAndMap}},
    {"Scripts/Monster/JQFB/HD_KL_BOSS_HGWS_001",
     {.skills = storyWarlord, .death = falls, .intro = Intro::Banner}},
    {"Scripts/Monster/XiuLuoTingYuan/HD_XLTY_HGWS_001",
     {.skills = arenaWarlord, .death = falls, .armour = true}},

    {"Scripts/Monster/BOSS_BYMJ_000", {.skills = demonKing, .death = falls, .intro = Intro::Shared}},
    {"Scripts/Monster/JYFB/JYBOSS_BYMJ_000",
     {.skills = demonKing,
      .death = falls,
      .intro = Intro::Shared,
      .phases = {{0.9f, {"MonsterTrigger3"}}, {0.6f, {"MonsterTrigger5"}}}}},
};

}  // namespace
