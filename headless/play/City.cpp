/*
 * Plays the story of a city task by task. ComeBack lays the city out afresh and brings the player
 * in, a command to the scripts takes up the task, and GoOn runs frames until the player has left
 * or is free again. m_inside tells which of the two it was and m_lastScene where the player has
 * been, from which the next visit starts. A step that ends otherwise than expected makes the whole
 * play stuck.
 */
#include "headless/play/City.h"

#include <algorithm>
#include <deque>

#include "client/GlobalScript.h"
#include "client/ScenePath.h"
#include "client/Surroundings.h"
#include "framework/Movies.h"
#include "headless/characters/Actor.h"
#include "headless/characters/Hero.h"
#include "headless/play/Seating.h"
#include "headless/world/World.h"

namespace {

// Both cities have the scripts of these stories. Where the level's name for an entity isn't the script's:
constexpr std::string_view storyFolder = "1_PT_DanRenZhuCheng";
struct Seated {
  std::string_view script;
  std::string_view key;
};
// A script may have several seats: Story1_Move gets three actors, one for each key. A script that
// isn't in the table sits under its own name.
constexpr Seated seats[] = {
    {"Story1_Move", "Story1_TieDan_1"},      {"Story1_Move", "Story1_XuanYuanHuang_1"},
    {"Story1_Move", "Story1_SuRuoQin_1"},    {"Story_Trigger", "StoryTrigger"},
    {"StoryTrigger", "MXStoryTrigger"},      {"Story_Camera02", "Story02_Camera"},
    {"Story_Camera02_1", "Story02_Camera1"}, {"Story_Camera03", "Story03_Camera"},
    {"Story_Camera03_1", "Story03_Camera1"}, {"Story_Camera04", "Story04_Camera"},
    {"Story_Camera05", "Story05_Camera"},    {"Story_SuRuoQin05", "Story05_SuRuoQin"},
    {"Story_SuRuoQin06", "Story06_Camera"},
};

// The city's tasks in their order. The first one leads to a story and not out of the city.
constexpr std::string_view tasks[] = {"RunToPuTiZi",   "RunToSecond",    "RunToThird",     "RunToFourth",
                                      "RunToNinth",    "RunToEleth",     "RunToThirtyOne", "RunToThirtyNine",
                                      "RunToFortyOne", "RunToFortyFour", "RunToFifty",     "RunToFiftyOne"};

class Road : public Thing, public virtual ScenePath {
 public:
  explicit Road(World& world) : SceneEntity(world.client), Thing(world, "StoryMovePath", Vector3(0)) {}
  Vector3 GetFirstNode() const override { return GetPoint(0); }
  Vector3 GetLastNode() const override { return GetPoint(1); }
  // The road is a straight line of 1000 along x, with fraction from 0 to 1: 0.5 gives 500, 0, 0.
  Vector3 GetPoint(float fraction) const override { return {1000 * fraction, 0, 0}; }
};

class CityLife {
 public:
  // The folder and the script's path are kept as references, so the caller's strings must live as
  // long as this object.
  CityLife(World& world, const std::string& folder, const std::string& playerScript, const Turn& turn)
      : m_world(world), m_folder(folder), m_playerScript(playerScript) {
    m_world.game.dialogues.skips = turn.skipsDialogues;
    m_world.movies.told = true;
    m_guides = folder == storyFolder ? std::deque{10001, 50002, 50060} : std::deque{100};
  }

  Outcome Play() {
    for (std::string_view task : tasks) {
      // The first task leaves the player in the city, so the second one starts in the same visit.
      // The later ones each need a new one.
      if (!m_inside && !ComeBack()) return Outcome::Stuck;
      m_world.journal.Tell("player", "takes up the task {}", task);
      Send(SafeMain, "Task_Exec_Fun", {std::string(task)});
      // The first task must end inside and the others outside; anything else is stuck.
      if (!GoOn() || m_inside != (task == tasks[0])) return Outcome::Stuck;
    }
    // This one belongs to no task: the level begins it.
    if (!ComeBack()) return Outcome::Stuck;
    dynamic_cast<Actor&>(*m_world.Find("Story_Camera01", false)).OnGraphEvent("ShowTime");
    return GoOn() && !m_inside ? Outcome::Won : Outcome::Stuck;
  }

 private:
  bool ComeBack() {
    // The old level and both movies must go first, so that SafeMain is loaded anew below and a
    // leftover title isn't counted by EndTitle.
    m_world.Unload();
    for (std::string_view movie : {SafeMain, Playing::Title})
      m_world.movies.Unload(m_world.movies.Find(movie));
    // The folder's name goes in twice, as the scene's file is called like its folder.
    OpenScene(m_world, fmt::format(R"(Scenes\{0}\{0}.scene)", m_folder));
    m_world.game.playing.ReplaceCameraAndUIToPlayer();
    m_world.journal.Tell("player", "comes from {}", m_lastScene);
    m_inside = true;
    LayOut();
    Hero& hero = m_world.AddPlayer(m_playerScript, {300, 0, 0});
    hero.Attach("Scripts/Util/LocalPlayerAutoPathCallBack");
    m_world.Load();
    m_world.Global("Scripts/GameScript").UpdateLocalPlayerPosAndDir(hero, 1, m_lastScene);

    // The guide must be due before SafeMain is loaded and the scripts hear of it. 0 stands for
    // none, once the visits have used up the queue.
    m_world.game.dueGuide = m_guides.empty() ? 0 : m_guides.front();
    if (!m_guides.empty()) m_guides.pop_front();
    m_world.movies.Load(SafeMain, 0, 0);
    m_world.CallAll([](Script& script) { script.LoadUISafeMainFinsh(); });
    // The visit counts as good if, besides, the due guide has been taken back to 0 in the
    // meantime.
    return GoOn() && m_world.game.dueGuide == 0;
  }

  void LayOut() {
    // Makes what is asked for by key on the spot, as an effect or an actor. The cast gives both
    // branches the same type.
    m_world.provide = [this](std::string_view key, bool effect) -> Thing& {
      return effect ? static_cast<Thing&>(m_world.AddEffect(std::string(key)))
                    : m_world.Put<Actor>(std::string(key));
    };
    m_world.Put<Road>();
    m_world.Add("100", {2000, 0, 0});
    m_world.Add("StoryPath", {1000, 0, 0});
    const std::string ownScript = fmt::format("Scripts/Scenes/{}", m_folder);
    // Not every city needs a script of its own, so a missing one is passed over.
    if (m_world.library.Find(ownScript)) m_world.ScriptOfScene(ownScript);
    // The main layer comes from the city's own folder, the stories from storyFolder. The loop
    // below leaves out the main layer there, or the story city would get its own twice.
    for (const SceneScript& script : ScriptsOf(m_world.library, m_folder)) {
      if (script.Name().ends_with("_MainLayer")) m_world.Add("main layer").Attach(script.path);
    }
    for (const SceneScript& script : ScriptsOf(m_world.library, storyFolder)) {
      if (script.Name().ends_with("_MainLayer")) continue;
      std::vector<std::string> keys;
      for (const Seated& seat : seats) {
        if (seat.script == script.Name()) keys.emplace_back(seat.key);
      }
      if (keys.empty()) keys.push_back(script.Name());
      for (const std::string& key : keys) {
        Actor& actor = m_world.Put<Actor>(key);
        actor.exposed = {{"AniName", "Idle"}};
        actor.Attach(script.path);
        // Each cut scene that the script needs becomes one action of the actor, made of the
        // scene's marks.
        for (const Surroundings::CutScene& scene : script.needs.cutScenes)
          actor.actions.emplace_back(scene.marks.begin(), scene.marks.end());
      }
    }
  }

  // Until the player has left, or may walk about again. False when neither comes.
  bool GoOn() {
    const double begun = m_world.clock.now;
    double busy = begun;
    // 200 seconds of the world's clock are the limit for a play that never comes to rest.
    while (m_world.clock.now < begun + 200) {
      m_world.Frame();
      EndTitle();
      // The exchange empties the destination, so that the next call doesn't take the same journey
      // for a new one.
      if (const std::optional<int> next = std::exchange(m_world.game.city.destination, {})) {
        m_inside = false;
        m_lastScene = *next;
        return true;
      }
      const bool free = m_world.game.playing.input && !m_world.game.dialogues.Open() && m_titleFor == 0;
      // busy is the last moment at which something went on: now, while the player isn't free, and
      // otherwise the last progress. The maximum keeps it from going back. A dialogue that closes
      // at 10 after progress at 9.5 leaves it at 10, so GoOn returns soon after 12, unless new
      // progress moves it on.
      busy = std::max(busy, free ? m_world.lastProgress : m_world.clock.now);
      if (m_world.clock.now > busy + 2) return true;
    }
    return false;
  }

  // The black screen with a chapter's title tells when it is over, and the client takes it away.
  void EndTitle() {
    // Counts how long the title has been up and falls to 0 without it. GoOn reads this as a sign
    // that the player is free, so EndTitle must run before that test.
    m_titleFor = m_world.movies.Find(Playing::Title) ? m_titleFor + World::FrameTime : 0;
    if (m_titleFor < 3) return;
    // Back to 0 before the scripts hear of the end, so that they are told once for 3 seconds of
    // title and not at every frame after.
    m_titleFor = 0;
    Send(Playing::Title, "ShowBlackChapterEnd", {});
    m_world.CallAll([](Script& script) { script.UnLockBlackChapterTitle(); });
  }

  void Send(std::string_view movie, std::string_view command, const UiArguments& arguments) {
    m_world.CallAll([&](Script& script) { script.OnExternalInterfaceCall(movie, command, arguments); });
  }

  World& m_world;
  const std::string& m_folder;
  const std::string& m_playerScript;
  std::deque<int> m_guides;  // whose stories are still due, one a visit
  int m_lastScene = 101;
  bool m_inside = false;
  float m_titleFor = 0;
};

}  // namespace

bool IsCity(std::string_view folder) { return folder.find("_PT_") != std::string_view::npos; }

Outcome PlayCity(World& world, const std::string& folder, const std::string& playerScript, const Turn& turn) {
  return CityLife(world, folder, playerScript, turn).Play();
}
