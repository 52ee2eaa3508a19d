/*
 * Shows one exam and keeps it true to the clock while it is open. The screen owns an
 * `ExamDetailStore`, whose `load` feeds `LoadedView`; the loaded exam goes to the facts and the
 * introduction, while the buttons read the store itself. A reload follows the refresh event, the
 * end of a payment, and each opening or closing that `useNextMoment` reports. An exam that was
 * taken down gives way to an empty page that leads to the learner's own exams.
 */
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useReducer, useRef, useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { readId } from "../../../core/beans";
import { getExamTimeRange, keepMoments } from "../../../core/dates/ranges";
import { schoolNow } from "../../../core/dates/timeManager";
import { isWeb } from "../../../core/platform/platform";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { YesOrNoEnum } from "../../../school/common/constants";
import type { ExamInfoBean } from "../../../school/exam/examBeans";
import { ExamDetailRefreshKey } from "../../../school/exam/examVocabulary";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import { scoreText } from "../../../school/practise/formatters";
import RichText from "../../../ui/html/RichText";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { BackFromLink, BackRoom } from "../../../ui/page/BackView";
import { EmptyPageView } from "../../../ui/page/EmptyPageView";
import { HeaderView } from "../../../ui/page/HeaderView";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";
import { type LoadedHandle, LoadedView } from "../../../ui/states/LoadedView";
import { WechatJoinView } from "../../../ui/study/WechatJoinView";
import { Dashed } from "./Dashed";
import { ExamAction } from "./ExamAction";
import { ExamDetailStore } from "./ExamDetailStore";
import { ExamPriceBlock } from "./ExamPriceBlock";

/** An exam: what it is, when it is held, what it costs, and the way into it. */
export default observer(function ExamDetailScreen(props: ScreenProps<"practiseExamDetail">) {
  const { id = 0, report_id } = globalRouter.getParams(props);
  // The initializer runs once per mounted screen, so renders share one store; making it in the
  // body would lose the loaded exam each time. Parameters that change later don't reach it.
  const [store] = useState(() => new ExamDetailStore(id, readId(report_id)));
  const page = useRef<LoadedHandle>(null);
  const { top } = useSafeAreaInsets();
  // The picture is 0.728 times as high as the page is wide, up to 360: a width of 400 gives 291.2,
  // while 500 would give 364 and is cut to 360.
  const { width } = useWindowDimensions();
  const { exam } = store;
  // The store is told first, so the buttons close by the local clock even if the reload is slow or
  // fails.
  useNextMoment(exam, () => {
    store.passMoment();
    void page.current?.renew();
  });

  // The picture is laid out absolutely and comes first, so the header and the cards are painted
  // over it. It also shows while the exam is still loading, and goes only once the exam is known
  // to be gone.
  return wrapWithBottomSafe(
    <View style={styles.page}>
      {exam && isGone(exam) ? null : (
        <Image
          picture="module_practise_ic_exam_detail"
          style={[styles.background, { height: Math.min(0.728 * width, 360) }]}
          resizeMode="stretch"
        />
      )}
      <HeaderView containerStyle={[styles.bar, { marginTop: top }]} />
      <LoadedView ref={page} load={store.load} renewOn={[ExamDetailRefreshKey, PAY_END_EVENT]}>
        {(loaded) =>
          isGone(loaded) ? (
            <EmptyPageView title="考试" onPress={() => routeTo("practiseExamMine")} />
          ) : (
            <>
              <ScrollView style={globalStyles.flex} contentContainerStyle={styles.content}>
                <Facts exam={loaded} vipType={store.vipType} />
                <Introduction exam={loaded} />
                <BackRoom />
              </ScrollView>
              <ExamAction store={store} />
            </>
          )
        }
      </LoadedView>
      <BackFromLink />
    </View>,
    undefined,
    false,
  );
});

/**
 * The `status` of an exam that was taken down. This alone doesn't empty the page: `view_exam` 2
 * does so in any case, 1 only without a report title, and other values leave the exam in view.
 */
const TAKEN_DOWN = 3;

/** An exam that was taken down may still be open to learners who have a report. */
const isGone = ({ status, view_exam, report_title }: ExamInfoBean) =>
  status === TAKEN_DOWN && (view_exam === 2 || (view_exam === 1 && report_title === ""));

/**
 * In milliseconds. `setTimeout` holds its delay in 32 bits, about 24.8 days, and a longer one
 * would fire far too early, so long waits are cut into days.
 */
const A_DAY = 86_400_000;

/**
 * Calls back when the exam opens or closes while the learner looks at it. A second after its end once more, since the
 * school counts that second as time that is left.
 */
function useNextMoment(exam: ExamInfoBean | undefined, onMoment: () => void): void {
  // Counts the timers that have fired. The effect depends on it, so the next timer is set even
  // when the exam stays the same object, as after a failed reload or a wait that was cut to a day.
  const [passed, pass] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    // Only type 1 has a time window; for the others no moment matters.
    if (exam?.test_time_type !== 1) return undefined;
    // Exam times are in seconds, waits in milliseconds. The extra 500 puts the call safely past
    // the moment. With the start in 10 s and the end in 70 s this gives 10500, 70500 and 71500,
    // and the smallest is used; moments already behind drop out.
    const waits = [exam.start_time, exam.end_time, exam.end_time + 1]
      .map((time) => (time - schoolNow()) * 1000 + 500)
      .filter((wait) => wait > 0);
    // Without this, an exam that is over would still be reloaded once a day, since the minimum
    // would fall back to `A_DAY`.
    if (waits.length === 0) return undefined;
    const act = () => {
      onMoment();
      pass();
    };
    // Timers can't wait for a month.
    const timer = setTimeout(act, Math.min(A_DAY, ...waits));
    // Keeps one timer at most: the old one goes when a new exam arrives, when the count rises, and
    // when the page closes.
    return () => clearTimeout(timer);
  }, [exam, passed]);
}

function Facts({ exam, vipType }: { exam: ExamInfoBean; vipType: number }) {
  // `time` is in seconds, so 5400 reads 90分钟, and 0 means no limit. A `ques_num` of 0 falls back
  // to `total_ques_num`.
  const { time, ques_num, total_ques_num, score } = exam;
  // Two windows are shown. The access times appear as the time of the exam; `start_time` and
  // `end_time` say when one may enter, and the timers and the store go by these.
  const hasWindows = exam.test_time_type === 1;
  const rangeOf = (start: number, end: number) => keepMoments(getExamTimeRange(start, end));
  // Once signed up, the learner no longer sees the price; it is also left out for an exam that
  // isn't public.
  const hasApplied = exam.is_apply === YesOrNoEnum.YES;
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Text style={styles.tag}>
          {exam.in_offline_test === YesOrNoEnum.YES ? "含线下考场" : "考试"}
        </Text>
        <Text style={styles.name} role="heading">
          {exam.name}
        </Text>
      </View>
      {!hasApplied && exam.is_public !== YesOrNoEnum.NO ? (
        <ExamPriceBlock exam={exam} vipType={vipType} />
      ) : null}
      <Text style={[styles.fact, styles.size]}>
        {time ? `${time / 60}分钟` : "不限制"} | {ques_num || total_ques_num}题 | {score}分
      </Text>
      <Text style={styles.fact}>
        考试时间：
        {hasWindows ? rangeOf(exam.access_start_time, exam.access_end_time) : "长期"}
      </Text>
      <Text style={styles.fact}>
        允许进入时间：{hasWindows ? rangeOf(exam.start_time, exam.end_time) : "不限制"}
      </Text>
      {exam.is_show_group === YesOrNoEnum.YES ? (
        <WechatJoinView
          title={exam.group_name}
          type={exam.group_type}
          url={exam.group_url}
          isBuy={hasApplied}
          viewStyle={styles.group}
        />
      ) : null}
    </View>
  );
}

function Introduction({ exam: { remark, info } }: { exam: ExamInfoBean }) {
  // Adds up one field over all parts: counts of 20 and 5 give 25. Without parts both totals are 0,
  // and the table has just its last row.
  const sum = (field: "count" | "score") => info.reduce((total, part) => total + part[field], 0);
  return (
    <View style={styles.card}>
      <View style={styles.title}>
        <Dashed style={globalStyles.flex} />
        <Text style={styles.titleText} role="heading">
          考试介绍
        </Text>
        <Dashed style={globalStyles.flex} />
      </View>
      <Text style={styles.section}>一、考试说明</Text>
      {remark ? <RichText nodes={remark} /> : <Text style={styles.fact}>暂无考试说明</Text>}
      <Text style={styles.section}>二、考试结构</Text>
      <View style={styles.table}>
        {info.map(({ type, label, count, score }) => (
          <Row key={type} label={`${label}题`} count={count} score={score} />
        ))}
        <Row label="合计" count={sum("count")} score={sum("score")} isLast />
      </View>
    </View>
  );
}

interface RowProps {
  label: ReactNode;
  count: number;
  /**
   * The bare number; `Row` has it formatted by `scoreText`.
   */
  score: number;
  /**
   * Marks the row of totals, which is bold, tinted and without a lower border, as the table's
   * frame closes it.
   */
  isLast?: boolean;
}

const Row = ({ label, count, score, isLast = false }: RowProps) => (
  <View style={[styles.row, isLast && styles.lastRow]}>
    <Text style={[styles.cell, isLast && styles.sum]}>{label}</Text>
    <View style={styles.divider} />
    <Text style={[styles.cell, isLast && styles.sum]}>
      {count}题（{scoreText(score)}分）
    </Text>
  </View>
);

/**
 * Two sheets merged into one object. Names must differ between them, since the scaled sheet comes
 * second and would replace an equal name.
 */
const styles = {
  ...StyleSheet.create({
    page: { flex: 1, backgroundColor: globalColors.backgroundColor },
    background: { position: "absolute", top: 0, left: 0, width: "100%" },
    bar: { backgroundColor: "transparent" },
    content: { ...column, padding: 12, gap: 12, ...(isWeb() && { paddingTop: 24 }) },
  }),
  ...ScaledStyleSheet.create({
    card: { padding: 16, borderRadius: 10, backgroundColor: "#fff" },
    heading: { alignItems: "flex-start", gap: 8 },
    tag: {
      paddingHorizontal: 6,
      borderRadius: 3,
      overflow: "hidden",
      fontSize: 12,
      lineHeight: 20,
      color: globalColors.mainTextColor,
      backgroundColor: globalColors.mainColorLight1,
    },
    name: { fontSize: 19, lineHeight: 28, fontWeight: "bold", color: globalColors.titleColor },
    size: { marginTop: 14, color: globalColors.titleColor },
    fact: { ...globalStyles.contentLine, marginTop: 8 },
    group: { marginTop: 14, backgroundColor: "#F3FAF2" },
    title: { ...globalStyles.rowItemCenter, gap: 12 },
    titleText: { fontSize: 16, fontWeight: "bold", color: globalColors.titleColor },
    section: {
      marginTop: 18,
      marginBottom: 8,
      fontSize: 15,
      fontWeight: "bold",
      color: globalColors.titleColor,
    },
    table: {
      overflow: "hidden",
      borderWidth: 1,
      borderRadius: 6,
      borderColor: globalColors.splitLine,
    },
    row: {
      flexDirection: "row",
      borderBottomWidth: 1,
      borderBottomColor: globalColors.splitLine,
    },
    lastRow: { borderBottomWidth: 0, backgroundColor: globalColors.backgroundColor },
    cell: {
      flex: 1,
      paddingVertical: 10,
      textAlign: "center",
      fontSize: 14,
      color: globalColors.contentColor,
    },
    sum: { fontWeight: "bold", color: globalColors.titleColor },
    divider: { width: 1, backgroundColor: globalColors.splitLine },
  }),
};
