/*
 * Holds the level table of truck 15 as one block of text, a row for each level. A row gives the
 * level's number, its goal in coins, dishes or likes, its limit in customers or seconds, any ban
 * such as no-dustbin, and the timing, with orders and pays where they are needed. After the last
 * bar come the orders in sequence. Their numbers are dish ids less 500, so the table depends on
 * the dishes in config.cpp, and a dish should not be ordered before the level that unlocks it.
 */
#include "trucks/t15_underwater/config.h"

// In row 1.1 the goal is 54 coins with 6 customers, and six orders follow; the fifth, 11+6, asks
// for dishes 511 and 506 together. A dish may repeat, as in 6+6. Row 7.1 is limited to 75 seconds,
// so orders 15 gives the length of its list. Row 28.2 has both counts, 15 customers and 14 orders,
// and lists 14. Keep the count and the list equal when adding or removing an order. Dish 507 first
// appears in 3.1, where it unlocks. The raw string keeps everything between its brackets, so a
// note written inside would become data.
const std::string_view T15_PTCfg::levels = R"(
1.1    coins 54    customers 6               wait 23  next 5    first 3                     | 1 11 6 3 11+6 1+11
1.2    coins 69    customers 7               wait 23  next 4.5  first 3                     | 1 3 11+6 11 3+6 1+11 11
1.3    coins 89    customers 7               wait 23  next 4.5  first 3                     | 11 1+6 3+6 11+6 11 1+11 6
2.1    dishes 9    customers 8               wait 23  next 4.5  first 3                     | 6 3 11+11 11 1 6 1+6 1+6
2.2    dishes 10   customers 8               wait 23  next 4.5  first 2                     | 1+6 6 6+11 3+6 3+11 11 11 3
2.3    dishes 11   customers 8               wait 23  next 4.5  first 2                     | 11 3+6 6+6 11 1+3 1 6+11 11
3.1    coins 119   customers 8               wait 23  next 4.25 first 3                     | 7 11+11 6+7 3 3+6 1 3+6 6+11
3.2    dishes 12   customers 9               wait 23  next 4.2  first 2.5                   | 1+7 6 6+6 3 11 3 6+11 7+11 7+11
3.3    likes 9     customers 10              wait 23  next 4.2  first 2                     | 6+11 6 1+7 1 6+11 3+7 7 6+11 11+11 3+6
4.1    dishes 13   customers 9               wait 23  next 4.4  first 2                     | 3+7 7+11 1+1 6+11 11 6+7 7 6 3+11
4.2    dishes 17   customers 10  no-dustbin  wait 23  next 4.1  first 2                     | 1+7+6 7+11 3+6 3 11+11 7+11 6+6 1+11 7+6 3
4.3    dishes 18   customers 10  no-dustbin  wait 23  next 4    first 2                     | 11 7+11 6+6 3+11 6+7 3+7 1+11 7 1+6 3+6+7
5.1    coins 219   customers 11              wait 23  next 4    first 3             pays 10 | 6+11 3+7 6+6 6+11 2+7 3+3 6 1+6+7 7 2+3 6+7
5.2    coins 249   customers 11  no-dustbin  wait 23  next 4    first 2                     | 3+11 6+7 3+7 3+6 7+7 11 2+3 1+6 3+6 6+6+7 6+7
5.3    coins 248   customers 11  no-burning  wait 23  next 4    first 3                     | 2+6 6+11 3+7+11 6+7 6+11 7+11 2+7 3+3 6+7 6+7 1+3+3
6.1    dishes 19   customers 10              wait 23  next 4    first 2                     | 3+6 6+7 3+6+11 3+7 1+11 11+11 6+11 2+7 2+7+11 6+7
6.2    dishes 21   customers 11              wait 23  next 3.9  first 2                     | 6+11 6+6 6+7 1+7 2+6+7 3+6+11 2+7 11 11+11 3+7 1+11
6.3    coins 324   customers 12  no-dustbin  wait 23  next 3.9  first 2                     | 1+6 6+7 3+3+3 3+6 2+3 6+11 6+6 3+7+11 6+7 1+3 3+6 2+7
7.1    coins 499   seconds 75    no-loss     wait 23  next 3.8  first 2   orders 15 pays 10 | 8 2+3 3+8 3+8 3+7+11 6+8 6+6 6+8 3+6+6 6+6 11 11+11 3+3 6+8 7+8
7.2    coins 524   seconds 80    no-dustbin  wait 23  next 3.9  first 2   orders 18         | 3+3+7 6+8+11 8+8+11 7+8 11+11 6+6 6+8+8 3+6 3+3 1+2 6+11 2+8 1+6 6+11 6+11 3+6 6+11 2+8
7.3    likes 11    customers 13  no-burning  wait 23  next 3.8  first 2                     | 8+8 8+8 6+11+11 7+11 7+11 2+3 3+7 3+11 6+6 6+6 6+11 1+2 1+11
8.1    dishes 30   customers 14  no-dustbin  wait 23  next 3.7  first 2                     | 2+6 1+6 6+7+11 11+11 3+6+6 2+6 2+3 7+7 1+11+11 11+11 1+7 8+11 6+7+8 6+8
8.2    dishes 38   seconds 75    no-burning  wait 23  next 3.6  first 2   orders 15         | 1+6 6+7 7+8 3+3 2+11 6+7+8 1+1+3 1+11 3+8 1+8+11 11+11 8+11 6+6 6+6 11+11
8.3    likes 15    customers 16  no-burning  wait 23  next 3.8  first 2                     | 2+7+7 1+2 2+6 7 3+8 3+7 6+6 6+7 6+6 6+11 2+11 7+8 6+11+11 11+11 3+8 1+6+11
9.1    likes 12    customers 14  no-dustbin  wait 23  next 3.9  first 2                     | 6+6 2+7 2+11 6+7 6+8+8 6+7 11+11 1+11 1+6+7 2+11 2+7 3+3 6+11 7+11+11
9.2    likes 11    customers 13  no-dustbin  wait 23  next 3.8  first 2                     | 2+6+11 1+6 1+11 6+6 11+11 7+7 2+8 3+11 6+11 3+6+7 8+8 1 6+8
9.3    likes 13    customers 15              wait 23  next 3.8  first 2                     | 1+1 2+11 6+7+7 2+6 11+11+11 8+8 8+11 1+3+6 11+11 7+8 3+7 6+11 2+7 6+11 6+6
10.1   coins 498   customers 15  no-burning  wait 23  next 3.7  first 2                     | 2 7+11 3+8 15 6+6+12 1+7 6+8+11 6+7+15 3+3 6+11 6+6 2+8 3+8 3+3+6 3+3
10.2   coins 574   customers 16  no-burning  wait 23  next 3.7  first 2                     | 7+8 2+6 8+8 6+7 6+15 3+6 2+3+11 3+15+15 6+8 8+11 6+6 11+15 3+3 6+6+7 3+8+12 3+3+8
10.3   coins 524   customers 13              wait 23  next 3.6  first 2                     | 3+8+11 2+3+3 6+6 2+3+6 3+3+8 6+6 6+7 3+8 3+6 3+15 6+12+15 6+6 6+7
11.1   dishes 34   customers 15  no-burning  wait 23  next 3.7  first 2                     | 6+7+15 8+8 6+11 8+8 6+11+15 3+6 6+6+7 1+2+11 2+2 3+15 6+12+12 7+12 1+2+7 6+7 1+6
11.2   coins 599   customers 16  no-burning  wait 23  next 3.7  first 2                     | 7+12 6+8+8 8+8 6+7 6+15 6+6 3+15 3+8 3+3+11 3+12+12 3+7+8 8+12 2+3+6 3+3 6+6+12 2+3+12
11.3   coins 574   customers 13  no-burning  wait 23  next 3.7  first 2                     | 3+7+8 3+6 7+15 8+12 3+6+6 3+3+8 6+6 3+12 2+15+15 1+3+8 3+3+6 7+12 7+11
12.1   coins 819   seconds 90    no-burning  wait 23  next 3.75 first 2   orders 18         | 2+2+15 6+6 3+8+8 6+6+12 6+6+11 7+8+15 2+3 1+2+11 6+8 6+7 2+6+8 2+15 8+12+12 1+15 3+7 3+6 2+11 3+8+8
12.2   coins 799   seconds 80    no-burning  wait 23  next 3.75 first 2   orders 18         | 6+6+8 6+6+8 3+3+11 8+15 6+8+11 6+7+8 2+3+8 3+6 3+6 2+11 12+12 2+11 3+3 1+6+8 1+3 2+6 2+7 7+7
12.3   likes 14    customers 15              wait 23  next 3.75 first 2.5                   | 1+6 1+7 3+8 12+15 6+8 1+6 1+2+8 7+15 6+6+15 6+8 2+2+11 8+12+12 6+6 2+12+12 7+7
13.1   dishes 31   customers 14  no-burning  wait 23  next 3.7  first 3                     | 6+15 3+12 6+6 6+6 2+4+6 8+8 5+8+12 6+8+8 2+4+12 8+8+15 5+6 11 3+12 8+15
13.2   dishes 37   customers 16  no-burning  wait 23  next 3.6  first 2                     | 4+4+6 6+15 5+8+12 12+12 7+8+15 6+6 4+6+7 6+6+11 7+11 6+12+12 5+6 1+2 2+8+8 8+11 1+8 5+7
13.3   dishes 35   customers 15  no-burning  wait 23  next 3.6  first 2                     | 7+15 2+2+6 3+7 6+6 7+12 5+8 6+7+8 4+8+11 8+11+11 5+8 6+6 7+12 1+6+6 4+11+15 2+15+15
14.1   likes 14    customers 16              wait 23  next 3.7  first 2                     | 3+4+4 6+15 6+8 6+6+8 7+15 6+7+11 11+12 2+8 6+6 7+7 8+15 6+6 2+11+12 4+5+8 5+6 12+12
14.2   likes 16    seconds 75    no-burning  wait 23  next 3.75 first 2   orders 18         | 7+7 5+6+7 2+5+12 2+4+11 6+6+7 8+15 7+7 3+6 5+6+7 1+12 6+11 6+6+8 6+15+15 1+15 6+6 1+3 7+15 3+12+12
14.3   coins 998   seconds 90    no-loss     wait 23  next 3.6  first 2   orders 18         | 3+12 1+5+6 5+6+11 3+3+8 5+8 7+7 5+15 6+8+8 3+6 6+7+15 5+15+15 4+11 6+6+8 7+8 5+12 5+12+12 6+6 6+12
15.1   coins 878   seconds 80    no-burning  wait 23  next 3.6  first 2   orders 18         | 5+9+12 9+12+15 4+9+9 1+3 4+5+6 3+4 9+12 2+6+6 15+15 8+9 6+6 2+2 6+7+11 6+6 4+7 3+8+11 8 5+8
15.2   dishes 28   customers 13  no-dustbin  wait 23  next 3.6  first 2                     | 4+6 3+5+9 6+8+8 12+12 2+15 6+6+15 2+7 5+6+12 1+1 6+15 9+11 6+6 8+12
15.3   likes 15    seconds 65                wait 23  next 3.6  first 2   orders 15         | 7+15 6+6 5+6 5+5+15 3+11 6+11+12 3+15 4+9+9 5+12 6+6+6 4+7+7 1+6 2+9+12 9+12 8+8
16.1   coins 789   seconds 75    no-burning  wait 23  next 3.6  first 2   orders 17         | 4+5+6 7+7 8+15 3+11+12 9+11+15 6+9+11 9+9 1+12 8+15+15 5+9+15 6+6+11 2+4+4 6+9 3+5 6+8+11 6+6 6+6
16.2   dishes 43   customers 18  no-dustbin  wait 23  next 3.6  first 2                     | 6+9 5+5+12 1+6+6 5+15 6+6+6 11+11 4+6 3+9+15 6+6 3+9+12 1+4+6 7+15+15 9+9+11 6+12 6+15 5+7 7+8+9 1+8
16.3   likes 11    customers 11  no-burning  wait 23  next 3.7  first 2                     | 6+6 6+6+11 11+15 6+6+7 2+8 5+8+9 1+6 4+9+12 5+15 2+12+12 2+8
17.1   likes 16    customers 18              wait 23  next 3.7  first 2                     | 6+12+12 8+8 7+12 2+2+8 6+15 6+9 11+11+12 4+4+7 6+8 3+8 1+6 4+11 6+6 5+11 6+6+7 5+11+15 5+6 2+7+9
17.2   coins 884   customers 18  no-dustbin  wait 23  next 3.5  first 2                     | 1+9 4+6+6 6+7+8 9+9+15 5+15 7+8 4+6 9+15 5+6+11 2+8+11 3+6+6 7+15 3+3+5 3+3 9+9+12 3+4 6+6+8 5+9
17.3   likes 16    seconds 70    no-burning  wait 23  next 3.6  first 2   orders 17         | 7+7 6+7+15 6+6 6+6 1+11+12 6+6 7+9 5+9+9 3+5+12 1+6+15 3+15 6+6 1+9 7+11 1+2+3 2+8 6+15
18.1   coins 824   customers 17  no-burning  wait 23  next 3.6  first 2             pays 10 | 1+7+12 3+9 5+5+6 6+6 3+5+7 5+5 6+8+8 6+6+12 8+9 9+9+11 3+6 6+7 5+9+9 5+7+12 6+7 5+12 2+3+15
18.2   dishes 39   customers 17  no-dustbin  wait 23  next 3.6  first 2                     | 2+8+15 6+11+11 2+5 1+11 8+12 6+8+8 7+7+9 6+6+12 4+5 5+5 7+11 2+6+6 3+9 7+12+15 6+6 6+11 4+8
18.3   likes 15    customers 17  no-dustbin  wait 23  next 3.7  first 2                     | 7+8 5+8+15 6+7 1+9 12+12 2+8+11 6+6 6+6+11 9+15 2+7 1+1 3+4+6 6+15 6+6+9 6+8+9 5+11 6+12+12
19.1   coins 898   seconds 90    no-dustbin  wait 23  next 3.5  first 2.5 orders 20         | 7+10+14 4+9 5+10 1+6+6 9+14 6+6 4+9+14 6+9 6+13+14 6+8+14 6+7+7 13+16+16 2+8 6+6 4+9+9 2+2+3 2+8+10 2+6+6 6 2+10
19.2   likes 17    customers 19              wait 23  next 3.6  first 2                     | 3+6+8 7+7+13 3+14 6+8 3+6 8+11+11 8+10+13 2+3 6+16 5+7 5+6+6 8+8 6+6 6+6 12+13+16 2+8 2+9+14 6+13 2+2+8
19.3   coins 908   customers 18  no-dustbin  wait 23  next 3.6  first 2                     | 6+9 8+9 5+6+6 6 6+16 5+5 8+9+9 2+5+8 3+8 6+6+13 3+8 1+9+16 5+5+9 4+14 6+9+11 6+6+9 6+14 4+4
20.1   dishes 48   customers 20  no-dustbin  wait 23  next 3.6  first 2                     | 8+9 5+6+15 7+7 6+6 3+8+14 2+5+8 6+6 2+15 5+6+14 6+6 4+9 7+9+9 13+13 5+13 2+3+6 5+6+9 2+6+14 7+11+15 6+6 10+13+16
20.2   likes 18    customers 20              wait 23  next 3.6  first 2                     | 1+6 7+15 10+16+16 12+12 6+7+12 1+3+7 6+8 6+6+13 3+8+9 7+8 16+16 8+9+12 1+2+2 5+5+6 5+13 6+6+7 3+9 5+14 6+9 6+6
20.3   coins 698   customers 13  no-dustbin  wait 23  next 3.6  first 2.5                   | 11+12 5+10 5+5+6 2+9+16 4+8 5+8+14 7+9 6+15+16 3+9 9+9 7+7+14 1+1+3 3+13+13
21.1   coins 724   customers 14  no-dustbin  wait 23  next 3.5  first 2                     | 6+9 3+6+6 15+15 2+6+14 8+9 7+8 4+8+14 1+5 5+10+13 9+9 5+5+5 3+3+4 4+6+6 7+10
21.2   coins 1098  seconds 90    no-dustbin  wait 23  next 3.5  first 2   orders 20         | 7+8+14 5+5+6 2+7 6+11 6+6+14 3+5+5 6+9 5+12 6+9+9 5+8+8 5+10+11 13+13 13+16 5+5+6 2+15 6+9+16 5+6 6+6+11 6+7+13 3+8+12
21.3   dishes 21   customers 10  no-dustbin  wait 23  next 3.1  first 2                     | 5+5+9 9+14 9+10+12 5+9 9+15 6+9 6+6 5+6 5+5+16 6+6+13
22.1   dishes 45   customers 19              wait 23  next 3.6  first 2                     | 6+6+8 2+2 2+7+13 10+15 3+10 6+6 1+4+6 6+6+10 5+10 6+9+13 1+7 8+8+9 7+14 6+14+14 5+6+6 1+9 4+13 5+6+7 7+10
22.2   coins 774   customers 16  no-dustbin  wait 23  next 3.5  first 2                     | 5+12 6+6+6 3+9+9 10+13 8+13+14 4+16 9+9 7+7+9 15+16 4+6+7 5+5 5+11 4+7+15 2+8+16 3+3 3+5+13
22.3   likes 14    seconds 60    no-loss     wait 23  next 3.7  first 2   orders 13         | 7+14 2+8 8+8 5+10 6+6+8 3+4+5 6+6 7+15 6+6 9+14+14 5+9 2+6+12 4+11+13
23.1   dishes 28   seconds 60    no-dustbin  wait 22  next 3.1  first 2.5 orders 13         | 11+14 5+6 7+16 6+7 1+9 6+9+9 3+3 5+11+13 4+6+6 8+8+15 1+14 2+6+6 9+15
23.2   coins 1000  customers 20  no-burning  wait 23  next 3.5  first 2.2                   | 5+6 4+5+5 7+7+10 6+6 9+9+12 3+15 5+14 6+6 5+8+9 3+11 9+12+16 6+7+13 2+8+8 6+6+13 4+6 4+5+9 9+9 6+14 5+15 2+6+15
23.3   likes 19    customers 21              wait 23  next 3.4  first 2                     | 13+14 4+14+14 8+10+12 10+10 6+6+9 2+2 4+6+7 6+6 4+7 6+11 6+6 5+8 1+7+12 6+9 7+9 2+15 7+12+12 1+6+8 3+8 3+5 1+6+6
24.1   coins 1098  customers 20              wait 23  next 3.4  first 2                     | 2+2+16 5+10 2+6+14 5+9 4+4+5 6+12 10+14+16 1+1+9 3+3+8 6+9+9 6+9+9 6+9 4+6+9 9+15 9+10 4+6 8+15 9+9+10 3+5+13 7+7+15
24.2   coins 824   customers 16  no-dustbin  wait 23  next 3.4  first 2                     | 10+14 6+8 3+3+5 4+6+9 5+7 9+11+15 5+5 7+9 3+6+16 6+6 8+8+15 1+9 6+12 4+4+8 6+6 2+13
24.3   likes 10    customers 12  no-dustbin  wait 23  next 3.6  first 2                     | 1+1+4 6+14 8+13 5+11 4+9+11 2+16 2+12 6+6+7 6+6 6+6 7+15 7+8+8
25.1   dishes 38   customers 15              wait 21  next 3.4  first 2                     | 6+16 9+11+14 3+6+15 2+5+5 1+7+12 9+16+16 7+7+8 3+6+6 3+3+9 8+10+13 6+12 4+6 6+7+16 6+9 6+6+8
25.2   dishes 54   customers 22  no-dustbin  wait 23  next 3.4  first 2                     | 6+16 9+16 5+8+8 6+13+16 7+9+9 6+13+13 5+6+7 7+8 6+7+9 2+8 11+15+15 9+16 2+6+6 11+14 6+6+12 3+3 3+4+6 6+6+8 3+4 6+14 1+1+6 2+5
25.3   coins 519   customers 11  no-dustbin  wait 23  next 2.5  first 2             pays 10 | 8+16 5+13 8+11 6+13 5+5 9+9 2+15 4+14 6+6+6 5+10 5+5
26.1   dishes 49   customers 21  no-dustbin  wait 20  next 3.4  first 2                     | 1+9 5+7+9 6+13+15 3+7+9 2+3+6 6+6+8 3+6 2+8 7+7+8 6+6+11 6+7+14 6+15 5+8+8 10+14 2+2 6+6 4+12+12 3+8+16 1+6 5+10+15 6+6
26.2   likes 9     seconds 75    no-dustbin  wait 22  next 3.3  first 2   orders 10         | 6+13 6+6+7 6+9+9 5+7+8 2+2+7 8+13+15 1+16 4+12 3+13+14 6+6
26.3   likes 11    customers 13  no-dustbin  wait 20  next 3.4  first 2                     | 3+6+9 7+8+14 6+14+16 1+1+6 8+13+16 1+1+7 2+6+9 6+13 8+15 5+8+8 3+4+14 6+6+14 6+6
27.1   coins 1439  customers 25              wait 23  next 3.2  first 2                     | 6+13 3+5+6 1+8 9+12 8+8+16 4+8 2+2+7 1+5+11 2+6+15 6+6+6 6+6 8+9+15 5+5+6 4+7 3+9 3+11+14 3+5+10 3+6+8 7+11 9+9+12 6+6+6 5+16 9+9+15 5+5 15+15
27.2   coins 989   customers 17  no-burning  wait 23  next 3.4  first 2             pays 10 | 4+5+15 7+16 4+4 5+7 5+16+16 5+13 6+9+16 1+9+9 2+5+7 5+14 2+4+9 6+6 6+6 8+8 8+8 3+4+6 6+7+9
27.3   coins 659   customers 12  no-dustbin  wait 23  next 3.3  first 2             pays 10 | 3+4+7 6+8+9 9+9 6+6 11+14 6+9+9 3+4+8 5+6 5+5 16+16 2+7+16 1+13+15
28.1   likes 17    customers 19  no-burning  wait 23  next 3.4  first 2                     | 6+8 1+2+2 13+13+16 5+6+9 7+10 1+5 1+10+13 6+12+15 6+6+8 6+6+8 1+9 2+3+12 7+7 6+14 1+3+14 6+6 9+14 7+8 6+6
28.2   likes 13    customers 15  no-dustbin  wait 23  next 3.5  first 2   orders 14         | 8+8 1+1+1 10+14+13 13+9 5+5 3+15 12+10 3+8+6 9+9 2+4 10+14+6 5+16 2+2+2 8+14
28.3   coins 925   customers 16  no-dustbin  wait 23  next 3.3  first 2                     | 5+9 6+7+14 2+6 3+8 3+5+9 15+15+16 5+7+7 5+6 9+15+16 2+6 9+9 3+10 6+10 5+5+5 5+5+9 8+8+14
29.1   coins 1299  customers 22              wait 23  next 3.3  first 2                     | 6+9+9 5+6 6+16 5+6 9+11+14 8+10 2+8+12 2+16 4+8+8 6+6 16+16 3+7+14 3+5+6 3+5+9 1+1 9+11 6+11+16 15+15 3+3+8 4+9+9 2+6+13 4+9+9
29.2   coins 807   customers 14  no-burning  wait 23  next 3.3  first 2                     | 6+6+9 6+6 2+2+5 5+15 13+16 5+5+11 2+9+9 1+6 7+8 5+6+16 7+11 5+5+5 6+8+9 3+14
29.3   coins 610   customers 11              wait 23  next 3.3  first 2                     | 5+5+15 6+6+8 7+9 1+2 9+9+14 5+6+13 5+8 4+13 5+6 3+3+13 3+6
30.1   dishes 59   customers 25  no-burning  wait 23  next 3.3  first 2                     | 9+15 2+6 6+10+16 6+6+16 6+6+9 8+8+8 2+5+11 6+6 6+6+9 3+14 7+8+10 3+9 2+2 13+13 4+9+13 6+7+11 5+7+15 5+6 13+16 5+12 4+4+6 6+6 2+2+3 6+10 7+9
30.2   dishes 32   seconds 60    no-burning  wait 23  next 3.3  first 2   orders 14         | 6+13 14 3+6 3+13 1+2+3 9+9 1+8+8 15+15 4+6+6 6+6+8 8+12 8+15 5+8+16 7+8
30.3   likes 12    seconds 60    no-burning  wait 23  next 3.3  first 2   orders 14         | 6+16 4+15 6+6 1+16 7+8 7+10 6+6 2+6+10 7+9+9 3+13+13 8+11 2+14+15 2+2+5 2+9
31.1   coins 1499  customers 26  no-loss     wait 23  next 3.3  first 2             pays 10 | 8+16+16 4+5 6+8+8 9+9 3+6+6 4+9+9 8+11 8+14 6+13 5+7 14+15+15 1+4+9 6+6+9 5+5+6 3+4+9 6+14 1+9 3+15 5+5+6 2+3+3 9+14 2+8 4+6+13 6+7 7+8+13 14+15
31.2   coins 716   customers 13  no-burning  wait 23  next 3.3  first 2                     | 2+9 7+8+11 3+3+16 6+12+13 5+5 4+15 3+6 5+8+8 5+5+15 6+9 9+14 13+16 7+7+10
31.3   likes 10    customers 11              wait 23  next 3.3  first 2                     | 6+6+8 3+8+9 1+1+6 2+9 9+11 7+10+10 9+15 6+13 2+5 2+6+14 6+6+15
32.1   coins 849   customers 15  no-loss     wait 23  next 3.2  first 2             pays 10 | 9+9+13 5+9 5+7 4+16 4+5 6+16 9+9 2+14+16 6+6 3+5+15 3+6+6 6+6+7 3+5 5+5+9 4+7+8
32.2   dishes 35   customers 15              wait 23  next 3.3  first 2                     | 9+9 2+6 15+15+16 6+8 6+9+9 6+13 1+6+9 2+4 3+14 8+9 4+6 2+2+13 6+6+14 1+5+15 8+8+16
32.3   likes 11    customers 12  no-dustbin  wait 23  next 3.3  first 2                     | 4+10 7+9+9 3+6+6 12+16 5+13 1+2+8 6+6+14 2+6 15+15 1+8 3+7 7+7+11
33.1   likes 24    customers 26              wait 23  next 3.3  first 2.5                   | 4+6 6+7 2+7+10 3+14 8+15+15 6+6 1+2+13 1+1 9+13 7+13 6+6+10 6+6+9 1+6+6 8+8+12 1+6+12 3+5+9 12+15 2+9+16 2+7+16 2+10 6+9 6+6+7 5+14 6+6+7 7+7 4+5+6
33.2   likes 17    seconds 70    no-dustbin  wait 23  next 3.3  first 2   orders 23         | 9+9 11+14 5 6+8 7+15 6+6+10 6+6+10 5+13 4+9 1+5+5 3+9+16 4+8 6+6 6+6 2+4+6 1+7+9 7+7 2+12+12 5+12+14 7+15 6+6+11 6+8+10 4+6+15
33.3   dishes 31   seconds 50    no-dustbin  wait 23  next 3.1  first 2   orders 11         | 2+7+8 6+6 9+10 6+6 13+15 5+6+8 8+14 2+2+7 6+7+11 2+2+16 5+11+15
34.1   dishes 39   seconds 80    no-dustbin  wait 23  next 3.1  first 2   orders 14         | 5+6 10+10 9+15 3+6+13 11+13 6+8 7+7 4+8 2+6+9 7+14+14 3+3+6 1+9+15 6+6+9 4+6+6
34.2   dishes 34   seconds 75    no-burning  wait 23  next 3.1  first 2   orders 11         | 8+9 6+7 5+9 2+2+13 5+5+6 13+14+14 7+8+15 6+7 4+5+15 6+15 6+6+6
34.3   likes 13    customers 13  no-burning  wait 23  next 3.3  first 2                     | 6+9+14 4+7 3+14+16 6+15 8+8 5+5 5+7+9 10+11 2+6+8 6+6+10 3+3 6+6 6+9+12
35.1   coins 624   customers 12  no-dustbin  wait 23  next 3.1  first 2                     | 1+12+13 5+8 5+5 4+8+14 3+14+15 9+9 7+10 9+9 5+14 6+6+11 4+6 3+9
35.2   coins 874   seconds 60    no-dustbin  wait 23  next 3.1  first 2   orders 12         | 7+16+16 2+15 6+9+16 1+7+8 2+6 1+1 2+6+6 1+16 8+8 9+11+13 2+10 6+9+9
35.3   likes 14    customers 15              wait 23  next 3.2  first 2                     | 2+5+6 6+6 6+15 1+5+5 12+13 3+13 6+9+9 3+7+10 7+14 6+16 7+16 1+6+6 2+4+8 9+9 6+14+14
36.1   dishes 31   customers 13              wait 23  next 3.1  first 2                     | 6+15 2+8+14 5+9+9 3+4 3+3 6+6 3+9+13 6+10 6+6+10 6+7+7 6+16 4+6+16 5+10+15
36.2   coins 706   customers 13              wait 23  next 3.1  first 2             pays 10 | 2+4+7 4+13 4+9 3+3+6 5+14 9+9+9 5+11+11 2+9 9+15 9 1+5 6+6+7 5+5
36.3   dishes 21   customers 11  no-dustbin  wait 23  next 2.5  first 2                     | 3+16 13+14 3+8 6+6 4+16 4+13 6+6+15 5+9 2+6+6 8+8 7+9
37.1   coins 748   customers 12  no-burning  wait 21  next 3.1  first 2             pays 10 | 3+5+5 5+9 8+12 5+5+15 5+11 7+9+11 3+6+6 3+8+16 6+16 2+5+16 6+6+10 9+10
37.2   dishes 31   customers 13  no-dustbin  wait 23  next 3.1  first 2                     | 6+15 7+8 6+6+6 3+15 1+6+9 4+6+7 14+14 8+8 2+2+7 5+13 5+5+13 6+9 6+15
37.3   likes 11    customers 11  no-dustbin  wait 23  next 3.2  first 2                     | 6+6+16 6+6+13 4+6+8 3+5 9+9 2+8+8 6+10 5+8+10 2+6+9 6+9+10 15+15
38.1   likes 21    customers 23  no-loss     wait 23  next 3.2  first 2                     | 13+14 6+6+13 2+4 4+6 8+9+13 2+7 8+9 6+6 1+3+15 8+12 6+6+14 1+6+6 3+6+6 2+2+6 9+14+16 8+8+14 1+14 6+10 6+13+16 5+7+16 6+8+8 2+9 5+5
38.2   dishes 45   customers 18  no-dustbin  wait 23  next 3.1  first 2                     | 3+5+6 4+6+10 6+6 1+2+7 7+7+9 11+15 6+8+8 2+2+15 5+8 2+13 13+14+16 6+6+16 1+9 6+8 6+11 6+6+9 3+5+7 6+12+12
38.3   likes 14    customers 15  no-burning  wait 23  next 3.1  first 2                     | 6+11+13 6+13+13 1+3+5 6+9 2+9 11+11+14 7+8+8 1+6+6 3+7+7 2+7 5+8+14 8+14 3+6 5+6 6+6
39.1   coins 579   customers 10              wait 23  next 3.1  first 2                     | 6+14 9+9 5+5+14 5+7 8+10 2+6+6 2+5+6 8+8+15 1+3+9 5+6+15
39.2   likes 28    customers 29  no-loss     wait 23  next 3.1  first 2                     | 8+9+6 2+5 9+14+6 3+5 7+7+7 10+13 1+1+1 14+9 11+12+6 8+8+9 5+4 1+3+6 15+13 6+6+6 8+6 9+9 1+2+4 3+3+3 16+16 5+9 10+11+9 2+8 9+6 12+10+9 8+8 1+2+3 13+6 3+8+15 2+14
39.3   dishes 24   customers 10  no-dustbin  wait 20  next 2.8  first 2                     | 2+3+4 1+9+9 1+6+6 6+6 9+9 9+12 6+13 9+13+16 6+15 5+14
40.1   coins 609   customers 11  no-dustbin  wait 23  next 3.1  first 2                     | 7+11 8+8+6 2+8+12 1+1 10+9+14 6+6+6 3+8+13 9+6 3+14 1+7 16+16+6
40.2   dishes 30   customers 12  no-dustbin  wait 21  next 3.1  first 2                     | 3+6 1+2+4 5+6 9+15+14 3+14 4+5+14 3+8 2+15+13 8+13+15 1+8+9 2+7+8 8+9+15
40.3   coins 614   customers 11              wait 23  next 3.1  first 2                     | 8+15 6+6 14+9+6 8+13+14 5+4 6+6 4+8+16 12+10+11 1+1 8+8+8 3+2
)";
