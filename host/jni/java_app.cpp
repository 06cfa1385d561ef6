/*
 * Calls static Java methods on behalf of the game, given a class path, a name and a JNI signature,
 * and turns the outcome into an optional bool. Each call takes the JNIEnv of the current thread
 * from the JavaVM kept at construction, looks the method up, converts the arguments and runs it
 * inside a local frame. Nothing as the answer means the method was not run; false may be Java's
 * own false, a void method or an exception.
 */
#include "host/jni/java_app.h"

#include "engine/system.h"
#include "host/jni/java_text.h"

namespace {

// An argument holds one alternative at a time, so at most one line sets the reference. It lives
// until JavaApp::call pops its frame.
jvalue javaValue(JNIEnv* env, const HostApp::Argument& argument) {
    jvalue value{};
    if (const auto* one = std::get_if<std::string>(&argument)) value.l = javaText(env, *one);
    if (const auto* many = std::get_if<std::vector<std::string>>(&argument)) value.l = javaTexts(env, *many);
    if (const auto* numbers = std::get_if<std::vector<int>>(&argument)) value.l = javaNumbers(env, *numbers);
    return value;
}

bool downloadsPacks(JNIEnv* env) {
    const jclass activity = env->FindClass(hostActivity);
    const bool does = activity && env->GetStaticMethodID(activity, "downloadFilesFromURL", "(Ljava/lang/String;)V");
    // A failed lookup leaves a Java exception pending, and most JNI calls are forbidden until it
    // is cleared.
    env->ExceptionClear();
    return does;
}

std::optional<bool> callFound(JNIEnv* env, const std::string& classPath, const std::string& method,
                              const std::string& signature, const HostApp::Arguments& arguments) {
    const jclass type = env->FindClass(classPath.c_str());
    const jmethodID found = type ? env->GetStaticMethodID(type, method.c_str(), signature.c_str()) : nullptr;
    if (!found) {
        env->ExceptionClear();
        return std::nullopt;
    }

    std::vector<jvalue> values;
    for (const auto& argument : arguments) values.push_back(javaValue(env, argument));
    bool answer = false;
    // The end of the signature picks the call: "(I)Z" is read as a boolean, while "(I)V" runs as
    // void and answers false.
    if (signature.ends_with(")Z")) {
        answer = env->CallStaticBooleanMethodA(type, found, values.data());
    } else {
        env->CallStaticVoidMethodA(type, found, values.data());
    }
    if (!env->ExceptionCheck()) return answer;
    logLine("The app failed in %s:", method.c_str());
    env->ExceptionDescribe();
    env->ExceptionClear();
    return false;
}

}  // namespace

// A JNIEnv belongs to one thread, so the JavaVM is kept instead and asked for the right one in
// each call.
JavaApp::JavaApp(JNIEnv* env) : hasPacks_(downloadsPacks(env)) { env->GetJavaVM(&machine_); }

std::optional<bool> JavaApp::call(const std::string& classPath, const std::string& method, const std::string& signature,
                                  const Arguments& arguments) {
    void* env = nullptr;
    if (machine_->GetEnv(&env, JNI_VERSION_1_6) != JNI_OK) return std::nullopt;
    auto* java = static_cast<JNIEnv*>(env);
    // The frame frees the class and argument references as soon as the call is over, rather than
    // when the thread goes back to Java.
    java->PushLocalFrame(16);
    const auto answer = callFound(java, classPath, method, signature, arguments);
    java->PopLocalFrame(nullptr);
    return answer;
}
