// A wooden dummy to be struck, which strikes back.
#include "client/Client.h"
#include "framework/Windows.h"
#include "framework/monster/Monster.h"

namespace {

// Binds two skills and a small Monster subclass to one script path. The skills strike back, and
// the subclass answers reports of its health with a caption, held back by a time stamp.
enum SkillIndex { PuGong, MuRen_DiDongShanYao };
// The moment 3.3 is listed twice, which gives two hits at once.
const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {At(0.8f).Cone(200, 120).KnockBack(0.1f, 50, KnockBack_Center)},
      .m_fActionTime = 1.6f}},
    {MuRen_DiDongShanYao,
     {.m_damageActions = {Each({0.7f, 1.4f}, {At(0).Cone(200, 120).KnockBack(0.5f, 20, KnockBack_UpLow)}),
                          Each({3.3f, 3.3f}, {At(0).Cone(2000, 360).KnockBack(0.8f, 10, KnockBack_UpLow)})},
      .m_fActionTime = 4.7f}},
};

// Complains when it is hurt, but not more than once in 3 s.
class Dummy : public Monster {
 public:
  using Monster::Monster;
  // The stamp starts at 0, so the first report is answered. After a caption at 10 reports are
  // ignored until 13, and one at exactly 13 speaks again.
  void NofityCurHpPercent(float) override {
    const double now = client.clock.now;
    if (now < m_silentUntil) return;
    ShowSceneCaption(client, 81186, 81187, -1);
    m_silentUntil = now + 3;
  }

 private:
  double m_silentUntil = 0;
};

const Scripts<SettingsOf<Dummy>> trainingDummy = {
    {"Scripts/Monster/HuoDongMonster/HD_MuRen_000",
     {{.skills = skills,
       .anger = {.m_fSmileSpeed = 0.01f, .grace = 0, .m_fTimeToAngry = 0.3f, .reroll = 0.1f, .spread = 0}}}},
};

}  // namespace
