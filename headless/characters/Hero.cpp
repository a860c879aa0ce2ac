/*
 * Runs the player's character: turns input into skills, combos and walks, and moves him while they
 * last. Fighter::Update calls Act each frame that he is alive and not stunned; Act reports news to
 * the scripts, then starts something new or carries on the current state. Nothing starts at once,
 * since Use and the others only Request a state that Fighter enters later. Skills may be lent to
 * buttons for a while and then override his own.
 */
#include "headless/characters/Hero.h"

#include <algorithm>
#include <map>

#include "client/Surroundings.h"
#include "headless/world/World.h"

namespace {

// What the hits of the basic attacks are counted as
constexpr int comboHit = 12;
constexpr int dashHit = 28;

// Skills that the client enters as controller states of their own
const std::map<int, Vornesk::ControllerState> stateSkills = {
    {comboHit, Vornesk::kMeleeAttacking}, {dashHit, Vornesk::kDashing}, {1, Vornesk::kPoSuiZhan},
    {10, Vornesk::kHuiXinYiYue},          {11, Vornesk::kJuQiZhan},     {20, Vornesk::kMiaoMiaoXuanFeng}};

struct Weapon {
  std::string_view script;
  float reach;
  bool shoots = false;
};
constexpr Weapon weapons[] = {{"TieDan", 300}, {"Dagger", 90}, {"SuRuoQin", 400, true}, {"", 180}};

// The first weapon whose name occurs in the script's path wins: Scripts/Player/PlayerTieDan_Hammer
// finds TieDan with a reach of 300. The result is dereferenced unchecked, so one entry has to
// match.
const Weapon& WeaponOf(std::string_view script) {
  return *std::find_if(std::begin(weapons), std::end(weapons), [&](const Weapon& weapon) {
    return script.find(weapon.script) != std::string_view::npos;
  });
}

}  // namespace

// SceneEntity is a virtual base, so Hero, as the most derived class, constructs it, and the
// initialisers for it in Fighter and Figure are skipped. The library has to know the script, as
// its buttons are read right here.
Hero::Hero(World& world, std::string_view script, Vector3 position)
    : SceneEntity(world.client),
      Fighter(world, "player", position, 2500, 400),
      reach(WeaponOf(script).reach),
      skillReach(WeaponOf(script).shoots ? reach : 100),
      m_shoots(WeaponOf(script).shoots),
      m_control(*this),
      m_ownButtons(world.library.Find(script)->surroundings().buttons) {
  speed = 350;
  for (int each = Vornesk::Profession_TieDan; each <= Vornesk::Profession_TianZui; ++each) {
    for (const auto department : {Vornesk::Department_First, Vornesk::Department_Second}) {
      const auto candidate = static_cast<Vornesk::Profession>(each);
      if (ScriptOf(candidate, department) == script) profession = candidate;
    }
  }
  // The script comes before the calls that are meant for it, and the first state comes last, so
  // that its OnFSMStateChange finds the properties set up.
  Attach(script);
  Call([](Script& script) { script.OnInitProperties(); });
  Call([](Script& script) { script.PostInitProperties(); });
  Enter(Vornesk::kIdling);
}

void Hero::SetHp(float points) {
  Record("SetHp", points);
  m_hitPoints = points;
}

void Hero::SetArmour(float points) {
  Record("SetArmour", points);
  m_armour = points;
}

void Hero::OnSkillStart(int skill) {
  Record("OnSkillStart", skill);
  Tell("begins skill {}", skill);
}

void Hero::OnSkillFinish(int skill) {
  Record("OnSkillFinish", skill);
  Tell("{} skill {}", Stunned() ? BreaksOff() : "ends", skill);
}

void Hero::SetPlayerIsFireWeaponSkill(bool on) {
  Record("SetPlayerIsFireWeaponSkill", on);
  traces.firesWeaponSkill = on;
}

void Hero::SetStartSpecialSkillOrStateSyncPosFlag(bool on) {
  Record("SetStartSpecialSkillOrStateSyncPosFlag", on);
  traces.syncsPosition = on;
}

std::vector<int> Hero::GetOwnedImmortal() const { return world.ownedImmortals; }
std::vector<int> Hero::GetOwnerWeaponSkills() const { return world.ownedWeaponSkills; }

void Hero::OnStartSkillAutoStatusBySkillIndex(int immortal) {
  Record("OnStartSkillAutoStatusBySkillIndex", immortal);
}

void Hero::OnStartEffectByStateID(int state) {
  Record("OnStartEffectByStateID", state);
  Tell("gets the state effect {}", state);
}

void Hero::Use(int skill) {
  // Remembered until Report finds him free again and tells the scripts that the skill is over.
  m_using = skill;
  world.CallAll([&](Script& script) { script.OnUseSkill(skill); });
  const auto state = stateSkills.find(skill);
  if (state == stateSkills.end()) return Fire(skill);
  Tell("uses skill {}", skill);
  Request(state->second);
}

void Hero::Aim() {
  Character* nearest = FindEnemy();
  // Without an enemy in sight the old target is dropped, but he keeps his direction.
  target = nearest;
  if (nearest && nearest->GetPosition() != position)
    direction = DirectionTo(position, nearest->GetPosition());
}

bool Hero::CanDash() const {
  return (state == Vornesk::kIdling || state == Vornesk::kMoving) && world.clock.now >= m_dashLockedUntil;
}

// A new lock replaces the old one, even if it ends sooner.
void Hero::LockDash(float seconds) { m_dashLockedUntil = world.clock.now + seconds; }

void Hero::Dash() {
  Tell("dashes");
  Request(Vornesk::kDashing);
}

void Hero::WalkByItself(Vector3 to) {
  Tell("walks to {}", to);
  goal = to;
  // Still set from an earlier arrival, the flag would end this walk in its first frame.
  m_control.GetState(Vornesk::kAutoPathForDalo).SetProperty("m_bIsNormalEndForDalo", false);
  Request(Vornesk::kAutoPathForDalo);
}

int Hero::OnButton(int button) const {
  // A lent skill goes before his own; -1 stands for none, in both lists.
  if (m_lent[button] >= 0) return m_lent[button];
  return button < static_cast<int>(m_ownButtons.size()) ? m_ownButtons[button] : -1;
}

void Hero::Bind(Vornesk::SkillButton button, int skill) { m_lent[button] = skill; }

void Hero::KeepA(float seconds) {
  m_keepA = seconds;
  // With no time left, A goes back to his own skill at once. Update ends the loan the same way.
  if (seconds <= 0) m_lent[Vornesk::SKILL_BUTTON_TYPE_A] = -1;
}

void Hero::Update(float dt) {
  if (m_keepA > 0 && (m_keepA -= dt) <= 0) KeepA(0);
  Fighter::Update(dt);
}

void Hero::Act(float dt) {
  const bool free = state == Vornesk::kIdling || state == Vornesk::kMoving;
  // Has to come before the buttons: a skill used below leaves him idle or moving until its state
  // is entered, and Report would take that for its end.
  Report();

  const bool ready = free || state == Vornesk::kMeleeAttacking;  // a skill breaks off the combo
  if (ready && input.button && OnButton(*input.button) >= 0) {
    Aim();
    const int skill = OnButton(*input.button);
    // Only cleared once the skill has been read, since OnButton looks here first.
    if (input.button == Vornesk::SKILL_BUTTON_TYPE_D) m_lent[*input.button] = -1;  // it had a finisher
    Use(skill);
  } else if (free && input.attack) {
    Aim();
    Request(Vornesk::kMeleeAttacking);
  } else if (free && input.move) {
    // He takes his first step in this frame, although the state follows in the next.
    if (state == Vornesk::kIdling) Request(Vornesk::kMoving);
    WalkTo(goal, dt);
  } else if (state == Vornesk::kMoving) {
    Request(Vornesk::kIdling);
  } else if (state == Vornesk::kMeleeAttacking && Target() && !m_shoots) {
    // Each blow carries him after whoever the last one has pushed away.
    if (glm::distance(position, Target()->GetPosition()) > reach * 0.8f) WalkTo(Target()->GetPosition(), dt);
  } else if (state == Vornesk::kDashing) {
    position = world.Walk(position, position + direction * (700 * dt));
  } else if (state == Vornesk::kJuQiZhan && stateSeconds > 0.3f && stateSeconds < 0.7f) {
    // Lunges only in the middle of the skill: 0.4 seconds at 300 make about 120.
    position = world.Walk(position, position + direction * (300 * dt));
  } else if (state == Vornesk::kMiaoMiaoXuanFeng) {
    // Read anew each frame, so a script can change the speed on the way.
    const float stride = m_control.GetState(state).GetProperty("m_fMoveSpeed") * dt;
    position = world.Walk(position, position + direction * stride);
  } else if (state == Vornesk::kAutoPathForDalo) {
    ControllerState& walk = m_control.GetState(state);
    const bool arrived = position.x == goal.x && position.y == goal.y;
    // Arriving takes several frames: one reaches the goal, the next sets the flag, and the one
    // after that asks for idling. The flag is therefore visible to scripts before the state ends.
    if (walk.GetProperty("m_bIsNormalEndForDalo") != 0) Request(Vornesk::kIdling);
    walk.SetProperty("m_bIsNormalEndForDalo", arrived);
    WalkTo(goal, dt);
  } else if (state == Vornesk::kSkillAttacking && stateSeconds > 10) {
    Request(Vornesk::kIdling);  // the skill's animation is over, whatever its script waits for
  } else if (state == Vornesk::kSkillAttacking) {
    Approach(dt);
  }
}

// Tells the scene what a guide may wait for.
void Hero::Report() {
  const bool free = state == Vornesk::kIdling || state == Vornesk::kMoving;
  if (free && m_using && stateSeconds > 0) {
    // Emptied before the scripts are called, so that a skill started by one of them isn't wiped
    // out afterwards.
    const int ended = *std::exchange(m_using, {});
    world.CallAll([&](Script& script) { script.OnSkillFinish(ended); });
  }
  for (const auto button : {Vornesk::SKILL_BUTTON_TYPE_A, Vornesk::SKILL_BUTTON_TYPE_D}) {
    // The comparison serves as index: 0 for A, 1 for D.
    int& reported = m_reported[button == Vornesk::SKILL_BUTTON_TYPE_D];
    // Without a loan, A is reported as the combo, 12, but D as -1.
    const int now = m_lent[button] < 0 && button == Vornesk::SKILL_BUTTON_TYPE_A ? comboHit : m_lent[button];
    // Stores the new value and compares the old one in one go, so scripts hear only of changes.
    if (std::exchange(reported, now) == now) continue;
    world.CallAll([&](Script& script) { script.OnReFreshBtnSkillIndex(button, now); });
  }
}

float Hero::Damage(int skill) { return skill == comboHit || skill == dashHit ? 30 : 60; }

std::string Hero::Title(int skill) const {
  if (skill == comboHit) return "combo";
  return skill == dashHit ? "dash" : Fighter::Title(skill);
}

std::string ScriptOf(Vornesk::Profession profession, Vornesk::Department department) {
  // Rows go by profession and columns by department, with the enum values as indices, so a new
  // value in either needs its place here.
  constexpr const char* scripts[4][2] = {
      {"Player/PlayerTieDan_BroadSword", "Player/PlayerTieDan_Hammer"},
      {"Player/PlayerXuanYuanHuang_Dagger", "Player/PlayerXuanYuanHuang_Loop"},
      {"Player/PlayerSuRuoQin_Ice", "Player/PlayerSuRuoQin_Ice"},
      {"PlayerLongDan", "PlayerLongDan"}};
  return fmt::format("Scripts/{}", scripts[profession][department]);
}
