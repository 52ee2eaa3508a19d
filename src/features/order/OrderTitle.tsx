/*
 * Renders the title line of an order behind the tags that apply to it. The component takes plain
 * values instead of an order, so the caller picks the title. For several things `titleOfMany` can
 * build it, and its count includes the first one: three courses of which the first is "A" give
 * "A等3门课程".
 */
import { observer } from "mobx-react-lite";
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { Id } from "../../core/beans";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { OrderItemBean } from "../../school/order/orderBeans";
import { OrderTypeRespEnum, ShopType, ShopTypeEnum } from "../../school/order/orderVocabulary";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";

/** Names the first thing of an order, and how many more there are. */
export const titleOfMany = ([first, ...others]: readonly OrderItemBean[], shopType: number) =>
  `${first?.shop_name ?? ""}等${others.length + 1}门${shopType === ShopTypeEnum.PERIODS_PACKAGE ? "科目" : "课程"}`;

interface Props {
  /**
   * Any truthy id shows the group tag with `userNum` in it; without one `userNum` isn't used.
   */
  spellId: Id;
  /** An `OrderTypeRespEnum` value. */
  orderType: number;
  /** A `ShopTypeEnum` value. */
  shopType: number;
  /** The size of the buying group. */
  userNum: number;
  title: string;
  style?: StyleProp<ViewStyle>;
}

/** What was bought, with tags that say how. */
export const OrderTitle = observer(function OrderTitle(props: Props) {
  // The group tag and the package tag can stand beside one of the other two. Those two exclude
  // each other, as both compare `orderType`, each with its own value.
  const { spellId, orderType, shopType, userNum, title, style } = props;
  return (
    <View style={[styles.row, style]}>
      {spellId ? <Text style={[styles.tag, styles.group]}>{userNum}人团</Text> : null}
      {shopType === ShopTypeEnum.PERIODS_PACKAGE ? (
        <Text style={styles.tag}>{ShopType[shopType]}</Text>
      ) : null}
      {orderType === OrderTypeRespEnum.LIANBAO ? (
        <Image picture="module_order_ic_lianbao" style={styles.picture} alt="联报" />
      ) : null}
      {orderType === OrderTypeRespEnum.COURSE_PACKAGE ? (
        <Text style={styles.tag}>课程包</Text>
      ) : null}
      <Text style={styles.title}>{title}</Text>
    </View>
  );
});

/**
 * Tags and picture are centred on the first line of the title: 3 above, 17 high and 3 below make
 * its line height of 23. `group` comes after `tag` in the style array and replaces only the
 * colours.
 */
const styles = ScaledStyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start" },
  tag: {
    marginTop: 3,
    marginRight: 6,
    paddingHorizontal: 5,
    borderRadius: 3,
    fontSize: 11,
    lineHeight: 17,
    color: "#fff",
    backgroundColor: globalColors.mainTextColor,
  },
  group: { color: globalColors.deepRedColor, backgroundColor: "#FFEDEB" },
  picture: { width: 34, height: 17, marginTop: 3, marginRight: 6 },
  title: {
    flex: 1,
    fontSize: 15,
    lineHeight: 23,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
});
