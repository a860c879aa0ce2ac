// The vaults tell their names a second after they have opened.
#include "framework/Windows.h"
#include "framework/scene/Story.h"

// The first caption text, 70358, is the same for all the vaults. The other two are copied into the
// step, because it runs after this function has returned.
static Story Name(int second, int third) {
  return AtLoad({Wait(1), [=](SceneEntity& self) { ShowSceneCaption(self.client, 70358, second, third); }});
}

static const MixedScripts vaults = {
    {"Assets/Scenes/265_HD_LongHunBaoKu_01/SceneScript", Name(70359, 70360)},
    {"Scripts/Scenes/269_HD_MoNengBaoKu_01/TitleWorld", Name(70361, 70362)},
    {"Scripts/Scenes/273_HD_JingJieBaoKu_01/TitleWorld", Name(70363, 70364)},
    {"Scripts/Scenes/281_HD_SangShiWeiCheng_01/TitleWorld", Name(70361, 10410)},
};
