/*
 * Draws one challenge as a row with cover, title, length in days, time left and price, and on
 * request a foot with the reward. The row itself keeps no state. `Countdown` works out the time
 * anew on each drawing and asks for a drawing every second while any time is left. Prices and
 * rewards are left out on iOS, though the link to the challenge stays.
 */
import { View } from "react-native";
import { isIOS } from "../../../core/platform/platform";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Cover } from "../../../ui/cards/Cover";
import { SplitLinePosition } from "../../../ui/kit/SplitLine";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { useSeconds } from "../../../ui/kit/useSeconds";
import { PriceView } from "../../../ui/price/PriceView";
import { type ClockinRowBean, ClockinStatusEnum } from "../clockinBeans";
import { getCountdown, getCycle } from "./countdown";

interface Props {
  item: ClockinRowBean;
  /** Tells what the learner has won. */
  showBottom?: boolean;
}

/** A challenge in a list, with the time that is left. */
export function ClockinItem({ item, showBottom = false }: Props) {
  const { cover_img, title, price } = item;
  // Rows may carry the challenge's id in either field. `id` wins, and `activity_id` serves only
  // when `id` is empty.
  const open = () => routeTo("clockinDetail", { id: item.id || item.activity_id });
  // The row and 查看活动 in the foot open the same page. The foot stands outside the first
  // `Touchable`, so a press there isn't caught by the row. The reward is turned from fen into yuan
  // by plain division: 1250 reads "12.5元" and 1200 reads "12元", without padding zeros.
  return (
    <View style={styles.item}>
      <Touchable style={styles.main} onPress={open}>
        <Cover url={cover_img} style={styles.cover} />
        <View style={styles.column}>
          <Text style={styles.title} numberOfLines={2}>
            {title}
          </Text>
          <Text style={styles.text}>活动周期 {getCycle(item)}天</Text>
          <View style={styles.foot}>
            <Countdown item={item} />
            {isIOS() ? null : <PriceView price={price} fontSize={15} freeStyle={styles.free} />}
          </View>
        </View>
      </Touchable>
      {showBottom ? (
        <View style={styles.bottom}>
          {isIOS() ? null : (
            <Text style={[styles.pill, styles.reward]}>奖金：{item.reward / 100}元</Text>
          )}
          <Touchable onPress={open}>
            <Text style={styles.pill}>查看活动</Text>
          </Touchable>
        </View>
      ) : null}
      <SplitLinePosition style={styles.line} />
    </View>
  );
}

/** A component of its own, so that the whole row isn't drawn anew every second. */
function Countdown({ item }: Pick<Props, "item">) {
  // `left` holds the parts to show, hours first, and is empty once the time is over. `status`
  // comes from here and not from `item`, so the wording belongs to the same moment as the numbers.
  const { status, left } = getCountdown(item);
  const isRunning = left.length > 0;
  // Must stay above the early return, since React needs the same hooks on every drawing. The flag,
  // not a skipped call, tells it that an ended challenge needs no more ticks.
  useSeconds(isRunning);

  // An empty `left` is the only sign of the end that is looked at here.
  if (!isRunning) return <Text style={styles.text}>本次打卡活动已结束</Text>;
  return (
    <View style={globalStyles.rowItemCenter}>
      <Text style={styles.text}>
        {status === ClockinStatusEnum.NotBegin ? "距开始还有" : "距结束还有"}
      </Text>
      {left.map((part, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: hours, minutes and seconds keep their places
        <View key={index} style={globalStyles.rowItemCenter}>
          {index > 0 ? <Text style={styles.colon}>:</Text> : null}
          <Text style={[styles.number, index === 0 && styles.hours]}>{part}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The title's height of 40 is two lines of 20, so a short title takes as much room as a long one
 * and the rows stay even. `tabular-nums` gives all digits the same width, which keeps the
 * countdown from jittering as it ticks. The line starts at 15, level with the row's padding.
 */
const styles = ScaledStyleSheet.create({
  item: { paddingHorizontal: 15, paddingVertical: 15, backgroundColor: "#fff" },
  main: { flexDirection: "row", gap: 12 },
  cover: { width: 126, height: 85 },
  column: { flex: 1, justifyContent: "space-between" },
  title: {
    height: 40,
    fontSize: 15,
    lineHeight: 20,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  text: { fontSize: 12, color: globalColors.quietColor },
  foot: { ...globalStyles.rowItemBetweenCenter },
  free: { fontSize: 14 },
  number: {
    minWidth: 18,
    paddingHorizontal: 2,
    borderRadius: 3,
    textAlign: "center",
    fontSize: 11,
    lineHeight: 17,
    fontVariant: ["tabular-nums"],
    color: globalColors.mainTextColor,
    backgroundColor: globalColors.mainColorLight1,
  },
  hours: { marginLeft: 4 },
  colon: { marginHorizontal: 1, fontSize: 11, color: globalColors.mainTextColor },
  bottom: { ...globalStyles.rowItemCenter, justifyContent: "flex-end", gap: 10, marginTop: 12 },
  pill: {
    paddingHorizontal: 12,
    borderRadius: 13,
    overflow: "hidden",
    fontSize: 12,
    lineHeight: 26,
    color: globalColors.contentColor,
    backgroundColor: globalColors.backgroundColor,
  },
  reward: { color: globalColors.mainTextColor, backgroundColor: globalColors.mainColorLight1 },
  line: { left: 15 },
});
