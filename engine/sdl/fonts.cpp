/*
 * Turns lines of text in mixed scripts into pixels, and measures them. A line is split into
 * letters, each letter gets a reading level and the first font that has it, and neighbours alike
 * in both form a run; the runs are then put in the order in which they stand from left to right.
 * Writing moves on by the same widths that measuring adds up. Opened fonts, the list of the
 * machine's fonts and the game's own faces are kept between calls. A font pointer lasts until the
 * open fonts are closed, so writeLines does that before it asks for one.
 */
#include "engine/sdl/fonts.h"

#include "engine/engine.h"
#include "engine/letters.h"
#include "engine/system.h"

#include <SDL_ttf.h>

#include <algorithm>
#include <cmath>
#include <filesystem>
#include <map>
#include <tuple>
#include <unordered_map>

namespace {

namespace fs = std::filesystem;

struct Face {
    std::string file;  // or how its name begins, where machines have it in different weights
    const char* script = "Latn";
    float fattened = 0;  // by this part of the letters' height
    int index = 0;       // within a collection
    bool emoji = false;
};

// The order is the preference, as faceOf takes the first fitting face that has a letter. The
// address of an entry is also its key among the open fonts.
const Face faces[] = {
    {"Quicksand-Bold.ttf", "Latn", 0.022f},
    {"NotoSans"},
    {"Roboto"},
    {"NotoSansArabic", "Arab"},
    {"NotoNaskhArabic", "Arab"},
    {"NotoSansHebrew", "Hebr"},
    {"NotoSansDevanagari", "Deva"},
    {"NotoSansBengali", "Beng"},
    {"NotoSansGurmukhi", "Guru"},
    {"NotoSansGujarati", "Gujr"},
    {"NotoSansTamil", "Taml"},
    {"NotoSansTelugu", "Telu"},
    {"NotoSansKannada", "Knda"},
    {"NotoSansMalayalam", "Mlym"},
    {"NotoSansThai", "Thai"},
    {"NotoSansMyanmar", "Mymr"},
    {"NotoSansKhmer", "Khmr"},
    {"NotoSansCJK", "Hani", 0, 2},
    {"NotoColorEmoji.ttf", "Zyyy", 0, 0, true},
    {"DejaVuSans-Bold.ttf"},
};

// The best first. Phones have many scripts in a plain weight only, or in one file for all weights.
constexpr struct {
    // Added to the face's file name. The empty one tries the name as it stands, which suits the
    // entries that name a whole file.
    const char* ending;
    bool bold = false;
} weights[] = {{"", true},  {"-Bold.ttf", true}, {"-Bold.otf", true}, {"-Bold.ttc", true},
               {"-VF.ttf"}, {"-Regular.ttf"},    {"-Regular.otf"},    {"-Regular.ttc"}};

constexpr int measuredHeight = 100;
constexpr int emojiHeight = 109;  // the one size that the colour font has
// Fonts that weren't found count too, since they are remembered as null.
constexpr std::size_t mostOpenFonts = 60;

// Where the machine keeps its fonts: a desktop, then a phone.
std::vector<std::string>& fontFolders() {
    static std::vector<std::string> folders{"/usr/share/fonts", "/usr/local/share/fonts", "/system/fonts"};
    return folders;
}

// By file name.
std::unordered_map<std::string, std::string>& systemFonts() {
    static std::unordered_map<std::string, std::string> fonts;
    // Filled once and kept until lookForFontsIn clears it. While it is empty, each call searches
    // the folders again.
    if (!fonts.empty()) return fonts;
    for (const std::string& folder : fontFolders()) {
        std::error_code ignored;
        // With the error code a folder that isn't there doesn't throw; there is just nothing to
        // walk through.
        for (fs::recursive_directory_iterator entry(folder, ignored), end; entry != end; entry.increment(ignored)) {
            // The first file of a name stays, so earlier folders win over later ones.
            fonts.try_emplace(entry->path().filename().string(), entry->path().string());
        }
    }
    return fonts;
}

// Owns the opened fonts, one for each face, height and outline, because outline, hinting and
// script are settings of the font itself and not of a single drawing.
class OpenFonts {
public:
    OpenFonts() { TTF_Init(); }
    ~OpenFonts() {
        // The fonts have to be closed while SDL_ttf is still running.
        closeAll();
        TTF_Quit();
    }

    // Null when the font isn't there.
    TTF_Font* get(const Face& face, int height, int outline = 0) {
        // Done before the key is made, so all requests for the colour font share one entry.
        if (face.emoji) height = emojiHeight, outline = 0;
        const auto key = std::make_tuple(&face, height, outline);
        if (const auto found = fonts_.find(key); found != fonts_.end()) return found->second;
        TTF_Font* const font = open(face, height);
        if (font) {
            TTF_SetFontHinting(font, TTF_HINTING_NONE);
            TTF_SetFontOutline(font, outline);
            TTF_SetFontScriptName(font, face.script);
        }
        // A null is kept as well, so a missing font isn't searched for again at every letter.
        // closeAll forgets it.
        return fonts_[key] = font;
    }

    // Asks at the measuring height, so the size of a text has no say in the choice of its font.
    bool has(const Face& face, char32_t letter) {
        TTF_Font* const font = get(face, measuredHeight);
        return font && TTF_GlyphIsProvided32(font, letter);
    }

    // Not while a font is in use.
    void closeSome() {
        // Closes everything, not just the oldest: at 61 entries all go, and each is opened again
        // when it is next needed.
        if (fonts_.size() > mostOpenFonts) closeAll();
    }
    void closeAll() {
        for (const auto& [key, font] : fonts_) {
            if (font) TTF_CloseFont(font);
        }
        fonts_.clear();
    }

private:
    static TTF_Font* open(const Face& face, int height) {
        for (const auto& [ending, bold] : weights) {
            const std::string file = face.file + ending;
            // For each weight the game's own files come before the machine's. "NotoSans" thus
            // becomes "NotoSans-Bold.ttf" from either place before "NotoSans-Regular.ttf" is
            // tried. A file that can't be opened counts as missing.
            std::string path = files().resolve(file);
            if (path.empty()) {
                const auto found = systemFonts().find(file);
                if (found != systemFonts().end()) path = found->second;
            }
            TTF_Font* const font = path.empty() ? nullptr : TTF_OpenFontIndex(path.c_str(), height, face.index);
            if (!font) continue;
            if (!bold) TTF_SetFontStyle(font, TTF_STYLE_BOLD);
            return font;
        }
        return nullptr;
    }

    std::map<std::tuple<const Face*, int, int>, TTF_Font*> fonts_;
};

OpenFonts& openFonts() {
    static OpenFonts fonts;
    return fonts;
}

// The game's own font files, as far as texts have asked for them.
std::map<std::string, Face>& ownFaces() {
    // In a std::map the entries keep their addresses when others are added, which the runs and the
    // keys of the open fonts rely on.
    static std::map<std::string, Face> own;
    return own;
}

// Null where the file isn't there. Only names that look like a font file are tried.
const Face* ownFace(const std::string& font) {
    if (const auto found = ownFaces().find(font); found != ownFaces().end()) return &found->second;
    // A missing file isn't remembered here, so it is found as soon as it is there.
    if (font.find('.') == std::string::npos || files().resolve(font).empty()) return nullptr;
    return &ownFaces().try_emplace(font, Face{font}).first->second;
}

// What a text may be written in, the best first.
std::vector<const Face*> facesFor(const std::string& font) {
    const std::size_t comma = font.find(',');
    const Face* const first = ownFace(font.substr(0, comma));
    const Face* const second = comma == std::string::npos ? nullptr : ownFace(font.substr(comma + 1));
    std::vector<const Face*> order;
    if (first) order.push_back(first);
    for (const Face& face : faces) order.push_back(&face);
    if (second) order.push_back(second);
    // Files that other texts asked for come last. A face may stand here twice; its earlier place
    // decides.
    for (const auto& [name, face] : ownFaces()) order.push_back(&face);
    return order;
}

struct Run {
    std::string text;
    const Face* face = nullptr;
    int level = 0;  // 1 reads from the right, 2 from the left again, amid what reads from the right
};

// The order counts: runsOf takes everything after Number as a letter with a direction of its own.
enum class Direction { Neutral, Number, LeftToRight, RightToLeft };

Direction directionOf(char32_t letter) {
    const auto within = [&](char32_t first, char32_t last) { return letter >= first && letter <= last; };
    const bool arabic = within(0x0660, 0x0669) || within(0x06F0, 0x06F9) || within(0x066B, 0x066C);  // "١٩٫٩٩"
    // Asked before isRightToLeft, as the Arabic digits stand amid letters that read from the right
    // but are themselves read from the left.
    if (within('0', '9') || arabic) return Direction::Number;
    if (isRightToLeft(letter)) return Direction::RightToLeft;
    const bool sign = letter <= 0xBF || within(0x2000, 0x2BFF) || within(0xFE00, 0xFE0F) || within(0x1F000, 0x1FAFF);
    return sign && !within('A', 'Z') && !within('a', 'z') ? Direction::Neutral : Direction::LeftToRight;
}

// Spaces and signs go with their neighbours when both agree, else with the line. A number counts as a part of the words
// before it, though it reads from the left itself.
std::vector<int> levelsOf(const std::u32string& letters, bool lineIsRightToLeft) {
    // In a line from the left, "ab", a space, two Hebrew letters, a space and "12" get 0 0, 0, 1
    // 1, 1, 2 2: the first space lies between two directions and takes the line's, the second goes
    // with the Hebrew words.
    const int lineLevel = lineIsRightToLeft ? 1 : 0;
    const auto levelOf = [&](bool rightToLeft) { return rightToLeft ? 1 : 2 * lineLevel; };
    std::vector<int> levels;
    bool before = lineIsRightToLeft;
    // Each round takes the signs up to the next letter or digit, then that one too. At the end of
    // the line the line's own direction stands in for the missing neighbour.
    while (levels.size() < letters.size()) {
        const std::size_t start = levels.size();
        std::size_t end = start;
        while (end < letters.size() && directionOf(letters[end]) == Direction::Neutral) ++end;
        const Direction next = end < letters.size() ? directionOf(letters[end]) : Direction::Neutral;
        const bool number = next == Direction::Number;
        const bool after = number                       ? before
                           : next == Direction::Neutral ? lineIsRightToLeft
                                                        : next == Direction::RightToLeft;
        // A single sign between two digits stays in the number. Otherwise the dot of "19.99" in a
        // line from the right would get level 1, and the halves would change places to "99.19".
        const bool inNumber = number && end == start + 1 && start > 0 && directionOf(letters[start - 1]) == next;
        levels.resize(end, inNumber ? levels.back() : before == after ? levelOf(after) : lineLevel);
        if (end < letters.size()) levels.push_back(number && before ? 2 : levelOf(after));
        before = after;
    }
    return levels;
}

const Face* faceOf(char32_t letter, char32_t next, const std::vector<const Face*>& order, const Face* before) {
    const bool coloured = next == 0xFE0F || letter >= 0x1F000;
    // Otherwise a space would go to the first font that has it and could cut a Hebrew sentence
    // into a run for each word.
    if (letter == ' ' && before && !before->emoji && openFonts().has(*before, letter)) return before;
    // First the fonts that are coloured or plain as the letter is meant to be, then the others. So
    // a digit goes to a plain font even if the emoji font has one too.
    for (const bool asMeant : {true, false}) {
        for (const Face* const face : order) {
            if ((!asMeant || face->emoji == coloured) && openFonts().has(*face, letter)) return face;
        }
    }
    return nullptr;
}

// The line's runs from left to right.
std::vector<Run> runsOf(const std::string& line, const std::string& font) {
    const std::u32string letters = toLetters(line);
    const auto firstOfWord =
        std::ranges::find_if(letters, [](char32_t letter) { return directionOf(letter) > Direction::Number; });
    // The first letter with a direction sets that of the line. A line of numbers and signs alone
    // reads from the left.
    const std::vector<int> levels = levelsOf(letters, firstOfWord != letters.end() && isRightToLeft(*firstOfWord));
    const std::vector<const Face*> order = facesFor(font);

    std::vector<Run> runs;
    for (std::size_t i = 0; i < letters.size(); ++i) {
        // Marks, and what follows a zero width joiner, stay in the run before them without a font
        // search, since they must be shaped together with it.
        const bool joined = i > 0 && (isMark(letters[i]) || letters[i - 1] == 0x200D);
        if (!joined || runs.empty()) {
            const Face* const before = runs.empty() ? nullptr : runs.back().face;
            const Face* const face = faceOf(letters[i], i + 1 < letters.size() ? letters[i + 1] : 0, order, before);
            // A letter that no font has is left out and takes no width.
            if (!face) continue;
            if (runs.empty() || face != before || levels[i] != runs.back().level) {
                runs.push_back({"", face, levels[i]});
            }
        }
        runs.back().text += toUtf8({&letters[i], 1});
    }

    // Turns round each stretch of level 2, then each of level 1 and above. Runs of levels 0, 1, 2
    // become 0, 2, 1: the number ends up to the left of the words it follows. The letters within a
    // run stay as they are, as SDL_ttf gets the direction.
    for (const int level : {2, 1}) {
        const auto deep = [&](const Run& run) { return run.level >= level; };
        for (auto run = std::ranges::find_if(runs, deep); run != runs.end();
             run = std::find_if(run, runs.end(), deep)) {
            const auto end = std::find_if_not(run, runs.end(), deep);
            std::reverse(run, end);
            run = end;
        }
    }
    return runs;
}

// In parts of the letters' height: 250 pixels at a height of 100 give 2.5, which is 60 at a height
// of 24.
float widthOf(const Run& run) {
    TTF_Font* const font = openFonts().get(*run.face, measuredHeight);
    if (!font) return 0;
    TTF_SetFontDirection(font, run.level == 1 ? TTF_DIRECTION_RTL : TTF_DIRECTION_LTR);
    int width = 0;
    TTF_SizeUTF8(font, run.text.c_str(), &width, nullptr);
    return static_cast<float>(width) / static_cast<float>(run.face->emoji ? emojiHeight : measuredHeight);
}

Pixels render(TTF_Font* font, const Run& run, Colour colour) {
    TTF_SetFontDirection(font, run.level == 1 ? TTF_DIRECTION_RTL : TTF_DIRECTION_LTR);
    Pixels pixels(TTF_RenderUTF8_Blended(font, run.text.c_str(), {colour.r, colour.g, colour.b, colour.a}));
    // layOver reads pixels as 32 bits with the opacity on top, so any other format is converted.
    if (pixels && pixels->format->format != SDL_PIXELFORMAT_ARGB8888) {
        pixels.reset(SDL_ConvertSurfaceFormat(pixels.get(), SDL_PIXELFORMAT_ARGB8888, 0));
    }
    return pixels;
}

// Letters drawn with a pen of this many pixels around them; 0 is the letters alone.
void write(SDL_Surface& onto, const Run& run, int height, int pen, Colour colour, Vec2 at) {
    TTF_Font* const plain = openFonts().get(*run.face, height);
    TTF_Font* const font = openFonts().get(*run.face, height, pen);
    if (!plain || !font) return;
    const Pixels letters = render(font, run, colour);
    if (!letters) return;
    // The outlined picture is larger by the pen on each side, so it moves left and up by that
    // much. With an ascent of 38, a pen of 3 and a base line at 200, its top is at 159, and the
    // letters lie exactly over those without a pen.
    const int x = static_cast<int>(std::lround(at.x)) - pen;
    layOver(onto, *letters, x, static_cast<int>(std::lround(at.y)) - TTF_FontAscent(plain) - pen);
}

void writeEmoji(SDL_Surface& onto, const Run& run, float height, Vec2 at) {
    TTF_Font* const font = openFonts().get(*run.face, emojiHeight);
    const Pixels picture = font ? render(font, run, {}) : nullptr;
    if (!picture) return;
    const float scale = height / static_cast<float>(emojiHeight);
    const Size box{static_cast<float>(picture->w) * scale, static_cast<float>(picture->h) * scale};
    // The position is the left end of the base line, but layOver wants the middle of the box. That
    // lies 0.35 of the height above the base line, and y grows downwards here.
    layOver(onto, *picture, {at.x + box.width / 2, at.y - 0.35f * height}, box);
}

}  // namespace

// Drops the remembered nulls together with the fonts. The list of the machine's files stays.
void findFontsAnew() { openFonts().closeAll(); }
void lookForFontsIn(std::vector<std::string> folders) {
    fontFolders() = std::move(folders);
    // Both have to go: this list still has the old folders' files, and the open fonts may come
    // from them.
    systemFonts().clear();
    findFontsAnew();
}

float widthOfLine(const std::string& line, const std::string& font) {
    float width = 0;
    for (const Run& run : runsOf(line, font)) width += widthOf(run);
    return width;
}

Pixels writeLines(Size size, float pixelsPerPoint, std::span<const WrittenLine> lines, const Lettering& look) {
    openFonts().closeSome();
    Pixels pixels = clearPixels(static_cast<int>(std::ceil(size.width * pixelsPerPoint)),
                                static_cast<int>(std::ceil(size.height * pixelsPerPoint)));
    const float letterHeight = look.points * pixelsPerPoint;
    // The height of a font has to be at least one pixel, however small the text.
    const int height = std::max(1, static_cast<int>(std::lround(letterHeight)));

    // Outlines first, or each run's would cover the letters before it.
    for (const bool outlines : {true, false}) {
        if (outlines && look.outlineWidth <= 0) continue;
        for (const WrittenLine& line : lines) {
            Vec2 at{line.at.x * pixelsPerPoint, static_cast<float>(pixels->h) - line.at.y * pixelsPerPoint};
            for (const Run& run : runsOf(line.text, look.font)) {
                // A Quicksand letter in bold gets 0.022 + 0.012 = 0.034; at a height of 60 that is
                // 2.04, so a pen of 2.
                const float fat = run.face->fattened + (look.bold ? 0.012f : 0.0f);
                const int pen = static_cast<int>(std::lround(fat * letterHeight));
                if (run.face->emoji) {
                    if (!outlines) writeEmoji(*pixels, run, letterHeight, at);
                } else if (outlines) {
                    const int width = std::max(1, static_cast<int>(std::lround(look.outlineWidth * pixelsPerPoint)));
                    write(*pixels, run, height, pen + width, look.outline, at);
                } else {
                    if (pen > 0) write(*pixels, run, height, pen, look.colour, at);
                    write(*pixels, run, height, 0, look.colour, at);
                }
                // Emoji move the place on in the outline pass too, or the outlines after them
                // would not lie under their letters.
                at.x += widthOf(run) * letterHeight;
            }
        }
    }
    return pixels;
}

Pixels emojiPixels(const std::string& character) {
    // The result is used unchecked, so the table has to keep an emoji face.
    const auto face = std::find_if(std::begin(faces), std::end(faces), [](const Face& one) { return one.emoji; });
    TTF_Font* const font = openFonts().get(*face, emojiHeight);
    return font ? render(font, {character, face}, {}) : nullptr;
}
