// A guide teaches the player's display in the middle of a fight: it locks the screen but for a button or a
// bar, points there with a hand and a text, and goes on when the player has done what it asks for. It stands
// at one step at a time. Hints tell what a step shows, moves what leads on from it:
//
//   enum { SkillB = 1, FollowUp = 2 };
//   const Guide chain = {.step = &SharedTable::NoSevenSceneButtonNum,
//                        .hints = {{SkillB, ButtonB, 11118, 1, 2}, {FollowUp, ButtonA, 11119, 1, 3}},
//                        .moves = {{SkillB, UsesSkill({11, 20}), FollowUp, UnlockScreen()},
//                                  {FollowUp, UsesSkill({5, 21}), Guide::Over, UnlockScreen()}}};
//
// The scene's main layer carries it. Whatever else happens in the scene may teach a step, too:
//
//   {"186_MainLayer", chain}, {"NewPlayerGuide", OnEntry({UnlessDone(50007), Teach(chain, SkillB)})}
#pragma once
#include <memory>
#include <optional>
#include <string_view>
#include <vector>

#include "client/Script.h"
#include "client/SharedTable.h"
#include "framework/scene/SceneScripts.h"
#include "framework/scene/Steps.h"

// What a hint points at. The display is asked for its place, and answers a little later.
struct GuideElement {
  std::string_view request;        // "" for the thumb stick, whose place the client knows
  std::optional<int> button = {};  // a skill button, which is shown if it was hidden
};
constexpr GuideElement ThumbStick = {""};
constexpr GuideElement ButtonA = {"RequestSkillButtonInfo", 0};
constexpr GuideElement ButtonB = {"RequestSkillButtonInfo", 1};
constexpr GuideElement ButtonC = {"RequestSkillButtonInfo", 2};
constexpr GuideElement ButtonD = {"RequestSkillButtonInfo", 3};
constexpr GuideElement ArmourBar = {"RequestPlayerArmourBarInfo"};
constexpr GuideElement BossArmourBar = {"RequestBossArmourBarInfo"};
constexpr GuideElement AutoFightButton = {"RequestTuoGuanInfo"};

// What the client reports to a guide.
struct GuideEvent {
  enum Kind { SkillBegins, SkillEnds, ButtonChanges, Tap, AutoFightOn, DungeonEnds };
  Kind kind;
  std::vector<int> skills = {};  // any of these; none: whichever it is
  Vornesk::SkillButton button = Vornesk::SKILL_BUTTON_TYPE_A;

  bool IsMetBy(const GuideEvent& report) const;
};
GuideEvent UsesSkill(std::vector<int> skills);
GuideEvent EndsSkill(std::vector<int> skills = {});
GuideEvent GetsOnA(std::vector<int> skills);  // the button fires one of these from now on
GuideEvent GetsOnD(std::vector<int> skills);
GuideEvent TapsScreen();  // while it is locked
GuideEvent SwitchesAutoFightOn();
GuideEvent LeavesDungeon();

struct Guide {
  using Script = class GuideScript;
  enum Place { Over = -1, Anywhere = -2, Stay = -3 };

  struct Hint {
    int at;
    GuideElement element;
    int text;
    int kindA;
    int kindB;
    std::optional<bool> flag = {};
    float after = 0;  // seconds since the display has answered
    Steps then = {};
    int to = Stay;
  };
  struct Move {
    int at;
    GuideEvent on;
    int to;
    Steps first = {};  // before it goes there
  };

  // Copies of a guide share its hints: each is one thing, wherever it is taught from.
  class Hints {
   public:
    Hints(std::initializer_list<Hint> hints) : m_hints(std::make_shared<const std::vector<Hint>>(hints)) {}
    auto begin() const { return m_hints->begin(); }
    auto end() const { return m_hints->end(); }

   private:
    std::shared_ptr<const std::vector<Hint>> m_hints;
  };

  std::optional<int> SharedTable::*step;  // unset while there is nothing to teach
  Hints hints;
  std::vector<Move> moves = {};

  void Describe(Surroundings& surroundings) const;
};

class GuideScript : public StepScript {
 public:
  GuideScript(SceneEntity& self, const Guide& guide);
  void OnUISizeDataToDalo(const ScreenArea& element) override;
  void OnUseSkill(int skill) override { Meet({GuideEvent::SkillBegins, {skill}}); }
  void OnSkillFinish(int skill) override { Meet({GuideEvent::SkillEnds, {skill}}); }
  void OnReFreshBtnSkillIndex(Vornesk::SkillButton button, int skill) override {
    Meet({GuideEvent::ButtonChanges, {skill}, button});
  }
  void OnGuideClickScreenTime() override { Meet({GuideEvent::Tap}); }
  void OnFBEndType() override { Meet({GuideEvent::DungeonEnds}); }
  void OnExternalInterfaceCall(std::string_view movie, std::string_view command,
                               const UiArguments& arguments) override;

 private:
  void Meet(const GuideEvent& report);

  const Guide& m_guide;
};

// Goes to a step, whatever the guide stood at, and asks for the place of what it points at. The guide is one
// that outlives the scene.
Step Teach(const Guide& guide, int step);
// Only if it stands at one of these, and not in the middle of a story.
Step TeachAgain(const Guide& guide, std::vector<int> steps);
Step EndGuide(const Guide& guide);  // with its lock and its pause

// Holds the game, or slows it down, while the player has to find a button; a time of 0 lasts until it
// resumes.
Step PauseGame(float seconds = 0, float speed = 0);
Step ResumeGame();
void PauseFrame_Begin(Client& client, float seconds, float speed);
void PauseFrame_End(Client& client);  // harmless while nothing is paused
Step MovieInput(bool on);             // off while a skill is shown that nothing may break off
Step OffersFollowUp(bool offers);     // of a chain of skills

// Steps on the player's display, skipped while it is not loaded
Step Display(std::string_view function, UiArgument value);
Step ShowButtons(std::initializer_list<int> buttons);  // the skill buttons A to D are 0 to 3
Step HideButtons(std::initializer_list<int> buttons);

Step UnlessDone(int task);  // the list ends here once the player has done that task

// What the player's display shows in a scene, from when it is loaded:
//
//   DisplaySetup{Display("TimerDisplay", false), HideButtons({2})}
struct DisplaySetup {
  using Script = class DisplaySetupScript;
  DisplaySetup(std::initializer_list<Steps> parts) : steps(parts) {}
  Steps steps;

  void Describe(Surroundings& surroundings) const;
};

// The third skill's button stays away until the player has learnt what it is for.
inline const DisplaySetup hidesUntaughtSkillC = {UnlessDone(50007), HideButtons({2})};

class DisplaySetupScript : public StepScript {
 public:
  DisplaySetupScript(SceneEntity& self, const DisplaySetup& setup) : StepScript(self), m_setup(setup) {}
  void OnFightUIFinished() override;

 private:
  const DisplaySetup& m_setup;
};

extern template Behaviour::Behaviour(Guide);
extern template Behaviour::Behaviour(DisplaySetup);
