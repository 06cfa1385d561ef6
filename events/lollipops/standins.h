/*
 * Declares the call that registers the pictures of the lollipop event.
 */
#pragma once

void addLollipopStandIns();
