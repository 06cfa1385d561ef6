/*
 * Draws a switch whose picture, knob and caption are set together from one flag.
 */
#include "foundation/windows/on_off_switch.h"

#include "foundation/translation.h"
#include "foundation/windows/labels.h"

OnOffSwitch::OnOffSwitch(bool on)
    : label_(writeText(this, "", {}, {.font = fonts::button, .size = 25, .box = {50, 25}})),
      knob_(createTPSprite(this, "RE_PP_SoundProRound.png", {})) {
    set(on);
}

void OnOffSwitch::set(bool on) {
    setTexture(on ? "RE_PP_SoundProUp.png" : "RE_PP_SoundProBack.png");
    // The size is read after the picture was changed, because the places below are measured from
    // it. At a width of 100, on puts the knob at 85 and the caption at 38; off puts them at 15 and
    // 65.
    const auto [width, height] = size();
    knob_->setPosition(on ? width - 15 : 15, height / 2);
    label_->setPosition(on ? width / 2 - 12 : width / 2 + 15, height / 2 - 3);
    label_->setText(MultiLanguage(on ? "ON" : "OFF"));
    label_->setColour(on ? Colour{255, 255, 255} : Colour{127, 62, 50});
    label_->setOutline({14, 107, 10}, on ? 2 : 0);
}
