// Bombs that fly from their thrower and explode where they come down. Between throws they lie hidden.
#pragma once
#include <optional>

#include "client/ScenePath.h"
#include "client/Script.h"
#include "framework/Hits.h"

struct BombThrow {
  DamageAction hit;         // a circle around the explosion
  float m_fBombHeight = 0;  // at which the flight begins
  Vector3 offset{0};        // moves the whole flight, seen from the thrower: ahead, aside, up
};

struct BombKind {
  using Script = class Bomb;
  float BombThrowDistMin;
  float BombThrowDistMax;
  std::string_view path;  // the key of the flight's path, and the prefab that brings one to a scene without
  std::string_view pathPrefab;
  std::string_view explosion;
};

class Bomb : public Script {
 public:
  Bomb(SceneEntity& self, const BombKind& kind) : Script(self), m_kind(kind) {}
  void OnCreate() override;
  void OnThink() override;
  void OnDestroy() override;

  // Hits are counted from 1. Without a distance the bomb flies as far as its path leads. A throw during a
  // flight begins anew.
  void Throw(const BombThrow& attack, Character& thrower, int skill, int number,
             std::optional<float> distance, float seconds);

 private:
  void UpdatePos();
  void Explode();
  void Show(bool visible);

  const BombKind& m_kind;
  Ref<ScenePath> BombPath;
  Ref<ParticleEffect> mExplodeParticle;

  // The last throw
  BombThrow mAttackInfo;
  Ref<Character> mAttacker;
  int mSkillID = 0;
  int m_nDamageIndex = 0;
  float m_fPercentToExplode = 1;
  float m_fSpeed = 0;  // of that percentage, a second
  Vector3 mBombStartPos{0};
  Vector3 m_ahead{0};
  float m_fScaleX = 1;
  float m_fScaleZ = 1;
};
