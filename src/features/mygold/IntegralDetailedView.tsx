/*
 * Turns one coin movement into the texts of a `LedgerRow`.
 */
import { yuan } from "../../core/text/price";
import { CurrencyActionType } from "../../school/order/orderVocabulary";
import { LedgerRow } from "../../ui/list/LedgerRow";
import type { RecordListBean } from "./MygoldApi";

const INCOME = 1;

/** A row of the ledger: what for, when, how much, and what was left. */
export function IntegralDetailedView({ data }: { data: RecordListBean }) {
  const { type, shop_name, created_at, change_type, change_price, remaining_sum } = data;
  // Anything but 1 counts as an expense: an amount of 9900 fen is then shown as "- 99.00". An
  // unknown `type` leaves the brackets in the title empty.
  const isIncome = change_type === INCOME;
  return (
    <LedgerRow
      title={`【${CurrencyActionType[type] ?? ""}】${shop_name}`}
      time={created_at}
      change={`${isIncome ? "+" : "-"} ${yuan(change_price)}`}
      isBright={isIncome}
      balance={`余额 ${yuan(remaining_sum)}`}
    />
  );
}
