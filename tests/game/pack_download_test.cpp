/*
 * Checks how a truck whose pictures come as a pack is fetched, retried and finally opened. The
 * host notes each request and downloads nothing, so the tests themselves play the app's part: they
 * lay the files into the save folder and then report success, progress or failure through the
 * callbacks. What the player sees is judged by the alerts after a tap on the truck, and what was
 * asked by the list in the host. Time matters too, because a request without news is given up
 * after a while.
 */
#include "foundation/app/host_callbacks.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/window.h"
#include "tests/game/launches.h"

#include <fstream>

namespace {

struct AppWithPacks : LocalHost {
    using LocalHost::LocalHost;

    std::optional<bool> call(const std::string& classPath, const std::string& method, const std::string& signature,
                             const Arguments& arguments) override {
        if (method != "downloadFilesFromURL") return LocalHost::call(classPath, method, signature, arguments);
        // The first argument names the pack. The list grows with each request and is not emptied
        // between steps, so its size counts all requests of a launch so far.
        asked.push_back(std::get<std::string>(arguments.at(0)));
        return false;
    }
    bool hasPacks() override { return true; }

    static inline Texts asked;
};

// The player has come to the second truck, whose pictures are a pack.
class PackDownloads : public Launches {
protected:
    std::unique_ptr<LocalHost> makeHost(const BackEnd::Setup& setup) override {
        return std::make_unique<AppWithPacks>([] {}, setup);
    }

    // Files must lie here before success is reported, as the game looks for them when it hears of
    // it.
    void unpack() const {
        std::ofstream(phone.path() + "/ReTruck3-1.plist") << R"(<plist version="1.0"><dict/></plist>)";
        std::ofstream(phone.path() + "/ReTruck3-1.pvr.ccz") << "locked";
    }
    static void openMap() {
        setTruckStatus(3, 1);
        press("MainPlayBTN1.png", 4);
        while (Window* const window = Window::frontmost()) window->remove();
    }
    // Also closes the alert, so that the next tap reaches the map again.
    static void expectAlert(const std::string& text) {
        watch(1.5f);
        EXPECT_TRUE(seeText(text)) << text;
        press("OK", 2);
    }
    static void tapTruckInVain() {
        // No waiting here, because expectAlert watches for the alert itself.
        press("MapTruck3.png", 0);
        expectAlert("Wait Until Truck Download Running!\n1.7 MB");
    }
    static void expectTruckOpens() {
        press("MapTruck3.png");
        EXPECT_TRUE(Window::frontmost() && Window::frontmost()->tag() == popup::levels);
    }

    TemporaryFolder phone;
};

TEST_F(PackDownloads, AnOldPackIsFetchedAnewOnceAndStays) {
    unpack();
    launch(phone, [this] {
        openMap();
        tapTruckInVain();
        tapTruckInVain();
        unpack();
        callbacks::downloadFIleSuccess("ReTrRes_3.zip");
        expectAlert("Your truck has arrived. Tap it to play!");
        EXPECT_FALSE(settings().getBool("isFileDownloadSuccess"));
        expectTruckOpens();
        // Two taps but one request: the second tap found the first still running.
        EXPECT_EQ(AppWithPacks::asked, Texts{"ReTrRes_3.zip"});
    });
    launch(phone, [] {
        press("N1_PTMainSetting.png", 6);
        EXPECT_TRUE(seeText("Download All"));
        stage().backKey();
        watch(1);
        // The same save folder is used again, so the fetched pack must be recognised and the truck
        // must open without a request.
        openMap();
        expectTruckOpens();
        EXPECT_TRUE(AppWithPacks::asked.empty());
    });
}

TEST_F(PackDownloads, ADownloadThatFailedOrNeverEndsCanBeRepeated) {
    launch(phone, [this] {
        openMap();
        host->backEnd().setOnline(false);
        press("MapTruck3.png", 1.5f);
        EXPECT_TRUE(stage().scene()->children().front()->child(popup::noConnection));
        EXPECT_TRUE(AppWithPacks::asked.empty());
        Window::frontmost()->remove();

        host->backEnd().setOnline(true);
        tapTruckInVain();
        // The cancelled request no longer counts, so the next tap asks a second time.
        callbacks::downLoadCancelCallback();
        expectAlert("Something went wrong, Please try again");
        tapTruckInVain();
        for (const char* const percentage : {"1", "2", "3"}) {
            callbacks::getDownloadPercentage(percentage);
            // Three waits of 40 seconds make 120 in all, yet each report of progress starts the
            // patience afresh. The tap that follows must therefore not ask again, and the count
            // stays at 2.
            watch(40);
        }
        tapTruckInVain();
        EXPECT_EQ(AppWithPacks::asked.size(), 2U);
        // Now more than 100 seconds have gone by since the last report. The request counts as
        // lost, and the next tap makes the third.
        watch(60);
        tapTruckInVain();
        EXPECT_EQ(AppWithPacks::asked.size(), 3U);
    });
}

TEST_F(PackDownloads, ARequestAndDownloadAllDoNotHoldEachOtherUp) {
    launch(phone, [this] {
        openMap();
        tapTruckInVain();
        watch(60);
        press("N1_PTMainSetting.png", 6);
        press("Download All");
        stage().backKey();
        watch(1);
        tapTruckInVain();
        callbacks::downloadFIleSuccess("ReTrRes_2.zip");
        watch(1);
        // The arrival of another truck's pack must not bring the alert of the truck that was
        // tapped.
        EXPECT_FALSE(Window::frontmost());
        unpack();
        callbacks::downloadFIleSuccess("ReTrRes_3.zip");
        expectAlert("Your truck has arrived. Tap it to play!");
        EXPECT_TRUE(isDownloadStart) << "the others are still on their way";
        EXPECT_EQ(AppWithPacks::asked.size(), 1U);
    });
}

}  // namespace
