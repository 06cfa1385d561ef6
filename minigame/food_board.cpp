/*
 * Draws sixteen different foods for sixteen plates at the start and keeps them hidden until they
 * are brought in, four at a time. The count of shown dishes limits what can be wished for, tapped
 * or swapped. Swaps move only the carriers, so the dishes keep their order of arrival wherever
 * their food stands.
 */
#include "minigame/food_board.h"

#include "engine/random.h"
#include "engine/system.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/taps.h"

#include <numeric>

namespace {

// The order is the order of appearance: the first four plates are the middle ones.
constexpr Vec2 plates[] = {{498, 217}, {637, 217},  {498, 67},  {637, 67},  {359, 217}, {776, 217},
                           {359, 67},  {776, 67},   {220, 217}, {916, 217}, {220, 67},  {916, 67},
                           {82, 217},  {1056, 217}, {82, 67},   {1056, 67}};
constexpr int landing = 123;  // the tag of a food's way onto its plate
constexpr int secondsOnTheClock = 7;

// 0 to count - 1.
std::vector<int> inAnyOrder(std::size_t count) {
    std::vector<int> numbers(count);
    std::iota(numbers.begin(), numbers.end(), 0);
    shuffle(numbers);
    return numbers;
}

}  // namespace

std::string foodPicture(int food) { return formatted("MGP_FoodIem_%d.png", food + 1); }

FoodBoard::FoodBoard() : untilSwap_(secondsOnTheClock) {
    createTPSprite(this, "MGP_Base.png", {568, 320});
    const std::vector<int> foods = inAnyOrder(carnivalFoods);
    for (const Vec2 at : plates) {
        // The foods are the first sixteen of all 69 in shuffled order, so none comes twice.
        const int food = foods[dishes_.size()];
        Node* const carrier = add(std::make_unique<Node>(), 1);
        carrier->setPosition(at);
        // The tag is the food's number, which foodPicture and the guests' wishes use as well.
        MSSprite* const picture = carrier->add(MSSprite::create(foodPicture(food)), 0, food);
        picture->setAnchor({0.5f, 0.2f});
        dishes_.push_back({createTPSprite(this, "MGP_Food_Plate.png", at), carrier, picture});
        dishes_.back().plate->setVisible(false);
        carrier->setVisible(false);
    }

    clock_ = createTPSprite(this, "MGP_Base_Clock.png", {80, 335});
    clock_->setAnchor({0.5f, 0});
    clock_->setVisible(false);
    createTPSprite(clock_, "MGP_Base_ClockIcon.png", {32, 32});
    clockLabel_ = writeText(clock_, "07", {89, 32}, {.font = "ASTRII.ttf", .size = 50, .colour = {255, 255, 255}});
}

void FoodBoard::IncreaseFoodInPanel() {
    constexpr std::size_t atOnce = 4;
    // The end is fixed before shown_ moves and capped at the last dish, so further calls bring
    // nothing once all are out.
    for (const std::size_t end = std::min(shown_ + atOnce, dishes_.size()); shown_ < end; ++shown_) {
        const auto& [plate, carrier, picture] = dishes_[shown_];
        plate->setVisible(true);
        carrier->setVisible(true);
        // Starts 25 above the carrier and settles onto it; the tag lets foodAt refuse the food
        // until then.
        picture->setPosition(0, 25);
        picture->setOpacity(0);
        picture->run(both(fadeIn(0.2f), moveTo({}, 0.2f)).tagged(landing));
    }
}

void FoodBoard::SwipeTimerStart() {
    // From 7 the first call gives 6 and the seventh gives 0, which swaps. The call after that
    // shows 07 again, so later swaps are eight calls apart.
    untilSwap_ = untilSwap_ < 1 ? secondsOnTheClock : untilSwap_ - 1;
    clock_->setVisible(true);
    clockLabel_->setText(formatted("%.2d", untilSwap_));
    if (untilSwap_ == 0) SuffleFoodItems();
}

void FoodBoard::SuffleFoodItems() {
    constexpr std::size_t moving = 4;
    if (shown_ < moving) return;
    const std::vector<int> drawn = inAnyOrder(shown_);
    // Picks the first four of the shuffled shown dishes, wrapping round, so they are always four
    // different ones.
    const auto carrier = [&](std::size_t i) { return dishes_[static_cast<std::size_t>(drawn[i % moving])].carrier; };
    for (std::size_t i = 0; i < moving; ++i) {
        // Partners are two apart: 0 with 2, and 1 with 3. Positions are read now, before any
        // carrier moves, so each gets its partner's old spot. The jump happens while the food is
        // squeezed to no width.
        carrier(i)->run(seq(scaleTo(0, 1, 0.2f), place(carrier(i + 2)->position()), scaleTo(1, 0.2f)));
    }
}

std::vector<int> FoodBoard::FoodTruck_CharThinking_Item() const {
    std::vector<int> foods;
    for (std::size_t i = 0; i < shown_; ++i) foods.push_back(dishes_[i].picture->tag());
    return foods;
}

MSSprite* FoodBoard::foodAt(Vec2 onStage) const {
    for (std::size_t i = 0; i < shown_; ++i) {
        MSSprite* const picture = dishes_[i].picture;
        // The picture is tested where it is drawn now, so a swapped food is found at its new
        // plate.
        if (!picture->moving(landing) && isTapped(this, picture, ownPoint(onStage))) return picture;
    }
    return nullptr;
}
