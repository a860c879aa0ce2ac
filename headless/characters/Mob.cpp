/*
 * Lets a monster fight through its script: Act walks it to its target, ChooseSkill draws a ready
 * skill, and the script is ticked until it says that the skill is over. StartSkill, TickSkill and
 * StopSkill hand m_skill to the script as enter, tick and exit. Act ticks a skill in kBehaviorTree
 * alone; Leaving and Entered settle what becomes of it when the state changes. The times in
 * m_readyAt keep a skill from coming again too soon.
 */
#include "headless/characters/Mob.h"

#include "client/Surroundings.h"
#include "headless/characters/Hero.h"
#include "headless/world/Volume.h"
#include "headless/world/World.h"

// Without a slash, rfind gives npos, and adding 1 wraps to 0, so the whole path is the name. The
// marks of a boss are tested first: a name with both "Level" and "PT_" is a boss.
Kind::Kind(std::string_view script) : name(script.substr(script.rfind('/') + 1)) {
  const auto has = [&](std::string_view part) { return name.find(part) != std::string::npos; };
  if (has("BOSS_") || has("Level") || has("HD_")) {
    tier = Boss;
  } else if (has("PT_")) {
    tier = Ordinary;
  } else {
    tier = Elite;
  }
}

// The leaf with which a monster's tree begins a fight; empty for most.
static std::string_view OpeningLeaf(std::string_view name) {
  return name == "BOSS_HuangGuWuSheng_001" ? "ShadowActivation" : "";
}

static float HitPoints(Kind::Tier tier) { return tier == Kind::Boss ? 900 : tier == Kind::Elite ? 300 : 150; }

// The base needs the tier before m_kind exists, hence the temporary Kinds. SceneEntity is a
// virtual base: for a derived monster, that class initialises it and the call here is passed over.
Mob::Mob(World& world, std::string key, std::string_view script, Vector3 position)
    : SceneEntity(world.client),
      Fighter(world, std::move(key), position, HitPoints(Kind(script).tier),
              Kind(script).tier == Kind::Boss ? 200 : 0),
      m_kind(script),
      m_control(*this) {
  state = Vornesk::kBehaviorTree;
  speed = 200;
  skills = world.library.Find(script)->surroundings().skills;
  Attach(script);
  Call([](Script& script) { script.OnInitProperties(); });
  if (IsBoss()) {
    AddComponent<CHATEventScriptListener>();
    Run(Introduce());
  }
}

// While m_onStage is set, Act starts no fight. The script hears of the camera's start after a
// frame, of the caption event 1 second later and of the end after 1.5 more.
Routine Mob::Introduce() {
  m_onStage = true;
  co_await NextFrame();
  Call([](Script& script) { script.OnEventCameraStart(); });
  co_await WaitForSecond(1);
  Call([](Script& script) { script.OnAnimationEvent("Camera_UI", 0); });
  co_await WaitForSecond(1.5f);
  Call([](Script& script) { script.OnEventCameraEnd(); });
  m_onStage = false;
}

void Mob::PauseMeForDalo(float seconds) {
  Record("PauseMeForDalo", seconds);
  Call([&](Script& script) { script.DealPauseMe(seconds); });
}

void Mob::BeKilledForDalo(Character& killer, bool flag) {
  Record("BeKilledForDalo", killer.GetKey(), flag);
  // A dead monster mustn't die twice, or spawnedBy would count its body twice.
  if (Alive()) Die();
}

std::vector<int> Mob::GetCanPerFormSkillList() {
  std::vector<int> ready;
  for (int skill : skills) {
    // A skill that hasn't been used has no entry yet; the lookup makes one of 0, which counts as
    // ready.
    if (m_readyAt[skill] <= world.clock.now) ready.push_back(skill);
  }
  return ready;
}

void Mob::CrazedCowRandomHitParam(float turnFactor, float value, Vector3 heading, bool on) {
  Record("CrazedCowRandomHitParam", turnFactor, value, heading, on);
  m_charge = on ? std::optional(heading) : std::nullopt;
}

void Mob::StartSkill(int skill) {
  // The script must get the exit of the former skill before the enter of the next.
  StopSkill();
  m_skill = skill;
  m_skillRuns = false;
  Call([&](Script& script) { script.OnSkillActionEnter(skill); });
}

bool Mob::TickSkill(float dt) {
  m_skillRuns = true;
  bool over = true;
  // The tick stands before && so that a script is ticked even after another has said that it isn't
  // over. The skill is over when no script objects, and also when none is there to answer.
  Call([&](Script& script) { over = script.OnSkillActionTick(dt) && over; });
  return over;
}

void Mob::StopSkill(std::string_view how) {
  if (!InSkill()) return;
  Tell("{} skill {}", how, m_skill);
  // Cleared before the script hears of the exit, so that a StopSkill from in there finds nothing
  // to stop.
  m_skill = -1;
  Call([](Script& script) { script.OnSkillActionExit(); });
}

void Mob::Leaving() {
  // A tick of 0 seconds asks the script whether the skill is over without moving it on. One that
  // hasn't had its first tick isn't asked.
  if (InSkill() && m_skillRuns && TickSkill(0)) StopSkill("ends");
}

// The script has just decided whether a stun breaks its skill off. Otherwise the skill goes on afterwards.
void Mob::Entered() {
  if (InSkill() && state != Vornesk::kBehaviorTree && TickSkill(0)) StopSkill(BreaksOff());
}

void Mob::Act(float dt) {
  if (state == Vornesk::kIdling && hasWill) Request(Rest());
  if (state == Vornesk::kMoving) WalkTo(goal, dt);
  if (state != Vornesk::kBehaviorTree) return;
  if (InSkill()) {
    Approach(dt);
    // The goal is set anew ahead of the present position, so the charge goes on until the script
    // switches it off.
    if (m_charge) WalkTo(position + *m_charge * 1000.f, dt);
    if (TickSkill(dt)) StopSkill("ends");
    return;
  }
  if (!hasWill || m_onStage) return;
  if (!Target()) m_control.AcquireTarget();
  Character* enemy = Target();
  if (!enemy) return;
  if (glm::distance(position, enemy->GetPosition()) > 220) {
    // A script may have put it on a floor that the way doesn't have.
    if (!world.shared.qubPlayerPosition) position.z = enemy->GetPosition().z;
    WalkTo(enemy->GetPosition(), dt);
  } else {
    // Two equal positions give no direction, so it keeps the one it has.
    direction = position == enemy->GetPosition() ? direction : DirectionTo(position, enemy->GetPosition());
    ChooseSkill();
  }
}

void Mob::ChooseSkill() {
  const std::string_view opening = OpeningLeaf(m_kind.name);
  if (!std::exchange(m_opened, true) && !opening.empty()) {
    Tell("begins with {}", opening);
    Call([&](Script& script) { script.OnLeaf(opening); });
  }
  bool angry = false;
  Call([&](Script& script) { angry = script.OnLeaf("IsAngryingAction") == NodeStatus::SUCCESS; });
  // Anger passes over the waiting times and draws from all skills.
  const std::vector<int> ready = angry ? skills : GetCanPerFormSkillList();
  if (ready.empty()) return;
  const int skill = ready[world.dice.Whole(0, static_cast<int>(ready.size()) - 1)];
  // The wait counts from the beginning: a skill begun at 10 is ready again at 18, the blow 0 at
  // 13.
  m_readyAt[skill] = world.clock.now + (skill == 0 ? 3 : 8);
  Tell("{}begins skill {}", angry ? "breaks out in anger and " : "", skill);
  StartSkill(skill);
}

Character* Mob::FindEnemy() { return world.hero; }

float Mob::Damage(int skill) {
  const float blow = m_kind.tier == Kind::Boss ? 40 : m_kind.tier == Kind::Elite ? 25 : 15;
  return skill == 0 ? blow : blow * 1.3f;
}

void Mob::Died() {
  StopSkill();
  if (spawnedBy) spawnedBy->BodyDied();
}
