import { memo } from "react";
import { BLOCK } from "./BlockHeights";
import type { OutOfSightProps } from "./RowsOutOfSight";

/** So many blocks share an element: the browser goes through all elements whenever the page moves. */
const SHARED = 40;

/** Holds the texts of the rows, which the browser's search finds: it scrolls there, and so the rows are drawn. */
export function RowsOutOfSight({ height, from, to, ...props }: OutOfSightProps) {
  const first = Math.floor(from / SHARED);
  const parts = Array.from({ length: Math.ceil(to / SHARED) - first }, (_, place) => first + place);
  return (
    <div style={{ height }}>
      {parts.map((part) => (
        <Texts
          key={part}
          {...props}
          from={Math.max(from, part * SHARED)}
          to={Math.min(to, (part + 1) * SHARED)}
        />
      ))}
    </div>
  );
}

const Texts = memo(function Texts({
  from,
  to,
  heights,
  rows,
  textOf,
}: Omit<OutOfSightProps, "height">) {
  const hide = (element: HTMLElement | null) => {
    if (!element) return;
    // React knows only the plain `hidden`, which hides from the search, too.
    element.setAttribute("hidden", "until-found");
    // The browser is about to scroll to what it has found: each text comes to stand where its row will be drawn.
    element.onbeforematch = () => {
      element.style.top = `${heights.top(from)}px`;
      for (const [place, block] of ([...element.children] as HTMLElement[]).entries())
        block.style.lineHeight = `${heights.heightOf(from + place) / BLOCK}px`;
    };
  };
  return (
    <div
      ref={hide}
      style={{ position: "absolute", width: "100%", overflow: "hidden", whiteSpace: "pre" }}
    >
      {Array.from({ length: to - from }, (_, place) => from + place).map((block) => (
        <div key={block}>
          {rows
            .slice(block * BLOCK, (block + 1) * BLOCK)
            .map((row) => textOf(row as never).replaceAll("\n", " "))
            .join("\n")}
        </div>
      ))}
    </div>
  );
});
