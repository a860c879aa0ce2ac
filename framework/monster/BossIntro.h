// A boss's intro camera: what it switches off for the player, and how the boss gets its name on the screen.
#pragma once
#include <string_view>

class SceneEntity;

enum class Intro {
  None,
  Shared,      // idles the player, warns, keeps the boss sharp and shows its name
  Pass,        // shows the camera-pass movie at the end
  PassAndMap,  // the same, and hides the camera's input map meanwhile
  Map,
  Plain,
};

void StartBossIntro(Intro intro, SceneEntity& boss);
void OnBossIntroEvent(Intro intro, SceneEntity& boss, std::string_view event);
void EndBossIntro(Intro intro, SceneEntity& boss);

// "UI/Bosscamerapass.swf", the banner that announces a boss. Nobody takes it down.
void ShowBossBanner(SceneEntity& anyone);
