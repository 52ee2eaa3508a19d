/*
 * Turns laid-out boxes into one HTML page in which each view is an absolutely positioned div with
 * its look as inline style and its children nested inside. Texts become spans, placed run by run
 * where the layout measured them, each with its measured width in a data attribute. Once the page
 * is loaded, fitLetters reads that attribute in the browser and scales the spans to it. Addresses
 * of files are rewritten for the browser, and phoneAddress turns them back.
 */
import { sourceOf } from "../native/media.ts";
import type { ViewNode } from "../native/tree.ts";
import { type Box, isField, type Point } from "./Layout.ts";
import type { Letters, Line } from "./text.ts";

/** The views as HTML for a browser to draw: boxes that stand still. */
export const htmlOf = (boxes: Box[]): string => `<!DOCTYPE html>
<style>
  body { margin: 0 }
  div, span, img, iframe, svg { position: absolute }
  div { box-sizing: border-box }
  span { white-space: pre; transform-origin: 0 0; font-family: "Noto Sans CJK SC", sans-serif }
  img, iframe, svg { width: 100%; height: 100%; border: 0 }
</style>
${boxes.map(draw).join("")}`;

/** Runs in the browser, whose fonts aren't a phone's: letters become as wide as they were measured. */
export function fitLetters(): void {
  // A run measured as 56 that the browser draws 50 wide gets scaleX(1.12). offsetWidth ignores
  // transforms, so a second call gives the same result. An empty span has width 0, and the 1 keeps
  // that from being a division by zero.
  for (const run of document.querySelectorAll<HTMLElement>("span"))
    run.style.transform = `scaleX(${Number(run.dataset.width) / (run.offsetWidth || 1)})`;
}

/** Numbers are points. */
type Css = Record<string, string | number | undefined>;

/**
 * Undefined values drop out, so callers can list a property without checking it first. Each number
 * gets a unit, which is why values without one, such as opacity and z-index, must come in as
 * strings.
 */
const styleOf = (css: Css) =>
  Object.entries(css)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${key}:${typeof value === "number" ? px(value) : value}`)
    .join(";");

const px = (size: number) => `${size.toFixed(2)}px`;
/**
 * Makes text fit for content and for attributes in double quotes: "a<b" becomes "a&#60;b". Single
 * quotes stay as they are.
 */
const asHtml = (text: unknown) =>
  String(text).replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

function colorOf(color: unknown): string | undefined {
  if (typeof color !== "number") return undefined;
  // The number holds alpha in its highest byte, then red, green and blue. 0xff000000 gives
  // rgba(0,0,0,1). The mask with 255 makes negative numbers work as well.
  const [alpha = 0, ...colors] = [24, 16, 8, 0].map((shift) => (color >>> shift) & 255);
  return `rgba(${[...colors, alpha / 255]})`;
}

function draw(box: Box): string {
  const { view, parent, x, y, width, height } = box;
  // The children go with it, as they are only drawn from here.
  if (view.props.activityState === 0 || view.props.display === "none") return "";
  const { scroll, node } = parent ?? {};
  // A browser counts from the inside of the border.
  const left = x - (scroll?.x ?? 0) - (node?.getComputedBorder(0) ?? 0);
  // With y at 20, a parent scrolled by 5 and a top border of 1, the box gets a top of 14. A root
  // has no parent, so nothing is taken off.
  const top = y - (scroll?.y ?? 0) - (node?.getComputedBorder(1) ?? 0);
  const css = styleOf({ left, top, width, height, ...lookOf(view) });
  return `<div style="${asHtml(css)}">${contentOf(box)}${box.children.map(draw).join("")}</div>`;
}

function lookOf({ name, props }: ViewNode): Css {
  const css: Css = {
    "background-image": gradientOf(props.backgroundImage),
    "background-color": colorOf(props.backgroundColor),
    opacity: props.opacity === undefined ? undefined : String(props.opacity),
    overflow: /Scroll|Image/.test(name) || props.overflow === "hidden" ? "hidden" : undefined,
    "z-index": zIndexOf(name, props),
    transform: transformOf(props.transform),
    "box-shadow": shadowsOf(props),
  };
  // A width or color of a single edge wins over the common one, and a border without a color is
  // opaque black. An edge of width 0 is left out.
  for (const edge of ["Top", "Right", "Bottom", "Left"]) {
    const size = Number(props[`border${edge}Width`] ?? props.borderWidth ?? 0);
    const color = colorOf(props[`border${edge}Color`] ?? props.borderColor ?? 0xff000000);
    if (size)
      css[`border-${edge.toLowerCase()}`] = `${size}px ${props.borderStyle ?? "solid"} ${color}`;
  }
  for (const corner of ["Top-Left", "Top-Right", "Bottom-Left", "Bottom-Right"]) {
    const radius = props[`border${corner.replace("-", "")}Radius`] ?? props.borderRadius;
    if (radius) css[`border-${corner.toLowerCase()}-radius`] = radius as number | string;
  }
  return css;
}

/** React Native leaves some views out of the native tree; what they hold may lie above and below others. */
function zIndexOf(name: string, props: ViewNode["props"]): string | undefined {
  if (typeof props.zIndex === "number") return String(props.zIndex);
  // With "0" an absolute element keeps its children's stacking to itself. Without a z-index they
  // may mix with the views outside, which is what happens to a plain view that none of these props
  // keep.
  const isKept =
    props.accessible || props.collapsable === false || props.overflow || props.onLayout;
  return isKept || name !== "RCTView" ? "0" : undefined;
}

function gradientOf(images: unknown): string | undefined {
  const [image] = Array.isArray(images) ? images : [];
  if (image?.type !== "linear-gradient") return undefined;
  const { type, value } = image.direction;
  // A numeric position is in points, others pass as they are. A missing one joins as an empty
  // string, and the browser then spreads the stops itself.
  const stops = image.colorStops.map(({ color, position }: { color: number; position: unknown }) =>
    [colorOf(color), typeof position === "number" ? px(position) : position].join(" "),
  );
  return `linear-gradient(${[type === "angle" ? `${value}deg` : value, ...stops]})`;
}

function transformOf(transform: unknown): string | undefined {
  if (!Array.isArray(transform)) return undefined;
  // The order is kept, because transforms don't commute. [{ translateX: 10 }, { scale: 2 }]
  // becomes "translateX(10.00px) scale(2)"; only numeric translations take a unit.
  const calls = transform.flatMap((one: object) => Object.entries(one));
  return calls
    .map(
      ([key, value]) =>
        `${key}(${/translate/.test(key) && typeof value === "number" ? px(value) : value})`,
    )
    .join(" ");
}

function shadowsOf({ boxShadow, elevation, shadowOpacity }: ViewNode["props"]): string | undefined {
  // Elevation and shadowOpacity have no direct match in CSS, so whatever their size they get the
  // same faint shadow.
  if (!Array.isArray(boxShadow)) return elevation || shadowOpacity ? "0 1px 5px #0003" : undefined;
  return boxShadow
    .map(({ offsetX, offsetY, blurRadius = 0, spreadDistance = 0, color }) =>
      [...[offsetX, offsetY, blurRadius, spreadDistance].map(px), colorOf(color)].join(" "),
    )
    .join();
}

function contentOf(box: Box): string {
  const { view } = box;
  const { name, props } = view;
  // The order of these cases matters: a text or field is drawn from its measured lines, not from
  // its child views, and a view with HTML of its own becomes a frame before its address is looked
  // at.
  if (name === "RCTText" || isField(view)) return box.lines().map(drawLine).join("");
  if (name.startsWith("RNSVG")) return `<svg>${view.children.map(drawShape).join("")}</svg>`;
  const { uri, html } = sourceOf(view);
  if (html) return `<iframe srcdoc="${asHtml(html)}"></iframe>`;
  if (uri && /Image/.test(name)) return drawPicture(asHtml(browserAddress(uri)), props);
  return /Web|Video|Apple/.test(name) ? `<small>${name} ${asHtml(uri ?? "")}</small>` : "";
}

/** A browser has no access to files. */
const browserAddress = (uri: string) => uri.replace("file://", "http://file.test");
export const phoneAddress = (uri: string) => uri.replace("http://file.test", "file://");

function drawPicture(address: string, props: ViewNode["props"]): string {
  const { resizeMode, tintColor, blurRadius = 0 } = props;
  const fit = { contain: "contain", stretch: "fill", center: "scale-down" }[String(resizeMode)];
  const look = `object-fit:${fit ?? "cover"};filter:blur(${blurRadius}px)`;
  if (!tintColor) return `<img src="${address}" style="${look}">`;
  // The picture serves as a mask over a plain color, so only its opacity counts. A mask has no
  // keyword "fill" for its size, hence the 100% in both directions.
  const mask = `url('${address}') center/${fit === "fill" ? "100% 100%" : (fit ?? "cover")} no-repeat`;
  return `<div style="inset:0;background:${colorOf(tintColor)};mask:${mask}"></div>`;
}

function drawShape({ name, props, children }: ViewNode): string {
  // Circles are the only shapes drawn. Of any other element just the children are looked through,
  // so a circle inside a group is still found.
  if (name !== "RNSVGCircle") return children.map(drawShape).join("");
  const paint = (value: unknown) => colorOf((value as { payload?: number })?.payload) ?? "none";
  const { cx, cy, r, fill, stroke, strokeWidth, strokeDasharray = "", strokeLinecap } = props;
  return `<circle cx="${cx}" cy="${cy}" r="${r}" fill="${paint(fill)}" stroke="${paint(stroke)}"
    stroke-width="${strokeWidth}" stroke-dasharray="${strokeDasharray}"
    stroke-linecap="${strokeLinecap ? "round" : "butt"}"/>`;
}

/** Where the browser's font has its baseline, as a share of its size. */
const BASELINE = 0.936;

/** Letters that look alike stand in one piece. */
function drawLine({ glyphs, x, y, baseline }: Line & Point): string {
  const runs: { text: string; left: number; width: number; letters: Letters }[] = [];
  let left = x;
  for (const { sign, letters, width, view } of glyphs) {
    const run = runs.at(-1);
    // Compared by identity: glyphs of the same text node share one letters object, while equal
    // styles from two nodes still make two runs.
    if (run?.letters === letters && !view) {
      run.text += sign;
      run.width += width;
    } else if (view) {
      // The run is empty but keeps the view's place in the line. Its letters are copied so that
      // the next sign can't match them; otherwise that sign would join this run and be drawn where
      // the view stands.
      runs.push({ text: "", left, width, letters: { ...letters } });
    } else {
      runs.push({ text: sign, left, width, letters });
    }
    left += width;
  }
  // The browser puts its baseline 0.936 of the font size below the top. With y at 10, a baseline
  // of 15.12 and a font size of 14, the top is 10 + 15.12 - 13.104, so 12.02px.
  const pieces = runs.map(({ text, left, width, letters }) => {
    const css = styleOf({
      left,
      top: y + baseline - BASELINE * letters.fontSize,
      "line-height": "1",
      "font-size": letters.fontSize,
      "font-weight": letters.fontWeight,
      "letter-spacing": letters.letterSpacing,
      "text-decoration": letters.textDecorationLine,
      color: colorOf(letters.color),
    });
    return `<span style="${css}" data-width="${width}">${asHtml(text)}</span>`;
  });
  return pieces.join("");
}
