#include "foundation/app/truck_packs.h"

#include "tests/support/game.h"

#include <SDL_image.h>

#include <fstream>

namespace {

class TruckPacks : public GameTest {
protected:
    TruckPacks() { engine.files.setWritableFolder(folder.path()); }

    void put(const std::string& name, const std::string& content) {
        std::ofstream(folder.path() + "/" + name) << content;
    }
    void putPicture(const std::string& name) {
        SDL_Surface* const surface = SDL_CreateRGBSurfaceWithFormat(0, 8, 8, 32, SDL_PIXELFORMAT_RGBA32);
        IMG_SavePNG(surface, (folder.path() + "/" + name).c_str());
        SDL_FreeSurface(surface);
    }

    TemporaryFolder folder;
};

constexpr auto sheet = R"(<plist version="1.0"><dict>
    <key>frames</key><dict><key>Pan.png</key><dict>
        <key>frame</key><string>{{0,0},{8,8}}</string><key>offset</key><string>{0,0}</string>
        <key>rotated</key><false/><key>sourceSize</key><string>{8,8}</string></dict></dict>
    <key>metadata</key><dict><key>format</key><integer>2</integer></dict></dict></plist>)";

TEST_F(TruckPacks, WithoutAnyArtworkEveryTruckCanBePlayed) {
    for (const int truck : {1, 5, 35, 36}) EXPECT_TRUE(loadTruckResource(truck));
    EXPECT_EQ(DownloadRemainTruck(), 0);
}

TEST_F(TruckPacks, HalfAPackMustBeDownloadedAgain) {
    put("ReTruck5-1.plist", sheet);
    put("ReTruck12-1.png", "");
    put("ReTruck36-1.plist", sheet);
    EXPECT_FALSE(isTruckDownloaded(5));
    EXPECT_FALSE(loadTruckResource(5));
    EXPECT_EQ(DownloadRemainTruck(), 3);
    EXPECT_FLOAT_EQ(getTruckDownloadSize(), 6.6f);

    putPicture("ReTruck5-1.png");
    EXPECT_TRUE(loadTruckResource(5));
    EXPECT_TRUE(engine.pictures.frame("Pan.png"));
}

TEST_F(TruckPacks, NamesAndSizes) {
    EXPECT_EQ(getZipFileName(5), "ReTrRes_5.zip");
    EXPECT_EQ(getZipFileName(1), "TrResU1_1.zip");
    EXPECT_FLOAT_EQ(getZipSize(36), 3.3f);
    for (const int unknown : {0, 37}) EXPECT_FLOAT_EQ(getZipSize(unknown), 2);
}

}  // namespace
