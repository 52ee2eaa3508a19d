/*
 * Draws a month calendar that can fold to one week, and keeps three things in step: the selection
 * in the context, the page on show in `month`, and the height in a `Fold`. Presses and arrows
 * change the selection through setDate; an effect on `context.choices` then turns the list to the
 * right month. A page turned by a swipe comes back through followPages, which moves the selection
 * on a device but only reports the month in a browser. The weeks of the page give the open height,
 * and the month and the week row slide with the height of the `Fold`.
 */
import { observer } from "mobx-react-lite";
import {
  type Ref,
  use,
  useCallback,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from "react";
import {
  AccessibilityInfo,
  Animated,
  Dimensions,
  type GestureResponderEvent,
  type PanResponderGestureState,
  View,
} from "react-native";
import { isPad, isWeb } from "../../core/platform/platform";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { DRAG_SURFACE } from "../kit/dragged";
import { Touchable } from "../kit/Touchable";
import { CalendarHeader } from "./CalendarHeader";
import { CalendarList, type CalendarListOperations, type CalendarListProps } from "./CalendarList";
import {
  addDays,
  type CalendarDate,
  dateOf,
  isSameMonth,
  monthOf,
  weekOf,
  weeksOf,
} from "./calendarDates";
import { CalendarContext, type DateContext, UPDATE_SOURCES } from "./DateContext";
import { dragHandlers } from "./dragHandlers";
import { Fold, type FoldInputs, POSITIONS, type Position } from "./Fold";
import { daysOf, Month } from "./Month";
import {
  BOTTOM_SPACE,
  CLOSED_HEIGHT,
  FIRST_WEEK,
  HEADER_HEIGHT,
  KNOB_AREA,
  WEEK_STEP,
} from "./sizes";
import { themed } from "./theme";
import { WeekRow } from "./WeekRow";

export { HEADER_HEIGHT, POSITIONS };

export interface ExpandableCalendarOperations {
  isOpen(): boolean;
  /** The height at which it rests. */
  getCalendarHeight(): number;
  /** Brings the selected day back into view. */
  scrollToCurrentPage(): void;
  /** Moves the selection to the next or previous month, or week where the calendar is closed. */
  scrollPage(isForward: boolean): void;
  /**
   * Without a height it springs to the nearer of the two positions, and `onCalendarToggled` is
   * called even if the position stays the same.
   */
  bounceToPosition(height?: number): void;
  /**
   * Jumps without a spring and without calling `onCalendarToggled`. Up to 20 above the closed
   * height counts as closed, anything higher as open.
   */
  resetPosition(height: number): void;
  isCalendarGesture(): boolean;
  /** Begins a drag, for a screen that follows the finger itself. */
  handlePanResponderGrant(): void;
  /**
   * `dy` is the whole way since the grant, not the step since the last move.
   */
  handlePanResponderMove(
    event: GestureResponderEvent,
    gesture: Pick<PanResponderGestureState, "dy">,
  ): void;
  handlePanResponderEnd(): void;
}

interface Props
  extends Omit<CalendarListProps, "current" | "ref" | "staticHeader" | "pagingEnabled">,
    Partial<Pick<FoldInputs, "onCalendarToggled" | "onCalendarGesture">> {
  /** That of the `CalendarProvider` around it, unless given. */
  context?: DateContext;
  /**
   * Counts only at the first render, and only where the calendar can fold: with `disablePan` it
   * starts open.
   */
  initialPosition?: Position;
  /**
   * Takes the knob's area out of both heights. A calendar that folds keeps a smaller grip; with
   * `disablePan` the grip goes too.
   */
  hideKnob?: boolean;
  allowShadow?: boolean;
  /** In a browser a swipe turns the page and leaves the selection behind; this tells the month that it brings. */
  onMonthChange?: (month: CalendarDate) => void;
  /**
   * Follows the layout, so it is also called on the way while the calendar folds;
   * `getCalendarHeight` tells where it will end.
   */
  onCalendarLayout?: (height: number) => void;
  contentRef?: Ref<ExpandableCalendarOperations>;
}

/**
 * A month calendar. With `disablePan` its pages are swiped; without, it folds to the week of the selected day and back.
 */
export const ExpandableCalendar = observer(function ExpandableCalendar(props: Props) {
  const { context: given, contentRef, onCalendarLayout, onDayPress, style, ...inputs } = props;
  const { horizontal = true, disablePan = true, hideKnob = false, allowShadow = true } = inputs;
  const { firstDay = 0, initialPosition = POSITIONS.OPEN, markedDates, theme } = inputs;
  const styles = stylesOf(theme);
  // `use` may stand behind a condition, which `useContext` may not, so the provider is asked only
  // if no context is given.
  const context = given ?? use(CalendarContext);
  if (!context) throw new Error("ExpandableCalendar stands outside of a CalendarProvider");

  const selected = dateOf(context.date);
  // The list gets the first date for good. Later moves reach it through its ref, so a new
  // selection doesn't also change `current`.
  const [initialDate] = useState(context.date);
  // The month on show, which in a browser can differ from that of the selection after a swipe.
  const [month, setMonth] = useState(() => monthOf(selected));
  const list = useRef<CalendarListOperations>(null);

  // A swipe in a browser turns the page without moving the selection: the height follows the page.
  const weeks = weeksOf(month, firstDay);
  const knob = hideKnob ? 0 : KNOB_AREA;
  // CLOSED_HEIGHT already has room for one week, so a month of five weeks adds four steps. With
  // the knob hidden, `knob` is 0 and BOTTOM_SPACE takes its place.
  const openHeight = horizontal
    ? CLOSED_HEIGHT + 15 + WEEK_STEP * (weeks.length - 1) + (knob || BOTTOM_SPACE)
    : LONGER_SIDE;
  const foldInputs = {
    ...inputs,
    horizontal,
    disablePan,
    openHeight,
    closedHeight: CLOSED_HEIGHT + knob,
  };
  // Made once, since it holds the animated values and the running drag; a new one at each render
  // would lose both.
  const [fold] = useState(
    () => new Fold(disablePan ? POSITIONS.OPEN : initialPosition, foldInputs),
  );
  // The `Fold` outlives the render, so it must be handed the current heights and callbacks each
  // time. The slide below reads `closedHeight` from here as well.
  fold.inputs = foldInputs;
  const [handlers] = useState(() => dragHandlers(fold));
  // Turning from a month of five weeks to one of six raises `openHeight` by one WEEK_STEP, and an
  // open calendar springs after it; a closed one that can fold stays as it is. The comparison also
  // keeps the first render from reporting a toggle, as `bounceToPosition` would.
  useEffect(() => {
    if ((fold.isOpen || disablePan) && fold.restingHeight !== openHeight)
      fold.bounceToPosition(openHeight);
  }, [openHeight, disablePan, fold]);
  useEffect(() => () => fold.rest(), [fold]);

  // The month slides below its header as it folds, so that the selected week is always in sight.
  const isSelected = (week: CalendarDate[]) => week.some((day) => day.dateString === context.date);
  // For a selected day in the third row, index 2, this is 2 * WEEK_STEP. Where the page has no
  // selected day, findIndex gives -1, which becomes 0, and nothing slides.
  const above = WEEK_STEP * Math.max(weeks.findIndex(isSelected), 0);
  // At the closed height the month is moved up by `above` and the week row stands at 0; at the
  // open height the month stands at 0 and the week row is `above` lower. The selected week and its
  // copy thus lie on each other all the way. Clamping holds them still when the spring overshoots.
  const [monthStyle, weekStyle] = useMemo(() => {
    const inputRange = [fold.inputs.closedHeight, openHeight];
    const slide = (outputRange: number[]) => ({
      transform: [
        { translateY: fold.height.interpolate({ inputRange, outputRange, extrapolate: "clamp" }) },
      ],
    });
    return [slide([-above, 0]), slide([0, above])];
  }, [fold, openHeight, above]);

  // Lets `pressDay` stay the same function when the caller passes a new `onDayPress`. Weeks
  // compare their inputs by identity, so a new function would redraw them all.
  const latestDayPress = useRef(onDayPress);
  latestDayPress.current = onDayPress;
  const pressDay = useCallback(
    (date: CalendarDate) => {
      // The selection moves first, then the caller is told.
      context.setDate(date.dateString, UPDATE_SOURCES.DAY_PRESS);
      latestDayPress.current?.(date);
    },
    [context],
  );

  // Runs when `context.choices` changes, not when the page does: a swipe in a browser must not be
  // turned back to the selected month. At 0 there is nothing to follow yet.
  useEffect(() => {
    if (context.choices === 0) return;
    if (!horizontal) list.current?.scrollToDay(selected, 0, true);
    else if (!isSameMonth(selected, month)) {
      // Set before the list scrolls, so that followPages finds this month already on show when the
      // list reports it.
      setMonth(monthOf(selected));
      list.current?.scrollToMonth(selected);
    }
  }, [context.choices]);

  const followPages = (months: CalendarDate[]) => {
    // An empty report falls back to the month on show and so changes nothing.
    const [shown = month] = months;
    if (!isSameMonth(shown, month)) {
      setMonth(shown);
      // A page that arrives because the selection moved there already matches `context.date` and
      // is no swipe. With 12 June selected and July coming in, it is one: a device selects the day
      // in `shown`, a browser keeps 12 June and calls `onMonthChange`.
      const isSwiped = horizontal && !isSameMonth(shown, dateOf(context.date));
      if (isSwiped && isWeb()) inputs.onMonthChange?.(shown);
      else if (isSwiped) context.setDate(shown.dateString, UPDATE_SOURCES.PAGE_SCROLL);
    }
    inputs.onVisibleMonthsChange?.(months);
  };

  const scrollPage = (isForward: boolean) => {
    if (!horizontal) return;
    const step = isForward ? 1 : -1;
    // Holds the first day of the week, whatever `firstDay` is. With 1 and Wednesday 12 June 2024
    // selected it is 10 June, so a closed calendar goes on to 17 June or back to 3 June.
    const [monday = selected] = weekOf(selected, firstDay);
    // An open calendar counts from the page, not from the selection: after a browser swipe from
    // June to July, the next arrow leads to August.
    const next = fold.isOpen ? monthOf(month, step) : addDays(monday, 7 * step);
    context.setDate(next.dateString, UPDATE_SOURCES.PAGE_SCROLL);
  };

  // Has no dependency list, so the handle is renewed after each render and `scrollPage` sees the
  // current month and selection.
  useImperativeHandle(contentRef, () => ({
    isOpen: () => fold.isOpen,
    getCalendarHeight: () => fold.restingHeight,
    scrollToCurrentPage: () => context.setDate(context.date, UPDATE_SOURCES.PAGE_SCROLL),
    scrollPage,
    bounceToPosition: (height) => fold.bounceToPosition(height),
    resetPosition: (height) => fold.resetPosition(height),
    isCalendarGesture: () => true,
    handlePanResponderGrant: () => fold.startDrag(),
    handlePanResponderMove: (_, { dy }) => fold.drag(dy),
    handlePanResponderEnd: () => fold.endDrag(),
  }));

  // Adds to the marking of the selected day, so its dot stays. The other markings keep their
  // identity, which lets a week without a changed day skip its redraw.
  const days = useMemo(
    () => ({
      ...markedDates,
      [context.date]: { ...markedDates?.[context.date], selected: true },
    }),
    [markedDates, context.date],
  );
  // Kept between renders because weeks compare the theme by identity.
  const look = useMemo(() => ({ ...theme, arrowWidth: 8, arrowHeight: 13 }), [theme]);
  // `inputs` comes first so that the values below win over the caller's.
  const shared = {
    ...inputs,
    theme: look,
    markedDates: days,
    onDayPress: pressDay,
    disablePan,
    onPressArrowLeft: () => scrollPage(false),
    onPressArrowRight: () => scrollPage(true),
  };

  // With a screen reader and `disablePan`, a single month replaces the list. It is the selected
  // one, and its arrows move the selection, using only the sign of `count`.
  const isReadAloud = useScreenReader();
  return (
    <View
      style={[allowShadow && styles.shadow, style]}
      onLayout={({ nativeEvent }) => onCalendarLayout?.(nativeEvent.layout.height)}
    >
      {isReadAloud && disablePan ? (
        <>
          <CalendarHeader
            {...shared}
            month={selected}
            addMonth={(count) => scrollPage(count > 0)}
          />
          <Month {...daysOf(shared)} month={selected} hideExtraDays />
        </>
      ) : (
        <Animated.View
          style={[styles.box, !disablePan && styles.draggable, { height: fold.height }]}
          {...(!disablePan && handlers)}
        >
          <CalendarList
            {...shared}
            ref={list}
            weeksStyle={horizontal ? monthStyle : undefined}
            isCovered={horizontal && !fold.isOpen}
            current={initialDate}
            horizontal={horizontal}
            pagingEnabled={horizontal}
            scrollEnabled={fold.isOpen && (disablePan || !horizontal)}
            staticHeader
            hideArrows={inputs.hideArrows || !horizontal}
            hideExtraDays={!horizontal}
            onVisibleMonthsChange={followPages}
          />
          {horizontal ? (
            <Animated.View
              style={[styles.week, { opacity: fold.weekOpacity }]}
              pointerEvents={fold.isOpen ? "none" : "auto"}
              aria-hidden={fold.isOpen}
              {...(isWeb() && { inert: fold.isOpen })}
            >
              <Animated.View style={weekStyle}>
                <WeekRow {...daysOf(shared)} current={context.date} style={inputs.calendarStyle} />
              </Animated.View>
            </Animated.View>
          ) : (
            <Animated.View style={[styles.header, { top: fold.headerTop }]} pointerEvents="none">
              <CalendarHeader
                month={selected}
                addMonth={() => {}}
                hideArrows
                firstDay={firstDay}
                theme={look}
                disablePan
              />
            </Animated.View>
          )}
          {hideKnob && disablePan ? null : (
            <>
              <View style={styles.strip} />
              <Touchable
                {...(!disablePan && {
                  label: fold.isOpen ? "收起日历" : "展开日历",
                  "aria-expanded": fold.isOpen,
                  onPress: () => fold.toggle(),
                })}
                style={[styles.grip, !hideKnob && styles.knobArea]}
              >
                <View style={[styles.handle, !hideKnob && styles.knob]} />
              </Touchable>
            </>
          )}
        </Animated.View>
      )}
    </View>
  );
});

/**
 * Read once, when the module loads. The longer side makes a vertical list tall enough in either
 * orientation: 400 by 800 and 800 by 400 both give 800.
 */
const { width, height } = Dimensions.get("screen");
const LONGER_SIDE = Math.max(width, height);

/** Whether a screen reader was on when the view first appeared. */
function useScreenReader(): boolean {
  // Starts as false, so the list is drawn until the answer arrives; later changes of the setting
  // aren't followed.
  const [isOn, setOn] = useState(false);
  useEffect(() => {
    // A browser doesn't tell; react-native-web always says yes.
    if (!isWeb()) AccessibilityInfo.isScreenReaderEnabled().then(setOn);
  }, []);
  return isOn;
}

/**
 * The week row has an opaque background and covers the month from FIRST_WEEK down. The grip's
 * zIndex of 11 keeps it above the week row's 10, and so within reach when the calendar is closed.
 * The strip lets presses through.
 */
const stylesOf = themed("stylesheet.expandable.main", (theme) => ({
  ...ScaledStyleSheet.create({
    shadow: { boxShadow: "0 4px 12px rgba(0,0,0,0.06)" },
    box: { overflow: "hidden" },
    draggable: { web: DRAG_SURFACE },
    header: { position: "absolute", left: 0, right: 0 },
    strip: {
      position: "absolute",
      left: 0,
      right: 0,
      bottom: 0,
      height: 20,
      backgroundColor: theme.calendarBackground,
      pointerEvents: "none",
    },
    grip: {
      position: "absolute",
      bottom: 0,
      alignSelf: "center",
      zIndex: 11,
      width: 80,
      height: 12,
      alignItems: "center",
      // Clear of the selected day, which stands right above it in a folded calendar.
      justifyContent: "flex-end",
    },
    knobArea: { height: isPad() ? 28 : 20, justifyContent: "center" },
    handle: { width: 40, height: 5, borderRadius: 2.5, backgroundColor: theme.agendaKnobColor },
    knob: { width: isPad() ? 50 : 40, height: 4 },
  }),
  week: {
    position: "absolute" as const,
    zIndex: 10,
    top: FIRST_WEEK,
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: theme.calendarBackground,
  },
}));
