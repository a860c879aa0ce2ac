/*
 * Plays made-up scenes of a few small scripts and checks how they end and which passages are
 * reached. OneScene hands out the scripts, and the Surroundings given with each list what belongs
 * to it and the passages it may report. A passage is known by its address alone: a script passes
 * it to client.log.Reached, and LeftOut names those listed but not reached. The tests add their
 * scripts before they build a world or call LeftOut.
 */
#include "client/Surroundings.h"
#include "headless/play/Dungeon.h"
#include "tests/Fixture.h"

namespace {

constexpr const char* TieDan = "Scripts/Player/PlayerTieDan_BroadSword";

// The scripts of a scene that a test makes up, beside those of the game.
class OneScene : public ScriptLibrary {
 public:
  // An added script wins over one of the game with the same path. The pointer leads into entries,
  // so a later Add may leave it dangling.
  const ScriptEntry* Find(std::string_view path) const override {
    for (const ScriptEntry& entry : entries) {
      if (entry.path == path) return &entry;
    }
    return AllScripts().Find(path);
  }
  // Lists the added scripts alone, though Find also gives those of the game.
  std::vector<std::string> Paths() const override {
    std::vector<std::string> paths;
    for (const ScriptEntry& entry : entries) paths.push_back(entry.path);
    return paths;
  }
  template <class ScriptClass>
  void Add(std::string_view name, Surroundings surroundings) {
    const auto attach = [](SceneEntity& self) {
      std::vector<std::unique_ptr<Script>> scripts;
      scripts.push_back(std::make_unique<ScriptClass>(self));
      return scripts;
    };
    // The surroundings are captured by copy, because the entry outlives this call.
    entries.push_back({fmt::format("Scripts/Scenes/000/{}", name), attach, [=] { return surroundings; }});
  }
  std::vector<ScriptEntry> entries;
};

// A lift with two legs, each ready once a wave is dead, in a scene that a trigger link tells of each wave.
struct Shaft : Script {
  using Script::Script;
  // One leg raises the platform 100 times by 5, which is 500, so two legs make the 1000 that the
  // test expects. ridden grows only after the last frame.
  Routine Ride() {
    for (int frame = 0; frame < 100; ++frame) {
      co_await NextFrame();
      self.SetPosition(self.GetPosition() + Vector3(0, 0, 5));
    }
    client.log.Reached(&legs[ridden++]);
  }
  void OnTrigger(SceneEntity&, std::string_view target) override {
    client.log.Reached(&links[target == "second" ? 1 : 0]);
  }
  static constexpr int legs[2] = {};
  static constexpr int links[2] = {};
  int ready = 0;
  int ridden = 0;
};
struct Boarding : Script {
  using Script::Script;
  void OnCharacterEnter(Character&) override {
    Shaft& shaft = *client.scene.GetEntity("platform")->GetScript<Shaft>();
    // ready counts the waves that are dead and ridden the legs that are done: after the first wave
    // 0 < 1 starts a ride, and after that ride 1 < 1 holds him back until the second wave.
    if (shaft.ridden < shaft.ready) client.scene.GetEntity("platform")->Run(shaft.Ride());
  }
};
struct MakesReady : Script {
  using Script::Script;
  void OnAllBodyDead() override { ++client.scene.GetEntity("platform")->GetScript<Shaft>()->ready; }
};

TEST(Dungeon, TheHeroBoardsALiftWheneverItIsReadyAndWavesFireTheirLinks) {
  OneScene scene;
  scene.Add<Shaft>("elevator", {.clears = 2,
                                .platforms = {"platform"},
                                .fired = {"first", "second"},
                                .passages = {{&Shaft::legs[0], "leg 1"},
                                             {&Shaft::legs[1], "leg 2"},
                                             {&Shaft::links[0], "first wave"},
                                             {&Shaft::links[1], "second wave"}}});
  scene.Add<Boarding>("trigger_begin", {.entered = true, .boards = {"platform"}});
  scene.Add<MakesReady>("Door_Trigger", {.entered = true, .volumes = {"MonsterTrigger1", "MonsterTrigger2"}});
  World world(scene);
  EXPECT_EQ(PlayDungeon(world, "000", TieDan), Outcome::Won);
  const auto never = [](const Turn&) { ADD_FAILURE() << "one play is enough"; };
  // With every listed passage reached, LeftOut must return nothing and ask for no further play.
  EXPECT_EQ(LeftOut(scene, "000", world.reached, never), Lines());
  EXPECT_EQ(world.Find("platform", false)->position.z, 1000);
}

TEST(Dungeon, WhatNoPlayReachesIsNamed) {
  OneScene scene;
  // Any address can stand for a passage. Nothing reports this one, so it is still left out after
  // both plays.
  scene.Add<Script>("lamp", {.passages = {{&scene, "shines"}}});
  Passages reached;
  int plays = 0;
  EXPECT_EQ(LeftOut(scene, "000", reached, [&](const Turn&) { ++plays; }), Lines{"lamp: shines"});
  EXPECT_EQ(plays, 2);
}

}  // namespace
