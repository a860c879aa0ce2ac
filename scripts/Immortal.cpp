// The player's immortals as the city shows them: models on a stage, of which the panel shows one, and the
// moment in which a new one is composed.
#include <algorithm>

#include "client/Client.h"
#include "client/GlobalScript.h"
#include "framework/Registry.h"

namespace {

struct ShownImmortal {
  int id;
  std::string_view key;  // of its model
  float yaw;             // while it is shown
};
constexpr ShownImmortal shownImmortals[] = {
    {1001, "Immortal_QiQiaoDaSheng", -150},    {1002, "Immortal_HuangGuWuSheng", -160},
    {1003, "Immortal_WuXiangTianGang", -155},  {1004, "Immortal_NaoFanTian", -170},
    {1005, "Immortal_JiQiaoBingYong", 180},    {1006, "Immortal_JinPoTian_JM", -167},
    {1007, "Immortal_JiaoMoWang", -170},       {1008, "Immortal_ErLangShen", -167},
    {1009, "Immortal_NeZhaSanTaiZi", -160},    {1010, "Immortal_LiaoHuoZhu", -167},
    {1011, "Immortal_ShiWenZi", -170},         {1012, "Immortal_WuXiangZhongQing", -167},
    {1013, "Immortal_WuXiangZhongLing", -160}, {1014, "Immortal_JinYuDaWang", -167},
    {1015, "Immortal_MuZhengYang", -160},
};

class ImmortalShowcase : public GlobalScript {
 public:
  using GlobalScript::GlobalScript;

  std::string_view GetImmortalObjectkey(int immortal) override {
    const ShownImmortal* shown = Find(immortal);
    return shown ? shown->key : "";
  }

  void ChangeImmortalID(int shown, int hidden) override {
    SetVisible(GetImmortalObjectkey(hidden), false);
    SetVisible(GetImmortalObjectkey(shown), true);
  }

  void Immortal_Hide(int immortal) override { SetVisible(GetImmortalObjectkey(immortal), false); }

  void Immortal_Show(int immortal, int view) override {
    CameraTrackMng* tracks = client.game.GetCameraTrackMng();
    CAdventureCamera* camera = tracks ? tracks->GetActiveAdventureCamera() : nullptr;
    if (!camera) return;
    const std::string_view place = view == 1 ? "Camera01" : view == 0 ? "Camera02" : "";
    if (const SceneEntity* entity = Entity(place)) {
      camera->FlyPos(entity->GetPosition());
      camera->FlyDir(entity->GetDirection());
    }
    Present(immortal);
  }

  void Immortal_Compose(int immortal) override {
    m_composed.push_back(immortal);
    self.Run(Compose(immortal));
  }

  // Ends the display of that immortal and of those before it, or of whatever is composed. A later one may be
  // on its way meanwhile.
  void Immortal_ComposeFinish(int immortal) override {
    const auto named = std::find(m_composed.rbegin(), m_composed.rend(), immortal);
    const auto end = named == m_composed.rend() ? m_composed.end() : named.base();
    std::for_each(m_composed.begin(), end, [this](int composed) { Immortal_Hide(composed); });
    m_composed.erase(m_composed.begin(), end);
    if (m_composed.empty()) ShowBackdrops(false);
  }

 private:
  static const ShownImmortal* Find(int immortal) {
    const auto* found = std::find_if(std::begin(shownImmortals), std::end(shownImmortals),
                                     [=](const ShownImmortal& shown) { return shown.id == immortal; });
    return found == std::end(shownImmortals) ? nullptr : found;
  }

  SceneEntity* Entity(std::string_view key) { return key.empty() ? nullptr : client.scene.GetEntity(key); }

  void SetVisible(std::string_view key, bool visible) {
    if (SceneEntity* entity = Entity(key)) entity->SetVisible(visible);
  }

  void ShowBackdrops(bool visible) {
    for (std::string_view key : {"beijing1", "beijing2"}) SetVisible(key, visible);
  }

  // Shows it, and its animation begins.
  void Perform(SceneEntity& entity) {
    entity.SetVisible(true);
    if (auto* graph = entity.GetComponent<BehaviourGraph>()) graph->TriggerEvent("TakeControl");
  }

  void Present(int immortal) {
    SceneEntity* model = Entity(GetImmortalObjectkey(immortal));
    if (!model) return;
    Vector3 angles = model->GetOrientation();
    angles.x = Find(immortal)->yaw;
    model->SetOrientation(angles);
    Perform(*model);
  }

  Routine Compose(int immortal) {
    ShowBackdrops(true);
    if (SceneEntity* effect = Entity("SJ_ResumeEffectEntity")) {
      Perform(*effect);
      co_await WaitForSecond(2.3f);
      SetVisible("SJ_ResumeEffectEntity", false);
    }
    const bool wanted = std::find(m_composed.begin(), m_composed.end(), immortal) != m_composed.end();
    if (wanted) Present(immortal);  // unless the display was ended meanwhile
    co_await WaitForSecond(1.5f);
    if (GameCityModule* city = client.game.GetGameCityModule()) city->ImmortalComposeFinish();
  }

  std::vector<int> m_composed;  // whose display has not ended, in the order of their beginnings
};

const MixedScripts scripts = {{"Scripts/Immortal", Alone<ImmortalShowcase>{}}};

}  // namespace
