/*
 * Turns the names that the game uses into paths of real files. Folders are made full paths when
 * they are set; resolve tries the mounted one, then the search folders, and the first hit wins.
 * read and readPropertyList go through resolve, so they agree on which file a name means.
 */
#include "engine/files.h"

#include "engine/system.h"
#include "engine/tones.h"

#include <sys/stat.h>

#include <filesystem>
#include <fstream>
#include <iterator>

namespace fs = std::filesystem;

namespace {

// Every sprite that is made asks for a file, so paths stay plain texts here: std::filesystem takes each one apart.
bool climbs(const std::string& path) { return ('/' + path + '/').find("/../") != std::string::npos; }

bool isFile(const std::string& path) {
    struct stat about {};
    // Links are followed, and a folder doesn't count as a file.
    return stat(path.c_str(), &about) == 0 && S_ISREG(about.st_mode);
}

std::string within(const std::string& folder, const std::string& name) {
    // An empty folder gets no slash, which would make the name start at the root.
    return folder.empty() || folder.ends_with('/') ? folder + name : folder + '/' + name;
}

// From the root and without "..", so that the path of a file in it can be asked for again.
std::string inFull(const std::string& folder) {
    std::error_code trouble;
    // weakly_canonical also takes a folder that doesn't exist yet, and the error code keeps both
    // calls from throwing for a path they can't work out.
    const fs::path full = fs::weakly_canonical(fs::absolute(folder, trouble), trouble);
    return full.empty() ? folder : full.string();
}

}  // namespace

void Files::addSearchFolder(const std::string& folder) { folders_.push_back(inFull(folder)); }

void Files::mount(const std::string& folder) { mounted_ = inFull(folder); }

void Files::setWritableFolder(const std::string& folder) { writable_ = inFull(folder); }

std::string Files::writablePath() const { return within(writable_, ""); }

bool Files::exists(const std::string& name) const { return toneFor(name) || !resolve(name).empty(); }

std::string Files::resolve(const std::string& name) const {
    // Only ".." as a whole part of the path is turned down; a name such as "a..b" passes.
    if (name.empty() || climbs(name)) return {};
    if (name.starts_with('/')) return isFile(name) ? name : std::string();
    if (!mounted_.empty() && isFile(within(mounted_, name))) return within(mounted_, name);
    for (const auto& folder : folders_) {
        if (isFile(within(folder, name))) return within(folder, name);
    }
    return {};
}

std::string Files::read(const std::string& name) const {
    std::ifstream file(resolve(name), std::ios::binary);
    // A missing file has an empty path, which doesn't open, so it reads as an empty text just like
    // an empty file.
    return {std::istreambuf_iterator<char>(file), {}};
}

Value Files::readPropertyList(const std::string& name) const {
    if (resolve(name).empty()) return {};
    return parsePropertyList(read(name), name);
}

bool Files::removeWritable(const std::string& name) {
    const fs::path path = fs::path(name).lexically_normal();
    // "." would be the writable folder itself, and joining an absolute path would replace that
    // folder altogether.
    if (writable_.empty() || name.empty() || path == "." || path.is_absolute() || climbs(name)) {
        logLine("Refused to remove \"%s\": it isn't below the game's own folder.", name.c_str());
        return false;
    }
    std::error_code ignored;
    // Takes a file or an empty folder; a folder with something in it stays, and the answer is
    // false.
    return fs::remove(fs::path(writable_) / path, ignored);
}
