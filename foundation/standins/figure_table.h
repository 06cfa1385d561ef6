#pragma once

// Who the customers and the chef are, while their skeletons are missing. To be called once, at the start.
void addGameFigures();
