/*
 * Draws a titled row with two time pickers, one for each end of a `DayTimes`. The owner holds the
 * times: a pick copies them with one end changed and hands the copy to `onChange`, and the row
 * shows it once it comes back as `times`.
 */
import { View } from "react-native";
import { format, isAbroad } from "../../core/dates/format";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { SvlDatePicker } from "../form/SvlDatePicker";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";

/** Two times of day, "HH:mm"; empty where none is picked. */
export interface DayTimes {
  startTime: string;
  endTime: string;
}

export const NO_TIMES: DayTimes = { startTime: "", endTime: "" };

interface Props {
  title: string;
  times: DayTimes;
  onChange: (times: DayTimes) => void;
}

/**
 * The first of each pair is a key of `DayTimes`; `as const` keeps it a literal, so that
 * `times[end]` type-checks. The order is the one on screen, with a dash before the second.
 */
const LABELS = [
  ["startTime", "开始时间"],
  ["endTime", "结束时间"],
] as const;

/**
 * The given time on today's date. "09:30" becomes hour 9 and minute 30; an empty time splits into
 * one empty string, which `Number` turns into 0, so the value is 00:00.
 */
const momentOf = (time: string) => {
  const [hour = 0, minute = 0] = time.split(":").map(Number);
  return new Date(new Date().setHours(hour, minute, 0, 0));
};

/** Asks for a start and an end within a day. */
export const TimeWindow = ({ title, times, onChange }: Props) => (
  <View style={styles.row}>
    <View style={styles.head}>
      <Text style={styles.title}>{title}</Text>
      {isAbroad() ? <Text style={styles.place}>北京时间</Text> : null}
    </View>
    {LABELS.map(([end, label], index) => (
      <View key={end} style={styles.half}>
        {index > 0 ? <Text style={styles.dash}>-</Text> : null}
        <SvlDatePicker
          mode="time"
          label={label}
          value={momentOf(times[end])}
          onChange={(moment) => onChange({ ...times, [end]: format(moment, "hh:mm") })}
        >
          <View style={styles.field}>
            <Text style={[styles.time, !times[end] && styles.empty]}>{times[end] || label}</Text>
            <Image picture="module_study_course_item_time" style={styles.clock} />
          </View>
        </SvlDatePicker>
      </View>
    ))}
  </View>
);

/**
 * `empty` changes only the colour of `time`, as it comes later in the list of styles.
 */
const styles = ScaledStyleSheet.create({
  row: { ...globalStyles.rowItemCenter, marginTop: 20 },
  head: { marginRight: 12 },
  title: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  half: { ...globalStyles.rowItemCenter },
  dash: { marginHorizontal: 8, color: globalColors.quietColor },
  field: {
    ...globalStyles.rowItemBetweenCenter,
    width: 112,
    height: 34,
    paddingHorizontal: 12,
    borderRadius: 17,
    backgroundColor: globalColors.backgroundColor,
  },
  time: { fontSize: 13, color: globalColors.titleColor },
  place: { fontSize: 11, color: globalColors.quietColor },
  empty: { color: globalColors.quietColor },
  clock: { width: 14, height: 14 },
});
