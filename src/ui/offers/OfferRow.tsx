import type { ReactNode } from "react";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";
import { RightArrowContainer } from "../page/RightArrowContainer";

interface Props {
  label?: string;
  onPress: () => void;
  children: ReactNode;
}

/** One line of what a detail page offers beside the thing itself; a press tells more. */
export const OfferRow = ({ label, onPress, children }: Props) => (
  <RightArrowContainer style={styles.row} childStyle={styles.content} onPress={onPress}>
    {label ? <Text style={styles.label}>{label}</Text> : null}
    <View style={styles.offers}>{children}</View>
  </RightArrowContainer>
);

const styles = ScaledStyleSheet.create({
  row: { height: 44, paddingHorizontal: 15 },
  content: { ...globalStyles.rowItemCenter },
  label: { marginRight: 12, fontSize: 13, color: globalColors.quietColor },
  // Whatever has no room on the line is cut off.
  offers: {
    flex: 1,
    height: 20,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: 8,
    overflow: "hidden",
  },
});
