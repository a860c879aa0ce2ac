/*
 * Lets the staged actions of a cut-scene run by the clock: OnGraphEvent queues the marks of the
 * next action, and Update hands them to the scripts one by one.
 */
#include "headless/characters/Actor.h"

#include "headless/world/World.h"

Actor::Actor(World& world, std::string key)
    : SceneEntity(world.client), Figure(world, std::move(key), {0, 0, 0}) {}

void Actor::OnGraphEvent(std::string_view name) {
  if (name != "ShowTime") return Tell("plays {}", name);
  Tell("acts");
  for (const auto& thing : world.things) {  // the story goes on, whoever tells it
    if (auto* actor = dynamic_cast<Actor*>(thing.get())) actor->m_waits = false;
  }
  if (actions.empty()) return;
  // A camera without marks only flies by, and gives the view back itself.
  const bool tells = !actions.front().empty();
  if (tells && GetKey().find("Camera") != std::string::npos) world.game.playing.view = false;
  m_marks.insert(m_marks.end(), actions.front().begin(), actions.front().end());
  actions.pop_front();
  m_nextMark = 1;
}

void Actor::Update(float dt) {
  Thing::Update(dt);
  // The countdown comes last in the condition, so that it stands still during a dialogue or a
  // wait.
  if (m_marks.empty() || m_waits || world.game.dialogues.Open() || (m_nextMark -= dt) > 0) return;
  m_nextMark = 1;
  // Taken off the queue first, since a script may start another action in the call.
  const std::string mark = m_marks.front();
  m_marks.pop_front();
  world.lastProgress = world.clock.now;
  Call([&](Script& script) { script.OnAnimationEvent(mark, 0); });
  m_waits = world.game.dialogues.Open();
}
