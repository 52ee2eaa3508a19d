/** A percentage as it is shown: the server writes nothing as "0.00". */
export const rateText = (rate: number | string): string =>
  Number(rate) === 0 ? "0" : String(rate);
