/*
 * Draws one tab of the bar from its props alone: a title, then a turning triangle, a double sort
 * arrow or nothing. An open panel and an existing choice light the title in the same way, while
 * only the open panel turns the triangle. The tab handles no taps itself.
 */
import { Animated, Easing, type StyleProp, View, type ViewStyle } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { useAnimated } from "../kit/useAnimated";
import { ARROW_UI_STATUS, type ArrowStatus } from "./AbsContent";
import { type FilterTab, SORT_STATUS } from "./filterTabs";

interface Props {
  title: string;
  /** The tab's panel is open. */
  isChecked: boolean;
  /** What is chosen; empty for nothing. */
  selectedValue?: string;
  checkColor?: string;
  unCheckColor?: string;
  /**
   * Left out, it counts as SINGLE; a value other than SINGLE and DOUBLE draws no arrow.
   */
  arrowUiStatus?: ArrowStatus;
  /** Which half of the double arrow is lit. */
  sortStatus?: FilterTab["selectIndex"];
  style?: StyleProp<ViewStyle>;
}

/** A tab keeps its title; its colour tells that something is chosen. */
export function MenuTabView({
  title,
  isChecked,
  selectedValue = "",
  checkColor = globalColors.mainColor,
  unCheckColor = globalColors.supportColor,
  arrowUiStatus = ARROW_UI_STATUS.SINGLE,
  sortStatus,
  style,
}: Props) {
  // An empty `selectedValue` is falsy, so a closed tab without a choice gets the unchecked colour.
  const color = isChecked || selectedValue ? checkColor : unCheckColor;
  // The visible title doesn't name the choice, so the label does: "类型" with "直播" chosen reads
  // "类型，已选直播".
  return (
    <View style={[styles.tab, style]}>
      <Text
        numberOfLines={1}
        style={[styles.title, { color }]}
        aria-label={selectedValue ? `${title}，已选${selectedValue}` : title}
      >
        {title}
      </Text>
      {arrowUiStatus === ARROW_UI_STATUS.SINGLE ? (
        <Triangle isTurned={isChecked} color={color} />
      ) : null}
      {arrowUiStatus === ARROW_UI_STATUS.DOUBLE ? <SortArrows status={sortStatus} /> : null}
    </View>
  );
}

function Triangle({ isTurned, color }: { isTurned: boolean; color: string }) {
  // Counted in full turns: 0.5 becomes 180 degrees below, so the triangle points down when closed
  // and up when open.
  const turn = useAnimated(isTurned ? 0.5 : 0, { duration: 300, easing: Easing.linear });
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "360deg"] });
  return (
    <Animated.View style={[styles.triangle, { borderTopColor: color, transform: [{ rotate }] }]} />
  );
}

/**
 * `status` may be any tab's selection. Whatever is neither UP nor DOWN, undefined included, gets
 * the neutral picture and an empty name.
 */
function SortArrows({ status }: { status: Props["sortStatus"] }) {
  const [picture, name] =
    status === SORT_STATUS.UP
      ? (["module_common_ic_sort_up", "升序"] as const)
      : status === SORT_STATUS.DOWN
        ? (["module_common_ic_sort_down", "降序"] as const)
        : (["module_common_ic_sort_defualt", ""] as const);
  return <Image picture={picture} style={styles.sort} alt={name} />;
}

/**
 * The triangle is a box without size: its top border of 5 is coloured and the side borders of 4
 * are transparent, which leaves a shape 8 wide that points down. The title may shrink, so a long
 * one is cut before it pushes the arrow out.
 */
const styles = ScaledStyleSheet.create({
  tab: { ...globalStyles.rowCenter, flex: 1, alignSelf: "stretch", paddingHorizontal: 4 },
  title: { flexShrink: 1, fontSize: 14 },
  triangle: {
    width: 0,
    height: 0,
    marginLeft: 4,
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderTopWidth: 5,
    borderLeftColor: "transparent",
    borderRightColor: "transparent",
  },
  sort: { width: 8, height: 11, marginLeft: 4 },
});
