// What puffs, splashes and flies about at the counter. Each effect ends by itself.
#pragma once
#include "engine/canvas.h"
#include "engine/stage.h"
#include "stations/tables.h"

// Rises ever faster, fades in and out again, and vanishes when nothing is open at the counter.
struct RisingPuff : Instance {
  struct Kind {
    double lift, more_lift, start, pace, peak, spin;
    Sprite sprite;
    double scale;
    Blend blend = Blend::normal;
    double unseen = 0;  // opacity that doesn't show yet
  };
  explicit RisingPuff(const Kind& kind) : looks(kind) {}

  const Kind& looks;
  double Lalphavar = looks.start;
  double Langlevar = random(300);
  int Limagevar = random(2) < 1 ? 0 : 1;
  bool rising = true;

  void created() override;
  void step() override;
  void outside_room() override { destroy(); }
  void draw(Canvas&) override;
};
struct GFXfriarsmokewhiteO : RisingPuff {
  GFXfriarsmokewhiteO();
};
struct GFXfriarsmokeblackO : RisingPuff {
  GFXfriarsmokeblackO();
};
struct GFXflambesmokeO : RisingPuff {
  GFXflambesmokeO();
};
struct GFXflambeflameO : RisingPuff {
  GFXflambeflameO();
};
struct GFXgrillsmokewhiteO : RisingPuff {
  GFXgrillsmokewhiteO();
};
struct GFXboilsmokewhiteO : RisingPuff {
  GFXboilsmokewhiteO();
  void created() override;
};

// These fly and fade on behind the scenes, but only show while something is open at the counter.
struct Particle : Instance {
  double Lalphavar, Langlevar = 0;
  explicit Particle(double alpha) : Lalphavar(alpha) {}
  void created() override { depth = -80; }
  void step() override;
};
struct GFXtoiletbubblesO : Particle {
  GFXtoiletbubblesO() : Particle(1.2) {}
  Sprite Lrandomvar = random(2) < 1 ? GFXbubble1S : GFXbubble2S;
  void created() override;
  void draw(Canvas&) override;
};
struct GFXsodabubblesO : Particle {
  GFXsodabubblesO() : Particle(1.2) {}
  Sprite Lrandomvar = random(2) < 1 ? GFXbubble1smS : GFXbubble2smS;
  void created() override;
  void draw(Canvas&) override;
};
struct GFXgreasedropsO : Particle {
  GFXgreasedropsO() : Particle(1.6 + random(0.4)) {}
  int Lrandomvar = pick(3);
  void created() override;
  void draw(Canvas&) override;
};
struct GFXfoodbitsO : Particle {
  explicit GFXfoodbitsO(Crumb kind) : Particle(3.5), looks(kind) {}
  const Crumb looks;
  void created() override;
  void outside_room() override { destroy(); }
  void draw(Canvas&) override;
};
struct GFXmulticolordropsO : Particle {
  explicit GFXmulticolordropsO(Colour colour) : Particle(2.1 + random(0.4)), Lcolordropvar(colour) {}
  const Colour Lcolordropvar;
  void created() override;
  void draw(Canvas&) override;
};
void throw_drops(int count, Colour, const Area&);
void throw_bits(int count, Crumb kind, const Area&);

// A drink that has run for so many frames from a tap or a jug, until the last of it is in the cup. Once it arrives
// there it fills the mouth.
void draw_drink(Canvas&, Point tap, Point mouth, Point size, int frames, Colour);

// A heart that rises over a customer on a date.
struct GFXheartfluttersO : Instance {
  double Lmyalphavar = 2.4;
  double Lmyscalevar = 0.5 + random(0.5);
  double Lmydirectionvar = pick(50);
  void created() override;
  void step() override;
  void draw(Canvas&) override;
};

// Lights up on the button of what has just gone on.
struct GFXlitupbuttonO : Instance {
  double Lmyalphavar = 1;
  void created() override { depth = -80; }
  void step() override;
  void draw(Canvas&) override;
};
