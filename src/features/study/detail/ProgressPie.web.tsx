/** A browser shows its downloads itself. */
export const ProgressPie = (_: { rate: number }) => null;
