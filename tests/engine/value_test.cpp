/*
 * Checks that a property list in XML becomes a tree of values, and that broken input gives an
 * empty value instead of half a tree. Both tests go through parsed() and look only at the value
 * that comes back.
 */
#include "engine/value.h"

#include <gtest/gtest.h>

namespace {

Value parsed(const std::string& xml) { return parsePropertyList(xml, "test.plist"); }

TEST(PropertyList, HoldsWhatItsFileSays) {
    const Value list = parsed(R"(<?xml version="1.0" encoding="UTF-8"?>
        <!DOCTYPE plist PUBLIC "-//Somebody//DTD PLIST 1.0//EN" "http://example.com/PropertyList-1.0.dtd">
        <plist version="1.0">
        <dict>
            <!-- a comment with a <key> -->
            <key>frames</key>
            <dict>
                <key>salt &amp; pepper.png</key>
                <dict>
                    <key>rotated</key> <true/>
                    <key>size</key> <string>{12,34}</string>
                </dict>
            </dict>
            <key>numbers</key>
            <array> <integer> -12 </integer> <real>2.5</real> <string>7</string> <integer>many</integer> <false></false> </array>
            <key>text</key> <string>&lt;&#65;&#x1F373;&gt; <![CDATA[a & b]]></string>
            <key>nothing</key> <dict/>
        </dict>
        </plist>)");
    EXPECT_TRUE(list["frames"]["salt & pepper.png"]["rotated"].asBool());
    EXPECT_EQ(list["frames"]["salt & pepper.png"]["size"].asString(), "{12,34}");
    const Value& numbers = list["numbers"];
    // "many" is no number, yet it keeps its place as an empty value, so the items after it do not
    // move up.
    EXPECT_EQ(numbers.asList().size(), 5u);
    EXPECT_EQ(numbers[0].asInt(), -12);
    EXPECT_EQ(numbers[1].asFloat(), 2.5f);
    EXPECT_EQ(numbers[1].asString(), "2.5");
    EXPECT_EQ(numbers[2].asInt(), 7);
    EXPECT_TRUE(numbers[3].empty());
    // 0x1F373 becomes four bytes of UTF-8, and the & inside CDATA is taken as it stands.
    EXPECT_EQ(list["text"].asString(), "<A\xF0\x9F\x8D\xB3> a & b");
    EXPECT_TRUE(list["nothing"].isDictionary());
    // Looking up what is missing gives an empty value that can be asked again, so a chain of
    // lookups needs no checks between its steps.
    EXPECT_TRUE(list["no such"]["thing"][3].empty());
}

TEST(PropertyList, IsEmptyWhenTheFileIsCutOffOrNonsense) {
    const std::string whole = "<plist><dict><key>a</key><array><string>b &amp; c</string><true/></array></dict>";
    // The closing </plist> is missing here, and the list counts as whole once its dictionary is
    // closed. Any shorter piece leaves the dictionary open and must be empty, even with just the
    // last ">" gone.
    ASSERT_FALSE(parsed(whole).empty());
    for (std::size_t length = 0; length < whole.size(); ++length) {
        EXPECT_TRUE(parsed(whole.substr(0, length)).empty()) << length;
    }
    // So many levels would use up the stack of a reader that calls itself for each one without a
    // limit.
    const std::string endless = [] {
        std::string xml;
        for (int i = 0; i < 100000; ++i) xml += "<array>";
        return xml;
    }();
    for (const std::string& nonsense : {
             std::string("{\"json\": true}"),
             std::string("\0\xff<\0>", 5),
             std::string("<plist><html></html></plist>"),
             std::string("<dict><string>without a key</string></dict>"),
             std::string("<dict><key>twice</key><key>a key</key></dict>"),
             std::string("<array>loose text<true/></array>"),
             std::string("<string>&unknown;</string>"),
             std::string("<string>&#xD800;</string>"),
             std::string("<string>not closed</integer>"),
             endless,
         }) {
        EXPECT_TRUE(parsed(nonsense).empty()) << nonsense.substr(0, 60);
    }
}

}  // namespace
