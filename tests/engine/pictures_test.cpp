/*
 * Checks how pictures are found, cut out of packed sheets, drawn and let go again. The tests write
 * PNG files and a plist into a temporary folder that the engine searches, load them through a
 * Pictures object, and then either read sizes and names or draw a scene and compare single pixels.
 * The sheet is always written to the same sheet.plist, so a later call replaces the earlier list.
 * Some tests use the engine's shared pictures, others a fresh Pictures that has loaded nothing
 * yet; which one matters, since loaded textures are kept. Points on the stage count upwards,
 * pixels in a surface downwards.
 */
#include "engine/pictures.h"

#include "engine/particles.h"
#include "engine/progress.h"
#include "engine/sprite.h"
#include "engine/standins.h"
#include "tests/engine/drawing.h"

#include <SDL_image.h>

#include <filesystem>
#include <fstream>

namespace {

class PicturesTest : public DrawingTest {
protected:
    // Both folders are members and so exist before this body runs. A test that wants other folders
    // has to reset engine.files first, as the one about folder names does.
    PicturesTest() {
        engine.files.addSearchFolder(app_.path());
        engine.files.setWritableFolder(kept_.path());
    }

    void writePng(const std::string& name, const Pixels& surface) {
        IMG_SavePNG(surface.get(), (app_.path() + "/" + name).c_str());
    }
    void write(const std::string& name, const std::string& text) { std::ofstream(app_.path() + "/" + name) << text; }
    // The frames text goes unescaped between the dict tags, so a test can also pass entries that
    // are broken on purpose. The texture name is looked for beside the list.
    void writeSheet(const std::string& frames, const std::string& texture = "sheet.png") {
        write("sheet.plist", "<plist><dict><key>frames</key><dict>" + frames +
                                 "</dict><key>metadata</key><dict><key>textureFileName</key><string>" + texture +
                                 "</string></dict></dict></plist>");
    }

    TemporaryFolder app_;
    TemporaryFolder kept_;  // where the game itself writes
};

// A picture of 40 x 60 of which only the 20 x 40 points at its lower left show, in four colours, lying in the sheet
// at (10, 10): upright or turned clockwise, in both wordings that such lists come in.
TEST_F(PicturesTest, AFrameLooksAsItDidBeforeItWasPacked) {
    Pixels upright = paper(100, 60, white);
    SDL_Rect place{10, 10, 20, 40};
    SDL_BlitSurface(quarters(20, 40).get(), nullptr, upright.get(), &place);
    writePng("upright.png", upright);
    // The same four quarters after a clockwise turn: blue moves from lower left to upper left, and
    // red from upper left to upper right. The area is now 40 wide and 20 high, although the lists
    // below still give the frame's size as {20,40}, the size before turning.
    Pixels turned = paper(100, 60, white);
    fill(*turned, {10, 10, 20, 10}, blue);
    fill(*turned, {30, 10, 20, 10}, red);
    fill(*turned, {10, 20, 20, 10}, yellow);
    fill(*turned, {30, 20, 20, 10}, green);
    writePng("turned.png", turned);

    // The offset runs from the middle of the whole picture to the middle of the frame, with y
    // upwards. The last case gives the place as a rectangle counted from the top left instead:
    // across 0 + 10 - 20 = -10, and upwards 30 - (20 + 20) = -10, so it means the same {-10,-10}.
    const struct {
        const char* texture;
        const char* frame;
    } cases[] = {
        {"upright.png",
         "<key>frame</key><string>{{10,10},{20,40}}</string><key>offset</key><string>{-10,-10}</string>"
         "<key>rotated</key><false/><key>sourceSize</key><string>{40,60}</string>"},
        {"turned.png",
         "<key>frame</key><string>{{10,10},{20,40}}</string><key>offset</key><string>{-10,-10}</string>"
         "<key>rotated</key><true/><key>sourceSize</key><string>{40,60}</string>"},
        {"turned.png",
         "<key>textureRect</key><string>{{10, 10}, {20, 40}}</string><key>spriteOffset</key>"
         "<string>{-10, -10}</string><key>textureRotated</key><true/>"
         "<key>spriteSourceSize</key><string>{40, 60}</string>"},
        {"upright.png",
         "<key>frame</key><string>{{10,10},{20,40}}</string><key>sourceSize</key><string>{40,60}</string>"
         "<key>sourceColorRect</key><string>{{0,20},{20,40}}</string>"},
    };
    for (const auto& [texture, frame] : cases) {
        SCOPED_TRACE(std::string(texture) + frame);
        writeSheet("<key>egg.png</key><dict>" + std::string(frame) + "</dict>", texture);
        Pictures pictures;
        ASSERT_TRUE(pictures.addSheet("sheet.plist"));
        const Picture egg = pictures.find("egg.png");
        ASSERT_EQ(egg.size, (Size{40, 60}));

        // Centred on (100, 50), the picture of 40 x 60 spans 80 to 120 across and 20 to 80
        // upwards. The frame's middle lies at (90, 40), so it covers 80 to 100 and 20 to 60. The
        // points at (82, 62) and (102, 50) lie just outside it and must stay black.
        Sprite* const sprite = emptyScene().add(std::make_unique<Sprite>(egg));
        sprite->setPosition(100, 50);
        look();
        EXPECT_EQ(at(82, 58), red);
        EXPECT_EQ(at(98, 58), green);
        EXPECT_EQ(at(82, 22), blue);
        EXPECT_EQ(at(98, 22), yellow);
        EXPECT_EQ(at(82, 62), black);
        EXPECT_EQ(at(102, 50), black);
        // A flip mirrors the whole picture and not just the visible frame, so the frame moves to
        // the opposite corner: 100 to 120 across and 40 to 80 upwards. Red, seen before at (82,
        // 58), is now at (118, 42).
        sprite->setFlip(true, true);
        look();
        EXPECT_EQ(at(118, 42), red);
        EXPECT_EQ(at(102, 78), yellow);
        EXPECT_EQ(at(98, 50), black);
    }
}

// Sheets hold many frames turned by a quarter, wherever they fit best. Nobody may see which.
TEST_F(PicturesTest, AFrameLooksTheSameHoweverItLiesInItsSheet) {
    // Odd, unequal sides show up a swap of width and height or an error of half a pixel. The white
    // middle third gives the nine-slice a centre that differs from its corners.
    Pixels upright = quarters(33, 21);
    fill(*upright, {11, 7, 11, 7}, white);
    writePng("turned.png", turned(*upright));
    writePng("upright.png", upright);
    // Draws one frame in many ways and returns the whole stage, 200 x 100 points, row by row. Both
    // calls write the same list but for the texture and the rotated flag, so the two results can
    // be compared index by index.
    const auto screen = [this](const std::string& texture, const std::string& rotated) {
        writeSheet("<key>egg.png</key><dict><key>frame</key><string>{{0,0},{33,21}}</string><key>rotated</key><" +
                       rotated + "/></dict>",
                   texture);
        Pictures pictures;
        EXPECT_TRUE(pictures.addSheet("sheet.plist"));
        const Picture egg = pictures.find("egg.png");
        Scene& scene = emptyScene();
        // The two low bits choose the flips, so 0 to 3 go through all four combinations, and the
        // last is turned as well. Fractional places and scales make the drawing sample between
        // pixels, where a turned frame would most easily differ.
        for (const int flips : {0, 1, 2, 3}) {
            Sprite* const sprite = scene.add(std::make_unique<Sprite>(egg));
            sprite->setFlip(flips & 1, flips & 2);
            sprite->setPosition(25.3f + 48.7f * static_cast<float>(flips), 80.4f);
            sprite->setScale(1.27f);
            sprite->setRotation(flips == 3 ? 90 : 0);
        }
        NineSlice* const panel = scene.add(std::make_unique<NineSlice>(egg));
        panel->setSize({77.3f, 44.7f});
        panel->setPosition(50.5f, 30.5f);
        Progress* const bar = scene.add(std::make_unique<Progress>(Progress::Kind::Bar, egg));
        bar->setPosition(140.5f, 30.2f);
        bar->setScale(2.1f);
        bar->setPercent(61);
        look();
        std::vector<Colour> pixels;
        for (float y = 0; y < 100; ++y) {
            for (float x = 0; x < 200; ++x) pixels.push_back(at(x, y));
        }
        return pixels;
    };
    const auto expected = screen("upright.png", "false"), seen = screen("turned.png", "true");
    int different = 0;
    for (std::size_t i = 0; i < seen.size(); ++i) {
        // Takes a pointer to one colour channel and compares that channel in both drawings.
        // Differences of up to 40 pass, because blending between neighbouring pixels need not come
        // out the same for a turned frame. One channel further apart is enough to count the pixel.
        const auto apart = [&](auto part) { return std::abs(seen[i].*part - expected[i].*part) > 40; };
        different += apart(&Colour::r) || apart(&Colour::g) || apart(&Colour::b);
    }
    EXPECT_EQ(different, 0);
}

TEST_F(PicturesTest, NonsenseInASheetGivesNoPicture) {
    writePng("sheet.png", paper(64, 64, red));
    // The texture is 64 x 64, so a frame 65 wide reaches past its edge. Other entries have a
    // negative corner, no width, numbers that aren't finite, a size far too large, or text that
    // stops halfway.
    const char* const frames[] = {
        "",
        "<key>a</key><string>no frame</string>",
        "<key>a</key><dict/>",
        "<key>a</key><dict><key>frame</key><string>{{0,0},{65,10}}</string></dict>",
        "<key>a</key><dict><key>frame</key><string>{{-1,0},{10,10}}</string></dict>",
        "<key>a</key><dict><key>frame</key><string>{{0,0},{0,10}}</string></dict>",
        "<key>a</key><dict><key>frame</key><string>{{0,0},{nan,10}}</string></dict>",
        "<key>a</key><dict><key>frame</key><string>{{0,0},{10</string></dict>",
        "<key>a</key><dict><key>frame</key><string>{{0,0},{10,10}}</string><key>sourceSize</key><string>{1e30,4}</"
        "string></dict>",
        "<key>a</key><dict><key>frame</key><string>{{0,0},{10,10}}</string><key>offset</key><string>{inf,0}</string></"
        "dict>",
        "<key>a</key><dict><key>frame</key><string>{{0,0},{10,60}}</string><key>rotated</key><true/></dict>"
        "<key>b</key><dict><key>frame</key><string>{{30,0},{10,60}}</string><key>rotated</key><true/>",
    };
    // A fresh Pictures each time, so nothing found in an earlier round can answer. With no usable
    // frame, addSheet itself must report failure.
    for (const std::string frame : frames) {
        writeSheet(frame);
        Pictures pictures;
        EXPECT_FALSE(pictures.addSheet("sheet.plist")) << frame;
        EXPECT_FALSE(pictures.frame("a")) << frame;
    }

    // One bad frame doesn't spoil the others.
    writeSheet("<key>a</key><dict/><key>b</key><dict><key>frame</key><string>{{0,0},{64,64}}</string></dict>");
    Pictures pictures;
    EXPECT_TRUE(pictures.addSheet("sheet.plist"));
    EXPECT_FALSE(pictures.frame("a"));
    EXPECT_TRUE(pictures.frame("b"));
}

// Two beans that look alike, of which the sheet holds one. A frame of its own comes before such a name.
TEST_F(PicturesTest, AFrameHasFurtherNames) {
    // The alias pea.png stands in the list before the frame of that name, so the frame has to win
    // whatever the order. Its 4 x 4 tells it from the aliased 8 x 8. A picture found by an alias
    // bears the name that was asked for.
    writePng("sheet.png", paper(8, 8, green));
    writeSheet(
        "<key>bean1.png</key><dict><key>aliases</key><array><string>bean2.png</string><string>pea.png</string>"
        "</array><key>textureRect</key><string>{{0,0},{8,8}}</string></dict>"
        "<key>pea.png</key><dict><key>textureRect</key><string>{{0,0},{4,4}}</string></dict>");
    ASSERT_TRUE(pictures().addSheet("sheet.plist"));
    EXPECT_EQ(pictures().frame("bean2.png").size, (Size{8, 8}));
    EXPECT_EQ(pictures().frame("bean2.png").name, "bean2.png");
    EXPECT_EQ(pictures().frame("pea.png").size, (Size{4, 4}));
}

TEST_F(PicturesTest, ASheetsTextureIsTakenFromBesideIt) {
    const std::string frame = "<key>a</key><dict><key>frame</key><string>{{0,0},{8,8}}</string></dict>";
    std::filesystem::create_directory(app_.path() + "/pack");
    // This file does exist and can be read at both paths tried below, so a failure means the path
    // was refused. The pack folder gets no sheet.png, so no PNG beside the list can step in
    // either.
    writePng("secret.png", paper(8, 8, red));
    writePng("sheet.png", paper(8, 8, green));
    for (const std::string& name : {std::string("../secret.png"), app_.path() + "/secret.png"}) {
        writeSheet(frame, name);
        // writeSheet puts the list in the top folder, so it is moved to where "../secret.png"
        // would lead out of the sheet's own folder.
        std::filesystem::rename(app_.path() + "/sheet.plist", app_.path() + "/pack/sheet.plist");
        EXPECT_FALSE(Pictures().addSheet("pack/sheet.plist")) << name;
    }
    writeSheet(frame, "");  // then it is called as the sheet is
    EXPECT_TRUE(Pictures().addSheet("sheet.plist"));
}

TEST_F(PicturesTest, APngBesideASheetTakesThePlaceOfATextureThatCannotBeRead) {
    writeSheet("<key>a</key><dict><key>frame</key><string>{{0,0},{8,8}}</string></dict>", "sheet.pvr.ccz");
    write("sheet.pvr.ccz", "locked");
    EXPECT_FALSE(pictures().addSheet("sheet.plist"));

    // The same Pictures is asked again, so the failure above must not be remembered.
    writePng("sheet.png", paper(8, 8, green));
    ASSERT_TRUE(pictures().addSheet("sheet.plist"));
    pictures().letGoOfUnused();  // the PNG is also what is read again
    emptyScene().add(std::make_unique<Sprite>(pictures().find("a")))->setPosition(50, 50);
    look();
    EXPECT_EQ(at(50, 50), green);
}

TEST_F(PicturesTest, ASheetLoadsHoweverItsFolderIsNamed) {
    writeSheet("<key>a</key><dict><key>frame</key><string>{{0,0},{8,8}}</string></dict>");
    writePng("sheet.png", paper(8, 8, green));
    std::filesystem::create_directory(app_.path() + "/build");
    for (const std::string& folder : {std::filesystem::relative(app_.path()).string(), app_.path() + "/build/.."}) {
        for (const auto use : {&Files::addSearchFolder, &Files::mount, &Files::setWritableFolder}) {
            // Forgets the folders set by the fixture. Otherwise the sheet would be found through
            // them, and the folder under test would prove nothing.
            engine.files = {};
            (engine.files.*use)(folder);
            EXPECT_TRUE(Pictures().addSheet("sheet.plist")) << folder;
        }
    }
}

TEST_F(PicturesTest, AFrameComesBeforeAFileAndAFileBeforeAStandIn) {
    const StandIn rows[] = {{.pattern = "pan.png", .size = {30, 30}, .colour = red}};
    addStandIns(rows);
    Pictures& pictures = engine.pictures;
    EXPECT_EQ(pictures.find("pan.png").size, (Size{30, 30}));

    IMG_SavePNG(paper(20, 20, red).get(), (kept_.path() + "/pan.png").c_str());  // came with a download
    EXPECT_EQ(pictures.find("pan.png").size, (Size{20, 20}));
    writePng("pan.png", paper(10, 10, red));
    // The shared pictures have already loaded the file of 20 x 20, so a fresh Pictures is asked
    // which of the two files comes first.
    EXPECT_EQ(Pictures().find("pan.png").size, (Size{10, 10}));

    writePng("sheet.png", paper(64, 64, red));
    writeSheet("<key>pan.png</key><dict><key>frame</key><string>{{0,0},{5,5}}</string></dict>");
    ASSERT_TRUE(pictures.addSheet("sheet.plist"));
    EXPECT_EQ(pictures.find("pan.png").size, (Size{5, 5}));

    EXPECT_FALSE(pictures.find(""));
    EXPECT_FALSE(pictures.find("nobody knows this.png"));
    // The first eight bytes are a correct PNG signature, so the file is recognised as a PNG and
    // fails only when it is decoded.
    write("broken.png", "\x89PNG\r\n\x1a\n cut off");
    EXPECT_FALSE(pictures.find("broken.png"));
}

TEST_F(PicturesTest, ParticlesWearThePictureThatTheirDescriptionNames) {
    writePng("star.png", paper(8, 8, green));
    const Value star = Value::Dictionary{{"maxParticles", 1},
                                         {"particleLifespan", 1},
                                         {"startParticleSize", 20},
                                         {"finishParticleSize", -1},
                                         {"textureFileName", "star.png"}};
    emptyScene().add(std::make_unique<Particles>(star))->setPosition(50, 50);
    pass(1.1f);
    look();
    EXPECT_GT(at(50, 50).g, 200);
    EXPECT_EQ(at(50, 50).r, 0);
}

TEST_F(PicturesTest, AnAnimationTakesNumberedPictures) {
    // Picture number i is i x i pixels, so a size of 3 x 3 at index 2 shows both that the order is
    // kept and that the last number is included.
    for (int i = 1; i <= 3; ++i) writePng("fire" + std::to_string(i) + "_a.png", paper(i, i, red));
    const Animation fire = engine.pictures.animation("fire%d_a.png", 1, 3, 0.1f);
    ASSERT_EQ(fire.pictures.size(), 3u);
    EXPECT_EQ(fire.pictures[2].size, (Size{3, 3}));
}

// The files are painted over meanwhile: what shows the new colour has been read again.
TEST_F(PicturesTest, WhatTheNextSceneDoesNotUseIsLetGoAndComesBack) {
    const auto paintAll = [this](Colour colour) {
        for (const char* name : {"sheet.png", "kept.png", "dropped.png"}) writePng(name, paper(20, 20, colour));
    };
    // Replaces the scene and looks its pictures up before time passes, so those used again are
    // already held when the unused ones go. They stand side by side from x = 40, in steps of 40.
    const auto showAll = [this](std::initializer_list<const char*> names) {
        Scene& scene = emptyScene();
        for (float x = 0; const char* name : names) {
            scene.add(std::make_unique<Sprite>(pictures().find(name)))->setPosition(x += 40, 50);
        }
        pass(0.1f);
        look();
    };
    paintAll(red);
    const std::string frame = "<dict><key>frame</key><string>{{0,0},{20,20}}</string></dict>";
    writeSheet("<key>egg.png</key>" + frame + "<key>pan.png</key>" + frame);
    ASSERT_TRUE(pictures().addSheet("sheet.plist"));
    showAll({"kept.png", "dropped.png", "egg.png"});

    paintAll(green);
    // Only dropped.png goes unused here. The egg isn't shown either, but the pan is cut from the
    // same sheet and keeps that texture loaded. Hence the next scene shows dropped.png green and
    // the other two still red.
    showAll({"kept.png", "pan.png"});
    showAll({"kept.png", "dropped.png", "egg.png"});
    EXPECT_EQ(at(40, 50), red);
    EXPECT_EQ(at(80, 50), green);
    EXPECT_EQ(at(120, 50), red) << "one frame in use keeps its sheet";

    // An empty scene leaves the sheet without a user, so the egg is read anew and comes back
    // green.
    showAll({});
    showAll({"egg.png"});
    EXPECT_EQ(at(40, 50), green);
}

TEST_F(PicturesTest, AStandInThatNobodyHoldsIsForgottenWithItsScene) {
    const StandIn rows[] = {{.pattern = "pot#.png", .size = {30, 30}, .colour = red}};
    addStandIns(rows);
    const Picture held = pictures().find("pot1.png");
    // A weak_ptr watches the texture without holding it. The Picture returned by find is gone at
    // the end of this statement, whereas held keeps its own texture alive through the change of
    // scene.
    const std::weak_ptr dropped = pictures().find("pot2.png").texture;
    emptyScene();
    pass(0.1f);
    EXPECT_TRUE(dropped.expired());
    EXPECT_EQ(pictures().find("pot1.png").texture, held.texture);
    EXPECT_EQ(pictures().find("pot2.png").size, (Size{30, 30}));
}

}  // namespace
