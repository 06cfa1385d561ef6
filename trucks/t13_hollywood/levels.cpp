/*
 * Holds the level table of the Hollywood party as one block of text, which menu() passes on with
 * the other tables. There are forty levels of three rows each. A row gives a goal, a limit on
 * customers or time, sometimes a forbidden thing, the timing of customers, and after the bar what
 * the customers order. Orders use the short form of a dish id, so 4 means dish 504 and 10 means
 * 510. Dishes come in at the level where the menu unlocks them, such as 5 in row 3.1 and 10 in row
 * 16.1.
 */
#include "trucks/t13_hollywood/config.h"

// Spaces separate customers and a plus joins one customer's dishes. Row 1.1 lists six orders for
// its six customers, with eight dishes against a goal of six; a goal above the dishes listed
// couldn't be met from the list. Rows limited by seconds give the list's length after orders, as
// 5.2 does with 12. Row 29.2 has both, 19 customers and 21 orders, so the two numbers are not
// interchangeable. When adding an order, update the matching count. This is a raw string: it
// starts with a line break, and a comment written inside would become data.
const std::string_view T13_PTCfg::levels = R"(
1.1    dishes 6    customers 6               wait 23  next 5.1  first 3             | 1 2 4 2 2+4 2+4
1.2    dishes 9    customers 8               wait 23  next 5    first 2.5           | 2 4 2 1+4 4 2 2+4 2
1.3    dishes 10   customers 8               wait 23  next 4.9  first 2.5           | 2 2+4 1 2 4+4 2 1+4 2+2
2.1    coins 74    customers 7               wait 23  next 4.9  first 2             | 2+4 2 4 2+4 2 2+2 4
2.2    coins 99    customers 8               wait 23  next 4.9  first 2             | 2 2+4 4+4 1+1 4 2+4 4 2
2.3    coins 149   customers 8               wait 23  next 4.9  first 2             | 2+4 2 4 4 1+1 2+4 2+2 4
3.1    dishes 10   customers 8               wait 23  next 4.8  first 3             | 5 2+4 5 4 2+4 5 5+4 2+2
3.2    dishes 12   customers 9               wait 23  next 4.8  first 2.25          | 2 5+4 5+4 4 2+2 5 2+4 4 2+5
3.3    likes 6     customers 8               wait 23  next 4.8  first 2.5           | 2 5+4 1 1+5 1+5 4 2+5 4
4.1    coins 174   customers 9               wait 23  next 4.75 first 2             | 2 2+5+4 5+4 4 2+2 5+5 2+4 1+5 4
4.2    coins 219   customers 10              wait 23  next 4.7  first 2             | 2+5 5 2+4 2+4 4 5+4 2+5 2+4 5 5+4
4.3    dishes 16   customers 10              wait 23  next 4.6  first 3             | 2+2 5+4 2 4+4 5+5 2+4 4 2+5 5+4 1+2
5.1    coins 154   customers 10              wait 23  next 4.6  first 2.5           | 2+4 6 2 6+4 4 2+5 2+6 2+5 4 6+4
5.2    coins 219   seconds 60    no-loss     wait 23  next 4.6  first 2    orders 12| 6+4 2+4 2+5 4+4 2+4 6 2+6 2+4 2+4 6+4 5 2+6
5.3    coins 349   seconds 75    no-loss     wait 23  next 4.5  first 2    orders 15| 1+5 2+4 6+6 2+2 4+4 2+6 4+4 2+2 5+5 2+4 4+4 1+5+4 6+4 2+5 4+4
6.1    likes 9     customers 12              wait 23  next 4.2  first 2             | 2+6 2+4 5+4 2+2 4+4 2+2+4 6+4 6+4 1+5 2+4 6+6 2+4
6.2    likes 10    customers 13  no-burning  wait 23  next 4.1  first 2             | 1+1 6+4 2+4 5+6 2+2 4+4 2+6 5+4 4+4 2+6 2+2 6+4 2+4
6.3    coins 439   seconds 60    no-dustbin  wait 23  next 4    first 2    orders 15| 2+6+4 2+6 4+4 6+6+4 6+4 1+2 2+4 4+4 6+6 2+4 1+2+4 5+5 2+4 6+4 4+4
7.1    dishes 24   customers 12              wait 23  next 4.3  first 2             | 2+5 2+6+4 4+4 2+6 4+4 5+6 2+2 4+4 5+5 2+2+4 1+4 6+4
7.2    dishes 19   customers 11  no-dustbin  wait 23  next 4.2  first 2             | 6 2+2 4+4 2+5 2+4 6+6 1+5 2+4 4+4 6+4 2+6
7.3    dishes 21   customers 11  no-dustbin  wait 23  next 4.1  first 3             | 2+4 6 2+5 2+6+4 2+4 4+4 2+5 6+4 2+4 1+5 4+4
8.1    coins 399   seconds 60    no-loss     wait 23  next 4.5  first 3    orders 15| 3 6+6 3+4 2+5 4+4 6+4 2+3 1+5 5+4 2+4 5+5 2+3 6+4 3+4 2+2+4
8.2    coins 549   seconds 70                wait 23  next 4    first 2    orders 16| 2+2 5+5+4 2+6 4+4 4+4 5+6+4 2+3 6+4 1+5+4 2+4 5+4 2+4 3+6 2+6+4 5+5 1+3+4
8.3    dishes 23   customers 12  no-burning  wait 23  next 3.9  first 2             | 2+5 2+6 3+4 1+5+4 6+6 2+2+4 4+4 6+4 2+3 5+5 3+3 4+4
9.1    dishes 24   customers 12              wait 23  next 3.9  first 2             | 5+6+4 3+3 5+4 2+6 2+5+4 2+2 5+6 2+5 4+4+4 2+6 5+4 3+3
9.2    likes 11    customers 14              wait 23  next 3.9  first 2             | 5+6 2+3 4+4+4 3+4 6+6 5+4 3+3 6+4 2+2 3+4 5+5+4 1+1 3+4 2+4
9.3    coins 449   seconds 60    no-burning  wait 23  next 3.9  first 2    orders 15| 5+5+4 1+1 4+4 6+6 1+2+4 4+4 6+6+4 3+3 1+5+4 2+6 3+4 1+5 6+6+4 2+2 6+6
10.1   coins 524   customers 13  no-dustbin  wait 23  next 3.9  first 2.5           | 8 2+2 8+8+4 4+4 2+2+4 5+6 3+3 8+4 5+5 3+8+4 4+4 8+4 1+2+3
10.2   coins 615   customers 15  no-dustbin  wait 23  next 3.9  first 2             | 1+2 6+8+4 2+6 4+4 3+3 5+4 2+6 3+8+4 4+4 4+4 2+3+4 2+6 5+8+4 3+8+4 2+6
10.3   likes 13    customers 15              wait 23  next 4    first 2             | 1+5+4 6+6 3+3 5+8+4 4+4 2+2 8+8+4 2+6 2+2 5+4 1+2+4 5+5 2+6 3+8+4 4+4
11.1   dishes 28   customers 13  no-burning  wait 23  next 3.75 first 2             | 2+2 5+5 4+4+4 5+6 2+2+4 2+6 3+8+4 4+4 2+5 8+8 4+4 5+4 2+2+3
11.2   dishes 30   customers 14  no-burning  wait 23  next 3.7  first 2             | 2+6+4 3+8 4+4 2+2 6+6 8+4 2+5+4 2+3 5+5+4 4+4 3+8 5+8+4 4+4 3+4
11.3   likes 12    customers 15  no-burning  wait 23  next 3.9  first 2    orders 14| 5+6+8 1+1 2+4 4+4 8+4 2+6+4 4+4 1+2 5+6 4+4 3+8+4 1+1+4 4+4 3+8
12.1   dishes 32   customers 15  no-burning  wait 23  next 3.8  first 2             | 6+6 2+2+4 2+5 3+8+4 4+4 2+2 2+6 6+6+4 3+4 4+4 5+6 2+5 2+2+4 3+4 5+5+4
12.2   dishes 31   customers 14  no-burning  wait 23  next 3.8  first 2             | 2+5+4 6+6 8+8+4 3+4 4+4 2+2+4 2+6 5+8 4+4 3+8+4 5+6 2+2+4 4+4 2+2
12.3   coins 499   seconds 50    no-burning  wait 23  next 3.75 first 3    orders 12| 6+6+4 2+2 2+6 4+4 1+2+3 8+8 4+4 2+3 3+8+4 4+4 4+4 5+6+8
13.1   coins 824   seconds 80    no-dustbin  wait 23  next 3.75 first 2    orders 17| 2+2+4 5+5 8+8+4 4+4 2+2 3+4 5+5+4 3+3 5+6 2+6+4 3+8 4+4 5+6 2+2+4 2+3 5+8 2+3+4
13.2   dishes 34   customers 15  no-burning  wait 23  next 3.6  first 2             | 8+8+8 3+3 4+4 2+2+4 5+5 2+6 2+6 2+2+4 6+8 4+4 3+8 2+2+4 6+6 3+8 3+8+4
13.3   likes 14    customers 16              wait 23  next 3.8  first 2             | 5+8 2+3+4 2+2 6+6 3+8 5+5 4+4 2+2+4 6+4 8+4 2+2 5+4 2+5+4 2+6 4+4 3+8+4
14.1   coins 899   seconds 90    no-loss     wait 23  next 3.7  first 2    orders 20| 2+2 8+8+4 2+6 2+6+4 4+4 6+6 3+3+4 2+6 5+5+4 4+4 2+2+2 5+5+4 2+2 8+8+8 4+4 2+5 2+2+4 2+6 6+6 4+4+4
14.2   dishes 32   customers 14  no-burning  wait 23  next 3.6  first 2             | 3+4 5+5+4 8+4 2+2+2 4+4 8+8 2+6+4 2+2 3+4 5+6+4 2+6+4 8+8 3+3 4+4+4
14.3   likes 14    customers 16  no-dustbin  wait 23  next 3.8  first 2             | 2+2+4 8+8 2+2 5+6+8 4+4 5+5 3+3+4 6+6 2+2+4 1+5 8+8 2+2+4 4+4 2+6 3+8 1+5+4
15.1   likes 13    seconds 65    no-dustbin  wait 23  next 3.9  first 2    orders 14| 5+5 2+2 4+4 2+2 8+8+4 3+8 4+4 2+2+4 5+6 2+6 4+4 8+8 2+6 2+2+4
15.2   dishes 32   customers 15              wait 23  next 3.75 first 2             | 2+2+4 2+6 8+8 2+2+4 2+6 4+4 2+2 3+3+4 5+6 5+5 2+2 4+4 3+4 3+8 6+8+4
15.3   coins 775   seconds 75    no-dustbin  wait 23  next 3.8  first 2    orders 16| 4+4 1+2+3 5+6+8 4+4 2+2 8+8 2+2+4 5+5 3+4 3+3 8+8+4 4+4 5+6+6 2+4 3+8+4 2+2
16.1   dishes 35   customers 16  no-dustbin  wait 23  next 3.7  first 2.5           | 10 2+6 3+8+4 8+4 10+4 2+2+4 5+5 6+8+4 2+2 2+2+4 10+4 2+2 8+4 1+10+4 2+2+4 6+6
16.2   coins 769   customers 16  no-dustbin  wait 23  next 3.6  first 2             | 3+4 2+10+4 8+8+4 1+5 2+2+4 10+4 2+6 2+5+4 8+8 3+3+10 2+6+4 4+4 1+2+4 10+4 3+8+4 5+5
16.3   likes 16    customers 18  no-burning  wait 23  next 3.8  first 2             | 2+6+4 6+4 10+4 2+2 8+8 2+2 2+4 8+10+4 5+6+4 2+2 4+4 5+10+4 2+8 3+4 6+6+4 2+2 4+4 8+10+4
17.1   coins 799   customers 18              wait 23  next 3.6  first 2             | 10+10 5+5+4 2+2+4 2+6 8+8 10+4 3+3+4 8+8+4 5+5 10+4 2+2 2+6+4 8+10 2+6+4 4+4 6+8 2+3 2+10+4
17.2   dishes 39   customers 17  no-dustbin  wait 23  next 3.6  first 2             | 5+4 3+3+4 2+6 4+4 8+8+4 10+10 1+2+4 5+8 4+4 3+3+10 10+4 2+6 1+2+2 4+4 6+8+10 2+4 2+6+4
17.3   coins 899   customers 18              wait 23  next 3.6  first 2             | 3+8 1+1+4 6+6 8+8 3+3+4 3+8+4 10+4 1+5 4+4+4 2+6 5+8+4 10+4 2+10 1+2+4 5+6+8 4+4 2+6+10 2+4
18.1   dishes 41   customers 18  no-dustbin  wait 23  next 3.6  first 2             | 3+3+4 8+8 10+10+4 4+4 2+2+4 1+2 6+6+6 8+10+4 2+4 4+4 3+3 10+4 8+4 5+10 4+4+4 1+5 2+2+4 10+4
18.2   coins 898   customers 19              wait 23  next 3.6  first 2             | 3+10 2+6+4 8+8 2+2 8+10+4 5+5+4 2+4 10+10+4 4+4 2+6+4 2+2 8+8+4 3+4 3+10 2+6 4+4+4 2+6+10 8+10+4 4+4
18.3   dishes 21   customers 10  no-burning  wait 23  next 3.4  first 2             | 6+6 4+4 2+10+4 10+4 5+6+8 4+4 8+4 1+2+10 1+2 6+8
19.1   likes 15    customers 17  no-burning  wait 23  next 3.8  first 2             | 2+2 10+4 5+5+5 4+4 2+2 3+3 10+4 6+6 1+2+2 4+4 2+2 4+4 8+8+4 10+4 3+8 6+8+4 1+2
19.2   likes 17    customers 19  no-dustbin  wait 23  next 3.75 first 2             | 6+8+4 4+4 2+2 1+10 8+4 3+3 1+5+4 6+6 10+4 1+1 2+2+4 5+10 2+6+4 8+8+4 5+5 2+2 5+10+4 1+2+4 6+6
19.3   coins 650   seconds 60    no-dustbin  wait 23  next 3.6  first 2.25 orders 13| 2+6+4 2+2 6+8 1+5+4 4+4 10+4 3+3 10+4 2+5+4 2+6 8+8 4+4 8+10+4
20.1   dishes 26   customers 12              wait 23  next 3.6  first 3             | 7+7 4+4 2+10+4 3+10 9 2+6+4 3+3 10+4 7+7+4 2+3 2+9+4 2+4
20.2   dishes 41   customers 18  no-burning  wait 23  next 3.6  first 2             | 5+7 2+10+4 2+6 7+7 4+4 2+2+4 3+10 5+5+4 2+6 3+9 10+10 2+2+4 7+10 7+4 2+2+4 9+9 1+10+4 1+4
20.3   likes 17    customers 18  no-burning  wait 23  next 3.8  first 2.5           | 9 3+4 2+6 10+4 8+8+4 3+3 6+6 4+4 10+4 2+2+4 9+9 10+10+4 2+6 2+6 3+8 3+9+4 8+7 5+7+9
21.1   coins 699   seconds 60    no-loss     wait 23  next 3.6  first 2.5  orders 14| 2+7+10 10+4 4+4 3+9+4 1+5 2+2+4 6+6+6 4+4 2+2+2 9+10 5+5 2+8+4 2+2 4+4+4
21.2   coins 898   seconds 90    no-loss     wait 23  next 3.6  first 2.5  orders 18| 5+7+9 1+2+3 4+4 4+4 10+10 6+7+9 1+2+3 4+4 5+7+9 10+10+4 5+4 2+6 4+4 3+10+4 5+5 9+9+4 4+4 10+10+4
21.3   dishes 30   customers 13  no-dustbin  wait 23  next 3.7  first 2             | 5+5 2+2+10 10+10+4 5+9 2+3+4 2+6+4 3+8 1+2 10+10+4 5+8 3+3 4+4 9+9+9
22.1   likes 18    customers 20              wait 23  next 3.8  first 2             | 2+3 8+9 10+10+4 3+9 2+2 5+5 2+2+4 10+10 1+2 3+9 3+4 10+4 4+4 9+9 2+3 10+10+4 2+6 2+7 2+10+4 9+9
22.2   coins 799   customers 19  no-burning  wait 23  next 3.8  first 2             | 2+2+4 7+7 4+4 5+5+4 2+2 10+10+4 2+7 4+4 3+9+4 5+5 2+10+4 1+5 2+2+4 6+6 5+5+4 3+4 10+4 9 2+8+4
22.3   likes 18    customers 19  no-burning  wait 23  next 3.8  first 2.5           | 10+10+4 2+7 3+9 10+10 1+5+4 3+3 7+7+4 9+10 3+4 4+4 2+2 7+9 10+4 1+2+3 5+5 10+4 1+2+4 8+8 10+4
23.1   likes 17    customers 19  no-burning  wait 22  next 3.4  first 2.5           | 2+2 6+6+6 4+4 3+9 10+10+4 3+9 1+2 10+10+4 7+7 5+9 4+4 3+10+4 10+4 3+9 5+5+5 7+7+4 2+4 9+10 3+3+4
23.2   dishes 36   customers 15  no-burning  wait 22  next 3.3  first 2             | 4+4+4 10+10 9+10 3+9+4 5+9+4 3+9 1+5+10 4+4 4+4 3+4 6+7+9 10+10+4 4+4 6+6+6 2+2+2
23.3   likes 13    customers 14  no-dustbin  wait 21  next 3.3  first 3             | 2+3 6+9+4 1+2+3 4+4 10+10+4 4+4 10+10 3+9 5+7+9 2+3 2+3+4 8+9 6+7+9 5+9
24.1   dishes 43   customers 19  no-dustbin  wait 23  next 3.7  first 2.5           | 3+3 4+4 6+8+9 2+2 10+10+4 3+9 2+2+4 5+4 5+6+4 4+4 2+2+4 3+7 4+4 10+10 9+9+9 3+3+4 4+4 5+7+4 1+2
24.2   coins 689   customers 13  no-burning  wait 23  next 3.7  first 2.5           | 5+9+4 2+2 4+4 10+10+4 2+2+4 5+8+9 10+10 4+4+4 1+10+4 3+6 9+4 5+6+4 2+3
24.3   likes 14    customers 16              wait 23  next 3.8  first 2             | 4+4 2+2+2 8+10+4 9+9 10+10 1+1 3+9 4+4+4 2+8 4+4 2+7 10+4 3+4 3+9+4 10+10 7+8+10
25.1   dishes 54   customers 22              wait 20  next 3.1  first 2.2           | 6+6+6 3+3 2+10+4 10+10 4+4 8+8+4 2+2+10 6+8 3+4 9+9 3+7+4 2+3+4 10+10 8+8+4 3+10 8+9 2+2+4 10+10 4+4+4 7+7 3+9+4 2+2+4
25.2   coins 1049  customers 20  no-dustbin  wait 22  next 3.3  first 2             | 2+2+2 8+8 10+10 9+9+4 3+4 1+5 2+2+4 6+6 10+10+10 2+6 3+10 4+4+4 1+6 5+6+10 4+4 1+3 1+10+4 2+7 4+4+4 5+8
25.3   likes 19    customers 20              wait 21  next 3.1  first 2             | 2+6 4+4 2+6+4 10+10+10 3+3 4+4+4 5+5 2+2+4 10+10 7+7+4 10+10 2+8 2+2+4 7+10 9+10 4+4 9+9 4+4 3+3+3 1+5+4
26.1   coins 1049  customers 21  no-burning  wait 22  next 3.3  first 2             | 3+3+4 4+4 10+10+4 5+5 6+9 10+4 1+2+4 4+4 1+2 7+7+7 6+10+4 5+5 8+10+4 2+3 2+6 5+6+9 4+4 1+2 5+6+4 2+3 8+7+10
26.2   dishes 42   customers 17  no-dustbin  wait 22  next 3    first 2             | 2+2+2 8+8 3+3+4 10+10 10+10+4 3+9 3+9 4+4+4 2+2+2 7+7 10+10+4 5+10 4+4+4 2+2+2 9+9+9 2+6+4 3+9
26.3   likes 19    customers 19  no-dustbin  wait 22  next 3.4  first 2             | 10+10 2+2+4 5+6+4 3+3 9+9 10+10+10 2+2+4 4+4 2+2 5+7 10+10 7+9+4 7+10 4+4+4 3+3 2+4 9+10+4 5+6+8 10+10
27.1   coins 1399  customers 22              wait 23  next 3.4  first 2             | 2+2+2 7+7 10+10+4 4+4 3+9 2+2+4 6+6 3+3 4+4+4 5+5 10+10+10 2+2+2 4+4 9+9+9 10+10+4 7+7 10+10 3+3+3 5+5 4+4+4 2+3+4 2+8
27.2   dishes 36   seconds 65    no-dustbin  wait 23  next 3.5  first 2.5  orders 14| 2+3 5+9 2+3+4 8+8 2+7+4 2+2 10+10 9+9+4 10+10+4 3+9+4 6+6 2+8 1+5+4 10+10
27.3   likes 10    customers 12  no-dustbin  wait 23  next 3.6  first 2             | 5+5+4 2+7 3+9 1+2 6+6 10+10+4 5+9 1+3 2+10+4 2+2+4 4+4 7+7
28.1   likes 14    seconds 70                wait 23  next 3.6  first 2.5  orders 15| 2+3 5+9 2+10 4+4+4 3+10 9+10 4+4+4 3+9 2+5+4 6+6 9+4 2+2 7+7+10 4+4 2+3+4
28.2   likes 11    seconds 60    no-burning  wait 23  next 3.6  first 2    orders 13| 8+8 2+2+4 3+9 4+4 3+9 10+10+4 2+2 7+7 4+4+4 8+8 10+10 4+4 2+2+2
28.3   dishes 33   seconds 65                wait 23  next 3.5  first 2.5  orders 11| 7+7+7 3+10 10+10 2+2+4 5+6+7 2+8 10+10 3+9+4 4+4+4 2+6+4 2+5
29.1   dishes 47   customers 20              wait 23  next 3.5  first 2             | 9+9 3+3+4 4+4 2+6 10+10+10 6+8 10+10+4 2+2+2 7+7 4+4 5+5 2+7+4 2+2+4 3+7 7+7 3+9+10 2+2 10+10+4 3+9+4 4+4
29.2   likes 18    customers 19  no-loss     wait 23  next 3.6  first 2.5  orders 21| 3+3 6+6+10 10+4 2+2+4 4+4 8+8 4+4+4 2+2 10+10+4 7+7 6+8 3+3 2+5+4 6+8 1+1 10+10 1+1 2+7+4 2+10 9+9+4 3+3
29.3   coins 774   customers 13              wait 23  next 3.5  first 2.5           | 10+10 8+8+4 2+2 7+7+4 3+4 1+2 9+9+4 1+3+4 4+4 3+9 7+7 3+9+10 2+10+4
30.1   dishes 23   customers 10  no-dustbin  wait 23  next 3.5  first 2.5           | 2+2 6+6+4 3+3 4+4 9+9+4 3+6+10 2+6 10+10 1+10+4 3+4
30.2   coins 749   customers 16              wait 23  next 3.5  first 2             | 5+5+5 3+10 6+6 3+10+4 10+10+4 1+1+4 2+6 3+7 10+10+4 5+5 4+4 10+10+4 1+2 4+4+4 2+6 2+5+7
30.3   likes 9     customers 11  no-burning  wait 23  next 3.6  first 2.5           | 2+2 7+7+4 3+8 4+4+4 3+8 9+4 10+10+4 3+3 1+2+3 4+4 6+6+6
31.1   dishes 53   customers 22  no-burning  wait 23  next 3.4  first 2             | 1+2+3 8+8 10+4 3+9+4 10+10+4 2+2 4+4 2+6+10 3+9 2+8+4 10+10+4 2+2 5+8+9 4+4 2+10+4 3+4 9+4 4+4+4 2+2 3+4 8+8+4 3+8+10
31.2   coins 774   customers 16  no-dustbin  wait 23  next 3.5  first 2             | 6+6+10 2+2+10 2+2 4+4+4 5+5+5 3+4 2+4 9+4 10+10+4 7+7 7+9 4+4 2+2+10 3+10 9+4 4+4
31.3   likes 10    customers 12              wait 23  next 3.6  first 2             | 2+8 4+4 2+8+4 10+10+4 5+10 3+4 2+2+4 9+9 1+10+4 2+10 4+4 5+6+10
32.1   dishes 33   customers 14              wait 23  next 3.4  first 2.5           | 1+2 6+7+4 2+3+4 4+4 9+9 1+1+4 2+10+4 9+9 3+3 4+4+4 8+8 10+10+4 2+6+4 1+5
32.2   coins 1499  customers 24  no-dustbin  wait 23  next 3.4  first 2.5           | 2+2+4 8+8 2+2+6 10+10 9+10+4 8+8+4 4+4 2+6 3+9 10+10+4 3+10+4 3+9 5+5 2+6+4 2+7 7+7+4 2+2 4+4+4 8+8 10+10+4 7+7 3+3+4 9+10+4 10+4
32.3   dishes 22   customers 11  no-dustbin  wait 23  next 3.3  first 2             | 10+10 3+9 2+7 6+6+4 4+4 3+10 9+10 3+9 2+2 8+8 10+10+4
33.1   dishes 33   customers 14              wait 23  next 3.3  first 3             | 5+8+9 1+2+3 10+10 4+4 3+9+4 4+4 10+10+4 3+3 9+9 1+5+4 3+10 9+10 10+10+4 2+2
33.2   dishes 38   customers 16  no-burning  wait 23  next 3.4  first 2.5           | 6+8 4+4 1+2+3 2+2 9+9 2+10+4 10+10+4 1+5 2+4 2+10+4 3+3 6+4 9+9+4 2+10 2+8+4 8+8+4
33.3   dishes 23   customers 10  no-dustbin  wait 23  next 3.3  first 2             | 4+4 3+3+10 7+7+7 10+10 3+3+4 3+9+4 5+5 2+6 1+1+4 9+10
34.1   likes 13    customers 16  no-dustbin  wait 23  next 3.6  first 2             | 4+4 10+10 6+6+10 1+2+4 9+9 1+2+4 4+4 1+1 3+9 5+10+4 3+10 1+1+4 6+6 2+4 10+10+4 3+3
34.2   likes 14    customers 15  no-dustbin  wait 23  next 3.5  first 2             | 3+9 3+9 1+2+4 6+6+4 10+10 3+9 4+4 6+6+6 3+10 4+4+4 2+8 2+8+4 5+10+4 2+2 9+9
34.3   likes 9     customers 11  no-burning  wait 23  next 3.6  first 2             | 1+2+3 4+4 5+6+7 2+7 7+7+4 10+10+10 4+4 3+3 5+5+10 1+1 9+4
35.1   dishes 49   customers 20  no-dustbin  wait 23  next 3.3  first 2             | 2+2+2 4+4 10+10+4 9+9 6+10+4 1+1+1 5+9 10+10+4 3+9 3+9+4 4+4 6+6 2+2+4 2+3 10+10+4 8+9+4 2+4 7+7 3+3+4 3+9
35.2   dishes 31   customers 13  no-burning  wait 23  next 3.3  first 2             | 5+5 4+4+4 2+2 7+7+7 3+3+10 7+7+4 8+10 10+10 3+9+10 10+4 2+6 2+7 3+9+4
35.3   dishes 19   customers 10  no-burning  wait 23  next 3    first 2             | 3+10 3+9 2+5 2+10 5+9 9+10 1+10 3+3+4 4+4 10+10
36.1   dishes 26   customers 11              wait 23  next 3.3  first 2             | 6+7 7+10+4 2+2+10 4+4 1+10+4 4+4 2+2 5+9+4 2+7+4 1+10 3+9
36.2   coins 624   customers 11  no-dustbin  wait 23  next 3.4  first 2             | 1+5 2+2+4 8+8 9+10+4 2+2 7+10+4 6+6 3+3+4 1+10+4 1+10 3+9
36.3   likes 9     customers 11  no-burning  wait 23  next 3.5  first 2             | 3+9 6+6+4 3+4 2+2+4 4+4 8+8 1+10 2+6+4 9+9 2+4 3+10+4
37.1   coins 789   customers 12  no-dustbin  wait 22  next 3.3  first 2.7           | 4+4 3+8 3+9+4 2+2 6+6+6 10+10 3+3+4 2+10 9+9+9 2+10+4 2+7 3+9+4
37.2   dishes 31   customers 14  no-dustbin  wait 21  next 3    first 2             | 5+10 3+9 9+10 3+3+9 6+4+4 3+3 8+9 10+10+10 2+4 9+4 10+10 3+3 5+9 2+2+2
37.3   likes 10    customers 12  no-dustbin  wait 19  next 2.9  first 2             | 1+8+9 3+3+4 2+3+10 10+10+4 10+4 2+2 3+9+4 3+8+7 2+8 3+9 10+10 5+6+8
38.1   likes 15    customers 16  no-loss     wait 23  next 3.6  first 2.5           | 3+10+4 9+10+4 10+4 2+6 9+9 3+9+4 2+2 3+10 4+4+4 5+9 2+6 9+9 10+10 3+3+4 1+5 4+4+4
38.2   likes 19    customers 21  no-loss     wait 23  next 3.5  first 2             | 4+4 7+7 3+3+3 10+10 4+4+4 9+9 1+2 3+4 3+10+4 5+5 6+10+4 2+2 7+7 4+4+4 10+10 4+4 5+6+9 3+3 10+10+4 9+4 2+10+4
38.3   likes 10    customers 12  no-loss     wait 23  next 3.5  first 2             | 2+2+4 8+8 3+3 9+4 10+10+4 2+8 5+8+4 4+4 9+9 10+10 3+3+4 6+6+4
39.1   coins 749   customers 12  no-burning  wait 22  next 3.1  first 2             | 1+6+4 3+9 4+4+4 1+3 8+8+10 2+2+3 10+10 6+8+9 4+4 2+9+4 10+10+4 1+5+4
39.2   dishes 46   customers 19              wait 21  next 3    first 1.8           | 3+9 8+8 2+2+4 4+4 10+10+4 3+3 9+9+9 4+4 3+9+4 2+8+4 5+5+10 2+2+10 4+4 9+9 2+7 3+3+4 7+9 1+2+3 4+4
39.3   likes 20    customers 21              wait 21  next 3    first 2.5           | 6+6 2+2+2 10+10 8+8 3+3 4+4+4 10+10+10 7+7 2+2 3+3 4+4 9+9 3+3 10+10+10 4+4+4 8+8 2+2 2+3+4 5+5 3+9 4+4
40.1   dishes 34   customers 14  no-burning  wait 22  next 2.9  first 2             | 10+4 8+10+4 8+10 3+3+4 2+2 3+3 1+3+4 9+9 4+4 5+5+10 6+7+9 8+8 6+7+9 10+10+10
40.2   coins 624   customers 10  no-burning  wait 22  next 3    first 1.8           | 6+7+4 9+4 2+3 2+7+4 10+10 2+3+4 4+4 5+9 2+2 8+10+4
40.3   dishes 43   customers 17  no-loss     wait 21  next 3    first 2             | 4+4+4 10+10+10 2+6 10+10 8+8+4 3+10 5+5 3+9+4 2+2+4 10+10 2+6 3+9 2+2+10 1+1+10 4+4 9+9+9 10+10+4
)";
