/*
 * Reads XML property lists into a tree of values and converts those values leniently to the type a
 * caller asks for. The reader goes through the text once, front to back: each step takes its part
 * off the front of one shared view, and dictionaries and lists call back into the reading of
 * values for what they hold. The first error empties that view, which ends all loops, and the
 * whole result is dropped. Lookups and conversions on a value don't fail: they answer with an
 * empty value or the caller's fallback.
 */
#include "engine/value.h"

#include "engine/letters.h"
#include "engine/numbers.h"
#include "engine/system.h"

#include <charconv>
#include <cmath>
#include <cstdint>
#include <limits>
#include <optional>
#include <string_view>

namespace {

// Lookups return a reference to this when they find nothing, so they can be chained through
// missing keys without a check at each step.
const Value nothing;

std::string_view trimmed(std::string_view text) {
    const auto first = text.find_first_not_of(" \t\r\n");
    if (first == std::string_view::npos) return {};
    return text.substr(first, text.find_last_not_of(" \t\r\n") - first + 1);
}

std::optional<double> numberIn(std::string_view text) {
    text = trimmed(text);
    if (text.starts_with('+')) text.remove_prefix(1);
    double result = 0;
    // The number must take up the whole text, so anything left behind it makes the result empty.
    if (!takeNumber(text, result) || !text.empty()) return {};
    return result;
}

std::string shortest(auto number) {
    char text[64];
    return {text, std::to_chars(text, text + sizeof text, number).ptr};
}

// Reads the XML of property lists, and no more of XML than they use.
class PropertyListReader {
public:
    // Keeps only a view: the text must outlive the reader, and so must it the tags, whose names
    // point into it.
    explicit PropertyListReader(std::string_view xml) : rest_(xml) {}

    Value read() {
        if (rest_.starts_with("bplist")) fail("it is binary, and only XML is read");
        Tag tag = nextTag();
        // The outer plist element is optional. Whatever follows the first value isn't looked at.
        if (tag.name == "plist") tag = nextTag();
        Value result = value(tag, 0);
        return wrong_ ? Value() : result;
    }

    const char* wrong() const { return wrong_; }

private:
    struct Tag {
        std::string_view name;  // of a closing tag with its slash
        bool empty = false;     // <like this/>
    };

    // Bounds the recursion of value(), so that a deeply nested file can't use up the stack.
    static constexpr int deepest = 100;

    void fail(const char* why) {
        // Only the first reason counts; emptying the rest makes later steps fail too, and their
        // reasons would hide the real one.
        if (!wrong_) wrong_ = why;
        rest_ = {};
    }

    // Leaves everything up to the end of `mark` behind and returns what stood before it.
    std::string_view upTo(std::string_view mark) {
        const auto at = rest_.find(mark);
        if (at == std::string_view::npos) {
            fail("it is cut off");
            return {};
        }
        const std::string_view before = rest_.substr(0, at);
        rest_.remove_prefix(at + mark.size());
        return before;
    }

    Tag nextTag() {
        while (!wrong_) {
            // Before the first element any text is skipped, such as a byte order mark. After it
            // only white space may stand between elements. The < is gone now, so the checks below
            // look at what follows it.
            if (!trimmed(upTo("<")).empty() && started_) fail("text stands between the elements");
            if (rest_.starts_with("!--")) {
                upTo("-->");
            } else if (rest_.starts_with('?') || rest_.starts_with('!')) {
                upTo(">");
            } else {
                return tagAfterBracket();
            }
        }
        return {};
    }

    Tag tagAfterBracket() {
        started_ = true;
        std::string_view inside = upTo(">");
        const bool empty = inside.ends_with('/');
        if (empty) inside.remove_suffix(1);
        // Attributes are dropped: a tag of plist with a version is just "plist". Closing tags keep
        // their slash, which is how dictionary() and list() know their end.
        return {inside.substr(0, inside.find_first_of(" \t\r\n")), empty};
    }

    Value value(const Tag& tag, int depth) {
        if (depth > deepest) fail("it is nested too deeply");
        if (wrong_) return {};
        if (tag.name == "dict") return dictionary(tag, depth);
        if (tag.name == "array") return list(tag, depth);
        // Dates and data stay as the text in the file; nothing is decoded here.
        if (tag.name == "string" || tag.name == "date" || tag.name == "data") return text(tag);
        if (tag.name == "integer" || tag.name == "real") return number(text(tag));
        if (tag.name == "true" || tag.name == "false") {
            // Calling text() also takes the closing tag away when yes or no is written as a pair
            // of tags instead of one empty tag.
            if (!trimmed(text(tag)).empty()) fail("a yes or no holds text");
            return tag.name == "true";
        }
        fail("it has an unknown element");
        return {};
    }

    Value dictionary(const Tag& tag, int depth) {
        Value::Dictionary result;
        while (!wrong_ && !tag.empty) {
            const Tag next = nextTag();
            if (next.name == "/dict") break;
            if (next.name != "key") fail("a value has no key");
            // The key must be read in a statement of its own: as an argument beside nextTag() it
            // might be read after the value. If a key occurs twice, the later value wins. A key
            // without a value meets the closing tag of the dictionary, which value() refuses as
            // unknown.
            std::string key = text(next);
            result.insert_or_assign(std::move(key), value(nextTag(), depth + 1));
        }
        return result;
    }

    Value list(const Tag& tag, int depth) {
        Value::List result;
        while (!wrong_ && !tag.empty) {
            const Tag next = nextTag();
            if (next.name == "/array") break;
            result.push_back(value(next, depth + 1));
        }
        return result;
    }

    // A number that doesn't read as one is an empty value; the rest of the file still counts.
    static Value number(const std::string& text) {
        const auto n = numberIn(text);
        if (!n) return {};
        // Below 1e15 a double holds whole numbers exactly, so the cast loses nothing. "3.0"
        // becomes the whole number 3, while 2.5 and 1e15 stay doubles.
        const bool whole = *n == std::floor(*n) && std::abs(*n) < 1e15;
        return whole ? Value(static_cast<long long>(*n)) : Value(*n);
    }

    // Joins the stretches between comments and CDATA sections up to the closing tag, which it
    // takes away as well. White space is kept, entities are replaced outside CDATA only, and an
    // element inside the text is an error.
    std::string text(const Tag& tag) {
        std::string result;
        while (!wrong_ && !tag.empty) {
            addUnescaped(result, upTo("<"));
            if (rest_.starts_with("![CDATA[")) {
                rest_.remove_prefix(8);
                result += upTo("]]>");
            } else if (rest_.starts_with("!--")) {
                upTo("-->");
            } else {
                const std::string_view closing = upTo(">");
                if (!closing.starts_with('/') || trimmed(closing.substr(1)) != tag.name) fail("a text isn't closed");
                break;
            }
        }
        return result;
    }

    void addUnescaped(std::string& result, std::string_view raw) {
        for (auto at = raw.find('&'); at != std::string_view::npos; at = raw.find('&')) {
            result += raw.substr(0, at);
            // What is replaced leaves `raw` at once and isn't searched again, so `&amp;lt;` gives
            // `&lt;` and not a bracket.
            raw.remove_prefix(at + 1);
            const auto end = raw.find(';');
            if (end == std::string_view::npos) return fail("a text has a lone &");
            addEntity(result, raw.substr(0, end));
            raw.remove_prefix(end + 1);
        }
        result += raw;
    }

    void addEntity(std::string& result, std::string_view name) {
        if (name == "lt") return result.push_back('<');
        if (name == "gt") return result.push_back('>');
        if (name == "amp") return result.push_back('&');
        if (name == "quot") return result.push_back('"');
        if (name == "apos") return result.push_back('\'');
        const bool hex = name.starts_with("#x");
        // The minimum matters for an empty name, as in `&;`: substr would throw if it started
        // behind the end. For "#x41" the digits are "41", read as hexadecimal 65, the letter A.
        const std::string_view digits = name.substr(std::min<std::size_t>(name.size(), hex ? 2 : 1));
        std::uint32_t number = 0;
        const auto [end, error] = std::from_chars(digits.data(), digits.data() + digits.size(), number, hex ? 16 : 10);
        const bool known = name.starts_with('#') && error == std::errc() && end == digits.data() + digits.size();
        const auto letter = static_cast<char32_t>(number);
        // Refuses what isn't a character: zero, numbers beyond the end of Unicode, and the
        // surrogates, which mean something only as pairs in UTF-16.
        if (!known || letter == 0 || letter > 0x10FFFF || (letter >= 0xD800 && letter < 0xE000)) {
            return fail("a text has an unknown letter");
        }
        result += toUtf8({&letter, 1});
    }

    std::string_view rest_;
    const char* wrong_ = nullptr;
    bool started_ = false;
};

}  // namespace

// Yes and no count as 1 and 0, and a text counts if it reads as a number as a whole. Empty values,
// lists and dictionaries have none.
std::optional<double> Value::number() const {
    if (const auto* yes = std::get_if<bool>(&data_)) return *yes;
    if (const auto* whole = std::get_if<long long>(&data_)) return static_cast<double>(*whole);
    if (const auto* real = std::get_if<double>(&data_)) return *real;
    if (const auto* text = std::get_if<std::string>(&data_)) return numberIn(*text);
    return {};
}

bool Value::asBool(bool otherwise) const {
    if (const auto* text = std::get_if<std::string>(&data_)) {
        if (*text == "true") return true;
        if (*text == "false") return false;
    }
    // Other texts go by their number: "2" is true, "0" is false, and "yes" gives `otherwise`.
    const auto n = number();
    return n ? *n != 0 : otherwise;
}

int Value::asInt(int otherwise) const {
    using Limits = std::numeric_limits<int>;
    const auto n = number();
    // The cast cuts off the fraction, so anything less than 1 beyond the limits still fits:
    // 2147483647.9 becomes 2147483647. Casting a larger number would be undefined. NaN fails both
    // comparisons and gives `otherwise`.
    return n && *n > Limits::min() - 1.0 && *n < Limits::max() + 1.0 ? static_cast<int>(*n) : otherwise;
}

float Value::asFloat(float otherwise) const {
    const auto n = number();
    // Infinity and NaN fail this test too, so the result is finite unless `otherwise` isn't.
    return n && std::abs(*n) <= std::numeric_limits<float>::max() ? static_cast<float>(*n) : otherwise;
}

std::string Value::asString() const {
    if (const auto* yes = std::get_if<bool>(&data_)) return *yes ? "true" : "false";
    if (const auto* whole = std::get_if<long long>(&data_)) return shortest(*whole);
    // Written with a float's precision, which hides the rounding errors of doubles:
    // 0.30000000000000004 becomes "0.3".
    if (std::holds_alternative<double>(data_)) return shortest(asFloat());
    if (const auto* text = std::get_if<std::string>(&data_)) return *text;
    return {};
}

const Value::List& Value::asList() const {
    // Static, because a reference to it is returned. A reference to a real list lives only as long
    // as the value that holds it.
    static const List none;
    const auto* list = std::get_if<List>(&data_);
    return list ? *list : none;
}

const Value::Dictionary& Value::asDictionary() const {
    static const Dictionary none;
    const auto* dictionary = std::get_if<Dictionary>(&data_);
    return dictionary ? *dictionary : none;
}

const Value& Value::operator[](const std::string& key) const {
    const Dictionary& dictionary = asDictionary();
    const auto found = dictionary.find(key);
    return found == dictionary.end() ? nothing : found->second;
}

const Value& Value::operator[](std::size_t index) const {
    const List& list = asList();
    return index < list.size() ? list[index] : nothing;
}

Value parsePropertyList(const std::string& xml, const std::string& nameForLog) {
    PropertyListReader reader(xml);
    Value result = reader.read();
    // After an error the caller gets an empty value, and only the log tells why.
    if (reader.wrong()) logLine("Can't read %s: %s.", nameForLog.c_str(), reader.wrong());
    return result;
}
