/*
 * Checks buttons, scroll views and edit boxes through touches and typing, as a player would use
 * them. Buttons add to pressed, often with different worths, so the sum tells which of them
 * answered. drag() moves a finger frame by frame and lets time pass in between, since a scroll
 * view glides on by the speed of the finger. Places are those of the screen, while what lies in a
 * scroll view is placed within its content.
 */
#include "engine/widgets.h"

#include "engine/edit_box.h"
#include "engine/typing.h"
#include "tests/support/game.h"

class WidgetsTest : public GameTest {
protected:
    static Picture picture(float width, float height) { return {.name = "test", .size = {width, height}}; }
    // A finger goes from one place to the other within so many seconds.
    void drag(Vec2 from, Vec2 to, float seconds) {
        // The time must be at least one frame, or the finger would go down and up without a move.
        // The last move lands exactly on the target, as i / frames is 1 by then.
        const int frames = static_cast<int>(seconds * 60);
        engine.stage.touchBegan(1, from);
        for (int i = 1; i <= frames; ++i) {
            engine.stage.touchMoved(1, from + (to - from) * (static_cast<float>(i) / static_cast<float>(frames)));
            pass(1 / 60.0f);
        }
        engine.stage.touchEnded(1, to);
    }

    Scene& scene = emptyScene();
    int pressed = 0;
};

TEST_F(WidgetsTest, AButtonAnswersWhenTheFingerLeavesItInside) {
    Button* button = scene.add(std::make_unique<Button>(picture(100, 50), [this] { ++pressed; }));
    button->setPosition(200, 200);
    button->setScale(2);
    tap(*button);
    // Scaled by 2, the button covers 100 to 300 and 150 to 250, so this place is inside only
    // because the scale counts.
    tap({290, 240});
    EXPECT_EQ(pressed, 2);
    tap({310, 200});
    drag({200, 200}, {400, 200}, 0.1f);
    // A second finger stays on the button while finger 1 slides off it. Only the one lifted inside
    // may press, and not before it is lifted.
    engine.stage.touchBegan(2, {200, 200});
    drag({200, 200}, {400, 200}, 0.1f);
    EXPECT_EQ(pressed, 2);
    engine.stage.touchEnded(2, {200, 200});
    EXPECT_EQ(pressed, 3);
    button->setEnabled(false);
    tap(*button);
    EXPECT_EQ(pressed, 3);
    EXPECT_EQ(button->scale(), 2);
    button->setEnabled(true);
    button->setScale(0);
    tap({300, 300});
    EXPECT_EQ(pressed, 3) << "what has shrunk to nothing is nowhere";
}

TEST_F(WidgetsTest, AScrollViewDragsGlidesAndStopsAtItsEnds) {
    ScrollView* view =
        scene.add(std::make_unique<ScrollView>(Size{300, 200}, Size{300, 1000}, ScrollView::Direction::Upright));
    drag({100, 150}, {180, 50}, 0.2f);
    EXPECT_EQ(view->offset().x, 0);
    // The finger went down by 100 and the content follows it, apart from a few points that may be
    // lost before the drag is recognised. The 80 points sideways do nothing in an upright view.
    EXPECT_GE(view->offset().y, 95);
    const float let = view->offset().y;
    pass(1);
    EXPECT_GT(view->offset().y, let + 10);

    drag({100, 20}, {100, 190}, 0.5f);
    drag({100, 20}, {100, 190}, 0.5f);
    drag({100, 20}, {100, 190}, 0.5f);
    // Dragging can pull the content past its end; let go, it returns to 0.
    EXPECT_LT(view->offset().y, 0);
    pass(1);
    EXPECT_EQ(view->offset(), Vec2());

    view->scrollTo({0, 5000}, 0.5f);
    pass(0.6f);
    // The target is cut down to the end of the content: 1000 - 200 = 800.
    EXPECT_FLOAT_EQ(view->offset().y, 800);
}

// A slow phone reports several moves of the finger at once.
TEST_F(WidgetsTest, AFlickGlidesEquallyFarOnEveryPhone) {
    constexpr float speed = 1000;  // points a second
    for (const int framesAtOnce : {1, 2, 6}) {
        for (const bool rests : {false, true}) {
            SCOPED_TRACE(testing::Message() << framesAtOnce << (rests ? ", and rests at the end" : ""));
            auto* const view = emptyScene().add(
                std::make_unique<ScrollView>(Size{1000, 200}, Size{5000, 200}, ScrollView::Direction::Across));
            const auto wait = [&] { pass(static_cast<float>(framesAtOnce) / 60); };
            Vec2 finger{800, 100};
            engine.stage.touchBegan(1, finger);
            wait();
            for (int frame = 1; frame <= 18; ++frame) {
                finger.x -= speed / 60;
                engine.stage.touchMoved(1, finger);
                // The moves come in bundles of 1, 2 or 6 with a single wait after each. The last
                // bundle has no wait, so the finger is lifted in the same moment as its last
                // moves.
                if (frame % framesAtOnce == 0 && frame < 18) wait();
            }
            if (rests) pass(0.2f);
            engine.stage.touchEnded(1, finger);
            const float let = view->offset().x;
            pass(2);
            // The finger covers 300 points in 0.3 seconds, and the glide is a fifth of the speed,
            // about 200 points, however the moves are bundled. After a rest of 0.2 seconds no
            // speed is left. The content is long enough that its end does not cut the glide short.
            EXPECT_NEAR(view->offset().x - let, rests ? 0 : speed / 5, 10);
        }
    }
}

TEST_F(WidgetsTest, ContentHearsTapsButNotDrags) {
    ScrollView* view =
        scene.add(std::make_unique<ScrollView>(Size{300, 200}, Size{300, 1000}, ScrollView::Direction::Upright));
    Node* low = view->content()->add(std::make_unique<Button>(picture(100, 100), [this] { ++pressed; }));
    low->setPosition(150, 100);
    Node* high = view->content()->add(std::make_unique<Button>(picture(100, 100), [this] { pressed += 10; }));
    high->setPosition(150, 300);

    tap({150, 100});
    EXPECT_EQ(pressed, 1);
    tap({150, 300});  // above the window
    // The finger starts and ends on the lower button, so only the dragging keeps it from being
    // pressed.
    drag({150, 130}, {150, 100}, 0.2f);
    EXPECT_EQ(pressed, 1);
    // Moves the upper button from 300 to 300 - 200 = 100, into the window and under the next tap.
    view->scrollTo({0, 200});
    tap({150, 100});
    EXPECT_EQ(pressed, 11);
}

TEST_F(WidgetsTest, OnlyWhatIsInFrontIsPressedThoughTheViewIsDragged) {
    auto* const view =
        scene.add(std::make_unique<ScrollView>(Size{300, 200}, Size{1000, 200}, ScrollView::Direction::Across));
    const auto addButton = [&](float size, int worth) {
        auto button = std::make_unique<Button>(picture(size, size), [this, worth] { pressed += worth; });
        view->content()->add(std::move(button))->setPosition(150, 100);
    };
    addButton(100, 1);
    addButton(40, 10);
    // Both buttons share this place; the small one was added later and lies in front, so it alone
    // answers. At 110 only the large one is hit, as the small one covers 130 to 170.
    tap({150, 100});
    EXPECT_EQ(pressed, 10);
    tap({110, 100});
    EXPECT_EQ(pressed, 11);

    // This node takes the tap away from the buttons beneath it, but the view below can still be
    // dragged.
    scene.add(std::make_unique<Node>())->listen({.began = [](const Touch&) { return true; }, .takesTap = true});
    tap({110, 100});
    EXPECT_EQ(pressed, 11);
    drag({150, 100}, {50, 100}, 0.2f);
    EXPECT_GT(view->offset().x, 50);
}

// A popup opens while a finger is down, holds what lies below it, and closes again.
TEST_F(WidgetsTest, AFingerThatIsLiftedUnheardIsForgotten) {
    auto* const view =
        scene.add(std::make_unique<ScrollView>(Size{300, 200}, Size{300, 1000}, ScrollView::Direction::Upright));
    Node* const button = scene.add(std::make_unique<Button>(picture(100, 50), [this] { ++pressed; }));
    button->setPosition(500, 100);
    for (const Vec2 place : {Vec2{100, 100}, Vec2{500, 100}}) {
        engine.stage.touchBegan(0, place);
        // While the tree is held, neither the view nor the button hears the finger being lifted.
        // Both must let go of it by themselves, or the button would keep its pressed look and the
        // view would ignore the next finger.
        scene.holdTree();
        engine.stage.touchEnded(0, place);
        scene.releaseTree();
    }
    EXPECT_EQ(button->scale(), 1);
    EXPECT_EQ(pressed, 0);
    drag({100, 150}, {100, 50}, 0.2f);
    EXPECT_GE(view->offset().y, 90);
}

TEST_F(WidgetsTest, AnEditBoxTakesWhatIsTypedWhileItHasTheKeyboard) {
    const auto box = [&](float y) {
        EditBox* added = scene.add(std::make_unique<EditBox>(Size{300, 40}, Picture(), "", 22.0f));
        added->setPosition(200, y);
        return added;
    };
    EditBox* name = box(100);
    EditBox* chat = box(300);
    std::string done;
    name->setMostLetters(5);
    name->onDone([&](const std::string& text) { done = text; });
    EXPECT_EQ(EditBox::focused(), nullptr);

    tap(*name);
    ASSERT_EQ(EditBox::focused(), name);
    name->textTyped("Zoë\n");
    name->textTyped("👍🏽too long");
    // The line break is left out. The limit counts code points: three for the name and two for the
    // thumb with its skin tone make 5, so nothing of "too long" fits.
    EXPECT_EQ(name->text(), "Zoë👍🏽");
    name->backspace();
    // One step back removes the thumb and its skin tone together, as they are seen as one sign.
    EXPECT_EQ(name->text(), "Zoë");

    tap(*chat);
    // Tapping another box ends the typing in the first, which then reports its text.
    EXPECT_EQ(done, "Zoë");
    EXPECT_EQ(EditBox::focused(), chat);
    tap({700, 500});
    EXPECT_EQ(EditBox::focused(), nullptr);
    tap(*chat);
    chat->onChange([&](const std::string&) { chat->remove(); });  // as a popup that closes
    typeLetters("k");
    // The box was removed inside its own callback, so it must give up the keyboard on its way out,
    // and nothing may still count as typing.
    EXPECT_EQ(EditBox::focused(), nullptr);
    EXPECT_FALSE(typing());
}
