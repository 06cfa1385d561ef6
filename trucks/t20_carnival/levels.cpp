/*
 * Holds the ninety shifts of the Carnival as one text, one line for a shift, from 1.1 to 30.3 with
 * three to a level. menu() hands it over with the other tables, and its orders lean on the dish
 * list there: 1 is dish 501 and 8 is dish 508. A dish first turns up in the level that unlocks it:
 * 6 in level 3, 3 in level 5, 7 in level 7, 2 and 4 in level 9, and 8 in level 15. Changing an
 * unlock level or a dish id means going through these lines as well.
 */
#include "trucks/t20_carnival/config.h"

// Behind the second bar stand the orders, one to three dishes for a customer. In 1.1 customers 8
// equals the eight orders, and their ten dishes equal the goal. Lines with seconds give orders in
// place of customers: 10.2 lists 18 yet asks for 20 likes. Where customers are counted, the likes
// asked for do not exceed them. Everything between the brackets is data, so a remark written there
// would become part of the text, which also begins and ends with a line break.
const std::string_view T20_PTCfg::levels = R"(
1.1    dishes 10   customers 8               wait 22  next 4.5  first 3             | 1 5 1+5 5 1 5 1+5 1
1.2    coins 100   customers 8               wait 22  next 4    first 2             | 1+5 5 1 5 1 1+5 5 1
1.3    likes 9     customers 9               wait 22  next 4    first 2.5           | 1+5 1 5+5 1 5 1+5 1 5+5 1
2.1    coins 130   customers 8               wait 22  next 4    first 2.5           | 1+5 1 5+5 1 1 5+5 1 1+5
2.2    coins 175   customers 9               wait 22  next 4.2  first 2             | 1+5 5 1 5 1+5 1+1 5 1 1+5
2.3    coins 200   customers 9               wait 22  next 4    first 2             | 5+5 1 1+5 5 1+1 5 1+1 5 5+5
3.1    coins 140   customers 9               wait 22  next 4    first 3             | 6 5 1+1 6+6 5+5 1+6 6 1+5 6+5
3.2    coins 200   customers 10              wait 22  next 3.75 first 2             | 6+6 1+5 5 1+6 6+5 5 6+6 5 1+5 1
3.3    dishes 16   customers 10  no-burning  wait 22  next 3.75 first 2             | 6+5 1+1 6+6 1+5 5 6+5 1 1+5 6+5 6
4.1    dishes 17   customers 10              wait 22  next 3.6  first 2             | 1+6 5 6+6 1+5 5 6+6 1+1 5 6+5 1+6
4.2    likes 11    customers 11              wait 22  next 3.6  first 2             | 6+6 1 1+5 5 1+6+5 6 1+5 6 6+5 1 6+6
4.3    likes 12    customers 12              wait 22  next 3.6  first 2             | 6 1+6 1+5 6+5 1 1 6+6 5+5 1+6 5 6+6 1+1
5.1    coins 300   customers 12  no-dustbin  wait 22  next 3.5  first 2             | 3 6+6 3+5 5 1+6 3 6+6 3+6+5 5+5 1+6 6+6 3+5
5.2    dishes 22   customers 12              wait 22  next 3.6  first 2             | 3+3 6+6 5 1+5 6+5 6+6 3+5 1+6+5 5 1+3 6 3+6+5
5.3    likes 12    customers 12              wait 22  next 3.6  first 2             | 1+3 6 6+5 3 1+6 5+5 6+6 1 3 3+6+5 1+6 6+6
6.1    coins 400   customers 13              wait 22  next 3.5  first 2             | 3+3 5 6+6+5 1+5 6+6 5+5 1+3 5+5 5+5 1+6 6+6 1+3+5 6+5
6.2    likes 12    customers 12              wait 22  next 3.5  first 2             | 1+6+5 6+6 3+5 3+6 5+5 5 6+6 1+5 3+5 5+5 3+6 1+6
6.3    coins 425   customers 12              wait 22  next 3.6  first 2             | 6+6+5 5+5 3+5 1+6 5+5 5+5 1+3 3+5 1+6 3+6 5+5 3+6+5
7.1    dishes 25   customers 12  no-dustbin  wait 22  next 3.5  first 2             | 7+7 5+5 1+6 3+5 7+5 5 6+7+5 3+3 6+5 5+5 3+7 1+1+5
7.2    coins 390   customers 13  no-dustbin  wait 22  next 3.5  first 2             | 7+7 3+3+5 1+6 5+5 7+6 1+6 3+3 5+5 1 6+6+6 5+5 5+5 7+7+5
7.3    coins 440   customers 13  no-dustbin  wait 22  next 3.6  first 2             | 7+6 1+3+5 5+5 7+5 6+7 3+5 1+3 6+7 7+5 1+1 3 3+7+5 5+5
8.1    dishes 27   customers 13  no-dustbin  wait 22  next 3.6  first 2             | 3+3 6+7+5 1+7 6+5 5+5 7+6 5+5 1+7+5 5 7+6 6+7 1+1 7+5
8.2    dishes 30   customers 14              wait 22  next 3.5  first 2             | 1+7 1+6+5 5+5 3+7 1+6 5+5 1+3 7+7 5+5 6+5 3+3 6+7 5+5 1+6+5
8.3    coins 525   customers 15  no-burning  wait 22  next 3.5  first 2             | 1+3+5 6+6 3+6 1+6+5 7+7 5+5 3+3+5 7+5 6+7 1+5 3+3 7+7 6+6+5 3+5 5+5
9.1    coins 515   customers 15  no-burning  wait 22  next 3.5  first 2             | 2+2 7+6 1+5 2+7+5 7+7 4+6 5+5 6+5 7+7+5 4+5 2+4 7+6 5+5 1+1+5 3+7
9.2    dishes 33   customers 16  no-burning  wait 22  next 3.5  first 2             | 4 6+7 2+7+5 4+5 6+7 6+7+5 5+5 6+7 2+7 4+5 5+5 6+7 1+2+4 7+6 5+5 7+7
9.3    coins 616   customers 15              wait 22  next 3.5  first 2             | 1+2 4+6+7 5+5 6+6 7+7 2+2 6+5 4+4+5 7+7 1+5 4+5 6+7+6 5+5 1+6+5 4+7
10.1   coins 660   customers 16  no-dustbin  wait 22  next 3.5  first 2             | 2+3 4+6+5 5+5 6+7 2+4 6+6 7+7+5 1+5 4+5 6+7 3+4 5+5 4+7+5 2+2 6+7 7+5
10.2   likes 20    seconds 75    no-loss     wait 22  next 3.5  first 2   orders 18 | 6+7+5 4+5 3+3 7+5 6+6 7+5 3+4 5+5 1+1+7 2+6 7+7+5 2+7 2+4 5+5+5 5+5 7+6 1+7 7+7+5
10.3   dishes 43   seconds 80    no-burning  wait 22  next 3.5  first 2   orders 15 | 3+7 6+6+5 5+5 7+7 7+7+5 1+1 6+7+5 6+7 3+3 1+7+5 4+5 6+6 7+7 2+2+5 5+5
11.1   likes 14    customers 15  no-loss     wait 22  next 3.6  first 2.5           | 4+7 6+6 3+7+5 6+5 5+5 1+1 4+7 6+6 2+7+5 2+2 7+7 2+4 6+6+6 5+5 1+5
11.2   dishes 35   customers 16  no-dustbin  wait 22  next 3.5  first 2             | 6+7 2+7+5 4+6 5+5 2+4 7+5 7+6 2+4+5 7+7 6+6 1+2 1+7+5 1+4 7+5 5+5 4+6+5
11.3   likes 16    customers 16  no-burning  wait 22  next 3.5  first 2             | 2+4 6+7 7+6+5 1+1 7+7 4+4 5+5 6+6 7+7+5 3+3 6+7+5 5+5 4 5+5 1+6 3+7
12.1   likes 17    customers 17              wait 22  next 3.5  first 2             | 3+7+5 6+6 6+6+5 4+4 5+5 5+5 4+4 6+6+5 7+7 1+1+1 4+5 5+5 1+6 3+7+5 7+7 1+6 3+7+5
12.2   coins 750   customers 18  no-burning  wait 22  next 3.6  first 2             | 7+7+7 5+5 1+2+4 5+5 6+6+6 7+7 2+4+5 5+5 7+6+5 1+2 7+7 1+1+1 6+7 7+6 4+4+5 6+7 4+6+5 5+5
12.3   dishes 46   seconds 75    no-dustbin  wait 22  next 3.6  first 2   orders 15 | 1+2+4 7+5 6+6+6 1+2 4+7 7+7+5 6+6 1+1+1 5+5 6+7+5 3+3 4+7+5 1+6 3+7 6+7+5
13.1   coins 700   customers 17  no-burning  wait 22  next 3.5  first 2             | 1+1+1 6+6 3+3 5+5 3+7+5 4+5 2+2+7 4+5 6+6+6 1+1+1 3+3+6 7+7 6+6 7+7+5 1+4 7+6+5 5+5+5
13.2   dishes 40   customers 17  no-dustbin  wait 22  next 3.4  first 2             | 2+6 7+7+7 5+5 2+4+5 1+1 1+6 7+7+5 6+6 1+6+5 5+5 4+4 1+7+5 5+5 6+7+6 3+7 3+3 4+7+5
13.3   likes 16    customers 16  no-burning  wait 22  next 3.6  first 2             | 6+7+6 3+4 5+5+5 5+5 1+3+4 1+1 6+6+5 7+7+7 4+5 3+4 3+7 6+6+5 7+5 5+5+5 4+7 1+6
14.1   dishes 42   customers 18              wait 22  next 3.5  first 2             | 1+5 7+7 2+4+5 6+6 2+7+5 6+7 1+2+4 6+7 6+7 5+5+5 4+4+4 5+5 4+7+5 5+5 1+6 3+7 3+3 7+7+7
14.2   coins 777   customers 18  no-burning  wait 22  next 3.4  first 2             | 1+3+4 7+7+5 6+6 5+5+5 5+5 4+4 1+1 6+6+6 7+7 3+5 3+4 1+6+5 7+7 6+5 4+4+5 2+5 6+7+6 4+4
14.3   likes 18    customers 19              wait 22  next 3.5  first 2             | 5+5 7+6+7 1+6 2+4 2+7+5 6+7+7 5+5 1+2+4 6+5 2+6+5 4+5 5+5 6+6 5+5+5 4+7 4+4 7+6+7 5+5 1+5
15.1   coins 850   customers 19  no-burning  wait 22  next 3.4  first 2             | 8+5 3+4+5 7+6 7+6+5 8+5 1+3+4 6+7 5+5 4+8+5 8+5 3+7 3+3+5 7+7 6+6+5 1+8 3+8 7+6+5 7+6 4+4
15.2   dishes 46   customers 19  no-dustbin  wait 22  next 3.4  first 2.5           | 7+8 1+6+5 6+7 1+8+5 7+6 4+7 1+6+8 2+5 2+4 6+8+5 7+6 5+5+5 1+6 2+8+5 8+5 7+7+6 4+7 1+6+8 3+5
15.3   coins 1160  seconds 90    no-burning  wait 22  next 3.5  first 2   orders 20 | 1+8 2+4+5 8+8 7+7 6+6 1+1+1 7+8 6+8 5+5+5 4+4+4 3+3 6+7+6 3+4 4+8+5 1+4 4+8+5 5+5 6+8+5 4+6+7 1+2+5
16.1   dishes 54   customers 22              wait 22  next 3.4  first 2             | 5+5+5 6+6 7+7+7 4+8 2+6 6+7+8 6+8 2+4+5 6+6 5+5 2+4 1+3+5 7+8 7+6 1+8+5 8+5 3+4 1+3+5 7+7 6+6+8 1+8+5 4+4+4
16.2   coins 1100  customers 22              wait 22  next 3.4  first 2             | 1+8+5 3+7 6+6 7+7+5 4+8 1+4+5 3+7 3+7+5 8+5 1+8+5 4+4 2+7+5 6+5 6+6+6 2+4 1+6+8 5+5 7+6+8 5+5 4+8 1+8 4+6+5
16.3   likes 22    customers 22              wait 22  next 3.4  first 2             | 1+8 1+4+5 7+6 6+7 1+2+4 7+5 7+6+8 6+7 1+1+1 4+5 6+8 7+5 4+8+5 1+3 4+7+5 1+6+8 5+5 5+5+5 4+5 8+8 1+8 1+6+7
17.1   coins 1000  customers 20              wait 22  next 3.4  first 2             | 4+6+5 8+5 3+6 4+7+8 5+5 8+5 3+4+5 4+6 6+8 7+7+7 6+8 4+7+5 6+6 4+8+5 7+7+7 3+4 4+6+5 6+5 6+7+8 4+5
17.2   likes 19    customers 19  no-loss     wait 22  next 3.5  first 2             | 1+4 6+6+5 7+8 3+7+5 5+5 6+7 2+8 7+8+5 3+3+3 5+5 4+7+8 8+5 1+7 4+6+5 2+4 6+7+8 7+7 5+5+5 1+8
17.3   dishes 42   customers 20  no-dustbin  wait 22  next 3.2  first 2             | 1+1 6+6 8+8 4+4 7+7 2+2 5+5+5 8+8 7+7 1+1 3+3 4+4 7+7+7 8+8 6+6+6 7+7 4+4 1+1 5+5 8+8
18.1   dishes 30   customers 12  no-burning  wait 22  next 3    first 2             | 1+8 7+7+7 8+8 6+6+6 4+4 5+5 3+3+3 5+5+5 8+8 7+6+7 8+8 4+8+5
18.2   coins 1500  customers 25  no-dustbin  wait 22  next 3.3  first 2             | 2+2+2 8+8 7+6+5 2+6+7 4+8 8+8 6+6+5 4+6 7+7+7 2+4 4+6+5 3+8 3+4+7 7+6 6+6+6 4+4+4 8+8 8+8 1+6+5 6+6+6 3+7 8+8+5 4+6 1+7+8 4+4
18.3   likes 18    customers 18  no-loss     wait 22  next 3.3  first 2             | 4 8+8 6+7+5 2+7 4+8+5 6+7 2+6 8+8+5 5+5+5 2+4 1+2 7+7+5 8+8 1+7+8 7+7 1+3+4 8+8 6+6+6
19.1   dishes 60   customers 24              wait 22  next 3.4  first 2             | 3+8+5 4+6 1+7 8+8 3+4+5 7+7+7 4+5 6+6+6 3+7+5 1+1 8+8 6+7+6 1+7 7+8+5 4+6 2+2+5 5+5 7+6+7 4+8 1+7+8 2+2+2 5+5 7+7+7 6+6
19.2   coins 1300  customers 24              wait 22  next 3.4  first 2             | 8+5 3+3+3 4+6 1+7+5 2+2 7+8 6+7+8 4+7 6+6+8 3+3 6+6 4+6+5 7+8 4+6+5 7+8+5 2+6 2+4+5 2+7 1+1+1 7+6 2+6+5 8+8 4+8 5+5+5
19.3   coins 1025  customers 18  no-burning  wait 22  next 3.3  first 2             | 3+7 4+6+5 5+5 5+5+5 3+8 3+4+8 4+7 6+6+7 4+5 7+8+5 1+2+4 3+5 8+5 7+7+7 4+6 4+7+5 6+8 4+6+8
20.1   likes 16    customers 16  no-loss     wait 22  next 3.3  first 2             | 7+6+5 1+3 4+8+5 1+1 6+7+8 5+5 7+7 8+8 6+6+8 4+4 1+5 2+2+6 7+8 7+7+5 2+6 1+7+8
20.2   coins 1660  customers 27  no-loss     wait 22  next 3.3  first 2             | 3+7 4+7+5 6+8 1+7+8 4+4 5+5+5 7+6 1+3+4 6+8 4+7+8 4+6+5 8+5 6+6+6 3+7 1+7+6 7+8+5 6+6 2+2+5 1+1 7+7+7 8+5 2+6+8 5+5+5 4+6 7+8 1+1+1 6+6
20.3   likes 18    seconds 60    no-dustbin  wait 22  next 3.3  first 2   orders 15 | 2+6+5 3+2 4+8+5 5+5 6+7+8 8+8 1+7 7+7+7 8+5 1+7 2+4+5 8+8 7+8+5 1+2+5 2+7+5
21.1   dishes 62   customers 25              wait 22  next 3.3  first 2             | 8+8 6+6+6 7+7+7 3+3 1+1+1 5+5 5+5+5 4+4 6+7+8 3+7 2+2+2 4+6 1+1+5 4+6 8+8 7+7+5 4+4 8+8+5 8+8 1+1+1 2+4 7+7+8 6+6 8+8 6+6+8
21.2   likes 21    seconds 80    no-loss     wait 22  next 3.4  first 2   orders 21 | 1+6+5 2+2 4+7+5 8+8 4+4+8 4+7 6+6+6 8+8 2+4 1+7+5 5+5 8+8 2+7+5 5+5 2+7+5 7+7+7 4+8 1+1+5 8+5 8+8 6+7
21.3   dishes 44   customers 18  no-dustbin  wait 22  next 3.3  first 2             | 7+6 3+4+8 1+7 3+7+8 5+5 8+8+8 1+3 4+6 4+7+5 8+8 2+4+8 1+5 1+6+7 7+6 6+7+8 5+5 3+7+5 4+6
22.1   likes 24    customers 24  no-loss     wait 22  next 3.3  first 2             | 1+3+4 6+5 7+7+7 8+5 8+8 8+8+5 2+6 4+4+5 7+6 7+7+7 2+3+5 4+8 6+7+5 7+7 1+1+8 7+7+5 5+5 6+6+6 3+7 3+7+5 8+8 8+5 4+7+5 5+5
22.2   likes 24    customers 25  no-burning  wait 22  next 3.3  first 2             | 3+7+5 7+6 3+3+8 2+4 5+5+5 2+6 2+7+5 1+1 7+7+7 1+6 3+7+5 7+8 7+7+8 1+6 1+3+4 4+5 2+2+5 4+6 7+7+5 6+7 1+1+1 8+8+5 6+7+5 3+3 4+4+8
22.3   dishes 27   customers 12              wait 24  next 3    first 3             | 2+6 3+7 4+8+5 4+4 5+5 8+8 8+8 2+4 3+4 5+5+5 1+4 7+6+7
23.1   dishes 35   seconds 75    no-burning  wait 22  next 3.4  first 2   orders 16 | 7+5 7+8 6+6+6 2+3 4+8+5 1+2 3+4 6+7+5 8+8 3+7 3+4+5 1+7 4+4+4 6+7 8+5 5+5
23.2   coins 1330  customers 24  no-dustbin  wait 22  next 3.3  first 2             | 1+6 3+7 8+5 7+6+7 4+4+4 5+5 6+7+8 5+5 5+5+5 5+5 4+6+8 6+7 6+7+6 1+8 3+3+5 2+4 6+7+8 8+8 6+7 2+8+5 1+1 7+7 6+6+8 4+8+5
23.3   likes 14    customers 14  no-loss     wait 22  next 3.3  first 2             | 2+8 1+2+4 4+5 1+1 1+6+5 3+2 4+5 7+6+5 6+7 2+7+5 7+5 8+8+5 2+8 5+5+5
24.1   dishes 38   customers 16              wait 22  next 3.2  first 2             | 4+8 8+8+5 6+6 7+7 5+5 8+8 3+3+3 7+6 7+6+7 4+8 6+5 6+7+8 7+8 6+7+5 1+3+5 6+7
24.2   likes 13    customers 13              wait 22  next 3.3  first 2             | 1+2+6 1+3+7 8+8 8+5 6+7 2+6 3+7 4+4+4 6+5 7+8+5 7+5 1+7 7+7+8
24.3   coins 665   customers 15              wait 22  next 3.2  first 2             | 2+6+6 3+7+7 4+4 1+8+5 5+5 8+8 2+2+6 3+3+7 4+5 4+7 8+8 1+1+5 2+6 4+8+5 5+5
25.1   dishes 50   customers 20  no-loss     wait 22  next 3.3  first 2             | 1+6+5 8+8 3+7+5 5+5+5 5+5 4+4 6+7+5 5+5+5 8+5 1+1+5 7+7 1+6+5 3+7 5+5 5+5+5 7+5 7+7+7 3+4 1+3+4 8+8+5
25.2   likes 12    customers 13  no-burning  wait 22  next 3.3  first 2             | 1+1 7+7+7 3+3 6+6 5+5 7+6+5 5+5 4+4 3+3 7+7+5 8+8 3+7+8 1+3+4
25.3   dishes 35   customers 14  no-dustbin  wait 22  next 3.1  first 2             | 8+8+5 1+7 3+2+5 4+7 3+5 7+7+7 6+5 8+8 7+6+7 1+4+5 4+7 1+2+4 3+3 4+7+6
26.1   coins 850   customers 14              wait 22  next 3.2  first 2             | 7+7 5+5+5 2+8 2+4+5 2+6 6+6+5 4+7 7+7+7 2+4+6 3+4+7 8+5 1+3+4 5+5 6+7
26.2   dishes 32   customers 13              wait 22  next 3.2  first 2             | 5+5+5 7+7 6+6 7+6+5 4+8 3+3 8+8+8 3+7 3+7+7 4+6+6 8+8 6+7+6 7+5
26.3   likes 23    customers 23              wait 22  next 3.2  first 2             | 6+7 3+5 3+2+4 6+5 7+7+5 1+6 3+7+5 7+6 3+3 7+7+7 4+6 1+5 8+8+5 6+6 1+2+4 4+7 7+7+8 6+7 1+1+6 3+3+7 4+5 7+8 8+8+5
27.1   dishes 45   customers 18              wait 22  next 3.3  first 2             | 7+7 6+6 2+6 4+7+5 6+7 6+7+5 7+6 1+3+5 5+5 6+7+5 1+3+4 7+7+7 8+5 6+6+6 6+5 1+8 7+8+5 2+6+5
27.2   coins 615   customers 15              wait 22  next 3.2  first 2             | 7+7+7 6+6+6 8+5 3+3 4+7+5 8+8 8+8+8 6+7 6+7+5 2+6 4+4 7+7+5 6+6 3+7+5 8+8
27.3   likes 16    seconds 65                wait 22  next 3.2  first 2   orders 10 | 3+6 1+1+1 3+4 6+7 7+7+5 7+6 3+4+5 3+7 7+6 3+7+5
28.1   coins 675   customers 11  no-dustbin  wait 22  next 3.2  first 2             | 6+5 3+7+5 2+4 3+7+5 5+5+5 1+6 3+7 8+8+8 4+7 7+7+8 2+6+6
28.2   dishes 60   customers 25  no-dustbin  wait 22  next 3.2  first 2             | 3+3 7+7+7 4+4+4 6+6 6+6 3+3+3 7+7 7+7 8+8+8 1+1+1 8+8 6+6+6 7+7 2+2+2 4+4 8+8 1+1 7+7+7 6+6 4+4+4 8+8 5+5+5 5+5 3+3 2+2
28.3   dishes 24   customers 10  no-dustbin  wait 22  next 3.2  first 2             | 1+8+5 7+6+7 4+8 4+7 5+5+5 6+7 6+7 3+7+5 6+5 4+4
29.1   coins 600   customers 10  no-dustbin  wait 22  next 3    first 2             | 5+5 3+7 4+6+5 6+7 7+6+5 8+8+8 8+8+5 1+6 3+7+6 4+6+7
29.2   likes 17    customers 18              wait 22  next 3.2  first 2             | 3+3+7 4+4+6 5+5 7+7+7 6+5 8+5 3+7 4+6+5 6+7 7+8+5 6+7 1+3+8 3+6 4+7+5 7+6+8 1+5 1+2+5 6+7
29.3   likes 30    customers 30              wait 22  next 3.4  first 2             | 1+2+4 6+6 7+7+5 2+6 4+7+5 6+6 7+7 1+2+4 7+6 6+7+5 8+8+8 8+5 6+7+6 1+4 3+4+5 5+5+5 1+6 3+7+5 4+4 6+7+5 4+7+5 1+1 7+7+8 1+5 4+4+4 3+7 7+7+7 8+8 8+8 1+1+5
30.1   coins 555   customers 12              wait 22  next 3.1  first 2             | 3+7 4+4+7 2+6 2+4+5 6+7 6+6+5 1+2 2+8+5 7+6 8+8 8+8+5 1+6
30.2   likes 11    customers 11              wait 22  next 3.3  first 2             | 1+1 2+6+5 3+4 3+7+5 3+3 8+8+5 7+7 6+6+5 3+4 6+7+5 6+7+8
30.3   dishes 27   customers 12  no-burning  wait 22  next 3.2  first 2             | 1+2+5 6+7 7+6 1+3+5 8+8 5+5 5+5+5 4+6 6+8+5 7+7+7 4+4 4+6+5
)";
