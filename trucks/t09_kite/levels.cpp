/*
 * Holds the Kite party's levels as one text table, a row per level, which the menu in config.cpp
 * hands on. Before the bar stand the goal, the limit, at most one flag and the timings; after it
 * come the orders, parted by spaces, with a plus between the dishes of one customer. A digit is a
 * menu dish less 500, so 4+7 is 504 with 507, and a dish may repeat within an order. In 1.1 the
 * ingredients' first coin values add up to 18 + 18 + 16 = 52, against a goal of 49.
 */
#include "trucks/t09_kite/config.h"

// A goal must be within reach of its own row: 3.1 asks for 10 dishes and its eight orders hold 12.
// Rows limited by seconds state the length of their list, as 4.1 does with 10; 22.2 has 19
// customers but states 18 orders, and lists 18. A dish shouldn't appear before it unlocks: 2 first
// turns up in 3.1, 8 in 15.1. The text begins and ends with a line break, and 6.1 is a character
// wider before its bar, so columns aren't fixed. Being a view of a literal, it is set before any
// constructor runs at startup.
const std::string_view T9_PTCfg::levels = R"(
1.1    coins 49    customers 6               wait 22  next 5    first 3             | 1 4+7 1 4 1+7 4
1.2    coins 74    customers 7               wait 22  next 5    first 2             | 1 4 1+7 7 1+4 7 1+7
1.3    coins 124   customers 8   no-burning  wait 22  next 4.75 first 2             | 4 1+7 4+7 1 4 1+4 7+7 1
2.1    coins 94    customers 8               wait 22  next 4.75 first 3             | 1+7 4 1+7 4+7 1 4+7 1 4
2.2    coins 114   customers 9               wait 22  next 4.5  first 2.5           | 4 1 4+7 1 1+4 7 4+7 1+7 4
2.3    coins 174   customers 9               wait 22  next 4.5  first 2             | 1+7 4 1+7 7 1+4 7 1+7 4 1+7
3.1    dishes 10   customers 8               wait 22  next 4.2  first 2             | 2 4+7 1 2+7 4+7 2 4+7 1
3.2    dishes 11   customers 9   no-dustbin  wait 22  next 4    first 2             | 2+7 4 7 1+4 2 4+7 2+7 4 1
3.3    dishes 14   customers 10  no-dustbin  wait 22  next 4    first 2             | 2+7 4+7 1 2+7 7+7 4+7 2+7 4 1 2+7
4.1    coins 274   seconds 60    no-dustbin  wait 27  next 4.25 first 2   orders 10 | 1+7 2 4+7 1+2 7 4+7 4+7 2+2 7+7 1
4.2    coins 198   customers 10  no-dustbin  wait 22  next 4.2  first 2             | 2 1+4 7 1+4 7+7 2+7 1+4 1+7 7 2
4.3    likes 9     customers 10  no-dustbin  wait 22  next 4.2  first 3             | 7 1+4 2 7+7 2+7 4+4 1 2+7 4+7 1
5.1    dishes 14   customers 10  no-dustbin  wait 22  next 4.1  first 2             | 5 1+7 5+7 1+7 2 4+7 7 2+5 1 4+7
5.2    dishes 15   customers 11  no-dustbin  wait 22  next 3.9  first 2             | 5 2+7 1+4 7 5+7 2+2 7+7 1+7 2+4 7 5
5.3    likes 9     customers 11              wait 28  next 3.8  first 3             | 2+5 1+7 7 4+7 1+7 2+5 1 4+7 1 2+5 7
6.1    likes 8     customers 11              wait 28  next 3.9  first 2.25           | 4+7 1+7 2+5 7 1+4 5 2+7 7 2+5 7+7 1+7
6.2    likes 9     customers 12  no-burning  wait 22  next 3.9  first 2             | 1+4 2+7 7 2+5 7+7 5 2+7 5 4+7 1+7 7 2
6.3    likes 11    customers 12  no-dustbin  wait 22  next 3.8  first 2             | 4+5 1+2 7 7+7 1+4 2+5 7 7+7 2 5+7 2+7 7
7.1    coins 504   seconds 70    no-loss     wait 22  next 3.8  first 2   orders 14 | 3 5 7+7 3+7 2+5 5+7 2+7 3+5 5+7 4 7+7 1+3 2+5 4+5
7.2    dishes 24   seconds 60    no-loss     wait 22  next 3.6  first 2   orders 14 | 3 3+7 4+5 7 2+5 1+7 4+7 5+5 7+7 3+3 7+7 4+5 5+7 3+3
7.3    dishes 32   seconds 70    no-loss     wait 22  next 3.6  first 2   orders 15 | 1+7 2+5 3+3+7 4+7 4+5 5 1+3+7 4+7 1+2+7 5+5 1+4 2+5+7 4+7 1+2 4+7
8.1    likes 11    customers 14  no-dustbin  wait 22  next 3.6  first 2             | 1+2 4+5 7+7+7 2+3 5+5 4+7 2+2+2 4+7 7+7 1+4 4+5+7 1+7 3+3 5+7
8.2    likes 13    customers 15  no-dustbin  wait 22  next 3.6  first 2             | 3+5 5+5+7 1+7 1+4 5+7 2+2 4+5+7 3+7 7+7+7 4+4 1+4 2+5 3+7 5+7 1+4+7
8.3    likes 10    customers 11  no-dustbin  wait 22  next 3.6  first 2             | 3 4+5 2+7 7+7+7 2+5 2+5+7 2+2 5+5 1+3+7 5+7 1+1+7
9.1    coins 424   customers 12              wait 25  next 3.6  first 3             | 6 1+7 3+5 3+6 7+7+7 2+2 6+6 7+7+7 2+5 3+6 4+7 4+4
9.2    coins 509   customers 13  no-dustbin  wait 22  next 3.6  first 2             | 1+4 4+4+7 2+3 5+6 1+1+7 5+5 1+4+7 7+7 6+6 1+2 1+4+7 1+4+7 3+7
9.3    coins 524   customers 12  no-dustbin  wait 22  next 3.5  first 2             | 1+4 1+4 6+7 6+7 7+7+7 1+5 4+4+7 1+2 2+5+7 3+7 5+7 3+6
10.1   coins 554   customers 14              wait 22  next 3.6  first 2             | 1+1 4+4 7+7 2+5+7 6+6 2+5 3+3+7 7+7+7 5+5 1+4+7 7+7 4+4 6+6+7 2+5
10.2   coins 774   seconds 70    no-loss     wait 22  next 3.4  first 2   orders 15 | 1+4 5+5+7 3+3 1+4 6+7 3+6 1+1+1 5+5 1+4+7 2+2+2 4+4+4 7+7 2+5+7 3+6 7+7
10.3   coins 595   customers 14  no-dustbin  wait 22  next 3.3  first 2             | 2+6 3+6 1+4+7 7+7 5+5 7+7+7 2+7 6+7 3+6 1+1+1 5+5+5 7+7 2+7 2+3
11.1   dishes 29   customers 13  no-dustbin  wait 22  next 3.6  first 2             | 4+6 1+3 1+4+7 7+7 4+5+6 7+7 2+3+7 4+6 2+2+2 7+7 4+6+7 2+7 3+6
11.2   dishes 32   customers 14              wait 22  next 3.5  first 2             | 7+7 3+3+6 2+2+5 7+7 5+5+7 1+4 4+4+7 2+2 5+6 2+5+7 2+2 6+6 7+7+7 2+2
11.3   dishes 28   customers 13  no-dustbin  wait 22  next 3.5  first 2             | 7+7 1+3 5+6+7 1+1+1 4+5 1+4 2+2+7 4+7 3+6 1+3 5+7 4+6+7 5+5
12.1   coins 574   customers 15  no-burning  wait 22  next 3.4  first 2             | 2+2 5+5 3+6+7 7+7+7 1+4 2+5 6+6 2+5 3+6 7+7+7 3+3 6+6 1+7 4+4+7 3+6+7
12.2   coins 724   customers 16  no-burning  wait 22  next 3.4  first 2             | 7+7 2+2+5 5+7 1+2 5+6 2+5+7 3+6+7 3+6 1+4+7 7+7 2+2 5+5+7 2+7 6+6+7 2+3 7+6
12.3   coins 600   customers 14  no-burning  wait 22  next 3.4  first 2             | 7 1+1 5+5 7+7+7 3+6 3+6 6+7+5 2+2 5+5+5 1+4+7 7+7+1 3+6 1+2 4+6
13.1   coins 899   seconds 75    no-loss     wait 22  next 3.3  first 2   orders 15 | 3+6 3+6 7+7 2+2+2 5+5 1+1+7 4+6 3+6+7 1+7 2+2+7 4+5+6 7+7 1+4 2+5+7 7+7
13.2   coins 998   seconds 80                wait 22  next 3.3  first 2   orders 17 | 2+2 5+5+7 7+7 3+6+6 3+3+6 7+7 2+5+7 4+4 1+1+1 2+5 5+5 2+2+7 6+6 2+5+7 7+7 1+2+7 4+5
13.3   likes 13    customers 15              wait 22  next 3.5  first 2             | 5+5+7 2+2 6+6 7+7 3+3+3 5+7 4+4 2+2+7 5+5+7 7+7 7+7 2+5+7 3+6 3+6+7 1+7
14.1   dishes 29   customers 14  no-dustbin  wait 22  next 3.4  first 2             | 2+5 2+5 3+6+7 1+2 4+5+7 3+6+7 7+7 1+4 5+5+7 7+7 1+1 7+7 6+6 4+7
14.2   dishes 34   customers 15  no-dustbin  wait 22  next 3.5  first 1             | 5+5 2+3+7 1+4+7 2+5 2+5 3+6+7 1+7 5+5+7 2+2 4+6 1+2 3+6 4+5+7 3+3 1+4+7
14.3   dishes 28   customers 14  no-dustbin  wait 22  next 3.2  first 2             | 7+7 2+5 3+6 2+4 1+1 7+7+7 1+2 7+7 2+5+7 3+7 2+7 3+6 7+7 1+2
15.1   dishes 33   customers 16              wait 22  next 3.2  first 2             | 8 2+5 2+2+7 5+7 6+7 8 3+3+3 6+6+6 7+7 1+4+7 8+7 5+5+7 8+7 2+2 4+5+6 7+7
15.2   dishes 41   customers 18              wait 22  next 3.2  first 2             | 5+5 8+7 1+2+3 6+7 4+5+7 8+7 2+5+7 2+3 5+6 1+1+8 4+4+7 7+7 1+2+3 4+5+6 2+8 3+7 2+5 6+6
15.3   dishes 35   customers 16  no-dustbin  wait 22  next 3.1  first 2             | 8 1+5 2+4+7 1+4+7 8+7 2+2+2 5+5+7 6+8 7+7+7 3+6 1+2+3 4+5+6 3+8 6+6 8+7 1+4
16.1   coins 809   customers 18  no-burning  wait 22  next 3.1  first 2             | 2+2+2 5+6 8+7 8+7 3+3+7 6+8 7+7 1+2+7 8+7 2+5+7 2+5 8+8 1+1+7 3+6 2+5+7 4+6+7 3+6 3+8
16.2   coins 879   customers 19              wait 22  next 3.3  first 2             | 2+2+5 8+7 5+5+7 3+3 6+6 8+7 1+4+7 7+7 5+5+5 8+7 3+3+3 4+4 2+5 2+8+7 1+4+7 6+6+7 2+7 3+8 2+5
16.3   dishes 44   customers 18  no-dustbin  wait 22  next 3.3  first 2             | 2+2+6 5+8 4+4+7 3+6 1+1+7 2+5+7 4+6 1+3+7 3+6 6+6+8 8+7 5+5+7 1+8 2+2+7 1+4 2+2 3+6+8 5+7
17.1   likes 15    customers 18              wait 22  next 3.4  first 2             | 2+7 5+7 8+7 2+2+2 5+5+5 3+3 6+6+7 8+7 1+3 4+5+6 7+7 2+5+7 2+5+8 6+7 4+5+7 1+1 4+4 8+8+7
17.2   likes 16    customers 18              wait 22  next 3.3  first 2             | 7+7 2+5+8 1+3 4+6 2+2 2+2 4+5+8 1+2+7 4+5 2+5+7 8+7 8+7 1+1+1 5+5+5 8+7 3+6+7 3+6 1+4
17.3   likes 17    customers 18              wait 22  next 3.3  first 2             | 3+6 4+4+7 2+2 3+6 3+6+7 8+8 3+7 6+8 2+5 1+1+8 5+5+7 6+7 2+2+7 8+8 4+4+7 1+4 3+6+7 8+7
18.1   dishes 44   customers 19  no-dustbin  wait 22  next 3.2  first 2             | 3+6 2+2+8 5+5 7+7+7 1+2 4+5 3+6+7 2+5+8 3+6 8+8+7 4+4 2+2+2 6+6 8+7 2+5+8 2+2+7 5+5 3+6+7 3+8
18.2   dishes 43   customers 20  no-dustbin  wait 22  next 3    first 2             | 3+3 6+6 8+8 1+2 5+7 7+7+7 2+8 6+8 1+4 4+5 2+5 1+4 2+2 5+5+8 8+7 6+7 1+2+3 8+7 6+6+8 2+5+7
18.3   dishes 39   customers 16  no-dustbin  wait 22  next 3.2  first 2             | 2+5 5+8+7 7+7 2+5+8 1+2+3 4+5+6 2+7 5+8+7 1+4 6+7 3+3+3 6+6+6 5+8+7 2+2 1+4+7 2+5
19.1   coins 1099  seconds 80    no-loss     wait 22  next 3.2  first 2   orders 20 | 1+1+8 6+6+6 2+2 8+7 7+7 3+3+3 7+7 5+5+5 2+8 4+4+7 6+7 3+6 4+6+8 1+4+7 1+4 2+5+8 3+6 2+2+7 5+5 1+8+7
19.2   coins 1049  customers 20  no-dustbin  wait 21  next 3.2  first 2             | 5+5+5 2+2 6+6+7 8+8 1+7 2+5 3+6+8 3+6+7 7+7 4+4+7 2+2+8 5+5 3+6 1+8+7 1+4+7 3+3 6+6+6 8+8 2+2+7 5+7
19.3   likes 18    customers 20  no-dustbin  wait 21  next 3.1  first 2             | 2+2 5+6 3+8+7 5+6+7 1+8 4+5 2+8 2+5+7 7+7 3+6 2+5 8+8+7 1+4 2+5 3+6+7 1+4+8 5+5 1+2+3 5+6 2+8+7
20.1   dishes 34   customers 15              wait 22  next 3.1  first 2             | 2+5 3+3+6 8+7 5+8 1+4 2+2 5+5+7 3+6 3+6+8 1+4 8+8 2+2+2 7+7 6+6+6 8+7
20.2   likes 13    seconds 60                wait 22  next 3.2  first 2   orders 14 | 2+8+7 6+6 3+3+7 1+4+7 8+7 2+5 2+2 5+6+7 7+7 8+8 1+1+7 5+8 3+6 4+4
20.3   dishes 30   seconds 65    no-loss     wait 22  next 3.1  first 2   orders 13 | 4+4+4 1+1 3+6+7 8+7 2+8 2+2+7 6+6 3+3+7 5+5+5 8+8 4+5 2+3+7 3+6
21.1   coins 854   customers 18  no-dustbin  wait 20  next 3.1  first 2             | 8+8+7 3+6 2+5 2+5+7 6+7 3+3 5+5+5 2+8 1+4+7 8+7 2+5+7 3+6 4+4+7 2+2+2 8+7 5+8 5+6+8 1+1+7
21.2   dishes 27   customers 12  no-dustbin  wait 22  next 3.1  first 2             | 2+2+7 6+8 5+5+8 1+1+1 5+7 6+6+7 8+7 2+5 4+4+8 3+5 2+2 6+8
21.3   likes 14    customers 16  no-dustbin  wait 26  next 3.3  first 2             | 1+1 5+5+7 2+8 6+8 3+3 5+5+5 3+7 7+7 2+5+7 8+8 5+6+8 1+5 2+5+8 3+6 2+5 6+6
22.1   likes 15    customers 17              wait 22  next 3.1  first 2             | 2+5+7 6+8 7+7+7 2+3 5+6 8+8 3+3+3 5+7 6+6+7 8+7 4+5+6 2+2+7 6+6 3+3+8 5+7 1+1 2+5+7
22.2   likes 17    customers 19  no-burning  wait 24  next 3.1  first 2   orders 18 | 8+8 1+2+3 4+5+6 7+7 2+8+7 3+6 2+5+7 2+5+8 8+7 8+7 3+3+3 8+7 6+6+6 7+7+7 7+7 8+7 7+7+7 2+5
22.3   likes 11    customers 12  no-dustbin  wait 22  next 3    first 2             | 3+6+7 2+5+7 3+6 8+8 5+6+8 2+2+7 5+5 3+6 2+2+7 6+8 5+5+5 8+7
23.1   coins 834   customers 18  no-burning  wait 22  next 3    first 2             | 5+5+5 2+2 6+8 3+6+7 2+5 4+6 1+3 8+8+7 2+5 2+5 3+6+8 1+1 4+4+8 3+6 7+7+7 8+8 5+5+7 6+7
23.2   coins 1199  seconds 90    no-loss     wait 22  next 3    first 2   orders 20 | 6+6+8 2+8 2+3+7 5+5 8+8+7 2+2+2 6+6 8+8 1+4+7 4+5 7+7 5+5+5 1+8 4+8 6+6+8 2+2 5+5+7 3+3 4+5+6 7+7
23.3   likes 15    customers 16  no-dustbin  wait 22  next 3    first 2             | 3+6+7 2+5 1+1 1+2+3 2+5 8+8 3+3 6+6+7 8+7 7+7+7 5+7 4+5+6 2+2 2+5+7 6+8 7+7
24.1   coins 1009  seconds 70    no-loss     wait 22  next 2.8  first 2   orders 18 | 2+2+2 5+5+5 8+8 7+7+7 1+1+1 4+4+4 3+3 6+6 8+8+8 2+2 5+5+5 1+1 8+8 6+6+6 7+7+7 7+7 5+5 3+3
24.2   coins 1499  seconds 90                wait 24  next 2.7  first 2   orders 20 | 3+6 3+6+7 8+8+7 4+5+6 1+2+3 8+8 6+7 3+3+7 4+4+4 8+8 2+2+2 8+7 5+5+7 3+6+8 1+4 7+7+7 7+7 3+3+8 6+6 4+4+7
24.3   likes 12    customers 14  no-dustbin  wait 22  next 3    first 2             | 5+5 3+6 2+2+7 8+7 8+8+7 2+5 3+3 6+6 2+5+8 6+6+7 3+6+7 2+2+2 7+7+7 8+7
25.1   coins 699   customers 15  no-burning  wait 22  next 3    first 2             | 2+2 2+2+8 6+6+7 5+8 3+8 3+3+7 8+8 6+6+7 3+6 8+7 7+7+7 1+4 4+4+7 6+8+7 5+5
25.2   coins 1149  seconds 80    no-burning  wait 22  next 2.8  first 2   orders 20 | 5+5+8 6+6 2+2+7 1+4 2+3+8 8+8 2+5+7 3+6+8 7+7 1+2+2 4+6+6 1+4 5+5+8 2+2+7 3+7 5+5 2+8+7 8+8 3+3+7 6+7
25.3   likes 16    customers 16  no-burning  wait 22  next 3    first 2             | 2+5+7 5+8 3+6+8 2+5 4+4+8 8+8 5+5+5 7+7 8+8+7 6+6+7 2+5+7 3+6+7 8+8 7+7+7 2+8 3+7
26.1   coins 899   customers 15              wait 22  next 2.9  first 2             | 3+6+8 6+8 2+5+7 5+5 2+2+2 6+6+6 5+8 2+5+7 3+3 1+1+8 8+8 4+5+6 2+3+7 3+6 2+2+7
26.2   coins 659   customers 12  no-dustbin  wait 22  next 2.8  first 2             | 1+1+1 8+8+8 6+6+6 4+4 2+2+7 8+8 2+5 5+5+7 1+4 3+3+8 2+8+7 5+8+7
26.3   likes 12    customers 12  no-burning  wait 22  next 2.8  first 2             | 8+8 6+6 5+5 7+7+7 8+7 4+5 3+6 5+8+7 2+8+7 7+7 2+2 6+8+7
27.1   dishes 30   customers 14  no-dustbin  wait 24  next 2.6  first 2.5           | 6+6 3+3 7+7+7 3+6 8+8+7 1+1 5+6 2+3+8 6+8 6+8 6+8 2+2 3+3+7 7+7
27.2   dishes 34   customers 16  no-burning  wait 21  next 2.5  first 3             | 2+2+2 6+7 5+6 8+8 7+7+7 5+5 1+3 2+3 5+8 7+7+7 5+6 2+2 5+7 5+6+8 3+6 8+8
27.3   dishes 23   customers 10  no-burning  wait 22  next 2.6  first 2             | 1+3 8+8+8 5+5 3+3 2+2+2 4+4+7 5+6 3+6+7 2+5 8+8+8
28.1   dishes 28   customers 13              wait 22  next 2.6  first 2             | 3+6 3+6+8 7+7+7 5+5 2+5 3+6 5+5+7 2+2 8+8 6+6 2+5 1+4+8 3+3
28.2   dishes 21   customers 10  no-dustbin  wait 24  next 2.6  first 2             | 4+4+4 6+7 3+3+3 5+8 5+7 5+6 2+8 1+4+8 3+6 8+8
28.3   dishes 24   customers 10  no-dustbin  wait 22  next 2.5  first 2             | 8+7 8+8+7 6+6+7 2+5+8 2+2 5+5 1+3+3 4+6+6 7+7 3+6
29.1   likes 18    seconds 60    no-dustbin  wait 22  next 2.9  first 2   orders 15 | 6+6 3+3 1+1+8 5+5+7 8+8 7+7+7 3+6 6+6 3+6 8+8+8 2+2+5 8+7 8+7 2+8+7 5+5
29.2   coins 594   customers 10  no-dustbin  wait 22  next 2.6  first 2             | 2+2 4+5+6 8+8 7+7+7 7+7 3+3 6+6+8 5+5 2+2+8 2+5
29.3   likes 10    customers 10  no-dustbin  wait 22  next 2.6  first 2             | 2+2+5 5+5+8 8+7 8+8+7 3+6+7 3+6 8+8 2+5+7 1+8+7 8+8
30.1   likes 15    customers 16  no-burning  wait 22  next 3    first 2             | 7+7 8+8+8 2+2 5+5 6+6+7 8+8+7 3+3 3+6 1+1+1 5+5 3+3+3 8+7 7+7+7 6+6+6 2+5 1+2+8
30.2   likes 16    customers 16              wait 22  next 3.1  first 2             | 7+7+7 6+6 3+3+3 2+7 3+8 4+6+7 5+5 2+2+8 8+8 7+7+7 5+6 2+5 2+5+8 8+7 6+8+7 3+3
30.3   dishes 32   customers 14  no-dustbin  wait 22  next 2.6  first 2             | 2+5 6+6+7 3+6 2+2 5+5+8 1+4 6+6+6 7+7 2+5+7 3+6 2+2 8+8+7 8+8 5+6
)";
