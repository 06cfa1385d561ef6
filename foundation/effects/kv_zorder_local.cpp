/*
 * Sets a node's z in a step of no length; nothing restores the old z afterwards.
 */
#include "foundation/effects/kv_zorder_local.h"

#include "engine/node.h"

Motion KvZorderLocal::create(int z) { return step(std::make_shared<KvZorderLocal>(z)); }

void KvZorderLocal::begin(Node& node) { node.setZ(z_); }
