/*
 * Keeps GTBDdisplayvar on the icon under the pointer: step repeats the report while Lalphavar is
 * exactly lit, even after another icon has cleared it.
 */
#include "catalog/icon.h"

constexpr double lit = 1.5;

void GlossaryIcon::step() {
  fade(is_shown());
  if (!is_shown() && Lalphavar <= 0) destroy();
  if (Lalphavar == lit) GTBDdisplayvar = Licondisplayvar;
}

void GlossaryIcon::pointer_enters() {
  GTBDdisplayvar = Licondisplayvar;
  Lalphavar = lit;
}

void GlossaryIcon::pointer_leaves() {
  GTBDdisplayvar = 0;
  Lalphavar = 1;
}

void GlossaryIcon::destroyed() {
  if (GTBDdisplayvar == Licondisplayvar) GTBDdisplayvar = 0;
}
