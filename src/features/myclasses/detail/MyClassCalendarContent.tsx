/*
 * Draws a class's calendar and the lessons of the selected day, both from one store. Presses and
 * month changes go to the store, which loads what is needed, and the observers draw again when it
 * changes. Wide windows put the lessons beside the calendar, narrow ones below it. The component
 * doesn't start the first load itself; its owner has to call the store's `load`.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { addEventListener } from "../../../core/events/EventListenerHelper";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { UPDATE_COURSE_CALENDAR_LIST } from "../../../school/study/studyVocabulary";
import { StudyCalenderView } from "../../../ui/calendar/StudyCalenderView";
import { useNewDay } from "../../../ui/calendar/useNewDay";
import { Spinner } from "../../../ui/kit/Spinner";
import { Text } from "../../../ui/kit/Text";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { FailedPage } from "../../../ui/states/FailedPage";
import { StudyCalendarItem } from "../../../ui/study/StudyCalendarItem";
import { showShelvesAlert } from "../../../ui/study/StudyShelvesAlertView";
import type { MyClassCalendarStore } from "./MyClassCalendarStore";

interface Props {
  store: MyClassCalendarStore;
}

/** The lessons of a class, day by day. */
export const MyClassCalendarContent = observer(function MyClassCalendarContent({ store }: Props) {
  // A width of exactly 768 already counts as wide. The hook follows the window, so turning or
  // resizing it switches the layout.
  const isWide = useWindowDimensions().width >= 768;
  // The store's methods are handed over bare, here and to the calendar, so they rely on being
  // bound to their store.
  useEffect(() => {
    // A contract was signed, which unlocks its lessons.
    const subscription = addEventListener(UPDATE_COURSE_CALENDAR_LIST, store.loadLessons);
    // Without this a page that has been left would go on loading lessons with each event.
    return () => subscription.remove();
  }, [store]);
  useNewDay(store, store.select);
  return (
    <View style={isWide && styles.wide}>
      <View style={[styles.calendar, isWide && styles.beside]}>
        <StudyCalenderView
          disablePan
          markedDates={store.calendarTimeDatas}
          currentDay={store.selectDate}
          onDayPress={store.select}
          onScrollDateChange={store.showMonth}
        />
      </View>
      <View style={isWide && globalStyles.flex}>
        {/* Without this view phones would stretch the cards down to the calendar's foot. */}
        <View>
          <Text style={styles.count}>{store.countText}</Text>
          <Lessons store={store} />
        </View>
      </View>
    </View>
  );
});

/**
 * The order of the checks matters. After a failure the lessons are still undefined, so testing for
 * them first would show the spinner for good. An empty array is a real answer and gets its own
 * text. The store records a failure only while it has no lessons, so a failed reload leaves the
 * cards on screen.
 */
const Lessons = observer(function Lessons({ store }: Props) {
  const lessons = store.calendarListDatas;
  const { failure } = store;
  if (failure) return <FailedPage failure={failure} onRetry={store.loadLessons} />;
  if (!lessons) return <Spinner size="large" style={styles.loading} />;
  if (lessons.length === 0) return <EmptyStateView emptyText="暂无课程安排" />;
  // Lessons without a chapter id fall back to their own `id` as the key.
  return lessons.map((lesson) => (
    <StudyCalendarItem
      key={lesson.course_chapter_id || lesson.id}
      data={lesson}
      shelvesAlertCallBack={showShelvesAlert}
    />
  ));
});

/**
 * The styles for the wide layout bypass the scaling. In `beside`, `marginRight` overrides the
 * `marginHorizontal` of `calendar`, since React Native prefers the more specific margin.
 */
const styles = {
  ...StyleSheet.create({
    wide: { flexDirection: "row", alignItems: "flex-start" },
    beside: { width: "45%", marginRight: 0 },
  }),
  ...ScaledStyleSheet.create({
    calendar: {
      marginTop: 12,
      marginHorizontal: 12,
      borderRadius: 8,
      overflow: "hidden",
      backgroundColor: "#fff",
    },
    count: {
      paddingTop: 15,
      paddingHorizontal: 15,
      fontSize: 14,
      color: globalColors.contentColor,
    },
    loading: { marginVertical: 60 },
  }),
};
