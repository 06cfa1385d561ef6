#pragma once

// Where the game leads outside itself. The makers put their real addresses here.
namespace links {
inline constexpr const char* facebook = "https://zelvinorath.example/facebook";
inline constexpr const char* instagram = "https://zelvinorath.example/instagram";
inline constexpr const char* youtube = "https://zelvinorath.example/youtube";
inline constexpr const char* twitter = "https://zelvinorath.example/twitter";
inline constexpr const char* chatGroup = "https://zelvinorath.example/chat";
inline constexpr const char* privacyPolicy = "https://zelvinorath.example/privacy";
inline constexpr const char* termsOfUse = "https://zelvinorath.example/terms";
inline constexpr const char* moreGames = "https://store.example/zelvinorath";
inline constexpr const char* storePage = "https://store.example/tamberlouxin";
inline constexpr const char* otherStorePage = "https://other-store.example/tamberlouxin";
}  // namespace links

// The game's page in the store that it was installed from.
void openStorePage();
