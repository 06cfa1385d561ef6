#pragma once

// How the pictures of the menu and the loading overlay look while their artwork is missing.
void addFrontendStandIns();
