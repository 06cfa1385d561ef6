#include "teams/fb_helper_static.h"

#include "foundation/globals.h"

bool FBHelperStatic::isLoggedIn() { return isAnyLogin() && !isGameCenterLogin; }
