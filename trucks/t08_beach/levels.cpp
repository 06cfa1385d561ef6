/*
 * Holds the beach truck's stages as one text table, thirty stages of three rounds each. The left
 * part of a row gives the goal, the length of the round, an optional restriction and the timing;
 * the part after the bar lists the orders in turn. Orders use short dish numbers, so 5 means dish
 * 505 and 10 means 510, and a plus joins dishes wanted by one customer. The menu hands this text
 * on unchanged, so the row layout is a contract with whatever reads it.
 */
#include "trucks/t08_beach/config.h"

// Inside the raw string everything is data, even the line break after the opening bracket, so no
// comment can go between rows. Keep the order list in step with the count: row 1.1 has seven
// customers and seven orders, and timed row 7.1 has fifteen of each. Keep goals within reach: row
// 3.1 asks for 9 dishes and its eight orders hold 11. A dish should not come before its unlock
// level; 10 first appears in 16.1. The view points at a literal, so it owns nothing and is ready
// before other start-up code runs.
const std::string_view T8_PTCfg::levels = R"(
1.1    coins 59    customers 7               wait 22  next 5.2  first 3             | 5 9 5 5+9 9 5 9
1.2    coins 99    customers 8               wait 22  next 5.25 first 2             | 5+9 9 5 5+9 9 5 5+5 9
1.3    coins 59    customers 5   no-dustbin  wait 24  next 4    first 3             | 5+9 9 5 5+9 9
2.1    coins 89    customers 8               wait 26  next 5    first 2.5           | 5 9 5+9 5 9 5+5 9 5+9
2.2    coins 124   customers 9               wait 20  next 5.1  first 2.5           | 5 5+9 5+9 9 5+5 9 5 5+9 9
2.3    coins 148   customers 10  no-burning  wait 23  next 5    first 2             | 9 5+9 5 5+9 9 5 5+9 9 5+5 9
3.1    dishes 9    customers 8   no-dustbin  wait 22  next 4.8  first 2             | 1 9 1 5+9 9 1 1+9 5+9
3.2    dishes 11   customers 9   no-burning  wait 20  next 4.5  first 2             | 1 5+9 1+9 5 1 1+9 5 1+9 5
3.3    dishes 12   customers 10              wait 22  next 4.6  first 3             | 1 9 5+9 5 1+1 5+9 1+9 5 9 9
4.1    coins 124   customers 10  no-dustbin  wait 20  next 4.6  first 2             | 1 5+9 1+9 9 9+9 5+1 5+9 1+9 5+9 1
4.2    coins 139   customers 10  no-dustbin  wait 22  next 4.6  first 2.5           | 5 5+9 1+9 1+9 5+9 1 5+9 5+1 9+9 9
4.3    coins 174   customers 11  no-dustbin  wait 26  next 4.6  first 2.5           | 1+9 5+9 9+9 5 1+9 1 5+5 1+1 9 9 1+9
5.1    coins 224   customers 10              wait 21  next 4.2  first 2             | 7 7+9 1 1+9 7 1+9 7+9 5+1 9 7+9
5.2    coins 299   customers 11              wait 25  next 4.5  first 2             | 7 1+9 5+7 9 1+1 7 5+1 9+9 7+9 1 5+5+9
5.3    coins 400   customers 12  no-dustbin  wait 26  next 4.5  first 3             | 5+7 1+9 9 1+9 7+7 1+9 5+1 9 7+1 5+9 1+9 1
6.1    dishes 13   customers 10              wait 22  next 4.2  first 2             | 5 1 7+9 1 7+9 5+5 1+9 5+7 1 1+9
6.2    dishes 15   customers 11  no-burning  wait 20  next 4    first 2             | 5+5 1+9 7+9 1+9 9 7 5+9 1+9 7 9 5
6.3    dishes 14   customers 10  no-burning  wait 20  next 4    first 2.5           | 9 5+5 1 5+7 9 5+9 9+9 1+9 7 5+9
7.1    coins 474   seconds 70    no-loss     wait 20  next 4    first 2   orders 15 | 3 3+9 7+7+7 9 1+9 7+3 1+9 7+9 3+9 7+3 9 5+5 1+9 7+3+9 7+9
7.2    coins 659   seconds 80    no-loss     wait 20  next 4    first 2   orders 15 | 3+3 9 5+7 5+9 7+3+9 1+9 1+9 7+7 3 9+9 7+3 5+1 9+9 9 3+3
7.3    coins 574   seconds 65    no-loss     wait 20  next 3.9  first 2   orders 14 | 3 5+5 7+3+9 9+9 5+5 1+1 5+9 7+3 5+1 9+9 9+9 1+3 5+7 9
8.1    coins 379   customers 10              wait 20  next 3.8  first 2             | 7 3+9 7+3 5+9 1+9 3+3 7+7 7+9 3+9 3+9
8.2    coins 399   customers 11  no-burning  wait 22  next 3.8  first 2             | 5+5 3+3 7+3 5+9 5+1 9+9 3+9 1+1 9+9 3+3 9
8.3    coins 464   customers 12              wait 28  next 3.7  first 2.5           | 9+9 1 7+7 3+9 7+9 5+1 1+1 5+5 7+9 3+9 1+3 5+7
9.1    likes 9     customers 11  no-dustbin  wait 25  next 4.5  first 2             | 6 8+9 1+1 9 6+8 3+3 5+6 9 8+3 9+9 5+9
9.2    likes 10    customers 12              wait 22  next 4.2  first 2             | 6+6 3+3 5+9 6+9 1+1 8+9 3 6+3 6+8 1+9 9 8+9
9.3    likes 11    customers 12              wait 22  next 4.1  first 2             | 5+6 1+3 6+8 3 5+9 8 3+3 1+9 8+9 5 3 6+8
10.1   coins 502   customers 12  no-burning  wait 20  next 3.75 first 2.5           | 6+8 1+9 6+8 1+3 1+9 5+1 6+3 1+9 8+8 1+9 1+3 1+9
10.2   coins 524   customers 13  no-burning  wait 22  next 3.6  first 2.5           | 6+6 1+1 8+8 3+9 9+9 6+8 8+9 5+1 1+3 5+9 1+9 5+8+9 5+1
10.3   coins 550   customers 12  no-dustbin  wait 21  next 3.6  first 2.5           | 6 8+9 3+9 6+3 8+9 1+1+1 5+5 3+9 8+9 6+3 6+8 1+9
11.1   coins 524   customers 14              wait 20  next 3.7  first 2             | 2 2+9 7+7+7 9+9 5+1 2+2 7+9 8+9 9+9 7+2 9+9 7+2+9 8+4 4
11.2   coins 659   seconds 65    no-loss     wait 22  next 3.6  first 2.5 orders 15 | 2 4+9 7+8 4+9 1+9 5+5+5 1+4 7+9 5+1 9+9 2+2+2 5+9 8+9 9+9 8
11.3   coins 600   seconds 60    no-loss     wait 23  next 3.9  first 2   orders 14 | 5+1 5+1 4+9 8+9 6+2 5+6 1+2+4 6+2 1+9 8+4 8+4 5+5+9 1+9 9+9
12.1   coins 749   seconds 75    no-dustbin  wait 21  next 3.6  first 2.5 orders 14 | 7+7 2 7+2+9 1+2+9 4+9 7+2 2+4+9 5+7+8 1+2 9+9 5+7 1+1+1 5+8 9+9
12.2   coins 724   customers 15  no-burning  wait 22  next 3.6  first 2             | 1+2 8+9 7+7+9 1+1 5+1 9+9+9 5+9 2+2+2 8+9 7+2 7+8 9+9+9 5+1 7+8 9+9
12.3   coins 594   seconds 55    no-burning  wait 27  next 3.6  first 2.5 orders 13 | 6+8 2+4 6+2 9+9 5+5+5 1+1+1 9+9 7+9 3+9 7+4 7+3 5+1 9+9
13.1   dishes 29   customers 14  no-dustbin  wait 22  next 3.8  first 2.5           | 5+1 5+1 8+9 1+4+9 8+4 7+7+7 9+9 2+2+2 8+9 8+4 7+2 9+9 5+7+8 1+2
13.2   dishes 32   customers 15  no-dustbin  wait 22  next 3.9  first 2.5           | 6+3 6+3 9+9+9 6+6+6 4+9 8+8 3+3 5+5+5 4+4 9+9 7+7 4+4 7+2+9 7+2 8+4
13.3   dishes 31   customers 15              wait 22  next 3.9  first 2.5           | 8+4 8+4 5+9 3+3+3 4+9 7+8 7+8 1+9 5+7+8 1+1 7+3 3+3+9 5+9 7+3 9+9
14.1   coins 899   seconds 75                wait 22  next 3.6  first 2.5 orders 16 | 5+5 2+4 4 8+9 4+9 6+6 8+4 2+9 2+2+9 5+6 8+4 5+1+9 9+9 8+4 5+5 8+4+9
14.2   dishes 19   customers 10  no-dustbin  wait 26  next 3.5  first 2.5           | 5+1 7+2 4+4 9+9+9 2+2 7+7 9+9 4+4 8+8 5+1
14.3   dishes 24   customers 12  no-dustbin  wait 21  next 3.4  first 2.5           | 5+5+5 1+1+1 6+9 8+9 3+9 6+6 3+4 3+9 6+3 8+4 8+4 9+9
15.1   likes 11    seconds 60    no-loss     wait 22  next 3.9  first 2   orders 13 | 8 4 7+7 4+4 9+9 5+2 7+4 1+2 7+8 9+9 7+2 1+1+9 5+5+9
15.2   coins 549   seconds 70    no-burning  wait 22  next 3.7  first 2.5 orders 15 | 5+6 1+2 1+4 5+6+8 1+2+4 9+9 9+9 6+2 5+1 9+9+9 9+9 5+9 5+9 6+2+9 6+2
15.3   dishes 27   seconds 60    no-burning  wait 22  next 3.5  first 2   orders 15 | 5+7 1+2 7+2 9+9+9 5+1 5+1 8+4 9+9+9 7+3 7+3 9+9+9 7+7 3+3 9+9+9 8+1+2
16.1   coins 954   seconds 80    no-dustbin  wait 27  next 3.5  first 2   orders 17 | 10 7+7 3+9 1+1+9 10+9 8+9 7+3 3+3+9 5+7 8+9 1+4 7+3 9+9+9 10+9 8+3 5+5+9 4+9
16.2   dishes 32   seconds 70    no-burning  wait 22  next 3.3  first 2   orders 15 | 8 7+10 4+4 5+8 3+10 7+4 5+5 3+3+3 9+9 5+6 6+3 6+8 1+10 6+3 5+10
16.3   likes 13    seconds 70    no-burning  wait 22  next 3.8  first 3   orders 15 | 1+1+1 10 6+6+6 6+2 9+9 4 8+8 6+2 4+4 7+4 1+4+9 6+2 10+9 10+9 7+7
17.1   coins 769   customers 16  no-burning  wait 22  next 3.6  first 2             | 9+9 10 5+5+5 2+2+2 8+4 5+1 10+9 1+10 1+4 6+6+9 5+8 5+4+9 5+6 9+9 4+10 8+9
17.2   coins 989   customers 18  no-dustbin  wait 26  next 3.6  first 2             | 10 7+3 8+4 7+3+9 10+9 5+8+9 3+4 7+8 1+10+9 8+4 5+1 5+1+9 8+4 2+10 6+2 5+6+9 6+2 8+4
17.3   dishes 35   customers 16  no-burning  wait 22  next 3.5  first 2             | 5+1 5+1 8+4+9 10+9 10+9 5+6 6+1 5+9 2+4+4 6+6+8 4+9 8+10 1+9 9+9+9 6+10 5+9
18.1   coins 998   seconds 90    no-burning  wait 22  next 3.6  first 2.5 orders 15 | 1+2+4 10 5+7+8 7+2 9+9 4+10 8+9 7+7+9 2+2 5+1 8+4 10+9 1+4 5+7+3 8+9
18.2   coins 1199  seconds 80    no-loss     wait 22  next 3.8  first 2.5 orders 16 | 7+8 10+10 2+2 9+9+9 9+9 7+7 2+4 10+10 8+8+8 1+4+4 5+7+7 9+9 3+3 5+5 9+9+9 10+10
18.3   likes 14    customers 15  no-dustbin  wait 25  next 3.6  first 2.5           | 2+2 8+8 10+9 5+6+8 9+9 10+9 1+4 1+3 7+9 8+9 8+10 3+9 4+9 5+1 10+9
19.1   coins 1049  seconds 90                wait 21  next 3.6  first 2.5 orders 20 | 5+1 7+2 7+8 2+4+10 9+9 5+5+5 2+2+2 10+9 8+9 4+9 6+8 6+10+9 1+1 5+1+9 8+4 3+3+3 10+10 6+3+9 6+8 3+10
19.2   coins 999   seconds 80    no-loss     wait 27  next 3.5  first 2.5 orders 15 | 6 3+9 6+3 5+1 8+4 3+10 6+6+6 9+9+9 3+3+3 10+9 5+1 4+9 5+8+10 10+9 7+3
19.3   dishes 30   seconds 60    no-burning  wait 20  next 3.3  first 2   orders 15 | 2+2 8+8 4+4+9 10+10 10+9 8+4 7+8 5+1 10+10 7+3 1+4 9+9+9 3+10 5+1+10 7+9
20.1   dishes 43   customers 20  no-dustbin  wait 28  next 3.5  first 2.5           | 5 7+2+9 10+9 8+4+9 5+1 5+1 2+2 8+4 5+10+9 6+9 5+4+9 6+8 8+4+9 3+3 10+9 1+4 5+7 10+9 7+10+9 9+9
20.2   coins 909   customers 18  no-dustbin  wait 22  next 3.5  first 2.5           | 10 5+7+7 1+2+2 9+9 10+9 8+10 8+4 5+1+10 6+8 6+9 1+1+9 6+3 6+3 8+4+10 10+9 5+1 7+1+3 8+10
20.3   dishes 29   customers 12  no-burning  wait 20  next 3.6  first 2             | 5+8 1+4+9 10+9 3+3+9 8+4+9 7+10 7+3+9 5+7 1+3 10+10+9 5+1+9 7+1
21.1   dishes 39   customers 18  no-dustbin  wait 22  next 3.1  first 2.5           | 5+7 4+10 8+10 8+4+9 5+1 7+2 10+10+9 1+1 8+8+9 4+10 5+5 6+3 8+10+9 3+10 1+10+9 1+3 5+6 9+9
21.2   dishes 40   customers 18  no-dustbin  wait 22  next 3.3  first 2.5           | 6+6 8+3+3 10+9 1+4 10+9 3+9 1+1+10 5+6 8+4+9 5+1 7+2 7+2+10 10+9 8+4 8+4 4+10 7+2+9 10+9
21.3   dishes 21   customers 10              wait 20  next 3    first 2.5           | 7+7 2+2 8+2 10+10+9 7+2 1+4 5+8 5+1+10 9+9 7+2
22.1   dishes 34   customers 16  no-burning  wait 22  next 3.2  first 2.5           | 5+1 5+1 8+4 10+9 5+10+9 3+3+3 8+9 7+10 8+10 1+4+10 5+7 1+3 7+4 5+8+9 10+10 1+9
22.2   coins 734   customers 14              wait 22  next 3.3  first 2.5           | 10+9 10+9 7+7+7 2+2+2 10+9 5+1 8+4 4+10 8+10 9+9+9 10+9 7+7 9+9+9 8+4
22.3   likes 18    customers 20              wait 22  next 3.5  first 3             | 5+10 1+10 9+9+9 7+8 7+4 5+1+9 10+9 5+4 8+3 6+10 6+8 3+4 5+1 10+10 1+9 6+3 3+9 10+10+9 4+4 8+8
23.1   coins 654   customers 12  no-burning  wait 27  next 3.1  first 2             | 5+7 1+3 10+9 8+8 4+4 10+9 1+3+10 1+3 5+8 4+10 7+10+9 8+10
23.2   coins 809   customers 14  no-dustbin  wait 21  next 3.1  first 2             | 5+5+2 7+1+1 10+9 7+2 5+1 5+7 1+2+10 8+4 10+9 10+9 1+1+9 5+10 8+4+9 1+4
23.3   dishes 28   customers 13              wait 23  next 3    first 2.5           | 10+9 8+4 7+3 5+1 8+4+9 5+7+9 5+10 3+3 1+10+9 8+3 5+5 1+3+4 8+10
24.1   coins 1099  seconds 90                wait 22  next 3.4  first 2   orders 16 | 6+9 3+9 1+3+9 5+8 10+9 6+10 4+4+9 5+10 4+10 1+1+9 8+10 4+9 9+9+9 1+1 5+5 7+2
24.2   likes 14    seconds 70    no-dustbin  wait 25  next 3.25 first 2.5 orders 16 | 5+1 7+7+9 3+3 8+4 10+9 5+10 1+9 8+9 4+9 6+10 8+8 2+10 4+9 5+5+5 1+2 5+1
24.3   likes 13    customers 14  no-dustbin  wait 22  next 3.4  first 2             | 8+4 8+4 5+1+10 10+9 10+9 3+3 7+7 7+3+10 8+10 4+9 5+7 1+3 8+4+10 10+9
25.1   dishes 29   customers 12  no-dustbin  wait 22  next 3    first 2             | 6+4 8+4+9 10+10 5+5+9 10+9 7+8 2+2+2 7+10 1+4+9 8+10 8+8+9 5+1+10
25.2   dishes 20   customers 10  no-dustbin  wait 22  next 2.6  first 2             | 7+3 10+10 2+4 8+8 9+9 10+10 7+7 2+2+2 8+8+8 10+9
25.3   likes 15    customers 15  no-dustbin  wait 27  next 3    first 2             | 8+4 8+4 9+9+9 10+9+9 2+4+9 5+1 2+10 2+9 9+9+9 9+9 5+1 6+8 10+10 6+10+9 4+9
26.1   coins 1149  seconds 80                wait 23  next 3.1  first 2.5 orders 17 | 5+1 6+2 8+4 10+10+9 1+1 5+5+5 2+10 6+10 6+2 10+9 9+9+9 4+9 8+8+10 2+4 5+1 2+2+9 7+7
26.2   coins 900   customers 16  no-dustbin  wait 22  next 3    first 2             | 7+3 7+3+10 10+9 5+1+9 8+4 4+4 5+10+9 3+4+10 5+1 5+8 3+3+3 8+10 7+10+9 5+1 7+9 7+8
26.3   coins 650   customers 11              wait 23  next 3    first 2             | 5+7 1+2 7+7+7 10+9 1+4+10 5+1 2+9 9+9+9 5+8 5+10 6+8+4
27.1   coins 884   customers 15              wait 22  next 2.8  first 2             | 6+6+6 2+2+2 8+10 4+10 5+1 8+4 1+2+9 5+8 10+10 9+9+9 5+1+10 9+9+9 5+6 1+2 10+10
27.2   coins 555   customers 10  no-dustbin  wait 21  next 2.6  first 2             | 10+10 7+7+7 1+1+1 10+9 5+1 8+4 10+10 9+9+9 5+1 8+4
27.3   dishes 31   customers 13  no-dustbin  wait 21  next 2.6  first 2             | 9+9 6+6+3 3+3 5+8+10 4+9 8+4 1+3+9 6+3+9 10+9 9+9+9 5+5+10 8+10 8+4
28.1   likes 9     customers 11  no-burning  wait 22  next 3    first 2             | 5+5+5 1+1+1 10+10+9 9+9 6+6 3+3 4+10 8+10 8+4+9 5+6+8 1+3+4
28.2   likes 20    customers 20  no-burning  wait 22  next 3.1  first 2.5           | 6+6 3+3+4 10+9 10+9 4+4+9 8+4 6+3+10 5+5 1+1+9 8+10 9+9+9 7+8 7+2 2+4+10 4+10 9+9 5+5+9 7+2 8+10 5+7+10
28.3   likes 11    customers 12              wait 21  next 3    first 2             | 10+9 10+10 5+4 1+3+3 6+10 6+8 4+4 1+4+9 5+10 8+10+9 9+9 5+1
29.1   dishes 39   customers 17  no-burning  wait 21  next 2.6  first 2.5           | 7+7 3+3 8+8 4+4+4 9+9+9 7+7+7 5+1 10+10+10 4+9 8+9 8+10+9 9+9 7+7 10+10+9 3+4 8+10+9 4+4
29.2   dishes 19   customers 10  no-burning  wait 20  next 2.3  first 2             | 7 2 2+4+9 8+8 7+2+10 8+4 10+10 2+4 7+8 5+1+9
29.3   likes 17    customers 17  no-dustbin  wait 21  next 2.6  first 2             | 6+3 5+6 7+7+7 3+3+3 10+10 10+10 5+1 10+9 8+4 7+3 5+7 1+3 10+9 8+10 4+10 5+5 1+1
30.1   dishes 21   customers 10  no-dustbin  wait 21  next 2.5  first 2             | 7+3 7+3 8+8+10 3+3+10 9+9 8+4 7+3 5+1 7+7 3+3
30.2   likes 11    customers 12  no-dustbin  wait 22  next 2.9  first 2             | 5+7+8 1+3+4 10+10 9+9+9 7+8 3+4 10+10 4+9 7+9 2+2 8+4+10 5+1
30.3   likes 13    customers 14  no-burning  wait 22  next 2.9  first 2             | 7+7 4+4 5+7+8 1+2 10+9 10+10 7+7+7 2+2 10+10 5+1+9 4+4 7+7+8 1+1+4 10+9
)";
