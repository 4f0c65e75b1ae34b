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
  every<themainmenuO>([&](auto& menu) { menu.Lmoneyaddvar += std::exchange(waiting, 0); });
  play(tipjarSND);
}
void hand_over_tickets(double& waiting) { Gmysteryticketsvar += std::exchange(waiting, 0); }
void start_talk(double& waiting) {
  if (std::exchange(waiting, 0) >= 10) progress::mail_makes_buzz = 1;
}
void note_tower_news(double& waiting) {
  if (waiting == attached::news_came) waiting = attached::news_was_read;
}

struct Attachment {
  int first, last;  // mails
  double& waiting;
  void (*take)(double& waiting);
};
const Attachment attachments[] = {
    {mail::money(1), mail::money(6), attached::money, count_money},
    {mail::money(7), mail::money(19), attached::money, count_money},
    {mail::perfect_day, mail::perfect_day, attached::perfect_day, count_money},
    {mail::project_fails, mail::project_fails, attached::refund, count_money},
    {mail::bet_called_off, mail::bet_called_off, gambler::payout, count_money},
    {mail::bet_won, mail::bet_won, gambler::payout, count_money},
    {mail::tickets(1), mail::tickets(8), attached::tickets, hand_over_tickets},
    {mail::tickets_from_deza_vari, mail::tickets_from_deza_vari, attached::tickets, hand_over_tickets},
    {mail::buzz(1), mail::buzz(13), attached::buzz, start_talk},
    {mail::good_mood(1), mail::good_mood(4), attached::tower_news, note_tower_news},
};
}  // namespace

void take_attachment(double mail) {
  for (const Attachment& attachment : attachments)
    if (mail >= attachment.first && mail <= attachment.last) attachment.take(attachment.waiting);
  if (const int partner = partner_in(mail); partner != 0 && mail == mail::farewell(partner))
    hand_over_tickets(attached::tickets);
}
