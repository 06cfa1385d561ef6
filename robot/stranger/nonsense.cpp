/*
 * Keeps a fixed list of awkward texts and picks one by the number it is given. The same number
 * gives the same text, so a seeded caller can repeat its typing, and its team names and chats too.
 */
#include "robot/stranger/nonsense.h"

#include "cloud/chat.h"

#include <vector>

std::string nonsense(std::size_t lot) {
    // Built at the first call and kept. Among them are the player's own id and a neighbour's, a
    // field name, the chat's own notices, broken UTF-8 and a very long text. The text with a zero
    // byte needs its length of 3, as it would otherwise end after the first letter.
    static const std::vector<std::string> texts{"Cooks",
                                                "Anna",
                                                "Cook1",
                                                "a",
                                                "0",
                                                "-1",
                                                "99999999999999999999",
                                                "   ",
                                                "\n\t\r",
                                                "TeamID",
                                                "%s%n%d%999999s",
                                                "'; DROP TABLE records; --",
                                                "../../x",
                                                "a,b,,c",
                                                "({[<&\"\\",
                                                "größer",
                                                "料理人",
                                                "طباخ",
                                                "🍳👩‍🍳🥞",
                                                "\xff\xfe\xc3",
                                                "\xf0\x9f",
                                                std::string("a\0b", 3),
                                                std::string(2000, 'W'),
                                                heartRequest,
                                                notice::leaderLeft,
                                                "Heart Sent(Anna){1}[Cook1]",
                                                "Heart Sent(){"};
    // Any number will do: with 27 texts, 27 is the first again and 30 is the fourth.
    return texts[lot % texts.size()];
}
