#pragma once

#include "engine/geometry.h"

#include <map>
#include <memory>
#include <string>
#include <vector>

// Pixels that a canvas can draw. What they are made of is the canvas's business.
class Texture;

// A picture as sprites show it: a whole file, or one frame of a sheet.
struct Picture {
    std::string name;
    Size size;  // as the artist drew it, before a sheet trimmed it
    std::shared_ptr<Texture> texture;
    Rect area;             // the part of the texture, in its pixels, measured from the top left
    bool rotated = false;  // lies in the sheet turned by 90 degrees clockwise
    Vec2 offset;           // how far the trimmed part's middle lies from the picture's middle

    explicit operator bool() const { return texture != nullptr; }

    // The part that its sheet kept, in the picture's own points, whose (0, 0) is the lower left corner.
    Rect kept() const;
    // From the texture's pixels to those points.
    Affine fromTexture() const;
    // Where one of those points lies in the texture, 0 to 1 from its top left.
    Vec2 inTexture(Vec2 own) const;
    // What lies in a box of those points, as a picture of its own.
    Picture piece(Rect) const;
};

// Pictures shown one after the other.
struct Animation {
    std::vector<Picture> pictures;
    float secondsPerPicture = 0;
};

// Finds pictures by name: in the sheets that were added, among the files, or as a stand-in drawn by the engine
// where the artwork is missing (engine/standins.h).
class Pictures {
public:
    Pictures();
    ~Pictures();

    // A sheet is a property list with a picture beside it. False, with a line in the log, when either is unreadable.
    bool addSheet(const std::string& propertyList);
    bool hasSheet(const std::string& propertyList) const;

    Picture frame(const std::string& name) const;  // from a sheet
    Picture file(const std::string& nameOrPath);   // from a picture file
    Picture standIn(const std::string& name);
    Picture find(const std::string& name);  // the first of these that there is

    // Those that somebody holds, to show them now or later; of a sheet one stands for all.
    std::vector<Picture> inUse() const;
    // Frees the pixels of all pictures that nobody holds. They come back when they are drawn again.
    void letGoOfUnused();

    // Numbered pictures: `pattern` holds one %d.
    Animation animation(const std::string& pattern, int first, int last, float secondsPerPicture);

private:
    struct State;
    std::unique_ptr<State> state_;
};
