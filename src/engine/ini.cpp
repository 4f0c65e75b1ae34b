/*
 * Parses files into ordered sections and keys, and remembers in copies what each path held when
 * last read or should hold. An Ini works on its own sections_: the constructor fills them from the
 * disk or from copies, and save() hands them back to copies before it tries to write. A file is
 * written under a temporary name and then renamed, so the old one stays until the new one is
 * complete.
 */
#include "engine/ini.h"

#include <fcntl.h>
#include <unistd.h>

#include <algorithm>
#include <charconv>
#include <chrono>
#include <cmath>
#include <cstdio>
#include <cstring>
#include <filesystem>
#include <map>
#include <sstream>

namespace {
// A file as it was last read, or as it should be on the disk.
struct Copy {
  Ini::Sections sections;
  bool is_saved = true;
};
std::map<std::string, Copy> copies;  // by path

// Sections and keys

template <class List>
auto named(List& list, std::string_view name) {
  return std::find_if(list.begin(), list.end(), [&](const auto& entry) { return entry.first == name; });
}

// Appends an empty entry if the name is new, which may move the others in the vector: a returned
// reference holds only until the next entry is added to that list.
template <class List>
auto& placed(List& list, std::string_view name) {
  const auto found = named(list, name);
  return (found == list.end() ? list.emplace_back(name, typename List::value_type::second_type{}) : *found).second;
}

std::string_view trimmed(std::string_view text, std::string_view edges) {
  // For a text made only of edges both searches give npos: everything is removed here, and npos +
  // 1 wraps to 0 below, so the result is empty.
  text.remove_prefix(std::min(text.find_first_not_of(edges), text.size()));
  return text.substr(0, text.find_last_not_of(edges) + 1);
}

std::string_view without_comment(std::string_view line) {
  line = trimmed(line, " \t\r");
  if (line.starts_with(';') || line.starts_with('#')) return "";
  // A semicolon ends the value only after a space: "a=1 ;b" gives "a=1", but "a=1;b" stays whole.
  return trimmed(line.substr(0, line.find(" ;")), " \t\r");
}

// Of duplicate keys the first value that isn't empty wins. A section enters the list with its
// first key, so a header without keys leaves no trace.
Ini::Sections sections_of(const std::string& text) {
  constexpr std::string_view byte_order_mark = "\xEF\xBB\xBF";  // some editors begin with it
  std::istringstream lines(text.starts_with(byte_order_mark) ? text.substr(byte_order_mark.size()) : text);
  Ini::Sections sections;
  std::string section;
  for (std::string whole; std::getline(lines, whole);) {
    const std::string_view line = without_comment(whole);
    const auto sign = line.find_first_of("=:");
    if (line.starts_with('[')) section = line.substr(1, line.find(']') - 1);
    else if (sign != line.npos)
      if (std::string& value = placed(placed(sections, section), trimmed(line.substr(0, sign), " \t")); value.empty())
        value = trimmed(line.substr(sign + 1), " \t");
  }
  return sections;
}

std::string file_text(const Ini::Sections& sections) {
  std::string text;
  for (const auto& [section, keys] : sections) {
    if (!section.empty()) text += "[" + section + "]\n";
    for (const auto& [key, value] : keys) text += key + "=" + value + "\n";
  }
  return text;
}

// The disk. What fails leaves its reason in errno.

bool read_whole(const std::string& path, std::string& text) {
  const int file = ::open(path.c_str(), O_RDONLY | O_CLOEXEC);
  if (file < 0) return false;
  char part[4096];
  ssize_t size;
  while ((size = ::read(file, part, sizeof part)) > 0) text.append(part, std::size_t(size));
  // Kept because close() may change errno, by which callers tell a missing file from one that
  // can't be read.
  const int error = errno;
  ::close(file);
  errno = error;
  return size == 0;
}

bool is_unreadable(const std::string& path) {
  std::string text;
  return !read_whole(path, text) && errno != ENOENT;
}

bool write_whole(const std::string& path, const std::string& text) {
  const int file = ::open(path.c_str(), O_WRONLY | O_CREAT | O_EXCL | O_CLOEXEC, 0644);
  if (file < 0) return false;
  std::size_t done = 0;
  while (done < text.size()) {
    const auto written = ::write(file, text.data() + done, text.size() - done);
    if (written <= 0) break;
    done += std::size_t(written);
  }
  // The data must be on the disk before replace() renames the file, or a power cut could leave the
  // name on incomplete data.
  const bool whole = done == text.size() && ::fsync(file) == 0;
  return ::close(file) == 0 && whole;
}

constexpr auto beside = ".new";

// Games that were killed while they saved. A young file may be the one that another game is writing.
void remove_leftovers(const std::filesystem::path& path) {
  using namespace std::filesystem;
  const std::string name = path.filename().string() + beside;
  const auto long_ago = file_time_type::clock::now() - std::chrono::minutes(1);
  std::error_code skipped;
  for (directory_iterator file(path.parent_path() / ".", skipped), end; file != end; file.increment(skipped))
    if (file->path().filename().string().starts_with(name) && file->last_write_time(skipped) < long_ago)
      remove(file->path(), skipped);
}

bool fail(const std::string& path, int error) {
  std::fprintf(stderr, "pelmora: %s was not saved: %s\n", path.c_str(), std::strerror(error));
  return false;
}

bool replace(const std::string& path, const std::string& text) {
  const auto now = std::chrono::system_clock::now().time_since_epoch().count();
  // Two games may save at the same instant, and one that was killed may have left a file with the same process number.
  const std::string newer = path + beside + std::to_string(getpid()) + "-" + std::to_string(now);
  // A file that exists but can't be read may hold what the game never saw, so it isn't replaced; a
  // missing one is no obstacle.
  if (is_unreadable(path)) return fail(path, errno);
  if (!write_whole(newer, text) || std::rename(newer.c_str(), path.c_str()) != 0) {
    // Reported before the removal, which may change errno.
    fail(path, errno);
    std::remove(newer.c_str());
    return false;
  }
  remove_leftovers(path);
  return true;
}
}  // namespace

void forget_files() { copies.clear(); }

Ini::Ini(std::string path) : path_(std::move(path)) {
  std::string text;
  const int error = read_whole(path_, text) ? 0 : errno;
  if (error != ENOENT) unreadable_ = error;
  const auto copy = copies.find(path_);
  // What is remembered wins while it waits for the disk or when the read fails, even with ENOENT.
  // Otherwise a missing file counts as empty, and another error leaves is_known_ false, which
  // makes save() refuse.
  if (copy != copies.end() && (error || !copy->second.is_saved)) sections_ = copy->second.sections;
  else if (unreadable_) is_known_ = false;
  else copies[path_] = {sections_ = sections_of(text)};
}

std::string Ini::text(std::string_view section, std::string_view key) const {
  const auto keys = named(sections_, section);
  if (keys == sections_.end()) return "";
  const auto found = named(keys->second, key);
  return found == keys->second.end() ? "" : std::string(trimmed(found->second, " \t\""));
}

double Ini::read(std::string_view section, std::string_view key, double otherwise) const {
  const std::string number = text(section, key);
  double value = 0;
  const auto [end, error] = std::from_chars(number.data(), number.data() + number.size(), value);
  // The whole text must be the number: "12px" stops too early, "" is an error and "inf" isn't
  // finite, so all three give otherwise.
  return error == std::errc() && end == number.data() + number.size() && std::isfinite(value) ? value : otherwise;
}

void Ini::write(std::string_view section, std::string_view key, double value) {
  char text[32];
  const auto end = std::to_chars(text, text + sizeof text, value).ptr;
  placed(placed(sections_, section), key).assign(text, end);
}

void Ini::erase(std::string_view section) {
  std::erase_if(sections_, [&](const auto& entry) { return entry.first == section; });
}

bool Ini::save() const {
  if (!is_known()) return fail(path_, unreadable_);
  // Entered as unsaved first, so that the loop takes it along with files whose earlier saves
  // failed. Only this path decides the result.
  copies[path_] = {sections_, false};
  for (auto& [path, copy] : copies)
    if (!copy.is_saved) copy.is_saved = replace(path, file_text(copy.sections));
  return copies[path_].is_saved;
}

bool all_files_saved() {
  return std::ranges::all_of(copies, [](const auto& file) { return file.second.is_saved; });
}
