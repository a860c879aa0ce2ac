/*
 * Passes what scripts ask of the view and its routes on to Record; nothing here moves either of
 * them.
 */
#include "headless/world/Cameras.h"

#include "headless/world/World.h"

void View::AttachTo(SceneEntity& entity) {
  Record("AttachTo", entity.GetKey());
  Tell("goes with {}", entity.GetKey());
}

void View::Detach() { Record("Detach"); }

void View::SetRotation(Rotation rotation) { Record("SetRotation", rotation.direction, rotation.up); }

void View::SetPosition(Vector3 position) { Record("SetPosition", position); }

// SceneEntity is a virtual base, so the most derived class has to construct it.
Route::Route(World& world, std::string key, Vector3 position)
    : SceneEntity(world.client), Thing(world, std::move(key), position) {}

void Route::LoadPath(std::string_view file) { Record("LoadPath", file); }

void Route::Start() { Record("Start"); }

void Route::Stop() { Record("Stop"); }
