#include "framework/scene/Story.h"

#include <fmt/format.h>

#include <algorithm>

#include "client/Client.h"
#include "framework/Windows.h"

bool StoryScript::BeginAt(Story::Start now) {
  if (m_story.start != now || !m_story.CanBegin(client)) return false;
  self.Run(Tell(Begin(m_story), &m_story.then));
  return true;
}

void StoryScript::OnAnimationEvent(std::string_view event, int) {
  for (const Story::Mark& mark : m_story.events) {
    if (mark.event == event) self.Run(Tell(mark.steps, &mark));
  }
}

void StoryScript::OnDialogueEvent(int type, int dialogue, bool skipped) {
  if (type != Vornesk::ENUM_DIALOGUE_EVENT_UICLOASE || !m_talk) return;
  if (!skipped && dialogue != m_talk->dialogue) return;  // a skip may name a later part of the dialogue
  const OpenTalk over = *std::exchange(m_talk, {});
  const bool ends = skipped && !over.goesOnIfSkipped && !m_story.skipped.empty();
  if (ends) {
    self.Run(Tell(m_story.skipped, &m_story.skipped));
  } else {
    self.Run(Tell(over.then, over.passage));
  }
}

void StoryScript::OnDestroy() {
  if (DialogueManager* dialogues = client.game.GetDialogueManager())
    dialogues->UnRegisterEvent(&self, Vornesk::ENUM_DIALOGUE_EVENT_UICLOASE);
}

Routine StoryScript::Tell(StorySteps steps, const void* passage) {
  for (auto step = steps.begin(); step != steps.end(); ++step) {
    co_await WaitForSecond(step->step.after);
    if (step->step.take) step->step.take(self);
    if (!step->dialogue) continue;
    m_talk = {*step->dialogue, step->goesOnIfSkipped, StorySteps(step + 1, steps.end()), passage};
    if (PlayDialogue(self, *step->dialogue)) co_return;
    m_talk.reset();
  }
  client.log.Reached(passage);
}

// Its actors may be missing, or gone with an earlier story: nobody would ever end it.
bool Story::CanBegin(Client& client) const {
  return cast.empty() || std::any_of(cast.begin(), cast.end(), [&](const StoryRole& role) {
           return Starts(role) && client.scene.GetEntity(role.key);
         });
}

bool Story::Starts(const StoryRole& role) const {
  return std::find(starts.begin(), starts.end(), role.name) != starts.end();
}

void Story::Describe(Surroundings& surroundings) const {
  surroundings.entered = surroundings.entered || start == OnEntry || start == OnClear;
  Surroundings::CutScene scene = {.acts = start == Elsewhere || start == AtLoad};
  for (const StoryRole& role : cast) {
    scene.actors.insert(Starts(role) ? scene.actors.begin() : scene.actors.end(), std::string(role.key));
  }
  for (const Mark& mark : events) scene.marks.emplace_back(mark.event);
  surroundings.cutScenes.push_back(std::move(scene));
  if (start != Elsewhere) surroundings.passages.push_back({&then, "begins its story"});
  for (const Mark& mark : events) surroundings.passages.push_back({&mark, std::string(mark.event), true});
  if (!events.empty() && !skipped.empty())
    surroundings.passages.push_back({&skipped, fmt::format("skips after {}", events[0].event), true});
}

static Story StartingAt(Story::Start start, Story story) {
  story.start = start;
  return story;
}
Story AtLoad(Story story) { return StartingAt(Story::AtLoad, std::move(story)); }
Story OnEntry(Story story) { return StartingAt(Story::OnEntry, std::move(story)); }
Story OnClear(Story story) { return StartingAt(Story::OnClear, std::move(story)); }
Story AtExit(Story story) { return StartingAt(Story::AtExit, std::move(story)); }

StorySteps Begin(const Story& story) {
  if (story.cast.empty()) return {story.before, story.then};
  const Step takeTheStage = {[cast = story.cast](SceneEntity& self) {
    SetVisiableOfMainUI(self.client, false);
    SetPlayerOutOfScreen(self.client);
    GetRolesEntityByKeys(self.client, cast);
  }};
  return {story.before, takeTheStage, Show(story.shows), Next(story.starts), story.then};
}

Step Wait(float seconds) { return {.after = seconds}; }
StoryStep Talk(int dialogue) { return {.dialogue = dialogue}; }
StoryStep TalkAndGoOn(int dialogue) { return {.dialogue = dialogue, .goesOnIfSkipped = true}; }

Step Next(Roles roles) {
  return {[roles = std::move(roles)](SceneEntity& self) {
    for (std::string_view role : roles) RoleToNextAction(self.client, GetRole(self.client, role));
  }};
}

static Step SetVisible(Roles roles, bool visible) {
  return {[roles = std::move(roles), visible](SceneEntity& self) {
    for (std::string_view role : roles) {
      if (SceneEntity* actor = GetRole(self.client, role)) actor->SetVisible(visible);
    }
  }};
}
Step Show(Roles roles) { return SetVisible(std::move(roles), true); }
Step Hide(Roles roles) { return SetVisible(std::move(roles), false); }

Step Say(SubtitleGroup lines) {
  return {[lines = std::move(lines)](SceneEntity& self) { ToastSubititle(self, lines); }};
}

Step Narrate(int text, float seconds, std::string_view soundGroup, std::string_view soundEvent) {
  return {
      [=](SceneEntity& self) { PlaySubTitleWithSound(self.client, text, seconds, soundGroup, soundEvent); }};
}

Step EndNarration() {
  return {[](SceneEntity& self) { OnUnLoadSubititleTitle(self.client); }};
}

Step HideMainUI() {
  return {[](SceneEntity& self) { SetVisiableOfMainUI(self.client, false); }};
}

Step ShowUIs() {
  return {[](SceneEntity& self) {
    if (GamePlayingModule* module = self.client.game.GetGamePlayingModule())
      module->ShowCurrentShowingUIs(true);
  }};
}

Step Close(float fadeSeconds) {
  return {[fadeSeconds](SceneEntity& self) { CloseAndRemoveThisAction(self.client, fadeSeconds); }};
}

template Behaviour::Behaviour(Story);
