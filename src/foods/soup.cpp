/*
 * Runs the soup station, where most things drop straight into the pot but vegetables are cut on a
 * board first. put() parts the two ways: a vegetable only becomes on_board, and each chop then
 * puts in one piece of it, while the rest goes directly to Order. takes() holds back a chop that
 * has nothing to cut or comes too soon after the last. step() lets the dropped layers fall and
 * fade, and draw_base() paints the pot over them.
 */
#include "foods/soup.h"

#include "engine/canvas.h"
#include "engine/sound.h"
#include "stations/panel.h"

namespace {
using namespace soup;

const Known<SOUP_barO> known{"SOUP_barO", station::soup};

constexpr Place over_the_pot{500, 120, 1.3};
// Measured from over_the_pot, so a layer stops falling once it is at 420 or lower, behind the pot
// drawn at 400.
constexpr double deep_in = 300;  // so far below, the pot hides it
// Also the mark of a vegetable: is_vegetable() compares an item's most with it, so no other item
// may be given a most of 3.
constexpr int chops = 3;         // until a vegetable is cut up

constexpr Item put_in(int item, Button button, int key, int star, Sprite layer, Takes sound = splashed) {
  return {.is = item,
          .button = button,
          .key = key,
          .star = star,
          .layer = layer,
          .place = over_the_pot,
          .effect = {.sound = sound}};
}
constexpr Item vegetable(int item, Button button, int key, int star, Sprite slice) {
  return {.is = item,
          .button = button,
          .key = key,
          .star = star,
          .most = chops,
          .clicks = false,
          .layer = slice,
          .place = over_the_pot,
          .effect = {.sound = SknifecutSND}};
}

// clang-format off
constexpr Item items[] = {
    put_in(bacon, {9, IGPbaconstripsS, 974, 370}, 'B', 3, F_SOUP_baconS),
    put_in(beans, {18, IGPbeansS, 974, 370, 2}, 'E', 4, F_SOUP_beansS),
    put_in(bouillon, {6, IGPsoupboulcubeS, 974, 100}, 'U', 1, F_SOUP_bouillonS),
    put_in(bowtie, {5, IGPsoupbowtieS, 889, 460}, 'W', 1, F_SOUP_bowtieS),
    put_in(broccoli, {20, IGPbroccoliS, 974, 550, 2}, 'R', 5, F_SOUP_broccoliS),
    vegetable(carrots, {12, IGPsoupcarrotsS, 889, 280, 2}, 'A', 1, F_SOUP_carrotsliceS),
    vegetable(celery, {13, IGPsoupceleryS, 889, 370, 2}, 'Y', 1, F_SOUP_celerysliceS),
    put_in(cheese, {10, IGPshredcheeseS, 974, 460}, 'C', 3, F_SOUP_cheeseS),
    put_in(chicken, {1, IGPnachochickenS, 889, 100}, 'K', 1, F_SOUP_chickenS),
    put_in(garlic, {17, IGPsoupgarlicS, 974, 280, 2}, 'G', 4, F_SOUP_garlicS),
    put_in(ham, {4, IGPpizzahamS, 889, 370}, 'H', 4, F_SOUP_hamS),
    vegetable(lettuce, {14, IGPsouplettuceS, 889, 460, 2}, 'L', 2, F_SOUP_lettucesliceS),
    put_in(meats, {2, IGPsoupfmeatsS, 889, 190}, 'M', 3, F_SOUP_meatsS),
    put_in(onions, {19, IGPpurpleonionsS, 974, 460, 2}, 'O', 5, F_SOUP_onionsS),
    put_in(potatoes, {8, IGPsouppotatoS, 974, 280}, 'P', 2, F_SOUP_potatoS),
    put_in(red_peppers, {16, IGPsoupredpepperS, 974, 190, 2}, 'D', 2, F_SOUP_redpepperS),
    put_in(rice, {3, IGPriceS, 889, 280}, 'I', 3, F_SOUP_riceS),
    put_in(seasoning, {7, IGPseasoningsS, 974, 190}, 'S', 1, FspicedustS, shaken),
    vegetable(tomatoes, {11, IGPsouptomatoS, 889, 190, 2}, 'T', 1, F_SOUP_tomatosliceS),
    vegetable(zucchini, {15, IGPzucchinisliceS, 889, 550, 2}, 'Z', 5, F_SOUP_zucchinisliceS),
    {.is = chop, .key = Key::down, .touch = {440, 15, 560, 300}, .swipe = {0, 40}, .tool = true},
};

// A vegetable is listed once, and wanted() turns that into three pieces. The rows must stay
// grouped by star level, because choices cuts the list at fixed positions.
constexpr Recipe recipes[] = {  // a vegetable is wanted whole
    {"Chicken Noodle Soup", "Chicken, Bowtie Noodle, Bouillon Cubes, Celery (3)", {chicken, bowtie, bouillon, celery}},
    {"Soup du Jour", "Bowtie Noodles, Bouillon Cubes, Seasoning, Tomatoes (3),#Carrots (3), Celery (3)", {bowtie, bouillon, seasoning, tomatoes, carrots, celery}},
    // from two stars on
    {"Vegetable Soup", "Tomatoes (3), Carrots (3), Celery (3), Lettuce (3),#Red Peppers", {tomatoes, carrots, celery, lettuce, red_peppers}},
    {"Baristobo Soup", "Chicken, Bowtie Noodles, Seasoning, Potatoes, Carrots (3),#Lettuce (3)", {chicken, bowtie, seasoning, potatoes, carrots, lettuce}},
    // from three stars on
    {"Creamy Potato", "Seasoning, Potato, Bacon and Cheese", {seasoning, potatoes, bacon, cheese}},
    {"Louisiana Delight", "Chicken, Meats, Rice, Bouillon Cubes, Seasoning, Bacon,#Celery (3)", {chicken, meats, rice, bouillon, seasoning, bacon, celery}},
    // from four stars on
    {"Hearty Meat Soup", "Chicken, Meats, Rice, Ham, Potatoes, Cheese, Celery (3),#Garlic", {chicken, meats, rice, ham, potatoes, cheese, celery, garlic}},
    {"One Bean Soup", "Rice, Seasoning, Potatoes, Celery (3), Beans", {rice, seasoning, potatoes, celery, beans}},
    // from five stars on
    {"Broccoli Soup", "Seasoning, Bacon, Cheese, Carrots (3) and Broccoli", {seasoning, bacon, cheese, carrots, broccoli}},
    {"Italian Soup", "Meats, Rice, Bacon, Cheese, Tomatoes (3), Zuccinni (3),#Onions", {meats, rice, bacon, cheese, tomatoes, zucchini, onions}},
    {"Suino Stew", "Ham, Bowtie Noodle, Cheese, Lettuce (3), Zuccinni (3),#Garlic, Onions", {ham, bowtie, cheese, lettuce, zucchini, garlic, onions}},
};
// clang-format on

constexpr bool is_vegetable(int item) { return items[item].most == chops; }

constexpr Task tasks[] = {{.card = {INSTsoupboxS, {889, 100}},
                           .card_page = 2,
                           .hint = taptickettocookS,
                           .quiet = true,
                           .steam = {460, 120, 380},
                           .landing = Landing::still}};
// Each star level adds its recipes to the earlier ones: the first has 2 to draw from, the fifth
// all 11.
constexpr Choice choices[] = {{1, 2, BARsoup1_SOUP_S},
                              {1, 4, BARsoup2_SOUP_S},
                              {1, 6, BARsoup3_SOUP_S},
                              {1, 8, BARsoup4_SOUP_S},
                              {1, 11, BARsoup5_SOUP_S}};

const Dish soups{.number = food::soup,
                 .choices = choices,
                 .tasks = tasks,
                 .items = items,
                 .recipes = recipes,
                 .cooking = {.after = 1, .tick = 25, .done_tick = 35, .sound = SBARpotcookSND},
                 .judged = Judged::listed,
                 .tip = Tip::big,
                 .trash = 2.5,
                 .dishes = 2.5,
                 .rats = 0.5,
                 .date = Mark::booked,
                 .vip = Mark::booked,
                 .counted_at_bar = true};
}  // namespace

SOUP_barO::SOUP_barO() : Order(soups) {}

void SOUP_barO::entered() {
  if (is_open()) play_looped(SboilloopSND);
}

// Slices drop faster and fade sooner than the rest. From opacity 2 a slice lasts 8 frames and
// another item about 20, in which it falls some 315; potatoes start at 5 and so stay about 50.
void SOUP_barO::step() {
  Order::step();
  if (knife_opacity > 0) knife_opacity -= 0.25;
  for (Layer& layer : layers) {
    const bool is_slice = is_vegetable(layer.item);
    const double fallen = layer.place.y - over_the_pot.y;
    // Adding before multiplying gets a layer moving from a standstill: a slice goes from 0 to 14.4
    // and then 31.68, anything else from 0 to 5.5 and then 11.55.
    if (fallen < deep_in) layer.place.y = over_the_pot.y + (is_slice ? (fallen + 12) * 1.2 : (fallen + 5) * 1.1);
    layer.opacity -= is_slice ? 0.25 : 0.1;
  }
  // Faded layers are removed after the loop, since erasing inside it would upset its iterators.
  std::erase_if(layers, [](const Layer& one) { return one.opacity <= 0; });
}

// Celery in a recipe counts as 1 * 3 pieces, to match what on() holds after three chops.
int SOUP_barO::wanted(int item) const { return Order::wanted(item) * (is_vegetable(item) ? chops : 1); }

// The check on on_board matters to put(), which passes it on as an item and must not get -1. The
// knife starts at 1.5 and loses 0.25 a frame, so the next chop is taken after five frames, at
// 0.25.
bool SOUP_barO::takes(int item, By by) const {
  return Order::takes(item, by) && (item != chop || (on_board >= 0 && knife_opacity < 0.4));
}

void SOUP_barO::grabbed(int) { play(ingredientbuttonSND); }

void SOUP_barO::put(int item, By by) {
  if (item == chop) {
    // A chop is booked as one piece of the vegetable, not as an item of its own.
    Order::put(on_board, by);
    knife_opacity = 1.5;
    // The third piece clears the board, and takes() then refuses chops until another vegetable is
    // laid there.
    if (on(on_board) == chops) on_board = -1;
    // Order has only been told of the vegetable, so a chop by key is answered separately.
    if (by == By::key) answer(item, by);
  } else if (item != ticket && is_vegetable(item)) {
    // Nothing has reached the pot yet, so Order::put() is not called. A vegetable already on the
    // board is simply replaced. The ticket is ruled out beforehand because it has no row in items
    // for is_vegetable() to look up.
    on_board = item;
    flash_button(item);
  } else {
    Order::put(item, by);
  }
}

void SOUP_barO::lay(Layer layer) {
  layer.opacity = layer.item == potatoes ? 5 : 2;
  Order::lay(layer);
}

void SOUP_barO::draw_base(Canvas& canvas) {
  constexpr std::pair<int, Sprite> boards[] = {{carrots, F_SOUP_carrotS},
                                               {celery, F_SOUP_celeryS},
                                               {lettuce, F_SOUP_lettuceS},
                                               {tomatoes, F_SOUP_tomatoS},
                                               {zucchini, F_SOUP_zucchiniS}};
  for (const auto& [vegetable, board] : boards)
    if (vegetable == on_board) canvas.draw(board, {500, 170}, {.scale = 1.3});
  // The knife comes down as it fades, from 50 at opacity 1.5 to 350 at 0.
  canvas.draw(FsoupknifeS, {500, 50 + 200 * (1.5 - knife_opacity)}, {.scale = 1.25, .opacity = knife_opacity});
  // Called here and not from draw_work(), so that what it draws lies behind the pot, which comes
  // next.
  Order::draw_work(canvas);
  canvas.draw(FboilingpotS, {500, 400}, {.scale = 1.3});
}

void SOUP_barO::draw_work(Canvas& canvas) {
  if (on_board >= 0) canvas.draw(TPswipearrowS, {500, 100}, {.angle = 180, .opacity = Lbeacon2var - 0.25});
}
