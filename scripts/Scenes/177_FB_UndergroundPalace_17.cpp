// Dungeon 177, UndergroundPalace 17.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Subtitles.h"

// Sets up an opening dialogue, a run of subtitles and one gate. The first three subtitles are for
// everyone; the last three are wrapped in ForTieDan, ForXuanYuanHuang and ForSuRuoQin, so each of
// those is meant for one hero.
static const SceneScripts scene = {
    "177_FB_UndergroundPalace_17",
    {
        {"Scene_Script_177", OpeningDialogue{542}},
        {"Subititle_Trigger_177_1", Subtitles{{4.2f, 0.1f, 40267, 71450},
                                              {4.2f, 0, 40268, 71451},
                                              {4.3f, 0, 40269, 71452},
                                              ForTieDan({4.3f, 0, 40005, 71453}),
                                              ForXuanYuanHuang({4.3f, 0, 40006, 71454}),
                                              ForSuRuoQin({4.3f, 0, 40007, 71455})}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}}}},
    }};
