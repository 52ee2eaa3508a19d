/*
 * Draws the footer of a paper package that is on sale: its price and the button to unlock it. The
 * kind of sale decides the form, which is a single button with the price in it, the word for free,
 * or the members' price above the original one. Each form shares one handler, which unlocks the
 * package and then loads it again. The members' price also opens a table of levels, fetched on
 * demand.
 */
import { View } from "react-native";
import { showModal } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { toFixPrice } from "../../../core/text/price";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import type { PaperPackageBean } from "../../../school/practise/practiseBeans";
import { showTypeEnum } from "../../../school/practise/practiseVocabulary";
import { VipApi } from "../../../school/vip/VipApi";
import { Button } from "../../../ui/kit/Button";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { FooterButton } from "../../../ui/page/FooterButton";
import { PriceView } from "../../../ui/price/PriceView";
import { isOnSale, unlock } from "./paperPackage";
import { VipPriceTable } from "./VipPriceTable";

interface Props {
  item: PaperPackageBean;
  /** Loads the package again. */
  renew: () => Promise<void> | undefined;
}

/** What a package costs, and the button that unlocks it. */
export function PaperFooter({ item, renew }: Props) {
  const { type, original_price } = item.show;
  // Packages that aren't on sale get no footer at all.
  if (!isOnSale(item)) return null;
  // The steps run in order: renewing before the unlocking is done could bring back the locked
  // package. If `unlock` rejects, nothing is loaded again.
  const press = async () => {
    await unlock(item);
    // A package that was free is the learner's now, and isn't offered again.
    await renew();
  };
  // This kind shows the original price, not the members' one. The amount is converted for display:
  // 1990 becomes "19.9元" in front of the button's words.
  if (type === showTypeEnum.Price) {
    const price = `${toFixPrice(original_price, 0)}元`;
    return <FooterButton title={`${price} ${itn("deblockingNow")}`} onSubmit={press} />;
  }
  // Here a package is either free or falls to the members' price, which thus serves every other
  // kind on sale.
  return (
    <FooterButton>
      {type === showTypeEnum.Free ? (
        <Text style={styles.free}>{itn("free")}</Text>
      ) : (
        <MemberPrice item={item} />
      )}
      <Button type="primary" style={styles.button} onPress={press}>
        {itn("deblockingNow")}
      </Button>
    </FooterButton>
  );
}

/**
 * Shows `show.price` as the members' price, marked as a starting price, with `show.original_price`
 * smaller and quieter below it. The crown opens the table of levels.
 */
const MemberPrice = ({ item }: { item: PaperPackageBean }) => (
  <View>
    <View style={globalStyles.rowItemCenter}>
      <Text style={styles.label}>会员价：</Text>
      <PriceView price={item.show.price} />
      <Text style={styles.label}>{itn("up")}</Text>
      <Touchable label={itn("vipLevel")} onPress={() => showLevels(item)}>
        <Image picture="module_practise_ic_vip_tro" style={styles.crown} />
      </Touchable>
    </View>
    <View style={globalStyles.rowItemCenter}>
      <Text style={styles.former}>原价：</Text>
      <PriceView price={item.show.original_price} color={globalColors.quietColor} fontSize={12} />
    </View>
  </View>
);

/**
 * Fetches the learner's membership and the package's discounts together, as neither request needs
 * the other. The table needs both, so it doesn't open if one of them fails.
 */
const showLevels = errand(async (here, { id }: PaperPackageBean) => {
  const [membership, levels] = await Promise.all([
    VipApi.getVipInfo(),
    PractiseApi.paperVipDiscount(id),
  ]);
  // `isvip` depends on whether the membership is running now, not merely on there being one.
  here(() => showModal(<VipPriceTable isvip={membership.isRunning()} tips={levels} />));
});

const styles = ScaledStyleSheet.create({
  free: { fontSize: 18, fontWeight: "bold", color: globalColors.newPriceColor },
  label: { fontSize: 13, color: globalColors.titleColor },
  former: { fontSize: 12, color: globalColors.quietColor },
  crown: { width: 18, height: 18, marginLeft: 6 },
  button: { flexGrow: 1, maxWidth: 200, height: 44, borderRadius: 22 },
});
