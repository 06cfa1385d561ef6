/*
 * Paints a person as separate layers (hair behind, body, head and a face for each mood) and also
 * makes pictures of emoji. The painters share the coordinates of the whole figure, with y upwards
 * and the head's place fixed by FigurePictures::head, so the layers fit together although they are
 * cut to different areas. painted wraps a painter into a function for a Texture and works out the
 * offset of its area. picturesOf and pictureOfEmoji keep the results in static maps, so a change
 * of mood only needs another face.
 */
#include "engine/sdl/figure_painter.h"

#include "engine/sdl/fonts.h"
#include "engine/sdl/kitchenware.h"
#include "engine/sdl/texture.h"

#include <functional>
#include <map>

using namespace painting;

namespace {

constexpr Colour dark{58, 36, 50, 255};
constexpr Colour white{255, 255, 255, 255};
constexpr float middle = FigurePictures::head.x;
constexpr float headY = FigurePictures::head.y;

Rect around(float x, float y, float width, float height) { return {{x - width / 2, y - height / 2}, {width, height}}; }

Shape headShape() { return oval(around(middle, headY, 90, 88)); }

// Half of an oval's edge: a smile, a frown, a closed eye.
Shape arc(Rect rect, float width, bool lowerHalf) {
    // The cut runs exactly through the middle but leaves room for the line on the other sides. For
    // a rect from 0 to 20 and a line of 4, the lower half spans -4 to 10 and the upper half 10 to
    // 24.
    const Rect half{{rect.origin.x - width, lowerHalf ? rect.origin.y - width : rect.centre().y},
                    {rect.size.width + 2 * width, rect.size.height / 2 + width}};
    return rim(oval(rect), width) & box(half);
}

void paintHair(Paper& paper, const Shape& hair, Colour colour) {
    // The dark shape is painted first and the slightly smaller one on top leaves its edge as an
    // outline. Joined shapes must come in as one, or the outline would run between them.
    paper.fill(hair, darker(colour, 0.4f));
    paper.fill(grown(hair, -1.8f), lighter(colour, 0.22f), darker(colour, 0.06f));
}

void paintHairBehind(Paper& paper, const Figure& figure) {
    using enum Figure::Hair;
    switch (figure.cut) {
        case Long:
            return paintHair(paper, box(around(middle, 118, 112, 156), 50), figure.hair);
        case Bun:
            return paintHair(paper, disc({middle, headY + 50}, 23), figure.hair);
        case Pigtails:
            for (const float side : {-1.0f, 1.0f}) {
                // The angle changes its sign with the side, so the two tails mirror each other.
                paintHair(paper,
                          turned(oval(around(middle + side * 60, headY - 12, 34, 70)), -side * 14,
                                 {middle + side * 60, headY}),
                          figure.hair);
                paper.fill(disc({middle + side * 50, headY + 18}, 7), {255, 96, 140, 255});
            }
            return;
        case Curly:
            for (int i = 0; i < 11; ++i) {
                // Ten steps of 0.314 make 3.14, half a circle, so the curls go from one side over
                // the top to the other.
                const float angle = static_cast<float>(i) * 0.314f;
                paintHair(paper, disc({middle + std::cos(angle) * 46, headY + 6 + std::sin(angle) * 44}, 19),
                          figure.hair);
            }
            return;
        default:
            return;
    }
}

void paintClothes(Paper& paper, const Figure& figure) {
    const Colour clothes = figure.clothes;
    for (const float side : {-1.0f, 1.0f}) {
        // The arms end at -4, below the picture's edge, so their round ends do not show. The torso
        // comes later and covers the shoulders.
        paintBody(paper, line({middle + side * 44, 77}, {middle + side * 55, -4}, 30), darker(clothes, 0.1f));
    }
    paper.fill(box(around(middle, 98, 28, 34), 8), darker(figure.skin, 0.14f));
    const Shape torso = box(around(middle, 38, 104, 116), 36);
    // The neck is already painted and shows through the oval cut out here; the collar then follows
    // the edge of that cut.
    paintBody(paper, torso - oval(around(middle, 99, 40, 26)), clothes);
    paper.fill(arc(around(middle, 98, 46, 32), 5, true), lighter(clothes, 0.55f));
    // The hat also decides the clothes: with it come a neckerchief and two rows of buttons,
    // without it a single row.
    if (figure.chefsHat) {
        paintBody(paper, polygon({{middle - 19, 94}, {middle + 19, 94}, {middle, 70}}, 4), {232, 70, 66, 255});
        for (const float y : {52.0f, 34.0f, 16.0f}) {
            for (const float x : {-13.0f, 13.0f}) paper.fill(disc({middle + x, y}, 3.4f), {120, 130, 150, 255});
        }
    } else {
        for (const float y : {58.0f, 40.0f, 22.0f}) paper.fill(disc({middle, y}, 3), darker(clothes, 0.35f));
    }
}

void paintChefsHat(Paper& paper) {
    const float y = headY + 44;
    const Shape top = disc({middle - 24, y + 18}, 20) + disc({middle + 24, y + 18}, 20) + disc({middle, y + 23}, 22);
    paintBody(paper, top, white);
    paintBody(paper, box(around(middle, y, 74, 24), 6), white);
}

void paintHead(Paper& paper, const Figure& figure) {
    const Shape head = headShape();
    // The ears come before the head, which hides their inner halves.
    for (const float side : {-1.0f, 1.0f}) paintBody(paper, disc({middle + side * 44, headY - 4}, 10), figure.skin);
    paper.fill(head, darker(figure.skin, 0.4f));
    paper.fill(grown(head, -1.8f), lighter(figure.skin, 0.22f), figure.skin);
    for (const float side : {-1.0f, 1.0f}) {
        paper.blur(disc({middle + side * 27, headY - 15}, 5), {255, 110, 110, 120}, 9);
    }

    if (figure.beard) {
        const Shape mouth = oval(around(middle, headY - 22, 34, 18));
        // The beard is the lower part of a slightly larger head, from headY - 61 to headY - 15,
        // with the face and the mouth cut out. The mouth needs the gap because it belongs to
        // another layer, the face.
        paintHair(paper,
                  (grown(head, 3) & box(around(middle, headY - 38, 110, 46))) -
                      oval(around(middle, headY + 2, 74, 52)) - mouth,
                  figure.hair);
    }
    const bool bald = figure.cut == Figure::Hair::Bald;
    // Hair is what the face oval leaves of the larger head. For a bald figure the oval reaches up
    // to headY + 59, beyond the head's top at headY + 48, so hair remains only at the sides.
    // Otherwise it ends at headY + 26 and sits 6 to the right, which makes a fringe with a
    // parting.
    const Shape face = bald ? oval(around(middle, headY + 4, 84, 110)) : oval(around(middle + 6, headY - 16, 84, 84));
    paintHair(paper, (grown(head, 4) - face) & box(around(middle, headY + 26, 110, 58)), figure.hair);
    if (figure.chefsHat) paintChefsHat(paper);
}

void paintEyes(Paper& paper, Mood mood) {
    for (const float side : {-1.0f, 1.0f}) {
        const float x = middle + side * 17;
        const float y = headY + 1;
        if (mood == Mood::Happy) {
            paper.fill(arc(around(x, y - 2, 16, 16), 3.6f, false), dark);
        } else if (mood == Mood::Blinking || mood == Mood::Eating) {
            paper.fill(arc(around(x, y + 3, 14, 10), 3.2f, true), dark);
        } else {
            paper.fill(oval(around(x, y, 12, 16)), dark);
            paper.fill(disc({x + 2, y + 4}, 2.4f), white);
        }
        if (mood == Mood::Angry) {
            // The inner end lies 8 lower than the outer one, on both sides, which gives the frown.
            // Brows are added to the open eyes from above.
            paper.fill(line({x + side * 9, y + 17}, {x - side * 8, y + 9}, 4.6f), dark);
        } else if (mood == Mood::Impatient) {
            paper.fill(line({x - 8, y + 14}, {x + 8, y + 14}, 4), dark);
        }
    }
}

void paintMouth(Paper& paper, Mood mood) {
    const float y = headY - 22;
    switch (mood) {
        case Mood::Happy: {
            // The box keeps the oval's lower half and cuts it flat at y + 4: an open, laughing
            // mouth. The tongue is limited to the same shape so that it cannot stick out.
            const Shape mouth = oval(around(middle, y + 4, 32, 32)) & box(around(middle, y - 6, 40, 20));
            paper.fill(mouth, {150, 36, 50, 255});
            paper.fill(mouth & oval(around(middle, y - 12, 20, 14)), {255, 120, 130, 255});
            return;
        }
        case Mood::Eating:
            return paper.fill(oval(around(middle, y, 16, 14)), {150, 36, 50, 255});
        case Mood::Impatient:
            return paper.fill(line({middle - 9, y - 2}, {middle + 9, y + 1}, 3.8f), dark);
        case Mood::Angry:
            return paper.fill(arc(around(middle, y - 8, 26, 20), 4, false), dark);
        default:
            return paper.fill(arc(around(middle, y + 5, 26, 20), 3.8f, true), dark);
    }
}

void paintFace(Paper& paper, const Figure& figure, Mood mood) {
    // Comes first so that the flush lies under the eyes and the mouth.
    if (mood == Mood::Angry) paper.blur(oval(around(middle, headY - 4, 52, 46)), {255, 40, 30, 70}, 22);
    paintEyes(paper, mood);
    paper.fill(oval(around(middle, headY - 9, 9, 7)), darker(figure.skin, 0.2f));
    paintMouth(paper, mood);
    // Painted after the mouth so that it can hang over it, which is why it belongs to the faces
    // and not to the head.
    if (figure.moustache) {
        const float y = headY - 16;
        paintHair(paper,
                  turned(oval(around(middle - 10, y, 24, 11)), -12, {middle, y}) +
                      turned(oval(around(middle + 10, y, 24, 11)), 12, {middle, y}),
                  figure.hair);
    }
    if (figure.glasses) {
        for (const float side : {-1.0f, 1.0f}) {
            const Shape glass = disc({middle + side * 18, headY + 1}, 15);
            paper.fill(glass, {255, 255, 255, 60});
            paper.fill(rim(glass, 3), {90, 60, 110, 255});
        }
        paper.fill(line({middle - 4, headY + 2}, {middle + 4, headY + 2}, 3), {90, 60, 110, 255});
    }
}

constexpr Rect wholeFigure{{0, 0}, FigurePictures::size};
// Long hair ends at 118 - 156 / 2 = 40, just where this area begins. Anything longer would be cut
// off.
constexpr Rect aroundHead{{0, 40}, {FigurePictures::size.width, FigurePictures::size.height - 40}};
// Has to hold all that paintFace draws, brows and glasses included.
constexpr Rect aroundFace{{middle - 56, headY - 56}, {112, 112}};

Picture painted(Rect part, std::function<void(Paper&)> paint) {
    // The painter is moved into the function, so the texture can hold on to it after this call.
    // The paper gets the whole size as well as the part, which lets painters go on using the
    // figure's coordinates.
    const auto make = [part, paint = std::move(paint)] {
        Paper paper(FigurePictures::size, 2, part);
        paint(paper);
        return paper.take().release();
    };
    // The offset leads from the middle of the figure to the middle of the part. aroundHead lacks
    // the lowest 40, so its middle lies 20 higher and its offset is {0, 20}.
    return {.name = "figure",
            .size = FigurePictures::size,
            .texture = std::make_shared<Texture>(part.size, make),
            .area = {{0, 0}, part.size},
            .offset = part.centre() - wholeFigure.centre()};
}

}  // namespace

const FigurePictures& picturesOf(const Figure& figure) {
    // Keyed by address, not by content. The painters refer to the figure as well, so it has to
    // stay where it is, and later changes to it do not renew these pictures. Entries in a map do
    // not move, so returned references stay valid as more figures come in.
    static std::map<const Figure*, FigurePictures> known;
    const auto [found, isNew] = known.try_emplace(&figure);
    FigurePictures& pictures = found->second;
    if (isNew) {
        pictures.hairBehind = painted(aroundHead, [&](Paper& paper) { paintHairBehind(paper, figure); });
        pictures.body = painted(wholeFigure, [&](Paper& paper) { paintClothes(paper, figure); });
        pictures.headInFront = painted(aroundHead, [&](Paper& paper) { paintHead(paper, figure); });
        // The place in faces is the number of the mood, so the order of both has to agree. The
        // lambda copies mood because the loop goes on changing it.
        for (std::size_t mood = 0; mood < pictures.faces.size(); ++mood) {
            pictures.faces[mood] = painted(
                aroundFace, [&figure, mood](Paper& paper) { paintFace(paper, figure, static_cast<Mood>(mood)); });
        }
    }
    return pictures;
}

Picture pictureOfEmoji(const std::string& character) {
    static std::map<std::string, Picture> known;
    const auto [found, isNew] = known.try_emplace(character);
    if (isNew) {
        constexpr Size size{68, 64};
        // Takes its own copy of the text, as the texture keeps this function beyond the call.
        const auto paint = [character] { return emojiPixels(character).release(); };
        found->second = {
            .name = character, .size = size, .texture = std::make_shared<Texture>(size, paint), .area = {{0, 0}, size}};
    }
    return found->second;
}
