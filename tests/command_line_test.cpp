/*
 * Hands lists of words to read_command_line, as they would follow the program's name, and expects
 * either the values read from them or, if one word is bad, no result for the whole line.
 */
#include "command_line.h"

#include <gtest/gtest.h>

static auto read(const std::vector<const char*>& words) { return read_command_line(words); }

TEST(CommandLine, AsksForADay) {
  const auto line = read({"--star", "6", "--day", "2,3,1001", "--seed", "7", "--frames", "400", "--developer"});
  ASSERT_TRUE(line);
  EXPECT_EQ(line->day.menu, (std::vector{2, 3, 1001}));
  EXPECT_EQ(line->day.star, 6);
  EXPECT_EQ(line->seed, 7);
  EXPECT_EQ(line->frames, 400);
  EXPECT_TRUE(line->is_developer);
}

TEST(CommandLine, IsRefusedIfAnythingInItMakesNoSense) {
  // A line without words is valid, so the refusals below are due to what the words say.
  EXPECT_TRUE(read({}));
  const std::vector<const char*> wrong[] = {
      {"--fullscreen"},
      {"7"},
      {"--developer", "yes"},
      {"--frames"},
      {"--frames", "many"},
      {"--frames", "-1"},
      {"--seed", "7x"},
      {"--day", ""},
      {"--day", "2,99"},
      {"--day", "2,3,"},
      {"--day", "1,2,3,4,5,6,7"},
      {"--day", "2", "--star", "7"},
      {"--star", "1"},
  };
  for (const auto& words : wrong) EXPECT_FALSE(read(words)) << testing::PrintToString(words);
}
