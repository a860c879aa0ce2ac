// A colour as the screen shows it: each part from 0 to 255.
#pragma once

struct Colour {
  int red = 0;
  int green = 0;
  int blue = 0;
  int alpha = 255;
};
