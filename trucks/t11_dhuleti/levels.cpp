/*
 * Lists the shifts of the Dhuleti truck as one block of text, three for each of thirty levels.
 * menu() in config.cpp puts this text into the truck's tables. A row gives the level and shift, a
 * goal in dishes, coins or likes, a limit in customers or seconds, at times a rule such as
 * no-burning, then the pacing numbers and, after the bar, the orders in sequence. Dish numbers are
 * short forms of the ids in menu(), so 8 means dish 508. A dish appears only from the level that
 * unlocks it: 11 is first ordered in 16.1, and dish 511 opens at 16.
 */
#include "trucks/t11_dhuleti/config.h"

// Spaces part the customers' orders and a plus joins the dishes of one order, up to three, with
// repeats allowed. Row 1.1 has 6 customers and six orders: 1, 2+8, 1, 1+8, 2 and 8. That is eight
// dishes for a goal of six. Rows limited by seconds state the length of their list as orders, as
// 5.1 does with 15. So do 19.3 and 25.2, whose lists differ from their 16 customers, with 15 and
// 17 orders. Keep these counts in step when editing a list. The raw string begins with a line
// break, so its first line is empty.
const std::string_view T11_PTCfg::levels = R"(
1.1    dishes 6    customers 6               wait 23  next 5.5  first 3             | 1 2+8 1 1+8 2 8
1.2    dishes 7    customers 6               wait 23  next 5.5  first 3             | 1 2+8 1 1+8 2 8
1.3    dishes 6    customers 6               wait 23  next 5.5  first 3             | 1 2+8 1+8 1 2 8
2.1    coins 59    customers 7               wait 23  next 5    first 2             | 2 1+8 8 2 8 2+8 1
2.2    coins 75    customers 8               wait 23  next 5.25 first 3             | 2+8 1 8 1+2 8 1 2 8+8
2.3    coins 101   customers 8               wait 23  next 5.5  first 2             | 2 1+8 8 2+8 1+1 8 2 2+8
3.1    coins 98    customers 8               wait 23  next 4.8  first 2.5           | 3 8 1+1 8 3+8 3 4+4 8
3.2    coins 124   customers 9               wait 23  next 4.6  first 2             | 3+8 1 3+8 4+8 8 4+8 4 2+2 8
3.3    coins 149   customers 10              wait 23  next 4.6  first 2             | 3+4 4+8 8 4 2+8 8 3 8 1+1+8 4
4.1    dishes 11   customers 9               wait 23  next 4.6  first 3             | 2+2 8 4+4 8 1+1 4 8+8 3 3
4.2    dishes 13   customers 10              wait 23  next 4.4  first 2             | 1+1 2+8 2+8 8 4+4 8 3 8+8 8 3+4
4.3    dishes 15   customers 10              wait 23  next 4.2  first 3             | 1+3+8 8 3+4 8+8 4 2+8 8+8 2 1+3 4
5.1    coins 249   seconds 60                wait 23  next 4.2  first 3    orders 15| 5+8 2+5 2+8 8+8 4+4 5+8 8 1+1 8+8 4 4 1+3+8 5 8 2
5.2    dishes 16   customers 11  no-burning  wait 23  next 4.1  first 2.5           | 5+5+8 8 1+1 3+8 8+8 4+4 8 5+8 2+2 8 5+8
5.3    dishes 14   customers 11  no-burning  wait 23  next 4    first 2             | 8+8 3+3 8 5+5 8+8 1+1 8 5+8 4+8 2+8 8
6.1    coins 299   seconds 70    no-loss     wait 23  next 3.8  first 3    orders 15| 9+8 2+5 9 5+4 4+9 9 2+2 9+8 4 3+9 9 2+9 1+1 9+8 4+4
6.2    coins 274   seconds 60    no-loss     wait 23  next 3.8  first 2    orders 15| 5+8 2+9 1+1 9 5+3 4+8 8 3+4+9 5+9 2+2 8+9 1+4 8 3+8 5+3+9
6.3    coins 254   customers 14  no-dustbin  wait 23  next 3.8  first 2             | 3+9 1+1 5+8 8 2+2 4+9 8+9 4+8 5 1+1 9+8 3+3+8 4+9 3+5
7.1    dishes 21   customers 12              wait 23  next 3.8  first 3             | 3+3 5+8 9+9 5+3 4+9 4+4 8+9 1+1 2+8 2+9 4 9+9
7.2    dishes 24   customers 13  no-burning  wait 23  next 3.7  first 2             | 2+2+8 9 5+5 3+3+9 1+1 4+9 3+5+9 4+8 4+9 9+8 2+4 9 5+8
7.3    likes 10    customers 12  no-burning  wait 23  next 3.9  first 2.5           | 2+2+8 8+9 4+4 5 5+9 3+3 5+8 9+9 1+4 1+8 8+9 1+1
8.1    coins 424   customers 13  no-burning  wait 23  next 3.75 first 2.5           | 6+9 6+8 8+9 5+5 1+8 2+2+9 7 6+6+8 9+8 4+7 3+9 3+8 1+4
8.2    coins 399   customers 14  no-dustbin  wait 23  next 3.5  first 2             | 6+8 2+2+8 4 9+9 6+6 4+9 7+8 8+8 3+3 3+4 5+5+9 7+9 9+9 4+7
8.3    dishes 26   customers 14              wait 23  next 3.6  first 2             | 6+6 7+8 9+9 4+7 1+9 5+5 7+8 3+8 9+9 3+4 4+9 1+1+9 8+8 7+4
9.1    coins 549   seconds 70                wait 23  next 3.8  first 2    orders 15| 6+6 9+9 2+2 7+4+8 8+8 1+3 3+9 4+8 1+4+9 8+9 8+8 1+4 9+8 7+7+9 3+3
9.2    likes 12    customers 15  no-burning  wait 23  next 3.7  first 2             | 1+1+8 2+9 5+9 4+8 3+4 9+9 6+6 8+8 1+9 7+4+8 1+1 5+8 4+9 4+8 8+9
9.3    likes 11    customers 14              wait 23  next 3.7  first 2.5           | 3+3+8 6+8 9 6+7+8 1+1 9+9 4+4 1+1+9 8+8 7 2+5+8 5+9 7+9 2+9
10.1   coins 574   customers 15              wait 23  next 3.7  first 3             | 3+6 4+9 9+8 1+8 7+4 2+8 7+7 9+8 4+4 9+8 6+6+8 3+3 9+9 1+4+8 7+9
10.2   dishes 27   seconds 70                wait 23  next 3.5  first 3    orders 14| 2+2+8 5+8 9+9 4+7 3+9 6+9 8+8 7+4+8 1+1 2+9 1+7 9+9 1+4+9 6+8
10.3   dishes 28   customers 14              wait 23  next 3.5  first 2             | 9+9 1+2+4 4+9 8+9 6+6 3+4 9+8 9+8 4+8 1+6+7 1+1 8+9 1+9 7+7
11.1   coins 439   seconds 75                wait 23  next 3.7  first 2    orders 16| 8+9 2+6+8 5+9 4+9 7+4 8+9 6+9 6+7 8+8 3+3 4+9 5+5+8 9 7+7 6+3+8 1+8
11.2   coins 579   seconds 80    no-burning  wait 23  next 3.5  first 2.5  orders 18| 2+2+8 4+9 8+8 6+6 7+8 1+1+9 4+4 8+8 5+5 7+9 5+3 9+9 7+9 8+8 4 3+3+9 1+1+8 9+9
11.3   dishes 25   customers 13              wait 23  next 3.5  first 2             | 2+5 2+5+8 1+1 9+9 4+8 5+8 9+9 1+7 1+4 8+8 6+9 3+3 7+9
12.1   dishes 31   customers 15  no-dustbin  wait 23  next 3.5  first 3             | 10+8 1+3+9 8+9 1+6 10+8 4+4 1+9 5+10 8+8+8 2+5 7+9 4+10+8 3+3 8+9 1+7
12.2   coins 599   seconds 65    no-dustbin  wait 23  next 3.5  first 2    orders 15| 1+6+7 10 9+8 1+2+4 10+9 6+2 10+9 4+7+9 8+9 4+7+8 1+8 10+8 5+5+9 1+10 4+7
12.3   dishes 33   customers 15              wait 23  next 3.6  first 2             | 1+6+9 1+2 10+8 4+9 3+8 5+5+8 3+4 10+9 8+8 6+7+9 10+8 3+4+8 2+9 6+10 5+7+8
13.1   coins 749   seconds 80                wait 23  next 3.5  first 3    orders 18| 6+7+8 10+8 4+4+9 2+9 10+8 5+7 8+9 2+2+8 10+9 4+10 3+3+9 1+8 6+6 7+10+9 8+9 4+4 7+10+9 7+9
13.2   coins 769   customers 17              wait 23  next 3.5  first 2             | 6+3+9 4+10 8+9 6+3+8 7+8 10+10 7+9 4+4+9 7+8 5+2+10 4+4 8+9 1+1+9 10+8 4+7 5+8 4+7+9
13.3   likes 14    customers 16              wait 23  next 3.5  first 2             | 8+9 5+10 1+2+4 2+9 5+10+8 7+8 3+3+9 4+10 1+1 9+9 7+8 10+9 2+8 6+10+8 7+7 4+4
14.1   dishes 38   customers 17              wait 23  next 3.5  first 2             | 1+1 4+7+9 8+9 10+9 4+4+4 7+10 9+8 6+7+9 3+10+8 3+3 10+9 4+4 9+8 7+7+8 10+10+8 5+5+9 1+4
14.2   coins 724   seconds 90    no-loss     wait 23  next 3.5  first 2    orders 20| 9+9 1+4+7 10+8 3+6 1+10+9 4+7 4+10+9 10+9 7+8 2+2+2 6+9 10+10+9 6+7 2+4 5+10+9 2+7 8+9 6+4+9 4+4+8 7+10
14.3   dishes 39   customers 18  no-dustbin  wait 23  next 3.5  first 2.5           | 7+7 10+8 4+4+9 1+1+1 8+9 10+8 3+8 7+9 6+6+10 1+4 2+8 2+4+10 9+8 5+3 10+10 4+4+9 1+6+8 7+9
15.1   coins 674   customers 16  no-burning  wait 23  next 3.5  first 2             | 2+4+8 5+7 8+9 3+10+9 1+1 6+8 7+8 4+7+9 10+8 4+9 4+4+4 10+9 3+3+8 4+9 7+7+10 8+8
15.2   coins 699   seconds 75    no-dustbin  wait 23  next 3.5  first 2    orders 18| 2+4+9 10+8 7+7+7 9+9 10+9 4+4+9 9+8 7+4+10 1+1 8+9 1+7 1+2+8 8+8 3+10+8 4+9 7+9 8+8 1+1+10
15.3   dishes 35   customers 16  no-dustbin  wait 23  next 3.5  first 1.5           | 2+5 10+9 3+6+9 8+8 4+7 4+7 10+8 8+9 2+2+9 1+1 4+10 9+9 6+6+10 1+7+8 4+7 8+8
16.1   coins 799   customers 18              wait 23  next 3.4  first 2.5           | 11+8 5+2+9 7+4 11+11+9 9+8 1+3+4 10+8 8+8 7+7 2+2+11 1+1+9 8+9 6+6 4+7+8 10+9 11+11 4+4+4 7+8
16.2   coins 994   seconds 90    no-burning  wait 23  next 3.4  first 2    orders 20| 2+2+9 8+8 6+6 11+11 9+9+9 7+7+7 10+8 5+5 3+3+8 9+9 8+8 7+7+7 2+2+9 10+9 4+4 6+6+8 11+8 1+1+9 3+3 8+8+8
16.3   dishes 31   customers 13  no-dustbin  wait 23  next 3.4  first 2             | 10+11 1+1+8 6+7 3+4+9 8+9 7+9 4+4+10 11+11 1+1 8+9+8 7+11+8 2+6+9 5+5
17.1   coins 965   customers 19              wait 22  next 3.4  first 2             | 1+9 6+3+10 10+8 4+8 3+3 6+6 10+11 5+7+9 2+6 4+10+8 6+2 5+11 10+9 2+4+9 5+2 6+4 10+11+8 6+2+9 1+1
17.2   coins 949   customers 20  no-burning  wait 22  next 3.3  first 2.5           | 3+3 10+10 8+9 11+11 5+5+8 2+2 8+9 1+1+1 9+8 6+6 2+2 11+11 9+9 4+4+4 5+5 6+6 8+8 10+10+10 6+6 9+9
17.3   dishes 25   customers 11  no-dustbin  wait 21  next 3.1  first 2             | 7+4+9 10+11 4+7 4+4+8 9+11 9+8 1+7+4 11+9 7+4 1+11 7+11+8
18.1   dishes 41   customers 19              wait 23  next 3.4  first 2.5           | 2+5 4+7+9 11+9 7+10 8+8 6+3 4+9 6+7+8 11+8 1+1 3+10+9 5+3 8+9+8 4+7 5+5 11+9 1+10 10+9 2+4+8
18.2   dishes 44   customers 20  no-loss     wait 23  next 3.4  first 2.5           | 10+11+8 1+6 6+7+9 4+8 2+8 5+11 3+9 7+7+8 5+3 4+11+9 10+9 9+8 3+5 5+11 4+11+9 1+1 8+9 2+2+9 4+11 7+10+9
18.3   dishes 32   customers 15  no-burning  wait 23  next 3.3  first 3             | 10+9 1+6+7 9+9 2+2+8 4+8 11+11 4+7 10+8 3+4+9 6+3 6+7 1+1+8 11+8 2+4 1+10
19.1   dishes 35   seconds 70    no-dustbin  wait 21  next 3.2  first 2    orders 15| 4+7 4+11+8 8+11 4+7 4+11+9 4+9 9+8+11 7+11+9 5+6+7 11+9 2+4+11 6+7+8 11+9 1+2+4 8+9
19.2   dishes 49   customers 20  no-dustbin  wait 21  next 3.2  first 2             | 7+4+8 4+4 11+11 7+9 4+4+8 7+8 4+11+9 7+8+11 7+4 11+11 4+4+9 8+8+11 6+7 4+7+9 11+11 6+7+8 4+4 11+11+9 4+8 7+7+7
19.3   likes 14    customers 16  no-burning  wait 21  next 3.1  first 2.5  orders 15| 7+4+11 8+9 7+11 4+4+4 8+9 10+11+8 5+7 1+5+9 9+9 3+4+11 5+6+11 11+9 2+4+8 8+9 6+7+11
20.1   likes 16    customers 18  no-burning  wait 22  next 3.2  first 2             | 2+4 6+5+9 8+9 11+8 7+4 10+8 3+6+9 3+4 10+9 6+6+8 10+9 4+7 3+6+8 9+8 4+11 4+7 7+9 10+9
20.2   coins 774   seconds 75    no-loss     wait 21  next 3.1  first 2    orders 15| 1+6 3+10+8 1+10+9 1+5+7 10+9 9+8 10+9 1+3+4 1+6 2+3+10 9+8 1+1+11 6+9 9+9 2+2+8
20.3   dishes 30   customers 13  no-dustbin  wait 21  next 3    first 2             | 5+7 2+4+8 11+11 8+9+8 11+9 4+4+4 7+4+8 7+8 4+7 11+11 9+8 7+11 7+4+9
21.1   coins 1009  seconds 90    no-dustbin  wait 23  next 3.3  first 2    orders 15| 3+3+8 6+6 11+8 4+11+9 4+8 7+7 2+6+8 8+9+8 6+6 2+2+8 10+11 4+4+9 7+7 1+11+9 8+9
21.2   dishes 34   customers 15  no-burning  wait 23  next 3.1  first 2             | 10+10+9 1+1+10 7+4 9+9 1+4 2+2+8 1+7+9 11+8 4+4+4 9+9 10+8 8+8 10+9 7+7+7 3+5
21.3   coins 694   customers 13              wait 23  next 3.2  first 2             | 7+4 1 11+11+8 9+9 3+3+3 6+6+9 11+9+8 10+8 7+7+9 11+11+8 4+7 2+2+8 8+9+8
22.1   coins 817   customers 16              wait 23  next 3.3  first 2             | 8+9 3+3+10 6+6 10+10+9 1+4+9 6+7 2+4 11+11+9 7+4 1+10+8 3+3 5+5+8 8+9 4+10+8 1+2+11 7+7
22.2   coins 879   customers 18  no-dustbin  wait 23  next 3.3  first 2             | 4+9 1+1+1 11+8 7+7 2+11 6+6+8 2+10+8 7+8 4+11+9 7+7 8+9 2+2+2 9+11 4+4 5+10+9 5+7+9 1+10+9 1+3
22.3   dishes 28   customers 12  no-burning  wait 23  next 3.3  first 1.5           | 2+5 2+4+8 10+10 9+8+9 11+11 1+1+1 8+8 4+7 7+8 4+11+9 6+6+9 4+10
23.1   likes 17    customers 19              wait 23  next 3.4  first 2             | 5+5+8 2+10 4+7 10+10 9+8+9 2+5 11+8 1+1+1 8+9 11+8 2+2+2 5+8 1+5+7 11+11 9+9 10+8 7+4 11+11 1+1+8
23.2   dishes 33   customers 15  no-dustbin  wait 23  next 3.1  first 2             | 1+1 10+11+9 4+7+8 1+3 1+6+9 8+9 3+6 7+11+8 11+11 7+4 6+6+6 4+9 1+1+8 8+8 11+11
23.3   dishes 32   customers 14  no-burning  wait 23  next 3.2  first 2             | 9+8+9 1+1 10+8 11+9 1+2+4 10+10 1+5+7 8+9+8 9+8 4+7 5+5+8 1+6+7 10+11 8+9+8
24.1   coins 924   customers 18  no-burning  wait 23  next 3.2  first 2             | 8+9 2+2+8 7+7 11+11+8 4+4 8+9+8 11+8 10+9 7+7+7 6+6 3+6+8 4+4+9 8+9 7+4+9 10+8 7+11+8 1+5+7 11+9
24.2   coins 699   customers 14              wait 23  next 3.2  first 2             | 1+1 4+10+9 11+11 4+4 7+7+7 8+9 3+11+8 4+8 3+6+9 6+11+8 4+7 6+2+10 9+8 11+11+9
24.3   likes 17    customers 20              wait 23  next 3.3  first 2             | 1+1 8+9+8 10+10 2+2 6+6+8 4+4 1+1 3+10+9 10+11 9+8 5+5 8+9 7+7+9 2+2 6+2+8 11+11 7+4 10+8 3+8 1+1+9
25.1   dishes 37   customers 15              wait 23  next 3.2  first 2             | 9+8+9 3+3+3 4+11+8 7+4 1+11+8 8+8 11+11+9 5+5 10+10 4+4+4 7+7+7 10+9 11+8 1+1+8 6+6+6
25.2   likes 14    customers 16              wait 23  next 3.3  first 2    orders 17| 2+7 3+10+9 2+8 4+11+9 6+6 10+11 1+8 7+7+7 8+9+8 10+11 5+5 2+2+9 4+4+8 10+9 9+8 1+1+1 11+11
25.3   likes 12    customers 14              wait 23  next 3.2  first 2             | 1+1 11+11 8+8+8 3+4+9 6+7 10+10 4+7+8 2+11+8 1+1 9+9 8+8 6+2 11+9 6+7+10
26.1   dishes 31   customers 13              wait 23  next 3.1  first 2             | 1+1+1 8+9 7+7+7 9+8 11+11+9 4+11+8 2+2 5+5+5 11+11 4+8 3+3+9 7+4 10+11+8
26.2   dishes 35   customers 14  no-dustbin  wait 23  next 3.2  first 2             | 11+11+8 4+4+4 9+9 6+6+6 8+8 10+11+9 10+10 2+2+2 7+7+7 8+9+8 9+8+9 11+11 1+2+4 5+11+9
26.3   likes 16    customers 18              wait 23  next 3.2  first 2             | 6+3 10+11 6+3+9 8+9+8 4+7 1+1+1 11+9 5+10+8 4+7 1+1 4+11+8 1+7+9 9+8 10+11 2+6 2+2+8 6+6 10+10+9
27.1   coins 744   customers 12  no-dustbin  wait 21  next 2.7  first 3             | 2+6+8 5+3 8+9 3+11+8 8+9 5+6+7 10+11 1+3+2 6+6 10+10+9 10+10 9+8+9
27.2   coins 716   customers 11  no-dustbin  wait 21  next 2.4  first 2             | 5+3+8 8+9 10+10+10 9+8+9 10+11 1+6+5 10+10+8 1+3+2 9+8 8+9+8 10+10+10
27.3   likes 14    seconds 70    no-loss     wait 21  next 3    first 2.5  orders 15| 9+8+9 10+11 1+4+7 7+11+11 1+5+7 3+11+8 9+9+11 8+8 4+11+11 4+9+11 6+7+8 9+8 5+8 1+3+5 11+8
28.1   likes 15    customers 18  no-dustbin  wait 23  next 3.2  first 2             | 1+2+4 10+9 1+6+7 8+9 11+8 6+2 1+11+9 7+4 1+10+9 7+8 4+4+4 11+8 1+10+9 7+7+8 5+3 11 2+7+11 1
28.2   coins 774   customers 13  no-burning  wait 23  next 3.1  first 2             | 2+2+2 10+11 7+7+9 9+8 11+11+8 1+6+7 7+10 3+11+9 8+8 4+4+4 3+5 9+8+9 10+11
28.3   likes 11    customers 13              wait 23  next 3.1  first 2             | 11+11 4+4+8 7+8 10+10+9 4+7 1+1 8+8 2+2+9 10+11 1+6+7 7+10+8 5+11 4+4
29.1   coins 624   customers 10  no-dustbin  wait 23  next 2.8  first 2             | 10+10+10 6+5 1+1+1 8+8+8 2+2 9+9+9 1+6+5 11+11 1+3+2 11+8+11
29.2   likes 17    customers 18  no-dustbin  wait 21  next 2.9  first 2             | 3+3 11+11+11 5+7 8+8+9 11+11+11 4+4+4 5+6+7 1+9 9+8 4+4+4 10+10 7+7 6+6+6 8+9+8 11+11 2+2+2 9+8+9 4+7
29.3   dishes 30   customers 10  no-loss     wait 21  next 2.6  first 2             | 1+6+5 7+11+11 4+4+4 7+4+9 8+9+8 7+10+11 4+7+11 8+9+8 11+11+11 7+7+7
30.1   likes 14    customers 14              wait 21  next 3    first 2             | 6+7 7+11+9 7+7+8 11+11 9+8 7+7+7 6+11+9 11+11 5+2 4+8+11 7+7 6+11+8 1+4+7 10+11
30.2   coins 584   customers 10  no-dustbin  wait 22  next 2.75 first 2             | 1+2+8 1+6 4+7+9 10+10+10 9+9 10+8+8 1+3+2 10+10 1+1+10 10+9+8
30.3   likes 13    customers 14  no-dustbin  wait 22  next 3    first 2.25          | 5+2 3+6+9 8+8+11 4+4+9 11+11 10+11+9 1+7+4 4+11+9 8+8+11 7+7+7 11+11 4+4+11 9+9+9 11+11+11
)";
