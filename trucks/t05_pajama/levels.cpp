/*
 * Holds the level table of the Pajama truck as one text, which menu() in config.cpp passes on with
 * the other tables. There are thirty groups of three levels, one level to a row. A row gives the
 * goal, what limits the level, an optional restriction, the timing and, after the bar, the orders
 * in sequence. The digits in the orders fit the last digit of the dish ids 501 to 508, so the
 * table depends on the menu's numbering and unlock levels.
 */
#include "trucks/t05_pajama/config.h"

// A plus joins dishes of one order, and 3+3 asks for the same dish twice. Level 5.1 lists nine
// orders for nine customers, fifteen dishes in all, against a goal of 12. Rows limited by seconds
// also state the number of orders, as 6.2 does with 13; keep that number equal to the list. A dish
// must not appear before it unlocks: 2, French fries, unlocks at 15 and first stands in 15.1. This
// is a raw string, so whatever is written between its delimiters, even a comment, becomes part of
// the data.
const std::string_view T5_PTCfg::levels = R"(
1.1    coins 59    customers 6               wait 24  next 5.2  first 3             | 3 1 3+3 1 3+1 3+3
1.2    coins 74    customers 7               wait 22  next 5.3  first 2             | 3+1 1 1 3+3 3 3+3 3+1
1.3    coins 84    customers 8               wait 20  next 5.25 first 3             | 3+1 3 1 3+3 3+1 3+1 3 3+3
2.1    coins 99    customers 8               wait 24  next 5.2  first 2             | 1 3+1 3+3 3+1 3+1 1+1 1 3
2.2    coins 124   customers 9               wait 22  next 5.1  first 2             | 3 3+1 3+3 1+1 1 3 3 1+1 3+1
2.3    coins 148   customers 9               wait 22  next 5    first 2             | 1 3 3+3 3+1 3+1 3+1 1+1 1 3+1
3.1    dishes 11   customers 9               wait 24  next 4.8  first 2             | 4 4 1+1 3 3+4 1 4+4 3+1 4+1
3.2    dishes 13   customers 10              wait 20  next 4.8  first 2             | 1 1 3+1 3+1 3+4 3+1 3 1+1 3+1 4
3.3    dishes 15   customers 10              wait 20  next 4.7  first 2             | 3+1 4+4 4 3+1 4+1 3 4+1 1+1 3+1 1+1
4.1    coins 119   customers 10              wait 20  next 4.7  first 2             | 1+1 1+1 1 3+4 4 3 3+1 3 1 3+1
4.2    coins 148   customers 10              wait 20  next 4.6  first 2             | 1 1+1 4 4+1 1 4+1 4+4 4+1 1 3+4
4.3    coins 199   customers 11  no-loss     wait 20  next 4.5  first 3             | 4 4 4 4+1 4+1 4+1 1+1 4+1 3+1 4+4 1+1+1
5.1    dishes 12   customers 9   no-dustbin  wait 20  next 4.4  first 2             | 6 6+1 3+1 4+1 1 3+6 4+1 1 6+1
5.2    dishes 14   customers 10              wait 20  next 4.3  first 2.5           | 6+6 4+1 3+4 1 4+1 1 1+1 1+1 3+1 4+6
5.3    dishes 16   customers 11              wait 20  next 4    first 2             | 3+6 6 8 1+1 6+1 8+1 4+1 4+1 4+8 1 8+1
6.1    coins 274   customers 10  no-loss     wait 20  next 4    first 2             | 8+8 6+4 3+8 8+1+1 6+1 8 8+4 1+1 1 6+1
6.2    coins 398   seconds 60    no-loss     wait 20  next 3.9  first 2.5 orders 13 | 8+8+1 1+1 1+1 8+1 4+8 3+1 8 6 1 6+8 4+1 6+1 8+1
6.3    coins 399   seconds 70    no-dustbin  wait 20  next 4    first 2.5 orders 14 | 1+1 8+1 8+1 8+8 1 6+8+1 1 1+1 6 1+1 4+8 3+6 4+1 4+8
7.1    likes 7     customers 9               wait 24  next 4.6  first 3             | 4+8 1+1 3+8 6+1 1 1+1 3+8 4+1 4+4
7.2    likes 8     customers 10              wait 22  next 4.6  first 3             | 6+1 8+1 1+1 4+1 6+1 8+1 4 4+8 6+1 3+1
7.3    likes 10    customers 12  no-dustbin  wait 20  next 4    first 3             | 3+6 1+1 1 1+1 1+1 8+1 6+1 8 4+8 6+1 3+6 3+1
8.1    coins 309   customers 10              wait 20  next 4    first 2             | 5+6 3+1 1+1 5+5+5 5+6 5+6+1 3+3 5+1 6+1 6+5
8.2    coins 374   customers 11              wait 22  next 3.9  first 2             | 5+8 8+8 8+1 1+1 8+1 6+1 6+8 1+1 3+5 8+1+1 1+1
8.3    coins 450   customers 12              wait 22  next 3.8  first 2             | 5+5 6+1 8+1 5+6 7 1+1 3+1 7+7 6+1 5+1 7+8 7+1
9.1    dishes 17   customers 10  no-burning  wait 20  next 3.8  first 3             | 5+1 8+1 1+1 4+1 4+8 5+7 3+6 1+1 3+1+1 6+1
9.2    dishes 21   customers 12  no-dustbin  wait 20  next 3.7  first 2             | 4+1 6+7 4+7 1+1+1 8+1 3+5 4+1 4+8 1+1 7+1 1+1 5+1
9.3    dishes 22   customers 12  no-dustbin  wait 20  next 3.6  first 2.5           | 5+7 3+1 3+4 6+1 1+1 4+5 8+1 3+1 1+1+1 3+1 7+1 3+1
10.1   coins 439   customers 14  no-dustbin  wait 20  next 3.8  first 2             | 8+1 5+1 1+1 7+1 6+1 7+1 4+1 3+4 1+1 8+1 7+7 5+7 8+1 1+1+1
10.2   coins 448   seconds 70                wait 20  next 3.8  first 2.5 orders 14 | 3+1 3+1 3+1 7+1 3+8 7+1 6+1 1+1 3+1 4+1 8+1 5+8+1 3+6 1+1
10.3   coins 599   seconds 70    no-burning  wait 21  next 3.7  first 2.5 orders 12 | 7+1 3+6 8+1 7+1 1+1+1 6+1 5+1 8+8 8+1 8+1 7+8 4+1
11.1   likes 9     customers 12              wait 22  next 4    first 2.5           | 8+1 6+1 6+1+1 4+5 6+6 3+1 7+1 5+1 8+1 1+1 1+1 3+1
11.2   likes 11    customers 14  no-burning  wait 22  next 3.9  first 3             | 3+1 3+1 7+7 8+1 6+1+1 8+1 5+1 3+1 3+1 6+1 4+4 1+1 1+1 3+6+1
11.3   likes 12    customers 14              wait 22  next 3.9  first 2             | 3+1 1+1+1 5+1 6+1 3+1 8+1 5+7 1+1 4+1 3+5+1 7+1 6+1 3+6 4+1
12.1   coins 449   customers 12              wait 20  next 3.7  first 2.5           | 1+1 8+1 6+8 3+7 5+8+1 6+1+1 7+7 1+1 6+1+1 7+1 8+1 4+1
12.2   coins 498   customers 13  no-dustbin  wait 20  next 3.7  first 2.5           | 4+1 6+1+1 8+1 8+1+1 7+1 7+1 3+1 7+1 6+7 8+1 5+8+1 4+1 7+1
12.3   coins 600   seconds 60    no-loss     wait 20  next 3.6  first 3   orders 14 | 1+1+1 6+7 8+1 4+5+1 1+1 5+8+8 8+1 8+1 7+1 4+8 3+1+1 6+1 7+1 5+8
13.1   coins 754   customers 15              wait 20  next 3.7  first 2             | 8+1 5+6+8 3+8+1 1+1+1 5+1 1+1+1 3+1+1 8+1 7+1+1 7+7+8 7+1+1 1+1+1 7+8+1 5+7+7 4+6+1
13.2   coins 799   customers 16  no-dustbin  wait 20  next 3.7  first 3             | 8+1 7+1+1 7+1+1 5+7 5+1 3+1+1 8+1+1 7+8+1 8+1+1 4+5+1 8+1+1 4+6+1 7+1+1 4+7+8 5+1 6+1+1
13.3   coins 850   customers 16  no-burning  wait 20  next 3.6  first 2.5           | 8+1 5+1+1 4+4+8 3+1+1 1+1+1 7+7+1 5+1+1 1+1+1 1+1 5+7+1 8+8+1 6+1+1 7+8+1 7+8+1 5+5+8 5+6+8
14.1   coins 499   seconds 70                wait 20  next 3.7  first 2   orders 15 | 3+4 3+1 1+1 6+1 1+1 7+1 8+1 4+1 4+6 3+1 5+1 1+1 3+6+1 5+1 8+1
14.2   coins 549   customers 15  no-burning  wait 20  next 3.7  first 2.5           | 4+1 8+1 8+1 7+1 5+1+1 4+8+1 6+7 7+1+1 4+1+1 7+8 3+1 3+1 1+1 1+1 6+8
14.3   dishes 32   customers 16  no-dustbin  wait 20  next 4    first 2.5           | 4+1+1 4+1 7+1 1+1 5+1+1 4+6 4+1 1+1+1 8+1 3+3 1+1 7+1 4+8+1 7+7 7+1 3+5
15.1   dishes 28   customers 16              wait 20  next 3.6  first 2             | 2 4+1 2+1 4+7 7+1 8+1 2+1 5+7 6+8+1 1+1 6+5 4+8+1 2+1 1+1 7+7 2+1
15.2   dishes 30   customers 15  no-dustbin  wait 20  next 3.6  first 2             | 7+8 4+5+2 1+1 2+1+1 6+7 4+6+2 2+1+1 3+2 5+8 7+1 2+2 1+1 2+1 2+1 2+1
15.3   dishes 31   customers 14  no-dustbin  wait 20  next 3.5  first 3             | 3+8+1 2+1 3+1+1 7+1 5+1 2+2 6+2+1 3+8+2 3+4 2+1+1 2+2+1 7+7 2+1 2+2+1
16.1   coins 631   customers 13  no-burning  wait 20  next 3.4  first 2.5           | 2+2+1 8+1 1+1 5+1 8+1 2+2 7+1 8+1 3+6+8 8+2+1 4+1+1 2+2 5+8+1
16.2   coins 724   customers 14  no-burning  wait 20  next 3.4  first 2.5           | 6+7 7+1 2+2+2 6+2+2 1+1 2+1+1 2+1 8+1+1 5+7+2 1+1+1 8+1 7+2 7+2+2 3+4
16.3   likes 12    seconds 60                wait 20  next 3.4  first 2.5 orders 13 | 2+1 2+1 2+1 3+5 3+8+1 4+2 1+1 7+7 6+2+2 1+1+1 2+2 3+3+2 5+7
17.1   coins 698   customers 14  no-burning  wait 20  next 3.5  first 2             | 1+1 2+2 8+1 7+2 1+1+1 7+8+2 2+1 6+2+1 5+8+2 1+1 3+8 2+2 5+1+1 4+8+2
17.2   coins 760   customers 15  no-burning  wait 20  next 3.5  first 3             | 7+2 2+1 3+8 5+7+2 2+1 4+2+2 1+1 7+2+1 7+7+1 8+2 8+8+1 2+1 8+1 6+1+1 8+1+1
17.3   likes 10    customers 12  no-dustbin  wait 20  next 3.4  first 2             | 3+1 7+2 4+2+1 1+1 4+2 2+2 3+2 2+1 6+2 7+1 2+1+1 5+8+1
18.1   coins 839   customers 16  no-burning  wait 20  next 3.5  first 2   orders 11 | 2+2+1 8+1+1 2+2+1 4+1 7+7+2 3+2+1 6+8 2+2 6+1 1+1 5+8+2
18.2   coins 755   seconds 56    no-burning  wait 20  next 3.3  first 2   orders 15 | 7+2+1 3+8 6+7 1+1 7+8 6+2 7+2+1 2+1 4+1 5+7+1 2+2 8+1+1 5+7+2 1+1 8+1
18.3   coins 725   customers 14              wait 20  next 3.3  first 2   orders 12 | 2+1+1 8+8+2 2+1 3+8 1+1 2+1 5+2+1 2+1 4+6+1 2+1 7+7+2 5+7+1
19.1   dishes 22   seconds 60    no-loss     wait 20  next 3.4  first 2.5 orders 16 | 4+2 3+1 4+2 2+2 1+1 7+1 2+1 5+2 8+2 7+1 4+2+1 2+1 8+1 2+1 7+1 6+2
19.2   dishes 34   customers 15  no-dustbin  wait 20  next 3.4  first 2.5           | 5+8 6+1 3+2+1 2+2+2 2+2+2 4+2 7+1+1 2+1+1 2+2 5+1 8+2+2 8+1 4+7+1 5+8+1 1+1
19.3   dishes 25   seconds 75    no-loss     wait 20  next 3.3  first 2.5 orders 14 | 2+1 2+1 3+2 1+1 2+1 3+8 6+1 8+2 4+7 6+2 2+1 7+2+1 5+1 4+2
20.1   coins 769   seconds 70    no-dustbin  wait 20  next 3.2  first 2.5 orders 15 | 5+8 1+1 2+2+1 7+2 7+7+2 1+1 4+1 6+1 6+1 4+5 2+1 1+1 3+2 2+1 2+2
20.2   coins 898   customers 16  no-dustbin  wait 20  next 3.2  first 2.5           | 3+4+2 8+2 2+1+1 7+2+2 8+2+1 6+2 4+7+1 2+2+2 7+1 7+1 2+1 7+8+1 2+2+1 5+8+1 7+2+1 8+1+1
20.3   coins 548   customers 12  no-loss     wait 20  next 3.3  first 3             | 2+2 1+1 5+1 8+2 7+1 4+6 8+1+1 7+1 7+2+2 8+2+1 3+2+1 2+1
21.1   likes 15    seconds 75                wait 20  next 3.4  first 2.5 orders 15 | 2+2 1+1 6+1 4+7 2+1 8+2+1 3+1 4+1 5+2 4+5+2 2+2+1 7+2 5+2+2 8+1 2+1+1
21.2   likes 14    customers 17  no-burning  wait 20  next 3.4  first 2.5           | 1+1 7+2+2 5+2 1+1 3+6+2 2+1 2+1 4+8 7+1 2+2+1 8+2+1 2+1 2+2 1+1 3+6 2+1 3+5
21.3   likes 16    customers 16              wait 20  next 3.4  first 3             | 7+2 7+1 2+1+1 6+2+1 2+2+1 1+1 7+2 7+2 2+2 3+8+2 4+1 7+1 7+1 5+6 1+1 2+2
22.1   coins 854   customers 16  no-burning  wait 20  next 3.4  first 2   pays 10   | 7+1+1 7+1+1 7+8 2+1 2+1+1 5+1 8+2 8+8 2+1 6+2+1 3+7+1 6+8+1 2+2+2 7+2+1 5+1 7+8+2
22.2   coins 748   seconds 60    no-loss     wait 20  next 3.4  first 2   orders 15 | 1+1 7+2 8+8+1 3+7 2+1+1 7+7+1 8+8 2+1 6+8 2+1+1 7+1 8+1 5+2 2+1+1 6+8
22.3   dishes 28   seconds 60    no-dustbin  wait 23  next 3.3  first 2.5 orders 12 | 2+1 2+1 6+1 2+1 5+1 7+7 6+2+1 2+2 5+2 5+2 8+2 3+3+1
23.1   dishes 29   customers 12              wait 20  next 3.6  first 2.5           | 3+8+1 2+1 7+2+1 2+2 4+2+2 3+1 6+2+1 6+2+1 2+1+1 5+2+1 7+2+1 4+5+1
23.2   dishes 32   customers 14  no-dustbin  wait 20  next 3.5  first 2.5           | 5+1 2+2 4+6+2 2+1+1 5+7+2 7+2+1 1+1 3+2+1 2+2+2 8+8 2+1+1 4+5+1 2+1 3+1
23.3   dishes 35   customers 15  no-loss     wait 20  next 3.5  first 2.5           | 3+1 2+2 4+5+1 2+2+1 2+1 8+1+1 7+2+1 4+2 1+1+1 6+2+1 2+1 3+7+2 6+2+2 2+1 3+4+6
24.1   likes 15    seconds 75                wait 20  next 3.5  first 2.5 orders 15 | 5+2 1+1 2+1 5+1 4+2 3+2 7+2+1 2+1+1 2+1+1 6+7 2+2 2+1 3+4+8 4+1 4+2+2
24.2   likes 14    customers 15  no-dustbin  wait 21  next 3.5  first 2.5 orders 14 | 2+1 6+8 3+2 2+2 2+1+1 7+2 8+1+1 3+2 4+1 5+2 3+2+1 1+1 8+1 4+2
24.3   likes 14    customers 14              wait 20  next 3    first 2.5           | 2+1 2+2+1 5+1 4+6 3+2 2+2 2+1 7+1 3+1 2+1 8+1 5+2+1 4+1 8+2+1
25.1   coins 898   customers 16  no-burning  wait 20  next 3.3  first 2.5 pays 10   | 7+1+1 5+8+8 2+2+2 2+2+1 1+1 3+7 1+1 7+8+1 2+1+1 1+1 2+2+1 7+2+2 5+6+1 5+6+7 7+8+1 2+1
25.2   coins 749   customers 14  no-dustbin  wait 21  next 3.5  first 2.5           | 8+8+1 6+2 7+7 7+1 3+5+2 8+2+1 8+2+1 2+1+1 1+1 8+2+2 2+2+1 8+1 7+2+1 5+1
25.3   likes 13    customers 14  no-dustbin  wait 20  next 3.2  first 2.5           | 2+1 2+1 8+1 2+2 2+2 2+2 7+2+1 7+1 5+1 7+1 5+8+1 7+1 3+8+2 6+2
26.1   dishes 41   customers 17              wait 20  next 3.5  first 2             | 2+1 2+2+1 1+1 3+7+2 2+1+1 3+1+1 2+2+1 8+1 8+2+2 5+2+1 6+2+1 3+7 2+2+1 4+4 6+2+1 7+1 5+8+2
26.2   dishes 39   seconds 60    no-loss     wait 20  next 3.2  first 2.5 orders 12 | 2+1+1 7+7 5+2 2+1 6+2 7+2+2 2+1+1 4+2+1 3+2+2 4+1 3+5+1 8+2+1
26.3   dishes 31   seconds 75    no-burning  wait 18  next 3    first 2   orders 13 | 3+2 3+7 1+1 2+2 5+2 1+1 6+2 8+1 4+1 3+2 2+1 5+1 2+2+1
27.1   coins 909   customers 16  no-loss     wait 20  next 3.5  first 2.5           | 2+2+2 8+8+1 5+8+1 4+2 1+1 7+2+2 3+8+2 6+1 7+2+1 2+1 8+1 5+8+1 2+1+1 5+7+8 2+1+1 2+1+1
27.2   coins 769   customers 13              wait 20  next 3.5  first 2             | 8+2+1 3+8+1 2+2+1 5+5+1 1+1 7+2+1 8+2 4+8+2 8+1+1 7+2+1 8+2+2 6+2+2 2+1+1
27.3   likes 14    customers 14  no-dustbin  wait 20  next 3    first 2             | 4+1 3+2 6+2+1 1+1 2+2 3+2 2+1+1 5+1+1 6+1 2+1 8+2 5+2 4+1 7+2
28.1   likes 17    customers 18              wait 20  next 3    first 2             | 8+2 3+2 2+2 7+2+2 1+1+1 2+1 1+1 6+2 2+1 6+1 3+8+2 5+1 5+8+2 8+2 2+1 4+1 6+2 5+1
28.2   likes 15    customers 16  no-dustbin  wait 20  next 3.1  first 2             | 2+1 8+2 6+1 8+2+2 8+1 2+1 3+2 2+2 2+2+1 5+2+1 3+8 5+2 7+1 4+7+1 1+1 1+1
28.3   dishes 36   customers 14  no-loss     wait 18  next 3    first 2             | 2+1+1 2+2+2 8+8 4+5+2 1+1+1 5+1 2+2+1 5+7+2 3+1+1 2+2+1 6+2+1 4+6+7 7+2+1 2+2+1
29.1   coins 624   customers 10  no-dustbin  wait 20  next 2.75 first 2             | 7+7+1 4+1+1 3+1+1 8+1 8+2+1 8+8 5+7+2 6+2+1 7+2+1 7+8+1
29.2   dishes 28   customers 11  no-burning  wait 18  next 2.6  first 2             | 5+8+1 4+8+1 2+2+1 5+1+1 7+2+1 3+2 2+2+1 2+1+1 3+2 6+1+1 5+7+2
29.3   likes 12    customers 12  no-dustbin  wait 18  next 3    first 2             | 2+1 8+2 2+1 3+2 8+2+2 2+1 3+1 6+7 4+4+5 2+1 1+1 2+1+1
30.1   coins 500   customers 12  no-loss     wait 18  next 2.8  first 2.5 pays 10   | 4+1 2+2+2 2+2 1+1+1 3+1 1+1+1 6+5 8+2 7+7 3+3+3 2+2+2 1+1
30.2   dishes 38   customers 15  no-loss     wait 18  next 3.1  first 2.5           | 5+6 2+2+2 7+7 6+8+1 3+2+1 2+2+1 5+6 8+7 2+2+1 3+5+6 3+2 8+8+2 7+8+1 6+8+2 2+2+1
30.3   likes 15    customers 15              wait 18  next 3    first 2.5           | 6+6 3+3 8+8 1+1+1 2+2 5+5 8+8+2 6+5 7+7+7 2+2+2 1+1 3+3+3 8+2 5+5 1+1+1
)";
