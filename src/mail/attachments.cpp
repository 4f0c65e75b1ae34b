// What comes with a mail, and is the player's as soon as it is opened. A mail brings all that waits for its kind, also
// what came with later ones.
#include <utility>

#include "core/values/records.h"
#include "engine/sound.h"
#include "mail/mails.h"
#include "mail/offers.h"
#include "mail/reader.h"
#include "menu/themainmenuO.h"

namespace {
void count_money(double& waiting) {
  // The exchange empties the sum while it is handed over, so opening the mail again adds 0.
  // Without a menu the loop does not run and the money keeps waiting.
  every<themainmenuO>([&](auto& menu) { menu.Lmoneyaddvar += std::exchange(waiting, 0); });
  play(tipjarSND);
}
void hand_over_tickets(double& waiting) { Gmysteryticketsvar += std::exchange(waiting, 0); }
void start_talk(double& waiting) {
  // Each buzz mail adds 10 in the calendar, so one is enough. Several unopened ones are used up
  // together.
  if (std::exchange(waiting, 0) >= 10) progress::mail_makes_buzz = 1;
}
void note_tower_news(double& waiting) {
  // Only fresh news becomes read; any other state stays as it is.
  if (waiting == attached::news_came) waiting = attached::news_was_read;
}

// Holds a reference, so that take can empty the very value that the evening filled.
struct Attachment {
  mail::Range mails;
  double& waiting;
  void (*take)(double& waiting);
};
const Attachment attachments[] = {
    {mail::first_money, attached::money, count_money},
    {mail::more_money, attached::money, count_money},
    {mail::perfect_day, attached::perfect_day, count_money},
    {mail::project_fails, attached::refund, count_money},
    {mail::bet_called_off, gambler::payout, count_money},
    {mail::bet_won, gambler::payout, count_money},
    {mail::all_tickets, attached::tickets, hand_over_tickets},
    {mail::tickets_from_deza_vari, attached::tickets, hand_over_tickets},
    {mail::all_buzz, attached::buzz, start_talk},
    {mail::all_good_moods, attached::tower_news, note_tower_news},
};
}  // namespace

void take_attachment(double mail) {
  if (const Attachment* attachment = mail::find_row(attachments, mail)) attachment->take(attachment->waiting);
  // The tickets were laid aside by say_farewell() in the dating service.
  if (const int partner = partner_in(mail); partner != 0 && mail == mail::farewell(partner))
    hand_over_tickets(attached::tickets);
}
