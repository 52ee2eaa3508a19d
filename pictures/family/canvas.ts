/** What every way of drawing shares. All lengths are in points. */

/** A drawing in SVG, or the frames of one that moves, each shown for `delay` milliseconds. */
export type Picture = string | { frames: string[]; delay: number };

/** The length of a square's side, or width and height. */
export type Size = number | readonly [width: number, height: number];

export const sides = (size: Size): readonly [number, number] =>
  typeof size === "number" ? [size, size] : size;

export function canvas(size: Size, ...shapes: string[]): string {
  const [width, height] = sides(size);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${shapes.join("")}</svg>`;
}
