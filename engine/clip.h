#pragma once

#include "engine/node.h"

// Shows its children only where its stencil is, or, inverted, only where it isn't.
class Clip : public Node {
public:
    explicit Clip(std::unique_ptr<Node> stencil = nullptr);

    // Hangs in the clip like a child, so that it can move. Its opacity and colour don't count, only its pictures' own.
    Node* stencil() const { return stencil_.get(); }
    void setStencil(std::unique_ptr<Node>);
    void setInverted(bool inverted) { inverted_ = inverted; }
    bool inverted() const { return inverted_; }
    // Only those points of the stencil count that are more opaque than this, 0 to 1. 1 takes the stencil's whole shape.
    void setAlphaThreshold(float threshold) { threshold_ = threshold; }
    float alphaThreshold() const { return threshold_; }

private:
    Clip* asClip() override { return this; }

    NodeRef<> stencil_;
    bool inverted_ = false;
    float threshold_ = 1;
};
