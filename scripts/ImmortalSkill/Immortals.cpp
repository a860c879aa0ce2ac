// The fifteen immortals: how a player calls each of them, and how it fights in his name. The client has it
// arrive with LuoDi, ChuSheng or ChuXian, and sends it away when it has played its skills.
#include "scripts/ImmortalSkill/Immortals.h"

#include "client/Client.h"
#include "framework/monster/Immortals.h"
#include "framework/monster/Monster.h"

// m_fBreakTime and m_fActionTime are those of the gesture with which the player calls it.
const std::vector<Immortal>& AllImmortals() {
  // Built on the first call and handed out by reference ever after, so a caller may keep the
  // reference or pointers into it. A field that an entry leaves out keeps the default of Immortal:
  // 1007 and 1010 to 1015 give no m_fBreakTime or m_fActionTime. The designators must stay in the
  // order in which Immortal declares its fields, or the list does not compile.
  static const std::vector<Immortal> all = {
      {.id = 1001,
       .source = {"Component_DaSheng", "Prefabs/Immortal/ImmortalSkill_DaSheng.vprefab"},
       .prompted = 200,
       .fired = 200,
       .m_fBreakTime = 1.33f,
       .m_fActionTime = 2},
      {.id = 1002,
       .source = {"Component_WuSheng", "Prefabs/Immortal/ImmortalSkill_WuSheng.vprefab"},
       .prompted = 200,
       .fired = 300,
       .m_fBreakTime = 1.33f,
       .m_fActionTime = 5},
      {.id = 1003,
       .source = {"Component_WXTG", "Prefabs/Immortal/ImmortalSkill_WuXiangTianGang.vprefab"},
       .prompted = -30,
       .fired = -30,
       .m_fBreakTime = 0.3f,
       .m_fActionTime = 1,
       .reports = true},
      {.id = 1004,
       .source = {"Component_NaoFanTian", "Prefabs/Immortal/ImmortalSkill_NaoFanTian.vprefab"},
       .prompted = 100,
       .fired = 100,
       .m_fBreakTime = 1.33f,
       .m_fActionTime = 1.9f},
      {.id = 1005,
       .source = {"Component_BaiQiaoBingYong", "Prefabs/Immortal/ImmortalSkill_BaiQiaoBingYong.vprefab"},
       .prompted = 200,
       .fired = -30,
       .m_fBreakTime = 1.33f,
       .m_fActionTime = 5.5f,
       .reports = true},
      {.id = 1006,
       .source = {"Component_JingPoTian", "Prefabs/Immortal/ImmortalSkill_JingPoTian.vprefab"},
       .prompted = -10,
       .fired = -10,
       .m_fBreakTime = 0.3f,
       .m_fActionTime = 1,
       .reports = true},
      {.id = 1007,
       .source = {"Component_JiaoMoWang", "Prefabs/Immortal/ImmortalSkill_JiaoMoWang.vprefab"},
       .prompted = -200,
       .fired = 50,
       .warning = "Particles\\TX_SJ_JiaoMoWang_ChuSheng_01.xml"},
      {.id = 1008,
       .source = {"Component_ErLangShen", "Prefabs/Immortal/ImmortalSkill_ErLangShen.vprefab"},
       .prompted = 100,
       .fired = 100,
       .m_fBreakTime = 1.33f,
       .m_fActionTime = 7.9f,
       .reports = true},
      {.id = 1009,
       .source = {"Component_NeZhaSanTaiZi", "Prefabs/Immortal/ImmortalSkill_NeZhaSanTaiZi.vprefab"},
       .prompted = 0,
       .fired = 0,
       .m_fBreakTime = 1.33f,
       .m_fActionTime = 1.6f},
      {.id = 1010,
       .source = {"Component_LiaoHuoZhu", "Prefabs/Immortal/ImmortalSkill_LiaoHuoZhu.vprefab"},
       .prompted = 200,
       .fired = -30},
      {.id = 1011,
       .source = {"Component_ShiWenZi", "Prefabs/Immortal/ImmortalSkill_ShiWenZi.vprefab"},
       .prompted = 200,
       .fired = -30},
      {.id = 1012,
       .source = {"Component_WuXiangZhongQing", "Prefabs/Immortal/ImmortalSkill_WuXiangZhongQing.vprefab"},
       .prompted = -30,
       .fired = -30,
       .reports = true},
      {.id = 1013,
       .source = {"Component_WuXiangZhongLing", "Prefabs/Immortal/ImmortalSkill_WuXiangZhongLing.vprefab"},
       .prompted = -30,
       .fired = -30,
       .reports = true},
      {.id = 1014,
       .source = {"Component_JinYuDaWang", "Prefabs/Immortal/ImmortalSkill_JinYuDaWang.vprefab"},
       .prompted = 200,
       .fired = 200},
      {.id = 1015,
       .source = {"Component_MuZhengYang", "Prefabs/Immortal/ImmortalSkill_MuZhengYang.vprefab"},
       .prompted = 200,
       .fired = 200},
  };
  return all;
}

namespace {

// A number means something only to the immortal that has the skill.
enum : int {
  // Each name has its value written out, so adding or removing a line renumbers none of the
  // others. The fixed type int lets the names go into Skill::number without a narrowing
  // conversion.
  DaSheng_JianTa = 1201,
  // One hit, written as At(0), is given for four moments: 0.4, 0.6, 0.8 and 1.0. The last lies
  // well before the m_fActionTime of 1.6; keep that margin when adding a moment.
  DaSheng_XuanFengGun = 1202,
  // Six hits, whose circles grow from 200 to 250 and 300. The first five push by 50 towards
  // KnockBack_Center; the last, at 3.2 of 3.9, ends the series with 450 and KnockBack_UpLow.
  WuSheng_XiongBaTianXia = 1203,
  WuSheng_LuoDi = 1207,
  NaoFanTian_LuoDi = 1208,
  NaoFanTian_JingZhunDaJi = 1205,
  // Ten moments from 0.8 to 6.4 share one hit description, all within an m_fActionTime of 6.8.
  BaiQiaoBingYong_ZhenDiYanJi = 1204,
  JingPoTian_HuanYing = 1209,
  // Eight projectiles leave 0.1 apart, from 3.3 to 4.0, each with its own number between 89 and
  // 96. The circle then begins at 4.1 and repeats; even eight further hits would end at 4.1 + 8 *
  // 0.1 = 4.9, before the m_fActionTime of 5.
  JiaoMoWang_BingShanShu = 1210,
  // Has no damage actions. The record is still needed, since its m_fActionTime of 2.7 gives the
  // arrival its length.
  JiaoMoWang_ChuXian = 1211,
  ErLangShen_TianYan = 1212,
  // The hooks of this skill drive the clones: BringClones on entering, ShowClones on leaving. The
  // landing hit at 0.5 falls between the two.
  NeZhaSanTaiZi_LuoDi = 1213,
  // Ten hits from 0.5 to 3.4 within an m_fActionTime of 4.6. DismissClones runs on leaving, so the
  // clones are still there for the last hit.
  NeZhaSanTaiZi_SanTouLiuBi = 1214,
  LiaoHuoZhu_ChuSheng = 1215,
  // The circle starts at 1 and repeats ten times at 0.3, and 1 + 10 * 0.3 = 4 is just the
  // m_fActionTime. More repeats or a longer interval need a longer time as well.
  LiaoHuoZhu_LieYanZhuangJi = 1216,
  ShiWenZi_ChuSheng = 1217,
  // Six equal hits, 0.5 apart from 0.4 to 2.9, then a weaker one at 3.4 and a cone at 4.4 that
  // pushes by 200. The remaining 2.1 up to 6.5 bring no further hit.
  ShiWenZi_XuanFengGun = 1218,
  WuXiangZhongQing_ChuSheng = 1219,
  WuXiangZhongLing_ChuSheng = 1220,
  // 1219 and 1220 also stand for the arrivals of WuXiangZhongQing and WuXiangZhongLing. That does
  // no harm, as each immortal looks its numbers up in a SkillSet of its own; within one set two
  // skills must not share a number.
  JinYuDaWang_ChuSheng = 1219,
  JinYuDaWang_BoLangFanYong = 1220,
  MuZhengYang_ChuSheng = 1221,
  // Ten moments from 0.66 to 4.5 share one hit description, within an m_fActionTime of 5.1.
  MuZhengYang_NuQiBaoFa = 1222,
};

// One entry of the braced lists in the table below. Summoned turns it into an ImmortalSkill that
// is filed under its number.
struct Skill {
  int number;
  ActionsInfo record;
};

// Common base of the summoned bodies. Whatever Monster does in OnDie is skipped for all of them,
// so a derived class that needs it has to call it itself.
class SummonedImmortal : public Monster {
 public:
  using Monster::Monster;
  void OnDie() override {}  // the client decides when the body goes
};

// Nothing stuns an immortal.
SettingsOf<SummonedImmortal> Summoned(std::initializer_list<Skill> skills, std::vector<Leaf> leaves = {}) {
  // With returns the enlarged set instead of changing the old one, so its result must be assigned
  // back. For DaSheng the set holds 1201 after the first round and 1201 and 1202 after the second.
  // The elements of an initializer_list are const, hence each record is copied.
  SkillSet set;
  for (const Skill& skill : skills) set = set.With({{skill.number, ImmortalSkill{skill.record}}});
  // Both locals are done with here and can be moved. Unshaken is set for every immortal in this
  // one place, so no entry of the table has to name it.
  return {{.skills = std::move(set), .anger = Unshaken, .leaves = std::move(leaves)}};
}

// WuSheng arrives as a giant.
class WuSheng : public SummonedImmortal {
 public:
  using SummonedImmortal::SummonedImmortal;
  // Receives the events that the animation sends, and compares them by their exact text: an event
  // renamed in the animation has to be renamed here too. Other events change nothing.
  void OnAnimationEvent(std::string_view event, int) override {
    if (event == "Effect_HuangGuWuSheng_Spawn_01") self.SetScaling(Vector3(1.5f));
    // The giant goes back to normal size when its first attack begins. Without this event it would
    // keep the scale of 1.5.
    if (event == "Skill_FirstAttack") self.SetScaling(Vector3(1));
  }
};

// NeZhaSanTaiZi brings three clones, which are parts of it.

void TellClone(SceneEntity& owner, int clone, std::string_view event) {
  // A child that is missing, or that has no BehaviourGraph, is passed over without a word, so the
  // callers below need no checks of their own.
  SceneEntity* entity = owner.GetChild(clone);
  auto* graph = entity ? entity->GetComponent<BehaviourGraph>() : nullptr;
  if (graph) graph->TriggerEvent(event);
}

// Addresses the clones as children 0, 1 and 2 of the owner. They must therefore keep those places
// among its children.
void TellClones(SceneEntity& owner, std::string_view event) {
  for (int clone = 0; clone < 3; ++clone) TellClone(owner, clone, event);
}

// OnEnter of NeZhaSanTaiZi_LuoDi: the clones get their arrival event as the immortal begins its
// own.
void BringClones(AiCharacter& owner) { TellClones(owner, "ChuSheng"); }

// OnExit of NeZhaSanTaiZi_LuoDi. Clones 1 and 2 are made visible first, so that the event which
// follows starts an animation that can be seen.
void ShowClones(AiCharacter& owner) {
  for (int clone : {1, 2}) {
    if (SceneEntity* entity = owner.GetChild(clone)) entity->SetVisible(true);
  }
  // Goes to all three, clone 0 included, although the loop above leaves the visibility of clone 0
  // as it is.
  TellClones(owner, "ShowTime");
}

// OnExit of NeZhaSanTaiZi_SanTouLiuBi. It only sends the event and removes nothing; a clone goes
// when its own script, CloneOfNeZha, hears Die_01.
void DismissClones(AiCharacter& owner) { TellClones(owner, "Die"); }

// The leaf that NeZhaSanTaiZi registers under the name "PlayerAction". Only clone 0 is told to
// perform.
std::optional<NodeStatus> PlayerAction(Monster& immortal) {
  immortal.self.client.log.Print("Animation event '");
  TellClone(immortal.self, 0, "ShowTime");
  // Reported at once, without waiting for the clone's animation, and also when there is no clone 0
  // to tell.
  return NodeStatus::SUCCESS;
}

// Runs on the clone itself, registered as NeZhaSanTaiZi_FenShen, and not on the immortal that owns
// it.
class CloneOfNeZha : public Script {
 public:
  using Script::Script;
  void OnAnimationEvent(std::string_view event, int) override {
    // Waiting for this event lets the dying animation play up to that point before the clone
    // vanishes.
    if (event == "Die_01") self.Remove();
  }
};

// Here m_fActionTime is how long the immortal itself takes for a skill, and so how long it stays.
const MixedScripts scripts(
    "Scripts/ImmortalSkill/",
    {
        {"Dummy_ImmortalSkill_DaSheng",
         Summoned({{DaSheng_JianTa,
                    {.m_damageActions = {At(0.3f).Circle(300).KnockDown(KnockDown_Blowup_High)},
                     .m_fActionTime = 0.6f}},
                   {DaSheng_XuanFengGun,
                    {.m_damageActions = {Each({0.4f, 0.6f, 0.8f, 1.0f},
                                              {At(0).Circle(300).KnockBack(0.1f, 50, KnockBack_Center)})},
                     .m_fActionTime = 1.6f}}})},
        {"Dummy_ImmortalSkill_WuSheng",
         SettingsOf<WuSheng>{Summoned(
             {{WuSheng_LuoDi,
               {.m_damageActions = {At(0.4f).Circle(300).KnockDown(KnockDown_Down)}, .m_fActionTime = 1.6f}},
              {WuSheng_XiongBaTianXia,
               {.m_damageActions = {At(1.7f).Circle(200).KnockBack(0.3f, 50, KnockBack_Center),
                                    At(2.2f).Circle(200).KnockBack(0.3f, 50, KnockBack_Center),
                                    At(2.4f).Circle(250).KnockBack(0.15f, 50, KnockBack_Center),
                                    At(2.6f).Circle(250).KnockBack(0.15f, 50, KnockBack_Center),
                                    At(2.8f).Circle(300).KnockBack(0.2f, 50, KnockBack_Center),
                                    At(3.2f).Circle(300).KnockBack(1, 450, KnockBack_UpLow)},
                .m_fActionTime = 3.9f}}})}},
        {"Dummy_ImmortalSkill_NaoFanTian",
         Summoned({{NaoFanTian_LuoDi,
                    {.m_damageActions = {At(0.3f).Circle(300).KnockDown(KnockDown_Down)},
                     .m_fActionTime = 0.9f}},
                   {NaoFanTian_JingZhunDaJi,
                    {.m_damageActions = {Each({0.93f, 1.83f, 2.77f, 3.67f, 4.6f}, {At(0).Projectile(45)})},
                     .m_fActionTime = 4.3f,
                     .m_fTurnToTarget = true}}})},
        {"Dummy_ImmortalSkill_BaiQiaoBingYong",
         Summoned({{BaiQiaoBingYong_ZhenDiYanJi,
                    {.m_damageActions = {Each({0.8f, 1.9f, 2.7f, 3.3f, 3.8f, 4.4f, 5, 5.6f, 6.1f, 6.4f},
                                              {At(0).Circle(400).KnockDown(KnockDown_Blowup_High)})},
                     .m_fActionTime = 6.8f}}})},
        {"Dummy_ImmortalSkill_JingPoTian",
         Summoned({{JingPoTian_HuanYing, {.m_damageActions = {At(0.2f).Circle(200)}, .m_fActionTime = 1}}})},
        {"Dummy_ImmortalSkill_JiaoMoWang",
         Summoned({{JiaoMoWang_ChuXian, {.m_fActionTime = 2.7f}},
                   {JiaoMoWang_BingShanShu,
                    {.m_damageActions =
                         {At(3.3f).Projectile(90, true), At(3.4f).Projectile(95, true),
                          At(3.5f).Projectile(93, true), At(3.6f).Projectile(96, true),
                          At(3.7f).Projectile(94, true), At(3.8f).Projectile(89, true),
                          At(3.9f).Projectile(91, true), At(4).Projectile(92, true),
                          At(4.1f)
                              .Circle(200)
                              .Ahead(400)
                              .KnockBack(0.2f, 10, KnockBack_Center)
                              .Repeat(8, 0.1f)},
                     .m_fActionTime = 5}}})},
        {"Dummy_ImmortalSkill_ErLangShen",
         Summoned({{ErLangShen_TianYan,
                    {.m_damageActions = {At(3).Projectile(80), At(3.01f).Projectile(81),
                                         At(3.02f).Projectile(82)},
                     .m_fActionTime = 7.5f}}})},
        {"Dummy_ImmortalSkill_NeZhaSanTaiZi",
         Summoned({{NeZhaSanTaiZi_LuoDi,
                    {.m_damageActions = {At(0.5f).Circle(300).KnockDown(KnockDown_Down)},
                     .m_fActionTime = 1,
                     .OnEnter = BringClones,
                     .OnExit = ShowClones}},
                   {NeZhaSanTaiZi_SanTouLiuBi,
                    {.m_damageActions = {At(0.5f).Circle(300).KnockBack(0.3f, 10, KnockBack_UpLow),
                                         At(0.8f).Circle(300).KnockBack(0.3f, 10, KnockBack_UpLow),
                                         At(1.1f).Circle(300).KnockBack(0.15f, 10, KnockBack_UpLow),
                                         At(1.4f).Circle(300).KnockBack(0.15f, 10, KnockBack_UpLow),
                                         At(1.7f).Circle(300).KnockBack(0.2f, 10, KnockBack_UpLow),
                                         At(2).Circle(300).KnockBack(1, 10, KnockBack_UpLow),
                                         At(2.3f).Circle(300).KnockBack(0.15f, 10, KnockBack_UpLow),
                                         At(2.6f).Circle(300).KnockBack(0.15f, 50, KnockBack_UpLow),
                                         At(3).Circle(300).KnockBack(0.2f, 10, KnockBack_UpLow),
                                         At(3.4f).Circle(300).KnockBack(1, 10, KnockBack_UpLow)},
                     .m_fActionTime = 4.6f,
                     .OnExit = DismissClones}}},
                  {{"PlayerAction", PlayerAction}})},
        {"NeZhaSanTaiZi_FenShen", Alone<CloneOfNeZha>{}},
        {"Dummy_ImmortalSkill_LiaoHuoZhu",
         Summoned(
             {{LiaoHuoZhu_ChuSheng,
               {.m_damageActions = {At(0.25f).Circle(400).KnockBack(0.5f, 100, KnockBack_UpLow)},
                .m_fActionTime = 1}},
              {LiaoHuoZhu_LieYanZhuangJi,
               {.m_damageActions = {At(1).Circle(200).KnockBack(0.2f, 10, KnockBack_Center).Repeat(10, 0.3f)},
                .m_fActionTime = 4,
                .m_fTurnToTarget = true}}})},
        {"Dummy_ImmortalSkill_ShiWenZi",
         Summoned({{ShiWenZi_ChuSheng,
                    {.m_damageActions = {At(0.3f).Circle(400).KnockBack(0.5f, 100, KnockBack_UpLow)},
                     .m_fActionTime = 1.2f}},
                   {ShiWenZi_XuanFengGun,
                    {.m_damageActions = {Each({0.4f, 0.9f, 1.4f, 1.9f, 2.4f, 2.9f},
                                              {At(0).Circle(300).KnockBack(0.3f, 50, KnockBack_Center)}),
                                         At(3.4f).Circle(300).KnockBack(0.3f, 30, KnockBack_Center),
                                         At(4.4f).Cone(500, 120).KnockBack(0.8f, 200, KnockBack_UpLow)},
                     .m_fActionTime = 6.5f,
                     .m_fTurnToTarget = true}}})},
        {"Dummy_ImmortalSkill_WuXiangZhongQing",
         Summoned({{WuXiangZhongQing_ChuSheng, {.m_fActionTime = 1}}})},
        {"Dummy_ImmortalSkill_WuXiangZhongLing",
         Summoned({{WuXiangZhongLing_ChuSheng, {.m_fActionTime = 1}}})},
        {"Dummy_ImmortalSkill_JinYuDaWang",
         Summoned({{JinYuDaWang_ChuSheng, {.m_fActionTime = 1.6f}},
                   {JinYuDaWang_BoLangFanYong,
                    {.m_damageActions = {At(2.1f).Projectile(50), At(3.1f).Projectile(50)},
                     .m_fActionTime = 4.3f}}})},
        {"Dummy_ImmortalSkill_MuZhengYang",
         Summoned({{MuZhengYang_ChuSheng,
                    {.m_damageActions = {At(0.3f).Circle(400).KnockBack(0.5f, 100, KnockBack_UpLow)},
                     .m_fActionTime = 1.2f}},
                   {MuZhengYang_NuQiBaoFa,
                    {.m_damageActions = {Each({0.66f, 1.2f, 1.7f, 2.2f, 2.6f, 3, 3.4f, 3.8f, 4.2f, 4.5f},
                                              {At(0).Circle(400).KnockDown(KnockDown_Blowup_High)})},
                     .m_fActionTime = 5.1f}}})},
        {"ImmortalDummyFunction", Alone<ImmortalDummy>{}},
    });

}  // namespace

// No skill bears that name, so there is no animation to play.
void ImmortalDummy::Fire_ShenLiKuangSha(float seconds) { self.Run(KillSelf(seconds)); }

// Starts the animation and the countdown together and returns at once; the routine ends the dummy
// later. The seconds therefore include the time that the animation takes.
void ImmortalDummy::Fire_ImmortalSkill_DaSheng(float seconds) {
  // The animation is that of PaoHuoZhiYuan, not one named after DaSheng.
  Play(gSkillID::PaoHuoZhiYuan);
  self.Run(KillSelf(seconds));
}
