/*
 * Moves the people who walk through the restaurant without ordering. A Visitor walks at its stride
 * and destroys itself once it has left, and alarm 0 or a call of walk_off sends it away. The
 * inspector also changes shared values while he is here: created() shortens the patience of chores
 * and his step() restores it.
 */
#include "day/visitors.h"

#include "chores/robbery.h"
#include "core/extra_events.h"
#include "core/mode.h"
#include "core/values/equipment.h"
#include "core/values/mail.h"
#include "day/theworkdayO.h"
#include "engine/canvas.h"
#include "tutorial/slides.h"

namespace {
const Known<INS_theinspectorO> inspector{"INS_theinspectorO", -1, customerinspectorS};
const Known<TST_thetasterO> host{"TST_thetasterO"};
const Known<ROB_therobberO> robber{"ROB_therobberO", -1, customerrobbermaskS};

constexpr double behind_the_orders = 6998;  // but in front of the lesson
constexpr double while_inspected = 60, while_inspected_with_certificate = 200;

void show_inspector_badge(bool here) {
  every<theworkdayO>([&](auto& day) { day.LTinspecttagvar = here; });
}

Sprite host_of_the_day() {
  if (is_tutorial()) return customerfemchefS;
  if (is_practice()) return officialtastetesterS;
  if (is_extra_event()) return event_family()->host;
  return vip::who == 0 ? customerVIP1S : customerVIP2S;
}
}  // namespace

void Visitor::created() {
  depth = 99;
  Lhowfarwalkvar = 80;
}

void Visitor::step() {
  walk(stride);
  if (has_left()) destroy();
}

void Visitor::draw(Canvas& canvas) { canvas.draw(sprite, feet()); }

void INS_theinspectorO::created() {
  // A second inspector goes before he can set an alarm or touch the patience.
  if (count<INS_theinspectorO>() > 1) return destroy();
  Visitor::created();
  alarm[0] = 900;
  Gchoreswaitvar = GEQedcertifyvar == 1 ? while_inspected_with_certificate : while_inspected;
  show_inspector_badge(true);
}

void INS_theinspectorO::step() {
  // At 10:00 PM he goes even if his 900 steps aren't over.
  if (GDhourvar == 10 && GDampmvar == 2) walk_off();
  Visitor::step();
  // He is no longer alive only in the step in which he left, so what follows runs once.
  if (alive()) return;
  Gchoreswaitvar = patience_of_chores;
  show_inspector_badge(false);
}

void TST_thetasterO::created() {
  Visitor::created();
  sprite = host_of_the_day();
  // Must follow Visitor::created, which sets the depth to 99.
  depth = behind_the_orders;
  if (!is_working_day()) GTmaleorfemalevar = 0;
}

// The orders of the crowd need the place, as they need that of the host's panel.
void TST_thetasterO::draw(Canvas& canvas) {
  if (slide_on_show() != slide_of_the_crowd) Visitor::draw(canvas);
}

void let_robber_run() { create<ROB_therobberO>(); }

void ROB_therobberO::created() {
  Visitor::created();
  stride = 20;
  // Sent off at once, he doesn't wait for an alarm as others do.
  walk_off();
}
