#pragma once

#include "cloud/chat.h"
#include "cloud/record_callbacks.h"
#include "cloud/records.h"
#include "foundation/app/host_app.h"

// A call from the game that waits for the back end's next step. Arguments that it lacks are empty.
struct Call {
    std::string method;
    HostApp::Arguments arguments;

    std::string text(std::size_t at) const;
    Texts list(std::size_t at) const;  // numbers come as texts
    Record pairs() const;              // of its last two lists: names and values
};

// What the game will be told, once it is certain.
using Reports = std::vector<std::function<void()>>;

// As the callbacks take them.
Delivery deliveryOf(const Records&);
Delivery deliveryOf(const Chat&);
