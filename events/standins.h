#pragma once

// Of what all events share: gifts, and the events' icons.
void addEventStandIns();
