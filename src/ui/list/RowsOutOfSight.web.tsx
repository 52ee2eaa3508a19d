import type { OutOfSightProps } from "./RowsOutOfSight";

/** Holds the texts of the rows, which the browser's search finds: it scrolls there, and so the rows are drawn. */
export function RowsOutOfSight({ height, blocks, heightOf, textOf }: OutOfSightProps) {
  const { first, end } = blocks;
  return (
    <div style={{ height, overflow: "hidden" }}>
      {Array.from({ length: end - first }, (_, place) => first + place).map((block) => (
        <div key={block} ref={hide} style={{ marginBottom: heightOf(block) }}>
          {textOf(block)}
        </div>
      ))}
    </div>
  );
}

/** React knows only the plain `hidden`, which hides from the search, too. */
const hide = (element: HTMLElement | null) => element?.setAttribute("hidden", "until-found");
