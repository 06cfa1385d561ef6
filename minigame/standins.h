/*
 * Declares the one call that registers the carnival's drawn pictures.
 */
#pragma once

void addCarnivalStandIns();
