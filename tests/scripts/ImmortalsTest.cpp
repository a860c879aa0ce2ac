// The immortals of a player: who comes when he calls, what is particular about some, and how the city shows
// them.
#include "client/GlobalScript.h"
#include "headless/characters/Ally.h"
#include "headless/characters/Element.h"
#include "scripts/ImmortalSkill/Immortals.h"
#include "tests/Fixture.h"

namespace {

struct ImmortalsTest : Fixture {
  ImmortalsTest() { world.ownedImmortals = {-1, 1016, 1002, 1005, 1007, 1009}; }

  template <class Kind = Ally>
  Kind* Summoned() {
    // Gives the first thing of that type, or null. The world keeps ownership, so the pointer must
    // not be used after the thing has gone.
    for (const auto& thing : world.things) {
      if (auto* found = dynamic_cast<Kind*>(thing.get())) return found;
    }
    return nullptr;
  }
  void Prompt(int immortal) {
    // Needs a player in world.hero, through whom the call goes to the script.
    world.hero->Call([&](Script& script) { script.FirePromptSkill(immortal); });
  }
  // How far ahead of the player it appears.
  std::string Distance(float waits) {
    world.Run(waits);
    const Ally* immortal = Summoned();
    // The place is read before the world runs on, because the immortal is gone 15 seconds later
    // and the pointer with it. The next case then starts with nobody there.
    const std::string distance = immortal ? fmt::format("{}", immortal->position.x) : "nobody";
    world.Run(15);
    EXPECT_EQ(Summoned(), nullptr) << "the client sends it away";
    return distance;
  }
};

TEST_F(ImmortalsTest, ComeToTheirPlacesIfThePlayerOwnsThem) {
  Hero& hero = Player({0, 0, 0});
  // Places are x coordinates, and the player stands at 0: 1002 comes 200 ahead when prompted but
  // 300 when the hero uses the skill, and 1005 then comes 30 behind him.
  const struct {
    int id;
    std::string prompted;
    std::string fired;
  } cases[] = {{1002, "200", "300"},       {1005, "200", "-30"},       {1009, "0", "0"},
               {1004, "nobody", "nobody"}, {1016, "nobody", "nobody"}, {-1, "nobody", "nobody"}};
  for (const auto& [id, prompted, fired] : cases) {
    SCOPED_TRACE(id);
    Prompt(id);
    EXPECT_EQ(Distance(0), prompted);
    hero.Use(id);
    EXPECT_EQ(Distance(0.05f), fired);
    EXPECT_EQ(hero.state, Vornesk::kIdling);
  }
  EXPECT_EQ(Calls("OnStartSkillAutoStatusBySkillIndex"), Lines{"1005"});  // when prompted
}

TEST_F(ImmortalsTest, JiaoMoWangArrivesWhereHisWarningWasShown) {
  Hero& hero = Player({0, 0, 0});
  Prompt(1007);
  EXPECT_EQ(Calls("CreateEffect"),
            Lines{"(-200, 0, 0), Particles\\TX_SJ_JiaoMoWang_ChuSheng_01.xml, yujing"});
  // The player moves off during the wait. The immortal still comes to x = -200, where the effect
  // was, and not to 500 - 200 = 300.
  hero.position.x = 500;
  world.Run(0.9f);
  EXPECT_EQ(Summoned(), nullptr);
  world.Run(0.2f);
  ASSERT_NE(Summoned(), nullptr);
  EXPECT_EQ(Summoned()->position, Vector3(-200, 0, 0));

  Prompt(1007);  // and the player leaves before it comes
  hero.Remove();
  world.Frame();
  // Prompt() reaches the player through this pointer, so it is cleared once he is removed. The 20
  // seconds also let the first immortal leave, so nobody may be left.
  world.hero = nullptr;
  world.Run(20);
  EXPECT_EQ(Summoned(), nullptr);
}

TEST_F(ImmortalsTest, AKeyEndsTheCallOnlyFromItsBreakTimeOn) {
  Hero& hero = Player();
  hero.Use(1002);
  world.Frame();
  // The key is held from here on. After 1.28 seconds it has not ended the call and after 1.48 it
  // has, so the break time lies between them.
  hero.input.q = true;
  world.Run(1.28f);
  EXPECT_EQ(hero.state, Vornesk::kSkillAttacking);
  world.Run(0.2f);
  EXPECT_EQ(hero.state, Vornesk::kIdling);
}

TEST_F(ImmortalsTest, TheClientDecidesWhenAFallenOneGoes) {
  Player();
  for (int immortal : {1002, 1005}) {
    Prompt(immortal);
    Summoned()->Call([](Script& script) { script.OnDie(); });
    Summoned()->Remove();
    world.Frame();
  }
  EXPECT_EQ(Calls("SetDeathDissolveDelay"), Lines());
}

TEST_F(ImmortalsTest, WuShengIsAGiantUntilHisFirstAttack) {
  Player();
  Prompt(1002);
  Ally& immortal = *Summoned();
  const auto sizeAfter = [&](std::string_view event) {
    immortal.Call([&](Script& script) { script.OnAnimationEvent(event, 0); });
    return immortal.scale.x;
  };
  EXPECT_EQ(sizeAfter("Effect_HuangGuWuSheng_Spawn_01"), 1.5f);
  EXPECT_EQ(sizeAfter("Skill_SecondAttack"), 1.5f);
  // The first attack brings the size back to 1; the second one, sent before it, changed nothing.
  EXPECT_EQ(sizeAfter("Skill_FirstAttack"), 1);
}

TEST_F(ImmortalsTest, TheClonesOfNeZhaComeActAndGoWithHisSkills) {
  Player();
  Prompt(1009);
  Ally& immortal = *Summoned();
  immortal.hasWill = false;
  const auto eventsIn = [&](int skill) {
    journal.calls.clear();
    immortal.StartSkill(skill);
    world.Run(6);
    std::string events;
    for (const std::string& event : Calls("TriggerEvent")) events += event + " ";
    return events;
  };
  // Three clones get two events each, and all three have appeared before the first one acts.
  EXPECT_EQ(eventsIn(1213), "ChuSheng ChuSheng ChuSheng ShowTime ShowTime ShowTime ");
  EXPECT_EQ(journal.All("clone 1").size(), 2u);
  EXPECT_EQ(Calls("SetVisible"), Lines(2, "true"));
  immortal.Call([](Script& script) { EXPECT_EQ(script.OnLeaf("PlayerAction"), NodeStatus::SUCCESS); });
  EXPECT_EQ(eventsIn(1214), "Die Die Die ");
  // No child is left after the three Die events, so the same skill cast again finds nobody.
  EXPECT_EQ(immortal.GetChild(0), nullptr);
  EXPECT_EQ(eventsIn(1214), "");  // there is nobody left to tell
}

TEST_F(ImmortalsTest, ADummyGoesAfterItsTimeAlsoWithoutAnAnimation) {
  Hero& hero = Player();
  // Both rounds use the name "dummy", so the first element must be gone before the second is put.
  for (const auto fire : {&ImmortalDummy::Fire_ImmortalSkill_DaSheng, &ImmortalDummy::Fire_ShenLiKuangSha}) {
    Element& element = world.Put<Element>("dummy", Vector3(0), hero);
    element.Attach("Scripts/ImmortalSkill/ImmortalDummyFunction");
    (element.GetScript<ImmortalDummy>()->*fire)(20);
    world.Run(19.9f);
    EXPECT_NE(world.Find("dummy", false), nullptr);
    world.Run(0.2f);
    EXPECT_EQ(world.Find("dummy", false), nullptr);
  }
  EXPECT_EQ(Calls("SetWordVar"), Lines{"nFiredSkillID, 39"});
}

struct ShowcaseTest : Fixture {
  // The calls on the entities of the stage, as "entity call(arguments)"
  Lines Stage() {
    Lines calls;
    // Keeps three kinds of calls and drops the rest, then clears the journal, so each use tells
    // what happened since the last.
    for (const Journal::Call& call : journal.calls) {
      if (call.name == "SetVisible" || call.name == "TriggerEvent" || call.name == "ImmortalComposeFinish")
        calls.push_back(fmt::format("{} {}({})", call.who, call.name, call.arguments));
    }
    journal.calls.clear();
    return calls;
  }
  Figure& Model(std::string key) { return world.Put<Figure>(std::move(key), Vector3(0)); }

  GlobalScript& showcase = world.Global("Scripts/Immortal");
  Figure& first = Model("Immortal_QiQiaoDaSheng");
  Figure& second = Model("Immortal_HuangGuWuSheng");
  ShowcaseTest() { world.game.module = Vornesk::GameModule_PlayingCity; }
};

TEST_F(ShowcaseTest, ShowsOneModelAtATimeBeforeTheCamera) {
  EXPECT_EQ(showcase.GetImmortalObjectkey(1006), "Immortal_JinPoTian_JM");
  EXPECT_EQ(showcase.GetImmortalObjectkey(1016), "");
  // The first number is shown and the second hidden, hiding first: with 1001 for both, the other
  // order would leave the model invisible. 1016 has no key, so there is nothing to hide.
  showcase.ChangeImmortalID(1001, 1002);
  showcase.ChangeImmortalID(1001, 1001);
  showcase.ChangeImmortalID(1002, 1016);
  EXPECT_EQ(Stage(),
            (Lines{"Immortal_HuangGuWuSheng SetVisible(false)", "Immortal_QiQiaoDaSheng SetVisible(true)",
                   "Immortal_QiQiaoDaSheng SetVisible(false)", "Immortal_QiQiaoDaSheng SetVisible(true)",
                   "Immortal_HuangGuWuSheng SetVisible(true)"}));

  showcase.Immortal_Show(1001, 1);
  EXPECT_EQ(Stage(), Lines()) << "no camera looks";
  world.Add("Camera01", {1, 0, 0});
  world.Add("Camera02", {2, 0, 0});
  Player().GetComponent<CAdventureCamera>()->SetEnabled(true);
  first.orientation = {10, 20, 30};
  // View 1 flies to Camera01 and view 2 to Camera02; view 0 starts no flight but still sends the
  // event.
  for (int view : {1, 0, 2}) showcase.Immortal_Show(1001, view);
  EXPECT_EQ(Calls("FlyPos"), (Lines{"(1, 0, 0)", "(2, 0, 0)"}));
  EXPECT_EQ(first.orientation, Vector3(-150, 20, 30));
  EXPECT_EQ(Calls("TriggerEvent"), Lines(3, "TakeControl"));
}

TEST_F(ShowcaseTest, ComposesImmortalsWithoutMixingThemUp) {
  world.Add("beijing1");
  Model("SJ_ResumeEffectEntity");
  const std::string shownFirst = "Immortal_QiQiaoDaSheng SetVisible(true)";
  showcase.Immortal_Compose(1001);
  EXPECT_EQ(Stage(), (Lines{"beijing1 SetVisible(true)", "SJ_ResumeEffectEntity SetVisible(true)",
                            "SJ_ResumeEffectEntity TriggerEvent(TakeControl)"}));
  // Two compositions overlap from here: the first began at 0 and the second begins at 1 second. By
  // 2.4 only the first model has come, by 3.9 the city has been told of the first, and by 4.9 of
  // the second.
  world.Run(1);
  showcase.Immortal_Compose(1002);
  Stage();
  world.Run(1.4f);
  EXPECT_EQ(Stage(), (Lines{"SJ_ResumeEffectEntity SetVisible(false)", shownFirst,
                            "Immortal_QiQiaoDaSheng TriggerEvent(TakeControl)"}));
  world.Run(1.5f);
  EXPECT_EQ(Stage().back(), "city ImmortalComposeFinish()");
  // Closing the first leaves beijing1 visible, since the second is still running.
  showcase.Immortal_ComposeFinish(1001);
  EXPECT_EQ(Stage(), Lines{"Immortal_QiQiaoDaSheng SetVisible(false)"});
  world.Run(1);
  EXPECT_EQ(Stage(), Lines{"city ImmortalComposeFinish()"});
  showcase.Immortal_ComposeFinish(0);  // whatever it names
  EXPECT_EQ(Stage(), (Lines{"Immortal_HuangGuWuSheng SetVisible(false)", "beijing1 SetVisible(false)"}));

  showcase.Immortal_Compose(1001);
  showcase.Immortal_ComposeFinish(1001);  // the player closes it before the model has come
  Stage();
  world.Run(4);
  EXPECT_EQ(Stage(), (Lines{"SJ_ResumeEffectEntity SetVisible(false)", "city ImmortalComposeFinish()"}));

  for (int immortal : {1001, 1002}) showcase.Immortal_Compose(immortal);
  // Here the newer one is closed, and the background goes although the older was never closed.
  showcase.Immortal_ComposeFinish(1002);  // the player left the city before the first one's
  EXPECT_EQ(Stage().back(), "beijing1 SetVisible(false)");
}

}  // namespace
