// "Options"
#include "core/values/options.h"
#include "core/music_box.h"
#include "core/saving.h"
#include "core/sound_switches.h"
#include "core/values/mail.h"
#include "core/values/restaurant.h"
#include "engine/device.h"
#include "engine/ini.h"
#include "engine/sound.h"
#include "menu/parts.h"

namespace {
void step_through(double& option, int choices) { option = option + 1 < choices ? option + 1 : 0; }

void switch_music(themainmenuO&) {
  if (GOPsoundvar != 1) return;
  step_through(GOPmusicvar, 2);
  music(GOPmusicvar == 1 ? &themusicboxO::play_management : &themusicboxO::fall_silent);
}

void switch_sound(themainmenuO&) { switch_sound_and_music(); }
void step_memory(themainmenuO&) { step_through(option::memory, 3); }
void step_dating_preference(themainmenuO&) { step_through(dating::preference, 2); }
void switch_text_flash(themainmenuO&) { step_through(option::no_banners, 2); }

// Two pages outside the game. Their addresses are settings, and read when the page opens.
struct Link {
  const char* name;
  std::string address{};
};
Link more_games{"more_games"}, twitter{"twitter"};

template <Link& link>
bool is_dead(const themainmenuO&) {
  return link.address.empty();
}
template <Link& link>
void visit(themainmenuO&) {
  if (!link.address.empty()) services().open_address(link.address);
}

void leave(themainmenuO&) {
  Gwhichmenuvar = menu_page::hub;
  save_options_from_menu();
}

// What it shows

constexpr Sprite check_if(bool is_on) { return is_on ? McheckmarksmallS : McancelsmallS; }

const char* memory_label() {
  if (option::memory == 1) return "Memory Mgt. (Low)#Helps alleviate any#memory crashes.";
  if (option::memory == 2) return "Memory Mgt. (High)#Helps alleviate any#memory crashes.";
  return "Memory Mgt. (Off)#Helps alleviate any#memory crashes.";
}

const char* dating_label() {
  if (dating::preference == 1) return "Zade4Zoza Pref.-#(Date Women)";
  if (dating::preference == 0) return "Zade4Zoza Pref.-#(Date Men)";
  return "Zade4Zoza Pref.-#(Choose One)";
}

Sprite hat() { return MchefhatsmallS; }  // steps through several choices

// Its mark and its words switch it.
struct Setting {
  double top, bottom;
  void (*change)(themainmenuO&);
  Sprite (*mark)();
  const char* (*label)();

  constexpr Box area() const { return {390, top, 630, bottom}; }
};
constexpr Setting settings[] = {
    {107, 137, switch_music, [] { return check_if(GOPmusicvar == 1); }, [] { return "Music"; }},
    {147, 177, switch_sound, [] { return check_if(GOPsoundvar == 1); }, [] { return "Sound FX"; }},
    {192, 262, step_memory, hat, memory_label},
    {277, 327, step_dating_preference, hat, dating_label},
    {342, 392, switch_text_flash, [] { return check_if(option::no_banners == 0); },
     [] { return "Rush Hour/Finish#Text Flash"; }},
};

void draw(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  draw_plates(canvas, menu, page);
  canvas.text("Graphics & More", {390, 62}, {.font = menufontF, .scale = 0.35, .opacity = 0.8});
  for (const Setting& setting : settings) {
    const Point mark{407, setting.top + 15};
    canvas.draw(setting.mark(), mark, {.opacity = 0.5});
    canvas.text(setting.label(), mark + Point{28, -11}, {.font = instructionsfontF, .scale = 0.66, .opacity = 0.8});
  }
  canvas.draw(creditspanelS, {800, 290});
}

std::vector<Control> controls() {
  std::vector<Control> all{
      {.area = plate(1), .act = leave, .label = "< Back to Main", .is_back = true},
      {.area = plate(2), .act = visit<more_games>, .label = "More Games", .leads_nowhere = is_dead<more_games>},
      {.area = plate(3), .act = visit<twitter>, .label = "Twitter", .leads_nowhere = is_dead<twitter>},
  };
  for (const Setting& setting : settings) all.push_back({.area = setting.area(), .act = setting.change});
  return all;
}
}  // namespace

void open_options(themainmenuO&) {
  const Ini file("settings.ini");
  for (Link* link : {&more_games, &twitter}) link->address = web_address(file.text("links", link->name));
  Gwhichmenuvar = menu_page::options;
}

const Page options_page{.number = menu_page::options, .title = "Options", .draw = draw, .controls = controls()};
