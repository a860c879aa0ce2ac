// Positions and directions in world units; z is up.
#pragma once
#include <glm/geometric.hpp>
#include <glm/vec3.hpp>

using Vector3 = glm::vec3;

// From one point towards another; nowhere when both are the same point.
inline Vector3 DirectionTo(Vector3 from, Vector3 to) {
  const Vector3 way = to - from;
  const float length = glm::length(way);
  return length > 0 ? way / length : Vector3(0);
}
