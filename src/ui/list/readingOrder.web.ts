import { type RefObject, useCallback, useEffect, useRef } from "react";
import type { VirtualListHandle } from "./VirtualList";

/**
 * Rows swap places in the document when they are used again, but screen readers and the Tab key follow the document.
 * The result puts them in order once the list has come to rest; call it whenever rows were drawn.
 */
export function useReadingOrder(list: RefObject<VirtualListHandle | null>): () => void {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      const node = list.current?.getScrollableNode() as HTMLElement | undefined;
      sortCells(node?.querySelector("[data-cell]")?.parentElement);
    }, 200);
  }, [list]);
}

function sortCells(rows: HTMLElement | null | undefined): void {
  // Any other way of moving a row would lose the focus and the scroll position inside of it.
  if (!rows || !("moveBefore" in rows)) return;
  const cells = [...rows.children] as HTMLElement[];
  const sorted = [...cells].sort((a, b) => Number(a.dataset.cell) - Number(b.dataset.cell));
  if (sorted.every((cell, position) => cell === cells[position])) return;
  for (const cell of sorted) rows.moveBefore(cell, null);
}
