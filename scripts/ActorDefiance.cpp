// What the hero shouts at its enemies, in any scene.
#include "framework/scene/Shouts.h"

// The voices have names because the lists below repeat them.
static const Voice tieDan = {"ZhuJue_TieDan", "Shout_TIEDAN_Defiance"};
static const Voice xuanYuanHuang = {"ZhuJue_XuanYuanHuang", "Shout_XYH_Defiance"};
static const Voice suRuoQin = {"ZhuJue_SuRuoQin", "Shout_SRQ_Defiance"};
// Shared by the two plain scripts. The vector copies the voices as the program starts, so they
// have to be defined above it.
static const std::vector<Voice> defiance = {tieDan, xuanYuanHuang, suRuoQin};

static const Voice victory = {"ZhuJue_SuRuoQin", "Shout_SRQ_Win"};

// The two trigger scripts list five voices instead of three, with ZhuJue_SuRuoQin in the last
// three places.
static const Scripts<Shout> scripts = {
    {"Scripts/ActorDefiance", {Shout::OnEntry, defiance}},
    {"Scripts/ActorDefiance_1", {Shout::WhenFired, defiance}},
    {"Scripts/ActorDefiance_VolumeTrigger",
     {Shout::OnCharacterEntry, {tieDan, xuanYuanHuang, suRuoQin, suRuoQin, suRuoQin}}},
    {"Scripts/ActorDefiance_RPGTrigger",
     {Shout::WhenFired,
      {{"ZhuJue_TieDan", "Shout_TIEDAN_Win"},
       {"ZhuJue_XuanYuanHuang", "Shout_XYH_Win"},
       victory,
       victory,
       victory},
      1}},
};
