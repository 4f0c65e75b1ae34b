// Disks that fail as long as one of these lives, for any user.
#pragma once
#include <sys/resource.h>

#include <csignal>
#include <filesystem>
#include <string>

// No file can grow larger than this.
class FullDisk {
 public:
  explicit FullDisk(rlim_t room = 0) {
    std::signal(SIGXFSZ, SIG_IGN);
    getrlimit(RLIMIT_FSIZE, &usual_);
    const rlimit left{room, usual_.rlim_max};
    setrlimit(RLIMIT_FSIZE, &left);
  }
  ~FullDisk() { setrlimit(RLIMIT_FSIZE, &usual_); }

 private:
  rlimit usual_{};
};

// The file is there and can be opened, but gives an error instead of its bytes.
class BadSector {
 public:
  explicit BadSector(const std::string& path) : path_(path) {
    if (std::filesystem::exists(path_)) std::filesystem::rename(path_, path_ + " as it was");
    std::filesystem::create_symlink("/proc/self/mem", path_);  // its first byte belongs to nobody
  }
  ~BadSector() {
    std::filesystem::remove(path_);
    if (std::filesystem::exists(path_ + " as it was")) std::filesystem::rename(path_ + " as it was", path_);
  }
  bool is_untouched() const { return std::filesystem::is_symlink(path_); }

 private:
  std::string path_;
};
