#pragma once

#include "foundation/windows/window.h"
#include "minigame/carnival_progress.h"

// A level of the carnival is won: how far the player has come and, at a milestone, the present that it held.
class MiniGame_CompletePopup : public Window {
public:
    explicit MiniGame_CompletePopup(const CarnivalWin&);

private:
    void addProgress(int level);
    void CreateGiftPopup(const std::vector<Gift>&);
    void enter() override;
};
