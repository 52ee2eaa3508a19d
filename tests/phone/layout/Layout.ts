/*
 * Turns the app's tree of views into boxes with places and sizes in points. `update` matches each
 * view to a box by its tag, hands its styles to a Yoga node, lets Yoga calculate the whole window
 * and then reads the results back into the boxes; for texts, Yoga calls back into `measure`. Views
 * are compared by identity, so a changed view must come as a new object, or it is passed over.
 * Boxes with another look or place gather in `changed` until `takeChanged` fetches them.
 */
import Yoga, { Errata, MeasureMode, type Node } from "yoga-layout";
import { SCALE, type Size, window } from "../native/device.ts";
import type { ViewNode } from "../native/tree.ts";
import { isLaidOutBy, setStyles } from "./styles.ts";
import { type Line, Text, type TextNode } from "./text.ts";

export interface Point {
  x: number;
  y: number;
}

/** Where a view stands. */
export class Box {
  view: ViewNode;
  parent?: Box;
  children: Box[] = [];
  /** In its parent. */
  x = 0;
  y = 0;
  width = 0;
  height = 0;
  /** How far what it holds has been scrolled. */
  scroll: Point = { x: 0, y: 0 };
  text?: Text;
  /** The place that the app was told. */
  told = "";
  readonly node: Node;

  constructor(view: ViewNode, node: Node) {
    this.view = view;
    this.node = node;
  }

  /** In the window, as is `top`. */
  get left(): number {
    // A view at x 400 in a parent that stands at 0 and has been scrolled by 390 is at 10.
    return this.x + (this.parent ? this.parent.left - this.parent.scroll.x : 0);
  }

  get top(): number {
    return this.y + (this.parent ? this.parent.top - this.parent.scroll.y : 0);
  }

  /** What border and padding leave of it. */
  get inside(): Point & Size {
    // Yoga numbers the edges 0 left, 1 top, 2 right and 3 bottom.
    const edge = (side: number) =>
      this.node.getComputedPadding(side) + this.node.getComputedBorder(side);
    const [x, y] = [edge(0), edge(1)];
    return { x, y, width: this.width - x - edge(2), height: this.height - y - edge(3) };
  }

  /** The lines of its text, each with its place in the box. */
  lines(): (Line & Point)[] {
    if (!this.text) return [];
    const { x, y, width, height } = this.inside;
    const { textAlign, textAlignVertical } = this.view.props;
    const isSingle = isField(this.view) && !isMultiline(this.view);
    // The half point is slack: `toPixel` can leave a measured width a hair too small, and the last
    // word would then wrap.
    const text = this.text.within(isSingle ? ENDLESS : width + 0.5);
    const isInMiddle = isSingle || textAlignVertical === "center";
    let top = y + (isInMiddle ? Math.max(0, (height - text.height) / 2) : 0);
    return text.lines.map((line) => {
      const share = { center: 0.5, right: 1 }[String(textAlign)] ?? 0;
      top += line.height;
      return { ...line, x: x + (width - line.width) * share, y: top - line.height };
    });
  }
}

const ENDLESS = 1e6;

export const isList = ({ name }: ViewNode) => /Scroll(View)?$/.test(name);
export const isField = ({ name }: ViewNode) => /TextInput/.test(name);
const isMultiline = ({ name, props }: ViewNode) =>
  /Multiline/.test(name) || Boolean(props.multiline);

/** What a field shows. */
function textOfField({ props }: ViewNode): TextNode {
  // An empty string falls through to the placeholder, and the final space gives a field without
  // either still a line to measure.
  const typed = props.text || props.value || props.defaultValue;
  const color = typed ? props.color : (props.placeholderTextColor ?? 0xffc7c7cd);
  const text = typed || props.placeholder || " ";
  const raw = { name: "RCTRawText", props: { text }, children: [] };
  return { name: "RCTText", props: { ...props, color }, children: [raw as never] };
}

/** An Android field has the room of its theme's underline around it, unless its style says otherwise. */
const FIELD_PADDING = [
  ["paddingStart", 4, "paddingLeft", "paddingHorizontal"],
  ["paddingEnd", 4, "paddingRight", "paddingHorizontal"],
  ["paddingTop", 10, "paddingVertical"],
  ["paddingBottom", 11, "paddingVertical"],
] as const;

function stylesOf({ name, props }: ViewNode): ViewNode["props"] {
  if (/Modal/.test(name)) return { ...props, position: "absolute", ...window };
  if (name !== "AndroidTextInput") return props;
  // A default stays only where the style sets neither that side nor a shorthand covering it; null
  // counts as unset. With `paddingVertical: 0` the 10 and 11 go, and the 4 on the left and right
  // stay.
  const padding = FIELD_PADDING.filter(([key, , ...others]) =>
    [key, ...others, "padding"].every((one) => (props[one] ?? undefined) === undefined),
  );
  return { ...props, ...Object.fromEntries(padding) };
}

/** Lays views out as React Native does, and again only where they have changed. */
export class Layout {
  readonly boxes = new Map<number, Box>();
  /** The outermost ones. */
  roots: Box[] = [];
  private readonly config = Yoga.Config.create();
  private readonly node: Node;
  private views?: ViewNode[];
  private changed = new Set<Box>();

  constructor() {
    this.config.setErrata(Errata.All);
    // A phone moves everything to whole pixels, which would take longer here than all the rest.
    this.config.setPointScaleFactor(0);
    this.node = Yoga.Node.create(this.config);
  }

  update(views: ViewNode[]): void {
    if (views === this.views) return;
    this.views = views;
    this.roots = this.fill(this.node, this.roots, views);
    this.node.calculateLayout(window.width, window.height);
    for (const box of this.roots) this.read(box);
  }

  /** Gives a view styles that its next layout reckons with. */
  restyle(view: ViewNode): void {
    // `place` skips a view it knows, so the styles go to the node directly; forgetting `views`
    // keeps the next `update` from returning early.
    const box = this.boxes.get(view.tag);
    if (box) setStyles(box.node, stylesOf(view));
    this.views = undefined;
  }

  /** What is new since the last call, or has another look or place. */
  takeChanged(): Box[] {
    // A box may have been dropped since it changed, and its tag given to another.
    const changed = [...this.changed].filter((box) => this.boxes.get(box.view.tag) === box);
    this.changed = new Set();
    return changed;
  }

  private place(view: ViewNode): Box {
    const known = this.boxes.get(view.tag);
    if (known?.view === view) return known;
    const box = known ?? new Box(view, Yoga.Node.create(this.config));
    if (!known || isLaidOutAnew(known.view, view)) setStyles(box.node, stylesOf(view));
    // Only a new box takes its offset from the props; a known one keeps how far it has been
    // scrolled.
    if (!known && view.props.contentOffset) box.scroll = { ...(view.props.contentOffset as Point) };
    // For a view seen before, `known` and `box` are one object, so this must come before
    // `box.view` is replaced. A new view has no known props and counts as changed.
    if (known?.view.props !== view.props) this.changed.add(box);
    this.boxes.set(view.tag, box);
    box.view = view;
    if (view.name === "RCTText") this.write(box, view);
    else if (isField(view)) this.write(box, textOfField(view));
    else if (!/^RNSVG/.test(view.name))
      box.children = this.fill(box.node, box.children, view.children, box);
    return box;
  }

  /** Puts these views into a node, and leaves those that stay as they are. */
  private fill(node: Node, old: Box[], views: ViewNode[], parent?: Box): Box[] {
    const next = views.map((view) => this.place(view));
    const stay = new Set(next);
    // From here on `now` mirrors the node's children. From a, b, c to c, a: b is dropped, c is
    // taken out and put in at 0, and a then already stands at 1.
    const now = old.filter((child) => stay.has(child));
    for (const child of old) {
      if (stay.has(child)) continue;
      node.removeChild(child.node);
      this.drop(child);
    }
    next.forEach((child, index) => {
      if (now[index] === child) return;
      const from = now.indexOf(child);
      if (from >= 0) {
        now.splice(from, 1);
        node.removeChild(child.node);
      }
      now.splice(index, 0, child);
      node.insertChild(child.node, index);
      child.parent = parent;
    });
    return next;
  }

  private drop(box: Box): void {
    // Goes by the boxes, since views in a text have no place in Yoga's tree. Yoga's nodes aren't
    // garbage-collected and must be freed by hand.
    for (const child of box.children) this.drop(child);
    this.boxes.delete(box.view.tag);
    box.node.free();
  }

  /** Views that stand in a text are laid out on their own. */
  private write(box: Box, text: TextNode): void {
    const old = box.children;
    box.children = [];
    // Set once, while the box has no text yet; it reads `box.text` at each call and so sees later
    // texts.
    if (!box.text) box.node.setMeasureFunc((room, mode) => measure(box, room, mode));
    box.text = new Text(text, (view) => {
      const child = this.place(view);
      child.parent = box;
      child.node.calculateLayout(undefined, undefined);
      this.read(child);
      box.children.push(child);
      return child;
    });
    for (const child of old) if (!box.children.includes(child)) this.drop(child);
    // Yoga keeps measured sizes, and a new text is no change of style that it would notice.
    box.node.markDirty();
  }

  /** Takes over what Yoga has found anew. */
  private read(box: Box): void {
    // Without a new layout here, nothing below has moved either.
    if (!box.node.hasNewLayout()) return;
    box.node.markLayoutSeen();
    const { left, top, width, height } = box.node.getComputedLayout();
    if (box.x !== left || box.y !== top || box.width !== width || box.height !== height) {
      Object.assign(box, { x: left, y: top, width, height });
      this.changed.add(box);
    }
    if (!box.text) for (const child of box.children) this.read(child);
    else if (box.children.length) this.setViews(box);
  }

  private setViews(box: Box): void {
    for (const line of box.lines()) {
      let { x } = line;
      for (const glyph of line.glyphs) {
        const child = glyph.view && this.boxes.get(glyph.view.tag);
        // The view's foot stands on the baseline: with the line at 10, its baseline at 16 and a
        // height of 12, y is 14.
        if (child) Object.assign(child, { x, y: line.y + line.baseline - child.height });
        x += glyph.width;
      }
    }
  }
}

const isLaidOutAnew = (before: ViewNode, after: ViewNode) =>
  before.props !== after.props &&
  Object.keys(after.props).some(
    (key) => isLaidOutBy(key) && before.props[key] !== after.props[key],
  );

/**
 * Rounds up to thirds of a point: 10.1 gives 31 pixels, or 10.33. The 0.001 keeps noise such as
 * 30.0000001 from costing another pixel.
 */
const toPixel = (size: number) => Math.ceil(size * SCALE - 0.001) / SCALE;

function measure(box: Box, room: number, mode: MeasureMode): Size {
  const isFree = mode === MeasureMode.Undefined;
  const isSingle = isField(box.view) && !isMultiline(box.view);
  const text = (box.text as Text).within(isFree || isSingle ? ENDLESS : room);
  const width = toPixel(text.width);
  return { width: isFree ? width : Math.min(width, room), height: toPixel(text.height) };
}
