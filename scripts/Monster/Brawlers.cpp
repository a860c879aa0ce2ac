// Small monsters of the story dungeon that their controller leads: the script only times their one blow.
#include "framework/monster/ScriptDriven.h"

static const Scripts<ControllerDriven> brawlers = {
    {"Scripts/Monster/JQFB/PT_BadDog_000", {.hits = 1.25f, .ends = 2, .pace = {250, 400}, .dissolve = 1.8f}},
    {"Scripts/Monster/JQFB/PT_KL_000",  // pushes its target about, and never hurts it
     {.hits = 0.2f,
      .ends = 1.1f,
      .damages = false,
      .rootMotion = false,
      .pace = {250, 300},
      .dissolve = 1.8f}},
    {"Scripts/Monster/JQFB/JY_WXJGM_000",
     {.hits = 1.2f,
      .ends = 2.67f,
      .range = 350,
      .pace = {.slow = 250, .fast = 300, .changes = false},
      .dissolve = 1.4f}},
};
