#pragma once

#include "engine/node.h"
#include "engine/particle_look.h"
#include "engine/pictures.h"
#include "engine/value.h"

#include <string>
#include <vector>

// Sparks, steam and snow, described by a property list. Without a description it shows a plain twinkle that suits its
// name.
class Particles : public Node {
public:
    // Where emitted particles hang: Free stay on the stage when the emitter moves, Relative follow its parent,
    // Grouped follow the emitter.
    enum class Movement { Free, Relative, Grouped };

    explicit Particles(const std::string& file);
    explicit Particles(const char* file) : Particles(std::string(file)) {}
    explicit Particles(const Value& description);
    // For emitters that are made often: the property list in the file or, where there is none, what remembers its name.
    static Value describe(const std::string& file);

    void start();  // from the beginning
    void stop();   // no new ones; those in the air live on
    bool emitting() const { return emitting_; }
    void setMovement(Movement movement) { movement_ = movement; }
    void setColours(Colour start, Colour end);
    void setSpread(Vec2 spread) { look_.spread = spread; }
    void setDensity(float timesAsMany) { density_ = timesAsMany; }  // as the description says

    void update(float seconds) override;
    void draw(Canvas&) override;

private:
    struct Particle {
        Vec2 home;  // where the emitter was
        Vec2 way;   // from there
        Vec2 speed;
        float startSize, endSize;
        float life;
        float age = 0;
    };

    void emit();

    ParticleLook look_;
    Picture picture_;
    std::vector<Particle> particles_;
    Movement movement_ = Movement::Free;
    bool emitting_ = true;
    float density_ = 1;
    float emittedFor_ = 0;
    float due_ = 0;  // particles, and the part of the next one
};
