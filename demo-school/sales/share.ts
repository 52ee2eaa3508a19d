/** Shares an amount out by weight; the last one takes what rounding leaves. */
export function share(amount: number, weights: number[]): number[] {
  const all = weights.reduce((sum, weight) => sum + weight, 0);
  let left = amount;
  return weights.map((weight, index) => {
    const part =
      index === weights.length - 1 ? left : Math.floor(all ? (amount * weight) / all : 0);
    left -= part;
    return part;
  });
}
