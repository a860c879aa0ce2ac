/*
 * Runs cut-scenes whose actors lead them on through animation events. A start callback reaches
 * BeginAt, which takes the list that Begin composes; with a cast, that list hides the main UI,
 * finds the actors and stores the story in client.shared.story, and later events take the lists of
 * their marks. Next tests that the leading actors are present. When one is missing, or an entity
 * that leads or tells the story is destroyed, BreakOff takes the story's end at once, while
 * Consequences serves a story that can't begin.
 */
#include "framework/scene/Story.h"

#include <fmt/format.h>

#include <algorithm>

#include "client/Client.h"
#include "client/SharedTable.h"
#include "client/Surroundings.h"
#include "framework/Windows.h"

namespace {

// Right now, without dialogues and waits: whoever was to lead the story on is gone.
void BreakOff(const Story& story, SceneEntity& teller) {
  for (const Step& step : story.End()) {
    if (step.onlyIf && !step.onlyIf(teller)) break;
    if (step.take) step.take(teller);
  }
}

// Answers whether the story goes on.
bool LeadOn(SceneEntity& teller, const Roles& roles) {
  Client& client = teller.client;
  const std::shared_ptr<const Story> story = client.shared.story;
  for (std::string_view role : roles) {
    SceneEntity* actor = GetRole(client, role);
    RoleToNextAction(client, actor);
    // A missing actor matters only if it leads. Without a stored story nobody is missed, so a Next
    // among the end steps, which run after the reset, can't break off again.
    if (actor || !story || !story->Leads(role)) continue;
    client.shared.story.reset();
    BreakOff(*story, teller);
    return false;
  }
  return true;
}

bool Contains(const Roles& roles, std::string_view role) {
  return std::find(roles.begin(), roles.end(), role) != roles.end();
}

}  // namespace

bool StoryScript::BeginAt(Story::Start now) {
  if (m_story.start != now) return false;
  if (m_story.cast.empty()) {
    if (std::exchange(m_begun, true) && m_story.once) return false;
    Take(Begin(m_story), &m_story.then, m_story.skipped);
    return true;
  }
  // Its trigger may be entered again, in the middle of it or when its actors have left.
  const Story* told = client.shared.story.get();
  // Casts are compared by value since Begin stores a copy of the story. This test precedes
  // m_begun, so an entry refused here doesn't use up the first attempt.
  if (Busy() || (told && told->cast == m_story.cast)) return false;
  const bool first = !std::exchange(m_begun, true);
  if (!first && m_story.HasLeft(client)) return false;
  const bool begins = m_story.CanBegin(client);
  if (begins) {
    Take(Begin(m_story), &m_story.then, m_story.skipped);
  } else if (first && now != Story::AtExit) {
    // If the camera that should start is missing, the first entry takes the end without its
    // dialogues, and a second one, with the camera still missing, does nothing. At exit the steps
    // are left out and the caller just gets false.
    Take(m_story.Consequences());
  }
  return begins;
}

void StoryScript::OnCharacterEnter(Character& character) {
  if (&character == client.vornesk.GetLocalPlayer()) BeginAt(Story::OnPlayerEntry);
}

void StoryScript::OnTrigger(SceneEntity&, std::string_view target) {
  if (m_story.link.empty() || m_story.link == target) BeginAt(Story::OnFired);
}

void StoryScript::OnAnimationEvent(std::string_view event, int) {
  // Doesn't look at start, so the rows of the actors react as well. Each mark with this name runs
  // as a list of its own, without waiting for the others.
  for (const Story::Mark& mark : m_story.events) {
    if (mark.event == event) Take(mark.steps, &mark, m_story.skipped);
  }
}

void StoryScript::OnDestroy() {
  StepScript::OnDestroy();
  const std::shared_ptr<const Story> told = client.shared.story;
  const auto leads = [&](const auto& role) { return role.second.get() == &self && told->Leads(role.first); };
  const auto& cast = client.shared.objRole;
  const bool wasNeeded = told && std::any_of(cast.begin(), cast.end(), leads);
  // Some have taken the screen and wait before they begin.
  const bool othersTell = told && told->cast != m_story.cast;
  // Covers the time before Begin has stored the story: this script is in the middle of a list and
  // the screen is taken, but told may still be null, and then m_story is ended instead.
  const bool wasTelling = Busy() && !m_story.cast.empty() && client.shared.InCutScene() && !othersTell;
  if (!wasNeeded && !wasTelling) return;
  client.shared.story.reset();
  BreakOff(told ? *told : m_story, self);
}

bool Story::Leads(std::string_view role) const { return role.starts_with("Camera") || Contains(leads, role); }

bool Story::CanBegin(Client& client) const {
  // Looks only for roles that both start and lead. With starts {"Camera"}, a missing XiaoMi
  // doesn't prevent the beginning, even when leads names it.
  return std::all_of(cast.begin(), cast.end(), [&](const StoryRole& role) {
    return !Contains(starts, role.name) || !Leads(role.name) || client.scene.GetEntity(role.key);
  });
}

bool Story::HasLeft(Client& client) const {
  const auto acts = [](const StoryRole& role) { return !role.name.starts_with("Camera"); };
  return std::any_of(cast.begin(), cast.end(), acts) &&
         std::none_of(cast.begin(), cast.end(),
                      [&](const StoryRole& role) { return acts(role) && client.scene.GetEntity(role.key); });
}

// Without a list for skips, this is the first mark with an ending step, from the last dialogue up
// to that step onward. From {Next, Talk, Fire, Close, Objective} it returns Talk to Objective;
// without a dialogue it returns the whole list. Only marks are searched, and if none ends the
// story, a plain Close is the end.
Steps Story::End() const {
  if (!skipped.empty()) return skipped;
  for (const Mark& mark : events) {
    const Step* end =
        std::find_if(mark.steps.begin(), mark.steps.end(), [](const Step& step) { return step.endsStory; });
    if (end == mark.steps.end()) continue;
    const Step* first = end;
    while (first != mark.steps.begin() && !first->dialogue) --first;
    return {first, mark.steps.end()};
  }
  return Close();
}

Steps Story::Consequences() const {
  std::vector<Step> left;
  // Steps with a dialogue go entirely, their take included. Waits and conditions stay in force, as
  // this list runs through Take and not BreakOff.
  for (const Step& step : End()) {
    if (!step.dialogue && !step.endsStory) left.push_back(step);
  }
  return {left.data(), left.data() + left.size()};
}

void Story::Describe(Surroundings& surroundings) const {
  surroundings.entered =
      surroundings.entered || start == OnEntry || start == OnPlayerEntry || start == OnClear;
  if (start == OnFired) surroundings.fired.emplace_back(link);
  if (start == OnClear) surroundings.clears = std::max(surroundings.clears, 1);
  for (const Steps* steps : {&before, &then, &skipped}) steps->Describe(surroundings);
  for (const Mark& mark : events) mark.steps.Describe(surroundings);
  // Indexed by Start, so the order must follow the enum: OnClear is 4 and gives "clear", OnFired
  // is 5 and gives "link".
  constexpr const char* callbacks[] = {"", "load", "entry", "entry", "clear", "link", "exit"};
  // The passages are the same addresses that BeginAt, OnAnimationEvent and OnDialogueEvent hand to
  // Take, so what client.log hears can be matched with them.
  if (start != Elsewhere)
    surroundings.passages.push_back({&then, fmt::format("begins on its {}", callbacks[start])});
  for (const Mark& mark : events) surroundings.passages.push_back({&mark, std::string(mark.event), true});
  if (!events.empty() && !skipped.empty())
    surroundings.passages.push_back({&skipped, fmt::format("skips after {}", events[0].event), true});
  if (cast.empty() && events.empty()) return;
  Surroundings::CutScene scene = {.acts = start == Elsewhere || start == AtLoad};
  for (const StoryRole& role : cast) {
    const bool first = Contains(starts, role.name) && Leads(role.name);
    // Leading starters go to the front: XiaoMi and Camera with starts {"Camera"} are listed camera
    // first.
    scene.actors.insert(first ? scene.actors.begin() : scene.actors.end(), std::string(role.key));
  }
  for (const Mark& mark : events) scene.marks.emplace_back(mark.event);
  surroundings.cutScenes.push_back(std::move(scene));
}

static Story StartingAt(Story::Start start, Story story) {
  story.start = start;
  return story;
}
Story AtLoad(Story story) { return StartingAt(Story::AtLoad, std::move(story)); }
Story OnEntry(Story story) { return StartingAt(Story::OnEntry, std::move(story)); }
Story OnPlayerEntry(Story story) { return StartingAt(Story::OnPlayerEntry, std::move(story)); }
Story OnClear(Story story) { return StartingAt(Story::OnClear, std::move(story)); }
Story OnFired(std::string_view link, Story story) {
  story.link = link;
  return StartingAt(Story::OnFired, std::move(story));
}
Story AtExit(Story story) { return StartingAt(Story::AtExit, std::move(story)); }

static Story Only(Steps steps) { return {.then = std::move(steps)}; }
Story AtLoad(Steps steps) { return AtLoad(Only(std::move(steps))); }
Story OnEntry(Steps steps) { return OnEntry(Only(std::move(steps))); }
Story OnFirstEntry(Steps steps) {
  Story story = OnEntry(std::move(steps));
  story.once = true;
  return story;
}
Story OnPlayerEntry(Steps steps) { return OnPlayerEntry(Only(std::move(steps))); }
Story OnClear(Steps steps) { return OnClear(Only(std::move(steps))); }
Story OnFired(std::string_view link, Steps steps) { return OnFired(link, Only(std::move(steps))); }
Story AtExit(Steps steps) { return AtExit(Only(std::move(steps))); }

Steps Begin(const Story& story) {
  if (story.cast.empty()) return {story.before, story.then};
  // The shared copy lets the running story outlive the argument. The actors are found and the
  // story is stored before Show and Next, since both look actors up by role and LeadOn needs the
  // story to tell who leads.
  const Steps takeTheStage = [story = std::make_shared<const Story>(story)](SceneEntity& self) {
    SetVisiableOfMainUI(self.client, false);
    if (story->parksPlayer) SetPlayerOutOfScreen(self.client);
    GetRolesEntityByKeys(self.client, story->cast);
    self.client.shared.story = story;
  };
  return {story.before, takeTheStage, Show(story.shows), Next(story.starts), story.then};
}

Step UnlessTold(const Story& story) {
  // Captured by reference, so the story has to outlive every list that holds this step.
  return OnlyIf([&story](SceneEntity& self) {
    return !self.client.shared.InCutScene() && !story.HasLeft(self.client);
  });
}

Step Next(Roles roles) {
  // The work is done inside the condition, so that a missing leader also breaks off the calling
  // list and its later steps don't follow an end already taken.
  return OnlyIf([roles = std::move(roles)](SceneEntity& self) { return LeadOn(self, roles); });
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

Step ShowMainUI() {
  return {.take =
              [](SceneEntity& self) {
                SetVisiableOfMainUI(self.client, true);
                // Calls the action of ShowUIs directly to keep everything in one step, which End
                // finds by endsStory and BreakOff can take at once.
                ShowUIs().take(self);
                if (!self.client.shared.qubPlayerPosition) ForgetCutScene(self.client);
              },
          .endsStory = true};
}

Step Close(float fadeSeconds) { return CloseButKeep("", fadeSeconds); }
Step CloseButKeep(std::string_view role, float fadeSeconds) {
  return {.take = [=](SceneEntity& self) { CloseAndRemoveThisAction(self.client, fadeSeconds, role); },
          .endsStory = true};
}

template Behaviour::Behaviour(Story);
