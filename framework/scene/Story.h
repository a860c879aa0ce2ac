// A cut-scene, told from top to bottom. Its actors stand in the scene. "ShowTime" starts an actor's next
// staged action, and the marks in that action, which come back as animation events, lead on:
//
//   const Steps end = {Close(), Fire({"BOSSTrigger"})};
//   const Story meeting = {.cast = {{"XiaoMi", "Story_XiaoMi"}, {"Camera", "Story_Camera"}},
//                          .before = {FadeIn(1)},
//                          .shows = {"XiaoMi"},
//                          .starts = {"Camera"},
//                          .events = {{"Event_JuQing_1", {Talk(209), Next({"XiaoMi", "Camera"})}},
//                                     {"Event_JuQing_2", end}},
//                          .skipped = end};
//
// It waits for the marks of its cameras, and of whoever else `leads` it on. When one of these is missing as
// its turn comes, or goes in the middle, the story takes its end; it plays on without anybody else.
//
// Every script that takes part is a row with that story, and one row or several say when it begins:
//
//   {"StoryTrigger", OnEntry(meeting)}, {"Story_Camera", meeting}, {"Story_XiaoMi", meeting}
//
// Without a cast, steps alone stand in its place:
//
//   {"111_MainLayer", AtLoad({Wait(0.5f), Talk(5181), Objective(70293)})}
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

struct Story {
  using Script = class StoryScript;
  enum Start { Elsewhere, AtLoad, OnEntry, OnPlayerEntry, OnClear, OnFired, AtExit };
  struct Mark {
    std::string_view event;
    Steps steps;
  };

  StoryCast cast = {};      // without one, the player keeps the screen and its place
  bool parksPlayer = true;  // out of the picture, until the close
  Steps before = {};        // while the player still stands there
  Roles shows = {};         // of those whom the scene hides
  Roles starts = {};        // their first action
  Roles leads = {};         // besides the cameras
  Steps then = {};          // right after that
  std::vector<Mark> events = {};
  Steps skipped = {};  // what a skipped dialogue leads to; when empty, the same as a read one

  Start start = Elsewhere;
  bool once = false;           // without a cast: a later entry tells nothing
  std::string_view link = "";  // OnFired: the target's name in the trigger link; "" for any

  bool Leads(std::string_view role) const;
  bool CanBegin(Client& client) const;  // whoever leads from the start is there
  bool HasLeft(Client& client) const;   // no actor is, whatever camera stays
  Steps End() const;                    // what has to come however it ends
  Steps Consequences() const;           // the same without a word, for a scene in which it can't be told
  void Describe(Surroundings& surroundings) const;
};

// When it begins
Story AtLoad(Story story);
Story OnEntry(Story story);
Story OnPlayerEntry(Story story);  // of the local one
Story OnClear(Story story);        // of the wave
Story OnFired(std::string_view link, Story story);
Story AtExit(Story story);  // when the dungeon is won; the story ends it
Story AtLoad(Steps steps);
Story OnEntry(Steps steps);
Story OnFirstEntry(Steps steps);
Story OnPlayerEntry(Steps steps);
Story OnClear(Steps steps);
Story OnFired(std::string_view link, Steps steps);
Story AtExit(Steps steps);

Step Next(Roles roles);
Step Show(Roles roles);
Step Hide(Roles roles);
Step Say(SubtitleGroup lines);
Step Narrate(int text, float seconds, std::string_view soundGroup = "", std::string_view soundEvent = "");
Step EndNarration();
Step HideMainUI();  // with the player's input: for a story that waits before it begins
Step ShowMainUI();  // ends a story that doesn't park the player
Step Close(float fadeSeconds = 2);
Step CloseButKeep(std::string_view role, float fadeSeconds = 2);  // a camera whose picture stays in use
Steps Begin(const Story& story);                                  // as a part of the one that runs
Step UnlessTold(const Story& story);  // the list ends here while a story runs, and once its actors have left

class StoryScript : public StepScript {
 public:
  StoryScript(SceneEntity& self, const Story& story) : StepScript(self), m_story(story) {}
  void OnAfterSceneLoaded() override { BeginAt(Story::AtLoad); }
  void OnObjectEnter(SceneEntity&) override { BeginAt(Story::OnEntry); }
  void OnCharacterEnter(Character& character) override;
  void OnAllBodyDead() override { BeginAt(Story::OnClear); }
  void OnTrigger(SceneEntity& source, std::string_view target) override;
  bool OnExit_PlayStory() override { return m_closes = m_closes || BeginAt(Story::AtExit); }
  void OnAnimationEvent(std::string_view event, int value) override;
  void OnDestroy() override;

 private:
  bool BeginAt(Story::Start now);

  const Story& m_story;
  bool m_begun = false;
  bool m_closes = false;  // the dungeon, with a story that has begun
};

extern template Behaviour::Behaviour(Story);
