// All music of the game starts here, and silences every other sound. Whoever stops all sounds ends the music as well.
//
//   music(&themusicboxO::play_lessons);
#pragma once
#include "engine/stage.h"

// Jingles, one of which is heard at the end
constexpr Sound bad_day[] = {resultbad1MUS, resultbad2MUS}, good_day[] = {resultgood1MUS, resultgood2MUS};

struct themusicboxO : Instance {
  double Lpausesongvar = 0;                           // the day cue that plays, or would if music were on
  Sound MUSCplaying1M, MUSCplaying2M, MUSCplaying3M;  // morning, afternoon and evening of this day
  Sound MUSCplayingRH1M, MUSCplayingRH2M;             // its rush hours

  void play_title();  // or a promotion
  void play_lessons();
  void play_management();       // or a promotion there
  void draw_the_days_tracks();  // also while music is off: it may come on later
  void follow_the_day();        // by GTmusiccuevar, from 1 to 6
  void end_day();               // the fanfare of the report
  void play_event();
  void win_event();
  void lose_event();
  void pause();
  void resume();
  void fall_silent();  // also for whoever has just switched music off

  void created() override;
  void alarm0() override;
  void alarm1() override;
  void alarm2() override;

 private:
  void start_soon(int track);  // the one of that alarm, unless a promotion is celebrated
  Sound track_of(double cue) const;
};

inline void music(void (themusicboxO::*request)()) {
  every<themusicboxO>([request](themusicboxO& box) { (box.*request)(); });
}
