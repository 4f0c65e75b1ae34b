/*
 * Turns requests for sounds into SDL_mixer calls. All of them pass through start(), which drops a
 * repeat within the frame, tells the listener and notes a loop before it needs a device, so this
 * bookkeeping works in silence too. Effects stay loaded as chunks and get a channel each, while
 * music has a single place where a new piece replaces the old.
 */
#include "engine/sound.h"

#include <SDL_mixer.h>

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <memory>
#include <string_view>
#include <unordered_map>
#include <unordered_set>
#include <utility>

#include "engine/stage.h"

namespace {
struct Free {
  void operator()(Mix_Chunk* chunk) const { Mix_FreeChunk(chunk); }
};
std::unordered_map<int, std::unique_ptr<Mix_Chunk, Free>> chunks;
std::unordered_map<int, long> started;  // in which frame
std::unordered_set<int> looping;        // also while the device is missing: the game asks for it
std::function<void(Sound)> listener;
Mix_Music* music = nullptr;
int playing_music = -1;

bool is_music(const Asset& asset) { return std::string_view(asset.name).ends_with("MUS"); }

std::string file_of(const Asset& asset) { return asset_folder() + "/" + asset.name + ".ogg"; }

// The static is set on the first call, so a failure is reported once and not tried again.
bool open() {
  static const bool opened = [] {
    if (Mix_OpenAudio(44100, AUDIO_S16SYS, 2, 1024) != 0) {
      std::fprintf(stderr, "pelmora: no sound (%s), the game goes on silently\n", Mix_GetError());
      return false;
    }
    Mix_AllocateChannels(200);
    return true;
  }();
  return opened;
}

void report_missing(const Asset& asset) { std::fprintf(stderr, "pelmora: no sound %s\n", asset.name); }

// Twice in one frame a sound would only be louder: false for the second time.
bool note_start(Sound sound) {
  // A new entry already holds this frame and would look like a repeat, hence is_new. Started in
  // frame 7, a sound is refused again in 7 and allowed in 8.
  const auto [entry, is_new] = started.try_emplace(sound.number, stage.frames());
  return std::exchange(entry->second, stage.frames()) != stage.frames() || is_new;
}

int start(Sound sound, int loops) {
  const Asset* asset = find(sound);
  if (!asset || !note_start(sound)) return -1;
  if (listener) listener(sound);
  if (loops < 0) looping.insert(sound.number);
  if (!sound_device || !open()) return -1;
  if (is_music(*asset)) {
    if (music) Mix_FreeMusic(music);
    music = Mix_LoadMUS(file_of(*asset).c_str());
    playing_music = sound.number;
    // Mix_PlayMusic counts plays, so once is 1; Mix_PlayChannel below counts repetitions, so once
    // is 0.
    if (music) Mix_PlayMusic(music, loops < 0 ? -1 : 1);
    else report_missing(*asset);
    return -1;
  }
  // A failed load leaves its null entry behind, so the file is neither tried nor reported a second
  // time.
  auto [entry, is_new] = chunks.try_emplace(sound.number, nullptr);
  if (is_new) {
    entry->second.reset(Mix_LoadWAV(file_of(*asset).c_str()));
    if (!entry->second) report_missing(*asset);
  }
  if (!entry->second) return -1;
  const int channel = Mix_PlayChannel(-1, entry->second.get(), loops);
  if (channel >= 0) Mix_SetPanning(channel, 255, 255);
  return channel;
}

std::vector<int> channels_with(Sound sound) {  // that play it now
  std::vector<int> channels;
  const auto found = chunks.find(sound.number);
  if (found == chunks.end() || !found->second) return channels;
  // Called with -1, Mix_AllocateChannels only tells their number. A channel remembers its last
  // chunk after it has ended, so Mix_Playing must be asked too.
  for (int channel = 0; channel < Mix_AllocateChannels(-1); ++channel)
    if (Mix_Playing(channel) && Mix_GetChunk(channel) == found->second.get()) channels.push_back(channel);
  return channels;
}
}  // namespace

bool sound_device = false;

void play(Sound sound) { start(sound, 0); }

void play_at(Sound sound, double x) {
  const int channel = start(sound, 0);
  if (channel < 0) return;
  // Full up to 100 from the middle, a third from 300 on. At x = 200 the gain is 0.5: 63 on the
  // left, 127 on the right.
  const double gain = 100 / std::clamp(std::abs(x), 100.0, 300.0);
  const double far_side = x == 0 ? 1 : 0.5;
  Mix_SetPanning(channel, Uint8(255 * gain * (x > 0 ? far_side : 1)), Uint8(255 * gain * (x < 0 ? far_side : 1)));
}

void play_looped(Sound sound) { start(sound, -1); }

void stop(Sound sound) {
  looping.erase(sound.number);
  // Forgetting the frame lets the sound start again within the same one.
  started.erase(sound.number);
  if (playing_music == sound.number) Mix_HaltMusic(), playing_music = -1;
  for (int channel : channels_with(sound)) Mix_HaltChannel(channel);
}

void stop_all_sounds() {
  looping.clear();
  started.clear();
  playing_music = -1;
  // Only now, since loops are noted without a device as well.
  if (!sound_device || !open()) return;
  Mix_HaltMusic();
  Mix_HaltChannel(-1);
}

std::vector<Sound> steady_sounds() {
  std::vector<Sound> steady;
  for (int number : looping)
    if (!is_music(*find(Sound(number)))) steady.push_back(Sound(number));
  return steady;
}

bool is_playing(Sound sound) {
  if (looping.contains(sound.number)) return true;
  if (!sound_device) return false;
  if (playing_music == sound.number) return Mix_PlayingMusic();
  return !channels_with(sound).empty();
}

void set_loudness(double gain) {
  if (!sound_device || !open()) return;
  constexpr double headroom = 0.6;  // what starts in one frame adds up, and must not be cut off at full scale
  // Full gain gives 0.6 * 128, rounded to 77.
  const int volume = int(std::lround(std::clamp(gain, 0.0, 1.0) * headroom * MIX_MAX_VOLUME));
  Mix_VolumeMusic(volume);
  Mix_MasterVolume(volume);
}

void listen(std::function<void(Sound)> heard) { listener = std::move(heard); }
