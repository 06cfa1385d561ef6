#pragma once

#include <map>
#include <optional>
#include <string>
#include <variant>
#include <vector>

// What a property list holds: a text, a number, a list or a dictionary. Asking for something that isn't there,
// or is of another kind, answers with an empty value, so that nonsense in a file never needs a check at every step.
class Value {
public:
    using List = std::vector<Value>;
    using Dictionary = std::map<std::string, Value>;

    Value() = default;
    Value(bool v) : data_(v) {}
    Value(int v) : data_(static_cast<long long>(v)) {}
    Value(long long v) : data_(v) {}
    Value(double v) : data_(v) {}
    Value(const char* v) : data_(std::string(v)) {}
    Value(std::string v) : data_(std::move(v)) {}
    Value(List v) : data_(std::move(v)) {}
    Value(Dictionary v) : data_(std::move(v)) {}

    bool empty() const { return std::holds_alternative<std::monostate>(data_); }
    bool isDictionary() const { return std::holds_alternative<Dictionary>(data_); }

    // Texts that read as numbers count as numbers, and the other way round.
    bool asBool(bool otherwise = false) const;
    int asInt(int otherwise = 0) const;
    float asFloat(float otherwise = 0) const;
    std::string asString() const;
    const List& asList() const;
    const Dictionary& asDictionary() const;

    const Value& operator[](const std::string& key) const;
    const Value& operator[](std::size_t index) const;

private:
    std::optional<double> number() const;

    std::variant<std::monostate, bool, long long, double, std::string, List, Dictionary> data_;
};

// Reads a property list in XML. What is cut off or nonsense gives an empty value and a line in the log.
Value parsePropertyList(const std::string& xml, const std::string& nameForLog);
