/*
 * Runs the evening as an instance that exists only while it lasts. Its creation judges the day and
 * sets the alarms, which then call the writers of mail in turn; the last one opens the calendar
 * and destroys the instance. evening_has_ended() simply asks whether it is still there.
 */
#include "mail/evening.h"

#include <ranges>

#include "core/music_box.h"
#include "core/values/equipment.h"
#include "core/ways.h"

namespace {
// While the report of the day is on the screen
struct makeemailandCHKlistO : Instance {
  void created() override {
    judge_day();
    music(&themusicboxO::end_day);
    alarm[0] = 5;
    alarm[1] = 10;
    alarm[2] = 15;
    alarm[4] = 25;
    alarm[6] = 35;
    alarm[7] = 40;
  }
  void alarm0() override {
    send_small_talk();
    settle_bets();
  }
  void alarm1() override {
    settle_pledges();
    settle_reservation();
  }
  void alarm2() override { go_on_dating(); }
  void alarm4() override { announce_foods(); }
  void alarm6() override { send_notices(); }
  void alarm7() override {
    open_calendar();
    destroy();
  }
};
const Known<makeemailandCHKlistO> known{"makeemailandCHKlistO"};
}  // namespace

void begin_evening() { create<makeemailandCHKlistO>(); }
bool evening_has_ended() { return !exists<makeemailandCHKlistO>(); }

void send_mails(const std::array<int, 5>& mails) {
  // Each mail goes on top of the one before, so the last is sent first.
  for (int mail : std::views::reverse(mails))
    if (mail != 0) send_mail(mail);
}

void send_small_talk() {
  if (GEQspamfiltervar == 1) return;
  const auto send_one = [] {
    // A pick of 0 means no mail this time.
    if (const int mail = pick(mail::small_talk); mail != 0) send_mail(mail);
  };
  send_one();
  if (one_in(5)) send_one();
}
