#pragma once

// The first visit of a day brings fresh offers and a free spin.
void renewDailyOffers();
