/*
 * Turns the words of the command line into Options, or into a message that says what is wrong. One
 * table describes the options: readOptions finds a word in it and lets that row read the value,
 * and optionsHelp prints the same rows, so a new option needs just a new row and a field to fill.
 * Readers may store a value before they refuse it, since a refusal discards the whole Options.
 * Default folders are filled in at the end, when it is known whether a level or a picture was
 * asked for.
 */
#include "host/options.h"

#include "engine/system.h"
#include "engine/value.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "host/backend/back_end.h"

#include <algorithm>
#include <cstdlib>
#include <functional>

namespace {

constexpr int partsOfALevel = 3;

// One row for each option. `read` answers false when the value makes no sense.
struct Option {
    std::string name;
    std::string value;  // as the help shows it; none: the option stands alone
    std::string help;
    std::function<bool(Options&, const std::string&)> read;
    std::function<std::string(const Options&)> advice;  // after a value that made no sense
};

// "1280x800" is split at index 4 into 1280 and 800. The shorter side must reach 100 and the longer
// one may not pass 8192, so "90x800" is refused.
bool readSize(Options& options, const std::string& text) {
    const auto x = text.find('x');
    if (x == std::string::npos) return false;
    const int width = Value(text.substr(0, x)).asInt();
    const int height = Value(text.substr(x + 1)).asInt();
    options.size = Size{static_cast<float>(width), static_cast<float>(height)};
    return std::min(width, height) >= 100 && std::max(width, height) <= 8192;
}

bool readAfter(Options& options, const std::string& text) {
    constexpr float day = 24 * 60 * 60;
    // The fallback of -1 lies below the range, so the next line refuses it. The upper end is
    // included: 86400 seconds pass.
    options.after = Value(text).asFloat(-1);
    return options.after >= 0 && options.after <= day;
}

bool isTruck(int id) { return std::ranges::count(TruckSequence, id) > 0; }

bool readLevel(Options& options, const std::string& text) {
    // After a text without two dashes the level stays unset, which tells whichLevelsExist that no
    // truck is known.
    options.level.reset();
    const auto first = text.find('-');
    // For "35-4-1" the dashes are at 2 and 4, which gives 35, 4 and 1. Without a first dash, first
    // + 1 wraps round to 0, and the check below still refuses the text.
    const auto second = text.find('-', first + 1);
    if (first == std::string::npos || second == std::string::npos) return false;
    const TriedLevel tried{Value(text.substr(0, first)).asInt(),
                           Value(text.substr(first + 1, second - first - 1)).asInt(),
                           Value(text.substr(second + 1)).asInt()};
    // Stored before the check on purpose: whichLevelsExist reads the truck from here to say which
    // levels it has.
    options.level = tried;
    // The truck is checked first, so getTruckLevels is asked about known trucks alone.
    return isTruck(tried.truck) && tried.level >= 1 && tried.level <= getTruckLevels(tried.truck) &&
           tried.subLevel >= 1 && tried.subLevel <= partsOfALevel;
}

// For a known truck the advice is its range of levels and parts; otherwise it lists the trucks'
// ids, starting with an example for the first.
std::string whichLevelsExist(const Options& options) {
    if (options.level && isTruck(options.level->truck)) {
        const int truck = options.level->truck;
        return formatted("Truck %d has the levels 1 to %d, each with the parts 1 to %d.", truck, getTruckLevels(truck),
                         partsOfALevel);
    }
    std::string ids;
    for (const int truck : TruckSequence) ids += formatted(" %d", truck);
    return formatted("The first level is %d-1-1. The trucks' ids, in play order:%s.", TruckSequence.front(),
                     ids.c_str());
}

bool readItems(Options& options, const std::string& text) {
    options.itemLevel = Value(text).asInt();
    return options.itemLevel >= 1 && options.itemLevel <= 3;
}

const std::vector<Option>& all() {
    // Built once and handed out by reference. readOptions compares an iterator from one call with
    // the end from another, which works because both belong to the same vector. The short readers
    // assign first and then give their verdict after the comma.
    static const std::vector<Option> options = {
        {"--size", "WxH", "the game's size in pixels, for example 1280x800; a side has 100 to 8192", readSize},
        {"--save", "FOLDER", "keeps the progress there, not in your home folder",
         [](Options& o, const std::string& text) { return o.saveFolder = text, true; }},
        {"--player", "NAME",
         "who signs in, 4 to 20 letters or digits, a letter first; each name has progress of its own",
         [](Options& o, const std::string& text) { return o.player = text, isPlayerName(text); }},
        {"--cloud", "FILE", "the cloud that games share, each with its own --save; else the one in your home folder",
         [](Options& o, const std::string& text) { return o.cloudFile = text, true; }},
        {"--picture", "FILE", "opens no window: plays for a while by itself and writes what it shows to a PNG file",
         [](Options& o, const std::string& text) { return o.picture = text, true; }},
        {"--after", "SECONDS", "when to take that picture, in the game's own time; a day at most", readAfter},
        {"--level", "TRUCK-LEVEL-SUB",
         "opens a level at once and leaves your progress alone; 35-4-1 is level 4-1 of the first truck", readLevel,
         whichLevelsExist},
        {"--items", "N", "how far the kitchen of that level is upgraded, from 1 to 3", readItems},
        {"--trace", "", "tells in the terminal what the game does, step by step",
         [](Options& o, const std::string&) { return o.trace = true; }},
        {"--help", "", "shows this text", [](Options& o, const std::string&) { return o.help = true; }},
    };
    return options;
}

// XDG_DATA_HOME counts only as an absolute path: "/data" gives "/data/food-trucks", while "data"
// is passed over for HOME. Without HOME the folder lies below the current one.
std::string userFolder() {
    if (const char* data = std::getenv("XDG_DATA_HOME"); data && *data == '/')
        return data + std::string("/food-trucks");
    const char* home = std::getenv("HOME");
    return (home ? home : ".") + std::string("/.local/share/food-trucks");
}

}  // namespace

std::optional<Options> readOptions(const std::vector<std::string>& words, std::string& wrong) {
    Options options;
    // Options are read from left to right, so a repeated one overwrites the earlier value.
    for (auto word = words.begin(); word != words.end(); ++word) {
        const auto option = std::ranges::find(all(), *word, &Option::name);
        if (option == all().end()) {
            wrong = "There is no option " + *word + ".";
            return {};
        }
        const bool takesValue = !option->value.empty();
        // The step to the value happens inside this condition, and just for options that take one.
        // A word that starts with "--" doesn't count as a value, so "--save --trace" reports that
        // --save needs one.
        if (takesValue && (++word == words.end() || word->empty() || word->starts_with("--"))) {
            wrong = option->name + " needs a value: " + option->value + ".";
            return {};
        }
        if (!option->read(options, takesValue ? *word : "")) {
            // This is reached by options with a value alone, as --trace and --help accept every
            // time; so *word is the value here, not the option's name.
            wrong = option->name + " can't be " + *word + ".";
            if (option->advice) wrong += " " + option->advice(options);
            return {};
        }
    }
    // What is only tried must not touch anybody's progress.
    if (options.level) {
        // This overrides even a --save that was given. The cloud file gets no default either, so
        // without --cloud it stays in memory.
        options.saveFolder.clear();
        return options;
    }
    // A picture shows what a new player sees, unless it is told whose progress to take.
    if (!options.picture.empty()) return options;
    if (options.saveFolder.empty()) options.saveFolder = userFolder();
    // The default cloud lies in the user's folder even when --save names another, so games with
    // separate progress still share it.
    if (options.cloudFile.empty()) options.cloudFile = userFolder() + "/cloud.db";
    return options;
}

std::string optionsHelp() {
    std::string help = "Options:\n";
    for (const Option& option : all()) {
        // Names are padded to 24 characters to line up the explanations; the longest, "--level
        // TRUCK-LEVEL-SUB", has 23.
        help += formatted("  %-24s %s\n", (option.name + " " + option.value).c_str(), option.help.c_str());
    }
    return help;
}
