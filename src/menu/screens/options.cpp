// Options, tutorials and the doors of the Extra Events.
#include "core/career_names.h"
#include "core/labels.h"
#include "menu/screens/parts.h"

namespace {
constexpr Point picture{663, 290};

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
}  // namespace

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

void draw_tutorials(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  draw_plates(canvas, menu, page);
  canvas.draw(BBartpanelS, picture, {.scale = 1.33});
}

void draw_slides(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  constexpr Sprite slides[] = {BBintropanel1S, BBintropanel2S,  BBintropanel3S,  BBintropanel4S,
                               BBintropanel5S, BBintropanel6aS, BBintropanel6bS, BBintropanel7S};
  draw_plates(canvas, menu, page);
  canvas.draw(slides[int(menu.Ltutorialpagevar) - 1], picture);
  write_count(canvas, menu.Ltutorialpagevar, 8);
}

void draw_extra_events(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  for (const Control& door : page.controls) {
    const bool is_locked = door.leads_nowhere(menu);
    draw_plate(canvas, door, is_locked ? "???" : door.label, is_locked ? label_opacity::idle : label_opacity::ready);
    if (is_locked) canvas.draw(PlockedS, {28, middle_of(door.area).y}, {.scale = 0.5});
  }
  canvas.draw(Sprite(GTblankeepanelvar), picture, {.scale = 1.33});
}
