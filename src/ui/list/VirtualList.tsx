import { FlashList, type FlashListProps, type FlashListRef } from "@shopify/flash-list";
import { observer } from "mobx-react-lite";
import {
  type ComponentType,
  type ReactElement,
  type ReactNode,
  type RefObject,
  use,
  useCallback,
  useMemo,
  useState,
} from "react";
import type { ScrollViewInstance } from "react-native";
import { isRecord } from "../../core/beans";
import { isIOS, isWeb } from "../../core/platform/platform";
import { PagePlace, PagePlaceContext } from "../kit/PageScroll";
import { Cell, ColumnContext, LineCell } from "./Cell";
import type { HeldRows } from "./HeldRows";
import { useReadingOrder } from "./readingOrder";

/**
 * Draws every long list of the app. Only the rows near the screen exist; one that scrolls away lends its place to
 * another.
 */

export interface RowInfo<Item> {
  item: Item;
  /** The position in the list, or in its section. */
  index: number;
  /** The column of a waterfall; 0 in other lists. */
  columnIndex: number;
  /** How many columns the list has. */
  columns: number;
}

export interface Section<Item = unknown> {
  data: readonly Item[];
}

interface Row {
  kind: "item" | "header" | "footer";
  item?: unknown;
  index: number;
  section?: unknown;
}

export type VirtualListHandle = FlashListRef<Row>;

/** What is the same for all lists. */
type OwnSettings =
  | "data"
  | "renderItem"
  | "getItemType"
  | "keyExtractor"
  | "CellRendererComponent"
  | "onCommitLayoutEffect"
  | "stickyHeaderIndices"
  | "stickyHeaderConfig"
  | "overrideItemLayout"
  | "ItemSeparatorComponent"
  | "ListHeaderComponent";

export interface VirtualListProps extends Omit<FlashListProps<Row>, OwnSettings> {
  ref: RefObject<VirtualListHandle | null>;
  held?: HeldRows;
  /** The rows; with `renderSectionHeader` the sections that hold them. */
  data: readonly unknown[];
  renderItem: (info: RowInfo<never> & { section: never }) => ReactNode;
  renderSectionHeader?: (info: { section: never }) => ReactNode;
  renderSectionFooter?: (info: { section: never }) => ReactNode;
  stickySectionHeadersEnabled?: boolean;
  ItemSeparatorComponent?: ComponentType;
  ListHeaderComponent?: ReactElement | null;
}

export function VirtualList({
  data,
  renderItem,
  renderSectionHeader,
  renderSectionFooter,
  stickySectionHeadersEnabled = isIOS(),
  ItemSeparatorComponent,
  numColumns = 1,
  onScroll,
  held,
  ref,
  ...props
}: VirtualListProps) {
  const onRowsDrawn = useReadingOrder(ref);
  const [place] = useState(
    () => new PagePlace(() => ref.current?.getNativeScrollRef() as unknown as ScrollViewInstance),
  );
  const hasSections = renderSectionHeader !== undefined;
  const hasFooters = renderSectionFooter !== undefined;
  // The library takes a new array for new rows, and reports their end again. So drawing again must keep the array.
  const rows = useMemo(
    () => (hasSections ? rowsOfSections(data as readonly Section[], hasFooters) : rowsOf(data)),
    [data, hasSections, hasFooters],
  );
  const keyOfRow = useMemo(() => held?.keysFor(rows) ?? placeOf, [held, rows]);
  const headers = useMemo(
    () => rows.flatMap(({ kind }, position) => (kind === "header" ? position : [])),
    [rows],
  );

  const renderRow = useCallback(
    ({ item: { kind, ...info }, extraData }: { item: Row; extraData?: unknown }) => {
      const draw = { item: renderItem, header: renderSectionHeader, footer: renderSectionFooter };
      return (
        <RowView
          key={keyOf(info)}
          {...info}
          columns={numColumns}
          draw={draw[kind] as DrawRow}
          Separator={
            kind === "item" && info.index >= numColumns ? ItemSeparatorComponent : undefined
          }
          extraData={extraData}
        />
      );
    },
    [renderItem, renderSectionHeader, renderSectionFooter, ItemSeparatorComponent, numColumns],
  );

  return (
    <PagePlaceContext value={place}>
      <FlashList
        drawDistance={200}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={place.moved}
        {...props}
        onScroll={(event) => {
          onScroll?.(event);
          place.scrolled(event);
        }}
        ref={ref}
        data={rows}
        numColumns={numColumns}
        overrideItemLayout={spanSections}
        renderItem={renderRow}
        CellRendererComponent={numColumns > 1 ? Cell : LineCell}
        onCommitLayoutEffect={onRowsDrawn}
        getItemType={typeOf}
        keyExtractor={keyOfRow}
        stickyHeaderIndices={stickySectionHeadersEnabled ? headers : undefined}
        stickyHeaderConfig={{ useNativeDriver: !isWeb() }}
      />
    </PagePlaceContext>
  );
}

const rowsOf = (items: readonly unknown[], section?: unknown): Row[] =>
  items.map((item, index) => ({ kind: "item", item, index, section }));

function rowsOfSections(sections: readonly Section[], hasFooters: boolean): Row[] {
  return sections.flatMap((section, index) => [
    { kind: "header", index, section },
    ...rowsOf(section.data, section),
    ...(hasFooters ? [{ kind: "footer", index, section } as const] : []),
  ]);
}

/** The head and the foot of a section have a line to themselves. */
function spanSections(layout: { span?: number }, { kind }: Row, _: number, columns: number): void {
  if (kind !== "item") layout.span = columns;
}

const typeOf = ({ kind }: Row) => kind;

/** With keys the library holds the screen still while rows above it get their true height. */
const placeOf = (_row: unknown, place: number) => String(place);

/** The view of a row is used again for other rows; with a key of its own each keeps its local state to itself. */
function keyOf({ item, index }: Pick<Row, "item" | "index">): string {
  return String((isRecord(item) && item.id) || index);
}

type DrawRow = (info: RowInfo<unknown> & { section?: unknown }) => ReactNode;

interface RowViewProps extends Omit<RowInfo<unknown>, "columnIndex" | "item"> {
  item?: unknown;
  section?: unknown;
  draw: DrawRow;
  /**
   * Stands above the row. Below it, the last row would get its line only with the next page, and the library doesn't
   * notice a row that grows by one point.
   */
  Separator?: ComponentType;
  /** Draws the row anew when it changes. */
  extraData: unknown;
}

const RowView = observer(function RowView({
  item,
  index,
  section,
  columns,
  draw,
  Separator,
}: RowViewProps) {
  const columnIndex = use(ColumnContext);
  return (
    <>
      {Separator ? <Separator /> : null}
      {draw({ item, index, section, columnIndex, columns })}
    </>
  );
});
