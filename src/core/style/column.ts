import type { ViewStyle } from "react-native";

/** On a wide window a page stays a column, so that neither its rows nor its pictures get too long. */
export const column: ViewStyle = { width: "100%", maxWidth: 840, alignSelf: "center" };

/** Keeps a form in the middle of a wide window, as wide as the button below it. */
export const formColumn = {
  width: "100%",
  maxWidth: 640,
  alignSelf: "center",
} as const satisfies ViewStyle;
