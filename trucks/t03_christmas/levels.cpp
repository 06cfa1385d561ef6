/*
 * Holds the level list of the Christmas truck as plain text: thirty levels with three rows each,
 * from 1.1 to 30.3. T3_PTCfg::menu() passes the text on next to the dishes it refers to, so the
 * two must agree. An order should name a dish no earlier than the level that unlocks it. The list
 * keeps to this: 8 first appears in 3.1, 2 in 5.1, 9 in 8.1, 3 and 4 in 10.1, and 6 in 18.1, the
 * unlock levels of dishes 508, 502, 509, 503, 504 and 506.
 */
#include "trucks/t03_christmas/config.h"

// Left of the bar stand the row number, a goal in coins, dishes or likes, a limit in customers or
// seconds, sometimes a ban such as no-burning, and the timings. Right of it stand the orders, one
// to three dishes joined by a plus: 7+1 is a cake (507) and a pizza (501). Where orders is given,
// it is the length of that list, as in 4.1 with 10, so change both together. Each row limited by
// seconds has it. Row 1.1 goes without and lists seven orders for seven customers. The view points
// into a literal that lasts as long as the program.
const std::string_view T3_PTCfg::levels = R"(
1.1    coins 49   customers 7               wait 22  next 5.2   first 3               | 1 7 5 1 7 7+1 5
1.2    coins 98   customers 8               wait 22  next 5.5   first 2               | 1 7+5 1 7+7 1+5 5 7 1+5
1.3    coins 118  customers 10              wait 22  next 5.4   first 3               | 1+7 7+5 5 7 1+5 7+7 1 7+5 5 7
2.1    coins 75   customers 8               wait 22  next 4.9   first 2               | 7 5 1+5 7+7 1 7 1+5 7+5
2.2    coins 174  customers 12              wait 22  next 5     first 3               | 7 1+5 7 1+1 7+5 1+5 7+5 1 7+1 5+5 1+5 5
2.3    coins 250  customers 13              wait 22  next 5     first 2               | 1+7 7+5 1+5 7 5 1+5 7+7 5 1+1 7+5 7+7 1+7+5 1+1+5
3.1    dishes 10  customers 9               wait 25  next 4.7   first 2               | 8 1 8+5 7+1 5+5 7+1 7+5 8+5 1
3.2    dishes 14  customers 10  no-burning  wait 25  next 5     first 2.25            | 7+8 1 5+5 1+8 7+5 1+5 8 1+8 5+5 7+7
3.3    dishes 15  customers 9               wait 25  next 5     first 2               | 8+5 1+1 5+5 1+7 8+5 1+7 1+8 5+5 7+8
4.1    coins 224  seconds 75                wait 22  next 4.6   first 3     orders 10 | 8 1+5 7+7 5+5 1+8 1+1 7+8 1+5 7+5 1+1
4.2    coins 200  customers 10              wait 24  next 4.6   first 2               | 5+5 7+5 1+8 7+8 5+5 1+5 7+8 1+5 5+5 7+8
4.3    dishes 18  customers 10  no-loss     wait 24  next 4.4   first 3               | 1+7 7+8+5 1+7 5+5 8+8 1+5 7+5 1 1+8 8+5
5.1    coins 200  customers 10              wait 24  next 4.5   first 2.5             | 2 7+8 2+7 5+5 2+5 7+8 1+5 8+5 2 5+5
5.2    coins 419  seconds 80                wait 24  next 4.5   first 2     orders 12 | 1+7 1+2 8+5 7+8 8+5 5+5 2 1+5 5+5 1+7 7+5 7+5
5.3    likes 10   customers 12  no-dustbin  wait 25  next 5     first 2               | 7+5 7+8 1+5 7+2 5+5 8 7+1+5 8+5 5+5 1+2 7 1+5
6.1    coins 280  customers 12              wait 22  next 4.2   first 2     orders 11 | 7+7 1+5 2+5 8+2 7+5 2+5 8+8 2 7+5 1+5 2
6.2    coins 474  customers 14  no-loss     wait 22  next 4.5   first 2     orders 13 | 5+5 8+5 1+2 7+5 8+5 5+5 7+8 7+8 1+2 8+5 2 8+5 1+5
6.3    coins 498  customers 15  no-burning  wait 24  next 4.25  first 2.5   orders 14 | 5+5 7+2 8+5 1+5 8+2 5 7+2 7+1 2+5 8+2 7+1 8+8 1+5 1+5
7.1    likes 6    customers 11              wait 26  next 4.6   first 2     orders 12 | 7+1 8+2 5+5 2+5 8+2 7+5 1 2+5 7+8 2+5 2+5 8+8
7.2    likes 10   customers 13              wait 26  next 4.6   first 2     orders 14 | 8+5 7+1 8+1+5 2+5 8+5 2+2 7+5 1+5 8+5 7+1 7+1 5+5 8+2 8+5
7.3    likes 11   customers 14  no-dustbin  wait 26  next 5     first 3     orders 15 | 5+5 8+1 2+2 8+5 2+5 8+2 1+5 8+1+5 8+5 8 5+5 2+2 1+5 7+5 8
8.1    dishes 27  customers 14              wait 22  next 4     first 2.5             | 9+5 8+2 9+5 1+1 2+5 9+9 1+5 5+5 7+5 8+2+5 8+9 2+2 7+7+5 9+5
8.2    dishes 29  customers 15  no-dustbin  wait 22  next 4.3   first 2               | 9+5 2+5 8+2 1+1 9+5 2+2 8+5 9+5 7+7 1+2+5 9+5 1+5 9+9 2+2+5 8+5
8.3    coins 600  customers 15              wait 24  next 4.5   first 2.5             | 9+5 8+2 8+5 1+5 1+2 9+2+5 8+2 1+1 8+9+5 5+5 9+5 8+9 5+5 1+5 8+9
9.1    coins 349  customers 14  no-burning  wait 20  next 3.9   first 2.5             | 7+7 1+1+5 9+5 8+2 2+5 5+5 8+2 9+5 8+2 1+5 2+5 7+2+5 8+8 2+2
9.2    likes 10   customers 15              wait 23  next 4     first 2.25            | 5+5 8+9 1+2 8+1 7+5 9+5 1+2 9+2 5 5+5 8+2 1+5 8 7+1 2+5
9.3    coins 648  customers 16  no-dustbin  wait 20  next 4     first 2               | 1+2 5+5 8+2 8+9 8+9+5 9+1 2+5 7+1 5+5 9+1+5 2+5 9 8+5 9+2+5 8+1 1+2
10.1   dishes 28  customers 15              wait 20  next 3.8   first 2               | 3+5 8+3 4+5 7+7+5 9+4 5+5+5 3+3 8+5 1+4 7+7 4+5 8+5 9+4 3+5 8+4
10.2   dishes 25  customers 14              wait 20  next 4     first 2               | 8+3 3+5 9+3 5+5+5 3+4 7+8+9 7+3 1+3 8+9 3+5 2+2 8+4 8+3+5 9+4
10.3   dishes 32  customers 16  no-dustbin  wait 24  next 4     first 2               | 5+5 3+3+5 4+4 9+3 8+9 3+3+5 8+8 3+5 8+9 7+8+9 8+5 3+5 8+5 3+4 7+8+9 3+5
11.1   dishes 21  customers 11              wait 26  next 3.9   first 2     orders 15 | 3+5 9+4 8+1+5 8+3 4+4 9+9 5+5+5 7+1 9+5 2 9+4 8+4 3+5 9+5 8+8
11.2   dishes 25  customers 14              wait 24  next 3.9   first 2.25  orders 15 | 7+8+9 5+5 7+1 2+4+5 8+5 8+9 8+5 3+4 3+5 8+8 9+9 7+3 8+5 2+4 5+5
11.3   coins 659  customers 16              wait 22  next 3.9   first 2     orders 19 | 8+3 2+5 1+5 8+9 2+5 7+8 2+5 4+4 8+5 9+3 3+2 8+5 1+1+5 7 8+2 8+5 5+5 8+8 3+5
12.1   likes 10   customers 15              wait 25  next 3.9   first 3     orders 11 | 4+5 9+5 3+3 3+4+5 8+3 5+5 7+3 7+1 3+4+5 4+4 9+9
12.2   coins 548  customers 15  no-burning  wait 24  next 3.8   first 2.5   orders 14 | 7+3 9+3 8+5 7+8+5 3+3 8+5 9+9 7+1 3+4 9+4 8+3 5+5 8+4+5 9+4
12.3   likes 16   customers 19              wait 25  next 3.9   first 3     orders 16 | 7+8+5 9+2 4 7+1+5 2+5 9+9 8+8 2 4+5 8+5 1+2+3 8+9+5 8+4 2+4+5 7+5 2+3
13.1   coins 570  customers 14              wait 22  next 3.8   first 2               | 5+5 7+1 3+3+5 3+4 8+8 3+4 8+8 2+5 2+5 7+2 5+5 8+2 5+5 9+2
13.2   coins 699  customers 18              wait 20  next 3.9   first 2.25  orders 17 | 8+2 9 1+4 8+5 3+5 5+5 4+5 8+3 3+4 7+8+5 1+1 5+5 3+5 8+8 3+4 7+1+5 1+5
13.3   coins 670  customers 16              wait 20  next 3.8   first 2     orders 18 | 8+8 9+3 5+5 3+5 3+3+5 8+3 9+2 8+4 8+4+5 5+5 8+5 9+3 3+3 8+3 9+9+5 3+4 5+5 8+5
14.1   coins 480  customers 14              wait 22  next 3.8   first 2               | 4+5 9+3+5 8+3 9+2 4 8+1+5 9+4 7+9+2 2+4 9+4 9+2+5 7+5 4+5 1
14.2   coins 630  customers 17              wait 20  next 3.9   first 2     orders 18 | 9+3 7+8 1+3 9+5 5+5 4+5 9+5 3+3 8+9+3 9+5 9+3 3+5 3+5 2+2 8+8 1+2 2+4+5 9+9
14.3   coins 700  customers 18  no-loss     wait 20  next 3.9   first 2     orders 16 | 2+5 8+2 8+8 8+2 9+4+5 8+2 5+5 2+5 4+5 7+1 4+5 9+5 4+5 9+9 8+5 9+3
15.1   coins 550  customers 14              wait 20  next 3.7   first 2     orders 17 | 3+4 8+5 8+9 8+9 1+1+5 8+3 8+5 3+5 8+5 8+9 8+5 3+3 9+4+5 5+5 9+3 4+5 1+5
15.2   coins 699  customers 15  no-burning  wait 22  next 3.7   first 2               | 2+4 9+5 2+5 5+5 8+5 8+8 2+2 9+4+5 7+8 1+1 8+5 8+3 1+3 8+9+5 9+5
15.3   likes 9    customers 12              wait 22  next 3.7   first 2     orders 18 | 9+4 8+2+5 9+9 2+4 5+5 7+8+9 5+5 2+2+4 8+5 9+2 2+2 8+8 5+5 9+4 4+5 8+5 7+1 9+4+5
16.1   likes 12   customers 17              wait 25  next 3.9   first 2.5   orders 14 | 8+3+5 8+3 9+4 5+5 9+4 9+2 2+3 8+8+5 5+5 5+5 8+2 8+2 9+9 2+4+5
16.2   likes 13   customers 15              wait 25  next 3.9   first 3               | 9+4 2+5 8+9 2+5 4+5 2+4 8+9+5 9+4 2+4 9+2 8+9+5 8+2 8+2 5+5 9+9
16.3   coins 748  customers 18  no-loss     wait 24  next 3.75  first 3     orders 12 | 8+9 2+4 5+5+5 8+2 7+1 2+5 4+5 9+9 8+4 3+5 8+3 8+5
17.1   dishes 28  seconds 70    no-dustbin  wait 22  next 3.6   first 2     orders 15 | 8+5 3+5 9+9 8+3 1+3 5+5+5 1 8+4+5 9+9 8+3 4+4+5 8+5 9+3 3 5+5+5
17.2   likes 14   seconds 80                wait 24  next 3.6   first 2     orders 16 | 8+2+5 7+1 2+5 9+5 8+9 9+2+5 2+4 8+8 9+5 4+4 4+5 8+8 5+5 2+5 9+5 2+2
17.3   coins 879  customers 16  no-dustbin  wait 20  next 4.25  first 2               | 9+4 2+4 8+9+5 2+4+5 8+5 4+5 8+3 9+9 9+4 7+8+9 8+3+5 5 3+4+5 9+4 3+4 8+4+5
18.1   coins 700  customers 16              wait 23  next 3.6   first 2               | 5+6 8+2+5 8+2 9+4 4+5 4+5 8+9 8+3 9+3+5 9+3 8+9 4+4 9+5 8+2+5 9+2 4+4+5
18.2   coins 760  customers 18              wait 20  next 3.7   first 2               | 8+6 3+3 9+9 4+6 8+4+5 9+5 9+4 8+3+5 8+6 4+5 5+5 4+6 9+2+6 5+5 8+2 2+4 9+6+5 8+2
18.3   coins 878  customers 19  no-loss     wait 20  next 3.6   first 2               | 8+4+6 8+3 3+3+5 8+4 6+5 3+4 9+1 8+6 4+5 8+9 9+3 8+4+5 8+9 2+4 4+6+5 8+3 5+5 9+6 4+6+5
19.1   dishes 29  customers 14  no-dustbin  wait 24  next 3.5   first 2               | 5+5 7+8+6 7+1 2+6 2+5 4+5 8+6+5 9+9 4+4 6+5 8+4 3+4+6 8+9 4+6
19.2   coins 768  customers 18  no-dustbin  wait 22  next 3.6   first 2     orders 12 | 8+2 5+5 8+6 2+2+5 9+9 4+6 2+4+6 9+4 8+8 3+5 9+6 1+4+5
19.3   coins 670  customers 16              wait 22  next 3.4   first 2.5   orders 19 | 2+2 8+5 2+5 9+4 8+6+5 9+4 5+5 2+4 9+9+5 2+6 6+5 9+9+6 8+2 4+6 8+9+5 9+2 4+5 6+5 3+6
20.1   coins 549  seconds 80                wait 20  next 3.7   first 2     orders 14 | 8+9 2+4+6 8+6 8+2 8+5 8+5 3+4 7+7+5 8+2+5 6+5 6+5 9+5 7+4 7+8+5
20.2   coins 449  seconds 75    no-dustbin  wait 20  next 3.5   first 2     orders 18 | 2+4 8+6+5 9+4 8+8 1+2+5 8+6 4+5 9+6 8+2+6 2+4+5 8+5 8+8 8+3+6 3+4+5 6+6 9+3 8+4 7+9+5
20.3   coins 879  customers 19              wait 22  next 3.5   first 2     orders 16 | 5+5+5 7+1 8+9+5 6+6 2+2 9+4 8+2 8+6+5 9+4 6+6 8+9+5 8+4 8+8 3+3+5 6+5 8+9+2
21.1   likes 15   customers 20              wait 24  next 3.5   first 2     orders 15 | 6+6 8+5 9+2 2+6+5 4+5 8+5 9+4 2+6 8+5 5+5 6+6 8+2+5 1+6 8+9+5 9+4
21.2   likes 14   customers 18              wait 22  next 3.4   first 2.5             | 8+6+5 9+9 5+5 2+4 2+4+6 6+6 2+2 8+4+5 8+9+5 8+3 1+3 8+8+6 6+6 8+4 9+3 8+3+5 5+5 9+6
21.3   likes 12   customers 15              wait 21  next 3.3   first 2     orders 18 | 8+6 2+4+5 8+9 6+6 2+4+5 8+1+6 8+9 8+2 2+4+5 6+6 5+5 9+4 8+6+5 8+3 1+5 9+6 9+5 3+4
22.1   coins 659  seconds 80    no-burning  wait 20  next 3.5   first 2     orders 20 | 1+5 8+6 2+4+5 9+6 5+5 7+1+5 8+9 4+6 2+4+5 7+8 6+6 8+3 3+4+5 8+9 5+5 8+1 7+1+5 9+4+6 8+9 4+6
22.2   coins 754  customers 18              wait 20  next 3.4   first 3               | 2+5 9+6 4+4 9+6+5 9+9 2+4 8+4+6 8+6 2+5 5+5 9+2 8+5 1+2 6+6 8+9 9+4 8+6+5 8+2
22.3   coins 850  customers 18  no-dustbin  wait 20  next 3.5   first 2     orders 15 | 3+6 9+3 7+8+5 3+3 9+4+6 5+5 9+4 4+6+5 2+5 8+2 6+6 8+4+5 8+2 9+3 9+4
23.1   coins 598  customers 15              wait 20  next 3.4   first 2     orders 18 | 8+6 9+6 2+4+5 2+6 8+9+5 8+4+5 9+4 8+6+5 4+4+5 6+6 8+9 8+4+6 9+9+5 2+6 2+5 2+4+6 8+9 7+9+6
23.2   coins 700  customers 16  no-loss     wait 20  next 3.3   first 2.5   orders 18 | 8+5 1+3+6 6+5 5+5 9+3+6 3+4 8+6 7+1+5 9+1 3+4+5 8+4 5+5+5 9+2 9+1+6 2+5 8+6+5 5+5 2+4+5
23.3   dishes 30  customers 15              wait 20  next 3.1   first 2.5   orders 16 | 9+6 3+4 8+3 9+5 1+4+5 2+5 6+6 9+2 2+5 8+9+6 8+1 2+5 2+4+6 8+8 9+4+6 3+4
24.1   coins 800  customers 18  no-dustbin  wait 22  next 3.5   first 2     orders 15 | 8+2 8+2+5 4+5 9+4+5 6+6 9+3 3+4+5 7+6+5 4+6+5 2+5 5+5+5 6+5 9+6 4+6+5 5+5+5
24.2   dishes 39  customers 18  no-burning  wait 21  next 3.3   first 2     orders 16 | 6+6 8+4+5 9+6 2+4 8+4 9+6+5 1+3+4 6+5 7+8+9 8+1 9+2+6 4+5 2+4+6 9+5 8+4+5 9+4
24.3   dishes 34  customers 16  no-burning  wait 20  next 3.4   first 2     orders 15 | 9+4 8+3+5 8+3+5 7+6 5+5 1+1 3+4+5 6+6 8+9+6 3+4 8+2+6 7+5 8+9 1+4+5 9+2
25.1   coins 800  seconds 75                wait 22  next 3.1   first 2     orders 15 | 6+6 8+5 5+5+5 9+2+5 1+1 8+4 2+5 8+6 9+4+6 8+6+5 3+4+6 8+5 8+9+5 4+6+5 7+2
25.2   coins 899  customers 17  no-dustbin  wait 21  next 3.1   first 2.5   orders 15 | 8+3+5 6+6 8+4 1+3+5 9+6 9+4+5 9+6 2+4 8+6 7+4+6 9+9 8+4+5 8+2+6 4+6 8+9+6
25.3   likes 16   customers 17  no-dustbin  wait 22  next 3.3   first 2.5             | 8+8+6 1+6 1+2+5 9+4 7+1+5 5+5 3+2+6 4+4 8+8 2+6 9+6 5+5+5 1+5 8+5 8+9+5 8+3+6 8+3
26.1   coins 780  seconds 100               wait 20  next 3.3   first 2     orders 18 | 8+9 2+6+5 5+5 9+6 2+4+5 1+1 9+6+5 3+4 4+6 7+8+9 6+6 9+6+5 2+4 8+1+5 9+5 8+3 9+9+5 3+6
26.2   coins 860  seconds 90                wait 20  next 3.2   first 2.5   orders 17 | 5+5 2+4 8+9+5 8+2 1+6 8+3 3+4+5 8+9+5 6+6+6 8+2 2+6+5 9+4 4+6 5+5+5 8+2+6 9+5 8+6+5
26.3   likes 15   customers 17  no-dustbin  wait 20  next 3.4   first 2               | 9+9+6 7+8+5 3+3+5 7+1 4+4 6+6 7+7+7 2+2 6+6 8+8 4+4+4 9+9 1+1 5+5+5 6+6 8+8 2+2+2
27.1   coins 990  seconds 80    no-dustbin  wait 20  next 3.1   first 2     orders 14 | 8+8 6+6+6 4+4 7+7 3+3+3 9+9 5+5+5 4+4 8+8 2+2+2 5+5+5 6+6+6 9+9 3+2
27.2   dishes 23  customers 10  no-burning  wait 20  next 3     first 2     orders 19 | 2+5 8+2 8+6+5 2+3+5 8+8+4 9+5 3+6+5 8+6 9+6+6 2+4 7+8+5 9+2+5 8+6 4+6 1+5 8+4 7+3+5 3+6 6+5
27.3   coins 950  seconds 85                wait 20  next 3     first 2     orders 15 | 7+8 3+2 8+4 9+6 6+6 8+3 3+4+6 2+5 8+9 9+2 7+8 5+5 3+6 6+6 8+2
28.1   dishes 32  customers 14              wait 22  next 3.1   first 2.5   orders 17 | 8+9+5 6+5 9+2+6 8+6 9+4 6+6 9+1+5 8+4+5 9+5 2+6 1+2+6 9+9 7+3+5 8+9 9+3+6 4+5 9+3+5
28.2   dishes 40  customers 19              wait 21  next 3.2   first 2     orders 10 | 9+4 9+5 4+4+5 9+4 4+6 9+4 9+4+5 4+6+5 9+4 4+6
28.3   likes 15   customers 15  no-dustbin  wait 22  next 3.5   first 2.5   orders 16 | 4+6+5 8+9 9+2+5 1+2+5 8+9 7+9 7+6 8+3+5 2+3+5 7+4 9+4+6 4+6 7+1+5 9+4+5 8+3 5+5+5
29.1   coins 850  customers 16              wait 20  next 3     first 2     orders 17 | 8+9 2+4 5+5+5 8+3 8+6 5+5+5 3+4+5 6+6 1+1+5 7+7+6 3+3 5+5 4+6 9+9+9 6+5 7+6+5 7+1+5
29.2   likes 12   customers 16              wait 22  next 3     first 2     orders 20 | 3+2+4 6+6 7+8+9 1+4 8+6 9+9 2+4 8+2+5 8+3 6+6 5+5+5 1+5 7+1+6 9+2 8+9+5 4+6+5 7+4+6 2+6 8+1 5+5+5
29.3   likes 14   customers 18              wait 25  next 3     first 2     orders 11 | 7+8+9 5+5 1+2+4 9+9 9+3+6 6+6 8+4+6 8+9+5 4+4 9+9+9 9+4+5
30.1   likes 14   customers 17              wait 25  next 3     first 2     orders 16 | 1+4+5 6+6+6 8+2+5 7+3 6+6+6 2+4+5 3+5 9+9+9 5+5 9+4+4 8+6 9+6 2+4+5 4+4 5+5+5 9+9
30.2   dishes 41  customers 20  no-dustbin  wait 20  next 3.1   first 2     orders 16 | 3+3+6 9+6 8+3+5 5+5 6+6+6 8+2 9+4+5 4+4 9+9 7+1+6 9+4 8+9+5 3+4 3+2+4 8+8+8 5+5+5
30.3   coins 700  customers 11              wait 20  next 3.1   first 2.5   orders 18 | 8+6 9+2 9+9 4+6 1+3+5 3+4+5 2+6 8+8 9+9+5 1+6 7+1+5 6+6 4+4 9+4+6 6+6 8+9 8+6 6+6
)";
