/*
 * Moves the player between the three lists and an open letter. GTwhichmailvar holds the list, 1 to
 * 3, and GTreadingmailvar the open letter, with 0 for none; rows, buttons and drawing go by these
 * two. Whatever changes a list ends by building its rows anew, except opening a letter, which
 * leaves that to the moment it is closed.
 */
#include "mail/reader.h"

#include "core/values/menu.h"
#include "engine/numbers.h"
#include "engine/sound.h"
#include "menu/mail.h"

namespace {
constexpr Point first_row{625, 200}, first_button{549, 255};

void close_and_list() {
  GTreadingmailvar = 0;
  every<ICONemailmenuselectO>([](auto& button) { button.Lmyalphavar = button.Liconvar == GTwhichmailvar ? 1 : 0.5; });
  list_mails_again();
}
}  // namespace

// In the order of the buttons from above; the clamp keeps the index valid whatever the variable
// holds.
MailList shown_mails() {
  constexpr MailList lists[] = {new_mails, read_mails, favourite_mails};
  return lists[within(GTwhichmailvar, 1, 3) - 1];
}

// The creator goes as well as the rows: one that is still at work would keep adding rows beside
// those of its successor.
void list_mails_again() {
  destroy_every<ICONemailcreatorO>();
  destroy_every<ICONemailsO>();
  create<ICONemailcreatorO>(first_row.x, first_row.y);
}

void put_up_mail() {
  GTwhichmailvar = 1;
  GTreadingmailvar = 0;
  destroy_every<ICONemailmenuselectO>();
  for (int button = 0; button < 3; ++button) create<ICONemailmenuselectO>(first_button.x, first_button.y + 70 * button);
  list_mails_again();
}

bool is_mail_open() { return GTreadingmailvar != 0; }

void open_mail(double mail) {
  GTreadingmailvar = mail;
  // Opening a new mail already makes it a read one, so it moves to the other list here and the
  // count on the buttons drops by one.
  const bool is_new = GTwhichmailvar == 1;
  every<ICONemailmenuselectO>([&](auto& button) { is_new ? button.Lnewemailsvar -= 1 : button.Lmyalphavar = 0.5; });
  if (is_new) {
    new_mails.remove(mail);
    read_mails.push(mail);
  }
  take_attachment(mail);
}

void close_mail() {
  close_and_list();
  play(keysrtSND);
}

void keep_mail() {
  favourite_mails.push(GTreadingmailvar);
  // Has to come before close_and_list, which sets GTreadingmailvar to 0 and with it forgets which
  // mail is meant.
  if (GTwhichmailvar == 2) read_mails.remove(GTreadingmailvar);  // opened among the new ones, it stays there as well
  close_and_list();
}

void throw_away_mail() {
  favourite_mails.remove(GTreadingmailvar);
  close_and_list();
  play(keysrtSND);
}

void draw_mail(Canvas& screen, const themainmenuO& menu) {
  screen.draw(MemailbackS, {342, 38}, {.scale = 1.33});
  constexpr Sprite titles[] = {MemailtitlenewS, MemailtitlereadS, MemailtitlefavoriteS};
  screen.draw(titles[within(GTwhichmailvar, 1, 3) - 1], {952, 82});
  if (is_mail_open()) return draw_open_letter(screen, menu);
  if (shown_mails().count() > 13) return;  // they need the whole page
  screen.text(
      "Tap and hold to select an email, then#release to open the message.", {650, 478},
      {.font = instructionsfontF, .scale = 0.6, .align = Align::middle, .wrap = 2000, .colour = grey, .opacity = 0.5});
}
