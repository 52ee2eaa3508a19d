import { Fragment, type ReactElement, type ReactNode, useEffect } from "react";
import {
  Image,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { closeModal } from "../../core/dialogs/dialogs";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { BOTTOM_LIST_REFRESH } from "../../core/events/eventNames";
import { image } from "../../core/pictures/images";
import { globalColors } from "../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { SplitLine } from "../kit/SplitLine";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { useStateFrom } from "../kit/useStateFrom";
import { SafeAreaBottomView } from "./wrapWithSafe";

interface Props<Item> extends Omit<ScrollViewProps, "style" | "children"> {
  title: string;
  data: readonly Item[];
  renderItem: (info: { item: Item; index: number }) => ReactNode;
  ListHeaderComponent?: ReactElement;
  /** Stands below the list and doesn't scroll. */
  BottomComponent?: ReactElement;
  /** In place of closing the dialog of `showModal`. */
  closeAction?: () => void;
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
  closeAction = closeModal,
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
    <View style={[styles.sheet, { maxHeight: (height * 2) / 3 }, rootStyle]}>
      <View style={[styles.top, topStyle]}>
        <Text style={[styles.title, textStyle]}>{title}</Text>
        <Touchable label="关闭" style={styles.close} onPress={() => closeAction()}>
          <Image source={image("module_common_ic_close")} style={styles.cross} alt="" />
        </Touchable>
      </View>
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
      <SafeAreaBottomView isBottomSafe />
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  sheet: {
    paddingBottom: 15,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: "#fff",
  },
  top: {
    marginTop: 15,
    marginBottom: 30,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
  },
  title: {
    // Ends before the cross.
    maxWidth: "76%",
    fontSize: 15,
    fontWeight: "bold",
    textAlign: "center",
    color: globalColors.titleColor,
  },
  // Larger than the cross, so that a finger meets it.
  close: { position: "absolute", right: 6, padding: 12 },
  cross: { width: 16, height: 16 },
  // In a sheet of a given height what follows the list stays at the foot.
  list: { flexGrow: 1, flexShrink: 1 },
  above: { marginBottom: 18 },
  below: { marginTop: 18 },
});
