/*
 * Draws the card of one promotable thing, whatever its kind. `lookOf` maps the fields of that kind
 * to one common shape of title, cover, facts, prices and a function that opens the detail page, so
 * the layout needs few decisions of its own. What the distributor earns is drawn by `Commission`,
 * which goes by the commission type and not by the kind.
 */
import { View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { DistributeGoodsBean } from "../../../school/distribute/distributeBeans";
import {
  CommissionTypeEnum,
  ShareGoodsTypeEnum,
} from "../../../school/distribute/distributeVocabulary";
import { CardTitle } from "../../../ui/cards/CardTitle";
import { Cover } from "../../../ui/cards/Cover";
import { Description } from "../../../ui/cards/Description";
import { Note, Price } from "../../../ui/cards/prices";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { Amount } from "../../../ui/price/Amount";
import { FormerPrice } from "../../../ui/price/FormerPrice";

/**
 * `kind` is a plain number because one caller makes it from a route parameter. A value that
 * `lookOf` has no case for is drawn as a class.
 */
interface Props {
  /** A `ShareGoodsTypeEnum`. */
  kind: number;
  /**
   * The one bean type serves all kinds, but which of its fields are read depends on `kind`, so the
   * two must belong together.
   */
  item: DistributeGoodsBean;
  /** A `CommissionTypeEnum`, the same for a whole list. */
  commissionType: number;
}

/** A thing that a distributor may promote, with what that pays. Its page has the button that shares it. */
export function PromotedItem({ kind, item, commissionType }: Props) {
  const { title, cover, facts, price, former, open } = lookOf(kind, item);
  // Goods differ in layout too: an upright cover, and up to five lines of `instruction` in place
  // of the row of facts.
  const isGoods = kind === ShareGoodsTypeEnum.GOODS;
  return (
    <Touchable style={styles.card} onPress={open}>
      <View style={styles.about}>
        <Cover url={cover} isUpright={isGoods} />
        <View style={globalStyles.flex}>
          <CardTitle
            text={title}
            tags={[hasDiscount(kind, item) && "module_course_ic_tag_discount"]}
          />
          {isGoods ? (
            <Description text={item.instruction} lines={5} />
          ) : (
            <View style={styles.facts}>
              <Note>{facts.join(" | ")}</Note>
            </View>
          )}
        </View>
      </View>
      <View style={styles.foot}>
        <View style={styles.prices}>
          <Price price={price} />
          <FormerPrice price={former} />
        </View>
        <View style={styles.earning}>
          <Commission item={item} type={commissionType} />
          <Text style={styles.badge}>去分销</Text>
        </View>
      </View>
    </Touchable>
  );
}

/**
 * A fixed commission is shown as an amount of money; any other type is shown as a percentage, so a
 * `commission_rate` of 10 reads "佣金比例：10%".
 */
const Commission = ({ item, type }: { item: DistributeGoodsBean; type: number }) =>
  type === CommissionTypeEnum.COMMISSION ? (
    <View style={globalStyles.rowItemCenter}>
      <Text style={styles.commission}>佣金：</Text>
      <Amount price={item.commission} fontSize={13} color={globalColors.mainTextColor} />
    </View>
  ) : (
    <Text style={styles.commission}>佣金比例：{item.commission_rate}%</Text>
  );

/**
 * Kinds whose cards don't carry the discount tag, even when the item's `is_discount` is 1.
 */
const WITHOUT_DISCOUNT: number[] = [ShareGoodsTypeEnum.GOODS, ShareGoodsTypeEnum.PERIOD];

/**
 * With `is_discount` 1 a course gets the tag and a `PERIOD` doesn't. The `false` goes into the
 * `tags` array as it is.
 */
const hasDiscount = (kind: number, { is_discount }: DistributeGoodsBean) =>
  is_discount === 1 && !WITHOUT_DISCOUNT.includes(kind);

/** What differs from kind to kind. */
function lookOf(kind: number, item: DistributeGoodsBean) {
  const { id, name, cover_img, price, underlined_price, sales_num } = item;
  // Each case must return the same set of fields, since the card takes them without asking for the
  // kind again. A new kind needs a case here, or it falls to the default with its class fields and
  // class page.
  switch (kind) {
    case ShareGoodsTypeEnum.COURSE:
      return {
        title: item.title,
        cover: cover_img,
        facts: [`共${item.periods_num}课时`, `${sales_num}人报名`],
        price,
        former: underlined_price,
        // Courses alone pass `fromDistribute` to their detail page; the other kinds pass just the
        // id.
        open: () => routeTo("courseDetail", { id, fromDistribute: 1 }),
      };
    case ShareGoodsTypeEnum.GOODS:
      // The facts are empty because the card shows the description of goods instead.
      return {
        title: name,
        cover: cover_img,
        facts: [],
        price,
        former: underlined_price,
        open: () => routeTo("goodsDetail", { id }),
      };
    case ShareGoodsTypeEnum.PERIOD:
      // The selling price is `sale_price` here, not `price`. The original price goes along only
      // with a real discount: an original of 100 with a `discount_price` of 20 gives a former
      // price of 100, while a `discount_price` of 0 gives 0.
      return {
        title: name,
        cover: cover_img,
        facts: [`共${item.pack_num}课时`, `${sales_num}人报名`],
        price: item.sale_price,
        former: item.discount_price > 0 ? item.original_price : 0,
        open: () => routeTo("classPackageDetail", { id }),
      };
    // The former price of a course package is in `sale_money`, so `underlined_price` is not used
    // here.
    case ShareGoodsTypeEnum.PACKAGE:
      return {
        title: name,
        cover: cover_img,
        facts: [`${item.course_total}门课程`, `${sales_num}人已报名`],
        price,
        former: item.sale_money,
        open: () => routeTo("packageCourseDetail", { id }),
      };
    // Classes land here, as does any number without a case above. They keep their picture in
    // `cover_image`, where the other kinds use `cover_img`.
    default:
      return {
        title: name,
        cover: item.cover_image,
        facts: [`${item.course_number}门课程`, `${sales_num}人已报名`],
        price,
        former: underlined_price,
        open: () => routeTo("classesDetail", { id }),
      };
  }
}

/**
 * The automatic left margin of `earning` keeps it at the right edge, also after the foot has
 * wrapped. The badge's line height of 26 sets its height and centres its text, and the radius of
 * 13, half of that, rounds its ends fully.
 */
const styles = ScaledStyleSheet.create({
  card: {
    ...globalStyles.listCard,
    padding: 12,
  },
  about: { flexDirection: "row", gap: 12 },
  facts: { marginTop: 8 },
  // Long prices have a line of their own.
  foot: {
    ...globalStyles.rowItemCenter,
    flexWrap: "wrap",
    columnGap: 12,
    rowGap: 4,
    marginTop: 10,
  },
  prices: { ...globalStyles.rowItemCenter, gap: 5 },
  earning: { ...globalStyles.rowItemCenter, gap: 8, minHeight: 26, marginLeft: "auto" },
  commission: { fontSize: 13, color: globalColors.mainTextColor },
  badge: {
    paddingHorizontal: 10,
    borderRadius: 13,
    overflow: "hidden",
    fontSize: 12,
    lineHeight: 26,
    color: "#fff",
    backgroundColor: globalColors.mainColor,
  },
});
