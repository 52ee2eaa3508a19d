/*
 * Merges a caller's theme with the default look and turns the result into style objects for the
 * parts of the calendar. A part hands `themed` a function that builds its styles from complete
 * values, and gets back a getter to call with the caller's theme. The getter builds on the first
 * call for a theme object and afterwards returns the same styles.
 */
import type { ImageStyle, TextStyle, ViewStyle } from "react-native";
import { globalColors, readable } from "../../core/style/colors";

/** The look of the calendar. A caller's theme changes single values, or whole named styles of one of its parts. */

type Weight = TextStyle["fontWeight"];
type Color = string | undefined;

/**
 * Typed as plain strings, so that `Values`, which is inferred from the defaults, accepts any
 * color.
 */
const palette: Record<keyof typeof globalColors, string> = globalColors;
const { mainColor, titleColor, quietColor } = palette;
const faded = readable("#D0D0D0", quietColor);

/**
 * The casts on `undefined` widen the inferred types; without them a theme could set nothing else
 * there.
 */
const defaultTheme = {
  foregroundColor: "#ffffff",
  backgroundColor: palette.backgroundColor,
  separatorColor: palette.splitLine,
  processedColor: mainColor,
  processingColor: palette.mainColorLight3,
  failedColor: palette.redPoint,
  textSecondaryColor: quietColor,
  textDefaultColor: titleColor,
  textColor: titleColor,
  textLinkColor: palette.subColor,

  textDayFontFamily: "System",
  textMonthFontFamily: "System",
  textDayHeaderFontFamily: "System",
  todayButtonFontFamily: "System",
  textDayFontWeight: "300" as Weight,
  textMonthFontWeight: "300" as Weight,
  textDayHeaderFontWeight: undefined as Weight,
  todayButtonFontWeight: "600" as Weight,
  textDayFontSize: 16,
  textMonthFontSize: 17,
  textDayHeaderFontSize: 13,
  todayButtonFontSize: 14,

  textDayStyle: undefined as TextStyle | undefined,
  dotStyle: undefined as ViewStyle | undefined,
  arrowStyle: undefined as ViewStyle | undefined,

  calendarBackground: "#ffffff",
  textSectionTitleColor: quietColor,
  textSectionTitleDisabledColor: faded,
  selectedDayBackgroundColor: mainColor,
  selectedDayTextColor: "#ffffff",
  todayBackgroundColor: undefined as Color,
  todayTextColor: mainColor,
  dayTextColor: titleColor,
  textDisabledColor: faded,
  dotColor: mainColor,
  selectedDotColor: "#ffffff",
  disabledDotColor: undefined as Color,
  todayDotColor: undefined as Color,
  arrowColor: palette.contentColor,
  arrowWidth: 10,
  arrowHeight: 16,
  disabledArrowColor: faded,
  monthTextColor: titleColor,
  indicatorColor: undefined as Color,
  agendaDayTextColor: quietColor,
  agendaDayNumColor: quietColor,
  agendaTodayColor: mainColor,
  agendaKnobColor: palette.splitLineDark,
  todayButtonTextColor: mainColor,
  todayButtonPosition: undefined as "left" | "right" | undefined,
};

type Values = typeof defaultTheme;
type Part =
  | "stylesheet.calendar-list.main"
  | "stylesheet.calendar.header"
  | "stylesheet.day.basic"
  | "stylesheet.expandable.main";
type NamedStyles = Record<string, ViewStyle | TextStyle | ImageStyle>;

export type CalendarTheme = Partial<Values> & Partial<Record<Part, NamedStyles>>;

/**
 * One shared object, so that all calls without a theme find the same cache entry.
 */
const noTheme: CalendarTheme = {};

/**
 * A key that is present but `undefined` replaces its default, too.
 */
export const withDefaults = (theme: CalendarTheme = noTheme): Values => ({
  ...defaultTheme,
  ...theme,
});

/** The styles of a part, built once for each theme object. */
export function themed<T extends object>(
  part: Part,
  build: (theme: Values) => T,
): (theme?: CalendarTheme) => T {
  // Keyed by identity: a theme changed in place keeps its old styles, and an equal but new object
  // is built again.
  const known = new WeakMap<CalendarTheme, T>();
  return (theme = noTheme) => {
    // The caller's named styles come last and replace a built style of the same name as a whole;
    // their fields aren't merged.
    const styles = known.get(theme) ?? { ...build(withDefaults(theme)), ...theme[part] };
    known.set(theme, styles);
    return styles;
  };
}
