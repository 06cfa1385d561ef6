#pragma once

#include "engine/node.h"
#include "engine/pictures.h"

// A picture of which only a part shows: a bar that fills, or a pie that closes clockwise from the top.
// Motions fill it: progressTo, progressFromTo.
class Progress : public Node {
public:
    enum class Kind { Bar, Radial };

    Progress(Kind, const Picture&);

    float percent() const { return percent_; }
    void setPercent(float);
    const Picture& picture() const { return picture_; }
    void setPicture(const Picture&);
    // Where a bar starts to grow, or where a pie has its middle, in parts of the size.
    void setMidpoint(Vec2 midpoint) { midpoint_ = midpoint; }
    // A bar's growth: (1, 0) across, (0, 1) upwards, (1, 1) both.
    void setChangeRate(Vec2 rate) { changeRate_ = rate; }
    // A pie then closes anticlockwise, and a bar starts at the other end.
    void setReversed(bool reversed) { reversed_ = reversed; }

    void draw(Canvas&) override;

private:
    void drawBar(Canvas&) const;
    void drawPie(Canvas&) const;

    Kind kind_;
    Picture picture_;
    float percent_ = 0;
    Vec2 midpoint_{0.5f, 0.5f};
    Vec2 changeRate_{1, 1};
    bool reversed_ = false;
};
