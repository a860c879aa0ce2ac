/*
 * Implements the services that scripts reach through Game. Many methods journal the call and then
 * at most change a public field, which the code running the game can read or preset. Control goes
 * back into scripts in three places: when a due guide begins, when a dialogue closes and when the
 * next tower layer is entered. The end of a fight is one shared flag, fight.ended, set from
 * Playing, Fight and Game alike. Dialogues depends on repeated Update calls, since its time runs
 * down nowhere else.
 */
#include "headless/world/Game.h"

#include <algorithm>

#include "client/GlobalScript.h"
#include "headless/characters/Hero.h"
#include "headless/characters/Mob.h"
#include "headless/world/World.h"

Service::Service(World& world, std::string name) : Speaker(world.journal, std::move(name)), m_world(world) {}

void Playing::ShowCurrentShowingUIs(bool show) {
  Record("ShowCurrentShowingUIs", show);
  uisShown = show;
}

void Playing::EnableCurrentShowingUisInput(bool on) {
  Record("EnableCurrentShowingUisInput", on);
  uisInput = on;
}

void Playing::SetInputEnabled(bool on) {
  Record("SetInputEnabled", on);
  input = on;
}

// The module is journaled as its number and changes no state here.
void Playing::SetInputProcessModule(Vornesk::InputProcess module) {
  Record("SetInputProcessModule", static_cast<int>(module));
}

void Playing::ShowInputMap(Vornesk::VirtualInputMap map, bool show) {
  Record("ShowInputMap", static_cast<int>(map), show);
  inputMap = show;
}

void Playing::EnablePlayerRebornEffect(bool on) {
  // Recorded only on a change, so a script that sets the same value again and again adds one
  // entry; SetInputEnabled and the like record each call.
  if (on != rebornEffect) Record("EnablePlayerRebornEffect", on);
  rebornEffect = on;
}

void Playing::ReplaceCameraAndUIToPlayer() {
  Record("ReplaceCameraAndUIToPlayer");
  // Gives back at once all that a cut-scene may have taken. The fields are set directly, not
  // through their setters, so the journal gets one entry instead of five.
  view = uisShown = uisInput = input = inputMap = true;
}

void Playing::ShowSceneDlg(int firstText, int secondText) {
  Record("ShowSceneDlg", firstText, secondText);
  m_journal.Tell("title", "card with texts {}, {}", firstText, secondText);
}

void Playing::ShowSceneDlg(int firstText, int secondText, int thirdText) {
  Record("ShowSceneDlg", firstText, secondText, thirdText);
  m_journal.Tell("title", "card with texts {}, {}, {}", firstText, secondText, thirdText);
}

void Playing::ShowSubititleUIAndPlaySound(bool show, int speakerText, int lineText,
                                          std::string_view soundGroup, std::string_view soundEvent,
                                          bool canStop) {
  Record("ShowSubititleUIAndPlaySound", show, speakerText, lineText, soundGroup, soundEvent, canStop);
  // Hiding is journaled but adds no line to the story.
  if (show) m_journal.Tell("subtitle", "speaker {} says text {}", speakerText, lineText);
}

void Playing::SetNameForBossRebornUI(std::string_view name) {
  Record("SetNameForBossRebornUI", name);
  m_journal.Tell("banner", "{}", name);
}

// Reuses a movie already loaded under this path, so that repeated calls don't stack copies of it.
// The value returned is the movie object itself and dies when the movie is unloaded.
static UiMovieValue* LoadOnce(Movies& movies, std::string_view path) {
  UiMovie* movie = movies.Find(path);
  return (movie ? movie : movies.Load(path, 0, 0))->GetVariableValue("_root");
}

UiMovieValue* Playing::GetAndShowSubititleTitleUI() { return LoadOnce(m_world.movies, Narration); }
// Find gives null when the caption isn't loaded, and Unload ignores a pointer it doesn't own, so
// this does nothing then.
void Playing::UnLoadSubititleTitleUI() { m_world.movies.Unload(m_world.movies.Find(Narration)); }
UiMovieValue* Playing::GetAndShowBlackChapterUI() { return LoadOnce(m_world.movies, Title); }
void Playing::UnLoadBlackChapterUI() { m_world.movies.Unload(m_world.movies.Find(Title)); }

void Playing::Temp_SendGameEndToGS(int result) {
  Record("Temp_SendGameEndToGS", result);
  m_journal.Tell("client", "reports the end of the game");
  // Any result ends the fight; the number goes no further than the journal.
  m_world.game.fight.ended = true;
}

void Playing::SetPlayerStateForSecretHeavenElevator(bool riding) {
  Record("SetPlayerStateForSecretHeavenElevator", riding);
  ridesTower = riding;
}

// Takes the number from dueGuide, where 0 means that none is due. It stays due until
// CompleteDaloStoryScriptGuide clears it, so a second call before that begins the same guide
// again.
void City::ActiveGuideByDalo() {
  Record("ActiveGuideByDalo");
  // Copied first: a script's handler may complete the guide and so set dueGuide to 0 while the
  // other scripts are still to be called with its number.
  const int guide = m_world.game.dueGuide;
  if (guide == 0) return;
  m_journal.Tell("guide", "{} begins", guide);
  m_world.CallAll([&](Script& script) { script.OnDaloStoryScriptGuide(guide); });
}

void City::CompleteDaloStoryScriptGuide(int guide) {
  Record("CompleteDaloStoryScriptGuide", guide);
  m_journal.Tell("guide", "{} is done", guide);
  m_world.game.dueGuide = 0;
}

void City::SetHideGameCityModulePlacard(bool hidden) { Record("SetHideGameCityModulePlacard", hidden); }

void City::BaoXiangIsDead() { Record("BaoXiangIsDead"); }
void City::ImmortalComposeFinish() { Record("ImmortalComposeFinish"); }

// Only notes the wish to leave: the scene stays as it is, and a later call overwrites the
// destination.
void City::GoToSceneByIDInCity(int scene) {
  Record("GoToSceneByIDInCity", scene);
  m_journal.Tell("client", "leaves for {}", scene);
  destination = scene;
}

void City::MoveToSetPointInCity(Vector3 point) {
  Record("MoveToSetPointInCity", point);
  if (sendsPlayer) m_world.hero->WalkByItself(point);
}

void City::ChangeNewCityModule(bool on) { Record("ChangeNewCityModule", on); }

void Fight::SetDuplicateEnd() {
  Record("SetDuplicateEnd");
  ended = true;
}

void Fight::HideSkillGuideUI() { Record("HideSkillGuideUI"); }

void Ui::DisableFinghtUI() { Record("DisableFinghtUI"); }

void Ui::ShowMissionUI(int text) {
  Record("ShowMissionUI", text);
  if (text == -1) {
    m_journal.Tell("objective", "cleared");
  } else {
    m_journal.Tell("objective", "text {}", text);
  }
}

void Ui::OnShowBossBornWarn() {
  Record("OnShowBossBornWarn");
  m_journal.Tell("warning", "a boss is coming");
}

// Starts the countdown that Open reads and Update wears down. A dialogue shown over another takes
// its place with the full time.
void Dialogues::ShowDialogueUI(int dialogue) {
  Record("ShowDialogueUI", dialogue);
  m_journal.Tell("dialogue", "{} opens", dialogue);
  m_dialogue = dialogue;
  m_left = Seconds;
}

// The kind of event is ignored: whoever registers hears of closings. An entity that registers
// twice is kept once, so it is called once per closing, and null is journaled as "none" but not
// kept.
void Dialogues::OnRegisterEvent(SceneEntity* entity, Vornesk::DialogueEvent) {
  Record("OnRegisterEvent", entity ? entity->GetKey() : "none");
  const bool registered = std::any_of(m_listeners.begin(), m_listeners.end(),
                                      [&](const Ref<SceneEntity>& own) { return own.get() == entity; });
  if (entity && !registered) m_listeners.emplace_back(entity);
}

void Dialogues::UnRegisterEvent(SceneEntity* entity, Vornesk::DialogueEvent) {
  Record("UnRegisterEvent", entity ? entity->GetKey() : "none");
  std::erase_if(m_listeners, [&](const Ref<SceneEntity>& own) { return own.get() == entity; });
}

void Tracks::RestoreCameraProxy() { Record("RestoreCameraProxy"); }

// Returns early when nothing is open, so that a closed dialogue isn't closed again on each later
// update.
void Dialogues::Update(float dt) {
  if (!Open()) return;
  m_left -= dt;
  // With Seconds at 3 and steps of 0.5, six updates bring m_left to 0 and the dialogue closes.
  // With skips on, two updates leave 2, which is not yet below 3 - 1, and the third leaves 1.5 and
  // closes it as skipped.
  if (skips ? m_left < Seconds - 1 : !Open()) Close(skips);
}

void Dialogues::Close(bool skipped) {
  // Cleared before the handlers run, so they find the dialogue closed. A handler may open the next
  // one, and its new time stands because nothing below touches m_left again.
  m_left = 0;
  // Kept apart because a handler that opens another dialogue overwrites m_dialogue, while the
  // remaining listeners must still hear the number that closed.
  const int closed = m_dialogue;
  m_journal.Tell("dialogue", "{} {}", closed, skipped ? "is skipped" : "closes");
  std::erase_if(m_listeners, [](const Ref<SceneEntity>& listener) { return !listener; });
  const auto listeners = m_listeners;  // a handler may register and unregister
  for (const Ref<SceneEntity>& listener : listeners) {
    // Empty references were dropped above, so this matters only for one that becomes empty while
    // earlier handlers run.
    if (!listener) continue;
    // Each listener has to be a Thing: the cast to a reference throws std::bad_cast for anything
    // else.
    dynamic_cast<Thing&>(*listener).Call([&](Script& script) {
      script.OnDialogueEvent(Vornesk::ENUM_DIALOGUE_EVENT_UICLOASE, closed, skipped);
    });
  }
  // With no listener no script hears of the closing and could show the UIs again, so it is done
  // here, without a journal entry.
  if (listeners.empty()) m_world.game.playing.uisShown = true;
}

// Collects the living mobs that are not on the player's side; things that aren't mobs fail the
// cast and are passed over. The pointers lead into m_world.things, so ask anew rather than keep
// the list while things may go.
std::vector<AiCharacter*> Game::GetAiMonsterList() {
  std::vector<AiCharacter*> monsters;
  for (const auto& thing : m_world.things) {
    auto* mob = dynamic_cast<Mob*>(thing.get());
    if (mob && mob->Alive() && !mob->IsOnPlayersSide()) monsters.push_back(mob);
  }
  return monsters;
}

void Game::AddToFakeDepthOfField(SceneEntity& entity) { Record("AddToFakeDepthOfField", entity.GetKey()); }

void Game::RemoveFromFakeDepthOfField(SceneEntity& entity) {
  Record("RemoveFromFakeDepthOfField", entity.GetKey());
}

void Game::UnLockScreen() {
  Record("UnLockScreen");
  // The end of the hint is told only if the screen was locked, but the pointed place is cleared in
  // either case.
  if (std::exchange(screenLocked, false)) m_journal.Tell("hint", "is over");
  m_world.display.pointedAt.reset();
}

// The journal takes the arguments in another order than the parameters: width and height follow
// the text. The flag has three states there, "true", "false" and "none".
void Game::ShowGuideHandAndLockScreen(ScreenArea free, int kindA, int kindB, int text,
                                      std::optional<bool> flag) {
  Record("ShowGuideHandAndLockScreen", free.x, free.y, kindA, kindB, text, free.width, free.height,
         flag ? (*flag ? "true" : "false") : "none");
  screenLocked = true;
  m_world.display.PointAt(free, text);
}

void Game::SetVelloqInput(bool on) {
  Record("SetVelloqInput", on);
  moviesInput = on;
}

void Game::SetFirstEnterCityGuideStatus(bool running) {
  Record("SetFirstEnterCityGuideStatus", running);
  m_journal.Tell("guide", "of the first entry {}", running ? "begins" : "is done");
  // Both the beginning and the end clear the due guide, so ActiveGuideByDalo has nothing to begin
  // until another is set.
  dueGuide = 0;
}

void Game::ShowCameraShakeEffect(float a, float b) {
  Record("ShowCameraShakeEffect", a, b);
  m_journal.Tell("view", "shakes");
}

void Game::SetTargetRoadMark(int mark) { Record("SetTargetRoadMark", mark); }
void Game::SetSyncPositionIgnoreZ(bool on) {
  Record("SetSyncPositionIgnoreZ", on);
  hidesHeight = on;
}

std::string_view NameOf(Vornesk::GameModule module) {
  constexpr std::string_view names[] = {"Logo", "Login", "CreateCharacter", "PlayingCity", "PlayingFight"};
  // Indexed by the enum's value, so the names must keep the order of GameModule from 0, and a
  // module added there needs a name here.
  return names[module];
}

void Game::SetGameModule(Vornesk::GameModule next) {
  Record("SetGameModule", static_cast<int>(next));
  m_journal.Tell("client", "goes on in the module {}", NameOf(next));
  module = next;
}

// Returns 0 on success and 1 on refusal, which meets a slot out of range, a taken slot or an empty
// name. The slot is counted backwards here: 3 becomes 0, 2 becomes 1 and 1 becomes 2, while 0 and
// 4 give 3 and -1 and are refused. DeleteRole and OnGoToPlaying take the index of roles as it is.
int Game::CreateRole(std::string_view name, Vornesk::Profession profession, int slot) {
  Record("CreateRole", name, static_cast<int>(profession), slot);
  const int own = 3 - slot;  // from the movie's count
  const bool fine = own >= 0 && own <= 2 && !roles[own] && !name.empty();
  if (fine) roles[own] = Role{std::string(name), profession};
  m_journal.Tell("server", "{} the role {}", fine ? "makes" : "refuses", name);
  return fine ? 0 : 1;
}

int Game::DeleteRole(int slot) {
  Record("DeleteRole", slot);
  const bool fine = slot >= 0 && slot <= 2 && roles[slot];
  // The exchange empties the slot and hands out the old role for its name. It is evaluated as an
  // argument before Tell looks at its switches, so the role goes even when the journal is off.
  if (fine) m_journal.Tell("server", "deletes the role {}", std::exchange(roles[slot], {})->name);
  return fine ? 0 : 1;
}

void Game::ExitSelectRole() { Record("ExitSelectRole"); }

void Game::OnGoToPlaying(int slot) {
  Record("OnGoToPlaying", slot);
  // A wrong or empty slot is journaled and otherwise ignored; played keeps its former value.
  if (slot < 0 || slot > 2 || !roles[slot]) return;
  m_journal.Tell("server", "lets {} into the game", roles[slot]->name);
  played = slot;
}

void Game::OnLogout() { Record("OnLogout"); }

// From 0 cleared layers, the first call counts 1 and looks for "Trigger2". If the scene has it,
// the game script is told of layer 2; if not, the fight ends.
void Game::EnterEndlessTowerNextLayer() {
  Record("EnterEndlessTowerNextLayer");
  const int next = ++clearedLayers + 1;
  m_journal.Tell("client", "counts {} cleared layers", clearedLayers);
  if (!m_world.Find(fmt::format("Trigger{}", next), false)) {
    fight.ended = true;  // the tower has no more
  } else {
    m_world.Global("Scripts/GameScript").OnEnterNewLayerCallBack(next);
  }
}

void Game::OnResetPlayTime(float seconds) { Record("OnResetPlayTime", seconds); }

void Fonts::AddFontMap(std::string_view alias, std::string_view face) { Record("AddFontMap", alias, face); }

FontConfig& Game::CreateFontConfig(std::string_view name, std::string_view fontMovie,
                                   std::string_view loadingFont, int language, int size) {
  Record("CreateFontConfig", name, fontMovie, loadingFont, language, size);
  // Every configuration is the same object, whatever the name; the arguments are only journaled.
  return fonts;
}

void Game::LoadExcelDataTables() { Record("LoadExcelDataTables"); }

void Game::GetLocalPlayerPosAndDir(Vector3& position, Vector3& direction) {
  // Answers with the stored place, not with the hero's present one, and with a fixed direction.
  position = leftCityAt;
  direction = {0, -1, 0};
}

void Game::OpenChildOfSafeMainUI(int panel, std::optional<int> page) {
  // A missing page is journaled as 0, the same as page 0.
  Record("OpenChildOfSafeMainUI", panel, page.value_or(0));
  m_journal.Tell("client", "opens the city's panel {}", panel);
}

void Guideline::AddOneStep(int step) { Record("AddOneStep", step); }
void Guideline::Load() { Record("Load"); }
void Guideline::HideTwoStage() { Record("HideTwoStage"); }
void Guideline::StartNewGuide_Stage_Video(bool on) { Record("StartNewGuide_Stage_Video", on); }

void Pause::SetPausedTime(float seconds) { Record("SetPausedTime", seconds); }

void Pause::PausedBegin(float speed) {
  Record("PausedBegin", speed);
  // Set for slow motion as well as for a full stop; a speed of 0 or less counts as a stop.
  holds = true;
  m_journal.Tell("game", "{}", speed > 0 ? "slows down" : "holds");
}

void Pause::PausedEnd() {
  Record("PausedEnd");
  if (std::exchange(holds, false)) m_journal.Tell("game", "goes on");
}

void Game::ShowInput(bool shown) { Record("ShowInput", shown); }
void Game::LoadScene(std::string_view scene) { Record("LoadScene", scene); }

void Game::SetShowMissionID(int mission) { Record("SetShowMissionID", mission); }

void Game::AcceptMission(int mission) {
  Record("AcceptMission", mission);
  missions.insert(mission);
}

void Game::ComplateMission(int mission) { Record("ComplateMission", mission); }

void Game::ShowMission(int mission) { Record("ShowMission", mission); }

bool Game::GetIsBossAliveOfCurScene() {
  const auto monsters = GetAiMonsterList();
  // The cast cannot fail, because GetAiMonsterList puts only mobs into its list.
  return std::any_of(monsters.begin(), monsters.end(),
                     [](AiCharacter* monster) { return dynamic_cast<Mob&>(*monster).IsBoss(); });
}

// Steps count from 0 and must not be negative. For an unknown guide or a step past the end it
// gives a step of zeros, so the three getters below answer 0: with two steps, index 1 is the last
// real one and 2 gives zeros.
GuideStep Game::StepOf(int guide, int step) const {
  const auto found = guides.find(guide);
  return found != guides.end() && step < static_cast<int>(found->second.size()) ? found->second[step]
                                                                                : GuideStep{0, 0};
}

int Game::GetGuideStepID_ByLockGuideIDAndStepIndex(int guide, int step) { return StepOf(guide, step).id; }
int Game::GetUI_ID_ByLockGuideIDAndStepIndex(int guide, int step) { return StepOf(guide, step).element; }
float Game::GetDelayTime_ByLockGuideIDAndStepIndex(int guide, int step) { return StepOf(guide, step).delay; }

void Game::BeInterestedInThisUIID(int element) { Record("BeInterestedInThisUIID", element); }

void Game::LockScreenWithGuideInfo(int guideStep, float x, float y, float width, float height) {
  Record("LockScreenWithGuideInfo", guideStep, x, y, width, height);
  // Locks without pointing at anything on the display. UnLockScreen releases it; DoneGuideStep and
  // LockScreenGuideFinished only journal.
  screenLocked = true;
}

void Game::DoneGuideStep(int guideStep) { Record("DoneGuideStep", guideStep); }
void Game::LockScreenGuideFinished() { Record("LockScreenGuideFinished"); }
