// Activity 501, DuoHunMiJing: rooms in turn behind gates, with music that changes from area to area.
#include <fmt/format.h>

#include "client/Client.h"
#include "client/SharedTable.h"
#include "client/Sounds.h"
#include "client/Surroundings.h"
#include "framework/scene/Guide.h"
#include "framework/scene/RoomLoop.h"

namespace {

// Runs the activity from one table of rooms, shared by the scripts for entries, boss entry and
// clears, so an edit here reaches them all. The music keeps its place in a counter in
// client.shared: Music empties it on creation and sets it to 1 once the scene has loaded, and
// MusicTrigger moves it on as the player enters the area volumes.
const Rooms rooms = {
    {"11", {"Door_11"}},
    {"12", {"Door_12", "Door_13"}},
    {"21", {"Door_21"}},
    {"22", {"Door_22", "Door_23"}},
    {"51", {"Door_31"}},
    {"52", {"Door_32", "Door_33"}},
    {"31", {"Door_41", "Door_42"}, {"Door_41"}},
    {"32", {"Door_41"}, {"Door_41", "Door_42"}},
    {"41", {"Door_51"}},
    {"42", {"Door_52", "Door_53"}},
    {"00", {"Door_61", "Door_62"}},
};

// The music follows the player from area to area as long as he takes them in turn.
constexpr std::string_view tracks[] = {"BGM_Spring",  "BGM_SnowHill", "BGM_DeepSea",
                                       "BGM_BigShip", "BGM_Desert",   "BGM_GhostCity"};
constexpr int areas = std::size(tracks);

class Music : public Script {
 public:
  using Script::Script;
  // Drops a count left in the shared table, so that the music triggers do nothing until loading is
  // done.
  void OnCreate() override { client.shared.DuoHunMiJingSoundNum.reset(); }
  void OnAfterSceneLoaded() override { client.shared.DuoHunMiJingSoundNum = 1; }
};

class MusicTrigger : public Script {
 public:
  using Script::Script;
  static void Describe(Surroundings& surroundings) {
    surroundings.entered = true;
    for (int area = 0; area < areas; ++area) surroundings.volumes.push_back(KeyOf(area));
  }

  void OnCharacterEnter(Character&) override {
    std::optional<int>& changes = client.shared.DuoHunMiJingSoundNum;
    // The upper bound ends the changes after Room::Laps full rounds of the areas.
    if (!changes || *changes > Room::Laps * areas) return;
    // The count starts at 1, so 1 to 6 give areas 0 to 5, and 7 gives area 0 again. Entering the
    // same area twice running changes nothing, as the count has moved on.
    const int area = (*changes - 1) % areas;
    if (self.GetKey() != KeyOf(area)) return;
    // Adding areas - 1 keeps the index from going negative: area 0 gives (0 + 6 - 1) % 6 = 5, the
    // last track. At count 1 no earlier area has started a track, so there is nothing to stop.
    SoundCue* last = *changes > 1 ? client.sounds.GetEvent(tracks[(area + areas - 1) % areas]) : nullptr;
    if (last) last->Stop();
    if (SoundCue* next = client.sounds.GetEvent(tracks[area])) next->Start();
    // Counts on even if a cue was not found, so a missing track does not hold up the later areas.
    ++*changes;
  }

 private:
  static std::string KeyOf(int area) { return fmt::format("BGM_0{}_Trigger", area); }
};

class LastingMusicTrigger : public MusicTrigger {
 public:
  using MusicTrigger::MusicTrigger;
  void OnBeforeSceneUnloaded() override {
    // Removes the cues of all areas, not just the current one, while the scene is still loaded.
    for (std::string_view track : tracks) {
      if (SoundCue* event = client.sounds.GetEvent(track)) client.sounds.Remove(*event);
    }
  }
};

const SceneScripts scene = {
    "501_HD_DuoHunMiJing_01",
    {
        {"501_MainLayer", RoomLoop{}, Alone<Music>{},
         DisplaySetup{Display("TimerDisplay", false), Display("SetTakeSoulGuideShow", true),
                      Display("SetCurStep", 0)}},
        {"MonsterTrigger", RoomEntries{rooms}},
        {"BGM_Trigger", RoomEntries{.rooms = rooms,
                                    .bossEntry = "BGM_00_Trigger",
                                    .firstBoss = PlaySound("Music_SnowBerg", "Music_SnowBerg_BOSS_01")}},
        {"Door_Trigger", RoomClears{rooms}},
        {"SoundsTrigger", Alone<MusicTrigger>{}},
        {"SoundsTriggerNew", Alone<LastingMusicTrigger>{}},
    }};

}  // namespace
