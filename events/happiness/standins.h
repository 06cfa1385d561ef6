/*
 * Registers the drawings for the happiness windows in one call.
 */
#pragma once

void addHappinessStandIns();
