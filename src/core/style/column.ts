import type { ViewStyle } from "react-native";

/** On a wide window a page stays a column, so that neither its rows nor its pictures get too long. */
export const column: ViewStyle = { width: "100%", maxWidth: 840, alignSelf: "center" };
