/*
 * Checks how files are looked up, read and removed across two search folders, the second of which
 * is also the writable one. The fixture lays out a real temporary tree, with secret.txt beside
 * both folders so that a path leading out of them has something to find.
 */
#include "engine/files.h"

#include "tests/support/game.h"

#include <filesystem>
#include <fstream>

namespace fs = std::filesystem;

namespace {

class FilesTest : public testing::Test {
protected:
    FilesTest() {
        write("package/menu.txt", "from the package");
        write("package/table.plist", "<plist><dict><key>egg</key><string>Ei</string></dict></plist>");
        // The same name in both folders shows which one wins; only the full path reaches this
        // copy.
        write("kept/menu.txt", "downloaded");
        // Cut off in the middle, so reading it has to give an empty value.
        write("kept/pack/sheet.plist", "<plist>cut o");
        write("secret.txt", "outside");
        files.addSearchFolder(at("package"));
        files.addSearchFolder(at("kept"));
        files.setWritableFolder(at("kept"));
    }

    std::string at(const std::string& name) const { return folder.path() + "/" + name; }
    void write(const std::string& name, const std::string& text) const {
        fs::create_directories(fs::path(at(name)).parent_path());
        std::ofstream(at(name)) << text;
    }

    TemporaryFolder folder;
    Files files;
};

TEST_F(FilesTest, AreFoundInTheFirstFolderThatHasThem) {
    EXPECT_EQ(files.read("menu.txt"), "from the package");
    EXPECT_EQ(files.read(files.writablePath() + "menu.txt"), "downloaded");
    EXPECT_EQ(files.readPropertyList("table.plist")["egg"].asString(), "Ei");
    EXPECT_TRUE(files.readPropertyList("pack/sheet.plist").empty());
    EXPECT_EQ(files.read("missing.txt"), "");
    EXPECT_FALSE(files.exists("pack"));  // a folder is no file
    EXPECT_FALSE(files.exists("../secret.txt"));
    EXPECT_FALSE(files.exists("pack/../../secret.txt"));
}

TEST_F(FilesTest, AreRemovedOnlyBelowTheWritableFolder) {
    // The first two lead out of the folder; the others name no file in it.
    for (const char* name : {"../secret.txt", "pack/../../secret.txt", "", ".", "./", "/"}) {
        EXPECT_FALSE(files.removeWritable(name)) << name;
    }
    EXPECT_FALSE(files.removeWritable(at("secret.txt")));
    EXPECT_TRUE(fs::exists(at("secret.txt")));
    EXPECT_FALSE(files.removeWritable("table.plist"));  // came with the game

    EXPECT_TRUE(files.removeWritable("pack/sheet.plist"));
    EXPECT_FALSE(files.exists("pack/sheet.plist"));
    // Without a writable folder nothing may be removed.
    EXPECT_FALSE(Files().removeWritable("anything"));
}

}  // namespace
