/*
 * Draws two halves of equal width, the left for buying alone and the right for buying in a group.
 * They come back as a fragment, so the parent has to lay them out in a row. Prices come from the
 * group context and the VIP state from the detail context, while texts, looks and press handlers
 * are the page's props. Both sides go through `Half`, which hands on a press whatever its colours
 * say.
 */
import { useContext } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { isIOS } from "../../core/platform/platform";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { DetailContextContext } from "../../school/course/CourseInfoBean";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { PriceView } from "../price/PriceView";
import { GroupContextContext } from "./GroupContext";

interface Props {
  isGoodsPage?: boolean;
  /** How the buttons look. Each press is reported all the same, so that the page can say why it isn't possible. */
  singleBuyEnable?: boolean;
  /**
   * Has no default, unlike `singleBuyEnable`, so each page must decide it.
   */
  groupBuyEnable: boolean;
  singleBuyText: string;
  groupBuyText: string;
  singleBuyPress: () => unknown;
  groupBuyPress: () => unknown;
}

/** The bottom bar's two ways to buy: alone, or in a group. */
export function GroupBuyBottomAction({
  isGoodsPage = false,
  singleBuyEnable = true,
  groupBuyEnable,
  singleBuyText,
  groupBuyText,
  singleBuyPress,
  groupBuyPress,
}: Props) {
  // The group side shows `head_price` unless it is 0 or absent: with `head_price` 0 and
  // `spell_price` 99 it shows 99.
  const { price, head_price, spell_price } = useContext(GroupContextContext).spellGroupData;
  const { isVipUser } = useContext(DetailContextContext);
  // False only on iOS outside a goods page; on other platforms it is true whatever the page.
  const isEntityPrice = !isIOS() || isGoodsPage;
  return (
    <>
      <Half
        text={singleBuyText}
        price={isVipUser ? undefined : price}
        color={singleBuyEnable ? globalColors.mainColor : globalColors.quietColor}
        style={[styles.left, singleBuyEnable ? styles.tint : styles.disabled]}
        isEntityPrice={isEntityPrice}
        onPress={singleBuyPress}
      />
      <Half
        text={groupBuyText}
        price={head_price || spell_price}
        color={groupBuyEnable ? "#fff" : globalColors.quietColor}
        style={[styles.right, groupBuyEnable ? styles.main : styles.disabled]}
        isEntityPrice={isEntityPrice}
        onPress={groupBuyPress}
      />
    </>
  );
}

interface HalfProps {
  text: string;
  /** None is shown without it. */
  price: number | undefined;
  /**
   * Colours the price and the text alike, so a greyed half is grey in both.
   */
  color: string;
  style: StyleProp<ViewStyle>;
  isEntityPrice: boolean;
  onPress: () => unknown;
}

/**
 * Takes no notion of being disabled; a greyed half still calls `onPress`, which the page relies on
 * to explain itself.
 */
const Half = ({ text, price, color, style, isEntityPrice, onPress }: HalfProps) => (
  <Touchable style={[styles.half, style]} onPress={onPress}>
    <PriceView
      price={price}
      color={color}
      fontSize={14}
      unitStyle={styles.unit}
      decimalStyle={styles.unit}
      isEntityPrice={isEntityPrice}
    />
    <Text style={[styles.text, { color }]}>{text}</Text>
  </Touchable>
);

/**
 * The radius of 20 is half the height of 40 and rounds the outer corners only, so the two halves
 * join into one pill. Change height and radii together.
 */
const styles = ScaledStyleSheet.create({
  half: { ...globalStyles.center, flex: 1, height: 40 },
  left: { borderTopLeftRadius: 20, borderBottomLeftRadius: 20 },
  right: { borderTopRightRadius: 20, borderBottomRightRadius: 20 },
  tint: { backgroundColor: globalColors.mainColorLight1 },
  main: { backgroundColor: globalColors.mainColor },
  disabled: { backgroundColor: globalColors.supportLightColor },
  unit: { fontSize: 11 },
  text: { fontSize: 12 },
});
