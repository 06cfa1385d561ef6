/*
 * Lets a second thread send reports while the main thread steps the engine. The first test checks
 * that nothing is lost or reordered, the second that each purchase is paid once, even across a
 * relaunch. In both, the main thread keeps stepping until an atomic flag says that the sender is
 * through.
 */
#include "engine/engine.h"
#include "foundation/app/host_app.h"
#include "foundation/app/host_callbacks.h"
#include "foundation/app/host_purchases.h"
#include "foundation/globals.h"
#include "tests/support/game.h"

#include <atomic>
#include <thread>

// The app reports from a thread of its own while the game runs. Built a second time with the thread sanitizer.
TEST(HostThreads, reportsArriveInOrderWithoutRaces) {
    constexpr int reports = 2000;
    Engine engine;
    connectHost(nullptr);
    // The list is global and its exact length is checked at the end, so nothing from before may
    // remain in it.
    InAppIDList.clear();

    std::atomic<bool> done = false;
    std::thread app([&] {
        for (int i = 0; i < reports; ++i) {
            callbacks::GetCurrentVersion(std::to_string(i));
            callbacks::InAppPriceListCallback({std::to_string(i)}, {"1 €"});
            callbacks::isSoundFIleExist("song.dat");
            // The mounted folder changes now and then while the same thread keeps asking for a
            // file and the game keeps stepping.
            if (i % 100 == 0) callbacks::getMountFilePath("/mounted" + std::to_string(i));
        }
        done = true;
    });
    while (!done) engine.step(1 / 60.0f);
    app.join();
    // Reports can arrive after the loop's last step and before the flag is seen, so one more step
    // after the join picks them up.
    engine.step(1 / 60.0f);

    EXPECT_EQ(CurrentVersion, std::to_string(reports - 1));
    ASSERT_EQ(InAppIDList.size(), reports);
    for (int i = 0; i < reports; ++i) ASSERT_EQ(InAppIDList[static_cast<std::size_t>(i)], "YES" + std::to_string(i));
}

TEST(HostThreads, everyPurchaseIsTakenOnceWhileTheGameSaves) {
    constexpr int purchases = 300;
    const TemporaryFolder folder;
    const auto stepAndPay = [](Engine& engine) {
        engine.step(1 / 60.0f);
        // Lives to the end of the lambda, so taking the purchases and raising the counter fall
        // under the same flush.
        const OneFlush together;
        settings().setInt("paid", settings().getInt("paid") + takePurchases("YESproduct"));
        // Changes in every round, so there is something to save even when no purchase has come.
        settings().setInt("steps", settings().getInt("steps") + 1);
    };
    {
        Engine engine({.saveFolder = folder.path()});
        connectHost(nullptr);
        std::atomic<bool> done = false;
        std::thread store([&] {
            for (int i = 0; i < purchases; ++i) callbacks::InAppPurchased("YESproduct");
            done = true;
        });
        while (!done) stepAndPay(engine);
        // No step follows the join. Purchases that came after the last one are left for the next
        // launch, which has to find them in the same folder.
        store.join();
    }
    Engine engine({.saveFolder = folder.path()});
    connectHost(nullptr);
    stepAndPay(engine);
    EXPECT_EQ(settings().getInt("paid"), purchases);
}
