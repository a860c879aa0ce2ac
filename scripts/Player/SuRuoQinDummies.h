// What SuRuoQin's skills set up in the scene.
#pragma once
#include <vector>

#include "framework/SkillDummy.h"

// Strikes at its times after it was fired, at most once in a frame, and goes a while after the last strike.
class StrikingDummy : public SkillDummy {
 public:
  using SkillDummy::SkillDummy;

 protected:
  virtual void Strike(Character& caster, int number) = 0;  // counted from 0
  Routine Strikes(std::vector<float> times, float lingers = 0);
};

// A turret: it lands with a blast, then fires along its barrel.
class Dumy_SRQ_PaoTai : public StrikingDummy {
 public:
  static constexpr DummySource Source{"SRQ_PaoTai"};
  using StrikingDummy::StrikingDummy;
  void FirePaoTaiSkill();

 private:
  void Strike(Character& caster, int number) override;
  Characters InLineOfFire(Character& caster);
};

// A field that pulls everyone towards its centre.
class Dumy_SRQ_ReQingGuanZhao : public StrikingDummy {
 public:
  static constexpr DummySource Source{"SRQ_ReQingGuanZhao",
                                      "Prefabs/Profession/Dumy_SRQ_ReQingGuanZhao.vprefab"};
  using StrikingDummy::StrikingDummy;
  void FireReQingGuanZhaoSkill();

 private:
  void Strike(Character& caster, int number) override;
};

// A baton that beats the ground ahead of it. No skill fires it now.
class Dumy_SRQ_DianGun : public StrikingDummy {
 public:
  static constexpr DummySource Source{"SRQ_DianGun"};
  using StrikingDummy::StrikingDummy;
  void FireDianGunSkill();

 private:
  void Strike(Character& caster, int number) override;
};

// A barrage that marches ahead from where the caster stood at its first strike.
class Dumy_SRQ_PaoHuoZhiYuan : public StrikingDummy {
 public:
  static constexpr DummySource Source{"SRQ_PaoHuoZhiYuan"};
  using StrikingDummy::StrikingDummy;
  void Fire_PaoHuoZhiYuan();

 private:
  void Strike(Character& caster, int number) override;
  Vector3 m_start{0};
  Vector3 m_facing{0};
};

// A staff, planted for as long as its skill runs.
class Dumy_SRQ_FaZhang : public SkillDummy {
 public:
  static constexpr DummySource Source{"SRQ_FaZhang", "Prefabs/Profession/Dumy_SRQ_FaZhang.vprefab"};
  using SkillDummy::SkillDummy;
  void Fire_FaZhang_First() { Play(70); }
};

// A ground cannon, in the scene for as long as its skill runs.
class Dumy_DiTuPao : public TimedDummy {
 public:
  static constexpr DummySource Source{"DiTuPao", "Prefabs/Profession/SRQ_ADDTP.vprefab"};
  using TimedDummy::TimedDummy;
};

// A hook on a chain, thrown and pulled back.
class Dumy_SRQ_XingSuo : public SkillDummy {
 public:
  static constexpr DummySource Source{"SRQ_XingSuo", "Prefabs/Profession/Dumy_SRQ_XingSuo.vprefab"};
  using SkillDummy::SkillDummy;
  void Fire_XingSuo_First() { Play(67); }
  void Fire_XingSuo_Second(float seconds);  // until it is gone
};
