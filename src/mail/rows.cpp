// The rows of a mail list: who has written, what about, and the way into the letter.
#include "core/menu_pages.h"
#include "core/values/menu.h"
#include "core/values/restaurant.h"
#include "engine/sound.h"
#include "mail/letters.h"
#include "mail/reader.h"

namespace {
const Known<ICONemailsO> known_row{"ICONemailsO", -1, MemailiconbackS};

constexpr double row_height = 26;

bool list_is_on_show() { return Gwhichmenuvar == menu_page::hub && GTreadingmailvar == 0; }
}  // namespace

void ICONemailcreatorO::created() {
  GTmailcountvar = 0;
  alarm[0] = 2;
}

// Counts up before it creates, because the new row reads GTmailcountvar in its own created() to
// find its place in the list. The first row takes place 1 at y 200, the second place 2 at 226,
// with an alarm of 2 between them.
void ICONemailcreatorO::alarm0() {
  if (++GTmailcountvar > MailList::places) return destroy();
  create<ICONemailsO>(x, y);
  y += row_height;
  alarm[0] = 2;
}

void ICONemailsO::created() {
  depth = -100;
  Lemailvar = shown_mails().at(int(GTmailcountvar));
  visible = list_is_on_show();
  // The creator goes through all places, also the empty ones; a row without a mail removes itself
  // at once.
  if (Lemailvar == 0) destroy();
}

void ICONemailsO::step() {
  // Rows aren't destroyed when a letter opens, they only hide, and released() ignores hidden ones
  // so that a touch on the letter can't open another.
  visible = list_is_on_show();
  if (Lmyalphavar < 1.1) Lmyalphavar += 0.1;
}

void ICONemailsO::released(const Touch& touch) {
  if (touch.finger != Finger::left || !visible) return;
  play(key2SND);
  open_mail(Lemailvar);
}

void ICONemailsO::draw(Canvas& canvas) {
  if (!list_is_on_show()) return;  // the press of this frame has just left it
  const bool is_new = GTwhichmailvar == 1;
  const Point place{x + Lshiftvar, y};
  const Sender sender = sender_of(Lemailvar);
  canvas.draw(MemailiconbackS, place, {.colour = sender.row, .opacity = Lmyalphavar});
  // Outside the new mails the icon is a quarter fainter than its row at every stage of the fade.
  canvas.draw(is_new ? MemailiconS : MemailicondimS, place + Point{2, 3},
              {.opacity = is_new ? Lmyalphavar : Lmyalphavar - 0.25});
  canvas.text(sender.tag, place + Point{500, 2}, {.font = emailfontF, .scale = 0.5, .align = Align::right});
  if (const Letter* letter = find_letter(Lemailvar))
    canvas.text(letter->subject, place + Point{28, 2}, {.font = emailfontF, .scale = 0.5});
}
