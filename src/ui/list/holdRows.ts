import { isRecord } from "../../core/beans";
import type { VirtualListHandle } from "./VirtualList";

/**
 * To be called before newer rows replace the old ones: whoever has read on finds those on show where they were, though
 * others may stand above them now. At its top the list shows what is new.
 */
export function holdRows(view: VirtualListHandle | null): void {
  if (!view) return;
  const top = view.getAbsoluteLastScrollOffset() - view.getFirstItemOffset();
  if (top <= 0) return;
  const { startIndex, endIndex } = view.computeVisibleIndices();
  const seen = idsOf(view).flatMap((id, place) => {
    const isSeen = place >= startIndex && place <= endIndex;
    const layout = isSeen ? view.getLayout(place) : undefined;
    return id && layout ? [{ id, place, y: layout.y - top }] : [];
  });

  requestAnimationFrame(() => {
    const ids = idsOf(view);
    const moves = seen.flatMap(({ id, place, y }) => {
      const index = ids.indexOf(id);
      return index === -1 ? [] : [{ index, y, by: index - place }];
    });
    // A row may also have gone elsewhere alone, as an order does that was just paid.
    const usual = moves.sort((one, other) => one.by - other.by)[Math.floor(moves.length / 2)];
    if (usual?.by)
      void view.scrollToIndex({ index: usual.index, viewOffset: -usual.y, animated: false });
  });
}

const idsOf = ({ props }: VirtualListHandle): unknown[] =>
  (props.data ?? []).map(({ item }) => (isRecord(item) && item.id) || undefined);
