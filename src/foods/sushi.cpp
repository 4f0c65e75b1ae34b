/*
 * Describes the sushi order, a tray of exactly eight pieces in any mix of the kinds open at the
 * star level. kind() works out each button from the item's number, and tray() gets a recipe's
 * amounts from the very text the customer's line shows. All of it is gathered in trays, which the
 * constructor hands to Order. The eight of full ties the parts together: it limits the items, ends
 * the task and matches both the slots on the board and the sum of each recipe.
 */
#include "foods/sushi.h"

#include "stations/piece_list.h"

namespace {
using namespace sushi;

const Known<SUSHI_barO> known{"SUSHI_barO", station::sushi};

// A single group for all kinds, so that the limit counts the pieces together and not kind by kind.
enum : unsigned { piece = 1 };
// Used both as below and as ends: the eighth piece finishes the tray, and no ninth is accepted.
constexpr Amount full{8, piece};

// Each kind has its button, four to a column, and a star level from the fifth on.
constexpr Item kind(int item, Sprite face, Sprite layer) {
  // Salmon is the fifth kind and opens the right column. The remainder by 4 starts its rows again
  // from the top, so ebi and salmon both sit at 160 and tuna and unagi both at 430.
  const bool is_right = item >= salmon;
  // Salmon is item 4 and gets star 4 - 2 = 2; unagi, item 7, gets 5. The four kinds on the left
  // are there from the first star. A new kind put in between would shift the button and star of
  // those after it.
  return {.is = item,
          .button = {item + 1, face, is_right ? 974. : 889., 160 + 90. * (item % 4)},
          .star = is_right ? item - 2 : 1,
          .most = 0,
          .groups = piece,
          .below = full,
          .layer = layer};
}
constexpr Item items[] = {
    kind(ebi, IGPsushiebiS, F_SUSHI_ebiS),
    kind(roe, IGPsushiroeS, F_SUSHI_roeS),
    kind(toro, IGPsushitoroS, F_SUSHI_toroS),
    kind(tuna, IGPsushitunaS, F_SUSHI_tunaS),
    kind(salmon, IGPsushisalmonS, F_SUSHI_salmonS),
    kind(mackerel, IGPsushimackerelS, F_SUSHI_mackerelS),
    kind(yellowtail, IGPsushiyellowtailS, F_SUSHI_yellowtailS),
    kind(unagi, IGPsushiunagiS, F_SUSHI_unagiS),
};

// These names have to be spelled as in the recipe lines, since the text is where the amounts come
// from.
constexpr Piece kinds[] = {{ebi, "Ebi"},
                           {roe, "Roe"},
                           {toro, "Toro"},
                           {tuna, "Tuna"},
                           {salmon, "Salmon"},
                           {mackerel, "Mackerel"},
                           {yellowtail, "Yellowtail"},
                           {unagi, "Unagi"}};
// Only title, line and names go in, so the amounts can come from nowhere but the line: "(3) Ebi,
// (4) Roe, (1) Toro" asks for 3 + 4 + 1 = 8 pieces. Changing the wording changes the recipe, and
// the numbers in a line must add up to 8.
constexpr Recipe tray(const char* title, const char* line) { return pieces(title, line, kinds); }
// clang-format off
constexpr Recipe recipes[] = {
    tray("Standard Sampler", "(2) Ebi, (2) Roe, (2) Toro, (2) Tuna"),
    tray("Roe Special", "(3) Ebi, (4) Roe, (1) Toro"),
    tray("Tuna Platter", "(1) Ebi, (1) Roe, (1) Toro, (5) Tuna"),
    tray("Ebi Special", "(5) Ebi, (1) Roe, (1) Toro, (1) Tuna"),
    tray("Ocean Plate", "(3) Ebi, (2) Roe, (1) Toro, (2) Tuna"),
    tray("Sea Spirit", "(1) Ebi, (2) Roe, (3) Toro, (2) Tuna"),
    tray("Mixed Delicious", "(2) Ebi, (3) Roe, (2) Toro, (1) Tuna"),
    tray("Toro Special", "(1) Ebi, (1) Roe, (5) Toro, (1) Tuna"),
    tray("Salmon Special", "(1) Ebi, (1) Roe, (1) Tuna, (5) Salmon"),
    tray("Fives Delight", "(1) Ebi, (1) Roe, (2) Toro, (1) Tuna, (3) Salmon"),
    tray("Delight Platter", "(2) Ebi, (2) Roe, (1) Toro, (1) Tuna, (2) Salmon"),
    tray("Plate of Great", "(1) Ebi, (2) Roe, (1) Toro, (2) Tuna, (2) Salmon"),
    tray("ETS Tray", "(3) Ebi, (2) Toro, (3) Salmon"),
    tray("Shogun Plate", "(3) Roe, (2) Toro, (1) Tuna, (2) Salmon"),
    tray("East Sampler", "(2) Ebi, (2) Toro, (2) Tuna, (2) Salmon"),
    tray("Mackerel Special", "(2) Tuna, (1) Salmon, (5) Mackerel"),
    tray("Gourmet Platter", "(2) Ebi, (2) Roe, (1) Toro, (1) Tuna, (2) Mackerel"),
    tray("Special Sampler", "(2) Ebi, (1) Roe, (1) Toro, (1) Tuna, (1) Salmon,#(2) Mackerel"),
    tray("The Mix", "(1) Ebi, (1) Toro, (2) Tuna, (1) Salmon, (3) Mackerel"),
    tray("Rice Sampler", "(2) Ebi, (2) Toro, (2) Salmon, (2) Mackerel"),
    tray("Chomper Plate", "(1) Ebi, (3) Roe, (2) Tuna, (1) Salmon, (1) Mackerel"),
    tray("Yellowtail Special", "(1) Toro, (1) Salmon, (1) Mackerel, (5) Yellowtail"),
    tray("Gourmet Sampler", "(1) Ebi, (1) Roe, (1) Toro, (1) Tuna, (2) Salmon,#(1) Mackerel, (1) Yellowtail"),
    tray("Bail Tray", "(1) Toro, (1) Tuna, (2) Mackerel, (4) Yellowtail"),
    tray("YUM Tray", "(2) Roe, (2) Tuna, (1) Salmon, (3) Yellowtail"),
    tray("Sea of Oceans", "(3) Ebi, (1) Toro, (2) Tuna, (2) Yellowtail"),
    tray("Vorrel Delight", "(2) Roe, (2) Toro, (2) Salmon, (1) Mackerel, (1) Yellowtail"),
    tray("Unagi Special", "(1) Roe, (1) Mackerel, (1) Yellowtail, (5) Unagi"),
    tray("Emperor Special", "(1) Ebi, (1) Roe, (1) Toro, (1) Tuna, (1) Salmon,#(1) Mackerel, (1) Yellowtail, (1) Unagi"),
    tray("Golden Tray", "(1) Tuna, (1) Salmon, (1) Mackerel, (1) Yellowtail,#(4) Unagi"),
    tray("Fortune", "(1) Salmon, (2) Mackerel, (2) Yellowtail, (3) Unagi"),
    tray("Slam Platter", "(2) Ebi, (1) Roe, (1) Tuna, (2) Mackerel, (1) Yellowtail,#(1) Unagi"),
    tray("Tray Platter Plate", "(3) Roe, (2) Tuna, (1) Mackerel, (1) Yellowtail, (1) Unagi"),
    tray("The Mysteries", "(3) Ebi, (1) Toro, (1) Salmon, (3) Unagi"),
    tray("Royal Debut", "(3) Toro, (1) Salmon, (3) Yellowtail, (1) Unagi"),
    tray("Crunchy Plate", "(3) Tuna, (3) Mackerel, (1) Yellowtail, (1) Unagi"),
};
// clang-format on

constexpr Picture board[] = {{F_SUSHI_boardS, {520, 380, 1.25}}};
// One slot for each of the eight pieces. The upper row is drawn at 0.75 and stands 80 apart, the
// lower one 100 apart, which makes the upper row look farther away.
constexpr Place rows[] = {{392, 310, 0.75}, {472, 310, 0.75}, {552, 310, 0.75}, {632, 310, 0.75},
                          {355, 395},       {455, 395},       {555, 395},       {655, 395}};
constexpr Task tasks[] = {{.frame = Frame::small, .ends = full, .behind = board, .slots = rows}};
// The bounds follow the kinds: the first 8 recipes do without salmon, those up to 15 without
// mackerel, up to 21 without yellowtail and up to 27 without unagi. A recipe placed too early
// could ask for a kind that has no button yet.
constexpr Choice choices[] = {{1, 8, BARsushi1_SUSHI_S},
                              {1, 15, BARsushi2_SUSHI_S},
                              {1, 21, BARsushi3_SUSHI_S},
                              {1, 27, BARsushi4_SUSHI_S},
                              {1, 36, BARsushi5_SUSHI_S}};

// Touch is the only way in, which fits kind(): it gives its items no key.
const Dish trays{.number = food::sushi,
                 .choices = choices,
                 .tasks = tasks,
                 .items = items,
                 .recipes = recipes,
                 .judged = Judged::exact,
                 .weight = 3,
                 .bad_from = 2,
                 .touch_only = true,
                 .tip = Tip::big,
                 .trash = 2.5,
                 .rats = 0.5};
}  // namespace

// Every sushi order starts from the same constant description, so a change to trays affects them
// all.
SUSHI_barO::SUSHI_barO() : Order(trays) {}
