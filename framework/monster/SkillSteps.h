// What a skill does is a list of steps. Most are hits; others aim, warn and turn. Times are seconds from the
// start of the skill, and a step never overtakes the one before it.
//
//   A blow:                   At(0.6f).Cone(250, 120).KnockBack(0.1f, 50, KnockBack_Center)
//   A shot, a volley:         At(1.3f).Projectile(6)   At(2).Projectile(58).Arc(30, 4)
//   Many shots, any way:      At(4.6f).Projectile(32).Scatter(30, -180, 180)
//   The same hit again:       At(1.5f).Circle(200).Repeat(20, 0.29f)
//   Blows that turn first:    Each({0.8f, 1.1f}, {Turn(0), At(0).Cone(300, 120)})
//   Something else:           Do(1.7f, FireBlades)
//
// A skill strikes spots on the ground as well: it aims, warns there, and hits whoever stands there by then.
//
//   Where the target stood:   Aim(1), Show(1, {warning, 0.6f}), At(1.9f).Spot(200).KnockDown(KnockDown_Down)
//   ... as it was chosen:     Aim(AtEntry), Show(0.1f, {warning, 2}), At(2).Spot(400)
//   Following the target:     Each({1, 1.5f}, {Aim(0), Show(0, {warning, 0.4f}), At(0.4f).Spot(100)})
//   All marks, then strikes:  Each({2.2f, 2.7f}, {Aim(0), Show(0, {warning, 4})}),
//                             InTurn({4.4f, 4.9f}, {At(0).Spot(200)})
//   A pattern, one by one:    Aim(1, AtTarget, nineOffsets), Show(1, {warning, 1}),
//                             InTurn(Every(2.2f, 0.05f, 9), {Show(0, {blade, 1}), At(0).Spot(200)})
//
// Without a target there are no spots, and nothing is shown or struck there; all else goes on as usual.
#pragma once
#include <functional>
#include <initializer_list>
#include <span>
#include <string_view>
#include <vector>

#include "client/Object.h"
#include "framework/Hits.h"

class AiCharacter;

struct Particle {
  std::string_view path;
  float seconds = 1;
};

// One use of a skill, as its steps see it.
struct SkillRun {
  AiCharacter& owner;
  int skill;
  Ref<Character> target = {};         // whom the skill began with, wherever the owner looks by now
  std::vector<Vector3> aimed = {};    // all spots since the start, in their order
  size_t latest = 0;                  // the first of those from the latest Aim
  Vector3 facing = Vector3(1, 0, 0);  // of the target when it was aimed at
  int only = 0;                       // of the step that runs: its On

  std::span<const Vector3> Spots() const;  // those that the step is about
  operator AiCharacter&() const { return owner; }
};

// A hit, unless it does something else. Copies of a skill may change a hit's fields:
//   skills.With(PuGong, [](ActionsInfo& blows) { blows.m_damageActions[0].m_fKnockBackTime = 0.4f; })
struct SkillStep : DamageAction {
  using Act = std::function<void(SkillRun& run)>;

  SkillStep(const DamageAction& hit) : DamageAction(hit) {}
  SkillStep(float seconds, Act act);
  SkillStep(const SkillStep&);
  SkillStep& operator=(const SkillStep&);
  ~SkillStep();

  // About one spot, counted from 1 since the start of the skill; without it, all of the latest Aim.
  SkillStep& On(int spot);

  Act act;         // in place of the hit
  int begins = 0;  // what it switches on until the end of the skill
};

// Steps and groups of steps, in their order.
class SkillSteps {
 public:
  SkillSteps() = default;
  SkillSteps(const DamageAction& hit);
  SkillSteps(SkillStep step);
  SkillSteps(std::initializer_list<SkillSteps> groups);
  SkillSteps(const SkillSteps&);
  SkillSteps(SkillSteps&&) noexcept;
  SkillSteps& operator=(SkillSteps) noexcept;
  ~SkillSteps();

  SkillStep& operator[](size_t index);  // steps of a group count singly
  void Add(const SkillSteps& more);
  const SkillStep* begin() const { return m_steps.data(); }
  const SkillStep* end() const { return m_steps.data() + m_steps.size(); }

 private:
  std::vector<SkillStep> m_steps;
};

// For a step's time: when the skill is chosen, one frame before 0.
inline constexpr float AtEntry = -1;

enum AimPoint {
  AtTarget,         // whom the skill began with
  AtCurrentTarget,  // whom the owner looks at by now
  AtSelf,           // where the owner stands
  AtLatestSpot,     // the last one that was aimed at
  InArena           // the middle of the world, for patterns of fixed points
};
SkillStep Aim(float seconds, AimPoint point = AtTarget);
SkillStep Aim(float seconds, AimPoint point, std::vector<Vector3> offsets);
// A pattern of the family's own, such as one drawn at random, around the point.
using Pattern = std::vector<Vector3>(AiCharacter& owner, Vector3 point);
SkillStep Aim(float seconds, AimPoint point, Pattern* pattern);

SkillStep Show(float seconds, Particle particle);  // on the spots
SkillStep Turn(float seconds);                     // to the target
SkillStep Do(float seconds, SkillStep::Act act);   // any hook, or code that looks at the run

// What a monster may be during a skill. It ends with the skill, however that ends.
enum DuringSkill {
  Unbreakable = 1,       // hits don't break the skill off
  Unharmable = 2,        // and do no damage
  MovesToTarget = 4,     // goes on walking
  PassesCharacters = 8,  // nobody stands in its way
};
void Switch(AiCharacter& owner, int states, bool on);
// Later than the skill's start, or earlier than its end: SwitchOff(9.9f, Unharmable | Unbreakable)
SkillStep SwitchOn(float seconds, int states);
SkillStep SwitchOff(float seconds, int states);

// The steps once for each time; theirs are added to it.
SkillSteps Each(const std::vector<float>& times, const SkillSteps& steps);
// The same, the first time on the first spot of the skill, then on the second, and so on.
SkillSteps InTurn(const std::vector<float>& times, const SkillSteps& steps, int firstSpot = 1);
std::vector<float> Every(float first, float gap, int count);
