import type { Id } from "../../core/beans";

/** What a `TreeCollapse` reads of its nodes, besides their names and children. */
export interface TreeNode {
  id: Id;
  parent_id?: Id;
  is_last_practice?: number;
}

/** The third-level nodes that stand open, with their children. */
export const SWITCH_THREE_LEVEL_LIST = "SWITCH_THREE_LEVEL_LIST";

const lists = new Map<string, readonly TreeNode[]>();

/** What the rows of the trees know of each other, in memory only. Screens with trees empty it when they come and go. */
export const practiseMapManager = {
  set: (key: string, nodes: readonly TreeNode[]) => void lists.set(key, nodes),
  get: (key: string) => lists.get(key) ?? [],
  clearMap: () => lists.clear(),
};

export function keepOpen(node: TreeNode): void {
  const open = practiseMapManager.get(SWITCH_THREE_LEVEL_LIST);
  const isKnown = open.some(({ id }) => id === node.id);
  practiseMapManager.set(
    SWITCH_THREE_LEVEL_LIST,
    isKnown ? open.map((other) => (other.id === node.id ? node : other)) : [...open, node],
  );
}

export function keepClosed({ id }: TreeNode): void {
  const open = practiseMapManager.get(SWITCH_THREE_LEVEL_LIST);
  practiseMapManager.set(
    SWITCH_THREE_LEVEL_LIST,
    open.filter((other) => other.id !== id),
  );
}
