#include "trucks/kitchen/station.h"

#include "engine/engine.h"
#include "engine/particles.h"
#include "foundation/globals.h"
#include "foundation/motions.h"

#include <algorithm>

namespace {
constexpr int lockedOpacity = 254;  // the mark of a station that takes no taps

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
    const std::string& own = home().picture;
    setPicture(getSpriteFrame(own.empty() ? row.picture : own));
    setIdentity(home().id);
    setAnchor(row.anchor);
    for (const Part& part : row.parts) build(part);
    if (row.kind == Kind::Cooker) {
        steam_ = stoppedSteam(*this, DHCommonSteam);
        if (row.burns) smoke_ = stoppedSteam(*this, DHCommonSteamBurn);
    }
    clear();
    if (usable_) return;
    setOpacity(lockedOpacity);
    setVisible(!row.lock.empty());
    if (!row.lock.empty()) createTPSprite(this, row.lock, {size().width / 2, size().height / 2}, 20);
}

void Station::build(const Part& part) {
    if (part.moving) {
        buildPicture(part, part.first);
        parts_.back().picture->run(forever(play(::pictures().animation(part.picture, part.first, part.last, 0.1f))));
        return;
    }
    for (int number = part.first; number <= part.last; ++number) buildPicture(part, number);
}

void Station::buildPicture(const Part& part, int number) {
    std::string name = part.picture;
    if (const std::size_t at = name.find("%d"); at != std::string::npos) name.replace(at, 2, std::to_string(number));
    MSSprite* const picture = add(MSSprite::create(name), part.z);
    picture->setAnchor(part.anchor);
    picture->setIgnoresAnchor(part.from == Part::From::Corner);
    parts_.push_back({picture, &part, number - part.first});
    settle(parts_.back(), part.seen == Seen::Always);
}

void Station::settle(const Shown& shown, bool visible) {
    const Vec2 middle{size().width / 2, size().height / 2};
    shown.picture->stopMotions();
    shown.picture->setPosition(shown.part->from == Part::From::Middle ? middle + shown.part->at : shown.part->at);
    shown.picture->setScale(shown.part->scale);
    shown.picture->setOpacity(255);
    shown.picture->setVisible(visible);
}

void Station::showCooking(float seconds) {
    for (const Shown& shown : parts_) {
        if (shown.part->seen == Seen::Raw) {
            settle(shown, true);
            shown.picture->setScale(0);
            shown.picture->run(seq(wait(0.07f * seconds), scaleTo(shown.part->scale, 0.13f * seconds),
                                   fadeOut(0.8f * seconds), hide()));
        } else if (shown.part->seen == Seen::Cooked) {
            settle(shown, true);
            shown.picture->setOpacity(0);
            shown.picture->run(seq(wait(0.2f * seconds), fadeIn(0.6f * seconds)));
        }
    }
    if (steam_) steam_->start();
}

void Station::showBurning(float seconds) {
    for (const Shown& shown : parts_) {
        if (shown.part->seen == Seen::Cooked) {
            settle(shown, true);
            shown.picture->run(seq(wait(0.5f * seconds), fadeOut(0.5f * seconds), hide()));
        } else if (shown.part->seen == Seen::Burnt) {
            settle(shown, true);
            shown.picture->setOpacity(0);
            shown.picture->run(seq(wait(0.5f * seconds), fadeIn(0.5f * seconds)));
        }
    }
}

void Station::showBurnt() {
    if (steam_) steam_->stop();
    if (smoke_) smoke_->start();
}

Node* Station::burntFood() {
    for (const Shown& shown : parts_) {
        if (shown.part->seen != Seen::Burnt) continue;
        settle(shown, true);
        return shown.picture;
    }
    return this;
}

void Station::showWork(bool working) {
    for (const Shown& shown : parts_) {
        if (shown.part->seen == Seen::Working) shown.picture->setVisible(working);
        if (shown.part->seen == Seen::Idle) shown.picture->setVisible(!working);
    }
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
        if (lies == shown.picture->visible() && !(part.layers & added)) continue;
        settle(shown, false);
        if (lies) arrive(*shown.picture, part, delay + 0.01f * static_cast<float>(shown.number));
    }
    updateRecipe();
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
        if (shown.part->seen == Seen::Portion)
            shown.picture->setVisible(portions_ >= shown.part->portion + shown.number);
    }
}

void Station::clear() {
    stopMotions();
    setPosition(home().at);
    setScale(home().scale);
    setVisible(usable_ ? !row_.hiddenWhenEmpty : !row_.lock.empty());
    resetAll(false, false, false, 0, -1);
    layers_ = 0;
    for (const Shown& shown : parts_) {
        const Seen seen = shown.part->seen;
        if (seen == Seen::Raw || seen == Seen::Cooked || seen == Seen::Burnt || seen == Seen::Food)
            settle(shown, false);
    }
    showWork(false);
    if (steam_) steam_->stop();
    if (smoke_) smoke_->stop();
}

std::vector<MSSprite*> Station::pictures(Seen seen) const {
    std::vector<MSSprite*> found;
    for (const Shown& shown : parts_) {
        if (shown.part->seen == seen) found.push_back(shown.picture);
    }
    return found;
}
