#pragma once

// The identities of what the tutorials on the map point at.
namespace hint {
constexpr int lollipopButton = 2013, lollipopCollect = 2012, lollipopClose = 2027;
constexpr int happinessStart = 2014;
constexpr int boostersButton = 2015, storeClose = 2017;
constexpr int magicServePack = 2016, noBurnPack = 2018, doubleCoinsPack = 2022, instaCookPack = 2024,
              instaServePack = 2026;
constexpr int levelBooster = 2020;  // the chef would make room for it, but no tutorial points at it

// The events: each one's row in the strip, then what lies in its windows.
constexpr int deliveryRow = 2028, deliveryCollect = 2035;
constexpr int tournamentRow = 2029, tournamentStart = 2036;
constexpr int dishRow = 2030, dishStart = 2037, dishClose = 2038, dishInfo = 2039;
constexpr int iceCreamRow = 2031, iceCreamStart = 2040, iceCreamInfo = 2041;
constexpr int diceRow = 2032, diceRoll = 2042;
constexpr int platesRow = 2033, platesFreePlay = 2043, firstPlate = 2044;
constexpr int aquariumRow = 2034, aquariumStart = 2045, aquariumInfo = 2046, aquariumServe = 2047;
}  // namespace hint
