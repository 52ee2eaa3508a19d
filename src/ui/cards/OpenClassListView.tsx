/*
 * Shows live lessons as a strip of wide cards that open `courseDetail`. For each card
 * `liveStateOf` yields a state, and that state is the key into `LOOKS`, which supplies the pill's
 * colours, icon and text as well as the pattern for the time. `timeText` picks the date that suits
 * the state and formats it with that pattern.
 */
import { View } from "react-native";
import { schoolTime } from "../../core/dates/format";
import type { PictureKey } from "../../core/pictures/images";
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

/** Public live lessons, each with its teacher. */
export default function OpenClassListView({ data }: { data: OpenClassesBean }) {
  return (
    <CardStrip items={data.list} gap={12.5}>
      {(lesson) => <OpenClass lesson={lesson} />}
    </CardStrip>
  );
}

function OpenClass({ lesson }: { lesson: OpenClassBean }) {
  // Undefined for an empty list. The card then has no name, and the pale square of `Cover` in
  // place of the avatar.
  const teacher = lesson.teachers_list[0];
  // May be empty, and then there is no pill and the time is an empty text. `LOOKS` must not be
  // read before this check.
  const state = liveStateOf(lesson);
  return (
    <Touchable
      activeOpacity={1}
      style={styles.card}
      onPress={() => routeTo("courseDetail", { id: lesson.id })}
    >
      <View style={styles.column}>
        <SvlTextView
          text={lesson.title}
          numberOfLines={2}
          ellipsizeMode="tail"
          style={styles.title}
        />
        <View style={styles.line}>
          <Text style={styles.teacher} numberOfLines={1}>
            {teacher?.teacher_name}
          </Text>
          {state ? <StatePill {...LOOKS[state]} /> : null}
        </View>
        <Text style={styles.time} numberOfLines={1}>
          {state ? timeText(lesson, state) : ""}
        </Text>
      </View>
      <Cover url={teacher?.teacher_avatar} style={styles.avatar} />
    </Touchable>
  );
}

/**
 * Keyed by `LiveState`, so a new state doesn't compile until it has an entry here. The space
 * before each text keeps it off the icon, as the pill has no gap. `time` is a pattern with its
 * wording built in: a lesson that is over formats `end_play_date` with the one ending in 结束直播.
 */
const LOOKS: Record<LiveState, { colors: string[]; icon: PictureKey; text: string; time: string }> =
  {
    waiting: {
      colors: ["#24CAF3", "#40E2DC"],
      icon: "module_course_ic_live_un_start",
      text: " 未开始",
      time: "MM月dd日 hh:mm开始直播",
    },
    live: {
      colors: ["#f8a637", "#edbc40"],
      icon: "module_course_ic_live_inprogress",
      text: " 直播中",
      time: "MM月dd日 hh:mm正在直播",
    },
    over: {
      colors: ["#b3b3b3", "#b3b3b3"],
      icon: "module_course_ic_live_end",
      text: " 已结束",
      time: "MM月dd日 hh:mm结束直播",
    },
  };

/** The end of what is over, the start of all others. */
const timeText = ({ start_play_date, end_play_date }: OpenClassBean, state: LiveState) =>
  schoolTime(state === "over" ? end_play_date : start_play_date, LOOKS[state].time);

/**
 * Takes the parts of a `LOOKS` entry. The caller spreads the whole entry, so `time` arrives too
 * and is ignored.
 */
const StatePill = ({ colors, icon, text }: (typeof LOOKS)[LiveState]) => (
  <GradientView colors={colors} angle={270} style={styles.pill}>
    <Image picture={icon} style={styles.icon} />
    <Text style={styles.state}>{text}</Text>
  </GradientView>
);

/**
 * The avatar fills the card's height of 104 and leaves 190 of 294 to the column, or 166 inside its
 * padding. The right margin of -10 on `time` stretches that to 176, its `maxWidth`, so these
 * figures belong together. The automatic margin of `line` moves it and the time to the bottom.
 */
const styles = ScaledStyleSheet.create({
  card: {
    width: 294,
    height: 104,
    flexDirection: "row",
    borderRadius: 5,
    overflow: "hidden",
    backgroundColor: "#fff",
  },
  column: { flex: 1, paddingHorizontal: 12, paddingVertical: 10 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: "bold", color: globalColors.titleColor },
  line: { marginTop: "auto", flexDirection: "row", alignItems: "center", gap: 8 },
  teacher: { maxWidth: 75, fontSize: 12, color: globalColors.contentColor },
  pill: {
    height: 17,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 6,
    borderRadius: 9,
  },
  icon: { width: 9, height: 9 },
  state: { fontSize: 11, color: "#fff" },
  // Abroad it also says that the hours are Beijing's, and needs the whole width.
  time: {
    marginTop: 4,
    marginRight: -10,
    maxWidth: 176,
    fontSize: 11,
    color: globalColors.quietColor,
  },
  avatar: { width: 104, height: 104, borderRadius: 0 },
});
