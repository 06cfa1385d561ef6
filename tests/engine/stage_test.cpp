/*
 * Checks drawing order, clipping, scene changes, fades and pausing by running small trees of nodes
 * on a stage and reading the outcome back as text. A Letter adds its character to a Notebook
 * instead of painting, so the order of drawing becomes a string to compare. Tests move time on
 * with pass(), and draw() starts a new Notebook, so a result holds one drawing alone.
 */
#include "engine/stage.h"

#include "engine/canvas.h"
#include "engine/clip.h"
#include "tests/support/game.h"

#include <string>

namespace {

// Writes down what is drawn, in a word.
struct Notebook : Canvas {
    void picture(const Picture&, Rect, Colour, Blend, bool, bool) override {}
    // Keeps the first corner's colour of the latest call, so there must be at least one corner.
    void triangles(Texture*, std::span<const Corner> corners, Blend) override { cover = corners[0].colour; }
    void beginClip() override { drawn += "("; }
    void clipContent(float, bool) override { drawn += ":"; }
    void endClip() override { drawn += ")"; }

    std::string drawn;
    Colour cover{0, 0, 0, 0};
    Vec2 lastPlace;
};

struct Letter : Node {
    explicit Letter(char letter) : letter_(letter) {}
    void draw(Canvas& canvas) override {
        // The cast is unchecked: a Letter may be drawn on a Notebook only.
        auto& notebook = static_cast<Notebook&>(canvas);
        notebook.drawn += letter_;
        notebook.lastPlace = canvas.place().apply({});
    }
    char letter_;
};

}  // namespace

class StageTest : public GameTest {
protected:
    static Node* letter(Node& parent, char name, int z = 0) { return parent.add(std::make_unique<Letter>(name), z); }
    Notebook draw() {
        Notebook notebook;
        engine.stage.draw(notebook);
        return notebook;
    }

    Scene& scene = emptyScene();
};

TEST_F(StageTest, DrawsInOrder) {
    Node* table = letter(scene, 'T');
    Node* cup = letter(*table, 'c', 2);
    letter(*table, 'p', 1);
    Node* shadow = letter(*table, 's', -1);
    letter(*cup, 'h')->setPosition(3, 4);
    letter(scene, 'W', -5);
    // Children with a negative z come before their parent and the others after it, by rising z: s,
    // T, p, c, with h right after its parent c.
    EXPECT_EQ(draw().drawn, "WsTpch");

    table->setPosition(100, 0);
    cup->setScale(2);
    // h is drawn last and so sets lastPlace: 100 + 2 * 3 = 106 and 2 * 4 = 8.
    EXPECT_EQ(draw().lastPlace, (Vec2{106, 8}));

    cup->setGlobalZ(2);
    shadow->setGlobalZ(3);
    letter(scene, 'F');
    // A global z moves the node alone: c and s go after F, in the order 2, 3, while h keeps its
    // turn in the tree.
    EXPECT_EQ(draw().drawn, "WTphFcs");
    cup->setGlobalZ(-1);
    EXPECT_EQ(draw().drawn, "cWTphFs");
    table->setVisible(false);
    EXPECT_EQ(draw().drawn, "WF");
}

TEST_F(StageTest, ClipsDrawTheirStencilFirst) {
    letter(scene, 'a');
    auto* clip = scene.add(std::make_unique<Clip>(std::make_unique<Letter>('S')));
    letter(*clip, 'x')->setGlobalZ(1);
    letter(*clip, 'y', -1);
    letter(*clip->add(std::make_unique<Clip>()), 'z');
    letter(scene, 'b');
    // Inside a clip a global z sorts only among the clip's content: x comes last there, yet before
    // b. The inner clip has no stencil and still draws what it holds.
    EXPECT_EQ(draw().drawn, "a(S:y(:z)x)b");
    clip->setGlobalZ(1);
    EXPECT_EQ(draw().drawn, "ab(S:y(:z)x)");
    clip->stencil()->run(moveBy({6, 0}, 1));
    pass(0.5f);
    EXPECT_NEAR(clip->stencil()->position().x, 3, 0.01f);
}

TEST_F(StageTest, ASceneIsReplacedInTheMiddleOfEverything) {
    Scene* shown = engine.stage.scene();
    int later = 0;
    for (int i = 0; i < 3; ++i) {
        Node* node = scene.add(std::make_unique<Node>());
        node->run(forever(moveBy({1, 1}, 0.01f)));
        // The three calls fall due together, and shown keeps the last scene made. The work due at
        // 0.11 s must not run, as its nodes have gone with the old scene by then.
        node->run(seq(wait(0.1f), call([&] { shown = &emptyScene(); })));
        node->every(0.11f, [&] { ++later; });
    }
    pass(0.1f);
    EXPECT_NE(engine.stage.scene(), shown) << "from the next frame on";
    pass(0.2f);
    EXPECT_EQ(engine.stage.scene(), shown);
    EXPECT_EQ(later, 0);

    // In a touch, at once.
    shown->listen({.began = [&](const Touch&) {
        Scene& next = emptyScene();
        EXPECT_EQ(engine.stage.scene(), &next);
        return true;
    }});
    tap({1, 1});
    pass(0.1f);
}

TEST_F(StageTest, FadesThroughAColour) {
    int taps = 0;
    auto next = std::make_unique<Scene>();
    Scene* expected = next.get();
    for (Scene* one : {&scene, expected}) {
        one->listen({.began = [&](const Touch&) { return ++taps > 0; }});
    }
    engine.stage.fadeTo(std::move(next), 1, {255, 255, 255});
    pass(0.25f);
    tap({1, 1});
    EXPECT_EQ(engine.stage.scene(), &scene);
    // The cover is full after half of the fade, so a quarter of a second gives half of 255.
    EXPECT_NEAR(draw().cover.a, 127, 1);
    EXPECT_EQ(draw().cover.r, 255);
    pass(0.25f);
    EXPECT_EQ(engine.stage.scene(), expected);
    EXPECT_EQ(draw().cover.a, 255);
    pass(0.5f);
    // A new Notebook has a clear cover, so zero also stands for a fade that draws nothing any
    // more.
    EXPECT_EQ(draw().cover.a, 0);
    EXPECT_EQ(taps, 0);
    tap({1, 1});
    EXPECT_EQ(taps, 1);
}

TEST_F(StageTest, PausesAllButTheWorkOfEveryStep) {
    int host = 0;
    engine.stage.everyStep([&] { ++host; });
    scene.run(moveBy({60, 0}, 1));
    engine.stage.pause();
    pass(0.5f);
    EXPECT_EQ(scene.position().x, 0);
    EXPECT_EQ(engine.stage.seconds(), 0);
    // Half a second makes 30 steps, paused or not.
    EXPECT_EQ(host, 30);
    engine.stage.resume();
    pass(0.5f);
    EXPECT_NEAR(scene.position().x, 30, 0.01f);
    EXPECT_NEAR(engine.stage.seconds(), 0.5f, 0.001f);
}
