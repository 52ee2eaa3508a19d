/*
 * Lays out an entry of the calendar's day: a badge in the upper left corner, the times in a narrow
 * column, and the caller's content beside them. It keeps no state and calculates nothing; the
 * caller passes finished texts. Abroad, a line below the times says that they are Beijing's.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { isAbroad } from "../../core/dates/format";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { PressableCard } from "../kit/PressableCard";
import { Text } from "../kit/Text";

interface Props {
  /** The entry's state, in the card's corner. */
  badge: string;
  /**
   * Without effect once `isOver` is set, since the badge is grey then.
   */
  badgeColor?: string;
  /**
   * Puts a moving sign before the badge's text, so it needs a `badge` that is not empty to be
   * seen.
   */
  isRunning?: boolean;
  /** "09:00" at the school. */
  start: string;
  /**
   * Written like `start`, and shown below it.
   */
  end: string;
  /** Over: the card steps back. */
  isOver?: boolean;
  onPress?: () => unknown;
  children: ReactNode;
}

/** Something that a day of the calendar holds, beside its time. */
export const DayCard = ({
  badge,
  badgeColor = globalColors.mainTextColor,
  isRunning = false,
  start,
  end,
  isOver = false,
  onPress,
  children,
}: Props) => (
  <PressableCard style={[styles.card, isOver && styles.over]} onPress={onPress}>
    {badge ? (
      <View style={[styles.badge, isOver && styles.badgeOver]}>
        {isRunning ? (
          <Image picture="module_study_ic_course_live_loading" style={styles.running} />
        ) : null}
        <Text style={[styles.badgeText, { color: isOver ? GREY : badgeColor }]}>{badge}</Text>
      </View>
    ) : null}
    <View style={styles.row}>
      <View style={styles.times}>
        <Text style={[styles.start, isOver && styles.faded]}>{start}</Text>
        <Text style={styles.end}>{end}</Text>
        {isAbroad() ? <Text style={styles.place}>北京时间</Text> : null}
      </View>
      <View style={styles.divider} />
      <View style={globalStyles.flex}>{children}</View>
    </View>
  </PressableCard>
);

/**
 * The component above may use this, as it runs only after the module has loaded. The styles below
 * read it while loading, so it must stay above them.
 */
const GREY = globalColors.quietColor;

/**
 * The badge is positioned absolutely and takes no room itself: the card's top padding of 32 leaves
 * space for its height of 22, also when there is none. `overflow` cuts the badge to the card's
 * round corner.
 */
const styles = ScaledStyleSheet.create({
  card: {
    flexGrow: 1,
    marginHorizontal: 12,
    marginTop: 12,
    paddingTop: 32,
    paddingBottom: 14,
    paddingRight: 14,
    borderRadius: 8,
    overflow: "hidden",
    backgroundColor: "#fff",
  },
  over: { backgroundColor: "rgba(255,255,255,0.7)" },
  badge: {
    ...globalStyles.rowItemCenter,
    position: "absolute",
    top: 0,
    left: 0,
    height: 22,
    paddingHorizontal: 10,
    borderBottomRightRadius: 8,
    backgroundColor: globalColors.mainColorLight1,
  },
  badgeOver: { backgroundColor: globalColors.supportLightColor },
  running: { width: 12, height: 12, marginRight: 4 },
  badgeText: { fontSize: 12 },
  row: { flexDirection: "row" },
  times: { width: 68, alignItems: "center", gap: 6 },
  start: { fontSize: 16, lineHeight: 22, fontWeight: "bold", color: globalColors.titleColor },
  faded: { color: GREY },
  end: { fontSize: 13, color: GREY },
  place: { fontSize: 11, color: GREY },
  divider: { width: 1, marginRight: 14, backgroundColor: globalColors.splitLine },
});
