/*
 * Registers the drawings for the ice-cream windows in one call.
 */
#pragma once

void addIceCreamStandIns();
