import type { DiscountRulesBean, DiscountTierBean } from "../../../school/course/offerBeans";

/** The highest step that an amount has reached. */
function tierFor(tiers: readonly DiscountTierBean[], value: number): DiscountTierBean | undefined {
  return [...tiers]
    .sort((left, right) => left.condition - right.condition)
    .filter(({ condition }) => condition <= value)
    .pop();
}

const sum = (prices: readonly number[]) => prices.reduce((total, price) => total + price, 0);

/** What courses cost together, in fen. The reduction for their number comes first, then the one for what is left. */
export function unionPrice(rules: DiscountRulesBean, prices: readonly number[]) {
  const price = sum(prices);
  const byCount = countReduction(rules, prices);
  const byPrice = tierFor(rules.price, price - byCount)?.price ?? 0;
  return { price, byCount, byPrice, due: Math.max(0, price - byCount - byPrice) };
}

function countReduction({ count, count_rebate }: DiscountRulesBean, prices: readonly number[]) {
  if (count_rebate.length === 0) return tierFor(count, prices.length)?.price ?? 0;
  const rebate = tierFor(count_rebate, prices.length)?.rebate;
  // The checkout knows no parts of a fen.
  return rebate ? sum(prices.map((price) => Math.round((price * (100 - rebate)) / 100))) : 0;
}
