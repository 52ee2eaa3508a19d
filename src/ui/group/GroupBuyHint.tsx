/*
 * Draws a one-line strip with the places left in the group offer, or advice to buy alone once they
 * are gone, and nothing where the context shows no group.
 */
import { useContext } from "react";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";
import { GroupContextContext } from "./GroupContext";

/** How many may still buy in a group; stands above the bottom bar. */
export function GroupBuyHint({ isGoodsPage = false }: { isGoodsPage?: boolean }) {
  const { isShowGroup, spellGroupData } = useContext(GroupContextContext);
  if (!isShowGroup) return null;
  // With a stock of 10 and 10 sold this is 0, which reads as sold out, as would a negative number.
  const left = spellGroupData.stock - spellGroupData.sales_num;
  return (
    <Text style={styles.strip}>
      {left > 0 ? `拼团名额剩余${left}个，请尽快开团抢购哦` : "拼团名额已售罄，可单独购买学习哦"}
      {isGoodsPage ? "" : "~"}
    </Text>
  );
}

const styles = ScaledStyleSheet.create({
  strip: {
    height: 27,
    lineHeight: 27,
    textAlign: "center",
    fontSize: 12,
    color: globalColors.contentColor,
    backgroundColor: "#F0F0F0",
  },
});
