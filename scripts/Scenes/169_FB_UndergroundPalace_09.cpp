// Dungeon 169, UndergroundPalace 09: a story releases the boss.
#include "client/Client.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Hides two figures early on and brings them back in a cutscene that lets the boss loose. Entry to
// ModelTrigger makes ShiTuoWang and BaiYanMoJun invisible; entry to StoryTrigger starts ambush,
// whose shows list holds both. Its one event plays the dialogue, closes the story and then fires
// MonsterTrigger3 and BossTrigger. The surprise needs ModelTrigger to be entered before
// StoryTrigger.
static const Story ambush = {
    .cast = {"SunWuKong", "YuRongWang", "MiHouWang", "ShiTuoWang", "BaiYanMoJun", {"Camera", "Story_Camera"}},
    .shows = {"SunWuKong", "YuRongWang", "MiHouWang", "ShiTuoWang", "BaiYanMoJun"},
    .starts = {"Camera"},
    .events = {{"Event_JuQing_169_01", {Talk(431), Close(), Fire({"MonsterTrigger3", "BossTrigger"})}}}};

// They stand there from the start, and come as a surprise.
static void HideAmbush(SceneEntity& self) {
  // Both names must stay in the shows list of ambush, or the figures would be hidden here with
  // nothing in this scene to bring them back.
  for (std::string_view key : {"ShiTuoWang", "BaiYanMoJun"}) {
    // A figure that is not there is passed over, and the other one is still hidden.
    if (SceneEntity* figure = self.client.scene.GetEntity(key)) figure->SetVisible(false);
  }
}

// Door_1 is in both lists under different triggers: MonsterTrigger1 opens it and MonsterTrigger2
// shuts it. MonsterTrigger2 also opens Door_2.
static const SceneScripts scene = {
    "169_FB_UndergroundPalace_09",
    {
        {"Scene_Script", OpeningDialogue{431}},
        {"TitleWord_169", TitleCard{70014, 70053, 70073}},
        {"Subititle_Trigger_169_InstantTalk00", Subtitles{{4.5f, 0, 40153, 71376}}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger2", "Door_1"},
                                         {"MonsterTrigger4", "Door_4"},
                                         {"MonsterTrigger6", "Door_7", Objective(70321)}},
                               .opens = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_2"},
                                         {"MonsterTrigger4", "Door_5"},
                                         {"MonsterTrigger5", "Door_6"}},
                               .showGateEffect = true,
                               .cleared = {{"MonsterTrigger1", Objective(70320)}}}},
        {"ModelTrigger", OnEntry(HideAmbush)},
        {"StoryTrigger", OnEntry(ambush)},
        {"Story_Camera", ambush},
    }};
