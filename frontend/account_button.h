#pragma once

#include "foundation/windows/ms_sprite.h"

class Text;

// In the settings: says who is signed in, and signs in or out.
class AccountButton : public MSSprite {
public:
    AccountButton();

    void refresh();
    // What it asks the player opens over `window`.
    static void press(Node& window);

private:
    MSSprite* logo_;
    Text* name_;
    Text* signOut_;
};
