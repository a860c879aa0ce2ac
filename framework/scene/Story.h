// A cut-scene, told from top to bottom. Its actors stand in the scene. "ShowTime" starts an actor's next
// staged action, and the marks in that action, which come back as animation events, lead on:
//
//   const StorySteps end = {Close(), Fire({"BOSSTrigger"})};
//   const Story meeting = {.cast = {{"XiaoMi", "Story_XiaoMi"}, {"Camera", "Story_Camera"}},
//                          .before = {FadeIn(1)},
//                          .shows = {"XiaoMi"},
//                          .starts = {"Camera"},
//                          .events = {{"Event_JuQing_1", {Talk(209), Next({"XiaoMi", "Camera"})}},
//                                     {"Event_JuQing_2", end}},
//                          .skipped = end};
//
// Every script that takes part is a row with that story, and one row says when it begins:
//
//   {"StoryTrigger", OnEntry(meeting)}, {"Story_Camera", meeting}, {"Story_XiaoMi", meeting}
#pragma once
#include <initializer_list>
#include <optional>
#include <string_view>
#include <vector>

#include "client/Script.h"
#include "framework/scene/CutScene.h"
#include "framework/scene/SceneScripts.h"
#include "framework/scene/Steps.h"
#include "framework/scene/Subtitles.h"

using Roles = std::vector<std::string_view>;

struct StoryStep {
  Step step = {};
  std::optional<int> dialogue = {};  // opens it; the next step comes when it is over
  bool goesOnIfSkipped = false;
};

// Taken one after another: a step that waits for its time holds up the next ones. A list within a list
// becomes part of it.
class StorySteps {
 public:
  StorySteps() = default;
  StorySteps(Step step) : m_steps{{std::move(step)}} {}
  StorySteps(StoryStep step) : m_steps{std::move(step)} {}
  template <class Iterator>
  StorySteps(Iterator first, Iterator last) : m_steps(first, last) {}
  StorySteps(std::initializer_list<StorySteps> parts) {
    for (const StorySteps& part : parts) {
      m_steps.insert(m_steps.end(), part.m_steps.begin(), part.m_steps.end());
    }
  }
  bool empty() const { return m_steps.empty(); }
  auto begin() const { return m_steps.begin(); }
  auto end() const { return m_steps.end(); }

 private:
  std::vector<StoryStep> m_steps;
};

struct Story {
  using Script = class StoryScript;
  enum Start { Elsewhere, AtLoad, OnEntry, OnClear, AtExit };
  struct Mark {
    std::string_view event;
    StorySteps steps;
  };

  StoryCast cast = {};     // without one, the player keeps the screen and its place
  StorySteps before = {};  // while the player still stands there
  Roles shows = {};        // of those whom the scene hides
  Roles starts = {};       // their first action; without any of them in the scene, there is no story
  StorySteps then = {};    // right after that
  std::vector<Mark> events = {};
  StorySteps skipped = {};  // what a skipped dialogue leads to; when empty, the same as a read one
  Start start = Elsewhere;

  bool CanBegin(Client& client) const;
  bool Starts(const StoryRole& role) const;
  void Describe(Surroundings& surroundings) const;
};

Story AtLoad(Story story);
Story OnEntry(Story story);
Story OnClear(Story story);  // of the wave
Story AtExit(Story story);   // when the dungeon is won; the story ends it

Step Wait(float seconds);
StoryStep Talk(int dialogue);
StoryStep TalkAndGoOn(int dialogue);  // also when it is skipped
Step Next(Roles roles);
Step Show(Roles roles);
Step Hide(Roles roles);
Step Say(SubtitleGroup lines);
Step Narrate(int text, float seconds, std::string_view soundGroup = "", std::string_view soundEvent = "");
Step EndNarration();
Step HideMainUI();  // with the player's input: for a story that waits before it begins
Step ShowUIs();     // those that a dialogue hid
Step Close(float fadeSeconds = 2);
StorySteps Begin(const Story& story);  // as a part of the one that runs

class StoryScript : public Script {
 public:
  StoryScript(SceneEntity& self, const Story& story) : Script(self), m_story(story) {}
  void OnAfterSceneLoaded() override { BeginAt(Story::AtLoad); }
  void OnObjectEnter(SceneEntity&) override { BeginAt(Story::OnEntry); }
  void OnAllBodyDead() override { BeginAt(Story::OnClear); }
  bool OnExit_PlayStory() override { return BeginAt(Story::AtExit); }
  void OnAnimationEvent(std::string_view event, int value) override;
  void OnDialogueEvent(int type, int dialogue, bool skipped) override;
  void OnBeforeSceneUnloaded() override { ForgetCutScene(client); }
  void OnDestroy() override;

 private:
  bool BeginAt(Story::Start now);
  Routine Tell(StorySteps steps, const void* passage);

  struct OpenTalk {
    int dialogue;
    bool goesOnIfSkipped;
    StorySteps then;
    const void* passage;
  };
  const Story& m_story;
  std::optional<OpenTalk> m_talk;  // that this entity has opened; the ends of others come here too
};

extern template Behaviour::Behaviour(Story);
