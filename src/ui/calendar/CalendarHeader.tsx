/*
 * Draws the top of a calendar and turns presses on its arrows into moves by a month.
 * `CalendarHeader` keeps the newest props in a ref and passes them through to a memoised drawing,
 * which skips most redraws. A press therefore reads its handlers and the month from the ref, not
 * from the props that were last drawn. Arrows and accessibility actions share that one way.
 */
import { memo, type ReactNode, type RefObject, useRef } from "react";
import {
  I18nManager,
  type ImageSourcePropType,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";
import { isPad, isWeb } from "../../core/platform/platform";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Spinner } from "../kit/Spinner";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { type CalendarDate, calendarText, isSameMonth, weekdayNames } from "./calendarDates";
import { FIRST_WEEK, SIDE_SPACE, WEEKS_TOP } from "./sizes";
import { type CalendarTheme, themed, withDefaults } from "./theme";

export type Direction = "left" | "right";
/** Given what moves the calendar by a month, and the month on show. */
type ArrowPress = (move: () => void, month: CalendarDate) => void;

export interface HeaderInputs {
  /** "MMMM yyyy" unless given. */
  monthFormat?: string;
  /** Stands in place of the title. */
  renderHeader?: (month: CalendarDate) => ReactNode;
  displayLoadingIndicator?: boolean;
  hideArrows?: boolean;
  leftArrowImageSource?: ImageSourcePropType;
  rightArrowImageSource?: ImageSourcePropType;
  renderArrow?: (direction: Direction) => ReactNode;
  /**
   * Takes over the press: the calendar then moves only if this calls the `move` it is given.
   */
  onPressArrowLeft?: ArrowPress;
  onPressArrowRight?: ArrowPress;
  disableArrowLeft?: boolean;
  disableArrowRight?: boolean;
  /** 0 for Sunday to 6 for Saturday. */
  firstDay?: number;
  hideDayNames?: boolean;
  /** Places in the row of names that are drawn faded. */
  disabledDaysIndexes?: number[];
  showWeekNumbers?: boolean;
  webAriaLevel?: number;
  /** Lies on white; otherwise what is behind the calendar shows through. */
  disablePan?: boolean;
  theme?: CalendarTheme;
}

interface Props extends HeaderInputs {
  month: CalendarDate;
  /**
   * Counts from the month on show; -1 is the month before, 1 the one after.
   */
  addMonth: (months: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** The month, the arrows and the names of the weekdays. */
export function CalendarHeader(props: Props) {
  // The ref object stays the same between renders while its content is replaced in each, so even a
  // drawing that was skipped reaches the newest props.
  const latest = useRef(props);
  latest.current = props;
  return <Drawing {...props} latest={latest} />;
}

/**
 * Besides the month, only a change in these draws the header anew; a new value of another prop
 * shows at the next redraw. They are compared by identity, so a `renderArrow` created in each
 * render defeats the memo.
 */
const REDRAWS = [
  "displayLoadingIndicator",
  "hideDayNames",
  "firstDay",
  "showWeekNumbers",
  "monthFormat",
  "renderArrow",
  "disableArrowLeft",
  "disableArrowRight",
] as const;

/** Isn't drawn anew at each scroll of the months below. Its handlers may be old ones by then: `latest` has the new. */
const Drawing = memo(
  Header,
  (before, after) =>
    isSameMonth(before.month, after.month) && REDRAWS.every((name) => before[name] === after[name]),
);

function Header({ month, style, latest, ...inputs }: Props & { latest: RefObject<Props> }) {
  const { renderHeader, monthFormat = "MMMM yyyy", webAriaLevel = 1, theme } = inputs;
  const styles = stylesOf(theme);
  // In `CalendarList`, `addMonth` counts from the month that was on show when it was made. The
  // header of July may be drawn while June is on show; its old `addMonth(1)` would lead to July,
  // where the list already stands. Hence the handlers come from `latest`.
  const press = (direction: Direction) => {
    const { addMonth, onPressArrowLeft, onPressArrowRight, month: shown } = latest.current;
    const onPress = direction === "left" ? onPressArrowLeft : onPressArrowRight;
    const move = () => addMonth(direction === "left" ? -1 : 1);
    onPress ? onPress(move, shown) : move();
  };
  // In a browser an adjustable element is a slider, which would hide the arrows from a screen reader.
  const adjustable = !isWeb() && {
    accessible: true,
    accessibilityLabel: calendarText(month, monthFormat),
    accessibilityRole: "adjustable" as const,
    accessibilityActions: [{ name: "increment" }, { name: "decrement" }],
    // Increment goes to the later month. Only the two actions declared above are offered, so
    // anything else counts as decrement.
    onAccessibilityAction: (event: { nativeEvent: { actionName: string } }) =>
      event.nativeEvent.actionName === "increment" ? press("right") : press("left"),
  };
  // The caller's `style` comes last and so wins over the header's own; `CalendarList` uses it to
  // lay a static header over the months. The empty cell before the names has the width of a day
  // name and stands in the column of the week numbers.
  return (
    <View style={[styles.header, inputs.disablePan && styles.white, style]} {...adjustable}>
      <View style={styles.top}>
        <View style={styles.title}>
          {renderHeader ? (
            renderHeader(month)
          ) : (
            <Text role="heading" aria-level={webAriaLevel} style={styles.monthText}>
              {calendarText(month, monthFormat)}
            </Text>
          )}
          {inputs.displayLoadingIndicator ? (
            <Spinner color={withDefaults(theme).indicatorColor} style={styles.spinner} />
          ) : null}
        </View>
        {inputs.hideArrows ? null : (
          <>
            <Arrow {...inputs} to="left" isDisabled={inputs.disableArrowLeft} onPress={press} />
            <Arrow {...inputs} to="right" isDisabled={inputs.disableArrowRight} onPress={press} />
          </>
        )}
      </View>
      {inputs.hideDayNames ? null : (
        <View style={styles.week}>
          {inputs.showWeekNumbers ? <View style={styles.dayHeader} /> : null}
          {weekdayNames(inputs.firstDay).map((name, place) => (
            <Text
              key={name}
              style={[
                styles.dayHeader,
                inputs.disabledDaysIndexes?.includes(place) && styles.disabledDayHeader,
              ]}
            >
              {name}
            </Text>
          ))}
        </View>
      )}
    </View>
  );
}

interface ArrowProps extends HeaderInputs {
  to: Direction;
  isDisabled?: boolean;
  onPress: (direction: Direction) => void;
}

function Arrow({ to, isDisabled, onPress, renderArrow, theme, ...inputs }: ArrowProps) {
  const styles = stylesOf(theme);
  // Undefined unless the caller gave a picture for this very side; one given for the left isn't
  // used for the right.
  const picture = to === "left" ? inputs.leftArrowImageSource : inputs.rightArrowImageSource;
  // One picture serves for both ways.
  const isTurned = to === "right" && !picture;
  // Two reasons to mirror cancel each other out. Left to right, the packaged picture is mirrored
  // for the right arrow only; right to left, for the left arrow only. A caller's own picture is
  // mirrored just when the layout runs right to left. `Boolean` matters, as `false !== undefined`
  // would mirror too.
  return (
    <Touchable
      label={to === "left" ? "上一页" : "下一页"}
      clickEnable={!isDisabled}
      onPress={() => onPress(to)}
      style={styles.arrow}
    >
      {renderArrow ? (
        renderArrow(to)
      ) : (
        <Image
          source={picture}
          picture="module_common_back"
          resizeMode="contain"
          style={[
            styles.arrowImage,
            isDisabled && styles.disabledArrowImage,
            isTurned !== Boolean(I18nManager.isRTL) && styles.mirrored,
          ]}
        />
      )}
    </Touchable>
  );
}

/**
 * `header` stays outside `ScaledStyleSheet.create`, like `headerSpace` in `CalendarList`, which
 * keeps the same height free below a static header. The two heights must change together.
 */
const stylesOf = themed("stylesheet.calendar.header", (theme) => {
  // On a tablet the month's size is fixed at 23 and the theme's is ignored. `arrowStyle` is spread
  // last, so a theme can replace the size and alignment of the arrows.
  const isTablet = isPad();
  return {
    ...ScaledStyleSheet.create({
      top: { flex: 1, flexDirection: "row", alignItems: "center", marginRight: isTablet ? 30 : 0 },
      title: {
        flex: 1,
        flexDirection: "row",
        alignItems: "center",
        marginLeft: isTablet ? 40 : 10,
      },
      monthText: {
        fontSize: isTablet ? 23 : theme.textMonthFontSize,
        fontFamily: theme.textMonthFontFamily,
        fontWeight: theme.textMonthFontWeight,
        color: theme.monthTextColor,
      },
      spinner: { marginLeft: 8 },
      arrow: {
        width: 40,
        height: 36,
        alignItems: "center",
        justifyContent: "center",
        ...theme.arrowStyle,
      },
      arrowImage: {
        width: theme.arrowWidth,
        height: theme.arrowHeight,
        tintColor: theme.arrowColor,
      },
      disabledArrowImage: { tintColor: theme.disabledArrowColor },
      mirrored: { transform: [{ scaleX: -1 }] },
      week: { flexDirection: "row", justifyContent: "space-around", marginVertical: 5 },
      dayHeader: {
        width: isTablet ? 45 : 32,
        textAlign: "center",
        fontSize: theme.textDayHeaderFontSize,
        fontFamily: theme.textDayHeaderFontFamily,
        fontWeight: theme.textDayHeaderFontWeight,
        color: theme.textSectionTitleColor,
      },
      disabledDayHeader: { color: theme.textSectionTitleDisabledColor },
      white: { backgroundColor: "#ffffff" },
    }),
    header: { height: FIRST_WEEK - WEEKS_TOP, paddingHorizontal: SIDE_SPACE },
  };
});
