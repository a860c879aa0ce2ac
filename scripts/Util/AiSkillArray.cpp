// Chooses the buttons that the client presses when it plays for the player.
#include <array>

#include "client/Client.h"
#include "client/GlobalScript.h"
#include "framework/Registry.h"

namespace {

using Buttons = std::array<std::string_view, 3>;  // by profession
using Rotation = std::array<Buttons, 3>;          // successive requests take turns

constexpr Buttons attack = {"xaasyaaas", "xaaasyaaas", "xaaasyas"};
constexpr Buttons attackC = {"xaascyaaas", "xaaascyaaas", "xaaascyas"};
constexpr Buttons attackV = {"xaasvyaaas", "xaaasvyaaas", "xaaasvyas"};
constexpr Buttons attackB = {"xaasbyaaas", "xaaasbyaaas", "xaaasbyas"};
constexpr Buttons attackZ = {"zxaasyaaas", "zxaaasyaaas", "zxaaasyas"};
constexpr Buttons attackZC = {"zxaascyaaas", "zxaaascyaaas", "zxaaascyas"};

constexpr Buttons combo = {"aaaaxaasyaaas", "aaaaxaaasyaaas", "aaaxaaasyas"};
constexpr Buttons comboC = {"aaaaxaascyaaas", "aaaaxaaascyaaas", "aaaxaaascyas"};
constexpr Buttons comboV = {"aaaaxaasvyaaas", "aaaaxaaasvyaaas", "aaaxaaasvyas"};
constexpr Buttons comboB = {"aaaaxaasbyaaas", "aaaaxaaasbyaaas", "aaaxaaasbyas"};

// By the player's VIP level, from 0, 2 and 7 on; against a boss, a crowd, and anyone else.
constexpr Rotation fights[3][3] = {
    {{attack, attack, attack}, {attack, attack, attack}, {combo, combo, combo}},
    {{attackZ, attack, attack}, {attack, attack, attack}, {combo, combo, combo}},
    {{attackZC, attackV, attackB}, {attackC, attackV, attackB}, {comboC, comboV, comboB}},
};

constexpr Rotation duel = {{{"xaasaazyaaasc", "xaaasaazyaaasc", "xaaasaazyasc"},
                            {"xaasyaaasv", "xaaasyaaasv", "xaaasaayasv"},
                            {"xaasyaaasb", "xaaasyaaasb", "xaaasaayasb"}}};

constexpr Buttons firstLessons = {"aaaaxaas", "aaaaxaaas", "aaaxaaas"};

class AiSkillArray : public GlobalScript {
 public:
  using GlobalScript::GlobalScript;

  std::string getNormalAiSkillArray(Vornesk::Profession profession, int variant) override {
    if (!Knows(profession)) return "";
    const int map = client.game.GetCurRole_FinishMap();
    if (map == 141 || map == 148 || map == 168) return std::string(firstLessons.at(profession));
    const int vip = client.game.GetCurrentRole_VipLevel();
    const bool boss = client.game.GetIsBossAliveOfCurScene();
    const bool crowd = client.game.GetAllAttackableEntities() >= 5;
    return Next(fights[vip >= 7 ? 2 : vip >= 2 ? 1 : 0][boss ? 0 : crowd ? 1 : 2], profession, variant);
  }

  std::string getPVPAiSkillArray(Vornesk::Profession profession, int variant) override {
    return Knows(profession) ? Next(duel, profession, variant) : "";
  }

 private:
  // TianZui has no rotation.
  static bool Knows(Vornesk::Profession profession) {
    return static_cast<size_t>(profession) < firstLessons.size();
  }
  std::string Next(const Rotation& rotation, Vornesk::Profession profession, int variant) {
    std::string buttons(rotation[m_turn].at(profession));
    m_turn = (m_turn + 1) % rotation.size();
    // In the second variant the two professions that fight at close quarters strike once more at the end.
    if (variant == 1 && profession != Vornesk::Profession_SuRuoQin)
      buttons.insert(buttons.rfind('s'), 1, 'a');
    return buttons;
  }

  size_t m_turn = 0;  // of all requests together
};

const MixedScripts aiSkillArray = {{"Scripts/Util/AiSkillArray", Alone<AiSkillArray>{}}};

}  // namespace
