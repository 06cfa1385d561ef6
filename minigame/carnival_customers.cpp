/*
 * Builds all six guests at the start and reuses them, each on a hidden layer with a bubble and two
 * wish pictures. A guest is given a place and two foods, rises, and becomes ready; matching foods
 * are then served until both wishes are gone and the guest sinks again. The place marks who is
 * present, the ready flag who can be served, and a wish's tag which food is still wanted. The
 * counts of arrived and served guests decide when no more come and when the owner is told.
 */
#include "minigame/carnival_customers.h"

#include "engine/figures.h"
#include "engine/random.h"
#include "foundation/effects/kv_zorder_local.h"
#include "foundation/effects/skeleton_slots.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/taps.h"
#include "minigame/food_board.h"

#include <algorithm>
#include <string>

namespace {

constexpr const char* people[] = {"Grandmother", "Al Habibi(Lazzy)", "john", "Lilly", "shally", "Twisha"};
constexpr const char* partyWear[] = {"CHR_", "Holi_", "UO_", "GLX_", "HW_", "STP_"};
// Added to the figure's own x of 496, so place 1 stands at 1091 and place 4 at 341.
constexpr float shiftOfPlace[] = {595, 345, 95, -155};
constexpr float belowTheCounter = -300;
constexpr float PACharacterComeGoDelay = 0.5f;  // seconds to rise or to sink

constexpr Vec2 bubbleMiddle{75, 100};
constexpr float wishScale = 0.7f;

void createThinkingFood(MSSprite* wish, int food, float above) {
    // A picture is reused for the guest's next visit, so motions left from the last one must not
    // move or hide it.
    wish->stopMotions();
    wish->setTexture(foodPicture(food));
    wish->setTag(food);
    wish->setPosition(bubbleMiddle + Vec2{0, above});
    wish->setScale(wishScale);
    wish->setVisible(true);
}

}  // namespace

CarnivalCustomers::CarnivalCustomers(int count, std::function<void()> lastLeft)
    : count_(count), lastLeft_(std::move(lastLeft)) {
    for (const char* const name : people) CreateCharacter(name);
}

void CarnivalCustomers::CreateCharacter(const char* name) {
    Node* const layer = add(std::make_unique<Node>());
    layer->setVisible(false);
    const std::string file = std::string(name) + ".skel";
    Skeleton* const person = layer->add(std::make_unique<Skeleton>(file, std::string(name) + ".atlas"));
    // A drawn figure reaches below its origin, and would have its face behind the counter.
    const Figure* const figure = figureFor(file);
    person->setPosition(496, 301 + (figure ? figure->feet : 0));
    person->setAnimation("Idle", true);
    for (const char* const wear : partyWear) HideSlotSubStr(person, wear);

    MSSprite* const bubble = createTPSprite(layer, "MGP_Character_Popup.png", {317, 545}, 10);
    bubble->setAnchor({0, 0.8f});
    customers_.push_back({layer, bubble, {bubble->add(MSSprite::create()), bubble->add(MSSprite::create())}});
}

std::vector<int> CarnivalCustomers::freePlaces() const {
    std::vector<int> places{1, 2, 3, 4};
    // Guests who are away have place 0, which is not in the list, so erasing it changes nothing.
    for (const Customer& customer : customers_) std::erase(places, customer.place);
    return places;
}

void CarnivalCustomers::whichCharacterCome(const std::vector<int>& foods) {
    const std::vector<int> places = freePlaces();
    if (arrived_ == count_ || places.empty()) return;
    while (customers_[turn_ % customers_.size()].place != 0) ++turn_;
    // The loop above ends because a free place means at most three of the six guests are present.
    // Stepping past the chosen one lets the others have their turn first.
    Customer& customer = customers_[turn_++ % customers_.size()];
    ++arrived_;
    characterComeEffect(customer, places[random32() % places.size()]);
    generateCharacterThinkingItem(customer, foods);
}

void CarnivalCustomers::characterComeEffect(Customer& customer, int place) {
    const float x = shiftOfPlace[place - 1];
    // The reference stays good because customers_ grows only in the constructor. Adding guests
    // later could move them and break the motions that hold such references.
    const Motion think = call([&customer] {
        customer.bubble->run(scaleTo(1, 0.15f));
        customer.ready = true;
    });
    // Taken before the guest is seen, so that the next arrival cannot draw the same place.
    customer.place = place;
    customer.bubble->setScale(0);
    customer.bubble->setVisible(true);
    customer.layer->stopMotions();
    customer.layer->setPosition(x, belowTheCounter);
    customer.layer->setVisible(false);
    customer.layer->run(
        seq(wait(0.5f), show(), moveTo({x, 0}, PACharacterComeGoDelay), KvZorderLocal::create(place), think));
}

// One of the older half of the foods, and one of the newer.
void CarnivalCustomers::generateCharacterThinkingItem(Customer& customer, const std::vector<int>& foods) {
    // Needs at least two foods, or the remainder would divide by zero. With eight foods the first
    // wish comes from 0 to 3 and the second from 4 to 7, so different foods give different wishes.
    const std::size_t half = foods.size() / 2;
    createThinkingFood(customer.wishes[0], foods[random32() % half], 60);
    createThinkingFood(customer.wishes[1], foods[half + random32() % (foods.size() - half)], -60);
}

std::optional<Vec2> CarnivalCustomers::ItemAvailableInCharacterThinking(int food) {
    for (Customer& customer : customers_) {
        const auto wish = std::ranges::find(customer.wishes, food, &Node::tag);
        // A guest still rising is passed over, and the search goes on to the others.
        if (!customer.ready || wish == customer.wishes.end()) continue;
        serve(customer, *wish);
        return (*wish)->worldPosition();
    }
    return std::nullopt;
}

void CarnivalCustomers::serve(Customer& customer, MSSprite* wish) {
    Node* const bubble = customer.bubble;
    // Cleared before the motion starts, so a second tap on the same food goes to another guest who
    // wants it.
    wish->setTag(noTag);
    wish->run(seq(scaleTo(1.4f * wishScale, 0.15f), scaleTo(wishScale, 0.15f), call([bubble] { TapEffect(bubble); }),
                  scaleTo(0, 0.2f), hide()));
    MSSprite* const other = customer.wishes[wish == customer.wishes[0] ? 1 : 0];
    // The served picture is gone after 0.5 seconds; the remaining one then slides to the middle of
    // the bubble.
    if (other->tag() != noTag) return other->run(seq(wait(0.7f), moveTo(bubbleMiddle, 0.1f)));

    // Counted at the second wish, while the guest keeps the place for another 1.3 seconds.
    ++served_;
    const Motion closeBubble = call([bubble] { bubble->run(seq(scaleTo(0, 0.2f), hide())); });
    customer.layer->run(
        seq(wait(0.7f), closeBubble, wait(0.6f), call([this, &customer] { characterGoEffect(customer); })));
}

void CarnivalCustomers::characterGoEffect(Customer& customer) {
    // The place is free as soon as the guest starts to leave, though the figure sinks only after
    // 0.3 seconds.
    customer.place = 0;
    customer.ready = false;
    customer.layer->run(
        seq(wait(0.3f), KvZorderLocal::create(0), moveBy({0, belowTheCounter}, PACharacterComeGoDelay), hide()));
    if (served_ >= count_) lastLeft_();
}
