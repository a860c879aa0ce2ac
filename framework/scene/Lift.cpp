/*
 * Moves a platform along its legs with coroutines, and builds the steps by which other scripts
 * drive it by key. Board starts Leave, which waits and then awaits Ride; Depart starts Ride
 * directly; Ride awaits Travel for each leg. Every Ride takes a new number from m_rides, and a
 * routine that finds a newer one there gives up, so two rides never move the platform together. A
 * leg can be boarded or departed for only while its number is above m_reached.
 */
#include "framework/scene/Lift.h"

#include <fmt/format.h>

#include <algorithm>

#include "client/Client.h"
#include "client/SharedTable.h"
#include "client/Surroundings.h"
#include "framework/Windows.h"

void LiftScript::Board(int leg, std::optional<float> wait) {
  // Where no leg is ready yet, m_ready is 0 and so is the leg; 0 is not above m_reached, so Leave
  // never looks up a leg 0.
  if (leg == 0) leg = m_ready;
  if (!m_busy && leg > m_reached) self.Run(Leave(leg, wait.value_or(m_lift.wait)));
}

void LiftScript::MakeReady(int leg) {
  // The maximum keeps a late call for an earlier leg from taking readiness back: 2, then 1, stays
  // 2.
  m_ready = std::max(m_ready, leg);
  const std::string_view guide = m_lift.legs.at(leg - 1).guide;
  if (!guide.empty()) ShowEffects({guide}).take(self);
}

void LiftScript::Depart(int leg) {
  // Unlike Board this ignores m_busy, so it can overtake a boarding or a ride under way.
  if (leg > m_reached) self.Run(Ride(leg));
}

Routine LiftScript::Leave(int number, float wait) {
  const Lift::Leg& leg = m_lift.legs.at(number - 1);
  // Remembered before the wait: a Depart during it raises m_rides, and this boarding then ends
  // without a second ride.
  const int rides = m_rides;
  // Set before the wait, so that boarding again meanwhile does nothing.
  m_busy = true;
  if (leg.fences) SetHeights({"wall_1", "wall_2", "wall_3", "wall_4"}, *leg.fences).take(self);
  if (m_lift.holdsInput) TakeInput(true);
  Take(leg.boarded);
  co_await WaitForSecond(wait);
  if (m_rides == rides) co_await Ride(number);  // unless it has departed meanwhile
}

Routine LiftScript::Ride(int number) {
  const int ride = ++m_rides;
  // With three legs, boarded at 1: a lift that stops rides leg 1 only, any other rides 1, 2 and 3
  // in one go.
  const int last = m_lift.stops ? number : static_cast<int>(m_lift.legs.size());
  m_busy = true;
  // Where takesInput is false, this also gives back what holdsInput took at the boarding.
  TakeInput(m_lift.takesInput);
  Take(m_lift.departs);
  const std::string_view guide = m_lift.legs.at(number - 1).guide;
  if (!guide.empty()) RemoveEffects({guide}).take(self);

  for (; number <= last; ++number) {
    const Lift::Leg& leg = m_lift.legs.at(number - 1);
    co_await Travel(leg, ride);
    // A newer ride now owns m_busy, m_reached and the input, so they are left as they are.
    if (ride != m_rides) co_return;
    // Back home the count starts over, and the legs can be boarded again from the first.
    m_reached = leg.home ? 0 : number;
    if (number == last) {
      m_busy = false;
      Take(m_lift.arrives);
      TakeInput(false);
    }
    // Runs for the last leg too, after the lift's own arrives steps and the return of the input.
    Take(leg.arrived, &leg);
  }
}

Routine LiftScript::Travel(const Lift::Leg& leg, int ride) {
  const Vector3 from = self.GetPosition();
  if (leg.z) {
    // The sign gives the direction and also serves the loop's condition: going down to 0 from 10,
    // (0 - 10) * -200 is positive and it goes on; at -1 the product is negative and it stops.
    const float speed = *leg.z < from.z ? -m_lift.speed : m_lift.speed;
    do {
      co_await NextFrame();
      if (ride != m_rides) co_return;
      self.IncPosition({0, 0, speed * client.clock.step});
    } while ((*leg.z - self.GetPosition().z) * speed > 0);
    co_return;
  }
  // A coordinate that the leg leaves out keeps its present value; only the way home may change the
  // height.
  const Vector3 to = leg.home ? m_home : Vector3(leg.x.value_or(from.x), leg.y.value_or(from.y), from.z);
  const Vector3 angles = self.GetOrientation();
  const float turn = leg.heading.value_or(angles.x) - angles.x;
  // With seconds at 0 the loop is never entered, and the leg ends where it began.
  for (float passed = 0; passed < leg.seconds;) {
    co_await NextFrame();
    if (ride != m_rides) co_return;
    passed += client.clock.step;
    // Capped at 1, so the last frame lands exactly on the goal: 2.01 of 2 seconds still gives 1.
    const float part = std::min(passed / leg.seconds, 1.f);
    self.SetPosition(from + (to - from) * part);
    if (turn != 0) self.SetOrientation(angles + Vector3(turn * part, 0, 0));
  }
}

void LiftScript::OnDestroy() {
  StepScript::OnDestroy();
  // Covers a platform that is destroyed in the middle of a ride.
  TakeInput(false);
}

// One carriage may bring the player to the next: the stop of the first leaves the input to the second.
void LiftScript::TakeInput(bool taken) {
  Ref<SceneEntity>& carrier = client.shared.carrier;
  // Giving back twice, at the stop and again in OnDestroy, therefore changes nothing the second
  // time.
  if (!taken && carrier.get() != &self) return;
  carrier = taken ? &self : nullptr;
  SetPlayerInput(client, !taken);
}

void Lift::Describe(Surroundings& surroundings) const {
  surroundings.platforms.assign(platforms.begin(), platforms.end());
  // How many more legs must be made ready: two legs with stops and ready = 0 give 2. Without stops
  // a single ready leg is enough for the whole way.
  surroundings.clears = std::max((stops ? static_cast<int>(legs.size()) : 1) - ready, 0);
  int number = 0;
  for (const Leg& leg : legs) surroundings.passages.push_back({&leg, fmt::format("leg {}", ++number), true});
}

static LiftScript* FindLift(Client& client, std::string_view key) {
  SceneEntity* platform = client.scene.GetEntity(key);
  return platform ? platform->GetScript<LiftScript>() : nullptr;
}

// Skipped where the level has no such platform.
static Step OnPlatform(std::string_view key, std::function<void(LiftScript& lift)> act) {
  // The platform is looked up whenever the step runs, not when it is built. The key is kept as a
  // view, so its text must outlive the step.
  return {[=](SceneEntity& self) {
    if (LiftScript* lift = FindLift(self.client, key)) act(*lift);
  }};
}

Step Board(std::string_view platform, int leg, std::optional<float> wait) {
  Step board = OnPlatform(platform, [=](LiftScript& lift) { lift.Board(leg, wait); });
  board.onlyIf = [=](SceneEntity& self) { return FindLift(self.client, platform) != nullptr; };
  board.boards = platform;
  return board;
}
Step MakeReady(std::string_view platform, int leg) {
  return OnPlatform(platform, [=](LiftScript& lift) { lift.MakeReady(leg); });
}
Step Depart(std::string_view platform, int leg) {
  return OnPlatform(platform, [=](LiftScript& lift) { lift.Depart(leg); });
}

Step RideSounds(std::string_view group, std::string_view name) {
  // Both event names are formatted once and owned by the step, while the group remains a view.
  return {
      [group, start = fmt::format("{}_start", name), loop = fmt::format("{}_Loop", name)](SceneEntity& self) {
        for (const std::string& event : {start, loop}) PlaySound(group, event).take(self);
      }};
}

Step SetHeights(std::initializer_list<std::string_view> keys, float z) {
  // Copied into a vector because the array behind an initializer_list does not outlive the call.
  return {[keys = std::vector(keys), z](SceneEntity& self) {
    for (std::string_view key : keys) {
      SceneEntity* entity = self.client.scene.GetEntity(key);
      if (!entity) continue;
      const Vector3 position = entity->GetPosition();
      entity->SetPosition({position.x, position.y, z});
    }
  }};
}

Step SetRoadMark(int mark) {
  return {[mark](SceneEntity& self) { self.client.game.SetTargetRoadMark(mark); }};
}

template Behaviour::Behaviour(Lift);
