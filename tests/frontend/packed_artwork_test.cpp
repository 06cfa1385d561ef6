/*
 * Draws the settings over the main menu twice, from the same artwork packed upright and then
 * turned in its sheet, and compares the two frames. pack() writes the pictures as a PNG and a
 * plist into the temporary folder, which the constructor has made a search folder, and then
 * registers the sheet by its name. The pictures have to come from a drawing made before any
 * packing.
 */
#include "engine/system.h"
#include "foundation/standins/standins_ui.h"
#include "foundation/upward.h"
#include "frontend/connect_frontend.h"
#include "frontend/setting.h"
#include "tests/engine/drawing.h"

#include <SDL_image.h>

#include <fstream>

namespace {

// Artwork as it comes from an artist's tool: the stand-ins of a screen, without their clear edges, in one sheet.
class PackedArtwork : public GameTest {
protected:
    PackedArtwork() {
        addSharedStandIns();
        connectFrontend();
        files().addSearchFolder(folder_.path());
    }

    // Fills the sheet in rows from left to right. The plist gives each frame's width and height as
    // they are before turning, while the room it takes in the sheet is that of the turned frame:
    // one of 100 by 40 is written as {100,40} but moves x on by 40 + 2.
    void pack(const std::vector<Picture>& pictures, const std::string& name, bool rotated) {
        constexpr int width = 3000, height = 4000, gap = 2;
        const Pixels sheet(SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_ARGB8888));
        std::string frames;
        int x = 0, y = 0, rowHeight = 0;
        for (const Picture& picture : pictures) {
            const int w = static_cast<int>(picture.area.size.width), h = static_cast<int>(picture.area.size.height);
            SDL_Surface* const painted = picture.texture->surface();
            if (!painted || w < 1 || h < 1) continue;
            Pixels frame(SDL_CreateRGBSurfaceWithFormat(0, w, h, 32, SDL_PIXELFORMAT_ARGB8888));
            SDL_SoftStretchLinear(painted, nullptr, frame.get(), nullptr);
            if (rotated) frame = turned(*frame);
            // A frame of 200 at x = 2900 would end at 3100, so it opens a new row below the
            // tallest frame of the last one.
            if (x + frame->w > width) {
                x = 0;
                y += std::exchange(rowHeight, 0) + gap;
            }
            // Without this the blit would blend half-clear pixels into the empty sheet and darken
            // them; now colour and alpha are copied as they are.
            SDL_SetSurfaceBlendMode(frame.get(), SDL_BLENDMODE_NONE);
            SDL_Rect place{x, y, frame->w, frame->h};
            SDL_BlitSurface(frame.get(), nullptr, sheet.get(), &place);
            frames += formatted(
                "<key>%s</key><dict><key>frame</key><string>{{%d,%d},{%d,%d}}</string><key>offset</key>"
                "<string>{%f,%f}</string><key>sourceSize</key><string>{%f,%f}</string><key>rotated</key><%s/></dict>",
                picture.name.c_str(), x, y, w, h, picture.offset.x, picture.offset.y, picture.size.width,
                picture.size.height, rotated ? "true" : "false");
            x += frame->w + gap;
            rowHeight = std::max(rowHeight, frame->h);
        }
        ASSERT_LE(y + rowHeight, height);
        IMG_SavePNG(sheet.get(), (folder_.path() + "/" + name + ".png").c_str());
        // The stream is a temporary, so the file is flushed and closed at the end of this
        // statement, before addSheet() reads it.
        std::ofstream(folder_.path() + "/" + name + ".plist")
            << "<plist><dict><key>frames</key><dict>" << frames << "</dict></dict></plist>";
        ASSERT_TRUE(::pictures().addSheet(name + ".plist"));
    }

    std::vector<std::uint32_t> settingsOverTheMenu() {
        stage().show(upward().MainScreen());
        pass(3);
        stage().scene()->add(std::make_unique<Setting>(), 999);
        pass(2);
        std::vector<std::uint32_t> pixels(1136 * 640);
        canvas_.show(stage());
        canvas_.copyFrame(pixels.data());
        return pixels;
    }

private:
    TemporaryFolder folder_;
    SdlCanvas canvas_{1136, 640};
};

// Many of the frames lie in their sheet turned by a quarter, wherever they fit best. Nobody may see which.
TEST_F(PackedArtwork, LooksTheSameHoweverItLiesInItsSheet) {
    // The frame is dropped; this run only brings the screen's pictures into use before inUse() is
    // asked for them.
    settingsOverTheMenu();
    const std::vector<Picture> standIns = pictures().inUse();
    pack(standIns, "upright", false);
    const auto upright = settingsOverTheMenu();
    pack(standIns, "rotated", true);
    const auto rotated = settingsOverTheMenu();
    int different = 0;
    for (std::size_t i = 0; i < upright.size(); ++i) {
        // Counts colour parts, not pixels, so one pixel can count three times. A difference of 40
        // still passes, 41 counts.
        for (const int shift : {0, 8, 16}) {
            const auto part = [shift](std::uint32_t pixel) { return static_cast<int>(pixel >> shift & 255); };
            different += std::abs(part(upright[i]) - part(rotated[i])) > 40;
        }
    }
    EXPECT_LT(different, 100);
}

}  // namespace
