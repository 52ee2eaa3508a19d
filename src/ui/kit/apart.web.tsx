import { cloneElement, createElement, Fragment, isValidElement, type ReactNode } from "react";
import type { apart as phoneApart } from "./apart";

/**
 * A browser that translates the page puts elements of its own in place of its texts. React still finds a text that is
 * alone in its element; any other would stay as it was, an amount too, or end the page when it goes. So texts beside
 * other children get an element. What a component draws within a text isn't seen here: it needs a `Text` of its own.
 */
export const apart: typeof phoneApart = (children) => {
  const parts = Array.isArray(children) ? joined(children) : [children];
  const [only, ...others] = parts.filter((part) => part !== null);
  return isText(only) && !others.length ? only : inFragment(parts);
};

const isText = (child: ReactNode) => typeof child === "string" || typeof child === "number";

/** Neighbouring texts as one. Everything else keeps its place in the list, by which React knows it again. */
function joined(children: readonly ReactNode[]): ReactNode[] {
  const parts: ReactNode[] = children.map(() => null);
  let start: number | undefined;
  for (const [place, child] of children.entries()) {
    if (child === null || child === undefined || typeof child === "boolean" || child === "")
      continue;
    if (isText(child)) {
      start ??= place;
      parts[start] = `${parts[start] ?? ""}${child}`;
    } else {
      start = undefined;
      parts[place] = child;
    }
  }
  return parts;
}

const inFragment = (parts: readonly ReactNode[]) =>
  createElement(Fragment, null, ...parts.map(inElement));

function inElement(part: ReactNode): ReactNode {
  if (isText(part)) return <span>{part}</span>;
  if (Array.isArray(part)) return inFragment(joined(part));
  if (isValidElement<{ children?: ReactNode }>(part) && part.type === Fragment)
    return cloneElement(part, undefined, inElement(part.props.children));
  return part;
}
