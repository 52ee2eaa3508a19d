import type { TextStyle, ViewStyle } from "react-native";
import { isWeb } from "../platform/platform";

/** The palette, the common distances and the styles that stand in many screens. */

const needsContrast = isWeb() && globalThis.matchMedia?.("(prefers-contrast: more)").matches;

/** The school's colours are too bright for some eyes: browsers that are set to more contrast get a darker one. */
export const readable = (color: string, dark: string): string => (needsContrast ? dark : color);

const BROWN = "#A35F00";
const GREY = "#6B6B6B";

export const globalColors = {
  mainColor: readable("rgba(241, 141, 0, 1)", BROWN),
  mainColor1: readable("rgba(239,138,31,1)", BROWN),
  mainColorLight1: "rgba(241, 141, 0, 0.1)",
  mainColorLight2: "rgba(241, 141, 0, 0.2)",
  mainColorLight3: "rgba(241, 141, 0, 0.3)",
  mainColorLight4: "rgba(241, 141, 0, 0.2)",
  mainColorLight5: "rgba(253, 90, 39, 0.5)",
  mainColorLight08: "rgba(253, 90, 39, 0.08)",
  /** `mainColorLight3` on white. Android draws dashes in no colour that lets others through. */
  mainColorPale: "#FBDDB3",
  gradientStartColor: "rgba(255,180,126,0.8)",
  gradientEndColor: "#FF7F24",
  mainColor2: readable("#EB8700", BROWN),
  subColor: "#0481EE",
  subMainColor: "#FF5D2B",
  priceColor: readable("#FD5A27", "#B83A0B"),
  newPriceColor: readable("#FF2424", "#C41919"),
  redPoint: "#FF2B4E",
  titleColor: "#333333",
  contentColor: "#666666",
  supportColor: readable("#999999", GREY),
  /** Second to the text beside it, and still easy to read on grey. */
  quietColor: GREY,
  /** The brand's colour for text, which the bright one is too light for. */
  mainTextColor: BROWN,
  /** Red for text, and under white text; the price's is too light. */
  deepRedColor: "#C92A17",
  /** For links; the brighter blue is too light for text. */
  linkColor: "#0067C0",
  supportDarkColor: "#888888",
  supportLightColor: "#EFEFEF",
  unEnableColor: "rgba(255,255,255,0.5)",
  splitLine: "#EDEDED",
  splitLineDark: "#E1E1E1",
  indicatorTintColor: "#E6E6E6",
  dividerColor: "#ededed",
  protocolColor: "#0481EE",
  backgroundColor: "#F7F7F7",
  htmlBackgroundColor: "rgba(242,242,242,1)",
  coupon: "#e14641",
} as const;

export const globalDimes = { margin: 15, radius: 5, padding: 15 } as const;

const style = <T extends ViewStyle | TextStyle>(value: T): T => value;

export const globalStyles = {
  flex: style({ flex: 1 }),
  center: style({ justifyContent: "center", alignItems: "center" }),
  rowItemCenter: style({ flexDirection: "row", alignItems: "center" }),
  rowCenter: style({ flexDirection: "row", alignItems: "center", justifyContent: "center" }),
  rowItemBetweenCenter: style({
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  }),
  /** A card among others in a list, as high as the one beside it. */
  listCard: style({
    flexGrow: 1,
    marginHorizontal: 10,
    marginBottom: 10,
    borderRadius: 8,
    backgroundColor: "#fff",
  }),
  /** What a page is about. */
  pageName: style({
    fontSize: 18,
    lineHeight: 26,
    fontWeight: "bold",
    color: globalColors.titleColor,
  }),
  /** What a card, or a row of a list, is about. */
  cardTitle: style({
    fontSize: 15,
    lineHeight: 22,
    fontWeight: "bold",
    color: globalColors.titleColor,
  }),
  /** The text below either of these titles. */
  contentLine: style({ fontSize: 13, lineHeight: 20, color: globalColors.contentColor }),
  /** For what can't be pressed now. */
  faded: style({ opacity: 0.5 }),
  wordBreak: (isWeb() ? { wordBreak: "break-all" } : {}) as TextStyle,
  /** What `showModal` shows. */
  dialogCard: style({
    width: 315,
    maxWidth: "92%",
    alignSelf: "center",
    padding: 20,
    borderRadius: 12,
    backgroundColor: "#fff",
  }),
  /** A field for several lines, on white. */
  writingBox: style({
    padding: 12,
    borderRadius: 8,
    fontSize: 14,
    lineHeight: 21,
    textAlignVertical: "top",
    color: globalColors.titleColor,
    backgroundColor: globalColors.backgroundColor,
  }),
  commonBtn: style({ borderRadius: 24, borderWidth: 0 }),
  leftRightMargin: style({ marginHorizontal: globalDimes.margin }),
  leftRightPadding: style({ paddingHorizontal: globalDimes.margin }),
  supportText: style({ fontSize: 12, color: "#999999" }),
  quietText: style({ fontSize: 12, color: globalColors.quietColor }),
  quiet: style({ color: globalColors.quietColor }),
  color3: style({ color: "#333333" }),
  color9: style({ color: "#999999" }),
  titleText: style({ fontSize: 15, color: "#333333" }),
  normalText: style({ fontSize: 14, color: "#666666" }),
  contentStyle: style({ fontSize: 13, color: globalColors.contentColor }),
  titleStyle: style({ fontSize: 15, color: globalColors.titleColor }),
};
