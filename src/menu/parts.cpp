#include "menu/parts.h"

#include "core/labels.h"
#include "engine/numbers.h"

void draw_plate(Canvas& canvas, const Control& control, const char* label, double opacity) {
  const Point middle = middle_of(control.area);
  canvas.draw(AMlongboxS, middle, {.scale = 0.65});
  write_label(canvas, label, middle + Point{50, 0}, 0.4, opacity);  // part of the plate lies beyond the edge
}

void draw_plates(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  for (const Control& control : page.controls)
    if (*control.label && control.is_there(menu))
      draw_plate(canvas, control, control.label,
                 control.leads_nowhere(menu) ? label_opacity::idle : label_opacity::ready);
}

void draw_band(Canvas& canvas) { canvas.draw(blacklongfaceS, {0, 548}, {.opacity = 0.95}); }

void write_figure(Canvas& canvas, double figure, Point end, Colour colour, double opacity) {
  canvas.text(text_of(figure), end,
              {.font = tophudfontF,
               .scale = 0.5,
               .align = Align::right,
               .centred = true,
               .colour = colour,
               .opacity = opacity});
}

void write_hint(Canvas& canvas, const char* text, Point place, Align align) {
  canvas.text(text, place, {.font = menufontF, .scale = 0.3, .align = align, .centred = true, .opacity = 0.4});
}

void write_count(Canvas& canvas, double page, int pages) {
  canvas.text("(" + text_of(page) + "/" + text_of(pages) + ")", {1000, 18},
              {.font = menufontF, .scale = 0.4, .align = Align::right, .centred = true, .opacity = 0.8});
}

void draw_explanation(Canvas& canvas, const Explanation& explanation, Point panel, double opacity_of_default) {
  if (!*explanation.title) return;
  const struct {
    Colour panel, title;
    double opacity;
  } looks[] = {{white, black, opacity_of_default}, {lime, green, 0.4}, {red, maroon, 0.4}};
  const auto& look = looks[int(explanation.kind)];
  canvas.draw(MboostdetractpanelS, panel, {.colour = look.panel, .opacity = look.opacity});
  canvas.text(explanation.title, panel - Point{0, 84},
              {.font = menufontF,
               .scale = 0.45,
               .align = Align::middle,
               .centred = true,
               .colour = look.title,
               .opacity = 0.8});

  const Type type{.font = instructionsfontF, .scale = 0.6, .align = Align::middle, .opacity = 0.8};
  canvas.text(explanation.text, panel - Point{0, 52}, fitted(explanation.text, type, {410, 98}));
}
