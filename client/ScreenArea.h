// A rectangle of the screen, from its upper left corner.
#pragma once

struct ScreenArea {
  float x = 0;
  float y = 0;
  float width = 0;
  float height = 0;
};
