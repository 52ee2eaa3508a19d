import { Fragment, type ReactElement, type ReactNode, useEffect } from "react";
import {
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { SplitLine } from "../kit/SplitLine";
import { useStateFrom } from "../kit/useStateFrom";
import { Sheet } from "./Sheet";

/** The list of the open bottom sheet has changed; data `{ list }`. */
export const BOTTOM_LIST_REFRESH = "BOTTOM_LIST_REFRESH";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [BOTTOM_LIST_REFRESH]: { list: unknown[] };
  }
}

interface Props<Item> extends Omit<ScrollViewProps, "style" | "children"> {
  title: string;
  data: readonly Item[];
  renderItem: (info: { item: Item; index: number }) => ReactNode;
  ListHeaderComponent?: ReactElement;
  /** Stands below the list and doesn't scroll. */
  BottomComponent?: ReactElement;
  /** Hairlines above and below the list. */
  needSplit?: boolean;
  /** Between two rows. */
  sepSize?: number;
  textStyle?: StyleProp<TextStyle>;
  topStyle?: StyleProp<ViewStyle>;
  listStyle?: StyleProp<ViewStyle>;
  rootStyle?: StyleProp<ViewStyle>;
}

/**
 * A sheet with a title and a short list. While it is open, the event `BOTTOM_LIST_REFRESH` with a `list` replaces the
 * rows.
 */
export function BottomListModalView<Item>({
  title,
  data,
  renderItem,
  ListHeaderComponent,
  BottomComponent,
  needSplit = false,
  sepSize = 10,
  textStyle,
  topStyle,
  listStyle,
  rootStyle,
  ...listProps
}: Props<Item>) {
  const [rows, setRows] = useStateFrom(data);
  useEffect(() => {
    const subscription = addEventListener(BOTTOM_LIST_REFRESH, ({ list }) =>
      setRows(list as Item[]),
    );
    return () => subscription.remove();
  }, []);

  const { height } = useWindowDimensions();
  return (
    <Sheet
      title={title}
      style={[{ maxHeight: (height * 2) / 3 }, rootStyle]}
      headStyle={[styles.top, topStyle]}
      titleStyle={textStyle}
    >
      {needSplit ? <SplitLine style={styles.above} /> : null}
      <ScrollView
        showsVerticalScrollIndicator={false}
        {...listProps}
        style={[styles.list, listStyle]}
      >
        {ListHeaderComponent}
        {rows.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the rows are known by their places
          <Fragment key={index}>
            {index > 0 ? <View style={{ height: adapterSize(sepSize) }} /> : null}
            {renderItem({ item, index })}
          </Fragment>
        ))}
      </ScrollView>
      {needSplit ? <SplitLine style={styles.below} /> : null}
      {BottomComponent}
    </Sheet>
  );
}

const styles = ScaledStyleSheet.create({
  top: { marginBottom: 30 },
  // In a sheet of a given height what follows the list stays at the foot.
  list: { flexGrow: 1, flexShrink: 1 },
  above: { marginBottom: 18 },
  below: { marginTop: 18 },
});
