#pragma once

class Piece;
class Sprite;

// Steam, bubbles and sparks have their places in the artwork of a station. Its stand-in has other measures, so there
// they are moved to where its food lies. Any other piece, and any on real artwork, stays as it is.
void fitToStandIn(Piece&, const Sprite& station);
