#pragma once

#include "host/device.h"
#include "host/local_host.h"

#include <ctime>
#include <string>

class SdlCanvas;

// The whole game from its splash on, in the desktop's app, on a phone that has a calendar of its own.
// It is the player's only device, so it is a Fault when anything that the app reports changes their money.
class Phone {
public:
    static constexpr auto owner = "Anna";

    // Without a folder nothing is kept. `calendar` is the phone's time in seconds since 1970; it goes on with the game.
    Phone(const std::string& folder, Size screen, double& calendar);
    ~Phone();  // an orderly end

    // Points are those of the stage.
    void press(int finger, Vec2 at) { device_.press(finger, pixelAt(at)); }
    void move(int finger, Vec2 at) { device_.move(finger, pixelAt(at)); }
    void lift(int finger, Vec2 at) { device_.lift(finger, pixelAt(at)); }
    void backKey() { device_.backKey(); }

    // The first frames after a touch are as short as on a screen; the rest of a wait goes by in longer ones.
    void pass(float seconds);
    void putAway(double seconds);  // in the background
    void turnCalendar(double seconds) { calendar_ += seconds; }
    void draw();

    BackEnd& backEnd();
    // From now on the cloud answers only once in so many seconds.
    void setLag(float seconds);

private:
    class App;

    Vec2 pixelAt(Vec2 onStage) const;

    double& calendar_;
    Size screen_;
    Engine engine_;
    GameApplication application_;
    Device device_;
    App* host_;
    std::unique_ptr<SdlCanvas> canvas_;
};
