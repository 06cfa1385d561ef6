#pragma once

// Enters what level play needs from here.
void connectResults();
