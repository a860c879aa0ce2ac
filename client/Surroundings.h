// What a script does in its scene, and what has to be around it: for the headless client, which has no
// level's data. The real one can do without.
#pragma once
#include <string>
#include <vector>

// Something that a script does when its scene is played: a row of its table, a mark of its story, a leg of
// its lift, a step of its guide. The script names it here, and says client.log.Reached(id) once it is done to
// its end; what nobody has reached when the play is over was left out of the scene. The id is an address in
// the script's settings, which are the same for all that share the path:
//
//   for (const Leg& leg : legs) surroundings.passages.push_back({&leg, fmt::format("leg to {}", leg.stop)});
struct Passage {
  const void* id;
  std::string name;       // as a report calls it
  bool together = false;  // all scripts of the scene that name it so share it: one of them reaches it for all
};

// What has to be around a script for it to work. A client without scene data lays a scene out from this.
struct Surroundings {
  // Of a script that sits on trigger volumes
  bool entered = false;
  std::vector<std::string> volumes;   // their keys; none: one volume of the script's own
  int clears = 0;                     // waves that it counts: it sits on as many volumes
  std::vector<std::string> spawners;  // monster triggers that only scripts fire; they carry it too
  std::vector<std::string> releases;  // others that it fires: the player gets there only after it

  // A wave that a script calls by firing one trigger may come from another, which is linked to it and hears
  // of the wave's end. The player stands in both.
  struct Link {
    std::string trigger;
    std::string spawner;
  };
  std::vector<Link> links;
  // Portals that the script opens. Each leads on from the volume whose clear opens it to the next one, after
  // the last one back to the first.
  std::vector<std::string> portals;
  int laps = 1;     // the player passes its volumes in their order, and as often as this
  int players = 1;  // who have to arrive before the scene begins

  struct CutScene {
    std::vector<std::string> actors;  // the keys; one that leads it on comes first
    std::vector<std::string> marks;   // the animation events that lead through it, in order
    bool acts;                        // the script sits on one of the actors
  };
  std::vector<CutScene> cutScenes;

  std::vector<std::string> platforms;  // of a lift's platform: the keys under which it stands in the level
  std::vector<std::string> boards;     // of a volume that rides on platforms: their keys

  std::vector<std::string> fired;  // the names of the trigger links that are aimed at it, in their order

  std::vector<Passage> passages;

  std::vector<int> skills;          // of a character
  std::vector<std::string> leaves;  // that its behaviour tree may ask
  // What chooses a monster's attacks. Without a behaviour tree the client has to know how long each of its
  // skills is animated.
  enum class Choice { BehaviourTree, Script, Controller };
  Choice choice = Choice::BehaviourTree;
  std::vector<float> skillSeconds;
  std::vector<int> buttons;  // the skills on a player's own buttons, A first
};
