/*
 * Lists the rounds of truck 6 as text, one per row, from 1.1 to 40.3 with three rounds to each
 * level number. Before the bar stand the goal, the limit, an optional ban and the timing; after it
 * come the customers' orders in sequence. Goals are counted in coins, dishes or likes, and a round
 * is bounded either by a number of customers or by seconds together with a number of orders. The
 * config's menu() passes the text on with the other tables.
 */
#include "trucks/t06_valentine/config.h"

// Orders use dish ids without the 500 and join dishes with +, so 7+5 is a donut with juice and 1+1
// two pancakes. The count before the bar goes with the list after it: 1.1 has 6 customers and six
// orders. In 3.2 the ten orders hold exactly the 17 dishes that the goal asks for, so removing a
// dish there would put the goal out of reach of the list. Everything inside the raw string is
// data, including the line breaks at both ends, so a comment cannot be written between the rows.
const std::string_view T6_PTCfg::levels = R"(
1.1    coins 49    customers 6               wait 22  next 5.25 first 2.5           | 1 5 1 5 1+1 1+5
1.2    coins 74    customers 7               wait 20  next 5.25 first 3             | 1 1+5 5 1+1 5 1+5 1
1.3    coins 79    customers 7               wait 20  next 5    first 2.5           | 1+5 5 1+1 5 1+1 5 1+5
2.1    coins 69    customers 7   no-loss     wait 20  next 5.25 first 2.5           | 5 5+5 1+5 1 1+1 5 1
2.2    coins 98    customers 7   no-loss     wait 20  next 5.2  first 2.5           | 5 1+5 5+5 1+1 1+5 1 5
2.3    coins 145   customers 8   no-loss     wait 20  next 5.1  first 3             | 1 1+5 7 1+5 5 1+1 7+5 1+5
3.1    dishes 9    customers 7               wait 20  next 5.1  first 2.5           | 7 7+5 5+5 1+1 7+5 1 1+7
3.2    dishes 17   seconds 65    no-loss     wait 18  next 5    first 2.5 orders 10 | 1 1+7 7+5 7 7+5 5+5 7+5 1+5 7 1+5
3.3    dishes 13   customers 9               wait 20  next 5    first 2.5           | 7+7 7+5 5+5 1+1 1+5 7+5 7 1+7 1
4.1    coins 145   customers 9               wait 20  next 4.5  first 2.5           | 5+5 1+1 1 1+5 5 1 7+7 7+7 7+5
4.2    coins 198   customers 10              wait 20  next 4.75 first 2.5           | 7+7 5 1 1+5 1+7 7+5 1+5 1+7 1+7 5+5
4.3    coins 299   customers 10  no-dustbin  wait 20  next 4.6  first 2.5           | 7+7 7 7+5 1+1 7+5 1+1 7+5 1+5 5+5 1+5
5.1    coins 224   customers 10              wait 20  next 4.6  first 2             | 2 7 2+5 7+5 1+5 2+5 7+5 1+7 5 2+5
5.2    coins 249   customers 10              wait 20  next 4.6  first 2.5           | 7+5 2+2 1+5 5 2+7 7+7 2+7 5+5 2+5 2+5
5.3    dishes 17   customers 10  no-dustbin  wait 18  next 4.5  first 3             | 1+5 2+7 1+2 7 2+5 5+5 7+5 2+7 7+7 2+7
6.1    likes 9     customers 11  no-dustbin  wait 20  next 4.75 first 2.5           | 1+5 2+7 1 5 1+5 7+7 7 5+5 2+5 7+7 1+7
6.2    likes 11    customers 12              wait 22  next 4.6  first 3             | 2+5 7 7 7+5 7 1+7 2+5 1+5 5+5 1+5 1 2+7
6.3    likes 12    customers 12  no-dustbin  wait 21  next 4.5  first 2.5           | 2+2 7 7 1+7 5 2+5 1+7+5 1+5 5+5 7+7 2 7+5
7.1    coins 274   customers 11  no-burning  wait 20  next 4.6  first 2             | 8 7+5 1+1 7+8 1+5 1+7 8+5 1+7 5+5 7+5 8+5
7.2    coins 424   seconds 70    no-dustbin  wait 20  next 4.7  first 2.5 orders 14 | 2+7 8+8 1+2 8+5 2+8 2+5 8+5 8+5 2+5 5+5 2+8 1+2+7 2+7 2+8
7.3    dishes 21   customers 11  no-loss     wait 22  next 4.6  first 2             | 1+7 2+8 2+8+5 8+5 7+5 1+2 2+5 1+7 8+5 5+5 2+7+5
8.1    coins 329   customers 12  no-burning  wait 20  next 4.6  first 2.5 pays 10   | 5 2+5 2+5 8+8 1+1 2+8 7+5 2+8+5 5+5 2+5 7+8 2+8
8.2    coins 373   seconds 60    no-dustbin  wait 22  next 4.6  first 3   orders 14 | 8+5 8+8 2+2+8 2+5 1+7 7+5 2+5 2+5 8+5 8+5 1+2+5 2+8 8+5 5+5
8.3    likes 11    customers 13  no-dustbin  wait 21  next 4.5  first 2             | 8 7 1+7+5 1+7 2 7+5 8+5 7+5 5+5 8+5 1+2 1+2 2+5
9.1    dishes 23   customers 12  no-dustbin  wait 20  next 4.6  first 2             | 3 7+8+5 3+3 1+7 3+5 5+5 3+8 3+8 1+1 5+5+5 7+8 3+5
9.2    dishes 24   customers 13  no-dustbin  wait 20  next 4.6  first 2.5           | 1+5 3+8 7+7 2+8+5 5+5 2+7+8 1+7 2+3 5+5 5+5 1+5 1+5 3+8
9.3    dishes 27   customers 13  no-burning  wait 20  next 4.5  first 2.5           | 3+5 3+8 7+5 2+5 1+8 3+7+7 2+3+7 1+3+5 7+5 5+5 2+7 7+5+5 8+8+5
10.1   likes 11    customers 13              wait 24  next 4.5  first 3             | 4 1+7 4+5 7+8 4+5 7+8 1+3+4 5+5 3+5 3+8 5+5 1+3 4+5
10.2   likes 13    customers 14  no-dustbin  wait 21  next 4.6  first 2.5           | 5+5 7+5 4+8 2+8 4+5 2+5 7+5 7+5 7+8 2+7 7+5 3+7 2+2 1+3+5
10.3   dishes 23   seconds 60    no-burning  wait 20  next 4.2  first 2.5 orders 12 | 5+5 8+5 2+7+5 3+8 8+5 1+7 7+5 2+8 2+5+5 4+7 2+3 2+4
11.1   coins 449   customers 14              wait 20  next 4.5  first 2.5           | 9+5 1+7 2+9+5 7+9 4+5 1+7 1+1+1 9+5 1+7 7+9+5 3+5 3+9 5+5 1+7
11.2   coins 399   customers 12  no-burning  wait 20  next 4.3  first 2             | 2+2 8+8 1+7+5 1+1 7+7+7 7+5 7+8 7+5 5+5+5 8+8 7+10 7+5
11.3   coins 449   seconds 60    no-loss     wait 18  next 4.3  first 3   orders 14 | 9+10 1+2+3 4+5 10+5+5 4+5+5 4+8 8+10 4+5+5 3+5 3+9 2+7 5+5 10+10 4+7
12.1   dishes 29   customers 14  no-dustbin  wait 20  next 4    first 2             | 2+7+9 2+3+10 2+7+5 9+5 10+5+5 5+5 5+5 4+5 7+5 1+4+5 2+7+8 1+4 3+8 4+7
12.2   dishes 25   seconds 60    no-loss     wait 18  next 4    first 2.5 orders 14 | 7+10+5 4+5+5 9+5 4+5 1+10 7+9 1+1+4 2+7+5 1+8 5+5 2+5 3+5 4+8 7+5
12.3   dishes 30   customers 13  no-dustbin  wait 18  next 3.8  first 2             | 1+7+5 3+4+10 9+5 8+5 4+7+5 8+9+5 1+7 1+3+5 2+8+5 7+5+5 3+3 9+5+5 3+4+5
13.1   coins 399   customers 11              wait 18  next 4.4  first 2.5 pays 10   | 5+5+5 2+8 4+8+10 4+5 2+10 1+4 8+10 9+10+5 3+7+5 3+5 2+5
13.2   coins 448   customers 13              wait 23  next 4.3  first 3   pays 10   | 10+5 4+10 2+2 5+5 4+5 4+9+5 4+8 1+2 4+10+5 3+8+5 7+5 7+8 8+5+5
13.3   likes 12    seconds 60    no-burning  wait 22  next 4.2  first 2   orders 13 | 5+5 4+5 1+5 8+5 2+7+5 1+7 2+3+5 8+5 1+5 7+8+10 2+7 8+9+5 1+3
14.1   coins 549   seconds 60    no-loss     wait 20  next 4    first 2.5 orders 15 | 9+5 5+5 8+10 4+4 9+5+5 4+4+10 7+10+5 1+2+5 4+8+5 2+2+9 2+3+7 2+5 8+10 5+5 1+3
14.2   coins 599   seconds 70                wait 18  next 3.9  first 3   orders 15 | 10+5+5 2+3+5 2+4 3+9+5 1+8 7+5 4+5 2+8 2+10 2+10+5 4+5+5 9+5 7+8 9+5 3+9
14.3   dishes 34   customers 15  no-dustbin  wait 18  next 3.7  first 2.5           | 2+5 3+5 8+5 2+8 3+10+5 1+5 2+5+5 4+4 4+10+10 2+7+9 7+8 2+9+5 4+5+5 2+5+5 7+8+5
15.1   coins 498   customers 14              wait 20  next 4    first 2.5           | 1+10 8+10+5 2+3 4+8+5 4+4+7 2+4+5 2+5 5+5 7+10 4+5 5+5 7+5 1+10+10 9+5
15.2   coins 599   customers 15  no-dustbin  wait 18  next 3.8  first 2.5           | 3+8+5 4+4+8 3+5 8+10+10 4+4+5 7+5 2+4 9+10 8+9+5 4+9+5 5+5 2+5 3+8 8+5 1+4+5
15.3   coins 474   customers 12  no-dustbin  wait 20  next 3.8  first 2.5           | 10+5 4+5+5 3+4+10 2+4 2+2+10 2+9+5 5+5 4+8+9 10+5 1+10 4+7 8+5
16.1   dishes 33   customers 15  no-burning  wait 20  next 4.4  first 2.5           | 2+10+5 1+5 3+5 3+4+5 8+10+5 1+10 10+5 1+8+5 7+5 1+7+8 2+3+5 2+8 8+10+5 5+5 4+7
16.2   dishes 30   customers 14  no-loss     wait 18  next 4.3  first 2.5           | 10+5 1+10 2+4 5+5 7+5 3+4 4+8 7+5+5 2+3+5 8+10+5 4+5 10+10+10 3+5+5 1+2+5
16.3   dishes 31   customers 13              wait 20  next 4.1  first 2.5           | 4+7+8 4+8+10 3+10+5 4+8+5 3+3+5 5+5 3+10+5 7+8+5 2+7+8 5+5+5 2+3 8+5 1+5
17.1   coins 624   customers 15              wait 20  next 4.4  first 2.5           | 3+5 2+10 4+10+5 2+3 4+9+10 10+5 7+8 10+5+5 3+5 10+5+5 8+10 4+10 1+2 1+9 2+4
17.2   coins 649   customers 15  no-dustbin  wait 18  next 4.25 first 2.5           | 4+5 5+5 4+5+5 10+5 7+5 2+10 2+5 4+9+5 2+3+8 4+8 4+4 7+10 5+5 4+10+5 1+10+10
17.3   dishes 30   customers 12  no-dustbin  wait 20  next 4.2  first 2.5           | 2+7+8 1+8+10 3+10+5 2+8 4+4+9 5+5+5 1+4+10 7+7+5 2+10+5 2+5 8+5+5 5+5+5
18.1   coins 674   customers 16  no-dustbin  wait 20  next 4.4  first 3             | 2+2+2 3+4+5 7+10 10+5 10+10 1+9+5 9+5 4+10+5 4+10 2+5 8+10+5 4+5 2+10 8+5 10+5 1+5
18.2   coins 724   customers 15  no-dustbin  wait 20  next 4.2  first 2.5           | 9+10+5 1+5 8+5 2+7+5 4+10+5 5+5 4+10 2+5 4+8 2+3+5 10+5 2+9+5 3+9+10 2+9+10 3+4
18.3   likes 9     seconds 65    no-dustbin  wait 22  next 4.1  first 2   orders 15 | 7+10 10+5 8+8+5 1+1+2 2+10 7+10 4+4+5 5+5 3+4 9+5 8+5 3+3+5 3+5 4+10+5 7+5
19.1   likes 13    customers 15              wait 22  next 4.5  first 2             | 8+5 2+9+5 10+5 9+5+5 1+3 7+10 9+5 2+7 8+5 3+9+5 4+10 4+4 1+9 1+3 2+5+5
19.2   likes 15    customers 16  no-dustbin  wait 22  next 4.25 first 3             | 8+9 3+5 5+5 8+5 1+8+10 2+7 3+4 10+5 8+5 2+4+8 9+5 3+5 9+5+5 3+5 4+5 2+4+7
19.3   likes 9     seconds 60    no-loss     wait 22  next 4.2  first 2.5 orders 14 | 5+5 2+4+7 4+4 1+5+5 8+5+5 4+5 1+3 5+5 10+10 1+7 1+8+5 7+9 9+10 3+8+5
20.1   dishes 36   customers 16  no-loss     wait 20  next 4.2  first 3             | 6 2+8 4+10+5 6+5 2+2+2 7+5 9+9+9 6+5 4+4+4 7+10 1+6 1+7+5 7+9 2+2+10 6+5 4+10
20.2   dishes 39   customers 17              wait 20  next 4.1  first 2             | 7+8+6 9+10 9+6+5 6+6 6+6+5 8+6+5 3+6 1+9+5 1+8+5 8+5 10+6+5 2+3 1+2 7+6 4+5+5 3+6+5 4+5
20.3   dishes 27   seconds 60    no-loss     wait 20  next 3.8  first 3   orders 12 | 8+6 5+5 4+6 8+5 4+7 6+5 2+7 1+9+6 6+6 10+6+5 2+4+9 3+4+5
21.1   likes 9     seconds 65    no-loss     wait 23  next 4    first 3   orders 14 | 6+5 6+5 1+5 3+4+5 7+8 1+9 4+10+10 3+8+6 8+8 2+7 1+2 6+6+6 5+5 6+6+5
21.2   likes 15    customers 17  no-dustbin  wait 22  next 4.1  first 2.5           | 5+5 2+9 6+5 1+5 8+8 8+6 3+7+6 2+6 3+5 8+6+5 1+6 2+6 4+5+5 6+6 2+10+6 2+10 9+5
21.3   likes 12    customers 13              wait 23  next 4.1  first 3             | 4+10 6+5 6+5 7+9+10 6+6 1+2 6+6+5 10+6 2+7+5 9+5 3+5 3+8 2+5
22.1   coins 659   customers 16              wait 20  next 4.1  first 2             | 4+5 10+5 4+10+5 8+5 1+6+6 2+2+8 6+5 8+5 2+3 6+5 7+6 3+9+5 10+5 3+8 6+6 4+10+6
22.2   coins 799   customers 18  no-dustbin  wait 20  next 4.25 first 2             | 4+10+5 5+5 3+4 6+5 4+10+10 1+3+5 4+9 3+5 10+6+6 6+6 1+6 9+10+5 2+6 7+8+6 4+5 8+10 4+5+5 2+9
22.3   coins 399   customers 13              wait 22  next 4.2  first 3             | 2+6+5 3+10 2+8 1+10 5+5 6+5 9+6 3+4 5+5 4+4 7+10 6+5 8+9
23.1   coins 724   customers 18  no-dustbin  wait 20  next 4.1  first 2             | 7+5+5 5+5 10+6 2+8 9+6+5 7+10+5 4+6+5 3+4 4+10 8+6 8+5 2+10 4+8+6 4+6 1+5 5+5 4+9 2+6
23.2   coins 749   customers 19              wait 25  next 4    first 2             | 8+10 4+6 1+8 4+10 9+10 2+10 6+5 3+4+8 8+6 4+10 5+5 2+6 3+5+5 2+5 4+7+10 4+10+6 6+5 4+5 1+8+6
23.3   dishes 30   customers 13  no-burning  wait 20  next 3.8  first 2.5           | 3+6+6 5+5 2+10+6 2+6 6+5 4+9+10 2+3+3 1+7+9 7+5 6+5 2+10+5 8+6+5 7+6+6
24.1   dishes 27   seconds 60    no-loss     wait 19  next 4.4  first 2   orders 15 | 8+6 5+5 6+5 6+5 2+6 4+6+6 3+5 9+10+5 7+5 3+5 1+3+6 1+8 9+10+6 7+8+9 4+7+5
24.2   dishes 39   customers 17              wait 20  next 4    first 2             | 1+1 7+6 3+4 8+5+5 3+6 6+6+5 6+5 8+6+6 7+6+5 3+5+5 6+5 3+7+5 2+8+9 10+6 4+6+5 9+10 1+4+7
24.3   dishes 41   customers 18              wait 20  next 3.8  first 2.5           | 3+7+6 6+6+5 10+6+6 1+6 9+5 3+9+5 1+2 2+5+5 2+7+8 4+6 6+6 3+10+5 9+10+5 2+5 4+9+6 6+5 10+5+5 3+6
25.1   coins 698   seconds 75                wait 20  next 3.9  first 2   orders 16 | 3+5+5 2+10+6 9+5 4+6 4+5 1+10+5 5+5 4+8 1+5 2+8+10 10+6 6+5 4+9 10+6 7+5 8+6
25.2   coins 949   customers 18  no-dustbin  wait 20  next 4.1  first 2.5           | 2+3+10 3+4+10 6+5 4+7+5 1+3+5 6+5+5 4+10+10 2+2+8 6+6 10+10+6 8+8+9 9+5 4+9+5 4+4+5 5+5 5+5 4+10+5 1+2+9
25.3   dishes 32   seconds 70    no-loss     wait 20  next 3.8  first 2.5 orders 14 | 2+5 3+6 3+6 8+6+5 3+7 4+5+5 10+5 4+7+6 1+9+6 7+8 5+5 7+5 9+6 10+6
26.1   dishes 37   customers 16              wait 20  next 3.9  first 2.5           | 3+5+5 9+5+5 7+7+6 3+6 4+6+5 3+6 7+6+5 6+6 8+10+5 4+5 7+10+6 8+5 6+5 1+2+9 1+6 9+6+5
26.2   coins 749   customers 17  no-dustbin  wait 20  next 3.9  first 2             | 10+6+6 4+5 3+6 9+5 7+9 8+10+5 4+6+5 4+10 10+6 3+5 3+6+6 4+5 4+5 4+5 2+6+6 8+10 1+9+6
26.3   likes 16    seconds 80                wait 22  next 3.8  first 2   orders 18 | 7+6 4+8 4+5 2+9+5 2+6 10+5 3+5 4+6+6 9+6+5 1+7+6 9+5 6+5 8+5 6+6 2+6+6 3+10+5 4+5 2+8
27.1   dishes 37   customers 17  no-dustbin  wait 20  next 3.9  first 2.5           | 2+6 2+6+5 9+10+6 2+6 7+6 6+5 10+6+5 1+1+6 7+9+5 2+5 7+5 4+5 8+10+5 3+7 3+5 2+9+5 6+5
27.2   dishes 39   seconds 70    no-loss     wait 20  next 3.9  first 2.5 orders 15 | 1+6 6+5 2+4+5 2+7 8+10+5 2+6 8+6+5 2+3+6 7+6+5 9+5 7+5+5 1+2+2 6+6 7+5 8+8+5
27.3   dishes 27   customers 12  no-dustbin  wait 21  next 3.9  first 2.5           | 9+6+5 9+5 1+4+10 6+5 7+6 4+6+5 8+9+6 3+6+5 2+3 6+5+5 1+6 8+8+5
28.1   likes 17    customers 20  no-dustbin  wait 22  next 4    first 2             | 3+5 3+8+6 6+5 8+6 8+10+6 4+6 9+10 7+6 5+5 9+5 1+2+6 2+2+5 6+5 1+4+6 6+5 7+7 2+5 4+5 8+6 8+6
28.2   likes 14    customers 16  no-loss     wait 22  next 3.6  first 2.5           | 4+6 1+5 7+9 7+6+6 5+5 8+10 9+6 2+2+3 1+4+8 5+5 8+6+5 1+2 6+6 5+5 6+5 9+6
28.3   likes 11    customers 12              wait 22  next 3.9  first 2             | 10+6 1+6 2+5 8+5 3+5 4+6+5 7+7 4+6 2+4+5 10+5 6+5 7+9+6
29.1   dishes 45   customers 19  no-dustbin  wait 20  next 3.6  first 2             | 7+5+5 8+6 10+6 1+1+5 10+6+5 9+9 8+6+5 1+3+7 1+10 6+6+5 1+5 1+3+5 1+5+5 7+9+5 6+6 4+4+5 2+8+6 9+5 2+6+6
29.2   dishes 40   customers 16  no-burning  wait 20  next 3.5  first 2             | 4+6 7+10+6 5+5 6+6+5 6+6 1+3+8 3+7+6 6+5+5 1+10+6 3+5+5 8+10+10 1+2+9 3+3+5 3+5 6+5+5 7+8+6
29.3   dishes 23   customers 10  no-loss     wait 18  next 3.6  first 2             | 2+8+5 1+10+6 9+6 7+5+5 6+5 10+5 2+9+5 4+7 3+3+6 1+6+5
30.1   coins 549   seconds 60    no-dustbin  wait 20  next 3.6  first 2   orders 14 | 8+6 1+4+5 7+10 4+6 7+9 10+5 2+10 10+6 4+8 3+5 4+8 2+3 4+8+5 5+5
30.2   coins 769   seconds 70    no-dustbin  wait 18  next 3.6  first 2   orders 15 | 8+6+5 2+6 4+10+10 9+5 3+6 5+5 10+5+5 3+5 10+6 4+7 8+5 2+6+5 1+5 10+6 1+4+6
30.3   dishes 25   customers 10  no-burning  wait 18  next 3.6  first 2             | 10+6+5 4+6+5 8+6+6 9+6 1+7+5 5+5+5 1+2+5 1+6 2+7+6 3+8+8
31.1   dishes 35   customers 15              wait 21  next 3.9  first 2.5           | 1+8+6 4+6 6+6+5 7+7+5 8+5+5 4+6 1+2+6 4+5 3+6 1+5 8+6+5 5+5 3+9+6 10+10+5 1+9+6
31.2   coins 439   seconds 50    no-loss     wait 24  next 4    first 2   orders 13 pays 10 | 4+8 3+6 8+6 5+5 3+5 4+5 3+10 8+9+6 2+10 6+5 4+5 2+7+10 1+6
31.3   dishes 24   customers 10              wait 24  next 3.9  first 3             | 1+1+2 4+9+6 6+6+6 3+8 5+5 1+10+5 1+5 9+6+5 9+6+6 7+8+5
32.1   coins 624   seconds 60                wait 20  next 3.6  first 2   orders 14 | 9+6+5 3+3+10 9+5 3+5 10+5 4+5 4+5 2+10 2+5 9+10+5 7+8 2+6 1+8 4+6+5
32.2   coins 799   customers 16  no-burning  wait 19  next 3.5  first 2             | 9+6 4+4+7 1+6+5 4+8+6 1+5 10+6+6 9+10 2+8+10 4+6+6 2+5+5 1+9 4+4+9 4+10 7+10+6 3+4+10 5+5
32.3   likes 9     customers 11              wait 21  next 3.6  first 2             | 2+8 4+6 4+10 6+5 9+5 5+5 3+6+5 6+6 1+10+6 2+6 2+7+5
33.1   coins 924   customers 17  no-dustbin  wait 19  next 3.4  first 3             | 3+9+6 1+10+5 4+6+5 9+10+6 3+4+4 8+10 7+5+5 6+5 4+6+5 1+2+5 3+9+10 6+6+5 4+10+6 2+2+6 8+10 4+7+8 4+8+10
33.2   coins 1048  customers 20              wait 19  next 3.4  first 2             | 1+5 4+10+6 3+10+6 4+10+5 9+6+5 4+9+9 3+5 3+5+5 3+9+5 2+5 2+10+6 4+6+5 4+9+5 6+5 7+10+5 8+8+6 4+4 10+5+5 8+5 8+10+5
33.3   coins 498   seconds 55                wait 20  next 3.5  first 2   orders 13 | 2+6+5 4+7 2+8 4+5 5+5 9+5 8+5 6+6 6+5 3+4 10+10 1+5 10+10
34.1   likes 13    customers 16              wait 22  next 3.6  first 2             | 2+10 1+10 3+5 10+6 2+6+5 10+6 6+5 1+8+10 10+5 7+7 4+6+5 6+5 3+5 6+6 6+5+5 2+3
34.2   likes 15    customers 17  no-dustbin  wait 21  next 3.5  first 2.5           | 1+2 7+6+6 4+6 7+10 6+5 6+5 1+6 4+5 5+5 8+5 4+10+10 7+6 8+10+5 3+6 6+5 4+5 7+6+5
34.3   likes 12    customers 14  no-burning  wait 21  next 3.6  first 2.5           | 6+5 3+4 6+5 5+5 7+10+6 7+5 3+8 1+6 2+3+8 2+5 6+6 7+10+5 6+5 1+10
35.1   dishes 37   customers 16  no-loss     wait 18  next 3.6  first 2             | 2+5 7+5 4+10 8+6+5 5+5 4+7+6 1+7 6+6+5 6+6+5 3+5 8+8+6 3+7+8 4+10+10 1+6+5 3+4+6 6+5
35.2   dishes 30   customers 13              wait 21  next 3.6  first 2             | 4+4+8 10+6+5 3+6+5 7+10+5 4+8+5 10+5 3+6+5 8+6+6 3+5 7+5 2+8 1+6+5 2+6
35.3   coins 599   customers 13              wait 20  next 3.4  first 2.5           | 4+10 1+6 8+10+6 2+6 10+6+6 3+5 4+4+5 8+10 7+6 3+6+5 4+5 4+8+5 2+10+10
36.1   dishes 32   seconds 60                wait 20  next 3.6  first 2   orders 14 | 4+6 7+5 6+6+5 1+10+5 9+6+6 2+4 3+7 6+6+5 5+5 8+5 8+5 6+5 8+8 3+8+6
36.2   dishes 34   customers 15  no-loss     wait 20  next 3.4  first 2             | 10+6+5 7+6 7+6 3+8 2+2+9 6+5 1+5 6+5 4+10+5 1+5 2+8+5 3+4+7 4+6+5 8+6+5 7+6+5
36.3   dishes 31   customers 15  no-dustbin  wait 20  next 3.5  first 2.5           | 2+4+6 3+9 9+6+6 10+5 6+5+5 1+8+5 6+5 1+7 1+6 10+6 8+6+5 2+6 1+10 1+9 5+5
37.1   dishes 34   seconds 60    no-loss     wait 19  next 3.5  first 2   orders 14 | 7+5 2+6 6+5 10+6+6 1+3+5 8+5 9+6 1+1+5 9+5 3+4+5 4+10 9+9+10 6+5 6+6+6
37.2   coins 659   customers 13  no-burning  wait 18  next 3.4  first 2.5           | 10+5+5 10+5 4+10 2+7+5 10+6 9+10+6 1+3+5 4+4+6 2+3+5 8+9 2+4+5 8+6+6 6+5
37.3   likes 15    customers 17              wait 21  next 3.1  first 3             | 9+5 2+7 8+6 6+6 7+5 10+5 10+5 6+5 6+5+5 3+5 7+9 1+6 1+2+6 4+7 1+6+6 3+8+5 4+5
38.1   likes 13    seconds 75                wait 22  next 3.5  first 2   orders 16 | 2+10 7+8 6+6 4+5 7+6+5 6+5 6+5+5 1+7 2+5+5 8+6 6+5 2+5 6+5 4+7+5 2+10+6 4+8
38.2   likes 14    seconds 60    no-loss     wait 22  next 3.4  first 2.5 orders 13 | 6+5 6+5 2+10 2+6 10+5 10+6 8+6+5 6+5 8+10+5 1+4+10 1+5 1+1+6 2+7
38.3   likes 11    customers 12  no-burning  wait 20  next 3.6  first 2             | 1+6 6+6 7+5 1+7 10+5 10+6+5 6+5 2+4+6 4+8 5+5 2+6 7+7+5
39.1   dishes 30   customers 12  no-dustbin  wait 18  next 3.3  first 1.5           | 6+5 10+6+5 6+6+5 9+5+5 3+7+6 4+7+5 3+6+5 1+4+5 1+9 2+7+8 2+6+5 3+6+6
39.2   dishes 26   customers 10  no-burning  wait 20  next 3.1  first 2             | 1+3+5 2+6+5 3+6+6 2+6+5 5+5 4+5+5 8+9+6 9+6 7+10+6 4+9+10
39.3   likes 11    customers 11              wait 20  next 2.2  first 2             | 3+6+5 8+5 9+6 6+6 1+3 2+3+7 7+7 4+6 10+6 6+5 2+10+5
40.1   coins 660   customers 14  no-dustbin  wait 20  next 3.3  first 2             | 2+9 7+9+10 1+2+4 6+6 9+9+5 1+7 10+10+10 4+4 6+6+5 3+9 4+10 3+3+3 6+6+5 5+5
40.2   coins 475   customers 9               wait 18  next 3.3  first 2             | 1+4 7+10 6+6+5 10+10 4+4 1+7+5 6+6+6 8+8 2+4+5
40.3   coins 500   customers 11  no-dustbin  wait 18  next 3.4  first 1.5           | 1+1 7+7+5 6+6+6 5+5 1+1 1+7 6+6+6 6+6 5+5+5 1+1+6 7+7+6
)";
