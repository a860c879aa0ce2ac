// Lets the client scale a player's properties.
#include "client/GlobalScript.h"
#include "framework/Registry.h"

namespace {

class PlayerProperty : public GlobalScript {
 public:
  using GlobalScript::GlobalScript;

  std::optional<float> GetPlayerProperty(int kind, float a, float b) override {
    // Kinds 1 to 3 scale alike: 200 and 1.5 give 300. Any other kind yields no value, which
    // differs from a zero.
    if (kind < 1 || kind > 3) return {};
    return a * b;
  }
};

const MixedScripts scripts = {{"Scripts/PlayerProperty", Alone<PlayerProperty>{}}};

}  // namespace
