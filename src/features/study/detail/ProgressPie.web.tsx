/** A browser downloads by itself, so nothing asks for it there. */
export const ProgressPie = (_: { rate: number }) => null;
