#include "trucks/kitchen/station.h"

#include "engine/engine.h"
#include "engine/particles.h"
#include "foundation/effects/motions.h"
#include "foundation/globals.h"

#include <algorithm>

namespace {
constexpr int shakingTag = 1;

// How a piece of food lands on a holder.
void arrive(Node& piece, const Part& part, float delay) {
    const auto after = [&](const Motion& landing) { piece.run(seq(wait(delay), show(), landing)); };
    switch (part.arrival) {
        case Arrival::Pop:
        case Arrival::Grow:
            piece.setScale(0);
            return after(scaleTo(part.scale, part.arrival == Arrival::Pop ? 0.1f : 0.3f).eased(Ease::BackOut));
        case Arrival::Drop:
            piece.setPosition(piece.position() + Vec2{0, 20});
            return after(moveBy({0, -20}, 0.1f));
        case Arrival::Hop:
            return after(hopWithSquash(20, 0.3f));
        case Arrival::Show:
            return after(wait(0));
    }
}

Particles* stoppedSteam(Node& station, const Value& description) {
    Particles* const steam = station.add(std::make_unique<Particles>(description), 5);
    steam->setPosition(station.size().width / 2, station.size().height / 2);
    steam->stop();
    return steam;
}
}  // namespace

Station::Station(const Row& row, int index, bool usable) : row_(row), usable_(usable) {
    setIndex(index);
    setPicture(getSpriteFrame(named(row.picture)));
    setIdentity(home().id);
    setAnchor(row.anchor);
    if (!usable_) setOpacity(0);
    for (const Part& part : row.parts) {
        if (usable_ != (part.seen == Seen::Locked)) build(part);
    }
    if (row.kind == Kind::Cooker) {
        steam_ = stoppedSteam(*this, DHCommonSteam);
        if (row.burns) smoke_ = stoppedSteam(*this, DHCommonSteamBurn);
    }
    clear();
}

std::string Station::named(std::string picture) const {
    const std::string& look = home().look;
    if (const std::size_t at = picture.find('#'); at != std::string::npos)
        picture.replace(at, 1, look.empty() ? std::to_string(getIndex() + 1) : look);
    return picture;
}

void Station::build(const Part& part) {
    const int last = part.moving ? part.first : part.last;
    for (int number = part.first; number <= last; ++number) buildPicture(part, number);
}

void Station::buildPicture(const Part& part, int number) {
    std::string name = named(part.picture);
    if (const std::size_t at = name.find("%d"); at != std::string::npos) name.replace(at, 2, std::to_string(number));
    Node* node = nullptr;
    if (name.ends_with(".plist")) {
        node = add(std::make_unique<Particles>(name), part.z);
    } else {
        node = add(MSSprite::create(name), part.z);
    }
    node->setAnchor(part.anchor);
    node->setIgnoresAnchor(part.from == Part::From::Corner);
    parts_.push_back({node, &part, number - part.first});
    settle(parts_.back(), part.seen == Seen::Always || part.seen == Seen::Locked);
}

Vec2 Station::spot(const Part& part) const {
    const Vec2 middle{size().width / 2, size().height / 2};
    if (part.from == Part::From::Middle) return middle + part.at;
    if (part.from != Part::From::Kitchen) return part.at;
    const Vec2 own{size().width * anchor().x, size().height * anchor().y};
    return own + (part.at - home().at) * (1 / home().scale);
}

void Station::settle(const Shown& shown, bool visible) {
    const Part& part = *shown.part;
    shown.node->stopMotions();
    shown.node->setPosition(spot(part));
    shown.node->setScale(part.scale);
    shown.node->setOpacity(255);
    shown.node->setVisible(visible);
    if (part.moving)
        shown.node->run(forever(play(pictures().animation(named(part.picture), part.first, part.last, 0.1f))));
    if (part.glows) shown.node->run(forever(seq(fadeTo(90, 0.5f), fadeTo(255, 0.5f))));
}

void Station::show(Seen which, bool visible) {
    for (const Shown& shown : parts_) {
        if (shown.part->seen == which) shown.node->setVisible(visible);
    }
}

void Station::showCooking(float seconds) {
    for (const Shown& shown : parts_) {
        if (shown.part->seen == Seen::Raw) {
            settle(shown, true);
            shown.node->setScale(0);
            shown.node->run(seq(wait(0.07f * seconds), scaleTo(shown.part->scale, 0.13f * seconds),
                                fadeOut(0.8f * seconds), hide()));
        } else if (shown.part->seen == Seen::Cooked) {
            settle(shown, true);
            shown.node->setOpacity(0);
            shown.node->run(seq(wait(0.2f * seconds), fadeIn(0.6f * seconds)));
        }
    }
    if (steam_) steam_->start();
}

void Station::showBurning(float seconds) {
    for (const Shown& shown : parts_) {
        if (shown.part->seen == Seen::Cooked) {
            settle(shown, true);
            shown.node->run(seq(wait(0.5f * seconds), fadeOut(0.5f * seconds), hide()));
        } else if (shown.part->seen == Seen::Burnt) {
            settle(shown, true);
            shown.node->setOpacity(0);
            shown.node->run(seq(wait(0.5f * seconds), fadeIn(0.5f * seconds)));
        }
    }
}

void Station::showBurnt() {
    showDoor(false);
    if (steam_) steam_->stop();
    if (smoke_) smoke_->start();
}

Node* Station::burntFood() {
    Node* food = this;
    for (const Shown& shown : parts_) {
        if (shown.part->seen != Seen::Burnt) continue;
        settle(shown, food == this);
        if (food == this) food = shown.node;
    }
    return food;
}

void Station::showWork(bool working) {
    show(Seen::Working, working);
    show(Seen::Idle, !working);
    if (!row_.shakes) return;
    stopMotion(shakingTag);
    if (working) run(forever(squash({{0.98f, 1.03f, 0.1f}, {1, 1, 0.1f}})).tagged(shakingTag));
}

void Station::showDoor(bool shut) {
    show(Seen::Shut, shut);
    show(Seen::Open, !shut);
}

const Food* Station::fitting(const std::vector<Food>& foods) const {
    const auto fits = [this](const Food& food) {
        return (layers_ & food.needs) == food.needs && !(layers_ & (food.without | food.adds));
    };
    const auto found = std::find_if(foods.begin(), foods.end(), fits);
    return found == foods.end() ? nullptr : &*found;
}

void Station::addLayers(Layers added, float delay) {
    layers_ |= added;
    setVisible(true);
    for (const Shown& shown : parts_) {
        const Part& part = *shown.part;
        if (part.seen != Seen::Food) continue;
        const bool lies = (layers_ & part.layers) == part.layers && !(layers_ & part.without);
        if (!lies || !shown.node->visible() || part.layers & added) lay(shown, lies, delay);
    }
    updateRecipe();
}

void Station::lay(const Shown& shown, bool lies, float delay) {
    settle(shown, false);
    if (lies) arrive(*shown.node, *shown.part, delay + 0.01f * static_cast<float>(shown.number));
}

void Station::updateRecipe() {
    const auto& recipes = row_.recipes;
    const auto made =
        std::find_if(recipes.begin(), recipes.end(), [this](const Recipe& r) { return r.layers == layers_; });
    setReceipe(made == recipes.end() ? -1 : made->dish);
    setIsItemReady(made != recipes.end());
}

void Station::setPortions(int portions) {
    portions_ = portions;
    for (const Shown& shown : parts_) {
        const bool lies = portions_ >= shown.part->portion;
        if (shown.part->seen == Seen::Portion && (!lies || !shown.node->visible())) lay(shown, lies, 0);
    }
}

void Station::clear() {
    stopMotions();
    setPosition(home().at);
    setScale(home().scale);
    setVisible(!row_.hiddenWhenEmpty);
    resetAll(false, false, false, 0, -1);
    layers_ = 0;
    for (const Shown& shown : parts_) {
        const Seen seen = shown.part->seen;
        if (seen == Seen::Raw || seen == Seen::Cooked || seen == Seen::Burnt || seen == Seen::Food)
            settle(shown, false);
    }
    showWork(false);
    showDoor(false);
    if (steam_) steam_->stop();
    if (smoke_) smoke_->stop();
}
