#pragma once

#include "foundation/windows/window.h"

#include <vector>

// The 32 languages to choose from. A choice starts the game anew at the main menu, so that every text changes.
class LanguageSelection : public Window {
public:
    static constexpr int windowTag = 101221;  // in the settings

    LanguageSelection();

private:
    void createScrollNew();
    void markCurrent();
    void LangBTNPressed(int language);

    Text* title_;
    std::vector<MSSprite*> buttons_;  // by language
};
