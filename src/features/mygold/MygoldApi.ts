import { pageOf, plainToClass } from "../../core/beans";
import { Http } from "../../core/http/Http";

class BalanceBean {
  /** In fen. */
  integral = 0;
}

/** One movement of coins. Amounts are in fen. */
export class RecordListBean {
  /** A `CurrencyActionTypeEnum` value. */
  type = 0;
  shop_name = "";
  /** 1 for an income; anything else is an expense. */
  change_type = 0;
  change_price = 0;
  /** The balance afterwards. */
  remaining_sum = 0;
  created_at = 0;
}

export const MygoldApi = {
  getBalance: async () => plainToClass(BalanceBean, await Http.get("/api/app/getIOSCenterInfo")),

  getGoldDetailed: async (query: { page: number; limit: number }) =>
    pageOf(RecordListBean, await Http.get("api/app/integral/details", query)),
};
