// Dungeon 343, BattleShip 03.
#include "client/Character.h"
#include "client/Client.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Story.h"

namespace {

// Shuts for characters only.
struct CharacterGates : Gates {
  using Script = class CharacterGateScript;
};
// Moves the gates from object entry to character entry; the rules themselves and the way they are
// carried out stay with GateScript.
class CharacterGateScript : public GateScript {
 public:
  CharacterGateScript(SceneEntity& self, const CharacterGates& gates) : GateScript(self, gates) {}
  // The empty body keeps entering objects from shutting the gates. Without it the inherited
  // handler would answer them too.
  void OnObjectEnter(SceneEntity&) override {}
  // The call has to name GateScript: a plain OnObjectEnter would be dispatched to the empty
  // override above and do nothing.
  void OnCharacterEnter(Character& other) override { GateScript::OnObjectEnter(other); }
};

// Holds back the lines spoken when MonsterTrigger2 is cleared until Door_2 has no Times left.
const Step onceGateIsOpen = OnlyIf([](SceneEntity& self) {
  SceneEntity* gate = self.client.scene.GetEntity("Door_2");
  // A missing door counts as not open. With Times at 1 the answer is false, at 0 or -1 it is true.
  return gate && gate->shared.Times <= 0;
});

// Door_2 is the counted door and also the one onceGateIsOpen reads, so renaming it means changing
// both places. MonsterTrigger4 shuts Door_5 from Door_Trigger2 and from Door_Trigger3, but only
// the latter reacts to characters alone.
const SceneScripts scene = {
    "343_FB_BattleShip_03",
    {
        {"Door_Trigger1",
         Gates{.shuts = {{"MonsterTrigger1", "Door_2"}},
               .rise = 1000,
               .fall = -1000,
               .counted = {"Door_2"},
               .cleared = {{"MonsterTrigger2",
                            {onceGateIsOpen,
                             Say({ForTieDan({6, 0, 40005, 71804, "Story_341", "Voice_Story_341_02"}),
                                  ForXuanYuanHuang({6, 0, 40006, 71805, "Story_341", "Voice_Story_341_03"}),
                                  ForSuRuoQin({8, 0, 40007, 71806, "Story_341", "Voice_Story_341_04"})})}}}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_3"},
                                          {"MonsterTrigger4", "Door_5"},
                                          {"MonsterTrigger5", "Door_6"}},
                                .rise = 1000,
                                .opens = {{"MonsterTrigger3", "Door_4"}},
                                .fall = -1000,
                                .entered = {{"MonsterTrigger4", Say({{3, 0.8f, 40044, 71807, "Story_341",
                                                                      "Voice_Story_341_05", false},
                                                                     {3, 0, 40044, 71808}})}}}},
        {"Door_Trigger3", CharacterGates{{.shuts = {{"MonsterTrigger4", "Door_5"}}, .rise = 1000}}},
    }};

}  // namespace
