/*
 * Answers questions about the device through SDL and keeps the two flags and the Services object
 * that the whole program shares. services() hands out the current object and use_services() swaps
 * it. Addresses pass through web_address() before the base class gives them to SDL.
 */
#include "engine/device.h"

#include <SDL.h>

#include <string_view>

namespace {
bool ended = false, for_developers = false;
std::unique_ptr<Services> present = std::make_unique<Services>();
}  // namespace

Device device() {
  Device device;
  const std::string_view name = SDL_GetPlatform();
  if (name == "Windows") device.platform = Platform::windows;
  if (name == "Android") device.platform = Platform::android;
  if (name == "Mac OS X") device.platform = Platform::macos;
  if (name == "iOS") device.platform = Platform::ios;
  SDL_DisplayMode mode;
  if (SDL_WasInit(SDL_INIT_VIDEO) && SDL_GetCurrentDisplayMode(0, &mode) == 0)
    device.width = mode.w, device.height = mode.h;
  return device;
}

void keep_awake() { SDL_DisableScreenSaver(); }
void end_game(bool now) { ended = now; }
bool game_ended() { return ended; }
bool developer() { return for_developers; }
void set_developer(bool on) { for_developers = on; }

std::string web_address(const std::string& text) {
  const auto end = text.find("://");
  if (end == text.npos || text.find('/') < end) return text.empty() ? "" : "https://" + text;
  std::string protocol = text.substr(0, end);
  SDL_strlwr(protocol.data());
  return protocol == "https" || protocol == "http" ? protocol + text.substr(end) : "";
}

void Services::open_address(const std::string& address) {
  if (const std::string page = web_address(address); !page.empty()) SDL_OpenURL(page.c_str());
}

Services& services() { return *present; }
// The old object is destroyed here, so no reference from services() may be kept across this call;
// null would leave services() nothing to return.
void use_services(std::unique_ptr<Services> other) { present = std::move(other); }
