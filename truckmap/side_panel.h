#pragma once

#include "engine/node.h"

class UI_TopPanel;

// Down the right edge of the map: the buttons of the store, the offers and what there is to do every day.
class SidePanel : public Node {
public:
    static Vec2 placeOf(int popupId);  // of its button, on the stage

    explicit SidePanel(UI_TopPanel&);
};
