/*
 * Declares the call that registers the pictures of the mystery box.
 */
#pragma once

void addMysteryBoxStandIns();
