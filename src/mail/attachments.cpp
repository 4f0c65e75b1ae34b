// What comes with a mail, and is the player's as soon as it is opened. A mail brings all that waits for its kind, also
// what came with later ones.
#include <utility>

#include "core/career_names.h"
#include "engine/sound.h"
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
  if (waiting == 1) waiting = 300;
}

struct Attachment {
  int first, last;  // mails
  double& waiting;
  void (*take)(double& waiting);
};
const Attachment attachments[] = {
    {1510, 1515, attached::money, count_money},
    {1574, 1586, attached::money, count_money},
    {1816, 1816, attached::perfect_day, count_money},
    {947, 947, attached::refund, count_money},
    {1555, 1555, GEMcrazydavebetvar, count_money},
    {1557, 1557, GEMcrazydavebetvar, count_money},
    {1600, 1607, attached::tickets, hand_over_tickets},
    {1618, 1618, attached::tickets, hand_over_tickets},
    // and the farewells of the dating service
    {922, 922, attached::tickets, hand_over_tickets},
    {926, 926, attached::tickets, hand_over_tickets},
    {930, 930, attached::tickets, hand_over_tickets},
    {933, 933, attached::tickets, hand_over_tickets},
    {936, 936, attached::tickets, hand_over_tickets},
    {939, 939, attached::tickets, hand_over_tickets},
    {1587, 1599, attached::buzz, start_talk},
    {1608, 1611, attached::tower_news, note_tower_news},
};
}  // namespace

void take_attachment(double mail) {
  for (const Attachment& attachment : attachments)
    if (mail >= attachment.first && mail <= attachment.last) attachment.take(attachment.waiting);
}
