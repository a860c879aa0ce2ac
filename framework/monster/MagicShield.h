// What the client asks of casters that raise a magic shield.
#pragma once
#include <string_view>

namespace magicShield {

constexpr float fleeRange = 300;  // the caster keeps that far away meanwhile
constexpr float seconds = 8;
constexpr float withstands = 2000;  // damage
constexpr std::string_view particle = "Particles\\TX_NPC_FaLiHuDun_ST_001.xml";

}  // namespace magicShield
