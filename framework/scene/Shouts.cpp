/*
 * Plays a shout in the voice of the local player's profession, some time after the chosen event.
 * The event handlers all lead to BeginAt, which counts the firings and lets one ShoutLater run at
 * a time.
 */
#include "framework/scene/Shouts.h"

#include "client/Character.h"
#include "client/Client.h"
#include "client/Surroundings.h"

void Shout::Describe(Surroundings& surroundings) const {
  surroundings.entered = start != WhenFired;
  surroundings.passages.push_back({this, "shout"});
}

void ShoutScript::OnAfterSceneLoaded() {
  TriggerTimes = static_cast<int>(self.GetExposed("TriggerTimes", 1.f));
}

void ShoutScript::BeginAt(Shout::Start now) {
  // An event of another kind is turned away before it can count. With TriggerTimes at 3, the third
  // firing brings it to 0 and shouts.
  if (m_shout.start != now || --TriggerTimes > 0 || std::exchange(IsTriggered, true)) return;
  self.Run(ShoutLater());
}

Routine ShoutScript::ShoutLater() {
  co_await WaitForSecond(self.GetExposed("dalayTime", m_shout.dalayTime));
  ShoutNow();
  if (!self.GetExposed("IsLoop", false)) co_return;
  IsTriggered = false;
  // When looping, each later firing is enough by itself; the level's count applies to the first
  // shout only.
  TriggerTimes = 1;
}

void ShoutScript::ShoutNow() {
  // The last two wait for professions to come.
  constexpr std::string_view names[] = {"TIEDAN", "XYH", "SRQ", "YULIU1", "YULIU2"};
  client.log.Reached(&m_shout);
  PlayerCharacter* player = client.vornesk.GetLocalPlayer();
  // The same number indexes names, so voices must not hold more entries than names does.
  if (!player || player->GetProfession() >= m_shout.voices.size()) return;
  const Voice& voice = m_shout.voices[player->GetProfession()];
  const std::string name(names[player->GetProfession()]);
  player->PlaySoundOfEvent(self.GetExposed("StrGroup_" + name, std::string(voice.group)),
                           self.GetExposed("StrEvent_" + name, std::string(voice.event)));
}

template Behaviour::Behaviour(Shout);
