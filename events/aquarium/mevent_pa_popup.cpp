/*
 * Shows the aquarium board and turns a tap on an order into a served one. The constructor builds
 * the scene from the back to the front, and each part reads its numbers from the saved stock and
 * counts of orders.h. A tap goes to OrderItemCollectEffect, which books the whole order at once
 * and then lets plates, trolley and count bar catch up by animation. The buttons are hidden until
 * the trolley arrives, so one order is served at a time.
 */
#include "events/aquarium/mevent_pa_popup.h"

#include "engine/system.h"
#include "events/aquarium/tanks.h"
#include "events/aquarium/trolley.h"
#include "events/widgets/count_bar.h"
#include "events/widgets/gift_popup.h"
#include "events/widgets/how_to.h"
#include "foundation/windows/hint_targets.h"
#include "foundation/windows/places.h"
#include "foundation/windows/taps.h"

namespace {

// Indexed by kind minus 1: where an item leaves its tank for the trolley, and where the plate with
// its number hangs.
struct Stock {
    Vec2 items;
    Vec2 plate;
};
constexpr Stock stocks[aquariumKinds] = {{{755, 220}, {752, 335}},
                                         {{935, 220}, {935, 335}},
                                         {{563, 220}, {566, 335}},
                                         {{380, 220}, {383, 335}},
                                         {{200, 220}, {203, 335}}};
// Three places are enough because no combination in orders.cpp has more than three kinds. A longer
// one would read past the end.
constexpr Vec2 itemsOfOrder[] = {{130, 53}, {130, 0}, {130, -52}};  // from its middle

const HowToPage howTo{
    .steps = {{"MEvent_HintPic0.png", {200, 210}, "Serve Customers"},
              {"MEvent_HintPic1.png", {589, 480}, "Make Aquarium"},
              {"MEvent_HintPic2.png", {950, 219}, "Win Amazing Rewards"}},
    .arrows = {{"MEvent_HintArraw0.png", {280, 430}}, {"MEvent_HintArraw0.png", {900, 390}, 110}},
};

}  // namespace

MEvent_PAPopup::MEvent_PAPopup() {
    createBackdrop(root(), "MEventBG.png");
    closeButton({1100, 605})->setZ(10);
    MSSprite* const info = picture("RDE_InfoBTN.png", {39, 605}, 5);
    info->setIdentity(hint::aquariumInfo);
    onTap(
        info, [this] { HowTo::showHint(*this, howTo); }, atOnce);
    addProgress();
    // The tanks come before the stocks: their front and the number plates share depth 14, so the
    // plates must be added later to lie on top.
    addBoardTanks(root());
    addStocks();
    addOrders();
    picture("MEventBoxTable.png", {566, -24});
    trolley_ = root()->add(std::make_unique<Trolley>(), 20);
}

void MEvent_PAPopup::enter() { enterAtOnce(); }

void MEvent_PAPopup::addProgress() {
    Node* const score = picture("MEventScoreBack.png", {105, 47});
    Node* const back = picture("MEventScoreProgressBack.png", {311, 47});
    served_ = createCountBar(back, "MEventScoreProgress.png", middleOf(back), CountBar::Fills::upwards);
    served_->writeCount(score, middleOf(score), {.size = 30, .box = {90, 30}, .colour = {45, 108, 17}});
    served_->showCount(MEventGetOrdersServed(), MEventGetTotalOrder());
    Node* const present = picture("MEventGiftBox.png", {}, 2);
    present->setScale(0.8f);
    present->setPosition(back->position() + Vec2{0, 0.45f * served_->size().height + present->size().height / 2});
}

void MEvent_PAPopup::addStocks() {
    for (std::size_t i = 0; i < plates_.size(); ++i) {
        Node* const plate = picture("MEventTableNumberPlate0.png", stocks[i].plate, 14);
        writeText(plate, "", middleOf(plate), {.size = 37, .box = {70, 35}, .colour = {86, 159, 203}, .bold = true});
        // Stored before showStock, which finds the caption through plateOf.
        plates_[i] = plate;
        showStock(static_cast<int>(i) + 1);
    }
}

// Reads the saved stock, so after an order is booked it shows the reduced number whenever it is
// called.
void MEvent_PAPopup::showStock(int kind) {
    captionOf(plateOf(kind))->setText(std::to_string(MEventGetItemValue(kind)));
}

void MEvent_PAPopup::addOrders() {
    Node* const back = picture("MEventOrderBack.png", {577, 568});
    writeText(back, "Orders", {back->size().width / 2, 215}, {fonts::button, 45, {220, 40}, {72, 28, 17}});
    // One parent for all three buttons, so that a single setVisible takes them away and brings
    // them back.
    orderButtons_ = root()->add(std::make_unique<Node>());
    for (Order& order : orders_) {
        const Node* const box = picture("MEventOrderBox.png", order.at);
        order.shown = root()->add(std::make_unique<Node>());
        order.shown->setPosition(order.at);
        generateOrders(order);

        // The button has no picture of its own. It takes the size of the box and lies over
        // whatever order is shown there, so it outlives each change of order.
        MSSprite* const button = orderButtons_->add(MSSprite::create());
        button->setSize(box->size());
        button->setPosition(order.at);
        if (&order == &orders_.front()) button->setIdentity(hint::aquariumServe);
        // The reference stays good because orders_ is a member array that never moves its
        // elements.
        onTap(
            button, [this, &order] { OrderItemCollectEffect(order); }, atOnce);
    }
}

// Draws a combination independently of the other two orders, so the same one can appear twice. It
// is kept only in this popup, not in the settings.
void MEvent_PAPopup::generateOrders(Order& order) {
    order.combination = drawAquariumOrder();
    order.shown->removeChildren();
    // Must be the first child, because OrderItemCollectEffect plays its tap effect on the front
    // one.
    Node* const tank = createTPSprite(order.shown, formatted("MEventOrdersComb%d.png", order.combination), {});
    tank->setScale(0);
    tank->run(seq(scaleTo(1.1f, 0.2f), scaleTo(1, 0.1f)));
    for (int place = 0; const int kind : kindsOfOrder(order.combination)) {
        Node* const box = createTPSprite(order.shown, "MEventOrderItemBox.png", itemsOfOrder[place]);
        createTPSprite(box, formatted("MEventOrderIcon%d.png", kind - 1), middleOf(box));
        box->setScale(0);
        // The place moves on only here, after the box has used it. A third item thus waits 0.1
        // seconds.
        box->run(seq(wait(0.05f * static_cast<float>(place++)), scaleTo(1, 0.1f)));
    }
}

void MEvent_PAPopup::OrderItemCollectEffect(Order& order) {
    TapEffect(order.shown->children().front().get());
    const std::vector<int> missing = kindsMissingFor(order.combination);
    for (const int kind : missing) {
        plateOf(kind)->run(seq(repeat(2, seq(scaleTo(1.1f, 0.1f), scaleTo(0.9f, 0.1f))), scaleTo(1, 0.1f)));
    }
    // With a kind missing, its plate has pulsed and nothing is spent.
    if (!missing.empty()) return;

    // Stock, count and gifts are saved before anything moves, so the animation below only shows
    // what has already happened.
    const std::vector<Gift> gifts = serveAquariumOrder(order.combination);
    orderButtons_->setVisible(false);
    for (const int kind : kindsOfOrder(order.combination)) {
        trolley_->load(kind, stocks[kind - 1].items);
        // The plate changes as the item lands, not at the tap.
        after(Trolley::loading, [this, kind] { showStock(kind); });
    }
    trolley_->driveTo(order.at, [this, &order, gifts] {
        served_->showCount(MEventGetOrdersServed(), MEventGetTotalOrder());
        // Replaces the combination, which the loop above still needed, and does so before the
        // buttons return.
        generateOrders(order);
        orderButtons_->setVisible(true);
        if (!gifts.empty()) add(std::make_unique<SignatureDish_GiftPopup>(gifts), 1000);
    });
}
