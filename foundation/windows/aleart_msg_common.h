#pragma once

#include "foundation/windows/window.h"

#include <string>

// Tells the player in a sentence why something can't be done now, and takes them to the shop where that would help:
//
//     add(std::make_unique<AleartMsgCommon>("You do not have enough diamond.", true), 1000);
class AleartMsgCommon : public Window {
public:
    explicit AleartMsgCommon(const std::string& text = "", bool openShopOnClose = false, int shopTab = 0);

    void SetTextName(const std::string& text, bool openShopOnClose, int shopTab);

private:
    void enter() override;
    float leave() override;
    void goOn();

    Text* message_;
    bool openShopOnClose_ = false;
    int shopTab_ = 0;
};
