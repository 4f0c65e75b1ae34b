/*
 * Lets the player put a robber's face together from a witness statement and judges the result. The
 * choices are read back through on(), as numbers from 1 with 0 for nothing chosen, by label,
 * draw_base and judge alike. Once the six features are set the ticket leads to judge, at once by
 * key and through alarm 9 otherwise. judge compares the choices with the witness's row and settles
 * the money that created took.
 */
#include "chores/robbery.h"

#include <algorithm>

#include "core/mode.h"
#include "core/values/records.h"
#include "engine/canvas.h"
#include "engine/device.h"
#include "engine/sound.h"

namespace {
using namespace robbery;

const Known<W_ROBB_barO> known{"W_ROBB_barO", station::robbery};

constexpr double loot = 400;

constexpr Item feature(int item, int button, int key, int choices) {
  return {.is = item,
          .button = {button, IGPselectboxemptyS, 889, 5.0 + 90 * button},
          .key = key,
          .most = choices,
          .again = 1,
          .clicks = false,
          .effect = {.sound = {Spencil1SND, Spencil2SND}}};
}
// The order must follow the enum, because judge and label use the feature as an index into this
// array. The buttons get their own order on the screen from their numbers.
constexpr Item items[] = {
    feature(eyes, 2, 'Y', 4), feature(nose, 4, 'N', 3),        feature(ears, 3, 'E', 4),
    feature(hair, 1, 'H', 4), feature(facial_hair, 6, 'F', 4), feature(lips, 5, 'L', 3),
};
constexpr struct {  // one over the other
  int feature;
  Sprite choices[4];
} drawings[] = {
    {eyes, {W_ROBB_eyes1S, W_ROBB_eyes2S, W_ROBB_eyes3S, W_ROBB_eyes4S}},
    {nose, {W_ROBB_nose1S, W_ROBB_nose2S, W_ROBB_nose3S}},
    {ears, {W_ROBB_ears1S, W_ROBB_ears2S, W_ROBB_ears3S, W_ROBB_ears4S}},
    {hair, {W_ROBB_hair1S, W_ROBB_hair2S, W_ROBB_hair3S, W_ROBB_hair4S}},
    {facial_hair, {W_ROBB_facialhair1S, W_ROBB_facialhair2S, W_ROBB_facialhair3S, W_ROBB_facialhair4S}},
    {lips, {W_ROBB_lips1S, W_ROBB_lips2S, W_ROBB_lips3S}},
};

constexpr Point sketch{520, 345};
constexpr Picture pad[] = {{W_ROBB_notepadS, {sketch.x, sketch.y}}, {W_ROBB_faceS, {sketch.x, sketch.y}}};
constexpr Task tasks[] = {{.hint = tapticketforjusticeS, .linger = 30, .behind = pad}};

const Duty drawing{.title = "Robber- Witness Criminal Description",
                   .tasks = tasks,
                   .items = items,
                   .bars = {BARrobbery_ROBB_S},
                   .patience = 100,
                   .arrives = SgunshotsSND};

const TextTable& witnesses() { return find_table("robbery-witnesses"); }
const TextRow& words(const Item& feature) { return find_table("robbery-buttons")[feature.button.number]; }
}  // namespace

// The remainder keeps the row between 1 and the number of witnesses: out of 10, a pick of 3 gives
// row 4 and a pick of 10 gives row 1.
W_ROBB_barO::W_ROBB_barO() : Surprise(drawing), witness_number(1 + pick(witnesses().size()) % witnesses().size()) {}

const TextRow& W_ROBB_barO::witness() const { return witnesses()[int(witness_number)]; }

void W_ROBB_barO::created() {
  Surprise::created();
  // Taken on working days alone. judge gives it back under the same test, so the two conditions
  // have to stay alike.
  if (is_working_day()) Gmoneyvar -= loot;
  let_robber_run();
}

bool W_ROBB_barO::takes(int item, By by) const {
  if (item != ticket) return Surprise::takes(item, by);
  return Lrobstatusvar == 0 && std::ranges::all_of(item_numbers(), [this](int one) { return on(one) > 0; });
}

void W_ROBB_barO::put(int item, By by) {
  if (item != ticket) Surprise::put(item, by);
  else if (by == By::key) judge();
  else alarm[9] = 1;
}

void W_ROBB_barO::judge() {
  // A key may judge while alarm 9 is still due from a touch; without this a second call could pay
  // the loot twice.
  if (Lrobstatusvar != 0) return;
  // The button's row names the witness column to compare with. A mismatch adds a strike, and a
  // single strike lets him escape.
  for (int i : item_numbers()) Lstrikecountvar += on(i) != witness().number(words(items[i])["feature"]);
  const bool is_caught = Lstrikecountvar == 0;
  Lrobstatusvar = is_caught ? caught : escaped;
  today::robbers_caught += is_caught;
  if (is_working_day()) {
    if (is_caught) Gmoneyvar += loot;
    GTBDrobberyvar = is_caught ? -1 : 1;
  }
  play(SstampSND);
  finish();
}

const char* W_ROBB_barO::label(int item) const {
  return words(items[item])[on(item) ? std::to_string(on(item)) : "nothing chosen"].c_str();
}

// For testing: another witness.
void W_ROBB_barO::key_pressed(int key) {
  Surprise::key_pressed(key);
  if (!developer()) return;
  if (key == Key::pad_minus) witness_number = 1;
  if (key == Key::pad_plus) witness_number = std::min(witness_number + 1, double(witnesses().size()));
}

void W_ROBB_barO::draw_base(Canvas& canvas) {
  Surprise::draw_base(canvas);
  for (const auto& [feature, choices] : drawings)
    if (on(feature)) canvas.draw(choices[on(feature) - 1], sketch);
  if (Lrobstatusvar != 0)
    canvas.draw(Lrobstatusvar == caught ? W_ROBB_caughtS : W_ROBB_escapeS, {sketch.x, sketch.y + 100});
}
