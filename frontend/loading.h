#pragma once

#include "engine/node.h"
#include "frontend/tossing_pan.h"

#include <functional>
#include <memory>
#include <string>
#include <vector>

class Text;

using MakeScene = std::function<std::unique_ptr<Scene>()>;

// What the player sees between two screens: a pan that tosses food, a tip, and a bar that fills. A tap brings another
// tip. Meanwhile the next screen gets ready.
class Loading : public Layer {
public:
    Loading(MakeScene next, float seconds);
    void finish();  // shows the next screen now, if it is ready

private:
    void LoadingAction();
    void addCredits();
    void addBar();
    void showTip();
    void prepare(const MakeScene&);

    std::vector<std::string> tips_;
    TossingPan pan_;
    Text* tip_;
    std::unique_ptr<Scene> next_;
};

constexpr float usualSeconds = 3;
// Covers the running screen, and shows the next one after these seconds.
void showLoading(const MakeScene& next, float seconds = usualSeconds);
// From a level back to the map, now and then with an advertisement.
void leaveLevel();
