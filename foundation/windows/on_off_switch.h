#pragma once

#include "foundation/windows/ms_sprite.h"

class Text;

// Turns sound or music on and off; its knob lies on the side that holds.
class OnOffSwitch : public MSSprite {
public:
    explicit OnOffSwitch(bool on);

    void set(bool on);

private:
    Text* label_;
    MSSprite* knob_;
};
