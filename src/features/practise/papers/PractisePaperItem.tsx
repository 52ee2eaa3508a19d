/*
 * Draws one package as a card in the list, and opens its detail page on a press, whatever its
 * price state. The lower line pairs the number of learners with PriceState, which looks at
 * `vipType` first and at the package's own `show.type` only after that. Prices go through From
 * when they are the lowest of several, and straight to PriceView when they are exact.
 */
import { View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { YesOrNoEnum } from "../../../school/common/constants";
import type { PaperPackageBean } from "../../../school/practise/practiseBeans";
import { showTypeEnum } from "../../../school/practise/practiseVocabulary";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { MemberMark } from "../../../ui/price/memberPrices";
import { PriceView } from "../../../ui/price/PriceView";

interface Props {
  item: PaperPackageBean;
  /** What members pay: 2 for a price of their own. */
  vipType: number;
}

/**
 * The name takes the room left over in its line and is cut to one line, so the count and the arrow
 * stay visible.
 */
export const PractisePaperItem = ({ item, vipType }: Props) => (
  <Touchable style={styles.card} onPress={() => routeTo("practisePaperDetail", { id: item.id })}>
    <View style={styles.line}>
      <Image picture="module_practise_ic_paper_item" style={styles.picture} />
      <Text style={styles.name} numberOfLines={1}>
        {item.name}
      </Text>
      <Text style={globalStyles.quietText}>{`共${item.exams_count}套`}</Text>
      <Image
        picture="module_practise_ic_paper_item_arrow_right"
        style={styles.arrow}
        resizeMode="contain"
      />
    </View>
    <View style={[styles.line, styles.foot]}>
      <Text style={[globalStyles.quietText, globalStyles.flex]}>
        {item.practiceNum}
        {itn("person")}
        {itn("doTest")}
      </Text>
      <PriceState item={item} vipType={vipType} />
    </View>
  </Touchable>
);

/**
 * What stands at the lower right: a price, a mark, a hint, or nothing.
 */
function PriceState({ item: { price, vip_price, show }, vipType }: Props) {
  // This comes before the switch, so it also overrides the state of a package that is already
  // unlocked. With a `vip_price` of 30 the badge and the price appear. With 0, From draws nothing
  // and the badge stands alone.
  if (vipType === YesOrNoEnum.NO)
    return (
      <>
        <Image
          picture="module_microlessons_ic_vip_discount_video"
          style={styles.discount}
          alt="会员价"
        />
        <From price={vip_price} />
      </>
    );
  switch (show.type) {
    // `isFreeShown` keeps the price visible at 0, where From would otherwise draw nothing.
    case showTypeEnum.UpPrice:
      return <From price={price} isFreeShown />;
    // Both have one exact price, so no "and up" follows it.
    case showTypeEnum.Free:
    case showTypeEnum.Price:
      return <PriceView price={price} />;
    case showTypeEnum.Deblocking:
      return <Image picture="module_practise_deblocking" style={styles.unlocked} alt="已解锁" />;
    case showTypeEnum.OnlyLook:
      return <Text style={styles.about}>了解详情</Text>;
    // The mark and the price complete each other. With a `vip_price` of 0 the mark takes its free
    // form and From is empty; with 30 the mark is followed by the price.
    case showTypeEnum.VipPirce:
      return (
        <>
          <MemberMark isFree={vip_price <= 0} />
          <From price={vip_price} />
        </>
      );
    default:
      return null;
  }
}

/** The lowest price. */
const From = ({ price, isFreeShown = false }: { price: number; isFreeShown?: boolean }) =>
  price > 0 || isFreeShown ? (
    <View style={styles.from}>
      <PriceView price={price} />
      <Text style={globalStyles.quietText}>{itn("up")}</Text>
    </View>
  ) : null;

/**
 * `foot` has a minimum height, so the lower line doesn't collapse when PriceState is empty. `from`
 * aligns on the baseline, so the small suffix sits level with the larger price.
 */
const styles = ScaledStyleSheet.create({
  card: {
    gap: 14,
    marginHorizontal: 12,
    marginBottom: 12,
    padding: 16,
    borderRadius: 10,
    backgroundColor: "#fff",
  },
  line: { ...globalStyles.rowItemCenter, gap: 6 },
  foot: { minHeight: 20 },
  picture: { width: 20, height: 20 },
  name: { flex: 1, fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  arrow: { width: 8, height: 12 },
  discount: { width: 50, height: 15 },
  unlocked: { width: 48, height: 18 },
  about: { fontSize: 13, color: globalColors.mainTextColor },
  from: { flexDirection: "row", alignItems: "baseline", gap: 2 },
});
