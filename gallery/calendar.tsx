/*
 * Builds several calendar screens from one Screen component over a made-up timetable, filled once
 * when the module loads. The chosen day lives in Screen's state: CalendarProvider reports a
 * change, Screen stores it and hands it back as the date, and the list below looks up that day's
 * lessons. The variants differ in the inputs they lay over Screen's defaults.
 */
import { type ComponentProps, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CalendarProvider } from "../src/ui/calendar/CalendarProvider";
import { addDays, dateOf, schoolToday } from "../src/ui/calendar/calendarDates";
import { ExpandableCalendar, HEADER_HEIGHT } from "../src/ui/calendar/ExpandableCalendar";
import type { MarkedDates } from "../src/ui/calendar/Week";
import { Text } from "../src/ui/kit/Text";
import type { Family } from "./frame/shelves";

const fromToday = (days: number) => addDays(dateOf(schoolToday()), days);

/** Lessons on Tuesdays, Thursdays and Saturdays, an exam now and then. */
const lessons: Record<string, string[]> = {};
// Days count from today, -60 to 89, so there are lessons on both sides of today whenever the
// module is loaded.
for (let day = -60; day < 90; day++) {
  const { dateString, timestamp } = fromToday(day);
  // Read in UTC, so the weekday got from a timestamp does not shift with the device's time zone.
  const weekday = new Date(timestamp).getUTCDay();
  if (weekday === 2)
    lessons[dateString] = ["19:00  高一数学：函数的单调性", "20:30  英语写作训练营"];
  if (weekday === 4) lessons[dateString] = ["19:30  物理实验课：牛顿第二定律"];
  // Saturdays are seven days apart and 7 % 3 is 1, so every third one has no exam. Negative
  // offsets work too: -7 % 3 is -1, which is truthy.
  if (weekday === 6 && day % 3) lessons[dateString] = ["09:00  语文月考", "14:00  古诗文精读"];
}
const markedDates: MarkedDates = Object.fromEntries(
  Object.keys(lessons).map((date) => [date, { marked: true }]),
);
/**
 * Without "as const" the weights would widen to string.
 */
const theme = {
  todayBackgroundColor: "rgba(241, 141, 0, 0.1)",
  textDayFontWeight: "400",
  textMonthFontWeight: "500",
} as const;

/** A list of lessons below a calendar, as the app's screens have it. */
function Screen({
  showTodayButton,
  ...inputs
}: ComponentProps<typeof ExpandableCalendar> & { showTodayButton?: boolean }) {
  const [date, setDate] = useState(schoolToday());
  const [log, setLog] = useState("");
  // The inputs are spread last, so a variant can undo a default, as hideKnob={false} does.
  const calendar = (
    <ExpandableCalendar
      firstDay={1}
      monthFormat="yyyy年MM月"
      hideKnob
      allowShadow={false}
      markedDates={markedDates}
      theme={theme}
      {...inputs}
    />
  );
  return (
    <CalendarProvider
      date={date}
      showTodayButton={showTodayButton}
      onDateChanged={(next, source) => {
        setDate(next);
        // Newest first; the updater form keeps both entries when a day and a month change are
        // reported together.
        setLog((before) => `${next} ${source}\n${before}`);
      }}
      onMonthChange={(next, source) =>
        setLog((before) => `month ${next.dateString} ${source}\n${before}`)
      }
    >
      {inputs.disablePan === false ? <View style={styles.band} /> : null}
      {calendar}
      <ScrollView style={styles.list}>
        {(lessons[date] ?? ["暂无课程安排"]).map((lesson) => (
          <Text key={lesson} style={styles.lesson}>
            {lesson}
          </Text>
        ))}
        <Text testID="log" style={styles.log}>
          {log}
        </Text>
      </ScrollView>
    </CalendarProvider>
  );
}

const Folding = () => <Screen disablePan={false} />;
const Paging = () => <Screen />;
const WithTodayButton = () => <Screen showTodayButton hideKnob={false} allowShadow />;
/**
 * Fifteen days can be chosen, today in the middle.
 */
const WithinTwoWeeks = () => (
  <Screen
    disablePan={false}
    hideKnob={false}
    initialPosition="closed"
    minDate={fromToday(-7).dateString}
    maxDate={fromToday(7).dateString}
  />
);
const Vertical = () => <Screen horizontal={false} disablePan={false} />;

const styles = StyleSheet.create({
  band: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    height: HEADER_HEIGHT,
    backgroundColor: "#ffe2bf",
  },
  list: { flex: 1 },
  lesson: { padding: 15, marginTop: 1, backgroundColor: "#fff", fontSize: 15, color: "#333" },
  log: { padding: 15, fontSize: 11, color: "#999" },
});

export default { Folding, Paging, WithTodayButton, WithinTwoWeeks, Vertical } satisfies Family;
