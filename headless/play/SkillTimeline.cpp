/*
 * Lets one monster use its skills in ascending order and prints the calls that the journal gains
 * meanwhile, each with its time since the skill began. Things that scripts ask for are made on
 * demand through world.provide. The target cannot be harmed, so it lasts through all skills. They
 * share one world, so what one skill leaves behind can still be there for the next.
 */
#include "headless/play/SkillTimeline.h"

#include <algorithm>

#include "client/Surroundings.h"
#include "headless/characters/Hero.h"
#include "headless/characters/Mob.h"
#include "headless/world/World.h"

void PrintSkills(const ScriptLibrary& library, const std::string& monster) {
  World world(library);
  world.journal.searches = true;
  world.provide = [&](std::string_view key, bool effect) -> Thing& {
    if (effect) return world.AddEffect(std::string(key));
    // A trigger takes any entity, a mine or a banner has to be a character.
    Mob& helper = world.Put<Mob>(std::string(key), "Scripts/Monster/JY_LFQS_000", Vector3(0));
    helper.hasWill = false;
    return helper;
  };
  const Vector3 ahead = {100, 0, 0};
  Hero& target = world.AddPlayer("Scripts/Player/PlayerTieDan_BroadSword", ahead);
  target.traces.unharmable = target.traces.unbreakable = true;
  const Ref<Mob> mob = &world.AddMonster(monster, {0, 0, 0});
  mob->hasWill = false;
  // A copy, since calls are still compared with it after the monster is gone.
  const std::string key = mob->GetKey();
  world.Run(4);  // its introduction
  std::vector<int> skills = library.Find(monster)->surroundings().skills;
  std::sort(skills.begin(), skills.end());
  for (int skill : skills) {
    world.Run(1);  // until what the last skill has led to is over
    if (!mob) return fmt::print("the monster has killed itself\n");
    fmt::print("skill {}\n", skill);
    mob->position = {0, 0, 0};
    mob->direction = {1, 0, 0};
    mob->target = &target;
    // Calls before this index belong to the introduction or to earlier skills.
    size_t seen = world.journal.calls.size();
    const double start = world.clock.now;
    mob->StartSkill(skill);
    // The limit of 30 keeps a skill that does not end by itself from holding up the rest.
    while (mob && mob->InSkill() && world.clock.now < start + 30) {
      target.position = ahead;
      world.Frame();
      for (; seen < world.journal.calls.size(); ++seen) {
        const Journal::Call& call = world.journal.calls[seen];
        fmt::print("{:7.2f}  {:<8} {}({})\n", call.time - start, call.who == key ? "" : call.who, call.name,
                   call.arguments);
      }
    }
    fmt::print("{:7.2f}  over\n", world.clock.now - start);
  }
}
