// The way back to the city: the player stands where the mode just left is entered, and its panel is open.
#pragma once

class PlayerCharacter;

// False for a scene that leads back to no panel: the player stays where the client put it.
bool ReturnToCity(PlayerCharacter& player, int lastScene);
