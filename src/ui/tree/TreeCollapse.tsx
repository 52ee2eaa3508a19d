import { useState } from "react";
import { Image, View } from "react-native";
import type { Id, PlainRecord } from "../../core/beans";
import { image, type PictureKey } from "../../core/pictures/images";
import { isWeb } from "../../core/platform/platform";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { YesOrNoExEnum } from "../../school/common/constants";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { hasBand, MAX_LEVEL, roundCorners } from "./band";

interface TreeNode {
  id: Id;
  name: string;
  is_last_practice?: number;
}

interface Props<Node extends TreeNode> {
  datas: Node;
  /** Its place among `totalNum` siblings. */
  index: number;
  totalNum: number;
  /** The field that holds the children of a node. */
  childKey?: string;
  /** The line below the name. */
  getNumberText?: (node: Node) => string;
  onEnter: (node: Node) => unknown;
}

interface ItemProps<Node extends TreeNode> extends Props<Node> {
  level: number;
  isParentLast: boolean;
}

/** One top-level node of a tree; it opens level by level. */
export const TreeCollapse = <Node extends TreeNode>(props: Props<Node>) => (
  <TreeCollapseItem {...props} level={1} isParentLast={false} />
);

function TreeCollapseItem<Node extends TreeNode>(props: ItemProps<Node>) {
  const { datas: node, level, index, totalNum, childKey = "children", onEnter } = props;
  const [isOpen, setOpen] = useState(false);

  const children = ((node as PlainRecord)[childKey] ?? []) as Node[];
  const canOpen = level < MAX_LEVEL && children.length > 0;
  const numberText = props.getNumberText?.(node);
  const enter = () => onEnter(node);

  const status = statusPicture(level, children.length > 0, isOpen);
  const corners = hasBand(level) ? roundCorners({ ...props, isOpen }) : undefined;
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
          onPress={canOpen ? () => setOpen(!isOpen) : enter}
          aria-expanded={canOpen ? isOpen : undefined}
        >
          <View style={styles.status}>
            <Image
              source={image(status)}
              style={status === END ? styles.end : styles.picture}
              alt=""
            />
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
        <Touchable style={styles.enter} label={`进入${node.name}`} onPress={enter}>
          <Image source={image("module_practise_ic_right_enter")} style={styles.arrow} alt="" />
        </Touchable>
      </View>
      {isOpen
        ? children.map((child, place) => (
            <TreeCollapseItem
              {...props}
              key={child.id}
              datas={child}
              level={level + 1}
              index={place}
              totalNum={children.length}
              isParentLast={index === totalNum - 1}
            />
          ))
        : null}
      {level === 1 ? <View style={styles.line} /> : null}
    </>
  );
}

const LastPractice = () =>
  isWeb() ? (
    <Text style={styles.last}>上次练习</Text>
  ) : (
    <Image
      source={image("module_practise_icon_last_time")}
      style={styles.lastPicture}
      alt="上次练习"
    />
  );

const END = "module_practise_ic_tree_end";
const LEVELS = ["first", "second", "third", "four"] as const;

function statusPicture(level: number, hasChildren: boolean, isOpen: boolean): PictureKey {
  const name = LEVELS[level - 1];
  if (!name || (!hasChildren && level === MAX_LEVEL)) return END;
  const state = hasChildren ? (isOpen ? "open" : "close") : "none";
  return `module_practise_ic_tree_${name}_${state}`;
}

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
