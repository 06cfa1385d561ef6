/*
 * Reads a waiting call's arguments by type and turns stored records or chat into the parallel
 * lists that the callbacks take. An argument that is absent or of another type reads as an empty
 * value.
 */
#include "host/backend/call.h"

namespace {

template <class Type>
Type argument(const Call& call, std::size_t at) {
    const Type* const found = at < call.arguments.size() ? std::get_if<Type>(&call.arguments[at]) : nullptr;
    return found ? *found : Type{};
}

}  // namespace

std::string Call::text(std::size_t at) const { return argument<std::string>(*this, at); }

Texts Call::list(std::size_t at) const {
    Texts texts = argument<Texts>(*this, at);
    for (const int number : argument<std::vector<int>>(*this, at)) texts.push_back(std::to_string(number));
    return texts;
}

// With fewer than two arguments the index of the names wraps round to a huge one, which argument()
// answers with an empty list.
Record Call::pairs() const { return recordOf(list(arguments.size() - 2), list(arguments.size() - 1)); }

Delivery deliveryOf(const Records& records) {
    Delivery delivery;
    for (const auto& [id, record] : records) {
        delivery.ids.push_back(id);
        Texts& keys = delivery.keys.emplace_back();
        Texts& values = delivery.values.emplace_back();
        for (const auto& [key, value] : record) {
            keys.push_back(key);
            values.push_back(value);
        }
    }
    return delivery;
}

Delivery deliveryOf(const Chat& chat) {
    Records byPoster;
    for (const auto& [key, entry] : chat) byPoster[entry.poster][key] = entry.text;
    return deliveryOf(byPoster);
}
