/*
 * Shows the running cost of a joint enrolment, and the sheet that lists the chosen courses. Both
 * parts are observers of the same UnionStore, so a course that is ticked or removed changes the
 * count and the prices wherever they are drawn. The bar appears twice, at the foot of the page and
 * again at the foot of the sheet. The store works out the amounts and handles the submit; nothing
 * is computed here but the saving.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, useWindowDimensions, View } from "react-native";
import { closeModal, showBottomModal } from "../../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { yuan } from "../../../core/text/price";
import { Badge } from "../../../ui/kit/Badge";
import { Button } from "../../../ui/kit/Button";
import { Image } from "../../../ui/kit/Image";
import { SplitLine } from "../../../ui/kit/SplitLine";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { FormerPrice } from "../../../ui/price/FormerPrice";
import { PriceView } from "../../../ui/price/PriceView";
import type { UnionStore } from "./UnionStore";

interface Props {
  store: UnionStore;
  /**
   * The page passes a function that opens the sheet, and the sheet passes one that closes it, so
   * the cart works as a switch.
   */
  onCart: () => void;
}

/** What the choice costs, with the way to the checkout. */
export const UnionBar = observer(function UnionBar({ store, onCart }: Props) {
  // price is the sum before the discount and due is what remains to be paid. With 10000 and 8500
  // the saving handed to yuan is 1500.
  const { price, due } = store.amounts;
  // The badge counts the current course too, so it shows 1 when nothing else is chosen. submit is
  // passed without its store and uses this, so it relies on being bound there.
  return (
    <View style={styles.bar}>
      <SplitLine />
      <View style={[formColumn, styles.row]}>
        <Touchable
          style={styles.cart}
          label={`已选课程，${store.chosen.length}门`}
          onPress={onCart}
        >
          <Image picture="module_course_ic_union_cart" style={styles.cartIcon} />
          <Badge text={store.chosen.length} size={16} corner />
        </Touchable>
        <View style={globalStyles.flex}>
          <PriceView price={due} isNeedShowFree={false} fontSize={18} />
          <View style={styles.saved}>
            <FormerPrice isAlwaysShowPrice isNeedShowFree={false} price={price} />
            <Text style={styles.small}>已优惠:{yuan(price - due)}</Text>
          </View>
        </View>
        <Button type="primary" style={styles.button} onPress={store.submit}>
          立即报名
        </Button>
      </View>
    </View>
  );
});

/** The courses that the learner has chosen, of which all but the fixed ones can be taken out. */
export const showChoice = (store: UnionStore) => showBottomModal(<Chosen store={store} />);

/**
 * The sheet is drawn by the dialog layer and not inside the page, so it has to observe the store
 * itself to follow a removal while it is open.
 */
const Chosen = observer(function Chosen({ store }: { store: UnionStore }) {
  const { height } = useWindowDimensions();
  const { current, chosen, activity, amounts } = store;
  // The first tip needs a rule by number of courses, in count or count_rebate. The second needs
  // rules in both count and price; with price rules alone, neither tip is shown.
  const { count, count_rebate, price } = activity.rules;
  // The sheet takes at most two thirds of the window, 600 of 900 points. The current course stands
  // first, without a bin, and is filtered from the rows below, since chosen holds it as well.
  // Required courses that aren't bought yet have no bin either.
  return (
    <View style={[styles.sheet, { maxHeight: (height * 2) / 3 }]}>
      <View style={styles.tips}>
        {count.length > 0 || count_rebate.length > 0 ? (
          <Text style={styles.tip}>
            已满{chosen.length}门课程，优惠{" "}
            <Text style={styles.amount}>{yuan(amounts.byCount)}</Text>
          </Text>
        ) : null}
        {count.length > 0 && price.length > 0 ? (
          <Text style={styles.tip}>
            已满{yuan(amounts.price)}，优惠{" "}
            <Text style={styles.amount}>{yuan(amounts.byPrice)}</Text>
          </Text>
        ) : null}
      </View>
      <ScrollView style={styles.list} showsVerticalScrollIndicator={false}>
        <Text style={styles.title} numberOfLines={1}>
          {current.title}
        </Text>
        {chosen
          .filter(({ shop_id }) => shop_id !== current.id)
          .map(({ shop_id, title }) => (
            <View key={shop_id} style={styles.course}>
              <Text style={[styles.title, globalStyles.flex]} numberOfLines={1}>
                {title}
              </Text>
              {store.isMandatory(shop_id) ? null : (
                <Touchable
                  label={`移除${title}`}
                  style={styles.remove}
                  onPress={() => store.remove(shop_id)}
                >
                  <Image picture="module_course_delete" style={styles.bin} />
                </Touchable>
              )}
            </View>
          ))}
      </ScrollView>
      <UnionBar store={store} onCart={() => closeModal()} />
    </View>
  );
});

/**
 * The sheet hides its overflow because the tips have a background that would cover the rounded
 * corners. The list shrinks and scrolls, which keeps the bar in view. Padding of 12 around the 18
 * wide bin makes a target of 42, and the negative margin puts the bin back at the edge.
 */
const styles = ScaledStyleSheet.create({
  bar: { backgroundColor: "#fff" },
  row: { ...globalStyles.rowItemCenter, gap: 12, height: 60, paddingHorizontal: 15 },
  cart: {
    ...globalStyles.center,
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: globalColors.mainColor,
  },
  cartIcon: { width: 22, height: 22 },
  saved: { ...globalStyles.rowItemCenter, flexWrap: "wrap", columnGap: 6 },
  small: { fontSize: 12, color: globalColors.quietColor },
  button: { minWidth: 110, height: 44, borderRadius: 22 },
  sheet: {
    overflow: "hidden",
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: "#fff",
  },
  tips: { backgroundColor: "#FFF1EE", paddingHorizontal: 15, paddingVertical: 8, gap: 2 },
  tip: { fontSize: 13, lineHeight: 20, color: globalColors.titleColor },
  amount: { color: globalColors.mainColor },
  list: { flexGrow: 1, flexShrink: 1, paddingHorizontal: 15, paddingVertical: 6 },
  course: globalStyles.rowItemCenter,
  title: { fontSize: 15, lineHeight: 44, color: globalColors.titleColor },
  remove: { padding: 12, marginRight: -12 },
  bin: { width: 18, height: 18 },
});
