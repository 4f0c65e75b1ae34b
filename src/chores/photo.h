#pragma once
#include "chores/chore.h"

namespace photo {
enum { thumbs_up };

// After so many perfect orders of one food somebody takes a photo of it.
struct Subject {
  double& perfect_orders;
  Sprite picture;
  double bearable = 14;
};
constexpr Subject subjects[] = {{GSNAPburgervar, W_SNAP_picture_burgerS}, {GSNAPpotatovar, W_SNAP_picture_potatoS},
                                {GSNAPbeervar, W_SNAP_picture_beerS, 19}, {GSNAPchickenvar, W_SNAP_picture_chickenS},
                                {GSNAPpizzavar, W_SNAP_picture_pizzaS},   {GSNAPpastavar, W_SNAP_picture_pastaS},
                                {GSNAPnachosvar, W_SNAP_picture_nachoS},  {GSNAPsaladvar, W_SNAP_picture_saladS},
                                {GSNAPsteakvar, W_SNAP_picture_steakS}};
}  // namespace photo

struct W_SNAP_barO : Surprise {
  W_SNAP_barO();

  double LSNAPwhichonevar = GSNAPwhichonevar;  // the subject, from 1 on
  double Lusernamevar, Lquotevar, Lfiltervar;  // a quote of 0: no words
  double Lthumbsupvar;

  void put(int item, By by) override;
  void draw_base(Canvas&) override;
};

void earn_buzz(double percent);  // day/clock.cpp
