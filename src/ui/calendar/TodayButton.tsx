/*
 * Shows a button that selects today, and slides it in and out by the selection in the calendar
 * context. The date is compared with today at each render; the result gives a resting place, and
 * an effect springs the button there. Pressing it sets the date in the context, which makes the
 * button leave again.
 */
import { observer } from "mobx-react-lite";
import { use, useEffect, useRef } from "react";
import { Animated, type StyleProp, type ViewStyle } from "react-native";
import { isWeb } from "../../core/platform/platform";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { useAnimated } from "../kit/useAnimated";
import { schoolToday } from "./calendarDates";
import { CalendarContext, type DateContext, UPDATE_SOURCES } from "./DateContext";
import { type CalendarTheme, themed } from "./theme";

export interface TodayButtonInputs {
  /** How far above the bottom the button comes to rest. */
  todayBottomMargin?: number;
  todayButtonStyle?: StyleProp<ViewStyle>;
  disabledOpacity?: number;
  theme?: CalendarTheme;
}

/** How far below the bottom the button hides. */
const HIDDEN = 65;

/** Comes up from below while another day than today is selected. */
export const TodayButton = observer(function TodayButton({
  todayBottomMargin = 65,
  todayButtonStyle,
  disabledOpacity = 1,
  theme,
}: TodayButtonInputs) {
  // Needs a provider around it, as the context is taken apart at once.
  const { date, disabled, setDate } = use(CalendarContext) as DateContext;
  const styles = stylesOf(theme);
  // Serves the looks of this render. The press asks for the day again, so a button left standing
  // past midnight still selects the right one.
  const today = schoolToday();

  // Counted downwards from the bottom edge: 65 is out of sight, and the default margin gives -65,
  // which is above the edge.
  const place = date === today ? HIDDEN : -todayBottomMargin;
  // Starts at its place, so the first appearance isn't animated.
  const top = useRef(new Animated.Value(place)).current;
  useEffect(() => {
    const rise = Animated.spring(top, {
      toValue: place,
      tension: 30,
      friction: 8,
      useNativeDriver: !isWeb(),
    });
    rise.start();
    // Stops a spring still under way before the next one drives the same value.
    return () => rise.stop();
  }, [place, top]);

  const opacity = useAnimated(disabled ? disabledOpacity : 1, { duration: 500 });

  // The hidden button stays mounted, so it is also kept from screen readers and, in a browser,
  // from the keyboard. Dates written as "yyyy-MM-dd" sort like text, which is how the arrow's
  // picture is chosen.
  return (
    <Animated.View
      style={[styles.place, { opacity, transform: [{ translateY: top }] }]}
      aria-hidden={date === today}
      {...(isWeb() && { inert: date === today })}
    >
      <Touchable
        clickEnable={!disabled}
        onPress={() => setDate(schoolToday(), UPDATE_SOURCES.TODAY_PRESS)}
        style={[styles.button, todayButtonStyle]}
      >
        <Text style={styles.text}>今天</Text>
        <Image
          picture={date < today ? "module_common_icon_drop" : "module_common_icon_up"}
          style={styles.arrow}
        />
      </Touchable>
    </Animated.View>
  );
});

/**
 * The place spans the whole width, but `box-none` lets touches beside the button reach what lies
 * below.
 */
const stylesOf = themed("stylesheet.expandable.main", (theme) => {
  const isRight = theme.todayButtonPosition === "right";
  return ScaledStyleSheet.create({
    place: {
      position: "absolute",
      left: 20,
      right: 20,
      bottom: 0,
      flexDirection: isRight ? "row-reverse" : "row",
      pointerEvents: "box-none",
    },
    button: {
      flexDirection: isRight ? "row-reverse" : "row",
      alignItems: "center",
      gap: 6,
      height: 34,
      paddingHorizontal: 14,
      borderRadius: 17,
      backgroundColor: theme.calendarBackground,
      boxShadow: "0 2px 8px rgba(0,0,0,0.15)",
    },
    text: {
      fontSize: theme.todayButtonFontSize,
      fontFamily: theme.todayButtonFontFamily,
      fontWeight: theme.todayButtonFontWeight,
      color: theme.todayButtonTextColor,
    },
    arrow: { width: 12, height: 7, tintColor: theme.todayButtonTextColor },
  });
});
