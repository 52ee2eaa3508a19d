/*
 * Checks payoutOf in fen: above 80000, group 3 pays 20% of the whole sum, rounded to the nearest
 * fen.
 */
import { payoutOf } from "./payout";

test.each([
  [3, 80000, 80000, 0],
  [3, 80001, 64001, 16000],
  [3, 80003, 64002, 16001],
  [3, 100000, 80000, 20000],
  [2, 100000, 100000, 0],
  [1, 100000, 100000, 0],
])("group %i withdraws %i fen, gets %i and pays %i as tax", (group, amount, received, tax) => {
  expect(payoutOf(amount, group)).toEqual({ received, tax });
});
