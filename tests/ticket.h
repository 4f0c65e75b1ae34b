// Reads the recipe ticket of the order at the counter as a player does, who looks for each of its words on the buttons.
//
//   read_ticket(order);     of "Meat (2x), Lettuce and Cheese": {meat, meat, lettuce, cheese}
#pragma once
#include <algorithm>
#include <regex>
#include <string>
#include <vector>

#include "foods/chicken_breast.h"
#include "foods/enchiladas.h"
#include "foods/soda.h"

namespace ticket_reader {
using Items = std::vector<int>;

// Ties one word of a ticket to the items it can mean. The same word serves many foods, and the
// order at hand decides which of the buttons counts.
struct Word {
  std::string word;
  std::vector<Sprite> buttons;  // that show it, at one food or another
  // Names the item directly, with the number of presses it takes: "large" at the soda is the cup
  // three times.
  struct {
    int food, item, times = 1;
  } by_hand{};  // what has no button

  // Gives the items that the word means at this order. An item counts only when the order offers
  // it and its button is listed, so "cheese" finds the pizza's cheese at a pizza and the burger's
  // at a burger. An empty result means that the word says nothing here.
  Items items(const Order& order) const {
    Items items;
    if (by_hand.food == order.dish.number) items.assign(std::size_t(by_hand.times), by_hand.item);
    for (int item : order.item_numbers()) {
      const Item& one = order.items[std::size_t(item)];
      if (order.offers(one) && std::ranges::count(buttons, one.button.face)) items.push_back(item);
    }
    return items;
  }
};

// A longer word stands before the shorter ones that it holds: cheese sauce is no cheese.
// clang-format off
inline const std::vector<Word> vocabulary = {
    {"thousand island", {IGPthousandislandS}}, {"vinaigrette", {IGPvinegaretteS}}, {"ranch", {IGPranchS}},
    {"cheese sauce", {IGPpastacheeseS}}, {"white sauce", {IGPpastawhiteS}}, {"red sauce", {IGPpastaredS}}, {"green sauce", {IGPpastagreenS}},
    {"tomato sauce", {IGPpizzaredS}}, {"pesto sauce", {IGPpizzagreenS}}, {"strawberry sauce", {IGPicstawsauceS}}, {"choc. sauce", {IGPicchocsauceS}},
    {"sauce", {IGPlasagnasauceS}}, {"ketchup", {IGPketchupS}}, {"mustard", {IGPmustardS}},
    {"cocktail", {IGPlobcocktailS}}, {"ginger", {IGPlobgingerS}}, {"garlic", {IGPlobgarlicS, IGPsoupgarlicS}},

    {"sour cream", {IGPsourcreamS}}, {"creamer", {IGPcofcreamerS}}, {"swiss cheese", {IGPburgerswissS}}, {"parmesan", {IGPlasagnaparmesanS}},
    {"cheese", {IGPshredcheeseS, IGPpizzacheeseS, IGPburgercheeseS, IGPlasagnacheeseS, IGPbsndcheeseS}}, {"queso", {IGPquesoS}},
    {"butter pecan", {IGPicpecanS}}, {"butter", {IGPbutterS, IGPlobbutterS}}, {"egg", {IGPeggsS, IGPbsndeggS}},

    {"ground meat", {IGPnachobeefS}}, {"meatball", {IGPpastameatballS}}, {"meat", {IGPburgermeatS, IGPhambitsS, IGPlasagnameatS, IGPsoupfmeatsS}},
    {"bacon", {IGPbaconstripsS, IGPsaladbaconcruS, IGPsteakbaconS}}, {"ham", {IGPpizzahamS, IGPbsndhamS}}, {"pepperoni", {IGPpizzapepperoniS}},
    {"sausage", {IGPpizzasausageS, IGPbsndsausageS}}, {"beef", {IGPnachosteakS, IGPfricebeefS, IGPkbobbeefS}},
    {"chicken", {IGPnachochickenS, IGPburgerchickenS, IGPfricechickenS, IGPkbobchickenS}}, {"mallet", {}, {food::chicken_breast, chicken_breast::blow}},
    {"shrimp", {IGPnachoshrimpS, IGPfriceshrimpS}}, {"anchovies", {IGPpizzaanchoviesS}}, {"lobster", {IGPlobrawS}},
    {"ebi", {IGPsushiebiS}}, {"roe", {IGPsushiroeS}}, {"toro", {IGPsushitoroS}}, {"tuna", {IGPsushitunaS}}, {"salmon", {IGPsushisalmonS}},
    {"mackerel", {IGPsushimackerelS}}, {"yellowtail", {IGPsushiyellowtailS}}, {"unagi", {IGPsushiunagiS}},

    {"green pepper", {IGPkbobgreenpepS}}, {"red pepper", {IGPredpepperS, IGPsoupredpepperS, IGPkbobredpepS}}, {"jalapeno", {IGPnachojalapenoS}},
    {"tomato", {IGPburgertomatoesS, IGPpizzatomatoesS, IGPsouptomatoS, IGPkbobtomatoS}}, {"carrot", {IGPsaladgrpcarcubrS, IGPsoupcarrotsS, IGPfricecarrotsS}},
    {"onion", {IGPwhiteonionsS, IGPpurpleonionsS, IGPsaladgrppeponionS, IGPburgeronionsS, IGPpizzaonionsS, IGPfriceonionsS, IGPkbobonionS}},
    {"mushroom", {IGPmushroomsS, IGPsaladgrpmushtomS, IGPkbobmushroomS}}, {"lettuce", {IGPburgerlettuceS, IGPsouplettuceS}}, {"spinach", {IGPpastaspinachS}},
    {"olive", {IGPolivesS}}, {"chive", {IGPchivesS}}, {"pickle", {IGPburgerpicklesS}}, {"broccoli", {IGPbroccoliS}}, {"celery", {IGPsoupceleryS}},
    {"zuccinni", {IGPzucchinisliceS}}, {"zucchini", {IGPkbobzucchiniS}}, {"squash", {IGPkbobsquashS}}, {"veggies", {IGPlasagnaveggiesS}},
    {"baby corn", {IGPfricebabycornS}}, {"peas", {IGPfricepeasS}}, {"beans", {IGPbeansS}}, {"guacamole", {IGPnachoguacS}}, {"potato", {IGPsouppotatoS}},

    {"fried rice", {IGPfricefriedrS}}, {"white rice", {IGPfricewhiterS}}, {"brown rice", {IGPfricebrownrS}}, {"rice", {IGPriceS}},
    {"pasta", {IGPpastarawS, IGPlasagnapastaS}}, {"bowtie", {IGPsoupbowtieS}}, {"bouillon", {IGPsoupboulcubeS}},
    {"pancake", {IGPpancakeS}}, {"stack", {IGPenchiladatopS}, {food::enchiladas, enchiladas::tortilla}},

    {"sea salt", {IGPseasaltS}}, {"salt", {IGPsaltS}}, {"sugar", {IGPsugarS, IGPcofsugarsS, IGPbananassugarS}}, {"cinnamon", {IGPcinnamonS}},
    {"season", {IGPseasoningsS, IGPsteakseasoningS}}, {"spic", {IGPspicecloudS, IGPsteakspicyS, IGPlobspicyS}}, {"juic", {IGPsteakjuiceS}},
    {"smok", {IGPsteaksmokeyS}}, {"hickory", {IGPsteakhickoryS}}, {"citrus", {IGPsteakcitrusS}}, {"lemon", {IGPlemonS}},

    {"mint choc", {IGPicmintS}}, {"vanilla", {IGPicvanillaS}}, {"chocolate", {IGPicchocS}}, {"sprinkles", {IGPicsprinklesS}}, {"nuts", {IGPicnutsS}},
    {"cherry", {IGPiccherryS}}, {"whip", {IGPicwhipS}}, {"maple", {IGPpanmapleS}}, {"strawberry", {IGPpanstrawS}}, {"blueberry", {IGPpanblueS}},
    {"pecan", {IGPpanpecanS}}, {"pineapple", {IGPpizzapineappleS, IGPkbobpineappleS}}, {"bananas", {IGPbananasS}}, {"flambe", {IGPbananasrumS, IGPbananaflambeS}},

    {"coffee", {IGPcoffeepourS}}, {"ice", {IGPsodaiceS}}, {"flavor blast", {IGPsodaflavorblastS}}, {"please", {IGPpourdrinkS}},  // the drink comes last
    {"small", {}, {food::soda, soda::cup, 1}}, {"medium", {}, {food::soda, soda::cup, 2}}, {"large", {}, {food::soda, soda::cup, 3}}, {"jumbo", {}, {food::soda, soda::cup, 4}},
    {"cola", {}, {food::soda, soda::cola}}, {"tea", {}, {food::soda, soda::tea}}, {"grape", {}, {food::soda, soda::grape}},
    {"water", {}, {food::soda, soda::water}}, {"diet", {}, {food::soda, soda::diet}},
};
// clang-format on

inline const std::pair<std::regex, const char*> put_plainly[] = {
    {std::regex("#"), " "},
    {std::regex(", doubled"), " doubled"},
    {std::regex("layer 1: (.*)repeat that layer two more times"), "$1, $1, $1"},
    {std::regex("layer 1: (.*)repeat that sequence one more time for layer 2"), "$1, $1"},
    {std::regex("layer .:"), ","},
};
// The first pattern that fits decides. "No" counts only at the start of a phrase, and its 0 makes
// the whole phrase add nothing.
inline const std::pair<std::regex, int> numbers[] = {
    {std::regex("^ *no "), 0},
    {std::regex("2|two|twice|double"), 2},
    {std::regex("3|three|triple"), 3},
    {std::regex("4|four"), 4},
    {std::regex("5"), 5},
    {std::regex("six"), 6},
};

// Searches the phrase for a number word or digit: "meat (2x)" gives 2, " no onions" gives 0, and
// "lettuce" falls through to 1.
inline int number_in(const std::string& phrase) {
  for (const auto& [word, number] : numbers)
    if (std::regex_search(phrase, word)) return number;
  return 1;
}

// Takes out every copy of an item that occurs in the first list, however often it stands there:
// without {1} the list {1, 1, 2} becomes {2}. The rest keeps its order.
inline Items without(const Items& some, Items items) {
  std::erase_if(items, [&](int item) { return std::ranges::count(some, item) > 0; });
  return items;
}

// "Everything" leaves out what there is only a choice of, like sauces.
inline Items everything_for(const Order& order) {
  Items all;
  for (int item : order.item_numbers())
    if (const Item& one = order.items[std::size_t(item)]; order.offers(one) && one.below.count == 0)
      all.push_back(item);
  return all;
}

// Cuts the text into phrases, so that a number applies only to its own phrase: "meat (2x), lettuce
// and cheese" doubles the meat alone. What is named and what "everything" brings are gathered
// apart and joined at the end. The text must be in lower case already, like the vocabulary.
inline Items items_in(const std::string& text, const Order& order) {
  // The word boundaries keep "thousand island" in one piece, although "and" stands in both of its
  // words.
  static const std::regex between(",|\\band\\b|\\bwith\\b|w/"), everything("everything|all toppings");
  Items named, all;
  // The -1 asks for the pieces between the matches instead of the matches.
  for (std::sregex_token_iterator part(text.begin(), text.end(), between, -1), end; part != end; ++part) {
    std::string phrase = *part;
    // The number is read here, before words are cut from the phrase, and holds for all its words.
    // With 0 the loop adds nothing.
    const auto add = [times = number_in(phrase)](const Items& some, Items& to) {
      for (int i = 0; i < times; ++i) to.insert(to.end(), some.begin(), some.end());
    };
    if (std::regex_search(phrase, everything)) add(everything_for(order), all);
    // Within one phrase the items come in the order of the vocabulary, not in that of the ticket.
    for (const Word& one : vocabulary) {
      const auto at = phrase.find(one.word);
      // A word that means nothing at this food stays in the phrase. Where no item has the button
      // for "tomato sauce", the shorter "sauce" can still match.
      const Items meant = at == phrase.npos ? Items() : one.items(order);
      if (meant.empty()) continue;
      add(meant, named);
      // Cuts out the word that was understood, or "cheese sauce" would be found again as "cheese"
      // and as "sauce".
      phrase.erase(at, one.word.size());
    }
  }
  // An item that "everything" already covers is dropped from the named ones, so it is not added on
  // top. Named extras, like a chosen sauce, come first.
  named = without(all, named);
  named.insert(named.end(), all.begin(), all.end());
  return named;
}
}  // namespace ticket_reader

// Lowers and simplifies the ticket, splits it at the first exception, and takes the items after
// that from those before it. "Everything but onions" thus becomes all the toppings without the
// onions.
inline std::vector<int> read_ticket(const Order& order) {
  using namespace ticket_reader;
  // Swallows the "no" after "but" as well. Left in the second part, it would make the number 0,
  // and nothing would be taken out.
  static const std::regex exception("\\b(but|except)\\b( no\\b)?");
  std::string ticket = order.texts().line;
  // The letters go through unsigned char because tolower is undefined for negative values other
  // than EOF.
  std::ranges::transform(ticket, ticket.begin(), [](unsigned char letter) { return char(std::tolower(letter)); });
  // The order of the replacements matters. The two for repeated layers need the "layer 1:" that
  // the last one turns into a comma. Joining ", doubled" to the words before it keeps the number
  // in their phrase when the commas split the text.
  for (const auto& [phrase, plain] : put_plainly) ticket = std::regex_replace(ticket, phrase, plain);
  std::sregex_token_iterator part(ticket.begin(), ticket.end(), exception, -1), end;
  const Items named = items_in(*part, order);
  // Numbers after the exception hardly matter, since one mention removes every copy. Without an
  // exception there is no second part to read.
  return ++part == end ? named : without(items_in(*part, order), named);
}
