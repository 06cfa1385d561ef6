#pragma once

#include <string>

// The reads of the player's own documents that the app hasn't answered yet; a full read counts as one of "GlobalData".
// "There is no such document" doesn't say whose. So after a change of account, as many of these answers as may still be
// on their way are taken for the old account's, and the new one's document is asked for again.

void readWasAsked(const std::string& document);
// An answer that names its account.
void readIsAnswered(const std::string& document, bool isOwn);
// One that doesn't: whether it is meant for the account that is signed in now.
bool answersThisAccount(const std::string& document);
void leaveReadsOpen();  // the account changes
