/*
 * Lays out an e-book from top to bottom: cover with name and prices, coupons, description. `Head`
 * is shared by the page and its outline, so the cover and the lines beside it keep their places
 * when the e-book arrives.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Cover } from "../../../ui/cards/Cover";
import { Text } from "../../../ui/kit/Text";
import { CourseActivity } from "../../../ui/offers/CourseActivity";
import { DetailOutline, OutlineLines } from "../../../ui/offers/DetailOutline";
import { DescriptionSection } from "../../../ui/offers/sections";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { FormerPrice } from "../../../ui/price/FormerPrice";
import { PriceView } from "../../../ui/price/PriceView";
import type { EbookDetailBean } from "../EbookApi";

/**
 * The `sale_type` that hides coupons even when the school sends some: with three coupons and type
 * 2 nothing is shown, with type 1 all three are passed on.
 */
const WITHOUT_COUPONS = 2;

/**
 * Expects a loaded e-book. The block of offers is left out as a whole when there is nothing to
 * offer, since its top margin would otherwise leave a gap. Prices are passed on in fen, as they
 * came.
 */
export const EbookPage = ({ book }: { book: EbookDetailBean }) => (
  <SloganWrapper>
    <View style={column}>
      <Head cover={book.cover_img}>
        <View style={styles.lines}>
          <Text style={styles.name} numberOfLines={2} role="heading">
            {book.name}
          </Text>
          <Text style={styles.line} numberOfLines={1}>
            作者：{book.author}
          </Text>
          <Text style={styles.line} numberOfLines={1}>
            {book.classify.title}
          </Text>
          <View style={styles.prices}>
            <PriceView isEntityPrice price={book.price} fontSize={20} freeStyle={styles.free} />
            <FormerPrice isEntityPrice price={book.underlined_price} fontSize={13} />
          </View>
          <Text style={styles.buyers}>{book.sales_num}人已购买</Text>
        </View>
      </Head>
      {book.couponList.length > 0 && book.sale_type !== WITHOUT_COUPONS ? (
        <View style={styles.offers}>
          <CourseActivity couponData={book.couponList} />
        </View>
      ) : null}
      <DescriptionSection title="电子书介绍" html={book.introduction} />
    </View>
  </SloganWrapper>
);

/** The cover of a book is upright, and leaves room at its side. */
const Head = ({ cover, children }: { cover: string; children: ReactNode }) => (
  <View style={styles.head}>
    <Cover isUpright url={cover} style={styles.cover} />
    <View style={globalStyles.flex}>{children}</View>
  </View>
);

/**
 * Takes no data, so it can be drawn before anything is loaded.
 */
export const EbookOutline = () => (
  <DetailOutline
    head={
      <Head cover="">
        <OutlineLines />
      </Head>
    }
  />
);

/**
 * The cover is 110 by 154, which is 5 to 7, as on the shelf of the learner's own e-books. It has
 * no right margin because `lines` brings its own padding of 15. The automatic top margin of
 * `prices` pushes them and the buyers down to the lower edge, however short the name is.
 */
const styles = ScaledStyleSheet.create({
  head: { flexDirection: "row", backgroundColor: "#fff" },
  cover: { width: 110, height: 154, margin: 15, marginRight: 0 },
  lines: { flex: 1, gap: 6, padding: 15 },
  name: globalStyles.pageName,
  line: globalStyles.contentLine,
  prices: { ...globalStyles.rowItemCenter, gap: 8, marginTop: "auto" },
  free: { fontSize: 18 },
  buyers: { fontSize: 12, lineHeight: 18, color: globalColors.quietColor },
  offers: { marginTop: 10 },
});
