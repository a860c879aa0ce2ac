/*
 * Builds the steps of a scene's scripts and walks through lists of them. The factories pack their
 * arguments into a Step, mostly as a function in take, and nothing happens until StepScript::Take
 * hands a list to the coroutine Tell. Tell waits, tests and acts, and at a dialogue it leaves its
 * place in m_talk, from where OnDialogueEvent starts a new Tell or the list for a skip. Lists
 * compete for the objective line through a counter in the shared state.
 */
#include "framework/scene/Steps.h"

#include <algorithm>

#include "client/Character.h"
#include "client/Client.h"
#include "client/ScriptLibrary.h"
#include "client/Surroundings.h"
#include "framework/EntityEffects.h"
#include "framework/scene/CutScene.h"

Step Step::After(float seconds) const {
  Step later = *this;
  later.after = seconds;
  return later;
}

Steps::Steps(Step step) : m_steps(std::make_shared<const std::vector<Step>>(1, std::move(step))) {}

Steps::Steps(const Step* first, const Step* last) {
  // An empty range leaves m_steps null, because empty() tests the pointer and not the size of a
  // vector.
  if (first != last) m_steps = std::make_shared<const std::vector<Step>>(first, last);
}

Steps::Steps(std::initializer_list<Steps> parts) {
  std::vector<Step> all;
  // Flattens nested lists: {A, {B, C}} becomes A, B, C, so a place in a list is always a single
  // pointer.
  for (const Steps& part : parts) all.insert(all.end(), part.begin(), part.end());
  if (!all.empty()) m_steps = std::make_shared<const std::vector<Step>>(std::move(all));
}

void Steps::Describe(Surroundings& surroundings) const {
  for (const Step& step : *this) {
    surroundings.spawners.insert(surroundings.spawners.end(), step.spawners.begin(), step.spawners.end());
    surroundings.releases.insert(surroundings.releases.end(), step.releases.begin(), step.releases.end());
    if (!step.boards.empty()) surroundings.boards.emplace_back(step.boards);
    if (!step.portal.empty()) surroundings.portals.emplace_back(step.portal);
  }
}

const Steps StepScript::nothing;

void StepScript::Take(const Steps& steps, const void* passage, const Steps& ifSkipped) {
  // The Place holds its own share of the steps, so next stays valid even when the caller's list
  // was a temporary. It only points to ifSkipped, which therefore has to outlive the run.
  self.Run(Tell({steps, steps.begin(), passage, &ifSkipped}));
}

Routine StepScript::Tell(Place place) {
  // Remembers the latest objective line. If this is 4, the list's own objective makes it 5; should
  // another list then make it 6, the next objective here finds 5 and 6 unequal and is dropped, and
  // so are the later ones of this run.
  int lines = self.shared.objectiveLines;
  while (place.next != place.steps.end()) {
    const Step& step = *place.next++;
    if (step.after > 0) {
      ++m_waiting;
      co_await WaitForSecond(step.after);
      --m_waiting;
    }
    // Tested after the wait, so that it sees the scene as it is when the step is due. A list
    // broken off here doesn't report its passage.
    if (step.onlyIf && !step.onlyIf(self)) co_return;
    if (step.objective) {
      if (lines != self.shared.objectiveLines) continue;
      lines = ++self.shared.objectiveLines;
    }
    if (step.take) step.take(self);
    if (!step.dialogue) continue;
    // Stored before the dialogue opens, so that a close event finds it. As next already stands
    // behind this step, next[-1] is the dialogue itself. If PlayDialogue answers false, the place
    // is dropped and the list goes on at once.
    m_talk = place;
    if (PlayDialogue(self, *step.dialogue)) co_return;
    m_talk.reset();
  }
  if (place.passage) client.log.Reached(place.passage);
}

void StepScript::OnDialogueEvent(int type, int dialogue, bool skipped) {
  if (type != Vornesk::ENUM_DIALOGUE_EVENT_UICLOASE || !m_talk) return;
  const Step& talk = m_talk->next[-1];
  // A skip may name a later part of the dialogue, and one that was opened since has taken its place.
  DialogueManager* dialogues = client.game.GetDialogueManager();
  const bool isLast = dialogues && dialogue == dialogues->GetCurDialogueIndex();
  if (!skipped && dialogue != talk.dialogue && !isLast) return;
  // Emptied before anything runs on, since the new Tell may store its next dialogue here, and a
  // second close event must not resume the same place. The copy also keeps talk valid, which
  // refers into its steps.
  const Place over = *std::exchange(m_talk, {});
  if (skipped && !talk.goesOnIfSkipped && !over.ifSkipped->empty()) {
    // No further list is passed for a skip, so skipping a dialogue inside this one goes on with
    // its next step.
    Take(*over.ifSkipped, over.ifSkipped);
  } else {
    self.Run(Tell(over));
  }
}

void StepScript::OnDestroy() {
  if (DialogueManager* dialogues = client.game.GetDialogueManager())
    dialogues->UnRegisterEvent(&self, Vornesk::ENUM_DIALOGUE_EVENT_UICLOASE);
}

void ShowObjective(SceneEntity& anyone, int text) {
  if (UIManager* ui = anyone.client.game.GetUIManager()) ui->ShowMissionUI(text);
}

void FireTrigger(Client& client, std::string_view key) {
  if (SceneEntity* trigger = client.scene.GetEntity(key)) trigger->MyTriggerAllTargets();
}

Step Wait(float seconds) { return {.after = seconds}; }
Step OnlyIf(std::function<bool(SceneEntity& self)> condition) { return {.onlyIf = std::move(condition)}; }
Step Talk(int dialogue) { return {.dialogue = dialogue}; }
Step TalkAndGoOn(int dialogue) { return {.dialogue = dialogue, .goesOnIfSkipped = true}; }

Step ShowUIs() {
  return {[](SceneEntity& self) {
    if (GamePlayingModule* module = self.client.game.GetGamePlayingModule())
      module->ShowCurrentShowingUIs(true);
  }};
}

Step Objective(int text) {
  return {.take = [text](SceneEntity& self) { ShowObjective(self, text); }, .objective = true};
}

Step WarnOfBoss() {
  return {[](SceneEntity& self) {
    if (UIManager* ui = self.client.game.GetUIManager()) ui->OnShowBossBornWarn();
  }};
}

// Unlike WithAll, passes over missing effects and still changes the others. The keys are copied
// because the array behind an initializer_list doesn't outlive the call; the text they view has
// to.
static Step SetEffectsVisible(std::initializer_list<std::string_view> keys, bool visible) {
  return {[keys = std::vector(keys), visible](SceneEntity& self) {
    for (std::string_view key : keys) {
      if (ParticleEffect* effect = self.client.scene.GetEffect(key)) effect->SetVisible(visible);
    }
  }};
}

Step ShowEffects(std::initializer_list<std::string_view> keys) { return SetEffectsVisible(keys, true); }
Step HideEffects(std::initializer_list<std::string_view> keys) { return SetEffectsVisible(keys, false); }

// Does something with all things of these keys, or nothing when the scene lacks one of them.
template <class Thing, class Base>
static Step WithAll(std::initializer_list<std::string_view> keys,
                    Thing* (SceneContext::*find)(std::string_view), void (Base::*act)()) {
  // Base is deduced apart from Thing because a pointer to an inherited method has the type of the
  // class that declares it.
  return {[=, keys = std::vector(keys)](SceneEntity& self) {
    std::vector<Thing*> things;
    for (std::string_view key : keys) things.push_back((self.client.scene.*find)(key));
    if (std::find(things.begin(), things.end(), nullptr) != things.end()) return;
    for (Thing* thing : things) (thing->*act)();
  }};
}

Step RestartEffects(std::initializer_list<std::string_view> keys) {
  return WithAll(keys, &SceneContext::GetEffect, &ParticleEffect::Restart);
}
Step RemoveEffects(std::initializer_list<std::string_view> keys) {
  return WithAll(keys, &SceneContext::GetEffect, &ParticleEffect::Remove);
}
Step RemoveEntities(std::initializer_list<std::string_view> keys) {
  return WithAll(keys, &SceneContext::GetEntity, &SceneEntity::Remove);
}

Step SendEvent(std::string_view event, std::initializer_list<std::string_view> keys) {
  return {[event, keys = std::vector(keys)](SceneEntity& self) {
    for (std::string_view key : keys) {
      SceneEntity* entity = self.client.scene.GetEntity(key);
      auto* graph = entity ? entity->GetComponent<BehaviourGraph>() : nullptr;
      if (graph) graph->TriggerEvent(event);
    }
  }};
}

Step Fire(std::initializer_list<std::string_view> triggers) {
  return {.take =
              [keys = std::vector(triggers)](SceneEntity& self) {
                for (std::string_view key : keys) FireTrigger(self.client, key);
              },
          .releases = triggers};
}

Step FireOneOf(std::initializer_list<std::string_view> triggers) {
  const std::vector<std::string_view> keys = triggers;
  return {.take =
              [keys](SceneEntity& self) {
                // Three keys give last = 2 and an index from 0 to 2. The list must not be empty,
                // since last would then be -1.
                const int last = static_cast<int>(keys.size()) - 1;
                FireTrigger(self.client, keys[self.client.random.Whole(0, last)]);
              },
          .spawners = keys};
}

Step FadeIn(float seconds) {
  return {[seconds](SceneEntity& self) { FadeIn(self.client, seconds); }};
}

Step TeleportPlayer(Vector3 position) {
  return {[position](SceneEntity& self) {
    if (PlayerCharacter* player = self.client.vornesk.GetLocalPlayer()) player->Teleport(position);
  }};
}

Step PlaySound(std::string_view group, std::string_view event) {
  return {[=](SceneEntity& self) {
    if (PlayerCharacter* player = self.client.vornesk.GetLocalPlayer())
      player->PlaySoundOfEvent(group, event);
  }};
}

Step UnlockScreen() {
  return {[](SceneEntity& self) { self.client.game.UnLockScreen(); }};
}

Step EndDungeon() {
  // endsStory changes nothing in Tell; Story::End looks for it and Story::Consequences leaves such
  // a step out.
  return {.take =
              [](SceneEntity& self) {
                if (GameFightModule* fight = self.client.game.GetGameFightModule()) fight->SetDuplicateEnd();
              },
          .endsStory = true};
}
