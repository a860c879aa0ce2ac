// The escort of the treasure map. It walks from place to place, and waits at each until its stage lets it go
// on.
#include <algorithm>

#include "client/Client.h"
#include "client/SharedTable.h"
#include "framework/monster/Monster.h"

namespace {

const Vector3 route[] = {
    {3189.701f, 835.8472f, 111.2255f}, {3545.812f, 1403.06f, 105.0377f}, {4368.811f, 3909.859f, 112.4614f},
    {5294.18f, 4328.208f, 100},        {5816.506f, 4506.506f, 100},      {10073.58f, 5329.003f, 44.82174f},
    {11524.82f, 5377.667f, 114.9243f},
};

class Escort : public Monster {
 public:
  using Monster::Monster;
  ~Escort() override { client.shared.CangBaoTuSwitch.reset(); }  // the next one starts anew
  std::optional<NodeStatus> OnLeaf(std::string_view name) override {
    if (name == "IfSwitch") return MayGoOn() ? NodeStatus::SUCCESS : NodeStatus::FAILURE;
    if (name != "SetMoveToTargetPos") return Monster::OnLeaf(name);
    self.GetController()->SetPointWithoutTarget(route[m_next]);
    client.shared.CangBaoTuSwitch = 1;
    m_next = std::min(m_next + 1, std::size(route) - 1);
    return std::nullopt;
  }

 private:
  bool MayGoOn() const { return client.shared.CangBaoTuSwitch != 1; }  // also where no stage has spoken yet
  size_t m_next = 0;
};

enum SkillIndex { Move };

const MixedScripts escorts = {
    {"Scripts/Monster/CangBaoTu/HuSong/HuSongNpc",
     SettingsOf<Escort>{{.skills = {{Move, {.m_fActionTime = 1}}}, .anger = Unshaken, .death = {2}}}}};

}  // namespace
