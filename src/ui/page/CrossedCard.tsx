import type { ReactNode } from "react";
import { useWindowDimensions, View } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Touchable } from "../kit/Touchable";

interface Props {
  children: ReactNode;
  onClose: () => void;
  /** A line leads from the card to its cross. */
  hasLine?: boolean;
}

/** The card of a dialog with the cross that closes it: below, or beside where a wide window is too low for both. */
export function CrossedCard({ children, onClose, hasLine }: Props) {
  const { width, height } = useWindowDimensions();
  const isLow = height < Math.min(LOW, width);
  return (
    <View style={[globalStyles.center, isLow && styles.row]}>
      {children}
      <View style={hasLine && !isLow ? styles.line : styles.gap} />
      <Touchable onPress={onClose} label="关闭">
        <Image picture="module_study_public_ic_upgrade_close" style={styles.cross} />
      </Touchable>
    </View>
  );
}

const LOW = 500;

const styles = ScaledStyleSheet.create({
  row: { flexDirection: "row" },
  line: { width: 1, height: 24, backgroundColor: "#fff" },
  gap: { width: 16, height: 16 },
  cross: { width: 32, height: 32 },
});
