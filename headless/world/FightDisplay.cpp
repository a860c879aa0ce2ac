/*
 * Answers the scripts in place of the movies of a fight. Hear only notes requests and starts
 * films; the answers go out to all scripts with the next Update. PointAt and Tap play a guide's
 * hand and the player who follows it, and both set pointedSince anew.
 */
#include "headless/world/FightDisplay.h"

#include "client/Script.h"
#include "headless/world/World.h"

static constexpr std::string_view mainUi = "UI/UI_MainUi_01.swf";

void FightDisplay::Open() {
  m_world.movies.Load(mainUi, 0, 0);
  m_world.CallAll([](Script& script) { script.OnFightUIFinished(); });
}

void FightDisplay::Hear(std::string_view movie, std::string_view function, const std::string& arguments) {
  if (function == "Pause" && arguments == "false") m_film = 8;
  if (function == "showTitle")
    m_world.journal.Tell("caption", "text {}", arguments.substr(0, arguments.find(',')));
  // Films and captions count from any movie, requests only from the main one.
  if (movie != mainUi) return;
  if (function == "RequestSkillButtonInfo") m_asked.push_back(static_cast<Element>(std::stoi(arguments)));
  if (function == "RequestPlayerArmourBarInfo") m_asked.push_back(Armour);
  if (function == "RequestBossArmourBarInfo") m_asked.push_back(BossArmour);
  if (function == "RequestTuoGuanInfo") m_asked.push_back(AutoFight);
}

void FightDisplay::Update(float dt) {
  // The list is emptied first, so a request that a script makes in answer waits for the next
  // Update and does not disturb this loop.
  for (Element element : std::exchange(m_asked, {})) {
    const ScreenArea place = PlaceOf(element);
    m_world.CallAll([&](Script& script) { script.OnUISizeDataToDalo(place); });
  }
  // Ends a film once: with steps of 0.5, one of 8 seconds ends at the sixteenth.
  if (m_film <= 0 || (m_film -= dt) > 0) return;
  m_world.journal.Tell("film", "ends");
  m_world.CallAll([](Script& script) { script.OnExternalInterfaceCall("", "MovieEnd", {}); });
}

void FightDisplay::PointAt(ScreenArea place, int text) {
  constexpr std::string_view names[] = {"button A",   "button B",        "button C",
                                        "button D",   "the armour",      "the boss's armour",
                                        "auto-fight", "the thumb stick", "nothing known"};
  // Elements are told apart by x alone. If none fits, the count ends one past ThumbStick, at the
  // last name, and pointedAt stays as it was.
  int element = ButtonA;
  while (element <= ThumbStick && PlaceOf(static_cast<Element>(element)).x != place.x) ++element;
  if (element <= ThumbStick) pointedAt = static_cast<Element>(element);
  pointedSince = m_world.clock.now;
  m_world.journal.Tell("hint", "a hand points at {}, text {}", names[element], text);
}

void FightDisplay::Tap() {
  pointedSince = m_world.clock.now;
  m_world.journal.Tell("player", "taps there");
  if (pointedAt == AutoFight) {
    m_world.CallAll([](Script& script) { script.OnExternalInterfaceCall(mainUi, "SetAutoFight", {"true"}); });
  } else {
    m_world.CallAll([](Script& script) { script.OnGuideClickScreenTime(); });
  }
}

ScreenArea FightDisplay::PlaceOf(Element element) {
  // Each element needs an x of its own: AutoFight, the sixth after ButtonA, is at 50 + 900 = 950.
  return {50 + 150.f * static_cast<float>(element), 600, 100, 100};
}
