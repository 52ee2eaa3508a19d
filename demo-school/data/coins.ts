import type { Clock } from "../clock.ts";

/** One movement of a learner's study coins. Amounts are in fen. */
export interface CoinRecord {
  id: number;
  learner_id: number;
  /** 1 topped up, 2 course, 3 given back, 4 appointment, 8 class, 9 lesson hours, 10 membership, 11 papers, 12 e-book. */
  type: number;
  shop_name: string;
  /** 1 income, 2 expense. */
  change_type: number;
  change_price: number;
  /** What is left afterwards. */
  remaining_sum: number;
  created_at: number;
}

/** How the first learner came to the coins of today; the courses are those of the orders 9 and 6. */
export function coinData({ at }: Clock) {
  const writing = { learner_id: 1, shop_name: "人人都能写好的硬笔书法", change_price: 4900 };
  const coinRecords: Record<string, CoinRecord> = {
    1: {
      ...{ id: 1, learner_id: 1, type: 1, shop_name: "", created_at: at(-10, "08:12") },
      ...{ change_type: 1, change_price: 29800, remaining_sum: 29800 },
    },
    2: {
      ...{ ...writing, id: 2, type: 2, created_at: at(-9, "19:01") },
      ...{ change_type: 2, remaining_sum: 24900 },
    },
    3: {
      ...{ ...writing, id: 3, type: 3, created_at: at(-8, "20:01") },
      ...{ change_type: 1, remaining_sum: 29800 },
    },
    4: {
      ...{ id: 4, learner_id: 1, type: 2, shop_name: "Excel 数据处理实战" },
      ...{ change_type: 2, change_price: 9900, remaining_sum: 19900, created_at: at(-2, "21:16") },
    },
  };
  return { coinRecords };
}
