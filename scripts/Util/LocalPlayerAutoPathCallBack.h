// The player's automatic walks through the city.
#pragma once
#include <string_view>

struct Client;

// To a step of the story that waits somewhere in the city, such as "RunToSecond". Others are none of ours.
void WalkToStep(Client& client, std::string_view step);
