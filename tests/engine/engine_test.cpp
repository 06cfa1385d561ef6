/*
 * Starts engines one after another on the same save folder, and one within another, to show that
 * flushed settings outlast their engine and that settings() follows the newest living one.
 */
#include "engine/engine.h"

#include "tests/support/game.h"

TEST(Engine, AGameStartedAgainFindsItsProgress) {
    const TemporaryFolder folder;
    {
        const Engine engine({.saveFolder = folder.path() + "/save"});
        settings().setInt("GameCoin", 70);
        settings().flush();
    }
    const Engine engine({.saveFolder = folder.path() + "/save"});
    EXPECT_EQ(settings().getInt("GameCoin"), 70);
    {
        const Engine another;
        EXPECT_EQ(settings().getInt("GameCoin"), 0);
    }
    EXPECT_EQ(settings().getInt("GameCoin"), 70);
}
