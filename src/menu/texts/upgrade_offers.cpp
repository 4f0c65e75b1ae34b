/*
 * Holds the sales texts for food upgrades and looks one up by a food's number and its current
 * level. A constant table has one row per food, with up to four texts in the order in which the
 * upgrades follow each other. The lookup finds the row, turns the level into a position in it and
 * hands back the text stored there, unchanged. An empty string stands for every case in which the
 * lookup finds no text, so a caller never gets a null pointer. Nothing here is modified at run
 * time, so calls don't depend on each other or on their order.
 */
#include "menu/texts/food_texts.h"

namespace {
// One row of the table: a food and the texts that sell its upgrades. It is a plain aggregate,
// filled by position from the braces, so the food has to stay the first member and the texts the
// second, or the rows below no longer match. The order of the rows doesn't matter to the lookup,
// but each food should have just one: the search stops at the first match, and a second row for
// the same food would never be read. The contents and prices named in the texts, such as $15 a
// bottle, are only words here; no number is taken from them, so they have to be kept in step by
// hand.
struct Offers {
  // The key of the row, one of the food:: constants. The lookup compares it with the number of the
  // food that it is given, so a row is found by this value and not by its place in the table. A
  // food that has no row is not an error; it simply has nothing to offer, at any level.
  int food;
  // The index is the level minus one: steps[0] is offered at level 1, steps[3] at level 4. Rows
  // with fewer texts leave the rest null: beer has one text, so its steps[1] to steps[3] are null,
  // while wine fills all four. Neighbouring literals join into one text, and only a comma starts
  // the next step; a lost comma would merge two offers and move the later ones down a level. A
  // fifth text doesn't compile. Each text has two parts, the pitch and, after "##", the sentence
  // that says what the order contains; the marker is still in the text when it is returned.
  std::array<const char*, 4> steps;  // from level 1, 2, ...
};

// clang-format off
constexpr Offers offers[] = {
    {food::beer, {"Your beer is fine. Fine is what people say about the weather. Our refined brew rests three weeks longer in "
         "the dark, thinking about its life, and comes out with a head like a summer cloud."
         "##Your order contains kegs of the refined brew, which take the place of your current beer."}},

    {food::fried_chicken, {"Who says that bigger isn't better? Nobody who has met our chicken. It is plumper, juicier and a little "
         "vain, and it goes from the box into the hot oil without a moment of doubt."
         "##Your order contains a plumper ready-fry chicken in place of your current one."}},

    {food::soda, {"There is thirst, and there is Monday afternoon. For the latter we have made the jumbo cup: two hands, one "
         "straw, no regrets. And for those who find cola a little quiet, add a shot of something loud."
         "##Your order contains jumbo cups and a flavor shot for any drink on the fountain, with recipe cards for "
         "both."}},

    {food::fries, {"Thin fries are for people in a hurry. Our thick-cut fries have shoulders. They stand up in the bowl by "
         "themselves and carry a whole spoon of ketchup without complaint."
         "##Your order contains thick-cut fries in place of your plain fries, and a dish of coarse sea salt. New "
         "recipe cards are included.",
         "Orange is the new golden! Sweet potato fries let your guests say the word vegetable while they eat fries. "
         "It is the happiest word trick in our catalog, and it is all perfectly legal."
         "##Your order contains sweet potato fries in place of the thick-cut fries, and a shaker of sugar. New recipe "
         "cards are included."}},

    {food::salad, {"A thousand islands, and somebody found the time to make a dressing from them. Creamy, pink and a bit on "
         "holiday: it turns a bowl of leaves into a small boat trip."
         "##Your order contains thousand island dressing and six recipe cards.",
         "Two things that can't stand each other, shaken until they forget why. Our oil and vinegar dressing is what "
         "guests order who know how to pronounce it, and those who would like to."
         "##Your order contains oil and vinegar dressing and six recipe cards."}},

    {food::ice_cream, {"It is green, it is cold, and it has little pieces of chocolate in it, so nobody asks further questions. Put "
         "a cloud of whipped cream on top and something crunchy on the cloud."
         "##Your order contains mint chocolate ice cream, whipped cream, chopped nuts and six recipe cards.",
         "Butter pecan is the ice cream of people who have made it. They eat it slowly, with a view. And since they "
         "are already sitting so well, offer them a little sauce from the warm bottle."
         "##Your order contains butter pecan ice cream, strawberry sauce, chocolate sauce and six recipe cards."}},

    {food::baked_potato, {"A potato can be lonely. Give it company with opinions! Our spices have traveled further than your "
          "accountant, and our olives have been lying in the sun all year to prepare for this."
          "##Your order contains spices, olives and four recipe cards.",
          "Queso makes everything better. Broccoli makes everything look better on paper. Together on one potato they "
          "cancel each other out, and your guests go back to work with a clear conscience."
          "##Your order contains queso, broccoli and four recipe cards.",
          "At some point every potato asks itself whether it could be a full dinner. Yes, you can, potato! A handful "
          "of our diced meats, and nobody will ever call you a side dish again."
          "##Your order contains diced meats and six recipe cards."}},

    {food::nachos, {"The chips hold the queso, but who holds the chips? Rice and beans, the two most reliable friends in any "
          "kitchen. They fill every gap in the bowl, and afterwards every gap in the guest."
          "##Your order contains rice, beans and six recipe cards.",
          "Fresh from the sea and straight onto a mountain: our shrimp don't know how they got here, but they make "
          "the best of it. Pink, quick in the pan, and always the first thing to be picked out of the bowl."
          "##Your order contains shrimp and four recipe cards.",
          "Do you hear that sizzle? That is the sound of a whole restaurant turning its heads. Our fajitas come in "
          "strips, with a little smoke and a lot of self-confidence."
          "##Your order contains beef fajitas, chicken fajitas and ten recipe cards."}},

    {food::lasagna, {"Your lasagna has everything, people say. Then they lift a layer and look for something. It is this! "
          "Ground, browned and simmered in red sauce by people who whistle while they work."
          "##Your order contains a meat layer and one recipe card.",
          "Carrots, spinach and zucchini, laid so flat that even children fall for it. A layer of vegetables between "
          "two layers of cheese is what our nutritionist calls a compromise."
          "##Your order contains a vegetable layer and one recipe card.",
          "Meat or vegetables? For years, families have split over this question. Our answer is a recipe so tall that "
          "it holds both, and a family that finally eats at one table."
          "##Your order contains the vegetable and meat mix and one recipe card."}},

    {food::fish, {"Allow us to introduce the Long Body Brown Raccuda. It is longer than your fish, it is browner than your "
          "fish, and we had to buy a second van for it. Your guests will want to know its first name."
          "##Your order contains the larger Raccuda in place of your current fish.",
          "You have a beautiful fish there. Now picture it with a bright yellow slice on top, like a hat at a garden "
          "party. That is all it ever wanted. Our lemons are sour about everything but fish."
          "##Your order contains fresh lemons and an updated recipe card.",
          "Few have seen the Rainbow Gruza, and those few talk about nothing else. It shines in seven colors, it tastes "
          "of at least five of them, and it only bites people who order it well done."
          "##Your order contains the rare Rainbow Gruza in place of your previous fish."}},

    {food::chicken_breast, {"Our chickens walk. Not far, and not fast, but every morning, together, around the pond. You can taste the "
          "fresh air and a bit of the gossip."
          "##Your order contains a better chicken breast in place of your current one.",
          "After the walk around the pond, these chickens get corn from the hand and an hour of classical music. They "
          "prefer the slow pieces. It makes them tender, and us a little sentimental."
          "##Your order contains an even better chicken breast in place of the previous one.",
          "There is no better chicken. We have looked. It lives on a hill with a view, it has never heard a harsh "
          "word, and its breast is so tender that your mallet will feel ashamed. Use it anyway."
          "##Your order contains the best chicken breast there is, in place of the previous one."}},

    {food::pasta, {"Red sauce is for shirts that have given up. White sauce is for the others: cream, patience and a little "
          "secret that our cook only tells to the spoon. Add a pinch of spice and stand back."
          "##Your order contains white sauce, spices and six recipe cards.",
          "Yes, there are tomatoes in the sauce. But have you ever met one in person? Our slices are ripe, round and "
          "so red that we deliver them with the lights off."
          "##Your order contains tomato slices and four recipe cards.",
          "It is green, it smells like a garden after the rain, and it makes people close their eyes while they chew. "
          "Our pesto has caused two weddings and only one small argument."
          "##Your order contains green pesto sauce and four recipe cards."}},

    {food::wine, {"Cazu Marzu Wine is for guests who turn the menu over to see whether there is something better on the back. "
          "Bold, a little wild, and on no account to be smelled with the eyes open."
          "##Your order contains Cazu Marzu Wine for your rack, at $15 a bottle.",
          "They say a winemaker once met a snake with a beard, and the two decided to go into business. We don't know "
          "about the snake. The wine is smooth, dark and has an excellent grip."
          "##Your order contains Serpent Beard Wine for your rack, at $25 a bottle.",
          "On the label an elk looks over its land. In the bottle there is the land. Guests who choose Elk Wine don't "
          "ask for the price. They ask for the elk."
          "##Your order contains Elk Wine for your rack, at $40 a bottle.",
          "One hill, one family, one bottle for every good reason to open it. Deckard Vineyard Wine is poured slowly, "
          "drunk in silence and remembered for years, above all by whoever got the bill."
          "##Your order contains Deckard Vineyard Wine for your rack, at $60 a bottle."}},

    {food::pizza, {"Half of your guests will never touch them. The other half has been waiting for years, hungry and alone. "
          "Our anchovies are small, salty and very loyal."
          "##Your order contains anchovies and four recipe cards.",
          "We know, we know. Fruit on a pizza. There were letters. But look at who is eating it, look at that smile, "
          "and then tell us that we should have stopped. Ham and pineapple don't care what people say."
          "##Your order contains ham, pineapple and six recipe cards.",
          "Fresh little cubes of tomato, each one a drop of summer that rolls off the slice exactly once. To keep "
          "them in line we add a proper board. It also looks very good in photographs."
          "##Your order contains diced tomatoes, a cutting board and four recipe cards.",
          "Somebody painted a pizza green, and the critics cried with joy. Our pesto is ground by hand, by hands that "
          "have done nothing else for forty years and don't want to."
          "##Your order contains green pesto sauce and ten recipe cards."}},

    {food::burger, {"Crunch! That was a pickle, and that was the sound your burgers have been missing. Sour, green and always "
          "in a good mood, ours sleep in the barrel until the very last moment."
          "##Your order contains pickles and six recipe cards.",
          "If your guests have tears in their eyes, it should be for a good reason. Our onions come in perfect rings, "
          "sweet enough for lunch and strong enough to keep a meeting short."
          "##Your order contains onions and six recipe cards.",
          "People keep asking us why we sell cheese with holes. We tell them that the holes are free. What is around "
          "them melts like a love letter on a warm patty."
          "##Your order contains swiss cheese and six recipe cards.",
          "Not everybody wants beef, and those who don't have been eating the lettuce and looking out of the window. "
          "Call them back! Our golden chicken patties give every burger on your card a cousin."
          "##Your order contains chicken patties and ten recipe cards."}},

    {food::steak, {"This seasoning comes with a form to sign. It starts friendly, takes a turn at the second bite and then "
          "sits down next to you. Steak people love it. Steak people are like that."
          "##Your order contains a spicy pepper seasoning and two recipe cards.",
          "We asked what could make a steak better, and from the back of the room a voice said: bacon. So we dried "
          "it, ground it and put it into a shaker. The voice is now head of development."
          "##Your order contains a bacon powder seasoning and two recipe cards.",
          "A campfire, a clear night, somebody with a guitar who can't play it. All of this is in our smoky "
          "seasoning, except for the guitar, which we removed by popular demand."
          "##Your order contains a smoky seasoning and two recipe cards.",
          "Old hickory, slow smoke and salt from a place that we only ever show on a map with a thumb on it. This is "
          "the last seasoning your steak will need. After it there is only applause."
          "##Your order contains a hickory salt seasoning and two recipe cards."}},

    {food::soup, {"A thin soup is a sad tea. Put something in it that holds the spoon up! Our market vegetables were still in "
          "the ground this morning and haven't quite noticed yet."
          "##Your order contains potatoes, lettuce, red peppers and two recipe cards.",
          "Now we are getting somewhere. Where there was broth, there shall be dinner: the kind of soup that your "
          "guests have to chew, and that makes them loosen their ties."
          "##Your order contains mixed meats, rice, bacon, cheese and two recipe cards.",
          "One clove keeps the colds away, two keep the vampires away, and with three you have the elevator to "
          "yourself. We have packed plenty, together with two old friends of every good pot."
          "##Your order contains ham, garlic, beans and two recipe cards.",
          "Grandmothers from eleven countries sat down together to make one perfect soup. It took them a week, they "
          "are no longer on speaking terms, and they all agree on these vegetables."
          "##Your order contains zucchini, onions, broccoli and three recipe cards."}},

    {food::sushi, {"It swims up waterfalls for fun. Imagine what it does for a lunch break! Our salmon is cut thin enough to "
            "read the newspaper through, should anyone still want to read at that moment."
            "##Your order contains salmon sushi and seven recipe cards.",
            "Silver suit, strong character, no small talk: mackerel is the guest at the party who says one sentence, "
            "and it is the best of the evening."
            "##Your order contains mackerel sushi and six recipe cards.",
            "Pale, buttery and a little bit shy, yellowtail is what the cook eats when nobody is looking. We have "
            "persuaded him to share. It wasn't easy, and he counts the pieces."
            "##Your order contains yellowtail sushi and six recipe cards.",
            "Let's not call it eel. Let's call it unagi, brush it with a sweet, dark glaze and close our eyes. There: "
            "now you want six more, like everybody else."
            "##Your order contains unagi sushi and nine recipe cards."}},

    {food::fried_rice, {"Some guests like their rice plain, so that it can listen. And baby corn is simply corn that never lost "
            "its sense of wonder. Together they make any wok look ten years younger."
            "##Your order contains white rice, baby corn and four recipe cards.",
            "Brown rice still has its coat on, and broccoli is a tree that you may eat. Serve both, and the whole "
            "yoga class from the seventh floor will be standing at your door, in a very calm line."
            "##Your order contains brown rice, broccoli and five recipe cards.",
            "Three of them walk into a wok. There is no joke: it is simply the best thing that has happened to rice "
            "in four thousand years, and it takes less than a minute."
            "##Your order contains chicken, beef, shrimp and seven recipe cards."}},

    {food::coffee, {"Your coffee wakes people up. Ours gives them a reason. Picked by hand on a steep hill, roasted by "
            "somebody with a mustache, and so smooth that even the night shift says good morning."
            "##Your order contains a premium coffee blend in place of your current one."}},

    {food::hash_browns, {"We took a hash brown and sent it to a very good school. It came back taller, crunchier and with a slight "
            "golden glow, and it still calls its mother every Sunday."
            "##Your order contains gourmet golden fried hash browns in place of your current ones."}},

    {food::breakfast_sandwich, {"What holds a breakfast together? Not the host, not the newspaper: a slice of cheese that melts over the "
            "edge and simply won't let go. Half of your guests will lick the paper."
            "##Your order contains cheese slices and four recipe cards.",
            "The bees did their part, the pig did its part, and the rest was done by a man named Horst with a very "
            "small brush. One fold of our honey ham, and it's Sunday."
            "##Your order contains honey ham slices and five recipe cards."}},

    {food::pancakes, {"Blue is a rare color on a plate and a common one on children after breakfast. Our syrup is boiled from "
            "whole berries, and no, it doesn't come out of white shirts. We have stopped asking why."
            "##Your order contains blueberry syrup and four recipe cards.",
            "Nuts, butter, brown sugar: whoever invented pecan syrup should have a street named after them. And "
            "because it deserves a softer bed, we have made the pancakes new as well."
            "##Your order contains pecan syrup, a new pancake batter and five recipe cards."}},

    {food::lobster, {"A lobster without a second sauce is like a captain without a second hat. Red, fresh and with a little "
            "kick at the end, this one has been to all the good parties."
            "##Your order contains a cocktail dipping sauce for your lobsters.",
            "It is creamy, it is bold, and whoever has had some should only kiss others who have had some. Around "
            "here that is how most couples find each other."
            "##Your order contains a garlic sauce for your lobsters.",
            "Our fishermen now go out so far that they send postcards. What they bring home barely fits on the tray "
            "and looks as if it paid rent. To go with it, a sauce with a warm and golden temper."
            "##Your order contains larger fresh lobsters and a ginger sauce.",
            "The lobster was red before. Now your guests will be, too! Our hottest dip is for those who have "
            "everything and would like to feel something again."
            "##Your order contains a spicy dipping sauce for your lobsters."}},

    {food::bananas_foster, {"A banana has one week in its life in which it is perfect. We know that week. We wait beside the tree "
            "with a basket and a watch, and then we run."
            "##Your order contains premium bananas in place of your current ones.",
            "Now the guest at table four may put down his phone. You pour, you tilt the pan, and whoosh! A flame up "
            "to the lamp, a round of applause, and a dessert that tastes of pirates."
            "##Your order contains rum and the flambe recipe.",
            "Butter from cows with a view, sugar from the good side of the island, bananas that had a happy youth. "
            "You can't see the difference. You can only hear it, when the whole table goes quiet."
            "##Your order contains better ingredients for the whole dish."}},

    {food::kabob, {"Between a piece of beef and a piece of chicken there is always a little tension. An onion knows how to "
            "handle that. It brings everyone to tears, and then they get along."
            "##Your order contains onions and four recipe cards.",
            "Put a slice of sunshine over the coals and watch it turn to caramel. Pineapple is the only thing on the "
            "skewer that brought its own crown, and it behaves accordingly."
            "##Your order contains pineapple and four recipe cards.",
            "Squash! It is a sport, a drink, a thing to do with small cars, and above all a wonderful vegetable that "
            "has waited its whole life to be stabbed by a professional."
            "##Your order contains squash and four recipe cards.",
            "The final piece of the puzzle is two pieces. With them your skewers have everything that walks, grows or "
            "stands around in a forest, and your guests will have to choose. Good luck to them."
            "##Your order contains mushrooms, zucchini and six recipe cards."}},

    {food::enchiladas, {"Every tall building needs something strong between its floors. Engineers use steel. We use onions: "
            "cheaper, tastier, and much easier to get past the inspector."
            "##Your order contains onions and three recipe cards.",
            "Same tower, finer bricks. The tortillas are pressed by hand, the sauce has simmered overnight, and the "
            "cheese was chosen by a committee that took its work very seriously and had seconds."
            "##Your order contains better ingredients and two recipe cards."}},
};
// clang-format on
}  // namespace

// Gives the offer that is open to a food at its present level, so the text is about the step that
// leads away from this level, not about the one that led to it. For fries, level 1 gives the
// thick-cut text and level 2 the sweet potato text; level 3 gives an empty string, because that
// row has only two texts. The result points to a string literal or to an empty one, both of which
// live as long as the program: the caller must not free it and may keep it. Only the number of the
// food is read.
const char* upgrade_offer(const Food& food, double level) {
  // Walks through the rows from the top and compares only their food member, which the projection
  // picks out, so no Offers has to be built to search for. A linear search is enough for a table
  // this short, and it spares the rows from having to be sorted or from standing at the index of
  // their food number. Without a match the result is the end of the table, which must not be
  // dereferenced; the next line has to rule that out before the texts are read.
  const auto found = std::ranges::find(offers, food.number, &Offers::food);
  // Both limits are tested on the level as it comes in, before it is cut to a whole number. Below
  // 1, the subtraction further down would start from zero and wrap round to a huge unsigned index;
  // at 0.5, for example, the answer is empty instead. Above 4 there is no slot left: 4.0 still
  // passes and reads the last one, 4.2 is already turned away. The 4 is the size of the steps
  // array, so the two have to change together: a higher limit alone would read past the array, and
  // a longer array alone would hold texts that are never shown.
  if (found == std::end(offers) || level < 1 || level > 4) return "";
  // The conversion drops any fraction, so a level between two whole numbers counts as the lower
  // one: 2.7 becomes 2 and then index 1, the second text. The conversion comes before the
  // subtraction, and with a level from 1 to 4 the index stays within 0 to 3. For soup at level 4
  // this reads steps[3], the offer with zucchini, onions and broccoli. The pointer can still be
  // null here, since the range test knows the size of the array but not how many texts this row
  // really has.
  const char* text = found->steps[std::size_t(level) - 1];
  // A null means that the row has run out of texts, so the food has no further upgrade to sell:
  // enchiladas have two texts, and level 3 ends here. It is turned into an empty string, the same
  // answer as for an unknown food or a level out of range, so that callers have a single case to
  // test and can build a std::string from the result, which a null pointer would not allow. They
  // can't tell from it which of the three reasons applied.
  return text ? text : "";
}
