// Stages 471, 483 and 487 of the treasure map: an escort walks through them, and goes on after each wave.
#include "client/Client.h"
#include "client/SharedTable.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Story.h"

namespace {

// Nothing in these tables sets the switch to another value; they only let the escort go. The first
// stage does so at load, too, before a wave is cleared.
void LetEscortGo(SceneEntity& self) { self.client.shared.CangBaoTuSwitch = 0; }

Step Hint(int text) { return Narrate(text, 3); }

// The delays grow with the triggers, from 4 for Trigger1 to 70 for Trigger6. Clearing Trigger6,
// the last with a hint, ends the narration.
const SceneScripts first = {
    "471_CangBaoTu_1",
    {
        {"471_Mainlayer", AtLoad(LetEscortGo)},
        {"tishi_Trigger", Gates{.entered = {{"Trigger1", Hint(81000).After(4)},
                                            {"Trigger2", Hint(81001).After(20)},
                                            {"Trigger4", Hint(81002).After(35)},
                                            {"Trigger5", Hint(81003).After(50)},
                                            {"Trigger6", Hint(81009).After(70)}},
                                .cleared = {{"", LetEscortGo}, {"Trigger6", EndNarration()}}}},
    }};

// Trigger6 serves two gates: one shuts Door_5 for it, the other shows its hint and ends it.
// Letting the escort go is left to Door_Trigger.
const SceneScripts second = {
    "483_CangBaoTu_13",
    {
        {"Door_Trigger", Gates{.shuts = {{"Trigger4", "Door_4"}, {"Trigger6", "Door_5"}},
                               .opens = {{"Trigger3", "Door_1"}, {"Trigger5", "Door_2"}},
                               .cleared = {{"", LetEscortGo}}}},
        {"tishi_Trigger",
         Gates{.entered = {{"Trigger6", Hint(81290)}}, .cleared = {{"Trigger6", EndNarration()}}}},
    }};

// No trigger stands in both lists: 1, 4 and 7 shut a door, 3 and 5 open one.
const SceneScripts third = {
    "487_CangBaoTu_17",
    {
        {"Door_Trigger",
         Gates{.shuts = {{"Trigger1", "Door_3"}, {"Trigger4", "Door_4"}, {"Trigger7", "Door_5"}},
               .opens = {{"Trigger3", "Door_1"}, {"Trigger5", "Door_2"}},
               .cleared = {{"", LetEscortGo}}}},
    }};

}  // namespace
