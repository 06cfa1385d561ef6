#pragma once

#include "engine/node.h"
#include "engine/pictures.h"

#include <string>
#include <vector>

enum class Across { Left, Centre, Right };
enum class Upright { Top, Centre, Bottom };

// A text on the stage, in any script of the game's languages. Its colour is the letters' colour, its anchor the middle.
class Text : public Node {
public:
    // What happens to a text that is too large for its box. A cut one breaks inside words, and ends in an ellipsis.
    enum class Overflow { None, Shrink, Cut };

    // `font` is a font file, or the name of a system font; what isn't there is shown in a font that is.
    Text(const std::string& text, const std::string& font, float points);

    const std::string& text() const { return text_; }
    void setText(const std::string&);
    const std::string& font() const { return font_; }
    float points() const { return points_; }            // as asked for
    float shownPoints() const { return shownPoints_; }  // after shrinking
    // Lines break at the box's width; a side of 0 is free.
    void setBox(Size);
    Size box() const { return box_; }
    void setOverflow(Overflow);
    void setAlignment(Across, Upright = Upright::Centre);
    void setOutline(Colour, int width);
    void setLineSpacing(float);  // extra points between lines
    float lineSpacing() const { return lineSpacing_; }
    void setBold(bool);
    // The letters' own extent, without the free part of the box.
    Size inkSize() const { return ink_; }
    float lastLineWidth() const { return lines_.back().width * shownPoints_; }
    void setColour(Colour) override;

    void draw(Canvas&) override;

private:
    // What stays together on a line, in points of letters one point high.
    struct Piece {
        std::string text;
        std::string gap;  // the spaces behind it
        float width = 0;
        float gapWidth = 0;
        bool endsLine = false;
    };
    struct Line {
        std::string text;
        float width = 0;
    };

    void splitIntoPieces();
    std::vector<Line> linesOf(float points) const;
    float heightOf(std::size_t lines, float points) const;
    bool fits(float points) const;
    void cutToBox();
    void arrange();
    void paint();

    std::vector<Piece> pieces_;
    std::vector<Line> lines_;
    float shownPoints_ = 0;
    Size ink_;
    Picture picture_;  // painted when it is first drawn

    std::string text_;
    std::string font_;
    float points_;
    Size box_;
    Overflow overflow_ = Overflow::None;
    Across across_ = Across::Left;
    Upright upright_ = Upright::Top;
    Colour outline_;
    int outlineWidth_ = 0;
    float lineSpacing_ = 0;
    bool bold_ = false;
};
