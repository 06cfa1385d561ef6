/*
 * Holds the level table of the Winter truck as one text, a row per level, which menu() passes on
 * with the other tables. A row has the level's number, its goal in coins or dishes, the customers
 * and their timing, and after the bar the orders in sequence. Orders are separated by spaces, and
 * a plus joins dishes wanted together. The digits are places in the dish list of menu(), so moving
 * a dish there changes what the rows order.
 */
#include "trucks/t01_winter/config.h"

// Row 1.1 has five customers and five orders: 2, 1, 2, 2+2 and 2+1, eight dishes in all. The two
// counts agree in each row except 2.3 (9 customers, 8 orders) and 8.1 (8 customers, 9 orders), and
// just these two state the number with "orders". Keep that when adding or removing an order. A
// goal in dishes has to stay within what is ordered: 10.3 asks for 25 and its orders add up to 32.
// Everything between the parentheses is data, so a comment cannot go inside. The view points at a
// literal, which lives as long as the program.
const std::string_view T1_PTCfg::levels = R"(
1.1    coins 28   customers 5   wait 24  next 4.5  first 3             | 2 1 2 2+2 2+1
1.2    coins 59   customers 8   wait 24  next 4.6  first 3             | 2 2+1 2 2+1 2+2 2+2 1 2+1
1.3    coins 68   customers 9   wait 24  next 4.5  first 3    pays 10  | 2 1 2+2 1 2 2+1 2 2+1 1
2.1    coins 38   customers 6   wait 22  next 4.6  first 2.5           | 2+2 1 2+2 1 2 1
2.2    coins 69   customers 8   wait 24  next 5.5  first 2.5           | 2 2+2 1 2+1 2+1 2 2+2 2+1
2.3    coins 73   customers 9   wait 22  next 4.5  first 2    orders 8 | 2+1 2+1 2+2 1 2+2 1 2 2+1
3.1    coins 68   customers 8   wait 24  next 4.5  first 2             | 3 3 1 2+1 2 1 3+3 2
3.2    coins 69   customers 8   wait 24  next 4.5  first 2.5  pays 10  | 3 1 2+3 3+1 3 2 3+1 3
3.3    coins 88   customers 9   wait 25  next 6    first 3             | 3+3 3+1 1 2 3+3 2 3+3 1 1
4.1    coins 89   customers 9   wait 24  next 4.4  first 2             | 3 1 2+3 2 3+1 3 1 2+1 3
4.2    coins 93   customers 10  wait 26  next 4.6  first 2             | 3+3 1 2+3 1 3+1 3 2+3 1 3+1 3
4.3    coins 108  customers 10  wait 24  next 4.5  first 3             | 3+3 3+1 2 3+3 1 3+1 2 3+3 3+1 3
5.1    coins 123  customers 9   wait 25  next 4.4  first 2             | 4 4+1 2 4+1 1 3+3 4+1 2+2 3+1
5.2    coins 109  customers 10  wait 26  next 5    first 2    pays 10  | 4 2+1 3+3 4 2+1 2+3 4+1 3+1 4 2
5.3    coins 138  customers 10  wait 24  next 6    first 3    pays 10  | 2+3 3+1 4 3+3 2+1 4 1 3+3 4+4 1
6.1    coins 150  customers 12  wait 24  next 4.2  first 2.5           | 4+1 3 4+4 4+1 2+2 4+1 1 3+3+3 1 4+1 4+1 2+2
6.2    coins 152  customers 12  wait 22  next 4.2  first 2             | 3 4+1 1 4+3 3+1 3+1 2 2+1 1+1 3 2 3+1
6.3    coins 180  customers 13  wait 24  next 4    first 2             | 5 5+3+1 4 3+5 5+1 4+1 5+3 4 5+1 3+3 5+5 1+1 2+1
7.1    dishes 12  customers 11  wait 22  next 4.2  first 2             | 5+1 3+1 2 5+3 1+1 3+5 5+1 5 3+3 2+1 5
7.2    dishes 14  customers 12  wait 22  next 4.2  first 2             | 6 6+1 2+5 6+1 3+3 1 4+6 2 3+1 6+6 3+1 2
7.3    dishes 15  customers 12  wait 24  next 4    first 2             | 5 3+5 1+1 4 6+1 4+1 3+1 5+5 4+1 5 4+4+1 2+1
8.1    dishes 10  customers 8   wait 26  next 5.2  first 2.5  orders 9 | 6+1 2+3 3 5+3 1 2+3 6 1+1 4
8.2    dishes 15  customers 11  wait 26  next 5.1  first 1.5           | 3+5 5+1 4 3+4 6+1 2+3 1+1 5+5 6 3+1 2+1
8.3    dishes 20  customers 13  wait 24  next 3.8  first 2             | 5+3 3+1 1+1 6+4 3+3 2+5+1 6 3+5 4+4 3+6+1 5+3 6+6 2+1
9.1    coins 250  customers 12  wait 22  next 3.7  first 2             | 3+5 1+1 4+1 5+6 3+1 2+4 5+6+1 1 2+5 2+1 6+4 5+1
9.2    coins 270  customers 14  wait 25  next 3.4  first 2             | 3+5 1+1 6+4 3+1 5+6 1+1 5+6+1 2+3 3+1 4+6 2+3+4 6+1 5+3 5+1
9.3    coins 290  customers 14  wait 24  next 3.2  first 2             | 5+3 6+4+1 1+1 2+3+1 3+5 2+5+6 3+1 3+5 1+1 3+1 5+1 2+1 4+4 6+6+1
10.1   dishes 18  customers 12  wait 22  next 3.4  first 2             | 2+2 3+1 5+3+1 4+4 6+6 1+1 3+3 6+1 2+1 2+3+4 1+1 2+5
10.2   dishes 22  customers 15  wait 24  next 3.2  first 2             | 3+1 5+1 3+5 4+6+1 6+3 3+1 6+6+1 1+1 4+4+1 5+1 4+4 1+1 5+5 3+3+1 1+1
10.3   dishes 25  customers 14  wait 24  next 3.1  first 2             | 1+1 3+3 6+6+1 2+2 4+4 6+6 3+3 4+4+4 5+5 1+1+1 6+6 5+5 4+4 1+1+1
)";
