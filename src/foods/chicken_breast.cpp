/*
 * Describes a chicken breast order in constant tables, gathered into one Dish that the constructor
 * hands to Order, and adds a mallet on top. entered() lays the raw meat, put() starts a blow,
 * step() winds it down by the frame, and draw_work() draws the mallet from the same turn and
 * opacity. The raw meat has to be laid before anything else, because the lay() override reads the
 * first layer.
 */
#include "foods/chicken_breast.h"

#include "engine/canvas.h"

namespace {
using namespace chicken_breast;

const Known<CHKN_barO> known{"CHKN_barO", station::chicken_breast};

// Shared by the raw meat, the seasoning, the tap hint and blows without a touch point, so moving
// it moves them together; the spice cloud sits 60 higher.
constexpr Place breast{500, 335, 0.95};
constexpr int fine_from = 3;  // stars

constexpr Item items[] = {
    {.is = seasoning,
     .button = {1, IGPseasoningsS, 974, 470},
     .key = 'S',
     .layer = F_CHKN_seasoningS,
     .place = breast,
     .effect = {.sound = shaken}},
    {.is = blow,
     .key = 'T',
     .touch = {320, 250, 680, 425},
     .most = 0,
     .clicks = false,
     .effect = {.sound = {Stenderizer1SND, Stenderizer2SND}, .drops = 1, .area = {490, 20, 320}}},
};

constexpr const char* order = "Tenderize with mallet exactly six times, then season and#cook.";
// Six blows and one seasoning, judged exactly. The number of blows has to agree with the six named
// in the order's text.
constexpr Wants well_done{blow, blow, blow, blow, blow, blow, seasoning};
constexpr Recipe recipes[] = {{"Standard Chicken", order, well_done},
                              {"Old Fashioned Chicken", order, well_done},
                              {"Really Good Chicken", order, well_done},
                              {"Delicious Chicken", order, well_done}};
constexpr Choice choices[] = {
    {1, 1, BARchicken_CHKN_S}, {2, 2, BARchicken_CHKN_S}, {3, 3, BARchicken_CHKN_S}, {4, 4, BARchicken_CHKN_S}};

constexpr Picture plate[] = {{FsteelbaseS, {500, 394, 1.35}}};
constexpr Task tasks[] = {{.frame = Frame::small,
                           .card = {INSTchickenboxS, {974, 272}},
                           .hint = taptickettocookS,
                           .quiet = true,
                           .landing = Landing::rock,
                           .cloud = {FspicecloudS, {breast.x, breast.y - 60}},
                           .behind = plate}};

const Dish breasts{.number = food::chicken_breast,
                   .choices = choices,
                   .tasks = tasks,
                   .items = items,
                   .recipes = recipes,
                   .cooking = {.after = 1, .tick = 40, .done_tick = 12, .penalty = 10, .sound = SBARgrillcookSND},
                   .judged = Judged::exact,
                   .tip = Tip::small,
                   .trash = 1,
                   .dishes = 2.5,
                   .rats = 0.5,
                   .vip = Mark::booked,
                   .photos = &GSNAPchickenvar};
}  // namespace

CHKN_barO::CHKN_barO() : Order(breasts) {}

void CHKN_barO::entered() {
  if (!is_open()) return;
  // Goes straight to Order::lay(), since the override would make the meat half transparent and
  // read layers.front() before there is a layer. Item -1 matches no ingredient, as those count
  // from 0. Two stars still give the poor picture, three the good one.
  Order::lay({.item = -1,
              .picture = star_level() < fine_from ? F_CHKN_rawchkpoorS : F_CHKN_rawchkgoodS,
              .place = breast,
              .wobble = 0});
}

void CHKN_barO::step() {
  Order::step();
  // A blow turns the mallet through -40, -25, -10 and 5, where it stops. The initial 90 is not
  // negative, so nothing turns before the first blow.
  if (LThammerturnvar < 0) LThammerturnvar += 15;
  if (LThammeralphavar > 0) LThammeralphavar -= 0.1;
}

// The mallet comes down where the finger is.
void CHKN_barO::put(int item, By by) {
  Order::put(item, by);
  if (item != blow) return;
  if (by == By::key) answer(item, by);
  // Only a touch has a point of its own; any other blow lands in the middle of the breast.
  struck_ = by == By::touch ? stage.pointer().room : Point{breast.x, breast.y};
  LThammerturnvar = -40;
  LThammeralphavar = 1.2;
  // The meat and the seasoning on it shake together.
  for (Layer& layer : layers) layer.wobble = 10;
}

void CHKN_barO::lay(Layer seasoning) {
  seasoning.opacity = 0.5;
  // Takes over the shaking of the meat, so that seasoning thrown on just after a blow moves in
  // step with it.
  seasoning.wobble = layers.front().wobble;
  Order::lay(seasoning);
}

void CHKN_barO::draw_work(Canvas& canvas) {
  Order::draw_work(canvas);
  if (on(blow) == 0) draw_tap_hint(canvas, {breast.x, breast.y});
  // The scale follows the turn: 1.2 at -40, when the mallet is raised, and 0.975 at 5, when it has
  // landed.
  canvas.draw(FtenderizerS, {struck_.x + 19, struck_.y + 206},
              {.scale = 1 - LThammerturnvar / 200, .angle = LThammerturnvar, .opacity = LThammeralphavar});
}
