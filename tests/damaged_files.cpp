// damaged_files [SECONDS [SEED]]: loads careers and options from files that are damaged in every way, for some seconds.
// A fault shows as a crash or as a value that is no number.
#include <chrono>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <random>
#include <sstream>

#include "core/career.h"
#include "core/rooms.h"
#include "core/slots.h"
#include "engine/canvas.h"
#include "play.h"

namespace {

// A file that can't be opened gives an empty text, not an error.
std::string text_of_file(const char* path) {
  std::stringstream text;
  text << std::ifstream(path).rdbuf();
  return text.str();
}

// Holds the one source of chance for damage and taps alike, so a seed repeats the same sequence of
// both. How far a run gets in it depends on the time.
struct Damage {
  std::mt19937 chance;

  // The count must be at least 1: for 0 the upper bound would wrap round to the largest size_t.
  std::size_t below(std::size_t count) { return std::uniform_int_distribution<std::size_t>(0, count - 1)(chance); }

  std::string number() {
    // Among them are values that aren't finite, one too large for a double (1e309), one too small
    // for a normal double (1e-320), one beyond 64 bits, and texts that are no number or none at
    // all.
    static constexpr const char* numbers[] = {"nan",
                                              "-inf",
                                              "1e309",
                                              "-1e308",
                                              "1e-320",
                                              "7.5",
                                              "-3",
                                              "1003",
                                              "1e10",
                                              "",
                                              "--1",
                                              "0x1p4",
                                              "99999999999999999999"};
    return numbers[below(std::size(numbers))];
  }

  void hurt(std::string& text) {
    // A cut at place 0 empties the text, and later rounds of damage on the same text then come
    // here.
    if (text.empty()) return;
    const auto place = below(text.size());
    switch (below(6)) {
      case 0:
        text[place] = char(below(256));
        break;
      case 1:
        text.erase(place, below(200));
        break;
      case 2:
        text.insert(place, text.substr(below(text.size()), below(200)));
        break;
      case 3:
        text.resize(place);
        break;
      case 4:
        text.insert(place, below(3000), char(below(256)));
        break;
      case 5:  // another number behind a key
        // In "a=12\nb=3" from place 0 the sign is at 1 and the newline at 4, so 4 - 1 - 1 = 2
        // characters are replaced. Without a newline the length becomes huge, and replace stops at
        // the end of the text. Without a sign nothing changes.
        if (const auto sign = text.find('=', place); sign != std::string::npos)
          text.replace(sign + 1, text.find('\n', sign) - sign - 1, number());
    }
  }
};

}  // namespace

int main(int count, char** words) {
  // Comes before Play is made, so that it is in force for all that follows. The 0 keeps a TMPDIR
  // that the user has set.
  if (std::filesystem::is_directory("/dev/shm")) setenv("TMPDIR", "/dev/shm", 0);  // thousands of files spare the disk
  const double seconds = count > 1 ? std::atof(words[1]) : 5;
  Damage damage{std::mt19937(count > 2 ? unsigned(std::atoi(words[2])) : std::random_device()())};
  Play play;
  // The game writes the whole files itself, so the damage starts from the format that it really
  // reads.
  save_career(kept::slot_save);
  save_career(kept::full_save);
  save_options();
  const std::string career_text = text_of_file("Ndata1file.ini"), options_text = text_of_file("NdataOPfile.ini");

  const auto write_damaged = [&](const char* path, std::string text) {
    // One to eight injuries. The text is a copy, so each file is damaged afresh from the whole one
    // and injuries don't pile up over the rounds.
    for (auto times = 1 + damage.below(8); times > 0; --times) damage.hurt(text);
    std::ofstream(path) << text;
  };

  // What was loaded is played for a while: menu, restaurant, and a finger that taps anywhere.
  const auto live_with_it = [&] {
    for (const Room* room : {&mainmenuR, &restaurantR}) {
      play.enter(*room);
      if (room == &restaurantR) create("theworkdayO");
      for (int frame = 0; frame < 150; ++frame) {
        play.taps({double(damage.below(1024)), double(damage.below(600))});
        // Drawing is run as well, because a bad value may do its harm only there.
        Canvas nowhere(stage.view_origin());
        stage.draw(nowhere);
      }
    }
    stage.clear();
  };

  long files = 0;
  const auto end = std::chrono::steady_clock::now() + std::chrono::duration<double>(seconds);
  for (; std::chrono::steady_clock::now() < end; files += 2) {
    write_damaged("Ndata1file.ini", career_text);
    write_damaged("NdataOPfile.ini", options_text);
    summary_of_slot(1);
    // Either 0 or 1, so that careers are loaded under both values.
    Gloadoncevar = double(damage.below(2));
    load_options();
    load_career();
    for (const CareerValue& value : career_values)
      if (!std::isfinite(value.now)) {
        std::printf("%s is no number after loading:\n%s", value.name, text_of_file("Ndata1file.ini").c_str());
        return 1;
      }
    // The count goes up by 2, so this happens in one round of 50, beginning with the first.
    if (files % 100 == 0) live_with_it();
  }
  std::printf("%ld damaged files loaded\n", files);
}
