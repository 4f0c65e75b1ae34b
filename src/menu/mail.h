// The mail beside the tiles of the hub, as far as the menu knows it. What it does is written in src/mail.
#pragma once
#include "engine/canvas.h"

struct themainmenuO;

void judge_events();  // what was won there may be worth a star, and letters
void put_up_mail();   // the list of new mails, and the buttons to the others
bool is_mail_open();
void close_mail();

void draw_mail(Canvas& screen, const themainmenuO&);
void press_mail_button(themainmenuO&, int button);  // below an open letter: 1 the upper, 2 the lower
