// draw FOLDER FILE.svg...: draws pictures at twice their design size into the folder, as PNG.
// It takes many at once, since to start a program takes longer than to draw most of them.
#include <librsvg/rsvg.h>

#include <cstdio>
#include <filesystem>
#include <string>

static bool draw(const std::filesystem::path& file, const std::filesystem::path& folder) {
  constexpr double zoom = 2;
  GError* error = nullptr;
  double width = 0, height = 0;
  GFile* source = g_file_new_for_path(file.c_str());
  RsvgHandle* picture = rsvg_handle_new_from_gfile_sync(source, RSVG_HANDLE_FLAGS_NONE, nullptr, &error);
  if (picture) rsvg_handle_get_intrinsic_size_in_pixels(picture, &width, &height);

  cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, int(zoom * width), int(zoom * height));
  cairo_t* pen = cairo_create(surface);
  const RsvgRectangle room{0, 0, zoom * width, zoom * height};
  const std::string drawing = folder / file.stem().concat(".png");
  const bool is_drawn = picture && rsvg_handle_render_document(picture, pen, &room, &error) &&
                        cairo_surface_write_to_png(surface, drawing.c_str()) == CAIRO_STATUS_SUCCESS;
  if (!is_drawn)
    std::fprintf(stderr, "%s can't be drawn: %s\n", file.c_str(), error ? error->message : "no room for it");

  cairo_destroy(pen);
  cairo_surface_destroy(surface);
  g_clear_error(&error);
  g_clear_object(&picture);
  g_object_unref(source);
  return is_drawn;
}

int main(int count, char** words) {
  int failed = 0;
  for (int i = 2; i < count; ++i) failed += !draw(words[i], words[1]);
  return failed > 0;
}
