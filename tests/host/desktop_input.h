/*
 * Turns a player's moves into SDL events and puts them in SDL's queue, where they keep their
 * order. A test queues its moves and then calls hearAll, which lets the window work through them
 * and return.
 */
#pragma once

#include "host/desktop_window.h"

#include <cstring>

// What a player does with mouse and keyboard. It waits in line until a window runs.

inline void mouse(Uint32 type, int x, int y, Uint8 button = SDL_BUTTON_LEFT) {
    SDL_Event event{};
    event.type = type;
    // The event is a union, so filling motion or button overwrites the type as well, and both set
    // it again.
    if (type == SDL_MOUSEMOTION)
        event.motion = {.type = type, .x = x, .y = y};
    else
        event.button = {.type = type, .button = button, .x = x, .y = y};
    SDL_PushEvent(&event);
}

inline void wheel(int x, int y, float notches) {
    SDL_Event event{};
    event.wheel = {.type = SDL_MOUSEWHEEL, .preciseY = notches, .mouseX = x, .mouseY = y};
    SDL_PushEvent(&event);
}

inline void key(SDL_Keycode code, bool heldDown = false, Uint16 with = KMOD_NONE) {
    SDL_Event event{};
    event.type = SDL_KEYDOWN;
    event.key.keysym.sym = code;
    event.key.keysym.mod = with;
    event.key.repeat = heldDown;
    SDL_PushEvent(&event);
}

inline void letters(const char* text) {
    SDL_Event event{};
    event.type = SDL_TEXTINPUT;
    // The event starts zeroed and one byte is left over, so a text that is too long is cut but
    // still ends in zero.
    std::strncpy(event.text.text, text, sizeof event.text.text - 1);
    SDL_PushEvent(&event);
}

inline void front(bool ours) {
    SDL_Event event{};
    event.type = SDL_WINDOWEVENT;
    event.window.event = ours ? SDL_WINDOWEVENT_FOCUS_GAINED : SDL_WINDOWEVENT_FOCUS_LOST;
    SDL_PushEvent(&event);
}

inline void hearAll(DesktopWindow& window, Device& device) {
    // Queued last, so that the loop ends after the moves before it.
    SDL_Event quit{};
    quit.type = SDL_QUIT;
    SDL_PushEvent(&quit);
    window.run(device);
}
