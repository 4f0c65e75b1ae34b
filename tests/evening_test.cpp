// What happens between two working days: the day is judged, and the mail is written.
#include <gtest/gtest.h>

#include <algorithm>
#include <vector>

#include "mail/mail_lists.h"
#include "play.h"

namespace {
using Mails = std::vector<double>;

Mails mails_in(MailList list) {
  Mails mails;
  for (int place = 1; list.at(place) != 0; ++place) mails.push_back(list.at(place));
  return mails;
}

TEST(MailLists, TakeTheOldestOfFifteenForRead) {
  Play play;
  send_mail(1);
  EXPECT_EQ(mails_in(new_mails), (Mails{1, 801, 270}));
  for (double mail = 2; mail <= 15; ++mail) send_mail(mail);
  EXPECT_EQ(new_mails.count(), 15);
  EXPECT_EQ(mails_in(read_mails), (Mails{801, 270}));

  for (double mail = 16; mail <= 35; ++mail) send_mail(mail);
  EXPECT_EQ(new_mails.at(1), 35);
  EXPECT_EQ(new_mails.at(15), 21);
  EXPECT_EQ(read_mails.at(1), 20);
  EXPECT_EQ(read_mails.at(15), 6) << "what is older is lost";
  EXPECT_EQ(mails_in(favourite_mails), Mails{});
}
}  // namespace
