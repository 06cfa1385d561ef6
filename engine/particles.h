#pragma once

#include "engine/node.h"
#include "engine/value.h"

#include <vector>

// Sparks, steam and snow, described by a property list. Without a description it shows a plain twinkle that suits its name.
class Particles : public Node {
public:
    // Where emitted particles hang: Free stay on the stage when the emitter moves, Relative follow its parent,
    // Grouped follow the emitter.
    enum class Movement { Free, Relative, Grouped };

    explicit Particles(const std::string& file);
    explicit Particles(const Value& description);

    void start();    // from the beginning
    void stop();     // no new ones; those in the air live on
    bool emitting() const { return emitting_; }
    void setMovement(Movement movement) { movement_ = movement; }
    void setColours(Colour start, Colour end);
    void setRemovesItself(bool removes) { removesItself_ = removes; }  // once the last particle is gone

    void update(float seconds) override;
    void draw(Canvas&) override;

private:
    struct Look {
        int most = 30;
        float seconds = -1;  // how long it emits; below 0 for ever
        float life = 1, lifeVariance = 0.3f;
        float angle = 90, angleVariance = 30;
        float speed = 60, speedVariance = 20;
        Vec2 gravity;
        Vec2 spread;
        float startSize = 14, startSizeVariance = 4, endSize = 4;
        Colour start, end{255, 255, 255, 0};
        bool glows = true;
    };
    struct Particle {
        Vec2 at, speed, home;
        float size = 0, sizeChange = 0, age = 0, life = 1;
    };

    void read(const Value& description);
    void emit();

    Look look_;
    std::vector<Particle> particles_;
    Movement movement_ = Movement::Free;
    bool emitting_ = true;
    bool removesItself_ = false;
    float emittedFor_ = 0;
    float due_ = 0;
};
