#pragma once

#include <jni.h>

#include <string>
#include <vector>

// Texts on their way between Java and the game, where they are UTF-8. What is null in Java is empty here.
std::string text(JNIEnv*, jstring);
std::vector<std::string> texts(JNIEnv*, jobjectArray);

jstring javaText(JNIEnv*, const std::string&);
jobjectArray javaTexts(JNIEnv*, const std::vector<std::string>&);
