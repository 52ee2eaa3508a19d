/** Nodes of this level don't open. */
export const MAX_LEVEL = 5;

/** Rows below the third level lie on a grey band, whose left corners are round where it begins and ends. */

export interface BandRow {
  level: number;
  index: number;
  totalNum: number;
  isOpen: boolean;
  /** The parent is the last of its siblings. */
  isParentLast: boolean;
}

export const hasBand = (level: number) => level > 3 && level !== 6;

export function roundCorners({ level, index, totalNum, isOpen, isParentLast }: BandRow) {
  const isDeepest = level === MAX_LEVEL;
  const isAboveDeepest = level === MAX_LEVEL - 1;
  if (totalNum === 1) return { top: isOpen || !isDeepest, bottom: !isOpen };
  if (index === totalNum - 1) {
    return { top: false, bottom: !isOpen && (isAboveDeepest || (isDeepest && isParentLast)) };
  }
  return { top: index === 0 && isAboveDeepest, bottom: false };
}
