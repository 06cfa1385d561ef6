/*
 * Plays the team chat and its heart mailbox as Anna. Other players' posts are put straight into
 * the cloud's chat or delivered through the callbacks, then the hub or the mailbox is opened and
 * its visible rows are compared. Requests, gifts and notices travel as ordinary chat texts, so
 * many tests are about telling them from normal talk. A gift names the asker, the key of the
 * request and the team, and that is how it finds its request.
 */
#include "cloud/record_callbacks.h"
#include "teams/chat/chat_lines.h"
#include "teams/chat/fb_mail_box.h"
#include "tests/teams/team_test.h"

namespace {

// Anna is in Lena's team.
class TeamChat : public TeamTest {
protected:
    TeamChat() { addTeam({"Lena", "Anna", "Bert", "Cleo"}); }

    void say(const std::string& text) {
        typeLetters(text);
        press("Send", 0.5f);
    }
    // Posts a gift from the giver as if it had come from another player's game. The default
    // request "1" serves tests that look only at the mailbox.
    std::string gift(const std::string& giver, const std::string& asker, const std::string& request = "1") {
        return post("Lena", giver, HeartGift{asker, request, "Lena"}.text());
    }
    // The second tap comes as soon as the window would take it.
    void pressTwice(const std::string& what) {
        // The place is looked up once, so the second tap lands there even if the button has gone
        // or changed by then.
        const Vec2 at = find(Window::frontmost(), what)->worldPosition();
        for (int taps = 0; taps < 2; ++taps) {
            tap(at);
            pass(0.3f);
        }
    }
};

TEST_F(TeamChat, WhatIsTypedComesBackUnlessItWouldMeanSomethingElse) {
    // Apart from the empty one, these texts would be read as a request, a gift or a notice if they
    // were posted, so they are refused.
    for (const auto* text : {"", "Requesting hearts....", "Heart Sent(Bert){1}[Lena]", "left the team....",
                             "Heart Sent(Bert){1}[Lena]Heart Accept"}) {
        openHub();
        press("FB_Chat_CHIcon.png");
        say(text);
        EXPECT_TRUE(sees("Please type proper message to send!")) << text;
    }
    openHub();
    press("FB_Chat_CHIcon.png");
    say("Good morning");
    // The space before the bracket keeps this from being a gift, so it may be sent.
    say("Heart Sent (really)");
    EXPECT_EQ(chatOf("Lena"), (Texts{"Anna: Good morning", "Anna: Heart Sent (really)"}));
    EXPECT_TRUE(rows().size() == 2 && sees("Good morning") && sees("Type Here..."));
    tap({700, 400});
    EXPECT_TRUE(sees("Ask For Heart") && !sees("Send"));
}

TEST_F(TeamChat, WhatOthersWriteIsShownAsItIsUpToFiftyLetters) {
    post("Lena", "Bert", heartRequest);
    for (const auto* text : {"I left the team.... lol", "%s%n"}) post("Lena", "Bert", text);
    // A sender without a known name is shown as "Player", and the 20,000 letters are cut to 50
    // with an ellipsis.
    post("Lena", "Nobody", std::string(20'000, 'x'));
    openHub();
    EXPECT_EQ(rows().size(), 4U);
    EXPECT_TRUE(sees("I left the team.... lol") && sees("%s%n") && sees("Requesting hearts"));
    EXPECT_TRUE(sees(std::string(50, 'x').append("…")) && sees("Player"));

    post("Lena", "Bert", notice::left);
    post("Lena", "Lena", notice::leaderLeft);
    settle();
    // Bert's open request goes away together with him.
    EXPECT_TRUE(sees("Bert left the team") && sees("Leader Lena has left the team") && !sees("Requesting hearts"));
}

TEST_F(TeamChat, EachEntryCountsOnceHoweverOftenAndLateItIsDelivered) {
    openHub();
    // The keys arrive out of order, 20 and 30 before 10 and 40. Gifts only add to the count of
    // their request, which leaves two rows, and Bert's gift to himself doesn't count: 1/5.
    const Chat first{{"20", {"Bert", heartRequest}}, {"30", {"Cleo", "Heart Sent(Bert){20}[Lena]"}}};
    Chat second{{"10", {"Cleo", "Early"}}, {"40", {"Bert", "Heart Sent(Bert){20}[Lena]"}}};
    callbacks::LBChatUpdateDetails(deliveryOf(first));
    callbacks::LBChatUpdateDetails(deliveryOf(second));
    settle();
    const Texts shown = rows();
    ASSERT_EQ(shown.size(), 2U);
    EXPECT_TRUE(shown[0].starts_with("Early") && sees("1/5"));

    // Now everything comes in one delivery to an emptied chat, and the rows must be the same as
    // before.
    second.insert(first.begin(), first.end());
    forgetChat();
    callbacks::LBChatDetails(deliveryOf(second));
    settle();
    EXPECT_EQ(rows(), shown);
}

TEST_F(TeamChat, ALongChatOpensAtItsEndAndCanBeReadToItsBeginning) {
    for (int i = 0; i < 200; ++i) post("Lena", "Bert", formatted("Line %d", i));
    openHub();
    RowList* const list = listIn(*Window::frontmost());
    EXPECT_TRUE(list->toWorld().box(list->size()).contains(find(list, "Line 199")->worldPosition()));
    // Each visit to the top gives the list a chance to add older rows; ten must be enough for all
    // 200.
    for (int swipes = 0; swipes < 10; ++swipes) {
        list->scrollToTop();
        settle();
    }
    EXPECT_EQ(rows().size(), 200U);
}

TEST_F(TeamChat, TheTalkGoesOnUnderANewLeader) {
    openHub();
    // Posted before Anna belongs to this team, so the hub, open all the while, has to fetch the
    // older talk of the new chat too.
    post("Bert", "Cleo", "Copied");
    addTeam({"Bert", "Anna", "Cleo"});
    cloud().removeTeam("Lena");
    settle();
    post("Bert", "Bert", "Fresh");
    settle();
    EXPECT_TRUE(rows().size() == 2 && sees("Copied") && sees("Fresh"));
}

TEST_F(TeamChat, APostShowsItsTimeTodayElseItsDayAndNonsenseNotAtAll) {
    // 5 March 2024, 9:05, as months count from 0 and years from 1900. A key is such a time in
    // seconds with a fraction; hours and minutes are shown without leading zeros.
    std::tm moment{.tm_min = 5, .tm_hour = 9, .tm_mday = 5, .tm_mon = 2, .tm_year = 124, .tm_isdst = -1};
    now = std::mktime(&moment);
    const std::string key = std::to_string(now) + ".25";
    EXPECT_EQ(timeOfPost(key), "9:5");
    now += 86400;
    EXPECT_EQ(timeOfPost(key), "5-3-2024");
    for (const auto* nonsense : {"1e99", "-5", "", "abc", "99999999999999999999"}) EXPECT_EQ(timeOfPost(nonsense), "");
}

TEST_F(TeamChat, HeartsAreAskedForOnceADay) {
    openHub();
    host->setOnline(false);
    press("Ask For Heart");
    EXPECT_TRUE(sees(noInternet));
    host->setOnline(true);

    openHub();
    press("Ask For Heart");
    now += 1;
    pass(0.2f);
    // One second of the 86400 has passed. Pressing the countdown must not post a second request.
    press("23:59:59");
    EXPECT_EQ(chatOf("Lena"), Texts{"Anna: Requesting hearts...."});
    EXPECT_TRUE(sees("0/5") && !sees("Send"));

    // 1 + 86398 seconds leave one more to wait, even after the hub is opened anew.
    now += 86398;
    openHub();
    EXPECT_TRUE(sees("00:00:01"));
    now += 1;
    pass(0.2f);
    EXPECT_TRUE(sees("Ask For Heart"));
    press("FB_ChatHeartReqInfo.png", 2.5f);
    EXPECT_TRUE(sees("Your Mail Box is empty"));
}

TEST_F(TeamChat, ADoubleTapGivesOneHeartForFiveHundredCoins) {
    const std::string request = post("Lena", "Bert", heartRequest);
    setHearts(0);
    openHub();
    press("Send");
    EXPECT_TRUE(sees("You don't have enough heart to send."));

    setHearts(3);
    const int coins = getCoin();
    // Both taps fall while the host is jammed, and still only one gift may come of them: hearts go
    // from 3 to 2 and coins rise by 500 once.
    host->setJammed(true);
    pressTwice("Send");
    host->setJammed(false);
    pass(2);
    EXPECT_EQ(chatOf("Lena"), (Texts{"Bert: Requesting hearts....", "Anna: Heart Sent(Bert){" + request + "}[Lena]"}));
    EXPECT_EQ(std::pair(getHearts(), getCoin()), std::pair(2, coins + 500));
    openHub();
    EXPECT_TRUE(sees("1/5") && sees("Sent"));
}

TEST_F(TeamChat, FiveGiftsFillARequest) {
    const std::string request = post("Lena", "Bert", heartRequest);
    // Six gifts for five places: the count stops at 5/5, and pressing Full sends nothing.
    for (const std::string& giver : crowd("cook", 6)) gift(giver, "Bert", request);
    openHub();
    press("Full");
    EXPECT_TRUE(sees("5/5"));
    EXPECT_EQ(host->count("LBChatSendMsg"), 0);
}

TEST_F(TeamChat, AGiftIsAcceptedOnceAndOnlyWithRoomForIt) {
    gift("Bert", "Anna");
    setHearts(5);
    open<FB_MailBox>();
    // With 5 hearts there is no room, so the gift stays in the mailbox for later.
    press("Accept");
    EXPECT_TRUE(sees("Your heart is full") && sees("Your Teammate Bert sent you Heart."));

    setHearts(2);
    pressTwice("Accept");
    pass(1);
    EXPECT_EQ(getHearts(), 3);
    EXPECT_TRUE(sees("Your Mail Box is empty"));

    // The accepted gift must stay away even without this list, while a new one from Cleo still
    // shows up.
    LBTChatHeartRequest.clear();  // as after a restart
    open<FB_MailBox>();
    EXPECT_TRUE(sees("Your Mail Box is empty"));
    gift("Cleo", "Anna");
    open<FB_MailBox>();
    EXPECT_TRUE(rows().size() == 1 && sees("Your Teammate Cleo sent you Heart."));
}

TEST_F(TeamChat, TheMailboxOnlyListsWhatOthersGaveToThisVeryPlayer) {
    addTeam({"Anna", "Bert"});
    // Only the last one counts. The others go to Cleo, to a longer name that begins with Anna,
    // from Anna to herself, to another team, or have words in front. Its odd key merely leaves the
    // time between the bars empty.
    callbacks::LBChatReadAllHeartReqest(deliveryOf(Chat{{"1", {"Bert", "Heart Sent(Cleo){1}[Anna]"}},
                                                        {"2", {"Bert", "Heart Sent(Anna2){1}[Anna]"}},
                                                        {"3", {"Anna", "Heart Sent(Anna){1}[Anna]"}},
                                                        {"4", {"Bert", "Heart Sent(Anna){1}[Gone]"}},
                                                        {"5", {"Bert", "Look: Heart Sent(Anna){1}[Anna]"}},
                                                        {"1e99", {"Nobody", "Heart Sent(Anna){1}[Anna]"}}}));
    open<FB_MailBox>();
    EXPECT_EQ(rows(), Texts{"Your Teammate Player sent you Heart.||Accept"});
}

}  // namespace
