/*
 * Leads the player through a guide whose current step lives in the client's shared table, where
 * scripts and scene steps alike can change it. GoTo sets the step and asks the display where the
 * hinted element is; the answer comes back through OnUISizeDataToDalo, which shows the hint after
 * its delay. Reports of what the player does reach Meet, which takes the fitting moves and so
 * leads to the next GoTo. The other functions wrap single actions as steps for scene lists.
 */
#include "framework/scene/Guide.h"

#include <fmt/format.h>

#include <algorithm>

#include "client/Client.h"
#include "client/SharedTable.h"
#include "client/Surroundings.h"
#include "framework/Movies.h"
#include "framework/scene/CutScene.h"

static bool Contains(const std::vector<int>& numbers, int number) {
  return std::find(numbers.begin(), numbers.end(), number) != numbers.end();
}

bool GuideEvent::IsMetBy(const GuideEvent& report) const {
  // An empty list accepts any skill and keeps skills[0] from being read, which matters for reports
  // such as a tap that carry none. UsesSkill({11, 20}) is met by a report of 20, but not of 5.
  return kind == report.kind && button == report.button &&
         (skills.empty() || Contains(skills, report.skills[0]));
}

GuideEvent UsesSkill(std::vector<int> skills) { return {GuideEvent::SkillBegins, std::move(skills)}; }
GuideEvent EndsSkill(std::vector<int> skills) { return {GuideEvent::SkillEnds, std::move(skills)}; }
GuideEvent GetsOnA(std::vector<int> skills) { return {GuideEvent::ButtonChanges, std::move(skills)}; }
GuideEvent GetsOnD(std::vector<int> skills) {
  return {GuideEvent::ButtonChanges, std::move(skills), Vornesk::SKILL_BUTTON_TYPE_D};
}
GuideEvent TapsScreen() { return {GuideEvent::Tap}; }
GuideEvent SwitchesAutoFightOn() { return {GuideEvent::AutoFightOn}; }
GuideEvent LeavesDungeon() { return {GuideEvent::DungeonEnds}; }

static int StepOf(const Client& client, const Guide& guide) {
  // An unset step reads as Over, so looking for a hint or a move needs no case of its own.
  return (client.shared.*guide.step).value_or(Guide::Over);
}

static const Guide::Hint* HintAt(const Guide& guide, int step) {
  const auto found = std::find_if(guide.hints.begin(), guide.hints.end(),
                                  [&](const Guide::Hint& hint) { return hint.at == step; });
  // Points into the vector that all copies of the guide share, so it stays valid while one of them
  // lives.
  return found == guide.hints.end() ? nullptr : &*found;
}

static void Show(Client& client, const Guide::Hint& hint, const ScreenArea& place) {
  client.game.ShowGuideHandAndLockScreen(place, hint.kindA, hint.kindB, hint.text, hint.flag);
  client.log.Reached(&hint);
}

static void AskForPlace(Client& client, const Guide::Hint& hint) {
  const GuideElement& element = hint.element;
  // The thumb stick's place is known, so its hint is shown at once without asking the display.
  if (element.request.empty()) return Show(client, hint, client.game.GetThumbCircleMaskInfo());
  if (!element.button) return InvokeOnMovie(client, MainUi, element.request);
  InvokeOnMovie(client, MainUi, "SetButtonDisplay", {*element.button, true});
  InvokeOnMovie(client, MainUi, element.request, {*element.button});
}

// The display may answer at once, so the guide has to stand there before.
static void GoTo(Client& client, const Guide& guide, int step) {
  // Has to come before the reset, or staying would end the guide.
  if (step == Guide::Stay) return;
  std::optional<int>& now = client.shared.*guide.step;
  now.reset();
  if (step == Guide::Over) return;
  now = step;
  if (const Guide::Hint* hint = HintAt(guide, step)) AskForPlace(client, *hint);
}

GuideScript::GuideScript(SceneEntity& self, const Guide& guide) : StepScript(self), m_guide(guide) {
  // Clears a step that the shared table may still hold from before this script.
  GoTo(client, guide, Guide::Over);
}

void GuideScript::OnUISizeDataToDalo(const ScreenArea& element) {
  const Guide::Hint* hint = HintAt(m_guide, StepOf(client, m_guide));
  if (!hint) return;
  // The player may have moved on during the delay. If a hint for step 1 is waiting when the guide
  // goes to step 2, the check fails and the list ends before an outdated hint locks the screen.
  const auto stillThere = [&guide = m_guide, hint](SceneEntity& self) {
    return StepOf(self.client, guide) == hint->at;
  };
  Take({Wait(hint->after), OnlyIf(stillThere),
        [hint, element](SceneEntity& self) { Show(self.client, *hint, element); }, hint->then,
        Teach(m_guide, hint->to)},
       hint);
}

void GuideScript::OnExternalInterfaceCall(std::string_view, std::string_view command,
                                          const UiArguments& arguments) {
  // Only switching it on is reported; switching it off leaves the guide as it is.
  if (command == "SetAutoFight" && arguments.Flag(1) == true) Meet({GuideEvent::AutoFightOn});
}

void GuideScript::Meet(const GuideEvent& report) {
  // Read once, before any move is taken. With moves on a tap from 1 to 2 and from 2 to 3, reading
  // it again in the loop could let a single tap run through to 3.
  const int now = StepOf(client, m_guide);  // one event leads one step on
  for (const Guide::Move& move : m_guide.moves) {
    if ((move.at == now || move.at == Guide::Anywhere) && move.on.IsMetBy(report))
      Take({move.first, Teach(m_guide, move.to)}, &move);
  }
}

void Guide::Describe(Surroundings& surroundings) const {
  // The hint's address identifies it, and Show logs the same one when it appears.
  for (const Hint& hint : hints) surroundings.passages.push_back({&hint, fmt::format("hint {}", hint.text)});
}

void PauseFrame_Begin(Client& client, float seconds, float speed) {
  PauseFrame* pause = client.game.GetPauseFrame();
  if (!pause) return;
  pause->SetPausedTime(seconds);
  pause->PausedBegin(speed);
}

void PauseFrame_End(Client& client) {
  if (PauseFrame* pause = client.game.GetPauseFrame()) pause->PausedEnd();
}

Step Teach(const Guide& guide, int step) {
  return {[&guide, step](SceneEntity& self) { GoTo(self.client, guide, step); }};
}

Step TeachAgain(const Guide& guide, std::vector<int> steps) {
  return {[&guide, steps = std::move(steps)](SceneEntity& self) {
    const int now = StepOf(self.client, guide);
    // Going to the step where the guide already stands asks for the place anew, so its hint comes
    // up again. With steps {1, 2}, a guide at 3 is left alone.
    if (Contains(steps, now) && !self.client.shared.InCutScene()) GoTo(self.client, guide, now);
  }};
}

Step EndGuide(const Guide& guide) {
  return {[&guide](SceneEntity& self) {
    PauseFrame_End(self.client);
    self.client.game.UnLockScreen();
    // Also stops hints that are still waiting, since their check no longer finds their step.
    GoTo(self.client, guide, Guide::Over);
  }};
}

Step PauseGame(float seconds, float speed) {
  return {[=](SceneEntity& self) { PauseFrame_Begin(self.client, seconds, speed); }};
}
Step ResumeGame() {
  return {[](SceneEntity& self) { PauseFrame_End(self.client); }};
}
Step MovieInput(bool on) {
  return {[on](SceneEntity& self) { self.client.game.SetVelloqInput(on); }};
}

Step OffersFollowUp(bool offers) {
  return {[offers](SceneEntity& self) { self.client.shared.isCanShowSkill_2GuideInfo = offers; }};
}

Step Display(std::string_view function, UiArgument value) {
  return {[=](SceneEntity& self) { InvokeOnMovie(self.client, MainUi, function, {value}); }};
}

static Step SetButtonDisplay(std::initializer_list<int> buttons, bool shown) {
  // Copied into a vector because the list's storage does not last until the step runs.
  return {[buttons = std::vector(buttons), shown](SceneEntity& self) {
    for (int button : buttons) InvokeOnMovie(self.client, MainUi, "SetButtonDisplay", {button, shown});
  }};
}
Step ShowButtons(std::initializer_list<int> buttons) { return SetButtonDisplay(buttons, true); }
Step HideButtons(std::initializer_list<int> buttons) { return SetButtonDisplay(buttons, false); }

Step UnlessDone(int task) {
  return OnlyIf([task](SceneEntity& self) { return !GetIsTaskComplete(self.client, task); });
}

void DisplaySetupScript::OnFightUIFinished() {
  // Without the movie the whole list is skipped, including steps that do not concern the display.
  if (!client.movies.Find(MainUi)) return;
  Take(m_setup.steps, &m_setup);
}

void DisplaySetup::Describe(Surroundings& surroundings) const {
  surroundings.passages.push_back({this, "display"});
}

// These match the extern declarations in the header; without them the constructors would be
// missing at link time.
template Behaviour::Behaviour(Guide);
template Behaviour::Behaviour(DisplaySetup);
