/*
 * Checks that an id can't lead out of the save folder. The photo one level up really exists, so
 * "../x" isn't refused for want of a file.
 */
#include "teams/widgets/avatar.h"

#include "tests/support/game.h"
#include "tests/support/render.h"

#include <filesystem>

TEST(Avatar, APlayersIdNamesAPhotoButNoOtherFolder) {
    const TemporaryFolder folder;
    std::filesystem::create_directory(folder.path() + "/save");
    Engine engine({folder.path() + "/save", {}});
    engine.stage.show(std::make_unique<Scene>());
    for (const auto* file : {"/save/Bert_Photo.png", "/x_Photo.png"}) saveStagePng(engine, folder.path() + file);
    EXPECT_TRUE(photoOf("Bert"));
    EXPECT_FALSE(photoOf("Cleo"));
    EXPECT_FALSE(photoOf("../x"));
}
