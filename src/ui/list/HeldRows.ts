import type { RefObject } from "react";
import { isRecord } from "../../core/beans";
import type { VirtualListHandle } from "./VirtualList";

/** What the library gets for each row of the app. */
type Rows = readonly { item?: unknown }[];

/**
 * Whoever has read on finds the rows on show where they were, though others may stand above them now. At its top the
 * list shows what is new.
 */
export class HeldRows {
  /** The rows on show, while newer ones are about to replace them. */
  private seen: { id: unknown; place: number; y: number }[] = [];
  /** So many rows have come above those on show. */
  private shift = 0;

  constructor(private readonly list: RefObject<VirtualListHandle | null>) {}

  /** How far the list has scrolled past its first row. */
  private get top(): number {
    const view = this.list.current;
    return view ? view.getAbsoluteLastScrollOffset() - view.getFirstItemOffset() : 0;
  }

  /** Which part of the rows lies below the screen. At the top none is held, however far it is pushed. */
  below(): number {
    const view = this.list.current;
    if (!view || this.top <= 0) return Infinity;
    return 1 - (view.computeVisibleIndices().endIndex + 1) / (view.props.data?.length || 1);
  }

  /** To be called before newer rows replace the old ones. */
  hold(): void {
    const view = this.list.current;
    const { top } = this;
    if (!view || top <= 0) return;
    const { startIndex, endIndex } = view.computeVisibleIndices();
    this.seen = idsOf(view.props.data ?? []).flatMap((id, place) => {
      const isSeen = id !== undefined && place >= startIndex && place <= endIndex;
      const layout = isSeen ? view.getLayout(place) : undefined;
      return layout ? [{ id, place, y: layout.y - top }] : [];
    });
  }

  /** The library holds the row at the top of the screen by its key, which is its place without what has come above. */
  keysFor(rows: Rows): (row: unknown, place: number) => string {
    const ids = idsOf(rows);
    const moves = this.seen.flatMap(({ id, place, y }) => {
      const now = ids.indexOf(id);
      return now === -1 ? [] : [{ place: now, y, by: now - place }];
    });
    this.seen = [];
    // A row may also have gone elsewhere alone, as an order does that was just paid.
    const usual = moves.sort((one, other) => one.by - other.by)[moves.length >> 1];
    if (usual?.by) {
      this.shift += usual.by;
      requestAnimationFrame(() => this.stay(usual));
    }
    const { shift } = this;
    return (_row, place) => String(place - shift);
  }

  /** It stops at the old end of the list, and loses rows that have gone far. */
  private stay({ place, y }: { place: number; y: number }): void {
    const view = this.list.current;
    const layout = view?.getLayout(place);
    if (view && layout)
      view.scrollToOffset({ offset: layout.y + view.getFirstItemOffset() - y, animated: false });
  }
}

const idsOf = (rows: Rows): unknown[] =>
  rows.map(({ item }) => (isRecord(item) && item.id) || undefined);
