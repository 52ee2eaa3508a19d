/*
 * Shows one course or article from the points mall, with its price, the places left and the
 * buttons to get it. The screen only supplies the parts: MallItemPage loads the item and hands the
 * same ShopDetailBean to Head and Bar, so neither loads it again. goods_type decides the layout
 * and the links, and is_check decides whether a course is still to be exchanged or can be studied
 * at once.
 */
import { View } from "react-native";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CourseValidType } from "../../../school/course/courseVocabulary";
import { Cover } from "../../../ui/cards/Cover";
import { Text } from "../../../ui/kit/Text";
import { BottomHint } from "../../../ui/page/BottomHint";
import { BarButton, FooterButton } from "../../../ui/page/FooterButton";
import { MallKind, type ShopDetailBean, Standing } from "../IntegralApi";
import { Points } from "../Points";
import { type ItemProps, MallItemPage } from "./MallItemPage";
import { useExchange } from "./useExchange";

/** A course or goods that points buy. */
export default function IntegralGoodsScreen(props: ScreenProps<"integralGoods">) {
  const { id = 0 } = globalRouter.getParams(props);
  return (
    <MallItemPage
      id={id}
      head={Head}
      introTitle={(item) => (isCourse(item) ? "课程详情" : "商品介绍")}
      bar={Bar}
    />
  );
}

/**
 * Whatever is not a course takes the other branch: 商品介绍 as the title, goodsDetail as the page
 * behind the details button.
 */
const isCourse = ({ goods_type }: ShopDetailBean) => goods_type === MallKind.COURSE;

/**
 * The counts are built once but have two places: goods show them on a line of their own, a course
 * shows them in the foot beside its price.
 */
function Head({ item }: ItemProps) {
  const { name, cover_img, exchange_price, goods_type } = item;
  const isGoods = goods_type === MallKind.GOODS;
  const counts = `${item.sales_num} 人已报名 | 剩余 ${item.left()} 名额`;
  return (
    <View style={styles.head}>
      {isGoods ? <Cover isUpright url={cover_img} style={styles.cover} /> : null}
      <View style={styles.lines}>
        <Text style={styles.name} numberOfLines={2} role="heading">
          {name}
        </Text>
        {isCourse(item) ? <Text style={styles.line}>学习有效期：{validityOf(item)}</Text> : null}
        {isGoods ? <Text style={styles.line}>{counts}</Text> : null}
        <View style={styles.foot}>
          <Points count={exchange_price} isLarge />
          {isCourse(item) ? <Text style={styles.line}>{counts}</Text> : null}
        </View>
      </View>
    </View>
  );
}

const validityOf = ({ valid_type, valid_end_days }: ShopDetailBean) =>
  valid_type === CourseValidType.FOREVER ? "长期有效" : valid_end_days;

/**
 * goods_id names the course itself while the page's id names the mall's entry, so studyDetail has
 * to get goods_id.
 */
const Bar = ({ item }: ItemProps) =>
  isCourse(item) && item.is_check === Standing.EXCHANGED ? (
    <FooterButton
      title="立即学习"
      onSubmit={() => routeTo("studyDetail", { course_id: item.goods_id })}
    />
  ) : (
    <ExchangeBar item={item} />
  );

/** The item can be asked for even if it seems sold out: the school decides. The hint says what is known so far. */
function ExchangeBar({ item }: ItemProps) {
  const { goods_id: id } = item;
  const exchange = useExchange(item);
  const hint = hintFor(item);
  return (
    <>
      <BottomHint isShow={hint !== ""} text={hint} />
      <FooterButton>
        <BarButton onPress={() => routeTo(isCourse(item) ? "courseDetail" : "goodsDetail", { id })}>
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
 * The first match wins, so the order matters: a learner who has exchanged the last piece reads
 * 您已兑换过, not 已抢完. An empty string means that there is nothing to say, and ExchangeBar then hides
 * the hint.
 */
function hintFor(item: ShopDetailBean): string {
  if (item.is_check === Standing.EXCHANGED) return "您已兑换过";
  if (item.left() === 0) return "已抢完";
  return item.is_check === Standing.TOO_FEW_POINTS ? "积分不足" : "";
}

const styles = ScaledStyleSheet.create({
  head: { flexDirection: "row", padding: 15, backgroundColor: "#fff" },
  cover: { width: 110, height: 154, marginRight: 15 },
  lines: { flex: 1, gap: 8 },
  name: globalStyles.pageName,
  line: globalStyles.contentLine,
  foot: { ...globalStyles.rowItemBetweenCenter, flexWrap: "wrap", marginTop: "auto" },
});
