// An open letter, and the buttons below it.
#include <algorithm>

#include "core/labels.h"
#include "engine/numbers.h"
#include "engine/texts.h"
#include "mail/letters.h"
#include "mail/offers.h"
#include "mail/paper.h"
#include "mail/reader.h"
#include "menu/pages.h"

namespace {
// An offer that is neither open nor accepted leaves its place empty, which also covers the blank
// ones that offers_in returns.
void draw_offer(Canvas& canvas, const Offer& offer, const Box& place, double light) {
  if (!offer.is_open() && !offer.is_accepted()) return;
  const bool open = offer.is_open();
  // The menu's own value may fall lower, but an open offer is never drawn fainter than
  // label_opacity::ready.
  light = std::max(light, label_opacity::ready);
  const Point corner{place.left, place.top};
  canvas.draw(MemailmakeselectionS, corner, {.colour = open ? white : lime, .opacity = open ? light : 0.7});
  canvas.text(open ? offer.question : offer.answer, corner + Point{67, 7},
              {.font = instructionsfontF, .scale = 0.5, .opacity = open ? light : 1});
}
}  // namespace

void draw_open_letter(Canvas& screen, const themainmenuO& menu) {
  const double mail = GTreadingmailvar;
  const Paper paper = paper_of(mail);
  screen.draw(paper.picture, {394, 427});
  screen.draw(paper.letterhead, letter_corner);
  if (const Letter* letter = find_letter(mail)) {
    // The stars are filled in before the size of the writing is chosen, because the finished text
    // is what has to fit.
    const std::string text = fill_in(letter->text, "stars", text_of(Grestaurantstarvar));
    screen.text(text, {paper.words.left, paper.words.top}, paper.hand(text));
  }

  // Looked up anew for each drawing, so an accepted offer changes to its answer without being
  // told.
  const auto [upper, lower] = offers_in(mail);
  draw_offer(screen, upper, hub_page.rows.area(1), menu.Lalphaselectem1var);
  draw_offer(screen, lower, hub_page.rows.area(2), menu.Lalphaselectem2var);
}
