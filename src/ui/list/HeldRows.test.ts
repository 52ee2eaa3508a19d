/*
 * Gives `HeldRows` a stub view of five rows, swaps in other rows and reads the key that the old
 * third row gets.
 */
import { HeldRows } from "./HeldRows";
import type { VirtualListHandle } from "./VirtualList";

const rowsOf = (...ids: number[]) => ids.map((id) => ({ item: { id } }));

// In the first case the rows on show each move down by 2, so the row now at place 4 keeps the key
// 4 - 2 = 2.
test.each([
  ["newer ones above them", 150, [8, 9, 1, 2, 3, 4, 5], 2],
  ["one of them gone elsewhere", 150, [2, 1, 3, 4, 5], 2],
  ["newer ones above them, but at the top of the list", 0, [8, 9, 1, 2, 3, 4, 5], 4],
])("rows on show are held with %s", (_, offset, ids, key) => {
  const view: Partial<VirtualListHandle> = {
    getAbsoluteLastScrollOffset: () => offset,
    getFirstItemOffset: () => 0,
    computeVisibleIndices: () => ({ startIndex: 1, endIndex: 3 }) as never,
    getLayout: (place) => ({ y: place * 100 }) as never,
    scrollToOffset() {},
    props: { data: rowsOf(1, 2, 3, 4, 5) } as never,
  };
  const held = new HeldRows({ current: view as VirtualListHandle });
  held.hold();
  // The library keeps the key of the third row where it was.
  expect(held.keysFor(rowsOf(...ids))(undefined, ids.indexOf(3))).toBe(String(key));
});
