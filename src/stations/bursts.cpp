/*
 * Shows and voices a verdict: a badge that fades, faces that pop up beside it, and sounds. Each
 * created runs Burst::created first, which starts alarm 0; alarm0 keeps restarting itself and
 * calls show_face, where the subclasses create their own kind of face. The faces are separate
 * instances that fade by their own clock, so they can outlast the badge.
 */
#include "stations/bursts.h"

#include "engine/canvas.h"
#include "engine/sound.h"

namespace {
constexpr Sprite good_faces[] = {CblastPERface1S, CblastPERface2S, CblastPERface3S};
constexpr Sprite meh_faces[] = {CblastAVGface1S, CblastAVGface2S, CblastAVGface3S};
constexpr Sprite bad_faces[] = {CblastBADface1S, CblastBADface2S, CblastBADface3S};
constexpr Sprite sick_faces[] = {CblastSCKface1S, CblastSCKface2S, CblastSCKface3S};

// Four clips of each, and the side from which each of the five picks is heard; the last pick is the first clip again.
struct Voice {
  Sound clips[4];
  double sides[5];
};
using Voices = Voice[2];  // of men and of women
constexpr Voices happy = {
    {{voicemanhappy1SND, voicemanhappy2SND, voicemanhappy3SND, voicemanhappy4SND}, {600, 600, 600, -600, -600}},
    {{voicewomanhappy1SND, voicewomanhappy2SND, voicewomanhappy3SND, voicewomanhappy4SND},
     {-200, -200, -200, 200, 200}}};
constexpr Voices mild = {
    {{voicemanmild1SND, voicemanmild2SND, voicemanmild3SND, voicemanmild4SND}, {600, 600, -600, -600, -600}},
    {{voicewomanmild1SND, voicewomanmild2SND, voicewomanmild3SND, voicewomanmild4SND}, {-200, -200, 200, 200, -200}}};
constexpr Voices angry = {
    {{voicemanbad1SND, voicemanbad2SND, voicemanbad3SND, voicemanbad4SND}, {-600, 600, -600, 600, -600}},
    {{voicewomanbad1SND, voicewomanbad2SND, voicewomanbad3SND, voicewomanbad4SND}, {200, -200, 200, -200, 200}}};

void speak(const Voices& voices, double whose) {
  // The comparison serves as the index: 1 picks the second voice, anything else the first.
  const Voice& voice = voices[whose == 1];
  const int clip = pick(4);
  // Pick 4 wraps round to clip 0 but keeps its own side: for a happy man, picks 0 and 4 play the
  // same clip from 600 and from -600.
  play_at(voice.clips[clip % 4], voice.sides[clip]);
}
}  // namespace

void GFXperfectfoodO::created() {
  Burst::created();
  play(CperfectchimeSND);
  speak(happy, voice);
  play(coindropSND);
}

void GFXaveragefoodO::created() {
  Burst::created();
  speak(mild, voice);
  play(coindropSND);
}

void GFXbadfoodO::created() {
  Burst::created();
  play(CbadchimeSND);
  speak(angry, voice);
}

void GFXsickchoresO::created() {
  Burst::created();
  play(CbadchimeSND);
  pick(2) == 1 ? play_at(voicesick2SND, 400) : play_at(voicesick1SND, -400);
}

// show_face is not overridden for this burst, so its badge appears without faces.
void GFXleavingO::created() {
  Burst::created();
  play(CabouttogoSND);
  move(Direction::left, 2);
}

void GFXperfectfoodO::show_face(Point at) { create<GFXgoodfaceO>(at.x, at.y); }
void GFXaveragefoodO::show_face(Point at) { create<GFXmehfaceO>(at.x, at.y); }
void GFXbadfoodO::show_face(Point at) { create<GFXbadfaceO>(at.x, at.y); }
void GFXsickchoresO::show_face(Point at) { create<GFXsickfaceO>(at.x, at.y); }

void Burst::created() {
  depth = -90;
  alarm[0] = 2;
}

void Burst::step() {
  // A verdict starts at 2.5 and stays fully opaque until it drops below 1, after 38 frames; it is
  // gone after 63. The leaving badge starts at 1.5 and lasts 38.
  Lmyalphavar -= 0.04;
  if (Lmyalphavar < 0) destroy();
}

// The faces pop up one after the other.
void Burst::alarm0() {
  constexpr Point places[] = {{30, -20}, {90, 20}, {158, 0}, {210, -5}};
  // Every second alarm brings a face: counts 0, 2, 4 and 6 give places 0 to 3. From 8 on the alarm
  // merely counts until the badge is destroyed.
  if (Lfacecountvar % 2 == 0 && Lfacecountvar < 8) show_face(position() + places[Lfacecountvar / 2]);
  ++Lfacecountvar;
  alarm[0] = 2;
}

void Burst::draw(Canvas& canvas) { canvas.draw(badge, {x + shift, y}, {.opacity = Lmyalphavar}); }

GFXgoodfaceO::GFXgoodfaceO() : Face(good_faces, 45, 0.05, true) {}
GFXmehfaceO::GFXmehfaceO() : Face(meh_faces, 0, 0.02) {}
GFXbadfaceO::GFXbadfaceO() : Face(bad_faces, 0, 0.02) {}
GFXsickfaceO::GFXsickfaceO() : Face(sick_faces, 45, 0.02) {}

void Face::step() {
  if (rising) {
    Lmyalphavar += 0.2;
    // A good face climbs from 0 in steps of 0.2 and turns at 1.6, its eighth frame. The flag is
    // needed because fading from 0 at once would destroy it.
    rising = Lmyalphavar <= 1.5;
  }
  // Also runs in the frame in which the climb ends. The other faces start here at 1.2 and lose
  // 0.02 a frame, so they last about a second sixty frames.
  if (!rising) Lmyalphavar -= fade;
  if (Lmyalphavar < 0) destroy();
}

void Face::draw(Canvas& canvas) { canvas.draw(face, position(), {.angle = Lmyanglevar, .opacity = Lmyalphavar}); }
