/*
 * Turns the commands of the role movie into calls on the game and on the models of the stage, and
 * tells the movie what came of them. The constructor fills two command tables; passing commands to
 * them is left to derived classes, as is Show. Open comes first: it shares the movie, freezes
 * models and sets m_hero, which Animate then hands from model to model. Deleting takes two steps:
 * AskToDelete gives the slot to the question window, and DeleteRole acts on the answer and drops
 * the slot from Pro.
 */
#include "scripts/CharacterScreen.h"

#include <algorithm>

#include "client/Client.h"
#include "client/SharedTable.h"
#include "framework/Windows.h"

namespace {

constexpr std::string_view movie = "UI/CreateCharacter.swf";

// By profession
struct Hero {
  std::string_view name;
  int workId;
};
// The place in the table is the profession number, so the order matters: 1 is XuanYuanHuang with
// 1199. The last two share a work id.
constexpr Hero heroes[] = {{"TieDan", 1106}, {"XuanYuanHuang", 1199}, {"SuRuoQin", 1107}, {"TianZui", 1107}};

bool IsProfession(int number) { return number >= 0 && number < static_cast<int>(std::size(heroes)); }

}  // namespace

// The handlers hold this, so the tables serve only the object they were built in.
CharacterScreen::CharacterScreen(SceneEntity& self)
    : GlobalScript(self),
      m_commands{
          {"applyRole", [this](const UiArguments& role) { CreateRole(role); }},
          {"weatherDel", [this](const UiArguments& role) { AskToDelete(role); }},
          {"deleteRole", [this](const UiArguments& role) { DeleteRole(role); }},
          {"RefreshModelState", [this](const UiArguments&) { HideModels(); }},
          {"SelectRole",
           [this](const UiArguments& role) {
             // A missing number becomes -1, a slot that no role should have. Otherwise slot leads
             // to profession and profession to name: a role of profession 0 shows TieDan.
             const auto selected = Pro.find(role.Whole(1).value_or(-1));
             if (selected != Pro.end() && IsProfession(selected->second)) Show(heroes[selected->second].name);
           }},
          {"ExitSelectRole",
           [this](const UiArguments&) {
             Invoke("initSelectRolePart");
             client.game.ExitSelectRole();
           }},
          {"GotoPlaying",
           [this](const UiArguments& role) {
             if (const auto slot = role.Whole(1)) client.game.OnGoToPlaying(*slot);
           }},
      },
      m_windowCommands{
          {"ErrorMsg", [this](const UiArguments& error) { TellError(error); }},
          {"CloseErrorWin",
           [this](const UiArguments&) {
             ::SetMsgBoxVisble(client, false);
             ::SetPrompMsgBoxVisble(client, false);
           }},
      } {}

void CharacterScreen::Open() {
  client.log.SwitchOn();
  client.shared.mainCreatCharacter = client.movies.Find(movie);
  Invoke("ShowDelete", {false});
  m_open = true;
  for (std::string_view model : {"XuanYuanHuang", "TieDan"}) {
    if (SceneEntity* frozen = client.scene.GetEntity(model)) SetAnimationSpeed(*frozen, 0);
  }
  // TieDan counts as the hero who moves, though frozen, so that Animate has one to start from.
  m_hero = client.scene.GetEntity("TieDan");
}

bool CharacterScreen::IsHero(std::string_view command) {
  return std::any_of(std::begin(heroes), std::end(heroes),
                     [&](const Hero& hero) { return hero.name == command; });
}

SceneEntity* CharacterScreen::Animate(std::string_view hero) {
  SceneEntity* next = client.scene.GetEntity(hero);
  if (!next) return nullptr;
  // Freezing comes before starting: if the same hero is picked twice, he ends at speed 1 and not
  // at 0.
  if (m_hero) SetAnimationSpeed(*m_hero, 0);
  SetAnimationSpeed(*next, 1);
  m_hero = next;
  return next;
}

void CharacterScreen::LookAt(SceneEntity& hero) {
  auto* camera = hero.GetComponent<CAdventureCamera>();
  if (!camera) return;
  CameraTrackMng* tracks = client.game.GetCameraTrackMng();
  CAdventureCamera* active = tracks ? tracks->GetActiveAdventureCamera() : nullptr;
  // The active camera is switched off only if it is another one.
  if (active && active != camera) active->SetEnabled(false);
  camera->SetEnabled(true);
  camera->SwitchCameraTrackEffect(Vornesk::CAdventureCamera_movie_skeleton);
}

void CharacterScreen::SetVisible(std::string_view model, bool visible) {
  if (SceneEntity* entity = client.scene.GetEntity(model)) entity->SetVisible(visible);
}

void CharacterScreen::PauseEffects(std::string_view model, bool paused) {
  SceneEntity* entity = client.scene.GetEntity(model);
  auto* effects = entity ? entity->GetComponent<AnimationEventEffectTrigger>() : nullptr;
  if (effects) effects->PauseAllEffect(paused);
}

void CharacterScreen::HideModels() {
  for (std::string_view model : models) SetVisible(model, false);
}

void CharacterScreen::Invoke(std::string_view function, std::initializer_list<UiArgument> arguments) {
  InvokeOnMovie(client, movie, function, arguments);
}

// "applyRole": profession, name, and the slot as the movie counts it
void CharacterScreen::CreateRole(const UiArguments& role) {
  const auto profession = role.Whole(1);
  const auto slot = role.Whole(3);
  // Profession 0 and slot 0 are valid, so the optionals are tested and not their numbers.
  if (!profession || !IsProfession(*profession) || !slot) return;
  const int error =
      client.game.CreateRole(role.Text(2), static_cast<Vornesk::Profession>(*profession), *slot);
  // Kept only on success, and in the movie's own count, so SetToSelect can send it back unchanged.
  if (error == 0) m_created = slot;
}

// "weatherDel": the slot. The player's yes comes back as "deleteRole".
void CharacterScreen::AskToDelete(const UiArguments& role) {
  const auto slot = role.Whole(1);
  if (!slot) return;
  if (client.shared.PromptWindowMenu) {
    // The window keeps the command and the slot until the player answers, so nothing is remembered
    // here.
    client.shared.PromptWindowMenu->Invoke("setString", {"deleteRole"});
    client.shared.PromptWindowMenu->Invoke("setInt", {*slot});
  }
  ::SetPrompMsgBoxVisble(client, true);
}

// "deleteRole": the slot, and what the movie wants to hear once the role is gone
void CharacterScreen::DeleteRole(const UiArguments& role) {
  const auto slot = role.Whole(1);
  if (!slot) return;
  ::SetPrompMsgBoxVisble(client, false);
  // Slot 0 goes out as 3 and slot 2 as 1.
  Invoke("DelCreateToSelect", {InMovie(*slot), InMovie(*slot)});
  // Anything but 0 is a failure, and then Pro and the models stay as they are.
  if (client.game.DeleteRole(*slot) != 0) return;
  Pro.erase(*slot);
  Invoke("ClearContNow", {role.AsItCame(2)});
  HideModels();
  Invoke("SetROle");
}

// "ErrorMsg": the text
void CharacterScreen::TellError(const UiArguments& error) {
  const std::string text = error.Text(1);
  if (!text.empty()) ShowError(client, text);
}

void CharacterScreen::SetToSelect() {
  if (m_created) Invoke("btnSetSelectInfo", {*m_created});
}

void CharacterScreen::SetInfoToPanel(const UiArgument& first, const UiArgument& second) {
  Invoke("SetInfoToPanel", {first, second});
}

// Empty for a number outside the table, 0 until Open has run, and after that the work id.
std::optional<int> CharacterScreen::GetRoleWorkID(Vornesk::Profession profession) {
  if (!IsProfession(profession)) return {};
  return m_open ? heroes[profession].workId : 0;
}

void CharacterScreen::HideCreateCharUI() {
  if (UiMovie* screen = client.movies.Find(movie)) screen->SetVisible(false);
}

// Body and particles are set together, or the effects of a frozen model would play on. A model may
// lack either.
void SetAnimationSpeed(SceneEntity& model, float speed) {
  if (auto* graph = model.GetComponent<BehaviourGraph>()) graph->SetFloatVar("MoveAniPlaySpeed", speed);
  if (auto* effects = model.GetComponent<AnimationEventEffectTrigger>()) effects->SetParticleSpeed(speed);
}
