/*
 * Walks the trees of laid-out views from their roots, runs the rules on each view it doesn't skip,
 * and returns the faults as readable lines, equal ones once. On the way down, aroundChildren works
 * out what a view's ancestors leave in sight and which layer it lies in. Texts are gathered during
 * the walk and compared only after it, since one may lie on another from a different branch.
 */
import { footOf, type Platform } from "../native/device.ts";
import { isShown, textOf } from "../native/views.ts";
import {
  type Edges,
  EVERYWHERE,
  edgesOf,
  edgesOfLetters,
  hasRoom,
  WINDOW,
  within,
} from "./edges.ts";
import { type Box, isList } from "./Layout.ts";
import { type Around, rules } from "./rules.ts";

/** What can't be right in how the views stand. */
export function faultsOf(roots: Box[], platform: Platform): string[] {
  const faults = new Set<string>();
  const texts: { box: Box; seen: Edges; layer?: Box }[] = [];
  const note = (box: Box, fault: string) => {
    const name = String(box.view.props.accessibilityLabel || textOf(box.view)).slice(0, 30);
    const place = [box.left, box.top, box.width, box.height].map(Math.round);
    faults.add(`${fault}: "${name}" (${box.view.name}, ${place})`);
  };

  const look = (box: Box, around: Around) => {
    const { name, props } = box.view;
    // Returning here leaves out the children too, so nothing inside a hidden view is judged.
    if (!isShown(box.view) || props.opacity === 0) return;
    // What is turned stands elsewhere than the layout says.
    if (/rotate/.test(JSON.stringify(props.transform ?? ""))) return;
    for (const rule of rules) for (const fault of rule(box, around)) note(box, fault);
    if (name === "RCTText" && textOf(box.view).trim())
      texts.push({ box, layer: around.layer, seen: within(edgesOfLetters(box), around.seen) });
    for (const child of box.children) look(child, aroundChildren(box, around));
  };
  const foot = footOf(platform);
  const around = { foot, seen: WINDOW, held: EVERYWHERE, scrollsX: false, scrollsY: false };
  for (const box of roots) look(box, around);

  // Each pair is compared once. Texts of different layers may overlap, and an overlap of 2 points
  // or less in either direction doesn't count.
  texts.forEach((one, index) => {
    for (const other of texts.slice(index + 1))
      if (one.layer === other.layer && hasRoom(within(one.seen, other.seen)))
        note(one.box, `A text lies on "${textOf(other.box.view).slice(0, 30)}"`);
  });
  return [...faults];
}

function aroundChildren(box: Box, around: Around): Around {
  const { overflow, position, zIndex, flexDirection } = box.view.props;
  const isAbove = position === "absolute" || typeof zIndex === "number" || box.text;
  // A copy, so that siblings keep their own surroundings. The box itself still belongs to the
  // outer layer; only its children get the new one.
  const next = { ...around, parent: box, layer: isAbove ? box : around.layer };
  if (isList(box.view)) {
    // What the list doesn't show now can be scrolled into sight, so limits from further out no
    // longer hold.
    next.held = EVERYWHERE;
    next[flexDirection === "row" ? "scrollsX" : "scrollsY"] = true;
  } else if (overflow === "hidden") {
    next.held = within(edgesOf(box), around.held);
  } else return next;
  next.seen = within(edgesOf(box), around.seen);
  return next;
}
