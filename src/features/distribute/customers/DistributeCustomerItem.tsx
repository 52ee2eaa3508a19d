/*
 * Draws one customer as a card: since when and whether the customer is bound, then the person,
 * then the orders and their worth. It keeps no state and has no controls. The times and the mobile
 * number come from methods of the bean, so the customer has to be an instance of
 * `DistributeCustomerBean`; plain data with the same fields would throw.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { DistributeCustomerBean } from "../../../school/distribute/distributeBeans";
import { DistributeCustomerStatusEnum } from "../../../school/distribute/distributeVocabulary";
import { Avatar } from "../../../ui/kit/Avatar";
import { Image } from "../../../ui/kit/Image";
import { SplitLine } from "../../../ui/kit/SplitLine";
import { Text } from "../../../ui/kit/Text";
import { Amount } from "../../../ui/price/Amount";

/**
 * Compared with `===`, so the badge appears for the number 2 and not for the text "2".
 */
const IS_DISTRIBUTOR = 2;

/**
 * Only the status UNBIND is shown as lapsed; whatever else the school sends counts as valid. In
 * the line of the name, the nickname alone gives way when space is short, so the mobile number
 * beside it stays readable.
 */
export const DistributeCustomerItem = ({ customer }: { customer: DistributeCustomerBean }) => (
  <View style={styles.card}>
    <Text style={styles.time}>绑定时间：{customer.getTimeRange()}</Text>
    <Text style={styles.tag}>
      {customer.status === DistributeCustomerStatusEnum.UNBIND ? "失效" : "有效"}
    </Text>
    <SplitLine />
    <View style={styles.person}>
      <View>
        <Avatar url={customer.avatar} size={44} />
        {customer.distribute_member_status === IS_DISTRIBUTOR ? (
          <Image picture="module_distribute_ic_distribute" style={styles.badge} alt="分销员" />
        ) : null}
      </View>
      <View style={globalStyles.flex}>
        <View style={globalStyles.rowItemCenter}>
          <Text style={styles.name} numberOfLines={1}>
            {customer.nickname}
          </Text>
          <Text style={styles.note}>（{customer.getMobile()}）</Text>
        </View>
        <Text style={styles.note}>最近下单时间：{customer.getRecentOrderTime()}</Text>
      </View>
    </View>
    <SplitLine />
    <View style={styles.figures}>
      <Text style={styles.figure}>订单笔数：{customer.total}</Text>
      <View style={globalStyles.rowItemCenter}>
        <Text style={styles.figure}>成交金额：</Text>
        <Amount price={customer.total_price} />
      </View>
    </View>
  </View>
);

/**
 * `tag` and `badge` are placed absolutely and take no room in the layout. The tag sits in the
 * corner of the card without pushing the line of the time down, and the badge reaches 4 beyond the
 * avatar, measured from the view that wraps the two.
 */
const styles = ScaledStyleSheet.create({
  card: {
    ...globalStyles.listCard,
    paddingHorizontal: 15,
    overflow: "hidden",
    boxShadow: "0 2px 8px rgba(0, 0, 0, 0.04)",
  },
  time: { ...globalStyles.contentLine, paddingVertical: 11 },
  tag: {
    position: "absolute",
    top: 0,
    right: 0,
    paddingHorizontal: 10,
    borderBottomLeftRadius: 8,
    fontSize: 12,
    lineHeight: 22,
    color: globalColors.mainTextColor,
    backgroundColor: globalColors.mainColorLight1,
  },
  person: { ...globalStyles.rowItemCenter, gap: 12, paddingVertical: 14 },
  badge: { position: "absolute", top: -4, right: -4, width: 17, height: 17 },
  name: { ...globalStyles.cardTitle, flexShrink: 1 },
  note: { fontSize: 13, lineHeight: 22, color: globalColors.quietColor },
  figures: { ...globalStyles.rowItemBetweenCenter, minHeight: 44 },
  figure: { fontSize: 13, color: globalColors.contentColor },
});
