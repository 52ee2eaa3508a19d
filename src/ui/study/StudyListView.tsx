/*
 * Draws one course of the learner's list as a card: title, lessons, progress, validity and, in the
 * hidden list, a button to take it back. StudyListView works out from the order and the class
 * whether the course is void, and hands that on to Progress, while the void stamp is drawn by the
 * card itself. Lessons, Progress and Validity read the same course and return null when they have
 * nothing to say, so that no empty line with its margin is left. The state of the card is kept in
 * TakeBack, which remembers the course whose request has been sent.
 */
import { useState } from "react";
import { View } from "react-native";
import { getTimeRange } from "../../core/dates/ranges";
import { showConfirm } from "../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { ClassesHelper } from "../../school/classes/ClassesHelper";
import { YesOrNoExEnum } from "../../school/common/constants";
import {
  haveExpriateStudyCourse,
  isAudio,
  isDoubleTeacher,
  isFace,
  isLive,
  isVideo,
} from "../../school/course/courseLabels";
import { StudyApi, type StudyListKind } from "../../school/study/StudyApi";
import type { CourseList } from "../../school/study/studyBeans";
import { Image } from "../kit/Image";
import { ProgressBar } from "../kit/ProgressBar";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { useErrand } from "../kit/useErrand";
import { rateText } from "./rates";

interface Props {
  data: CourseList;
  /** The list that the card stands in; hidden courses can be taken back. */
  type?: StudyListKind;
  onPress: () => void;
  /**
   * Runs once the request of the take-back button has ended; it is used in the hidden list alone.
   */
  candleCourseCallBack?: () => void;
  /** In the list of a class the card shows the whole title, and lives as long as the class. */
  isClassCourse?: boolean;
  /**
   * Without it the order alone decides whether the card is void.
   */
  classInfo?: { valid_type: number; valid_end_time: number };
}

/** A course that the learner owns. */
export function StudyListView({
  data,
  type,
  onPress,
  candleCourseCallBack,
  isClassCourse = false,
  classInfo,
}: Props) {
  // Stays undefined when no classInfo is given, which counts as no valid class in the next step.
  const isClassValid =
    classInfo && !ClassesHelper.checkValidClass(classInfo.valid_type, classInfo.valid_end_time);
  // Both must hold: a course without an order still isn't void while the class that brings it is
  // valid.
  const isVoid = data.is_buy_order === YesOrNoExEnum.NO && !isClassValid;
  return (
    <View style={styles.card}>
      <Touchable style={styles.content} onPress={onPress}>
        {data.class && !isClassCourse ? <ClassTag name={data.class.name} /> : null}
        <Text style={styles.title} numberOfLines={isClassCourse ? undefined : 1}>
          {data.title}
        </Text>
        <Lessons data={data} />
        <Progress data={data} isVoid={isVoid} />
        <Validity data={data} />
        {isVoid ? (
          <Image picture="module_study_course_ic_invalid" style={styles.stamp} alt="已失效" />
        ) : null}
      </Touchable>
      {type === "hidden" ? <TakeBack data={data} onDone={candleCourseCallBack} /> : null}
    </View>
  );
}

/**
 * The name is cut to one line, and the tag is left out in the list of a class, where the card
 * would repeat the class on every course.
 */
const ClassTag = ({ name }: { name: string }) => (
  <View style={styles.classTag}>
    <View style={styles.className}>
      <Text style={styles.classText} numberOfLines={1}>
        {name}
      </Text>
    </View>
    <Image picture="module_study_ic_down_arrow" style={styles.classArrow} />
  </View>
);

function Lessons({ data }: { data: CourseList }) {
  const { course_type, start_play_date, end_play_date, section_num } = data;
  // Other kinds of course get an empty range, even if the bean carries dates.
  const hasDates = isFace(course_type) || isLive(course_type) || isDoubleTeacher(course_type);
  const range = hasDates ? getTimeRange(start_play_date, end_play_date) : "";
  // Zero still counts and gives "0课时"; a negative number leaves the count out.
  const count = section_num >= 0 ? `${section_num}课时` : "";
  // With a range and 12 lessons the line reads "range | 12课时"; with one of the two the separator
  // goes, and with neither the whole line does.
  if (!range && !count) return null;
  return (
    <View style={[globalStyles.rowItemCenter, styles.line]}>
      {range ? <Image picture="module_study_course_item_time" style={styles.clock} /> : null}
      <Text style={styles.support} numberOfLines={1}>
        {[range, count].filter(Boolean).join(" | ")}
      </Text>
    </View>
  );
}

/**
 * The bar and the note of today are independent: either can stand alone, and isVoid changes just
 * the colour of the note.
 */
function Progress({ data, isVoid }: { data: CourseList; isVoid: boolean }) {
  const { course_type, progress_rate, now_course_num, today_course_num } = data;
  const hasProgress = [isLive, isAudio, isVideo, isDoubleTeacher].some((is) => is(course_type));
  // A lesson that is live comes first: with now_course_num 1 and today_course_num 3 the live text
  // shows, and the other one is not added.
  const today =
    now_course_num > 0 ? "今日有直播/正在直播" : today_course_num > 0 ? "今日有课/正在上课" : "";
  if (!hasProgress && !today) return null;
  return (
    <View style={[globalStyles.rowItemCenter, styles.line]}>
      {hasProgress ? (
        <>
          <ProgressBar rate={progress_rate} style={styles.bar} />
          <Text style={styles.support}>
            {itn("has_learned")}
            {rateText(progress_rate)}%
          </Text>
        </>
      ) : null}
      <Text style={[styles.today, isVoid && styles.todayVoid]} numberOfLines={1}>
        {today}
      </Text>
    </View>
  );
}

/**
 * Compared with valid_end_time as text, so it must match what the server sends to the letter.
 */
const FOR_EVER = "长期有效";

/**
 * An expired course is handled before the countdown, so end_days is read just for courses that
 * still run. Without an end time the line is left out.
 */
function Validity({ data: { valid_status, valid_end_time, end_days } }: { data: CourseList }) {
  if (!valid_end_time) return null;
  if (haveExpriateStudyCourse(valid_status)) {
    return (
      <Text style={[styles.support, styles.line]}>
        {valid_end_time}
        {itn("expire")}
      </Text>
    );
  }
  // The index is the number of days left: 0, 1 and 2 have words of their own. With 3 the lookup
  // finds nothing, so "3天" is shown, and the text before it changes to "还有" because 3 is above 2.
  const days = [itn("today"), "明天", "后天"];
  return (
    <Text style={[styles.support, styles.line]}>
      {valid_end_time}
      {valid_end_time === FOR_EVER ? null : (
        <>
          {end_days > 2 ? " (还有" : " ("}
          <Text style={styles.days}>{days[end_days] ?? `${end_days}天`}</Text>
          {itn("expire")})
        </>
      )}
    </Text>
  );
}

/**
 * Remembers the course object itself rather than a flag, so a card that is given a new object for
 * the same course shows the button again without any reset.
 */
function TakeBack({ data, onDone }: { data: CourseList; onDone?: () => void }) {
  // The same request once more would hide the course again. So the button is gone until the list has been renewed.
  const [sent, setSent] = useState<CourseList>();
  // Saying no in the dialog ends the errand before anything is marked or sent.
  const takeBack = useErrand(async () => {
    if (!(await showConfirm({ title: "", message: "确认要取消隐藏课程？" }))) return;
    // Set before the request starts, so the button is already gone while the answer is awaited.
    setSent(data);
    // The callback runs after a failure too, and the failure still rejects the errand.
    await StudyApi.handleMyStudy(data.course_id).finally(onDone);
  });
  // Compares by identity, not by course_id; a list that changed its beans in place would keep the
  // button away.
  if (sent === data) return null;
  return (
    <View style={styles.foot}>
      <Touchable style={styles.takeBack} onPress={takeBack}>
        <Image picture="module_study_course_recover_from_hide" style={styles.takeBackIcon} />
        <Text style={styles.takeBackText}>取消隐藏</Text>
      </Touchable>
    </View>
  );
}

/**
 * The stamp is positioned absolutely within the content, so it lies over the text in the corner
 * and takes no room from it. The foot is outside the content, so a press on it doesn't open the
 * course.
 */
const styles = ScaledStyleSheet.create({
  card: {
    flexGrow: 1,
    marginHorizontal: 12,
    marginTop: 12,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  content: { flexGrow: 1, padding: 15 },
  classTag: { alignSelf: "flex-start", maxWidth: "100%", marginBottom: 4 },
  className: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
    backgroundColor: globalColors.mainColorLight1,
  },
  classText: { fontSize: 12, color: globalColors.mainTextColor },
  classArrow: { width: 10, height: 6, marginLeft: 12, opacity: 0.6 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: "bold", color: globalColors.titleColor },
  line: { marginTop: 8 },
  support: { flexShrink: 1, fontSize: 12, lineHeight: 17, color: globalColors.quietColor },
  clock: { width: 14, height: 14, marginRight: 4 },
  bar: { width: 80, marginRight: 8 },
  today: { flex: 1, textAlign: "right", fontSize: 12, color: globalColors.contentColor },
  todayVoid: { color: globalColors.mainTextColor },
  days: { color: "#D93026" },
  stamp: { position: "absolute", top: 12, right: 12, width: 64, height: 64 },
  foot: {
    flexDirection: "row",
    justifyContent: "flex-end",
    borderTopWidth: 1,
    borderTopColor: globalColors.splitLine,
  },
  takeBack: { ...globalStyles.rowItemCenter, paddingHorizontal: 15, paddingVertical: 12 },
  takeBackIcon: { width: 16, height: 16, marginRight: 4 },
  takeBackText: { fontSize: 13, color: globalColors.contentColor },
});
