// An actor that shows its moves and strikes nobody.
#include "framework/monster/Monster.h"

namespace {

const SkillSet moves = {{0, {.m_fActionTime = 6.43f}}, {1, {.m_fActionTime = 6.23f}},
                        {2, {.m_fActionTime = 4.23f}}, {3, {.m_fActionTime = 6.33f}},
                        {4, {.m_fActionTime = 5}},     {5, {.m_fActionTime = 5}}};

const MonsterScripts showOfMoves = {
    {"Scripts/Monster/dongzuoshow_TieDan",
     {.skills = moves, .anger = Unshaken, .death = ofBoss, .intro = Intro::Shared}},
};

}  // namespace
