// Immortals: allies that a player owns and calls into a fight. They come as entities of their own, which
// fight on in his name after his part is done.
#pragma once
#include <string_view>

#include "framework/SkillDummy.h"
#include "framework/player/Skills.h"

// How a player calls one of them. Distances are ahead of him; negative ones lie behind.
struct Immortal {
  int id;              // the client's, and the skill's when he fires it like his own
  DummySource source;  // what brings it
  float prompted;      // where it arrives when the client has prompted him
  float fired;         // and where when he fires it as a skill
  float m_fBreakTime = 0;
  float m_fActionTime = 0;
  bool reports = false;           // a prompted one starts the status effects that the client has for it
  std::string_view warning = {};  // marks the spot, and a prompted one arrives there a second later
};

void PromptSkill(PlayerCharacter& player, const Immortal& immortal);

// The player goes through the motions of the call. Whatever breaks them off, the immortal has come.
class SummoningSkill : public innerStateJuFengZhanStyle {
 public:
  SummoningSkill(Player& owner, const Immortal& immortal);
  void OnEnter() override;

 private:
  const Immortal& m_immortal;
};
