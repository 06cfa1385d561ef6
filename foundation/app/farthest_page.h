#pragma once

#include <memory>

class Scene;

// The map as a player finds it who doesn't come from a level: its second page once its first truck is open.
std::unique_ptr<Scene> createFarthestMapPage();
