/*
 * Draws a red band with the group price, the group's size and the former price on the left, and
 * the number of joined learners and a countdown on the right. All figures come from the group
 * context; the page only says whether it sells goods. `TimeLeft` hands the remaining time to a
 * function that renders just the countdown text.
 */
import { useContext } from "react";
import { View } from "react-native";
import { countDownTimeFormat } from "../../core/dates/ranges";
import { isIOS } from "../../core/platform/platform";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { TimeLeft } from "../form/TimeLeft";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { FormerPrice } from "../price/FormerPrice";
import { PriceView } from "../price/PriceView";
import { GroupContextContext } from "./GroupContext";

/** The group price under the cover of a detail page. */
export function GroupBuyHeader({ isGoodsPage = false }: { isGoodsPage?: boolean }) {
  const { isShowGroup, spellGroupData } = useContext(GroupContextContext);
  // The context's default has `isShowGroup` false, so without a provider around it the band draws
  // nothing.
  if (!isShowGroup) return null;
  const { spell_price, price, user_num, join_num, end_time } = spellGroupData;
  // The same rule as in the bottom bar, so a page should pass both the same `isGoodsPage`, or
  // their prices would be drawn differently on iOS.
  const isEntityPrice = !isIOS() || isGoodsPage;
  return (
    <View style={styles.band}>
      <View style={styles.prices}>
        <PriceView price={spell_price} fontSize={24} color="#fff" isEntityPrice={isEntityPrice} />
        <View style={globalStyles.rowItemCenter}>
          <Text style={styles.members}>{user_num}人团</Text>
          <FormerPrice price={price} color="#fff" isEntityPrice={isEntityPrice} />
        </View>
      </View>
      <View style={styles.state}>
        <Text style={styles.text}>已拼{join_num}</Text>
        <View style={globalStyles.rowItemCenter}>
          <Image
            picture="module_course_ic_group_buy_left_time"
            style={styles.clock}
            alt="剩余时间"
          />
          <TimeLeft endTime={end_time}>
            {(left) => <Text style={styles.text}>{countDownTimeFormat(left)}</Text>}
          </TimeLeft>
        </View>
      </View>
    </View>
  );
}

/**
 * The red of `members` repeats the band's background, so the text looks cut out of its white pill;
 * change both together. Digits of equal width in `text` keep the line from shifting as the
 * countdown runs.
 */
const styles = ScaledStyleSheet.create({
  band: {
    ...globalStyles.rowItemBetweenCenter,
    height: 64,
    paddingHorizontal: 15,
    backgroundColor: "#D9352B",
  },
  prices: { gap: 2 },
  members: {
    marginRight: 8,
    paddingHorizontal: 6,
    borderRadius: 8,
    fontSize: 11,
    lineHeight: 16,
    color: "#D9352B",
    backgroundColor: "#fff",
  },
  state: { alignItems: "flex-end", gap: 6 },
  clock: { width: 14, height: 14, marginRight: 4 },
  text: { fontSize: 13, color: "#fff", fontVariant: ["tabular-nums"] },
});
