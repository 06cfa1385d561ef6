#pragma once

#include "cloud/players_and_teams.h"

// The player's part in a tournament as this device knows it, saved for each account. The record in the cloud says the
// same, but only after an echo that may be late or never come.
struct Entry {
    // The numbers are saved.
    enum class State {
        Out = 0,
        Joining = 1,  // the record doesn't show the join yet
        Scoring = 2,  // nor the latest points or boxes
        In = 3,
        Leaving = 4,  // the prize is paid, and the record still says that the player takes part
    };

    State state = State::Out;
    int league = 0;
    int group = 0;
    int score = 0;
    int month = 0;         // of its tournament, as 202401; 0 after a join that named none
    int round = 0;         // stands in for a missing month: of the tournaments that this device has seen begin
    int nextLeague = 0;    // when leaving
    int settledMonth = 0;  // of the last tournament that the record was seen to have left
    int boxes = 0;         // milestones that are open

    bool takesPart() const { return state != State::Out && state != State::Leaving; }
    // Whoever names no month meets the players of every month.
    bool meets(const Entry& other) const;
    bool operator==(const Entry&) const = default;
};

Entry ownEntry();  // nobody's while signed out
void saveEntry(const Entry&);
// Sends what the record doesn't show yet, if anything. Sending it twice does no harm.
void sendEntry(const Entry&);

Entry entryIn(const PlayerRecord&);
// The points of a rival in the same tournament. They stay in its table when the rival has settled it, and has perhaps
// joined the next one. Nothing for who isn't in it.
std::optional<int> scoreBeside(const Entry& own, const PlayerRecord& rival);
// The entry once the player's record has been heard: what is on its way holds, in all else the record is right.
Entry reconciled(Entry, const PlayerRecord&, int round);
