#pragma once

class Node;

// How popups come and go. A popup has a root, which carries all its parts, and behind it a background that dims the
// screen. While the root moves, the popup takes no taps (foundation/windows/window.h).

// The root grows from nothing while everything on it fades in to the opacity it was built with. Returns the seconds
// after which the popup is ready.
float NEW_popupEnter(Node* root, Node* background);
// Unfolds upwards.
void PopupEntry(Node* background, Node* popup);

// These remove the popup in the end. They return the seconds after which nothing of it can be seen.
// The root shrinks and everything fades; `owner` is the whole popup.
float NEW_popupExit(Node* root, Node* background, Node* owner);
// Goes as it is once the background has faded.
float PopupExit(Node* background, Node* owner);
// Dips, then flies off the top. There may be no background.
float PopupExitEffectCommon(Node* popup, Node* background);

// One part after the other, each with its own delay.
void PopupJellyEffect(Node*, float delay, float finalScale = 1);
void PopupItemEntryScale(Node*, float delay, float scale);
void PopupItemEntryShow(Node*, float delay);
void PopupItemEffect(Node*, float delay);  // bounces in with a blink

// Says that a button gives something for a video: it wiggles for ever.
void addVideoButtonEffect(Node*);

// The time each picture shows when all of them together last `totalTime`.
float getAdjustedFrameDuration(int frameCount, float totalTime);
