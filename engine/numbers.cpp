#include "engine/numbers.h"

#include <charconv>
#include <cmath>
#include <limits>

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

// By hand, since the standard library of phones has std::from_chars for whole numbers only. strtod would read 1.5 as 1
// where the language of the device writes 1,5, and a stream is slow.
bool takeNumber(std::string_view& text, double& number) {
    std::string_view rest = text;
    const bool isNegative = rest.starts_with('-');
    if (isNegative) rest.remove_prefix(1);

    double digits = 0;
    const auto takeDigits = [&] {
        const std::size_t before = rest.size();
        for (; !rest.empty() && rest.front() >= '0' && rest.front() <= '9'; rest.remove_prefix(1)) {
            digits = 10 * digits + (rest.front() - '0');
        }
        return before - rest.size();
    };
    const std::size_t beforePoint = takeDigits();
    if (rest.starts_with('.')) rest.remove_prefix(1);
    const std::size_t behindPoint = takeDigits();
    if (beforePoint + behindPoint == 0) return false;

    double power = -static_cast<double>(behindPoint);  // of ten, which the digits are to be multiplied by
    if (rest.starts_with('e') || rest.starts_with('E')) {
        std::string_view behind = rest.substr(rest.substr(1).starts_with('+') ? 2 : 1);
        int exponent = 0;
        if (takeNumber(behind, exponent)) {
            power += exponent;
            rest = behind;
        }
    }

    const double size = power < 0 ? digits / std::pow(10, -power) : digits * std::pow(10, power);
    if (!std::isfinite(size)) return false;
    text = rest;
    number = isNegative ? -size : size;
    return true;
}
