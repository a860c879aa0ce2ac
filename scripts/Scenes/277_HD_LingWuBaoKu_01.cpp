// Vault 277: platforms that swing and turn. The level sets how far and how fast.
#include <algorithm>

#include "client/Client.h"
#include "framework/scene/SceneScripts.h"

namespace {

// Moves boxes to and fro along an axis, or turns them about z, in proportion to the time each
// frame takes. A Swing gives the axis and whether to pause; its script starts one endless routine
// when the scene is loaded, while the rotation is worked out anew in each think.
struct Swing {
  using Script = class SwingScript;
  Vector3 along;
  bool stands;  // for a while at each end
};

class SwingScript : public Script {
 public:
  SwingScript(SceneEntity& self, const Swing& swing) : Script(self), m_swing(swing) {}
  void OnAfterSceneLoaded() override { self.Run(GoToAndFro()); }

 private:
  Routine GoToAndFro() {
    const float speed = self.GetExposed("speed", 100.f);
    const float height = self.GetExposed("height", 200.f);
    const float standing = m_swing.stands ? self.GetExposed("TimeOfStand", 2.f) : 0;
    co_await WaitForSecond(self.GetExposed("TimeOfFirstDalay", 0.f));
    // The sign flips after each leg, so every second leg leads back. A dir of -1 starts the other
    // way, and 2 doubles the travel.
    for (Vector3 way = m_swing.along * self.GetExposed("dir", 1.f);; way = -way) {
      float MoveS = height;
      do {
        co_await NextFrame();
        // The last step is cut to what is left, so a leg covers exactly height and the box doesn't
        // drift: with 30 a step, 200 is six steps and then 20.
        const float step = std::min(MoveS, speed * client.clock.step);
        self.IncPosition(way * step);
        MoveS -= step;
      } while (MoveS > 0);
      co_await WaitForSecond(standing);
    }
  }
  const Swing& m_swing;
};

class BoxRotation : public Script {
 public:
  using Script::Script;
  void OnThink() override {
    const float turn = self.GetExposed("AngularSpeed", 100.f) * self.GetExposed("Dir", 1.f);
    self.IncOrientation({0, 0, turn * client.clock.step});
  }
};

const SceneScripts scene = {"277_HD_LingWuBaoKu_01",
                            {
                                {"BoxMove", Swing{.along = {0, 0, 1}, .stands = false}},
                                {"BoxMove_Y", Swing{.along = {0, 1, 0}, .stands = true}},
                                {"Box_Rotation", Alone<BoxRotation>{}},
                            }};

}  // namespace
