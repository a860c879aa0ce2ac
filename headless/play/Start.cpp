/*
 * Plays a new player's way into the game by standing in for the client, the server and the player
 * towards the scripts of the scenes. Each stage opens a scene or keeps the one before, then calls
 * the callbacks of its script and sends it the commands of the movies. World time runs between
 * these steps, so that scripts can react. The stages build on each other and run in one fixed
 * order, and the first dungeon is entered only if the game counts as played after the role is
 * made.
 */
#include "headless/play/Start.h"

#include <filesystem>

#include "client/GlobalScript.h"
#include "headless/characters/Figure.h"
#include "headless/characters/Hero.h"
#include "headless/play/Dungeon.h"
#include "headless/play/Pilot.h"
#include "headless/world/World.h"

namespace {

constexpr std::string_view loginMovie = "UI/UI_LoginScene_01.swf";
constexpr std::string_view characterMovie = "UI/CreateCharacter.swf";

class Start {
 public:
  Start(World& world, const Newcomer& player) : m_world(world), m_player(player) {}

  // EnterGame runs only once game.played is set; otherwise the answer is false and no dungeon is
  // opened.
  bool Play() {
    StartClient(m_world);
    m_world.movies.told = true;
    ShowLogo();
    SkipIntro();
    LogIn();
    LookAtHeroes();
    MakeRole();
    return m_world.game.played && EnterGame();
  }

 private:
  void ShowLogo() {
    Open(R"(Scenes\Logo\Logo.scene)", "Scripts/LogoMainLogic");
    Call("BeCalled_OnAfterSceneLoaded", &GlobalScript::BeCalled_OnAfterSceneLoaded);
    m_world.Run(1);
    Call("BeCalled_LoadGameCG", &GlobalScript::BeCalled_LoadGameCG);
    m_world.Run(1);
    Call("BeCalled_UnLoadGameCG", &GlobalScript::BeCalled_UnLoadGameCG);
  }

  void SkipIntro() {
    Open(R"(Scenes\LoginScence\Login.scene)", "Scripts/LoginSceneDlg",
         {"MyCamera", "TieDan", "XuanYuanHuang", "SuRuoQin", "TianZui", "FeiChuan"});
    Call("OnAfterSceneLoaded", &Script::OnAfterSceneLoaded);
    // Each round takes 0.9 without and 0.1 with the button down, so five clicks take 5 in all. The
    // loop ends early as soon as a script has left the logo module.
    for (int clicks = 0; clicks < 5 && m_world.game.module == Vornesk::GameModule_Logo; ++clicks) {
      m_world.Run(0.9f);
      Tell("player", "clicks");
      // Held while frames run: pressed and released with no frame between, it could not be noticed
      // by a script that looks once a frame.
      m_world.pointer.leftButton = true;
      m_world.Run(0.1f);
      m_world.pointer.leftButton = false;
      if (m_world.game.module == Vornesk::GameModule_Logo) Tell("client", "plays its intro on");
    }
  }

  void LogIn() {
    m_world.movies.Load(loginMovie, 0, 0);
    Call("OnScriptAfterSceneLoaded", &GlobalScript::OnScriptAfterSceneLoaded);
    Call("ShowMainLogin", &GlobalScript::ShowMainLogin);
    Call("InitDropdownMenu", &GlobalScript::InitDropdownMenu, {"Server 1", "Server 2"});
    Call("SetUsernameAndPassword", &GlobalScript::SetUsernameAndPassword, m_player.userName, {});
    // With an x added the password differs from the right one, whatever that is. So the first try
    // can be refused, and the error window is shown and closed before the second.
    Send(loginMovie, "Login", {m_player.userName, Secret{m_player.password.text + "x"}});
    Tell("server", "refuses the password");
    Send(loginMovie, "ErrorMsg", {"wrong password"});
    Send(loginMovie, "CloseErrorWin");
    Send(loginMovie, "Login", {m_player.userName, m_player.password});
    Tell("server", "lets the player in");
  }

  // No scene is opened here: the script that SkipIntro fetched answers for the heroes, too.
  void LookAtHeroes() {
    m_world.movies.Load(characterMovie, 0, 0);
    Call("OnSelCharAfterSceneLoaded", &GlobalScript::OnSelCharAfterSceneLoaded);
    for (std::string_view hero : professions) Send(characterMovie, hero);
  }

  void MakeRole() {
    Open(R"(Scenes\CharacterCreate\CharacterCreate.scene)", "Scripts/MainScene_CreateCharacter",
         {"TieDan", "XuanYuanHuang", "SuRuoQin"});
    m_world.movies.Load(characterMovie, 0, 0);
    Call("OnScriptAfterSceneLoaded", &GlobalScript::OnScriptAfterSceneLoaded);
    Call("OnInitRoleList", &GlobalScript::OnInitRoleList);
    Send(characterMovie, professions[m_player.profession]);
    Send(characterMovie, "applyRole", {m_player.profession, m_player.name, 3});
    // The script hears of the new role only if applyRole has filled the first slot, and it gets
    // what is stored there rather than what was sent.
    if (const std::optional<Role>& role = m_world.game.roles[0])
      Call("OnListRoleOk", &GlobalScript::OnListRoleOk, 0, role->name, role->profession, role->level);
    Call("SetToSelect", &GlobalScript::SetToSelect);
    Send(characterMovie, "GotoPlaying", {0});
  }

  // The first volume that the player walks into shows that the scene is alive.
  bool EnterGame() {
    Close();
    // Only the folder is needed: of a path A/B/C.scene it is B.
    const std::filesystem::path scene =
        m_world.Global("Scripts/IniConfig/Scene").GetDefaultEnterSceneNameAndID().first;
    Pilot pilot(m_world, EnterDungeon(m_world, scene.parent_path().filename(), m_player.script));
    // Taken after the dungeon is set up, so that progress made during the setup does not count.
    // Entered at 12, progress at 12 is not enough, at 13 it is, and at 22 the wait is given up.
    const double entered = m_world.clock.now;
    while (m_world.lastProgress <= entered && m_world.clock.now < entered + 10) {
      pilot.Frame(World::FrameTime);
      m_world.Frame();
    }
    return m_world.lastProgress > entered;
  }

  void Open(const std::string& scene, std::string_view script,
            std::initializer_list<const char*> models = {}) {
    // The old scene goes first, then the new one gets its figures, and only then is its script
    // asked for. m_scene is replaced last, so nothing may be called or sent in between.
    Close();
    OpenScene(m_world, scene);
    for (const char* model : models) m_world.Put<Figure>(model, Vector3(0));
    m_scene = &m_world.ScriptOfScene(script);
  }

  // Clears both movies whichever stage comes next, so that none of them is carried into another
  // scene.
  void Close() {
    m_world.Unload();
    for (std::string_view movie : {loginMovie, characterMovie})
      m_world.movies.Unload(m_world.movies.Find(movie));
  }

  template <class... Arguments>
  void Tell(std::string_view who, fmt::format_string<Arguments...> format, Arguments&&... arguments) {
    m_world.journal.Tell(who, format, std::forward<Arguments>(arguments)...);
  }

  // The client calls the scene's script.
  template <class Owner, class... Parameters>
  void Call(std::string_view name, void (Owner::*callback)(Parameters...),
            const std::remove_cvref_t<Parameters>&... arguments) {
    // The parameter types are taken from the callback alone, which is why a caller may pass a
    // plain braced list. The journal gets its line before the call, so whatever the script causes
    // is written after it.
    Tell("client", "calls {}({})", name, ToText({UiArgument(arguments)...}));
    (m_scene->*callback)(arguments...);
  }

  // The player uses a movie, and its command reaches the scene's script.
  void Send(std::string_view movie, std::string_view command,
            std::initializer_list<UiArgument> arguments = {}) {
    // Half a second passes before each command: the four of LogIn take 2 seconds together.
    m_world.Run(0.5f);
    Tell(NameOf(movie), "sends {}({})", command, ToText(arguments));
    m_scene->OnExternalInterfaceCall(movie, command, arguments);
  }

  World& m_world;
  const Newcomer& m_player;
  // Null until the first Open; Call and Send use it unchecked.
  GlobalScript* m_scene = nullptr;
};

}  // namespace

bool PlayStart(World& world, const Newcomer& player) { return Start(world, player).Play(); }
