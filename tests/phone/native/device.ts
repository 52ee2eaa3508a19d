export type Platform = "android" | "ios";

/** In points, as all lengths here. */
export interface Size {
  width: number;
  height: number;
}

const [width = 375, height = 812] = (process.env.WINDOW ?? "").match(/\d+/g)?.map(Number) ?? [];

/** The phone's, or that of WINDOW=820x1180. */
export const window: Size = { width, height };
export const isTablet = Math.min(width, height) >= 600;

/** Pixels to a point. */
export const SCALE = 3;

/** What the phone keeps of the window: at its head for the status bar, at its foot for its own buttons or line. */
export function insetsOf(platform: Platform) {
  const isTall = height / width > 2;
  // Larger iPhones keep more, for the island in their status bar.
  const notch = height > 850 ? 59 : 44;
  const [top, bottom] =
    platform === "ios" ? (isTall ? [notch, 34] : [20, 0]) : [24, isTall ? 24 : 48];
  return { left: 0, right: 0, top, bottom };
}

/** Where the phone's own buttons begin. What stands beside an iPhone's line is in sight. */
export function footOf(platform: Platform): number {
  const { bottom } = insetsOf(platform);
  return height - (platform === "ios" && bottom ? 13 : bottom);
}
