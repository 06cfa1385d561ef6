#pragma once

#include "engine/node.h"
#include "engine/pictures.h"

enum class Blend { Normal, Add };

// A node's colour with its opacity, as it is drawn.
Colour shade(const Node&);

// Shows one picture. Its anchor is its middle.
class Sprite : public Node {
public:
    Sprite();
    explicit Sprite(const Picture&);

    const Picture& picture() const { return picture_; }
    // Takes the picture's size too.
    void setPicture(const Picture&);
    void setFlip(bool leftRight, bool upDown);
    void setBlend(Blend blend) { blend_ = blend; }

    void draw(Canvas&) override;

private:
    Picture picture_;
    bool flipX_ = false;
    bool flipY_ = false;
    Blend blend_ = Blend::Normal;
};

// How much of a picture's edges keeps its size when the rest stretches; all 0 means a third of each side.
struct Insets {
    float top = 0;
    float right = 0;
    float bottom = 0;
    float left = 0;
};

// A picture that stretches to any size without bending its corners: frames, buttons, bars.
class NineSlice : public Node {
public:
    NineSlice();
    explicit NineSlice(const Picture&);

    const Picture& picture() const { return picture_; }
    // Keeps a size that was set before.
    void setPicture(const Picture&);
    void setSize(Size) override;
    const Insets& insets() const { return insets_; }
    void setInsets(Insets insets) { insets_ = insets; }

    void draw(Canvas&) override;

private:
    Picture picture_;
    Insets insets_;
    bool sized_ = false;
};
