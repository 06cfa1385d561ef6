#pragma once

#include <jni.h>

#include <string>
#include <vector>

// Texts and numbers on their way between Java and the game, where texts are UTF-8. What is null in Java is empty here.
std::string text(JNIEnv*, jstring);
std::vector<std::string> texts(JNIEnv*, jobjectArray);
std::vector<std::vector<std::string>> table(JNIEnv*, jobjectArray);
std::vector<int> numbers(JNIEnv*, jintArray);

jstring javaText(JNIEnv*, const std::string&);
jobjectArray javaTexts(JNIEnv*, const std::vector<std::string>&);
jintArray javaNumbers(JNIEnv*, const std::vector<int>&);
