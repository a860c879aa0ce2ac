/*
 * Plays out a fight between two sides: searches for enemies, shots, blows, pushes and the states
 * of the controller. A blow or shot doesn't hurt when it is made but is queued in world.hits; Take
 * is what deducts damage from armour and hit points. Changes of state are queued too: Request
 * stamps them with the clock, and Update or Take passes them on to Enter, which switches the state
 * and tells the script. Subclasses supply what a fighter does by itself, how hard it hits and
 * where a finished state leads.
 */
#include "headless/characters/Fighter.h"

#include <algorithm>
#include <cmath>

#include "client/SkillElement.h"
#include "headless/characters/Hero.h"
#include "headless/world/Prefabs.h"
#include "headless/world/World.h"

namespace {

// Length on the ground: height is left out, so being higher or lower doesn't put anyone out of
// range.
float Flat(Vector3 way) { return std::hypot(way.x, way.y); }

// Turns on the ground and drops the height: (1, 0, 0) by 90 degrees becomes (0, 1, 0).
Vector3 Turned(Vector3 direction, float degrees) {
  const float angle = degrees * static_cast<float>(M_PI) / 180;
  return {direction.x * std::cos(angle) - direction.y * std::sin(angle),
          direction.x * std::sin(angle) + direction.y * std::cos(angle), 0};
}

// The returned test holds copies of everything it needs, so it may outlive this call. It splits
// the way to a point into a part along the middle line and a part across it. From (0, 0) to (100,
// 0) with a half width of 60, the point (50, -30) has along 50 and aside 30 and is inside; (-1, 0)
// lies behind the start and isn't. The borders belong to the rectangle.
std::function<bool(Vector3)> InRect(Vector3 start, Vector3 end, float halfWidth) {
  const Vector3 ahead = DirectionTo(start, end);
  const float length = Flat(end - start);
  return [=](Vector3 point) {
    const Vector3 way = point - start;
    const float along = way.x * ahead.x + way.y * ahead.y;
    const float aside = way.x * ahead.y - way.y * ahead.x;
    return along >= 0 && along <= length && std::abs(aside) <= halfWidth;
  };
}

constexpr float ShotSpeed = 1000;
constexpr float ShotRange = 1000;
constexpr float ShotHalfWidth = 60;

}  // namespace

Fighter::Fighter(World& world, std::string key, Vector3 position, float hitPoints, float armour)
    : SceneEntity(world.client),
      Figure(world, std::move(key), position),
      m_id(world.NewNumber()),
      m_fullHitPoints(hitPoints),
      m_hitPoints(hitPoints),
      m_armour(armour),
      m_fullArmour(armour) {
  AddComponent<GroundShadow>();
}

// Looks among the existing components first. A miss stays a miss, except for a spawner whose
// instance name PrefabCarriedAs knows: that one is made on demand.
Component* Fighter::FindComponent(std::string_view type, std::string_view instanceName) {
  Component* found = Figure::FindComponent(type, instanceName);
  if (found || type != CSkillElementComponent_DumyEntity::Type || PrefabCarriedAs(instanceName).empty())
    return found;
  return &AddComponentOfType(type, instanceName);  // it came with the character
}

// Searches

Characters Fighter::Enemies(const std::function<bool(Vector3)>& inside) {
  Characters found;
  for (const auto& thing : world.things) {
    auto* other = dynamic_cast<Fighter*>(thing.get());
    // Comparing sides also rules out the searcher itself, which is on its own side. The dead have
    // to be left out by Alive, because they stay among the things until they have dissolved.
    if (other && other->Alive() && other->IsOnPlayersSide() != IsOnPlayersSide() && inside(other->position))
      found.push_back(other);
  }
  return found;
}

Character* Fighter::FindEnemy() {
  // The circle is measured on the ground, but the nearest in it is picked with height counted in.
  // Null if nobody is in sight.
  const Characters near = FindAttackableEntitiesByCircle(Sight);
  const auto nearest = std::min_element(near.begin(), near.end(), [&](Character* a, Character* b) {
    return glm::distance(a->GetPosition(), position) < glm::distance(b->GetPosition(), position);
  });
  return nearest == near.end() ? nullptr : *nearest;
}

Characters Fighter::FindAttackableEntities(float range, float angle) {
  return FindAttackableEntities(range, angle, direction, position);
}

Characters Fighter::FindAttackableEntities(float range, float angle, Vector3 axis, Vector3 apex) {
  if (world.journal.searches) Record("FindAttackableEntities", range, angle, axis, apex);
  // The angle is the full opening, so half of it lies on either side of the axis: 90 degrees give
  // cos 45, about 0.707. The cap at 360 gives -1, which lets every direction through; without it,
  // 400 degrees would give cos 200 and cut out a wedge behind.
  const float least = std::cos(std::min(angle, 360.f) / 2 * static_cast<float>(M_PI) / 180);
  return Enemies([=](Vector3 point) {
    const Vector3 way(point.x - apex.x, point.y - apex.y, 0);
    const float distance = Flat(way);
    // Compares cosines without dividing by the distance, which needs an axis of length 1. The
    // small allowance keeps points on the very edge from being lost to rounding, such as one
    // straight behind in a full circle.
    return distance <= range && (distance == 0 || glm::dot(way, axis) >= least * distance - 0.001f);
  });
}

Characters Fighter::FindAttackableEntitiesByCircle(float range) {
  return FindAttackableEntitiesByCircle(range, position);
}

Characters Fighter::FindAttackableEntitiesByCircle(float range, Vector3 centre) {
  if (world.journal.searches) Record("FindAttackableEntitiesByCircle", range, centre);
  return Enemies([=](Vector3 point) { return Flat(point - centre) <= range; });
}

Characters Fighter::FindEntitiesByRect(float length, float width) {
  // The rectangle begins at the fighter and reaches ahead of it. The width is halved because the
  // other overload counts from the middle line.
  return FindEntitiesByRect(position, position + direction * length, width / 2);
}

Characters Fighter::FindEntitiesByRect(Vector3 start, Vector3 end, float halfWidth) {
  if (world.journal.searches) Record("FindEntitiesByRect", start, end, halfWidth);
  return Enemies(InRect(start, end, halfWidth));
}

// Hits

void Fighter::DelayAttackTargetWithSkillIndex(int skill, int hitIndex, Character& hit, int attackDirection) {
  Record("DelayAttackTargetWithSkillIndex", skill, hitIndex, hit.GetKey(), attackDirection);
  // No delay and no fixed amount, so the damage comes from the attacker's Damage for this skill.
  // The attack direction is only recorded.
  world.hits.push_back({this, &hit, skill, hitIndex, 0});
}

void Fighter::Shoot(Vector3 along, int skill, int hitIndex) {
  // The victim is settled at the moment of firing: the nearest enemy in the lane, and nobody
  // behind it. Only the hit waits for the flight, 0.5 seconds for a distance of 500. Calling
  // Enemies directly keeps this out of the recorded searches.
  Characters struck = Enemies(InRect(position, position + along * ShotRange, ShotHalfWidth));
  const auto nearest = std::min_element(struck.begin(), struck.end(), [&](Character* a, Character* b) {
    return Flat(a->GetPosition() - position) < Flat(b->GetPosition() - position);
  });
  if (nearest == struck.end()) return;
  world.hits.push_back(
      {this, *nearest, skill, hitIndex, Flat((*nearest)->GetPosition() - position) / ShotSpeed});
}

void Fighter::RangedAttackCurTarget_Long(bool lock, int projectile, int skill, int hitIndex) {
  Record("RangedAttackCurTarget_Long", lock, projectile, skill, hitIndex);
  // Without a living target nothing is fired. The target only gives the direction: another enemy
  // that stands nearer in the lane is struck instead.
  if (Character* aim = Target()) Shoot(DirectionTo(position, aim->GetPosition()), skill, hitIndex);
}

void Fighter::DoCamberRangedAttack(bool lock, int projectile, int skill, int hitIndex, float angle,
                                   int count) {
  Record("DoCamberRangedAttack", lock, projectile, skill, hitIndex, angle, count);
  for (int i = 0; i < count; ++i) {
    // Spreads the shots evenly around the direction, with angle between neighbours: three shots at
    // 15 degrees go to -15, 0 and 15, two go to -7.5 and 7.5. Each shot finds its own victim, so
    // several may strike the same one.
    Shoot(Turned(direction, angle * (static_cast<float>(i) - static_cast<float>(count - 1) / 2)), skill,
          hitIndex);
  }
}

void Fighter::DoSetOrRandomDirectionRangedAttack(bool relativeToWorld, int count, float angleMin,
                                                 float angleMax, int projectile, int skill, int hitIndex) {
  Record("DoSetOrRandomDirectionRangedAttack", relativeToWorld, count, angleMin, angleMax, projectile, skill,
         hitIndex);
  for (int i = 0; i < count; ++i) {
    // The angles count from the x axis of the world or from where the fighter looks. Each shot
    // rolls its own.
    Shoot(Turned(relativeToWorld ? Vector3(1, 0, 0) : direction,
                 angleMin + world.dice.Real(angleMax - angleMin)),
          skill, hitIndex);
  }
}

std::string Fighter::Title(int skill) const { return fmt::format("skill {}", skill); }

void Fighter::Take(Fighter& attacker, int skill, int hitIndex, std::optional<float> amount) {
  // Hits are queued, so one may arrive when an earlier one has already killed its victim.
  if (!Alive() || traces.unharmable) return;
  world.lastProgress = attacker.lastHit = world.clock.now;
  // A fixed amount is taken as it is; only damage by skill is rolled.
  float damage = amount ? *amount : attacker.Damage(skill) * (0.9f + world.dice.Real(0.2f));
  // While armour is left, the halved damage comes off both the armour and the hit points: 60
  // against 400 armour leaves 370 and costs 30 hit points. The blow that breaks the armour is
  // still halved as a whole, however little was left.
  if (m_armour > 0) {
    damage /= 2;
    m_armour -= damage;
    if (m_armour <= 0) {
      m_armourBack = 8;
      Tell("loses its armour");
      Call([](Script& script) { script.OnArmourBroken(); });
      attacker.Call([](Script& script) { script.OnTargetArmourBroken(); });
    }
  }
  // Stopping at exactly 0 is what lets the comparison below recognise a death.
  m_hitPoints = std::max(0.f, m_hitPoints - damage);
  const std::string hit = amount ? "a blow" : fmt::format("{}, hit {}", attacker.Title(skill), hitIndex + 1);
  attacker.Tell("{}: {} loses {:.0f}, {:.0f} left", hit, GetKey(), damage, std::ceil(m_hitPoints));
  Call([&](Script& script) { script.OnBeHit(attacker); });
  // Also called for a deadly blow, so the script hears of 0 before its OnDie.
  Call([&](Script& script) { script.NofityCurHpPercent(m_hitPoints / m_fullHitPoints); });
  if (m_hitPoints == 0) return Die();
  // With the present time as the limit, even requests made in this frame are reported, which
  // Update would hold back until the next one.
  ReportStates(world.clock.now);  // the blow may have stunned it
}

void Fighter::Die() {
  // Makes Alive false also when Die is called without a blow.
  m_hitPoints = 0;
  Tell("dies");
  // Set before OnDie, so that a script can still choose another delay there with
  // SetDeathDissolveDelay.
  m_dissolve = 1;
  Call([](Script& script) { script.OnDie(); });
  Died();
}

// Reactions

void Fighter::ApplyKnockBack(Vector3 along, float seconds, float distance) {
  Record("ApplyKnockBack", along, seconds, distance);
  KnockBack(along, seconds, distance);
}

void Fighter::DelayKnockBack(Vector3 along, float seconds, float distance) {
  Record("DelayKnockBack", along, seconds, distance);
  KnockBack(along, seconds, distance);
}

void Fighter::KnockBack(Vector3 along, float seconds, float distance) {
  if (!Alive() || traces.unbreakable) return;
  // Lasts at least one frame, which also keeps the division below from dividing by zero. A
  // distance of 200 in 0.5 seconds becomes a push of 400 per second, which Update then applies
  // step by step.
  m_pushSeconds = m_stunSeconds = std::max(seconds, World::FrameTime);
  m_push = along * (distance / m_pushSeconds);
  Request(Vornesk::kKnockBacking);
}

void Fighter::ApplyKnockDown() {
  Record("ApplyKnockDown");
  if (!Alive() || traces.unbreakable) return;
  m_stunSeconds = 1.5f;
  Request(Vornesk::kKnockDown);
}

void Fighter::ApplyPushBack(Vector3 displacement) {
  Record("ApplyPushBack", displacement);
  // Moves at once and asks for no state, so whatever the fighter is doing goes on.
  if (Alive()) position = world.Walk(position, position + displacement);
}

void Fighter::DelayTakeDamage(float amount, Character& attacker) {
  Record("DelayTakeDamage", amount, attacker.GetKey());
  // Skill and hit index are 0 because Take looks at neither when it is given an amount.
  world.hits.push_back({&attacker, this, 0, 0, 0, amount});
}

void Fighter::ApplyRadialPush(Character& source, float distance) {
  Record("ApplyRadialPush", source.GetKey(), distance);
  if (!Alive() || traces.unbreakable) return;
  // The whole distance is covered in a quarter of a second: 100 makes a push of 400 per second,
  // away from the source.
  m_pushSeconds = m_stunSeconds = 0.25f;
  m_push = DirectionTo(source.GetPosition(), position) * (distance / m_pushSeconds);
  Request(Vornesk::kPushBack);
}

void Fighter::PlayEffectForBeAttack(Vornesk::BeAttackEffect kind, int variant) {
  Record("PlayEffectForBeAttack", static_cast<int>(kind), variant);
}

void Fighter::PlaySoundEffect(int sound) { Record("PlaySoundEffect", sound); }

void Fighter::PlaySoundOfEvent(std::string_view group, std::string_view event) {
  Record("PlaySoundOfEvent", group, event);
}

void Fighter::TurnToTarget() {
  Record("TurnToTarget");
  Character* aim = Target();
  // On the same spot there is no direction to turn to, so the old one is kept.
  if (aim && aim->GetPosition() != position) direction = DirectionTo(position, aim->GetPosition());
}

void Fighter::Teleport(Vector3 to) {
  Record("Teleport", to);
  const bool parked = world.shared.qubPlayerPosition.has_value();  // by a story, out of sight
  if (!parked) Tell("is teleported to {}", to);
  position = to;
}

void Fighter::Teleport(Vector3 to, Vector3 facing) {
  Teleport(to);
  direction = facing;
}

void Fighter::SetTemporaryState_OwingToSkill(Vornesk::TemporaryState kind, bool on) {
  // Every kind other than ENUM_CANNOT_BE_BREAK ends up in unharmable.
  Record("SetTemporaryState_OwingToSkill", static_cast<int>(kind), on);
  (kind == Vornesk::ENUM_CANNOT_BE_BREAK ? traces.unbreakable : traces.unharmable) = on;
}

void Fighter::DisableCollideWithCharacter(bool on) {
  Record("DisableCollideWithCharacter", on);
  traces.passesCharacters = on;
}

void Fighter::SetDeathDissolveDelay(float seconds) {
  Record("SetDeathDissolveDelay", seconds);
  m_dissolve = seconds;
}

// The controller

Character* Fighter::Target() {
  // A dead target counts as none, so callers only have to check for null.
  auto* fighter = dynamic_cast<Fighter*>(target.get());
  return fighter && fighter->Alive() ? fighter : nullptr;
}

bool Fighter::Stunned() const {
  return state == Vornesk::kKnockBacking || state == Vornesk::kKnockDown || state == Vornesk::kPushBack ||
         state == Vornesk::kPauseMe;
}

std::string_view Fighter::BreaksOff() const {
  switch (state) {
    case Vornesk::kKnockBacking:
      return "is knocked back and breaks off";
    case Vornesk::kKnockDown:
      return "is knocked down and breaks off";
    case Vornesk::kPushBack:
      return "is pushed away and breaks off";
    default:
      return "breaks off";
  }
}

void Fighter::Request(Vornesk::ControllerState wanted) { m_requests.push_back({wanted, world.clock.now}); }

void Fighter::ReportStates(double askedUntil) {
  // Handles no more requests than were waiting at the start. What a script asks for during Enter
  // stays queued for a later call, so two states that ask for each other can't keep this loop
  // going.
  for (size_t reports = m_requests.size(); reports > 0; --reports) {
    // Requests are queued in order of time, so the first one that is too recent ends the search.
    if (m_requests.front().asked > askedUntil) return;
    const Vornesk::ControllerState next = m_requests.front().state;
    m_requests.pop_front();
    Enter(next);
  }
}

void Fighter::Fire(int skill) {
  // The script has to know the skill before it hears that kSkillAttacking was entered.
  Call([&](Script& script) { script.OnSetCurSkillID(skill); });
  Request(Vornesk::kSkillAttacking);
}

void Fighter::Enter(Vornesk::ControllerState next) {
  // Leaving still finds the old state and its seconds; Entered runs when the script already knows
  // the new one. Entering the same state again also starts its seconds anew.
  Leaving();
  state = next;
  stateSeconds = 0;
  Call([&](Script& script) { script.OnFSMStateChange(next); });
  Entered();
}

void Fighter::Update(float dt) {
  if (!Alive()) {
    m_dissolve -= dt;
    // The hero stays in the scene when dead.
    if (m_dissolve <= 0 && this != world.hero) removed = true;
    return;
  }
  // A request waits until the clock has moved on by a frame.
  ReportStates(world.clock.now - World::FrameTime);
  Figure::Update(dt);
  if (!Alive()) return;  // by its own script
  stateSeconds += dt;
  if (m_pushSeconds > 0) {
    position = world.Walk(position, position + m_push * dt);
    m_pushSeconds -= dt;
  }
  // The order of the conditions matters: the countdown runs only while armour that the fighter
  // once had is broken.
  if (m_fullArmour > 0 && m_armour <= 0 && (m_armourBack -= dt) <= 0) {
    m_armour = m_fullArmour;
    Call([](Script& script) { script.OnArmourRenew(); });
  }
  const bool paused = state == Vornesk::kPauseMe;  // its script ends that itself
  // The stun is counted from when its state was entered, not from the blow that caused it.
  if (Stunned() && !paused && stateSeconds >= m_stunSeconds) Request(Rest());
  if (state == Vornesk::kShowTime && stateSeconds >= 0.5f) Request(Rest());
  if (!Stunned()) Act(dt);
}

void Fighter::WalkTo(Vector3 goal, float dt) {
  const Vector3 way(goal.x - position.x, goal.y - position.y, 0);
  const float distance = Flat(way);
  if (distance == 0) return;
  direction = way / distance;
  // The last step is cut to what remains, so the goal isn't overshot. Only the way on the ground
  // counts.
  position = world.Walk(position, position + direction * std::min(distance, speed * dt));
}

void Fighter::Approach(float dt) {
  // Ends when the allowance is used up, the target is gone or only 100 remain. At speed 250, an
  // allowance of 100 lasts 0.4 seconds.
  if (approach <= 0 || !Target() || glm::distance(position, Target()->GetPosition()) <= 100) return;
  WalkTo(Target()->GetPosition(), dt);
  approach -= speed * dt;
}
