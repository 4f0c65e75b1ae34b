// endless_saves: saves one career after the other into the working directory, each with one number in all its values,
// until it is killed. tools/kill_saves does that.
#include "core/slots.h"

int main() {
  for (double number = 1;; ++number) {
    for (double& value : career) value = number;
    Gwhichuservar = 1;
    save_career(kept::slot_save);
  }
}
