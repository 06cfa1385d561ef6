#pragma once

#include <functional>
#include <string>

// The line that the player writes in: it hears what is typed until it stops, or another line starts.
struct Typing {
    std::function<void(const std::string& letters)> add;
    std::function<void()> eraseLast;
    std::function<void()> done;  // also when another line starts
};
void startTyping(Typing);
void stopTyping();  // calls done

// For the window with the keyboard.
bool typing();
void typeLetters(const std::string&);
void eraseLastLetter();
