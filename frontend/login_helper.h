#pragma once

// Signing in with the account of the phone itself, which no phone offers yet.
class LoginHelper {
public:
    static bool isLogin() { return false; }
};
