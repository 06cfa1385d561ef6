/*
 * Paints six kitchen appliances as layers of filled shapes, scaled to the rectangle they are
 * given. paintAppliance wraps that rectangle in Parts, which turns fractions into positions, and
 * hands it to the painter for the shape. Later fills cover earlier ones, so the painters work from
 * back to front: body first, then the recessed area, then bars, handles or bubbles. Nothing is
 * kept between calls.
 */
#include "engine/sdl/appliances.h"

#include "engine/sdl/kitchenware.h"

using namespace painting;

namespace {

constexpr Colour white{255, 255, 255, 255};

void paintMachine(Paper& paper, Parts p, Colour colour) {
    const Shape body = box(p.part(0.03f, 0.03f, 0.94f, 0.94f), 12);
    shadowBelow(paper, body);
    paintBody(paper, body, colour);
    // The panel ends at 0.16 + 0.56 = 0.72, which leaves the strip around 0.84 free for the two
    // lamps and the slot.
    paper.fill(box(p.part(0.09f, 0.16f, 0.82f, 0.56f), 8), darker(colour, 0.5f), darker(colour, 0.3f));
    paper.fill(disc(p.at(0.16f, 0.84f), p.upright(0.045f)), {120, 235, 120, 255});
    paper.fill(disc(p.at(0.27f, 0.84f), p.upright(0.045f)), {255, 205, 90, 255});
    paper.fill(line(p.at(0.55f, 0.84f), p.at(0.86f, 0.84f), p.upright(0.05f)), faded(white, 0.5f));
}

void paintOven(Paper& paper, Parts p, Colour colour) {
    const Shape body = box(p.part(0.03f, 0.03f, 0.94f, 0.94f), 10);
    const Shape window = box(p.part(0.11f, 0.13f, 0.78f, 0.54f), 8);
    shadowBelow(paper, body);
    paintBody(paper, body, colour);
    // The frame is the window grown by 3. It has to come first, as the window then covers all but
    // its border.
    paper.fill(grown(window, 3), darker(colour, 0.45f));
    paper.fill(window, {52, 30, 30, 255}, {122, 58, 34, 255});
    paper.fill(line(p.at(0.15f, 0.76f), p.at(0.85f, 0.76f), p.upright(0.06f)), lighter(colour, 0.6f));
    for (const float x : {0.25f, 0.5f, 0.75f})
        paper.fill(disc(p.at(x, 0.88f), p.upright(0.035f)), darker(colour, 0.5f));
}

void paintGrill(Paper& paper, Parts p, Colour colour) {
    const Shape body = box(p.part(0.02f, 0.03f, 0.96f, 0.92f), 10);
    const Shape fire = box(p.part(0.07f, 0.20f, 0.86f, 0.68f), 6);
    shadowBelow(paper, body);
    paintBody(paper, body, colour);
    paper.fill(fire, {58, 28, 28, 255}, {116, 44, 30, 255});
    for (int bar = 0; bar < 8; ++bar) {
        // The bars run from 0.11 to 0.11 + 7 * 0.11 = 0.88, inside the fire, which spans 0.07 to
        // 0.93.
        const float x = 0.11f + 0.11f * static_cast<float>(bar);
        paper.fill(line(p.at(x, 0.22f), p.at(x, 0.86f), 4), lighter(colour, 0.25f), darker(colour, 0.3f));
    }
}

void paintDoor(Paper& paper, Parts p, Colour colour) {
    const Shape window = box(p.part(0.09f, 0.12f, 0.82f, 0.66f), 8);
    // The window is cut out of the body because its glass is nearly transparent. With an alpha of
    // 60 to 70 it would otherwise show the door's own colour instead of what was painted behind
    // the door.
    paintBody(paper, box(p.part(0.03f, 0.03f, 0.94f, 0.94f), 10) - window, colour);
    paper.fill(window, {90, 40, 30, 70}, {235, 130, 50, 60});
    paper.fill(line(p.at(0.25f, 0.87f), p.at(0.75f, 0.87f), p.upright(0.06f)), lighter(colour, 0.6f));
}

void paintFridge(Paper& paper, Parts p, Colour colour) {
    const Shape body = box(p.part(0.03f, 0.03f, 0.94f, 0.94f), 12);
    // Ends at 0.11 + 0.68 = 0.79, narrower than the oven's window, to leave room for the upright
    // handle at 0.88.
    const Shape window = box(p.part(0.11f, 0.13f, 0.68f, 0.72f), 8);
    shadowBelow(paper, body);
    paintBody(paper, body, colour);
    paper.fill(grown(window, 3), darker(colour, 0.35f));
    paper.fill(window, {120, 180, 230, 255}, {226, 246, 255, 255});
    paper.fill(line(p.at(0.88f, 0.32f), p.at(0.88f, 0.68f), 5), lighter(colour, 0.7f));
}

void paintFryer(Paper& paper, Parts p, Colour colour) {
    const Shape body = box(p.part(0.02f, 0.03f, 0.96f, 0.92f), 10);
    const Shape oil = box(p.part(0.09f, 0.30f, 0.82f, 0.57f), 7);
    shadowBelow(paper, body);
    paintBody(paper, body, colour);
    paper.fill(grown(oil, 2), darker(colour, 0.5f));
    paper.fill(oil, {170, 104, 20, 255}, {232, 172, 52, 255});
    // Fixed places, all within the oil (0.09 to 0.91 across, 0.30 to 0.87 along the other axis),
    // so a change to the oil's box has to keep them inside.
    for (const Vec2 bubble :
         {p.at(0.2f, 0.42f), p.at(0.28f, 0.74f), p.at(0.56f, 0.54f), p.at(0.8f, 0.72f), p.at(0.76f, 0.4f)})
        paper.fill(rim(disc(bubble, 4), 1.3f), {255, 236, 170, 200});
    paintBody(paper, line(p.at(0.5f, 0.28f), p.at(0.5f, 0.08f), 10), {200, 70, 60, 255});
}

}  // namespace

void paintAppliance(Paper& paper, StandIn::Shape shape, Rect where, Colour colour) {
    const Parts place{where};
    switch (shape) {
        using enum StandIn::Shape;
        case Machine:
            return paintMachine(paper, place, colour);
        case Oven:
            return paintOven(paper, place, colour);
        case Door:
            return paintDoor(paper, place, colour);
        case Fridge:
            return paintFridge(paper, place, colour);
        case Grill:
            return paintGrill(paper, place, colour);
        case Fryer:
            return paintFryer(paper, place, colour);
        // Other shapes leave the paper untouched. A new appliance without a case of its own ends
        // here too, and nothing is painted.
        default:
            return;
    }
}
