/*
 * Lays out the page of a course or goods item that points buy: head, description, and a bar at the
 * bottom. A course that has been exchanged already gets a button to start studying; everything
 * else gets `ExchangeBar`, with a link to the full details and the exchange itself. Above those
 * buttons `hintFor` puts what is known to stand in the way, though the exchange button stays
 * pressable.
 */
import { View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CourseValidType } from "../../../school/course/courseVocabulary";
import { Cover } from "../../../ui/cards/Cover";
import { Text } from "../../../ui/kit/Text";
import { DescriptionSection } from "../../../ui/offers/sections";
import { BottomHint } from "../../../ui/page/BottomHint";
import { BarButton, FooterButton } from "../../../ui/page/FooterButton";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { MallKind, type ShopDetailBean, Standing } from "../IntegralApi";
import { Points } from "../Points";
import { useExchange } from "./useExchange";

interface Props {
  item: ShopDetailBean;
}

/**
 * Goods that were exchanged before keep the exchange bar, since only courses can be studied. The
 * study page is opened with `goods_id`, the course itself, and not with `id`, which belongs to the
 * mall's item.
 */
export const IntegralGoodsPage = ({ item }: Props) => {
  const isCourse = item.goods_type === MallKind.COURSE;
  return (
    <>
      <SloganWrapper isNeedSlogan>
        <View style={column}>
          <Head item={item} />
          <DescriptionSection title={isCourse ? "课程详情" : "商品介绍"} html={item.intro} />
        </View>
      </SloganWrapper>
      {isCourse && item.is_check === Standing.EXCHANGED ? (
        <FooterButton
          title="立即学习"
          onSubmit={() => routeTo("studyDetail", { course_id: item.goods_id })}
        />
      ) : (
        <ExchangeBar item={item} />
      )}
    </>
  );
};

function Head({ item }: Props) {
  const { name, cover_img, exchange_price, goods_type } = item;
  const isCourse = goods_type === MallKind.COURSE;
  const isGoods = goods_type === MallKind.GOODS;
  // With a stock of 50 and 12 sold this tells of 12 taken and 38 left. Goods show it on a line of
  // its own, courses beside the price.
  const counts = `${item.sales_num} 人已报名 | 剩余 ${item.left()} 名额`;
  // Only goods have their cover here, and only courses tell how long they can be studied.
  return (
    <View style={styles.head}>
      {isGoods ? <Cover isUpright url={cover_img} style={styles.cover} /> : null}
      <View style={styles.lines}>
        <Text style={styles.name} numberOfLines={2} role="heading">
          {name}
        </Text>
        {isCourse ? <Text style={styles.line}>学习有效期：{validityOf(item)}</Text> : null}
        {isGoods ? <Text style={styles.line}>{counts}</Text> : null}
        <View style={styles.foot}>
          <Points count={exchange_price} isLarge />
          {isCourse ? <Text style={styles.line}>{counts}</Text> : null}
        </View>
      </View>
    </View>
  );
}

/**
 * Yields text for a course, unlike the function of the same name in `IntegralApi`, which maps a
 * coupon's fields. Anything but a long-term course shows `valid_end_days` as it was sent.
 */
const validityOf = ({ valid_type, valid_end_days }: ShopDetailBean) =>
  valid_type === CourseValidType.FOREVER ? "长期有效" : valid_end_days;

/** The school decides whether the learner gets it; what it has told already stands above the buttons. */
function ExchangeBar({ item }: Props) {
  // The detail pages expect the id of the course or goods, so `goods_id` is what they get as `id`.
  const { goods_id: id, goods_type } = item;
  const exchange = useExchange(item);
  // Only informs: neither button looks at it, and an empty string hides the hint.
  const hint = hintFor(item);
  return (
    <>
      <BottomHint isShow={hint !== ""} text={hint} />
      <FooterButton>
        <BarButton
          onPress={() =>
            routeTo(goods_type === MallKind.COURSE ? "courseDetail" : "goodsDetail", { id })
          }
        >
          查看详情信息
        </BarButton>
        <BarButton type="primary" onPress={exchange}>
          立即兑换
        </BarButton>
      </FooterButton>
    </>
  );
}

/**
 * The order of the checks sets which reason wins, as several can hold at once.
 */
function hintFor(item: ShopDetailBean): string {
  // Comes first, so a learner who has the item reads that even when nothing is left.
  if (item.is_check === Standing.EXCHANGED) return "您已兑换过";
  // Judged by the stock and not by `is_check`, and ahead of the points: with 0 left, having too
  // few of them no longer matters.
  if (item.left() <= 0) return "已抢完";
  // Any other standing gives no hint, including the initial -1.
  return item.is_check === Standing.TOO_FEW_POINTS ? "积分不足" : "";
}

/**
 * Beside the 154 high cover the automatic top margin moves the price to the bottom of the head;
 * `flexWrap` lets the counts drop below it on narrow screens.
 */
const styles = ScaledStyleSheet.create({
  head: { flexDirection: "row", padding: 15, backgroundColor: "#fff" },
  cover: { width: 110, height: 154, marginRight: 15 },
  lines: { flex: 1, gap: 8 },
  name: { fontSize: 18, lineHeight: 26, fontWeight: "bold", color: globalColors.titleColor },
  line: { fontSize: 13, lineHeight: 20, color: globalColors.contentColor },
  foot: { ...globalStyles.rowItemBetweenCenter, flexWrap: "wrap", marginTop: "auto" },
});
