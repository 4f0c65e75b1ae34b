/*
 * Draws pictures, boxes and text in room coordinates through SDL. Pictures and lines of text
 * become textures that are made when first needed, at about the size they have on the window, and
 * kept in one store under a text key. Everything ends in draw_quad, which turns room coordinates
 * into window pixels and sends two triangles. Each use stamps a texture with the frame, and the
 * functions at the end throw out textures by that stamp. Colours are multiplied by their opacity
 * while pictures are shrunk, and stay so where screen.multiplied asks for it.
 */
#include "engine/canvas.h"

#include <SDL_image.h>
#include <SDL_ttf.h>
#include <malloc.h>

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <map>
#include <memory>
#include <numbers>
#include <tuple>
#include <unordered_map>
#include <utility>

#include "engine/screen.h"
#include "engine/stage.h"

namespace {

void complain(const std::string& line) { std::fprintf(stderr, "pelmora: %s\n", line.c_str()); }

// A picture is kept at the size it is drawn in: each level is half as large as the one before.
struct Texture {
  SDL_Texture* texture = nullptr;
  // The frame of the last use plus 1, so that 0 can mean "not tried yet" even in frame 0.
  long used = 0;
};
std::unordered_map<std::string, Texture> textures;  // by file and level, or by font, size and line

// Takes over the surface and frees it, and the caller goes on with the result. Each new pixel is
// the mean of a square of four. A width of 5 becomes 2, and a width of 1 stays 1.
SDL_Surface* halved(SDL_Surface* whole) {
  const int width = std::max(1, whole->w / 2), height = std::max(1, whole->h / 2);
  SDL_Surface* half = SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGBA32);
  for (int y = 0; y < height; ++y) {
    // The limits matter for a picture one pixel high or wide, where the neighbour is the pixel
    // itself.
    const auto* upper = static_cast<Uint8*>(whole->pixels) + std::min(2 * y, whole->h - 1) * whole->pitch;
    const auto* lower = static_cast<Uint8*>(whole->pixels) + std::min(2 * y + 1, whole->h - 1) * whole->pitch;
    auto* out = static_cast<Uint8*>(half->pixels) + y * half->pitch;
    for (int x = 0; x < width; ++x) {
      const int a = 8 * x, b = std::min(2 * x + 1, whole->w - 1) * 4;
      // The 2 rounds to the nearest: 1, 2, 2 and 2 make 9 / 4, which is 2.
      for (int c = 0; c < 4; ++c) *out++ = Uint8((upper[a + c] + upper[b + c] + lower[a + c] + lower[b + c] + 2) / 4);
    }
  }
  SDL_FreeSurface(whole);
  return half;
}

template <class Action>
void every_pixel(SDL_Surface* surface, Action action) {
  for (int y = 0; y < surface->h; ++y) {
    // Rows are found by the pitch, as SDL may pad them. Pixels must have four bytes.
    auto* pixel = static_cast<Uint8*>(surface->pixels) + y * surface->pitch;
    for (int x = 0; x < surface->w; ++x, pixel += 4) action(pixel);
  }
}

// Without this, halving would mix the colour of invisible pixels into the edges. A colour of 200
// at opacity 128 becomes 100.
void multiply_by_opacity(SDL_Surface* surface) {
  every_pixel(surface, [](Uint8* pixel) {
    if (pixel[3] < 255)
      for (int c = 0; c < 3; ++c) pixel[c] = Uint8((pixel[c] * pixel[3] + 127) / 255);
  });
}

// The way back: 100 at opacity 128 becomes 199. Opacity 0 is left out because it can't be divided
// by, and min keeps rounding from passing 255.
void divide_by_opacity(SDL_Surface* surface) {
  every_pixel(surface, [](Uint8* pixel) {
    if (pixel[3] > 0 && pixel[3] < 255)
      for (int c = 0; c < 3; ++c) pixel[c] = Uint8(std::min(255, pixel[c] * 255 / pixel[3]));
  });
}

// Read only when a texture is uploaded, so a change must throw out the finished ones.
bool smooth = true;

// Frees the surface in any case. The result is null if SDL can't make the texture.
SDL_Texture* upload(SDL_Surface* surface) {
  if (!screen.multiplied) divide_by_opacity(surface);
  SDL_Texture* texture = SDL_CreateTextureFromSurface(screen.renderer, surface);
  SDL_FreeSurface(surface);
  if (texture) SDL_SetTextureScaleMode(texture, smooth ? SDL_ScaleModeLinear : SDL_ScaleModeNearest);
  return texture;
}

std::unordered_map<std::string, std::string> replacements;  // files that stand in for a picture, while they are there

SDL_Surface* load(const std::string& name) {
  const auto other = replacements.find(name);
  // A replacement that can't be read falls through to the picture of the register.
  SDL_Surface* picture = other == replacements.end() ? nullptr : IMG_Load(other->second.c_str());
  return picture ? picture : IMG_Load((asset_folder() + "/" + name + ".png").c_str());
}

// The file's picture, shrunk by halves; null if there is none.
SDL_Texture* picture(const std::string& name, int level) {
  auto& entry = textures[name + '/' + char('0' + level)];
  // Tried once for each entry: a failure is kept as a null texture, so the disk isn't asked again
  // in every frame.
  if (entry.used == 0) {
    if (SDL_Surface* file = load(name)) {
      SDL_Surface* surface = SDL_ConvertSurfaceFormat(file, SDL_PIXELFORMAT_RGBA32, 0);
      SDL_FreeSurface(file);
      // Has to come before the halving, which works on multiplied colours.
      multiply_by_opacity(surface);
      for (int i = 0; i < level; ++i) surface = halved(surface);
      entry.texture = upload(surface);
    } else {
      // Outlives the entries in textures, so a name is complained about once even if it is tried
      // again later.
      static std::unordered_map<std::string, bool> told;
      if (!std::exchange(told[name], true)) complain("no picture " + name + ", a box takes its place");
    }
  }
  entry.used = screen.frame + 1;
  return entry.texture;
}

// The lowest byte of a Colour is red. At opacity 0.5 a part of 200 becomes 100 where colours are
// multiplied and stays 200 elsewhere, with alpha 128 in both cases.
SDL_Color tint(Colour colour, double opacity) {
  const double alpha = std::clamp(opacity, 0.0, 1.0);
  const double light = screen.multiplied ? alpha : 1;
  const auto part = [&](int shift) { return Uint8(std::lround((colour >> shift & 255) * light)); };
  return {part(0), part(8), part(16), Uint8(std::lround(255 * alpha))};
}

// Corners in room coordinates, clockwise from the upper left, with their colours.
void draw_quad(SDL_Texture* texture, Point view, const Point (&corners)[4], const SDL_Color (&colours)[4],
               Blend blend) {
  int width = int(grid_width), height = int(grid_height);
  // Asked for each quad, so a window of a new size is right at once. If SDL fails, the size of the
  // grid stays.
  SDL_GetRendererOutputSize(screen.renderer, &width, &height);
  static constexpr SDL_FPoint on_texture[4] = {{0, 0}, {1, 0}, {1, 1}, {0, 1}};
  // Two triangles that share the diagonal from upper left to lower right.
  static constexpr int order[6] = {0, 1, 2, 0, 2, 3};
  SDL_Vertex vertices[4];
  for (int i = 0; i < 4; ++i) {
    const Point from_edge = corners[i] - view;
    // on_window gets fractions of the view, 0 to 1 for what is visible.
    const Point place = screen.on_window({from_edge.x / stage.view_width, from_edge.y / grid_height});
    vertices[i] = {{float(place.x * width), float(place.y * height)}, colours[i], on_texture[i]};
  }
  const SDL_BlendMode mode = blend == Blend::added ? screen.added : screen.normal;
  if (texture) SDL_SetTextureBlendMode(texture, mode);
  // SDL takes the blend mode from the texture if there is one and from the renderer if not, so
  // both are set.
  SDL_SetRenderDrawBlendMode(screen.renderer, mode);
  SDL_RenderGeometry(screen.renderer, texture, vertices, 4, order, 6);
}

// A rectangle that is turned about a place; left, top, right and bottom are counted from there.
void draw_turned(SDL_Texture* texture, Point view, Point place, Box box, double angle, const SDL_Color (&colours)[4],
                 Blend blend) {
  const double c = std::cos(angle * std::numbers::pi / 180), s = std::sin(angle * std::numbers::pi / 180);
  // y grows downwards, so a positive angle turns counterclockwise: at 90 a corner 10 to the right
  // of the place goes to 10 above it.
  const auto corner = [&](double x, double y) { return Point{place.x + x * c + y * s, place.y - x * s + y * c}; };
  draw_quad(texture, view,
            {corner(box.left, box.top), corner(box.right, box.top), corner(box.right, box.bottom),
             corner(box.left, box.bottom)},
            colours, blend);
}

// In C++ the remainder of a negative number is negative: picture -1 of 4 gives -1 at first, and 3
// after the correction.
int wrapped(int picture, int pictures) { return ((picture % pictures) + pictures) % pictures; }

void draw_asset(Canvas& canvas, const Asset* asset, Point place, const Look& look) {
  if (!asset || look.opacity <= 0 || !screen.renderer) return;
  const double scale_x = look.scale * look.scale_x, scale_y = look.scale * look.scale_y;
  if (scale_x == 0 || scale_y == 0) return;
  const Box box{-asset->origin_x * scale_x, -asset->origin_y * scale_y, (asset->width - asset->origin_x) * scale_x,
                (asset->height - asset->origin_y) * scale_y};
  // Window pixels for each unit of the register's size.
  const double needed = std::max(std::abs(scale_x), std::abs(scale_y)) * screen.pixels;
  // Needed 2 gives level 0, 1 gives level 1 and 0.5 gives level 2. With 2.02 instead of 2, a size
  // just over a step, such as 1.005, doesn't load a picture twice as large. The level changes only
  // the sharpness, as the box comes from the register.
  const int level = std::clamp(int(std::floor(std::log2(2.02 / needed))), 0, 6);
  // An asset of several pictures has a file for each, with its number behind a dot: picture 5 of 4
  // is ".1".
  const std::string name =
      asset->pictures > 1 ? asset->name + ("." + std::to_string(wrapped(look.picture, asset->pictures))) : asset->name;
  SDL_Texture* texture = picture(name, level);
  if (!texture) {
    canvas.fill({place.x + box.left, place.y + box.top, place.x + box.right, place.y + box.bottom}, rgb(232, 214, 190),
                0.8 * look.opacity);
    canvas.text(
        asset->name, {place.x + (box.left + box.right) / 2, place.y + (box.top + box.bottom) / 2},
        {.font = instructionsfontF, .scale = 0.35, .align = Align::middle, .centred = true, .opacity = look.opacity});
    return;
  }
  const SDL_Color colour = tint(look.colour, look.opacity);
  draw_turned(texture, canvas.view(), place, box, look.angle, {colour, colour, colour, colour}, look.blend);
}

// Letters

struct CloseFont {
  void operator()(TTF_Font* font) const { TTF_CloseFont(font); }
};

// At 72 / 8 = 9 dots per inch a point is an eighth of a pixel, so size 160 means letters of 20
// pixels.
constexpr int parts = 8, resolution = 72 / parts;  // letters come in sizes of an eighth of a pixel

struct Face {
  std::unique_ptr<TTF_Font, CloseFont> letters;
  int size = 0;
};
enum class Use { measuring, writing };  // what measures stays at its size, what writes changes it all the time

// Opens a font once for each use and afterwards only changes its size. The font must be in the
// register. If its file can't be opened the null pointer is kept, so this is neither tried nor
// reported again.
TTF_Font* face(Font font, Use use, int size) {
  static std::map<std::pair<int, Use>, Face> faces;
  if (!TTF_WasInit()) TTF_Init();
  auto [entry, is_new] = faces.try_emplace({font.number, use});
  auto& [letters, last_size] = entry->second;
  if (is_new) {
    const std::string file = asset_folder() + "/" + find(font)->name + ".ttf";
    letters.reset(TTF_OpenFontDPI(file.c_str(), size, resolution, resolution));
    if (letters) TTF_SetFontHinting(letters.get(), TTF_HINTING_LIGHT_SUBPIXEL);
    else complain("no font " + file);
  } else if (letters && last_size != size) {
    TTF_SetFontSizeDPI(letters.get(), size, resolution, resolution);
  }
  last_size = size;
  return letters.get();
}

// The width at scale 1, measured four times as large: 101 pixels there are 25.25 here. Without the
// font it is 0.
double line_width(const std::string& line, Font font) {
  constexpr int larger = 4;  // where whole pixels don't matter
  int width = 0;
  if (TTF_Font* letters = face(font, Use::measuring, find(font)->width * larger * parts))
    TTF_SizeUTF8(letters, line.c_str(), &width, nullptr);
  return double(width) / larger;
}

std::vector<std::string> lines_of(const std::string& text, const Type& type) {
  return break_lines(text, type.wrap, [&](const std::string& line) { return line_width(line, type.font); });
}

// Level letters are sharp only where their pixels are those of the window.
Point on_pixel(Point place, Point view) {
  // Rounds to whole window pixels, counted from the edge of the view: at 1.5 pixels a unit, 10.2
  // is pixel 15.3 and moves to 10.
  const auto whole = [](double from_edge) { return std::round(from_edge * screen.pixels) / screen.pixels; };
  return {view.x + whole(place.x - view.x), view.y + whole(place.y - view.y)};
}

SDL_Texture* written(const std::string& line, Font font, int size) {
  auto& entry = textures[std::to_string(font.number) + '|' + std::to_string(size) + '|' + line];
  if (entry.used == 0)
    if (TTF_Font* letters = face(font, Use::writing, size))
      if (SDL_Surface* surface = TTF_RenderUTF8_Blended(letters, line.c_str(), {255, 255, 255, 255})) {
        SDL_Surface* rgba = SDL_ConvertSurfaceFormat(surface, SDL_PIXELFORMAT_RGBA32, 0);
        SDL_FreeSurface(surface);
        multiply_by_opacity(rgba);
        entry.texture = upload(rgba);
      }
  entry.used = screen.frame + 1;
  return entry.texture;
}

void forget(bool (*stale)(const Texture&)) {
  const auto forgotten = std::erase_if(textures, [&](const auto& entry) {
    if (!stale(entry.second)) return false;
    if (entry.second.texture) SDL_DestroyTexture(entry.second.texture);
    return true;
  });
  // Only after something was thrown out, as trimming the heap takes time.
  if (forgotten) malloc_trim(0);  // what reading pictures took goes back with them
}

}  // namespace

std::vector<std::string> break_lines(const std::string& text, double wrap,
                                     const std::function<double(const std::string&)>& width) {
  // Starts with one line, so an empty text still counts as one.
  std::vector<std::string> lines{""};
  std::size_t at = 0;
  while (at < text.size()) {
    const std::size_t end = std::min(text.find_first_of(" #\n", at), text.size());
    const std::string word = text.substr(at, end - at);
    std::string& line = lines.back();
    // A word goes to a new line only if the current one holds something, so a word wider than wrap
    // stands alone and whole. Blanks before the break are dropped, else they would shift centred
    // and right-aligned lines. A wrap of 0 breaks only at # and line ends.
    if (wrap > 0 && !line.empty() && width(line + word) > wrap) {
      while (line.ends_with(' ')) line.pop_back();
      lines.push_back(word);
    } else {
      line += word;
    }
    // Asks for back() anew: push_back may have moved the strings, and the reference above would
    // point to nothing.
    if (end < text.size() && text[end] == ' ') lines.back() += ' ';
    if (end < text.size() && text[end] != ' ') lines.emplace_back();
    at = end + 1;
  }
  return lines;
}

void Canvas::draw(Sprite sprite, Point place, const Look& look) { draw_asset(*this, find(sprite), place, look); }
void Canvas::draw(Background background, Point place, const Look& look) {
  draw_asset(*this, find(background), place, look);
}

void Canvas::fill(const Box& box, Colour colour, double opacity, Blend blend) {
  if (opacity <= 0 || !screen.renderer) return;
  const SDL_Color c = tint(colour, opacity);
  draw_quad(nullptr, view_,
            {{box.left, box.top}, {box.right, box.top}, {box.right, box.bottom}, {box.left, box.bottom}}, {c, c, c, c},
            blend);
}

void Canvas::text(const std::string& text, Point place, const Type& type) {
  const Asset* font = find(type.font);
  const double scale_x = type.scale * type.scale_x, scale_y = type.scale * type.scale_y;
  if (!font || type.opacity <= 0 || scale_x <= 0 || scale_y <= 0 || !screen.renderer) return;
  const auto lines = lines_of(text, type);
  const double height = type.line > 0 ? type.line : font->height;
  // Letters are made in window pixels and shrunk back to units of scale 1. With font width 20,
  // scale 0.5 and 3 pixels a unit, magnified is 1.5: the letters are 30 pixels large, and shrink
  // makes them 20 units again.
  const double magnified = std::max(scale_x, scale_y) * screen.pixels, shrink = 1 / magnified;
  // At least 32 eighths, so letters aren't made smaller than 4 pixels, only drawn smaller.
  const int size = std::max(4 * parts, int(std::lround(font->width * magnified * parts)));
  const SDL_Color top = tint(type.colour, type.opacity), bottom = tint(type.lower.value_or(type.colour), type.opacity);
  // Centred text begins half its height above the place: three lines of 30 start at -45.
  double y = type.centred ? -height * double(lines.size()) / 2 : 0;
  for (const auto& line : lines) {
    // A line of blanks has no texture but still takes up its height below.
    if (SDL_Texture* texture =
            line.find_first_not_of(' ') == std::string::npos ? nullptr : written(line, type.font, size)) {
      int w = 0, h = 0;
      SDL_QueryTexture(texture, nullptr, nullptr, &w, &h);
      const double width = w * shrink, left = type.align == Align::left     ? 0
                                              : type.align == Align::middle ? -width / 2
                                                                            : -width;
      const double above = (height - h * shrink) / 2 + y;
      const Point corner = place + Point{left * scale_x, above * scale_y};
      // Moves the place by as much as rounding moves the corner. Turned letters can't match the
      // pixels anyway and stay where they are.
      draw_turned(texture, view_, type.angle == 0 ? place + on_pixel(corner, view_) - corner : place,
                  {left * scale_x, above * scale_y, (left + width) * scale_x, (above + h * shrink) * scale_y},
                  type.angle, {top, top, bottom, bottom}, Blend::normal);
    }
    y += height;
  }
}

Point text_size(const std::string& text, const Type& type) {
  const auto lines = lines_of(text, type);
  double widest = 0;
  for (const auto& line : lines) widest = std::max(widest, line_width(line, type.font));
  const double height = type.line > 0 ? type.line : find(type.font)->height;
  return {widest * type.scale * type.scale_x, double(lines.size()) * height * type.scale * type.scale_y};
}

// Makes the text smaller in steps of 0.05 until its height fits. At the lower end, near 0.4, it
// returns the type even if the text is still too high, so the loop always ends.
Type fitted(const std::string& text, Type type, Point room) {
  constexpr double smallest = 0.4, step = 0.05;
  for (;; type.scale -= step) {
    // Widths are measured at scale 1, so room 300 at scale 0.5 allows lines of 600.
    type.wrap = room.x / type.scale;
    if (type.scale < smallest + step || text_size(text, type).y <= room.y) return type;
  }
}

Type narrowed(const std::string& text, Type type, double width) {
  // Only ever shrinks: a text 200 wide gets 0.75 of its scale for a width of 150. An empty text
  // measures 0, and the infinite quotient leaves the scale alone.
  type.scale *= std::min(1.0, width / text_size(text, type).x);
  return type;
}

void smooth_pictures(bool on) {
  // Textures keep the mode they were uploaded with, so a real change makes them all anew.
  if (std::exchange(smooth, on) != on) forget_pictures();
}

void replace_picture(Sprite sprite, const std::string& file) {
  // The key is the bare name, which is the file name only for sprites with a single picture. The
  // sprite must be in the register.
  replacements[find(sprite)->name] = file;
  forget_pictures();
}

void flush_pictures() {
  // Keeps what was drawn in this frame or the one before, whose stamp equals the current frame.
  forget([](const Texture& entry) { return entry.used < screen.frame; });
}

void forget_pictures() {
  // Failed entries go too, so missing pictures are looked for again.
  forget([](const Texture&) { return true; });
}

void forget_idle_pictures() {
  // A texture last drawn in frame 100 has the stamp 101 and goes from frame 402 on.
  forget([](const Texture& entry) { return entry.used + 300 < screen.frame; });
}
