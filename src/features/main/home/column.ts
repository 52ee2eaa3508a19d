import type { ViewStyle } from "react-native";

/** On a wide window the home page stays a column, so that neither rows nor pictures get too long. */
export const column: ViewStyle = { width: "100%", maxWidth: 840, alignSelf: "center" };
