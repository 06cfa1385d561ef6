#pragma once

#include "foundation/windows/window.h"

#include <string>
#include <vector>

struct HowToPage {
    struct Step {
        std::string picture;
        Vec2 at;
        std::string caption;
    };
    struct Arrow {
        std::string picture;
        Vec2 at;
        float turn = 0;
        float scale = 1;
    };

    std::vector<Step> steps;
    std::vector<Arrow> arrows;
    Colour letters{253, 255, 53};
    Colour outline{255, 0, 0};
    int promptOutlineWidth = 1;
};

// Explains an event in a few pictures, which float in from above and below with arrows between them. After two seconds
// any tap sends it away. In a tutorial that tap is a step with `tapGoesOn`.
class HowTo : public Window {
public:
    static void showHint(Window& over, const HowToPage&);

    explicit HowTo(const HowToPage&);

private:
    void enter() override;
    float leave() override;
};
