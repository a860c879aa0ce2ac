/*
 * Brings an ally to a player in two ways: PromptSkill spawns it when called, at once or after a
 * marked second, and SummoningSkill on entering a skill of his own.
 */
#include "framework/player/Summoning.h"

#include "client/Client.h"

// Runs on the player, and goes with him.
static Routine ArriveAfterWarning(PlayerCharacter& player, const Immortal& immortal) {
  const Vector3 facing = player.GetDirection();
  // Fixed before the wait, so the ally arrives at the mark even if the player has moved on.
  const Vector3 spot = player.GetPosition() + Vector3(facing.x, facing.y, 0) * immortal.prompted;
  player.client.scene.CreateEffect(spot, immortal.warning, "yujing");
  co_await WaitForSecond(1);
  SpawnDummy(player, immortal.source, spot);
}

void PromptSkill(PlayerCharacter& player, const Immortal& immortal) {
  player.GetController()->UpdateTargetPointFromMoveDirAndFindNPC();
  if (!immortal.warning.empty()) return player.Run(ArriveAfterWarning(player, immortal));
  SpawnDummy(player, immortal.source, immortal.prompted);
  if (immortal.reports) player.OnStartSkillAutoStatusBySkillIndex(immortal.id);
}

SummoningSkill::SummoningSkill(Player& owner, const Immortal& immortal)
    : innerStateJuFengZhanStyle(
          owner, immortal.id,
          {.m_fBreakTime = immortal.m_fBreakTime, .m_fActionTime = immortal.m_fActionTime}),
      m_immortal(immortal) {}

void SummoningSkill::OnEnter() {
  // The base goes first because it aims by the move input, and the distance counts along the new
  // facing.
  innerStateJuFengZhanStyle::OnEnter();
  SpawnDummy(m_owner.self, m_immortal.source, m_immortal.fired);
}
