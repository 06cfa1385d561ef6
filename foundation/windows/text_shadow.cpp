/*
 * The copy is a child of the text, drawn behind it, so it moves along with it.
 */
#include "foundation/windows/text_shadow.h"

void addShadow(Text* text, Colour colour, Vec2 offset, int outlineWidth) {
    // Alpha is applied to the whole node as opacity, and the colours of letters and outline stay
    // opaque.
    const Colour opaque{colour.r, colour.g, colour.b};
    Text* const shadow = text->add(std::make_unique<Text>(text->text(), text->font(), text->shownPoints()), -1);
    shadow->setBox(text->box());
    shadow->setAlignment(Across::Centre);
    shadow->setLineSpacing(text->lineSpacing());
    shadow->setColour(opaque);
    shadow->setOutline(opaque, outlineWidth);
    shadow->setOpacity(colour.a);
    shadow->setPosition(Vec2{text->size().width / 2, text->size().height / 2} + offset);
}
