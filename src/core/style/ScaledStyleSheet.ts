import {
  Dimensions,
  type ImageStyle,
  Platform,
  type TextStyle,
  type ViewStyle,
} from "react-native";
import { isPad, isWeb } from "../platform/platform";

/**
 * Sizes are designed for a window 375 points wide. `ScaledStyleSheet.create` (many styles) and `createStyle` (one)
 * scale them to the real window once, when the styles are created; tablets and wide windows aren't scaled.
 *
 * In a browser sizes follow the window only between two widths. Zooming in makes the window narrower, and would
 * otherwise shrink everything by as much as it enlarges it.
 */

export const CommonConstants = { DESIGN_WIDTH: 375 } as const;

type AnyStyle = ViewStyle | TextStyle | ImageStyle;
type PlatformStyles = {
  ios?: AnyStyle;
  android?: AnyStyle;
  web?: AnyStyle | Record<string, unknown>;
};
type Styles<T> = { [K in keyof T]: AnyStyle & PlatformStyles };
type Scaled<T> = { [K in keyof T]: Omit<T[K], keyof PlatformStyles> };

const SCALED = new Set(
  [
    "borderBottomEndRadius borderBottomLeftRadius borderBottomRightRadius borderBottomStartRadius borderBottomWidth",
    "borderEndWidth borderLeftWidth borderRadius borderRightWidth borderStartWidth borderTopEndRadius",
    "borderTopLeftRadius borderTopRightRadius borderTopStartRadius borderTopWidth borderWidth bottom end fontSize",
    "height left letterSpacing lineHeight margin marginBottom marginEnd marginHorizontal marginLeft marginRight",
    "marginStart marginTop marginVertical maxHeight maxWidth minHeight minWidth padding paddingBottom paddingEnd",
    "paddingHorizontal paddingLeft paddingRight paddingStart paddingTop paddingVertical right start",
    "textShadowRadius top width",
  ]
    .join(" ")
    .split(" "),
);

const NARROWEST = 320;
const WIDEST = 450;

const fitting = (width: number) => (isWeb() ? Math.min(Math.max(width, NARROWEST), WIDEST) : width);

const scale = (size: number, width: number, designWidth: number) =>
  Math.round((size * width) / designWidth);

/** A size of its own, scaled by the shorter side of the window. */
export function adapterSize(
  size: number,
  width = shorterSide(),
  designWidth = CommonConstants.DESIGN_WIDTH,
): number {
  return isPad() ? size : scale(size, width, designWidth);
}

function shorterSide(): number {
  const { width, height } = Dimensions.get("window");
  return fitting(Math.min(width, height));
}

function forPlatform(style: AnyStyle & PlatformStyles): AnyStyle {
  const { ios, android, web, ...common } = style;
  return {
    ...common,
    ...({ ios, android, web } as Record<string, AnyStyle | undefined>)[Platform.OS],
  };
}

function scaleSize<T extends object>(style: T, width: number, designWidth: number): T {
  // What may be wider than the design is a column in a wide window. A phone that is turned has one, too.
  const isSize = (name: string, value: unknown): value is number =>
    typeof value === "number" && SCALED.has(name) && !(name === "maxWidth" && value > designWidth);
  const entries = Object.entries(style).map(([name, value]) => [
    name,
    isSize(name, value) ? scale(value, width, designWidth) : value,
  ]);
  return Object.fromEntries(entries) as T;
}

export const ScaledStyleSheet = {
  create<T extends Styles<T>>(
    styles: T & Styles<T>,
    width = isPad() ? 0 : fitting(Dimensions.get("window").width),
    designWidth: number = CommonConstants.DESIGN_WIDTH,
  ): Scaled<T> {
    const entries = Object.entries<AnyStyle & PlatformStyles>(styles).map(([name, style]) => {
      const own = forPlatform(style);
      return [name, width > 0 ? scaleSize(own, width, designWidth) : own];
    });
    return Object.fromEntries(entries) as Scaled<T>;
  },
  scaleSize,
};

export function createStyle<T extends AnyStyle & PlatformStyles>(
  style: T,
): Omit<T, keyof PlatformStyles> {
  return ScaledStyleSheet.create({ style } as never as Record<"style", never>).style;
}
