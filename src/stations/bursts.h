// What a customer thinks of it: a badge over the order bar, four small faces, a voice. stations/tally.h counts it.
#pragma once
#include "engine/stage.h"

struct Burst : Instance {
  Burst(Sprite badge, double shift, double alpha) : Lmyalphavar(alpha), badge(badge), shift(shift) {}
  double Lmyalphavar;
  int Lfacecountvar = 0;

  void created() override;
  void step() override;
  void alarm0() override;
  void draw(Canvas&) override;
  virtual void show_face(Point) {}

 private:
  Sprite badge;
  double shift;  // of the badge
};

// The verdict on an order, spoken by its customer (Lmaleorfemalevar).
struct VerdictBurst : Burst {
  VerdictBurst(double voice, Sprite badge, double shift) : Burst(badge, shift, 2.5), voice(voice) {}

 protected:
  const double voice;
};
struct GFXperfectfoodO : VerdictBurst {
  explicit GFXperfectfoodO(double voice) : VerdictBurst(voice, CblastPERS, 20) {}
  void created() override;
  void show_face(Point) override;
};
struct GFXaveragefoodO : VerdictBurst {
  explicit GFXaveragefoodO(double voice) : VerdictBurst(voice, CblastAVGS, -10) {}
  void created() override;
  void show_face(Point) override;
};
struct GFXbadfoodO : VerdictBurst {
  explicit GFXbadfoodO(double voice) : VerdictBurst(voice, CblastBADS, -10) {}
  void created() override;
  void show_face(Point) override;
};
struct GFXsickchoresO : Burst {  // a chore that nobody did
  GFXsickchoresO() : Burst(CblastSCKS, 0, 2.5) {}
  void created() override;
  void show_face(Point) override;
};
struct GFXleavingO : Burst {  // a customer who has waited long enough
  GFXleavingO() : Burst(BARleaving_S, -10, 1.5) {}
  void created() override;
};

struct Face : Instance {
  Face(const Sprite (&faces)[3], double tilt, double fade, bool fades_in = false)
      : Lmyalphavar(fades_in ? 0 : 1.2),
        Lmyanglevar(-pick(tilt)),
        face(faces[pick(3) % 3]),
        fade(fade),
        rising(fades_in) {}
  double Lmyalphavar, Lmyanglevar;

  void created() override { depth = -91; }
  void step() override;
  void outside_room() override { destroy(); }
  void draw(Canvas&) override;

 private:
  Sprite face;
  double fade;
  bool rising;
};
struct GFXgoodfaceO : Face {
  GFXgoodfaceO();
};
struct GFXmehfaceO : Face {
  GFXmehfaceO();
};
struct GFXbadfaceO : Face {
  GFXbadfaceO();
};
struct GFXsickfaceO : Face {
  GFXsickfaceO();
};
