/*
 * Throws bombs along a path and checks how far they fly, when they explode and whom they hit.
 * Place gives the thing a model and a sound and then attaches the script; from there a test calls
 * Throw and lets the world run. The path is looked up when the script is attached, so a Slope must
 * be in the world before Place. The mushroom is a monster that explodes with whatever children it
 * has, without a throw.
 */
#include "scripts/Player/Bombs.h"

#include "client/Sounds.h"
#include "tests/Fixture.h"

namespace {

// 200 long, from a height of 100 to the ground.
struct Slope : Thing, virtual ScenePath {
  // SceneEntity is a virtual base, so the most derived class has to construct it itself. The odd
  // position shows that flights start from the thrower and not from where the path stands.
  Slope(World& world, std::string key) : SceneEntity(world.client), Thing(world, std::move(key), {9, 9, 9}) {}
  Vector3 GetFirstNode() const override { return GetPoint(0); }
  Vector3 GetLastNode() const override { return GetPoint(1); }
  Vector3 GetPoint(float fraction) const override {
    // The vectors are multiplied part by part: half way gives 100 along x and 50 of height.
    return position + Vector3(200, 0, 100) * Vector3(fraction, 0, 1 - fraction);
  }
};

// Records its start alone, so each "Start" in the journal is one explosion that was heard.
struct Bang : Thing, SoundCue {
  explicit Bang(World& world) : SceneEntity(world.client), Thing(world, "bang", {}) {}
  void Start() override { world.journal.Record("bang", "Start"); }
  void Stop() override {}
  void Unpause() override {}
};

struct BombsTest : Fixture {
  // Needs the script to be a kind of Bomb, since the result of the search is dereferenced
  // unchecked.
  Bomb& Place(const std::string& script) {
    thing.AddChild(std::make_unique<Thing>(world, "model", Vector3(0)));
    thing.AddChild(std::make_unique<Bang>(world));
    thing.Attach("Scripts/Player/" + script);
    return *thing.GetScript<Bomb>();
  }
  // How far it has flown in half of its flight.
  float HalfWay(Bomb& bomb, const BombThrow& attack, std::optional<float> distance) {
    // The flight takes 2 seconds, so after one second the bomb is in the middle and has covered
    // half its distance.
    bomb.Throw(attack, thrower, 7, 3, distance, 2);
    world.Run(1);
    return thing.position.x - thrower.position.x;
  }

  Hero& thrower = Player({1000, 0, 0});
  Thing& thing = world.Add("bomb");
  const BombThrow attack = {.hit = At(0).Circle(50).KnockBack(0.5f, 100, KnockBack_Flying),
                            .m_fBombHeight = 150};
};

TEST_F(BombsTest, FliesAsFarAsItsKindCan) {
  world.Put<Slope>("FenTianLeiBombThrowPath");
  world.Put<Slope>("QiXiBombThrowPath");
  Bomb& far = Place("Dumy_FenTianLei_Bomb");
  EXPECT_FLOAT_EQ(HalfWay(far, attack, {}), 100);
  // 135 at half way means a flight of 270: this kind does not come down any nearer, even for 40.
  // Without a distance it flies the 200 of its path.
  EXPECT_FLOAT_EQ(HalfWay(far, attack, 40), 135);
  EXPECT_FLOAT_EQ(thing.position.z, 75);
  thing.scripts.clear();
  Bomb& any = Place("Dumy_QiXi_Bomb");
  // This kind keeps between 30 and 300: 10 becomes 30 and is at 15 half way, 150 stays as it is
  // and is at 75, and 1000 becomes 300 and is at 150.
  EXPECT_FLOAT_EQ(HalfWay(any, attack, 10), 15);
  EXPECT_FLOAT_EQ(HalfWay(any, attack, 150), 75);
  EXPECT_FLOAT_EQ(HalfWay(any, attack, 1000), 150);
  // The offset is added to the landing point, so half way is (150 + 20) / 2 = 85.
  EXPECT_FLOAT_EQ(HalfWay(any, {.m_fBombHeight = 1, .offset = {20, 0, 0}}, 150),
                  85);  // it comes down there too
}

TEST_F(BombsTest, ExplodesOnceAThrowAndHitsForItsThrower) {
  world.Put<Slope>("QiXiBombThrowPath");
  Bomb& bomb = Place("Dumy_QiXi_Bomb");
  EXPECT_EQ(journal.All("Particles/TX_SuRuoQin_BaoZha_001.xml"),
            (Lines{"Pause()", "SetVisible(false)", "KeepAfterFinish()"}));
  Mob& enemy = Monster("Scripts/Monster/JY_LFQS_000", {1000, 200, 0});
  enemy.traces.unharmable = enemy.traces.unbreakable = true;
  // Facing along y, a throw of 200 from (1000, 0) comes down right on the enemy at (1000, 200).
  thrower.direction = {0, 1, 0};
  // The second round shows that a bomb can be thrown again after it has exploded, and that each
  // throw adds exactly one explosion.
  for (size_t throws = 1; throws <= 2; ++throws) {
    bomb.Throw(attack, thrower, 7, 3, 200, 0.5f);
    world.Run(0.4f);
    EXPECT_EQ(Calls("Start").size(), throws - 1);
    EXPECT_EQ(Calls("SetVisible").back(), "true");  // it flies
    world.Run(1);
    EXPECT_EQ(Calls("Start").size(), throws);
    EXPECT_EQ(Calls("SetVisible").back(), "true");  // the explosion's
    EXPECT_EQ(Calls("Restart").size(), throws);
  }
  // The 3 given to Throw arrives as a 2 in the hit, while the 7 is passed on as it is.
  const std::string hit = "7, 2, " + enemy.GetKey() + ", 0";
  EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex"), (Lines{hit, hit}));
  thing.Remove();
  // The effect is told to stay after it finishes, so it must go with its bomb; two frames are
  // enough for that.
  world.Frame();
  world.Frame();
  EXPECT_EQ(world.GetEffect("Particles/TX_SuRuoQin_BaoZha_001.xml"), nullptr);
}

TEST_F(BombsTest, AMushroomBlowsUpWithWhateverItsPartsAre) {
  Mob& mushroom = Monster("Scripts/Monster/ObstacleMonster/TriggerBomb", {1000, 100, 0});
  mushroom.AddChild(std::make_unique<Thing>(world, "model", Vector3(0)));
  mushroom.AddChild(std::make_unique<Bang>(world));
  mushroom.AddChild(std::make_unique<Effect>(world, "sparks", Vector3(0)));
  mushroom.Call([](Script& script) { script.OnAfterSceneLoaded(); });
  // The sparks start within the first second and the sound only in the next, so the two checks
  // stand on either side of the delay.
  world.Run(1);
  EXPECT_EQ(journal.All("sparks"), Lines{"Restart()"});
  EXPECT_EQ(journal.All("bang"), Lines());
  world.Run(1);
  EXPECT_EQ(journal.All("bang"), Lines{"Start()"});
}

TEST_F(BombsTest, StaysWhereItIsWithoutAPath) {
  Bomb& bomb = Place("Dumy_QiXi_Bomb");
  EXPECT_EQ(Calls("Error"), Lines{"Can't load the 'Dumy_QiXi_Bomb_Path.vprefab'!"});
  // With no path the throw must do nothing, neither fail nor explode on the spot.
  bomb.Throw(attack, thrower, 7, 3, 200, 0.5f);
  world.Run(1);
  EXPECT_TRUE(Calls("Start").empty());
}

}  // namespace
