/*
 * Opens the game's window with SDL and turns what SDL reports into calls on a Device. The
 * constructor makes the window and renderer and points the system handlers for messages and links
 * at them; the destructor takes the handlers away again. Each round of run places the picture,
 * hears the waiting events, lets the device pass the time since the last round, and then either
 * draws or sleeps a little. The steps share shown_, which must be set before events are heard,
 * because positions of the mouse are measured against it.
 */
#include "host/desktop_window.h"

#include "engine/system.h"
#include "engine/typing.h"

#include <unistd.h>

#include <algorithm>
#include <csignal>
#include <stdexcept>
#include <utility>

namespace {

// Seconds from a counter with an arbitrary start, so only the difference between two calls means
// anything.
double now() {
    return static_cast<double>(SDL_GetPerformanceCounter()) / static_cast<double>(SDL_GetPerformanceFrequency());
}

// The layouts' own shape, as large as the screen has room for.
Size comfortable() {
    constexpr Size layout{1136, 640};
    SDL_Rect room{};
    if (SDL_GetDisplayUsableBounds(0, &room) != 0) return layout;
    const auto width = static_cast<float>(room.w), height = static_cast<float>(room.h);
    // The smaller ratio keeps the shape and fits both ways. With 1920 by 1040 usable, the ratios
    // are 1.69 and 1.625, so the scale is 0.9 * 1.625 = 1.4625 and the window 1661.4 by 936.
    const float scale = 0.9f * std::min(width / layout.width, height / layout.height);
    return {layout.width * scale, layout.height * scale};
}

// As one line, since nothing in the game has more.
void paste() {
    const std::unique_ptr<char, decltype(&SDL_free)> copied(SDL_GetClipboardText(), SDL_free);
    std::string line(copied ? copied.get() : "");
    // Where there is nothing but line breaks, or nothing at all, the search gives npos; adding 1
    // wraps it to 0 and the whole line goes.
    line.erase(line.find_last_not_of("\r\n") + 1);
    // Taken as unsigned, the bytes of UTF-8 letters are 128 and more; as negative numbers they
    // would be replaced along with tabs and inner line breaks.
    std::ranges::replace_if(
        line, [](unsigned char letter) { return letter < ' '; }, ' ');
    if (!line.empty()) typeLetters(line);
}

// A message box holds up the game, and is a process of its own that would ignore Ctrl+C. So it closes then, and the
// game hears of it as at any other time.
void (*interruptGame)(int) = nullptr;
pid_t game = 0;

void interrupt(int signal) {
    // A forked process inherits this handler and the value of game, but getpid gives its own
    // number, so only the box's process ends here. _exit leaves out the exit handlers it inherited
    // from the game.
    if (getpid() != game) _exit(1);
    interruptGame(signal);
}

void showBox(const std::string& title, const std::string& text, SDL_Window* window) {
    game = getpid();
    // signal tells the earlier handler only when another is set, so the default stands in for a
    // moment.
    interruptGame = std::signal(SIGINT, SIG_DFL);
    const bool isHeard = interruptGame != SIG_DFL && interruptGame != SIG_IGN && interruptGame != SIG_ERR;
    // SIG_DFL and SIG_IGN are markers and not functions that interrupt could call, so they are
    // simply put back.
    std::signal(SIGINT, isHeard ? interrupt : interruptGame);
    SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_INFORMATION, title.c_str(), text.c_str(), window);
    std::signal(SIGINT, interruptGame);
}

}  // namespace

DesktopWindow::DesktopWindow(std::optional<Size> pixels, const std::string& title) : size_(pixels.value_or(Size{})) {
    const bool ready = SDL_Init(SDL_INIT_VIDEO) == 0;
    // SDL's last resort, which shows nothing to anybody.
    if (ready && !SDL_getenv("SDL_VIDEODRIVER") && SDL_GetCurrentVideoDriver() == std::string("offscreen")) {
        throw std::runtime_error("There is no screen here to open a window on. --picture works without one.");
    }
    if (ready) {
        // The screen's bounds can be asked for only once SDL's video is up, which is why size_
        // starts out empty.
        if (!pixels) size_ = comfortable();
        window_.reset(SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED,
                                       static_cast<int>(size_.width), static_cast<int>(size_.height),
                                       SDL_WINDOW_RESIZABLE));
        renderer_.reset(SDL_CreateRenderer(window_.get(), -1, SDL_RENDERER_PRESENTVSYNC));
        // Without a renderer that waits for the refresh, any other will do; run then isn't held
        // back by the screen.
        if (!renderer_) renderer_.reset(SDL_CreateRenderer(window_.get(), -1, 0));
    }
    // One check is enough for all the steps: without SDL or a window there is no renderer either.
    if (!renderer_) throw std::runtime_error(std::string("The game can't open a window: ") + SDL_GetError() + ".");
    setSystemHandlers({
        [this](const std::string& heading, const std::string& text) { showBox(heading, text, window_.get()); },
        [](const std::string& address) { SDL_OpenURL(address.c_str()); },
    });
}

// The message handler holds this, so it has to go before the window does.
DesktopWindow::~DesktopWindow() { setSystemHandlers({}); }

void DesktopWindow::run(Device& device) {
    SdlCanvas canvas(renderer_.get());
    open_ = true;
    for (double last = now(); open_;) {
        shown_ = canvas.place(stage());
        for (SDL_Event event; SDL_PollEvent(&event);) hear(event, device);
        const double time = now();
        // The exchange gives the earlier reading and keeps the new one, so the time spent on
        // events and drawing counts in the next round.
        const bool moved = device.pass(time - std::exchange(last, time));
        // The exchange stands first so that stale_ is cleared even when the game moved; the other
        // way round, it would be skipped and cause one more drawing.
        if (std::exchange(stale_, false) || moved) {
            canvas.show(stage());  // waits for the screen's refresh, where the screen tells of it
        } else {
            // The null leaves an event that ends the wait in the queue, where the next round's
            // poll finds it. A paused game can wait 50 milliseconds, while a running one must soon
            // look at the clock again.
            SDL_WaitEventTimeout(nullptr, stage().paused() ? 50 : 1);
        }
    }
}

// Takes off the picture's corner, then scales. With shown_ at 100 and 800 wide, and size_ 1136
// wide, an x of 500 gives 400 / 800 * 1136 = 568. Beside the picture the result lies below 0 or
// beyond size_.
Vec2 DesktopWindow::pixel(int x, int y) const {
    return {static_cast<float>(x - shown_.x) / static_cast<float>(shown_.w) * size_.width,
            static_cast<float>(y - shown_.y) / static_cast<float>(shown_.h) * size_.height};
}

bool DesktopWindow::isOnGame(int x, int y) const {
    const SDL_Point at{x, y};
    return SDL_PointInRect(&at, &shown_);
}

void DesktopWindow::hearKey(const SDL_KeyboardEvent& event, Device& device) {
    const SDL_Keycode key = event.keysym.sym;
    if (key == SDLK_BACKSPACE) eraseLastLetter();
    if (key == SDLK_RETURN || key == SDLK_KP_ENTER) stopTyping();
    if (key == SDLK_v && (event.keysym.mod & KMOD_CTRL)) paste();
    // What stands above repeats while its key is held, as erasing should. What follows happens
    // once for each press, or a held F11 would switch back and forth.
    if (event.repeat) return;
    if (key == SDLK_ESCAPE || key == SDLK_AC_BACK) device.backKey();
    if (key == SDLK_F11) {
        const bool isFull = SDL_GetWindowFlags(window_.get()) & SDL_WINDOW_FULLSCREEN;
        SDL_SetWindowFullscreen(window_.get(), isFull ? 0 : SDL_WINDOW_FULLSCREEN_DESKTOP);
    }
}

void DesktopWindow::hear(const SDL_Event& event, Device& device) {
    constexpr int mouse = 0;
    switch (event.type) {
        case SDL_QUIT:
            return close();
        case SDL_MOUSEBUTTONDOWN:
            // Only a press must begin on the picture. Moves and lifts count anywhere, so that a
            // drag that ends beside it still ends; the device drops those without a press.
            if (event.button.button == SDL_BUTTON_LEFT && isOnGame(event.button.x, event.button.y))
                device.press(mouse, pixel(event.button.x, event.button.y));
            return;
        case SDL_MOUSEMOTION:
            return device.move(mouse, pixel(event.motion.x, event.motion.y));
        case SDL_MOUSEWHEEL:
            return device.turnWheel(pixel(event.wheel.mouseX, event.wheel.mouseY),
                                    {event.wheel.preciseX, event.wheel.preciseY});
        case SDL_MOUSEBUTTONUP:
            if (event.button.button == SDL_BUTTON_LEFT) device.lift(mouse, pixel(event.button.x, event.button.y));
            return;
        case SDL_KEYDOWN:
            return hearKey(event.key, device);
        case SDL_TEXTINPUT:
            return typeLetters(event.text.text);
        case SDL_WINDOWEVENT:
            // Set for every window event, so that a picture is drawn after a change of size even
            // while the game stands still.
            stale_ = true;
            if (event.window.event == SDL_WINDOWEVENT_FOCUS_LOST) device.rest();
            if (event.window.event == SDL_WINDOWEVENT_FOCUS_GAINED) device.goOn();
            return;
        default:
            return;
    }
}
