/*
 * Checks which blocks `between` draws and how much room it leaves around them, after blocks were
 * measured or rows have gone.
 */
import { BLOCK, BlockHeights } from "./BlockHeights";

/** A list of 100 blocks, the first two of which were 500 high. */
function openList(): BlockHeights {
  const list = new BlockHeights();
  list.setRows(100 * BLOCK);
  list.measure(
    new Map([
      [0, 500],
      [1, 500],
    ]),
    0,
  );
  // The median of 500 has replaced the first guess, so all 100 blocks count 500 now.
  return list;
}

test("blocks that weren't drawn yet count as high as the first ones", () => {
  expect(openList().between(20_100, 20_600)).toEqual({
    from: 40,
    to: 42,
    above: 20_000,
    below: 29_000,
  });
});

// Block 50 is 480 higher than expected: either the 48 unmeasured blocks before it give up 10 each,
// or the 49 behind it 480 / 49 each.
test.each([
  ["above the screen", 60_000, { above: expect.closeTo(24_520), below: 24_500 }],
  ["on it", 0, { above: 25_000, below: expect.closeTo(24_020) }],
])(
  "a block that is higher and drawn %s takes its height from those behind it",
  (_, hidden, room) => {
    const list = openList();
    list.measure(new Map([[50, 980]]), hidden);
    expect(list.between(25_000, 25_100)).toMatchObject({ from: 50, to: 51, ...room });
  },
);

test("rows that are folded in the middle leave the places above as they are", () => {
  const list = openList();
  list.measure(new Map([[2, 900]]), 0);
  // Blocks 0 to 2 keep 500, 500 and 900, while those from 3 on count 500 again.
  list.setRows(50 * BLOCK, 3);
  expect(list.between(1000, 1100)).toMatchObject({ from: 2, to: 3, above: 1000 });
  expect(list.between(1900, 2000)).toMatchObject({ from: 3, above: 1900, below: 46 * 500 });
});
