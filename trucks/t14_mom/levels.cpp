/*
 * Holds the truck's ninety levels as one text, three to each of thirty groups, which menu() puts
 * into the tables as levels. A row reads from left to right: its name, a goal in coins, dishes or
 * likes, then either a number of customers or a time in seconds, an optional rule such as
 * no-dustbin, the timing, and after the bar the orders. Customers are parted by spaces and the
 * dishes of one customer by plus signs, so 4+5 is one customer with two dishes.
 */
#include "trucks/t14_mom/config.h"

// Digit n stands for dish 500 + n, and a dish is not ordered before its unlock level: 8 first
// appears in 5.1, 3 in 7.1 and 9 in 14.1. Row 1.1 has six customers and six orders; row 4.1 runs
// for 65 seconds and gives its ten orders as orders 10, so adding an order means raising the count
// too. In a raw string everything between the brackets is data, line breaks included: a comment
// written among the rows would become part of the text, and so does the line break right after the
// opening bracket.
const std::string_view T14_PTCfg::levels = R"(
1.1    coins 49    customers 6               wait 23  next 5    first 3                     | 1 4+5 1 4 1+5 4
1.2    coins 74    customers 7               wait 23  next 5    first 2                     | 1 4 1+5 5 1+4 5 1+5
1.3    coins 124   customers 8   no-burning  wait 23  next 4.75 first 2                     | 4 1+5 4+5 1 4 1+4 5+5 1
2.1    coins 99    customers 9               wait 23  next 4.5  first 2.5                   | 5 1+4 4 1 4 4+5 1+1 1+5 4
2.2    coins 124   customers 9               wait 23  next 4.5  first 2.5                   | 5 5 5 1+5 4+4 4+5 1+4 1+4 1
2.3    coins 149   customers 9               wait 23  next 4.5  first 2                     | 1+5 1 4 4 1+4 5+5 1+4 1 4+5
3.1    dishes 10   customers 8               wait 23  next 4.3  first 3                     | 2 1 1+4 5+5 2+5 4 4+5 4
3.2    dishes 11   customers 9   no-dustbin  wait 23  next 4    first 2                     | 4+4 1 4+5 1+2 5 4 1 2+4 5
3.3    dishes 14   customers 10  no-dustbin  wait 23  next 4.1  first 2                     | 1+5 5 2+5 1+5 1 4+4 4 4+4 4+5 1+5
4.1    coins 249   seconds 65    no-dustbin  wait 23  next 4.25 first 2   orders 10         | 1+5 4+5 4+4 4+5 2 4 2 4+5 2 1+5
4.2    coins 199   customers 10  no-dustbin  wait 23  next 4.2  first 2                     | 4+5 4+5 4+4 1+4 2 5 4 2+2 2 2+5
4.3    likes 8     customers 10  no-dustbin  wait 23  next 4.2  first 3                     | 4+4 2+5 1+4 5 1 5 4+5 1 2+5 2+4
5.1    dishes 14   customers 10              wait 23  next 4    first 3                     | 1+5 4+4 1+2 8 1 1+8 2 4 4+5 4+8
5.2    dishes 15   customers 10  no-dustbin  wait 23  next 3.9  first 2                     | 2+4 4+5 5+5 4+8 1+4 8 5 2+4 4 1+1
5.3    likes 9     customers 11              wait 23  next 3.8  first 2.5                   | 4+5 1 5 2+2 1+8 4 2+8 1+4 4+8 5 4
6.1    coins 221   customers 11              wait 23  next 3.8  first 2                     | 1 4+8 2+2 4 2+8 4+8 2+5 4 1+4 2+8 8+8
6.2    likes 10    customers 12              wait 23  next 3.9  first 2                     | 5+8 1+2 4 1+4 8+4 2 8+8 1+1+4 8 2+4 2+8 4
6.3    likes 11    customers 12  no-dustbin  wait 23  next 3.9  first 2                     | 5+5 1+4 2 4+4 5+5 1+8 5+8 2+4 5 2+4 2+4 1+4
7.1    coins 449   seconds 70    no-loss     wait 23  next 3.8  first 2.5 orders 15         | 4+8+8 2+4 5+8+8 3+3 4 1+8 2+4 1+3 2+8 4+4 4+4 1+3 8+8 4+8 3+5
7.2    dishes 27   seconds 60    no-loss     wait 23  next 3.6  first 2.5 orders 11         | 5+8 3+4 3+5 2+5 4 8+8 4+4 4+4 1+3+3 4+4 1+3
7.3    dishes 35   seconds 70    no-loss     wait 23  next 3.7  first 2   orders 15         | 1+4 4+5+5 1+1 2+4 5+5 4+4 3+4 1+4 2+4 1 4+8+8 4+5 2 3+4+4 8+8
8.1    coins 474   customers 14  no-dustbin  wait 23  next 3.8  first 2                     | 2+4 3+3 4+4 3+4+8 3+5 2+8 4+8 2+4 1+5 3+8+8 4+4 3+5+5 4 3+8+8
8.2    dishes 27   customers 14  no-dustbin  wait 23  next 3.7  first 2                     | 1+3 4+4 3+4 2+5+5 8+8 2 5+5 2+3 8+8 4+5 1+4+4 2+3 4+8 4+4
8.3    likes 11    customers 13              wait 23  next 3.7  first 2                     | 3 5+5 8+8 2+2+4 3+5+8 3+8 4 1+4 1+3 3+4 4+4 4+4 5+8
9.1    coins 399   customers 13              wait 23  next 3.7  first 2             pays 10 | 7+7 4+7 6+6 7+7 3+7+7 2+4 4+4 3+7 2+3 3+4 2 1+3 3+3+4
9.2    coins 449   customers 14              wait 23  next 3.6  first 2                     | 2+2 4+4 7+7 2+2+6 1+4 4+5 1+7 4+4+7 7+7 2+4+7 1+4 4 3 3+7
9.3    coins 399   customers 13  no-dustbin  wait 23  next 3.6  first 2                     | 4+6 4+4 3+4 3+4+4 4+7+7 2+2 4+7 2+5+5 1+7 2+4 4+7+7 3+3 1+7
10.1   coins 574   customers 15              wait 23  next 3.6  first 2.5                   | 4+5+7 3+4+4 3+3+4 1+4 2+2+5 2+6 1+6 3+7 4+4 2+3+4 3+7+7 5+7 7+7 4+4 4+4
10.2   coins 769   seconds 70    no-loss     wait 23  next 3.4  first 2   orders 16         | 1+8 3+3+8 3+3+4 7+7 8+8 3+7 4+7+8 4+4 2+4 4+5 2+4+6 4+4 1+1+4 3+8 3+4 2+2
10.3   likes 12    seconds 60                wait 23  next 3.5  first 2   orders 14         | 3 7 4+4 3+3 4+7 5+6 1+5 1+2 4+4+6 1+6 4+4 1+3 4+7 4+4
11.1   dishes 27   customers 13  no-dustbin  wait 23  next 3.6  first 2                     | 4+5 4+7 4+6 6+6 3+3+4 2+2 3+6 4+4 2+3 6+7 1+4+4 2+5+5 4+4
11.2   dishes 32   customers 14              wait 23  next 3.5  first 2.5                   | 4+6 1+1+5 4+4+4 3+4+5 3+3 1+4+5 4+4+7 1+6+7 7+7 2+3 4+4 1+2+6 4+4 5+5
11.3   coins 497   customers 14  no-burning  wait 23  next 3.5  first 2                     | 8+8 3+4+7 4+5 2+4+4 4+4 2+6 4+7 5+6 7+7 2+4+4 1+4 3+4 1+3+3 3+3+6
12.1   likes 15    customers 16              wait 23  next 3.5  first 2                     | 3+5 4+4 5+6+6 3+7 4+4+5 3+7 4+4 3+7 4+5 1+1 2+4 2+2 4+6 1+1 4+4 2+6+7
12.2   coins 749   customers 16              wait 23  next 3.4  first 2                     | 4+7+8 3+7+7 3+4 1+7 2+5+5 7+8 1+7+7 8+8 6+7 4+4 3+4 3+3 3+8 2+2 3+3+4 1+4
12.3   likes 14    customers 17              wait 23  next 3.4  first 2                     | 4+8 3+7 2+2 1+7+7 1+4 4+4 2+4+4 1+4+5 3+4 4+4 1+3 4+4 6 5+5 5+6 1+6 1+1+4
13.1   dishes 32   customers 15  no-dustbin  wait 23  next 3.4  first 2                     | 4+8 1+4 2+4 6+6 3+3+5 3+4 4+5 2+2 3+3+4 4+4+8 1+1+6 4+8+8 4+4 5+7 1+5
13.2   dishes 34   customers 15              wait 23  next 3.5  first 2                     | 3+5 4+8 4+5 3+4+4 4+8 2+2 4+4 4+4+5 5+8 1+1 3+4+4 2+4+8 3+7 3+5+5 2+7
13.3   likes 14    customers 16              wait 23  next 3.5  first 2                     | 6+6 2+2+4 4+5 4+5 4+4 3+4 2+4 5+5 4+7 4+4+5 1+1+4 3+3 3+3 2+4 2+6 6+7
14.1   coins 574   seconds 70    no-loss     wait 23  next 3.3  first 2.5 orders 18         | 9 3+9 4+4 4+5+5 2+2 1+4 4+7+9 4+4 2+9+9 7+7 5+5 9+9 6+8 2+7+9 1+4+4 4+8 3+9 2+3+4
14.2   coins 649   customers 20              wait 23  next 3.3  first 2.5           pays 10 | 9+9 4+4+7 2+4+4 1+2 2+4 4+4 4+6 8+9 8+8+9 4+4+9 1+4+5 3+9+9 1+4 1+6+6 1+6 3+8 6+9 7+7 3+3+8 1+2
14.3   dishes 34   customers 16              wait 23  next 3.5  first 2                     | 4+6 4 7+9+9 3+3 3+6 4+4 1+7 4+6+9 2+2 6+6+7 1+2+4 7+9 3+9+9 4+4 4+4 3+8
15.1   likes 17    customers 20  no-dustbin  wait 23  next 3.5  first 2                     | 1+8 5+8 4+4 1+1 4+9+9 4+7+9 4+4+8 2+2 7 4+9 4+4 4+7 1+1+2 9+9 4+9 3+5 2+4 9+9 3+9 2+8+8
15.2   coins 924   customers 18              wait 23  next 3.3  first 2                     | 3+7 3+3+9 3+4 1+1 4+4+9 7+8+9 3+3 3+8 4+4 2+4+7 4+4 2+3+3 4+8 4+6+6 4+4+7 3+7 4+5 5+6
15.3   likes 16    customers 18              wait 23  next 3.5  first 2                     | 4+4 4+4 9+9 3+5 4+7 3+4+4 3+8 9+9 9+9 3+6 2+4+4 2+2+2 6+8 4+6 6+7 6+9 1+1+4 3+7
16.1   dishes 29   seconds 60    no-loss     wait 23  next 3.1  first 2   orders 12         | 1+2 4+9 2+9 5+5 7+7 1+4+4 4+4 2+9 4+4+8 5+9 3+4+4 3+8+9
16.2   dishes 43   customers 19  no-dustbin  wait 23  next 3.3  first 2                     | 7+8 4+4 3+9+9 2+3 8+8 1+9 2+6 1+8 3+5+7 3+4+4 6+9+9 2+9+9 4+4 4+4 7+7 2+4 2+3+9 4+7+9 4+4
16.3   likes 17    customers 19              wait 23  next 3.5  first 2                     | 1+8 2+9+9 4+7 4+4 4+4+4 9+9 3+3 5+9 1+1 4+6 1+6 2+8+8 4+4 3+5 3+8 4+6+7 1+7 4+4 2+2+6
17.1   coins 1044  seconds 80    no-loss     wait 21  next 3.1  first 2   orders 18         | 2+8 2+3+9 4+9+9 7+7 3+8+8 6+7+8 2+9+9 2+4+4 3+4+4 5+8+9 4+9 1+5 4+4 2+2 4+7+7 1+9 2+6 2+4
17.2   dishes 53   customers 22  no-dustbin  wait 20  next 3.1  first 2.5                   | 5+6+9 2+3+9 9+9 4+4 4+7 2+4 2+2+8 9+9 2+4+9 9+9 3+9+9 6+6+8 4+4+7 4+4+8 1+6 4+4+6 3+6 1+4+4 1+2 5+9+9 1+9 1+4+8
17.3   likes 14    seconds 65    no-dustbin  wait 23  next 3.5  first 2   orders 16         | 3+9 4+4 1+4+7 6+7+7 3+5+5 9+9 4+4 1+6 3+5 9+9 9+9 2+4 4+5 3+4+7 4+9+9 1+1
18.1   coins 949   customers 18              wait 23  next 3.1  first 2             pays 10 | 3+7 3+4 4+4 3+3 4+6 6+8+8 8+9+9 3+4+7 1+2+7 5+5 2+3 7+9 3+7+8 2+9+9 9+9 4+4 3+9 1+4+4
18.2   coins 1099  customers 20              wait 23  next 3.3  first 2.5                   | 4+4 3+7+7 7+9 1+8+9 3+8+9 1+3 4+4 6+7+7 2+7 4+4+9 4+4+8 3+5 6+6 3+9 3+4+4 4+9 9+9 2+9 2+2+3 2+6
18.3   dishes 35   seconds 70    no-dustbin  wait 23  next 3.2  first 2   orders 14         | 9+9 3+5 3+4 3+7 1+2 4+4 5+5 4+9+9 4+6 6+9+9 3+9 4+9 4+9+9 1+4+4
19.1   coins 899   customers 18  no-burning  wait 21  next 3.1  first 2             pays 10 | 7+7 3+9+9 6+7+7 1+9 5+9 4+4 4+4 4+9 3+7 2+4 8+8 1+3+8 4+4+6 2+9 3+3+9 3+3+8 3+3 2+4+6
19.2   dishes 29   seconds 60    no-dustbin  wait 21  next 3    first 2.25 orders 12         | 4+4+9 7+7 4+5 3+6 4+4+9 1+4+7 1+4+4 3+9+9 1+1+3 1+2+8 9+9+9 2+5+8
19.3   coins 574   customers 13              wait 23  next 3.2  first 2             pays 10 | 2+4 1+8 5+8+8 2+4 7+7+8 2+6+8 4+9 2+2 2+9 7+7 9+9 2+2+9 2+9
20.1   dishes 30   customers 13  no-burning  wait 23  next 3.2  first 2                     | 4+4 3+9+9 2+4 2+7+9 1+5+9 4+4+4 2+9+9 2+2 6+9 4+4 8+8 6+9 3+5+6
20.2   dishes 43   seconds 70    no-dustbin  wait 23  next 3.2  first 2   orders 19         | 1+7 1+3 8+9+9 2+4 2+9+9 4+4+6 8+9 1+3 4+4+7 2+9 4+4 6+9+9 4+9+9 4+9 4+4 4+5 2+2+8 5+9 2+7+7
20.3   coins 844   customers 16  no-loss     wait 23  next 3.2  first 2                     | 9+9 2+2+7 7+9 7+7+8 4+4 4+7 3+4 2+3 3+4+7 2+2+4 3+3+7 7+9 3+3+7 2+4+4 1+7+7 3+4
21.1   dishes 47   customers 20  no-burning  wait 23  next 3.1  first 2.25                   | 3+3 1+9 3+7 4+4 8+9+9 4+6+9 7+7+8 2+2 3+4+9 1+4+4 4+4 3+4 6+9 3+3 7+9+9 4+7+9 2+7+9 5+9 3+4+4 5+5
21.2   coins 1399  seconds 90    no-loss     wait 23  next 3    first 2   orders 20         | 3+3 4+8 2+4+6 4+7+9 3+3 4+7+7 9+9 2+4 2+4+9 4+8+9 2+2 2+8 2+5+6 3+3+6 1+2+7 4+4+9 9+9 4+4+9 3+4+4 7+7+9
21.3   likes 14    customers 14  no-burning  wait 23  next 3.1  first 2.25                   | 1+3 4+4+6 9+9 4+4 2+7 4+4 6+6+7 1+2+3 9+9 3+5 6+9 4+6 4+9 2+9+9
22.1   likes 17    customers 19  no-dustbin  wait 23  next 3.3  first 2                     | 4+4+4 4+4+9 2+3+9 4+9+9 6+9+9 7+7 2+9 2+4 2+4 1+1 4+4 8+9 2+5+8 3+6 7+7 2+4 6+7 3+9 9+9
22.2   likes 17    seconds 80    no-burning  wait 23  next 3.2  first 2   orders 15         | 9+9 2+4 9 9+9 1+4+4 9+9 4+7 4+6 1+9 4+6+7 4+4 2+6+6 2+3 7+8+8 2+7
22.3   dishes 39   seconds 65                wait 23  next 3.1  first 2   orders 14         | 1+4 6+7 6+7 2+6 7 9+9 9+9 2+2+4 3+6+9 1+4+4 2+3+4 6+6+9 3+3 1+4+4
23.1   coins 699   customers 15  no-burning  wait 23  next 3.1  first 2.5                   | 3+7+8 3+4+9 4+4 9+9 7+7 7+9 1+7 3+3+8 7+7 2+4+7 3+3 2+9+9 3+4+7 4+4 2+3
23.2   dishes 59   customers 25  no-burning  wait 23  next 3.1  first 2                     | 1+1+1 6+6+6 9+9+9 4+4 2+2 7+7+4 3+4 3+9 5+5 2+2+9 9+4 7+9+4 8+8 1+1+4 4+4 3+3 8+9+4 8+8 9+9+4 2+8 3+7 3+9 9+9+4 3+4 2+8+4
23.3   likes 9     customers 11  no-burning  wait 23  next 3.1  first 2                     | 4+4 3+7+9 2+2 7+9 7+7 4+7+9 1+2+9 4+4+6 7+9+9 2+2+4 4+9
24.1   likes 14    customers 16  no-dustbin  wait 23  next 3.2  first 2.5                   | 8+8 9+9 2+4+8 4+9 4+4+7 3+9+9 1+1+9 4+7 3+3 4+4+9 9+9 8+9 3+4 2+8 1+7+7 1+4+8
24.2   likes 17    customers 19              wait 23  next 3.2  first 2                     | 1+9+9 4+9 2+3+9 4+9+9 6+8+8 5+5+9 3+3 4+6+6 5+5 2+3 2+4 1+4 7+8+8 4+4+9 4+4 1+4 1+9 2+9 4+9
24.3   likes 11    customers 12              wait 23  next 3.1  first 2                     | 3+6+6 7+9 5+9 7+9+9 9+9 2+3+4 4+4+6 4+6 4+9+9 2+4 3+3 2+4+6
25.1   dishes 30   customers 14  no-burning  wait 23  next 2.7  first 2                     | 3+9+9 4+4 2+3+6 1+9 6+9 1+7 1+4+9 9+9 2+6 6+6 4+4 4+4+4 7+7 3+9
25.2   likes 14    customers 16  no-dustbin  wait 23  next 3    first 2                     | 2+9 3+7 4+4+9 1+9+9 3+4+8 4+4 3+9+9 4+4 7+9 7+7 1+3+4 1+5 9+9 4+4+8 7+8 2+2+9
25.3   coins 674   customers 13              wait 23  next 2.9  first 2.5                   | 8+9 2+2+3 3+9+9 2+7+7 8+9 4+4+7 7+8 2+7 4+9+9 3+5 2+2 4+8 1+4
26.1   dishes 29   customers 12  no-dustbin  wait 23  next 3    first 2                     | 4+9+9 5+9 4+5 1+1+2 1+3 1+5+9 7+7 4+8+9 1+5+5 4+4 9+9 2+4+4
26.2   coins 1358  seconds 90    no-dustbin  wait 23  next 3    first 2   orders 18         | 3+4+5 4+4+7 3+3 8+8 2+5 3+9+9 2+4+4 4+7 4+7+7 3+8 3+4 7+9 2+9+9 4+8 3+8 2+4+4 1+2+2 1+7+7
26.3   dishes 29   customers 13  no-dustbin  wait 23  next 2.6  first 2                     | 2+5 4+4 2+9 8+9 9+9+9 7+7 1+3+3 4+4 1+8 3+4+9 7+7 1+4 4+5
27.1   dishes 29   customers 12  no-burning  wait 22  next 3.1  first 2                     | 4+9+9 4+7 4+4 6+9+9 6+9+9 4+8 1+1+9 3+3+9 1+3 2+4 4+4+7 2+5+7
27.2   coins 540   customers 11  no-loss     wait 21  next 2.9  first 2             pays 10 | 2+4+7 2+3 4+4+7 3+3 2+2 3+4 7+7+7 9+9 7+8 8+9 1+4+8
27.3   likes 14    seconds 65    no-dustbin  wait 21  next 2.9  first 2   orders 17         | 2+6 4+5 9+9 4+5 4+9+9 4+8 8+8 3+3+9 4+6 4+6+9 4+4+9 3+9 2+4+4 1+3+4 1+1 3+3+7 8+8
28.1   likes 19    customers 21              wait 23  next 3.1  first 2                     | 3+4+7 3+9+9 4+4+9 6+8 1+3+3 2+7+9 2+4 6+9 4+9+9 1+9+9 8+8 4+4 6+6 4+9 1+1 3+4+5 5+9+9 4+4 3+6+7 4+9 1+4
28.2   coins 499   customers 11  no-dustbin  wait 23  next 3.1  first 2             pays 10 | 4+9+9 3+3+7 6+8 1+2 4+8+8 3+4 3+8 4+4 2+4+9 7+7 3+9+9
28.3   likes 12    customers 12  no-burning  wait 23  next 3    first 2                     | 6+8 4+6 7+7 2+9 2+2 5+9+9 1+2+4 9+9 1+4+4 4+4+8 1+9+9 3+6+9
29.1   likes 15    seconds 60    no-loss     wait 23  next 2.9  first 2   orders 18         | 9 4+4 7+9 5+9 4+4+4 3+9 5+5 7+9+9 7+7 1+3 1+2+2 1+7 3+4+9 1+4 4+4+7 9+9 4+5 4+7
29.2   coins 674   customers 12              wait 23  next 3    first 2             pays 10 | 7+8+9 3+9+9 1+1 3+8 4+7 7+7 4+9 4+4 3+7+7 2+5+9 2+3+3 4+4
29.3   likes 10    customers 11  no-dustbin  wait 21  next 3.1  first 2                     | 1+9 2+9 3+4+4 4+4+5 8+9+9 2+3+9 1+4+7 4+4+7 2+3+9 6+9+9 5+5
30.1   coins 681   customers 13  no-burning  wait 23  next 3    first 2                     | 2+2+4 5+8+7 4+4 9+4 8+8+8 2+2+2 9+4 9+4 2+5+8 4+4 5+6+9 1+2+4 4+4
30.2   dishes 28   customers 12  no-loss     wait 21  next 2.9  first 2                     | 1+1 5+5 1+5+9 1+4 3+7 2+2 9+4 9+9+9 9+9+4 5+5 5+8+7 1+2+3
30.3   dishes 24   seconds 45    no-burning  wait 21  next 2.7  first 2   orders 10         | 5+8+6 9+9 5+7 4+4+4 7+7 9+9+4 1+2 8+9 3+7+4 1+3+7
)";
