/*
 * Holds the balance of the whole truck as one block of text, a row for each of 120 levels from 1.1
 * to 40.3. Left of the bar a row gives the goal, the length, perhaps one rule, and the timing.
 * Right of it stand the orders, parted by spaces, with the dishes of one order joined by a plus.
 * The numbers there follow the dish ids of stations.cpp less 500, so both files must change
 * together. Nothing is computed here, and the text is constant for the life of the program.
 */
#include "trucks/t07_newyear/config.h"

// The view points into a string literal, which lives as long as the program, so it can be copied
// and cut into smaller views without owning anything. It is built from a constant, so it is filled
// before start-up code runs. In a raw string the line breaks are part of the text: it begins with
// one and ends with one, so a reader that splits by lines meets an empty first line before 1.1. A
// backslash would stay a plain character, and a closing bracket followed by a quote would end the
// text early.
const std::string_view T7_PTCfg::levels = R"(
1.1    coins 49    customers 6               wait 20  next 5    first 2             | 2 10 2 10 2+10 2
1.2    coins 59    customers 7               wait 22  next 5    first 2             | 2 2+10 10 2 2+10 2 10
1.3    coins 58    customers 7               wait 22  next 4.75 first 2             | 2 10+10 2 2+10 2 2+10 2
2.1    coins 58    customers 6               wait 20  next 4.75 first 2             | 2+10 2 2 10 2+10 10
2.2    coins 74    customers 7               wait 20  next 4.6  first 2             | 2+2 10 10 10 10 2 2+10
2.3    coins 99    customers 8               wait 20  next 4.6  first 2             | 10 2+2 2 2+10 10 10 10 2
3.1    dishes 9    customers 8               wait 20  next 4.75 first 2             | 6 6 2 10+10 6 2+10 6+10 2
3.2    dishes 10   customers 9               wait 20  next 4.5  first 3             | 6 2+10 2+2 10 10 6 6 6 2+10
3.3    dishes 12   customers 9               wait 20  next 4.2  first 1.5           | 6+10 2+2 10 2 6+10 6 2 2+6 10+10
4.1    coins 99    customers 8   no-burning  wait 20  next 4.4  first 1.5           | 10 6 2 2+2 6+10 10 6 6+10
4.2    coins 149   customers 9   no-dustbin  wait 20  next 4.6  first 2             | 10+10 6 6 2+2 2 6+10 6+10 2+6 10
4.3    coins 199   customers 9   no-dustbin  wait 20  next 4.2  first 1             | 2+10 2 2+6 2+6 10+10 2+6 10+10 2+10 6+6
5.1    coins 149   customers 10              wait 20  next 4.3  first 2.5           | 4 4+10 10+10 6 4+10 6+10 4+10 6+6 4 10+10
5.2    coins 174   customers 9               wait 20  next 4.4  first 2             | 4+6 2+6 6+10 6+10 10 10 4+4 4+10 6
5.3    dishes 17   customers 10              wait 20  next 4.3  first 2             | 2+6 2+10 4+10 2 6+6 2+10 10+10 4+6 4+6 6+10
6.1    dishes 16   customers 10  no-dustbin  wait 20  next 4.2  first 2             | 6+10 2+2 6+10 6+10 10 10 2+4 6+10 6+6 2+2
6.2    dishes 19   seconds 50    no-loss     wait 20  next 4.3  first 2   orders 10 | 4+6+6 10 2+10 2+6 4 2+10 6+10 10+10 4+10 4+6
6.3    dishes 21   seconds 55    no-loss     wait 20  next 4.2  first 2   orders 13 | 6+6 6+10 2+4+6 4+6 2+10 10 4+10 6+10 6+10 2+10 4+6 2+10 2
7.1    coins 249   customers 10              wait 22  next 4.1  first 2             | 8 8+10 10 2+6 4+8 4+10 8+10 2+6+10 6+10 4+8
7.2    coins 298   customers 11  no-dustbin  wait 20  next 4.3  first 2   pays 10   | 4+8 10 8 4+10 2+8+8 2+10 4+8 10 6+8 10+10 4+4
7.3    coins 349   customers 11  no-dustbin  wait 20  next 4    first 2             | 8+8 4+10 4+8+10 8+10 2+4 2+4 4+10+10 4+6 8+8 10+10 8+10
8.1    likes 9     customers 11  no-dustbin  wait 20  next 4    first 2             | 2 10+10 6 6+6+10 2+8 6 2+10 10+10 4+4 8 2+4
8.2    likes 11    customers 13  no-dustbin  wait 26  next 4    first 2.5           | 2+8 2 2+10+10 4 10+10 2+10 6 6+8 4+10 4+10 6 8+10 2+6
8.3    likes 10    customers 12  no-dustbin  wait 20  next 3.6  first 2             | 6 4+6+10 10 10 8+8 4 4+10 2+10 4+4 4+10 6+10 6+6
9.1    coins 374   customers 12              wait 20  next 4    first 2             | 3 3+10 6+8 10+10+10 3+8 6+6+10 10+10 3+10 8+8 2+6 2+3+10 8+10
9.2    coins 329   customers 12              wait 22  next 3.9  first 2.5           | 5 2+6 3+10 8+10 3+5 6+8 10+10+10 3+8 3+3 8+10 10+10 6+10
9.3    coins 349   seconds 55    no-burning  wait 22  next 3.5  first 2   orders 10 | 10+10 6+8 4+10 2+5+6 8+8 10+10 3+10 6+10 4+10 4+5
10.1   dishes 24   customers 13  no-dustbin  wait 23  next 3.8  first 2             | 4+10 3+10 8+10 6+8 2+10 8+10 2+6 3+5 8+10 4+10 4+6+8 4+10 8+10
10.2   likes 14    customers 14  no-dustbin  wait 21  next 4.6  first 2.5           | 2+6 5+10 7+10 7+7+10 5+5 2+6 4+10 6+10 2+6 2+10 10+10 2+2+10 5+7 7+7
10.3   dishes 25   seconds 60    no-burning  wait 20  next 3.8  first 2.5 orders 12 | 2+10 6+10 2+5 3+6+8 8+10 8+10 4+10 3+8 6+6 4+6 3+8 10+10
11.1   coins 474   customers 13  no-dustbin  wait 20  next 3.7  first 2.5           | 3+10 7+10 5+7 10+10 6+10 7+7 3+5+10 2+7+10 7+10 3+5+7 4+5 7+7 2+5
11.2   coins 499   customers 13  no-dustbin  wait 21  next 4    first 2.5           | 9 9+10 2+2+2 3+7 5+10 10+10+10 7+9 2+3 7+9 2+3 10+10+10 3+7 10+10
11.3   dishes 28   customers 14  no-loss     wait 18  next 4    first 2.5           | 6+10 4+10 10+10 9+9 3+10 2+3+6 10+10 2+9 3+9 4+9 4+7 10+10 3+5 6+9+10
12.1   coins 498   customers 13              wait 20  next 3.8  first 2             | 7+8+10 5+10 5+10 4+5+6 10+10+10 8+9 9+10 9+10 5+10 2+3 9+10 2+8 3+5
12.2   coins 549   seconds 60    no-loss     wait 20  next 3.9  first 2.5 orders 14 | 7+9+10 4+5 8+10 4+5+7 2+10 6+9 5+10 10+10 2+3+10 9+10+10 9+9 5+7 3+5 7+10
12.3   likes 14    customers 14  no-burning  wait 22  next 4    first 2.5           | 3+7 6+10 8+10 5+6 2+5+10 8+10 6+10 2+10 7+10 3+4 9+10 8+10 4+6 5+10
13.1   likes 9     customers 11              wait 18  next 4    first 2             | 6+8 9+10 7+10 10+10 3+10+10 4+10 3+7 5+7 6+10 2+5 3+9
13.2   likes 11    customers 13  no-dustbin  wait 23  next 3.9  first 1.5           | 10+10 5+8 2+3 3+10 7+10 2+2 5+10 10+10 7+8 4+8 6+7+10 7+10 3+9
13.3   likes 10    seconds 65    no-burning  wait 22  next 3.8  first 2   orders 13 | 10+10 5+6 4+4 9+9 3+7 3+10 6+10 4+7+8 2+5+10 7+9+10 2+10 8+10 7+10
14.1   dishes 28   customers 14  no-dustbin  wait 20  next 3.7  first 3             | 2+6 10+10 9+10 8+10 4+5+10 4+6 3+4 4+10 9+9 7+8 9+10 7+10 3+5+10 5+10
14.2   dishes 27   customers 14  no-dustbin  wait 22  next 3.6  first 2.5           | 7+9 3+6 10+10 2+4+4 4+6 4+6 2+4 9+10 9+10 6+10 8+10 5+10 10+10 2+10
14.3   dishes 31   customers 15              wait 22  next 3.5  first 2             | 5+10 3+7+10 6+10 2+10 7+9+10 2+4 7+8 5+10 3+10 4+8+10 9+10 5+10 6+6 2+10 3+9
15.1   coins 524   customers 12              wait 20  next 3.7  first 2             | 10+10 4+5+6 2+7+10 5+9+10 5+10 2+5+8 9+10 7+10+10 5+10 3+9+9 3+3+10 7+9
15.2   coins 498   customers 14  no-dustbin  wait 20  next 3.8  first 1.5           | 9+10 8+10 3+10 5+10 2+9 3+6+9 10+10 3+5 7+10+10 5+10 6+9+10 3+4 5+9 7+9
15.3   coins 448   customers 11  no-dustbin  wait 21  next 3.3  first 1.5           | 5+9 3+6+9 8+9 2+7 10+10 9+10+10 3+9 3+5 10+10 2+4+5 7+10+10
16.1   dishes 32   customers 15  no-loss     wait 22  next 3.8  first 2             | 4+6 7+10+10 10+10 9+10 6+7 9+10 2+3+9 3+5 2+4 3+10+10 8+10 5+10 3+5+6 9+10 5+7
16.2   dishes 34   customers 15  no-loss     wait 23  next 4.1  first 2             | 2+9 5+10 7+10 2+3+10 6+10 3+7 10+10 5+8 4+5 3+9 5+8+10 4+7+10 6+10+10 3+7+10 8+9+10
16.3   dishes 27   customers 12              wait 22  next 4.2  first 2             | 8+9 4+5 3+5+10 3+3 5+10 6+10 7+10+10 9+10 3+7+7 8+9 3+9+10 2+10+10
17.1   coins 549   customers 14              wait 23  next 3.6  first 2             | 9+9 4+7 5+10 4+5 3+10 3+10 10+10 3+8+9 8+10 5+6 5+9 6+10 9+10 2+10
17.2   coins 574   customers 15              wait 21  next 3.6  first 2             | 9+10 9+10 10+10 5+7 9+10 8+10 6+10 4+9 5+5 5+7 2+10 3+4+7 3+10 3+9 3+10
17.3   likes 13    customers 15  no-dustbin  wait 20  next 4    first 2   orders 14 | 4+10 5+10 4+7+10 2+6 7+7+10 4+7 5+9 10+10+10 2+4 6+9 2+6+10 8+9 8+10 4+8
18.1   coins 499   seconds 60    no-loss     wait 21  next 3.8  first 2   orders 15 | 8+9 5+9 9+10 6+10 7+9 5+5 2+10 8+10 5+9 2+10 8+9 2+5+5 10+10 3+4 10+10
18.2   coins 598   seconds 70    no-loss     wait 20  next 4    first 2   orders 15 | 5+7 5+5 6+9 9+10 7+10 10+10 8+10 9+10 10+10 10+10 4+8+10 4+8 3+5 9+9 2+4
18.3   likes 9     customers 10  no-dustbin  wait 22  next 4    first 2.5           | 4+10 3+6 6+8+10 2+5 10+10 4+10 2+7 9+10 7+10 3+8
19.1   likes 10    seconds 60    no-loss     wait 24  next 4.2  first 2.5 orders 14 | 7+10 2+6 3+6 3+10 3+10 7+10+10 2+4 6+8 3+4 5+10 8+9+10 2+10 10+10 2+2+10
19.2   likes 15    customers 16  no-dustbin  wait 22  next 4.25 first 3             | 3+5 6+10 4+6 3+10 9+10 5+10 6+7+10 2+10 8+10 9+10 4+5+9 3+8 6+10 7+10 3+10 3+7
19.3   likes 13    customers 15              wait 22  next 4.5  first 2             | 4+10 2+9 6+8 9+9 10+10 8+9 4+4+7 2+3 10+10 5+10 9+10 2+5 9+10 9+10 4+10
20.1   dishes 32   customers 15              wait 22  next 3.8  first 2.5           | 1 4+8 4+8+10 1+10 5+5+10 8+8 4+8+10 1+10 9+9 1+10 4+5 2+6+10 4+7 10+10+10 1+10
20.2   dishes 35   customers 16  no-dustbin  wait 21  next 3.8  first 2             | 6+8 3+10 3+4+10 3+10 6+10 1+10 2+7 8+1 1+1 1+10 9+1+10 2+3+1 5+10 2+10 6+1+10 4+9+1
20.3   dishes 29   seconds 65    no-dustbin  wait 21  next 3.8  first 2.5 orders 15 | 2+10 1+10 1+1 6+10 6+10 6+9 3+9+10 1+10 4+5 1+10 1+1 5+1 4+8+10 2+7 5+9
21.1   likes 14    customers 17  no-dustbin  wait 21  next 4    first 1.5           | 3+10 3+1 4+6 1+1 6+10 2+1 1+10 2+10 2+10 7+1 5+10 1+1 6+9+10 8+8 4+10 2+6 6+1+10
21.2   likes 15    customers 17  no-dustbin  wait 22  next 4    first 2             | 1+10 3+10 3+8+10 7+1 4+1 7+1+1 10+10 7+10 3+1 2+6 6+10 1+10 5+10 4+6 4+1 9+1 2+7
21.3   likes 9     seconds 65    no-loss     wait 21  next 3.9  first 2.5 orders 14 | 1+10 5+10 7+8+1 8+8+1 8+1 9+1 1+10 5+6 10+10 2+5 8+1 4+10 3+3+10 6+1
22.1   coins 599   customers 16              wait 21  next 3.9  first 2.5           | 5+8 3+1 9+10+10 9+10 6+7 1+10 3+9 5+1 4+1 5+1 5+9 8+1 2+1 5+10 5+5 9+1
22.2   coins 748   customers 17  no-dustbin  wait 21  next 3.9  first 2             | 9+10 3+7 3+5 9+10 7+9+10 10+10 3+8+10 9+10 6+7+9 5+1+10 4+10 2+1 2+1 2+5 4+10 5+1 9+9
22.3   dishes 27   customers 12  no-burning  wait 21  next 3.9  first 2.5           | 4+4 1+10 1+10 4+6+8 9+1+1 5+1+10 10+10 6+1+1 7+9 6+1 2+4+6 2+3
23.1   coins 724   customers 18              wait 21  next 3.6  first 2.5           | 1+1 7+10 10+10 8+10+10 5+10 2+4 3+1 8+1 6+10 5+7 3+10 5+1 4+9+1 3+9+9 1+1 7+10 5+9 9+1
23.2   coins 774   customers 18  no-dustbin  wait 21  next 3.9  first 2.5           | 7+8+9 9+10 9+1+10 5+9+9 4+10 9+10 2+3 4+9 3+6 5+1+10 5+10 5+8 5+1 10+10 7+10 2+5 8+10 9+1
23.3   likes 12    seconds 60    no-loss     wait 22  next 4    first 2.5 orders 15 | 9+1 3+1 9+10 1+10 10+10 5+7 1+1 7+10 2+5 6+10+10 5+8+1 7+1 1+10 4+5 9+9+1
24.1   coins 748   customers 18  no-burning  wait 20  next 3.8  first 2.5           | 1+1 5+10 9+10 10+10 10+10 2+5 6+9 3+4 9+10 5+9 8+10 3+9+10 1+10 5+7+9 3+1 3+8+10 6+1 4+1
24.2   coins 698   seconds 60    no-loss     wait 20  next 3.9  first 2   orders 15 | 5+7+10 6+10 8+10 7+10 5+9+10 8+9+1 1+1+10 5+9+1 2+5 3+1 7+9 5+1+10 3+4+9 5+10 4+1
24.3   dishes 39   customers 17  no-dustbin  wait 20  next 3.9  first 2             | 4+7+10 3+10 4+5+10 4+9+1 2+8+1 6+1 7+8 10+10 6+1 4+10 1+1 6+1 10+10 5+8+1 3+1 3+7+1 3+7+10
25.1   likes 12    customers 13              wait 22  next 3.9  first 2.5           | 4+8 5+1+10 5+10 7+1 9+1 5+9 2+3 6+8 1+10 7+1 3+10 1+10 1+10
25.2   likes 13    customers 15  no-burning  wait 23  next 3.9  first 3             | 3+1 5+5+7 6+1 5+10 9+1 3+1 7+10 3+1 1+10 8+10 6+10 10+10 2+4 7+1 6+10
25.3   dishes 34   customers 15              wait 21  next 3.7  first 2.5           | 6+7 2+1+10 5+7+9 9+10+10 5+1+10 4+10 3+10 1+1 6+1 4+10 3+1+10 6+8+1 8+1 3+1 5+10
26.1   dishes 37   customers 16  no-dustbin  wait 20  next 3.9  first 2.5           | 1+10+10 4+5+10 6+9 6+6+9 3+10 3+1 2+3 4+4+1 1+10 6+1+1 4+1 1+10 8+1+10 2+1 6+7 7+10+10
26.2   dishes 43   customers 19  no-dustbin  wait 21  next 3.9  first 2.5           | 3+1+10 6+10 1+1+10 2+10 4+6 6+8 4+4 1+10+10 5+5+1 1+10 5+1 1+10 2+10 4+1 3+6+10 7+9 7+8+1 2+7+8 10+10
26.3   likes 14    seconds 80                wait 22  next 3.8  first 2   orders 18 | 4+8 2+10 1+10+10 7+1+1 9+1 9+1 4+5+7 1+1 2+10 5+6 1+1 1+10 3+10 9+10 2+5+10 10+10 8+1 6+7
27.1   dishes 34   seconds 70    no-loss     wait 22  next 3.6  first 2.5 orders 15 | 5+10 9+1 4+10 8+1 5+10+10 5+8 5+6 7+7 4+6+1 9+1 2+10 5+6 1+1 1+10 10+10
27.2   dishes 36   seconds 75    no-loss     wait 20  next 3.6  first 2.5 orders 15 | 6+10 9+1 10+10 4+10 2+1 4+10 4+8 2+1 6+9 4+1+1 7+1 1+1 4+10 2+1 5+6
27.3   dishes 23   seconds 50    no-loss     wait 21  next 3.6  first 2   orders 10 | 8+1 1+1 8+10 2+10 2+5+9 4+10 6+7 1+10 4+10 5+10
28.1   coins 554   customers 12              wait 22  next 3.6  first 2             | 1+1 3+6+1 5+10 9+10 8+10 7+9 9+10 2+1 5+8 3+3+4 5+9+10 5+8
28.2   coins 899   customers 20  no-burning  wait 22  next 3.6  first 2             | 10+10 4+1 5+7 9+9+10 2+5 4+5+10 6+10 8+9+1 3+1 5+9 10+10 1+10 5+1 5+1+10 3+1+10 6+10 7+1 4+9 3+7 8+1
28.3   coins 476   customers 10  no-burning  wait 25  next 3.6  first 2             | 9+9 5+7 2+1 4+6 10+10 8+9+1 1+1+10 3+10 5+10 5+1+10
29.1   coins 879   customers 20  no-dustbin  wait 21  next 3.6  first 2             | 2+4+8 3+7 5+1 10+10 4+6+1 5+1 5+10 1+1 5+10 10+10 5+6+10 3+7+8 9+1 5+6 4+1 5+9+10 5+10 9+9 7+9 1+1
29.2   coins 848   customers 19  no-burning  wait 20  next 3.6  first 2             | 5+1 5+10+10 1+1 9+10 8+1 6+7+8 7+9 3+6 2+3 1+1 10+10 4+1 4+9+1 7+1 3+10 5+7+10 5+9 5+5+7 5+1
29.3   dishes 32   customers 16  no-burning  wait 20  next 3    first 2             | 5+6 1+10 3+9 1+10 5+10 8+1 7+8 4+5 10+10 10+10 2+6 2+9 4+1 3+1+10 7+1+1 1+10
30.1   coins 599   seconds 60    no-dustbin  wait 20  next 3.6  first 2   orders 14 | 9+10 9+1+10 4+10 3+9 5+10 4+1 2+5 7+1 3+4 1+10 8+9 4+9 1+10 6+9
30.2   dishes 24   customers 10  no-burning  wait 18  next 3.6  first 2             | 7+10+10 5+9 6+1 7+1+1 2+9+10 4+5 4+8+10 3+7+1 1+1+10 2+10
30.3   coins 769   seconds 70    no-dustbin  wait 18  next 3.6  first 2   orders 15 | 3+10+10 5+9+10 9+10 3+10 4+7 2+8 5+10 6+1 9+1 2+1+10 4+6 5+9 8+10 1+1 9+1
31.1   coins 598   customers 13  no-burning  wait 24  next 3.5  first 2             | 9+10 6+1+1 5+5 5+1 7+10+10 2+8+9 5+5 10+10 4+9+10 3+10 1+10 5+1 6+9
31.2   dishes 24   customers 10              wait 24  next 3.9  first 3             | 5+1+1 3+3+1 8+9+1 8+10 3+7+1 8+1+10 2+8 4+10 1+10 5+6+10
31.3   dishes 35   customers 15              wait 21  next 3.6  first 2.5           | 2+9 5+7 3+5+10 3+1 6+1 4+1+10 2+1+10 10+10 9+1+1 6+7 8+9 3+1+1 8+1 3+1+10 4+8+10
32.1   coins 624   customers 14              wait 20  next 3.6  first 2             | 4+5 8+10 3+7 4+10 9+9 5+10+10 1+10 5+5 5+10 9+1 5+10 3+9 6+7+1 2+9+10
32.2   coins 769   customers 16  no-burning  wait 19  next 3.5  first 2             | 8+9 3+4 6+10+10 1+10 5+9+10 5+1 2+10 9+10+10 4+1 5+9 6+10 9+1 1+10 9+1+10 3+5+10 4+7+9
32.3   likes 9     customers 11              wait 21  next 3.5  first 2             | 5+9+1 4+8 1+10 6+6 3+10 6+10 1+10 5+1 7+1 10+10 2+3
33.1   dishes 33   customers 17  no-dustbin  wait 19  next 2.75 first 2             | 6+1 1+10 8+10 1+10 3+1 9+10 3+6 2+3 5+10 1+10 4+1 5+5 8+9+10 8+10 1+1 2+10 7+9
33.2   dishes 39   customers 20  no-burning  wait 19  next 2.7  first 2             | 5+1 5+10 9+1 4+1 10+10 7+1 2+1 2+1 2+1 4+1 10+10 8+10+10 4+10 10+10 6+8 6+7 1+1 3+7 4+8 8+1
33.3   coins 499   seconds 55                wait 20  next 3.5  first 2   orders 13 | 3+5+9 3+1 5+9 6+10 4+1 7+9 1+10 1+10 5+10 6+9 8+10 10+10 2+9
34.1   dishes 32   customers 16              wait 22  next 3.1  first 2             | 2+1 3+1 6+8 4+10 4+6+9 3+7 2+6+6 1+10 10+10 8+1 1+10 3+10 10+10 5+1 8+10 3+1
34.2   dishes 31   customers 14  no-burning  wait 21  next 3.5  first 2.5           | 5+10 2+10 5+1 7+10 6+10 3+6 4+1+1 2+9 3+7+1 1+10+10 3+1+10 3+8 9+1+10 7+1
34.3   likes 16    customers 17  no-burning  wait 21  next 3.3  first 2.5           | 7+1 8+10 5+6 5+1 2+9 5+10 1+1 9+10+10 8+1 7+10 4+10 1+10 2+4+6 1+1 3+10 1+10 5+8
35.1   dishes 25   customers 12              wait 23  next 2.8  first 2             | 3+8 1+10+10 9+1 2+5 4+1 5+1 7+10 9+10 2+1 1+10+10 6+8+9 3+1
35.2   dishes 29   customers 13              wait 21  next 2.6  first 3             | 1+10 4+1 2+6+1 9+10 7+1 5+10+10 5+6+8 2+10 2+6+9 1+10 3+10 2+7+1 1+10
35.3   dishes 32   customers 13  no-burning  wait 20  next 3    first 2.5           | 3+1 7+10 1+10+10 7+8+1 2+6+1 3+5+10 1+10 3+8+10 4+1+10 5+6 9+1 3+9+10 5+8+1
36.1   likes 13    customers 15  no-burning  wait 20  next 3    first 2             | 3+4 2+1 3+7 5+7 10+10 9+1 4+9 1+10 1+10+10 10+10 2+8 1+1 6+10 3+1 8+1
36.2   likes 12    seconds 60    no-burning  wait 20  next 3.2  first 2   orders 14 | 2+1 4+10 1+10 3+10 8+9 5+10 2+5+7 6+10 8+1 1+10 8+1 8+9 4+9+10 1+1+10
36.3   likes 15    customers 15  no-dustbin  wait 20  next 3.3  first 2.5           | 7+1 6+1 1+10 8+1 3+9 3+4+8 10+10 5+6 1+10 2+9 5+7 10+10 5+10 1+1 5+1
37.1   dishes 32   seconds 60    no-loss     wait 19  next 3.2  first 2   orders 14 | 2+8 10+10 7+1 9+10 1+10 2+10 1+10 3+10 7+9+1 4+1 6+7+1 2+5 4+1 2+1
37.2   coins 524   customers 13  no-burning  wait 18  next 3    first 2.5           | 10+10 5+6 4+8 5+10 5+10 10+10 2+9 7+9 9+10 3+8 10+10 2+5+5 8+9+1
37.3   likes 15    customers 17              wait 21  next 3.1  first 3             | 2+1 3+9 10+10 1+1 1+1 4+8 3+9+10 7+10 7+10 8+1 3+1 3+10 2+8+1 5+6 10+10 6+10 5+1
38.1   coins 554   customers 13  no-dustbin  wait 22  next 2.7  first 3             | 2+9 5+7+10 4+6 8+9 7+1 7+9+1 5+10 3+10 4+8+1 5+9 4+10 3+1 5+10
38.2   likes 14    seconds 75                wait 22  next 3.3  first 2   orders 16 | 2+8 6+1 1+10 1+10 5+9 9+1 2+4+1 8+10+10 2+8 2+5+1 4+7 1+10 5+10 1+10 3+10 10+10
38.3   likes 14    seconds 60    no-loss     wait 22  next 3.3  first 2.5 orders 13 | 8+1 6+10 5+10 1+10 8+9+1 4+1 4+7 3+5 1+10 2+7 4+5+9 6+1+10 5+1
39.1   likes 10    customers 11              wait 20  next 3    first 2             | 1+10 9+1+10 4+1 3+10 6+1 9+1 5+10 7+1 4+6 7+10 2+3
39.2   dishes 30   customers 12  no-dustbin  wait 18  next 3    first 1.5           | 4+7+9 9+1 9+10+10 2+5 2+1+10 5+10 4+1+1 5+7+1 1+1+10 9+10+10 3+1 6+6+10
39.3   dishes 20   customers 10              wait 20  next 2.6  first 2             | 5+1 7+7 4+1 6+7+1 1+10 1+10 3+10 2+1+10 9+10 2+9
40.1   coins 489   customers 11              wait 20  next 3.1  first 2             | 4 8+10 4+8+10 1+1+1 4+8 5+9 1+1+10 2+2+2 6+6+6 1+10 1+1+10
40.2   coins 400   customers 9               wait 18  next 3    first 2             | 2+5 6+9 1+1+10 7+9 3+5 10+10 1+1+1 7+7 10
40.3   coins 500   customers 11  no-dustbin  wait 18  next 3.3  first 2             | 2+2 6+6+10 1+1+1 10+10 2+2 2+6 1+1+1 1+1 10+10+10 2+2+1 6+6+1
)";
