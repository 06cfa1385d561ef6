#include "engine/standins.h"
#include "engine/sdl/sdl_canvas.h"
#include "engine/sprite.h"
#include "engine/system.h"
#include "foundation/effects/kitchen_nodes.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "leveldata/truck_config.h"
#include "leveldata/trucks.h"
#include "levelplay/counter.h"
#include "levelplay/pt_cust_popup.h"
#include "levelplay/pt_pa_top_panel.h"
#include "tests/support/render.h"
#include "tests/trucks/kitchen_game.h"
#include "trucks/all_trucks.h"
#include "trucks/kitchen/station.h"
#include "trucks/t07_newyear/stations.h"
#include "trucks/t10_pool/stations.h"

#include <algorithm>
#include <array>
#include <functional>
#include <numeric>
#include <set>

// What its stand-in covers of the stage.
static Rect covered(const Sprite& sprite) {
    const Rect own = boundsOf(standInFor(sprite.picture().name)->marks);
    // Marks need not begin at the sprite's own origin. The inner shift moves to where they begin,
    // and toWorld() then applies the sprite's place and scale, so only the size is left to pass to
    // box().
    return (sprite.toWorld() * Affine{.tx = own.origin.x, .ty = own.origin.y}).box(own.size);
}

// Without its artwork every truck can still be seen and played.
class EveryKitchensLooks : public KitchenGame, public testing::WithParamInterface<int> {
protected:
    int truck() const { return GetParam(); }
    void openFullyUpgraded() { open(truck(), getTruckLevels(truck()), 1, 9); }

    static bool shows(const std::string& picture) { return standInFor(picture) && standInFor(picture)->shows(); }
};

// The lookup is replaced by one that gives the same answers but notes each name it can't answer.
// Opening the first and last level, then the upgraded kitchen, and letting the chef work makes the
// game ask for its pictures. The set keeps a name once, however often it is asked for.
TEST_P(EveryKitchensLooks, NoPictureAskedForLacksAStandIn) {
    std::set<std::string> missing;
    setFurtherStandIns([&missing](const std::string& picture) {
        const StandIn* const look = truckStandIn(picture);
        const bool optional = picture.find(".skel:") != std::string::npos;  // a figure's look for one animation
        if (!look && !optional) missing.insert(picture);
        return look;
    });
    open(truck(), 1);
    open(truck(), getTruckLevels(truck()));
    openFullyUpgraded();
    // The condition never holds, so the chef works until the limit of 40 is reached.
    chefWorksUntil([] { return false; }, 40);
    // The recording lookup holds a reference to the local set, so it must be gone before this
    // function returns.
    setFurtherStandIns(truckStandIn);
    for (const std::string& picture : missing) ADD_FAILURE() << picture << " has no stand-in";
}

TEST_P(EveryKitchensLooks, EveryStationShowsSomething) {
    openFullyUpgraded();
    // The first station speaks for its whole row. Rows must not be empty.
    for (const std::vector<Station*>& row : kitchen().rows()) {
        EXPECT_TRUE(shows(row.front()->picture().name)) << "station " << row.front()->getIdentity();
    }
}

// A stencil without a look of its own is a large white box.
TEST_P(EveryKitchensLooks, NoSceneryShowsABareStencil) {
    // No kitchen is opened here, so the current truck is set by hand before its plan is read.
    RunningTruck = truck();
    std::set<std::string> scenery, stencils;
    for (const Line* const line : planOf(truck())->lines) {
        for (const std::vector<Part>* const parts : {&line->under, &line->over}) {
            for (const Part& part : *parts) {
                // One part can stand for several pictures: first 1 and last 3 give three names,
                // each with its number put into the pattern.
                for (int number = part.first; number <= part.last; ++number)
                    scenery.insert(formatted(part.picture.c_str(), number));
            }
        }
        for (const Row& row : line->rows) {
            for (const Part& part : row.parts) stencils.insert(part.stencil.picture);
        }
    }
    for (const std::string& stencil : stencils)
        EXPECT_FALSE(scenery.contains(stencil) && standInFor(stencil)->shape == StandIn::Shape::Box) << stencil;
}

// At a glance a dish is a few patches of colour. Some of them must differ clearly from any other dish.
TEST_P(EveryKitchensLooks, AHurriedPlayerTellsTheDishesApart) {
    // This gives 12 by 12 patches of 36 pixels each. The order must stay a multiple of the patch,
    // or pixels at the edge would fall into wrong patches.
    constexpr int order = 72, patch = 6;  // the smallest that an order gets, in points
    // Averaging only the most different patches keeps a shared plate or background from hiding a
    // clear difference. Six patches that differ by 60 give 60 and pass; three that differ by 100,
    // with the rest equal, give 300 / 6 = 50 and fail.
    constexpr std::size_t some = 6;
    constexpr int clearly = 55;  // of 255
    using Glimpse = std::vector<std::array<int, 3>>;
    const auto glimpse = [this](const std::string& picture) {
        Sprite* const dish = emptyScene().add(std::make_unique<Sprite>(getSpriteFrame(picture)));
        AdjustScale1(dish, order);
        dish->setPosition(order / 2, order / 2);
        SdlCanvas canvas(order, order);
        canvas.show(engine.stage);
        std::vector<std::uint32_t> pixels(order * order);
        canvas.copyFrame(pixels.data());
        // The sums start at zero, one triple for each patch.
        Glimpse seen(pixels.size() / (patch * patch));
        for (std::size_t i = 0; i < pixels.size(); ++i) {
            // Turns a pixel's index into its patch, row by row. Pixel 1000 is in row 13 and column
            // 64, so in patch row 2 and patch column 10, which is 2 * 12 + 10 = 34.
            std::array<int, 3>& colour = seen[i / order / patch * (order / patch) + i % order / patch];
            // Adds up the three low bytes and leaves the fourth out. These are sums over 36
            // pixels; unlikeness() divides them later.
            for (std::size_t part = 0; part < colour.size(); ++part) colour[part] += pixels[i] >> (8 * part) & 255;
        }
        return seen;
    };
    const auto unlikeness = [](const Glimpse& one, const Glimpse& other) {
        std::vector<int> differences;
        for (std::size_t i = 0; i < one.size(); ++i) {
            int most = 0;
            // The channel that differs most decides, so a change of hue counts even where the
            // other two channels agree.
            for (std::size_t part = 0; part < 3; ++part) most = std::max(most, std::abs(one[i][part] - other[i][part]));
            differences.push_back(most / (patch * patch));
        }
        std::ranges::sort(differences, std::greater());
        return std::accumulate(differences.begin(), differences.begin() + some, 0) / static_cast<int>(some);
    };

    RunningTruck = truck();
    // The stage has the size of the canvas, so that the dish at its middle is also in the middle
    // of the glimpse.
    engine.stage.setSize({order, order});
    const std::vector<Dish>& dishes = truckConfig(truck()).tables().dishes;
    std::vector<Glimpse> known;
    for (const Dish& dish : dishes) {
        // Stops the test rather than skipping the dish, since known[i] has to belong to dishes[i]
        // for the message below.
        ASSERT_TRUE(shows(dish.picture)) << dish.name;
        const Glimpse seen = glimpse(dish.picture);
        for (std::size_t i = 0; i < known.size(); ++i)
            EXPECT_GE(unlikeness(seen, known[i]), clearly) << dish.name << " looks like " << dishes[i].name;
        known.push_back(seen);
    }
}

// Some pictures of a full glass are also those of the one that is being filled, elsewhere.
TEST_P(EveryKitchensLooks, FoodLiesOnItsHolder) {
    openFullyUpgraded();
    for (const auto& holders : kitchen().rows()) {
        const Station& holder = *holders.front();
        // Only holders are measured, each row by its first station.
        if (holder.row().kind != Kind::Holder) continue;
        const Rect own = covered(holder);
        for (const Part& part : holder.row().parts) {
            // The check for food is part of the loop condition, so other parts are passed over
            // without a single round.
            for (int number = part.first; part.seen == Seen::Food && number <= part.last; ++number) {
                // The name must be built with the holder's look and the number, as the piece is
                // found by its picture.
                const std::string picture = withNumber(withLook(part.picture, lookAt(holder.row(), 0)), number);
                const auto* const food = dynamic_cast<const Sprite*>(holder.piece(picture));
                // Food that isn't there now, isn't a sprite or has no marks has no place to check.
                if (!food || standInFor(picture)->marks.empty()) continue;
                const float middle = covered(*food).centre().x;
                // Only the sideways position counts, so food may stand out above its holder. On a
                // holder from 100 to 160, a middle of 130 passes and one of 160 doesn't.
                EXPECT_TRUE(middle > own.origin.x && middle < own.maxX()) << picture;
            }
        }
    }
}

// Food in it would seem to be done. Only a jug shows what it pours.
TEST_P(EveryKitchensLooks, WhatWaitsForFoodLooksEmpty) {
    constexpr float sign = 0.2f;  // of the vessel may show what it is for
    RunningTruck = truck();
    for (const Line* const line : planOf(truck())->lines) {
        for (const Row& row : line->rows) {
            // Cookers are checked however they start; machines only if they don't start by
            // themselves.
            if (row.kind != Kind::Cooker && (row.kind != Kind::Machine || row.start == Start::ByItself)) continue;
            const std::vector<StandIn::Mark>& marks = standInFor(withLook(row.picture, lookAt(row, 0)))->marks;
            if (marks.front().shape == StandIn::Shape::Jug) continue;
            const auto area = [](const StandIn::Mark& mark) { return mark.box.size.width * mark.box.size.height; };
            // The first mark is taken as the vessel. If it measures 50 by 40, a mark with a
            // character must stay below 400: 20 by 19 passes, 20 by 25 doesn't. A character on the
            // vessel itself fails too.
            for (const StandIn::Mark& mark : marks)
                EXPECT_TRUE(mark.character.empty() || area(mark) < sign * area(marks.front())) << row.picture;
        }
    }
}

TEST_P(EveryKitchensLooks, NoStationHidesAnOrder) {
    constexpr float corner = 0.25f;  // of a dish may be covered
    openFullyUpgraded();
    for (int dish = RecipeStart; dish <= RecipeEnd; ++dish) {
        // The other two dishes differ from the tested one, so the search by picture below finds
        // the lowest order and no other.
        const int above = dish == RecipeStart ? RecipeEnd : RecipeStart;  // of three dishes the first is the lowest
        for (PTCustPopup* const bubble : kitchen().panel().counter().places())
            bubble->activatePopup({dish, above, above}, 0, 0);
        pass(0.3f);
        for (const PTCustPopup* const bubble : kitchen().panel().counter().places()) {
            const Rect order = covered(dynamic_cast<Sprite&>(*find(bubble, getItemImageName(dish))));
            for (const std::vector<Station*>& row : kitchen().rows()) {
                for (const Station* const station : row) {
                    // Each station is judged alone, and overlaps are not added up. On an order of
                    // 60 by 60 the limit is 900, so 30 by 29 may be hidden but 30 by 30 may not.
                    const Rect hidden = order.overlap(covered(*station));
                    if (hidden.empty()) continue;
                    ASSERT_LT(hidden.size.width * hidden.size.height, corner * order.size.width * order.size.height)
                        << "station " << station->getIdentity() << " hides " << getItemName(dish);
                }
            }
        }
    }
}

TEST_P(EveryKitchensLooks, SteamAndBubblesComeOutOfTheirVessel) {
    openFullyUpgraded();
    for (const std::vector<Station*>& row : kitchen().rows()) {
        for (const Station* const station : row) {
            const Rect vessel = covered(*station);
            for (const Part& part : station->row().parts) {
                const Node* const particles = station->piece(withNumber(part.picture, part.first));
                // Particles shown only on cue are left out, and so are those not present now and
                // vessels that cover nothing.
                if (!part.isParticles() || part.seen == Seen::OnCue || !particles || vessel.empty()) continue;
                // The point tested is the origin of the particle node, not the area over which its
                // particles spread.
                EXPECT_TRUE(vessel.contains(particles->worldPoint({})))
                    << part.picture << " of station " << station->getIdentity();
            }
        }
    }
}

// Gives the parameterised tests their trucks; a truck added to the sequence is tested without
// further changes here.
INSTANTIATE_TEST_SUITE_P(Trucks, EveryKitchensLooks, testing::ValuesIn(TruckSequence));

using KitchenLooks = KitchenGame;

TEST_F(KitchenLooks, NoTwoRowsOfPlatesHaveOneColour) {
    for (const int truck : TruckSequence) {
        RunningTruck = truck;
        // Starts empty for each truck, so two trucks may share a colour but two rows of plates in
        // one truck may not.
        std::vector<Colour> used;
        for (const Line* const line : planOf(truck)->lines) {
            for (const Row& row : line->rows) {
                const std::vector<StandIn::Mark>& marks = standInFor(withLook(row.picture, lookAt(row, 0)))->marks;
                if (row.kind != Kind::Holder || marks.empty() || marks.front().shape != StandIn::Shape::Plate) continue;
                EXPECT_EQ(std::ranges::count(used, marks.front().colour), 0) << row.picture;
                used.push_back(marks.front().colour);
            }
        }
    }
}

TEST_F(KitchenLooks, AGlassIsTappedWhereItIsSeen) {
    using namespace pool;
    open(10, 20, 1, allUpgrades);
    everybodyWants({501});
    pass(10);
    const Rect glass = covered(station(Glasses));
    // Taps at the middle of the glass, so only its height is tested.
    const auto hit = [&](float y) { return kitchen().stationAt({glass.centre().x, y}); };
    EXPECT_EQ(hit(glass.origin.y + 3), &station(Glasses));
    EXPECT_EQ(hit(glass.maxY() - 3), &station(Glasses));
    // If the glass reached from 200 to 260, taps at 203 and 257 would hit it and one at 266 would
    // not. The area that takes taps may thus reach only a little past what is seen.
    EXPECT_EQ(hit(glass.maxY() + 6), nullptr) << "bare table";
}

TEST_F(KitchenLooks, BubblesKeepTheirPlaceOnRealArtwork) {
    const TemporaryFolder artwork;
    emptyScene();
    // An image of the empty stage is saved under the jug's name, so that a file exists for that
    // picture. It must be there, and its folder searched, before the kitchen opens.
    saveStagePng(engine, artwork.path() + "/T7N_DKJug2.png");
    files().addSearchFolder(artwork.path());
    open(TruckSequence[6], getTruckLevels(TruckSequence[6]));
    EXPECT_EQ(station(newyear::Jug).piece("T7JugBubble.plist")->position(), (Vec2{96, 48}));
}
