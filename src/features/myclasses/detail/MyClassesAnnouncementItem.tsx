/*
 * Shows one announcement at a time in a window one row high and glides to the next. `turn` counts
 * the steps taken: it chooses the announcement, places the rows and sets how far the column has
 * moved up. `useTurns` calls for the next step after the given wait, and a press opens the list of
 * announcements of the class.
 */
import { useState } from "react";
import { View } from "react-native";
import type { Id } from "../../../core/beans";
import { formatDateSecond } from "../../../core/dates/ranges";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { AnnouncementBean } from "../../../school/classes/myClassesBeans";
import { Glide } from "../../../ui/kit/Glide";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { useTurns } from "../../../ui/kit/useTurns";

interface Props {
  /** At least one. */
  list: readonly AnnouncementBean[];
  classId: Id;
}

const STEP = 2000;
/** The first announcement stays longer when it comes again. */
const REST = 1100;

/** The announcements to a class, which roll past one by one. */
export function MyClassesAnnouncementItem({ list, classId }: Props) {
  const [turn, setTurn] = useState(0);
  // With three announcements this holds at turns 3 and 6 but not at 0, so the first stay lasts
  // 2000 ms and the later ones 3100.
  const isFirstAgain = turn > 0 && turn % list.length === 0;
  const view = useTurns({
    isOn: list.length > 1,
    turn,
    wait: isFirstAgain ? REST + STEP : STEP,
    // The count isn't wrapped at the end of the list, so the step from the last announcement to
    // the first glides in the same direction as the others.
    takeNext: () => setTurn(turn + 1),
  });
  // Rows are placed and moved by the same height. At turn 2 the row lies at twice the height and
  // the column is moved up by as much, which puts it in the window.
  const { height } = styles.row;
  return (
    <Touchable
      ref={view}
      style={styles.window}
      onPress={() => routeTo("myClassAnnoucement", { id: classId })}
    >
      <Glide y={-turn * height} duration={400}>
        {[turn - 1, turn].map((at) => {
          // With three announcements, turn 0 finds nothing at -1 and draws a single row. From turn
          // 1 to 2, row 1 keeps its key while the row with key 0 moves below it as row 2.
          const announcement = list[at % list.length];
          // The row that has rolled past shows the next announcement, below the other one.
          return announcement ? (
            <View key={at % 2} style={[styles.row, { top: at * height }]} aria-hidden={at !== turn}>
              <Row data={announcement} />
            </View>
          ) : null;
        })}
      </Glide>
    </Touchable>
  );
}

const Row = ({ data: { title, created_at } }: { data: AnnouncementBean }) => (
  <>
    <Image picture="module_myclasses_notice_ic" style={styles.icon} />
    <Text style={styles.title} numberOfLines={1}>
      {title}
    </Text>
    <Text style={styles.day}>{formatDateSecond(created_at, "yyyy/MM/dd")}</Text>
  </>
);

const styles = ScaledStyleSheet.create({
  window: {
    height: 44,
    marginTop: 12,
    marginHorizontal: 12,
    overflow: "hidden",
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  row: {
    ...globalStyles.rowItemCenter,
    position: "absolute",
    left: 0,
    right: 0,
    gap: 8,
    height: 44,
    paddingHorizontal: 12,
  },
  icon: { width: 18, height: 18 },
  title: { flex: 1, fontSize: 14, color: globalColors.titleColor },
  day: { fontSize: 12, color: globalColors.quietColor },
});
