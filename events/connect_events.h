#pragma once

// Enters what the foundation needs from here, and the events' stand-in pictures.
void connectEvents();
