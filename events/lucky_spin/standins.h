/*
 * Declares the call that registers the pictures of the lucky spin.
 */
#pragma once

void addLuckySpinStandIns();
