import { Image, StyleSheet, View } from "react-native";
import { image } from "../../../core/pictures/images";
import { isIOS } from "../../../core/platform/platform";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { DistributeWithdrawBean } from "../../../school/distribute/distributeBeans";
import { Text } from "../../../ui/kit/Text";
import { Amount } from "../../../ui/price/Amount";
import { HelpBubble } from "../HelpBubble";

export const BalanceCard = ({ info }: { info: DistributeWithdrawBean }) => (
  <View style={styles.page}>
    <View style={styles.card}>
      <Image
        source={image("module_distribute_bg_withdraw")}
        style={[StyleSheet.absoluteFill, styles.ground]}
        alt=""
      />
      <HelpBubble
        text={
          isIOS()
            ? "iOS端不支持提现，请前往其他终端操作"
            : "每月20号之后可进行提现，可提现金额不含冻结收益"
        }
      />
      <Sum name="结余" price={info.incarnate_income} fontSize={24} />
      <View style={styles.halves}>
        <View style={globalStyles.flex}>
          <Sum name="收益" price={info.income} />
        </View>
        <View style={globalStyles.flex}>
          <Sum name="结算" price={info.incarnated} />
        </View>
      </View>
    </View>
  </View>
);

const Sum = ({
  name,
  price,
  fontSize = 16,
}: {
  name: string;
  price: number;
  fontSize?: number;
}) => (
  <View style={styles.sum}>
    <Text style={styles.name}>{name}</Text>
    <Amount price={price} fontSize={fontSize} color="#fff" isEntityPrice />
  </View>
);

const styles = ScaledStyleSheet.create({
  page: { paddingVertical: 12, backgroundColor: globalColors.backgroundColor },
  card: { marginHorizontal: 15, paddingVertical: 18 },
  ground: { width: "100%", height: "100%", borderRadius: 12 },
  halves: { flexDirection: "row", marginTop: 14 },
  sum: { ...globalStyles.center, gap: 2 },

  name: { fontSize: 13, lineHeight: 20, color: "#fff" },
});
