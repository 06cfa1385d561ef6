/*
 * Declares the call that registers the achievement window's simple replacement pictures.
 */
#pragma once

void addAchievementStandIns();
