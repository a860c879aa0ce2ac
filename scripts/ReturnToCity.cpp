/*
 * Sends the player back to the city after a mode and opens the panel that belongs to it. The scene
 * just left is looked up in two lists of dungeons and then in a table of scene ranges, which
 * together yield a place, a panel and perhaps a page. Only when a scene is found does anything
 * change: the player is teleported first and the panel opened after. A scene found nowhere leaves
 * player and panels untouched and returns false.
 */
#include "scripts/ReturnToCity.h"

#include <algorithm>
#include <iterator>
#include <optional>

#include "client/Character.h"
#include "client/Client.h"

namespace {

struct Return {
  std::optional<Vector3> place;  // none: where the player left the city
  int panel;
  std::optional<int> page = {};
};

const Vector3 dungeons = {-2545.519f, 1023.89f, 180.7291f};
const Vector3 challenges = {-1035.107f, -236.5779f, 164.8581f};
const Vector3 arena = {-130.9177f, 360.9536f, 169.0104f};
const Vector3 activities = {-919.8055f, 356.2304f, 176.224f};

// Ten on each page of the panel, from page 2.
constexpr int storyDungeons[] = {
    // clang-format off
    321, 322, 323, 143, 145, 324, 166, 169, 327, 325,
    161, 162, 164, 128, 129, 165, 142, 146, 177, 167,
    126, 121, 127, 108, 109, 181, 170, 176, 190, 185,
    241, 242, 243, 188, 183, 244, 110, 111, 245, 246,
    341, 342, 343, 344, 345, 346, 347, 348, 349, 395,
    396, 397, 405, 406, 398, 417, 418, 399, 400, 424,
    425, 426, 401, 402, 427, 407, 408, 428, 429, 409,
    410, 411, 430, 431, 412, 403, 404, 413, 414, 432,
    433, 434, 435, 436, 419, 415, 416, 420, 421, 439,
    440, 441, 422, 423, 442, 437, 438, 443, 444, 445,
    446, 447, 448, 449, 450, 451, 452, 453, 454,
    // clang-format on
};

// Two on each page, from page 1.
constexpr int eliteDungeons[] = {155, 117, 331, 339, 172, 175, 136, 467, 195, 252, 351, 352,
                                 455, 456, 457, 458, 459, 460, 461, 462, 463, 464, 465, 466};

struct Activity {
  int firstScene;
  int lastScene;
  Return back;
};
// Both ends of a range belong to it, and gaps lead nowhere: 285 lies between two rows and finds no
// panel. An empty place sends the player to the position the client saved.
const Activity activityScenes[] = {
    {260, 260, {activities, 32}}, {261, 262, {challenges, 33}}, {263, 264, {challenges, 35}},
    {265, 268, {{}, 32}},         {281, 284, {{}, 32}},         {286, 286, {activities, 34}},
    {287, 287, {arena, 36}},      {501, 508, {activities, 32}},
};

// Where a scene stands in a list, from 0.
template <size_t Size>
std::optional<int> Find(const int (&scenes)[Size], int scene) {
  // Yields the index, not the scene, because the page is worked out from it; the order of the
  // lists is therefore data. Inserting a scene moves all later ones on.
  const int* found = std::find(std::begin(scenes), std::end(scenes), scene);
  if (found == std::end(scenes)) return {};
  return static_cast<int>(found - scenes);
}

std::optional<Return> ReturnFrom(int scene) {
  // Whole division groups the index: 143 is at 3 and opens page 2, while 161 is at 10 and opens
  // page 3.
  if (const auto number = Find(storyDungeons, scene)) return Return{dungeons, 23, 2 + *number / 10};
  // Here pairs count: 155 and 117, at 0 and 1, share page 1, and 331, at 2, opens page 2.
  if (const auto number = Find(eliteDungeons, scene)) return Return{dungeons, 23, 1 + *number / 2};
  for (const Activity& activity : activityScenes) {
    if (scene >= activity.firstScene && scene <= activity.lastScene) return activity.back;
  }
  return {};
}

}  // namespace

bool ReturnToCity(PlayerCharacter& player, int lastScene) {
  const std::optional<Return> back = ReturnFrom(lastScene);
  if (!back) return false;
  GameManager& game = player.client.game;
  Vector3 place = player.GetPosition();
  Vector3 direction = player.GetDirection();  // the player keeps its own, whatever the client saved
  if (back->place) {
    place = *back->place;
  } else {
    game.GetLocalPlayerPosAndDir(place, direction);
  }
  player.Teleport(place);
  game.OpenChildOfSafeMainUI(back->panel, back->page);
  return true;
}
