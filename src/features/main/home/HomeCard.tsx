import { View } from "react-native";
import { type CardKey, globalComponentManager } from "../../../core/components/ComponentManager";
import { isWeb } from "../../../core/platform/platform";
import { routeTo } from "../../../core/router/RouterManager";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { RouterTypeEnum as Type } from "../../../school/main/mainVocabulary";
import { spokenText } from "../../../ui/html/plainText";
import { Image } from "../../../ui/kit/Image";
import { Touchable } from "../../../ui/kit/Touchable";
import { lazyCard } from "../../../ui/page/lazyScreen";
import { ChannelView } from "./ChannelView";
import { type CardType, type HomeRow, isCard } from "./convertIndexData";
import { HomeFloorView } from "./HomeFloorView";

/** The keys under which the features have registered the cards of their records. */
const ItemTypeMap: Record<CardType, CardKey> = {
  [Type.COURSE_1]: "course_item_view",
  [Type.COURSE_2]: "course_item_view",
  [Type.COURSE_100]: "course_two_item_view",
  [Type.COURSE_101]: "course_three_item_view",
  [Type.TEACHER_3]: "teacher_item",
  [Type.TEACHER_4]: "teacher_item",
  [Type.OPEN_COURSE]: "open_class_list_view",
  [Type.OPEN_COURSE_102]: "open_class_two_list_view",
  [Type.NEWS]: "news_item",
  [Type.GOODS]: "goods_item",
  [Type.COURSE_PERIOD_PACKAGE]: "course_period_package_view",
  [Type.COURSE_PACKAGE]: "course_package_view",
  [Type.CLASSES]: "classes_item",
  [Type.CLASSES_103]: "classes_two_item",
  [Type.EBOOK]: "ebooks_item",
  [Type.COUPON]: "HomeCouponItem",
  [Type.EXAM]: "exam_home_item",
  [Type.LESSON]: "home_lesson_list_view",
};

/** Few schools have texts there, and a browser needs much code for them. */
const RichText = lazyCard(() => import("../../../ui/html/RichText"));

const registeredCard = (dataType: CardType) => globalComponentManager.get(ItemTypeMap[dataType]);

/** Settles once the code of the row's card is there. If it can't be fetched, the card itself tells that. */
export async function prepareCard({ dataType }: HomeRow): Promise<void> {
  const Card =
    dataType === Type.ADVERTISING ? RichText : isCard(dataType) && registeredCard(dataType);
  if (Card) await Card.prepare?.().catch(() => {});
}

interface Props {
  row: HomeRow;
  /** Two cards of a floor stand side by side. */
  isBeside: boolean;
  /** The last card of a floor, with nothing beside it. */
  isAlone: boolean;
}

/** Draws a row of the home page. */
export function HomeCard({ row, isBeside, isAlone }: Props) {
  switch (row.dataType) {
    case Type.CHANNEL:
      return <ChannelView channel={row.data} isTop={row.index === 0} />;
    case Type.BOOK:
      return <HomeFloorView data={row.data} />;
    case Type.CLOCK_IN:
      return isWeb() ? null : <MiniPrograms picture={row.data.icon} />;
    case Type.ADVERTISING: {
      const isUntitled = row.sectionId !== undefined;
      if (isUntitled && !hasContent(row.data.details)) return null;
      return (
        <View style={[styles.advert, isUntitled && styles.untitled]}>
          <RichText nodes={row.data.details} />
        </View>
      );
    }
  }
  const Card = registeredCard(row.dataType);
  if (row.dataType === Type.OPEN_COURSE) {
    return (
      <View style={styles.strip}>
        <Card data={row.data} />
      </View>
    );
  }
  const { at, of } = row.place ?? { at: 0, of: 1 };
  const isLast = isBeside ? of % 2 === 0 && at >= of - 2 : at === of - 1;
  const card = (
    <Card
      data={row.data}
      homeStyle={[
        styles.middle,
        isLast && (isBeside ? (at % 2 ? styles.right : styles.left) : styles.last),
      ]}
      couponStyle={[
        styles.coupon,
        at < (isBeside ? 2 : 1) && styles.firstCoupon,
        isLast && styles.lastCoupon,
      ]}
      clickUseEnable
    />
  );
  // Alone in its line, a coupon is as wide as those above it.
  return isAlone && row.dataType === Type.COUPON ? <View style={styles.half}>{card}</View> : card;
}

/** Editors leave an empty paragraph where there is no text. */
const hasContent = (html: string) =>
  spokenText(html) !== "" || /<(video|audio|iframe|table|hr)\b/i.test(html);

/** Mini programs open in WeChat, which only the phone app can call. */
const MiniPrograms = ({ picture }: { picture: string }) => (
  <Touchable style={styles.miniPrograms} label="小程序" onPress={() => routeTo("miniProgram")}>
    <Image url={picture} style={styles.picture} resizeMode="cover" />
  </Touchable>
);

const styles = ScaledStyleSheet.create({
  // Its cards scroll out at the edge of the screen, not at the page's margin.
  strip: { marginRight: -12 },
  // As high as the card beside it.
  middle: { flexGrow: 1, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  last: { borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  left: { borderBottomLeftRadius: 8 },
  right: { borderBottomRightRadius: 8 },
  advert: {
    paddingTop: 5,
    paddingBottom: 10,
    paddingHorizontal: 18,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: "#fff",
  },
  untitled: { marginTop: 12, paddingTop: 10, borderRadius: 8 },
  coupon: { paddingHorizontal: 18, paddingBottom: 12, backgroundColor: "#fff" },
  firstCoupon: { paddingTop: 15 },
  lastCoupon: { paddingBottom: 30 },
  half: {
    paddingRight: "50%",
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: "#fff",
  },
  miniPrograms: { marginTop: 15, marginBottom: 3 },
  picture: { width: "100%", aspectRatio: 351 / 64, borderRadius: 8 },
});
