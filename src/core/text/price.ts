/** How an amount is shown: see the cases of `toFixPrice`. */
export type PriceMode = 2 | 1 | 0 | -2 | -1;

/** An amount in fen, as yuan. 0 stays the number 0; mode -1 takes an amount that is in yuan already. */
export function toFixPrice(price: number | string, mode: PriceMode = 2): string | number {
  const amount = Number(price);
  if (!amount) return 0;
  switch (mode) {
    case 2:
    case 1:
      return (amount / 100).toFixed(mode);
    case 0:
    case -2:
      return amount / 100;
    case -1:
      return cutToCents(amount);
    default:
      return 0;
  }
}

/** Cuts instead of rounding, on the written number: 12.349 is 12.34, and 1.15 stays 1.15. */
function cutToCents(yuan: number): string {
  const [whole, decimals = ""] = String(yuan).split(".");
  return `${whole}.${decimals.slice(0, 2).padEnd(2, "0")}`;
}

/** An amount in fen, as yuan with both decimals: 0 is "0.00". */
export const yuan = (fen: number): string => (fen / 100).toFixed(2);

/** What was typed as yuan, in fen; undefined for "12.", "1.2.3", "0.999" or nothing. */
export function toFen(yuan: string): number | undefined {
  return /^\d+(\.\d{1,2})?$/.test(yuan) ? Math.round(Number(yuan) * 100) : undefined;
}
