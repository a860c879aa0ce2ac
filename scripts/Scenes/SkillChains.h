// The chains of skills that guides teach: one on a button of its own, which lends A the next, which lends D
// the finisher.
#pragma once
#include <tuple>
#include <vector>

#include "client/Character.h"
#include "client/Client.h"
#include "framework/GameDefine.h"

struct SkillChains {
  std::vector<int> first;
  std::vector<int> followUps;
  std::vector<int> finishers;
};

// TieDan's hammer and XuanYuanHuang's loop have two chains each. A guide takes both: the player may have
// either of them on the button.
inline SkillChains WithHammerAndLoop(SkillChains chains) {
  using namespace gSkillID;
  for (const auto& [first, followUp, finisher] :
       {std::tuple(Skill01_1, Skill01_2, ZhoneJie01), std::tuple(Skill02_1, Skill02_2, ZhoneJie02),
        std::tuple(XYH_Skill01_1, XYH_Skill01_2, XYH_ZhoneJie01),
        std::tuple(XYH_Skill02_1, XYH_Skill02_2, XYH_ZhoneJie02)}) {
    chains.first.push_back(first);
    chains.followUps.push_back(followUp);
    chains.finishers.push_back(finisher);
  }
  return chains;
}

// He has no whole chain: only a combo lends D his finisher, and that is out of reach while a hint locks the
// screen.
inline bool IsTianZui(SceneEntity& self) {
  const PlayerCharacter* player = self.client.vornesk.GetLocalPlayer();
  return player && player->GetProfession() == Vornesk::Profession_TianZui;
}
