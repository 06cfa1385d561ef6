#include "host/desktop_window.h"

#include "engine/system.h"
#include "engine/typing.h"

#include <algorithm>
#include <stdexcept>

namespace {

constexpr double frame = 1.0 / 60;

double now() {
    return static_cast<double>(SDL_GetPerformanceCounter()) / static_cast<double>(SDL_GetPerformanceFrequency());
}

// The layouts' own shape, as large as the screen has room for.
Size comfortable() {
    constexpr Size layout{1136, 640};
    SDL_Rect room{};
    if (SDL_GetDisplayUsableBounds(0, &room) != 0) return layout;
    const auto width = static_cast<float>(room.w), height = static_cast<float>(room.h);
    const float scale = 0.9f * std::min(width / layout.width, height / layout.height);
    return {layout.width * scale, layout.height * scale};
}

}  // namespace

DesktopWindow::DesktopWindow(std::optional<Size> pixels) {
    const bool ready = SDL_Init(SDL_INIT_VIDEO) == 0;
    // SDL's last resort, which shows nothing to anybody.
    if (ready && !SDL_getenv("SDL_VIDEODRIVER") && SDL_GetCurrentVideoDriver() == std::string("offscreen")) {
        throw std::runtime_error("There is no screen here to open a window on. --picture works without one.");
    }
    if (ready) {
        const auto [width, height] = pixels ? *pixels : comfortable();
        window_.reset(SDL_CreateWindow("Food Trucks", SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED,
                                       static_cast<int>(width), static_cast<int>(height), 0));
        renderer_.reset(SDL_CreateRenderer(window_.get(), -1, 0));
    }
    if (!renderer_) throw std::runtime_error(std::string("The game can't open a window: ") + SDL_GetError() + ".");
    setSystemHandlers({
        [this](const std::string& title, const std::string& text) {
            SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_INFORMATION, title.c_str(), text.c_str(), window_.get());
        },
        [](const std::string& address) { SDL_OpenURL(address.c_str()); },
    });
}

DesktopWindow::~DesktopWindow() { setSystemHandlers({}); }

Size DesktopWindow::size() const {
    int width = 0, height = 0;
    SDL_GetWindowSize(window_.get(), &width, &height);
    return {static_cast<float>(width), static_cast<float>(height)};
}

void DesktopWindow::run(Engine& engine, GameApplication& application) {
    SdlCanvas canvas(renderer_.get());
    open_ = true;
    for (double due = now(); open_;) {
        for (SDL_Event event; SDL_PollEvent(&event);) hear(event, application);
        const double time = now();
        due = std::max(due, time - 0.1);  // after a hitch the game goes on where it was
        for (; due <= time; due += frame) engine.step(static_cast<float>(frame));
        canvas.show(engine.stage);
        SDL_Delay(static_cast<Uint32>(std::max(0.0, due - now()) * 1000) + 1);
    }
}

void DesktopWindow::hear(const SDL_Event& event, GameApplication& application) {
    switch (event.type) {
        case SDL_QUIT:
            return close();
        case SDL_MOUSEBUTTONDOWN:
            if (event.button.button != SDL_BUTTON_LEFT) return;
            pressed_ = true;
            return stage().touchBegan(0, onStage(event.button.x, event.button.y));
        case SDL_MOUSEMOTION:
            if (pressed_) stage().touchMoved(0, onStage(event.motion.x, event.motion.y));
            return;
        case SDL_MOUSEBUTTONUP:
            if (event.button.button != SDL_BUTTON_LEFT || !std::exchange(pressed_, false)) return;
            return stage().touchEnded(0, onStage(event.button.x, event.button.y));
        case SDL_KEYDOWN:
            return hearKey(event.key.keysym.sym, event.key.repeat != 0);
        case SDL_TEXTINPUT:
            return typeLetters(event.text.text);
        case SDL_WINDOWEVENT:
            if (event.window.event == SDL_WINDOWEVENT_FOCUS_LOST) rest(application);
            if (event.window.event == SDL_WINDOWEVENT_FOCUS_GAINED) goOn(application);
            return;
        default:
            return;
    }
}

void DesktopWindow::hearKey(SDL_Keycode key, bool heldDown) {
    if (key == SDLK_BACKSPACE) eraseLastLetter();
    if (key == SDLK_RETURN || key == SDLK_KP_ENTER) stopTyping();
    if ((key != SDLK_ESCAPE && key != SDLK_AC_BACK) || heldDown) return;
    if (typing()) {
        stopTyping();
    } else {
        stage().backKey();
    }
}

void DesktopWindow::rest(GameApplication& application) {
    if (std::exchange(resting_, true)) return;
    if (std::exchange(pressed_, false)) stage().touchCancelled(0);
    application.applicationDidEnterBackground();
    for (const auto& sound : audio().playing()) {
        if (!sound.paused) soundsBeforeRest_.push_back(sound.id);
    }
    audio().pauseAll();
}

void DesktopWindow::goOn(GameApplication& application) {
    if (!std::exchange(resting_, false)) return;
    application.applicationWillEnterForeground();
    for (const int sound : std::exchange(soundsBeforeRest_, {})) audio().resume(sound);
}

Vec2 DesktopWindow::onStage(int x, int y) const {
    const Size shown = size();
    const Size points = stage().size();
    return {static_cast<float>(x) / shown.width * points.width,
            (1 - static_cast<float>(y) / shown.height) * points.height};
}
