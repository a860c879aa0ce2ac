// What the client asks of a level that is being played, and the film with which a level may begin.
#pragma once
#include "client/GlobalScript.h"

struct PlayingModule {
  using Script = class Module_GamePlaying;
  bool beginsWithFilm = false;
};

class Module_GamePlaying : public GlobalScript {
 public:
  Module_GamePlaying(SceneEntity& self, const PlayingModule& module) : GlobalScript(self), m_module(module) {}
  std::pair<bool, std::string_view> GetPlayCGName(std::string_view /*scene*/) override {
    return {m_module.beginsWithFilm, film};
  }
  void OnAfterSceneLoaded() override;
  void OnReceiveSceneCGEvent(int value) override;
  void OnClickTick() override;
  bool CanOpenNewGuidelineSystem(int /*scene*/) override { return false; }
  Vornesk::Profession GetCurProOfPlayer() override { return Vornesk::Profession_XuanYuanHuang; }

 private:
  static constexpr std::string_view film = "UI/Move_ShenJiang_01.swf";
  void SwitchPlay(bool on);

  const PlayingModule& m_module;
  Ref<UiMovie> m_film;
  enum { NoFilm, Plays, WaitsForClick } m_state = NoFilm;
};
