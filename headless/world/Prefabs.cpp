/*
 * Answers look-ups about prefabs from constant tables: a prefab's path leads to the script of its
 * root, a component's name leads to a prefab's path, and one formation has parts besides its root.
 * The returned views and spans point at static data, so callers may keep them. A name that is in
 * no table gives an empty result, not an error.
 */
#include "headless/world/Prefabs.h"

#include <utility>

namespace {

using Pair = std::pair<std::string_view, std::string_view>;

constexpr std::string_view bladeFormation = "Prefabs/Monster/TianGangZhen.vprefab";

constexpr Pair scripts[] = {
    {"Prefabs/Effect/FadeInOutEffect.vprefab", "Scripts/Util/FadeOutEffect"},
    {bladeFormation, "Scripts/Monster/TianGangZhen/Dumy_TianGangZhen_Root"},
    {"Prefabs/NPC/KuLou.vprefab", "Scripts/Scenes/102_FB_WuMingGuSen/Door_SpawnTrigger"},
    {"Prefabs/Profession/Dumy_SRQWeaponSkill_HuTiFaQiu.vprefab",
     "Scripts/WeaponSkill/Dumy_SuRuoQin_HuTiFaQiu"},
    {"Prefabs/Profession/Dumy_SRQ_DianGun.vprefab", "Scripts/Player/Dumy_SRQ_DianGun"},
    {"Prefabs/Profession/Dumy_SRQ_FaZhang.vprefab", "Scripts/Player/Dumy_SRQ_FaZhang"},
    {"Prefabs/Profession/Dumy_SRQ_PaoHuoZhiYuan.vprefab", "Scripts/Player/Dumy_SRQ_PaoHuoZhiYuan"},
    {"Prefabs/Profession/Dumy_SRQ_PaoTai.vprefab", "Scripts/Player/Dumy_SRQ_PaoTai"},
    {"Prefabs/Profession/Dumy_SRQ_ReQingGuanZhao.vprefab", "Scripts/Player/Dumy_SRQ_ReQingGuanZhao"},
    {"Prefabs/Profession/Dumy_SRQ_XingSuo.vprefab", "Scripts/Player/Dumy_SRQ_XingSuo"},
    {"Prefabs/Profession/Dumy_XuanYuanHuang_KuangBaoZhiYi.vprefab",
     "Scripts/WeaponSkill/Dumy_XuanYuanHuang_KuangBaoZhiYi"},
    {"Prefabs/Profession/SRQ_ADDTP.vprefab", "Scripts/Player/Dumy_DiTuPao"},
};

constexpr Pair carried[] = {
    {"SRQ_DianGun", "Prefabs/Profession/Dumy_SRQ_DianGun.vprefab"},
    {"SRQ_PaoHuoZhiYuan", "Prefabs/Profession/Dumy_SRQ_PaoHuoZhiYuan.vprefab"},
    {"SRQ_PaoTai", "Prefabs/Profession/Dumy_SRQ_PaoTai.vprefab"},
    {"TianGangZhen", bladeFormation},
};

constexpr std::string_view blade = "Scripts/Monster/TianGangZhen/Dumy_TianGangZhen_Dao";
// The same script three times, each 150 ahead per second; the sideways 0, 100 and -100 make a fan
// of them. After two seconds they are 300 ahead and 200 apart.
constexpr PrefabPart blades[] = {{blade, {150, 0, 0}}, {blade, {150, 100, 0}}, {blade, {150, -100, 0}}};

// The first row with exactly this key wins, case included. Rows is deduced from the array, so a
// table can grow without a count to keep in step.
template <size_t Rows>
std::string_view Find(const Pair (&table)[Rows], std::string_view name) {
  for (const auto& [key, value] : table) {
    if (key == name) return value;
  }
  return {};
}

}  // namespace

std::string_view ScriptOfPrefab(std::string_view prefab) { return Find(scripts, prefab); }
std::string_view PrefabCarriedAs(std::string_view component) { return Find(carried, component); }

std::span<const PrefabPart> PartsOfPrefab(std::string_view prefab) {
  if (prefab != bladeFormation) return {};
  return blades;
}
