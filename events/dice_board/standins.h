#pragma once

void addDiceBoardStandIns();
