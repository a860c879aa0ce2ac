// Activity 261: two players meet in a lobby and challenge a boss.
#include "framework/scene/BossChallenge.h"
#include "framework/scene/Guide.h"
#include "framework/scene/Lobby.h"

static const SceneScripts scene = {
    "261_HD_Activity_01",
    {
        {"261_MainLayer", Arrivals{"TimeTigger"}, PausesWarnings{},
         DisplaySetup{Display("SettingDisplay", false)}},
        {"TimeTigger", Lobby{.players = 2, .caption = 11980, .holdsInput = true}},
        {"Door_Trigger1", BossChallenge{.warns = true}},
        {"Door_Trigger2", BossChallenge{}},
    }};
