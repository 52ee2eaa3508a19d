import { VirtualList, type VirtualListProps } from "./VirtualList";

/** Lays rows of different heights out in columns; each goes to the shortest one. */
export const WaterfallList = (props: VirtualListProps) => <VirtualList {...props} masonry />;
