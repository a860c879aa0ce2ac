// However a scene goes, the player gets back what its scripts take from him, and can finish it: also when he
// leaves in the middle, when the scene lacks something, and when he enters a volume again.
//
// A run takes a few such plays of each scene. With EDGES=all in the environment it takes every one.
#include <algorithm>
#include <cstdlib>

#include "headless/characters/Actor.h"
#include "headless/play/City.h"
#include "headless/play/Dungeon.h"
#include "headless/play/Seating.h"
#include "headless/world/Taken.h"
#include "tests/Fixture.h"

namespace {

// What is unusual in a play.
struct Edge {
  enum Kind { None, Leaves, Lacks, Returns } kind = None;
  std::string what = "";  // he leaves without, the scene lacks, or he enters again
  double at = 0;          // when he leaves

  std::string Text() const {
    switch (kind) {
      case None:
        return "as usual";
      case Leaves:
        return fmt::format("left after {:.2f} s without {}", at, what);
      case Lacks:
        return fmt::format("without {}", what);
      case Returns:
        return fmt::format("with {} entered again", what);
    }
    return "";
  }
};

// Sits on a volume: the player steps out of it and in again, at once, after its fight, and much later.
class Returning : public Script {
 public:
  explicit Returning(Volume& self) : Script(self), m_volume(self) {}
  void OnObjectEnter(SceneEntity&) override {
    if (std::exchange(m_entered, true)) return;
    for (float wait : {1, 30}) self.Run(StepOutAndIn(m_volume, wait));
  }
  void OnAllBodyDead() override {
    if (m_entered) self.Run(StepOutAndIn(m_volume, 1));
  }

 private:
  static Routine StepOutAndIn(Volume& volume, float wait) {
    co_await WaitForSecond(wait);
    Hero& hero = *volume.world.hero;
    volume.Call([&](Script& script) { script.OnObjectLeave(hero); });
    volume.Enter(hero);
  }

  Volume& m_volume;
  bool m_entered = false;
};

class Trial : public World {
 public:
  explicit Trial(const Edge& edge) : World(AllScripts()), m_edge(edge) { journal.on = false; }

  // Answers what is wrong, as "; is stuck". The waves are those that come in the usual play.
  std::string Play(const std::string& folder, const std::string& player, const Turn& turn,
                   const std::set<std::string>& usualWaves) {
    std::string faults;
    const auto fault = [&](std::string_view what) { faults.append("; ").append(what); };
    const bool city = IsCity(folder);
    try {
      const Outcome outcome = PlayScene(*this, folder, player, turn);
      if (outcome == Outcome::Lost) fault("is lost");
      // In a city that lacks something a task may lead nowhere.
      if (outcome == Outcome::Stuck && !(city && m_edge.kind == Edge::Lacks)) fault("is stuck");
      const bool over = city ? outcome == Outcome::Won : game.fight.ended;  // the rest is up to the client
      if (const std::string taken = TakenFromPlayer(*this); !over && !taken.empty())
        fault("never gives back " + taken);
    } catch (const Left&) {
    }
    for (const auto& thing : things) {
      const auto* volume = dynamic_cast<const Volume*>(thing.get());
      if (volume && volume->spawned) waves.insert(volume->GetKey());
    }
    // Without a gate or a trigger, what hangs on it may stay away. An actor only tells of the waves.
    if (faults.empty() && (m_lacksActor || m_edge.kind == Edge::Returns)) {
      for (const std::string& wave : usualWaves) {
        if (!waves.contains(wave)) fault("never brings " + wave);
      }
    }
    if (m_edge.kind == Edge::None || m_edge.kind == Edge::Leaves) {
      Unload();
      if (const std::string left = LeftByScene(*this); !left.empty()) fault("keeps " + left);
    }
    if (!m_error.empty()) fault(m_error);
    return faults;
  }

  void Load() override {
    if (m_edge.kind == Edge::Lacks) TakeAway(m_edge.what);
    for (const auto& thing : things) {
      auto* volume = dynamic_cast<Volume*>(thing.get());
      if (!volume) continue;
      edges.push_back({Edge::Returns, volume->GetKey()});
      if (m_edge.kind == Edge::Returns && volume->GetKey() == m_edge.what)
        volume->scripts.push_back(std::make_unique<Returning>(*volume));
    }
    World::Load();
  }

  void Frame() override {
    World::Frame();
    if (hero) hero->Recover(1000);  // his fights are not the matter here
    const Playing& playing = game.playing;
    const bool canMove = game.GetGameFightModule() && playing.input && !game.dialogues.Open();
    if (canMove && !(playing.view && playing.uisShown && playing.inputMap))
      m_error = "lets him move without " + TakenFromPlayer(*this);
    if (m_edge.kind == Edge::Leaves && clock.now >= m_edge.at) throw Left();
    if (m_edge.kind != Edge::None) return;
    const std::string taken = TakenFromPlayer(*this);
    if (taken != m_taken && !taken.empty()) edges.push_back({Edge::Leaves, taken, clock.now});
    m_taken = taken;
  }

  SceneEntity* GetEntity(std::string_view key) override { return Note(key, World::GetEntity(key)); }
  ParticleEffect* GetEffect(std::string_view key) override { return Note(key, World::GetEffect(key)); }
  void Error(std::string_view line) override { m_error = line; }

  std::vector<Edge> edges;  // that other plays of the scene may have
  std::set<std::string> waves;

 private:
  struct Left {};  // ends the play at once

  template <class Kind>
  Kind* Note(std::string_view key, Kind* found) {
    const bool leadsOn = key.ends_with(" exit");  // of a portal: without it there is no way
    if (found && !leadsOn && m_asked.emplace(key).second) edges.push_back({Edge::Lacks, std::string(key)});
    return found;
  }

  void TakeAway(const std::string& key) {
    for (const bool effect : {false, true}) removed.emplace(key, effect);  // nobody provides it any more
    for (auto& thing : things) {
      if (thing->GetKey() != key) continue;
      m_lacksActor = dynamic_cast<Actor*>(thing.get()) != nullptr;
      thing->removed = true;
      thing->firesTargets = false;
      thing->scripts.clear();
      m_away.push_back(std::move(thing));  // the player's way still leads there
    }
    std::erase(things, nullptr);
  }

  const Edge m_edge;
  bool m_lacksActor = false;
  std::string m_taken;
  std::string m_error;
  std::set<std::string> m_asked;
  std::vector<std::unique_ptr<Thing>> m_away;
};

// One of each kind.
std::vector<Edge> Sample(const std::vector<Edge>& edges, unsigned seed) {
  Dice dice(seed);
  std::map<Edge::Kind, std::vector<Edge>> kinds;
  for (const Edge& edge : edges) kinds[edge.kind].push_back(edge);
  std::vector<Edge> sample;
  for (const auto& [kind, all] : kinds)
    sample.push_back(all[dice.Whole(0, static_cast<int>(all.size()) - 1)]);
  return sample;
}

// Each shard plays some of the scenes.
class Edges : public testing::TestWithParam<int> {
 public:
  static constexpr int Shards = 16;
};

TEST_P(Edges, ThePlayerGetsEverythingBackAndCanGoOn) {
  const bool all = std::getenv("EDGES") != nullptr;
  const std::vector<std::string> folders = SceneFolders(AllScripts());
  for (size_t i = GetParam(); i < folders.size(); i += Shards) {
    const auto profession = static_cast<Vornesk::Profession>(i / Shards % 4);
    const std::string player = ScriptOf(profession, Vornesk::Department_First);
    Passages reached;
    const auto playAll = [&](const Turn& turn) {
      const auto play = [&](Trial& trial, const Edge& edge, const std::set<std::string>& usualWaves) {
        const std::string faults = trial.Play(folders[i], player, turn, usualWaves);
        const std::string first = turn.favourite.substr(turn.favourite.rfind('/') + 1);
        if (faults.empty()) return;
        ADD_FAILURE() << folders[i] << (first.empty() ? "" : " for " + first)
                      << (turn.skipsDialogues ? " skipping " : " ") << edge.Text() << faults;
      };
      Trial usual({});
      play(usual, {}, {});
      reached.merge(usual.reached);
      for (const Edge& edge : all ? usual.edges : Sample(usual.edges, static_cast<unsigned>(i))) {
        Trial trial(edge);
        play(trial, edge, usual.waves);
      }
    };
    playAll({});
    if (all) LeftOut(AllScripts(), folders[i], reached, playAll);
  }
}

INSTANTIATE_TEST_SUITE_P(Shard, Edges, testing::Range(0, Edges::Shards));

}  // namespace
