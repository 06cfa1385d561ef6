#include "engine/pictures.h"

#include "engine/engine.h"
#include "engine/sdl/standin_painter.h"
#include "engine/sdl/texture.h"
#include "engine/sheet.h"
#include "engine/standins.h"
#include "engine/system.h"

#include <SDL_image.h>
#ifdef __GLIBC__
#include <malloc.h>
#endif

#include <algorithm>
#include <filesystem>
#include <unordered_map>
#include <utility>

namespace fs = std::filesystem;

namespace {

std::shared_ptr<Texture> loadTexture(const std::string& path) {
    // Holds its own copy of the path, because the texture keeps this function beyond the call to
    // read the pixels again. The first read happens here, so that an unreadable file gives null
    // instead of a texture.
    const auto load = [path] {
        SDL_Surface* const surface = IMG_Load(path.c_str());
        if (!surface) logLine("Can't read the picture %s: %s", path.c_str(), IMG_GetError());
        return surface;
    };
    SDL_Surface* const surface = load();
    return surface ? std::make_shared<Texture>(surface, load) : nullptr;
}

// The whole texture as a picture.
Picture whole(std::shared_ptr<Texture> texture, const std::string& name) {
    const Size size = texture->size();
    return {name, size, std::move(texture), {{0, 0}, size}};
}

// The search folders come first, then what the game itself has kept.
std::string pathOf(const std::string& name) {
    const std::string path = files().resolve(name);
    return path.empty() ? files().resolve(files().writablePath() + name) : path;
}

// The pixels lie beside the sheet: in the file that it names, which counts as a bare file name, or else in the PNG that
// is called as the sheet is.
std::shared_ptr<Texture> textureOfSheet(const fs::path& sheet, const Value& propertyList) {
    const std::string asked = propertyList["metadata"]["textureFileName"].asString();
    // Without a slash find_last_of() gives npos, and npos + 1 is 0, which keeps the whole name.
    // "ui/a.png" becomes "a.png".
    const fs::path named = sheet.parent_path() / asked.substr(asked.find_last_of("/\\") + 1);
    const fs::path png = fs::path(sheet).replace_extension(".png");
    const auto isThere = [](const fs::path& file) { return !files().resolve(file).empty(); };
    // If neither file is there, the named one is still tried, so that the log mentions it. A sheet
    // that names none leaves no file name here and goes straight to the PNG.
    if (named.has_filename() && named != png && (isThere(named) || !isThere(png))) {
        if (auto texture = loadTexture(named)) return texture;
    }
    return loadTexture(png);
}

}  // namespace

// The area is measured as it lies in the texture, so a turned one swaps its sides first. In a
// picture of 100 x 50, a part of 40 x 20 with offset (10, 0) has its middle at (60, 25) and its
// corner at (40, 15).
Rect Picture::kept() const {
    Size part = area.size;
    if (rotated) std::swap(part.width, part.height);
    const Vec2 middle = Vec2{size.width / 2, size.height / 2} + offset;
    return {middle - Vec2{part.width / 2, part.height / 2}, part};
}

Affine Picture::fromTexture() const {
    const Rect part = kept();
    // For a turned part the axes change places: the texture's x runs up the picture and its y to
    // the right. An upright part only flips y, so that its top row lands on part.maxY().
    if (rotated) return {0, 1, 1, 0, part.origin.x - area.origin.y, part.origin.y - area.origin.x};
    return {1, 0, 0, -1, part.origin.x - area.origin.x, part.maxY() + area.origin.y};
}

Vec2 Picture::inTexture(Vec2 own) const {
    const Vec2 pixel = fromTexture().inverse().apply(own);
    return {pixel.x / texture->size().width, pixel.y / texture->size().height};
}

// The piece is as large as the box, and the offset accounts for what the sheet trimmed away. With
// a kept part from x = 40 to 80 and a box from 0 to 50, 40 to 50 is left, whose middle lies 20
// right of the box's. A box that misses the kept part gives an empty picture.
Picture Picture::piece(Rect box) const {
    const Rect part = box.overlap(kept());
    if (part.empty()) return {};
    const Affine toTexture = fromTexture().inverse();
    const Vec2 one = toTexture.apply(part.origin);
    const Vec2 other = toTexture.apply({part.maxX(), part.maxY()});

    Picture piece = *this;
    piece.size = box.size;
    // The flip or swap of axes can exchange which corner is the lesser, hence min and abs.
    piece.area = {{std::min(one.x, other.x), std::min(one.y, other.y)},
                  {std::abs(one.x - other.x), std::abs(one.y - other.y)}};
    piece.offset = part.centre() - box.centre();
    return piece;
}

struct Pictures::State {
    std::map<std::string, std::string> sheets;  // and where they were read
    std::unordered_map<std::string, Picture> frames;
    std::unordered_map<std::string, Picture> files;  // by their path: a folder that is mounted later comes first
    std::unordered_map<std::string, Picture> standIns;
    std::unordered_map<std::string, const StandIn*> looks;  // that they were made from

    struct Use {
        const Picture* picture;  // one that shows the texture
        long byOthers;           // how often it is held outside of these lists
    };
    // Starts from the reference count and takes off one for each entry here: a sheet of 3 frames
    // with one sprite holding it counts 4 - 3 = 1. The pointers lead into the lists, so they last
    // only until an entry is erased or replaced.
    std::unordered_map<Texture*, Use> uses() const {
        std::unordered_map<Texture*, Use> all;
        for (const auto* known : {&frames, &files, &standIns}) {
            for (const auto& [name, picture] : *known) {
                --all.try_emplace(picture.texture.get(), Use{&picture, picture.texture.use_count()})
                      .first->second.byOthers;
            }
        }
        return all;
    }
};

Pictures::Pictures() : state_(std::make_unique<State>()) {}
Pictures::~Pictures() = default;

bool Pictures::addSheet(const std::string& propertyList) {
    if (hasSheet(propertyList)) return true;
    const std::string path = pathOf(propertyList);
    const Value list = files().readPropertyList(path);
    if (!list["frames"].isDictionary()) {
        logLine("No sheet of pictures in %s", propertyList.c_str());
        return false;
    }
    const auto texture = textureOfSheet(path, list);
    if (!texture) return false;
    auto pictures = picturesOfSheet(list, texture, propertyList);
    if (pictures.empty()) return false;
    // Noted only after success, so a sheet that failed is tried again at the next call.
    state_->sheets[propertyList] = path;
    // A later sheet takes over the names it shares with an earlier one. Pictures already handed
    // out keep their old texture alive.
    for (auto& [name, picture] : pictures) state_->frames.insert_or_assign(name, std::move(picture));
    return true;
}

// The path has to be the same too: when the name now leads to another file, addSheet() reads it
// anew.
bool Pictures::hasSheet(const std::string& propertyList) const {
    const auto found = state_->sheets.find(propertyList);
    return found != state_->sheets.end() && found->second == pathOf(propertyList);
}

Picture Pictures::frame(const std::string& name) const {
    const auto found = state_->frames.find(name);
    return found == state_->frames.end() ? Picture() : found->second;
}

Picture Pictures::file(const std::string& nameOrPath) {
    const std::string path = pathOf(nameOrPath);
    if (path.empty()) return {};
    if (const auto found = state_->files.find(path); found != state_->files.end()) return found->second;
    auto texture = loadTexture(path);
    // A failure isn't remembered, so the next request reads the file again.
    if (!texture) return {};
    return state_->files[path] = whole(std::move(texture), nameOrPath);
}

Picture Pictures::standIn(const std::string& name) {
    const StandIn* const look = standInFor(name);
    if (!look) return {};
    // Two trucks may each have their own look for one name.
    if (std::exchange(state_->looks[name], look) == look) return state_->standIns.at(name);
    const Rect part = paintedPart(*look);
    // Only the painted part gets pixels. The size stays that of the look, and the offset puts the
    // part where it belongs. The look is copied, as the texture may paint it again later.
    auto texture = std::make_shared<Texture>(part.size, [look = *look, name] { return paintStandIn(look, name); });
    Picture picture = whole(std::move(texture), name);
    picture.size = look->size;
    picture.offset = part.centre() - Vec2{look->size.width / 2, look->size.height / 2};
    return state_->standIns[name] = picture;
}

Picture Pictures::find(const std::string& name) {
    if (name.empty()) return {};
    if (Picture picture = frame(name)) return picture;
    if (Picture picture = file(name)) return picture;
    return standIn(name);
}

std::vector<Picture> Pictures::inUse() const {
    std::vector<Picture> held;
    for (const auto& [texture, use] : state_->uses()) {
        if (use.byOthers > 0) held.push_back(*use.picture);
    }
    return held;
}

void Pictures::letGoOfUnused() {
    // A stand-in is quickly made again, and 35 trucks have many thousands.
    std::erase_if(state_->standIns, [](const auto& one) { return one.second.texture.use_count() == 1; });
    std::erase_if(state_->looks, [this](const auto& one) { return !state_->standIns.contains(one.first); });
    for (const auto& [texture, use] : state_->uses()) {
        // Frames and files stay listed and lose only their pixels.
        if (use.byOthers == 0) texture->letGo();
    }
#ifdef __GLIBC__
    malloc_trim(0);  // which else keeps the freed memory from the system
#endif
}

Animation Pictures::animation(const std::string& pattern, int first, int last, float secondsPerPicture) {
    Animation animation{{}, secondsPerPicture};
    for (int number = first; number <= last; ++number) {
        std::string name = pattern;
        if (const auto at = name.find("%d"); at != std::string::npos) name.replace(at, 2, std::to_string(number));
        // A missing picture takes its place as an empty one, so the timing of the others stays.
        // Both ends count: 1 to 3 gives three pictures.
        animation.pictures.push_back(find(name));
    }
    return animation;
}
