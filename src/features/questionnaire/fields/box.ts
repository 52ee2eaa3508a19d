import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";

/** The border around what is typed or chosen. */
export const boxStyles = ScaledStyleSheet.create({
  box: {
    borderWidth: 1,
    borderColor: globalColors.splitLineDark,
    borderRadius: 4,
    backgroundColor: "#fff",
  },
  row: { ...globalStyles.rowItemCenter, height: 44, paddingHorizontal: 12 },
  text: { flex: 1, fontSize: 14, color: globalColors.titleColor },
  empty: { color: globalColors.quietColor },
  arrow: { width: 12, height: 7, marginLeft: 8 },
});
