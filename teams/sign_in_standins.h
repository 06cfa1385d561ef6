#pragma once

// For the invitation to sign in, the question before signing out and the gift.
void addSignInStandIns();
