#pragma once

#include "engine/geometry.h"
#include "engine/pictures.h"
#include "engine/sprite.h"

#include <memory>
#include <span>
#include <string>

// The seam between the game and the machine that shows it: everything that is drawn goes through here.
// The same calls fill a window or a picture file.
class Canvas {
public:
    struct Corner {
        Vec2 at;       // on the stage
        Vec2 texture;  // 0 to 1 from the top left
        Colour colour;
    };

    virtual ~Canvas() = default;

    // Where the following draws' own coordinates lie on the stage.
    void setPlace(const Affine& place) { place_ = place; }
    const Affine& place() const { return place_; }

    // The picture, trimmed as its sheet has it, into `where` in own coordinates.
    virtual void picture(const Picture&, Rect where, Colour, Blend = Blend::Normal, bool flipX = false,
                         bool flipY = false) = 0;
    // Whether nothing behind the picture can be seen.
    virtual bool isSolid(const Picture&) { return false; }
    // Triangles of any shape; without a texture in plain colours.
    virtual void triangles(Texture*, std::span<const Corner>, Blend = Blend::Normal) = 0;

    // Draws between beginClip and endClip appear only where the stencil drawn between beginClip and clipContent is.
    virtual void beginClip() = 0;
    virtual void clipContent(float alphaThreshold, bool inverted) = 0;
    virtual void endClip() = 0;

protected:
    Affine place_;
};
