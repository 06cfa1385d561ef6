/*
 * Holds the level rows of the Summer truck as one text, which menu() puts into its tables. A row
 * gives the level's number, a goal in coins, dishes or likes, a limit in customers or seconds,
 * optional bans such as no-loss, the timing and, after the bar, the orders. An order's number is a
 * dish id less 500, and a plus joins dishes of one order: 6+5 asks for 506 and 505.
 */
#include "trucks/t32_summer/config.h"

// A raw literal keeps its line breaks and spaces, so a note written between the rows would become
// part of the data. A dish may be ordered only from its unlock level on: 2 and 7 first appear in
// 3.1, 8 in 8.1, 3 and 4 in 11.1, 9 in 14.1 and 10 in 18.1. The list can be longer than the number
// of customers: 1.3 has eight customers and nine orders, as its orders column says. A goal in
// dishes has to fit the list: 30.1 asks for 29, and its ten orders of three hold 30.
const std::string_view T32_PTCfg::levels = R"(
1.1    coins 75    customers 10              wait 25  next 5    first 2.5                      | 1 6 5 1 6 5 1 6 1 6+5
1.2    coins 69    customers 8   no-loss     wait 22  next 5    first 2                        | 1+5 5 6 1 6 5 6+5 1
1.3    dishes 9    customers 8               wait 24  next 5.5  first 2.5  orders 9            | 6+5 5 1 6 6 1 1 6+5 5
2.1    coins 79    seconds 50    no-loss     wait 25  next 5.5  first 2.5  orders 9            | 1 6+5 1 5 6 1 6 1+5 6
2.2    dishes 10   customers 10              wait 25  next 5    first 2.5                      | 6+5 5 1+6 1 6 5 1 6 1 6
2.3    coins 89    customers 8   no-loss     wait 22  next 5    first 2                        | 1+5 6 5 1+5 6 6 1+5 6+5
3.1    coins 159   customers 12              wait 22  next 4.5  first 2                        | 7 6 5 1 1+5 7 2+6 6+5 1 5 7 1+7
3.2    dishes 17   customers 12              wait 20  next 3.5  first 1.8                      | 2 1+5 7+5 7+6 1+6+5 1+2+2 7+5 2+7+7 7 7+6 7+6 7
3.3    likes 8     customers 12              wait 24  next 5.5  first 2.5                      | 1 2+7 1+7 7 7+6+5 7+6 1+2+5 2+7+7 6 6 2+5 7+7+5
4.1    coins 199   customers 12              wait 25  next 5    first 2.5  orders 13           | 1+2 5 7 2+5 7+6 6 7 6+5 2 7+5 6 1+2 6+5
4.2    likes 10    customers 14              wait 24  next 5.5  first 2.5  orders 12           | 7 7+6 1+2+6 7+5 7+7 1+2+7 7 1+6 2+6 2+7+5 7 5+5
4.3    dishes 16   customers 12              wait 23  next 5.5  first 2.4  orders 13           | 2+5 2 7+5 5 7+5 6 7 1+5 1 5 1 2+7 6+5
5.1    dishes 21   customers 12              wait 22  next 5    first 2    orders 13           | 1 2+7+5 2+7+6 7+5+5 7+6 7+7+7 1 1 6 5 2+2+7 6 1+7
5.2    coins 289   customers 14              wait 22  next 4.5  first 2                        | 7+7 1+5 1+2 7 2+7+7 7+5 6+5 2+2 7+6+6 7+6 1+5 1 7+5 7+5
5.3    coins 219   customers 12  no-loss     wait 24  next 4.5  first 2    orders 13           | 1+7+5 2 7+7+6 2+5 1+7+7 5+5 1+7 6 2+7+6 2+5 7+5 1+7 7+6+5
6.1    dishes 29   customers 17              wait 24  next 5    first 2.4                      | 1 6+5 1+2+6 7+7 2 7+7+6 6+5 1+7 5 7 2+7 7+5 1+2 2+6 1+7 7 7+7+5
6.2    likes 11    customers 15  no-loss     wait 21  next 3.5  first 2                        | 2+7 7 6+5 2 2 7 7+5 1 1 7+5 6 5 1 7 7+5
6.3    coins 299   customers 12  no-burning  wait 22  next 4.5  first 2    orders 13           | 7+6 1 2+5 6+5 1+2+7 5 7+6 1+7 1+2 7 6+5 5 7
7.1    coins 349   customers 14  no-burning  wait 19  next 3    first 1.5                      | 2+7+6 7+6 7+6 2 5 7 5+5 1+2 7 1+7 1+1+6 2+7 7+7+5 7
7.2    dishes 31   customers 15  no-loss     wait 20  next 3.5  first 1.8                      | 7+7 1+2+7 2+2 1+7+5 7+5 6+5 2+7 1+5 5 7+6 7+7 1+7 1+5 2+6+6 7+6+5
7.3    coins 399   customers 12              wait 22  next 4.5  first 2                        | 5 7+5 7 2 7+7+6 1 7+7+6 1+2+7 2 6+5 2+7+5 1+7+6
8.1    likes 13    customers 16  no-dustbin  wait 20  next 3.5  first 1.8                      | 8 2 1+5 8+6 1+5 8+5 1+8 8+5 1+8 1+2 6 2+8 8 8 6+5 5+5
8.2    coins 439   seconds 60                wait 20  next 3.5  first 1.8  orders 17           | 2+6 1+8 2+7+5 2+7+6 2+8+6 1+7 5+5 2+7 7+6+5 1+6 7+8 8 2+8 1+6 2+6+5 8+8+5 6+5
8.3    likes 13    customers 15              wait 24  next 4.5  first 2                        | 7+6+6 1+2+6 5 8+5+5 1+2 1+8 8+8+5 2+7+8 7 1 7 2 8+6 2+6+5 7
9.1    dishes 32   customers 15              wait 24  next 5.5  first 2.5                      | 7+8 1+2 7+5 6+5 7+6 2+5 2+5 2+7+8 8+6 6+5 8+6 6+5 1+7 1+2+6 2+5
9.2    likes 15    customers 17  no-loss     wait 19  next 3    first 1.8  orders 12           | 1 1+7 5 2 8+6+5 6+5 7+8+8 1+7+6 2+2+8 8 2 7+6+5
9.3    coins 399   seconds 75    no-burning  wait 18  next 3    first 1.5  orders 15           | 6 2+8 2+2+8 7 7+8 1+5 6 8+8 1+7+5 5 2+8 6+6+5 1+1 7+6 2+8+5
10.1   coins 299   customers 15              wait 25  next 5    first 2.5                      | 7+6+5 2+6 1+2+7 1+7+5 2+5 6+5 7+8+5 1+2 2+7+8 8+6 5 1+8+5 8+8+5 2+7+5 6+5
10.2   likes 11    seconds 70    no-dustbin  wait 24  next 5    first 2    orders 17           | 7+8 7+5 1+6 2+8+8 6+5 1+2 6+6 1+7 1+7+5 7+5 2+7+5 2+8+8 1+6 8+5+5 2+6 6+5 1+8
10.3   coins 424   customers 15  no-burning  wait 20  next 3.5  first 1.8  orders 16           | 7+5 2+6 1+8 6 8 1+7 8+5 7+8 1+2+6 2+6 2+7+5 8+5 2+6 1+7+8 5 1
11.1   coins 349   customers 12  no-dustbin  wait 22  next 4.5  first 2    orders 15  pays 10  | 1+7 8 6 3+7+6 2+5 3 3+4 5 7+8+5 2+2+3 8+6 4+6 2+8+8 4 4+7+5
11.2   dishes 29   seconds 75    no-dustbin  wait 22  next 4.5  first 2    orders 15           | 3+7+8 3+2+4 4+6 3 4+7+8 7 2+2+5 5 3+5 8 8+5 1+6 4 2+6+6 7+8
11.3   coins 449   customers 16  no-burning  wait 20  next 3.5  first 1.8                      | 7+5 6 2+2 4+6 8+8+6 3+8 1+3+2 1 2+7+5 4+8+8 4 3+7 6 3 7+5+5 1+4
12.1   coins 549   customers 18  no-dustbin  wait 19  next 3    first 1.5                      | 7+5 1+2 3 1+3 2+7+8 6+6 1+6 6+5 8+8+8 4+8 4+5 1+7+8 2 4 2 5 3+7 3+4
12.2   dishes 34   customers 18  no-loss     wait 22  next 4.5  first 2                        | 3+7 1+8 2 2+8+5 3+6 4+5 7+6 7+5+5 3 4+8 1+4+8 3 1+8+6 5 8+6 2 7 1+2+4
12.3   likes 14    customers 15  no-burning  wait 24  next 5    first 2                        | 4 1+5 8+5 3+8 2+6 8+6 3 4+8 2+7 3+7 3+5 8 6+5 4 2+6
13.1   likes 14    customers 16              wait 22  next 4.5  first 2                        | 4+7+5 3+6 8 7+5 1+3+8 2 2+7 6 3+4+7 4+8 1+5 2+2+8 3 1+4+6 8+6 5
13.2   coins 549   customers 18              wait 20  next 3.5  first 1.8                      | 6+6 4+5 1+5 4+4+5 1+2 7+8+5 1+2 7+6 7+5 8+6 7+8+5 2+4 3+2+5 1+6+5 6+5 2+7+5 4+5 3+8
13.3   dishes 34   customers 15  no-burning  wait 20  next 3.5  first 1.8                      | 6+5 4+6+5 8+6 2+2 8+5 4+8+5 7+8+6 1+7+5 3+2 3+7 7+8+6 4+5 4+5 3+3+5 2+8
14.1   dishes 27   customers 15  no-dustbin  wait 22  next 4.5  first 2                        | 9 1+6 3 4 9 8+6+9 3 1+2 4+7 2+5 9+6+9 1+7+5 3+8+9 7 4+8+5
14.2   coins 449   seconds 70    no-dustbin  wait 18  next 3    first 1.5  orders 18           | 6+6 5 3 1+6 9+6 4+7 9 8+9 2+5 9+9+5 4+4+9 8 3+3 2+2+8 2+4+5 8+9 3+7 7+7
14.3   likes 19    customers 20  no-burning  wait 20  next 3.5  first 1.8                      | 8+6 2 1+7+9 3+9 2 6 8+9 3+9 1 2+6+5 1 9 2+5 5 8+6+5 4+9 3 7 4+4 7+5
15.1   dishes 59   customers 26  no-dustbin  wait 19  next 3    first 1.5                      | 2+4+7 1+1 2+9+5 4+9+5 4+8 7+5 5 1+2+9 7+8+9 3+3+9 1 4+8 9+6 8+5 5+5 2+8+5 3+9+6 7+9 7+9+6 6+5 3+8+9 1+7 8+5 6+6 3+8+6 5+5
15.2   likes 14    customers 15  no-dustbin  wait 25  next 5    first 2.5                      | 4+8 1+7+9 1+5 4+9 3+5 7+9 2+6+5 3+2 4+5 2+3+7 6+9+5 1+1 9+5 8+6+9 7+8+9
15.3   coins 719   customers 20  no-burning  wait 19  next 3    first 1.5                      | 4+6 3+8 2+6+6 7+8+5 3+2+8 4+5 9 7+9+5 2+7+9 1+6 2+4+5 7+5 1+4+9 3+2+9 9+6+5 9+9+5 6+5 1+8 3+7 1+8+9
16.1   coins 609   seconds 75    no-dustbin  wait 20  next 3.5  first 1.8  orders 17           | 9+6 9+9+9 8+5 9+5 4 9+5 7+9 1+4+4 6+9 3+9 2+8+9 3+9 2+7 8+9 1+3+6 1+9 2+7+9
16.2   coins 599   seconds 60                wait 19  next 3    first 1.5  orders 19           | 4+9 9 7+9+9 3 7+9+5 3 6 1+2+5 4 8+5 8+9 2+7 9+5 4+8+9 2+8+6 1+3+6 3 7 2+4+6
16.3   coins 499   seconds 80    no-dustbin  wait 22  next 4.5  first 2    orders 19           | 4+4+5 3+7 9+5 2+6+6 8+8+5 3+5 8+9 9+5 7+8 8+6+5 2+2 1+3+7 1+2+5 4+7 9+9+5 3+4 9+9+6 9+5 1+7
17.1   coins 549   customers 15              wait 20  next 3.5  first 1.8                      | 4+4 1+9+5 1+7+5 8+9+5 2+8 3+8+5 4+7+8 2+4+5 7+9+5 3+9+5 1+3+9 6+6 9+6 7+5 1+2+9
17.2   dishes 39   customers 20  no-dustbin  wait 22  next 4.5  first 2                        | 3 7+6 5 4+8 2+2+9 4 2+4+9 6+5 6 4+7+9 1+3+5 9 3+7+9 2+7+8 6 9 1+8 1+1+5 8+9 3+9+5
17.3   likes 11    customers 12              wait 22  next 4.5  first 2                        | 7+6 3+4 8+5 3+9 2+7 6 1+5 1+2+9 9 8+9 9 4
18.1   likes 14    customers 16  no-dustbin  wait 19  next 3    first 1.8                      | 6+10 8+10+5 4+5 1+3+5 2+2+10 8+6 3+9 7+5 1 1+4 8+9 7+8+5 2+9+10 10+5 4+8 8+6+5
18.2   coins 599   customers 14  no-loss     wait 20  next 3.5  first 1.8                      | 3+8 8+9+5 4+9 7+8 2+7+5 3+10+5 6+6+5 7+10 1+6+10 2+8 3+8 4+7+9 2+4+5 4+8
18.3   dishes 39   customers 20              wait 20  next 3.5  first 1.8                      | 2+3+10 7+9 4 1+4+7 3+3+9 6+9+10 4+8 1+6 9 8+10 3+6 1+4+5 2+8 2+8+5 1 10+5 5 2+7 6 7
19.1   dishes 39   customers 15  no-dustbin  wait 19  next 3    first 1.5                      | 7+5 1+7+5 4+4+5 1+6+5 1+3+4 1+7+6 2+9+10 2+6+10 7+9+6 8+8+8 3+6+5 8+5 10+5 3+9+5 2+8
19.2   dishes 43   seconds 80                wait 20  next 3.5  first 1.8  orders 18           | 5 10+10 6+10 9 4+9 4+6 4 6+10 1+4+5 8+10 1+4+5 1+8+5 7+8+5 7+8+5 1+9+5 1+7+8 7+9+10 8+6
19.3   dishes 59   customers 21              wait 18  next 3    first 1.8                      | 9+10+5 7+6+5 4+10+5 7+6+5 7+9+6 8+9+10 8+6+10 7+8+5 9+5 4+10+5 9+6+10 6+6+5 4+10+5 4+8+10 8+5 4+7+10 4+8+10 8+8+10 10+5 9+10+5 6+9+5
20.1   dishes 32   customers 16              wait 20  next 3.5  first 1.8                      | 7+8 2+9 3+7+9 3+4 1+2 10 1+9 2 3+5 3+7 1+4+6 6+5 2+4+7 8+6+10 8+5 4+10
20.2   likes 16    customers 18  no-loss     wait 19  next 3    first 1.8                      | 3+6 9 3+4+5 8+6+9 5 10 2+9+5 5 9+5 7+7+10 2+8 7+8 8+6+10 3 2+4 2+6 4+7+10 4
20.3   coins 549   customers 15  no-burning  wait 22  next 4.5  first 2                        | 7+9 5 7 3+10 2+9 1+10 8+5 1+6+5 4+9 3+5 8+6 1+8+6 4+6 3+2+7 2+4+10
21.1   likes 13    customers 15              wait 19  next 3    first 1.5                      | 1+8 6+5 1+3+5 2+10 7+9+5 10 8+5 8+9 4 1+3 4+6+6 8+10 2+6 6+9+5 2+8
21.2   likes 14    customers 16  no-loss     wait 18  next 3    first 1.8                      | 4+8+5 4+5 7+8+5 6+5 1+4+10 1+4 9+6+5 3+7+9 8+6 2+10+5 3+6 9+10+5 3+8+10 1+2+10 7+8+5 2+8+5
21.3   likes 9     customers 10  no-burning  wait 21  next 3.5  first 2                        | 6+5+5 1+1+5 2+10+10 4+8+6 8+9+5 4+6+6 3+8+5 7+6+5 2+3+7 1+9+6
22.1   coins 549   customers 14  no-dustbin  wait 19  next 3    first 1.5                      | 8+9+5 10+5 7+6+5 4+6 3+8+5 4+6+10 8+6 1+9+5 8+10 2+3+4 7+8+5 1+9 2+4+5 3+7+5
22.2   dishes 39   customers 20  no-burning  wait 20  next 3.5  first 1.8                      | 8+9+10 8+10 7+9 1+3 4+5 2+7+6 1+8 8+6+10 7 1+5 9+6 5 2+2+4 1 2+6 3+5 7+5 6+10 3+4 3+4+9
22.3   coins 549   customers 14  no-loss     wait 20  next 3.5  first 1.8                      | 7+9 3+7 6+10 3+4+6 8 9+9 8 7+8+5 7+6 10 4 3+10 4+10+5 6+5
23.1   coins 619   customers 16  no-dustbin  wait 19  next 3    first 1.5  orders 18  pays 10  | 4 2+4+8 3+10+5 7+7 9 8 2+6+5 6+6 3+6+10 4+7 8+5+5 2 3+9+9 7+10 3+9+10 2+6 10+5 4+8
23.2   likes 22    customers 24  no-dustbin  wait 21  next 3.5  first 2                        | 1+10 3+4+6 7+8 1+2 2+7+9 4+9 7+8 3+5 7+5 5+5+5 3+4+6 8+10+5 6+10 9+6+5 2+5 2+8+5 1+8 7+9+5 9+10 3+7+8 1+7+5 3+4+10 2+6+5 4+9+6
23.3   coins 499   customers 15  no-burning  wait 19  next 3    first 1.5                      | 3+8+6 3+7 7+6 2+4+8 1+7 9+6 1+4+5 1+2+6 6 7+10 3+5 4+8+5 9 9+10+5 2+10
24.1   dishes 59   customers 25  no-dustbin  wait 20  next 3.5  first 1.8                      | 1+2+5 7+8+5 1+9+5 1+3+3 4+5 6+5 7+8+6 2+7+5 9+10 4+9+5 7+10+10 2+7 2+10+5 1+7+8 3+4+6 2+10 8+8 1+6 3+8 4+6 4+8 3+9 6+5 9+10 4+6
24.2   coins 699   seconds 80                wait 22  next 4.5  first 2    orders 18           | 7+6+5 4+8+5 8+8+6 3+4+5 3+10 8+9 9+6+5 3+4+5 2+9+5 4+7+10 6+5 9+6 3+5+5 2+2+10 2+4+5 4+10 3+8 7+8+6
24.3   likes 20    customers 20  no-dustbin  wait 21  next 3.5  first 2                        | 1+3 1+4 2+10+5 7+5 3 7+10 1+2+10 5 8+6 8+6 3+5 7+6 4+8+9 4 1+10 2+3+9 8+8 6+5 2+9+9 4+7
25.1   dishes 24   customers 10  no-dustbin  wait 19  next 3    first 1.5                      | 9+9+5 7+6+10 4+8+5 2+8+9 3+6 1+1 3+10+5 7+5 4+5 2+8+6
25.2   dishes 29   seconds 66    no-dustbin  wait 25  next 5.5  first 2.5  orders 15           | 4+8+5 7+9+5 1+2+10 3+5 1+2+6 2+2+5 7+9+6 4+8+5 7+7+5 4+5 7+8 8+9+10 8+6 1+3+3 6+10
25.3   likes 19    customers 20  no-dustbin  wait 24  next 5.5  first 2.5                      | 1+1 10+10+10 3+3+5 5+5+5 1+9+5 7+6 2+6 1+7+6 4+5 6+6+5 8+9 5+5+5 1+7 4+4+5 7+10 3+8 3+4 6+6 1+2+4 9+9+10
26.1   coins 959   customers 30              wait 24  next 4.5  first 2                        | 3+6+9 4+8+6 2 1+7+10 3+9 3+7+5 5 8+6 9 2+4+4 9+10 2+8 1 3+7+10 7 10+5 4 6 3+5 8+5 7+7+10 8+5 1+3+4 2 10 2 9 1+2+6 4+8+9 1+1+6
26.2   coins 579   customers 16  no-loss     wait 22  next 5    first 2                        | 2+4 3+6 7+8 1+4+6 1+2+8 7+8+5 3+7+5 1+6+10 7+9+5 4+10 3+2 6 9+6 10+10 5+5+5 9+9
26.3   likes 13    customers 14  no-burning  wait 19  next 3    first 1.8                      | 3+8+9 6+6 1+7+9 3+5 2+10 1+10+5 4+10 2+7 8+9 2+4 2+8+6 3+7+9 6+5 7+7+8
27.1   dishes 41   customers 15              wait 20  next 3.5  first 1.8                      | 1+6+5 1+3+5 2+6+5 10+10+5 4+8+6 9+6+10 7+8+5 1+7+5 2+4+5 7+10+5 3+9+9 6+5 7+9 1+7 2+8+6
27.2   coins 799   customers 16  no-loss     wait 18  next 3    first 1.5                      | 7+9+5 8+10+5 4+9+5 6+10+5 3+5 7+8+5 4+4+8 2+6+5 1+3+10 7+9+5 8+10+5 4+8+5 10+5 4+4+5 1+8+6 2+4+6
27.3   likes 15    customers 15  no-burning  wait 24  next 5.5  first 2.5                      | 7+5 8+9+5 4+8+5 4+8+5 4+10 7+9+6 9+5 7+8 8+10+5 8+6+10 4+10+5 7+5 2+5 9+10 6+5
28.1   dishes 44   customers 17              wait 22  next 4.5  first 2                        | 1+7+6 3+8+5 9+6+5 2+4+6 2+10 4+9+5 7+6+5 2+6 7+9+5 3+10+5 3+5 1+7+5 4+8+5 6+10 8+6+5 1+4+4 3+8
28.2   dishes 64   customers 25  no-burning  wait 22  next 4.5  first 2                        | 8+6+5 8+10+5 3+4+6 5+5+5 7+8+6 9+10+5 3+7+10 7+9+6 2+3+4 6+6+5 7+8+5 4+8+6 1+9+5 1+7+9 7+8+5 2 4+4 9+10+5 1+2 3+4 1+5 2+8+6 8+8 7+6 4+10
28.3   dishes 24   customers 10              wait 25  next 5    first 2.5                      | 1+7+5 1+3+4 8+6 2+8 1+6 3+6 4+7+6 9+10 9+9+5 7+8+5
29.1   dishes 29   customers 10  no-dustbin  wait 24  next 5.5  first 2.5                      | 2+7+8 8+6+5 4+7+9 2+10+5 3+4+6 8+6+10 7+9+5 3+6+5 8+10+5 7+6+9
29.2   likes 23    customers 25              wait 19  next 3    first 1.5                      | 1+3+6 7+6+5 2+4+4 7+8+6 7+8+10 4+7+10 2+8+10 3+9+5 3+6+5 3+9+6 8+8+6 1+9+6 2+3+4 2+6+5 6+6+6 1+8+5 7+8+5 3+4+5 8+6+10 1+7+5 6+10+5 2+4+6 1+8+5 3+4+5 7+8+6
29.3   coins 579   customers 10              wait 18  next 3    first 1.5                      | 1+2+4 4+8+6 8+6+10 3+6+5 4+4+8 8+6+10 3+10+5 8+9+5 4+4+6 6+10+5
30.1   dishes 29   customers 10  no-dustbin  wait 20  next 3.5  first 1.8                      | 1+3+5 2+7+8 4+7+9 1+8+6 4+8+10 7+7+5 8+6+10 1+2+4 10+10+10 3+2+5
30.2   likes 9     seconds 65                wait 19  next 3    first 1.5  orders 15           | 1+3+5 1+4+5 3+8+5 7+9 7+6+9 7+8+5 2+6+10 7+6 4+8 8+6+6 4+7+5 8+10 4+6+10 9+10+5 2+8+9
30.3   coins 887   customers 20              wait 22  next 4.5  first 2                        | 1+7+5 2+4+5 2+9+6 7+8+6 4+8+6 9+6+10 7+9+6 3+4+6 3+2+5 7+10+5 4+9+5 7+10 4+6+10 1+7+7 2+3+6 8+5 8+8+8 1+6+5 4+6+5 3+8+5
)";
