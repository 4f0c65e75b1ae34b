// The three mail lists of the career: mail numbers, the latest first. Whoever writes to the restaurant ends here:
//
//   send_mail(mail::rain_tomorrow);
#pragma once
#include "core/values/mail.h"

struct MailList {
  static constexpr int places = 15;
  double& (*at)(int place);  // from 1 on; 0 where there is none

  void push(double mail) const;    // on top; the last of fifteen others is lost
  void remove(double mail) const;  // the uppermost one that is called so
  int count() const;
};
inline constexpr MailList new_mails{Gmailnew}, read_mails{Gmailold}, favourite_mails{Gmailfav};

// To the new ones. Of fifteen that nobody has opened the oldest counts as read.
void send_mail(double mail);
