/*
 * Draws pictures on the canvas, either whole or cut into a grid of nine cells that stretch by
 * different amounts. Both kinds of node take their tint from shade() and leave their position to
 * the place already set on the canvas. For the nine cells, Cuts works out one axis at a time where
 * the picture is cut and where those cuts land, and cell() combines two axes into a box. The cells
 * then go out one by one, or gathered as triangles when the node is turned or skewed.
 */
#include "engine/sprite.h"

#include "engine/canvas.h"

#include <algorithm>
#include <array>
#include <vector>

Colour shade(const Node& node) {
    Colour colour = node.colour();
    // Clamped before the narrowing, because a cast alone would wrap: an opacity of 300 would
    // become 44 instead of 255.
    colour.a = static_cast<std::uint8_t>(std::clamp(node.opacity(), 0, 255));
    return colour;
}

Sprite::Sprite() { setAnchor({0.5f, 0.5f}); }

Sprite::Sprite(const Picture& picture) : Sprite() { setPicture(picture); }

void Sprite::setPicture(const Picture& picture) {
    picture_ = picture;
    setSize(picture.size);
}

void Sprite::setFlip(bool leftRight, bool upDown) {
    flipX_ = leftRight;
    flipY_ = upDown;
}

void Sprite::draw(Canvas& canvas) { canvas.picture(picture_, {{0, 0}, size()}, shade(*this), blend_, flipX_, flipY_); }

NineSlice::NineSlice() { setAnchor({0.5f, 0.5f}); }

NineSlice::NineSlice(const Picture& picture) : NineSlice() { setPicture(picture); }

void NineSlice::setPicture(const Picture& picture) {
    picture_ = picture;
    // The size follows the picture until setSize() has been called. The call is qualified because
    // our own setSize() would set sized_, and the next picture could then no longer bring its
    // size.
    if (!sized_) Node::setSize(picture.size);
}

void NineSlice::setSize(Size size) {
    Node::setSize(size);
    sized_ = true;
}

namespace {

// Where a side of the picture is cut, and where the cuts lie when it is stretched to `length`. In a side shorter than
// its two ends, the ends shrink.
struct Cuts {
    std::array<float, 4> picture;
    std::array<float, 4> shown;

    Cuts(float side, float length, float first, float last) {
        // Ends of 20 and 20 in a length of 30 give a part of 0.75, so the cuts are shown at 0, 15,
        // 15 and 30 and the middle vanishes. The lower bound keeps two ends of 0 from dividing by
        // zero.
        const float part = std::min(1.0f, length / std::max(first + last, 1e-3f));
        picture = {0, first, side - last, side};
        shown = {0, first * part, length - last * part, length};
    }
};

Rect cell(const std::array<float, 4>& across, std::size_t column, const std::array<float, 4>& up, std::size_t row) {
    return {{across[column], up[row]}, {across[column + 1] - across[column], up[row + 1] - up[row]}};
}

void addTriangles(std::vector<Canvas::Corner>& corners, const Picture& piece, const Rect& where, const Affine& place,
                  Colour colour) {
    const Rect kept = piece.kept();
    const auto corner = [&](float x, float y) -> Canvas::Corner {
        // x and y are in the piece's own points and are scaled to the box: in a piece 10 wide
        // shown 40 wide, x = 5 lies 20 from the box's left edge.
        const Vec2 at{where.origin.x + x / piece.size.width * where.size.width,
                      where.origin.y + y / piece.size.height * where.size.height};
        return {place.apply(at), piece.inTexture({x, y}), colour};
    };
    const auto lowerRight = corner(kept.maxX(), kept.origin.y), upperLeft = corner(kept.origin.x, kept.maxY());
    // Two triangles that share the diagonal from lower right to upper left, hence six corners for
    // four points.
    corners.insert(corners.end(), {corner(kept.origin.x, kept.origin.y), lowerRight, upperLeft,
                                   corner(kept.maxX(), kept.maxY()), lowerRight, upperLeft});
}

}  // namespace

void NineSlice::draw(Canvas& canvas) {
    if (!picture_) return;
    const Size whole = picture_.size;
    Insets insets = insets_;
    // One positive inset is enough for all four to be taken as they are, zeros included.
    if (insets.top <= 0 && insets.right <= 0 && insets.bottom <= 0 && insets.left <= 0) {
        insets = {whole.height / 3, whole.width / 3, whole.height / 3, whole.width / 3};
    }
    const Cuts across(whole.width, size().width, insets.left, insets.right);
    // Heights count from the bottom, so the bottom inset is the first end and the top one the
    // last.
    const Cuts up(whole.height, size().height, insets.bottom, insets.top);
    // Without a graphics card, turned pictures don't quite meet their neighbours, but triangles do.
    const bool turned = canvas.place().b != 0 || canvas.place().c != 0;
    std::vector<Canvas::Corner> corners;
    for (std::size_t row = 0; row < 3; ++row) {
        for (std::size_t column = 0; column < 3; ++column) {
            const Picture piece = picture_.piece(cell(across.picture, column, up.picture, row));
            const Rect where = cell(across.shown, column, up.shown, row);
            if (!piece) continue;
            if (turned)
                addTriangles(corners, piece, where, canvas.place(), shade(*this));
            else
                canvas.picture(piece, where, shade(*this));
        }
    }
    // One call draws all cells with the whole picture's texture, so the corners' texture positions
    // must refer to that one.
    if (turned) canvas.triangles(picture_.texture.get(), corners);
}
