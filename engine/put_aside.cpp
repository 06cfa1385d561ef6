/*
 * Renames a database and its -wal and -shm files to the first free name, ignoring errors such as
 * an absent side file.
 */
#include "engine/put_aside.h"

#include <filesystem>

namespace fs = std::filesystem;

std::string putAside(const std::string& path) {
    std::string aside = path + ".damaged";
    for (int n = 2; fs::exists(aside); ++n) aside = path + ".damaged" + std::to_string(n);
    std::error_code ignored;
    for (const char* part : {"", "-wal", "-shm"}) fs::rename(path + part, aside + part, ignored);
    return aside;
}
