#pragma once

#include "engine/pictures.h"
#include "engine/value.h"

#include <map>
#include <memory>
#include <string>

// The pictures that a sheet's property list finds in its texture, by name. Those that lie outside of it, or make no
// sense, are left out, with a line in the log.
std::map<std::string, Picture> picturesOfSheet(const Value& propertyList, const std::shared_ptr<Texture>&,
                                               const std::string& nameForLog);
