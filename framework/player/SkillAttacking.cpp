/*
 * Runs one skill at a time inside the player's skill state and deals hits that arrive later.
 * OnEnter takes the number the client chose, finds the skill and announces its start; OnPreTick
 * and OnTick pass the frames on, and OnExit leaves the skill and announces its finish. Late hits
 * run as routines of the attacker, one per target, so they do not depend on the skill still being
 * active. The last functions send notices to the local player's interface.
 */
#include "framework/player/SkillAttacking.h"

#include "client/Client.h"
#include "framework/Movies.h"

void stateSkillAttacking::OnEnter() {
  if (!m_nToFireSkillID) return;
  // Taking the number empties it, so it cannot fire twice. With no number, or one that is not
  // registered, no skill becomes current and Run goes back to idling.
  m_nCurSkillID = *std::exchange(m_nToFireSkillID, std::nullopt);
  const auto found = m_skills.find(m_nCurSkillID);
  if (found == m_skills.end()) return;
  // The local pointer keeps the skill alive to the end of this method, even if its OnEnter causes
  // the state to be left.
  const std::shared_ptr<PlayerSkill> skill = m_curSkillInterState = found->second;
  m_owner.self.OnSkillStart(m_nCurSkillID);
  TriggerHATSkillAttack_First(m_owner.self, m_nCurSkillID);
  skill->OnEnter();
  if (skill->m_fDodgeTime) m_owner.Controller().SetDodgeLockTime(*skill->m_fDodgeTime);
}

void stateSkillAttacking::OnPreTick(float dt) {
  if (m_curSkillInterState) m_curSkillInterState->OnPreTick(dt);
}

Routine stateSkillAttacking::OnTick() { return Run(m_curSkillInterState); }

// Holds the skill for as long as its routine runs: the skill may be left by then, and registered anew.
Routine stateSkillAttacking::Run(std::shared_ptr<PlayerSkill> skill) {
  Routine routine = skill ? skill->OnTick() : Routine();
  if (!routine) m_owner.Controller().SetState(Vornesk::kIdling);
  co_await std::move(routine);
  // A skill that ends by firing a follow-up stays in this state until the follow-up takes over; it
  // has one second to do so.
  co_await WaitForSecond(1);
  m_owner.Controller().SetState(Vornesk::kIdling);  // the client has refused the follow-up
}

void stateSkillAttacking::OnExit() {
  // Cleared before the calls below, so leaving again finds nothing and a started skill is finished
  // only once.
  const std::shared_ptr<PlayerSkill> left = std::exchange(m_curSkillInterState, nullptr);
  if (!left) return;
  left->OnExit();
  m_owner.self.OnSkillFinish(m_nCurSkillID);
}

static Routine DealLater(Ref<Character> target, Character& attacker, float seconds, int skill, int hitIndex,
                         int attackDirection, std::function<void(Character& target)> react) {
  co_await WaitForSecond(seconds);
  // The target may have gone during the wait; then neither damage nor reaction follows.
  if (!target) co_return;
  attacker.DelayAttackTargetWithSkillIndex(skill, hitIndex, *target, attackDirection);
  react(*target);
}

void SkillDefine::DelayAttackTarget(const Characters& targets, Character& attacker, int skill, int hitIndex,
                                    float knockBackDistance, gKnockBackActionType kind, int attackDirection) {
  // Facing and distance are those of the moment of firing: a target 1750 away is hit after about
  // 1.5 s, even if it has moved since.
  const Vector3 facing = attacker.GetDirection();
  for (Character* target : targets) {
    const float distance = glm::distance(attacker.GetPosition(), target->GetPosition());
    attacker.Run(DealLater(target, attacker, distance / m_fBulletSpeed, skill, hitIndex, attackDirection,
                           [=](Character& hit) { DoKnockBack(hit, facing, 0.1f, knockBackDistance, kind); }));
  }
}

// A knock-back needs a positive time, a distance and a kind; if one is missing, the knock-down
// gets its turn. The push direction is worked out when the hit lands, from where both stand then.
// The reaction is copied, as the caller's is gone by that time.
static std::function<void(Character&)> Answer(Character& attacker, const SkillDefine::Reaction& reaction) {
  return [&attacker, reaction](Character& hit) {
    if (reaction.radialPush) {
      hit.ApplyRadialPush(attacker, *reaction.radialPush);
    } else if (reaction.m_fKnockBackTime > 0 && reaction.m_fKnockBackDist && reaction.m_nKnockBackType) {
      DoKnockBack(hit, DirectionTo(attacker.GetPosition(), hit.GetPosition()), reaction.m_fKnockBackTime,
                  *reaction.m_fKnockBackDist, *reaction.m_nKnockBackType);
    } else if (reaction.m_nKnockDownType) {
      DoKnockDown(hit, *reaction.m_nKnockDownType);
    }
  };
}

void SkillDefine::DelayCircleAttackTarget_Rand(const Characters& targets, Character& attacker, int skill,
                                               int hitIndex, Reaction reaction) {
  for (Character* target : targets) {
    // Drawn for each target separately, so a group is not hit all at once.
    const float seconds = attacker.client.random.Real(0.4f);
    attacker.Run(DealLater(target, attacker, seconds, skill, hitIndex, 0, Answer(attacker, reaction)));
  }
}

void SkillDefine::DelayCircleAttackTarget(const Characters& targets, Character& attacker, int skill,
                                          int hitIndex, Reaction reaction) {
  for (Character* target : targets) {
    attacker.Run(DealLater(target, attacker, 0, skill, hitIndex, 0, Answer(attacker, reaction)));
  }
}

// Most scenes show neither.
static void Notify(PlayerCharacter& player, std::string_view movie, std::string_view function,
                   std::initializer_list<UiArgument> arguments) {
  Client& client = player.client;
  if (&player == client.vornesk.GetLocalPlayer() && client.movies.Find(movie))
    InvokeOnMovie(client, movie, function, arguments);
}

void OnFiredSkill(PlayerCharacter& player, int skill, float seconds) {
  Notify(player, "UI/SkillGuideOperation.swf", "SkillTimerEndFail", {skill, seconds});
}

// Shots count from 1, so the last call of a full firing has shots equal to all.
void BeginFiringProgress(PlayerCharacter& player, int shots, int all) {
  Notify(player, "UI/UI_SkillProcess.swf", "handleProgressUpdate", {shots, all});
}
