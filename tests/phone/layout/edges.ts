import { window } from "../native/device.ts";
import type { Box } from "./Layout.ts";

/** Of something in the window. */
export interface Edges {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export const WINDOW: Edges = { left: 0, top: 0, right: window.width, bottom: window.height };
const FAR = Number.POSITIVE_INFINITY;
export const EVERYWHERE: Edges = { left: -FAR, top: -FAR, right: FAR, bottom: FAR };

export const edgesOf = ({ left, top, width, height }: Box): Edges => ({
  left,
  top,
  right: left + width,
  bottom: top + height,
});

/** Of the letters of a text, whatever room is around them. */
export function edgesOfLetters(box: Box): Edges {
  const lines = box.lines();
  return {
    left: box.left + Math.min(...lines.map(({ x }) => x)),
    top: box.top + Math.min(...lines.map(({ y, baseline, ascent }) => y + baseline - ascent)),
    right: box.left + Math.max(...lines.map(({ x, width }) => x + width)),
    bottom: box.top + Math.max(...lines.map(({ y, baseline, descent }) => y + baseline + descent)),
  };
}

/** What two have in common. */
export const within = (one: Edges, other: Edges): Edges => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});

/** Whether there is anything between them. */
export const hasRoom = ({ left, top, right, bottom }: Edges) =>
  right > left + 2 && bottom > top + 2;
