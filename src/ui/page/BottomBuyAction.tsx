import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { globalStore } from "../../school/globalStore";
import { SplitLinePosition } from "../kit/SplitLine";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { CustomerServiceButton } from "./CustomerServiceButton";

interface BarProps {
  isNeedCustomer?: boolean;
  children?: ReactNode;
}

/** The bar at the bottom of a detail page: the customer service, and beside it what the page offers. */
export const BottomBuyAction = observer(function BottomBuyAction({
  isNeedCustomer = true,
  children,
}: BarProps) {
  const isServiceShown = isNeedCustomer && globalStore.configStore.isShowCustomService();
  return (
    <View style={styles.bar}>
      <View style={[formColumn, globalStyles.rowItemCenter]}>
        {isServiceShown ? <CustomerServiceButton /> : null}
        <View style={styles.actions}>{children}</View>
      </View>
      <SplitLinePosition style={styles.line} />
    </View>
  );
});

interface ButtonProps {
  buyText: string;
  /** Called on every press, also when the thing is sold out: the page itself says so. */
  buyPress: () => void;
  /** Looks sold out. */
  slotOus?: boolean;
  touchStyle?: StyleProp<ViewStyle>;
}

/** The single wide button of that bar. */
export const NormalBottomAction = ({ buyText, buyPress, slotOus, touchStyle }: ButtonProps) => (
  <Touchable style={[styles.button, slotOus && styles.soldOut, touchStyle]} onPress={buyPress}>
    <Text style={styles.label}>{buyText}</Text>
  </Touchable>
);

const styles = ScaledStyleSheet.create({
  bar: { backgroundColor: "#fff" },
  line: { top: 0, bottom: undefined },
  actions: { ...globalStyles.rowItemCenter, flex: 1, height: 56, marginHorizontal: 15 },
  button: {
    ...globalStyles.center,
    flex: 1,
    height: 44,
    borderRadius: 22,
    backgroundColor: globalColors.mainColor,
  },
  soldOut: { opacity: 0.5 },
  label: { fontSize: 15, fontWeight: "bold", color: "#fff" },
});
