/*
 * Has a fish filleted with three swipes before seasoning, lemon and cooking. put() notes each cut
 * in since_, step() counts the frames from there, and draw_work() uses that count to send the
 * piece and the knife on their way. The star level kept at the start picks the fish and decides
 * about lemon for the whole order. judge() adds to Order's result for missing cuts and for some
 * unwanted lemon.
 */
#include "foods/fish.h"

#include "engine/canvas.h"
#include "engine/sound.h"

namespace {
using namespace fish;

const Known<FISH_barO> known{"FISH_barO", station::fish};

enum : unsigned { cut = 1 };
// All three cuts, in whatever order. This opens the seasoning and the lemon, and ends the task.
constexpr Amount filleted{3, cut};

// Puts each cut into the group that filleted counts. The swipe points the same way as the knife's
// stroke in cuts: {0, 50} with {0, 25} for head and tail, {-50, 0} with {-25, 0} for the scales.
constexpr Item slice(int piece, int key, Box area, Point swipe) {
  return {.is = piece,
          .key = key,
          .touch = area,
          .swipe = swipe,
          .tool = true,
          .clicks = false,
          .groups = cut,
          .effect = {.sound = SknifesplatcutSND}};
}

// clang-format off
constexpr Item items[] = {
    {.is = seasoning, .button = {1, IGPseasoningsS, 889, 488}, .key = 'S', .after = filleted,
     .layer = F_FISH_seasoningS, .place = {565, 312}, .effect = {.sound = shaken}},
    {.is = lemon, .button = {2, IGPlemonS, 974, 488}, .key = 'L', .star = 3, .after = filleted,
     .layer = F_FISH_lemonS, .place = {531, 304},
     .effect = {.sound = poured, .drops = 2, .area = {560, 20, 300}}},
    slice(head, Key::left, {320, 200, 460, 420}, {0, 50}),
    slice(scales, Key::down, {460, 200, 670, 420}, {-50, 0}),
    slice(tail, Key::right, {670, 200, 810, 420}, {0, 50}),
};

constexpr const char *plain = "Fillet the Fish, then Season and cook.", *sour = "Fillet the Fish, then Season, add Lemon and cook.";
constexpr Recipe recipes[] = {
    {"Grey Tail Fish", plain, {seasoning}},
    {"LB Brown Raccuda", plain, {seasoning}},
    {"LB Raccuda w/Lemon", sour, {seasoning, lemon}},
    {"Rainbow Gruza", plain, {seasoning}},
    {"Rainbow Gruza w/Lemon", sour, {seasoning, lemon}},
};
// These go with the species below: recipe 1 is the grey fish, 2 and 3 are raccudas, 4 and 5
// gruzas. Lemon needs three stars and first comes within reach in the third row.
constexpr Choice choices[] = {{1, 1, BARfish1_FISH_S}, {2, 2, BARfish2_FISH_S}, {2, 3, BARfish3_FISH_S}, {4, 5, BARfish4_FISH_S}};

constexpr struct { Sprite pieces[3]; } species[] = {  // by star level
    {{F_FISH_greyheadS, F_FISH_greybodyS, F_FISH_greytailS}},
    {{F_FISH_raccudaheadS, F_FISH_raccudabodyS, F_FISH_raccudatailS}},
    {{F_FISH_raccudaheadS, F_FISH_raccudabodyS, F_FISH_raccudatailS}},
    {{F_FISH_gruzaheadS, F_FISH_gruzabodyS, F_FISH_gruzatailS}},
};

// How each piece flies off, by the frame, and the knife goes through it.
constexpr struct {
  int piece;
  // Drift and spin are added for each frame: after 10 frames the tail is at 840 instead of 740 and
  // turned by -200.
  Point place, drift; double spin;
  // The tilt stays as it is, while the stroke moves the knife and the fade takes from its opacity
  // each frame.
  Point knife, stroke; double tilt, fade;
  Point arrow; double way;
} cuts[] = {
    {tail,   {740, 310}, {10, 0},  -20, {690, 170}, {0, 25},  30,  0.2,   {740, 310}, 180},
    {scales, {565, 310}, {0, 10},  5,   {690, 320}, {-25, 0}, -75, 0.175, {575, 345}, 90},
    {head,   {390, 310}, {-10, 0}, 20,  {440, 170}, {0, 25},  30,  0.2,   {390, 310}, 180},
};
// clang-format on

constexpr Picture board[] = {{FwoodcuttingboardS, {540, 370, 1.3}}};
constexpr Task tasks[] = {
    {.card = {INSTfishboxS, {1015, 258}}, .hint = taptickettocookS, .ends = filleted, .behind = board}};

const Dish fishes{.number = food::fish,
                  .choices = choices,
                  .tasks = tasks,
                  .items = items,
                  .recipes = recipes,
                  .cooking = {.after = 1, .penalty = 10, .sound = SBARgrillcookSND},
                  .judged = Judged::listed,
                  .tip = Tip::big,
                  .trash = 2.5,
                  .dishes = 1,
                  .rats = 2.5,
                  .vip = Mark::booked};

Point moved(Point from, Point by_the_frame, int frames) {
  return {from.x + frames * by_the_frame.x, from.y + frames * by_the_frame.y};
}
}  // namespace

FISH_barO::FISH_barO() : Order(fishes) {}

void FISH_barO::step() {
  Order::step();
  for (int& frames : since_)
    if (frames > 0) ++frames;
}

// The stars of the moment only choose the face of the lemon's button.
bool FISH_barO::takes(int item, By by) const {
  // The key hands in the ticket at any time, even with the fish uncut; judge() makes up for that
  // with its count of missing cuts.
  if (item == ticket && by == By::key) return true;
  // Decided without Order::takes(), from the stars this order began with: one lemon, and only
  // after all three cuts. items[lemon] finds the right entry because the table follows the order
  // of the enum.
  if (item == lemon) return Lfishstarvar >= items[lemon].star && on(lemon) == 0 && on(filleted) >= filleted.count;
  return Order::takes(item, by);
}

void FISH_barO::grabbed(int) { play(ingredientbuttonSND); }

void FISH_barO::put(int item, By by) {
  // Noted before Order::put(), so that judge() already knows how the ticket was handed in if it is
  // called from there.
  if (item == ticket) ended_by_ = by;
  Order::put(item, by);
  // Relies on head, scales and tail standing together in the enum.
  if (item >= head && item <= tail) since_[item] = 1;
}

void FISH_barO::lay(Layer layer) {
  // The long fish is drawn at 1.1 in draw_work(), and the seasoning has to grow with it to fit.
  if (layer.item == seasoning && is_long()) layer.place.scale = 1.1;
  Order::lay(layer);
  // One lemon shows as two slices. The second goes straight to Order::lay(), as calling this
  // method again would never end.
  if (layer.item == lemon) Order::lay({lemon, F_FISH_lemon2S, {609, 318}});
}

// Who taps the ticket is told twice about a lemon that nobody wanted.
int FISH_barO::judge() const {
  const bool is_sour = on(lemon) > wanted(lemon);
  // Each missing cut adds 10. With two cuts made, an unwanted lemon and a tap on the ticket, 1 +
  // 10 = 11 comes on top of Order's result; handed in by key, it is 10.
  return Order::judge() + (is_sour && ended_by_ == By::touch) + 10 * (filleted.count - on(filleted));
}

void FISH_barO::draw_work(Canvas& canvas) {
  // The fillet lies under the pieces and comes into view as they fly off.
  canvas.draw(F_FISH_filletS, {565, 309}, {.scale = is_long() ? 1.1 : 1});
  for (const auto& one : cuts) {
    const int since = since_[one.piece];
    // Star levels count from 1 and the pieces from head, so both are shifted to start at 0. An
    // uncut piece has since 0 and lies still at full opacity; a cut one has faded out after 22
    // frames.
    canvas.draw(species[int(Lfishstarvar) - 1].pieces[one.piece - head], moved(one.place, one.drift, since),
                {.angle = one.spin * since, .opacity = 1.1 - 0.05 * since});
  }
  Order::draw_work(canvas);
  for (const auto& one : cuts) {
    const int since = since_[one.piece];
    // The arrow shows where a cut is still to be made and gives way to the knife. At 2.5 less 0.2
    // a frame, the knife at head or tail is gone by the 13th.
    if (since == 0) canvas.draw(TPswipearrowS, one.arrow, {.angle = one.way, .opacity = Lbeacon2var + 0.1});
    else
      canvas.draw(FknifeS, moved(one.knife, one.stroke, since), {.angle = one.tilt, .opacity = 2.5 - one.fade * since});
  }
}
