// The ingredients panel: it slides in from the right when an order is opened, with a button for everything that the
// open task offers. What a button may do it asks the station.
#pragma once
#include "stations/station.h"

struct MENUBUTTON_creatorO : Instance {
  double LmenugoLEFTvar = 240;  // how far it still has to slide
  double Linstalphavar = 0;     // opacity of the instructions
  Swing Lbeaconvar{.pace = 0.05, .low = 0.4, .high = 1.4};
  int page = 1;
  Station* station = nullptr;

  void turn_page();
  void created() override;
  void step() override;
  void alarm0() override;
  void pressed_anywhere(const Touch&) override;
  void draw(Canvas&) override;

 private:
  int last_button() const;
  bool is_on_ticket(const Touch&) const;
  int dealt_ = 0;  // number of the latest button
};

struct IBUTTON_allfoodsO : Instance {
  bool Llockoutvar = true;      // too young to take a press
  bool Lusedbuttonvar = false;  // dim
  double Lalphavar = 0, Lalphalockvar = 0, Lflashalphavar = 0;

  int item = 0;  // of the station
  void stand_for(Station& owner, int its_item);
  void turn_to(int page);

  void created() override;
  void step() override;
  void alarm0() override;
  void pressed(const Touch&) override;
  void draw(Canvas&) override;

 private:
  void follow();
  void dim();
  Station* station = nullptr;
};

void flash_button(int item);
void remove_panel();
