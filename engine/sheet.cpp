/*
 * Turns the frames of a property list into pictures cut from one texture. Each frame goes through
 * readFrame, which gets its numbers out of brace texts by way of readRect and read; a frame that
 * fails a check is dropped without stopping the others. picturesOfSheet files the rest under their
 * names and aliases and reports the dropped ones in a single log line.
 */
#include "engine/sheet.h"

#include "engine/numbers.h"
#include "engine/sdl/texture.h"
#include "engine/system.h"

#include <cmath>
#include <optional>
#include <string_view>

namespace {

constexpr float largestSide = 16384;

// Reads as many numbers as `numbers` holds from a text such as "{{2, 2}, {80, 60}}".
template <std::size_t count>
bool read(const Value& value, float (&numbers)[count]) {
    const std::string text = value.asString();
    std::string_view rest = text;
    for (float& number : numbers) {
        // With nothing but separators left the search gives npos, which is cut down to the text's
        // length because remove_prefix may not go beyond it.
        rest.remove_prefix(std::min(rest.find_first_not_of("{}, \t\r\n"), rest.size()));
        if (!takeNumber(rest, number) || std::abs(number) > largestSide) return false;
    }
    // After the last number only closing braces and blanks may follow, so "{1, 2, 3}" isn't taken
    // for a pair.
    return rest.find_first_not_of("} \t\r\n") == std::string_view::npos;
}

std::optional<Rect> readRect(const Value& value) {
    float n[4];
    if (!read(value, n) || n[2] <= 0 || n[3] <= 0) return {};
    return Rect{{n[0], n[1]}, {n[2], n[3]}};
}

// The formats of these lists differ in their key names.
const Value& either(const Value& frame, const char* name, const char* otherName) {
    const Value& value = frame[name];
    return value.empty() ? frame[otherName] : value;
}

std::optional<Picture> readFrame(const Value& frame, Size texture) {
    const auto place = readRect(either(frame, "frame", "textureRect"));
    if (!place) return {};

    Picture picture;
    picture.rotated = either(frame, "rotated", "textureRotated").asBool();
    picture.area = *place;
    // The list gives the upright size. Turned, "{{2, 2}, {80, 60}}" covers 60 by 80 in the
    // texture, up to 62 and 82, and that is what must lie inside.
    if (picture.rotated) std::swap(picture.area.size.width, picture.area.size.height);
    const bool inside = place->origin.x >= 0 && place->origin.y >= 0 && picture.area.maxX() <= texture.width &&
                        picture.area.maxY() <= texture.height;
    if (!inside) return {};

    picture.size = place->size;
    const Value& sourceSize = either(frame, "sourceSize", "spriteSourceSize");
    float size[2];
    if (!sourceSize.empty()) {
        if (!read(sourceSize, size) || size[0] <= 0 || size[1] <= 0) return {};
        picture.size = {size[0], size[1]};
    }

    const Value& offset = either(frame, "offset", "spriteOffset");
    float way[2];
    if (!offset.empty()) {
        if (!read(offset, way)) return {};
        picture.offset = {way[0], way[1]};
    } else if (const auto trimmed = readRect(frame["sourceColorRect"])) {  // measured from the top left
        const Vec2 middle = trimmed->centre();
        // From the top left with y downwards to the middle with y upwards: a trimmed part {{10,
        // 0}, {80, 60}} of a 100 by 100 picture has its centre at 50, 30, which gives the offset
        // 0, 20.
        picture.offset = {middle.x - picture.size.width / 2, picture.size.height / 2 - middle.y};
    }
    return picture;
}

}  // namespace

std::map<std::string, Picture> picturesOfSheet(const Value& propertyList, const std::shared_ptr<Texture>& texture,
                                               const std::string& nameForLog) {
    std::map<std::string, Picture> pictures;
    const auto& frames = propertyList["frames"].asDictionary();
    std::size_t badCount = 0;
    std::string firstBad;
    for (const auto& [name, frame] : frames) {
        auto picture = readFrame(frame, texture->size());
        if (!picture) {
            if (badCount++ == 0) firstBad = name;
            continue;
        }
        picture->texture = texture;
        // Pictures that look alike are packed once, under the name of one of them.
        for (const Value& alias : frame["aliases"].asList()) {
            picture->name = alias.asString();
            // An alias gives way to a name already there, while a frame's own name below replaces
            // an alias, so the order of the frames doesn't matter between the two.
            pictures.emplace(picture->name, *picture);
        }
        picture->name = name;
        pictures.insert_or_assign(name, std::move(*picture));
    }
    if (badCount > 0) {
        logLine("Sheet %s: %zu of %zu pictures make no sense, the first is \"%s\".", nameForLog.c_str(), badCount,
                frames.size(), firstBad.c_str());
    }
    return pictures;
}
