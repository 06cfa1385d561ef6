/*
 * Lays out a text in lines and shows it as one picture. splitIntoPieces() measures the pieces
 * between which a line may break, arrange() makes lines of them at a size that suits the box and
 * the overflow, and paint() writes these into a texture. Changes that affect the layout run
 * arrange() at once, while those that affect only the look just drop the picture. draw() paints it
 * again when it is next needed, so a series of changes costs one painting.
 */
#include "engine/text.h"

#include "engine/canvas.h"
#include "engine/letters.h"
#include "engine/sdl/fonts.h"
#include "engine/sdl/texture.h"
#include "engine/sprite.h"

#include <algorithm>
#include <cmath>

namespace {

// In parts of the letters' height.
constexpr float lineDistance = 1.15f;
constexpr float belowBaseLine = 0.15f;  // so that capital letters stand in the middle of their line
constexpr float margin = 0.45f;         // for accents, tails and vowel signs

constexpr float smallestLetters = 4;
constexpr float pixelsPerPoint = 2;  // stays sharp on a canvas larger than the stage
constexpr float mostPixels = 4096;

}  // namespace

Text::Text(const std::string& text, const std::string& font, float points) : text_(text), font_(font), points_(points) {
    setAnchor({0.5f, 0.5f});
    splitIntoPieces();
    arrange();
}

void Text::setText(const std::string& text) {
    if (text == text_) return;
    text_ = text;
    // Only a new text needs its pieces measured again; the other setters reuse them.
    splitIntoPieces();
    arrange();
}

void Text::setBox(Size box) {
    if (box == box_) return;
    box_ = box;
    arrange();
}

void Text::setOverflow(Overflow overflow) {
    if (overflow == overflow_) return;
    overflow_ = overflow;
    arrange();
}

void Text::setAlignment(Across across, Upright upright) {
    // The lines' offsets from the left are painted into the picture, whereas the upright alignment
    // only moves the whole picture in draw().
    if (across != across_) picture_ = {};
    across_ = across;
    upright_ = upright;
}

void Text::setOutline(Colour colour, int width) {
    if (colour == outline_ && width == outlineWidth_) return;
    outline_ = colour;
    outlineWidth_ = width;
    picture_ = {};
}

void Text::setLineSpacing(float points) {
    if (points == lineSpacing_) return;
    lineSpacing_ = points;
    arrange();
}

void Text::setBold(bool bold) {
    if (bold == bold_) return;
    bold_ = bold;
    picture_ = {};
}

void Text::setColour(Colour colour) {
    // The colour is painted into the letters, so a change costs a new picture. Opacity is applied
    // in draw() and costs none.
    if (colour == this->colour()) return;
    Node::setColour(colour);
    picture_ = {};
}

void Text::splitIntoPieces() {
    pieces_.clear();
    const std::u32string letters = toLetters(text_);
    const auto add = [&](std::size_t from, std::size_t to, std::size_t next, bool endsLine) {
        Piece piece;
        piece.text = toUtf8(std::u32string_view(letters).substr(from, to - from));
        piece.gap = toUtf8(std::u32string_view(letters).substr(to, next - to));
        // Widths are for letters one point high and are multiplied by the size later: 5 at 20
        // points is 100. So trying out sizes needs no new measuring.
        piece.width = widthOfLine(piece.text, font_);
        piece.gapWidth = piece.gap.empty() ? 0 : widthOfLine(piece.gap, font_);
        piece.endsLine = endsLine;
        pieces_.push_back(std::move(piece));
    };

    std::size_t start = 0;
    for (std::size_t i = 0; i < letters.size(); ++i) {
        if (letters[i] == '\n') {
            // Added even when empty, so that a blank line keeps its place. "a\n\nb" gives three
            // lines, but a single line break at the very end adds none.
            add(start, i, i, true);
            start = i + 1;
        } else if (letters[i] == ' ' || letters[i] == 0x200B) {
            // A run of blanks, or of zero-width spaces, becomes the gap behind the piece, which
            // linesOf() leaves out where the line breaks.
            std::size_t next = i;
            while (next < letters.size() && letters[next] == letters[i]) ++next;
            // Blanks right before a line break stay in the piece's text and count in its width.
            if (next < letters.size() && letters[next] == '\n') continue;
            add(start, i, next, false);
            start = next;
            // The loop's own increment then lands on `next`.
            i = next - 1;
        } else if (i > start && mayBreakBetween(letters[i - 1], letters[i])) {
            add(start, i, i, false);
            start = i;
        }
    }
    if (start < letters.size()) add(start, letters.size(), letters.size(), false);
}

std::vector<Text::Line> Text::linesOf(float points) const {
    std::vector<Line> lines(1);
    // The piece before on the same line; null at the start of a line, where neither a gap nor a
    // break is wanted.
    const Piece* before = nullptr;
    for (const Piece& piece : pieces_) {
        if (before && before->endsLine) {
            lines.emplace_back();
            before = nullptr;
        }
        const float gap = before ? before->gapWidth : 0;
        // With a box 100 wide and 10 points, widths of 6 and 4 with a gap of 0.3 come to 103, so
        // the second piece starts a new line. The first piece of a line isn't tested: one that is
        // too wide stands alone and sticks out. The 0.01 forgives rounding.
        if (before && box_.width > 0 && (lines.back().width + gap + piece.width) * points > box_.width + 0.01f) {
            lines.emplace_back();
            before = nullptr;
        }
        if (before) lines.back().text += before->gap;
        lines.back().text += piece.text;
        lines.back().width += (before ? gap : 0) + piece.width;
        before = &piece;
    }
    return lines;
}

float Text::heightOf(std::size_t lines, float points) const {
    // Needs at least one line, as 0 - 1 would wrap; linesOf() always returns one. Three lines at
    // 20 points without extra spacing take 20 + 2 * 23 = 66.
    return points + static_cast<float>(lines - 1) * (points * lineDistance + lineSpacing_);
}

bool Text::fits(float points) const {
    const auto lines = linesOf(points);
    if (box_.height > 0 && heightOf(lines.size(), points) > box_.height + 0.01f) return false;
    // Needed although linesOf() breaks lines, because a single piece can be wider than the box.
    return box_.width <= 0 || std::all_of(lines.begin(), lines.end(),
                                          [&](const Line& line) { return line.width * points <= box_.width + 0.01f; });
}

void Text::cutToBox() {
    const auto lineOf = [this](std::u32string_view letters) {
        const std::string text = toUtf8(letters);
        return Line{text, widthOfLine(text, font_)};
    };
    const auto tooWide = [this](const Line& line) {
        return box_.width > 0 && line.width * points_ > box_.width + 0.01f;
    };
    // The longest beginning that fits, with this behind it; at least one letter.
    const auto fitting = [&](const std::u32string& letters, const std::u32string& end) {
        // Starting at one letter guarantees progress even in a box narrower than that. Afterwards
        // the cut moves back while the first letter left out is a mark, so that it isn't parted
        // from the letter it belongs to.
        std::size_t count = 1;
        while (count < letters.size() && !tooWide(lineOf(letters.substr(0, count + 1) + end))) ++count;
        while (count > 1 && count < letters.size() && isMark(letters[count])) --count;
        return letters.substr(0, count);
    };

    for (std::size_t i = 0; i < lines_.size(); ++i) {
        // The last line with room is the one after which another would be too much: at 20 points
        // and a height of 50, two lines take 43 and three 66, so the second is the last.
        const bool last = box_.height > 0 && heightOf(i + 2, points_) > box_.height + 0.01f;
        if (!tooWide(lines_[i]) && !(last && i + 1 < lines_.size())) continue;
        std::u32string letters = toLetters(lines_[i].text);
        if (last) {
            // The start of the next line is joined on, so that the room left in this one is filled
            // before the ellipsis.
            if (i + 1 < lines_.size()) letters += U' ' + toLetters(lines_[i + 1].text);
            lines_[i] = lineOf(fitting(letters, U"…") + U"…");
            lines_.resize(i + 1);
            return;
        }
        const std::u32string first = fitting(letters, U"");
        // Nothing is left over when a single letter is already too wide; going on would insert an
        // empty line.
        if (first.size() == letters.size()) continue;
        lines_[i] = lineOf(first);
        // The rest becomes the next line, which the loop visits next and cuts again if it is still
        // too wide.
        lines_.insert(lines_.begin() + static_cast<std::ptrdiff_t>(i) + 1, lineOf(letters.substr(first.size())));
    }
}

void Text::arrange() {
    shownPoints_ = points_;
    if (overflow_ == Overflow::Shrink && !fits(points_)) {
        // Halves the range until it is at most a quarter of a point; from 40 points that takes 8
        // tries. `tooLarge` is known not to fit, but the smallest size is never tested: it is used
        // even if the text sticks out.
        float fitting = smallestLetters, tooLarge = points_;
        while (tooLarge - fitting > 0.25f) {
            const float middle = (fitting + tooLarge) / 2;
            (fits(middle) ? fitting : tooLarge) = middle;
        }
        // Letters that were smaller than the smallest size from the start aren't enlarged.
        shownPoints_ = std::min(points_, fitting);
    }
    lines_ = linesOf(shownPoints_);
    if (overflow_ == Overflow::Cut) cutToBox();
    ink_ = {};
    for (const Line& line : lines_) ink_.width = std::max(ink_.width, line.width * shownPoints_);
    ink_.height = text_.empty() ? 0 : heightOf(lines_.size(), shownPoints_);
    // Where the box has no width or height, the node takes that of the lines.
    Node::setSize({box_.width > 0 ? box_.width : ink_.width, box_.height > 0 ? box_.height : ink_.height});
    picture_ = {};
}

void Text::paint() {
    const float around = shownPoints_ * margin + static_cast<float>(outlineWidth_);
    const Size size{ink_.width + 2 * around, ink_.height + 2 * around};
    std::vector<WrittenLine> written;
    for (std::size_t i = 0; i < lines_.size(); ++i) {
        const float free = ink_.width - lines_[i].width * shownPoints_;
        const float left = across_ == Across::Left ? 0 : across_ == Across::Centre ? free / 2 : free;
        // Heights count from the bottom, so a line's top is the height of itself and all lines
        // below it: 43 and 20 above the margin for two lines at 20 points. The base line lies 17
        // below that top.
        const float top = around + heightOf(lines_.size() - i, shownPoints_);
        written.push_back({lines_[i].text, {around + left, top - shownPoints_ * (1 - belowBaseLine)}});
    }
    // Large pictures get fewer pixels so that the longer side stays within the limit: at 3000
    // points the density falls from 2 to about 1.37.
    const float density = std::min(pixelsPerPoint, mostPixels / std::max(size.width, size.height));
    const Lettering look{font_, shownPoints_, bold_, colour(), outline_, static_cast<float>(outlineWidth_)};
    const auto paint = [=] { return writeLines(size, density, written, look).release(); };
    picture_ = {.name = text_, .size = size, .texture = std::make_shared<Texture>(size, paint), .area = {{0, 0}, size}};
}

void Text::draw(Canvas& canvas) {
    if (text_.empty() || opacity() == 0) return;
    if (!picture_) paint();
    const float x = across_ == Across::Left ? 0 : across_ == Across::Centre ? 0.5f : 1;
    const float y = upright_ == Upright::Bottom ? 0 : upright_ == Upright::Centre ? 0.5f : 1;
    const float around = (picture_.size.width - ink_.width) / 2;  // the picture's margin stands outside the box
    const Vec2 corner{x * (size().width - ink_.width) - around, y * (size().height - ink_.height) - around};
    // White leaves the painted colours as they are; only the opacity is taken from shade().
    canvas.picture(picture_, {corner, picture_.size}, {255, 255, 255, shade(*this).a});
}
