/*
 * Fills a table once, when the module loads, with a function for each style name that passes the
 * value to the matching Yoga setter. setStyles then only looks names up in it, and isLaidOutBy
 * answers from the same table whether a style concerns the layout at all. A style that is added to
 * the table is therefore known to both.
 */
import Yoga, {
  Align,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from "yoga-layout";

/** How Yoga is told the styles of React Native: `flexDirection: "row"` by `setFlexDirection(FlexDirection.Row)`. */

type Length = number | `${number}%`;
type Tell = (node: Node, value: never) => void;

const tellers: Record<string, Tell> = {
  aspectRatio: (node, value: number | string) => node.setAspectRatio(Number(value)),
  gap: (node, value: Length) => node.setGap(Gutter.All, value),
  columnGap: (node, value: Length) => node.setGap(Gutter.Column, value),
  rowGap: (node, value: Length) => node.setGap(Gutter.Row, value),
};

/**
 * "flex-start" becomes "FlexStart" and "minWidth" becomes "MinWidth", so it serves both enum
 * members and setter names.
 */
const pascal = (text: string) => text.replace(/(?:^|-)(\w)/g, (_, letter) => letter.toUpperCase());

const SIZES =
  "width height minWidth minHeight maxWidth maxHeight flexBasis flex flexGrow flexShrink";
for (const key of SIZES.split(" ")) {
  const setter = `set${pascal(key)}` as "setWidth";
  tellers[key] = (node, value: Length) => node[setter](value);
}

/**
 * The value "nowrap" turns into "Nowrap", but Yoga spells it NoWrap, so that member is added under
 * the other spelling.
 */
const WORDS = {
  alignContent: Align,
  alignItems: Align,
  alignSelf: Align,
  display: Display,
  flexDirection: FlexDirection,
  flexWrap: { ...Wrap, Nowrap: Wrap.NoWrap },
  justifyContent: Justify,
  overflow: Overflow,
  position: PositionType,
};
for (const [key, words] of Object.entries(WORDS)) {
  // In Yoga, setPosition moves an edge; "absolute" or "relative" goes to setPositionType.
  const setter = `set${pascal(key === "position" ? "positionType" : key)}` as "setDisplay";
  tellers[key] = (node, value: string) =>
    node[setter](words[pascal(value) as keyof typeof words] as Display);
}

const EDGES = { "": Edge.All, ...Edge };
for (const [name, edge] of Object.entries(EDGES)) {
  // A numeric enum also maps its numbers back to names. Those entries have strings as values and
  // are no edges.
  if (typeof edge === "string") continue;
  tellers[`margin${name}`] = (node, value: Length) => node.setMargin(edge, value);
  tellers[`padding${name}`] = (node, value: Length) => node.setPadding(edge, value);
  tellers[`border${name}Width`] = (node, value: number) => node.setBorder(edge, value);
  // Only single edges have a position of their own. The last of the others, `All`, is `inset`.
  const key = edge < Edge.Horizontal ? name.toLowerCase() : "inset";
  tellers[key] = (node, value: Length) => node.setPosition(edge, value);
}

export const isLaidOutBy = (key: string): boolean => key in tellers;

const plain = Yoga.Node.create();

/** Gives a node these styles and no others. */
export function setStyles(node: Node, styles: Record<string, unknown>): void {
  // Without this reset, a style missing from the new set would keep its former value on the node.
  node.copyStyle(plain);
  // Names that aren't in the table, such as colors, are passed over.
  for (const [key, value] of Object.entries(styles))
    if (value !== null && value !== undefined) tellers[key]?.(node, value as never);
}
