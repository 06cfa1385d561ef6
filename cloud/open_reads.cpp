/*
 * Keeps two tallies of unanswered reads by document, one for the present account and one for those
 * before it.
 */
#include "cloud/open_reads.h"

#include <algorithm>
#include <map>

namespace {

using Counts = std::map<std::string, int>;  // by document

Counts open;
Counts late;

void countDown(int& answers) { answers = std::max(answers - 1, 0); }

}  // namespace

void readWasAsked(const std::string& document) { ++open[document]; }

void readIsAnswered(const std::string& document, bool isOwn) { countDown((isOwn ? open : late)[document]); }

bool answersThisAccount(const std::string& document) {
    // Late answers are used up first: with one late and one open, the first goes to the old
    // account and the second to this one.
    const bool isOwn = late[document] == 0;
    readIsAnswered(document, isOwn);
    return isOwn;
}

void leaveReadsOpen() {
    for (const auto& [document, answers] : open) late[document] += answers;
    open.clear();
}
