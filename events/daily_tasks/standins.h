/*
 * Declares the one call that registers the daily task pictures.
 */
#pragma once

void addDailyTaskStandIns();
