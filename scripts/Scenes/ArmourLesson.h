// The lesson of dungeons 104 and 396: what armour is, the player's own and the boss's.
#pragma once
#include "framework/scene/Guide.h"

struct ArmourLesson {
  // In order. The boss takes the steps to each of its bars, when it is hit and when its armour breaks or
  // renews. A bar is shown with a text, which the player taps away.
  enum Place {
    BossComes = 1,
    BossBar,
    BossBarShown,
    BossBarTapped,
    OwnBar,
    OwnBarShown,
    OwnBarTapped,
    Fights,
    BrokenBar,
    BrokenBarShown,
    FightsOn,
    RenewedBar,
    RenewedBarShown,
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
