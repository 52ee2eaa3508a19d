/*
 * Shows live lessons as a strip of small cards with picture, title and number of viewers, each
 * opening `courseDetail`. `StatePill` lies on the picture as a child of `Cover`. It works out the
 * state from the lesson itself and takes its colours from `COLORS` and its wording from a table
 * built on each render.
 */
import { schoolTime } from "../../core/dates/format";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { OpenClassBean, OpenClassesBean } from "../../school/course/courseBeans";
import { GradientView } from "../kit/GradientView";
import { Image } from "../kit/Image";
import { SvlTextView } from "../kit/SvlTextView";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { CardStrip } from "./CardStrip";
import { Cover } from "./Cover";
import { type LiveState, liveStateOf } from "./liveState";

/** Public live lessons under their pictures. */
export default function OpenClassTwoListView({ data }: { data: OpenClassesBean }) {
  return (
    <CardStrip items={data.list} gap={15.5} isFloor>
      {(lesson) => (
        <Touchable
          activeOpacity={1}
          style={styles.card}
          onPress={() => routeTo("courseDetail", { id: lesson.id })}
        >
          <Cover url={lesson.cover_img} style={styles.cover}>
            <StatePill lesson={lesson} />
          </Cover>
          <SvlTextView
            text={lesson.title}
            numberOfLines={2}
            ellipsizeMode="tail"
            style={styles.title}
          />
          <Text style={styles.viewers}>{`${lesson.browse_num}人观看`}</Text>
        </Touchable>
      )}
    </CardStrip>
  );
}

/**
 * `GradientView` takes a list of colours, so a plain pill names the same one twice.
 */
const COLORS: Record<LiveState, string[]> = {
  waiting: ["#FF7940", "#FF7940"],
  live: ["#FD653A", "#FD452F"],
  over: ["#b3b3b3", "#b3b3b3"],
};

function StatePill({ lesson }: { lesson: OpenClassBean }) {
  const state = liveStateOf(lesson);
  // A lesson without a state keeps its picture bare, and the lookups below can rely on a valid
  // key.
  if (!state) return null;
  // All three texts are built before one is chosen, so the start date is formatted for live and
  // finished lessons too. It is shown only while waiting, for example as 05-01 19:30开始.
  const texts = {
    waiting: schoolTime(lesson.start_play_date, "MM-dd hh:mm开始"),
    live: "直播中",
    over: "已结束",
  };
  // The icon belongs to the live state alone; the other two show just their text.
  return (
    <GradientView colors={COLORS[state]} angle={270} style={styles.pill}>
      {state === "live" ? (
        <Image picture="module_course_ic_live_inprogress" style={styles.icon} />
      ) : null}
      <Text style={styles.state}>{texts[state]}</Text>
    </GradientView>
  );
}

/**
 * `borderRadius: 0` clears the corners set by `Cover`, and the two upper ones are then rounded on
 * their own. The pill repeats that 6 at its upper left to follow the picture. Two lines of 20 make
 * up the title's fixed height, which keeps the viewers level across cards.
 */
const styles = ScaledStyleSheet.create({
  card: { width: 144 },
  cover: {
    width: 144,
    height: 96,
    borderRadius: 0,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
  },
  pill: {
    position: "absolute",
    top: 0,
    left: 0,
    height: 18,
    flexDirection: "row",
    alignItems: "center",
    gap: 3,
    paddingHorizontal: 6,
    borderTopLeftRadius: 6,
    borderBottomRightRadius: 6,
  },
  icon: { width: 11, height: 11 },
  state: { fontSize: 10, color: "#fff" },
  title: {
    height: 40,
    marginTop: 8,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  viewers: { marginTop: 4, fontSize: 12, color: globalColors.quietColor },
});
