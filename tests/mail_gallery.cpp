// The mail in the hub: its three lists, every kind of letter, and the buttons below them before and after the answer.
#include "core/restaurant_look.h"
#include "core/values/mail.h"
#include "core/values/records.h"
#include "gallery.h"
#include "mail/offers.h"
#include "manager.h"
#include "menu/mail.h"

namespace {
// Makes the pictures of the mail in the hub. Post fills the mail lists and the career's values and
// then enters the hub, so the page starts out from them. The list screens reach their list by
// taps, while opens() puts a letter on display by setting GTreadingmailvar directly, along with
// the values its offer depends on. The letters are registered from a table when the program
// starts, and each builds a Post of its own once its picture is taken.
struct Post : Manager {
  Post() {
    Grestaurantstarvar = 2, GDdaytotalvar = 52, GDdaystarvar = 12;
    Gmoneyvar = 3330, Gbuzzvar = 43, Gmysteryticketsvar = 6;
    GSCcatering1var = 0, GEMdatingprefvar = 1;
    const int mails[] = {1550, 928, 945, 808, 23, 1801, 905, 1622, 949, 1019, 73, 107, 918, 952, 280};
    // The new mails leave places 14 and 15 empty, the read ones fill all fifteen in reverse order,
    // and the favourites take every third mail: 945, 1801, 949 and 107.
    for (int place = 1; place <= 15; ++place) {
      Gmailnew(place) = place <= 13 ? mails[place - 1] : 0;
      Gmailold(place) = mails[15 - place];
      Gmailfav(place) = place <= 4 ? mails[3 * place - 1] : 0;
    }
    apply_restaurant_look();
    arrives(menu_page::hub);
    frames(20);
  }

  // Everything that a letter may offer can still be had.
  void opens(double mail) {
    // Mail 941 gives 2 and mail 947 gives 7, but 946 is singled out for 3, where the last rule
    // would give 6.
    GEMclickstartvar = mail < 944 ? mail - 939 : mail == 946 ? 3 : mail - 940;
    GEMwhoamidatingvar = partner_in(mail);
    GEMclickstartexvar = vip::reservation = GEMcrazydaveex0var = 0;
    GEMdatingpointsvar = -10;
    vip::who = mail == 951;
    GTreadingmailvar = mail;
    frames();
  }
};

using MailScreen = ScreenOf<Post>;
const MailScreen lists[] = {
    {"mail-new", [](Post&) {}},
    {"mail-read",
     [](Post& play) {
       play.taps(Point{390, 275});
       play.frames(40);
       play.drags({700, 140});
     }},
    {"mail-favourites",
     [](Post& play) {
       play.taps(Point{390, 345});
       play.frames(12);
     }},
};

// These are row numbers for taps_row(), so 0 is free to mean that no button is pressed.
constexpr int upper = 1, lower = 2;
struct Reading {
  const char* name;
  double mail;
  int answer = 0;  // the button that is pressed
};
constexpr Reading letters[] = {
    {"mail-newsletter", 2},
    {"mail-fortune", 15},
    {"mail-stocks", 40},
    {"mail-thread", 76},
    {"mail-snack", 98},
    {"mail-television", 115},
    {"mail-complaints", 165},
    {"mail-minutes", 179},
    {"mail-chicken", 203},
    {"mail-host", 270},
    {"mail-guidance", 281},
    {"mail-more-menu", 280},
    {"mail-dating-soon", 284},
    {"mail-funding-soon", 286},
    {"mail-welcome", 801},
    {"mail-inspection", 803},
    {"mail-menu-rot", 808},
    {"mail-upgrade", 910},
    {"mail-funding", 918},
    {"mail-dating", 919},
    {"mail-dating-men", 919, lower},
    {"mail-date", 934},
    {"mail-date-accepted", 931, upper},
    {"mail-date-again", 938},
    {"mail-date-over", 923},
    {"mail-date-farewell", 930},
    {"mail-project", 941},
    {"mail-project-small-pledge", 942, upper},
    {"mail-project-large-pledge", 940, lower},
    {"mail-project-succeeds", 946},
    {"mail-project-fails", 947},
    {"mail-vip", 949},
    {"mail-vip-confirmed", 949, upper},
    {"mail-vip-verdict", 951},
    {"mail-security", 954},
    {"mail-prep-station", 956},
    {"mail-catering", 957},
    {"mail-voviza", 959},
    {"mail-new-food", 1035},
    {"mail-money", 1585},
    {"mail-bet", 1550},
    {"mail-bet-accepted", 1550, upper},
    {"mail-buzz", 1589},
    {"mail-tickets", 1604},
    {"mail-new-look", 1613},
    {"mail-rain", 1617},
    {"mail-specialties", 1621},
    {"mail-passed", 1801},
    {"mail-equipment", 1807},
};

// The lambda runs during static initialisation. The closures copy their Reading, so they don't
// depend on the loop variable.
const bool letters_are_shown = [] {
  for (const Reading& letter : letters)
    gallery().push_back({letter.name, [=] {
                           Post play;
                           play.opens(letter.mail);
                           if (letter.answer != 0) play.taps_row(letter.answer);
                           // The pointer ends at the same place in each picture, whether or not a
                           // button was tapped before.
                           play.drags({200, 540});
                           play.frames(2);
                           play.looks(letter.name);
                         }});
  return true;
}();
}  // namespace
