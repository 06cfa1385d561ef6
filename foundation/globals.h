#pragma once

#include "engine/geometry.h"
#include "engine/value.h"

#include <array>
#include <string>
#include <vector>

// What several screens need to know. Nothing here is saved: what must survive the end of the game is in the settings.

// The trucks, in the order in which they are unlocked. A truck's place in it counts for keys, prices and global level
// numbers.
inline constexpr std::array playOrder = {35, 3,  4,  2,  5,  6,  7,  8,  9,  10, 11, 12, 13, 14, 15, 16, 17, 18,
                                         19, 20, 21, 22, 23, 24, 25, 26, 27, 28, 29, 30, 31, 32, 33, 34, 36};
constexpr int trucksInPlay = playOrder.size();
constexpr int lastTruck = trucksInPlay + 1;  // id 1 is no longer played, but keeps its place in what goes by id
inline std::vector<int> TruckSequence(playOrder.begin(), playOrder.end());

// What is being played.
inline int RunningTruck = 35;  // the id also picks the theme
inline int WhichLevel = 1;     // of the running truck, from 1
inline int WhichSubLevel = 1;  // 1 to 3
inline int DifficultyMode = 1;
// The running truck's items and dishes, first and last id.
inline int ItemStart = -1;
inline int ItemEnd = -1;
inline int RecipeStart = -1;
inline int RecipeEnd = -1;

// The screen. Layouts are made for 1136 x 640 and shifted on screens of another shape.
inline float IPAD_WIDTH = 1136;
inline float IPAD_HEIGHT = 640;
inline float WidthAdjust = 0;   // added to x, centres a layout on a wider screen
inline float HeightAdjust = 0;  // added to the y of what hangs at the top
inline float NotchPixel = 0;    // kept free at the sides for a camera notch

// Language and sound.
inline int LanguageID = 0;  // 0 is English
inline Value Multi2;        // an English text gives the list of its translations, by language
inline float music = 1;     // as the player set them
inline float effects = 1;
inline float MusicVolume = 1;  // as they are played
inline float EffectVolume = 1;
inline int MusicId = -1;

inline bool LoadDefaultPlistOnce = false;  // the work of the splash picture is done
// Particle descriptions that every kitchen uses, read once.
inline Value DHCommonSteam;
inline Value DHCommonSteamBurn;
inline Value CMNSteam;
inline Value CMNBurn;

// The level: its goals, its customers and their timing.
inline std::vector<int> LevelGoalType;              // the target's kind, the limit's kind, and at most one restriction
inline std::vector<int> LevelGoalValue;             // the target's amount and the limit's amount
inline int Multiplier = 0;                          // coins for one dish on levels that don't count coins
inline std::array<std::vector<int>, 50> CustOrder;  // each customer's dishes, in order of arrival
inline float CustWaitTime = 24;                     // seconds of patience
inline float NextCustTime = 4.5f;                   // seconds between two customers
inline float FCustSpawn = 3;                        // seconds before the first one
inline std::vector<Vec2> CustomerPOS;               // the four places at the counter
inline bool isLikeCustomer = false;                 // the level counts likes
inline bool isCustReady = false;                    // a customer waits for a free place
inline bool isPausePA = false;
inline bool IsExtraShiftEnable = false;
inline bool IsHardLevelEnable = false;
inline bool isSecondChanceWatchAdDone = false;  // going on after a lost level was already paid with a video

// Tutorials and taps.
inline bool isHintAvailable = false;  // a tutorial is running
inline int HintIdentity = -1;         // the station its hand points at
inline int SelectedHintActivity = 0;  // the dish it teaches, -1 for none
inline bool IsWalkThroughCreated = false;
inline bool IsDoubleTap = false;  // the second tap on the same thing

// Who plays.
inline bool isSignIn = false;
inline bool isGameCenterLogin = false;
inline std::string UserID;
inline std::string UserEmail;
inline std::string FirstName;
inline std::string LastName;
inline std::string UserCountry;
inline const std::string ChefID = "10101010101010";  // the rival chef, whose scores stand beside the friends'
inline bool isAnyLogin() { return isSignIn && !UserID.empty(); }

// The cloud copy misses something: of the player's belongings, of a truck.
inline bool IsUpdateGDataBase = false;
inline bool IsUpdateTDataBase = false;

// What the app around the game reports, for screens to look at.
inline bool isStoreSamsung = false;  // installed from the other store
inline std::vector<std::string> InAppIDList;
inline std::vector<std::string> InAppPriceList;  // beside InAppIDList
inline bool IsFullAdDisplayed = false;
inline bool BannerAdDisplay = false;
inline bool isSignIn_OutCalled = false;  // a sign-in or sign-out has come through
inline std::string CurrentVersion;
inline bool IsUpdateCompulsary = false;
inline bool isDownloadStart = false;
inline bool isDownloadCancel = false;
inline int DW_Percentage = 0;

// The loading overlay.
inline int LoadingTextStep = 0;  // which tips it shows: 0 from the main menu, 2 after a won level, else 1
inline int FullAdCount = 1;      // levels won since the last full-screen advertisement

// Points for the running events, earned in this level.
inline int WhichTournamentStarted = 0;  // 0 for none
inline int UserTRMScoreCount = 0;
inline int MEvent_UserScoreCounter = 0;
inline std::array<int, 10> MEvent_UserItemCounter{};
inline int BPE_UserScoreCounter = 0;
inline std::vector<int> BPE_FlowerCust;  // the customers who carry a flower
inline int BPE_TotalCustFlower = 0;
inline int BPE_CustFlowerCount = 0;
