#include "headless/world/Cameras.h"

#include "headless/world/World.h"

void View::AttachTo(SceneEntity& entity) {
  m_journal.Record("view", "AttachTo", entity.GetKey());
  m_journal.Tell("view", "goes with {}", entity.GetKey());
}

void View::Detach() { m_journal.Record("view", "Detach"); }

void View::SetRotation(Rotation rotation) {
  m_journal.Record("view", "SetRotation", rotation.direction, rotation.up);
}

void View::SetPosition(Vector3 position) { m_journal.Record("view", "SetPosition", position); }

Route::Route(World& world, std::string key, Vector3 position)
    : SceneEntity(world.client), Thing(world, std::move(key), position) {}

void Route::LoadPath(std::string_view file) { world.journal.Record(GetKey(), "LoadPath", file); }

void Route::Start() { world.journal.Record(GetKey(), "Start"); }

void Route::Stop() { world.journal.Record(GetKey(), "Stop"); }
