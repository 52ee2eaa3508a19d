/*
 * Subtracts `order_num` from `inventory` and stops at 0: with 50 and 53 the line says 0, not -3.
 */
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { ShopDisCountBean } from "../../school/course/offerBeans";
import { Text } from "../kit/Text";

/** How many may still buy at the price of a flash sale. */
export const FlashSaleNumberView = ({ data }: { data: ShopDisCountBean }) => (
  <Text style={styles.line}>
    限时折扣名额剩余{Math.max(0, data.inventory - data.order_num)}个，请尽快抢购哦
  </Text>
);

/**
 * `height` and `lineHeight` are equal, which centres the single line vertically; change them
 * together.
 */
const styles = ScaledStyleSheet.create({
  line: {
    height: 34,
    lineHeight: 34,
    textAlign: "center",
    fontSize: 13,
    color: globalColors.newPriceColor,
    backgroundColor: "#FFF1EE",
  },
});
