// The numbers by which values of the game, and the slot files, name foods and the objects that serve them.
#pragma once

namespace food {
constexpr int sopapillas = 1, corn_dog = 2, pretzel = 3, beer = 4, fried_chicken = 5, soda = 6, fries = 7, salad = 8,
              ice_cream = 9, baked_potato = 10, nachos = 11, lasagna = 12, fish = 13, chicken_breast = 14, pasta = 15,
              wine = 16, pizza = 17, burger = 18, steak = 19, soup = 20;
constexpr int sushi = 1001, fried_rice = 1002, coffee = 1003, hash_browns = 1004, breakfast_sandwich = 1005,
              pancakes = 1006, lobster = 1007, bananas_foster = 1008, kabob = 1009, enchiladas = 1010;
constexpr int the_chores = 30;  // practised in place of a food
}  // namespace food

// What stands in a prep station
namespace station {
constexpr int corn_dog_lesson = 57, burger_lesson = 58, impatient_customer = 59, restroom_lesson = 60,
              missed_chore = 61;
constexpr int none = 62;  // serves an empty slot of the active menu
constexpr int sushi = 63, fried_rice = 64, coffee = 65, hash_browns = 66, breakfast_sandwich = 67, pancakes = 68,
              bananas_foster = 69, enchiladas = 70, lobster = 71, kabob = 72;
constexpr int burger = 73, nachos = 74, beer = 75, sopapillas = 76, fries = 77, fried_chicken = 78, corn_dog = 79,
              pretzel = 80, lasagna = 81, salad = 82, steak = 83, chicken_breast = 84, pizza = 85, baked_potato = 86,
              wine = 87, soda = 88, pasta = 89, ice_cream = 90, soup = 91, fish = 92;
constexpr int restroom = 93, dishes = 94, trash = 95, rodents = 96, robbery = 97, photo = 98, texting = 99;
}  // namespace station
