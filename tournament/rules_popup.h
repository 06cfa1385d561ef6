#pragma once

#include "foundation/windows/window.h"

// A few rules, each with its picture, and OK.
class RulesPopup : public Window {
public:
    static constexpr int overAll = 10000;  // its z

    struct Page;

protected:
    explicit RulesPopup(const Page&);
};

// How a tournament is played.
class TRM_InfoPopup : public RulesPopup {
public:
    TRM_InfoPopup();
};

// What the leagues are for.
class TRM_InfoPopup2 : public RulesPopup {
public:
    TRM_InfoPopup2();
};
