/*
 * Holds the Birthday truck's levels as one text table, which menu() puts into the truck's tables.
 * There are thirty stages of three levels each, a row to a level. A row gives the goal in coins,
 * likes or dishes, then the limit, an optional restriction and the timing, and after the bar the
 * orders one by one. Dishes are written as the last digit of their menu id, so 6 is 506, and a
 * plus joins dishes ordered together.
 */
#include "trucks/t04_birthday/config.h"

const std::string_view T4_PTCfg::levels = R"(
1.1    coins 59   customers 6               wait 22  next 5.2   first 3              | 1 6 1 6 1+6 1
1.2    coins 68   customers 7               wait 24  next 5.2   first 2.5            | 1 6 1+1 6 1+6 1 1+6
1.3    coins 79   customers 8               wait 22  next 4.75  first 2              | 1+1 6 1 6 1+6 6 1 1+6
2.1    coins 94   customers 9               wait 22  next 5.1   first 2    pays 10   | 1 1 6 1 1 6 1+6 1+6 6
2.2    coins 90   customers 8               wait 22  next 5.1   first 2              | 1+1 1 1+6 6 1 1+6 6 6
2.3    coins 128  customers 9               wait 20  next 4.7   first 2              | 6 1+6 1+1 1+6 1+6 6 6+6 1+6 1+1
3.1    coins 99   customers 11              wait 22  next 4.7   first 2              | 1 6 1 1 6 1 1 1+6 1 1 1
3.2    coins 120  customers 10              wait 22  next 4.6   first 2              | 2 2+6 6 1+6 2+2 6 1+6 1 6 2+6
3.3    coins 199  customers 11              wait 20  next 4.6   first 2.5  pays 10   | 6 2+6 2+6 2+6 1+6 1+6 6+6 1+6 2 1+6 2+6
4.1    likes 8    customers 10              wait 22  next 5     first 2              | 2 2+6 6+6 1 2 2+6 6 6 1+2 2+6
4.2    likes 9    customers 11              wait 26  next 5     first 3              | 2 2 1+6 6 2+6 1+6 6 6 2+6 2+6 1+6
4.3    likes 10   customers 12              wait 24  next 5.5   first 3              | 2+2 6 1+6 2 2+6 1 1 2+2 1 2+6 1 1+6
5.1    dishes 9   customers 9               wait 20  next 4.5   first 2              | 7 1+7 6 2+7 1 6 1+1 2+7 2+2
5.2    dishes 13  customers 10              wait 20  next 4.6   first 2              | 7 2+7 6 1 2+2+7 6 1+6 1 2+7 1+1
5.3    dishes 12  customers 10              wait 20  next 4.5   first 2              | 6 2+7 1 2+6+7 1+7 6 1 7 2 1+7
6.1    coins 248  customers 12              wait 22  next 4.4   first 2    pays 10   | 7+7 7 2 1 2+6 7 2 1 2+7 2 6+7 2+7
6.2    coins 370  seconds 85                wait 20  next 4.5   first 2    orders 12 | 6+6 1+2 6 1 2+6 1+7 2 1+2 2+6 2 1+6 7+7
6.3    coins 470  customers 13              wait 22  next 4.6   first 2              | 1+7 2+7 7+7 6+7 6+7 2+7 1+1 2+7 2+7 1+7 6+7 7+7 2+2
7.1    coins 200  customers 10              wait 20  next 4.5   first 2              | 2 6+7 2+7 2 2 2 2 2 1+2 6
7.2    coins 348  seconds 70    no-dustbin  wait 20  next 4.5   first 2    orders 12 | 1+6 1+7 7 7 2+6 2+6 1+6 2+6 2 6+7 6+7 1+7
7.3    coins 399  customers 12  no-loss     wait 22  next 4.5   first 2              | 2+6 2+7 2+7 2+7 2+6 1+6 6+7 2+7 2+7 1+2 2+7 2+7
8.1    dishes 20  customers 12              wait 22  next 4.4   first 2              | 5 1+5 6+7 1+6 2+5 1+2 7+5 1+6 7+7 2+5 2+2 6+5
8.2    dishes 19  customers 12              wait 20  next 4.2   first 2              | 2 1+1+6 5 2+5 7+7 7+7 6 6 1+5 6+5 2+2+5 2+5
8.3    dishes 21  customers 11  no-dustbin  wait 20  next 4     first 2.5            | 1+6+6 5 2 6+5 6+5 2+7+5 1+7+5 5 6+6+5 1+5 1+7+5
9.1    likes 10   customers 13              wait 24  next 4.5   first 3              | 6+7 6 5 7 6+5 1+7+5 7+5 2 1+2 7+7+5 1+2 5 2+2
9.2    likes 12   customers 15  no-dustbin  wait 24  next 4.5   first 2              | 2+7+5 5 2 2 7+7+5 1+1+5 1+7 6 2 2+7+7 1 5+5 1+6 5 7
9.3    likes 15   customers 15  no-dustbin  wait 24  next 4.3   first 3              | 1+6 1 5 2+7+7 7+7+5 5 6+6 5 2 5 2 5+5 7+5 1+2 5+5+5
10.1   coins 420  seconds 85                wait 22  next 4     first 2    orders 14 | 7 5 5 7 1+7 5 2+2 6+6+5 6 7 5 7 2 5
10.2   coins 398  customers 13  no-burning  wait 20  next 4.2   first 3              | 1 2+2+5 6+7+7 6+6 2+7+5 5 5 1 5 1+6+7 2 1+7+5 6+5
10.3   coins 410  customers 13              wait 20  next 4.4   first 2              | 1+2+5 1+1 7+5 2+7+5 1 1+5 1+5 6+5 7+5 6+7 1+5 1+6+6 2
11.1   coins 520  customers 14              wait 20  next 3.9   first 2              | 4+5 1+4+5 7+7 2+4 4+5 4+7 6+5 1+5 4+7 6+6 4+5 2+7 1+6+5 6+6
11.2   dishes 27  customers 14  no-dustbin  wait 22  next 4     first 2              | 1+6 2+4+5 1+7 6 4+5 7 1+6 7+5 2+6+6 1+5+5 1+7 4+6+5 2+6 6+5
11.3   likes 13   customers 15              wait 22  next 4     first 3              | 5 2+4 1+1 1 2+4+6 1+5 4+5 6+5 1+7+7 6 1+1 5+5 1 6 1+4+7
12.1   coins 570  seconds 85                wait 22  next 4     first 2    orders 15 | 5 6 7 5+5 5 2 5 6 7 4+4 1+4+5 4+7 6+5 7+5 7+7+5
12.2   coins 640  customers 15              wait 20  next 4     first 2              | 2+6+5 5+5 7 6+7+7 7+5 4 5 1+6+7 4+5+5 1+4+7 2+6+6 6+5+5 4 6+5 2+4+5
12.3   dishes 28  customers 14              wait 20  next 4     first 2              | 1+2 2+7 6+6+7 6+5 5+5 1+7+5 1+2 4 7+5+5 7+7+5 2+5 6+5 1+5 1+4
13.1   dishes 29  customers 14              wait 22  next 3.9   first 2              | 9 9+5 1+6+5 7+9 5+5 1+2+4 7+9 1+5 4+9 6+6 7+9 1+6+5 2+9+5 4+4+5
13.2   dishes 28  customers 15              wait 20  next 4.2   first 3              | 7+7+5 4+9 2+6+5 9+9 6 5+5+5 4+7 2 7+5 1+7 5+5 5 1+9 1+4+7 2+7
13.3   dishes 33  customers 15  no-dustbin  wait 22  next 4.1   first 3              | 8+9 2+8+5 6+5 4+9 1+6+5 4+9 2+8 8+9+5 1+1+5 2+8 4+9 5+5 1+1 6+8 8+9+5
14.1   coins 630  customers 15              wait 20  next 3.9   first 2.5            | 2+6+9 2+4 9+5 4+6+6 5+5 9+5 9 5 1+7+7 4 5 2+4+4 4 6+9 6+7
14.2   likes 12   customers 15  no-dustbin  wait 22  next 3.9   first 2.5            | 1+6 1+1+1 6+6+6 5+5 1+4 4+5 3+3+3 9+5 7+7+5 5+5 4+4+4 5+5 6+7 3+7 4+9+5
14.3   coins 650  customers 14              wait 20  next 4.1   first 2              | 6+7+5 2+9 4+5 4+4+5 2+5 3+6+7 1+1+3 5 6+9 7 3+5+5 9+5 7+9 1+1+4
15.1   likes 13   customers 15  no-dustbin  wait 24  next 4     first 2.5            | 1 4+9 2+6+5 6 4+7 1+2+4 5+5 6+5+5 1+1+9 7 1 9 2+6+5 6+6 6+7+5
15.2   likes 14   customers 16  no-dustbin  wait 22  next 4     first 3              | 4+5 9+5+5 1 2+4+9 6+9 5+5 2+2+9 1+9 5+5+5 7 7+5 7+9 7 9 2+4+9 5+5
15.3   likes 15   customers 16  no-burning  wait 24  next 3.9   first 2              | 4+4+4 2+5 1+9+5 5 4+5 6+5 5+5 7 9 5 2+6+6 6+6+9 4+5+5 5 1+5 6+6+7
16.1   coins 700  customers 16              wait 20  next 3.8   first 3              | 2+9+5 1+4+9 2+6 5 6+5 3+3+6 6+9 7+7+7 2 1+5 5 4+9+5 3+4 4+9 3+6+5 5
16.2   likes 14   customers 16  no-burning  wait 22  next 3.9   first 2.5            | 2+2+6 6 6 7+9 3+7+7 6+6 9 9+5+5 2+5+5 6+7+9 9 2+7 4+7+5 6+7 1+5 3+6
16.3   dishes 31  customers 14  no-dustbin  wait 20  next 3.8   first 2.5            | 7+5+5 6+6+6 3+6 2 2+6 7+5 6+7 1+4+5 1+9+5 2+2+2 7 2+3+3 3+9+5 7+7+9
17.1   coins 659  seconds 75                wait 22  next 3.8   first 3    orders 15 | 1+6+5 2+7 2 4 1 6+7+7 4 5 6+8+9 4+8+5 4 5+5 4 1+5 1+5+5
17.2   coins 700  customers 16              wait 20  next 3.8   first 2.5            | 5 4+5+5 1+2+7 4+7 4 6+9+5 1+1+7 7 2+2+6 7 2+5+5 1+7 2+6+5 1+8+5 5 8+9+5
17.3   dishes 33  customers 14  no-burning  wait 20  next 3.8   first 3              | 1+8+5 1+7+5 9 2+6+8 1+2+4 2+7 6+7 1+1+5 7+9 2+7+9 4+7+8 6+8+5 1+8 2+6+8
18.1   dishes 29  customers 13  no-dustbin  wait 20  next 3.6   first 3              | 5 1+1+5 2+6+6 3+8 3+9+5 4+6+5 8+5 2+5 1+2+5 1+1+6 4+4+7 2+3+5 9
18.2   dishes 23  seconds 60    no-burning  wait 20  next 3.6   first 2    orders 11 | 1+9+5 5 7 5 1+9 6+8 3 2 2+2 4+5+5 5
18.3   dishes 32  customers 16              wait 20  next 3.5   first 2.5            | 1+7+7 3+8 3 6+6+5 4+5 9 2+3+4 1+8+5 7 2+9 3+5 8+9+9 5+5 2+4+7 9 2+6+5
19.1   coins 570  seconds 80                wait 20  next 3.7   first 3    orders 15 | 5 1 4 8 7+9 5 7 2 6+7 1+6+7 5 3+8 8+5+5 9 3
19.2   coins 750  customers 16              wait 22  next 3.6   first 3              | 3+7+5 1+5+5 5 4+8+5 6+9 9 1+9 4+7+5 1+7+5 6+6+5 3+9+9 2+2+3 3 4+5 3+5 2+5
19.3   likes 13   customers 17              wait 22  next 3.6   first 2              | 3+5+5 6+9+5 2+6+9 1+6+7 4+5 5 1 3+5+5 7+5+5 8 1+8+8 4+9 7+8 4+5 2+6+5 3+5 5
20.1   coins 860  customers 16              wait 22  next 3.5   first 2              | 2+5 1+7+5 2+9+5 2+6+8 9+5+5 3+6+9 2+2+8 5+5 1+7+7 1+7+9 3+7+5 1+9+5 3+8+5 3 2+7 4+6+5
20.2   coins 900  customers 18              wait 22  next 3.5   first 2              | 3+9 1+1 1+3+9 1+4+5 7+5 8 9+9+5 1+3+5 2+5+5 7+9 4+5+5 8 2+6+5 7+7+8 2+9 2+2 3+5+5 7+7+5
20.3   dishes 36  seconds 75    no-loss     wait 20  next 3.4   first 3    orders 18 | 8 3+9+5 3+5 3 3+3+8 1+9+5 8 1+7 7 9 9+5 5+5 5 9 1+7 6+7 2+7 1+4+5
21.1   coins 700  customers 16              wait 22  next 3.6   first 2              | 3 2+5+5 4+8+5 8+5 4+8+9 2+6+5 4+5 2+2+5 9+5 1+9 1 6+5 8+9+5 4 3+5 5
21.2   coins 723  seconds 75    no-dustbin  wait 22  next 3.6   first 3    orders 15 | 5+5 1 1+1+6 1+2+5 4 8 6+6 9+5 1+9+5 4+8 3+9 3+6+9 5+5 4+5 2
21.3   likes 12   customers 14  no-dustbin  wait 20  next 3.5   first 2.5            | 2+4+5 8+5 1+8+5 9 9+5+5 3+9+5 4+9 6 6+9+5 2 1+9 6+5 3+9+9 1+2+9
22.1   dishes 37  customers 18              wait 22  next 3.4   first 2              | 4+5 9+5 3+6 3+8+5 4+5 1+6+5 1 2+5 5+5 3+3+6 8+5 9+5+5 7+9+5 8+5 1+4+9 4 7 6+5+5
22.2   dishes 36  customers 17  no-loss     wait 20  next 3.4   first 3              | 1+4 1+5 4+5 1+3+6 3 9+5 7 4+9+5 7+7+5 3+9+5 1+6+7 4+5 4+4 7+7+9 2+8+5 2 4+8+5
22.3   dishes 32  customers 14  no-loss     wait 22  next 3.4   first 3              | 6+7+8 6 9+5 3+5 9+5+5 7+7+5 6+9+5 4+5+5 5 9+5+5 3+6+8 5+5+5 1+7+8 1+2
23.1   coins 724  seconds 75    no-dustbin  wait 20  next 3.5   first 2.5  orders 16 | 7+5 1+2+8 5 5+5 7+9 3+7 7+8 1+6+8 6+5 9 3+5 5+5 3+3 5 5+5 4
23.2   coins 599  seconds 70    no-loss     wait 20  next 3.4   first 2.5  orders 17 | 3 7 3+5 2 5 1+2+9 1+6+8 2+3 5 4 4 4 9 5+5 2 2+9+5 9
23.3   dishes 35  customers 16  no-burning  wait 20  next 3.4   first 3              | 7+8+9 4+7+5 4+7+5 3+4+8 5+5 7 2+9+9 8+5 3+6+5 1+8+5 1+9 6+5 8+5 2+5 7+5 4+5
24.1   coins 724  customers 17  no-burning  wait 20  next 3.3   first 2.5            | 1+5 2+8+8 1+8 3+4 3+4+9 6+5+5 1 9 4+7+7 9+5 7 1+3+6 6+5+5 1+6 3+3+7 2+3 1
24.2   coins 599  customers 15              wait 20  next 3.1   first 2.5            | 8 5+5 2+4 2+3+7 4+7 6+5+5 6 1+4+7 3+6 6 8+5+5 9 2+5 5 3+4+7
24.3   dishes 33  customers 15  no-dustbin  wait 20  next 3.2   first 2.5            | 8+5+5 1+8 1+3+5 9+5+5 4+9 4+6+6 3+8 5+5 2+8+5 1+7+5 4+7 9+5+5 3 4 2+6+5
25.1   likes 14   customers 18              wait 22  next 3.6   first 2              | 5 2+4 1+1+8 1+1 3 8+5 8+9+5 3+6+9 2+5+5 3+5 8+9+5 4+7+5 9+5 1 2+4+5 2+7+9 6+8 6+7
25.2   likes 13   customers 14  no-burning  wait 22  next 3.5   first 2.5            | 2+5 3+8+9 4+7+5 6+7+9 4+5 5+5 1+4+5 7+9+5 1+4 5 1+6+5 3 2+7 3+6
25.3   likes 14   customers 15  no-dustbin  wait 21  next 3.5   first 3              | 3 6 5+5+5 4+7 2+2+5 2 7+5 2+4+4 1+6+8 6+5 2+8+5 8+9+5 1 3+8+9 1+2+5
26.1   dishes 29  customers 13              wait 22  next 3     first 2.5            | 1+2+5 2+5+5 4+5+5 3+9 1+3+3 1+2 3+6+5 8+5 7+9 1+1 8+5+5 5 6+7+9
26.2   dishes 31  customers 14  no-burning  wait 20  next 3.2   first 3              | 6+7+7 3+3+9 3+4+5 3+4+8 4 2+8 5+5 2+6+5 3+5 9+5+5 1+4+5 9+5 8+5 6+8
26.3   dishes 33  customers 14  no-burning  wait 23  next 3     first 2              | 3+7+5 1+3+5 4+6 2+6+5 1+3+4 1+2+4 1+3 3+5+5 4+7 7+9+5 8+8+5 3+5 5 3+3+8
27.1   likes 11   customers 15              wait 20  next 3.2   first 2.5            | 9+5 4+7+8 6+7+8 1+9 6+8+5 1+3+5 7+5+5 8+5 2+8 1+2+7 3+9 5 5+5+5 1 8
27.2   likes 9    customers 13              wait 20  next 3.3   first 2.5            | 2+8+5 6+5 7+7+5 5+5 2+9+5 1+9+5 4 2+4 2+6 4+9+5 3+5 5+5 3+5
27.3   likes 8    customers 12              wait 20  next 3.3   first 2              | 7 7 4+9 9+5+5 2+6+6 2+3+8 3+9 2+5 1+2+5 1+4+5 7+8+5 1+4
28.1   likes 10   customers 15              wait 22  next 3.5   first 2.5            | 1+8+5 5 8+9+9 5 3+4+5 6+8+5 2+3+4 3+4+9 5 2+5 8+5+5 7 8+5 2+3+5 5+5
28.2   coins 499  customers 11  no-burning  wait 20  next 3.3   first 2              | 8 4+7 2+6+5 2 7+8+9 3+5 4+5+5 2+9+5 7 4+5+5 1+5
28.3   likes 15   customers 19              wait 22  next 3.1   first 3              | 6 1+3+9 3+8+5 1+4+5 7 7+9 7 8+9+5 2+5 3+4+5 6+9 3+7 2+2 4+4+5 6+5+5 3+8 1+2+8 5+5 6+5+5
29.1   likes 13   customers 18              wait 24  next 3     first 2              | 7 2+5 7+9 9+5 3+3 8+9+5 6 5 6+7+5 4+7+5 7+8 2+4 3+8+5 4+7+5 9+5+5 1+5 3+8+5 8+8+5
29.2   likes 14   customers 18              wait 22  next 3     first 2              | 9+5 4+6+7 7+5 2+4+4 3 5 4+6+5 4+5 2+3+7 4+6+5 2+4+7 3+9+5 8+8+5 9 4+5+5 1 6+7+5 2
29.3   likes 14   customers 18              wait 22  next 3     first 2              | 4+5 1+5+5 1+1+6 3+9+5 1+4+5 2+7+9 9 1+4 4+9 5 8 1+3+5 4+6+5 2+8 2 1+3+7 2+5+5 8+5
30.1   coins 440  customers 10              wait 18  next 3     first 2    pays 10   | 6+6 1+6+5 1+1+1 5+5+5 6+6+6 4+4+4 5+5 4+9 6+6+6 5+5
30.2   dishes 33  customers 14  no-dustbin  wait 18  next 2.9   first 2              | 5+5 6+8+9 2+2 4+4 5+5 8+5 1+3+4 3+5 4+9 6+6+5 9+9+9 5+5+5 4+4+4 5+5
30.3   likes 7    customers 10              wait 20  next 3     first 2              | 9+9 4+4 4+9 5+5 9+9+9 4+5 5+5 4+4+4 9+9+9 5+5
)";
