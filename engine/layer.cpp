/*
 * Makes a layer as large as the stage, so an Engine must exist first.
 */
#include "engine/engine.h"
#include "engine/node.h"

Layer::Layer() {
    Node::setSize(stage().size());
    setAnchor({0.5f, 0.5f});
    setIgnoresAnchor(true);
}
