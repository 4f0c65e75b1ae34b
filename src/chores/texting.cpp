/*
 * Plays a short chat with the date: a greeting, two questions with two answers to choose from, and
 * a farewell. phase tells what is on screen and alarm 2 moves it on: open sets the alarm for the
 * greeting and put sets it after an answer, while a question waits for the player without it. The
 * chat changes dating::points and GEMdatingdaysvar, the number of the question, which is carried
 * on from its last value and not reset at the start.
 */
#include "chores/texting.h"

#include <algorithm>

#include "core/values/mail.h"
#include "engine/canvas.h"
#include "engine/device.h"
#include "engine/sound.h"
#include "engine/texts.h"

namespace {
using namespace texting;

const Known<W_DATE_barO> known{"W_DATE_barO", station::texting};

constexpr Item answer(int item, int key, double y) {
  return {.is = item,
          .button = {item + 1, IGPselectboxemptyS, 889, y},
          .key = key,
          .most = 0,
          .clicks = false,
          .effect = {.sound = tablet2SND}};
}
constexpr Item items[] = {answer(first_answer, 'Z', 160), answer(second_answer, 'X', 250)};
constexpr Task tasks[] = {{.frame = Frame::small, .card = {INSTtextingboxS, {889, 160}}, .linger = 5}};

const Duty chatting{.title = "Texting My Sweetie",
                    .line = "Romance your partner with the correct/positive answers#by using the choices on the right.",
                    .tasks = tasks,
                    .items = items,
                    .bars = {BARtexting_DATE_S},
                    .patience = 400,
                    .opens = tablet1SND};

constexpr int reading_time = 100, questions = 36;

const TextTable& conversations() { return find_table("texting-conversations"); }

// The question that comes next; whatever a damaged file holds reads as the first.
int question() {
  const double number = GEMdatingdaysvar;
  return number >= 1 && number <= questions ? int(number) : 1;
}
const std::string& says(const char* column, int answer) {
  return conversations()[question()][column + std::to_string(answer + 1)];
}

const std::string& greeting() {
  const bool was_forgotten = dating::points == dating::is_agreed && !misses_favourite_food();
  return find_table("texting-greetings")[was_forgotten ? 0 : within(dating::points, -10, 100)]["greeting"];
}
const std::string& farewell() {
  const double points = dating::points;
  // Exactly 5 points still read as "4 or 5", and so do 4.5. alarm2 asks for this after the last
  // answer has counted.
  return find_table("texting-farewells")[points > 5 ? "above 5" : points >= 4 ? "4 or 5" : "below 4"]["sign-off"];
}

struct Bubble {
  Sprite sprite;
  Point place;
  Align align;       // of its lines: the date writes from the right
  double at, width;  // from where, and how long they may be
};
constexpr Bubble from_date{W_DATE_greenquestS, {632, 256}, Align::right, 767, 285},
    short_reply{W_DATE_greenquestsmS, {662, 453}, Align::right, 767, 224},
    from_me{W_DATE_whiteanswerS, {455, 362}, Align::left, 331, 262},
    my_sentence{W_DATE_responseboxS, {475, 380}, Align::left, 322, 265};

void write(Canvas& canvas, const Bubble& bubble, const std::string& text) {
  constexpr double scale = 0.7;
  canvas.draw(bubble.sprite, bubble.place);
  // The width is divided by the scale because wrap applies to the text before scaling: 285 at 0.7
  // gives about 407.
  canvas.text(
      text, {bubble.at, bubble.place.y - 3},
      {.font = emailfontF, .scale = scale, .align = bubble.align, .centred = true, .wrap = bubble.width / scale});
}

Sprite portrait() {
  constexpr Sprite men[] = {W_M1_iconS, W_M2_iconS, W_M3_iconS, W_M4_iconS, W_M5_iconS, W_M6_iconS},
                   women[] = {W_F1_iconS, W_F2_iconS, W_F3_iconS, W_F4_iconS, W_F5_iconS, W_F6_iconS};
  return (dating::preference == 1 ? women : men)[within(dating::partner, 1, 6) - 1];
}
}  // namespace

W_DATE_barO::W_DATE_barO() : Surprise(chatting) {}

void W_DATE_barO::open(int task) {
  Surprise::open(task);
  // message() follows this pointer during the greeting, so it must be set before the chat is
  // drawn.
  remark_ = &greeting();
  alarm[2] = reading_time;
}

void W_DATE_barO::alarm2() {
  play(tablet1SND);
  // The answer counts when its reply has been shown, not when it is given: counting moves
  // question() on, and the bubbles on screen would change to those of the next question.
  if (phase == replies) count_answer();
  // The count starts at -1. The greeting's alarm makes it 0 and the first reply's makes it 1, and
  // both lead to a question; the second reply's makes it 2 and brings the farewell.
  ++Lquestioncountvar;
  phase = Lquestioncountvar < 2 ? asks : says_goodbye;
  if (phase == asks) return;
  remark_ = &farewell();
  alarm[11] = reading_time + task().linger;
}

void W_DATE_barO::count_answer() {
  // The table counts the choices from 1, Ltheanswervar from 0. The comparison must come before the
  // next line, which changes what question() returns.
  if (conversations()[question()].number("right choice") == Ltheanswervar + 1) ++dating::points;
  // Question 35 leads to 36, and 36 back to 1.
  GEMdatingdaysvar = question() % questions + 1;
}

// Answers are refused outside a question, so a choice can't be changed, nor the alarm set anew,
// while its reply is showing.
bool W_DATE_barO::takes(int item, By) const { return item != ticket && phase == asks; }

void W_DATE_barO::put(int item, By by) {
  Surprise::put(item, by);
  Ltheanswervar = item;
  phase = replies;
  alarm[2] = reading_time;
}

const char* W_DATE_barO::label(int item) const {
  return phase == asks ? says("button ", item).c_str() : "-please wait-";
}

// For testing: other questions.
void W_DATE_barO::key_pressed(int key) {
  Surprise::key_pressed(key);
  if (!developer()) return;
  if (key == Key::pad_minus) GEMdatingdaysvar = 1;
  if (key == Key::pad_plus) GEMdatingdaysvar = question() % questions + 1;
}

const std::string& W_DATE_barO::message() const {
  const bool is_about_meal = phase == greets || phase == says_goodbye;
  return is_about_meal ? *remark_ : conversations()[question()]["partner's message"];
}

void W_DATE_barO::draw_base(Canvas& canvas) {
  constexpr Point screen{548, 322};
  canvas.draw(W_DATE_touchbackgrdS, screen, {.scale = 1.35});
  canvas.draw(portrait(), {348, 146});
  const int answer = int(Ltheanswervar);
  write(canvas, from_date, message());
  if (phase == asks) write(canvas, my_sentence, conversations()[question()]["my sentence"]);
  if (phase == replies) {
    write(canvas, from_me, says("sent ", answer));
    write(canvas, short_reply, says("reply ", answer));
  }
  canvas.draw(W_DATE_touchzillaS, screen, {.scale = 1.35});
}
