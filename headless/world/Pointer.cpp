/*
 * Hands out input maps that answer from the state of one shared Pointer: mapping a trigger stores
 * a test under its name, and GetValue runs that test when asked, so no map may outlive its
 * Pointer.
 */
#include "headless/world/Pointer.h"

#include <functional>
#include <map>
#include <string>

class Pointer::Map : public ControlMap {
 public:
  explicit Map(Pointer& pointer) : m_pointer(pointer) { ++pointer.maps; }
  ~Map() override { --m_pointer.maps; }
  void MapLeftMouseButton(std::string_view trigger) override {
    m_triggers[std::string(trigger)] = [this] { return m_pointer.leftButton; };
  }
  void MapTouch(std::string_view trigger, float x, float y, float width, float height) override {
    // The rectangle is copied into the test and includes its edges; without a finger the answer is
    // false.
    m_triggers[std::string(trigger)] = [=, this] {
      const auto finger = m_pointer.finger;
      return finger && finger->x >= x && finger->x <= x + width && finger->y >= y && finger->y <= y + height;
    };
  }
  float GetValue(std::string_view trigger) const override {
    const auto found = m_triggers.find(trigger);
    return found != m_triggers.end() && found->second() ? 1 : 0;
  }

 private:
  Pointer& m_pointer;
  std::map<std::string, std::function<bool()>, std::less<>> m_triggers;
};

std::unique_ptr<ControlMap> Pointer::Create() { return std::make_unique<Map>(*this); }
