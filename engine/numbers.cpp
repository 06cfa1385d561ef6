#include "engine/numbers.h"

#include <locale.h>

#include <charconv>
#include <cmath>
#include <cstdlib>
#include <limits>
#include <string>

bool takeNumber(std::string_view& text, int& number) {
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    if (error != std::errc()) return false;
    text.remove_prefix(static_cast<std::size_t>(end - text.data()));
    return true;
}

bool takeNumber(std::string_view& text, float& number) {
    std::string_view rest = text;
    double exact = 0;
    if (!takeNumber(rest, exact) || std::abs(exact) > std::numeric_limits<float>::max()) return false;
    text = rest;
    number = static_cast<float>(exact);
    return true;
}

// Not by std::from_chars, which the standard library of phones has for whole numbers only. By itself, strtod would read
// 1.5 as 1 where the language of the device writes 1,5. Older phones lack strtod_l.
bool takeNumber(std::string_view& text, double& number) {
    static const locale_t plain = newlocale(LC_ALL_MASK, "C", nullptr);
    const std::string letters(text.substr(0, text.find_first_not_of("+-.0123456789eE")));
    if (letters.starts_with('+')) return false;
    char* end = nullptr;
    const locale_t spoken = uselocale(plain);
    const double result = std::strtod(letters.c_str(), &end);
    uselocale(spoken);
    const auto length = static_cast<std::size_t>(end - letters.c_str());
    if (length == 0 || !std::isfinite(result)) return false;
    text.remove_prefix(length);
    number = result;
    return true;
}
