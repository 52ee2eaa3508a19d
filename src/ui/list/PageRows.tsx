import { observer } from "mobx-react-lite";
import {
  type ReactNode,
  use,
  useCallback,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { useWindowDimensions, View, type ViewInstance } from "react-native";
import { PagePlaceContext } from "../kit/PageScroll";
import { BLOCK, BlockHeights, type Stretch } from "./BlockHeights";
import { RowsOutOfSight } from "./RowsOutOfSight";

/** So many rows are always drawn: a browser prints them, and a screen reader reads them all. */
const FEW = 100;

/** A list in a card that comes back into view is as high as before. */
const known = new WeakMap<readonly unknown[], BlockHeights>();

interface Props<Row> {
  rows: readonly Row[];
  /** Gives the element of a row, with its key. */
  draw: (row: Row, index: number) => ReactNode;
  /** What a learner may search for in a row. */
  textOf: (row: Row) => string;
}

/**
 * Rows that scroll with the page around them, a `PageScroll`. Of a long list only those near the screen are drawn, so
 * what a row keeps to itself goes when it scrolls away. A list that is the whole page is a `VirtualList`.
 */
export function PageRows<Row>({ rows, draw, textOf }: Props<Row>) {
  const page = use(PagePlaceContext);
  const { width, height } = useWindowDimensions();
  const list = useRef<ViewInstance>(null);
  const [blocks] = useState(() => new Map<number, ViewInstance>());
  const [heights] = useState(() => known.get(rows) ?? new BlockHeights());
  const [near, setNear] = useState<Stretch>();
  const isLong = rows.length > FEW && page !== undefined;

  const look = useEffectEvent(() => {
    if (!isLong) return setNear(undefined);
    const hidden = list.current ? page.hiddenPart(list.current) : undefined;
    if (hidden === undefined) return;
    known.set(rows, heights);
    heights.setWidth(width);
    heights.setRows(rows.length, near?.to);
    const heightOf = (block: ViewInstance) => block.getBoundingClientRect().height;
    heights.measure(new Map([...blocks].map(([index, block]) => [index, heightOf(block)])), hidden);
    const next = heights.between(hidden - height / 2, hidden + 1.5 * height);
    setNear((last) => (last && isSame(last, next) ? last : next));
  });
  useEffect(() => page?.follow(() => look()), [page]);
  // Whatever was drawn now may have another height.
  useLayoutEffect(() => look());

  const count = Math.ceil(rows.length / BLOCK);
  const whole = { from: 0, to: count, above: 0, below: 0 };
  const { from, to, above, below } = isLong ? (near ?? heights.start(rows.length)) : whole;
  const drawn = Array.from({ length: Math.min(to, count) - from }, (_, place) => from + place);
  const outOfSight = (first: number, end: number, height: number) =>
    isLong ? (
      <RowsOutOfSight
        height={height}
        from={first}
        // Before anything is measured they have no place.
        to={near ? end : first}
        heights={heights}
        rows={rows}
        textOf={textOf}
      />
    ) : null;
  return (
    <View ref={list}>
      {outOfSight(0, from, above)}
      {drawn.map((block) => (
        <Block key={block} index={block} rows={rows} draw={draw} blocks={blocks} />
      ))}
      {outOfSight(to, count, below)}
    </View>
  );
}

const isSame = (one: Stretch, other: Stretch) =>
  one.from === other.from &&
  one.to === other.to &&
  one.above === other.above &&
  one.below === other.below;

interface BlockProps {
  index: number;
  rows: readonly unknown[];
  draw: (row: never, index: number) => ReactNode;
  /** Those that are drawn, to be measured. */
  blocks: Map<number, ViewInstance>;
}

const Block = observer(function Block({ index, rows, draw, blocks }: BlockProps) {
  const attach = useCallback(
    (view: ViewInstance | null) => {
      if (view) blocks.set(index, view);
      else blocks.delete(index);
    },
    [blocks, index],
  );
  const first = index * BLOCK;
  return (
    <View ref={attach}>
      {rows.slice(first, first + BLOCK).map((row, place) => draw(row as never, first + place))}
    </View>
  );
});
