/*
 * Takes UTF-8 apart into code points, puts it together again, and tells which letters cling to the
 * one before and where a line may end without a space. The tests look at one letter or two
 * neighbours and compare them with fixed ranges and lists. There is no dictionary, so in Thai,
 * Burmese and Khmer a break can fall inside a word.
 */
#include "engine/letters.h"

namespace {

bool within(char32_t letter, char32_t first, char32_t last) { return letter >= first && letter <= last; }

bool isThai(char32_t letter) { return within(letter, 0x0E01, 0x0E5B); }

// Thai writes these vowels before the consonant that they follow in speech.
bool isLeadingThaiVowel(char32_t letter) { return within(letter, 0x0E40, 0x0E44); }

bool isThaiConsonant(char32_t letter) { return within(letter, 0x0E01, 0x0E2E); }

// In these the words of a sentence stand together, and a syllable begins with one of these letters.
bool isBurmese(char32_t letter) { return within(letter, 0x1000, 0x109F); }
bool isBurmeseLetter(char32_t letter) { return within(letter, 0x1000, 0x102A); }
bool isKhmer(char32_t letter) { return within(letter, 0x1780, 0x17FF); }
bool isKhmerLetter(char32_t letter) { return within(letter, 0x1780, 0x17B3); }

// From Bengali to Malayalam, all scripts have their vowel signs in the same places.
bool isIndianMark(char32_t letter) {
    // Each script fills a block of 0x80, so the remainder is the place in its block: 0x0BBE gives
    // 0x3E, a vowel sign.
    const char32_t place = letter % 0x80;
    return within(letter, 0x0980, 0x0D7F) && (within(place, 0x01, 0x03) || place == 0x3C || within(place, 0x3E, 0x4D) ||
                                              within(place, 0x55, 0x57) || within(place, 0x62, 0x63));
}

// The next letter hangs below this one.
bool stacks(char32_t letter) { return letter == 0x1039 || letter == 0x17D2; }

// Hangul isn't among these, as Korean puts spaces between its words.
bool isEastAsian(char32_t letter) {
    return within(letter, 0x3000, 0x30FF) || within(letter, 0x3400, 0x9FFF) || within(letter, 0xF900, 0xFAFF) ||
           within(letter, 0xFF00, 0xFFEF) || within(letter, 0x20000, 0x3FFFF);
}

bool opens(char32_t letter) {
    return std::u32string_view(U"（「『【《〈“‘([{").find(letter) != std::u32string_view::npos;
}

bool mayNotBeginLine(char32_t letter) {
    constexpr std::u32string_view closing =
        U"）」』】》〉”’)]}、。，．！？：；・ー…!?,.:;%ぁぃぅぇぉっゃゅょァィゥェォッャュョ々";
    return closing.find(letter) != std::u32string_view::npos;
}

}  // namespace

std::u32string toLetters(std::string_view utf8) {
    std::u32string letters;
    // A letter takes at least one byte, so this is enough.
    letters.reserve(utf8.size());
    for (std::size_t i = 0; i < utf8.size();) {
        const auto first = static_cast<unsigned char>(utf8[i++]);
        // The leading bits tell how many bytes follow: 110 one, 1110 two, 11110 three. Other bytes
        // from 0x80 up, such as a stray follower, are skipped.
        const int more = first < 0x80 ? 0 : first >> 5 == 6 ? 1 : first >> 4 == 14 ? 2 : first >> 3 == 30 ? 3 : -1;
        if (more < 0) continue;
        // Masks off the length bits: 0xE2 has two followers, so 0x3F >> 2 = 0x0F leaves 2.
        char32_t letter = more == 0 ? first : first & (0x3Fu >> more);
        int read = 0;
        // Stops before a byte that is no follower, so a letter cut short doesn't swallow the next
        // one.
        for (; read < more && i < utf8.size() && (utf8[i] & 0xC0) == 0x80; ++read) {
            letter = letter << 6 | (static_cast<unsigned char>(utf8[i++]) & 0x3Fu);
        }
        const bool proper = read == more && letter <= 0x10FFFF && !within(letter, 0xD800, 0xDFFF);
        // Control characters go, tabs and carriage returns too; only the line break stays.
        const bool printable = letter >= ' ' || letter == '\n';
        if (proper && printable && letter != 0x7F) letters += letter;
    }
    return letters;
}

std::string toUtf8(std::u32string_view letters) {
    std::string text;
    for (const char32_t letter : letters) {
        const auto add = [&](char32_t byte) { text += static_cast<char>(static_cast<unsigned char>(byte)); };
        if (letter < 0x80) {
            add(letter);
            continue;
        }
        const int more = letter < 0x800 ? 1 : letter < 0x10000 ? 2 : 3;
        // The shift leaves one leading 1 for each byte of the letter. For U+20AC, 0xFF00 >> 3 is
        // 0x1FE0, its low byte 0xE0, and with 0x20AC >> 12 = 2 that makes 0xE2.
        add((0xFF00u >> (more + 1) & 0xFFu) | letter >> (6 * more));
        // Six bits a byte, the highest first: 0x82 and 0xAC for U+20AC.
        for (int i = more - 1; i >= 0; --i) add(0x80 | (letter >> (6 * i) & 0x3F));
    }
    return text;
}

bool isMark(char32_t letter) {
    return within(letter, 0x0300, 0x036F) || within(letter, 0x064B, 0x065F) || letter == 0x0670 ||
           within(letter, 0x0900, 0x0903) || within(letter, 0x093A, 0x094F) || letter == 0x0E31 ||
           isIndianMark(letter) || within(letter, 0x0A70, 0x0A71) || within(letter, 0x102B, 0x103E) ||
           within(letter, 0x17B4, 0x17D3) || within(letter, 0x0E34, 0x0E3A) || within(letter, 0x0E47, 0x0E4E) ||
           within(letter, 0x200C, 0x200D) || within(letter, 0xFE00, 0xFE0F) || within(letter, 0x1F3FB, 0x1F3FF);
}

bool isRightToLeft(char32_t letter) {
    return within(letter, 0x0590, 0x08FF) || within(letter, 0xFB1D, 0xFDFF) || within(letter, 0xFE70, 0xFEFF);
}

bool mayBreakBetween(char32_t before, char32_t after) {
    // A zero-width space is there to allow a break, so it is asked before everything that forbids
    // one.
    if (before == 0x200B) return true;
    // Comes before the rules of the scripts, which would otherwise part a letter from its mark.
    if (isMark(after) || opens(before) || mayNotBeginLine(after)) return false;
    if (isThai(before) && isThai(after)) {
        // No break after a leading vowel, whose consonant is still to come: U+0E40 and U+0E01 stay
        // together, U+0E32 and U+0E01 may part.
        return !isLeadingThaiVowel(before) && (isLeadingThaiVowel(after) || isThaiConsonant(after));
    }
    if (isBurmese(before) && isBurmese(after)) return !stacks(before) && isBurmeseLetter(after);
    if (isKhmer(before) && isKhmer(after)) return !stacks(before) && isKhmerLetter(after);
    // One side is enough, so a line may also end between a Chinese character and a Latin word.
    return isEastAsian(before) || isEastAsian(after);
}
