/*
 * Builds the settings window with its three tabs and reacts to what is pressed there. The
 * constructor first makes the tabs, each of which yields an empty page, then the board, and then
 * fills the pages through createPopup(), createSocial() and createSupport(). Further windows are
 * added on top of this one. Signing in goes on outside, so update() watches global flags in each
 * frame and refreshes the account button when the result is there.
 */
#include "frontend/setting.h"

#include "cloud/data_save.h"
#include "cloud/sync_progress.h"
#include "engine/solid.h"
#include "engine/system.h"
#include "foundation/app/farthest_page.h"
#include "foundation/app/host_bridge.h"
#include "foundation/effects/sound_switch.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/on_off_switch.h"
#include "foundation/windows/sc9_sprite.h"
#include "frontend/account_button.h"
#include "frontend/download_all_button.h"
#include "frontend/language_selection.h"
#include "frontend/links.h"
#include "frontend/rate_us.h"
#include "frontend/support_screen.h"

namespace {

constexpr int overTheWindow = 1000;
constexpr Colour white{255, 255, 255};
constexpr TapPace quick{0.2f, 0.05f};

struct SocialPage {
    const char* name;
    const char* link;
    Vec2 at;
};

constexpr SocialPage socialPages[] = {
    {"Facebook", links::facebook, {475, 365}},
    {"Instagram", links::instagram, {680, 364}},
    {"Youtube", links::youtube, {475, 185}},
    {"Twitter", links::twitter, {680, 185}},
};

struct IconButton {
    // Measured on the page, while the places of the icon and the caption are measured on the
    // button.
    Vec2 at;
    const char* icon;
    Vec2 iconAt;
    const char* caption;
    Vec2 captionAt;
    Size captionBox;
};

constexpr IconButton moreGames{{470, 405}, "NWSTP_MoreAppIcon.png", {29, 32}, "More  App  Ad", {115, 32}, {110, 70}};
constexpr IconButton language{{698, 405}, "NWSTP_LangIcon.png", {29, 32}, "Language", {120, 32}, {110, 40}};
constexpr IconButton syncNow{{581, 231}, "NWSTP_SyncIcon.png", {14, 31}, "Sync Progress", {112, 36}, {120, 60}};

// Makes the looks only. The caller registers the tap on the node that it gets back.
Node* createIconButton(Node* page, const IconButton& look) {
    MSSprite* const button = createTPSprite(page, "NWSTP_CommonBTN.png", look.at);
    createTPSprite(button, look.icon, look.iconAt);
    writeText(button, look.caption, look.captionAt,
              {.font = fonts::light,
               .size = 40,
               .box = look.captionBox,
               .colour = white,
               .outline = {187, 88, 0},
               .outlineWidth = 2,
               .lineSpacing = -5});
    return button;
}

// The reaction keeps the bare pointer, so the text must outlive the window, as the constants in
// links do.
Window::Reaction opening(const char* link) {
    return [link] { openLink(link); };
}

void showBusyHint(Node* button) {
    constexpr int hintTag = 121212;
    // Repeated taps replace the hint instead of piling up several.
    if (Node* const last = button->child(hintTag)) last->remove();
    MSSprite* const hint = button->add(MSSprite::create("CommonUpgradeHintPopup.png"), 10000, hintTag);
    hint->setAnchor({0, 0});
    hint->setPosition(button->size().width / 2, button->size().height / 2 + 10);
    const auto [width, height] = hint->size();
    writeText(hint, "Wait Until Truck Download Running!", {width / 2, height / 2 + 3},
              {.font = fonts::light, .size = 25, .box = {width - 10, height - 10}, .colour = {51, 95, 165}});
    hint->setScale(0);
    // Grows for 0.2 seconds, stays for 1, shrinks for 0.1 and then removes itself.
    hint->run(seq(scaleTo(1.5f, 0.2f).eased(Ease::BounceOut), wait(1), scaleTo(0, 0.1f), remove()));
}

}  // namespace

Setting::Setting() {
    DataSave::SaveGlobalData();
    // The tabs come first because their pages are needed below, and the contents can only be added
    // once a page exists.
    Node* const first = addTab("SETTING", {305, 429}, -30);
    Node* const social = addTab("SOCIAL", {305, 172}, -30);
    Node* const support = addTab("SUPPORT", {845, 300}, 150);
    frame("Sc9Pop_BG.png", {550, 590}, {575, 300});
    keepTapsFromTabs();
    title("SETTING");
    closeButton({809, 572}, "NWSTClose.png");
    // Made even without a version, but then hidden, so that no bare "V: " is left on the board.
    text("V: " + CurrentVersion, {574, 53},
         {.font = fonts::light, .size = 28, .box = {110, 28}, .colour = {78, 18, 38}, .bold = true})
        ->setVisible(!CurrentVersion.empty());

    createPopup(first);
    createSocial(social);
    createSupport(support);
    for (Node* const page : {first, social, support}) {
        Node* const privacy = addLegalLink(page, "Privacy Policy", 429);
        Node* const terms = addLegalLink(page, "Terms of service", 723);
        if (page != first) continue;
        onTap(privacy, opening(links::privacyPolicy), quick);
        onTap(terms, opening(links::termsOfUse), quick);
    }
    updateEveryFrame();
}

// They reach far behind the board. A finger on its very edge still means them.
void Setting::keepTapsFromTabs() {
    Node* const board = root()->add(std::make_unique<Node>());
    // A little narrower than the frame: that one is 550 wide around 575 and so spans 300 to 850,
    // this one 308 to 842. The 8 left over on each side belong to the tabs.
    board->setSize({534, 590});
    board->setPosition(308, 5);
    // An empty reaction: the tap is taken, and nothing follows.
    onTap(board, {});
    setDeaf(board, true);
}

Node* Setting::addTab(const std::string& caption, Vec2 at, float degrees) {
    // Shared by the two faces of a tab, the plain one and the chosen one on top of it. It captures
    // by reference, which is fine because it is used only before addTab() returns.
    const auto createFace = [&](const char* name, Vec2 place, int z, Vec2 captionAt, Colour colour) {
        MSSprite* const face = picture(name, place, z);
        face->setRotation(degrees);
        writeText(face, caption, captionAt,
                  {.font = fonts::light, .size = 40, .box = {150, 47}, .colour = colour, .bold = true})
            ->setRotation(-60);
        return face;
    };
    // The chosen face sits 2 closer to the middle of the window: the tab at (305, 429) gets it at
    // (307, 427), the one at (845, 300) at (843, 302).
    const Vec2 inwards = at.x < middle.x ? Vec2{2, -2} : Vec2{-2, 2};
    Node* const tab = createFace("NWSTP_TabBTN.png", at, 0, {79, 121}, white);
    Node* const chosen = createFace("NWSTP_TabBTNUp1.png", at + inwards, 10, {62, 93}, {174, 69, 13});
    // Kept beyond this call, so it copies the two pointers. The plain caption is hidden while the
    // chosen face, which has its own, lies over it.
    return page(tab, [tab, chosen](bool open) {
        chosen->setVisible(open);
        captionOf(tab)->setVisible(!open);
    });
}

void Setting::createPopup(Node* page) {
    addSwitch(page, effectsSwitch, "RE_PP_Sound", {505, 490}, 416);
    addSwitch(page, musicSwitch, "RE_PP_Music", {695, 490}, 608);
    onTap(createIconButton(page, moreGames), opening(links::moreGames), quick);
    const Reaction chooseLanguage = [this] {
        // Added under its tag, by which update() finds it again after a sign-in.
        add(std::make_unique<LanguageSelection>(), overTheWindow, LanguageSelection::windowTag);
    };
    onTap(createIconButton(page, language), chooseLanguage, {0.3f, 0});

    // Kept in a member because update() has to refresh it after signing in or out.
    account_ = page->add(std::make_unique<AccountButton>());
    account_->setPosition(575, 320);
    onTap(
        account_, [this] { AccountButton::press(*this); }, atOnce);
    Node* const syncButton = createIconButton(page, syncNow);
    onTap(
        syncButton, [this, syncButton] { sync(syncButton); }, quick);

    DownloadAllButton* const download = page->add(std::make_unique<DownloadAllButton>());
    download->setPosition(575, 140);
    onTap(
        download, [download] { download->press(); }, atOnce);
    download->showOffer();
}

void Setting::addSwitch(Node* page, const SoundSwitch& sound, const std::string& icons, Vec2 at, float iconX) {
    // Copies the name, since the caller's string is a temporary that is gone when the switch is
    // tapped. The sound switch is held by reference and must outlive the window.
    const auto iconNow = [&sound, icons] { return icons + (sound.isOn() ? "ONICON.png" : "OFFICON.png"); };
    MSSprite* const icon = createTPSprite(page, iconNow(), {iconX, at.y});
    OnOffSwitch* const onOff = page->add(std::make_unique<OnOffSwitch>(sound.isOn()));
    onOff->setPosition(at);
    const Reaction turn = [&sound, icon, iconNow, onOff] {
        sound.turn();
        // Asked after the turn: switching the effects off is silent, switching them on is heard.
        // The usual click is turned off below so that it does not sound as well.
        if (effectsSwitch.isOn()) Sound_TapSound();
        onOff->set(sound.isOn());
        icon->setTexture(iconNow());
    };
    onTap(onOff, turn, {.before = 0, .after = 0.3f, .clicks = false});
}

Node* Setting::addLegalLink(Node* page, const std::string& caption, float x) {
    constexpr Colour mauve{174, 108, 131};
    Text* const link =
        writeText(page, caption, {x, 65}, {.font = fonts::light, .size = 30, .box = {150, 30}, .colour = mauve});
    // The line goes under the letters, not under the whole box. If the text is 150 wide and its
    // ink 100, the line is 100 long and starts at 25.
    const Size ink = link->inkSize();
    link->add(std::make_unique<Solid>(Size{ink.width, 2}, mauve))
        ->setPosition((link->size().width - ink.width) / 2, (link->size().height - ink.height) / 2);
    return link;
}

void Setting::createSocial(Node* page) {
    writeText(page, "Be first to know about Updates, Special Events and More!", {583, 488},
              {.font = fonts::light, .size = 50, .box = {450, 100}, .colour = {77, 18, 38}, .lineSpacing = -3});
    // The number also picks the icon, so the order of the table must match the numbered pictures.
    for (int number = 0; const auto& [name, link, at] : socialPages) {
        MSSprite* const icon = createTPSprite(page, formatted("NWSTP_SocialIcon%d.png", ++number), at);
        writeText(icon, name, {icon->size().width / 2, -6},
                  {.font = fonts::light, .size = 25, .box = {150, 30}, .colour = {221, 115, 0}});
        onTap(icon, opening(link), quick);
    }
}

void Setting::createSupport(Node* page) {
    // The place in this list picks the icon, counted from 1, and the height on the page.
    const std::pair<const char*, Reaction> ways[] = {
        {"Rate Us", [this] { rate(); }},
        {"Contact Us", demoClass::OpenEmailComposer},
        {"Support", [this] { add(std::make_unique<SupportScreen>(), overTheWindow, popup::support); }},
    };
    // The buttons stand at heights 460, 320 and 180.
    Vec2 at{584, 460};
    for (int number = 0; const auto& [caption, reaction] : ways) {
        Node* const button = createButton(page, "Sc9Pop_BlueBTN.png", at, caption,
                                          {.size = {310, 93}, .font = fonts::title, .outline = Colour{0, 60, 128}});
        // The caption gets a narrower box and moves right of the button's middle, from 155 to 175,
        // to leave room for the icon at the left edge.
        captionOf(button)->setBox({190, 45});
        captionOf(button)->setPosition(175, 47);
        createTPSprite(button, formatted("NWSTP_SupportIcon%d.png", ++number), {27, 49});
        onTap(button, reaction, quick);
        at.y -= 140;
    }
}

void Setting::sync(Node* button) {
    // The order matters: a running download blocks syncing even for a player who is signed in, and
    // without a sign-in the tap acts like one on the account button.
    if (isDownloadStart) return showBusyHint(button);
    if (!isSignIn) return AccountButton::press(*this);
    // Opened on the parent and not on this window. Inside a hub it gets the function that makes
    // the map page, elsewhere an empty one.
    SyncProgress::open(*parent(), Hub::around(*this) ? createFarthestMapPage : SyncProgress::Refresh());
}

void Setting::rate() {
    // The first request of all goes to the host's own dialog, and then no window opens here.
    if (RateUS::requestRating()) add(std::make_unique<RateUS>(), overTheWindow, popup::rating);
}

// A sign-in counts once the profile has come too. It may bring another language.
void Setting::update(float) {
    // While a player is signed in but the name is still empty, the flag stays set and the next
    // frame looks again. After signing out there is no name to wait for.
    if (!isSignIn_OutCalled || (isSignIn && FirstName.empty())) return;
    // Cleared so that one sign-in or sign-out leads to one refresh and not to one in each frame.
    isSignIn_OutCalled = false;
    account_->refresh();
    // The open list of languages was built before the sign-in and may mark the wrong one, so it is
    // taken away. After signing out it stays.
    if (Node* const languages = child(LanguageSelection::windowTag); languages && isSignIn) languages->remove();
}
