/*
 * Holds the pool truck's ninety levels as one text, three rows for each of the groups 1 to 30.
 * menu() puts this text into the truck's tables next to the items and dishes. Orders name dishes
 * by the last part of their id, so 1 is dish 501 and 11 is dish 511. The rows and the menu must
 * agree: a dish first turns up in the group where it unlocks, as 8 does in 4.1, 10 in 9.1 and 11
 * in 16.1.
 */
#include "trucks/t10_pool/config.h"

// A row gives a target in coins, dishes or likes, a limit in customers or seconds, sometimes a no-
// rule, then wait, next, first, sometimes an orders count, and after the bar the orders. A plus
// joins dishes of one order: 6+2+1 is 506, 502 and 501. Rows with seconds also carry the orders
// count, which tells how many are listed: 5.1 says 10 and lists ten. In 1.1, which has none, the
// six orders match its customers. The two counts may differ, as 12 and 15 in 8.1. Anything typed
// between the parentheses, even a comment, becomes data.
const std::string_view T10_PTCfg::levels = R"(
1.1    coins 49    customers 6               wait 22  next 5    first 3             | 6 1 6 6+1 1 6
1.2    coins 79    customers 7               wait 22  next 5    first 3             | 6 6+1 1 6 1 1 6+1
1.3    coins 98    customers 8               wait 22  next 4.8  first 2             | 6 1 6+1 1 6+6 6 6 1+1
2.1    coins 79    customers 8               wait 22  next 4.75 first 3             | 2 6 2+1 1 2 6+2 1 6+1
2.2    coins 109   customers 9               wait 22  next 4.6  first 2.5           | 2+1 6 6 2+1 1 1 6+2 2 6+1
2.3    coins 148   customers 9               wait 22  next 4.6  first 2             | 6+2 1 6 2+1 2 6+6 1 2 6+1
3.1    dishes 10   customers 8               wait 22  next 4.6  first 2.5           | 6+1 6+2 1 2+1 6 2 6+1 2
3.2    dishes 11   customers 9   no-burning  wait 22  next 4.5  first 2.5           | 2 2 6+1 6 6+1 2+2 1 6+1 6
3.3    dishes 12   customers 10              wait 22  next 4.1  first 2.5           | 6+2 1 6 2+1 2+1 6 6 2+1 6 2+1
4.1    coins 109   customers 9   no-burning  wait 22  next 4.4  first 2.5           | 8 2+1 8 1 6+2 8+1 1 6+2 8
4.2    coins 174   customers 9               wait 22  next 4.3  first 2             | 8 6+1 2+1 1 6+8 8+1 1+1 8 2+1
4.3    coins 199   customers 10  no-dustbin  wait 22  next 4.3  first 2             | 1 8+8 2+1 8 6+1 6+2 8+1 1 2+1 6+6
5.1    likes 9     seconds 65    no-loss     wait 22  next 4.2  first 2   orders 10 | 8+1 2 6+6 2+1 1+1 8+1 8+2 1+1 6 2+1
5.2    likes 11    seconds 65    no-loss     wait 25  next 4.1  first 3   orders 12 | 1+1 8 6+2 2+1 2 6+6 1+1 6+1 8+2 1+1 2+2 8+8
5.3    likes 14    seconds 70    no-loss     wait 22  next 4.1  first 2   orders 15 | 2 6+6+1 8+8 6+2 8+1 1+1 8+1 2+2 2 6+6+1 6+2 8+1 2+1 6+6 8+2
6.1    coins 219   customers 10              wait 22  next 4    first 2             | 3+1 3+1 6+6 6+2 3+1 8+1 2+2 1+1 6+6 1
6.2    coins 399   seconds 60                wait 22  next 3.9  first 2.5 orders 12 | 8+3 1 6+2 8+8 2+1 3+1 6+8 2+1 1+1 8+3 8+1 6+2
6.3    likes 11    seconds 60    no-loss     wait 22  next 3.9  first 2   orders 12 | 8+3 1+1 2+3 6+8 6+1 8+8 3+1 6+6 8+1 2+3 8+8 3+1
7.1    coins 554   seconds 70                wait 22  next 3.8  first 2   orders 12 | 6+8 3+1 2+2+1 8+1 2+2 6+2 1+1 3+3 6+2 8+8 2+1 2+3
7.2    coins 524   seconds 60    no-dustbin  wait 22  next 3.8  first 2   orders 13 | 8+1 3+1 1+1 2+2 3+1 6+6 8+3+1 2+3 6+8 8+1 3+3+1 1+1+1 2+2
7.3    dishes 30   seconds 70    no-burning  wait 22  next 3.75 first 2   orders 12 | 2+2 6+6+1 8+3 6+8+1 3+3 8+8+1 6+1 6+2+1 8+1 1+1 2+2 8+3
8.1    dishes 23   customers 12  no-dustbin  wait 22  next 3.7  first 2   orders 15 | 6+6 3+3 8+8 1+1+1 6+2 8+3 6+6 3+3 8+1 6+2+1 2+2 1+1+1 6+6 3+3 8+1
8.2    dishes 27   customers 13  no-dustbin  wait 22  next 3.6  first 2   orders 12 | 8+8 3+1 6+2+1 1+1 2+2 6+8 3+3 1+1 6+6+1 8+3 6+2+1 6+6
8.3    dishes 25   customers 12  no-dustbin  wait 22  next 3.6  first 2   orders 14 | 6+2 6+2+1 1+1 3+3 8+8 6+2 8+3 8+1 6+2+1 1+1 8+8 8+1 6+2+1 1
9.1    coins 499   customers 13  no-dustbin  wait 22  next 3.6  first 3             | 10 8+3+1 6+2 3+1 8+1 10+1 8+3 6+2 6+6+1 10+1 8+3 3+10+1 2+1
9.2    coins 659   seconds 80    no-loss     wait 22  next 3.5  first 2.5 orders 15 | 6+10+1 8+3 1+1 1+1 3+3+10 8+3 6+8+1 2+2 8+3 10+1 2+10 2+2 8+8 8+3+1 6+2
9.3    likes 11    customers 13              wait 22  next 3.6  first 2             | 2+10 2+3 8+8+1 6+10 10+1 1+1 6+2 8+3+1 6+10+1 2+2 8+1 8+10 2+2
10.1   coins 514   customers 13  no-dustbin  wait 22  next 3.6  first 2             | 6+2+1 8+8 2+10 3+3 1+1+1 6+6+1 6+2 3+3 8+3+1 10+1 2+10 8+3 6+8+1
10.2   dishes 32   customers 14  no-burning  wait 24  next 3.5  first 3             | 2+10 8+3+1 8+8+1 3+1 2+1 6+8 10+1 2+3+1 3+3 3+10+1 6+8+10 2+1 8+3 8+8+1
10.3   likes 12    customers 14  no-burning  wait 22  next 3.5  first 2             | 8+8 10+1 2+3+1 6+2 8+3 6+2 3+10+1 6+6 8+10 8+8 3+3+1 2+2 8+3 6+8+1
11.1   coins 599   customers 15  no-loss     wait 22  next 3.6  first 2.5           | 7+1 7+3 2+10+1 9+9 3+3+1 7+9 2+3 6+2+1 3+10 9+10+1 7+2+1 7+1 3+10 9+9+1 3+3
11.2   coins 776   seconds 85                wait 22  next 3.5  first 2   orders 20 | 2+1 6+7+9 3+3+1 7+9 1+1 2+2+1 7+3 9+3 7+10+1 1+1 9+1 6+9+1 10+1 7+7 3+1 2+3+1 9+10 2+10 9+1 3+3+1
11.3   dishes 32   customers 14  no-dustbin  wait 22  next 3.5  first 2.5           | 8+3 9+3+1 6+2+1 10+10 6+6 6+2 9+3+10 10+1 3+3 9+9+1 8+8 3+10+1 9+9 2+1
12.1   dishes 34   customers 15  no-dustbin  wait 22  next 3.5  first 2             | 9+9 3+3 10+10+1 2+2 7+7 2+2+1 1+1 10+10 3+3 6+6+1 10+10+1 9+9 7+7+1 2+2+1 3+3
12.2   dishes 35   customers 16              wait 22  next 3.6  first 2.5           | 6+8+1 2+3 6+10 8+3+1 2+1 6+6 3+3+1 10+1 2+1 2+2 8+8+1 8+3+1 9+9 6+1 2+10+1 8+3
12.3   likes 10    customers 12              wait 22  next 3.5  first 2             | 3+3 10+10+1 8+8 8+3 3+1 10+1 8+8 2+10+1 3+1 6+1 6+6+1 9+3
13.1   coins 599   customers 15  no-dustbin  wait 22  next 3.4  first 2.5           | 4+4 9+9 7+4+1 5+5 10+10 10+10 4+1 4+10+1 9+5 7+1 6+6 6+2+10 10+10 9+5+1 4+10
13.2   coins 649   seconds 65    no-loss     wait 22  next 3.5  first 2   orders 14 | 10+1 3+3+10 2+3 3+3+1 7+7 7+9 10+10 9+3+1 7+7+1 9+3+1 2+2 10+10 7+7+7 6+10+1
13.3   dishes 34   customers 15              wait 22  next 3.4  first 2             | 10+10 7+4+1 2+5 6+9+1 9+5 10+10+1 4+10 1+1 7+4+1 2+10+1 9+5 10+10 4+4 6+10 9+5+1
14.1   coins 1149  seconds 80    no-loss     wait 22  next 3.5  first 2   orders 18 | 9+5+1 8+3 10+10 3+3+3 8+8+1 9+5 10+10+1 6+2+10 1+1 5+1 9+9+1 2+10 5+10 4+4+1 7+7+1 7+4+10 1+1 9+5+1
14.2   dishes 39   customers 17  no-dustbin  wait 22  next 3.4  first 2   orders 20 | 10+10 8+9+1 2+4+1 8+4 1+1 4+4 8+8+1 10+10 9+5 9+9+1 2+2+2 6+6 5+10 1+1 8+10+1 2+10+1 5+5 1+1 9 6+10+1
14.3   likes 15    customers 16  no-dustbin  wait 22  next 3.4  first 2   orders 13 | 6+7+9 10+10 2+4+5 1+1 7+4+10 9+5+1 2+2 10+10 7+7+10 5+1 9+3 10+1 1+1+1
15.1   coins 899   seconds 90                wait 23  next 3.5  first 3   orders 18 | 4+4 7+7+1 9+5 10+10+1 7+2 9+9+10 1+1 9+5+1 2+10 8+8+8 4+4 9+9+10 10+10 5+1 5+1 8+10+1 8+3+10 5+5
15.2   dishes 42   customers 20  no-burning  wait 22  next 3.4  first 2   orders 17 | 1+1 8+3+1 2+2+1 10+10 8+3 10+10 9+9 9+5+1 5+5 2+10+1 6+10+1 6+6+10 4+4 7+4 7+7+1 10+1 4+4+10
15.3   likes 11    customers 13              wait 22  next 3.4  first 2   orders 16 | 6+2+1 10+10+1 2+4 6+8 4+4 9+5+1 6+6+6 5+10 5+1 10+1 6+10+1 1+1 7+4 10+10 7+4+1 10+1
16.1   coins 799   customers 18  no-burning  wait 22  next 3.5  first 2.5           | 11+11 8+8+8 11+1 5+5+5 10+1 3+11 9+5 9+9+1 1+1+1 1+1 11+1 6+11+1 9+9 3+5+1 8+8+8 11+11 9+11+1 9+9
16.2   coins 1099  seconds 90    no-loss     wait 22  next 3.4  first 2.5 orders 20 | 11+11 9+9+9 4+4+4 9+5 11+1 4+11 7+7+1 1+1 1+1+1 4+11 6+8+9 2+4+5 11+1 5+5+11 9+9 1+1 1+1 4+4+11 5+1 9+9+11
16.3   dishes 29   customers 12  no-dustbin  wait 22  next 3.3  first 2.5           | 7+4+10 9+5 11+11+1 9+1 4+4+1 9+5+1 9+11 6+6+1 11+11 5+5+11 8+11+1 6+2
17.1   likes 17    customers 19  no-dustbin  wait 22  next 3.4  first 2.5 orders 16 | 2+2 6+6+6 1+1 11+11 4+4 5+5 9+9+9 1+1 10+10 1+1+1 5+5+5 8+8 1+1+1 9+9+9 2+2+2 11+11
17.2   likes 16    customers 18  no-burning  wait 22  next 3.4  first 2   orders 19 | 6+8+9 11+1 2+3+5 8+3 9+5+11 10+1 6+6+6 9+11 1+1 2+5+1 5+5 9+11+1 7+7 4+4 7+4+1 7+4+10 9+5 2+2+1 6+6
17.3   likes 14    customers 15              wait 22  next 3.3  first 2   orders 10 | 2+2 8+8 10+10 3+3+1 9+5 9+11 11+1 1+1 5+5 7+7+7
18.1   dishes 37   customers 16  no-dustbin  wait 22  next 3.4  first 2.5 orders 18 | 9+11 5+11 6+6+1 2+2+1 9+5 3+11 8+3+10 1+1 8+3+1 8+11 5+5+11 9+9+1 6+10 2+1 10+11+1 3+3+1 11+1 8+8+10
18.2   dishes 43   customers 19  no-burning  wait 22  next 3.4  first 2   orders 18 | 9+5+1 9+11 7+1 4+4+11 7+4+1 7+7 10+10 7+4 2+11+1 4+5 9+9 4+11+1 7+7+1 1+1 4+4 8+11 9+5 6+2+10
18.3   dishes 19   customers 10  no-burning  wait 22  next 3.1  first 2   orders 15 | 8+8 3+3+11 5+5+11 1+1 9+9+9 11+11 2+2 8+3+10 7+7 3+3 10+11 1+1+1 3+5 1+1 8+9+1
19.1   coins 817   customers 18              wait 22  next 3.4  first 2.5 orders 15 | 6+9+1 2+5 6+2+10 8+4+10 9+5 9+5 11+11 6+6+1 2+2+1 8+4 4+4+10 1+1 11+1 5+5+1 6+10
19.2   likes 15    customers 16  no-burning  wait 22  next 3.4  first 2   orders 18 | 6+1 1+1+1 5+5 7+10 9+5+11 3+3 6+2+1 9+11 3+5 9+10+1 6+2+10 1+1 5+5+1 6+10+1 8+3 5+1 8+3+11 9+10
19.3   dishes 33   seconds 70    no-dustbin  wait 22  next 3.3  first 2   orders 12 | 8+3 6+9 3+5+11 10+11 6+6+1 9+5 3+3+1 11+1 10+1 9+9 8+8+11 5+5
20.1   coins 749   customers 15  no-burning  wait 22  next 3.3  first 3   orders 18 | 11+1 9+9+1 7+4 5+5+5 10+11 6+6+6 1+1 9+10+1 5+1 7+4 4+4+4 11+1 9+9 10+11+1 8+8 11+1 6+2 8+4+10
20.2   coins 974   customers 18  no-burning  wait 22  next 3.4  first 3   orders 16 | 2+2 6+6 5+5+10 1+1 9+9+10 8+4+10 11+1 8+9+1 11+1 8+5 4+4+4 5+10 6+1 2+11+1 9+1 10+10
20.3   dishes 26   seconds 55    no-burning  wait 22  next 3.3  first 2   orders 15 | 8+11+1 8+8+8 3+11 5+1 11+1 8+3 6+6+1 8+3 10+1 9+5+1 2+5 6+9 4+4+1 11+1 7+7+1
21.1   dishes 37   customers 16              wait 22  next 3.4  first 2   orders 18 | 3+3 8+8+1 11+11 8+3 9+5+1 9+5 10+1 6+8+9 2+4+5 10+11 1+1 6+6+1 2+2+1 7+4 7+4+10 9+9 5+11+1 9+5
21.2   coins 1109  seconds 80    no-loss     wait 22  next 3.4  first 2   orders 14 | 8+8+1 6+2 5+5+1 10+10 8+3 2+2 8+3+11 11+1 5+1 10+10 9+5+1 9+9 11+11 4+4+1
21.3   likes 17    seconds 70                wait 22  next 3.3  first 2   orders 13 | 9+11 5+11 3+3+1 6+2 9+9+1 10+10 7+7+1 4+4+1 10+10 11+1 9+5+11 5+1 7+7
22.1   coins 949   customers 18  no-dustbin  wait 22  next 3.3  first 2   orders 16 | 8+8+1 3+10 5+11 9+5 8+8+10 10+1 2+2+2 10+1 8+4 4+11+1 9+5 8+8+11 4+4+1 1+1 9+9+9 9+5
22.2   coins 749   customers 14  no-dustbin  wait 25  next 3.3  first 2   orders 15 | 4+4+1 9+11 9+5 8+8+8 5+5+1 7+4 2+4+5 9+9 6+2+1 9+5 3+3+1 1+1 8+8+1 5+11+1 10+10
22.3   coins 674   customers 13              wait 23  next 3.3  first 3   orders 19 | 5+5 9+9+1 6+10+1 8+11 9+5+1 3+3+1 10+10 6+2 8+8+1 8+3 1+1+1 11+11 1+1 6+2+1 9+5 7+4 9+10 7+4+10 5+5
23.1   coins 1174  seconds 90                wait 22  next 3.4  first 2.5 orders 11 | 6+7+9 2+3+5 1+1 6+2+1 11+11 9+5 6+2 10+10+1 8+3 11+1 9+9+1
23.2   dishes 29   customers 13  no-dustbin  wait 22  next 3.2  first 2   orders 15 | 9+5 4+4 9+5+1 7+7 9+11 7+4+10 5+11 1+1+1 7+1 2+1 11+1 4+5+1 6+6+10 2+5+1 8+8
23.3   likes 17    customers 19  no-burning  wait 22  next 3.4  first 2             | 6+6 3+3 11+11 8+8+1 2+10 3+3 8+9 6+6+1 5+11 10+10 9+5+1 6+2 6+6+1 4+4 7+4 7+4 10+10 1+1+1 9+5
24.1   likes 9     customers 11  no-dustbin  wait 22  next 3.3  first 2.5 orders 20 | 8+8 4+4+4 10+10 11+1 9+9+9 5+5 9+5 8+8 11+11+1 3+3 9+5 6+6+6 10+11 1+1+1 7+1 5+1 4+4 7+4+1 11+1 6+2+10
24.2   dishes 31   customers 15  no-dustbin  wait 22  next 3.3  first 2   orders 13 | 9+9 3+3+1 7+3 7+11 10+10+1 3+11 5+5+5 9+9 1+1 4+10+1 10+11 8+8+1 6+2
24.3   likes 18    customers 19  no-loss     wait 22  next 3.3  first 2.25 orders 18 | 1+1+1 8+10 3+10 8+3 9+9+9 5+5 3+11 1+1+1 8+8 6+2 6+9 6+2+10 4+4 7+4+1 10+11 9+5 7+7 6+10+1
25.1   dishes 31   customers 13  no-loss     wait 22  next 3.2  first 2   orders 14 | 1+1 6+2 5+5 8+8+1 11+11 8+3+10 9+9 6+6 10+10+1 9+5+1 1+1+1 11+1 8+10 3+5
25.2   coins 1399  seconds 90                wait 22  next 3.3  first 2   orders 12 | 7+4+1 7+4 10+10 9+9+1 5+5+5 6+6+1 10+11 8+3+1 10+1 6+2+10 1+1+1 9+9
25.3   likes 11    customers 12              wait 21  next 3.2  first 3   orders 11 | 9+9+9 10+1 5+5+5 11+11+1 6+2 6+6+6 2+3 11+11+1 9+1 1+1+1 1+1
26.1   dishes 31   customers 14  no-dustbin  wait 24  next 3.25 first 2   orders 13 | 8+8 11+11+1 4+4+1 1+1 6+10+1 10+10+10 9+5 9+9+1 5+5 11+11 9+5+1 1+1+1 1+1
26.2   dishes 29   customers 12  no-burning  wait 22  next 3.2  first 2   orders 20 | 6+6+6 2+2+2 1+1+1 10+10 9+5 4+4 9+9+9 11+11 1+1+1 1+1 2+2 7+7 10+10 9+5+11 7+4 6+6+6 8+11 4+4+4 1+1+1 8+11
26.3   likes 9     customers 11  no-dustbin  wait 21  next 3.3  first 2   orders 12 | 9+5 6+8+9 10+11 2+3+5 10+1 8+11 10+1 8+8+1 9+5+1 11+11 3+3+3 6+2
27.1   likes 11    customers 13              wait 22  next 3.2  first 3   orders 12 | 6+6+1 1+1 3+3+3 10+10 8+8 9+11 5+5+5 8+8 3+3 10+10+10 5+10 1+1+1
27.2   dishes 25   customers 12  no-dustbin  wait 22  next 2.8  first 2             | 9+5 5+5+1 10+10+1 9+9 7+7 4+1 6+9 4+4+4 10+10+10 4+5 1+1 1+1+1
27.3   likes 16    seconds 60    no-burning  wait 22  next 3.3  first 2.25 orders 11 | 10+10+10 9+5 9+5 11+11 6+2+1 5+11 1+1 9+5 6+6+6 2+10+1 8+4+1
28.1   coins 674   customers 12  no-dustbin  wait 22  next 3.1  first 2   orders 13 | 8+4 1+1 9+5 8+9+1 10+10 4+4+10 8+4 11+1 11+1 9+9+9 5+5+5 6+1 1+1+1
28.2   coins 659   customers 12              wait 22  next 3.2  first 2.2           | 4+4 7+7+1 1+1 9+5 7+4 7+4 5+5 11+11+1 9+9 10+1 1+1 7+4+1
28.3   coins 651   customers 11              wait 22  next 3.2  first 2.5 orders 16 | 10+10 4+4+4 8+8+8 6+2 5+1 5+5 10+10 9+9+1 11+11 1+1 10+1 8+8+1 3+3 6+6+6 5+11+1 1+1
29.1   coins 664   customers 11              wait 22  next 3.1  first 2   orders 10 | 8+8 4+4+4 11+11 1+1 5+5+1 6+6+6 7+4 4+4+4 10+10+1 11+1
29.2   likes 16    customers 17              wait 23  next 3.2  first 3   orders 16 | 1+1 10+10+10 5+5 11+11 9+9+9 7+7+1 7+3+1 11+1 6+2+10 10+10+1 7+1 1+1+1 4+1 5+11 3+11 9+9+1
29.3   dishes 20   customers 10              wait 22  next 2.6  first 2.2           | 6+6+1 5+5 2+2 10+10 9+9+1 3+3+3 8+8 10+10+10 5+5 1+1+1
30.1   coins 575   customers 10              wait 22  next 3    first 2   orders 11 | 5+5 8+8+8 11+11 6+6+6 3+3+3 10+10+10 1+1 5+5 9+9+11 1+1+1 1+1
30.2   likes 15    customers 16  no-loss     wait 22  next 3.2  first 2   orders 17 | 8+4 8+8 4+4+1 11+11+1 4+4+1 9+5 6+2 9+5+1 1+1+1 10+10+10 7+7 1+1+1 3+3 7+3+10 1+1 5+11 9+9+1
30.3   likes 10    customers 10  no-loss     wait 22  next 3.2  first 2             | 7+3 7+3 9+5 10+10 1+1+1 5+5+1 9+9 11+11 9+5+1 10+1
)";
