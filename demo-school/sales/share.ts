/** Shares an amount out by weight; the last one that has any takes what rounding leaves. */
export function share(amount: number, weights: number[]): number[] {
  const all = weights.reduce((sum, weight) => sum + weight, 0);
  const last = all ? weights.findLastIndex((weight) => weight > 0) : weights.length - 1;
  let left = amount;
  return weights.map((weight, index) => {
    const part = index === last ? left : Math.floor(all ? (amount * weight) / all : 0);
    left -= part;
    return part;
  });
}
