// Reading the texts that writers keep in plain files.
#include "engine/texts.h"

#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>
#include <sstream>

#include "engine/assets.h"
#include "play.h"

// Checks how plain text turns into what the game looks up. Bracketed headings become keys, lines
// with bars become tables with named columns, and placeholders in braces take in values. The first
// tests build their input in memory, while the last one fills a folder of its own to see when the
// start must report missing texts or fonts.
TEST(Texts, AreFoundByTheirKeysWithoutTheLinesAroundThem) {
  std::istringstream file(
      "[7 8] Two letters\n\nFirst line\nsecond line\n\nNext [paragraph]\n\n"
      "[9/1] One star\n\nOnly one.\n[9/2]\n");
  const auto texts = read_texts(file);
  // Three headings make four entries, because "[7 8]" puts the same text under both keys.
  ASSERT_EQ(texts.size(), 4);
  EXPECT_EQ(texts.at("7").headline, "Two letters");
  EXPECT_EQ(texts.at("8").body, "First line\nsecond line\n\nNext [paragraph]");
  EXPECT_EQ(texts.at("9/1").body, "Only one.");
  EXPECT_EQ(texts.at("9/2").headline + texts.at("9/2").body, "");
}

TEST(Texts, OfATableAreFoundByRowAndColumn) {
  const Text text{"", "button | name | price\n1 | Hair#(4) | 2.5\nears | - "};
  const TextTable table(&text);
  EXPECT_EQ(table.size(), 2);
  EXPECT_EQ(table[1]["name"], "Hair#(4)");
  EXPECT_EQ(table[1].number("price"), 2.5);
  EXPECT_EQ(table["ears"]["name"], "") << "a dash is nothing";
  EXPECT_EQ(table["ears"]["price"], "") << "the row is too short";
  // Rows count from 1 below the header, so 3 lies just past the two rows.
  EXPECT_EQ(table[3]["name"], "") << "no such row";
  EXPECT_EQ(find_table("no such table").size(), 0);
}

// The value holds the placeholder itself, so a second pass over the result would grow it. A
// placeholder without a value, like {who}, stays.
TEST(Texts, TakeInValues) { EXPECT_EQ(fill_in("{n} of {n} by {who}", "n", "{n}3"), "{n}3 of {n}3 by {who}"); }

TEST(Texts, ComeWithTheGame) {
  EXPECT_EQ(find_table("texting-conversations").size(), 36);
  EXPECT_EQ(find_table("event-briefings").size(), 21);
}

TEST(Texts, AreMissedAtTheStartLikeFonts) {
  const Play play;  // in an empty folder
  // Links the real fonts before the variable below points the game to this folder. Removing one
  // later takes away only the link.
  for (const auto& file : std::filesystem::directory_iterator(asset_folder()))
    if (file.path().extension() == ".ttf") create_symlink(file.path(), file.path().filename());
  setenv("PELMORA_ASSETS", ".", 1);
  std::ofstream("texts.txt") << "";
  EXPECT_FALSE(has_texts_and_fonts());
  std::ofstream("texts.txt") << "[1] A text";
  EXPECT_TRUE(has_texts_and_fonts());
  std::filesystem::remove("menufontF.ttf");
  EXPECT_FALSE(has_texts_and_fonts());
  unsetenv("PELMORA_ASSETS");
}
