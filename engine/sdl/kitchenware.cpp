#include "engine/sdl/kitchenware.h"

using namespace painting;

namespace {

constexpr Colour white{255, 255, 255, 255};
constexpr Colour black{20, 10, 30, 255};

// Where things lie is told in parts of the rectangle they fill.
struct Place {
    Rect rect;

    Vec2 at(float x, float y) const { return rect.origin + Vec2{x * rect.size.width, y * rect.size.height}; }
    Rect part(float x, float y, float width, float height) const {
        return {at(x, y), {width * rect.size.width, height * rect.size.height}};
    }
    float across(float part) const { return part * rect.size.width; }
    float upright(float part) const { return part * rect.size.height; }
};

void shadowBelow(Paper& paper, const Shape& shape) { paper.blur(moved(shape, {0, -3}), faded(black, 0.35f), 7); }

// An opening or a rim: a lying ring with a darker inside.
void paintOpening(Paper& paper, Rect rect, Colour rim, Colour inside, float thickness) {
    const Shape outer = oval(rect);
    paper.fill(outer, lighter(rim, 0.35f), rim);
    paper.fill(grown(outer, -thickness), darker(inside, 0.25f), inside);
}

// A round vessel with straight or narrowing walls, from its opening down to its foot.
Shape vessel(Rect opening, Rect foot) {
    const Vec2 left{opening.origin.x, opening.centre().y}, right{opening.maxX(), opening.centre().y};
    return polygon({left, right, {foot.maxX(), foot.centre().y}, {foot.origin.x, foot.centre().y}}) + oval(foot) +
           oval(opening);
}

void paintPan(Paper& paper, Place p, Colour colour) {
    const Shape surface = oval(p.part(0.27f, 0.39f, 0.71f, 0.53f));
    const Shape body = surface + moved(surface, {0, -p.upright(0.13f)});
    const Shape handle = line(p.at(0.30f, 0.48f), p.at(0.06f, 0.24f), p.upright(0.10f));
    shadowBelow(paper, body + handle);
    paintBody(paper, handle, {120, 70, 45, 255});
    paper.fill(body, darker(colour, 0.5f), darker(colour, 0.7f));
    paper.fill(surface, lighter(colour, 0.45f), lighter(colour, 0.1f));
    paper.fill(grown(surface, -4), darker(colour, 0.35f), colour);
    paper.blur(oval(p.part(0.42f, 0.56f, 0.32f, 0.20f)), faded(white, 0.16f), 14);
}

void paintPot(Paper& paper, Place p, Colour colour) {
    const Rect opening = p.part(0.12f, 0.62f, 0.76f, 0.34f);
    const Shape body = vessel(opening, p.part(0.17f, 0.04f, 0.66f, 0.30f));
    const Shape handles = line(p.at(0.05f, 0.62f), p.at(0.95f, 0.62f), p.upright(0.11f));
    shadowBelow(paper, body);
    paintBody(paper, handles, darker(colour, 0.3f));
    paintBody(paper, body, colour);
    paintOpening(paper, opening, lighter(colour, 0.2f), darker(colour, 0.35f), 4);
}

void paintBowl(Paper& paper, Place p, Colour colour) {
    const Rect opening = p.part(0.02f, 0.48f, 0.96f, 0.48f);
    const Shape body = (oval(p.part(0.05f, 0.06f, 0.90f, 1.32f)) & box(p.part(0, 0, 1, 0.72f))) + oval(opening);
    const Shape foot = box(p.part(0.32f, 0.02f, 0.36f, 0.14f), 5);
    shadowBelow(paper, body);
    paintBody(paper, foot, darker(colour, 0.2f));
    paintBody(paper, body, colour);
    paintOpening(paper, opening, lighter(colour, 0.45f), darker(colour, 0.12f), 4);
}

void paintPlate(Paper& paper, Place p, Colour colour) {
    const Shape top = oval(p.part(0.01f, 0.14f, 0.98f, 0.84f));
    const Shape lower = moved(top, {0, -p.upright(0.07f)});
    shadowBelow(paper, lower);
    paper.fill(lower + top, darker(colour, 0.25f), darker(colour, 0.4f));
    paper.fill(top, lighter(colour, 0.6f), colour);
    const Shape hollow = grown(top, -p.upright(0.15f));
    paper.fill(hollow, darker(colour, 0.16f), darker(colour, 0.06f));
    paper.fill(moved(grown(hollow, -2), {0, -1.5f}), lighter(colour, 0.2f), lighter(colour, 0.5f));
}

void paintTray(Paper& paper, Place p, Colour colour) {
    const Shape whole = box(p.part(0.01f, 0.03f, 0.98f, 0.94f), 12);
    const Shape top = box(p.part(0.01f, 0.17f, 0.98f, 0.80f), 12);
    shadowBelow(paper, whole);
    paintBody(paper, whole, darker(colour, 0.2f));
    paper.fill(grown(top, -1.5f), lighter(colour, 0.35f), colour);
    const Shape inside = grown(top, -7);
    paper.fill(inside, darker(colour, 0.35f), darker(colour, 0.15f));
}

void paintGlass(Paper& paper, Place p, Colour colour) {
    const Rect opening = p.part(0.06f, 0.80f, 0.88f, 0.18f);
    const Shape walls = vessel(opening, p.part(0.20f, 0.02f, 0.60f, 0.14f));
    const Shape drink = grown(walls, -3) & box(p.part(0, 0, 1, 0.74f));
    const Shape straw = line(p.at(0.50f, 0.30f), p.at(0.78f, 0.97f), p.across(0.09f));
    shadowBelow(paper, walls);
    paper.fill(walls, {255, 255, 255, 120}, {225, 240, 255, 150});
    paper.fill(straw, {255, 110, 130, 255});
    paper.fill(drink, faded(lighter(colour, 0.25f), 0.93f), faded(darker(colour, 0.1f), 0.95f));
    paper.fill(oval(p.part(0.13f, 0.68f, 0.74f, 0.12f)), lighter(colour, 0.5f));
    paper.fill(rim(oval(opening), 1.6f), {255, 255, 255, 230});
    paper.fill(line(p.at(0.24f, 0.22f), p.at(0.19f, 0.62f), p.across(0.07f)), {255, 255, 255, 130});
}

void paintCup(Paper& paper, Place p, Colour colour) {
    const Rect opening = p.part(0.04f, 0.64f, 0.70f, 0.30f);
    const Shape body = vessel(opening, p.part(0.14f, 0.04f, 0.50f, 0.20f));
    const Shape handle = rim(oval(p.part(0.58f, 0.26f, 0.40f, 0.44f)), p.across(0.09f));
    shadowBelow(paper, body);
    paintBody(paper, handle, colour);
    paintBody(paper, body, colour);
    paintOpening(paper, opening, lighter(colour, 0.4f), darker(colour, 0.2f), 3);
}

void paintJug(Paper& paper, Place p, Colour colour) {
    const Rect opening = p.part(0.10f, 0.78f, 0.62f, 0.20f);
    const Shape body = vessel(opening, p.part(0.06f, 0.03f, 0.70f, 0.22f));
    const Shape handle = rim(box(p.part(0.62f, 0.24f, 0.34f, 0.50f), 14), p.across(0.08f));
    shadowBelow(paper, body);
    paper.fill(handle, {235, 245, 255, 220}, {190, 210, 235, 220});
    paper.fill(body, {255, 255, 255, 150}, {215, 232, 250, 190});
    const Shape drink = grown(body, -4) & box(p.part(0, 0, 1, 0.68f));
    paper.fill(drink, lighter(colour, 0.25f), darker(colour, 0.1f));
    paper.fill(oval(p.part(0.13f, 0.60f, 0.56f, 0.15f)), lighter(colour, 0.5f));
    paper.fill(rim(oval(opening), 2), {255, 255, 255, 230});
    paper.fill(line(p.at(0.20f, 0.18f), p.at(0.22f, 0.52f), 4), {255, 255, 255, 120});
}

void paintMachine(Paper& paper, Place p, Colour colour) {
    const Shape body = box(p.part(0.03f, 0.03f, 0.94f, 0.94f), 12);
    shadowBelow(paper, body);
    paintBody(paper, body, colour);
    paper.fill(box(p.part(0.09f, 0.16f, 0.82f, 0.56f), 8), darker(colour, 0.5f), darker(colour, 0.3f));
    paper.fill(disc(p.at(0.16f, 0.84f), p.upright(0.045f)), {120, 235, 120, 255});
    paper.fill(disc(p.at(0.27f, 0.84f), p.upright(0.045f)), {255, 205, 90, 255});
    paper.fill(line(p.at(0.55f, 0.84f), p.at(0.86f, 0.84f), p.upright(0.05f)), faded(white, 0.5f));
}

void paintOven(Paper& paper, Place p, Colour colour) {
    const Shape body = box(p.part(0.03f, 0.03f, 0.94f, 0.94f), 10);
    const Shape window = box(p.part(0.11f, 0.13f, 0.78f, 0.54f), 8);
    shadowBelow(paper, body);
    paintBody(paper, body, colour);
    paper.fill(grown(window, 3), darker(colour, 0.45f));
    paper.fill(window, {90, 40, 30, 255}, {235, 130, 50, 255});
    paper.fill(line(p.at(0.15f, 0.76f), p.at(0.85f, 0.76f), p.upright(0.06f)), lighter(colour, 0.6f));
    for (const float x : {0.25f, 0.5f, 0.75f})
        paper.fill(disc(p.at(x, 0.88f), p.upright(0.035f)), darker(colour, 0.5f));
}

void paintGrill(Paper& paper, Place p, Colour colour) {
    const Shape body = box(p.part(0.02f, 0.03f, 0.96f, 0.92f), 10);
    const Shape fire = box(p.part(0.07f, 0.20f, 0.86f, 0.68f), 6);
    shadowBelow(paper, body);
    paintBody(paper, body, colour);
    paper.fill(fire, {120, 35, 25, 255}, {240, 110, 40, 255});
    for (int bar = 0; bar < 8; ++bar) {
        const float x = 0.11f + 0.11f * static_cast<float>(bar);
        paper.fill(line(p.at(x, 0.22f), p.at(x, 0.86f), 4), lighter(colour, 0.25f), darker(colour, 0.3f));
    }
}

void paintBin(Paper& paper, Place p, Colour colour) {
    const Rect opening = p.part(0.10f, 0.70f, 0.80f, 0.18f);
    const Shape body = vessel(opening, p.part(0.19f, 0.02f, 0.62f, 0.14f));
    const Shape lid = (oval(p.part(0.05f, 0.58f, 0.90f, 0.38f)) - box(p.part(0, 0, 1, 0.74f))) +
                      box(p.part(0.05f, 0.70f, 0.90f, 0.08f), 4);
    shadowBelow(paper, body);
    paintBody(paper, line(p.at(0.42f, 0.90f), p.at(0.58f, 0.90f), p.upright(0.1f)), darker(colour, 0.2f));
    paintBody(paper, body, colour);
    for (const float x : {0.32f, 0.5f, 0.68f}) {
        paper.fill(line(p.at(0.5f + (x - 0.5f) * 0.8f, 0.16f), p.at(x, 0.60f), 4), faded(darker(colour, 0.5f), 0.6f));
    }
    paintBody(paper, lid, lighter(colour, 0.15f));
}

// Soft food: a fried egg, a pancake, sauce, dough.
void paintBlob(Paper& paper, Place p, Colour colour) {
    const Shape blob = oval(p.part(0.06f, 0.10f, 0.74f, 0.76f)) + oval(p.part(0.36f, 0.20f, 0.60f, 0.72f)) +
                       oval(p.part(0.20f, 0.02f, 0.56f, 0.60f));
    paper.fill(blob, darker(colour, 0.25f));
    paper.fill(moved(grown(blob, -1), {0, 1}), lighter(colour, 0.35f), colour);
}

}  // namespace

void paintBody(Paper& paper, const Shape& shape, Colour colour) {
    paper.fill(shape, darker(colour, 0.5f));
    const Shape inner = grown(shape, -2);
    paper.fill(inner, lighter(colour, 0.22f), darker(colour, 0.14f));
    paper.fill(inner - moved(inner, {0, -3}), faded(white, 0.4f));
}

void paintKitchenware(Paper& paper, StandIn::Shape shape, Rect where, Colour colour) {
    const Place place{where};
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
        case Machine:
            return paintMachine(paper, place, colour);
        case Oven:
            return paintOven(paper, place, colour);
        case Grill:
            return paintGrill(paper, place, colour);
        case Bin:
            return paintBin(paper, place, colour);
        case Blob:
            return paintBlob(paper, place, colour);
        default:
            return;
    }
}
