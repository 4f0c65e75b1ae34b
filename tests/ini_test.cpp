#include "engine/ini.h"

#include <gtest/gtest.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>
#include <filesystem>
#include <fstream>
#include <limits>
#include <sstream>

namespace {

struct IniFile : testing::Test {
  std::filesystem::path folder = std::filesystem::temp_directory_path() / ("pelmora-" + std::to_string(getpid()));
  std::string path = folder / "file.ini";
  IniFile() { std::filesystem::create_directories(folder); }
  ~IniFile() override { std::filesystem::remove_all(folder); }
  void holds(const std::string& text) { std::ofstream(path) << text; }
  std::string content() const {
    std::ostringstream text;
    text << std::ifstream(path).rdbuf();
    return text.str();
  }
};

TEST_F(IniFile, GivesEveryValueBackExactly) {
  const double values[] = {0, -1, 0.1, 1.0 / 3, 7500, 1e300, -2.5e-10, std::numeric_limits<double>::denorm_min()};
  Ini file(path);
  for (std::size_t i = 0; i < std::size(values); ++i) file.write("ABC", "key" + std::to_string(i), values[i]);
  ASSERT_TRUE(file.save());
  const Ini again(path);
  for (std::size_t i = 0; i < std::size(values); ++i)
    EXPECT_EQ(again.read("ABC", "key" + std::to_string(i), 5), values[i]);
}

TEST_F(IniFile, ReadsWhatIsNoFiniteNumberAsTheDefault) {
  holds("[A]\ngood=3.5\nquoted=\"4\"\nword=seven\nhalf=3x\nbig=1e999\nendless=inf\nnone=nan\nempty=\n");
  const Ini file(path);
  EXPECT_EQ(file.read("A", "good", -1), 3.5);
  EXPECT_EQ(file.read("A", "quoted", -1), 4);
  for (const char* key : {"word", "half", "big", "endless", "none", "empty", "missing"})
    EXPECT_EQ(file.read("A", key, -1), -1) << key;
  EXPECT_EQ(file.read("B", "good", -1), -1);
}

TEST_F(IniFile, KeepsWhatItDoesNotKnow) {
  holds("[OLD]\nstranger=some words\n[A]\nmine=1\nother=x\n");
  Ini file(path);
  file.write("A", "mine", 2);
  file.erase("NOTHING");
  ASSERT_TRUE(file.save());
  EXPECT_EQ(content(), "[OLD]\nstranger=some words\n[A]\nmine=2\nother=x\n");
}

TEST_F(IniFile, KeepsTheOldFileWhenTheNewOneCannotBeWritten) {
  holds("[A]\nmine=1\n");
  const pid_t child = fork();
  if (child == 0) {  // the disk is full in the middle of the write
    std::signal(SIGXFSZ, SIG_IGN);
    const rlimit small{64, 64};
    setrlimit(RLIMIT_FSIZE, &small);
    Ini file(path);
    for (int i = 0; i < 100; ++i) file.write("A", "key" + std::to_string(i), i);
    _exit(file.save() ? 1 : 0);
  }
  int status = 1;
  waitpid(child, &status, 0);
  EXPECT_EQ(status, 0) << "a failed save must say so";
  EXPECT_EQ(content(), "[A]\nmine=1\n");
  EXPECT_EQ(std::distance(std::filesystem::directory_iterator(folder), {}), 1) << "nothing may be left beside it";
}

}  // namespace
