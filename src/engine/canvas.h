// Drawing. Nothing is remembered from one call to the next: everything a picture needs stands in the call.
//
//   canvas.draw(PheartbigS, position(), {.scale = 0.8, .angle = 12, .opacity = Lmyalphavar});
//   canvas.text("Day Complete", {640, 120}, {.font = menufontF, .scale = 0.5, .align = Align::middle});
#pragma once
#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "engine/assets.h"
#include "engine/geometry.h"

enum class Blend { normal, added };
enum class Align { left, middle, right };

struct Look {
  double scale = 1, scale_x = 1, scale_y = 1;  // the sizes multiply
  double angle = 0;                            // degrees counterclockwise about the origin
  Colour colour = white;                       // multiplied with the picture
  double opacity = 1;                          // above 1 is opaque, 0 or below is nothing
  Blend blend = Blend::normal;
  int picture = 0;  // of several; the number wraps around
};

struct Type {
  Font font;
  double scale = 1, scale_x = 1, scale_y = 1;
  Align align = Align::left;  // the place is the left end, the middle or the right end of each line's top ...
  bool centred = false;       // ... or of the middle of the whole block
  double wrap = 0;            // width of a line, before scaling; 0: only '#' breaks lines
  double line = 0;            // height of a line, before scaling; 0: the font's own
  double angle = 0;
  Colour colour = black;
  std::optional<Colour> lower{};  // colour of the feet of the letters, if it is another
  double opacity = 1;
};

class Canvas {
 public:
  explicit Canvas(Point view) : view_(view) {}
  void draw(Sprite, Point place, const Look& = {});
  void draw(Background, Point place, const Look& = {});
  void fill(const Box&, Colour, double opacity = 1, Blend = Blend::normal);
  void text(const std::string&, Point place, const Type&);
  Point view() const { return view_; }  // the room position of the screen's upper left corner

 private:
  Point view_;
};

// The lines of a text: '#' and '\n' break, and so does a word that would end beyond the wrap width.
std::vector<std::string> break_lines(const std::string&, double wrap,
                                     const std::function<double(const std::string&)>& width);
Point text_size(const std::string&, const Type&);       // scaled, in room pixels
Type fitted(const std::string&, Type, Point room);      // wrapped to that width, and smaller if it would be too high
Type narrowed(const std::string&, Type, double width);  // smaller if it would be too wide
void smooth_pictures(bool on);                          // when they are turned or resized
void replace_picture(Sprite, const std::string& file);  // by a PNG of the player's own; without one the old stays
void flush_pictures();                                  // frees the memory of all pictures that aren't on the screen
