/*
 * Checks the editing of name, picture and frame: what reaches the player's record and the team's
 * list, and when nothing is sent. The local copies may change only once the cloud has taken the
 * write.
 */
#include "teams/profile/fb_avtar.h"
#include "tests/teams/team_test.h"

namespace {

class EditProfile : public TeamTest {
protected:
    void changeEverything() {
        open<FB_Avtar>();
        // The typed text is added to "Anna", and the name is cut after ten characters. That leaves
        // "Annabelle " with its space at the end.
        write("Anna", "belle Marie");
        press("FB_AvtarPIC4.png");
        press("Frame");
        press("FB_AV_FrmPIC2.png");
        press("Continue", 1.5f);
    }
};

TEST_F(EditProfile, TheChoiceGoesIntoThePlayersRecordAndTheNameIntoTheTeams) {
    addTeam({"Bert", "Anna"});
    changeEverything();
    EXPECT_FALSE(Window::frontmost());
    EXPECT_EQ(storedUser("Anna", "AvtarPic") + storedUser("Anna", "AvtarFrame"), "42");
    EXPECT_EQ(storedUser("Anna", "DisplayName"), "Annabelle ");
    EXPECT_EQ(storedTeam("Bert", "Anna"), "Annabelle ");
}

TEST_F(EditProfile, NothingIsSentForAShortNameOrWithoutAChange) {
    host->calls.clear();
    open<FB_Avtar>();
    write("Anna", "");
    eraseLastLetter();
    eraseLastLetter();
    press("Continue");
    EXPECT_TRUE(sees("Name Must be at least 3 Characters!"));
    // Two letters were erased, so the field shows "An" and this restores "Anna". A name equal to
    // the stored one is no change, and the window closes without a write.
    write("An", "na");
    press("Continue", 1.5f);
    EXPECT_FALSE(Window::frontmost());
    EXPECT_EQ(host->count("LBUpdateUser"), 0);
}

TEST_F(EditProfile, ATabAnswersUpToItsEdgeThoughThePicturesReachBehindIt) {
    open<FB_Avtar>();
    const Node& tab = *find(Window::frontmost(), "Frame");
    tap(tab.worldPoint({0.85f * tab.size().width, tab.size().height / 2}));
    pass(1);
    EXPECT_TRUE(sees("FB_AV_FrmPIC2.png"));
}

TEST_F(EditProfile, ALostWriteChangesNothingAndSaysSo) {
    host->lost = {"LBUpdateUser"};
    changeEverything();
    EXPECT_TRUE(waits());
    pass(9);
    EXPECT_TRUE(sees(noInternet) && sees("Continue"));
    // Both local copies of the name must still be the old one.
    EXPECT_EQ(ownRecord()->name + FBUserDetails["name"], "AnnaAnna");
}

}  // namespace
