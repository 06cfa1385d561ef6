/*
 * Builds the window in which the player edits name, picture and frame, and saves the three
 * together. Two grids on tabbed pages hold the choices, and a pick in either redraws the preview
 * from what both have chosen. Nothing is written before Continue, which checks the connection and
 * the name, closes at once when there is nothing to save, and otherwise stays open until the
 * outcome is known.
 */
#include "teams/profile/fb_avtar.h"

#include "cloud/players_and_teams.h"
#include "engine/edit_box.h"
#include "foundation/app/host_bridge.h"
#include "foundation/effects/kitchen_nodes.h"
#include "foundation/globals.h"
#include "foundation/translation.h"
#include "foundation/windows/ms_sprite.h"
#include "teams/profile/profile.h"
#include "teams/widgets/avatar.h"
#include "teams/widgets/looks.h"
#include "teams/widgets/picker_grid.h"

namespace {

constexpr Vec2 previewAt{857, 304};
constexpr float frameScale = 0.79f;

}  // namespace

FB_Avtar::FB_Avtar() : TeamWindow("Edit Profile", {890, 570}, {568, 5}, {990, 570}) {
    const PlayerRecord own = ownRecord().value_or(PlayerRecord{});
    panel("Sc9Pop_Common_BackIMG.png", {568, 302}, {815, 375});
    writeLine(root(), "Your Name", {474, 515}, 26, 150, ink::wine, Across::Right, fonts::button);
    name_ = createTextField(root(), "FB_AV_NNameBG.png", {630, 515}, "Enter Name...", 10, {145, 88, 78});
    name_->setText(shortened(fieldOf(LBUserDetailsNew, UserID, "DisplayName"), 50));
    name_->onChange([this](const std::string&) { name_->setPlaceholder(MultiLanguage("Enter You New Name")); });

    picture("FB_AV_WhiteLine.png", {735, 304});
    face_ = picture(avatarPicture(0), previewAt);
    avatars_ = addGrid(addPage("Avatar", 400), avatarCount, avatarPicture, 187);
    frames_ = addGrid(addPage("Frame", 221), avatarFrameCount, avatarFramePicture,
                      frameScale * getSpriteFrame(avatarFramePicture(0)).size.width + 3);
    for (int number = 0; number < avatarCount; ++number) AdjustScale1(avatars_->item(number), 203);
    // The preview of the frame shares its parent with the frame grid, whereas the face hangs on
    // the window itself.
    faceFrame_ = createTPSprite(frames_->parent(), avatarFramePicture(0), previewAt);
    if (const Picture photo = photoOf(UserID)) {
        avatars_->item(0)->setPicture(photo);
        AdjustScale1(avatars_->item(0), 148);
    }
    // A stored number that the grid doesn't have still becomes the choice, so saving without a new
    // pick writes it back unchanged.
    avatars_->choose(own.avatar);
    frames_->choose(own.frame);
    // choose() doesn't call the grid's callback, so the preview is brought up to date by hand. It
    // needs both grids, face_ and faceFrame_, hence its place after them.
    showPreview();
    button(
        "Sc9Pop_GreenBTN.png", {568, 78}, "Continue", [this] { save(); }, teamButton(190));
}

Node* FB_Avtar::addPage(const std::string& caption, float tabY) {
    MSSprite* const tab = picture("FB_AV_TabNormal.png", {176, tabY});
    tab->setAnchor({1, 0.5f});
    Text* const label = writeLine(tab, caption, {tab->size().width / 2, tab->size().height / 2}, 34, 120);
    label->setRotation(-90);
    return page(tab, [tab, label](bool open) {
        tab->setTexture(open ? "FB_AV_TabSelected.png" : "FB_AV_TabNormal.png");
        label->setColour(open ? ink::rust : Colour{0, 84, 169});
    });
}

PickerGrid* FB_Avtar::addGrid(Node* content, int count, std::string (*pictureOf)(int), float columnPitch) {
    constexpr int columns = 3;
    const PickerGrid::Look look{
        .size = {577, 367},
        .length = 192 * static_cast<float>(count / columns),
        .columns = columns,
        .first = {100, 106.3f},
        .pitch = {columnPitch, frameScale * getSpriteFrame(pictureOf(columns - 1)).size.height - 10},
        .tick = "FB_AV_FrmRightM.png",
        .tickAt = {55, -52},
        .backdrop = "FB_AV_FrmSel.png",
        .scale = frameScale};
    PickerGrid* const grid =
        content->add(std::make_unique<PickerGrid>(look, count, pictureOf, [this](int) { showPreview(); }));
    grid->setPosition(157, 118);
    grid->setDeafEdge(15);  // the tabs show there
    return grid;
}

void FB_Avtar::showPreview() {
    const Picture photo = avatars_->choice() == 0 ? photoOf(UserID) : Picture{};
    // The numbered picture is set first and the photo laid over it, so moving from the photo to
    // another choice also brings back the right texture.
    face_->setTexture(avatarPicture(avatars_->choice()));
    if (photo) face_->setPicture(photo);
    AdjustScale1(face_, photo ? 180 : 256);
    faceFrame_->setTexture(avatarFramePicture(frames_->choice()));
}

void FB_Avtar::save() {
    const Profile profile{name_->text(), avatars_->choice(), frames_->choice()};
    if (!checkOnline(this)) return;
    if (profile.name.size() < shortestName) return showTeamMSG(this, "Name Must be at least 3 Characters!");
    // Without a record of the player there is nothing to update, and the window closes as it does
    // when nothing has changed.
    if (!ownRecord() || isSaved(profile)) return close();
    saveProfile(*this, profile, [this](bool done) {
        if (done) return close();
        demoClass::ShowInternetMsg(this);
    });
}
