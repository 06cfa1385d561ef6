#pragma once

// How many lollipops the player can keep.
int getCandyStorage();
