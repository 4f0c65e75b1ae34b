/*
 * Turns the number of a mail into the letter to show. find_variant() looks up the text, first the
 * one for a current value of the game and then the plain one; read_letter() splits it into the
 * subject for the list and the text with its headline. find_letter() keeps each result, so a text
 * is split only once.
 */
#include "mail/letters.h"

#include <algorithm>
#include <map>

#include "core/values/mail.h"
#include "core/values/records.h"
#include "engine/numbers.h"
#include "engine/texts.h"
#include "mail/mails.h"

namespace {
// Letters with a text for each value
const struct {
  mail::Range mails;
  // A reference, so each search sees the value as it is at that moment.
  const double& value;
} variants[] = {
    {mail::inspection_tomorrow, progress::inspector_is_lenient},
    {mail::dates, dating::preference},
    {mail::project_succeeds, funding::project},
    {mail::vip_news, vip::who},
    {mail::vip_cancelled, vip::who},
};

const Text* find_variant(double mail) {
  if (const auto* letter = mail::find_row(variants, mail))
    if (const Text* text = find_text(text_of(mail) + "/" + text_of(letter->value))) return text;
  const Text* text = find_text(text_of(mail));
  return text ? text : find_text(text_of(mail) + "/1");  // the value is damaged
}

// Takes a line that begins so off the text.
std::string take_line(std::string& text, const std::string& beginning) {
  // An empty answer leaves the text untouched.
  if (!text.starts_with(beginning)) return "";
  const auto end = std::min(text.find('\n'), text.size() - 1);
  std::string line = text.substr(beginning.size(), end - beginning.size());
  text.erase(0, end + 1);
  return line;
}

Letter read_letter(const Text& text) {
  std::string body = text.body, head = "(SL) " + text.headline;
  // take_line() only looks at the beginning, so "subject 2: " has to stand above "row: " when a
  // letter has both.
  if (const auto second = take_line(body, "subject 2: "); !second.empty()) head += '\n' + second;
  const std::string row = take_line(body, "row: ");
  body.erase(0, body.find_first_not_of('\n'));
  return {row.empty() ? text.headline : row, head + "\n\n" + body};
}

constexpr Colour usual = rgb(240, 240, 240), important = rgb(255, 250, 155), opportunity = rgb(199, 247, 209);

// The number of a letter says who writes it.
// clang-format off
constexpr struct {
  mail::Range mails;
  Sender sender;
} senders[] = {
    {{1, 299}, {"(MaWi User)", usual}},
    {mail::more_menu, {"(MaWi User)", opportunity}},
    {{801, 899}, {"(admin)", important}},
    {{900, 917}, {"(MSU)", usual}},
    {{918, 948}, {"(cliknstart)", opportunity}},
    {mail::dates, {"(zade4zoza)", opportunity}},
    {{949, 959}, {"(admin)", opportunity}},
    {{960, 999}, {"(admin)", usual}},
    {{1001, 1099}, {"(pelmora)", usual}},
    {{1100, 9999}, {"(MaWi Mail)", opportunity}},
};
// clang-format on
}  // namespace

const Letter* find_letter(double mail) {
  // The key is the text that was found, not the mail number, so a mail whose variant changes gets
  // another letter. Entries of a map stay in place, which keeps the returned pointers valid as it
  // grows.
  static std::map<const Text*, Letter> letters;
  const Text* text = find_variant(mail);
  if (!text) return nullptr;
  const auto [letter, is_new] = letters.try_emplace(text);
  if (is_new) letter->second = read_letter(*text);
  return &letter->second;
}

Sender sender_of(double mail) {
  const auto* row = mail::find_row(senders, mail);
  return row ? row->sender : Sender{"", usual};
}
