// Dungeon 167, UndergroundPalace 07.
#include "framework/scene/Openings.h"
#include "framework/scene/Subtitles.h"

// Sets up a title card and one trigger with four subtitle entries. The last three differ only in
// their two ids, the first also in its leading values 4.1 and 0.5.
static const SceneScripts scene = {
    "167_FB_UndergroundPalace_07",
    {
        {"TitleWord_167", TitleCard{70030, 70064, 70084}},
        {"Subititle_Trigger_167_InstantTalk", Subtitles{{4.1f, 0.5f, 40271, 71457},
                                                        {4.2f, 0, 40005, 71458},
                                                        {4.2f, 0, 40006, 71459},
                                                        {4.2f, 0, 40007, 71460}}},
    }};
