// The endless tower: five floors, one above the other, on which its layers are played in turn.
#pragma once
#include "client/Routine.h"

struct Client;

// Heals the player, and after a pause carries it to the floor of that layer, if the run still goes on.
Routine EnterNextLayer(Client& client, int layer);

void SetUILayerInfo(Client& client, int layer);  // the number that the player sees; 0 hides it
