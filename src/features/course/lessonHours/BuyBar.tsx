/*
 * Draws the bar under a package of lesson hours, with a button for advice and one to buy. Buying
 * passes the sign-in and the stock before it leads to the agreement or straight to the checkout.
 * Whether there is an agreement is asked at the press, not at drawing. The advice opens a card
 * with a picture between two lines of text.
 */
import { View } from "react-native";
import { showModal } from "../../../core/dialogs/dialogs";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { checkEmptyValue } from "../../../core/text/checkEmpty";
import type { ClassPackageDetailBean } from "../../../school/course/offerBeans";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { BarButton, FooterButton } from "../../../ui/page/FooterButton";

interface Props {
  item: ClassPackageDetailBean;
  /** Called when the learner presses: the school may tell it later than the page. */
  hasAgreement: () => boolean;
}

/** The buttons to ask the school about lesson hours, and to buy them. */
export function BuyBar({ item, hasAgreement }: Props) {
  // Without a picture for the advice its button is left out, since the card is built around that
  // picture.
  const { id, is_stock, consult_image } = item;
  // While the stock is unknown there is no bar at all, neither for buying nor for advice.
  if (checkEmptyValue(is_stock)) return null;

  const isSoldOut = is_stock === 0;
  const buy = () => {
    // The button looks faded when sold out but still takes presses, so this check is what stops
    // the purchase. The sign-in comes first: a visitor is asked for it even if the package is sold
    // out.
    if (!requireSignIn() || isSoldOut) return;
    // Both routes get the id; the type is needed just by the checkout, and the agreement adds it
    // by itself.
    if (hasAgreement()) routeTo("packageTre", { id });
    else routeTo("payConfirm", { id, type: ShopTypeEnum.PERIODS_PACKAGE });
  };
  return (
    <FooterButton>
      {consult_image ? (
        <BarButton type="ghost" onPress={() => showModal(<Consultation item={item} />)}>
          立即咨询
        </BarButton>
      ) : null}
      <BarButton type="primary" style={isSoldOut && styles.soldOut} onPress={buy}>
        {isSoldOut ? "已售罄" : "立即购买"}
      </BarButton>
    </FooterButton>
  );
}

const Consultation = ({ item }: { item: ClassPackageDetailBean }) => (
  <View style={styles.card}>
    <Band text={item.consult_title} />
    <Image
      url={item.consult_image}
      style={styles.picture}
      resizeMode="contain"
      alt={item.consult_title}
    />
    <Band text={item.consult_brief} />
  </View>
);

/**
 * Two lines of 19 make 38 and fit into the band's height of 50. Longer text is cut off.
 */
const Band = ({ text }: { text: string }) => (
  <View style={styles.band}>
    <Text style={styles.text} numberOfLines={2}>
      {text}
    </Text>
  </View>
);

/**
 * The measures of the card depend on each other: two bands of 50 and the picture of 250 fill its
 * height of 350, and what sticks out is hidden.
 */
const styles = ScaledStyleSheet.create({
  soldOut: { opacity: 0.5 },
  card: {
    alignSelf: "center",
    width: 250,
    height: 350,
    overflow: "hidden",
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  picture: { width: 250, height: 250 },
  band: { ...globalStyles.center, height: 50, paddingHorizontal: 15 },
  text: { fontSize: 14, lineHeight: 19, textAlign: "center", color: globalColors.titleColor },
});
