#include "stations/station.h"

#include <algorithm>
#include <utility>

#include "core/values/records.h"
#include "engine/canvas.h"
#include "engine/sound.h"
#include "stations/bursts.h"
#include "stations/effects.h"
#include "stations/panel.h"

// Arriving, waiting, leaving

void Station::created() {
  move(Direction::right, slide_in);
  friction = 1;
  depth = ++GTdepthtempvar;
  alarm[0] = patience;
  alarm[8] = 100;
}

void Station::step() {
  walk(stride);
  if (has_left()) {
    double& prep_station = Gprepstation(int(Lwhichprepstationvar));
    if (prep_station == PrepStation::leaving) prep_station = PrepStation::free;  // nobody else has taken it
    destroy();
    return;
  }
  if (call_.frames_left > 0) follow_call();
  x = std::min(x, furthest_x);
  if (Lstatusvar < Status::leaving && Lalphaupvar < 1) Lalphaupvar += 0.1;
  if (Lstatusvar == Status::leaving && Lalphaupvar > 0) Lalphaupvar -= 0.1;
  if (depth < 50) depth = is_open() ? open_depth : settled_depth;
  for (Layer& layer : layers) {
    layer.bounce.step();
    if (layer.wobble > 0) --layer.wobble;
  }
  std::erase_if(grips_, [](const Grip& one) { return !stage.finger_down(one.finger); });  // perhaps during a pause
  if (cloud_ > 0) cloud_ -= 0.1;
  Lbeacon2var.step();
  if (is_open()) smoke();
}

void Station::alarm0() {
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
  Lstatusvar = status;
  entered();
}

void Station::walk_off() {
  Walk::walk_off();
  Gprepstation(int(Lwhichprepstationvar)) = PrepStation::leaving;
}

void Station::destroyed() {
  if (!is_open()) return;
  Gfoodbeingpreppedvar = 0;
  clear_counter();
}

// At the counter

Station* open_station() {
  const auto* panel = oldest<MENUBUTTON_creatorO>();
  return panel ? panel->station : nullptr;
}

// What is open there is done, and only takes its leave.
static bool is_counter_closing() {
  bool is_closing = false;
  every_station([&](const Station& one) { is_closing |= one.is_open() && (one.alarm[9] > 0 || one.alarm[11] > 0); });
  return is_closing;
}

const Station* bar_at(Point room) {
  const Station* found = nullptr;
  every_station([&](const Station& one) {
    if (one.shape().holds(room)) found = &one;
  });
  return found;
}

// What lies on the counter lies over the bars of other orders, and hears the press alone.
void Station::pressed(const Touch& touch) {
  const Station* open = open_station();
  if (!open || open == this || !open->covers(touch)) tapped();
}

void Station::tapped() {
  if (Lstatusvar == Status::waiting && Gfoodbeingpreppedvar == 0) open(0);
  else if (wants_counter() && is_counter_closing()) call();
  if (!is_open()) depth = settled_depth;
}

bool Station::wants_counter() const {
  return Lstatusvar == Status::waiting || (Lstatusvar == Status::cooking && has_more_tasks());
}

// Whoever is quick asks for the next order while the last one still takes its leave. The last call counts.
void Station::call() {
  constexpr int second = 30;  // frames
  forget_calls();
  call_.frames_left = second;
}

void Station::forget_calls() {
  every_station([](Station& one) { one.call_ = {}; });
}

// The counter is free: what has been typed for this order in the meantime goes on at once.
void Station::follow_call() {
  --call_.frames_left;
  if (Gfoodbeingpreppedvar != 0) return;
  const Call call = std::exchange(call_, {});
  tapped();
  opened_in_ = -1;  // by no press of this frame
  for (int key : call.keys) Station::key_pressed(key);
}

// A bar that still slides in, or drifts away, is back in its place at once, and fades in anew.
void Station::take_place() {
  x = rest_x;
  speed = gravity = 0;
  Lalphaupvar = 0;
  depth = settled_depth;
}

void Station::open(int task) {
  take_place();
  Gfoodbeingpreppedvar = 1;
  depth = open_depth;
  task_ = task;
  done_ = false;
  laid_.clear();
  opened_in_ = stage.frames();
  forget_calls();
  create<MENUBUTTON_creatorO>().station = this;
  enter(has_more_tasks() ? Status::preparing : Status::finishing);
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
  if (item == ticket) return on(task().ends) >= task().ends.count;
  const Item& one = items[item];
  return offers(one) && !locked(item) && (one.most == 0 || on(item) < one.most || one.again >= 0) &&
         (one.below.count == 0 || on(one.below) < one.below.count) && on(one.after) >= one.after.count &&
         (one.uses < 0 || on(one.uses) > 0);
}

void Station::act(int item, By by) {
  if (just_opened() || !is_open() || done_) return;
  takes(item, by) ? put(item, by) : refused(item, by);
}

void Station::put(int item, By by) {
  if (item == ticket) {
    done_ = true;
    if (task().lid) {
      lay({ticket, task().lid});
      answer(ticket, by);
    }
    by == By::touch ? void(alarm[9] = task().closing) : end_task();
    return;
  }
  const Item& one = items[item];
  if (one.held) return;
  on_[item] = one.most > 0 && on(item) == one.most ? one.again : on(item) + 1;
  laid_.push_back(item);
  if (one.uses >= 0) use_up(one.uses);
  if (one.layer) {
    lay({item, by == By::key && one.key_layer ? one.key_layer : one.layer, one.place});
    sizzle();
  }
  if (task().cloud.sprite && one.button.number > 0) cloud_ = 1;
  show(one.effect, {landed_.x, landed_.y});
  today::crumbs += one.effect.bits;
  flash_button(item);
  if (one.clicks) answer(item, by);
}

void Station::use_up(int item) {
  --on_[item];
  const auto last = std::ranges::find(layers.rbegin(), layers.rend(), item, &Layer::item);
  if (last != layers.rend()) layers.erase(std::next(last).base());
}

void Station::alarm9() { end_task(); }

void Station::end_task() {
  clear_counter();
  task_done();
}

void Station::clear_counter() const {
  stop(SgrillfoodloopSND);
  stop(SboilloopSND);
  remove_panel();
}

void Station::answer(int, By) {
  if (std::exchange(clicked_in_, stage.frames()) == stage.frames()) return;  // once for all the keys of a frame
  constexpr Sound placing[] = {ingredientplacegood4SND, ingredientplacegood1SND, ingredientplacegood2SND,
                               ingredientplacegood3SND};
  if (!task().quiet) play(placing[pick(4) % 4]);
  play(ingredientbuttonSND);
}

void Station::show(const Effect& effect, Point landed) const {
  const auto& [one, other] = effect.sound;
  if (one) play(other && random(2) < 1 ? other : one);
  Area area = effect.area;
  if (area.at_layer) area.x += landed.x, area.y += landed.y;
  throw_drops(effect.drops, effect.colour, area);
  throw_bits(effect.bits, effect.kind, area);
}

// Layers without a place of their own fill the slots in the order in which they go on, and the last slot belongs to the
// lid. The others lie in the order of the table.
void Station::lay(Layer layer) {
  if (layer.place == Place{}) {
    const auto taken = std::size_t(std::ranges::count_if(layers, &Layer::stacked));
    if (taken + (task().lid && layer.item != ticket) >= task().slots.size()) return;
    layer.place = task().slots[taken];
    layer.stacked = true;
  }
  landed_ = layer.place;
  const auto rank = [](const Layer& one) { return std::pair{one.place.height, one.stacked ? -1 : one.item}; };
  layers.insert(std::ranges::upper_bound(layers, rank(layer), {}, rank), layer);
}

// A pot boils as soon as something is in it, and steams all the time. On the grill each layer hisses when it goes on,
// and then the layers smoke in turn.
void Station::sizzle() const {
  const bool is_first = laid_.size() == 1;
  if (is_first && task().steam.width > 0 && !is_playing(SboilloopSND))
    task().boils_on ? play_looped(SboilloopSND) : play(SboilloopSND);
  if (!task().grill) return;
  if (is_first) play_looped(SgrillfoodloopSND);
  play(SgrillfoodhitSND);
  create<GFXgrillsmokewhiteO>(landed_.x, landed_.y - 20);
}

void Station::smoke() {
  ++smoke_cycle_;
  const Area& pot = task().steam;
  if (pot.width > 0 && smoke_cycle_ % 9 == 5) create<GFXboilsmokewhiteO>(pot.x + random(pot.width), pot.y);
  if (!task().grill) return;
  int turn = 0;
  for (const Layer& layer : layers)
    if (smoke_cycle_ % 21 == std::min(turn += 5, 20))
      create<GFXgrillsmokewhiteO>(layer.place.x - 20 + random(40), layer.place.y - 20);
}

// Fingers and keys

bool Station::wants(const Touch& touch) const {
  return std::ranges::any_of(item_numbers(), [&](int item) {
    return area(item).holds(touch.room) && (items[item].swipe == Point{} ? accepts(item, By::touch) : may_grab(item));
  });
}

// An item keeps its place as long as the visit lasts, used up or not, so that one press too many serves nobody.
bool Station::covers(const Touch& touch) const {
  const auto belongs_there = [&](int item) { return offers(items[item]) && area(item).holds(touch.room); };
  const auto lies_there = [&](Sprite picture, const Place& place) {
    return shape_of(picture, {place.x, place.y}, place.scale, place.scale).holds(touch.room);
  };
  return wants(touch) || std::ranges::any_of(item_numbers(), belongs_there) ||
         std::ranges::any_of(layers, [&](const Layer& one) { return lies_there(one.picture, one.place); }) ||
         std::ranges::any_of(task().before, [&](const Picture& one) { return lies_there(one.sprite, one.place); });
}

bool Station::may_grab(int item) const { return accepts(item, By::touch); }

void Station::pressed_anywhere(const Touch& touch) {
  const Box bar = shape(), with_number{0, bar.top, bar.right, bar.bottom};
  if (!is_open() && with_number.holds(touch.room) && !bar.holds(touch.room)) return pressed(touch);
  if (just_opened() || !is_open()) return;
  std::erase_if(grips_, [&](const Grip& one) { return one.finger == touch.finger; });
  for (int i : item_numbers()) {
    if (!area(i).holds(touch.room)) continue;
    if (items[i].swipe == Point{}) {
      act(i, By::touch);
    } else if (!may_grab(i)) {
      refused(i, By::touch);
    } else {
      grips_.push_back({i, touch.finger, touch.room});
      grabbed(i);
    }
  }
}

void Station::held_anywhere(const Touch& touch) {
  for (Grip& grip : grips_) {
    const Point way = touch.room - grip.from, far = items[grip.item].swipe;
    const bool is_far = way.x * far.x + way.y * far.y > far.x * far.x + far.y * far.y;
    if (touch.finger != grip.finger || grip.drawn || !is_far) continue;
    if (!accepts(grip.item, By::touch)) continue;  // it may be soon
    grip.drawn = true;
    act(grip.item, By::touch);
  }
}

bool Station::held(int item, By by) const {
  if (just_opened() || !accepts(item, by)) return false;
  const Item& one = items[item];
  if (by == By::key) return stage.key_held(one.key);
  if (one.swipe != Point{})
    return std::ranges::any_of(
        grips_, [=](const Grip& grip) { return grip.item == item && grip.drawn && stage.finger_down(grip.finger); });
  const bool is_touched = stage.finger_down(Finger::left) || stage.finger_down(Finger::right);
  return is_touched && area(item).holds(stage.pointer().room);
}

void Station::key_pressed(int key) {
  if (call_.frames_left > 0) call_.keys.push_back(key);
  if (key == Key::enter) act(ticket, By::key);
  for (int i : item_numbers())
    if (items[i].key == key) act(i, By::key);
  if (is_open() && (key == Key::right || key == Key::left || key == Key::space))
    every<MENUBUTTON_creatorO>([](auto& panel) { panel.turn_page(); });
  const int row = int(Lwhichprepstationvar);
  if (row > 0 && (key == '0' + row || key == Key::pad_0 + row)) tapped();
  if (!is_open()) depth = settled_depth;
}

// Looks

// The bars of the orders that wait lie over the large pictures of the one that is open, so that nothing hides them.
void Station::draw(Canvas& canvas) {
  if (!is_open()) {
    if (Gfoodbeingpreppedvar == 0) draw_bar(canvas);
    return;
  }
  canvas.draw(Background(GScounterimage), {0, 600 - GYandroidvar});
  draw_base(canvas);
  every_station([&](Station& other) {
    if (!other.is_open()) other.draw_bar(canvas);
  });
  draw_bar(canvas);
  canvas.draw(BARcurrentorder_S, position(), {.opacity = Lalphaupvar});
  draw_work(canvas);
  draw_ticket(canvas);
}

// The ticket that tells what is to be done.
void Station::draw_paper(Canvas& canvas, Sprite paper, const std::string& title, const std::string& line) const {
  canvas.draw(paper, {224, 560});
  const Type script{.font = recipietitlefontF, .scale = 0.5};
  const auto end = title.ends_with('"') ? title.size() - 1 : title.size();
  const std::string words = title.substr(0, end), quote = title.substr(end);
  canvas.text(words, {234, 562}, script);
  canvas.text(quote, {235 + text_size(words, script).x, 562}, script);  // clear of the loop of the last letter
  canvas.text(line, {234, 591}, {.font = recipiefontF, .scale = 0.5});
}

// Where a finger is wanted.
void Station::draw_tap_hint(Canvas& canvas, Point at, double scale) const {
  canvas.draw(TPtapdotS, at, {.scale = scale, .opacity = Lbeacon2var + 0.25});
  canvas.draw(TPcircleflowS, at, {.scale = scale, .opacity = 0.5});
}

// Where it should be drawn, and how far; 0 is up.
void Station::draw_swipe_hint(Canvas& canvas, Point at, double angle, double scale) const {
  canvas.draw(TPswipearrowS, at, {.scale = scale, .angle = angle, .opacity = Lbeacon2var + 0.25});
}

void Station::draw_cloud(Canvas& canvas) const {
  const auto& [sprite, place] = task().cloud;
  canvas.draw(sprite, {place.x, place.y + 100 * (1 - cloud_)}, {.scale = place.scale, .opacity = cloud_});
}

void Station::draw_bar(Canvas& canvas) { canvas.draw(sprite, position(), {.opacity = Lalphaupvar}); }

void Station::draw_base(Canvas& canvas) {
  for (const auto& [sprite, place] : task().behind) canvas.draw(sprite, {place.x, place.y}, {.scale = place.scale});
}

void Station::draw_work(Canvas& canvas) {
  for (const Layer& layer : layers) draw_layer(canvas, layer);
  for (const auto& [sprite, place] : task().before) canvas.draw(sprite, {place.x, place.y}, {.scale = place.scale});
  draw_cloud(canvas);
}

void Station::draw_layer(Canvas& canvas, const Layer& layer) const {
  const double bounce = layer.bounce.offset, wobble = layer.angle();
  Point place{layer.place.x, layer.place.y};
  double angle = layer.turn;
  switch (layer.landing.value_or(task().landing)) {
    case Landing::bounce:
      place.y += bounce;
      break;
    case Landing::slide:
      place.x -= bounce;
      break;
    case Landing::rock:
      angle += wobble;
      break;
    case Landing::shake:
      place.y += 0.75 * wobble;
      break;
    case Landing::still:
      break;
  }
  canvas.draw(layer.picture, place,
              {.scale = layer.place.scale, .angle = angle, .colour = layer.colour, .opacity = layer.opacity});
}
