// TianZui. The profession still fights as its prototype did: with damage that stands here, not in the
// client's data.
#include <set>

#include "client/Client.h"
#include "framework/player/Combo.h"
#include "framework/player/Skills.h"
#include "scripts/Player/TieDan_BroadSword.h"

namespace {

using namespace gSkillID;

DamageAction Blow(float seconds, float pushes, gKnockBackActionType kind, int effect) {
  return At(seconds)
      .Cone(200, 90)
      .KnockBack(0.13f, pushes, kind)
      .PushesLater()
      .Effect(effect)
      .Damage(600)
      .Stop(0.01f);
}

// Four stages hold five blows, as the third strikes at 0.16 and again at 0.6. Each blow falls
// before the first of its stage's two times, most narrowly at 0.6 against 0.62; keep that order
// when retiming.
const Combo stateLongDanMeleeAttacking = {
    .stages = {{{Blow(0.2f, 20, KnockBack_Left, 0)}, 0.4f, 1.27f},
               {{Blow(0.2f, 80, KnockBack_Right, 1)}, 0.45f, 1.27f},
               {{Blow(0.16f, 70, KnockBack_Left, 0), Blow(0.6f, 73, KnockBack_Right, 1)}, 0.62f, 1.27f},
               {{Blow(0.33f, 90, KnockBack_Center, 0)}, 0.9f, 1.17f}},
    .aimsByInput = true,
    .grace = 0,
    .D = PoShuiZhan,
    .traces = Combo::Ends};

const DashStrike stateLongDanDashing = {
    0.45f, At(0).Cone(200, 90).KnockBack(0.25f, 300, KnockBack_Left).Damage(100, 20)};

class stateLongDanPoSuiZhan : public FSMState {
 public:
  explicit stateLongDanPoSuiZhan(Player& owner) : m_owner(owner) {}
  Routine OnTick() override {
    Clock clock;
    co_await clock.Until(0.61f);
    // The moment 0.61 stands three times: in the wait, in this blow and as poSuiZhanAttackTime in
    // the table below. Change them together.
    DoCommonUseSkillAttack(At(0.61f).Cone(200, 360).KnockDown(KnockDown_Blowup_Low).Effect(0).Damage(100),
                           m_owner.self, PoShuiZhan, 1);
    m_owner.self.client.log.Print("PoSuiZhan strikes");
    // Times count from the start of the clock, not from the last wait: after 0.61 this waits
    // another 0.69.
    co_await clock.Until(1.3f);
    co_await m_owner.IdleOnInput(clock, 1.7f);
  }

 private:
  Player& m_owner;
};

// Carries the enemies ahead along, then throws them up.
class stateLongDanJuQiZhan : public FSMState {
 public:
  explicit stateLongDanJuQiZhan(Player& owner) : m_owner(owner) {}
  void OnEnter() override {
    // From here A leads to JuFengZhan_1. The 1 added to the reset time is also the end that OnTick
    // gives its closing idle, so the offer outlasts the move itself.
    m_owner.Controller().SetButtonSkillIndex(Vornesk::SKILL_BUTTON_TYPE_A, JuFengZhan_1);
    m_owner.Controller().SetASkillIDResetTime(1 + gAButtonSkillResetTime);
    // An id left from an earlier use would make insert fail in HitOnce and spare that character.
    m_arrayPushDamaged.clear();
    m_arrayRectDamaged.clear();
  }
  Routine OnTick() override;

 private:
  // Hits those whom this search has not caught before.
  void HitOnce(const Characters& targets, std::set<int>& damaged, const DamageAction& hit) {
    // Each set allows one hit per id, however many frames find the character. Someone caught by
    // both searches still takes one hit from each, as the sets are separate.
    for (Character* target : targets) {
      if (damaged.insert(target->GetCRID()).second) HitTargets({target}, m_owner.self, hit, JuQiZhan, 1);
    }
  }

  Player& m_owner;
  std::set<int> m_arrayPushDamaged;
  std::set<int> m_arrayRectDamaged;
};

Routine stateLongDanJuQiZhan::OnTick() {
  PlayerCharacter& self = m_owner.self;
  Clock clock;
  co_await clock.Until(0.3f);
  // Taken at 0.3, so the way covered before then is not part of the first push.
  Vector3 last = self.GetPosition();
  while (!clock.Reached(0.7f)) {
    const Characters pushed = self.FindAttackableEntities(150, 180);
    HitOnce(pushed, m_arrayPushDamaged, At(0).Effect(0).Damage(35, 30));
    // Everyone in reach is shifted by the player's own step since the last frame, those already
    // hit included: a step of (12, 0, 0) moves each by (12, 0, 0). Renewing last afterwards keeps
    // a step from counting twice.
    for (Character* target : pushed) target->ApplyPushBack(self.GetPosition() - last);
    last = self.GetPosition();
    HitOnce(self.client.vornesk.StepJuQiZhanAttack(m_owner.Controller(), 500, 400), m_arrayRectDamaged,
            At(0).Effect(0).Damage(31, 30));
    co_await NextFrame();
  }
  DoCommonUseSkillAttack(At(0.7f).Cone(300, 360).KnockDown(KnockDown_Blowup_Low).Effect(0).Damage(35, 10),
                         self, JuQiZhan, 1);
  co_await clock.Until(0.8f);
  co_await m_owner.IdleOnInput(clock, 1);
}

// Strikes nobody; A repeats its second form for as long as the player likes.
const PlayerActionsInfo juFengZhan = {
    .m_fBreakTime = 1,
    .m_fActionTime = 1.2f,
    .aims = false,
    .chain = {.next = JuFengZhan_2, .closes = Chain::AtEnd},
    .OnEnter = [](Player& owner) { owner.Controller().FindAndSetFocusAttackTarget(); }};

// Both forms of JuFengZhan share one description whose chain names JuFengZhan_2 as next, so the
// first leads to the second and the second to itself.
const PlayerScripts tianZui = {
    {"Scripts/PlayerLongDan",
     {.states = {{Vornesk::kMeleeAttacking, stateLongDanMeleeAttacking},
                 {Vornesk::kDashing, stateLongDanDashing},
                 {Vornesk::kPoSuiZhan, Plain<stateLongDanPoSuiZhan>{}},
                 {Vornesk::kJuQiZhan, Plain<stateLongDanJuQiZhan>{}}},
      .skills = {{ShuangXuanZhan,
                  DoubleSpin{
                      .second = At(0.95f).Cone(150, 360).KnockDown(KnockDown_Down).Effect(0).Damage(100),
                      .followUpStops = true}},
                 {JuFengZhan_1, juFengZhan},
                 {JuFengZhan_2, juFengZhan}},
      .buttons = {JuQiZhan, ShuangXuanZhan},
      .poSuiZhanAttackTime = 0.61f}},
};

}  // namespace
