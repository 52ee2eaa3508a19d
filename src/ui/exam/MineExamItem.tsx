/*
 * Draws an exam of the learner, either as a card in a list of exams or as an entry among the
 * lessons of a day. Both forms take their wording and colour from `examState` and share the line
 * of sizes, the entry window and the buttons. The list card adds the score, the time it was handed
 * in and the course it comes from. Everything is derived from the exam on each render, without
 * state; presses route to the detail or the report, or open the condition sheet.
 */
import { View } from "react-native";
import { formatInBeijing, formatTime, schoolHours } from "../../core/dates/format";
import { getExamTimeRange, keepMoments } from "../../core/dates/ranges";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { YesOrNoEnum } from "../../school/common/constants";
import type { MineExamBean } from "../../school/exam/examBeans";
import { isFinished, RuleStatusEnum, TestStatusEnum } from "../../school/exam/examVocabulary";
import { scoreText } from "../../school/practise/formatters";
import { Button } from "../kit/Button";
import { Image } from "../kit/Image";
import { TagText } from "../kit/TagText";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { DayCard } from "../study/DayCard";
import { showCondition } from "./examEntry";

interface Props {
  /**
   * Passed on whole to the parts below, which read the raw fields themselves; times are numbers
   * with 0 for none.
   */
  data: MineExamBean;
  /** Among the lessons of a day; otherwise in a list of exams. */
  isFromCalender?: boolean;
  /** One that anybody may sign up for. */
  isPublic?: boolean;
}

/** An exam of the learner. */
export const MineExamItem = ({ data, isFromCalender = false, isPublic = false }: Props) =>
  isFromCalender ? <DayExam exam={data} /> : <ExamCard exam={data} isPublic={isPublic} />;

/**
 * `StateTag` appends two hex digits to the colour it gets, so those that `examState` returns have
 * to be six-digit hex; a colour name or an rgb() text would become invalid there.
 */
const [GREEN, RED, GREY, AMBER, ORANGE] = [
  "#137333",
  "#C5221F",
  globalColors.quietColor,
  "#7A5B00",
  globalColors.mainTextColor,
];

/** What the card says of the exam, and in which colour. */
export function examState(exam: MineExamBean): { text: string; color: string } {
  // The order of the tests below decides: a finished exam is judged by its score, even if it has
  // also expired.
  const { test_status, test_status_name } = exam;
  if (isFinished(test_status)) {
    // Reaching the pass score is enough: with 60 to pass, 59 reads "未通过" and 60 reads "已通过".
    return exam.get_score < exam.pass_score
      ? { text: "未通过", color: RED }
      : { text: "已通过", color: GREEN };
  }
  // Has to come before the expiry test, or an exam that was handed in and awaits marking would
  // read "已过期" as soon as its time is over.
  if (test_status === TestStatusEnum.WaitingReview) return { text: test_status_name, color: AMBER };
  if (exam.has_expired === YesOrNoEnum.YES) return { text: "已过期", color: GREY };
  // What is left has neither ended nor expired; it keeps the name of its status, in red while it
  // is being taken.
  return { text: test_status_name, color: test_status === TestStatusEnum.Doing ? RED : ORANGE };
}

/**
 * The score is drawn in a seal laid over the top right corner, outside the flow, so the facts
 * beside it get padding of their own whenever it shows.
 */
function ExamCard({ exam, isPublic }: { exam: MineExamBean; isPublic: boolean }) {
  const { text, color } = examState(exam);
  // This rule hides the state tag as well as the score, since "已通过" or "未通过" would give the result
  // away.
  const isShown = exam.show_answer_rule === RuleStatusEnum.Show;
  // The score also needs a finished exam; one waiting for review shows its tag but no seal.
  const hasScore = isShown && isFinished(exam.test_status);
  return (
    <View style={styles.card}>
      <View style={styles.facts}>
        <View style={hasScore && styles.besideScore}>
          <TagText
            lineHeight={styles.title.lineHeight}
            style={styles.title}
            tags={[isShown && <StateTag key="state" text={text} color={color} />]}
          >
            {exam.test_title}
          </TagText>
          <Size exam={exam} />
          {exam.test_status > 0 ? (
            <Text style={styles.fact}>交卷时间：{formatTime(exam.submit_time)}</Text>
          ) : null}
        </View>
        <Text style={styles.fact}>考试时间：{heldAt(exam)}</Text>
      </View>
      <EntryWindow exam={exam} />
      <View style={styles.foot}>
        {!isPublic && exam.allot_type === 1 ? (
          <View style={styles.source}>
            <Text style={styles.sourceText}>来自课程《</Text>
            <Touchable style={styles.courses} onPress={() => showCondition(0, exam)}>
              <Text style={styles.course} numberOfLines={1}>
                {exam.course_titles}
              </Text>
            </Touchable>
            <Text style={styles.sourceText}>》</Text>
          </View>
        ) : null}
        <Buttons exam={exam} />
      </View>
      {hasScore ? (
        <View style={styles.seal}>
          <Image picture="module_practise_exam_score" style={styles.sealPicture} />
          <Text style={styles.score}>{scoreText(exam.get_score)}</Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * Unlike the list card, this one shows the state as a badge without looking at `show_answer_rule`.
 */
function DayExam({ exam }: { exam: MineExamBean }) {
  const { text, color } = examState(exam);
  const { live_time } = exam;
  // "09:00-10:30" gives the start "09:00" and the end "10:30". Without a hyphen the empty array
  // lets both defaults apply, so the card reads "--" twice. `live_time` itself has to be a string.
  const [start = "--", end = "--"] = live_time.includes("-") ? live_time.split("-") : [];
  return (
    <DayCard badge={text} badgeColor={color} start={start} end={end}>
      <View style={styles.dayTitle}>
        <Text style={styles.kind}>考试</Text>
        <Text style={styles.dayName} numberOfLines={1}>
          {exam.test_title}
        </Text>
      </View>
      <Size exam={exam} />
      <EntryWindow exam={exam} />
      <View style={styles.dayFoot}>
        <Buttons exam={exam} />
      </View>
    </DayCard>
  );
}

/**
 * The added 1A is the alpha channel, 26 of 255, which makes the background a tint of about 10% of
 * the text colour.
 */
const StateTag = ({ text, color }: { text: string; color: string }) => (
  <View style={[styles.tag, { backgroundColor: `${color}1A` }]}>
    <Text style={[styles.tagText, { color }]}>{text}</Text>
  </View>
);

/**
 * `time` is in seconds: 5400 reads "90分钟", and 0 reads "不限制". The quotient isn't rounded, so 90
 * seconds would read "1.5分钟".
 */
const Size = ({ exam: { time, total_ques_num, score } }: { exam: MineExamBean }) => (
  <View style={styles.size}>
    <Text style={styles.sizeText}>答卷时长：{time ? `${time / 60}分钟` : "不限制"}</Text>
    <View style={styles.bar} />
    <Text style={styles.sizeText}>{total_ques_num}道题</Text>
    <View style={styles.bar} />
    <Text style={styles.sizeText}>{score}分</Text>
  </View>
);

const moment = (time: number) => formatInBeijing(time, "yyyy.MM.dd hh:mm");

/**
 * `start_time` only decides whether the exam has a set time at all; the bounds printed are the
 * `access_` ones. An end of 0 reads "--", which leaves the range open.
 */
function heldAt({ start_time, access_start_time, access_end_time }: MineExamBean): string {
  if (!start_time) return "长期";
  const start = access_start_time ? moment(access_start_time) : access_start_time;
  const end = access_end_time > 0 ? moment(access_end_time) : "--";
  return keepMoments(schoolHours(`${start} ~ ${end}`));
}

/**
 * Here the two pairs of times change roles: `access_start_time` only decides whether the band
 * appears, and `start_time` and `end_time` are printed. Without an end the range is built by hand
 * and closes with "--", as `getExamTimeRange` is called only when both ends are to be shown.
 */
function EntryWindow({ exam }: { exam: MineExamBean }) {
  const { test_time_type, access_start_time, start_time, end_time } = exam;
  if (test_time_type !== 1 || !access_start_time) return null;
  return (
    <View style={styles.band}>
      <Text style={styles.bandText}>
        允许进入时间：
        {end_time
          ? keepMoments(getExamTimeRange(start_time, end_time))
          : schoolHours(`${formatInBeijing(start_time, "yyyy/MM/dd hh:mm")} ~ --`)}
      </Text>
    </View>
  );
}

/**
 * A status of the exam itself, apart from `test_status`, which tells how far the learner's attempt
 * has got.
 */
const CLOSED = 3;

/** A closed exam opens only for learners who have a report of it, if the school allows that. */
const canOpen = ({ status, view_exam, report_title }: MineExamBean) =>
  status !== CLOSED || (view_exam === 1 && report_title !== "");

function Buttons({ exam }: { exam: MineExamBean }) {
  // Either field is enough for the report button, but the route takes its id from
  // `current_report_id` alone.
  const { id, report_button, current_report_id } = exam;
  // The button stays pressable for an exam that `canOpen` turns down; the press then leads to the
  // empty page instead of the detail.
  const open = () =>
    canOpen(exam) ? routeTo("practiseExamDetail", { id }) : routeTo("practiseEmpty");
  return (
    <View style={styles.buttons}>
      <Button type="ghost" size="small" fontStyle={styles.dark} onPress={open}>
        查看详情
      </Button>
      {report_button > 0 || current_report_id ? (
        <Button
          type="primary"
          size="small"
          onPress={() => routeTo("practiseExamReport", { id: current_report_id })}
        >
          查看报告
        </Button>
      ) : null}
    </View>
  );
}

/**
 * The sizes of the seal hang together: it is 80 wide and stands 14 from the card's edge, the same
 * as the card's side padding, so the 84 of `besideScore` leaves a gap of 4 between text and seal.
 * Change one and the others have to follow.
 */
const styles = ScaledStyleSheet.create({
  card: {
    flexGrow: 1,
    marginHorizontal: 12,
    marginTop: 12,
    paddingTop: 16,
    paddingHorizontal: 14,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  facts: { flexGrow: 1 },
  besideScore: { paddingRight: 84 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: "bold", color: globalColors.titleColor },
  tag: {
    height: 18,
    justifyContent: "center",
    marginRight: 6,
    paddingHorizontal: 6,
    borderRadius: 3,
  },
  tagText: { fontSize: 11 },
  size: { ...globalStyles.rowItemCenter, flexWrap: "wrap", marginTop: 8 },
  sizeText: { fontSize: 12, lineHeight: 18, color: GREY },
  bar: { width: 1, height: 11, marginHorizontal: 8, backgroundColor: globalColors.splitLineDark },
  fact: { marginTop: 6, fontSize: 12, lineHeight: 18, color: GREY },
  band: {
    marginTop: 10,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: globalColors.mainColorLight1,
  },
  bandText: { fontSize: 12, lineHeight: 18, color: ORANGE },
  foot: {
    ...globalStyles.rowItemCenter,
    minHeight: 50,
    marginTop: 14,
    borderTopWidth: 1,
    borderTopColor: globalColors.splitLine,
  },
  source: { ...globalStyles.rowItemCenter, flexShrink: 1, marginRight: 8 },
  sourceText: { flexShrink: 0, fontSize: 12, color: GREY },
  courses: { flexShrink: 1, maxWidth: 100 },
  course: { fontSize: 12, color: ORANGE },
  buttons: { flexDirection: "row", gap: 10, marginLeft: "auto" },
  dark: { color: ORANGE },
  seal: { ...globalStyles.center, position: "absolute", top: 12, right: 14, width: 80, height: 56 },
  sealPicture: { position: "absolute", width: 80, height: 56 },
  score: { marginBottom: 14, fontSize: 28, fontWeight: "bold", color: "#F2554A" },
  dayTitle: { ...globalStyles.rowItemCenter, gap: 6 },
  kind: {
    paddingHorizontal: 5,
    borderRadius: 3,
    overflow: "hidden",
    fontSize: 11,
    lineHeight: 18,
    color: "#fff",
    backgroundColor: "#C2410C",
  },
  dayName: { ...globalStyles.cardTitle, flex: 1 },
  dayFoot: { marginTop: 12 },
});
