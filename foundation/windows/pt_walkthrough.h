#pragma once

#include "engine/node.h"

#include <optional>
#include <string>

class Clip;
class MSSprite;
class Progress;
class Skeleton;
class Solid;
class Text;

// One step of a tutorial: what stays bright on the dimmed screen, and who points at it. Points are on the stage.
struct Hint {
    Vec2 focus;
    Vec2 circleScale{1, 1};
    bool dimScreen = true;
    bool showRing = true;  // a ring closes in on the focus
    bool showHand = false;
    bool showPanel = false;     // the chef with the message, beside the focus
    bool panelAtFocus = false;  // the chef stands at the focus itself; no circle then
    bool showTapLabel = false;  // "Tap anywhere to continue", after a moment
    bool closeOnTap = false;    // from when that label shows
    std::string message;
    std::optional<Vec2> secondFocus;  // a second bright circle; the chef then stands beside it
    Vec2 secondScale{0.8f, 1.2f};
    Vec2 handOffset;
};

// The tutorials' overlay: it dims the level but for what the player should look at, and lets the chef explain it.
class PTWalkthrough : public Layer {
public:
    PTWalkthrough();
    ~PTWalkthrough() override;

    void ShowHint(const Hint&);
    void HideHint();
    // Heard when a tap, or the back key, has closed it.
    std::function<void()> closedByTap;

private:
    void placePanelBeside(const Node& circle);
    void turnPanel(bool chefOnLeft);
    void popUpPanel();
    void closeIn(Vec2 focus, const Hint&);
    void pointHand(Vec2 focus, Vec2 offset);
    void invite(Vec2 focus, bool closeOnTap);
    void idle();
    void close();

    Node* focusCircle_;  // these two cut holes into the dark
    Node* secondCircle_;
    Solid* dark_;
    Progress* ring_;
    MSSprite* panel_;
    Skeleton* chef_;
    Text* message_;
    Text* tapLabel_;
    MSSprite* hand_;
    TouchListener* touches_;
    Timer arrival_ = 0;
    Timer invitation_ = 0;
    bool tapToClose_ = false;
};
