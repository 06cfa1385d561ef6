/*
 * Checks when a truck's downloaded pack makes it playable, when an old pack has to be fetched
 * again, and how packs are named and sized. The fixture connects an app that has packs and points
 * the writable folder at a temporary one, where put(), putPack() and putPicture() lay out files.
 * Asking about a truck can change that folder and the settings, so the order of the calls matters.
 */
#include "foundation/app/truck_packs.h"

#include "foundation/app/host_app.h"
#include "foundation/globals.h"
#include "tests/support/game.h"

#include <SDL_image.h>

#include <fstream>

namespace {

constexpr auto sheet = R"(<plist version="1.0"><dict>
    <key>frames</key><dict><key>Pan.png</key><dict>
        <key>frame</key><string>{{0,0},{8,8}}</string><key>offset</key><string>{0,0}</string>
        <key>rotated</key><false/><key>sourceSize</key><string>{8,8}</string></dict></dict>
    <key>metadata</key><dict><key>format</key><integer>2</integer></dict></dict></plist>)";

// Only hasPacks() matters here, as it switches the pack rules on. Calls to the app are all
// answered with false.
struct AppWithPacks : HostApp {
    std::optional<bool> call(const std::string&, const std::string&, const std::string&, const Arguments&) override {
        return false;
    }
    bool hasPacks() override { return true; }
};

class TruckPacks : public GameTest {
protected:
    TruckPacks() {
        engine.files.setWritableFolder(folder.path());
        connectHost(std::make_unique<AppWithPacks>());
        forgetLoadedPacks();
    }

    void put(const std::string& name, const std::string& content) {
        std::ofstream(folder.path() + "/" + name) << content;
    }
    // Sheet and picture file together make a whole pack. The picture's bytes are no image, so they
    // can be found but not decoded.
    void putPack(int truck) {
        put("ReTruck" + std::to_string(truck) + "-1.plist", sheet);
        put("ReTruck" + std::to_string(truck) + "-1.pvr.ccz", "locked");
    }
    void putPicture(const std::string& name) {
        // The size matches the 8 by 8 frame that the sheet names Pan.png.
        SDL_Surface* const surface = SDL_CreateRGBSurfaceWithFormat(0, 8, 8, 32, SDL_PIXELFORMAT_RGBA32);
        IMG_SavePNG(surface, (folder.path() + "/" + name).c_str());
        SDL_FreeSurface(surface);
    }

    TemporaryFolder folder;
};

TEST_F(TruckPacks, InAnAppWithoutPacksEveryTruckCanBePlayedAndNothingIsThrownAway) {
    // This replaces the app from the fixture. With that app the first question about truck 12
    // would cost it its pack.
    connectHost(nullptr);
    putPack(12);
    EXPECT_EQ(DownloadRemainTruck(), 0);
    for (const int truck : {1, 5, 35, 36}) EXPECT_TRUE(loadTruckResource(truck));
    EXPECT_NE(files().resolve(folder.path() + "/ReTruck12-1.plist"), "");
}

TEST_F(TruckPacks, OnlyAWholePackOpensItsTruck) {
    EXPECT_EQ(DownloadRemainTruck(), trucksInPlay);  // the old first truck counts as loaded
    // A sheet without its picture is half a pack and must not open the truck.
    put("ReTruck5-1.plist", sheet);
    EXPECT_FALSE(isTruckDownloaded(5));
    EXPECT_FALSE(loadTruckResource(5));

    putPicture("ReTruck5-1.png");
    EXPECT_TRUE(loadTruckResource(5));
    EXPECT_TRUE(engine.pictures.frame("Pan.png"));
    putPack(6);
    EXPECT_TRUE(loadTruckResource(6)) << "pixels that we can't read leave the truck to its stand-ins";
    // Trucks 5 and 6 now have their packs, and each one still to load counts 2.2.
    EXPECT_FLOAT_EQ(getTruckDownloadSize(), (trucksInPlay - 2) * 2.2f);
}

TEST_F(TruckPacks, AnOldDownloadIsRefreshedOnce) {
    for (const int truck : {6, 7, 12, 35}) {
        putPack(truck);
        EXPECT_FALSE(isTruckDownloaded(truck)) << truck;
        // The first question refuses the old pack and sets the truck's mark, so the files are laid
        // down again. With the mark set, the second question accepts them.
        putPack(truck);
        EXPECT_TRUE(isTruckDownloaded(truck)) << truck;
    }
    for (const auto* key : {"CompulsaryUpdateU1_T6", "CompulsaryUpdateU2_T7", "CompulsaryUpdateU3_T12", ""}) {
        EXPECT_TRUE(settings().getBool(key)) << key;
    }
    putPack(9);
    EXPECT_TRUE(isTruckDownloaded(9)) << "it shares its mark with truck 35";

    const TemporaryFolder downloads;
    putPack(13);
    // The pack now lies in a folder that is searched but no longer written to, so the very first
    // question already accepts it.
    files().addSearchFolder(folder.path());
    files().setWritableFolder(downloads.path());
    EXPECT_TRUE(isTruckDownloaded(13)) << "what came with the app stays";
}

TEST_F(TruckPacks, NamesAndSizes) {
    EXPECT_EQ(getZipFileName(5), "ReTrRes_5.zip");
    EXPECT_EQ(getZipFileName(1), "TrResU1_1.zip");
    EXPECT_FLOAT_EQ(getZipSize(36), 3.3f);
    // Numbers just outside the known trucks fall back to 2.
    for (const int unknown : {0, lastTruck + 1}) EXPECT_FLOAT_EQ(getZipSize(unknown), 2);
}

}  // namespace
