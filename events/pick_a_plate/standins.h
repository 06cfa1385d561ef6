#pragma once

void addPickAPlateStandIns();
