/*
 * Starts the game on a simulated device, feeds it frames and keeps its clock. Each frame advances
 * both the engine and the calendar, while App watches the money around every step of the host.
 */
#include "robot/stranger/phone.h"

#include "engine/sdl/sdl_canvas.h"
#include "engine/system.h"
#include "foundation/app/host_inbox.h"
#include "game/connect.h"
#include "robot/stranger/books.h"

class Phone::App : public LocalHost {
public:
    explicit App(const BackEnd::Setup& cloud) : LocalHost([] {}, cloud) {}

    void step() override {
        // With a lag of 2 and the last answer at 10 s, the cloud is jammed until 12 s. A lag of 0
        // lets every step through.
        const bool answers = stage().seconds() >= lastAnswer_ + lag;
        if (answers) lastAnswer_ = stage().seconds();
        backEnd().setJammed(!answers);

        const Money before = money();
        LocalHost::step();
        hearHost();
        checkMoney(before, "a report of the app");
    }

    float lag = 0;

private:
    float lastAnswer_ = 0;
};

Phone::Phone(const std::string& folder, Size screen, double& calendar)
    : calendar_(calendar),
      screen_(screen),
      engine_({folder, {}}),
      device_(engine_, application_, screen),
      canvas_(std::make_unique<SdlCanvas>(static_cast<int>(screen.width) / 8, static_cast<int>(screen.height) / 8)) {
    setWallClock([this] { return static_cast<std::time_t>(calendar_); });
    const BackEnd::Setup cloud{folder.empty() ? "" : folder + "/cloud.sqlite", owner, folder};
    auto host = std::make_unique<App>(cloud);
    // Kept before the move, which leaves `host` empty.
    host_ = host.get();
    connectHost(std::move(host));
    connectGame();
    application_.applicationDidFinishLaunching(screen);
}

Phone::~Phone() {
    device_.rest();
    connectHost(nullptr);
    // The clock's function holds `this`, so it mustn't outlast the phone.
    setWallClock({});
}

void Phone::pass(float seconds) {
    constexpr float shortFrame = 1.0f / 60;
    constexpr float longFrame = 0.1f;
    // One second is two short frames, nine long ones, and short ones for the rest. Zero seconds
    // bring no frame.
    for (int frames = 0; seconds > 0; ++frames) {
        const float frame = frames < 2 || seconds < longFrame ? shortFrame : longFrame;
        engine_.step(frame);
        calendar_ += frame;
        seconds -= frame;
    }
}

void Phone::putAway(double seconds) {
    device_.rest();
    pass(0.1f);
    // The calendar jumps while the game is still in the background.
    turnCalendar(seconds);
    device_.goOn();
}

void Phone::draw() { canvas_->show(stage()); }

BackEnd& Phone::backEnd() { return host_->backEnd(); }

void Phone::setLag(float seconds) { host_->lag = seconds; }

Vec2 Phone::pixelAt(Vec2 onStage) const {
    // Pixels count from the top and the stage from the bottom, hence the flip.
    const Size points = stage().size();
    return {onStage.x / points.width * screen_.width, (1 - onStage.y / points.height) * screen_.height};
}
