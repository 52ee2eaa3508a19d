import { practiseMapManager, SWITCH_THREE_LEVEL_LIST, type TreeNode } from "./practiseMapManager";

/** Rows below the third level lie on a grey band, whose left corners are round where it begins and ends. */

interface Row {
  level: number;
  maxLevel: number;
  index: number;
  totalNum: number;
  isOpen: boolean;
  /** The parent closes the children of an open third-level node. */
  isParentLast: boolean;
}

export const hasBand = (level: number) => level > 3 && level !== 6;

export function roundCorners({ level, maxLevel, index, totalNum, isOpen, isParentLast }: Row) {
  const isDeepest = level === maxLevel;
  const isAboveDeepest = level === maxLevel - 1;
  if (totalNum === 1) return { top: isOpen || !isDeepest, bottom: !isOpen };
  if (index === totalNum - 1) {
    return { top: false, bottom: !isOpen && (isAboveDeepest || (isDeepest && isParentLast)) };
  }
  return { top: index === 0 && isAboveDeepest, bottom: false };
}

export function closesOpenNode(parentId: unknown, childrenOf: (node: TreeNode) => TreeNode[]) {
  for (const node of practiseMapManager.get(SWITCH_THREE_LEVEL_LIST)) {
    const children = childrenOf(node);
    if (children.some(({ id }) => id === parentId)) return children.at(-1)?.id === parentId;
  }
  return false;
}
