/*
 * Takes an order bar from its arrival to its departure and runs the work at the counter in
 * between. A tap or number key leads through tapped to open, which sets up one entry of tasks.
 * Presses, swipes and keys then go through act to put, which counts the item in on_, adds a layer
 * and sets off its effects. The ticket closes the task: end_task clears the counter and calls
 * task_done. Gfoodbeingpreppedvar is shared by the bars and keeps a second one from being tapped
 * open meanwhile.
 */
#include "stations/common/station.h"

#include <algorithm>
#include <utility>

#include "engine/canvas.h"
#include "engine/sound.h"
#include "stations/common/bursts.h"
#include "stations/common/effects.h"
#include "stations/common/panel.h"

// Arriving, waiting, leaving

void Station::created() {
  move(Direction::right, slide_in);
  friction = 1;
  // Each newcomer gets a higher number than the one before; alarm8 brings it down to settled_depth
  // later.
  depth = ++GTdepthtempvar;
  alarm[0] = patience;
  alarm[8] = 100;
}

void Station::step() {
  walk(stride);
  if (has_left()) {
    // The place is given back here, once the bar is really gone; walk_off has merely marked it as
    // leaving.
    Gprepstation(int(Lwhichprepstationvar)) = PrepStation::free;
    destroy();
    return;
  }
  x = std::min(x, furthest_x);
  // Relies on the order of the Status values: whatever is below leaving fades in.
  if (Lstatusvar < Status::leaving && Lalphaupvar < 1) Lalphaupvar += 0.1;
  if (Lstatusvar == Status::leaving && Lalphaupvar > 0) Lalphaupvar -= 0.1;
  // A depth of 50 or more is left alone until alarm8 or a tap lowers it.
  if (depth < 50) depth = is_open() ? open_depth : settled_depth;
  for (Layer& layer : layers_) {
    layer.bounce.step();
    if (layer.wobble > 0) --layer.wobble;
  }
  if (!stage.finger_down()) {  // it may have been lifted during a pause
    swiped_ = -1;
    swiped_far_ = false;
  }
  if (cloud_ > 0) cloud_ -= 0.1;
  Lbeacon2var.step();
  if (is_open()) smoke();
}

void Station::alarm0() {
  // When patience runs out the bar begins to drift left but keeps the status waiting, so it can
  // still be opened until alarm10 counts it as lost.
  if (Lstatusvar != Status::waiting) return;
  gravity = 0.005;
  gravity_direction = Direction::left;
  friction = 0;
  create<GFXleavingO>(x, y);
}

void Station::alarm8() {
  if (depth > settled_depth) depth = settled_depth;
}

void Station::outside_room() {
  // The flag lets the first call alone set the alarm; a repeated call would otherwise put the
  // decision off again.
  if (Loutofroomvar) return;
  Loutofroomvar = true;
  alarm[10] = 1;
}

void Station::alarm10() {
  if (Lstatusvar != Status::waiting) return;  // opened in the last moment
  enter(Status::leaving);
  lost();
  walk_off();
}

void Station::enter(double status) {
  // Set before entered is called, so that it sees the new status.
  Lstatusvar = status;
  entered();
}

void Station::walk_off() {
  Walk::walk_off();
  Gprepstation(int(Lwhichprepstationvar)) = PrepStation::leaving;
}

void Station::destroyed() {
  // A closed bar has nothing on the counter, and the flag may belong to another bar that is open.
  // An open one must release it, or tapped would refuse the others.
  if (!is_open()) return;
  Gfoodbeingpreppedvar = 0;
  clear_counter();
}

// At the counter

void Station::tapped(By by) {
  if (Lstatusvar == Status::waiting && Gfoodbeingpreppedvar == 0) open(0, by);
  if (!is_open()) depth = settled_depth;
}

// A bar that still slides in, or drifts away, is back in its place at once, and fades in anew.
void Station::take_place() {
  x = rest_x;
  speed = gravity = 0;
  Lalphaupvar = 0;
  depth = settled_depth;
}

void Station::open(int task, By by) {
  take_place();
  Gfoodbeingpreppedvar = 1;
  // Has to follow take_place, which sets the depth of a closed bar.
  depth = open_depth;
  task_ = task;
  done_ = false;
  // Remembered so that the press or key that opens the bar does not also put an item on in the
  // same frame.
  opened_in_ = stage.frames();
  // The buttons are made for touch; an order opened by key gets none here.
  if (by == By::touch) {
    GTIfoodtypevar = tasks[task].type;
    create<MENUBUTTON_creatorO>().station = this;
  }
  enter(tasks[task].status);
}

bool Station::has_pages() const {
  return std::ranges::any_of(items, [&](const Item& item) { return offers(item) && item.button.page == 2; });
}

int Station::on(const Amount& some) const {
  int count = 0;
  for (int i : item_numbers())
    if (items[i].groups & some.groups) count += on(i);
  return count;
}

bool Station::takes(int item, By) const {
  // The ticket can be put on once enough items of the groups in ends are there.
  if (item == ticket) return on(task().ends) >= task().ends.count;
  const Item& one = items[item];
  // A most of 0 means no limit. At the limit an item is still taken if again gives a count to
  // return to. below closes an item when its groups are full, after demands others first, and uses
  // needs at least one of another item in stock.
  return offers(one) && !locked(item) && (one.most == 0 || on(item) < one.most || one.again >= 0) &&
         (one.below.count == 0 || on(one.below) < one.below.count) && on(one.after) >= one.after.count &&
         (one.uses < 0 || on(one.uses) > 0);
}

void Station::act(int item, By by) {
  if (!just_opened() && accepts(item, by)) put(item, by);
}

void Station::put(int item, By by) {
  // The lid, if the task has one, is laid as the last layer. After a touch alarm9 ends the task
  // when closing has run down; a key ends it at once.
  if (item == ticket) {
    done_ = true;
    if (task().lid) {
      lay(ticket, task().lid);
      click();
    }
    by == By::touch ? void(alarm[9] = task().closing) : end_task();
    return;
  }
  const Item& one = items[item];
  // Such an item is not counted; its state is asked through held.
  if (one.held) return;
  // With most 3 and again 1 the count runs 0, 1, 2, 3, 1.
  on_[item] = one.most > 0 && on(item) == one.most ? one.again : on(item) + 1;
  if (one.uses >= 0) --on_[one.uses];
  // Before sizzle, which looks at the number of layers and at the newest one.
  if (one.layer) lay(item, by == By::key && one.key_layer ? one.key_layer : one.layer);
  sizzle();
  if (task().cloud.sprite && !one.tool) cloud_ = 1;
  show(one.effect, one.button.page == flashing_page_ ? one.flash : Point{});
  click();
}

void Station::alarm9() { end_task(); }

void Station::end_task() {
  // Before task_done, so that sounds or a panel started there are not removed again.
  clear_counter();
  task_done();
}

void Station::clear_counter() const {
  stop(SgrillfoodloopSND);
  stop(SboilloopSND);
  remove_panel();
}

void Station::click() {
  if (std::exchange(clicked_in_, stage.frames()) == stage.frames()) return;  // once for all the keys of a frame
  constexpr Sound placing[] = {ingredientplacegood4SND, ingredientplacegood1SND, ingredientplacegood2SND,
                               ingredientplacegood3SND};
  if (!task().quiet) play(placing[pick(4) % 4]);
  play(ingredientbuttonSND);
}

void Station::show(const Effect& effect, Point flash) const {
  if (effect.sound) play(effect.other_sound && random(2) < 1 ? effect.other_sound : effect.sound);
  throw_drops(effect.drops, effect.colour, effect.area);
  throw_bits(effect.bits, effect.kind, effect.area);
  if (flash != Point{}) create<GFXlitupbuttonO>(flash.x, flash.y);
}

// Stacked layers fill the slots in the order in which they go on, and the last slot belongs to the lid. Others have
// their own place and lie in the order of the table.
void Station::lay(int item, Sprite picture) {
  const auto slots = task().slots;
  if (slots.empty()) {
    // Finds the place behind the last layer with the same or a lower number: item 2 goes between 1
    // and 3, and a second 3 lies over the first.
    const auto above = std::ranges::upper_bound(layers_, item, {}, &Layer::item);
    layers_.insert(above, {item, picture, items[item].place});
    return;
  }
  // With five slots and a lid, ingredients fill four at most and the ticket takes the next free
  // one. Further ingredients are counted but get no layer.
  const auto kept_free = task().lid && item != ticket ? 1 : 0;
  if (layers_.size() + kept_free < slots.size()) layers_.push_back({item, picture, slots[layers_.size()]});
}

// A pot boils as soon as something is in it, and steams all the time. On the grill each layer hisses when it goes on,
// and then the layers smoke in turn.
void Station::sizzle() const {
  const bool is_first = layers_.size() == 1;
  if (is_first && task().steam.width > 0) play_looped(SboilloopSND);
  if (!task().grill) return;
  if (is_first) play_looped(SgrillfoodloopSND);
  play(SgrillfoodhitSND);
  const Place& spot = layers_.back().place;
  create<GFXgrillsmokewhiteO>(spot.x, spot.y - 20);
}

void Station::smoke() {
  ++smoke_cycle_;
  const Area& pot = task().steam;
  if (pot.width > 0 && smoke_cycle_ % 9 == 5) create<GFXboilsmokewhiteO>(pot.x + random(pot.width), pot.y);
  if (!task().grill) return;
  int turn = 0;
  // In a round of 21 frames the first layer smokes at 5, the second at 10, the third at 15, and
  // the fourth and those after it together at 20.
  for (const Layer& layer : layers_)
    if (smoke_cycle_ % 21 == std::min(turn += 5, 20))
      create<GFXgrillsmokewhiteO>(layer.place.x - 20 + random(40), layer.place.y - 20);
}

// Fingers and keys

void Station::pressed_anywhere(const Touch& touch) {
  // The strip from the left edge of the room to the bar, at the height of the bar.
  const Box bar = shape(), number{0, bar.top, std::min(bar.left, furthest_x), bar.bottom};
  if (!is_open() && number.holds(touch.room)) return pressed(touch);  // as good as the bar beside it
  if (touch.finger != Finger::left || just_opened()) return;
  for (int i : item_numbers()) {
    const Item& one = items[i];
    if (!one.touch.holds(touch.room)) continue;
    // An item without a swipe acts on the press. For the others the press just notes the start,
    // and held_anywhere completes it.
    if (one.swipe == Point{}) {
      act(i, By::touch);
    } else if (accepts(i, By::touch)) {
      swiped_ = i;
      swipe_from_ = touch.room;
      grabbed(i);
    }
  }
}

void Station::held_anywhere(const Touch& touch) {
  if (touch.finger != Finger::left || swiped_ < 0 || swiped_far_) return;
  const Point way = touch.room - swipe_from_, far = items[swiped_].swipe;
  // Measures the way along the wanted direction, so sideways movement does not help. For a swipe
  // of (0, -50), a way of (30, -60) gives 3000 > 2500 and counts; (80, -40) gives 2000 and does
  // not.
  if (way.x * far.x + way.y * far.y <= far.x * far.x + far.y * far.y) return;
  // Makes the swipe act once; step clears it when the finger is lifted.
  swiped_far_ = true;
  act(swiped_, By::touch);
}

bool Station::held(int item, By by) const {
  if (just_opened() || !accepts(item, by)) return false;
  const Item& one = items[item];
  if (by == By::key) return stage.key_held(one.key);
  // The finger may wander off the item after a finished swipe, whereas a plain item needs the
  // pointer to stay on it.
  if (one.swipe != Point{}) return swiped_ == item && swiped_far_;
  return stage.finger_down() && one.touch.holds(stage.pointer().room);
}

void Station::key_pressed(int key) {
  if (key == Key::enter) act(ticket, By::key);
  for (int i : item_numbers())
    if (items[i].key == key) act(i, By::key);
  turn_flashes(key);
  const int row = int(Lwhichprepstationvar);
  // Prep station 2 answers to the 2 of the top row and of the number pad; station 0 has no key.
  if (row > 0 && (key == '0' + row || key == Key::pad_0 + row)) tapped(By::key);
  if (!is_open()) depth = settled_depth;
}

// Where the buttons need two pages, only the flashes of one are seen, and the keys choose which.
void Station::turn_flashes(int key) {
  const bool forward = key == Key::right, back = key == Key::left || key == Key::space;
  if (!is_open() || !has_pages() || !(forward || back)) return;
  if (flashing_page_ == (forward ? 2 : 1)) play(ingredientpageturnSND);
  // With two pages both directions lead to the other one: 3 - 1 = 2 and 3 - 2 = 1.
  flashing_page_ = 3 - flashing_page_;
}

// Looks

void Station::draw(Canvas& canvas) {
  if (is_open()) canvas.draw(Background(GScounterimage), {0, 600 - GYandroidvar});
  draw_bar(canvas);
  if (!is_open()) return;
  canvas.draw(BARcurrentorder_S, position(), {.opacity = Lalphaupvar});
  draw_work(canvas);
  draw_ticket(canvas);
}

// Where a finger is wanted.
void Station::draw_tap_hint(Canvas& canvas, Point at) const {
  canvas.draw(TPtapdotS, at, {.opacity = Lbeacon2var + 0.25});
  canvas.draw(TPcircleflowS, at, {.opacity = 0.5});
}

void Station::draw_cloud(Canvas& canvas) const {
  const auto& [sprite, place] = task().cloud;
  // The cloud starts in its place and sinks while it fades: at 0.5 it is 50 lower and half
  // transparent.
  canvas.draw(sprite, {place.x, place.y + 100 * (1 - cloud_)}, {.scale = place.scale, .opacity = cloud_});
}

void Station::draw_bar(Canvas& canvas) { canvas.draw(sprite, position(), {.opacity = Lalphaupvar}); }

void Station::draw_work(Canvas& canvas) {
  const auto draw = [&](const Picture& picture) {
    canvas.draw(picture.sprite, {picture.place.x, picture.place.y}, {.scale = picture.place.scale});
  };
  for (const Picture& picture : task().behind) draw(picture);
  // A rocking task tilts its layers, others let them bounce. The layers are drawn in the order
  // that lay gave them, so later ones cover earlier ones.
  const bool rocks = task().rocks;
  for (const Layer& layer : layers_)
    canvas.draw(layer.picture, {layer.place.x, layer.place.y + (rocks ? 0 : layer.bounce.offset)},
                {.scale = layer.place.scale, .angle = rocks ? layer.angle() : 0});
  for (const Picture& picture : task().before) draw(picture);
  draw_cloud(canvas);
}
