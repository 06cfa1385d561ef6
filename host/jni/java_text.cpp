/*
 * Converts texts, lists and tables between Java's objects and the game's UTF-8 strings and
 * vectors. Single texts are encoded and decoded by Java's String class, and the list functions
 * build on them element by element. The readers differ in what a null element does: it becomes an
 * empty text, ends a row or drops a pair. Local references are released along the way, so long
 * lists don't fill the table that JNI keeps of them.
 */
#include "host/jni/java_text.h"

#include <algorithm>
#include <optional>

namespace {

// A null array counts as length 0, so the loops over it don't run and the result is empty.
jsize lengthOf(JNIEnv* env, jobjectArray list) { return list ? env->GetArrayLength(list) : 0; }

std::optional<std::string> textAt(JNIEnv* env, jobjectArray list, jsize i) {
    const auto element = static_cast<jstring>(env->GetObjectArrayElement(list, i));
    if (!element) return std::nullopt;
    std::string to = text(env, element);
    // Without this each element would hold a local reference until the native method returns, and
    // a long list could use them up.
    env->DeleteLocalRef(element);
    return to;
}

jobjectArray rowAt(JNIEnv* env, jobjectArray rows, jsize i) {
    return static_cast<jobjectArray>(env->GetObjectArrayElement(rows, i));
}

// The list {"a", null, "b"} gives {"a"} here, whereas texts gives {"a", "", "b"}.
Texts textsBeforeNull(JNIEnv* env, jobjectArray from) {
    Texts to;
    for (jsize i = 0; i < lengthOf(env, from); ++i) {
        const auto element = textAt(env, from, i);
        if (!element) break;
        to.push_back(*element);
    }
    return to;
}

}  // namespace

// Java converts the texts itself: what JNI calls UTF-8 is another encoding, in which an emoji is six bytes long.

std::string text(JNIEnv* env, jstring from) {
    if (!from) return {};
    // The frame takes in the class, the charset name and the byte array, so one pop releases them
    // on both ways out.
    env->PushLocalFrame(4);
    const jmethodID getBytes = env->GetMethodID(env->GetObjectClass(from), "getBytes", "(Ljava/lang/String;)[B");
    const auto bytes = static_cast<jbyteArray>(env->CallObjectMethod(from, getBytes, env->NewStringUTF("UTF-8")));
    std::string to;
    // After an exception there is no byte array to measure, so this check has to come before
    // GetArrayLength. The caller then gets an empty text.
    if (env->ExceptionCheck()) {
        env->ExceptionClear();  // out of memory
    } else {
        to.resize(static_cast<std::size_t>(env->GetArrayLength(bytes)));
        env->GetByteArrayRegion(bytes, 0, static_cast<jsize>(to.size()), reinterpret_cast<jbyte*>(to.data()));
    }
    env->PopLocalFrame(nullptr);
    return to;
}

Texts texts(JNIEnv* env, jobjectArray from) {
    Texts to;
    // A null becomes an empty text instead of being skipped, so each text keeps the index it has
    // in Java.
    for (jsize i = 0; i < lengthOf(env, from); ++i) to.push_back(textAt(env, from, i).value_or(""));
    return to;
}

std::vector<int> numbers(JNIEnv* env, jintArray from) {
    if (!from) return {};
    std::vector<int> to(static_cast<std::size_t>(env->GetArrayLength(from)));
    env->GetIntArrayRegion(from, 0, static_cast<jsize>(to.size()), to.data());
    return to;
}

std::vector<Texts> table(JNIEnv* env, jobjectArray from) {
    std::vector<Texts> to;
    for (jsize i = 0; i < lengthOf(env, from); ++i) {
        const jobjectArray row = rowAt(env, from, i);
        // A null row has length 0 and is added as an empty row, so the rows keep their places.
        to.push_back(textsBeforeNull(env, row));
        env->DeleteLocalRef(row);
    }
    return to;
}

std::pair<Texts, Texts> pairs(JNIEnv* env, jobjectArray names, jobjectArray values) {
    std::pair<Texts, Texts> to;
    for (jsize i = 0; i < std::min(lengthOf(env, names), lengthOf(env, values)); ++i) {
        const auto name = textAt(env, names, i), value = textAt(env, values, i);
        // Both sides are skipped together, so equal indexes still belong together: names {"a",
        // "b"} with values {null, "2"} give {"b"} and {"2"}.
        if (!name || !value) continue;
        to.first.push_back(*name);
        to.second.push_back(*value);
    }
    return to;
}

std::pair<std::vector<Texts>, std::vector<Texts>> tableOfPairs(JNIEnv* env, jobjectArray names, jobjectArray values) {
    std::pair<std::vector<Texts>, std::vector<Texts>> to;
    for (jsize i = 0; i < std::min(lengthOf(env, names), lengthOf(env, values)); ++i) {
        // A frame for each row releases its two row arrays at once.
        env->PushLocalFrame(4);
        auto [namesOfRow, valuesOfRow] = pairs(env, rowAt(env, names, i), rowAt(env, values, i));
        env->PopLocalFrame(nullptr);
        // A row that has lost all its pairs is still added, so row i here is row i in Java.
        to.first.push_back(std::move(namesOfRow));
        to.second.push_back(std::move(valuesOfRow));
    }
    return to;
}

jstring javaText(JNIEnv* env, const std::string& from) {
    env->PushLocalFrame(4);
    const auto length = static_cast<jsize>(from.size());
    const jbyteArray bytes = env->NewByteArray(length);
    env->SetByteArrayRegion(bytes, 0, length, reinterpret_cast<const jbyte*>(from.data()));
    const jclass type = env->FindClass("java/lang/String");
    const jmethodID make = env->GetMethodID(type, "<init>", "([BLjava/lang/String;)V");
    const jobject to = env->NewObject(type, make, bytes, env->NewStringUTF("UTF-8"));
    // Popping with the result carries it over into the caller's frame as a new local reference;
    // the old one ends with this frame.
    return static_cast<jstring>(env->PopLocalFrame(to));
}

jobjectArray javaTexts(JNIEnv* env, const std::vector<std::string>& from) {
    const jclass type = env->FindClass("java/lang/String");
    const jobjectArray to = env->NewObjectArray(static_cast<jsize>(from.size()), type, nullptr);
    for (std::size_t i = 0; i < from.size(); ++i) {
        const jstring element = javaText(env, from[i]);
        env->SetObjectArrayElement(to, static_cast<jsize>(i), element);
        // The array now refers to the text itself, so the local reference can go.
        env->DeleteLocalRef(element);
    }
    return to;
}

jintArray javaNumbers(JNIEnv* env, const std::vector<int>& from) {
    const auto length = static_cast<jsize>(from.size());
    const jintArray to = env->NewIntArray(length);
    env->SetIntArrayRegion(to, 0, length, from.data());
    return to;
}
