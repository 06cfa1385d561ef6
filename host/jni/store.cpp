/*
 * Passes on the store's reports: the result of a purchase, the price list and which store it is.
 */
#include "foundation/app/host_callbacks.h"
#include "host/jni/java_text.h"

// The app reports what the store says.
extern "C" {

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_InAppPurchased(JNIEnv* env, jclass, jstring result) {
    if (callbacks::InAppPurchased(text(env, result))) return;
    // ThrowNew leaves the exception pending, and Java sees it once this function returns. That is
    // how the app learns that the purchase was not taken.
    env->ThrowNew(env->FindClass("java/lang/IllegalStateException"), "The game can't keep the purchase now.");
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_InAppPriceListCallback(JNIEnv* env, jclass, jobjectArray products,
                                                                         jobjectArray prices) {
    // A product without a price is left out, so ids[i] and priceTexts[i] belong together.
    const auto [ids, priceTexts] = pairs(env, products, prices);
    callbacks::InAppPriceListCallback(ids, priceTexts);
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_IsStoreSAMSUNG(JNIEnv*, jclass, jboolean is) {
    callbacks::IsStoreSAMSUNG(is);
}
}
