import { window } from "../native/device.ts";
import { sourceOf } from "../native/media.ts";
import { isButton, textOf } from "../native/views.ts";
import { type Edges, edgesOfLetters, hasRoom, WINDOW, within } from "./edges.ts";
import { type Box, isField, isList } from "./Layout.ts";

/** What the views around one do to it. */
export interface Around {
  parent?: Box;
  /** What they leave in sight. */
  seen: Edges;
  /** The same, but with what can be scrolled into sight. */
  held: Edges;
  scrollsX: boolean;
  scrollsY: boolean;
  /** Where the phone's own buttons begin. */
  foot: number;
  /** The part of the page that may lie above others. */
  layer?: Box;
}

/** Names what can't be right in a view. Whoever has a good reason to break a rule makes the rule finer. */
type Rule = (box: Box, around: Around) => Generator<string>;

const SIDES = ["left", "top", "right", "bottom"] as const;

function* text(box: Box, { scrollsX, scrollsY, held, seen, foot }: Around): Generator<string> {
  if (box.view.name !== "RCTText" || !box.text || !textOf(box.view).trim()) return;
  const { width, height } = box.inside;
  const { numberOfLines, fontSize = 14 } = box.view.props;
  const { lines, isCut, height: needed } = box.text.within(width + 0.5);
  if (width < 1 || height < 1) yield "A text has no room";
  else if (needed > height + 2) yield "A text is cut below";
  const count = lines.reduce((sum, { glyphs }) => sum + glyphs.length, 0);
  if (!numberOfLines && lines.length > 1 && count > 3 && count < 3 * lines.length)
    yield "A text stands upright";
  if (isCut && width < 2.5 * Number(fontSize)) yield "Hardly anything is left of a text";

  const letters = edgesOfLetters(box);
  if (!scrollsX && (letters.left < -1 || letters.right > window.width + 1))
    yield "A text leaves the window";
  // A text that lies wholly outside isn't cut: it comes in sight later.
  const left = within(letters, held);
  const isWhole = SIDES.every((side) => Math.abs(left[side] - letters[side]) < 2);
  if (!isWhole && hasRoom(within(left, WINDOW))) yield "A text is cut by what holds it";
  const { top, bottom } = within(letters, seen);
  if (!scrollsY && bottom > foot + 1 && top < window.height)
    yield "A text lies where the phone has its own buttons";
}

function* button(box: Box, { scrollsY }: Around): Generator<string> {
  if (!isButton(box.view)) return;
  if (isEmpty(box)) yield "A button has no size";
  if (!scrollsY && box.top + box.height / 2 > window.height) yield "A button is below the window";
}

function* list(box: Box): Generator<string> {
  const content = box.children.at(-1);
  if (!isList(box.view) || !content || isEmpty(content)) return;
  if (isEmpty(box)) yield "A list has no room";
  const ends = content.children.map((row) => (isEmpty(row) ? 0 : row.y + row.height));
  if (Math.max(...ends) > content.height + 2) yield "A list ends before its last rows";
}

function* field(box: Box): Generator<string> {
  if (!isField(box.view) || !box.text) return;
  // Further lines can be scrolled into sight.
  const [line] = box.text.within(Number.POSITIVE_INFINITY).lines;
  if (line && line.height > box.inside.height + 2) yield "A field cuts its text";
}

function* picture(box: Box): Generator<string> {
  if (!/Image/.test(box.view.name)) return;
  if (isEmpty(box)) return yield "A picture has no size";
  const { aspectRatio, resizeMode, ...style } = box.view.props;
  const { width = 0, height = 0 } = sourceOf(box.view);
  const ratio = Number(aspectRatio) || (resizeMode === "stretch" ? width / height : 0);
  if (ratio && Math.abs(box.width / box.height / ratio - 1) > 0.05)
    yield "A picture is out of its proportion";
  // The app's own have three pixels to a point, but React Native takes each for a point.
  if (width > 30 && (style.width === width || style.height === height))
    yield "A picture is as large as its file";
}

function* painted(box: Box, { scrollsX }: Around): Generator<string> {
  const { name, props } = box.view;
  const isPainted = /Image|SVGSvg/.test(name) || props.backgroundColor || props.borderWidth;
  // What lies above the page may reach over its edge.
  if (!isPainted || isEmpty(box) || scrollsX || props.position === "absolute") return;
  if (box.left < -1 || box.left + box.width > window.width + 1) yield "A box leaves the window";
}

/** In React Native 100% is the inside of a padded parent, also for absolute views, which then don't reach its edges. */
function* share(box: Box, { parent }: Around): Generator<string> {
  const { position, ...style } = box.view.props;
  if (!parent || position !== "absolute") return;
  for (const side of ["width", "height"] as const)
    if (
      style[side] === "100%" &&
      box[side] < parent[side] - 2 &&
      parent.inside[side] < parent[side] - 1
    )
      yield `A ${side} of 100% leaves the padding free`;
}

/** A box with a proportion and margins may end up narrower than its parent, where it should be stretched. */
function* stretched(box: Box, { parent }: Around): Generator<string> {
  const { aspectRatio, position, width, height } = box.view.props;
  if (
    !parent ||
    !aspectRatio ||
    position === "absolute" ||
    width !== undefined ||
    height !== undefined
  )
    return;
  const margins = box.node.getComputedMargin(0) + box.node.getComputedMargin(2);
  if (Math.abs(box.width + margins - parent.inside.width) > 1.5)
    yield "A box in proportion isn't as wide as its parent";
}

/** Shares that together are a little more than the whole send the last one into the next row. */
function* row(box: Box): Generator<string> {
  const { children } = box;
  const [first] = children;
  if (box.view.props.flexWrap !== "wrap" || !first || !/%$/.test(String(first.view.props.width)))
    return;
  const count = children.filter(({ y }) => Math.abs(y - first.y) < 1).length;
  const free = box.inside.width - count * first.width;
  if (count > 1 && count < children.length && free > first.width - 1)
    yield `A row ends after ${count}`;
}

/** React Native translates these browser's attributes on plain views only. Lists and others ignore them. */
const TRANSLATED = {
  "aria-label": "accessibilityLabel",
  "aria-modal": "accessibilityViewIsModal",
};

function* silent({ view: { props } }: Box): Generator<string> {
  for (const [word, own] of Object.entries(TRANSLATED))
    if (props[word] !== undefined && props[own] === undefined)
      yield `A screen reader doesn't hear the ${word}, only ${own}`;
}

export const rules: Rule[] = [
  text,
  button,
  list,
  field,
  picture,
  painted,
  share,
  stretched,
  row,
  silent,
];

const isEmpty = ({ width, height }: Box) => width < 1 || height < 1;
