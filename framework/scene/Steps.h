// What the scripts of a scene do: lists of steps, as values that a table can hold. A list reads from top to
// bottom, and lists nest:
//
//   const Steps release = {Fire({"BOSSTrigger"}), Close()};
//   {FadeIn(1), Talk(209), Objective(70301).After(7), release}
#pragma once
#include <functional>
#include <initializer_list>
#include <memory>
#include <optional>
#include <string_view>
#include <type_traits>
#include <vector>

#include "client/Script.h"
#include "client/Vector3.h"

struct Surroundings;

struct Step {
  std::function<void(SceneEntity& self)> take = {};
  float after = 0;                                     // seconds since the step before it
  std::vector<std::string_view> spawners = {};         // monster triggers that it may fire and nobody enters
  std::vector<std::string_view> releases = {};         // those that may stand further on the player's way
  std::optional<int> dialogue = {};                    // opens it; the next step comes when it is over
  bool goesOnIfSkipped = false;                        // whatever a skip leads to otherwise
  std::function<bool(SceneEntity& self)> onlyIf = {};  // the list is broken off here unless
  bool objective = false;                              // dropped when a newer line has come meanwhile
  bool endsStory = false;
  std::string_view boards = {};  // the platform that it boards
  std::string_view portal = {};  // that it opens

  Step After(float seconds) const;
};

// Taken one after another: a step that waits for its time or for the end of a dialogue holds up the next ones
// of its list. What must not be held up stands in a list of its own.
class Steps {
 public:
  Steps() = default;
  Steps(Step step);
  Steps(std::initializer_list<Steps> parts);
  Steps(const Step* first, const Step* last);
  // Any function of the script's entity is a step.
  template <class Act, class = std::enable_if_t<std::is_invocable_v<Act&, SceneEntity&>>>
  Steps(Act act) : Steps(Step{.take = std::move(act)}) {}

  bool empty() const { return !m_steps; }
  const Step* begin() const { return m_steps ? m_steps->data() : nullptr; }
  const Step* end() const { return m_steps ? m_steps->data() + m_steps->size() : nullptr; }
  void Describe(Surroundings& surroundings) const;

 private:
  std::shared_ptr<const std::vector<Step>> m_steps;
};

// Takes steps for its entity. Everything in a scene that has lists of them is such a script.
class StepScript : public Script {
 public:
  using Script::Script;
  void OnDialogueEvent(int type, int dialogue, bool skipped) override;
  void OnDestroy() override;

 protected:
  // The client hears of the passage, an address in the script's settings, once the list is at its end. A
  // skipped dialogue leads to the other list, which is in the settings too, or where that is empty, on like a
  // read one.
  void Take(const Steps& steps, const void* passage = nullptr, const Steps& ifSkipped = nothing);
  bool Busy() const { return m_waiting > 0 || m_talk; }  // in the middle of a list

 private:
  static const Steps nothing;
  struct Place {  // in a list
    Steps steps;
    const Step* next;
    const void* passage;
    const Steps* ifSkipped;
  };
  Routine Tell(Place place);

  std::optional<Place>
      m_talk;         // after the dialogue that this script has opened; the ends of others come here too
  int m_waiting = 0;  // lists that wait for their time
};

void ShowObjective(SceneEntity& anyone, int text);  // -1 clears the line; skipped without a user interface
void FireTrigger(Client& client, std::string_view key);  // fires everything linked to it, if the scene has it

Step Wait(float seconds);
Step OnlyIf(std::function<bool(SceneEntity& self)> condition);  // breaks the list off otherwise
Step Talk(int dialogue);         // hides the UIs that are open, until the list shows them again
Step TalkAndGoOn(int dialogue);  // also when it is skipped
Step ShowUIs();                  // those that a dialogue hid

Step Objective(int text);  // -1 clears the line
Step WarnOfBoss();
Step ShowEffects(std::initializer_list<std::string_view> keys);
Step HideEffects(std::initializer_list<std::string_view> keys);
// These act on all things of a group, or on none when the scene lacks one.
Step RestartEffects(std::initializer_list<std::string_view> keys);
Step RemoveEffects(std::initializer_list<std::string_view> keys);
Step RemoveEntities(std::initializer_list<std::string_view> keys);

Step SendEvent(std::string_view event, std::initializer_list<std::string_view> keys);  // to their animation
Step Fire(std::initializer_list<std::string_view> triggers);
Step FireOneOf(std::initializer_list<std::string_view> triggers);  // each with the same chance
Step FadeIn(float seconds);                                        // from black
Step TeleportPlayer(Vector3 position);
Step PlaySound(std::string_view group, std::string_view event);  // at the player
Step UnlockScreen();                                             // ends a guide's lock
Step EndDungeon();                                               // as won
