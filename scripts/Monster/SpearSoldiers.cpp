// Soldiers of the flying spear general (CLSY, SYFT). They know his skills, in case the client offers them
// any, but can play none: they walk and thrust.
#include "framework/monster/ScriptDriven.h"

namespace {

using namespace gSkillID;

enum SkillIndex { PuGong };

ScriptDriven Soldier(ActionsInfo thrust, Pace pace, float dissolve) {
  return {.skills = {{PuGong, thrust}},
          .gates = {{HuanHunFeiJiang_LiuXingFeiChui, Beyond(500)},
                    {HuanHunFeiJiang_WuYingQiangFa, Below(350)},
                    {HuanHunFeiJiang_JiaoLongChuHai, Below(500)}},
          .reach = 250,
          .pace = pace,
          .dissolve = dissolve};
}

const Scripts<ScriptDriven> soldiers = {
    {"Scripts/Monster/JQFB/PT_CLSY_100",
     Soldier({.m_damageActions = {At(0.8f).Cone(200, 120).KnockBack(0.1f, 50, KnockBack_Center)},
              .m_fActionTime = 2},
             {250, 400}, 2)},
    {"Scripts/Monster/JQFB/PT_SYFT_000",
     Soldier({.m_damageActions = {At(1.2f).Cone(350, 120).KnockBack(0.1f, 50, KnockBack_Center)},
              .m_fActionTime = 2.6f},
             {250, 300}, 1.1f)},
};

}  // namespace
