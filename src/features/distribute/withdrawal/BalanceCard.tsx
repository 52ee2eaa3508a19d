/*
 * Shows the distributor's balance in large figures, with the earned and the settled sums side by
 * side below it. The parent loads `info` and passes it down; while it is undefined, each `Part`
 * hands an undefined price to `Sum` and the card keeps its layout. The help text depends on the
 * platform, as iOS is told to withdraw elsewhere.
 */
import { StyleSheet, View } from "react-native";
import { isIOS } from "../../../core/platform/platform";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { DistributeWithdrawBean } from "../../../school/distribute/distributeBeans";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { HelpBubble } from "../HelpBubble";
import { Sum } from "../Sum";

/** Stands there without its sums until they come. */
export const BalanceCard = ({ info }: { info: DistributeWithdrawBean | undefined }) => (
  <View style={[column, styles.page]}>
    <View style={styles.card}>
      <Image
        picture="module_distribute_bg_withdraw"
        style={[StyleSheet.absoluteFill, styles.ground]}
      />
      <HelpBubble
        text={
          isIOS()
            ? "iOS端不支持提现，请前往其他终端操作"
            : "每月20号之后可进行提现，可提现金额不含冻结收益"
        }
      />
      <Part name="结余" price={info?.incarnate_income} fontSize={24} />
      <View style={styles.halves}>
        <View style={globalStyles.flex}>
          <Part name="收益" price={info?.income} />
        </View>
        <View style={globalStyles.flex}>
          <Part name="结算" price={info?.incarnated} />
        </View>
      </View>
    </View>
  </View>
);

interface PartProps {
  name: string;
  /**
   * Undefined until `info` has come. Don't default it to 0, which would read as a real balance.
   */
  price: number | undefined;
  fontSize?: number;
}

/**
 * The size falls back to 16, which the two halves use; the balance passes 24 to stand out.
 */
const Part = ({ name, price, fontSize = 16 }: PartProps) => (
  <View style={styles.part}>
    <Text style={styles.name}>{name}</Text>
    <Sum price={price} fontSize={fontSize} color="#fff" />
  </View>
);

/**
 * `ground` rounds the picture itself, which fills the card behind its content.
 */
const styles = ScaledStyleSheet.create({
  page: { paddingVertical: 12, backgroundColor: globalColors.backgroundColor },
  card: { marginHorizontal: 15, paddingVertical: 18 },
  ground: { borderRadius: 12 },
  halves: { flexDirection: "row", marginTop: 14 },
  part: { ...globalStyles.center, gap: 2 },
  name: { fontSize: 13, lineHeight: 20, color: "#fff" },
});
