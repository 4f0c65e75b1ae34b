// What the day was like, and what tomorrow will be like.
#include "core/foods.h"
#include "core/values/buzz.h"
#include "core/values/records.h"
#include "mail/evening.h"

void send_notices() {
  if (today::inspection == 1) send_mail(mail::inspection_passed);
  else if (today::inspection == -1) send_mail(mail::inspection_failed);
  else if (GDinspectionvar == 1) send_mail(mail::inspection_tomorrow);

  if (std::exchange(progress::menu_rot_is_news, 0) == 1) send_mail(mail::menu_rot);

  if (GDrainvar == 1) {
    send_mail(mail::rain_tomorrow);
    if (std::exchange(progress::knows_rainy_days, 1) == 0) send_mail(mail::about_rain);
  }

  if (GTBDrobberyvar == 1) send_mail(mail::robbed);
  if (GTBDrobberyvar == -1) send_mail(mail::robber_caught);

  if (today::average_orders + today::bad_orders + GTBDbadchoresvar == 0) {
    attached::perfect_day += 250;
    send_mail(mail::perfect_day);
  }
}

// One food a day: first those that are served for the first time, then those that have become better.
void announce_foods() {
  for (const bool is_new : {true, false}) {
    int mail = mail::food_news.first;
    for (const Food& food : foods) {
      if (!food.announced_level) continue;
      const int known = within(*food.announced_level, 0, food.highest_level());
      if (food.is_owned() && known < level_of(food) && (known == 0 || !is_new)) {
        *food.announced_level = known + 1;
        return send_mail(mail + known);
      }
      mail += food.highest_level();
    }
  }
}
