/*
 * Stands in for the client's movies: nothing is drawn, and what is done to a movie is written to
 * the journal under its path. Movies owns each Movie it loads and hands out plain pointers, which
 * are good until Unload or UnloadAll.
 */
#include "headless/Movies.h"

#include <fmt/ranges.h>

#include <algorithm>

#include "headless/Journal.h"

class Movies::Movie : public UiMovie, public UiMovieValue {
 public:
  Movie(Journal& journal, std::string_view path) : path(path), m_journal(journal) {}
  UiMovieValue* GetVariableValue(std::string_view) override { return this; }  // one value stands for all
  void SetVisible(bool visible) override { m_journal.Record(path, "SetVisible", visible); }
  void EnableInput(bool on) override { m_journal.Record(path, "EnableInput", on); }
  void Display_SetVisible(bool visible) override { m_journal.Record(path, "Display_SetVisible", visible); }
  // Arguments are joined into one text, so 1, 2 and 3 are recorded as "1, 2, 3".
  void Invoke(std::string_view function, std::initializer_list<UiArgument> arguments) override {
    std::string text;
    for (const UiArgument& argument : arguments) {
      std::visit([&](const auto& value) { text += fmt::format("{}{}", text.empty() ? "" : ", ", value); },
                 argument);
    }
    m_journal.Record(path, function, text);
  }

  const std::string path;

 private:
  Journal& m_journal;
};

Movies::Movies(Journal& journal) : m_journal(journal) {}
Movies::~Movies() = default;

UiMovie* Movies::Load(std::string_view path, int offsetX, int offsetY) {
  m_journal.Record(path, "Load", offsetX, offsetY);
  m_movies.push_back(std::make_unique<Movie>(m_journal, path));
  return m_movies.back().get();
}

// Two loads of one path make two movies, and this finds the older.
UiMovie* Movies::Find(std::string_view path) {
  for (const auto& movie : m_movies) {
    if (movie->path == path) return movie.get();
  }
  return nullptr;
}

void Movies::Unload(UiMovie* movie) {
  const auto found =
      std::find_if(m_movies.begin(), m_movies.end(), [&](const auto& own) { return own.get() == movie; });
  // A pointer that is not among the movies, null included, is passed over.
  if (found == m_movies.end()) return;
  // Recorded first, because erasing destroys the movie and its path.
  m_journal.Record((*found)->path, "Unload");
  m_movies.erase(found);
}

void Movies::UnloadAll() {
  while (!m_movies.empty()) Unload(m_movies.back().get());
}
