// The charger (ZHYZ): an elite that throws its target up, and charges with six blows.
#include "framework/monster/Monster.h"

namespace {

// Gives an elite three skills and derives two more sets from them: one with longer reach for the
// elite dungeon, and one for the ordinary monster with the plain blow alone. The table binds each
// set to one path. Changes to PuGong in elite reach all three.
enum SkillIndex { PuGong, TiaoPiZhan, ZhuHuangChongCi };

// The charge strikes at 0.8, 1, 1.2, 1.4 and 1.6 s; the heavier sixth blow at 1.8 s keeps the same
// rhythm.
const SkillSet elite = {
    {PuGong,
     {.m_damageActions = {At(1).Cone(250, 120).KnockBack(0.1f, 100, KnockBack_Center)},
      .m_fActionTime = 1.8f}},
    {TiaoPiZhan,
     {.m_damageActions = {At(0.7f).Cone(250, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2}},
    {ZhuHuangChongCi,
     {.m_damageActions = {Each(Every(0.8f, 0.2f, 5),
                               At(0).Cone(200, 120).KnockBack(0.1f, 100, KnockBack_Center)),
                          At(1.8f).Cone(200, 120).KnockBack(0.8f, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.7f}},
};

// The plain blow reaches 300 instead of 250, and the charge gets an action distance of 400.
const SkillSet eliteDungeon =
    elite.With(PuGong, [](ActionsInfo& blow) { blow.m_damageActions[0].m_fCheckRange = 300; })
        .With(ZhuHuangChongCi, [](ActionsInfo& charge) { charge.m_fActionDistance = 400; });

const SkillSet ordinary = elite.Without({TiaoPiZhan, ZhuHuangChongCi});

const MonsterScripts charger = {
    {"Scripts/Monster/JY_ZHYZ_000",
     {.skills = elite, .anger = Touchy, .intro = Intro::BannerAndMap, .pauses = true}},
    {"Scripts/Monster/PT_ZHYZ_000", {.skills = ordinary, .anger = Unshaken}},
    {"Scripts/Monster/JYFB/JYJY_ZHYZ_000", {.skills = eliteDungeon, .anger = Touchy, .pauses = true}},
};

}  // namespace
