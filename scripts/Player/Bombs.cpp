/*
 * Flies a bomb along a path of the scene that is stretched to fit each throw, then shows an
 * explosion and hits a circle around it. OnCreate fetches the path and the explosion once, Throw
 * stores the attack and starts the flight, and OnThink moves it on until Explode ends it. The
 * share of the flight covered is also the state: from 1 on the bomb is idle and waits for the next
 * Throw.
 */
#include "scripts/Player/Bombs.h"

#include <fmt/format.h>

#include <algorithm>

#include "client/Character.h"
#include "client/Client.h"
#include "client/Sounds.h"
#include "framework/EntityEffects.h"
#include "framework/Registry.h"

void Bomb::OnCreate() {
  BombPath = dynamic_cast<ScenePath*>(client.scene.GetEntity(m_kind.path));
  if (BombPath) {
    // At the origin the points of the path can serve as plain offsets from where a throw starts.
    BombPath->SetPosition({0, 0, 0});
  } else {
    const auto made = client.scene.InstantiatePrefab({0, 0, 0}, m_kind.pathPrefab);
    if (!made.empty()) BombPath = dynamic_cast<ScenePath*>(made.front());
  }
  if (!BombPath) {
    // Takes what follows the last slash. Without a slash rfind gives npos, and adding 1 wraps to
    // 0, so the whole name is kept.
    const std::string_view file = m_kind.pathPrefab.substr(m_kind.pathPrefab.rfind('/') + 1);
    client.log.Error(fmt::format("Can't load the '{}'!", file));
  }
  mExplodeParticle = client.scene.CreateEffect(self.GetPosition(), m_kind.explosion);
  if (!mExplodeParticle) return;
  mExplodeParticle->Pause();
  mExplodeParticle->SetVisible(false);
  // One effect serves all explosions of this bomb, so it has to outlive each run to be restarted
  // by the next.
  mExplodeParticle->KeepAfterFinish();
}

void Bomb::OnDestroy() {
  if (mExplodeParticle) mExplodeParticle->Remove();
}

void Bomb::Throw(const BombThrow& attack, Character& thrower, int skill, int number,
                 std::optional<float> distance, float seconds) {
  // Without a path a throw does nothing, and the bomb stays hidden.
  if (!BombPath) return;
  if (SceneEntity* model = self.GetChild(0)) {
    if (auto* spin = model->GetScript<RotateOwner>()) spin->Reset();
  }
  mAttackInfo = attack;
  mAttacker = &thrower;
  mSkillID = skill;
  m_nDamageIndex = number;
  m_fPercentToExplode = 0;
  // The seconds must be above zero. A flight of 2 seconds has speed 0.5, so a step of 0.02 covers
  // 0.01 of it.
  m_fSpeed = 1 / seconds;
  mBombStartPos = thrower.GetPosition();
  m_ahead = thrower.GetDirection();

  const float length = BombPath->GetLastNode().x - BombPath->GetFirstNode().x;
  m_fScaleX = 1;
  // The offset is taken off here because UpdatePos adds it again. With a distance of 250, an
  // offset of 50 ahead and a path 600 long from x 0, the scale is 200 / 600, and the flight ends
  // at 200 + 50. A kind whose limits are equal, such as 270 and 270, flies equally far for every
  // distance given.
  if (distance) {
    m_fScaleX =
        std::clamp(*distance - attack.offset.x, m_kind.BombThrowDistMin, m_kind.BombThrowDistMax) / length;
  }
  // Brings the first node to the height asked for, so that node must not lie at z 0.
  m_fScaleZ = attack.m_fBombHeight / BombPath->GetFirstNode().z;
  // Placed before it is shown, so that it doesn't appear where the last flight ended.
  UpdatePos();
  Show(true);
}

void Bomb::OnThink() {
  if (m_fPercentToExplode >= 1) return;
  m_fPercentToExplode += m_fSpeed * client.clock.step;
  if (m_fPercentToExplode >= 1) {
    Explode();
  } else {
    UpdatePos();
  }
}

void Bomb::UpdatePos() {
  if (!BombPath) return;
  const Vector3 point =
      BombPath->GetPoint(m_fPercentToExplode) * Vector3(m_fScaleX, 1, m_fScaleZ) + mAttackInfo.offset;
  // The direction turned by a quarter on the ground: ahead (1, 0) gives aside (0, 1).
  const Vector3 aside(-m_ahead.y, m_ahead.x, 0);
  self.SetPosition(mBombStartPos + m_ahead * point.x + aside * point.y + Vector3(0, 0, point.z));
}

void Bomb::Explode() {
  Show(false);
  if (mExplodeParticle) {
    mExplodeParticle->SetVisible(true);
    mExplodeParticle->SetPosition(self.GetPosition());
    mExplodeParticle->Restart();
  }
  if (auto* sound = dynamic_cast<SoundCue*>(self.GetChild(1))) sound->Start();
  // Without an attacker the explosion is still seen and heard but hits nobody.
  if (mAttacker) CircleSkillAttack(mAttackInfo.hit, *mAttacker, mSkillID, m_nDamageIndex, self.GetPosition());
}

static void ShowRecursion(SceneEntity& entity, bool visible) {
  entity.SetVisible(visible);
  for (int i = 0; SceneEntity* child = entity.GetChild(i); ++i) ShowRecursion(*child, visible);
}

void Bomb::Show(bool visible) {
  ShowRecursion(self, visible);
  if (auto* shadow = self.GetComponent<GroundShadow>()) shadow->SetEnabled(visible);
}

static const Scripts<BombKind> bombs = {
    {"Scripts/Player/Dumy_FenTianLei_Bomb",
     {270, 270, "FenTianLeiBombThrowPath", "Prefabs/Profession/Dumy_FenTianLei_Bomb_Path.vprefab",
      "Particles/TX_SuRuoQin_DaZhaDan_001.xml"}},
    {"Scripts/Player/Dumy_QiXi_Bomb",
     {30, 300, "QiXiBombThrowPath", "Prefabs/Profession/Dumy_QiXi_Bomb_Path.vprefab",
      "Particles/TX_SuRuoQin_BaoZha_001.xml"}},
};
