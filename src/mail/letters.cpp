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
  int first, last;
  const double& value;
} variants[] = {
    {mail::inspection_tomorrow, mail::inspection_tomorrow, progress::inspector_is_lenient},
    {mail::first_date(1), mail::farewell(6), dating::preference},
    {mail::project_succeeds, mail::project_succeeds, funding::project},
    {mail::vip_invitation, mail::vip_disappointed, vip::who},
    {mail::vip_cancelled, mail::vip_cancelled, vip::who},
};

const Text* find_variant(double mail) {
  for (const auto& letter : variants)
    if (mail >= letter.first && mail <= letter.last)
      if (const Text* text = find_text(text_of(mail) + "/" + text_of(letter.value))) return text;
  const Text* text = find_text(text_of(mail));
  return text ? text : find_text(text_of(mail) + "/1");  // the value is damaged
}

// Takes a line that begins so off the text.
std::string take_line(std::string& text, const std::string& beginning) {
  if (!text.starts_with(beginning)) return "";
  const auto end = std::min(text.find('\n'), text.size() - 1);
  std::string line = text.substr(beginning.size(), end - beginning.size());
  text.erase(0, end + 1);
  return line;
}

Letter read_letter(const Text& text) {
  std::string body = text.body, head = "(SL) " + text.headline;
  if (const auto second = take_line(body, "subject 2: "); !second.empty()) head += '\n' + second;
  const std::string row = take_line(body, "row: ");
  body.erase(0, body.find_first_not_of('\n'));
  return {row.empty() ? text.headline : row, head + "\n\n" + body};
}

struct Sender {
  int first, last;  // mails
  const char* tag;
};
constexpr Sender senders[] = {
    {1, 299, "(MaWi User)"},    {801, 899, "(admin)"},     {900, 917, "(MSU)"},
    {918, 918, "(cliknstart)"}, {919, 939, "(zade4zoza)"}, {940, 948, "(cliknstart)"},
    {949, 999, "(admin)"},      {1001, 1099, "(pelmora)"}, {1100, 9999, "(MaWi Mail)"},
};
}  // namespace

const Letter* find_letter(double mail) {
  static std::map<const Text*, Letter> letters;
  const Text* text = find_variant(mail);
  if (!text) return nullptr;
  const auto [letter, is_new] = letters.try_emplace(text);
  if (is_new) letter->second = read_letter(*text);
  return &letter->second;
}

const char* sender_of(double mail) {
  for (const Sender& sender : senders)
    if (mail >= sender.first && mail <= sender.last) return sender.tag;
  return "";
}
