/*
 * Checks that Ini gives back what was written, leaves foreign lines alone and loses nothing when
 * reading or saving fails. A test puts raw text into a file with holds, works on it through Ini
 * objects and compares the bytes with content. FullDisk makes saves fail, and the read defined
 * below makes reading break off. What Ini remembers outlasts its objects, so the fixture forgets
 * it before each test.
 */
#include "engine/ini.h"

#include <gtest/gtest.h>
#include <sys/syscall.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <chrono>
#include <filesystem>
#include <fstream>
#include <limits>
#include <sstream>

#include "disk.h"

// A disk that breaks after some bytes: it stands before the system's own read.
static constexpr ssize_t all = -1;
static ssize_t readable_bytes = all;

// Takes the place of the C library's read for calls that are bound to this name, and goes to the
// kernel by syscall because a call of read would end up here again.
extern "C" ssize_t read(int file, void* bytes, std::size_t size) {
  if (readable_bytes == all) return syscall(SYS_read, file, bytes, size);
  // Counts from the start of the file, not per call: with 8 readable bytes a first read of 100
  // gives 8 and the next one fails.
  const off_t left = readable_bytes - lseek(file, 0, SEEK_CUR);
  if (left > 0) return syscall(SYS_read, file, bytes, std::min(size, std::size_t(left)));
  // Returning 0 would mean the end of the file, and a broken file would pass for a short one.
  errno = EIO;
  return -1;
}

namespace {

struct IniFile : testing::Test {
  std::filesystem::path folder = std::filesystem::temp_directory_path() / ("pelmora-" + std::to_string(getpid()));
  std::string path = folder / "file.ini";
  IniFile() {
    std::filesystem::create_directories(folder);
    // The tests of one process share the same path, so without this a value remembered in one
    // would turn up in the next.
    forget_files();
  }
  ~IniFile() override { std::filesystem::remove_all(folder); }
  void holds(const std::string& text) { std::ofstream(path) << text; }
  std::string content() const {
    std::ostringstream text;
    text << std::ifstream(path).rdbuf();
    return text.str();
  }
  bool saves(double mine) const {
    Ini file(path);
    file.write("A", "mine", mine);
    return file.save();
  }
  long files() const { return std::distance(std::filesystem::directory_iterator(folder), {}); }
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

TEST_F(IniFile, TakesTheWordsOfAnEditorAsTheyWereMeant) {
  const std::string address = "https://games.example/?page=" + std::string(3000, 'x');
  holds("\xEF\xBB\xBF[links]\r\n; more_games = https://old.example\r\n  more_games = " + address +
        "  ; ours\r\ntwitter: \"https://chat.example\"\r\n");
  const Ini file(path);
  EXPECT_EQ(file.text("links", "more_games"), address);
  EXPECT_EQ(file.text("links", "twitter"), "https://chat.example");
}

TEST_F(IniFile, RemembersWhatAFullDiskDoesNotTake) {
  holds("[A]\nmine=1\nother=x\n");
  {
    const FullDisk disk;
    EXPECT_FALSE(saves(2));
    EXPECT_EQ(Ini(path).read("A", "mine"), 2);
    EXPECT_EQ(content(), "[A]\nmine=1\nother=x\n");
    EXPECT_EQ(files(), 1) << "nothing may be left beside it";
  }
  ASSERT_TRUE(Ini(folder / "another.ini").save());
  EXPECT_EQ(content(), "[A]\nmine=2\nother=x\n") << "with the next save that succeeds";
  holds("[A]\nmine=3\n");
  EXPECT_EQ(Ini(path).read("A", "mine"), 3) << "and is then forgotten";
}

TEST_F(IniFile, LeavesAFileAloneThatBreaksOffInTheMiddle) {
  holds("[A]\nmine=1\nother=x\n");
  // Eight bytes reach just to the end of the word mine, before its value.
  readable_bytes = 8;
  EXPECT_FALSE(Ini(path).is_readable());
  EXPECT_FALSE(saves(2));
  readable_bytes = all;
  // The 2 is dropped, since the file had not been read whole when it was written; the 3 below is
  // kept, because by then it had been.
  EXPECT_EQ(Ini(path).read("A", "mine"), 1);
  readable_bytes = 8;
  EXPECT_EQ(Ini(path).text("A", "other"), "x") << "as it was read before";
  EXPECT_FALSE(saves(3));
  EXPECT_EQ(Ini(path).read("A", "mine"), 3);
  readable_bytes = all;
  EXPECT_EQ(content(), "[A]\nmine=1\nother=x\n");
  EXPECT_TRUE(saves(3));
  EXPECT_EQ(content(), "[A]\nmine=3\nother=x\n");
  std::filesystem::remove(path);
  EXPECT_EQ(Ini(path).read("A", "mine"), 3) << "though the file has gone";
}

TEST_F(IniFile, IsWholeWhileTwoGamesSaveIt) {
  constexpr int keys = 300;
  const auto save_all = [&](int value) {
    Ini file(path);
    for (int key = 0; key < keys; ++key) file.write("A", "key" + std::to_string(key), value);
    return file.save();
  };
  // fork gives 0 to the child, so the child saves 1 in every key and the parent 0. The child must
  // leave by _exit, or the fixture's destructor would remove the folder under the parent.
  const pid_t other = fork();
  for (int times = 0; times < 200; ++times)
    if (!save_all(other == 0)) other == 0 ? _exit(1) : ADD_FAILURE() << "a save failed";
  if (other == 0) _exit(0);
  int status = 1;
  waitpid(other, &status, 0);
  EXPECT_EQ(status, 0) << "a save of the other game failed";
  const Ini file(path);
  // The defaults -1 and -2 differ, so a missing key cannot pass for an equal one.
  for (int key = 1; key < keys; ++key)
    ASSERT_EQ(file.read("A", "key" + std::to_string(key), -1), file.read("A", "key0", -2));
  EXPECT_EQ(files(), 1);
}

TEST_F(IniFile, TidiesUpAfterAGameThatWasKilled) {
  holds("");
  for (const char* left : {"file.ini.new1", "file.ini.new2"}) std::ofstream(folder / left) << "[A]";
  // Just this one is made an hour old; the other keeps the time of its writing, and that age is
  // what tells them apart.
  std::filesystem::last_write_time(folder / "file.ini.new1",
                                   std::filesystem::file_time_type::clock::now() - std::chrono::hours(1));
  ASSERT_TRUE(saves(1));
  EXPECT_FALSE(std::filesystem::exists(folder / "file.ini.new1"));
  EXPECT_TRUE(std::filesystem::exists(folder / "file.ini.new2")) << "another game may be writing it";
}

}  // namespace
