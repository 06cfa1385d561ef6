#pragma once

struct Product;

// The offer of the day: two bundles take turns.

const Product& todaysOffer();
// Whether the map should show it by itself: once the second truck is open, and again after 15 won levels, unless it
// was bought today.
bool takeOfferOccasion();
// Hands over whichever of the two was bought.
bool deliverOffers();
