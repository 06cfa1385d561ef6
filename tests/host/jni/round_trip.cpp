#include "engine/engine.h"
#include "foundation/app/host_bridge.h"
#include "foundation/globals.h"
#include "host/jni/java_app.h"
#include "host/jni/java_text.h"

#include <memory>

// The game that RoundTrip.java runs.
namespace {

std::unique_ptr<Engine> engine;

}  // namespace

extern "C" {

void Java_RoundTrip_start(JNIEnv* env, jclass) {
    engine = std::make_unique<Engine>();
    connectHost(std::make_unique<JavaApp>(env));
}

void Java_RoundTrip_step(JNIEnv*, jclass) { engine->step(1 / 60.0f); }

void Java_RoundTrip_buy(JNIEnv*, jclass, jint product) { demoClass::getInApp(product); }

jboolean Java_RoundTrip_flag(JNIEnv* env, jclass, jstring key) { return settings().getBool(text(env, key)); }

void Java_RoundTrip_openPage(JNIEnv* env, jclass, jstring link) { demoClass::openFacebook(text(env, link)); }

void Java_RoundTrip_showVideo(JNIEnv* env, jclass, jstring tag) { demoClass::showVideoAd(text(env, tag)); }

jstring Java_RoundTrip_userId(JNIEnv* env, jclass) { return javaText(env, UserID); }
}
