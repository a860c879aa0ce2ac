// A boss's intro camera: what it takes from the player, and how the boss gets its name on the screen.
// Whatever the start takes comes back with the end of the camera, or with that of the boss.
#pragma once
#include <string_view>

class SceneEntity;

// .intro = Intro::Shared, or switches of the boss's own: {.plays = true, .map = true, .names = true}
struct Intro {
  bool plays = false;           // the start takes input and display
  bool map = false;             // and the camera's input map
  bool idlesPlayer = false;     // and stands the player still
  bool warns = false;           // warns of the boss, and keeps it sharp meanwhile
  bool warnsWhenAsked = false;  // warns at the event "BornWarn"
  bool names = false;           // shows the boss's name at "Camera_UI", the last event that it hears
  bool slowStop = false;        // at "SlowStop" the view fades in and goes back to the player
  bool banner = false;          // ends with the banner

  static const Intro None;
  static const Intro Shared;        // idles the player, warns, keeps the boss sharp and shows its name
  static const Intro Banner;        // shows the banner at the end
  static const Intro BannerAndMap;  // the same, and hides the camera's input map meanwhile
  static const Intro Map;
  static const Intro Plain;
};
inline constexpr Intro Intro::None = {};
inline constexpr Intro Intro::Shared = {
    .plays = true, .map = true, .idlesPlayer = true, .warns = true, .names = true};
inline constexpr Intro Intro::Banner = {.plays = true, .banner = true};
inline constexpr Intro Intro::BannerAndMap = {.plays = true, .map = true, .banner = true};
inline constexpr Intro Intro::Map = {.plays = true, .map = true};
inline constexpr Intro Intro::Plain = {.plays = true};

void StartBossIntro(const Intro& intro, SceneEntity& boss);
void OnBossIntroEvent(const Intro& intro, SceneEntity& boss, std::string_view event);
void EndBossIntro(const Intro& intro, SceneEntity& boss);
void BreakOffBossIntro(const Intro& intro, SceneEntity& boss);  // without the banner

// "UI/Bosscamerapass.swf", the banner that announces a boss. Only the next one takes it down.
void ShowBossBanner(SceneEntity& anyone);
