/*
 * Lays out the scrolling part of a goods page and, on the web, tabs that jump to its sections. One
 * PositionStore connects the parts: the root and the scroll view are tied to it, the sections
 * register their views under an index, and the tabs read their visibility and current index from
 * it. A pressed tab goes back to the same store. Prices, stock and buyers are worked out from the
 * goods in Head, while group data comes in as props.
 */
import { Observer, observer } from "mobx-react-lite";
import { type ComponentProps, useEffect, useState } from "react";
import { View, type ViewInstance } from "react-native";
import { isWeb } from "../../../core/platform/platform";
import { globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { CommentType } from "../../../school/common/constants";
import type { OpenGroupBean } from "../../../school/group/groupBeans";
import { GroupBuyHeader } from "../../../ui/group/GroupBuyHeader";
import { GroupJoinView } from "../../../ui/group/GroupJoinView";
import { GroupTheWay } from "../../../ui/group/GroupTheWay";
import { FoldedText } from "../../../ui/kit/FoldedText";
import { Text } from "../../../ui/kit/Text";
import { CourseActivity } from "../../../ui/offers/CourseActivity";
import { DetailHead } from "../../../ui/offers/DetailHead";
import { DetailOutline } from "../../../ui/offers/DetailOutline";
import { CommentSection, DescriptionSection } from "../../../ui/offers/sections";
import { HeadPositionTabs } from "../../../ui/page/HeadPositionTabs";
import { PositionHeader } from "../../../ui/page/PositionHeader";
import { PositionScrollView } from "../../../ui/page/PositionScrollView";
import { PositionStore } from "../../../ui/page/PositionStore";
import { FormerPrice } from "../../../ui/price/FormerPrice";
import { PriceView } from "../../../ui/price/PriceView";
import type { GoodsDetailBean } from "../GoodsApi";

interface Props {
  /**
   * Head shows sales_num + sales_base as the number of buyers, so 7 and 100 read 107. ship_price
   * is divided by 100, and a value of 0 shows the words for free delivery instead of a number.
   */
  goods: GoodsDetailBean;
  /** How many learners have joined a group so far, and the groups that still take members, once they are known. */
  joinNumber: number;
  /**
   * Undefined means that the answer is still awaited; an empty list means that there is nothing to
   * join. GoodsDetailScreen passes an empty list when there is no group offer, so that the page
   * doesn't wait for one.
   */
  openGroups: readonly OpenGroupBean[] | undefined;
  /**
   * Taken from CommentSection's own props, so a change of its signature shows up here as a type
   * error.
   */
  onFetchComments: ComponentProps<typeof CommentSection>["onFetch"];
}

/**
 * Observables read directly in this render are tracked by the observer around it. The tabs are
 * read inside their own Observer, so scrolling that changes them redraws the tabs and not the
 * whole page.
 */
export const GoodsPage = observer(function GoodsPage({
  goods,
  joinNumber,
  openGroups,
  onFetchComments,
}: Props) {
  // The first section stands so far down that the next one is seen together with it.
  const [position] = useState(() => new PositionStore(0.7));
  // The effect does nothing at the start and returns the clean-up: the store is stopped when the
  // page goes away. As position never changes, this doesn't happen between renders.
  useEffect(() => () => position.stop(), [position]);
  /** Ties a section to the tabs. */
  const section = (index: number) => ({
    // The index must match the place in the tabs list below: 0 is the description and 1 the
    // comments. The view can be null, which lets the store drop a section that is no longer there.
    onCallBackRef: (view: ViewInstance | null) => position.setSection(index, view),
  });
  // The tabs are a sibling of the scroll view, so they don't scroll away with the content. Away
  // from the web, isWeb() ends the condition before the store is read.
  return (
    <View {...position.wrapperRootProps()}>
      <PositionScrollView position={position}>
        <DetailHead shape="square" cover={goods.cover_img}>
          <Head goods={goods} />
          <GroupBuyHeader isGoodsPage />
        </DetailHead>
        <GroupJoinView data={openGroups} joinNumber={joinNumber}>
          <GroupTheWay />
          {goods.couponList.length > 0 ? (
            <View style={styles.offers}>
              <CourseActivity couponData={goods.couponList} />
            </View>
          ) : null}
          <DescriptionSection title={itn("goods_detail")} html={goods.details} {...section(0)} />
          <CommentSection
            title="商品评价"
            type={CommentType.BOOK}
            onFetch={onFetchComments}
            {...section(1)}
          />
        </GroupJoinView>
      </PositionScrollView>
      <Observer>
        {() =>
          isWeb() && position.tabVisible ? (
            <PositionHeader>
              <HeadPositionTabs
                tabs={["商品介绍", "商品评价"]}
                index={position.tabIndex}
                onTabPress={(index) => position.tabPress(index)}
              />
            </PositionHeader>
          ) : null
        }
      </Observer>
    </View>
  );
});

/** What the goods are, and what they cost. */
const Head = ({ goods }: Pick<Props, "goods">) => (
  <View style={styles.head}>
    <Text style={styles.name} role="heading">
      {goods.goods}
    </Text>
    <Text style={styles.line}>
      {`${goods.sales_num + goods.sales_base}人已购买   库存：${goods.leftStock()}`}
    </Text>
    <Text style={styles.line}>运费：{goods.ship_price ? goods.ship_price / 100 : "包邮"}</Text>
    <View style={styles.prices}>
      <PriceView isEntityPrice price={goods.price} fontSize={24} freeStyle={styles.free} />
      <FormerPrice isEntityPrice price={goods.underlined_price} fontSize={13} />
    </View>
    {goods.instruction ? <FoldedText style={styles.line}>{goods.instruction}</FoldedText> : null}
  </View>
);

/**
 * Has the same square shape as the DetailHead above; if one changes, the other has to follow, or
 * the page jumps when the goods arrive.
 */
export const GoodsOutline = () => <DetailOutline shape="square" />;

const styles = ScaledStyleSheet.create({
  head: { gap: 8, padding: 15, backgroundColor: "#fff" },
  name: globalStyles.pageName,
  line: globalStyles.contentLine,
  prices: { ...globalStyles.rowItemCenter, gap: 8 },
  free: { fontSize: 20 },
  offers: { marginTop: 10 },
});
