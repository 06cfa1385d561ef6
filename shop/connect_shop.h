#pragma once

// Enters the stand-ins of the shop, and what lower folders need from here.
void connectShop();
