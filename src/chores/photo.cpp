/*
 * Shows a tablet with a photo of food under a random name, caption and filter, and takes a thumbs
 * up for it. The constructor draws these once, so the picture stays the same from frame to frame
 * while draw_base builds it up from back to front. The thumbs up goes through put, which raises
 * the number shown, pays the buzz and ends the chore.
 */
#include "chores/photo.h"

#include <algorithm>

#include "engine/canvas.h"
#include "engine/texts.h"

namespace {
using namespace photo;

const Known<W_SNAP_barO> known{"W_SNAP_barO", station::photo};

constexpr Item items[] = {{.is = thumbs_up,
                           .button = {1, IGPthumbsupS, 974, 160},
                           .key = 'T',
                           .clicks = false,
                           .effect = {.sound = tablet2SND}}};
constexpr Task tasks[] = {{.frame = Frame::small_right, .linger = 30}};

const Duty looking{.title = "Check Out My Picture!",
                   .line = "Give that photo from a customer thumbs up and get an#extra +5% buzz!",
                   .tasks = tasks,
                   .items = items,
                   .bars = {BARphoto_SNAP_S},
                   .patience = 400,
                   .opens = tablet1SND};

constexpr Sprite filters[] = {W_SNAP_filter1S, W_SNAP_filter2S, W_SNAP_filter3S, W_SNAP_filter4S, W_SNAP_filter5S};

const TextTable& names() { return find_table("photo-names"); }
const TextTable& captions() { return find_table("photo-captions"); }

constexpr Point screen{548, 322}, picture{548, 331};
}  // namespace

// Names and filters are used from 1 on, so a draw of 0 is raised to 1. draw_base takes 1 off the
// filter to index its array, and a 0 would read before its start.
W_SNAP_barO::W_SNAP_barO()
    : Surprise(looking),
      Lusernamevar(std::max(pick(names().size()), 1)),
      Lquotevar(pick(captions().size())),
      Lfiltervar(std::max(pick(std::size(filters)), 1)),
      Lthumbsupvar(300 + pick(1200)) {}

void W_SNAP_barO::put(int item, By by) {
  Surprise::put(item, by);
  ++Lthumbsupvar;
  earn_buzz(5);
  finish();
}

void W_SNAP_barO::draw_base(Canvas& canvas) {
  canvas.draw(W_SNAP_snapbackS, screen);
  const int subject = int(LSNAPwhichonevar);
  // The subject counts from 1, so 3 picks subjects[2], the beer. A number outside 1 to 9 leaves
  // out the photo but not the rest.
  if (subject >= 1 && subject <= int(std::size(subjects))) canvas.draw(subjects[subject - 1].picture, picture);
  canvas.draw(filters[int(Lfiltervar) - 1], picture, {.blend = Blend::added});
  canvas.text("Pic by " + names()[int(Lusernamevar)]["name"], {698, 137},
              {.font = instructionsfontF, .scale = 0.6, .align = Align::right});
  canvas.text("(" + text_of(Lthumbsupvar) + " thumbs up)", {698, 157},
              {.font = instructionsfontF, .scale = 0.5, .align = Align::right});
  canvas.text(captions()[int(Lquotevar)]["caption"], {548, 496},
              {.font = instructionsfontF, .scale = 0.65, .align = Align::middle});
  canvas.draw(W_DATE_touchzillaS, screen, {.scale = 1.35});
}
