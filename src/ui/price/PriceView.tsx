import { observer } from "mobx-react-lite";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { isAndroid, isIOS } from "../../core/platform/platform";
import { globalColors, globalStyles } from "../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { yuan } from "../../core/text/price";
import { globalStore } from "../../school/globalStore";
import { Text } from "../kit/Text";
import { PriceSvg } from "./PriceSvg";

export interface PriceViewProps {
  /** In fen. */
  price?: number | string;
  unit?: string;
  /** A price of 0 reads as `freeText`. */
  isNeedShowFree?: boolean;
  freeText?: string;
  freeStyle?: StyleProp<TextStyle>;
  isShowPointNumber?: boolean;
  /** A former price, crossed out. */
  isMidLinePrice?: boolean;
  /** Shows a former price of 0 too. */
  isAlwaysShowPrice?: boolean;
  isUnitEnd?: boolean;
  /** Physical goods are paid in money also where iOS shows coins. */
  isEntityPrice?: boolean;
  color?: string;
  fontSize?: number;
  /** For the figures, both the yuan and the decimals. */
  style?: StyleProp<TextStyle>;
  decimalStyle?: StyleProp<TextStyle>;
  unitStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A price: the unit, the yuan and, in smaller figures, what is left of it. */
export const PriceView = observer(function PriceView({
  price,
  unit = "¥",
  isNeedShowFree = true,
  freeText = itn("free"),
  freeStyle,
  isShowPointNumber = true,
  isMidLinePrice = false,
  isAlwaysShowPrice = false,
  isUnitEnd = false,
  isEntityPrice = false,
  color = isMidLinePrice ? globalColors.quietColor : globalColors.newPriceColor,
  fontSize = 15,
  style,
  decimalStyle,
  unitStyle,
  containerStyle,
}: PriceViewProps) {
  if (price === undefined || Number.isNaN(Number(price))) return null;
  if (price === 0) {
    if (isMidLinePrice && !isAlwaysShowPrice) return null;
    if (isNeedShowFree) return <Text style={[styles.free, freeStyle]}>{freeText}</Text>;
  }
  const [whole, decimals] = yuan(Number(price)).split(".");
  const unitView = <Unit {...{ unit, isEntityPrice, color }} style={unitStyle} />;
  return (
    <View style={[globalStyles.rowItemCenter, containerStyle]}>
      {isMidLinePrice ? (
        <View
          style={[styles.line, { backgroundColor: color }]}
          // A screen reader says what the line means.
          role="img"
          aria-label="原价"
        />
      ) : null}
      <View style={styles.figures}>
        {isUnitEnd ? null : unitView}
        <Text
          style={[
            !isMidLinePrice && styles.amount,
            { color, fontSize: adapterSize(fontSize) },
            style,
          ]}
        >
          {whole}
          {isShowPointNumber && decimals !== "00" ? (
            <Text style={[!isMidLinePrice && styles.decimals, style, decimalStyle]}>
              .{decimals}
            </Text>
          ) : null}
        </Text>
        {isUnitEnd ? unitView : null}
      </View>
    </View>
  );
});

interface UnitProps {
  unit: string;
  isEntityPrice: boolean;
  color: string;
  style: StyleProp<TextStyle>;
}

/** Coins while the iOS build is in review; in a browser perhaps a sign that the school has drawn. */
const Unit = observer(function Unit({ unit, isEntityPrice, color, style }: UnitProps) {
  const { configStore } = globalStore;
  const look = [styles.unit, { color }, style];
  if (isIOS() && !isEntityPrice) return <Text style={look}>{configStore.getIosPriceText()}</Text>;
  if (isAndroid() || configStore.getOtherPriceText().length < 2) {
    return <Text style={look}>{unit}</Text>;
  }
  const { color: drawn = color, ...frame } = StyleSheet.flatten(style) ?? {};
  return <PriceSvg color={String(drawn)} style={[styles.sign, frame]} />;
});

const styles = ScaledStyleSheet.create({
  free: { fontWeight: "bold", color: globalColors.newPriceColor },
  figures: { flexDirection: "row", alignItems: "baseline" },
  amount: { fontWeight: "bold" },
  decimals: { fontSize: 13 },
  unit: { fontSize: 15, fontWeight: "bold", web: { fontSize: 12 } },
  sign: { width: 12, height: 12 },
  line: { position: "absolute", left: 0, right: 0, height: 1 },
});
