/*
 * Keeps the stencil as a child node, removing the old one before a new one is added; null leaves
 * none.
 */
#include "engine/clip.h"

Clip::Clip(std::unique_ptr<Node> stencil) { setStencil(std::move(stencil)); }

void Clip::setStencil(std::unique_ptr<Node> stencil) {
    if (stencil_) stencil_->remove();
    stencil_ = stencil ? add(std::move(stencil)) : nullptr;
}
