import { globalColors } from "../../core/style/colors";
import { createStyle } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";

/** Names an `InputItemView`, at its left. */
export const FieldLabel = ({ children }: { children: string }) => (
  <Text style={label}>{children}</Text>
);

const label = createStyle({
  minWidth: 60,
  paddingRight: 10,
  fontSize: 15,
  // As that of the field: otherwise they aren't level.
  lineHeight: 20,
  color: globalColors.titleColor,
});
