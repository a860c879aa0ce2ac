// All that the client offers to scripts. An entity carries a reference to it.
#pragma once
#include <array>
#include <string>
#include <string_view>

#include "client/GameManager.h"
#include "client/SceneContext.h"
#include "client/UiMovie.h"
#include "client/Vornesk.h"

class InputMapper;
class SoundSystem;
class ViewCamera;
struct SharedTable;

struct FrameClock {
  float step = 0;            // seconds since the previous frame
  double now = 0;            // seconds that the client has been running
  double processorTime = 0;  // seconds of it that it kept the processor busy
};

// Where the servers of this installation are.
struct Settings {
  using Address = std::array<int, 4>;
  Address lanServer = {127, 0, 0, 1};
  Address internetServer = {127, 0, 0, 1};
  std::string updateUrl = "http://localhost/";
};

struct Device {
  bool desktop = true;  // played with a mouse; otherwise by touch
  int width = 1280;     // of the viewport, in pixels
  int height = 720;
};

// All chance comes from here, so that the same seed gives the same play.
class RandomSource {
 public:
  virtual ~RandomSource() = default;
  virtual int Whole(int least, int greatest) = 0;  // both included
  virtual float Real(float greatest) = 0;          // from 0
};

class DiagnosticLog {
 public:
  virtual ~DiagnosticLog() = default;
  virtual void SwitchOn() {}  // for clients that start without it
  virtual void Print(std::string_view line) = 0;
  virtual void Error(std::string_view line) = 0;
  virtual void Reached(const void* /*passage*/) {}  // one that a script's surroundings name, by its id
};

struct Client {
  FrameClock& clock;
  const Settings& settings;
  RandomSource& random;
  DiagnosticLog& log;
  SceneContext& scene;
  GameManager& game;
  Vornesk& vornesk;
  UiMovieSystem& movies;
  SoundSystem& sounds;
  InputMapper& input;
  ViewCamera& view;
  const Device& device;
  SharedTable& shared;
};
