// "Options"
#include "core/career_names.h"
#include "core/music_box.h"
#include "engine/device.h"
#include "engine/ini.h"
#include "engine/sound.h"
#include "menu/pages.h"
#include "menu/parts.h"

namespace {
void step_through(double& option, int choices) { option = option + 1 < choices ? option + 1 : 0; }

void switch_music(themainmenuO&) {
  if (GOPsoundvar != 1) return;
  step_through(GOPmusicvar, 2);
  music(GOPmusicvar == 1 ? &themusicboxO::play_management : &themusicboxO::fall_silent);
}

void switch_sound(themainmenuO&) {
  step_through(GOPsoundvar, 2);
  GOPmusicvar = GOPsoundvar;
  set_loudness(GOPsoundvar);
}

void step_memory(themainmenuO&) { step_through(option::memory, 3); }
void step_dating_preference(themainmenuO&) { step_through(GEMdatingprefvar, 2); }
void switch_text_flash(themainmenuO&) { step_through(option::no_banners, 2); }

void visit(const char* link) {
  const std::string address = Ini("settings.ini").text("links", link);
  if (!address.empty()) services().open_address(address);
}
void visit_more_games(themainmenuO&) { visit("more_games"); }
void visit_twitter(themainmenuO&) { visit("twitter"); }

void leave(themainmenuO& menu) {
  Gwhichmenuvar = menu_page::hub;
  menu.save_options();
}

// What it shows

constexpr Sprite check_if(bool is_on) { return is_on ? McheckmarksmallS : McancelsmallS; }

struct Setting {
  Sprite mark;
  const char* label;
};

const char* memory_label() {
  if (option::memory == 1) return "Memory Mgt. (Low)#Helps alleviate any#memory crashes.";
  if (option::memory == 2) return "Memory Mgt. (High)#Helps alleviate any#memory crashes.";
  return "Memory Mgt. (Off)#Helps alleviate any#memory crashes.";
}

const char* dating_label() {
  if (GEMdatingprefvar == 1) return "Zade4Zoza Pref.-#(Date Women)";
  if (GEMdatingprefvar == 0) return "Zade4Zoza Pref.-#(Date Men)";
  return "Zade4Zoza Pref.-#(Choose One)";
}
void draw_options(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  draw_plates(canvas, menu, page);
  canvas.text("Graphics & More", {390, 62}, {.font = menufontF, .scale = 0.35, .opacity = 0.8});

  const Setting settings[] = {{check_if(GOPmusicvar == 1), "Music"},
                              {check_if(GOPsoundvar == 1), "Sound FX"},
                              {MchefhatsmallS, memory_label()},
                              {MchefhatsmallS, dating_label()},
                              {check_if(option::no_banners == 0), "Rush Hour/Finish#Text Flash"}};
  const Setting* setting = settings;
  for (const Control& control : page.controls) {
    if (*control.label) continue;
    const Point mark = middle_of(control.area);
    canvas.draw(setting->mark, mark, {.opacity = 0.5});
    canvas.text(setting->label, mark + Point{28, -10}, {.font = instructionsfontF, .scale = 0.6, .opacity = 0.8});
    ++setting;
  }
  canvas.draw(creditspanelS, {800, 290});
}
}  // namespace

const Page options_page{
    .number = menu_page::options,
    .title = "Options",
    .draw = draw_options,
    .controls =
        {
            {.area = plate(1), .act = leave, .label = "< Back to Main", .is_back = true},
            {.area = plate(2), .act = visit_more_games, .label = "More Games"},
            {.area = plate(3), .act = visit_twitter, .label = "Twitter"},
            {.area = {390, 107, 425, 137}, .act = switch_music},
            {.area = {390, 147, 425, 177}, .act = switch_sound},
            {.area = {390, 192, 425, 222}, .act = step_memory},
            {.area = {390, 277, 425, 307}, .act = step_dating_preference},
            {.area = {390, 342, 425, 372}, .act = switch_text_flash},
        },
};
