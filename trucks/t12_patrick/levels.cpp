/*
 * Holds the ninety level rows of the St Patrick truck as one block of text, three for each number
 * from 1 to 30. A row gives a goal, a limit by customers or seconds, sometimes one extra
 * condition, the timings and, after the bar, the orders in sequence. Dishes are written without
 * their leading 5 and zeros, so 7 is dish 507 and 11 is dish 511. A dish must not be ordered
 * before the menu unlocks it: 6 first appears in 5.1, 7 in 6.1 and 11 in 15.1.
 */
#include "trucks/t12_patrick/config.h"

// Blanks part the orders and a plus joins dishes within one, up to three. Row 1.1 has seven orders
// for its 7 customers, holding 1 + 2 + 1 + 1 + 2 + 1 + 2 = 10 dishes against a goal of 8. Rows
// limited by seconds give the length of their list as orders, such as 15 in 7.1, and 30.1 has
// both, with 13 customers and 14 orders. Keep these counts in step when editing a list. The text
// opens with a line break, so its first line is empty, and a bar may follow a number without a
// blank.
const std::string_view T12_PTCfg::levels = R"(
1.1    dishes 8    customers 7               wait 23  next 5.1  first 3             | 1 2+5 1 5 2+2 1 1+5
1.2    dishes 9    customers 7               wait 23  next 5.1  first 3             | 2 5 2 1+1 1+5 2+5 1+2
1.3    dishes 9    customers 7               wait 23  next 5    first 2.5           | 5 2+2 5 1+1 5+5 2 1+2
2.1    coins 99    customers 7               wait 23  next 4.9  first 2             | 1+1 5 2+2 5 1+2 2+5 5
2.2    coins 109   customers 8               wait 23  next 4.75 first 2             | 1+5 5 2+2 5 1+5 5+5 2+2 1
2.3    coins 149   customers 9               wait 23  next 4.5  first 3             | 5+5 1+2 5 1+5 2+2 1+5 1+5 2 1+5
3.1    dishes 10   customers 8   no-loss     wait 23  next 4.7  first 3             | 3 3+5 5 1+1 3+5 3 5 4+5
3.2    dishes 11   customers 9   no-loss     wait 23  next 4.7  first 2             | 3+3 5+5 4 5 1+1 3+3 5 4+5 3
3.3    dishes 13   customers 9   no-loss     wait 23  next 4.6  first 2             | 4+5 1+1 5 3+3 1+5 5+5 4+4 5 2
4.1    coins 149   customers 9               wait 23  next 4.6  first 2             | 3+3 5+5 4 1+1 5 4 5 2+2 4+5
4.2    coins 199   customers 9               wait 23  next 4.6  first 2             | 1+1+5 4 5+5 2+2 1 4+5 1+1 3+5 5
4.3    coins 198   customers 10              wait 23  next 4.5  first 2             | 3+3 5 4+4 5+5 1+1+1 5 4+5 2 4 4+5
5.1    likes 7     customers 10              wait 23  next 4.5  first 2             | 6 1+1+5 2 6 4+4 5 1+5 3+3 6 4+5
5.2    likes 8     customers 11              wait 23  next 4.5  first 2             | 2+2 6 1+1 4+5 6 3+3+3 5 4+5 1+5 2+6 1+5+5
5.3    likes 9     customers 12              wait 23  next 4.5  first 2             | 6 3+3 4+5 6 2+2+2 5+5 1+1 4+5 3+5 3+6 2+5 3+3
6.1    dishes 17   customers 10              wait 23  next 4.3  first 3             | 7 5+7 7+5 2+4+6 7 2+2 5 7+6 7+7+7 7+5
6.2    dishes 21   customers 12              wait 23  next 4.1  first 2             | 1+7 5+5 7+7 3+5 3+4 6+6 7+7 7+5 4+7 5+5 2+7 4+5
6.3    dishes 20   customers 11  no-dustbin  wait 23  next 4.1  first 2             | 2+2 7+6 7+7 5+5 3+3 7+7 6+6 4+7 7+5 2+5 1+7
7.1    coins 499   seconds 70                wait 23  next 4    first 2    orders 15| 7+5 1+5 2+7 5+6 4+4+4 6 7+5 7+7+5 6 4+4 3+7+5 7+5 3+3 5+5 4+7
7.2    coins 474   seconds 60    no-dustbin  wait 23  next 3.8  first 2    orders 12| 1+1+5 7+7 5+5 2+2 7+6 7+7+5 5+6 3+3 7+7 5+5 1+3+4 6+6
7.3    dishes 29   seconds 70                wait 23  next 3.8  first 2    orders 14| 4+4 5+5 2+2+6 7+5 7+5 4+5 7+7 6 3+3+3 5+6 7+7 4+5 5+6 1+7
8.1    dishes 23   customers 12  no-loss     wait 23  next 4    first 3             | 9 7+7+5 6+6 9+9 1+5 4+5 9+5 7+7 5+5+5 7+9 4+5 9+6
8.2    dishes 26   customers 13  no-loss     wait 23  next 3.8  first 2             | 9+9+5 6 7+9 5+5 3+3+3 9+5 6+6 9+9+9 4+5 2+5 4+6 9+5 1+7
8.3    likes 10    customers 13  no-dustbin  wait 23  next 3.9  first 2             | 2+2 9+5 9+5 4+4 6+6 2+9 9+5 4+4 5+5 3+9 6+6 9+9+9 4
9.1    coins 549   customers 14  no-burning  wait 23  next 3.9  first 2             | 7+7 9+5 3+3+5 6+6 3+9 3+9 5+5 9+9+6 4+5 1+7 4+4 5+5 9+6 1+7
9.2    coins 659   seconds 70    no-loss     wait 23  next 3.8  first 2    orders 15| 4+4 5+5 9+9 5+5+5 2+9 2+5 9+5 6+6 4+4+4 6 7+9 7+5 3+9 6+6 4+5
9.3    likes 13    customers 15              wait 23  next 3.9  first 2.5           | 7+7 5+5 7+9+5 3+4 5+6 7+9 1+3+5 9+5 4+6 2+4 2+9 6+6 1+7 2+5 7+5
10.1   dishes 28   customers 14  no-dustbin  wait 23  next 3.8  first 2.5           | 10+10 5+5+5 7+7 10+5 8+8+5 6+6 9+9 7+5 8 5+6 8+8 10+5 7+10+5 4+6
10.2   dishes 25   seconds 70    no-loss     wait 23  next 3.75 first 2.5  orders 14| 10+10 8 5+5+5 2+4 2+5 4+5 6+6 10+10+10 2+5 6+6 8+8 7+7 5+5+5 1+7
10.3   likes 13    customers 15              wait 23  next 3.8  first 2             | 6+6 1+2+4 2+5 1+1 4+5 3+3 4+5 5+5+5 1+3 4+5 1+1 2+5 2+6 6+6 4+4+4
11.1   dishes 34   customers 15              wait 23  next 3.7  first 2.5           | 3+3+5 10+10 6+6 3+10 3+10+5 5+5 4+8 4+8 5+5+5 2+9 9+9 6+6 2+9+5 8+8 1+5
11.2   dishes 34   customers 16  no-dustbin  wait 23  next 3.6  first 2.5           | 7+10+8 5+5 1+2+4 10+5 6+6 2+10 8+5 4+5 5+5 9+9+9 4+6 5+5 3+3+3 8+5 8+5 4+5
11.3   likes 11    seconds 60                wait 23  next 3.7  first 2    orders 13| 1+1 10+5 8+5 2+10+5 5+5 2+2 8+5 4+5 6+6 9+9+9 3+5 5+5 3+9
12.1   coins 599   customers 15  no-burning  wait 23  next 3.75 first 2.5           | 2+10 4+5 8+5 1+1+5 4+5 10+10 5+6 7+10+8 5+5 2+2 4+5 1+7 5+5 4+8 4+8+5
12.2   coins 659   seconds 80    no-burning  wait 23  next 3.7  first 2    orders 15| 5+5 2+2+6 8 4+4+6 5+5 10+10 3+5 4+5 6+6 8+8+8 4+5 1+7 6 3+3 4+8
12.3   dishes 28   customers 13  no-dustbin  wait 23  next 3.7  first 2             | 2+9+5 4+8 6+6 1+7 2+9 7+6 5+5 4+8+5 1+7 5+5+5 3+10 3+10 6+6
13.1   coins 879   seconds 80    no-loss     wait 23  next 3.6  first 2.5  orders 20| 3+3+3 4+5 6+6 4+4+4 2+5 6+6 4+5 2+2+2 6+6 7+7 10+10+5 7+5 5+5 8+8+8 6+6 9+9 9+5 6+6 2+9 7+9+5
13.2   likes 13    customers 16              wait 23  next 3.7  first 2.5           | 7+7+5 2+5 2+2+5 6+6 10+10 8+5 1+5 6+6 8+8 4+4 5+6 3+3+5 9+5 9+6 1+7 2+9+5
13.3   dishes 32   customers 14  no-dustbin  wait 23  next 3.6  first 2             | 1+1+1 5+5 8+8 2+4+5 5+5 7+9 8+5 4+8 1+7+5 6+6 3+10 3+10+5 5+5 4+8+5
14.1   coins 599   seconds 65    no-loss     wait 23  next 3.6  first 2.5  orders 15| 4+4+5 6+6 8+8 5+5 1+3+4 7+5 3+3 6+6 7+9+8 3+5 8+8 5+5 4+8+5 2+9 6+6
14.2   dishes 37   customers 18  no-dustbin  wait 23  next 3.6  first 2.5           | 4+4 5+5 8+8 1+7 5+5 4+8 6+6+6 2+9 1+7 5+5+5 4+4 8+5 10+5 6+6 1+7 3+3+5 10+5 8+6
14.3   coins 476   seconds 50    no-dustbin  wait 23  next 3.5  first 2    orders 12| 3+6 10+6 4+8 4+5 1+3+4 5+5 7+9+8 6 4+4+6 9+9 5+5 1+7
15.1   coins 899   seconds 90    no-loss     wait 23  next 3.6  first 2.5  orders 18| 11 3+3 9+9+5 4+6 9+11 3+5 7+5 3+9 5+5+5 4+8+11 4+8 4+5 2+10+5 11+5 8+8 4+4 5+5 4+11+6
15.2   dishes 37   customers 17  no-loss     wait 23  next 3.5  first 2             | 2+4 10+8+5 11+5 2+10 4+8+5 5+5 7+7 11+5 8+8+5 6+6 1+4 4+5 5+5+5 7+8 11+5 9+11+5 8+6
15.3   likes 14    customers 16  no-dustbin  wait 23  next 3.7  first 2             | 1+3 7+9+11 11+5 3+9 6+6 4+4 11+5 8+8+6 5+5 2+2 10+10 2+6 8+8 11+5 4+4 3+5
16.1   likes 14    customers 16  no-dustbin  wait 23  next 3.8  first 2             | 3+3+4 11+5 4+4+5 6+6 2+2 1+4 2+11+6 2+4 5+5 9+9 8+11 7+11+6 9+9 6+6 8+5 4+8+11
16.2   coins 899   seconds 75    no-loss     wait 23  next 3.4  first 2    orders 15| 4+8 11+11+5 2+2+2 6+6 10+10+10 11+5 2+10+5 1+11 6+6 4+4+4 11+5 8+8+8 11+5 5+5+5 4+8
16.3   dishes 31   customers 14  no-dustbin  wait 23  next 3.3  first 2             | 1+7 10+11+6 3+3 3+10+11 5+5 11+11 7+7+7 5+6 3+3+3 11+5 9+9 2+11+5 4+6 5+6
17.1   coins 799   customers 19  no-dustbin  wait 23  next 3.6  first 2             | 2+9 4+8+5 11+5 4+5 2+9+5 11+5 7+9+8 6+6 1+3+4 11+5 4+4 9+9+6 11+5 8+8 3+3+5 3+10 5+5+5 4+4+4 8+11+5
17.2   dishes 45   customers 20  no-dustbin  wait 23  next 3.4  first 2             | 1+7+5 11+5 9+9+9 4+5 6+6 4+11 7+7+5 8+5 4+11+5 3+3 7+7+11 11+6 5+5 3+10 4+8 6+6 1+7+11 8+8 11+6 2+2+2
17.3   likes 13    customers 15              wait 23  next 3.7  first 2.5           | 1+4 3+4+5 11+5 3+3+3 6+6 4+11 5+5 7+8 10+11 8+5 7+7+5 8+6 9+11+5 7+8 11+6
18.1   coins 809   customers 16  no-dustbin  wait 23  next 3.2  first 2             | 1+1 4+4+5 11+11 7+7 9+8+5 11+11 3+9 3+9 5+5+6 7+8+8 11+11 1+3+2 11+5 7+10 4+4+5 4+8+5
18.2   coins 989   customers 18  no-dustbin  wait 23  next 3.4  first 2             | 11+5 4+4+5 8+8+5 11+11 1+2 7+9 6+6+6 4+8 4+8 11+11+5 3+3+3 11+5 10+10+10 6+6 4+8+5 10+10 3+3+11 11+6
18.3   likes 12    seconds 60    no-dustbin  wait 22  next 3.4  first 2    orders 15| 3+10+5 1+7 11+11 6+6 7+10+8 4+4 8+8 1+2+2 5+5 4+8 1+7 3+2+6 10+8+5 11+11+5 11+6
19.1   dishes 39   seconds 75    no-dustbin  wait 23  next 3.4  first 2    orders 17| 11+11 9+9+9 3+5 1+2+4 11+5 1+8 4+4 11+6 8+8 5+5+5 11+11 4+8+5 7+7 3+3+11 6+6 7+7 4+5+5
19.2   coins 924   seconds 90    no-dustbin  wait 23  next 3.4  first 2.5  orders 20| 1+11+5 5+5 3+3+11 3+9 6+6 3+2+4 11+5 7+9+10 11+11 1+7+5 4+8 6+6 8+11+5 4+11+6 10+10 11+5 3+3 3+10+5 11+11 6+6+6
19.3   dishes 39   customers 16  no-burning  wait 22  next 3.2  first 2             | 1+3+5 2+4+11 9+8 10+5 10+9+5 7+7 1+2+6 10+9+6 1+7 4+4+6 10+10 7+10+5 2+11 10+6 2+8+6 4+8
20.1   dishes 35   customers 15  no-dustbin  wait 23  next 3.4  first 2             | 8+8+5 11+5 4+4+5 11+11 3+3+5 6+6 7+9+8 11+5 1+7+6 11+5 2+2+6 9+9 11+5 11+11+5 4+4+4
20.2   likes 14    seconds 70    no-loss     wait 23  next 3.5  first 2.25 orders 15| 6+6 1+2+11 7+10+11 5+5 1+2+4 4+11+5 1+7 8+8+8 11+5 7+7 11+11 2+9 2+9 6+6+6 4+11
20.3   coins 776   customers 13  no-dustbin  wait 23  next 3.3  first 2             | 9+9+5 8+8 6+6+6 2+2+2 11+11 2+9 4+8+5 11+11 7+7+5 5+5 8+8+8 11+5 11+11+6
21.1   coins 1049  customers 18  no-dustbin  wait 21  next 3.3  first 2.5           | 11+5 2+2+11 8+8+8 6+6 1+3+4 3+5 11+5 9+10+8 11+6 4+8+6 1+7+6 2+11 8+11+5 6+6 1+9+6 4+4 8+8+5 4+11+5
21.2   dishes 36   seconds 75    no-burning  wait 20  next 3.1  first 2    orders 16| 6+6 3+3+11 4+4 8+11+6 7+9+8 9+5 5+5 1+1+11 2+11+5 1+7 8+8 4+8+6 4+4 11+5 4+8+11 6+6
21.3   dishes 38   seconds 65    no-dustbin  wait 21  next 3    first 2.5  orders 17| 2+2 10+10+5 11+11+5 2+10 2+10 11+11 4+4+4 7+8 9+5+6 3+9 6+6 11+11 1+4 1+7+6 7+11+5 6+6 9+11
22.1   likes 16    customers 19              wait 23  next 3.4  first 2             | 11+6 3+4+5 9+8+5 11+11 7+11 9+9+5 4+5 8+5 11+11+6 4+8 1+3+3 11+5 7+10+10 6+6 1+7 11+11 2+4 4+5 8+8+8
22.2   coins 1154  customers 20              wait 23  next 3.4  first 2             | 3+4+5 9+8+5 6+6 4+4+4 11+11 9+9+9 5+5 9+8 9+8+5 11+11+11 2+2+6 4+4 9+9 4+11+5 11+11+5 9+8 3+4 6+6+6 3+9+11 4+8+11
22.3   dishes 31   customers 13  no-dustbin  wait 23  next 3.2  first 2             | 7+7+7 11+11 3+3+3 3+10 11+11+5 6+6 8+8 10+10+6 11+11 1+1+5 2+2+5 4+11 11+11+5
23.1   coins 716   customers 14  no-dustbin  wait 23  next 3.3  first 2             | 9+9 2+2+2 11+11+5 2+9+5 6+6 4+4 8+8 11+11+5 7+11+5 3+3+3 6+6 3+9 3+9+5 11+5
23.2   coins 969   customers 19  no-dustbin  wait 23  next 3.4  first 2             | 11+11 5+5+5 7+9+9 1+2+2 11+11 2+9 2+9 11+11+5 6+6+6 4+4 8+8 11+5 1+7+5 10+10 3+3+11 11+6 4+8+5 11+5 4+8+11
23.3   likes 16    customers 18  no-burning  wait 23  next 3.4  first 2             | 7+10 3+3+3 11+5 11+11+5 4+8 1+7 5+5 8+6 4+6 7+7+11 3+3+11 5+5+5 4+4 7+8 11+11 7+7 8+8+5 1+7
24.1   dishes 32   customers 13  no-burning  wait 23  next 3.3  first 3             | 11+11+5 11+11 2+2+2 6+6 8+8+8 11+11 9+9+8 5+5 2+2+4 11+11+11 6+6+6 4+8 11+11+11
24.2   coins 1249  seconds 85    no-dustbin  wait 23  next 3.3  first 2    orders 20| 3+3+4 11+11 9+9+8 11+11 3+9+6 11+11 6+6+6 4+4+4 8+8+5 11+11+11 6+6 2+2 9+9+5 11+11+11 4+4 8+8 6+6+6 2+2+2 11+11 9+9+9
24.3   likes 11    customers 12              wait 23  next 3.4  first 2             | 3+4+4 11+6 7+8+8 5+5 11+11+11 3+3+6 9+9 11+11+5 1+4 7+8+11 5+5+5 11+11
25.1   coins 659   seconds 60    no-dustbin  wait 23  next 3.3  first 2    orders 14| 4+5 8+8+5 4+11 11+11+5 2+9 2+9 6+6+6 2+4 4+5 2+2+2 9+5 7+9+5 11+11+5 4+8
25.2   likes 15    seconds 70    no-loss     wait 23  next 3.3  first 2    orders 16| 9+9+5 8+8 11+11 3+3 4+4+5 6+6 9+11+6 3+11+6 1+7 11+11 8+11 4+11 5+5+5 7+8 1+4 6+6
25.3   dishes 34   customers 15  no-loss     wait 23  next 3.1  first 2             | 8+8 3+3+5 11+11 10+10+5 4+4 5+5 3+10+11 4+8+11 6+6 2+4 9+8 11+11+5 2+5 9+5 11+11+5
26.1   coins 644   customers 12  no-dustbin  wait 23  next 3.2  first 2             | 9+9 8+8+5 11+11+11 2+2 4+4 5+5+5 4+8 4+8+11 11+5 1+7 4+4 11+11+11
26.2   likes 18    customers 20  no-dustbin  wait 23  next 3    first 2             | 7+10 1+3 6+6 11+11+11 3+4 10+8 5+5+5 8+11 4+11 4+8 11+11+11 7+7 2+2 11+11+6 9+9 8+8 5+5 4+4 11+11+5 4+8+5
26.3   dishes 33   customers 14              wait 23  next 3.1  first 2             | 11+11+11 2+2 8+8 5+5 4+4+4 11+11+6 9+9 8+8+5 5+5 3+3 4+8 4+8 11+11+5 6+6+6
27.1   dishes 29   customers 13  no-dustbin  wait 23  next 2.8  first 2             | 4+4 11+11 3+3 6+6 4+4+4 11+11 2+2+2 5+5 1+2+4 11+11+11 2+4 5+5+5 11+11
27.2   dishes 28   customers 12  no-dustbin  wait 23  next 3    first 2             | 9+9+9 11+11 8+8+8 6+6 11+11+5 10+10+8 7+11 11+11+6 8+8+5 9+9 9+11+5 8+5
27.3   likes 18    customers 19  no-burning  wait 23  next 3.3  first 2.5           | 1+1+5 7+7 8+11+5 10+10 4+4+5 11+11+6 3+10 3+10+11 6+6 8+8+8 4+4 8+8+5 11+11+11 6+6 2+2 9+9+11 4+5 8+5 11+11+5
28.1   likes 15    seconds 80    no-dustbin  wait 23  next 3    first 2    orders 17| 7+7+9 9+9+8 11+6 8+8+11 11+11+11 5+5+5 10+10 7+7 11+11+6 4+11+6 1+2 1+1+11 1+7+6 5+10+4 2+9+7 1+1+11 11+5+11
28.2   coins 485   customers 10  no-dustbin  wait 23  next 3    first 2             | 2+4+10 4+8 7+7 11+11+5 3+10 2+7+11 5+5 4+8 3+3+5 11+11
28.3   likes 16    customers 17  no-dustbin  wait 21  next 3.1  first 2             | 2+9 4+8 11+11+5 4+8 2+9+5 7+10 1+2+4 7+8 6+6+6 4+8 3+2 11+11+11 10+10+10 5+5 4+8 6+6+6 6+8
29.1   coins 628   customers 12  no-dustbin  wait 23  next 3    first 2             | 1+1+2 11+5 7+9+9 5+5+11 8+8 11+11+5 7+9 9+8+5 6+6 11+11+5 7+7+9 11+11+6
29.2   likes 11    seconds 60    no-dustbin  wait 21  next 3    first 2.5  orders 12| 1+3+2 7+9 11+11+6 8+6 2+2+4 11+11+5 7+7 3+3+4 11+11+11 5+5+5 1+3+2 5+6+6
29.3   likes 15    customers 16              wait 23  next 3.1  first 2             | 7+7+7 9+9+5 11+11 8+8+8 6+6 5+5 11+11+11 4+4 3+3 6+6+6 6+11+4 3+9 8+3+6 9+4+11 8+6 4+5
30.1   coins 688   customers 13  no-dustbin  wait 23  next 3    first 2    orders 14| 9+9+6 11+11 7+9+8 5+6 1+3+4 5+5+5 4+5 3+10+5 1+7+11 11+11 4+4 4+7+9 1+3+8 8+6
30.2   coins 665   customers 12  no-dustbin  wait 21  next 3    first 2             | 5+5+5 4+9 1+7+11 2+9+5 5+5+11 4+8 6+6+6 9+9 2+2+11 11+11+11 2+9+5 1+7+11
30.3   dishes 24   customers 10  no-burning  wait 20  next 3.1  first 2             | 5+6+6 10+8 3+4+11 2+9+11 10+8 11+5 4+8+5 4+6 8+6 1+7+5
)";
