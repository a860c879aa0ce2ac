// Entities with a visual effect of their own.
#include "framework/EntityEffects.h"

#include "framework/Registry.h"

static const MixedScripts effects = {
    {"Scripts/Util/FadeOutEffect", Alone<FadeOutEffect>{}},
};
