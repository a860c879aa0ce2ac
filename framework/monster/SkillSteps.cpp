/*
 * Builds the flat list of timed steps that a skill consists of, and gives the steps that aren't
 * hits their actions. An aiming step appends spots to the run, and later steps read them back
 * through Spots, either the latest batch or a single one by its number. Aiming never removes
 * earlier spots, so a number keeps its meaning until the run ends. Each and InTurn copy steps and
 * shift their times while the list is being built, so nothing of the grouping is left when it
 * plays.
 */
#include "framework/monster/SkillSteps.h"

#include "client/Character.h"

// With two spots aimed, an only of 2 gives the second, while 3 leads to index 2 and an empty
// range. The span looks into aimed, so it must not be kept across a step that adds spots.
std::span<const Vector3> SkillRun::Spots() const {
  const std::span<const Vector3> all(aimed);
  if (only == 0) return all.subspan(latest);
  const auto index = static_cast<size_t>(only - 1);
  return index < all.size() ? all.subspan(index, 1) : std::span<const Vector3>();
}

SkillStep::SkillStep(float seconds, Act act) : DamageAction(At(seconds)), act(std::move(act)) {}
SkillStep::SkillStep(const SkillStep&) = default;
SkillStep& SkillStep::operator=(const SkillStep&) = default;
SkillStep::~SkillStep() = default;

SkillStep& SkillStep::On(int spot) {
  DamageAction::On(spot);
  return *this;
}

SkillSteps::SkillSteps(const DamageAction& hit) : m_steps{hit} {}
SkillSteps::SkillSteps(SkillStep step) : m_steps{std::move(step)} {}
SkillSteps::SkillSteps(const SkillSteps&) = default;
SkillSteps::SkillSteps(SkillSteps&&) noexcept = default;
SkillSteps::~SkillSteps() = default;

SkillSteps::SkillSteps(std::initializer_list<SkillSteps> groups) {
  for (const SkillSteps& group : groups) Add(group);
}

SkillSteps& SkillSteps::operator=(SkillSteps other) noexcept {
  m_steps.swap(other.m_steps);
  return *this;
}

// Throws std::out_of_range for an index past the last step.
SkillStep& SkillSteps::operator[](size_t index) { return m_steps.at(index); }

void SkillSteps::Add(const SkillSteps& more) {
  m_steps.insert(m_steps.end(), more.m_steps.begin(), more.m_steps.end());
}

namespace {

struct Place {
  Vector3 position;
  Vector3 facing;
};

std::optional<Place> Find(const SkillRun& run, AimPoint point) {
  const auto of = [](const SceneEntity* entity) -> std::optional<Place> {
    if (!entity) return {};
    return Place{entity->GetPosition(), entity->GetDirection()};
  };
  switch (point) {
    case AtTarget:
      return of(run.target.get());
    case AtCurrentTarget:
      return of(run.owner.GetController()->GetTarget());
    case AtSelf:
      return of(&run.owner);
    case AtLatestSpot:
      // A spot has no facing of its own, so the one kept from the earlier aim goes with it.
      if (run.aimed.empty()) return {};
      return Place{run.aimed.back(), run.facing};
    case InArena:
      break;
  }
  return Place{Vector3(0), Vector3(1, 0, 0)};
}

template <class SpotsAround>
SkillStep AimAt(float seconds, AimPoint point, SpotsAround spotsAround) {
  return {seconds, [=](SkillRun& run) {
            // Moved before the search: if no place is found, this aim has no spots, and the steps
            // after it don't fall back on those of the aim before.
            run.latest = run.aimed.size();
            const std::optional<Place> place = Find(run, point);
            if (!place) return;
            run.facing = place->facing;
            for (Vector3 spot : spotsAround(run.owner, place->position)) run.aimed.push_back(spot);
          }};
}

}  // namespace

// The single zero offset makes one spot, the point itself; an empty list would make none.
SkillStep Aim(float seconds, AimPoint point) { return Aim(seconds, point, {Vector3(0)}); }

SkillStep Aim(float seconds, AimPoint point, std::vector<Vector3> offsets) {
  return AimAt(seconds, point, [offsets = std::move(offsets)](AiCharacter&, Vector3 centre) {
    std::vector<Vector3> spots = offsets;
    for (Vector3& spot : spots) spot += centre;
    return spots;
  });
}

SkillStep Aim(float seconds, AimPoint point, Pattern* pattern) { return AimAt(seconds, point, pattern); }

// The step keeps a view of the particle's path and not the text, which therefore has to outlive
// it, as a string literal does.
SkillStep Show(float seconds, Particle particle) {
  return {seconds, [=](SkillRun& run) {
            for (Vector3 spot : run.Spots())
              run.owner.GetController()->PerfromEffectOnTarget(spot, particle.path, particle.seconds);
          }};
}

SkillStep Turn(float seconds) {
  return {seconds, [](SkillRun& run) { run.owner.TurnToTarget(); }};
}

SkillStep Do(float seconds, SkillStep::Act act) { return {seconds, std::move(act)}; }

void Switch(AiCharacter& owner, int states, bool on) {
  if (states & Unharmable) owner.SetTemporaryState_OwingToSkill(Vornesk::ENUM_CANNOT_BE_HIRM, on);
  if (states & Unbreakable) owner.SetTemporaryState_OwingToSkill(Vornesk::ENUM_CANNOT_BE_BREAK, on);
  if (states & MovesToTarget) owner.GetController()->EnableMoveToTarget(on);
  if (states & PassesCharacters) owner.DisableCollideWithCharacter(on);
}

SkillStep SwitchOn(float seconds, int states) {
  SkillStep step(seconds, [=](SkillRun& run) { Switch(run.owner, states, true); });
  // Tells the style to switch these states off at the exit, also when the skill is broken off.
  step.begins = states;
  return step;
}

SkillStep SwitchOff(float seconds, int states) {
  return {seconds, [=](SkillRun& run) { Switch(run.owner, states, false); }};
}

// Steps stay grouped by time: {0.8, 1.1} with a turn and a blow gives turn, blow at 0.8, then
// turn, blow at 1.1. An AtEntry step moved by 1 or more is no longer below 0 and so runs as a
// timed one.
SkillSteps Each(const std::vector<float>& times, const SkillSteps& steps) {
  SkillSteps all;
  for (float time : times) {
    for (SkillStep step : steps) {
      step.m_fDamageTime += time;
      all.Add(step);
    }
  }
  return all;
}

// Times {4.4, 4.9} strike spot 1 at 4.4 and spot 2 at 4.9. All steps of one time share the spot,
// which replaces any that they were given before.
SkillSteps InTurn(const std::vector<float>& times, const SkillSteps& steps, int firstSpot) {
  SkillSteps all;
  int spot = firstSpot;
  for (float time : times) {
    for (SkillStep step : steps) {
      step.m_fDamageTime += time;
      all.Add(step.On(spot));
    }
    ++spot;
  }
  return all;
}

// Every(2.2f, 0.05f, 9) runs from 2.2 to 2.6. Multiplying the gap keeps rounding errors from
// adding up; a count of 0 or less gives an empty list.
std::vector<float> Every(float first, float gap, int count) {
  std::vector<float> times;
  for (int i = 0; i < count; ++i) times.push_back(first + static_cast<float>(i) * gap);
  return times;
}
