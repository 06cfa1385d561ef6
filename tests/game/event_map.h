/*
 * Sets up the real game in the test process with a clock that the test controls, and offers the
 * steps that map tests share: unlocking trucks, entering the map, tapping, closing windows and
 * following tutorials. enterWithTutorial leaves open whatever the map opens by itself, while enter
 * first marks the event hints as seen and then clears the windows. Time has two sides: pass runs
 * the game on, and the wall clock moves only when a test changes now.
 */
#pragma once

#include "engine/system.h"
#include "events/delivery_box/pots.h"
#include "events/event_registry.h"
#include "events/signature_dish/ingredients.h"
#include "foundation/app/application.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/upward.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/walk_through_hint.h"
#include "foundation/windows/window.h"
#include "game/connect.h"
#include "host/local_host.h"
#include "leveldata/trucks.h"
#include "robot/eyes.h"
#include "tests/support/game.h"

// The whole game on its map, for a player who has reached some trucks and with them their events.
class EventMap : public GameTest {
protected:
    static constexpr int day = 24 * 3600;

    explicit EventMap(Size screen = {1136, 640}, const std::string& saveFolder = "") : GameTest(saveFolder) {
        // The lambda reads now at each call, so a test shifts the date simply by assigning to it.
        setWallClock([this] { return now; });
        connectHost(std::make_unique<LocalHost>([] {}));
        connectGame();
        GameApplication().applicationDidFinishLaunching(screen);
        pass(5);
        for (int booster = 5000; booster <= 5009; ++booster) markSeen(formatted("Booster%d", booster));
    }
    // The clock function holds this, so it has to be taken away before the fixture is gone.
    ~EventMap() override { setWallClock({}); }

    static void markSeen(const std::string& tutorial) { settings().setBool("HubHintSeen_" + tutorial, true); }

    void enterWithTutorial(int trucks) {
        // There is no bounds check: trucks must not exceed the length of TruckSequence.
        for (int i = 0; i < trucks; ++i) setTruckStatus(TruckSequence[static_cast<std::size_t>(i)], 1);
        stage().show(upward().TruckMap(35));
        pass(1);
    }
    // Whatever opens by itself is closed.
    void enter(int trucks) {
        for (int id = event::signatureDish; id <= event::aquarium; ++id) markSeen(formatted("Event%d", id));
        enterWithTutorial(trucks);
        dropWindows();
    }
    void dropWindows() {
        while (Window* const window = Window::frontmost()) window->remove();
        pass(0.1f);
    }

    void press(const std::string& what, float waiting = 1.5f) {
        // The picture is tried only if no such text could be tapped. A failed ASSERT leaves just
        // this helper, and the calling test goes on.
        ASSERT_TRUE(tapText(what) || tapPicture(what)) << what;
        pass(waiting);
    }
    void openRow(int id) { press(GetEventIconImage(id)); }
    static int front() { return Window::frontmost() ? Window::frontmost()->tag() : 0; }

    // Everything that an event can give.
    static std::vector<int> belongings() {
        std::vector<int> all{getCoin(), getDiamond()};
        for (int booster = 5000; booster <= 5009; ++booster) all.push_back(getBooster(booster));
        // Pot and ingredient alternate here, after coins, diamonds and ten boosters: 2 + 10 + 8 =
        // 20 numbers. Tests compare whole lists, so the order only has to stay the same between
        // two calls.
        for (int i = 1; i <= 4; ++i) all.insert(all.end(), {DeliveryBoxScoreGet(i), getSDEIngredientValue(i)});
        return all;
    }

    // Taps whatever the tutorial points at, and returns the identities of its steps.
    std::vector<int> followTutorial() {
        std::vector<int> steps;
        // The limit of 40 rounds ends the loop even if a step never gives way.
        for (int round = 0; round < 40 && WalkThroughHint::running(); ++round) {
            pass(2.5f);
            const int step = HintIdentity;
            const Node* const target = seeIdentity(step);
            target ? tapOn(*target) : tapAt({568, 20});
            // A step is noted only once the identity has changed, so a tap without effect is
            // repeated and the step still appears once.
            if (HintIdentity != step) steps.push_back(step);
        }
        pass(3);
        return steps;
    }

    std::time_t now = 1'700'000'000;
};
