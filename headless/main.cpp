// Plays a scene in the terminal.
#include <fmt/format.h>

#include <CLI/CLI.hpp>
#include <algorithm>
#include <cctype>
#include <cstdio>

#include "client/Surroundings.h"
#include "framework/Registry.h"
#include "headless/characters/Hero.h"
#include "headless/play/City.h"
#include "headless/play/Dungeon.h"
#include "headless/play/Seating.h"
#include "headless/play/SkillTimeline.h"
#include "headless/play/Start.h"
#include "headless/world/World.h"

namespace {

// A scene goes by its folder, or by the number in front of it.
std::string FindScene(const std::string& name) {
  // "137" finds the first folder that begins with "137_". A folder without an underscore is
  // compared whole, as find then gives npos. An empty result means that there is none.
  for (const std::string& folder : SceneFolders(AllScripts())) {
    if (folder == name || folder.substr(0, folder.find('_')) == name) return folder;
  }
  return "";
}

int Refuse(const std::string& why) {
  // Status 2 tells a command that can't be carried out from a play that wasn't won, which gives 1.
  fmt::print(stderr, "play: {}\n", why);
  return 2;
}

// Four numbers up to 255 with points between them.
Settings::Address ParseAddress(const std::string& option, const std::string& text) {
  Settings::Address parts;
  char more;
  const bool fits = text.find_first_not_of("0123456789.") == std::string::npos &&
                    std::sscanf(text.c_str(), "%3d.%3d.%3d.%3d%c", &parts[0], &parts[1], &parts[2], &parts[3],
                                &more) == 4 &&
                    *std::max_element(parts.begin(), parts.end()) <= 255;
  if (!fits) throw CLI::ValidationError(option, text + " is no address like 10.0.0.5");
  return parts;
}

// The values here hold for whatever the command line and the settings file leave out.
struct Options {
  std::string scene = "137";
  unsigned seed = 1;
  std::string profession = "TieDan";
  int department = 1;
  std::vector<int> immortals;
  std::vector<int> weaponSkills;
  bool scenes = false;
  bool scripts = false;
  std::string monster;
  Settings settings;
};

// The options are bound by reference and filled during the parse, so the struct must outlive it.
void AddOptions(CLI::App& app, Options& options) {
  app.add_option("scene", options.scene,
                 "number or folder name of the scene, or login: the way into the game");
  app.add_option("--seed", options.seed, "the same seed gives the same play");
  app.add_option("--profession", options.profession, "TieDan, XuanYuanHuang, SuRuoQin or TianZui");
  app.add_option("--department", options.department, "1 or 2: the profession's first or second weapon");
  app.add_option("--immortals", options.immortals, "those that the player owns, such as 1001,1009")
      ->delimiter(',')
      ->allow_extra_args(false)  // the next one is the scene
      ->check(CLI::Range(1001, 1015));
  app.add_option("--weapon-skills", options.weaponSkills, "the same, such as 2002,2007")
      ->delimiter(',')
      ->allow_extra_args(false)
      ->check(CLI::Range(2001, 2009));
  app.add_flag("--scenes", options.scenes, "list the scenes");
  app.add_flag("--scripts", options.scripts, "list the paths of all scripts");
  app.add_option("--skills", options.monster,
                 "show what each skill of that monster does, by its script's path")
      ->type_name("SCRIPT");
}

// Each is an option and may also stand in a file.
void AddSettings(CLI::App& app, Settings& settings) {
  const auto isWebAddress = [](const std::string& url) {
    const size_t host = url.starts_with("http://") ? 7 : url.starts_with("https://") ? 8 : url.size();
    // isalnum isn't defined for negative values, which a plain char may have.
    return host < url.size() && std::isalnum(static_cast<unsigned char>(url[host])) &&
                   url.find_first_of(" \t") == std::string::npos
               ? ""
               : url + " is no web address";
  };
  const auto addServer = [&](const char* name, Settings::Address& address, const char* what) {
    // The callback runs during the parse, long after this lambda has returned. So it copies the
    // pointer to the name, while address refers to the field in the settings itself.
    app.add_option_function<std::string>(
           name, [name, &address](const std::string& text) { address = ParseAddress(name, text); }, what)
        ->type_name("ADDRESS");
  };
  addServer("--lan-server", settings.lanServer, "the game server in the local network");
  addServer("--internet-server", settings.internetServer, "the public game server");
  app.add_option("--update-url", settings.updateUrl, "where the client finds updates")->check(isWebAddress);
  // The empty default means that no file is read unless the option names one.
  app.set_config("--settings", "", "file of options, one a line: lan-server = 10.0.0.5");
  // A misspelt key in the file is thus an error and isn't passed over in silence.
  app.allow_config_extras(CLI::config_extras_mode::error);
}

// Plays the scene once aloud, then tells which passages it left out. LeftOut may call playOn for
// further plays, which add to what was reached.
int Play(World& world, const std::string& folder, const std::string& playerScript, unsigned seed) {
  const Outcome outcome = PlayScene(world, folder, playerScript);
  // Indexed by the value of Outcome, so the texts must keep its order.
  constexpr const char* ends[] = {"won", "lost: the player is dead", "stuck: nothing happens any more"};
  const char* end = ends[static_cast<int>(outcome)];
  if (IsCity(folder) && outcome == Outcome::Won) end = "at its end: each task led to its dungeon";
  fmt::print("{:7.2f}  the {} is {}\n", world.clock.now, IsCity(folder) ? "city's story" : "dungeon", end);
  bool playsOn = false;
  const auto playOn = [&](const Turn& turn) {
    // A further play gets a world of its own with the same seed and the same possessions, so that
    // it differs from the first by its turn. Its journal is off, and of its results just what it
    // reached is kept.
    World again(world.library, seed);
    again.journal.on = false;
    again.ownedImmortals = world.ownedImmortals;
    again.ownedWeaponSkills = world.ownedWeaponSkills;
    PlayScene(again, folder, playerScript, turn);
    world.reached.merge(again.reached);
    playsOn = true;
  };
  const std::vector<std::string> leftOut = LeftOut(world.library, folder, world.reached, playOn);
  for (const std::string& passage : leftOut) fmt::print("{:7}  never reached: {}\n", "", passage);
  fmt::print("{:7}  {}\n", "",
             leftOut.empty() ? "nothing of the scene was left out"
                             : "that hangs on the real level, on how a fight goes, or on a misspelt key");
  if (playsOn)
    fmt::print("{:7}  some of its scripts had their turn in further plays, which aren't shown\n", "");
  // Passages left out don't change the status.
  return outcome == Outcome::Won ? 0 : 1;
}

int Start(World& world, const Newcomer& player) {
  const bool arrived = PlayStart(world, player);
  fmt::print("{:7.2f}  {}\n", world.clock.now, arrived ? "the player is in the game" : "the player is stuck");
  return arrived ? 0 : 1;
}

int ShowSkills(const std::string& monster) {
  const ScriptEntry* script = AllScripts().Find(monster);
  if (!script) return Refuse(fmt::format("there is no script {}; --scripts lists them all", monster));
  const bool ofScene = monster.starts_with("Scripts/Scenes/");  // a few have monsters of their own
  // Read after the null test above, as it uses the script.
  const bool hasSkills = !script->surroundings().skills.empty();
  // A script of a scene counts as a monster when it has skills. So one without them is refused
  // here, while one under Scripts/Monster gets the next message.
  if (!monster.starts_with("Scripts/Monster/") && !(ofScene && hasSkills))
    return Refuse(fmt::format("{} is no monster, and --skills knows only those", monster));
  if (!hasSkills) return Refuse(fmt::format("{} has no skills", monster));
  PrintSkills(AllScripts(), monster);
  return 0;
}

// Checks scene, profession and department before it builds a world, so that a wrong option costs
// no play.
int PlayWith(const Options& options) {
  // "login" is no folder, so it must go past FindScene, which would find nothing.
  const bool logsIn = options.scene == "login";
  const std::string folder = logsIn ? options.scene : FindScene(options.scene);
  if (folder.empty())
    return Refuse(fmt::format("there is no scene {}; --scenes lists them all", options.scene));
  const auto known = std::find(std::begin(professions), std::end(professions), options.profession);
  if (known == std::end(professions))
    return Refuse(fmt::format("there is no profession {}", options.profession));
  if (options.department != 1 && options.department != 2)
    return Refuse("a profession has the departments 1 and 2");
  // The place in the list becomes the enum's value, so the list must keep the enum's order:
  // "SuRuoQin" stands third and gives 2.
  const auto profession = static_cast<Vornesk::Profession>(known - std::begin(professions));
  // The departments 1 and 2 of the command line are 0 and 1 in the enum.
  const std::string script = ScriptOf(profession, static_cast<Vornesk::Department>(options.department - 1));

  World world(AllScripts(), options.seed);
  // The world takes its settings and possessions before the play begins.
  world.settings = options.settings;
  world.ownedImmortals = options.immortals;
  world.ownedWeaponSkills = options.weaponSkills;
  world.journal.story = [](double time, std::string_view who, const std::string& what) {
    fmt::print("{:7.2f}  {:<22} {}\n", time, who, what);
  };
  fmt::print("{}, seed {}\n", folder, options.seed);
  return logsIn ? Start(world, {.profession = profession, .script = script})
                : Play(world, folder, script, options.seed);
}

}  // namespace

int main(int argc, char** argv) {
  CLI::App app("Plays a scene of the game in the terminal.", "./play");
  Options options;
  AddOptions(app, options);
  AddSettings(app, options.settings);
  try {
    app.parse(argc, argv);
  } catch (const CLI::CallForHelp& help) {
    return app.exit(help);
  } catch (const CLI::ParseError& error) {
    return Refuse(error.what());
  }
  // The lists come before any play, and --scenes wins when both are given. Then --skills goes
  // before the scene, which has a default and so is set in any case.
  if (options.scenes || options.scripts) {
    for (const std::string& line : options.scenes ? SceneFolders(AllScripts()) : AllScripts().Paths())
      fmt::print("{}\n", line);
    return 0;
  }
  return options.monster.empty() ? PlayWith(options) : ShowSkills(options.monster);
}
