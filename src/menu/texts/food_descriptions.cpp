/*
 * Finds the shop's description of a food by the food's number. There are two tables: the ordinary
 * sales texts, and a short one with farewells for foods that the restaurant has become too fine
 * for. The lookup first asks the food whether it is refused, which settles the table, and then
 * searches that table alone. The result is a pointer to a built-in string, empty when the table
 * has no row for the food. Nothing is stored between calls, so the text changes as soon as the
 * food's answer does.
 */
#include "menu/texts/food_texts.h"

namespace {
// One row of either table. Since a row carries its own key, the order of the rows has no meaning
// for the lookup, and a food can be added anywhere. A number should appear only once per table:
// the search stops at the first match, so a second row for the same food would never be shown. The
// same number may stand in both tables, as the corn dog and the pretzel do, because one lookup
// searches just one of them.
struct Description {
  // The key, matched against the number of the Food. The rows use the named constants from food
  // instead of bare numbers, so renumbering the foods there keeps the texts with their foods once
  // this is compiled again.
  int food;
  // Points to a string literal, so it is valid for the whole run and must be neither freed nor
  // written to. A # breaks a line, and the ## between the two parts of a sales text therefore
  // leaves an empty line between the praise and the list of what the order brings. Recipe counts,
  // stations and the $8 for the house wine are plain words here: nothing ties them to the values
  // the game uses, so a change to a food's recipes or price must be repeated in its text by hand.
  const char* text;
};

// clang-format off
constexpr Description descriptions[] = {
    {food::sopapillas, "A little pillow of dough slips into the hot oil, takes one deep breath and comes up golden and proud. Nobody "
        "has ever eaten just one, and those who say they have are wearing the sugar of the second on their tie."
        "##Your order brings ready-to-fry dough, a generous shaker of sugar, a stack of serving bowls and three "
        "recipe cards. It is fried at the Deep Fryer Station, which is sold separately. Napkins are a matter of honor."},

    {food::corn_dog, "A sausage in a coat of sweet corn batter, with a handle, so that busy people can eat with one hand and point "
        "at charts with the other. It asks for no plate, no fork and no patience, and it has saved many a meeting."
        "##Your order brings a crate of crisp corn dogs, one bottle of ketchup, one bottle of mustard and three "
        "recipe cards. That is the whole art: read the ticket, squeeze, serve, and smile at the next in line."},

    {food::pretzel, "Somebody once tied a knot into a bread and forgot why. We are grateful every day. Dark and shiny outside, "
        "soft inside, and big enough to look at the boss through while he explains the new parking rules."
        "##Your order brings a basket of warm pretzels, salt, melted butter, cinnamon and six recipe cards. Some "
        "guests like one topping, some like two, and a few want it plain and will tell you so."},

    {food::beer, "Five o'clock has a sound, and it is this one: a tap, a hiss, and a glass filling up with gold. Pour with a "
        "calm hand. Too little and they feel cheated, too much and they wear it home on the train."
        "##Your order brings a full keg, a polished tap, a shelf of heavy glass mugs and the one recipe card you will "
        "ever need: hold the tap, watch the foam, and let go at the right moment. It never goes stale on your menu."},

    {food::fried_chicken, "You will hear it before you smell it and smell it before you see it. Then the elevator doors open and the "
        "whole ninth floor is standing there with plates in their hands, pretending to have come about the printer."
        "##Your order brings seasoned chicken pieces, ready to fry, a pile of serving bowls and one recipe card. It "
        "needs the Deep Fryer Station and a cook who can tell golden from brown and brown from sorry."},

    {food::soda, "Cola, grape, diet, tea, or simply water for the lady from accounting who has a marathon on Sunday. One shiny "
        "machine, five happy taps, and a little cloud of bubbles that tickles everyone in the nose."
        "##Your order brings the fountain itself, small, medium and large cups, an ice maker that never sulks and "
        "eighteen recipe cards. Pick the cup, pick the drink, mind the ice, and pour."},

    {food::fries, "Nobody orders fries. They order something sensible, and then they say: and fries. By the time the sensible "
        "thing arrives the fries are gone, and everybody at the table looks at somebody else."
        "##Your order brings sacks of cut potatoes, a salt shaker, paper-lined serving bowls and three recipe cards. "
        "They are made at the Deep Fryer Station, and they forgive neither a nap nor a phone call."},

    {food::salad, "The crunch of a clear conscience! Crisp greens for all who promised themselves something on the first of "
        "January, with just enough bacon in it to make the promise bearable until the first of February."
        "##Your order brings fresh greens and carrots, mushrooms and tomatoes, onions and peppers, bacon and "
        "croutons, cheese, ranch dressing, deep glass bowls and twelve recipe cards. It stays fresh on your menu, day "
        "after day."},

    {food::ice_cream, "There is no problem in this tower that two scoops can't make smaller. Grown men in gray suits have been seen "
        "asking for extra sprinkles, quietly, with a look over the shoulder."
        "##Your order brings vanilla and chocolate ice cream, a jar of cherries, a bucket of sprinkles, tall glass "
        "dishes and six recipe cards. Up to three scoops go into a glass, and the toppings come last. They always do."},

    {food::baked_potato, "An honest potato: an hour in the oven, a cut along the top, and steam that smells of Sunday. It is the only "
         "thing in the building that gets better when you leave it alone in the heat for a while."
         "##Your order brings big baking potatoes, cheese, sour cream, butter, chives, bacon, onions, an oven tray "
         "and ten recipe cards. First it bakes, then you dress it. Never the other way round, please. We have tried."},

    {food::nachos, "A mountain of corn chips under a slow river of queso. People who have not spoken since the last budget "
         "meeting dig into it from both sides and meet in the middle, like tunnel builders."
         "##Your order brings crisp chips, ground meat for the pan, queso, sour cream, guacamole, olives, jalapenos, "
         "tomatoes, onions, big bowls and twelve recipe cards. The meat is cooked first, and for that you need the "
         "Grill Station."},

    {food::lasagna, "Architecture you can eat! Pasta, sauce, cheese, parmesan, and then all of it again, because Grandma said so "
         "and nobody argues with Grandma. It takes its time in the oven, and it is worth every minute."
         "##Your order brings pasta sheets, tomato sauce, soft cheese, grated parmesan, a deep baking dish and one "
         "recipe card. Build it layer by layer in the order of the card. It knows, and so do the guests."},

    {food::fish, "This morning it still had plans. Now it lies on your board, silver and a little surprised, and wants "
         "nothing more than a hot grill and a pinch of the good seasoning. The cats of the neighborhood send their "
         "regards."
         "##Your order brings whole fresh fish on ice, a sharp knife, a jar of seasoning and one recipe card. Off "
         "with the head, off with the scales, off with the tail, season it, and let the grill do the talking."},

    {food::chicken_breast, "Lean, tender and completely without scandal: the favorite of everyone who owns running shoes. And if the "
         "day was hard, you may hit it with a hammer. It is not only allowed, it is in the recipe."
         "##Your order brings plump chicken breasts, a wooden mallet, a jar of seasoning and one recipe card. Six "
         "good whacks make it tender, a little seasoning makes it friendly, and the grill makes it lunch."},

    {food::pasta, "Twirl, slurp, apologize to your shirt. Pasta makes every Tuesday feel like a holiday by the sea, and nobody "
         "has ever left a plate of it with a sad face. With a red one, yes."
         "##Your order brings raw spaghetti, red sauce and cheese sauce, meatballs, chicken, bacon, red peppers, "
         "mushrooms, spinach, onions, deep plates and twelve recipe cards. You boil it at the Stove Station, then you "
         "dress it up."},

    {food::wine, "The label says it tastes of cherries, old leather and a long summer. Mostly it tastes of going home soon. "
         "Hold it to the light, nod slowly, and nobody will ever ask whether you know anything about it."
         "##Your order brings a rack of house wine at $8 a bottle, a set of thin glasses, one corkscrew and one "
         "recipe card. Pull until the cork gives in. Finer bottles can join the rack later, and none of them ever "
         "goes bad."},

    {food::pizza, "Round, arriving in a square box, eaten in triangles. Nobody understands pizza, everybody loves it, and it "
         "has ended more long evenings at the office well than any speech by the management."
         "##Your order brings dough, tomato sauce, cheese, pepperoni, sausage, bacon, mushrooms, olives, onions, a "
         "hot oven and twelve recipe cards. Sauce, toppings, oven: and please take it out before the smoke alarm does."},

    {food::burger, "Two halves of a toasted bun with the whole town in between. Nobody orders it the same way twice, everybody "
         "wants it right now, and a good one is talked about until Friday."
         "##Your order brings fresh meat patties, lettuce, bacon, yellow cheese, ripe tomatoes, soft sesame buns and "
         "twelve recipe cards. Patties sizzle at the Grill Station, then you stack. Stack it tall, stack it neat, and "
         "keep one eye on the pan."},

    {food::steak, "Some guests read the menu. Others put it down, look you in the eye and say one word. It comes with crossed "
         "lines from the grill, a quiet sizzle, and a silence at the table that lasts until the last bite."
         "##Your order brings thick cuts of beef, peppercorn seasoning, steak juice, citrus, heavy wooden boards and "
         "two recipe cards. Count your shakes: the card says how many of each, and steak people can count."},

    {food::soup, "It rains, the heating is broken, and somebody on the fourth floor has a cold. Congratulations, you are "
         "about to sell soup. A big pot makes the whole restaurant smell like someone cares."
         "##Your order brings chicken, bowtie noodles, bouillon cubes, seasoning, tomatoes, carrots, celery, a "
         "chopping board and two recipe cards. You cook it at the Stove Station, and every vegetable gets three good "
         "chops."},

    {food::sushi, "Small, neat and gone before you can explain it. A platter of sushi is the only lunch in the tower that "
           "people photograph first and chew later, and they notice every grain that lies the wrong way."
           "##Your order brings rice, ebi, roe, toro, tuna, black lacquer platters and eight recipe cards. Eight "
           "pieces make a platter, and there is no room for a single mistake. Breathe in, breathe out, place."},

    {food::fried_rice, "Yesterday's rice is today's triumph! A hot wok, a brave flick of the wrist, and for a moment everything "
           "is in the air: peas, carrots and your good reputation. Catch at least two of them."
           "##Your order brings golden fried rice, peas, carrots, eggs, onions, a well-worn wok and four recipe "
           "cards. It is done in no time and burnt in hardly more, so please don't go and look at the weather."},

    {food::coffee, "Before nine nobody in this building is a person. Then they hold a warm cup, close their eyes, and slowly "
           "a lawyer or a dentist comes back. You will be the most important human being they meet all morning."
           "##Your order brings roasted beans, a pot that is never empty, creamer, sugar cubes, paper cups and four "
           "recipe cards. Count the cubes: they can tell, even with their eyes closed. Coffee never rots on your menu."},

    {food::hash_browns, "The crunch that wakes the neighbors. Golden outside, soft inside, and so good in the morning that people "
           "set their alarms ten minutes earlier, which they do for nobody else."
           "##Your order brings grated, pressed and ready-to-fry potatoes, a salt shaker, serving bowls and two "
           "recipe cards: one with salt and one without. They fry at the Deep Fryer Station, and they fry fast. You "
           "have been warned, and so has the fire department."},

    {food::breakfast_sandwich, "Breakfast for people who have no time for breakfast. It fits into one hand, it keeps warm for exactly one "
           "elevator ride, and it has never once asked anyone how they slept."
           "##Your order brings soft biscuit buns, fried eggs, sausage patties, bacon strips and six recipe cards. "
           "Lay on what the card says, put on the top, give it a moment on the grill, and hand it over before the "
           "doors close."},

    {food::pancakes, "A stack of them stands on the plate like a small, soft tower with butter on the roof. Nobody has ever "
           "been angry while cutting a pancake, and we have watched a great many people."
           "##Your order brings a bowl of batter, butter, maple syrup, strawberry syrup, warm plates and nine recipe "
           "cards. Pour one, two or three, turn them in time, stack them, and crown them with what the card asks for."},

    {food::lobster, "It arrives in a red coat, with raised claws, and the room goes quiet. Guests who order lobster sit up "
           "straighter and use words like exquisite. Be kind and hand them a bib."
           "##Your order brings fresh lobsters, a tall steel pot, little cups of butter sauce, silver trays and three "
           "recipe cards. Into the pot with it, wait for the bell, then add the cups that the card names. Every cup "
           "counts."},

    {food::bananas_foster, "A banana goes on holiday, lies down in butter and brown sugar, and comes back with a tan. Served warm, "
           "eaten slowly, and paid for without a look at the bill."
           "##Your order brings ripe bananas, butter, a sack of brown sugar, a heavy copper pan, dessert bowls and "
           "one recipe card. Butter and sugar go first and the pan must be hot, because a banana in a cold pan is "
           "just a banana in a pan."},

    {food::kabob, "Lunch on a sword! Everybody becomes a little bit of a hero with a kabob in the hand, even the gentleman "
           "from the tax office, who has already challenged the plant in the corner."
           "##Your order brings beef, chicken, tomatoes, green and red peppers, a bundle of long steel skewers and "
           "six recipe cards. Eight pieces go on each skewer, and two of a kind must never sit next to each other. "
           "They talk."},

    {food::enchiladas, "Why roll them when you can pile them up? Tortilla, red sauce, cheese, and again, until the plate begins "
           "to lean. Under it all there is a happy person with a fork, working towards the daylight."
           "##Your order brings corn tortillas, red sauce with cheese, fresh chives, eggs, an iron skillet and four "
           "recipe cards. Warm each tortilla in the skillet before you stack it. A cold one is noticed, and "
           "remembered."},
};

// Replaces the sales text once a food is refused, so that the card says why it can no longer be
// bought. It needs a row for each food that can be refused, because the lookup does not go back to
// the ordinary table: a refused food without a row here gets an empty description, not its old
// one. Both texts call the corn dog and the pretzel the only two such foods, so a third one would
// mean rewriting these sentences as well as adding a row. They are single paragraphs without the
// ## of the sales texts.
constexpr Description refused[] = {
    {food::corn_dog, "The corn dog has gone as high as it could. At your star rating it can no longer be bought or served: this "
        "and the pretzel are the only two foods that guests refuse in so fine a place. It takes it like a sausage, "
        "and it still goes to parties."},
    {food::pretzel, "The pretzel has gone as high as it could. At your star rating it can no longer be bought or served: this and "
        "the corn dog are the only two foods that guests refuse in so fine a place. It is a bit twisted about it, but "
        "parties still ask for it."},
};
// clang-format on
}  // namespace

// Depends on the state of the food as well as on its number: the pretzel gives its sales text
// while guests still accept it and the farewell afterwards. The caller should therefore ask again
// when the star rating may have changed, and not keep an old pointer, which would stay readable
// but show the former text. The result is never null, as long as the rows have a text, so it can
// be drawn without a check.
const char* description_of(const Food& food) {
  // The two arrays differ in length and so in type, and the conditional operator needs one common
  // type. Naming the span on one side is enough, since the other array then converts to it;
  // without it the line would not compile. A span only views an array, so no row is copied, and it
  // carries the length, which lets the search below serve both tables.
  const std::span<const Description> texts = food.is_refused() ? std::span<const Description>(refused) : descriptions;
  // Compares only the food member of each row, going through them from the start. With a few dozen
  // short rows this costs next to nothing, and it spares the tables from having to be sorted or to
  // be complete.
  const auto found = std::ranges::find(texts, food.number, &Description::food);
  // The end of the span is not a row and must not be read, hence the test before found->text. A
  // food without a description yields an empty string, which shows as a blank card instead of
  // stopping the game; a food added without a text will therefore go unnoticed unless somebody
  // looks at its card.
  return found == texts.end() ? "" : found->text;
}
