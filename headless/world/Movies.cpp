/*
 * Keeps the loaded movies and plays their part towards scripts without drawing anything. A call on
 * a movie is journaled under its path, and the story gets a line if told is on. Pause and Invoke
 * also go to the heard callback, through which other code can react as the movie would. Movies
 * owns each Movie, so pointers to one end with Unload.
 */
#include "headless/world/Movies.h"

#include <fmt/ranges.h>

#include <algorithm>
#include <utility>

#include "headless/world/Journal.h"

std::string ToText(std::initializer_list<UiArgument> arguments) {
  std::string text;
  for (const UiArgument& argument : arguments) {
    std::visit([&](const auto& value) { text += fmt::format("{}{}", text.empty() ? "" : ", ", value); },
               argument);
  }
  return text;
}

// Cuts a path down to the bare name: "ui/intro.swf" gives "intro". Without a slash rfind gives
// npos, and adding 1 wraps to 0, so nothing is cut in front.
std::string NameOf(std::string_view movie) {
  movie.remove_prefix(movie.rfind('/') + 1);
  return std::string(movie.substr(0, movie.find('.')));
}

// Is both the movie and its only value, so calls on any variable arrive at the same object.
class Movies::Movie : public UiMovie, public UiMovieValue {
 public:
  Movie(Movies& movies, std::string_view path) : path(path), m_movies(movies) {}
  UiMovieValue* GetVariableValue(std::string_view) override { return this; }  // one value stands for all
  void SetVisible(bool visible) override {
    m_movies.m_journal.Record(path, "SetVisible", visible);
    Change(m_visible, visible, "shows", "hides");
  }
  void Display_SetVisible(bool visible) override {
    m_movies.m_journal.Record(path, "Display_SetVisible", visible);
    // Shares m_visible with SetVisible, so hiding by one and then by the other is told once.
    Change(m_visible, visible, "shows", "hides");
  }
  void EnableInput(bool on) override {
    m_movies.m_journal.Record(path, "EnableInput", on);
    Change(m_input, on, "takes input again", "takes no input");
  }
  void Pause(bool paused) override {
    m_movies.m_journal.Record(path, "Pause", paused);
    Hear("Pause", fmt::format("{}", paused));
  }
  void Invoke(std::string_view function, std::initializer_list<UiArgument> arguments) override {
    const std::string text = ToText(arguments);
    m_movies.m_journal.Record(path, function, text);
    Tell(fmt::format("gets {}({})", function, text));
    Hear(function, text);
  }
  void Tell(std::string_view what) {
    if (m_movies.told) m_movies.m_journal.Tell(NameOf(path), "{}", what);
  }

  const std::string path;

 private:
  void Hear(std::string_view function, const std::string& arguments) {
    if (m_movies.heard) m_movies.heard(path, function, arguments);
  }
  void Change(bool& state, bool on, std::string_view whenOn, std::string_view whenOff) {
    // Tells only a real switch. Both states start on, so showing a fresh movie adds no line.
    if (std::exchange(state, on) != on) Tell(on ? whenOn : whenOff);
  }
  Movies& m_movies;
  bool m_visible = true;
  bool m_input = true;
};

Movies::Movies(Journal& journal) : m_journal(journal) {}
Movies::~Movies() = default;

UiMovie* Movies::Load(std::string_view path, int offsetX, int offsetY) {
  m_journal.Record(path, "Load", offsetX, offsetY);
  // Adds another copy even if the path is loaded already; Find then gives the oldest.
  m_movies.push_back(std::make_unique<Movie>(*this, path));
  m_movies.back()->Tell("opens");
  return m_movies.back().get();
}

UiMovie* Movies::Find(std::string_view path) {
  for (const auto& movie : m_movies) {
    if (movie->path == path) return movie.get();
  }
  return nullptr;
}

void Movies::Unload(UiMovie* movie) {
  const auto found =
      std::find_if(m_movies.begin(), m_movies.end(), [&](const auto& own) { return own.get() == movie; });
  // Null and pointers to movies already gone end here, since they are only compared and not
  // followed.
  if (found == m_movies.end()) return;
  m_journal.Record((*found)->path, "Unload");
  (*found)->Tell("closes");
  m_movies.erase(found);
}

// Closes the newest first. Each Unload removes the last entry, so the loop comes to an end.
void Movies::UnloadAll() {
  while (!m_movies.empty()) Unload(m_movies.back().get());
}
