// Dungeon 189, ChiYanShan 09, where stones fall as the player passes.
#include <fmt/format.h>

#include "client/Client.h"
#include "client/Surroundings.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

namespace {

// Both Describe() functions count from 1 to this number, so stones and entry volumes are listed in
// matching pairs.
constexpr int stones = 5;  // "ShiTouZhuiLuo1" falls for whoever enters "Entity1"

// Gives the stone its AnimationPlayer once the scene is loaded; the stone does not start its own
// fall, StoneTrigger does.
class Stone : public Script {
 public:
  using Script::Script;
  static void Describe(Surroundings& surroundings) {
    for (int number = 1; number <= stones; ++number)
      surroundings.platforms.push_back(fmt::format("ShiTouZhuiLuo{}", number));
  }
  void OnAfterSceneLoaded() override { self.AddComponent<AnimationPlayer>("Animation"); }
};

class StoneTrigger : public Script {
 public:
  using Script::Script;
  // Its address is what counts, not its value: Describe() lists it as a passage, and
  // OnObjectEnter() reports the same address to the log.
  static constexpr char falls = 0;
  static void Describe(Surroundings& surroundings) {
    surroundings.entered = true;
    surroundings.passages = {{&falls, "stone falls"}};
    for (int number = 1; number <= stones; ++number)
      surroundings.volumes.push_back(fmt::format("Entity{}", number));
  }

  // Finds the stone by the number in its own key: Entity3 leaves "3", which gives ShiTouZhuiLuo3.
  // With Loop true the stone may fall at each entry; with Loop false, a TriggerTime of 0 or less
  // stops it.
  void OnObjectEnter(SceneEntity&) override {
    constexpr std::string_view place = "Entity";
    const std::string& key = self.GetKey();
    // This also protects the substr() below, which would throw on a key shorter than the prefix.
    if (!key.starts_with(place)) return;
    SceneEntity* stone = client.scene.GetEntity("ShiTouZhuiLuo" + key.substr(place.size()));
    // The level may let it fall no more.
    if (!stone || (!stone->GetExposed("Loop", true) && stone->GetExposed("TriggerTime", 1.f) <= 0)) return;
    auto* animation = stone->GetComponent<AnimationPlayer>("Animation");
    // The player is added by Stone, so a stone without that script is left alone.
    if (!animation) return;
    animation->Play("PoSui", false);
    // Comes after the checks, so an entry that moves no stone is not logged.
    client.log.Reached(&falls);
  }
};

// The stones need both Anima, which has the trigger script, and SimpleAnimation, which has the
// script that adds the player.
const SceneScripts scene = {"189_FB_ChiYanShan_09",
                            {
                                {"TitleWord_189", TitleCard{70481, 70506, 70456}},
                                {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger4", "Door_4"}},
                                                        .opens = {{"MonsterTrigger1", "Door_1"}}}},
                                {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger2", "Door_2"}},
                                                        .rise = 1000,
                                                        .fall = -1000,
                                                        .counted = {"Door_3", 2}}},
                                {"Anima", Alone<StoneTrigger>{}},
                                {"SimpleAnimation", Alone<Stone>{}},
                            }};

}  // namespace
