#include "engine/ini.h"

#include <fcntl.h>
#include <ini.h>
#include <unistd.h>

#include <algorithm>
#include <charconv>
#include <cmath>
#include <cstdio>
#include <cstring>

namespace {
template <class List>
auto named(List& list, std::string_view name) {
  return std::find_if(list.begin(), list.end(), [&](const auto& entry) { return entry.first == name; });
}

std::string_view trimmed(std::string_view text) {
  while (!text.empty() && std::strchr(" \t\"", text.front())) text.remove_prefix(1);
  while (!text.empty() && std::strchr(" \t\"", text.back())) text.remove_suffix(1);
  return text;
}

bool write_whole(const std::string& path, const std::string& text) {
  const int file = ::open(path.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0644);
  if (file < 0) return false;
  std::size_t done = 0;
  while (done < text.size()) {
    const auto written = ::write(file, text.data() + done, text.size() - done);
    if (written <= 0) break;
    done += std::size_t(written);
  }
  const bool whole = done == text.size() && ::fsync(file) == 0;
  return ::close(file) == 0 && whole;
}
}  // namespace

Ini::Ini(std::string path) : path_(std::move(path)) {
  const auto take = [](void* user, const char* section, const char* key, const char* value) {
    auto& sections = static_cast<Ini*>(user)->sections_;
    auto found = named(sections, section);
    if (found == sections.end()) found = sections.insert(found, {section, {}});
    if (named(found->second, key) == found->second.end()) found->second.emplace_back(key, value ? value : "");
    return 1;
  };
  if (ini_parse(path_.c_str(), take, this) == -1 && errno != ENOENT) unreadable_ = errno;
}

const Ini::Keys* Ini::find(std::string_view section) const {
  const auto found = named(sections_, section);
  return found == sections_.end() ? nullptr : &found->second;
}

std::string Ini::text(std::string_view section, std::string_view key) const {
  const Keys* keys = find(section);
  if (!keys) return "";
  const auto found = named(*keys, key);
  return found == keys->end() ? "" : std::string(trimmed(found->second));
}

double Ini::read(std::string_view section, std::string_view key, double otherwise) const {
  const std::string number = text(section, key);
  double value = 0;
  const auto [end, error] = std::from_chars(number.data(), number.data() + number.size(), value);
  return error == std::errc() && end == number.data() + number.size() && std::isfinite(value) ? value : otherwise;
}

void Ini::write(std::string_view section, std::string_view key, double value) {
  char text[32];
  const auto end = std::to_chars(text, text + sizeof text, value).ptr;
  auto found = named(sections_, section);
  if (found == sections_.end()) found = sections_.insert(found, {std::string(section), {}});
  auto entry = named(found->second, key);
  if (entry == found->second.end()) entry = found->second.insert(entry, {std::string(key), ""});
  entry->second.assign(text, end);
}

void Ini::erase(std::string_view section) {
  std::erase_if(sections_, [&](const auto& entry) { return entry.first == section; });
}

bool Ini::save() const {
  std::string text;
  for (const auto& [section, keys] : sections_) {
    if (!section.empty()) text += "[" + section + "]\n";
    for (const auto& [key, value] : keys) text += key + "=" + value + "\n";
  }
  const std::string beside = path_ + ".new";
  errno = unreadable_;
  if (!unreadable_ && write_whole(beside, text) && std::rename(beside.c_str(), path_.c_str()) == 0) return true;
  std::fprintf(stderr, "pelmora: %s was not saved: %s\n", path_.c_str(), std::strerror(errno));
  std::remove(beside.c_str());
  return false;
}
