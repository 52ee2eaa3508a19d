export type Platform = "android" | "ios";

/** In points, as everything here but what's said to be in pixels. */
export interface Size {
  width: number;
  height: number;
}

/** Pixels to a point. */
export const SCALE = 3;

/** What a phone's system keeps of its window: the status bar's room, and that of its own buttons or line at the foot. */
export function insetsOf(platform: Platform, { width, height }: Size) {
  const isTall = height / width > 2;
  const [top, bottom] = platform === "ios" ? (isTall ? [44, 34] : [20, 0]) : [24, isTall ? 24 : 48];
  return { left: 0, right: 0, top, bottom };
}

export const isTablet = ({ width, height }: Size) => Math.min(width, height) >= 600;
