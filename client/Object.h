// What every object of the client is, and the weak reference by which scripts keep one across frames.
#pragma once
#include <memory>

class Object {
 public:
  Object() = default;
  Object(const Object&) = delete;
  Object& operator=(const Object&) = delete;
  virtual ~Object() = default;

 private:
  template <class T>
  friend class Ref;
  std::weak_ptr<const bool> Life() const {
    if (!m_life) m_life = std::make_shared<const bool>(true);
    return m_life;
  }
  mutable std::shared_ptr<const bool> m_life;  // made for the first reference, gone with the object
};

// Answers null once its object is gone: entities, characters and effects can be removed between two frames.
template <class T>
class Ref {
 public:
  Ref() = default;
  Ref(T* object) : m_object(object) {
    if (object) m_life = object->Life();
  }
  T* get() const { return m_life.expired() ? nullptr : m_object; }
  T* operator->() const { return get(); }
  T& operator*() const { return *get(); }
  explicit operator bool() const { return get() != nullptr; }

 private:
  T* m_object = nullptr;
  std::weak_ptr<const bool> m_life;
};
