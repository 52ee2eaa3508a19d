import { ActivityIndicator, type ActivityIndicatorProps } from "react-native";
import { globalColors } from "../../core/style/colors";

/** Turns while something is on its way. */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator
    color={globalColors.mainColor}
    accessible
    accessibilityLabel="加载中"
    {...props}
  />
);
