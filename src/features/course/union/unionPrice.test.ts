/*
 * Checks what `unionPrice` finds due for courses bought together, with prices in fen. Each row
 * names only the tables of steps it is about, and `plainToClass` turns them into the full rules
 * that the function reads.
 */
import { plainToClass } from "../../../core/beans";
import { DiscountRulesBean } from "../../../school/course/offerBeans";
import { unionPrice } from "./unionPrice";

const count = [
  { condition: 3, price: 2000 },
  { condition: 2, price: 1000 },
];
const count_rebate = [
  { condition: 2, rebate: 90 },
  { condition: 3, rebate: 80 },
];
const price = [
  { condition: 50000, price: 5000 },
  { condition: 30000, price: 2000 },
];

// Two rows turn on rounding and order. At a rebate of 90, each 10005 loses 1000.5, rounded to
// 1001, so 20010 - 2002 = 18008. And 31000 less 2000 for three courses is 29000, which no longer
// reaches the step at 30000.
test.each([
  ["too few courses", { count }, [10000], 10000],
  ["the lower step", { count }, [10000, 10000], 19000],
  ["above the highest step", { count }, [10000, 10000, 10000, 10000, 10000], 48000],
  ["percentages in place of amounts", { count, count_rebate }, [10000, 20000, 30000], 48000],
  ["percentages that leave parts of a fen", { count_rebate }, [10005, 10005], 18008],
  ["a sum between the steps", { price }, [40000], 38000],
  ["a sum on a step", { price }, [50000], 45000],
  ["a sum below all steps", { price }, [20000], 20000],
  ["a sum that the number has lowered", { count, price }, [11000, 10000, 10000], 29000],
  ["more taken off than it costs", { count: [{ condition: 1, price: 9000 }] }, [5000], 0],
  ["no courses and no rules", {}, [], 0],
])("%s", (_, rules, prices, due) => {
  expect(unionPrice(plainToClass(DiscountRulesBean, rules), prices).due).toBe(due);
});
