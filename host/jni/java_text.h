#pragma once

#include "cloud/documents.h"

#include <jni.h>

#include <string>
#include <utility>
#include <vector>

// Texts and numbers on their way between Java and the game, where texts are UTF-8. What is null in Java is empty here.
std::string text(JNIEnv*, jstring);
Texts texts(JNIEnv*, jobjectArray);
std::vector<int> numbers(JNIEnv*, jintArray);

// In these a null is something that is missing. A row ends before its first one, and a pair with one is left out.
std::vector<Texts> table(JNIEnv*, jobjectArray);
std::pair<Texts, Texts> pairs(JNIEnv*, jobjectArray names, jobjectArray values);
std::pair<std::vector<Texts>, std::vector<Texts>> tableOfPairs(JNIEnv*, jobjectArray names, jobjectArray values);

jstring javaText(JNIEnv*, const std::string&);
jobjectArray javaTexts(JNIEnv*, const std::vector<std::string>&);
jintArray javaNumbers(JNIEnv*, const std::vector<int>&);
