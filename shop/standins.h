#pragma once

// How the shop looks without its artwork.
void addShopStandIns();
