/*
 * Lays out products for money as one long row and hands over what has been bought. Panels are
 * placed from left to right, with end_ holding the right edge reached so far, so the order in
 * which they are added is their order on the shelf. Each product is also noted in shown_ with the
 * pictures its goods fly from. A price button just asks for the purchase; a check every half
 * second delivers it and starts the flights.
 */
#include "shop/diamond_page.h"

#include "engine/system.h"
#include "foundation/app/host_bridge.h"
#include "foundation/effects/kitchen_nodes.h"
#include "foundation/globals.h"
#include "foundation/translation.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/outlined_amount.h"
#include "shop/looks.h"
#include "shop/offer.h"
#include "shop/shop_screen.h"
#include "shop/till.h"

namespace {

// Indexed by the bundle's number from 0. A missing name would still compile and leave a null
// pointer at the end.
constexpr const char* bundleNames[product::bundles] = {"Beginners bundle", "Crunchy bundle", "Scoopy bundle",
                                                       "Tasty Bundle",     "Jumbo offer",    "Mega Offer"};
// Indexed by the pack's number from 0; a missing entry would read as 0 percent.
constexpr int bonusPercent[product::packs] = {20, 30, 40, 60, 50, 60, 70};
// Numbers 0 to 3 are small and stand in the pairs 0 over 1 and 2 over 3; number 4 is the first
// large one.
constexpr int smallPacks = 4;  // two above each other
constexpr int mostPopular = 4;

constexpr float firstMiddle = 170;
constexpr float gap = 22;
constexpr float halfHeight = ShopScreen::pageSize.height / 2;

void addPlate(Node* panel, const char* picture, float y, const char* caption, float letters) {
    Node* const plate = createTPSprite(panel, picture, {panel->size().width / 2, y});
    writeText(plate, caption, middleOf(plate) + Vec2{0, 2},
              {.size = letters, .box = {plate->size().width - 50, 36}, .colour = {}, .bold = true});
}

// A small diamond with the amount beside it.
Node* addDiamonds(Node* panel, float y, int amount, Colour colour) {
    const float middle = panel->size().width / 2;
    writeText(panel, std::to_string(amount), {middle + 40, y},
              {.size = 38, .box = {130, 42}, .colour = colour, .bold = true, .across = Across::Left});
    return createTPSprite(panel, "PT2_ShopOfferDiamond.png", {middle - 55, y});
}

// Icons with their amounts, row by row.
struct Grid {
    int columns;
    float top;
    float icon;
    Colour colour;

    // Places count from 0 along the rows. With 3 columns and icons of 60, place 4 falls in column
    // 1 of row 1, so it stands 62 below `top`.
    Node* add(Node* panel, int place, int item, int amount) const {
        const float width = (panel->size().width - 30) / static_cast<float>(columns);
        const Vec2 at{15 + width * static_cast<float>(place % columns) + icon / 2,
                      top - (icon + 2) * static_cast<float>(place / columns)};
        const float room = width - icon - 2;
        // The offset is half the icon plus half the text's box plus a space of 2, so the text
        // starts just right of the icon.
        writeText(panel, std::to_string(amount), at + Vec2{(icon + room) / 2 + 2, 0},
                  {.size = 30, .box = {room, 32}, .colour = colour, .across = Across::Left});
        Node* const picture = createTPSprite(panel, getBoostIMG(item), at);
        AdjustScale1(picture, icon);
        return picture;
    }
};

}  // namespace

DiamondPage::DiamondPage(ShopScreen& store)
    : ScrollView({IPAD_WIDTH, ShopScreen::pageSize.height}, {}, Direction::Across), store_(store) {
    for (int number = 0; number < product::bundles; ++number) addBundle(number);
    for (int number = 0; number < product::packs; ++number) addPack(number);
    // Set after all panels are in, because only then is end_ the right edge of the whole shelf.
    setContentSize({end_ + gap, size().height});
    every(0.5f, [this] { deliverPurchases(); });
}

// The panel is created first and positioned afterwards, since its width comes from the picture. An
// end_ of 0 means an empty shelf, whose first panel is centred at 170. Were it 300 wide, it would
// end at 320, and a second of that width would start at 342 and be centred at 492.
Node* DiamondPage::addPanel(const std::string& picture, float y) {
    Node* const panel = createTPSprite(content(), picture, {});
    const float half = panel->size().width / 2;
    panel->setPosition(end_ == 0 ? firstMiddle : end_ + gap + half, y);
    end_ = panel->position().x + half;
    return panel;
}

void DiamondPage::addBundle(int number) {
    const Product& bundle = productOf(product::firstBundle + number);
    const bool jumbo = number == product::bundles - 1;
    Node* const panel = addPanel(jumbo ? "PT2_ShopOfferJumboPopup.png" : "PT2_ShopOfferSmallPopup.png", halfHeight);
    const Size size = panel->size();
    if (jumbo) {
        fillJumbo(panel, bundle);
    } else {
        // Anchored at its bottom edge, the icon stands up from 10 below the panel's top, whatever
        // its height.
        createTPSprite(panel, formatted("PT2_ShopOfferIcon%d.png", number + 1), {size.width / 2, size.height - 10})
            ->setAnchor({0.5f, 0});
        fillBundle(panel, bundle);
    }
    addPlate(panel, jumbo ? "PT2_ShopOfferJumoName.png" : "PT2_ShopOfferName.png", size.height - 28,
             bundleNames[number], 40);
    // This button hangs on the shelf itself, not on the panel, so it takes the panel's x; a pack's
    // button is a child of its panel.
    addPrice(content(), {panel->position().x, 53}, bundle);
}

// Coins, if there are any, take the first place of the grid and the boosters follow without a
// hole. Without coins the boosters start at place 0 and shown.coins stays null, which
// deliverPurchases() checks before letting coins fly.
void DiamondPage::fillBundle(Node* panel, const Product& bundle) {
    const float top = panel->size().height;
    const Grid grid{2, top - 140, 50, {174, 69, 13}};
    Shown shown{&bundle, addDiamonds(panel, top - 84, bundle.diamonds, {0, 144, 199})};
    int place = 0;
    if (bundle.coins > 0) shown.coins = grid.add(panel, place++, coinsItem, bundle.coins);
    for (const auto [id, count] : bundle.boosters) grid.add(panel, place++, id, count);
    shown_.push_back(shown);
}

// The diamonds and coins stand 90 to either side of the plus sign and serve as the starts of their
// flights; the boosters fill a grid of three columns below.
void DiamondPage::fillJumbo(Node* panel, const Product& bundle) {
    const Vec2 plus{panel->size().width / 2, panel->size().height - 102};
    const auto addHeap = [&](const char* picture, float beside, int amount) {
        Node* const heap = createTPSprite(panel, picture, plus + Vec2{beside, 0});
        writeOutlinedAmount(heap, std::to_string(amount), {heap->size().width / 2, 4},
                            {.whiteSize = 33, .box = {150, 42}, .outline = {195, 58, 5}});
        return heap;
    };
    shown_.push_back({&bundle, addHeap("PT2_ShopOfferIconJumbo2.png", -90, bundle.diamonds),
                      addHeap("PT2_ShopOfferIconJumbo1.png", 90, bundle.coins)});
    writeText(panel, "+", plus, {.size = 44, .colour = {77, 17, 37}, .bold = true});
    const Grid grid{3, plus.y - 96, 60, {11, 114, 172}};
    for (int place = 0; const auto [id, count] : bundle.boosters) grid.add(panel, place++, id, count);
}

void DiamondPage::addPack(int number) {
    const Product& pack = productOf(product::firstPack + number);
    const bool small = number < smallPacks;
    const bool below = small && number % 2 == 1;
    constexpr auto smallPanel = "PT2_Shop_Diamond_Panel1.png";
    // Takes back the width and gap that the upper pack of the pair has just added, so addPanel()
    // arrives at the same x again. It relies on an odd number directly following its even one and
    // on both using the same picture.
    if (below) end_ -= getSpriteFrame(smallPanel).size.width + gap;
    Node* const panel =
        small ? addPanel(smallPanel, below ? 135 : 405) : addPanel("PT2_ShopOfferMediumPopup.png", halfHeight);
    const auto [width, height] = panel->size();

    if (number == mostPopular) addPlate(panel, "PT2_ShopOfferName.png", height, "Most Popular", 28);
    addDiamonds(panel, height - (small ? 34 : 60), pack.diamonds, {174, 69, 13})->setScale(0.75f);
    Node* const heap =
        createTPSprite(panel, formatted("PT2_Shop_Diamond_Icon%d.png", number + 1), {width / 2, height / 2 + 22});
    if (small) heap->setScale(0.9f);
    // Pack 0 reads "20% extra" and pack 4 "50% more", before translation.
    const std::string bonus =
        formatted("%d%% %s", bonusPercent[number], MultiLanguage(small ? "extra" : "more").c_str());
    writeText(panel, bonus, {width / 2, small ? 84.0f : 104.0f},
              {.size = 28, .box = {width - 40, 30}, .colour = {255, 0, 0}});
    addPrice(panel, {width / 2, small ? 38.0f : 48.0f}, pack);
    shown_.push_back({&pack, heap});
}

// Bundle buttons share one parent, so the product's index serves as the tag that tells them apart.
// The handler keeps that index and the parent rather than the Product. Nothing is handed out on
// the press; that is left to deliverPurchases().
void DiamondPage::addPrice(Node* parent, Vec2 at, const Product& sold) {
    // The button is made before it can be named, so its answer finds it by its tag.
    const auto pressed = [this, parent, index = sold.index] {
        store_.answer(
            parent->child(index), [index] { demoClass::getInApp(index); }, ShopScreen::pace);
    };
    Node* const button =
        parent->add(std::make_unique<Button>(getSpriteFrame("PT2_ShopScreenPurchaseBTN.png"), pressed), 0, sold.index);
    button->setPosition(at);
    writeText(button, priceOf(sold), middleOf(button) + Vec2{0, 2}, buttonLetters(33, {button->size().width - 24, 38}));
}

void DiamondPage::deliverPurchases() {
    forgetEmptyPurchase();
    for (const Shown& one : shown_) {
        // For most checks there is nothing to deliver, and the product is passed over without
        // blocking taps.
        if (!deliver(*one.product)) continue;
        store_.ignoreTaps(2);
        store_.letFly(diamondsItem, one.diamonds);
        if (one.coins) store_.letFly(coinsItem, one.coins);
    }
    // Their own windows may not open again for days.
    const bool hearts = deliver(productOf(product::heartPack));
    // The heart pack was tried in a statement of its own, so both deliveries are attempted
    // whatever the other returns. These products have no panel here, so their diamonds fly from
    // the page itself, once even if both arrived.
    if (!deliverOffers() && !hearts) return;
    store_.ignoreTaps(2);
    store_.letFly(diamondsItem, this);
}
