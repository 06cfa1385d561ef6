#pragma once

#include "engine/value.h"

#include <string>
#include <vector>

// The files that come with the game and those that it keeps. A name is looked up in the search folders, in order.
class Files {
public:
    void addSearchFolder(const std::string& folder);
    // Searched before all others, in place of the one that was mounted before.
    void mount(const std::string& folder);
    void setWritableFolder(const std::string& folder);
    std::string writablePath() const;  // ends with a slash

    // Sounds that have a stand-in count as existing.
    bool exists(const std::string& name) const;
    // The full path of a real file, or an empty text.
    std::string resolve(const std::string& name) const;
    std::string read(const std::string& name) const;
    Value readPropertyList(const std::string& name) const;
    // Only below the writable folder; anything else is refused.
    bool removeWritable(const std::string& name);

private:
    std::string mounted_;
    std::vector<std::string> folders_;
    std::string writable_;
};
