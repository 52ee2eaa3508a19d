/*
 * Shows a tree as a flat list of rows that open and close. The state is a list of open paths; at
 * each render rowsOf walks the nodes with it and returns the visible rows, and PageRows draws them
 * with TreeCollapseItem. A press on a row that can open goes back to toggle, which changes the
 * paths and so the rows. Any other press calls onEnter with the node.
 */
import { useState } from "react";
import { View } from "react-native";
import type { Id, PlainRecord } from "../../core/beans";
import type { PictureKey } from "../../core/pictures/images";
import { isWeb } from "../../core/platform/platform";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { YesOrNoExEnum } from "../../school/common/constants";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { PageRows } from "../list/PageRows";
import { type BandRow, hasBand, MAX_LEVEL, roundCorners } from "./band";

interface TreeNode {
  /**
   * Must be unique among siblings, as the path built from it is both the key of the row and the
   * mark of being open.
   */
  id: Id;
  name: string;
  is_last_practice?: number;
}

interface Props<Node extends TreeNode> {
  /** Those of the first level. */
  nodes: readonly Node[];
  /** The field that holds the children of a node. */
  childKey?: string;
  /** The line below the name. */
  getNumberText?: (node: Node) => string;
  /**
   * Called by the arrow of any row, and by the row itself if it can't open.
   */
  onEnter: (node: Node) => unknown;
}

/** Opens level by level, each node on its row. */
export function TreeCollapse<Node extends TreeNode>({
  nodes,
  childKey = "children",
  getNumberText,
  onEnter,
}: Props<Node>) {
  // Holds paths rather than ids, so the same id under two parents opens separately.
  const [open, setOpen] = useState<readonly string[]>([]);
  // A missing or null field counts as no children.
  const childrenOf = (node: Node) => ((node as PlainRecord)[childKey] ?? []) as Node[];
  const rows = rowsOf(nodes, childrenOf, new Set(open));
  /** What was open below a node that closes is closed when it opens again. */
  const toggle = (path: string) =>
    setOpen(
      open.includes(path) ? open.filter((other) => !other.startsWith(path)) : [...open, path],
    );
  return (
    <PageRows
      rows={rows}
      textOf={({ node }) => node.name}
      draw={(row) => (
        <TreeCollapseItem
          key={row.path}
          {...row}
          numberText={getNumberText?.(row.node)}
          onToggle={() => toggle(row.path)}
          onEnter={() => onEnter(row.node)}
        />
      )}
    />
  );
}

interface Row<Node extends TreeNode> extends BandRow {
  node: Node;
  /** The ids from the first level down to the node. */
  path: string;
  /**
   * Stays true on the deepest level, where the children exist but can't be opened.
   */
  hasChildren: boolean;
  /** The last row of a tree has a line below. */
  isEnd: boolean;
}

/** The rows that show while the nodes of these paths are open. */
function rowsOf<Node extends TreeNode>(
  nodes: readonly Node[],
  childrenOf: (node: Node) => readonly Node[],
  open: ReadonlySet<string>,
  parent = { path: "", level: 0, isLast: false, isEnd: true },
): Row<Node>[] {
  // Goes depth first, so the rows of a node's children follow it directly, before its next
  // sibling.
  return nodes.flatMap((node, index) => {
    // The slash at the end keeps prefixes apart: closing "1/5/" also drops "1/5/8/", but not
    // "1/52/".
    const path = `${parent.path}${node.id}/`;
    const level = parent.level + 1;
    const children = childrenOf(node);
    // A stored path isn't enough: if the children have gone since, the node counts as closed.
    const isOpen = open.has(path) && level < MAX_LEVEL && children.length > 0;
    const isLast = index === nodes.length - 1;
    // On the first level each node ends its own tree; further down only the last child of a parent
    // that is itself at the end does.
    const isEnd = parent.isEnd && (level === 1 || isLast);
    // An open row leaves the line to its last visible descendant. If node 1 is open with the
    // children 5 and 8, neither 1 nor 5 has the line, but 8 does.
    const row = {
      ...{ node, path, level, index, isOpen, totalNum: nodes.length },
      isParentLast: parent.isLast,
      hasChildren: children.length > 0,
      isEnd: isEnd && !isOpen,
    };
    if (!isOpen) return row;
    // Passes on the isEnd from before the check for being open; the one in the row is false here
    // and would lose the line for the children.
    return [row, ...rowsOf(children, childrenOf, open, { path, level, isLast, isEnd })];
  });
}

interface ItemProps extends Row<TreeNode> {
  numberText?: string;
  onToggle: () => void;
  onEnter: () => unknown;
}

/**
 * The rest of the props is kept together as row, because roundCorners needs the place of the row
 * among its siblings and that of its parent.
 */
function TreeCollapseItem({ node, numberText, onToggle, onEnter, ...row }: ItemProps) {
  const { level, hasChildren, isOpen } = row;
  // The same rule as in rowsOf; if the two differed, a press would store a path that opens
  // nothing.
  const canOpen = level < MAX_LEVEL && hasChildren;
  const status = statusPicture(level, hasChildren, isOpen);
  // Undefined outside the band, which leaves out the background and both corners at once.
  const corners = hasBand(level) ? roundCorners(row) : undefined;
  return (
    <>
      <View
        style={[
          styles.row,
          indents[level],
          corners && styles.band,
          corners?.top && styles.roundTop,
          corners?.bottom && styles.roundBottom,
        ]}
      >
        <Touchable
          style={styles.main}
          onPress={canOpen ? onToggle : onEnter}
          aria-expanded={canOpen ? isOpen : undefined}
        >
          <View style={styles.status}>
            <Image picture={status} style={status === END ? styles.end : styles.picture} />
          </View>
          <View style={globalStyles.flex}>
            <View style={globalStyles.rowItemCenter}>
              <Text style={[styles.name, level === 1 && styles.top]} numberOfLines={2}>
                {node.name}
              </Text>
              {node.is_last_practice === YesOrNoExEnum.YES ? <LastPractice /> : null}
            </View>
            {numberText ? <Text style={styles.number}>{numberText}</Text> : null}
          </View>
        </Touchable>
        <Touchable style={styles.enter} label={`进入${node.name}`} onPress={onEnter}>
          <Image picture="module_practise_ic_right_enter" style={styles.arrow} />
        </Touchable>
      </View>
      {row.isEnd ? <View style={styles.line} /> : null}
    </>
  );
}

/**
 * The picture carries the same words as its alt text, so both forms say the same.
 */
const LastPractice = () =>
  isWeb() ? (
    <Text style={styles.last}>上次练习</Text>
  ) : (
    <Image picture="module_practise_icon_last_time" style={styles.lastPicture} alt="上次练习" />
  );

const END = "module_practise_ic_tree_end";
/**
 * Indexed by level - 1, and part of the picture names. Level 5 finds no name and gets the end
 * picture.
 */
const LEVELS = ["first", "second", "third", "four"] as const;

function statusPicture(level: number, hasChildren: boolean, isOpen: boolean): PictureKey {
  const name = LEVELS[level - 1];
  if (!name || (!hasChildren && level === MAX_LEVEL)) return END;
  // An open node on level 2 gives "module_practise_ic_tree_second_open"; without children it ends
  // in "none", whatever isOpen says.
  const state = hasChildren ? (isOpen ? "open" : "close") : "none";
  return `module_practise_ic_tree_${name}_${state}`;
}

/**
 * With the indents below, each level starts 10 further in: 15, 25 and 35 by padding alone, then 25
 * + 20 = 45 and 25 + 30 = 55 with the margin of the band. A change of that margin shifts the last
 * two.
 */
const styles = ScaledStyleSheet.create({
  row: { flexDirection: "row", paddingLeft: 15 },
  band: { marginLeft: 25, backgroundColor: globalColors.backgroundColor },
  roundTop: { borderTopLeftRadius: 8 },
  roundBottom: { borderBottomLeftRadius: 8 },
  main: { flex: 1, flexDirection: "row", paddingVertical: 13 },
  status: { ...globalStyles.center, width: 18, height: 20, marginRight: 9 },
  picture: { width: 18, height: 18 },
  end: { width: 8, height: 8 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: globalColors.titleColor },
  top: { fontSize: 15, fontWeight: "bold" },
  last: {
    marginLeft: 6,
    paddingHorizontal: 5,
    borderRadius: 8,
    fontSize: 10,
    lineHeight: 16,
    color: "#fff",
    backgroundColor: globalColors.mainColor,
  },
  lastPicture: { width: 52, height: 16, marginLeft: 6 },
  number: { marginTop: 4, fontSize: 12, lineHeight: 17, color: globalColors.quietColor },
  enter: { ...globalStyles.center, width: 45 },
  arrow: { width: 6, height: 11 },
  line: { height: 1, marginHorizontal: 15, backgroundColor: globalColors.splitLine },
});

/** By level. From the fourth on the grey band adds an indent of its own. */
const indents: Record<number, object> = ScaledStyleSheet.create({
  2: { paddingLeft: 25 },
  3: { paddingLeft: 35 },
  4: { paddingLeft: 20 },
  5: { paddingLeft: 30 },
});
