import { runInAction } from "mobx";
import { observer, useLocalObservable } from "mobx-react-lite";
import {
  memo,
  type ReactNode,
  type Ref,
  useDeferredValue,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import {
  Animated,
  Dimensions,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";
import { isAndroid, isWeb } from "../../core/platform/platform";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";
import { useMouseScroll } from "../kit/useMouseScroll";
import { CalendarHeader, type HeaderInputs } from "./CalendarHeader";
import {
  type CalendarDate,
  calendarText,
  dateOf,
  isSameMonth,
  monthOf,
  monthsBetween,
  weeksOf,
} from "./calendarDates";
import { daysOf, Month, type MonthInputs } from "./Month";
import { FIRST_WEEK, MONTH_HEIGHT, WEEK_STEP, WEEKS_TOP } from "./sizes";
import { type CalendarTheme, themed } from "./theme";

type ListInputs = Pick<
  ScrollViewProps,
  | "pagingEnabled"
  | "scrollEnabled"
  | "scrollsToTop"
  | "keyboardShouldPersistTaps"
  | "removeClippedSubviews"
  | "onLayout"
>;

export interface CalendarListProps extends MonthInputs, HeaderInputs, ListInputs {
  /** A day of the month to open with, and later of the month to show; today unless given. */
  current?: string;
  /** How many months can be reached before and after the first one. */
  pastScrollRange?: number;
  futureScrollRange?: number;
  /** Months side by side. */
  horizontal?: boolean;
  /** The width of the list, which fills its parent without one. */
  calendarWidth?: number;
  /** The height of a month in a vertical list. */
  calendarHeight?: number;
  showScrollIndicator?: boolean;
  /** One header above all months of a horizontal list, in place of one on each. */
  staticHeader?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
  /** A month. */
  calendarStyle?: StyleProp<ViewStyle>;
  /** Something else lies over the months. */
  isCovered?: boolean;
  /** The weeks of the month on show, as they move below the header. */
  weeksStyle?: Animated.WithAnimatedValue<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  onVisibleMonthsChange?: (months: CalendarDate[]) => void;
  /** `updateMonth` has gone to another month. */
  onMonthChange?: (month: CalendarDate) => void;
  /** How many months before the last one `onEndReached` is called; 0 unless given. */
  onEndReachedThreshold?: number;
  onEndReached?: () => void;
  ref?: Ref<CalendarListOperations>;
}

export interface CalendarListOperations {
  scrollToMonth(date: CalendarDate): void;
  scrollToDay(date: CalendarDate, offset?: number, animated?: boolean): void;
  getMonthIndex(month: CalendarDate): number;
  updateMonth(month: CalendarDate, isSilent?: boolean): void;
  addMonth(months: number): void;
}

/** How much of a month must be on screen to count as visible. */
const VISIBLE = 0.2;

/**
 * Months to page through, a fixed number before and after the first one. Only the visible ones and their neighbours are
 * drawn; of the others there is just the name, so that a hundred pages cost little.
 */
export const CalendarList = observer(function CalendarList({ ref, ...inputs }: CalendarListProps) {
  const { current, horizontal = false, pagingEnabled, theme } = inputs;
  const { pastScrollRange = 50, futureScrollRange = 50, calendarHeight = MONTH_HEIGHT } = inputs;
  const { onEndReachedThreshold = 0 } = inputs;
  const styles = stylesOf(theme);
  const hasOneHeader = Boolean(inputs.staticHeader && horizontal);

  const [months] = useState(() => {
    const month = monthOf(dateOf(current), -pastScrollRange);
    const count = pastScrollRange + futureScrollRange + 1;
    return Array.from({ length: count }, (_, page) => monthOf(month, page));
  });
  const [first] = months as [CalendarDate];
  const within = (page: number) => Math.min(Math.max(page, 0), months.length - 1);

  const visible = useLocalObservable(() => ({ from: pastScrollRange, to: pastScrollRange }));
  const currentMonth = months[visible.from] as CalendarDate;
  // A month that comes into sight is drawn already. Its own neighbours follow once it stands there.
  const near = { from: useDeferredValue(visible.from), to: useDeferredValue(visible.to) };
  const show = (from: number, to: number) => {
    if (from === visible.from && to === visible.to) return;
    const isNearEnd = (page: number) => months.length - 1 - page <= onEndReachedThreshold;
    if (isNearEnd(to) && !isNearEnd(visible.to)) inputs.onEndReached?.();
    runInAction(() => Object.assign(visible, { from, to }));
    inputs.onVisibleMonthsChange?.(months.slice(from, to + 1));
  };

  const view = useRef<ScrollViewInstance>(null);
  const [width, setWidth] = useState(inputs.calendarWidth ?? Dimensions.get("window").width);
  // A browser tells the true width only after it has drawn the months once.
  const [isMeasured, setMeasured] = useState(!isWeb());
  const length = horizontal ? width : calendarHeight;
  useMouseScroll(view, pagingEnabled ? length : 0, inputs.scrollEnabled !== false);

  const scrollToPage = (page: number, offset = 0, animated = false) => {
    const distance = page * length + offset;
    view.current?.scrollTo({ [horizontal ? "x" : "y"]: distance, animated });
    if (!animated) show(page, page);
  };
  const [opening] = useState(() => {
    const distance = pastScrollRange * length;
    return horizontal ? { x: distance, y: 0 } : { x: 0, y: distance };
  });
  // The pages move when a tablet is turned or a window resized.
  useLayoutEffect(() => scrollToPage(visible.from), [length]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const along = horizontal ? "width" : "height";
    // The event may be older than the last layout, so its own sizes belong to its offset.
    const page = contentSize[along] / months.length;
    // The pages have no size yet, or not the width of the view.
    if (!page || (horizontal && Math.abs(layoutMeasurement.width - page) >= 1)) return;
    const start = (horizontal ? contentOffset.x : contentOffset.y) / page;
    const screen = layoutMeasurement[along] / page;
    const from = within(Math.ceil(start - 1 + VISIBLE));
    show(from, Math.max(from, within(Math.floor(start + screen - VISIBLE))));
  };

  const operations: CalendarListOperations = {
    getMonthIndex: (month) => monthsBetween(first, month),
    scrollToMonth: (date) => scrollToPage(within(monthsBetween(first, date))),
    scrollToDay(date, offset = 0, animated = false) {
      const isInWeek = (week: CalendarDate[]) =>
        week.some(({ timestamp }) => timestamp === date.timestamp);
      const week = horizontal ? 0 : weeksOf(date, inputs.firstDay).findIndex(isInWeek);
      scrollToPage(within(monthsBetween(first, date)), week * WEEK_STEP + offset, animated);
    },
    updateMonth(month, isSilent = false) {
      if (isSameMonth(month, currentMonth)) return;
      operations.scrollToMonth(month);
      if (!isSilent) inputs.onMonthChange?.(monthOf(month));
    },
    addMonth: (count) => operations.updateMonth(monthOf(currentMonth, count)),
  };
  useImperativeHandle(ref, () => operations);

  const known = useRef(current);
  useEffect(() => {
    // A calendar that is shown again stays at the month where it was left.
    if (current && current !== known.current) operations.scrollToMonth(dateOf(current));
    known.current = current;
  }, [current]);

  const header = {
    ...inputs,
    addMonth: operations.addMonth,
    disableArrowLeft: inputs.disableArrowLeft || visible.from === 0,
    disableArrowRight: inputs.disableArrowRight || visible.to === months.length - 1,
  };
  const days = daysOf(inputs);
  const snap = pagingEnabled && (horizontal ? styles.snapX : styles.snapY);
  return (
    <View style={[styles.container, { width: inputs.calendarWidth }, inputs.style]}>
      {hasOneHeader ? (
        <CalendarHeader
          {...header}
          month={currentMonth}
          style={[styles.staticHeader, inputs.headerStyle]}
        />
      ) : null}
      <ScrollView
        ref={view}
        horizontal={horizontal}
        pagingEnabled={pagingEnabled && !isWeb()}
        scrollEnabled={inputs.scrollEnabled}
        scrollsToTop={inputs.scrollsToTop ?? false}
        keyboardShouldPersistTaps={inputs.keyboardShouldPersistTaps}
        removeClippedSubviews={inputs.removeClippedSubviews ?? isAndroid()}
        showsHorizontalScrollIndicator={inputs.showScrollIndicator ?? false}
        showsVerticalScrollIndicator={inputs.showScrollIndicator ?? false}
        contentOffset={opening}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onLayout={(event) => {
          setWidth(event.nativeEvent.layout.width);
          setMeasured(true);
          inputs.onLayout?.(event);
        }}
        style={[styles.list, snap, !isMeasured && styles.hidden]}
      >
        {months.map((month, page) => {
          const isVisible = page >= visible.from && page <= visible.to;
          const isReachable = isVisible && !inputs.isCovered;
          const isNear = page >= near.from - 1 && page <= near.to + 1;
          return (
            <Page
              key={month.dateString}
              month={month}
              width={horizontal ? width : undefined}
              height={horizontal ? undefined : calendarHeight}
              isReachable={isReachable}
              theme={theme}
            >
              {isVisible || isNear ? (
                <View style={[styles.month, inputs.calendarStyle]}>
                  {hasOneHeader ? (
                    <View style={styles.headerSpace} />
                  ) : (
                    <CalendarHeader {...header} month={month} style={undefined} />
                  )}
                  <View style={styles.weeks}>
                    <Animated.View style={isVisible && inputs.weeksStyle}>
                      <Month month={month} {...days} />
                    </Animated.View>
                  </View>
                </View>
              ) : undefined}
            </Page>
          );
        })}
      </ScrollView>
    </View>
  );
});

interface PageProps {
  month: CalendarDate;
  width?: number;
  height?: number;
  isReachable: boolean;
  theme?: CalendarTheme;
  /** The weeks of a month in sight or beside it. */
  children?: ReactNode;
}

/** Memoised, so that a press on a day doesn't draw all hundred pages anew. */
const Page = memo(function Page({ month, width, height, isReachable, theme, children }: PageProps) {
  const styles = stylesOf(theme);
  return (
    <View
      style={[styles.page, { width, height }]}
      aria-hidden={!isReachable}
      {...(isWeb() && { inert: !isReachable })}
    >
      {children ?? <Text style={styles.placeholder}>{calendarText(month, "MMM yyyy")}</Text>}
    </View>
  );
});

const stylesOf = themed("stylesheet.calendar-list.main", (theme) => ({
  ...ScaledStyleSheet.create({
    container: { flex: 1 },
    list: { flex: 1 },
    hidden: { opacity: 0 },
    snapX: { web: { scrollSnapType: "x mandatory" } },
    snapY: { web: { scrollSnapType: "y mandatory" } },
    // One swipe turns one page, however fast it is.
    page: { web: { scrollSnapAlign: "start", scrollSnapStop: "always" } },
    staticHeader: { position: "absolute", zIndex: 1, top: 0, left: 0, right: 0 },
    placeholder: {
      paddingVertical: 120,
      textAlign: "center",
      fontSize: 30,
      fontWeight: "200",
      color: theme.textSecondaryColor,
      backgroundColor: theme.calendarBackground,
    },
  }),
  month: { flex: 1 },
  headerSpace: { height: FIRST_WEEK - WEEKS_TOP },
  weeks: {
    flex: 1,
    overflow: "hidden" as const,
    paddingTop: WEEKS_TOP,
    backgroundColor: theme.calendarBackground,
  },
}));
