#pragma once

// What the tea party looks like without its artwork.
void addTeaPartyStandIns();
