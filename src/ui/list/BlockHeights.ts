/** Rows are drawn in blocks of so many. */
export const BLOCK = 5;

/** So many blocks are drawn before anything is measured; they fill a screen. */
const START = 4;

/** Of a row, until one has been measured. */
const ROW_HEIGHT = 50;

/** The blocks that are drawn, and the room for those before and after them. */
export interface Stretch {
  from: number;
  to: number;
  above: number;
  below: number;
}

/** The heights of a long list's blocks: as measured, and for those that weren't drawn yet as the first ones have it. */
export class BlockHeights {
  private heights: number[] = [];
  private readonly measured = new Set<number>();
  private rowHeight = ROW_HEIGHT;
  private rows = 0;
  private width = 0;

  /** What is drawn first. */
  start(rows: number): Stretch {
    const isKnown = rows === this.rows;
    const below = isKnown ? sum(this.heights.slice(START)) : (rows - START * BLOCK) * ROW_HEIGHT;
    return { from: 0, to: START, above: 0, below };
  }

  /** Where rows have come or gone, those from the block `changed` on may be others. */
  setRows(rows: number, changed = 0): void {
    if (rows === this.rows) return;
    this.rows = rows;
    for (const index of this.measured) if (index >= changed) this.measured.delete(index);
    this.expect(changed);
  }

  /** In a window of another width all rows have other heights. */
  setWidth(width: number): void {
    if (width !== this.width) this.measured.clear();
    this.width = width;
  }

  private expect(from = 0): void {
    const count = Math.ceil(this.rows / BLOCK);
    this.heights = Array.from({ length: count }, (_, index) =>
      index < from || this.measured.has(index) ? this.heightOf(index) : this.expected(index),
    );
  }

  private expected(index: number): number {
    return this.rowHeight * Math.min(BLOCK, this.rows - index * BLOCK);
  }

  heightOf(index: number): number {
    return this.heights[index] ?? 0;
  }

  /**
   * Takes the heights of the blocks that are drawn. What a new one differs by is taken from those behind it that weren't
   * drawn yet. So nothing moves on the screen, nor does what follows the list while the page glides there.
   */
  measure(drawn: ReadonlyMap<number, number>, hidden: number): void {
    const isFirst = this.measured.size === 0;
    for (const [index, height] of drawn) {
      const difference = this.heightOf(index) - height;
      const isNew = !this.measured.has(index);
      this.measured.add(index);
      this.heights[index] = height;
      if (isNew && !isFirst && difference) this.spread(difference, index, this.top(index) < hidden);
    }
    if (!isFirst || drawn.size === 0) return;
    // Not the average: the first block is often lower by a gap, and equal rows would need a correction at each step.
    const sorted = [...drawn.values()].sort((one, other) => one - other);
    this.rowHeight = (sorted[sorted.length >> 1] ?? 0) / BLOCK;
    this.expect();
  }

  top(index: number): number {
    return sum(this.heights.slice(0, index));
  }

  private spread(difference: number, index: number, isAbove: boolean): void {
    const others = [...this.heights.keys()].filter(
      (other) => !this.measured.has(other) && other < index === isAbove,
    );
    for (const other of others) {
      const height = this.heightOf(other) + difference / others.length;
      // Blocks without a height would all be drawn at once.
      this.heights[other] = Math.max(height, this.expected(other) / 2);
    }
  }

  /** The blocks between two heights, at least one. */
  between(top: number, bottom: number): Stretch {
    const last = this.heights.length - 1;
    let [from, above] = [0, 0];
    while (from < last && above + this.heightOf(from) <= top) above += this.heightOf(from++);
    let [to, end] = [from + 1, above + this.heightOf(from)];
    while (to <= last && end < bottom) end += this.heightOf(to++);
    return { from, to, above, below: sum(this.heights.slice(to)) };
  }
}

const sum = (heights: readonly number[]) => heights.reduce((total, height) => total + height, 0);
