// A monster of the headless client, with a stand-in for its behaviour tree: it picks the skills that are
// ready, asks the script's leaves, and walks to its target.
#pragma once
#include <map>
#include <optional>

#include "headless/characters/Controllers.h"
#include "headless/characters/Fighter.h"

class Volume;

// What the client's data say of a monster, told from the name of its script.
struct Kind {
  enum Tier { Ordinary, Elite, Boss };
  explicit Kind(std::string_view script);
  Tier tier;
  std::string name;  // "PT_LFQS_000"
};

class Mob : public Fighter, public virtual AiCharacter {
 public:
  Mob(World& world, std::string key, std::string_view script, Vector3 position);
  RPG_AiControllerComponent* GetController() override { return &m_control; }
  const std::string& GetName() const override { return m_kind.name; }
  bool IsBoss() const { return m_kind.tier == Kind::Boss; }
  void PauseMeForDalo(float seconds) override;
  void BeKilledForDalo(Character& killer, bool) override;
  std::vector<int> GetCanPerFormSkillList() override;
  void CrazedCowRandomHitParam(float turnFactor, float, Vector3 heading, bool on) override;
  bool IsOnPlayersSide() const override { return false; }
  Character* FindEnemy() override;  // the player, wherever he is

  virtual void StartSkill(int skill);  // as its behaviour tree would
  virtual void StopSkill(std::string_view how = "breaks off");
  virtual bool InSkill() const { return m_skill >= 0; }

  Ref<Volume> spawnedBy;
  std::vector<int> skills;
  bool hasWill = true;  // tests switch it off to lead the monster themselves

 protected:
  Vornesk::ControllerState Rest() const override { return Vornesk::kBehaviorTree; }
  void Act(float dt) override;
  virtual void ChooseSkill();
  void Leaving() override;
  void Entered() override;
  float Damage(int skill) override;
  void Died() override;

  bool m_onStage = false;           // in its intro
  std::map<int, double> m_readyAt;  // by skill

 private:
  Routine Introduce();
  bool TickSkill(float dt);  // true once it is over

  const Kind m_kind;
  MobControl m_control;
  bool m_opened = false;  // has asked the leaf with which it begins a fight
  int m_skill = -1;
  bool m_skillRuns = false;         // has had its first tick
  std::optional<Vector3> m_charge;  // the heading
};
