/*
 * Times Engine::step for 2,000 sprites under 100 nodes, without drawing them. The benchmark's
 * argument says how many sprites move, so the run with 0 shows what still ones cost.
 */
#include "engine/engine.h"
#include "engine/sprite.h"

#include <benchmark/benchmark.h>

#include <memory>

namespace {

// One frame of a busy level: 2,000 sprites, some of them in motion.
void stepOfManySprites(benchmark::State& state) {
    Engine engine;
    auto scene = std::make_unique<Scene>();
    Node* station = nullptr;
    for (int i = 0; i < 2000; ++i) {
        if (i % 20 == 0) station = scene->add(std::make_unique<Node>());
        Node* sprite = station->add(std::make_unique<Sprite>());
        if (i >= state.range(0)) continue;
        const Motion squash = seq(scaleTo(0.9f, 1.2f, 0.2f).eased(Ease::InOut), scaleTo(1, 0.1f));
        // Sprite 27 waits 0.07 s before each jump, which puts the sprites of a node out of step.
        // The squash lasts as long as the jump, 0.2 + 0.1 s.
        sprite->run(forever(seq(wait(0.01f * static_cast<float>(i % 20)), both(jump(20, 0.3f), squash))));
    }
    engine.stage.show(std::move(scene));
    for (auto _ : state) engine.step(1.0f / 60);
}
BENCHMARK(stepOfManySprites)->Arg(0)->Arg(500)->Arg(2000)->Unit(benchmark::kMicrosecond);

}  // namespace
