// The screen on which a player picks a hero, makes a role and enters the game: a movie over a stage with a
// model of each hero. It opens in the login scene and in a scene of its own.
#pragma once
#include <map>

#include "client/GlobalScript.h"
#include "framework/Movies.h"

class CharacterScreen : public GlobalScript {
 public:
  explicit CharacterScreen(SceneEntity& self);
  void SetToSelect() override;
  void SetInfoToPanel(const UiArgument& first, const UiArgument& second) override;
  std::optional<int> GetRoleWorkID(Vornesk::Profession profession) override;
  void HideCreateCharUI() override;

 protected:
  static constexpr std::string_view models[] = {"SuRuoQin", "TieDan", "XuanYuanHuang"};

  void Open();  // the stage stands and the movie is loaded
  static bool IsHero(std::string_view command);
  // Lets this hero move and freezes the one before. Null when the stage has no model of it.
  SceneEntity* Animate(std::string_view hero);
  virtual void Show(std::string_view hero) = 0;
  void LookAt(SceneEntity& hero);
  void SetVisible(std::string_view model, bool visible);
  void PauseEffects(std::string_view model, bool paused);
  void HideModels();
  void Invoke(std::string_view function, std::initializer_list<UiArgument> arguments = {});

  const Commands m_commands;
  const Commands m_windowCommands;         // of errors and questions
  Ref<SceneEntity> m_hero;                 // who moves
  std::map<int, Vornesk::Profession> Pro;  // of the player's roles, by slot

 private:
  void CreateRole(const UiArguments& arguments);
  void AskToDelete(const UiArguments& arguments);
  void DeleteRole(const UiArguments& arguments);
  void TellError(const UiArguments& arguments);

  bool m_open = false;
  std::optional<int> m_created;  // where the movie has the role that was made last
};

// The movie counts the slots 0, 1 and 2 as 3, 2 and 1.
constexpr int InMovie(int slot) { return 3 - slot; }

// How fast a model moves, its effects included: 0 freezes it.
void SetAnimationSpeed(SceneEntity& model, float speed);
