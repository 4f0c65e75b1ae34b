// The seventeen things that the restaurant can buy for itself.
#pragma once

#include <array>

#include "core/values/equipment.h"
#include "engine/assets.h"

struct Equipment {
  struct More {
    double* chore = nullptr;      // whose level it raises to 2
    double* checklist = nullptr;  // item that counts it
    int patience = 0;             // more frames that a customer waits
    double switched_on = 0;       // the value of one that a tap switches off and on
  };

  int page, row;  // in the shop
  const char* title;
  Sprite picture;
  double& value;  // -2 not yet on sale, -1 on sale, else bought; two can be switched off (0), one has levels
  int price;
  int star, day;  // when it comes on sale; no day: from the start
  More more{};

  bool is_ticket() const { return &value == &GEQmysteryticketvar; }  // never bought up
  bool is_switch() const { return more.switched_on > 0; }
  bool is_bought() const;
};

extern const std::array<Equipment, 17> equipment;

const Equipment* find_equipment(double page, int row);

// Sets it up, with all that it changes. Takes no money.
void install(const Equipment&);

// What the shop offers from this day at this star on.
void put_equipment_on_sale();
