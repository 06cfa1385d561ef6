#include "engine/files.h"

#include "engine/system.h"
#include "engine/tones.h"

#include <filesystem>
#include <fstream>
#include <iterator>

namespace fs = std::filesystem;

namespace {

bool climbs(const fs::path& path) {
    for (const auto& part : path) {
        if (part == "..") return true;
    }
    return false;
}

bool isFile(const fs::path& path) {
    std::error_code ignored;
    return fs::is_regular_file(path, ignored);
}

}  // namespace

void Files::addSearchFolder(const std::string& folder) { folders_.push_back(folder); }

void Files::setWritableFolder(const std::string& folder) { writable_ = folder; }

std::string Files::writablePath() const { return (fs::path(writable_) / "").string(); }

bool Files::exists(const std::string& name) const { return toneFor(name) || !resolve(name).empty(); }

std::string Files::resolve(const std::string& name) const {
    if (name.empty() || climbs(name)) return {};
    if (fs::path(name).is_absolute()) return isFile(name) ? name : std::string();
    if (const fs::path path = fs::path(mounted_) / name; !mounted_.empty() && isFile(path)) return path.string();
    for (const auto& folder : folders_) {
        const fs::path path = fs::path(folder) / name;
        if (isFile(path)) return path.string();
    }
    return {};
}

std::string Files::read(const std::string& name) const {
    std::ifstream file(resolve(name), std::ios::binary);
    return {std::istreambuf_iterator<char>(file), {}};
}

Value Files::readPropertyList(const std::string& name) const {
    if (resolve(name).empty()) return {};
    return parsePropertyList(read(name), name);
}

bool Files::removeWritable(const std::string& name) {
    const fs::path path = fs::path(name).lexically_normal();
    if (writable_.empty() || name.empty() || path == "." || path.is_absolute() || climbs(name)) {
        logLine("Refused to remove \"%s\": it isn't below the game's own folder.", name.c_str());
        return false;
    }
    std::error_code ignored;
    return fs::remove(fs::path(writable_) / path, ignored);
}
