#pragma once

// Enters what lower folders need from here.
void connectFrontend();
