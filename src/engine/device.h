// What the game knows of the device, and what others offer there.
#pragma once
#include <memory>
#include <string>

enum class Platform { windows, android, handheld, linux, macos, ios, windows_phone };

struct Device {
  Platform platform = Platform::linux;
  double width = 1024, height = 600;  // of the display
};
Device device();
void keep_awake();               // the display neither dims nor sleeps while the game runs
void end_game(bool now = true);  // after this frame
bool game_ended();
bool developer();  // started with --developer
void set_developer(bool on);
std::string web_address(const std::string& text);  // whole, as a browser takes it; empty if it is no web page

// Achievements, store, rating prompt and browser. Where a platform has none, this one answers and the game goes on.
class Services {
 public:
  virtual ~Services() = default;
  virtual bool available() { return false; }
  virtual void log_in() {}
  virtual int login_status() { return 0; }  // 1: logged in
  virtual void post_achievement(const std::string& /*id*/, double /*percent*/) {}
  virtual void post_score(const std::string& /*board*/, double /*score*/) {}
  virtual void register_product(const std::string& /*id*/, const std::string& /*title*/) {}
  virtual void ask_for_rating(const std::string& /*text*/, const std::string& /*yes*/, const std::string& /*no*/,
                              const std::string& /*page*/) {}
  virtual void open_address(const std::string& address);  // in the browser; only web pages
};
Services& services();
void use_services(std::unique_ptr<Services> other);
