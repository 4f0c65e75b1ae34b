#include "mail/reader.h"

#include "core/career.h"
#include "engine/numbers.h"
#include "engine/sound.h"
#include "menu/mail.h"

namespace {
constexpr Point first_row{625, 200}, first_button{549, 255};

constexpr int places = 15;

void put_on_top(MailList list, double mail) {
  for (int place = places; place > 1; --place) list(place) = list(place - 1);
  list(1) = mail;
}

void take_out(MailList list, double mail) {
  int place = 1;
  while (place <= places && list(place) != mail) ++place;
  for (; place <= places; ++place) list(place) = list(place + 1);  // nothing comes after the last
}

void close_and_list() {
  GTreadingmailvar = 0;
  list_mails_again();
}
}  // namespace

MailList shown_mails() {
  constexpr MailList lists[] = {Gmailnew, Gmailold, Gmailfav};
  return lists[within(GTwhichmailvar, 1, 3) - 1];
}

int count_mails(MailList list) {
  int mails = 0;
  for (int place = 1; place <= places; ++place) mails += list(place) > 0;
  return mails;
}

void list_mails_again() {
  destroy_every<ICONemailcreatorO>();
  destroy_every<ICONemailsO>();
  create<ICONemailcreatorO>(first_row.x, first_row.y);
}

void put_up_mail() {
  destroy_every<ICONemailmenuselectO>();
  for (int button = 0; button < 3; ++button) create<ICONemailmenuselectO>(first_button.x, first_button.y + 70 * button);
  list_mails_again();
}

void hold_mail() {
  every<ICONemailsO>([](auto& row) { row.alarm[0] = 20; });
}

bool is_mail_open() { return GTreadingmailvar != 0; }

void open_mail(double mail) {
  GTreadingmailvar = mail;
  const bool is_new = GTwhichmailvar == 1;
  every<ICONemailmenuselectO>([&](auto& button) { is_new ? button.Lnewemailsvar -= 1 : button.Lmyalphavar = 0.5; });
  if (is_new) {
    take_out(Gmailnew, mail);
    put_on_top(Gmailold, mail);
  }
  take_attachment(mail);
}

void close_mail() {
  close_and_list();
  every<ICONemailmenuselectO>([](auto& button) { button.alarm[5] = 1; });
  play(keysrtSND);
}

void keep_mail() {
  put_on_top(Gmailfav, GTreadingmailvar);
  take_out(shown_mails(), GTreadingmailvar);  // opened among the new ones, it stays with those that were read
  close_and_list();
}

void throw_away_mail() {
  take_out(Gmailfav, GTreadingmailvar);
  close_and_list();
  play(keysrtSND);
}

void draw_mail(Canvas& screen, const themainmenuO& menu) {
  screen.draw(MemailbackS, {342, 38}, {.scale = 1.33});
  constexpr Sprite titles[] = {MemailtitlenewS, MemailtitlereadS, MemailtitlefavoriteS};
  screen.draw(titles[within(GTwhichmailvar, 1, 3) - 1], {952, 82});
  if (is_mail_open()) return draw_open_letter(screen, menu);
  if (count_mails(shown_mails()) > 13) return;  // they need the whole page
  screen.text(
      "Tap and hold to select an email, then#release to open the message.", {650, 478},
      {.font = instructionsfontF, .scale = 0.6, .align = Align::middle, .wrap = 2000, .colour = gray, .opacity = 0.5});
}
