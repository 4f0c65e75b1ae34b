// The three buttons beside the mail. While a list is shown each opens one; beside an open letter the first is gone, the
// second leads back, and the third keeps the letter or, among the favourites, throws it away.
#include <algorithm>

#include "core/labels.h"
#include "core/menu_pages.h"
#include "core/values/menu.h"
#include "core/values/restaurant.h"
#include "engine/numbers.h"
#include "engine/sound.h"
#include "mail/reader.h"
#include "menu/mail.h"

namespace {
const Known<ICONemailmenuselectO> known{"ICONemailmenuselectO", -1, MemailemailnewS};

constexpr int back = 2, keep_or_throw_away = 3;
bool among_favourites() { return GTwhichmailvar == 3; }
bool is_hub_on_show() { return Gwhichmenuvar == menu_page::hub; }
}  // namespace

void ICONemailmenuselectO::created() {
  depth = -100;
  visible = is_hub_on_show();
  Liconvar = (y - 255) / 70 + 1;
  if (Liconvar != 1) return;
  Lmyalphavar = Lselectedvar = 1;
  Lnewemailsvar = new_mails.count();
}

void ICONemailmenuselectO::step() { visible = is_hub_on_show(); }

void ICONemailmenuselectO::pointer_leaves() {
  if (Lselectedvar == 0 || is_mail_open()) Lmyalphavar = 0.5;
}

void ICONemailmenuselectO::pressed(const Touch& touch) {
  if (!visible || touch.finger != Finger::left) return;
  if (!is_mail_open()) return show_list();
  if (Liconvar == back) close_mail();
  if (Liconvar == keep_or_throw_away) among_favourites() ? throw_away_mail() : keep_mail();
}

void ICONemailmenuselectO::show_list() {
  GTwhichmailvar = Liconvar;
  every<ICONemailmenuselectO>([](auto& button) {
    button.Lselectedvar = 0;
    button.Lmyalphavar = 0.5;
  });
  Lselectedvar = Lmyalphavar = 1;
  play(keysrtSND);
  list_mails_again();
}

void ICONemailmenuselectO::draw(Canvas& canvas) {
  if (!is_hub_on_show()) return;  // the press of this frame has just left it
  const Sprite beside_list[] = {MemailemailnewS, MemailemailreadS, MemailemailfavoriteS};
  const Sprite beside_letter[] = {{}, MemailemailbackS, among_favourites() ? MemailemailtrashS : MemailemailfavplusS};
  if (is_mail_open())
    return canvas.draw(beside_letter[int(Liconvar) - 1], position(),
                       {.opacity = std::max(Lmyalphavar, label_opacity::ready)});
  canvas.draw(beside_list[int(Liconvar) - 1], position(), {.opacity = Lmyalphavar});
  if (Liconvar == 1)
    canvas.text(text_of(Lnewemailsvar), position() + Point{24, 3},
                {.font = emailfontF, .scale = 0.5, .align = Align::middle, .colour = yellow, .opacity = Lmyalphavar});
}
