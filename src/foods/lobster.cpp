/*
 * Describes the lobster orders, which run in two tasks: a lobster goes into the pot and is boiled,
 * then up to two cups of sauce join it on the plate. The tables reach Order through platters. The
 * two overrides deal with looks only: lay picks the raw picture and draw_base the cooked one, both
 * by the same star level.
 */
#include "foods/lobster.h"

#include "engine/canvas.h"

namespace {
using namespace lobsters;

const Known<LOBS_barO> known{"LOBS_barO", station::lobster};

// Separate bits, so lobster and cups are counted apart: the lobster ends the first task, and the
// limit of two applies to cups alone.
enum : unsigned { boiled = 1, cup = 2 };
// Shared by lay and draw_base. If the two used different limits, a lobster could change its kind
// while it boils.
constexpr int fine_from = 4;  // stars

// What the five sauces have in common. They belong to the second task, so their button numbers can
// start at 1 again although the lobster has that number in the first. No sauce has a limit of its
// own, because Buttery Lobster wants the same one twice; the limit is two cups of any kind.
constexpr Item sauce(int item, Button button, int star, Sprite layer, Colour colour) {
  return {.is = item,
          .button = button,
          .task = 1,
          .star = star,
          .most = 0,
          .groups = cup,
          .below = {2, cup},
          .layer = layer,
          .effect = {.drops = 1, .colour = colour, .area = {0, 0, -30, 0, true}}};
}

// clang-format off
constexpr Item items[] = {
    {.is = lobster, .button = {1, IGPlobrawS, 974, 160}, .groups = boiled, .layer = F_LOBS_poorrawS, .place = {500, 280, 1.3}, .effect = {.sound = splashed}},

    sauce(butter, {1, IGPlobbutterS, 889, 160}, 1, F_LOBS_cupbutterS, rgb(251, 225, 89)),
    sauce(cocktail, {2, IGPlobcocktailS, 889, 250}, 2, F_LOBS_cupcocktailS, rgb(234, 55, 25)),
    sauce(garlic, {3, IGPlobgarlicS, 974, 160}, 3, F_LOBS_cupgarlicS, rgb(220, 208, 148)),
    sauce(ginger, {4, IGPlobgingerS, 974, 250}, 4, F_LOBS_cupgingerS, rgb(204, 190, 34)),
    sauce(spicy, {5, IGPlobspicyS, 974, 340}, 5, F_LOBS_cupspicyS, rgb(184, 106, 31)),
};

// One text for the first step of all recipes, since each of them starts with the same lobster.
constexpr const char* boil = "Boil Chilled Lobster...";
constexpr Recipe recipes[] = {
    {"Classic Lite Lobster", "No sauces, please.", {lobster}, boil},
    {"Classic Lobster", "One cup of Butter, please.", {lobster, butter}, boil},
    {"Buttery Lobster", "Two cups of Butter, please.", {lobster, butter, butter}, boil},
    {"Lobster Cocktail", "One cup of Cocktail Sauce", {lobster, cocktail}, boil},
    {"Buttery Cocktail", "One cup of Butter and Cocktail", {lobster, butter, cocktail}, boil},
    {"Double Cocktail", "Two Cocktail cups", {lobster, cocktail, cocktail}, boil},
    {"Garlic Lobster", "One cup of Garlic, please.", {lobster, garlic}, boil},
    {"Garlic Cocktail", "One cup of Garlic and Cocktail", {lobster, cocktail, garlic}, boil},
    {"Buttery Garlic", "Butter and Garlic Cups", {lobster, butter, garlic}, boil},
    {"Ginger Lobster", "One cup of Ginger, please.", {lobster, ginger}, boil},
    {"Tangy Garlic", "One Garlic and Ginger sauce", {lobster, garlic, ginger}, boil},
    {"Ginger Cocktail", "One Cocktail and Ginger cup", {lobster, cocktail, ginger}, boil},
    {"Spicy Lobster", "One Spicy cup, please.", {lobster, spicy}, boil},
    {"Spicy Max", "One Spicy and Butter cup, please.", {lobster, butter, spicy}, boil},
    {"Lobster Twist", "One Garlic and Spicy cup", {lobster, garlic, spicy}, boil},
    {"Lobster Nights", "One Cocktail and Spicy cup", {lobster, cocktail, spicy}, boil},
    {"Lean Lobster", "One Ginger and Spicy cup", {lobster, ginger, spicy}, boil},
    {"Extreme Lobster", "Two Spicy cups, please.", {lobster, spicy, spicy}, boil},
};
// clang-format on

constexpr Picture pot[] = {{FboilingpotS, {520, 380, 1.3}}}, plate[] = {{F_LOBS_plateS, {520, 360, 1.25}}};
// One place for each cup the limit allows; a third cup would need a third place.
constexpr Place cups[] = {{670, 390}, {570, 415}};
// The first task is over as soon as one lobster is in. Its pot is drawn before the layer, so the
// lobster sits inside, while the plate of the second task lies behind the cups.
constexpr Task tasks[] = {{.frame = Frame::small_right,
                           .hint = taptickettocookS,
                           .ends = {1, boiled},
                           .quiet = true,
                           .steam = {460, 120, 360},
                           .boils_on = false,
                           .landing = Landing::rock,
                           .before = pot},
                          {.frame = Frame::small, .landing = Landing::still, .behind = plate, .slots = cups}};
// Each range opens up one more sauce: cocktail has star 2 and first appears in recipe 4, garlic in
// 7, ginger in 10 and spicy in 13. A recipe moved across a bound could ask for a sauce the player
// doesn't have yet.
constexpr Choice choices[] = {{1, 3, BARlobster1_LOBS_S},
                              {1, 6, BARlobster2_LOBS_S},
                              {1, 9, BARlobster3_LOBS_S},
                              {1, 12, BARlobster4_LOBS_S},
                              {1, 18, BARlobster5_LOBS_S}};

// Cooking comes after the first task, between pot and plate. Judging is exact because a second cup
// of the same sauce makes a different recipe: one butter is Classic, two are Buttery.
const Dish platters{.number = food::lobster,
                    .choices = choices,
                    .tasks = tasks,
                    .items = items,
                    .recipes = recipes,
                    .cooking = {.after = 1, .tick = 28, .penalty = 10, .sound = SBARpotcookSND},
                    .judged = Judged::exact,
                    .weight = 5,
                    .touch_only = true,
                    .tip = Tip::big,
                    .trash = 1,
                    .dishes = 2.5,
                    .rats = 1,
                    .vip = Mark::shown,
                    .arrival_number = true};
}  // namespace

LOBS_barO::LOBS_barO() : Order(platters) {}

void LOBS_barO::lay(Layer layer) {
  // The item table can hold only one picture, so the finer lobster is swapped in here, before the
  // base takes the layer. The item number stays the same, and recipes and judging see no
  // difference.
  if (layer.item == lobster && star_level() >= fine_from) layer.picture = F_LOBS_richrawS;
  Order::lay(layer);
}

void LOBS_barO::draw_base(Canvas& canvas) {
  Order::draw_base(canvas);
  // The cooked lobster is no layer but is painted straight onto the plate, and only in the last
  // task, when the pot is gone. The base draws first, or its plate would cover the lobster.
  if (!has_more_tasks())
    canvas.draw(star_level() < fine_from ? F_LOBS_poorcookS : F_LOBS_richcookS, {520, 320}, {.scale = 1.25});
}
