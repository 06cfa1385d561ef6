/*
 * Declares the one call that registers the delivery box pictures.
 */
#pragma once

void addDeliveryBoxStandIns();
