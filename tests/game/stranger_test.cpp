/*
 * Lets a robot player visit the game, as a beginner, far along, and across kills and relaunches on
 * one save, and fails with the verdict's own words when something was wrong.
 */
#include "robot/stranger/visit.h"
#include "tests/support/game.h"

namespace {
// Counted in hours: 60 / 6 = 10 minutes.
constexpr float tenMinutes = 1.0f / 6;

void expectFine(const Verdict& verdict) { EXPECT_TRUE(verdict.fine) << verdict.words; }
}  // namespace

TEST(Stranger, FindsNothingWrongWithANewGame) { expectFine(visit(2, tenMinutes)); }

TEST(Stranger, FindsNothingWrongFarAlongAndSignedIn) { expectFine(visit(13, tenMinutes)); }

TEST(Stranger, GoesOnFromWhatWasSavedAfterEachKill) {
    const TemporaryFolder save;
    expectFine(visitWithKills(1, 4, save.path()));
}

TEST(Stranger, FindsTheirMoneyAsTheyLeftIt) {
    const TemporaryFolder save;
    expectFine(visitBriefly(21, 3, save.path()));
}
