#pragma once

#include "foundation/windows/window.h"

#include <string>

class AccountButton;
struct SoundSwitch;

// The settings, on three pages: sound, language, account and downloads; the makers' social pages; ways to reach them.
class Setting : public Window {
public:
    Setting();

private:
    Node* addTab(const std::string& caption, Vec2 at, float degrees);
    void keepTapsFromTabs();
    void createPopup(Node* page);
    void createSocial(Node* page);
    void createSupport(Node* page);
    void addSwitch(Node* page, const SoundSwitch&, const std::string& icons, Vec2 at, float iconX);
    Node* addLegalLink(Node* page, const std::string& caption, float x);

    void sync(Node* button);
    void rate();
    void update(float seconds) override;

    AccountButton* account_ = nullptr;
};
