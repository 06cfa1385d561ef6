/*
 * Holds the thirty levels of truck 26 as plain text, with three stages to a level, which the menu
 * tables pick up as a view. A row gives the stage, the goal, the number of customers, an optional
 * ban, and the timings; behind the bar stand the orders, separated by spaces, with + between
 * dishes of one order. The numbers there are dishes counted from 501: 6 first turns up in 3.1, as
 * dish 506 unlocks at level 3, and 10 first in 18.1, as 510 unlocks at 18.
 */
#include "trucks/t26_dhuleti2/config.h"

// All between the brackets is data, so a comment put inside would become part of the text, which
// also begins and ends with a line break. Customers and orders have to agree: 1.1 has 8 customers
// and 8 orders. Where they differ the row says so, as 20.3 does with 21 customers and "orders 22".
// Goals depend on the orders too: those of 1.1 add up to 10 dishes and the goal is 9, so dropping
// two single dishes would put it out of reach.
const std::string_view T26_PTCfg::levels = R"(
1.1    dishes 9    customers 8               wait 23  next 4.2   first 3             | 1 5 1 1+5 5 1 1+5 5
1.2    dishes 11   customers 9               wait 22  next 4     first 2             | 1+5 5 1 5 1+5 1 5 1+5 5
1.3    dishes 13   customers 10              wait 22  next 4     first 2             | 1+1 5 5 1+5 1 1+5 5 1+1 5 1+5
2.1    coins 99    customers 9               wait 22  next 4     first 2             | 1+1 5+5 5 1 1 1 5 5 1+5
2.2    coins 124   customers 10              wait 22  next 4     first 2             | 1+5 1+5 1 1+1 1 5+5 5 1+5 1 5
2.3    dishes 12   customers 10              wait 26  next 4.5   first 2             | 1+5 5 1+5 5 1+1 1+1 5 5+5 1 5
3.1    dishes 13   customers 10              wait 22  next 3.9   first 2.5           | 6 5 1+5 6 1+1 6 1+5 1 6+5 1+5
3.2    coins 149   customers 11              wait 27  next 4     first 2             | 6+6 1+5 6 6+6 1+6 1 5+5 1+5 1+1 5 5
3.3    dishes 15   customers 11              wait 22  next 3.9   first 2             | 1+1 6+6 6 6 5 1+5 5 1+5 6+6 1+5 1+5
4.1    dishes 17   customers 11              wait 22  next 3.9   first 2             | 6 5+5 6+6 5+5 1+5 6+5 1+5 1 1+1 6+6 1+6
4.2    coins 221   customers 11  no-burning  wait 27  next 4.5   first 3             | 6+5 6+5 6+6 1+1 1+1 1+5 1+6 5+5 5+5 1+6 6+6
4.3    likes 9     customers 12              wait 22  next 4     first 2             | 6+6 5 5 1 1+6 5+5 6+5 5 6 1+1 1 1+6
5.1    dishes 17   customers 12              wait 22  next 3.8   first 2.5           | 3 6+5 3+5 6 1+5 3 6+5 1 6+6 3 5+5 1+3
5.2    dishes 19   customers 12              wait 22  next 3.8   first 2             | 5+5 3+6 6 6+5 5+5 6+6 5 1+6 5 1+1 1+6 1+1
5.3    coins 274   customers 11  no-dustbin  wait 22  next 3.9   first 2             | 3+6 6+6+5 3+6+5 1+6+5 5+5 3+6+6 3+3 5+5+5 3+6+6 3 3+5
6.1    likes 10    customers 13  no-dustbin  wait 22  next 3.9   first 2             | 1 6+5 5+5 1+5 5+5 1+5 6+6 1 6+6 3+5 1+6 6+6 3
6.2    coins 273   customers 14  no-dustbin  wait 22  next 3.9   first 2             | 6+6 1+6 5+5 5+5 1+3 6+6 1+1 1+5 1+6 6+5 5+5 1+6 1+5 6+6
6.3    likes 12    customers 14              wait 22  next 3.9   first 2             | 6+6 1+5 6+6 6 3 6+5 6+6 5+5 5+5 5 3+3 1+3 1+5 3
7.1    dishes 26   customers 14              wait 22  next 3.8   first 2.5           | 7 1+7 6+6 3+7 1+1 5+5 1+3+5 5+5 5+5 3+5 6+6 6+7 3+6 1+1
7.2    likes 13    customers 15              wait 22  next 3.8   first 2.5           | 7+5 3 5+5 3+5 1+5 3+5 3+6 7+7 1+3 5 6 5+5 6+6 7+7 1+1
7.3    coins 444   customers 15              wait 22  next 3.8   first 2             | 7+7 5+5+5 1+3 5+5 3+7 7+7+7 3+3+3 1+1 5+5 3+5 3+7 6+7 6+7 5+5 1+5
8.1    coins 399   customers 15              wait 22  next 3.8   first 2             | 5+5 3+7 1+1 5+5 1+1 5+5 3+3 7+7 7+5 7+5 7+7 7+5 3+6 1+5 3+6
8.2    dishes 29   customers 15              wait 22  next 3.8   first 2             | 1+5 1+3 7+7 3+5+5 5+5 5+5 5+5 3+6 7+7 6+6 1+7 1+7 5+5 1+3 1+3
8.3    coins 409   customers 15  no-burning  wait 22  next 3.8   first 2             | 7+7 5+5 7+7 3+3 3+6 3+5 5+5 1+1 6+7 5+5 5+5 3+7 3+7 1+6 3+5
9.1    dishes 31   customers 16  no-burning  wait 22  next 3.8   first 2.5           | 8 1+6+5 7+5 3+3 8+5 7+7 5+5 8 6+6+5 3+5 1+1 8+5 3+7 7+5 1+6 8+5
9.2    coins 549   customers 16  no-burning  wait 22  next 3.9   first 2             | 8+8 1+3+5 5+5 8+5 8+5+5 7+8+8 1+1+7 7+7 3+3 7+8 1+8 1+6+8 7+7 3+5 8+5+5 7+7+5
9.3    coins 574   customers 18  no-loss     wait 21  next 3.8   first 2             | 1+8 7+8 1+3+3 7+8 1+5 8+8 6+8 3+3 1+5+5 8+8 1+7+7 8+5 3+8 7+7 7+7 7+7+8 5+5 3+5
10.1   coins 554   customers 17  no-loss     wait 23  next 3.8   first 2.5           | 7+8 8+8+8 1+3 7+7 7+7 3+3 5+5 7+7+5 1+6 8+5 5+5 7+8+5 8+8 7+5 3+5 8+5 3+3
10.2   dishes 34   customers 16  no-burning  wait 22  next 3.75  first 2             | 1+6 6+8 1+1 5+5 3+6 8+5 3+3+6 5+5 7+7+5 1+8 7+8 8+8 7+5+5 8+8 3+3 6+8+5
10.3   coins 524   customers 14  no-burning  wait 22  next 3.75  first 2             | 3+5 8+5 7+8+8 8+8 3+3 7+5+5 1+3+7 3+7+8 6+6 7+8 5+5 3+3+8 2+8 7+7+5
11.1   coins 749   customers 17  no-burning  wait 22  next 3.75  first 2             | 1+2 4+5 6+6 1+8+5 2+6 6+6 1+8+5 7+5 2+2 4+8+5 6+7 2+4 7+8+5 5+5 1+2 4+7 7+8+5
11.2   coins 629   customers 17  no-burning  wait 22  next 3.7   first 2             | 6+5+5 7+8 1+8 4+4+8 5+5 7+7 7+5+5 8+8 8+5 5+5 3+6 2+7 2+4+8 3+3 8+8 7+8 1+7+7
11.3   dishes 38   customers 17  no-loss     wait 20  next 3.6   first 2             | 6+8 8+8 6+5+5 1+5 2+6+5 8+8+5 6+6 2+7+5 3+5+5 6+8+8 8+8 2+5 4+4 7+7 3+3+8 2+8 4+5
12.1   coins 749   customers 18  no-burning  wait 22  next 3.5   first 2             | 8+5+5 7+5 3+8+8 5+5 5+5 4+7 6+6+7 4+4+8 8+5 8+5 4+6+5 2+7+8 7+7 8+5+5 7+7 4+4+8 2+6 1+3+3
12.2   coins 499   customers 12  no-dustbin  wait 22  next 3.25  first 2             | 2+7+5 7+8 8+8 4+6+6 8+8+5 7+8+5 4+5+5 1+4 7+7 6+5+5 4+4 8+5
12.3   coins 749   customers 18  no-burning  wait 21  next 3.25  first 2             | 6+7+8 1+4 7+8+8 7+7 8+5+5 7+7 4+8 3+7+7 8+5 4+8+5 5+5 8+8+5 4+8+8 1+5 2+5 7+7+5 2+2 2+5+5
13.1   dishes 44   customers 19  no-burning  wait 22  next 3.5   first 2             | 7+7 5+5 5+5 8+8 6+6+5 2+8+8 1+4+6 2+7+5 3+4 7+8+8 7+7+8 4+5+5 2+8 7+8 4+4 2+5 2+8+8 8+5 6+5+5
13.2   likes 14    customers 17  no-burning  wait 22  next 3.5   first 2             | 4+4 1+5 8+5 7+5 6+6 6+8 8+8 2+2 6+7 2+8 5+5 4+5 3+6+6 8+8 5+5 2+7 8+8
13.3   dishes 43   customers 18  no-loss     wait 22  next 3.4   first 2             | 6+7+7 4+5+5 2+8+8 1+3+8 4+7+7 1+6+8 6+5+5 6+7 8+8 1+8 3+5 3+8 5+5 7+5 4+4 8+8+5 4+7+7 8+8+5
14.1   likes 16    customers 18  no-burning  wait 22  next 3.75  first 2             | 8+8 1+7 6+5 8 5+5 4+8 7+7 8+8 2+8 4+4 1+6 6+6+5 1+5 6+5 3+6 5+5 5+5 4+8+8
14.2   dishes 39   customers 18  no-burning  wait 22  next 3.6   first 2             | 3+8 6+7+7 7+5+5 2+3 7+5 1+8+8 5+5 8+8 4+4 3+5+5 1+5 8+8 4+4+8 7+8 3+5 7+5 8+8+5 6+7
14.3   coins 799   customers 18  no-burning  wait 22  next 3.6   first 2             | 5+5 4+4 7+7+5 3+4+7 4+4+8 1+5+5 4+4 6+6+5 6+7 7+8 4+5+5 4+6+5 8+8+5 6+7+5 8+8 7+8+5 3+8+8 8+8
15.1   dishes 34   customers 15  no-dustbin  wait 22  next 3.5   first 2.5           | 9 1+6+5 3+7 8+8+5 9+8 6+6 3+9+5 5+5 6+6+6 8+8 4+4 3+3+9 7+7 8+8 7+9+8
15.2   coins 949   customers 20  no-loss     wait 22  next 3.5   first 2             | 4+9+5 2+8+9 7+8+8 7+7 4+4+8 1+7+5 9+5+5 2+7+5 5+5 7+8+9 3+7+7 9+9+5 2+6+5 8+8+9 7+7+8 8+8+8 2+2+9 4+9+9 1+4+7 9+9+9
15.3   likes 18    customers 20  no-dustbin  wait 23  next 3.5   first 2             | 8+9 9+9 7+5 6+9 8+8 3+3 1+1 5+5 2+5 8+8 9+9 3+4 6+5 8+8 4+9 6+6+8 8+5 5+5 9+9 1+5
16.1   dishes 54   customers 22  no-burning  wait 22  next 3.5   first 2             | 7+7+9 7+8+8 9+9 6+5+5 7+7 1+1+2 6+8 7+9+9 8+8+5 1+9+5 9+5 6+8 9+5+5 6+6+8 5+5 4+4+8 3+9 7+8 1+9+5 1+4 3+8+5 8+8
16.2   dishes 57   customers 25  no-burning  wait 21  next 2.8   first 2             | 5+5 2+5 6+8 8+9+5 2+7 2+9 9+9 1+4 7+7 9+9 7+8 6+5+5 6+6+7 9+5 2+8 5+5 7+8+8 8+5+5 4+4+9 9+9 2+2+6 3+8+9 8+8 2+6 8+8
16.3   coins 774   customers 16  no-dustbin  wait 22  next 3.4   first 2             | 8+8+9 2+5+5 2+9 4+8+8 4+5+5 5+5 3+7 2+7 7+9+9 8+5+5 8+8 4+5 2+4+6 7+7+5 7+9 6+7+7
17.1   coins 908   customers 19  no-burning  wait 22  next 3.5   first 2             | 3+8 4+4 8+9 6+6 9+9+5 4+7+7 4+8+9 8+9 8+8 7+7+8 1+2+3 7+7+8 3+9 8+8 4+4+5 8+5 7+5+5 7+5+5 9+9+5
17.2   coins 1009  customers 22  no-burning  wait 22  next 3.25  first 2             | 7+7 8+8+9 3+9 4+5 7+7 2+3 4+9+5 2+5+5 7+7 7+9+5 7+9+9 8+8+9 5+5 2+5+5 3+8 4+9+9 9+5 2+8 7+7+5 2+2 6+6 8+9
17.3   likes 14    customers 16  no-dustbin  wait 23  next 3.5   first 2             | 5+5 6+8 8+8 3+5 1+5 8+8 1+1 8+9 4+5 9+9 7+8 6+6 3+7 2+6 9+9 5+5
18.1   coins 1149  customers 25  no-burning  wait 21  next 3.3   first 2             | 9+10 5+5 2+7+7 8+5 5+5+5 2+7 4+7+5 9+10 1+1+1 7+8 3+8 9+8 6+6+6 4+7+5 3+10 5+5+5 8+8 8+10 3+7+5 3+4 7+7+7 5+5 4+9+8 1+1+5 4+7+8
18.2   dishes 55   customers 24  no-burning  wait 22  next 3     first 2             | 4+8+10 2+6+6 6+6 8+8 5+5 1+6 6+7 1+7 6+6 3+9+9 8+9 2+4+9 8+5+5 5+5 9+5 10+10 6+7 5+5 4+8+10 8+8 8+8+5 2+9 4+9+9 8+8
18.3   coins 1249  customers 25              wait 22  next 3.3   first 2             | 10+10+5 8+5+5 7+7 8+9 4+4+9 3+8+8 10+10 3+10 4+9 7+7+10 3+8 10+10 4+7+7 5+5 2+6+5 2+7+7 6+7+7 2+4+7 7+10 8+5+5 7+8+8 2+6+8 3+4 3+10 7+7+9
19.1   dishes 61   customers 26  no-loss     wait 22  next 3.3   first 2             | 4+4 5+5 4+9+9 6+8 6+5 7+7+5 3+8+9 4+5 2+9+10 9+5+5 6+6+5 8+8 3+8+8 4+4 10+10 6+5 5+5 4+7 6+6 7+8+8 8+9+10 1+7 1+1 8+8 8+5+5 6+10
19.2   coins 1374  customers 26  no-burning  wait 22  next 3.3   first 2             | 2+5 7+7+5 8+10 9+10+10 6+6+8 10+10+5 1+9 8+8 8+5+5 10+5+5 7+7 7+5 2+8 1+10+5 2+7+8 7+8+8 4+4+9 3+3+8 7+10+10 6+5+5 8+5+5 3+6+5 2+2+9 4+8+8 6+10 4+7
19.3   likes 11    customers 13              wait 23  next 3.3   first 2             | 5 10+10 7+7 8+8 8+10 3+7 4+5 5+5 6+6 8+9 2+10 8+5 2+2
20.1   coins 1349  customers 28  no-loss     wait 22  next 3.3   first 2             | 7+5+5 9+9+9 2+2 8+8+5 2+10+10 8+8 8+8 3+8 2+4 8+10+10 3+8+8 7+8 10+10 3+3+10 7+10 3+5+5 6+10+5 1+7 2+7+7 7+9 7+7+5 2+3 8+5 2+7+7 5+5 7+5+5 7+5 10+5
20.2   dishes 59   customers 25  no-burning  wait 22  next 3.3   first 2             | 4+4 7+8 6+6+7 8+5 1+9 5+5 4+5+5 9+10 8+8+9 1+1 8+8 2+7+10 6+6 8+8+10 5+5 3+5 9+5+5 2+6+9 8+8 9+9 4+8+8 7+7+5 2+5 1+6+8 2+6
20.3   likes 19    customers 21  no-burning  wait 23  next 3.3   first 2   orders 22 | 1+1+1 7+7 4+4+4 9+5 8+8+8 7+10 3+3 5+5+5 7+7 3+6 5+5 5+5 3+10 3+8+5 8+8 6+9 7+10+5 5+5 3+8+8 6+5 3+7 5+5+5
21.1   dishes 47   customers 20  no-dustbin  wait 22  next 3.3   first 2             | 5+5 4+9+10 6+5+5 9+9 8+8 6+8 1+8+8 7+7 10+10 2+8 4+9 8+5+5 3+8+8 6+8 1+7+7 10+5+5 6+10+10 6+7+5 3+5 1+3
21.2   coins 1299  customers 27              wait 22  next 3.3   first 2             | 6+7+7 6+6+5 7+7+8 7+8+10 4+6 3+4 10+10 4+4 4+4+9 5+5+5 10+10+10 10+10 7+7 7+10 2+8+5 2+2+10 4+5 7+8+9 3+6+6 2+5 8+10+10 2+4+8 7+5+5 6+5+5 8+8+8 4+8+8 6+9
21.3   likes 16    customers 19  no-loss     wait 22  next 3.3   first 2             | 10+10 8+8 6+9 5+5 2+2 1+8 4+8 9+9 7+8 7+7 7+5 1+2 10+10 5+5 2+9 3+6 6+5 5+5 8+8
22.1   coins 1089  customers 23  no-loss     wait 22  next 3.3   first 2             | 2+2+8 4+6+10 2+4+10 2+4 7+7 5+5 4+5+5 4+7+9 8+9+9 10+5+5 8+5+5 6+10+10 2+5 8+8 7+7+10 7+8 2+8 1+5 7+9 6+6+8 5+5+5 8+8+10 7+7+10
22.2   dishes 63   customers 25  no-loss     wait 22  next 3.4   first 2             | 10+5 8+8 8+8 4+10 6+6+9 9+5+5 2+10+5 6+7+7 1+5+5 5+5 1+5 2+8 6+10 3+3+8 8+8 2+2+2 10+10+10 4+8+10 6+8+8 3+7+8 6+6+8 3+6+10 10+5 7+7+10 5+5+5
22.3   dishes 29   customers 13  no-dustbin  wait 22  next 3     first 2             | 5+5 6+6 8+9 2+2 7+9+10 2+5+5 6+8+8 8+8+10 5+5 4+7 2+7+8 3+8 10+10
23.1   dishes 40   customers 16  no-loss     wait 20  next 3.2   first 2             | 7+9 8+8 8+8 1+4+9 7+10 2+5+5 8+10 2+3+8 2+5+5 8+8 3+7+7 10+5+5 6+9+9 8+9+5 4+6+6 6+5+5
23.2   coins 1499  customers 29  no-loss     wait 22  next 3.4   first 2             | 1+1+9 5+5 6+6+9 3+6 4+7+9 6+7+5 8+5 7+7+8 4+8 9+8+5 3+9 4+10+5 8+8 6+6+5 7+7+5 6+6 8+8 3+7+5 4+4 1+1+5 4+4 9+9+5 6+6 7+7+5 1+4+4 8+8 1+1+5 4+7+10 3+3+8
23.3   coins 674   customers 16  no-loss     wait 22  next 3.2   first 2             | 4+5 1+5 8+8 4+4 8+8 10+10 7+10 8+5+5 7+10 3+3+8 7+5 2+7+7 7+10 4+4+8 9+9 7+8
24.1   likes 19    customers 22  no-loss     wait 22  next 3.3   first 2             | 5+5 10+5 8+9 8+8 6+6 10+5 6+8 5+5 7+8 8+5 5+5 4+8 4+4 10+10 8+8 6+7 1+2 3+3 9+9 7+7 7+9 3+3
24.2   coins 1090  customers 22  no-dustbin  wait 21  next 3.3   first 2             | 2+10 4+4 7+8+8 2+3+8 2+6+7 1+5 2+5+5 4+4+5 3+6 7+8 9+5 7+5+5 6+6+5 1+8+9 10+10+10 7+8+8 8+5+5 6+10+10 8+10+10 7+8+8 8+10+10 7+5+5
24.3   likes 17    customers 18  no-loss     wait 23  next 3.4   first 2             | 10+10 7+8 8+8 8+10 8+5 5+5 4+4 2+7 7+9 5+5 8+8 5+5 3+7 9+10 1+10 6+6 3+5 7+7
25.1   dishes 48   customers 19  no-burning  wait 22  next 3.3   first 2             | 5+5 8+8+5 8+9 1+8+5 9+5+5 3+7+7 2+9 6+6 3+6 3+5+5 8+10+10 1+7+7 2+2 6+6+10 3+3+8 8+5+5 8+9+10 7+8+9 8+9
25.2   coins 899   customers 18  no-burning  wait 21  next 3.3   first 2             | 7+7+10 7+8+8 9+10+5 1+5+5 8+8+5 4+6+9 2+9 4+4+6 10+10 4+5+5 2+10+10 2+10+10 7+7 4+7+10 4+5 2+4+9 8+8+8 8+8+5
25.3   likes 13    customers 15  no-burning  wait 22  next 3.3   first 2             | 7+7 6+8 2+2 10+5 9+5 5+5 4+4 5+5 8+9 8+8 1+9 6+9 4+10 8+8 6+6
26.1   coins 1399  customers 28  no-loss     wait 22  next 3.3   first 2             | 8+8+5 3+3+7 6+8+8 1+1+6 8+8+5 7+8+8 7+7+5 7+8+10 3+3+5 4+4+10 7+10+10 3+3+3 4+8+5 4+7+7 7+9+9 1+4+6 2+8 7+5 3+8 2+10+5 7+8+10 8+10+5 9+10+5 7+7+5 9+9+5 8+5+5 10+5+5 9+10+10
26.2   likes 20    customers 23  no-loss     wait 25  next 3.4   first 2             | 4+5 8+5 6+6 8+8 3+9 5+5 1+2 8+10 7+7 8+10 8+9 7+7 8+8 7+7 9+5 8+8 10+10 5+5 2+5 3+5 9+9 2+2 2+9
26.3   dishes 29   customers 13  no-dustbin  wait 21  next 3     first 2             | 5+5 7+5 9+10 8+8 3+3+4 5+5 8+5+5 8+8 1+1 2+6+9 7+7 6+7+10 2+7+10
27.1   coins 574   customers 12  no-loss     wait 22  next 3.3   first 2             | 10+5+5 6+7+7 3+4+8 8+5+5 6+9+9 8+8 2+7+10 4+10+10 3+4+5 3+5 8+8 7+7+8
27.2   dishes 27   customers 12  no-dustbin  wait 22  next 3.1   first 2             | 2+10 9+9 8+10 10+10 6+5+5 6+8+8 1+2+5 4+6 5+5 8+5 4+7+7 7+8+8
27.3   likes 11    customers 12  no-dustbin  wait 22  next 3.2   first 2             | 6+6 1+7 3+4 9+9 9+9 8+8 1+6 8+5 8+8 7+5 4+10 5+5
28.1   coins 774   customers 16  no-loss     wait 21  next 3.1   first 2             | 7+7+10 7+5+5 6+7+8 8+5+5 2+2+3 4+10+5 7+5 4+10 8+8+9 7+10+10 8+5+5 1+7+9 8+5 2+7+7 9+10+10 1+1
28.2   coins 624   customers 13  no-loss     wait 22  next 3.1   first 2             | 2+7+9 5+5 4+4+7 7+7+10 2+7+9 8+5+5 4+8 7+10+10 8+8 6+6+9 10+10+5 1+4+8 3+8+8
28.3   likes 18    customers 21              wait 23  next 3.3   first 2             | 3+8 2+10 5+5 3+6+6 7+7 9+9 5+5 1+5 4+5 6+7 3+7 10+5 8+8 3+9 8+8 1+9 9+9 8+8 1+5 8+8 6+6
29.1   coins 514   customers 10  no-dustbin  wait 21  next 3.1   first 2             | 10+5+5 7+7+5 1+10+10 7+5+5 4+8+8 4+6+9 6+8+8 4+8+5 2+7 3+10+10
29.2   likes 21    customers 23  no-dustbin  wait 24  next 3.4   first 2             | 6+6 6+6 7+8 3+8 2+3 5+5 6+10 5+5 9+9 3+7+8 8+8 4+6 10+5 9+9 1+8 5+5 8+8 8+8 4+4 1+7 3+10 6+9 5+5
29.3   dishes 21   customers 10  no-loss     wait 21  next 2.8   first 2             | 3+10+10 8+9 8+8+5 1+8+8 5+5 1+5 2+8 9+9 5+5 4+10
30.1   coins 599   customers 11  no-dustbin  wait 21  next 3.1   first 2             | 4+9+5 7+9+9 9+10+5 2+9+5 7+5+5 7+7+8 2+2+7 4+5+5 2+3+8 4+10+10 6+7+7
30.2   likes 13    customers 15              wait 24  next 3.3   first 2             | 9+5 7+7 10+10 3+3 6+8 3+5 10+10 4+9 8+8 5+5 8+8 3+7 5+5 1+7 6+8
30.3   dishes 27   customers 11              wait 21  next 3.1   first 2             | 8+8+5 3+6 4+7+5 5+5 1+1+1 9+8 1+3+4 6+7 10+10+10 8+8+8 5+5
)";
