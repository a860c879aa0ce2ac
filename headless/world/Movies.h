// User-interface movies that remember being loaded and record what is invoked on them.
#pragma once
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "client/UiMovie.h"

class Journal;

std::string ToText(std::initializer_list<UiArgument> arguments);  // separated by ", "
std::string NameOf(std::string_view movie);                       // its path without folder and ending

class Movies : public UiMovieSystem {
 public:
  explicit Movies(Journal& journal);
  ~Movies() override;
  UiMovie* Load(std::string_view path, int offsetX, int offsetY) override;
  UiMovie* Find(std::string_view path) override;
  void Unload(UiMovie* movie) override;
  void UnloadAll() override;

  // Whatever is invoked on a movie
  std::function<void(std::string_view movie, std::string_view function, const std::string& arguments)> heard;
  bool told = false;  // the story follows each movie; in a fight that would be too much

 private:
  class Movie;
  Journal& m_journal;
  std::vector<std::unique_ptr<Movie>> m_movies;
};
