#pragma once

void addSignatureDishStandIns();
