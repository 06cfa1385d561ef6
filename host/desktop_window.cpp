#include "host/desktop_window.h"

#include "engine/system.h"
#include "engine/typing.h"

#include <algorithm>
#include <stdexcept>
#include <utility>

namespace {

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

Vec2 pixel(int x, int y) { return {static_cast<float>(x), static_cast<float>(y)}; }

void hearKey(const SDL_KeyboardEvent& event, Device& device) {
    const SDL_Keycode key = event.keysym.sym;
    if (key == SDLK_BACKSPACE) eraseLastLetter();
    if (key == SDLK_RETURN || key == SDLK_KP_ENTER) pressEnter();
    if ((key == SDLK_ESCAPE || key == SDLK_AC_BACK) && !event.repeat) device.backKey();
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
        window_.reset(SDL_CreateWindow("Tamber Louxin", SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED,
                                       static_cast<int>(width), static_cast<int>(height), 0));
        renderer_.reset(SDL_CreateRenderer(window_.get(), -1, SDL_RENDERER_PRESENTVSYNC));
        if (!renderer_) renderer_.reset(SDL_CreateRenderer(window_.get(), -1, 0));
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

void DesktopWindow::run(Device& device) {
    SdlCanvas canvas(renderer_.get());
    open_ = true;
    for (double last = now(); open_;) {
        for (SDL_Event event; SDL_PollEvent(&event);) hear(event, device);
        const double time = now();
        if (device.pass(time - std::exchange(last, time))) {
            canvas.show(stage());  // waits for the screen's refresh, where the screen tells of it
        } else {
            SDL_Delay(1);
        }
    }
}

void DesktopWindow::hear(const SDL_Event& event, Device& device) {
    constexpr int mouse = 0;
    switch (event.type) {
        case SDL_QUIT:
            return close();
        case SDL_MOUSEBUTTONDOWN:
            if (event.button.button == SDL_BUTTON_LEFT) device.press(mouse, pixel(event.button.x, event.button.y));
            return;
        case SDL_MOUSEMOTION:
            return device.move(mouse, pixel(event.motion.x, event.motion.y));
        case SDL_MOUSEBUTTONUP:
            if (event.button.button == SDL_BUTTON_LEFT) device.lift(mouse, pixel(event.button.x, event.button.y));
            return;
        case SDL_KEYDOWN:
            return hearKey(event.key, device);
        case SDL_TEXTINPUT:
            return typeLetters(event.text.text);
        case SDL_WINDOWEVENT:
            if (event.window.event == SDL_WINDOWEVENT_FOCUS_LOST) device.rest();
            if (event.window.event == SDL_WINDOWEVENT_FOCUS_GAINED) device.goOn();
            return;
        default:
            return;
    }
}
