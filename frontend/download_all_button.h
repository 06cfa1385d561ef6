#pragma once

#include "foundation/windows/ms_sprite.h"

class Progress;
class Text;

// In the settings: fetches the pictures of all trucks at once, and fills up while they come, whoever has asked for
// them. It is dimmed when nothing is missing.
class DownloadAllButton : public MSSprite {
public:
    DownloadAllButton();

    // Says what is left to fetch. The button has to be in its window by then.
    void showOffer();
    void press();

private:
    enum class State { Idle, Downloading, Unavailable };

    void showDownloading();
    void updateDownloadProgress();

    State state_ = State::Idle;
    Progress* bar_;
    Text* title_;
    Text* megabytes_;
};
