// Dungeon 102, WuMingGuSen: two of its gates open when skeletons die.
#include <fmt/format.h>

#include "client/Client.h"
#include "client/Sounds.h"
#include "client/Surroundings.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

namespace {

// Sits on the volumes that set a skeleton free each, and on the skeletons. The first four deaths open one
// gate, the next four the other.
class SkeletonTrigger : public Script {
 public:
  using Script::Script;
  static void Describe(Surroundings& surroundings) {
    surroundings.entered = true;
    // The names run from SkeletonTrigger1 to SkeletonTrigger8: with one skeleton from each volume,
    // that is just enough for two gates at four deaths each.
    for (int i = 1; i <= 8; ++i) surroundings.volumes.push_back(fmt::format("SkeletonTrigger{}", i));
  }

  void OnObjectEnter(SceneEntity&) override {
    // Clears the flag and tests its old value in one go, so a volume yields one skeleton however
    // often it is entered. It appears at the volume's own position, not at that of whoever came
    // in.
    if (std::exchange(isWorking, false))
      client.scene.InstantiatePrefab(self.GetPosition(), "Prefabs/NPC/KuLou.vprefab");
  }
  // Each skeleton has a script of its own, so the count can't live here; it is kept on the gates.
  // Deaths 1 to 4 bring Door_1 from 0 to 4, and the fourth moves it. Death 5 finds Door_1 full and
  // counts on Door_2, which moves at death 8. A ninth would change nothing. Both gates must be
  // found, or the death isn't counted at all.
  void OnDie() override {
    SceneEntity* first = client.scene.GetEntity("Door_1");
    SceneEntity* second = client.scene.GetEntity("Door_2");
    if (!first || !second) return;
    SceneEntity& gate = first->shared.Counter < 4 ? *first : *second;
    // The first test stops the count at 4, so the comparison after the increment is true once per
    // gate and Raise is not repeated.
    if (gate.shared.Counter < 4 && ++gate.shared.Counter == 4) Raise(gate, -1000);
  }

 private:
  bool isWorking = true;
};

void StartBossMusic(SceneEntity& self) {
  SoundCue* music = self.client.sounds.GetEvent("Tonvel -Music_BOSS_01");
  // If the cue isn't found, the entity is left in place; it is removed only once the music has
  // been started.
  if (!music) return;
  music->Start();
  self.Remove();  // it plays once
}

// Ties names of entities to the scripts that run on them. The names are plain strings, so the
// compiler won't notice one that no longer fits the scene. Door_2 is named under MonsterTrigger1
// and under MonsterTrigger2, and OnDie above may move it too. The boss music waits 6 seconds after
// the entry.
const SceneScripts scene = {
    "102_FB_WuMingGuSen",
    {
        {"TitleWord_102", TitleCard{70028, 70061, 70081}},
        {"Subititle_Trigger_102_1", Subtitles{{4.45f, 0.2f, 40129, 71444}, {4.45f, 0, 40129, 71445}}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger4", "Door_3"},
                                         {"MonsterTrigger5", "Door_5"}},
                               .rise = 400,
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger4", "Door_4"}},
                               .fall = -600,
                               .showGateEffect = true,
                               .entered = {{"MonsterTrigger1", Objective(70293).After(1)},
                                           {"MonsterTrigger5", Objective(70292).After(8)}},
                               .cleared = {{"MonsterTrigger1", Objective(70294)}}}},
        {"Door_Open_trigger", Gates{.opens = {{"MonsterTrigger2", "Door_2"}, {"MonsterTrigger4", "Door_4"}},
                                    .fall = -600,
                                    .cleared = {{"MonsterTrigger2", Objective(70294)}}}},
        {"Subititle_Trigger_102_2", Subtitles{{6.05f, 0.2f, 40129, 71446}, {6.05f, 0, 40153, 71447}}},
        {"MusicTrigger2", OnEntry({Wait(6), StartBossMusic})},
        {"Door_SpawnTrigger", Alone<SkeletonTrigger>{}},
        {"Door_1", Alone<Script>{}},  // on the two gates, whose counts start at 0 without it
    }};

}  // namespace
