// All music of the game is started and stopped here. Whoever wants some sets GTmusiccuevar or GTfanfarevar, if the
// request reads it, and performs one of the numbered events. Music that starts silences every other sound.
#pragma once
#include "engine/stage.h"

struct themusicboxO : Instance {
  double Lpausesongvar = 0;                           // the day cue that plays, or played last
  Sound MUSCplaying1M, MUSCplaying2M, MUSCplaying3M;  // morning, afternoon and evening of this day
  Sound MUSCplayingRH1M, MUSCplayingRH2M;             // its rush hours

  void created() override;
  void event0() override;   // the lessons
  void event1() override;   // the management room, or a promotion there
  void event2() override;   // the working day, by GTmusiccuevar: 0 draws its tracks, 1 to 6 lead through it
  void event3() override;   // a working day is booked
  void event4() override;   // pause, or resume with GTmusiccuevar above 0
  void event5() override;   // an Extra Event begins
  void event6() override;   // it is over
  void event8() override;   // the title screen, or a promotion
  void event15() override;  // silence, also for whoever has just switched music off
  void alarm0() override;
  void alarm1() override;
  void alarm2() override;

 private:
  void start_soon(int track);  // the one of that alarm, unless a promotion is celebrated
  void draw_the_days_tracks();
  Sound track_of(double cue) const;
};
