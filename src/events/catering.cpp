// A party: guests come and order as long as the clock runs.
#include "day/hud.h"
#include "engine/canvas.h"
#include "events/thespecialeventdayO.h"

namespace {
constexpr int voices[] = {0, 1, 0, 0, 0, 1, 1, 0, 0, 0, 0, 0, 0, 1, 0, 1};  // of the sixteen guests
}

void thespecialeventdayO::invite_guest() {
  alarm[0] = LTalarmtimevar;
  const int choices = int(GAMactivemenuitemsvar), drawn = pick(choices);
  const int guest = next_look() - 1;
  seats({.look = customercater01S.number + guest, .voice = voices[guest]}, int(GAMslot(drawn ? drawn : choices)));
}

bool thespecialeventdayO::party_is_over() {
  if (LTminutevar == 0 && LTsecondvar == 0) return true;
  if (LTsecondvar == 0) {
    LTsecondvar = 60;
    --LTminutevar;
  }
  --LTsecondvar;
  return false;
}

void thespecialeventdayO::draw_party(Canvas& canvas) const {
  canvas.text(text_of(GTBDgoodcustomervar), {470, middle_of_hud},
              {.font = tophudfontF, .scale = 0.5, .align = Align::right, .centred = true, .colour = yellow});
  canvas.draw(event.only_perfect ? happyiconbarS : happyavgiconbarS, {480, middle_of_hud});
  canvas.draw(clockcaterS, {1024, middle_of_hud});
  draw_time(canvas, LTminutevar, LTsecondvar, clockdotblackS, black);
}
