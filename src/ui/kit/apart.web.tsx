import { Children, cloneElement, Fragment, isValidElement, type ReactNode } from "react";
import type { apart as phoneApart } from "./apart";

/**
 * A browser that translates the page puts elements of its own in place of its texts. React still finds a text that is
 * alone in its element; any other would stay as it was, an amount too, or end the page when it goes. So texts beside
 * other children get an element. What a component draws within a text isn't seen here: it needs a `Text` of its own.
 */
export const apart: typeof phoneApart = (children) => {
  const parts = joined(children);
  return parts.length === 1 && isText(parts[0]) ? parts[0] : parts.map(inElement);
};

const isText = (child: ReactNode) => typeof child === "string" || typeof child === "number";

/** Neighbouring texts as one. */
function joined(children: ReactNode): ReactNode[] {
  const parts: ReactNode[] = [];
  for (const child of Children.toArray(children)) {
    if (child === "") continue;
    if (isText(child) && isText(parts.at(-1))) parts.push(`${parts.pop()}${child}`);
    else parts.push(child);
  }
  return parts;
}

function inElement(part: ReactNode, place: number): ReactNode {
  if (isText(part)) return <span key={place}>{part}</span>;
  if (isValidElement<{ children?: ReactNode }>(part) && part.type === Fragment)
    return cloneElement(part, undefined, joined(part.props.children).map(inElement));
  return part;
}
