// The lesson of dungeons 104 and 396: what armour is, the player's own and the boss's.
#pragma once
#include "framework/scene/Guide.h"

struct ArmourLesson {
  // Where the boss waits for the player, and the player for the boss. The boss takes the steps to each of its
  // bars, when it is hit and when its armour breaks or renews.
  enum {
    BossComes = 1,
    BossBar = 2,
    OwnBar = 5,
    Fights = 8,
    BrokenBar = 9,
    FightsOn = 11,
    RenewedBar = 12,
  };
  struct Hand {
    int kindA;
    int kindB;
  };

  Hand atBoss;
  Hand atPlayer;
  Steps begins = {};         // with the first hint
  bool pausesAgain = false;  // with the later ones, too
};

Guide TeachArmour(const ArmourLesson& lesson);
