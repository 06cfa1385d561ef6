#pragma once

#include "teams/widgets/team_window.h"

class EditBox;
class PickerGrid;

// "Edit Profile": the name, the picture and the frame by which others know the player.
class FB_Avtar : public TeamWindow {
public:
    FB_Avtar();

private:
    Node* addPage(const std::string& caption, float tabY);
    PickerGrid* addGrid(Node* content, int count, std::string (*pictureOf)(int number), float columnPitch);
    void showPreview();
    void save();

    EditBox* name_ = nullptr;
    PickerGrid* avatars_ = nullptr;
    PickerGrid* frames_ = nullptr;
    MSSprite* face_ = nullptr;
    MSSprite* faceFrame_ = nullptr;
};
