/*
 * Holds the level table of the Tea party as one text, twenty groups of three levels, which menu()
 * passes on with the other tables. The goal of a row is an amount of coins, dishes or likes;
 * customers, times and, in some rows, a restriction such as no-burning or no-dustbin follow. After
 * the bar stand the orders from first to last, where 2+4+1 is one order of three dishes: burger,
 * hot dog and tea. The numbers depend on the order of the dish list in menu(), and the two have to
 * be changed together.
 */
#include "trucks/t02_teaparty/config.h"

// In every row the number of customers equals the number of orders: 1.1 has 5 and lists 4 1 4 1 4.
// No dish is ordered before the group in which it unlocks: dish 2 comes first in 2.1, 5 in 4.1, 3
// in 7.1, 6 in 9.2 and 7 in 12.2. Goals have to remain reachable when orders are edited: 19.2 asks
// for 34 dishes, and its eight orders of three and eight of two make 40, while goals in likes stay
// below the number of customers. Text inside the literal is data, so notes belong above it.
const std::string_view T2_PTCfg::levels = R"(
1.1    coins 28   customers 5               wait 20  next 4.5   first 2            | 4 1 4 1 4
1.2    coins 57   customers 8               wait 20  next 4.5   first 2            | 4 1 4 4+1 1 4 1 4
1.3    coins 79   customers 8               wait 20  next 4.4   first 2            | 4 1 4+4 1 4+1 4 1 4
2.1    coins 35   customers 7               wait 20  next 4.1   first 1.5          | 2 1 4 1 4+1 4 1
2.2    coins 78   customers 8               wait 20  next 4.5   first 2            | 4 1 4+1 4 4+1 2 1+1 4+4
2.3    dishes 8   customers 8               wait 20  next 4.75  first 2.5          | 4 4+1 1 4 4+1 1 4+4 4+1
3.1    dishes 7   customers 7               wait 20  next 4.2   first 2            | 2 4+1 2 1+1 4 2+1 4
3.2    dishes 14  customers 12              wait 20  next 4.2   first 2            | 4 2+1 4 2+1 4 4+2 4 2+1 4 2+1 4 2+1
3.3    dishes 13  customers 9               wait 20  next 4.75  first 2.5          | 4+1 2 4+1 2+1 4 2+4+1 4+1 2 2+4
4.1    coins 88   customers 9               wait 20  next 4.4   first 2            | 5 2 4+1 2+1 1 4 2+1 4 2
4.2    coins 95   customers 10              wait 20  next 4.4   first 2.5          | 5 2 2+1 4+4 2 4+1 1 4+1 2 4+4
4.3    coins 148  customers 10              wait 20  next 4.5   first 2            | 4 2+1 4 1 4+1 2 1 4+1 2 2+1
5.1    dishes 8   customers 9   no-burning  wait 22  next 3.8   first 2            | 5 5 1 2+1 5 2 5+1 2+1 4
5.2    dishes 11  customers 10              wait 20  next 4.4   first 2            | 5 2 4+1 2+1 5+1 2 5 2+1 5 1
5.3    dishes 17  customers 11  no-burning  wait 20  next 4.1   first 2            | 5 2+1 4+2 1+5 2+2 5+1 2+1 5+1 2+1 2+1 5
6.1    dishes 9   customers 9               wait 20  next 3.8   first 2            | 5 5 2+1 1 4+1 4+2 1 1 5
6.2    coins 119  customers 9               wait 20  next 3.6   first 2    pays 10 | 2+4 4 5+1 4+2 1+2 1+1 2 5+5 1
6.3    coins 168  customers 12              wait 20  next 3.6   first 2.5  pays 10 | 2 5+1 2+1 2 4+5 1+1 2+1 4+5 2+1 5+1 2 1
7.1    coins 105  customers 8               wait 20  next 4     first 2.5          | 3 3 4+1 1+1 5 2+1 5+1 3
7.2    coins 155  customers 12              wait 20  next 3.9   first 2            | 3 4+1 4+5 3+1 4 2+3+1 5 3+1 4 3+5 5+1 3
7.3    coins 225  customers 14  no-burning  wait 20  next 3.8   first 2            | 2+3 5+1 3 5+1 2+1 4+5+1 5 3+5 5+1 4+1 3 2+1 5+1 3
8.1    dishes 12  customers 11              wait 20  next 3.9   first 2            | 4 5 2+1 5+1 3 5+3 1 4+1 1 3+3 5
8.2    dishes 19  customers 12              wait 20  next 3.8   first 2            | 3+1 4 5+3 2+1 4+5+1 3 5+1 2+3+1 4+5 5+1 3+1 4
8.3    dishes 21  customers 12  no-dustbin  wait 20  next 4.1   first 2            | 3 4+5+1 2+1 1+1 5+3 4+4 2+5 2+3 1+1 4+5 2+1 3+1
9.1    likes 6    customers 11              wait 20  next 4.5   first 2            | 2+4 5+1 3+1 4+4 2+3+1 4+1 3+5 4+1 5 2+2 4+1
9.2    likes 8    customers 13              wait 20  next 4.4   first 2            | 2+1 6 2+2 4+5 3+5 2+5+1 2+1 4+5 1 2+4+1 5+3 4+1 2+2
9.3    likes 9    customers 14              wait 20  next 4     first 2            | 4+5 2+4+1 3+1 4+2 4+2+1 5+3 4+1 2+1 3+5 5+1 2+4 2+1 2+2 4+5
10.1   likes 7    customers 12              wait 20  next 3.9   first 2.5          | 6+3 4+1 3+1 6+1 3 5+6 6+1 5+1 4+3 6+1 3+5 6+3
10.2   likes 9    customers 14              wait 20  next 3.8   first 2            | 6 2+3+1 5+6+1 2 6+2 4+1 5+6 3+1 4+2 6+1 3+1 2+4 6+1 4+2
10.3   dishes 24  customers 14  no-loss     wait 20  next 4     first 2            | 6+1 4+5 2+3 6+1 5+6+1 2+3 2+4 5+3+1 4+2 2+1 6+1 4+2 3+1 4+6
11.1   coins 160  customers 10              wait 24  next 4.6   first 3    pays 10 | 4+1 6+1 2+3 2+1 5+6 2+4 3+1 2+2 6 1
11.2   coins 230  customers 13              wait 25  next 4.5   first 2    pays 10 | 4+2 6+3+1 1 2+3 4+1 3+1 6+3 4+2 4+6 1+1 2+1 5+3 4+1
11.3   coins 330  customers 14              wait 20  next 4     first 2    pays 10 | 2+1 2+3+1 6+1 4+5 2+1 4+5 6+1 2+3 4+4 2+5 4+2+1 3+5 6+2 2+1
12.1   coins 350  customers 14              wait 20  next 3.7   first 2            | 2+3 5+6+1 2+1 3+6 2+1 5+1 2+5 2+3 6+1 5+6 2+1 6+1 5+2+1 2+3
12.2   dishes 23  customers 12              wait 20  next 3.6   first 2            | 5+2 6+7+1 2+1 4+1 5+6 2+1 3+5 5+2 3+1 5+3+1 6+1 4+2
12.3   dishes 22  customers 12  no-burning  wait 20  next 3.8   first 2            | 4+2 5+3 2+1 6+1 4+5 2+3 4+2 6+1 2+3 1+1 6+3+1 2+2
13.1   likes 8    customers 12  no-dustbin  wait 24  next 4.25  first 2            | 5+7 3 6+3 1+1 2+1 5+6 4+7 6+2 4+2 3+1 7+1 5+1
13.2   likes 10   customers 15              wait 24  next 4.25  first 2.5          | 2+1 5+1 2+3 5+6 2+7+1 3+6 7+1 5+2 5+1 6+1 5+2 2+3 2+7+1 4+6 1+1
13.3   likes 11   customers 15  no-dustbin  wait 24  next 4.1   first 3            | 5+3 1+1 4+7 2+2 5+1 6+3+1 2+4 7+1 3+7 2+5+1 1+1 6+7 3+1 6+7+1 4+2
14.1   coins 330  customers 14              wait 20  next 3.6   first 1.5          | 7 5+2 6+3+1 4+2 5+1 3+1 6+1 7+2 5+6 3+7 4+2 5+1 3+1 6+7
14.2   coins 355  customers 14              wait 20  next 3.5   first 2            | 5+7 4+2 6+3+1 5+1 2+1 6+7 3+1 2+5 6+7+1 5+3 4+7 6+1 6+1 7+6
14.3   coins 356  customers 15              wait 20  next 3.6   first 2.5          | 5+3 6+7 2+3 5+6+1 7+2 4+5 2+3 6+3+1 5+7 2+1 5+6 3+1 5+7+1 4+2 6+1
15.1   dishes 28  customers 16              wait 20  next 3.7   first 3            | 5+2 7+7 3+6+1 5+5 2+1 7+1+1 5+1 3+6 4+4 5+2 6+1 3+7 4+4 2+1 6+7 7+1
15.2   dishes 31  customers 16              wait 20  next 3.4   first 2.5          | 3+7 6+6 7+2+1 4+5 4+7 3+1 4+2+1 3+7 6+7+1 1+1 4+2 6+1 5+3 2+4+1 2+7 5+7
15.3   likes 12   customers 16              wait 20  next 3.4   first 2.5          | 5+7 4+2+1 1+1 6+6 2+3+1 5+7 5+7 5+3+1 6+1 4+4 3+6+1 2+7 7+1 5+6 2+4 5+7
16.1   coins 430  customers 14              wait 20  next 3.7   first 3            | 5+3 6+7+1 7 5+1 3+1 4+7+1 3+3 5+1 1+1 6+7 3+7 5+1 2+3 4+7
16.2   coins 530  customers 15              wait 20  next 3.8   first 2.5          | 4+2 5+7+1 3+1 6+6 4+2+7 5+1 6+7 3+3 5+6 1+1 2+3+1 5+7 2+6 5+5 2+7
16.3   coins 488  customers 15  no-burning  wait 20  next 3.5   first 2.5          | 1+1 4+5+6 2+1 2+7+1 5+6 3+1 2+2 5+7 5+6+1 3+7 5+5 3+6+1 2+2 6+7+1 4+1
17.1   likes 11   customers 15              wait 22  next 3.6   first 2            | 5+5 7+7 3+3+3 1+1 6+6 2+2 1+1+1 5+5 4+2 1+1 7+7 3+3 5+5 2+2 7+7
17.2   likes 11   customers 16              wait 20  next 3.5   first 2.5          | 1+1 5+3+1 4+7 2+3 5+3 1+1 7+1 6+1 4+5+1 4+5 6+3 7+7+1 5+6 3+1 2+2+7 1+1
17.3   likes 13   customers 16  no-dustbin  wait 20  next 3.5   first 2.5          | 4+2 3+3+1 2+7 5+1 2+2 3+3+6 4+7 5+1 4+2+3 6+1 1+1 7+1 5+5+2 6+7 3+5 2+2+1
18.1   coins 473  customers 14              wait 20  next 3.5   first 2.5          | 2+1 5+7 2+2 4+5+1 1+1 3+7 3+6 6+7+1 2+7 3+7 5+1 4+4 2+7 6+7+1
18.2   coins 498  customers 14              wait 20  next 3.3   first 2.5          | 2+7 1+1 5+1 2+3+7 6+1 4+4+1 4+7+1 2+5 7+1 1+1 2+7+1 5+6 5+3+7 7+1
18.3   likes 12   customers 16              wait 20  next 3.3   first 2            | 5+7 2+1 4+4 6+3+1 1+1 5+7 7+1 2+3 4+5 6+1 2+3+7 2+7 1+1 5+7 4+4+1 5+7+1
19.1   coins 650  customers 17              wait 20  next 3.2   first 2            | 5+7 2+3+1 5+6+7 1+1 2+1 3+6+1 7+7 5+2+7 5+3 6+3 2+2 5+6+1 1+1 5+7+1 7+7 6+1 4+2+1
19.2   dishes 34  customers 16              wait 20  next 3.2   first 2            | 5+6 2+7 5+7+1 1+1+1 4+2 4+5+7 3+6+1 2+1 7+7 7+1 2+3+1 5+2+1 5+5 2+7 2+3+7 4+5+1
19.3   coins 699  customers 18              wait 22  next 3     first 2            | 4+2+1 7+7 5+3+1 2+3+7 5+6 4+1 3+1 2+7 5+6+1 6+1 5+3+7 7+7 6+2+7 5+6 2+1 5+3+1 1+1 6+3+7
20.1   coins 563  customers 14              wait 20  next 3.3   first 2            | 2+3+7 4+7 5+1 5+3 6+1 2+2+1 2+3 4+5 6+3+7 7+1+1 5+6+1 2+3 2+5+7 6+7
20.2   coins 580  customers 15              wait 20  next 3.2   first 2            | 6+7 4+2+1 5+7 2+3+1 1+1 3+7 5+6 4+1 2+7+1 4+5+6 2+1 2+1+1 7+7 5+3+1 2+2
20.3   coins 623  customers 17              wait 20  next 3.2   first 2            | 4+2+1 7+7 5+6 2+5 3+7+1 1+1 3+6 2+2 5+5+1 6+7+7 4+2 5+1 2+3+1 5+7 1+1 3+7+1 1+1
)";
