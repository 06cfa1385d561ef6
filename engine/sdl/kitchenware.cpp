/*
 * Paints pots, glasses and other ware out of simple shapes in one colour and its lighter and
 * darker shades. paintKitchenware chooses the painter and hands it the target rectangle as Parts,
 * in which 0, 0 is the lower left corner and 1, 1 the upper right, so a drawing grows with its
 * rectangle, while edges given in points keep their width. Painters work from the back to the
 * front: shadow, then handles, then the body, then opening and gleam. This order matters, because
 * bodies hide the ends of the parts behind them.
 */
#include "engine/sdl/kitchenware.h"

#include "engine/sdl/appliances.h"

#include <algorithm>

using namespace painting;

namespace {

constexpr Colour white{255, 255, 255, 255};
constexpr Colour black{20, 10, 30, 255};

// An opening or a rim: a lying ring with a darker inside.
void paintOpening(Paper& paper, Rect rect, Colour rim, Colour inside, float thickness) {
    const Shape outer = oval(rect);
    paper.fill(outer, lighter(rim, 0.35f), rim);
    // Darker at the top than at the bottom, the reverse of a body, which makes it look hollow.
    // What stays visible of the outer oval is a ring as wide as the thickness.
    paper.fill(grown(outer, -thickness), darker(inside, 0.25f), inside);
}

// A round vessel with straight or narrowing walls, from its opening down to its foot.
Shape vessel(Rect opening, Rect foot) {
    // The walls run between the widest points of the two ovals, so they meet the curves without a
    // step.
    const Vec2 left{opening.origin.x, opening.centre().y}, right{opening.maxX(), opening.centre().y};
    return polygon({left, right, {foot.maxX(), foot.centre().y}, {foot.origin.x, foot.centre().y}}) + oval(foot) +
           oval(opening);
}

void paintPan(Paper& paper, Parts p, Colour colour) {
    const Shape surface = oval(p.part(0.27f, 0.39f, 0.71f, 0.53f));
    // The surface together with a lower copy of itself gives the pan its height.
    const Shape body = surface + moved(surface, {0, -p.upright(0.13f)});
    const Shape handle = line(p.at(0.30f, 0.48f), p.at(0.06f, 0.24f), p.upright(0.10f));
    shadowBelow(paper, body + handle);
    // Before the body, which covers the handle's inner end.
    paintBody(paper, handle, {120, 70, 45, 255});
    paper.fill(body, darker(colour, 0.5f), darker(colour, 0.7f));
    paper.fill(surface, lighter(colour, 0.45f), lighter(colour, 0.1f));
    // Four points smaller whatever the pan's size, so the light edge around it keeps its width.
    paper.fill(grown(surface, -4), darker(colour, 0.35f), colour);
    paper.blur(oval(p.part(0.42f, 0.56f, 0.32f, 0.20f)), faded(white, 0.16f), 14);
}

void paintPot(Paper& paper, Parts p, Colour colour) {
    const Rect opening = p.part(0.12f, 0.62f, 0.76f, 0.34f);
    const Shape body = vessel(opening, p.part(0.17f, 0.04f, 0.66f, 0.30f));
    // One bar across the whole pot. The body is painted over its middle, and the two ends are left
    // as handles.
    const Shape handles = line(p.at(0.05f, 0.62f), p.at(0.95f, 0.62f), p.upright(0.11f));
    shadowBelow(paper, body);
    paintBody(paper, handles, darker(colour, 0.3f));
    paintBody(paper, body, colour);
    paintOpening(paper, opening, lighter(colour, 0.2f), darker(colour, 0.35f), 4);
}

void paintBowl(Paper& paper, Parts p, Colour colour) {
    const Rect opening = p.part(0.02f, 0.48f, 0.96f, 0.48f);
    // The tall oval reaches from 0.06 to 1.38, so its middle is at 0.72, just where the box cuts
    // it. What is left is its lower half, closed by the opening, whose middle is at 0.48 + 0.24 =
    // 0.72 too.
    const Shape body = (oval(p.part(0.05f, 0.06f, 0.90f, 1.32f)) & box(p.part(0, 0, 1, 0.72f))) + oval(opening);
    const Shape foot = box(p.part(0.32f, 0.02f, 0.36f, 0.14f), 5);
    shadowBelow(paper, body);
    paintBody(paper, foot, darker(colour, 0.2f));
    paintBody(paper, body, colour);
    paintOpening(paper, opening, lighter(colour, 0.45f), darker(colour, 0.12f), 4);
}

void paintPlate(Paper& paper, Parts p, Colour colour) {
    const Shape top = oval(p.part(0.01f, 0.14f, 0.98f, 0.84f));
    const Shape lower = moved(top, {0, -p.upright(0.07f)});
    shadowBelow(paper, lower);
    paper.fill(lower + top, darker(colour, 0.25f), darker(colour, 0.4f));
    paper.fill(top, lighter(colour, 0.6f), colour);
    // Shrinks by the same distance on all sides, though it is taken from the height.
    const Shape hollow = grown(top, -p.upright(0.15f));
    paper.fill(hollow, darker(colour, 0.16f), darker(colour, 0.06f));
    // Two points smaller and 1.5 lower: 3.5 points of the darker hollow show at the top and half a
    // point at the bottom, like a shadow under the far edge.
    paper.fill(moved(grown(hollow, -2), {0, -1.5f}), lighter(colour, 0.2f), lighter(colour, 0.5f));
}

void paintTray(Paper& paper, Parts p, Colour colour) {
    const Shape whole = box(p.part(0.01f, 0.03f, 0.98f, 0.94f), 12);
    // Ends at the same height as the whole, 0.97, but begins at 0.17 instead of 0.03. The strip
    // between is the tray's front.
    const Shape top = box(p.part(0.01f, 0.17f, 0.98f, 0.80f), 12);
    shadowBelow(paper, whole);
    paintBody(paper, whole, darker(colour, 0.2f));
    paper.fill(grown(top, -1.5f), lighter(colour, 0.35f), colour);
    // The top was shrunk by 1.5 and this by 7, so the rim is 5.5 points wide.
    const Shape inside = grown(top, -7);
    paper.fill(inside, darker(colour, 0.35f), darker(colour, 0.15f));
}

// Shared by the glass and its fill, so a fill painted on its own into the same rectangle fits the
// glass.
Shape glassWalls(Parts p) { return vessel(p.part(0.06f, 0.80f, 0.88f, 0.18f), p.part(0.20f, 0.02f, 0.60f, 0.14f)); }

void paintGlassFill(Paper& paper, Parts p, Colour colour) {
    // Cut off at 0.74, which is also the middle of the oval below, 0.68 + 0.06. A change of the
    // level has to move both.
    const Shape drink = grown(glassWalls(p), -3) & box(p.part(0, 0, 1, 0.74f));
    paper.fill(drink, faded(lighter(colour, 0.25f), 0.93f), faded(darker(colour, 0.1f), 0.95f));
    paper.fill(oval(p.part(0.13f, 0.68f, 0.74f, 0.12f)), lighter(colour, 0.5f));
    paper.fill(line(p.at(0.24f, 0.22f), p.at(0.19f, 0.62f), p.across(0.07f)), {255, 255, 255, 130});
}

void paintGlass(Paper& paper, Parts p, Colour colour) {
    const Shape walls = glassWalls(p);
    const Shape straw = line(p.at(0.50f, 0.30f), p.at(0.78f, 0.97f), p.across(0.09f));
    shadowBelow(paper, walls);
    paper.fill(walls, {255, 255, 255, 120}, {225, 240, 255, 150});
    // Between the walls and the drink, so the part of the straw inside the drink shows only
    // faintly.
    paper.fill(straw, {255, 110, 130, 255});
    paintGlassFill(paper, p, colour);
    paper.fill(rim(oval(p.part(0.06f, 0.80f, 0.88f, 0.18f)), 1.6f), {255, 255, 255, 230});
}

void paintCup(Paper& paper, Parts p, Colour colour) {
    const Rect opening = p.part(0.04f, 0.64f, 0.70f, 0.30f);
    const Shape body = vessel(opening, p.part(0.14f, 0.04f, 0.50f, 0.20f));
    // A whole ring. Its left part disappears behind the body, which is painted after it.
    const Shape handle = rim(oval(p.part(0.58f, 0.26f, 0.40f, 0.44f)), p.across(0.09f));
    shadowBelow(paper, body);
    paintBody(paper, handle, colour);
    paintBody(paper, body, colour);
    paintOpening(paper, opening, lighter(colour, 0.4f), darker(colour, 0.2f), 3);
}

void paintJug(Paper& paper, Parts p, Colour colour) {
    const Rect opening = p.part(0.10f, 0.78f, 0.62f, 0.20f);
    const Shape body = vessel(opening, p.part(0.06f, 0.03f, 0.70f, 0.22f));
    const Shape handle = rim(box(p.part(0.62f, 0.24f, 0.34f, 0.50f), 14), p.across(0.08f));
    shadowBelow(paper, body);
    paper.fill(handle, {235, 245, 255, 220}, {190, 210, 235, 220});
    // Filled directly, because paintBody would lay a dark shape under the whole jug, and that
    // would show through the glass.
    paper.fill(body, {255, 255, 255, 150}, {215, 232, 250, 190});
    const Shape drink = grown(body, -4) & box(p.part(0, 0, 1, 0.68f));
    paper.fill(drink, lighter(colour, 0.25f), darker(colour, 0.1f));
    paper.fill(oval(p.part(0.13f, 0.60f, 0.56f, 0.15f)), lighter(colour, 0.5f));
    paper.fill(rim(oval(opening), 2), {255, 255, 255, 230});
    paper.fill(line(p.at(0.20f, 0.18f), p.at(0.22f, 0.52f), 4), {255, 255, 255, 120});
}

void paintBoard(Paper& paper, Parts p, Colour colour) {
    const Shape top = box(p.part(0.02f, 0.18f, 0.96f, 0.72f), 16);
    // The copy seven points lower is the board's thickness. The top begins at 0.18 of the height,
    // which leaves room for it from a height of about 39 points on.
    shadowBelow(paper, moved(top, {0, -7}));
    paintBody(paper, moved(top, {0, -7}), darker(colour, 0.25f));
    paintBody(paper, top, lighter(colour, 0.15f));
    paper.fill(rim(grown(top, -7), 1.5f), faded(darker(colour, 0.4f), 0.5f));
}

void paintBasket(Paper& paper, Parts p, Colour colour) {
    const Rect opening = p.part(0.02f, 0.48f, 0.96f, 0.48f);
    const Shape body = vessel(opening, p.part(0.14f, 0.03f, 0.72f, 0.26f));
    shadowBelow(paper, body);
    paintBody(paper, body, colour);
    // Begins left of the basket and ends right of it, because the strands lean by 0.3 to either
    // side and would otherwise leave the corners bare. The body, two points smaller, cuts off what
    // sticks out.
    for (float x = -0.2f; x < 1.2f; x += 0.14f) {
        const Shape weave = line(p.at(x, 0), p.at(x + 0.3f, 0.7f), 2) + line(p.at(x, 0), p.at(x - 0.3f, 0.7f), 2);
        paper.fill(weave & grown(body, -2), faded(darker(colour, 0.5f), 0.5f));
    }
    paintOpening(paper, opening, lighter(colour, 0.2f), darker(colour, 0.3f), 6);
}

// The oval's middle is at 0.30 + 0.59 = 0.89, where the box cuts it, so this is its lower half.
// The opening has its middle at the same height.
Shape gobletCup(Parts p) { return oval(p.part(0.02f, 0.30f, 0.96f, 1.18f)) & box(p.part(0, 0, 1, 0.89f)); }

void paintGobletFill(Paper& paper, Parts p, Colour colour) {
    // The level of 0.78 is again the middle of the surface oval, 0.72 + 0.06.
    paper.fill(grown(gobletCup(p), -3) & box(p.part(0, 0, 1, 0.78f)), lighter(colour, 0.25f), darker(colour, 0.1f));
    paper.fill(oval(p.part(0.08f, 0.72f, 0.84f, 0.12f)), lighter(colour, 0.5f));
}

void paintGoblet(Paper& paper, Parts p, Colour colour) {
    const Rect opening = p.part(0.02f, 0.80f, 0.96f, 0.18f);
    const Shape cup = gobletCup(p) + oval(opening);
    const Shape foot = line(p.at(0.5f, 0.10f), p.at(0.5f, 0.32f), 5) + oval(p.part(0.20f, 0.02f, 0.60f, 0.13f));
    shadowBelow(paper, cup + foot);
    // Cup and foot go in one fill. As they are half clear, two fills would show a denser patch
    // where they overlap.
    paper.fill(cup + foot, {255, 255, 255, 170}, {225, 240, 255, 210});
    paintGobletFill(paper, p, colour);
    paper.fill(rim(oval(opening), 1.6f), {255, 255, 255, 230});
}

void paintBottle(Paper& paper, Parts p, Colour colour) {
    const Shape body = box(p.part(0.12f, 0.02f, 0.76f, 0.68f), 12);
    const Shape cap = box(p.part(0.26f, 0.68f, 0.48f, 0.12f), 3) +
                      polygon({p.at(0.38f, 0.78f), p.at(0.62f, 0.78f), p.at(0.54f, 0.98f), p.at(0.46f, 0.98f)}, 1);
    shadowBelow(paper, body);
    // Before the body, which reaches up to 0.70 and hides the cap's lower edge.
    paintBody(paper, cap, lighter(colour, 0.4f));
    paintBody(paper, body, colour);
    paper.fill(box(p.part(0.18f, 0.16f, 0.64f, 0.40f), 6), faded(white, 0.75f));
}

void paintBlender(Paper& paper, Parts p, Colour colour) {
    // The jug gets a smaller rectangle of its own, and its parts count within that: its foot at
    // 0.03 lands at 0.24 + 0.72 * 0.03, about 0.26. The machine's foot reaches up to 0.28 and so
    // covers it.
    paintJug(paper, {p.part(0.14f, 0.24f, 0.86f, 0.72f)}, colour);
    const Shape foot = polygon({p.at(0.12f, 0.06f), p.at(0.86f, 0.06f), p.at(0.76f, 0.28f), p.at(0.22f, 0.28f)}, 4);
    shadowBelow(paper, foot);
    paintBody(paper, foot, {150, 160, 182, 255});
    paintBody(paper, disc(p.at(0.49f, 0.16f), p.upright(0.065f)), colour);
    paintBody(paper, box(p.part(0.20f, 0.87f, 0.58f, 0.10f), 5), {110, 118, 140, 255});
}

void paintBin(Paper& paper, Parts p, Colour colour) {
    const Rect opening = p.part(0.10f, 0.70f, 0.80f, 0.18f);
    const Shape body = vessel(opening, p.part(0.19f, 0.02f, 0.62f, 0.14f));
    // The oval without all that lies below 0.74 is the dome; the flat box is the brim under it.
    const Shape lid = (oval(p.part(0.05f, 0.58f, 0.90f, 0.38f)) - box(p.part(0, 0, 1, 0.74f))) +
                      box(p.part(0.05f, 0.70f, 0.90f, 0.08f), 4);
    shadowBelow(paper, body);
    paintBody(paper, line(p.at(0.42f, 0.90f), p.at(0.58f, 0.90f), p.upright(0.1f)), darker(colour, 0.2f));
    paintBody(paper, body, colour);
    for (const float x : {0.32f, 0.5f, 0.68f}) {
        // The lower ends stand closer together, as the walls do: a groove at 0.32 on top begins at
        // 0.5 - 0.18 * 0.8 = 0.356 below.
        paper.fill(line(p.at(0.5f + (x - 0.5f) * 0.8f, 0.16f), p.at(x, 0.60f), 4), faded(darker(colour, 0.5f), 0.6f));
    }
    paintBody(paper, lid, lighter(colour, 0.15f));
}

// Soft food: a fried egg, a pancake, sauce, dough.
void paintBlob(Paper& paper, Parts p, Colour colour) {
    const Shape blob = oval(p.part(0.06f, 0.10f, 0.74f, 0.76f)) + oval(p.part(0.36f, 0.20f, 0.60f, 0.72f)) +
                       oval(p.part(0.20f, 0.02f, 0.56f, 0.60f));
    paper.fill(blob, darker(colour, 0.25f));
    // One point smaller and one higher, so the dark edge vanishes at the top and is two points
    // wide at the bottom.
    paper.fill(moved(grown(blob, -1), {0, 1}), lighter(colour, 0.35f), colour);
}

}  // namespace

// Has to come before the shape itself. The blur fades out 3.5 points beyond the moved shape, so
// the shadow reaches about 6.5 points below the original and may leave the rectangle of the ware.
void shadowBelow(Paper& paper, const Shape& shape) { paper.blur(moved(shape, {0, -3}), faded(black, 0.35f), 7); }

// The dark shape stays visible as an edge of two points, so anything thinner than four points is
// edge alone. The last fill keeps what the inner shape has above a copy of itself three points
// lower: a light strip along its upper edges.
void paintBody(Paper& paper, const Shape& shape, Colour colour) {
    paper.fill(shape, darker(colour, 0.5f));
    const Shape inner = grown(shape, -2);
    paper.fill(inner, lighter(colour, 0.22f), darker(colour, 0.14f));
    paper.fill(inner - moved(inner, {0, -3}), faded(white, 0.4f));
}

void paintKitchenware(Paper& paper, StandIn::Shape shape, Rect where, Colour colour) {
    const Parts place{where};
    switch (shape) {
        using enum StandIn::Shape;
        case Pan:
            return paintPan(paper, place, colour);
        case Pot:
            return paintPot(paper, place, colour);
        case Bowl:
            return paintBowl(paper, place, colour);
        case Plate:
            return paintPlate(paper, place, colour);
        case Tray:
            return paintTray(paper, place, colour);
        case Glass:
            return paintGlass(paper, place, colour);
        case Cup:
            return paintCup(paper, place, colour);
        case Jug:
            return paintJug(paper, place, colour);
        case Board:
            return paintBoard(paper, place, colour);
        case Basket:
            return paintBasket(paper, place, colour);
        case Goblet:
            return paintGoblet(paper, place, colour);
        case Bottle:
            return paintBottle(paper, place, colour);
        case Blender:
            return paintBlender(paper, place, colour);
        case Bin:
            return paintBin(paper, place, colour);
        case Blob:
            return paintBlob(paper, place, colour);
        case Slab:
            // Corners follow the shorter side: at 100 by 40 they are 19.2 here, almost a half
            // circle at each end, and 6.4 for a slice.
            return paintBody(paper, box(where, std::min(where.size.width, where.size.height) * 0.48f), colour);
        case Slice:
            return paintBody(paper, box(where, std::min(where.size.width, where.size.height) * 0.16f), colour);
        case Pool:
            return paper.fill(oval(where), colour, lighter(colour, 0.3f));
        case GlassFill:
            return paintGlassFill(paper, place, colour);
        case GobletFill:
            return paintGobletFill(paper, place, colour);
        // Everything without a case of its own goes on to the appliances, including shapes added
        // later, without a warning from the compiler.
        default:
            return paintAppliance(paper, shape, where, colour);
    }
}
