/*
 * Shows a row of pictures, one at a time, with captions that can be switched on and off. Presses
 * and keys both end in turn(), which moves Lartslide round in a circle; draw() then takes picture
 * and caption from that one number. It counts from 1, while pictures and captions are indexed from
 * 0.
 */
#include "menu/art_gallery.h"

#include <iterator>

#include "engine/canvas.h"
#include "engine/sound.h"

namespace {
// Press areas in the coordinates of the room. They lie over the control box that draw() puts at
// 200, 10, so the two have to move together.
constexpr Box previous_button{200, 16, 245, 62}, close_button{255, 22, 365, 55}, next_button{385, 16, 430, 62};

constexpr const char* captions[] = {
    "The very first sketch: one cook, one stove,#and no idea yet where the guests would sit.",
    "The first prototype. Orders were grey boxes,#and everybody ordered grey.",
    "Prototype two: the boxes turned brown.#Testers said they were getting hungry.",
    "The corn dog was the first dish that could be finished.#We served it for a whole month.",
    "Early order bars ran along the top.#Nobody looked up while the burgers burned.",
    "Eight prep stations on paper napkins,#with real ketchup.",
    "The first ticket asked for exact grams.#It was a short test.",
    "A ticket that reads like a wish: Ketchup and Mustard, please.#This one stayed.",
    "Ingredient buttons, round four.#Lettuce and pickles still looked alike.",
    "Thirty-one ways to draw a pickle.",
    "The management room began as a spreadsheet.#You can still feel it on Mondays.",
    "The first menu pages: wood, paper,#and far too many buttons.",
    "Fewer buttons. More wood.",
    "Boosters and detractors were once smiling and frowning tomatoes.",
    "The daily buzz as a beehive.#It was louder than the kitchen.",
    "Recipe notes for the burger. Forty recipes,#two pans ruined in the name of research.",
    "Recipe notes for the lasagna: fourteen layers.#We counted them twice, then ate them.",
    "Recipe notes for the soups, with stains from the soups.",
    "Sushi notes. The cat of the office found them very convincing.",
    "The restaurant without a star. Every crack in the wall has a name.",
    "One star: new seats, a mop, and some hope.",
    "Two stars: lamps. You would be surprised what lamps can do.",
    "Three stars: somebody bought plants and remembers to water them.",
    "Four stars: the tablecloths arrive,#and so do people who notice spots on them.",
    "Five stars: the chandelier cost more than the rest of the floor.",
    "Platinum. We ran out of shiny things to draw.",
    "The tower at dusk. The lit floor is yours.",
    "Logo drafts one to twelve. Nine had a chef hat, three had a fish.",
    "The box art that never was: too much steam, no food in sight.",
    "The box art that nearly was: all food, no room for the name.",
    "The first guests. They all shared one haircut.",
    "The safety inspector, before we made him friendlier.#Yes, this is friendlier.",
    "The whole crew on one page. Thank you for playing!",
};
// Taken from the captions, 33 now, so a line added above makes the round longer; galleryslideS
// needs a picture in the same place of its order.
constexpr int slides = std::size(captions);
}  // namespace

void theartgalleryO::created() {
  depth = -400;
  replace_picture(galleryslideS, "D1.png");
}

void theartgalleryO::pressed_anywhere(const Touch& touch) {
  // The difference of two yes-or-no answers: 1 on the next button, -1 on the previous one and 0
  // elsewhere. The boxes don't overlap, so both can't be hit at once.
  const int step = next_button.holds(touch.room) - previous_button.holds(touch.room);
  if (step != 0) {
    Lshowloadvar = true;
    play(key2SND);
    turn(step);
  }
  if (close_button.holds(touch.room)) {
    play(ingredientbuttonSND);
    flush_pictures();
    destroy();
  }
}

void theartgalleryO::key_pressed(int key) {
  if (key == Key::right) turn(1);
  if (key == Key::left) turn(-1);
  if (key == Key::space) Ldevtext = !Ldevtext;
  if (key == Key::back) destroy();
}

void theartgalleryO::turn(int by) {
  // Goes to counting from 0 and back, so that both ends meet: from 33 one step on gives 66 % 33 +
  // 1 = 1, from 1 one step back gives 32 % 33 + 1 = 33. Adding `slides` matters for the step back,
  // as % would keep the minus sign of -1. It is enough for steps of one.
  Lartslide = (Lartslide - 1 + by + slides) % slides + 1;
  flush_pictures();
  Lshowloadvar = false;
}

void theartgalleryO::draw(Canvas& canvas) {
  // Black over the whole room first, so that nothing behind the gallery shows around the slide.
  canvas.fill({0, 0, 1280, 800}, black);
  canvas.draw(galleryslideS, {237, 96}, {.picture = Lartslide - 1});
  if (Ldevtext) {
    canvas.draw(BBlongblankS, {180, 716});
    canvas.text(captions[Lartslide - 1], {692, 718}, {.font = menufontF, .scale = 0.5, .align = Align::middle});
  }
  // Drawn after slide and caption, so the controls stay on top.
  canvas.draw(gallerycontrolboxS, {200, 10});
  if (Lshowloadvar) canvas.draw(loadingintoroomS, {480, 25});
}
