import type { OutOfSightProps } from "./RowsOutOfSight";

/** Holds the texts of the rows, which the browser's search finds: it scrolls there, and so the rows are drawn. */
export function RowsOutOfSight({ height, blocks, heightOf, textsOf }: OutOfSightProps) {
  const { first, end } = blocks;
  return (
    <div style={{ height, overflow: "hidden" }}>
      {Array.from({ length: end - first }, (_, place) => first + place).map((block) => {
        const lines = textsOf(block);
        const lineHeight = `${heightOf(block) / lines.length}px`;
        return (
          // Each text stands where its row will be drawn.
          <div
            key={block}
            ref={hide}
            style={{ whiteSpace: "pre", lineHeight, marginBottom: heightOf(block) }}
          >
            {lines.join("\n")}
          </div>
        );
      })}
    </div>
  );
}

/** React knows only the plain `hidden`, which hides from the search, too. */
const hide = (element: HTMLElement | null) => element?.setAttribute("hidden", "until-found");
