/*
 * Keeps mails in fixed places, the latest at 1, by moving entries one place at a time.
 */
#include "mail/mail_lists.h"

void MailList::push(double mail) const {
  // Goes from the bottom up, so each entry is copied before it is overwritten.
  for (int place = places; place > 1; --place) at(place) = at(place - 1);
  at(1) = mail;
}

void MailList::remove(double mail) const {
  int place = 1;
  while (place <= places && at(place) != mail) ++place;
  for (; place <= places; ++place) at(place) = at(place + 1);  // nothing comes after the last
}

int MailList::count() const {
  int mails = 0;
  for (int place = 1; place <= places; ++place) mails += at(place) > 0;
  return mails;
}

void send_mail(double mail) {
  if (const double oldest = new_mails.at(MailList::places); oldest > 0) read_mails.push(oldest);
  new_mails.push(mail);
}
