// Where the player reads the mail: three lists, their rows, and one open letter at a time.
#pragma once
#include "engine/canvas.h"
#include "engine/stage.h"
#include "mail/mail_lists.h"

struct themainmenuO;

// Puts one row after the other below itself.
struct ICONemailcreatorO : Instance {
  void created() override;
  void alarm0() override;
};

struct ICONemailsO : Instance {
  double Lemailvar = 0;    // its mail
  double Lshiftvar = 0;    // to the left, under the pointer
  double Lmyalphavar = 0;  // fades in

  void created() override;
  void step() override;
  void pointer_enters() override { Lshiftvar = -10; }
  void pointer_leaves() override { Lshiftvar = 0; }
  void released(const Touch&) override;
  void draw(Canvas&) override;
};

// Beside the rows: while the list is shown, the buttons of the three lists; beside a letter, what can be done with it.
struct ICONemailmenuselectO : Instance {
  double Liconvar = 0;  // 1 to 3, from above
  double Lmyalphavar = 0.5;
  double Lselectedvar = 0;
  double Lnewemailsvar = 0;  // not opened yet

  void created() override;
  void step() override;
  void pointer_enters() override { Lmyalphavar = 1; }
  void pointer_leaves() override;
  void pressed(const Touch&) override;
  void draw(Canvas&) override;

 private:
  void show_list();
};

MailList shown_mails();
void list_mails_again();  // as they stand now

void open_mail(double mail);
void take_attachment(double mail);
void draw_open_letter(Canvas& screen, const themainmenuO&);
void keep_mail();        // the open one, among the favourites
void throw_away_mail();  // out of them
