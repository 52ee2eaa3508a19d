/*
 * Shows one attempt's report, with as much of the score as the school's rule allows. Loading
 * fetches the report first, because its test_id is needed to ask for the certificates and for the
 * rule. These two answers arrive in states of their own, so the page can be drawn before them and
 * changes when they come. The report itself goes two ways: to the function inside LoadedView for
 * the body, and through take to a state for the buttons at the foot.
 */
import { useIsFocused } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { aMoment } from "../../../core/aMoment";
import { type Id, readId } from "../../../core/beans";
import { formatSeconds, formatTime } from "../../../core/dates/format";
import { schoolNow } from "../../../core/dates/timeManager";
import { askTwiceForLearner } from "../../../core/http/askTwice";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { YesOrNoEnum } from "../../../school/common/constants";
import { type CertBean, takeNew } from "../../../school/course/CertificateBean";
import { ExamApi } from "../../../school/exam/ExamApi";
import type { ExamReportBean } from "../../../school/exam/examBeans";
import {
  EXAM_REPORT_KEY,
  isFinished,
  RuleStatusEnum,
  TestStatusEnum,
} from "../../../school/exam/examVocabulary";
import { globalStore } from "../../../school/globalStore";
import { scoreText } from "../../../school/practise/formatters";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { BarButton, FooterButton } from "../../../ui/page/FooterButton";
import { TitledPage } from "../../../ui/page/TitledPage";
import { AnalysisSmallCourse } from "../../../ui/question/analysis/AnalysisSmallCourse";
import { LoadedView } from "../../../ui/states/LoadedView";
import { handleCerAlertView } from "../../../ui/study/CertificateAlertView";
import { WechatJoinView } from "../../../ui/study/WechatJoinView";
import { Dashed } from "./Dashed";
import { Hint } from "./Hint";
import { PractiseRankView } from "./PractiseRankView";

/**
 * An undefined isScoreShown means that the rule isn't known yet. It hides scores as false does,
 * but must not be read as a refusal: State then says nothing at all.
 */
interface Result {
  report: ExamReportBean;
  /** Whether the school shows scores. If not, the learner only reads that the exam was handed in. */
  isScoreShown: boolean | undefined;
}

/** How an attempt went, as far as the school lets the learner know. */
export default function ExamReportScreen(props: ScreenProps<"practiseExamReport">) {
  // This is the attempt's id. The exam's own id, test_id, is known only from the loaded report.
  const { id = 0 } = globalRouter.getParams(props);
  // A state, since the buttons at the foot stand outside of the view that can be pulled down.
  const [report, setReport] = useState<ExamReportBean>();
  // Undefined until the first answer or failure. After that it is true or false, and a later
  // failure doesn't change it.
  const [isScoreShown, setScoreShown] = useState<boolean>();
  const [certificates, setCertificates] = useState<readonly CertBean[]>([]);
  // Runs on the first load and on renewals. If the report fails, the error goes to LoadedView and
  // nothing else is asked for.
  const load = async () => {
    const loaded = await ExamApi.getReport(readId(id));
    const { test_id, test_status } = loaded;
    // Asked only for a finished attempt, and not awaited, so a slow answer doesn't hold up the
    // report. A failure is dropped and leaves the earlier certificates in place.
    if (isFinished(test_status)) ExamApi.getExamCert(test_id).then(setCertificates, () => {});
    // The default parameter replaces only undefined: a first failure gives false, while a known
    // true stays true. As both outcomes are handled, this promise doesn't reject because of a
    // failed request, and the report still loads.
    const rule = askTwiceForLearner(() => ExamApi.getTestConfig(test_id)).then(
      (shown) => setScoreShown(shown === RuleStatusEnum.Show),
      // Without an answer the scores stay as they were, which is hidden at first.
      () => setScoreShown((known = false) => known),
    );
    // Waiting here lets the rule arrive together with the report, which avoids a redraw. The page
    // must still cope if it comes afterwards.
    await aMoment(rule);
    return loaded;
  };
  // The buttons wait for both the report and the rule, because the rule decides what the first
  // button does. The rank view takes a plain boolean, so an unknown rule is passed to it as false.
  return (
    <TitledPage isBottomSafe>
      <LoadedView load={load} take={setReport} renewOn={[EXAM_REPORT_KEY]} canPull>
        {(loaded) => (
          <View style={styles.content}>
            <Summary report={loaded} isScoreShown={isScoreShown} />
            {loaded.is_submit_show === YesOrNoEnum.YES ? (
              <PractiseRankView report={loaded} isScoreShown={isScoreShown === true} />
            ) : null}
            {isScoreShown ? <Scores report={loaded} /> : null}
            {loaded.small_course.length > 0 ? (
              <View style={styles.card}>
                <AnalysisSmallCourse smallCourse={loaded.small_course} />
              </View>
            ) : null}
            <Certificates certificates={certificates} />
          </View>
        )}
      </LoadedView>
      {report && isScoreShown !== undefined ? (
        <Actions id={readId(id)} report={report} isScoreShown={isScoreShown} />
      ) : null}
    </TitledPage>
  );
}

/**
 * Each successful load brings a new array, and that is what makes the effect below run again, even
 * if the certificates in it are the same.
 */
interface CertificatesProps {
  certificates: readonly CertBean[];
}

/** Shows the certificates that the exam has earned, once the learner looks at the page. */
const Certificates = observer(function Certificates({ certificates }: CertificatesProps) {
  // A page that lies under another one stays mounted, so without this check a certificate could
  // pop up over a different page.
  const isFocused = useIsFocused();
  // The settings may come later than the certificates.
  const isDue = globalStore.configStore.isShowMpSwitch() && isFocused;
  // A ref, because the set must outlast redraws without causing any. It belongs to this mounted
  // page, so a newly opened report starts with an empty one.
  const seen = useRef(new Set<string>());
  // Depending on both values makes the order of arrival irrelevant. If certificates come first,
  // isDue is false and takeNew isn't called, so they aren't counted as seen. Once isDue turns
  // true, the effect runs again and shows them. A renewal that brings the same certificates finds
  // them in the set.
  useEffect(() => {
    if (isDue) handleCerAlertView(takeNew(certificates, seen.current));
  }, [isDue, certificates]);
  return null;
});

/**
 * The card at the top. With scores shown, an attempt has either its score or the waiting picture,
 * depending on whether it still awaits marking; with scores hidden or unknown it has neither. The
 * link to earlier attempts needs a count above 1, since a count of 1 would lead to a list of this
 * attempt alone.
 */
function Summary({ report, isScoreShown }: Result) {
  const { name, score, test_status, user_answer_count, test_id } = report;
  const isWaiting = test_status === TestStatusEnum.WaitingReview;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.name} role="heading">
          {name}
        </Text>
        {isScoreShown && !isWaiting ? (
          <View style={styles.stamp}>
            <Image picture="module_practise_exam_score" style={styles.underline} />
            <Text style={styles.score}>{scoreText(score)}</Text>
          </View>
        ) : null}
        {isScoreShown && isWaiting ? (
          <Image picture="module_practise_exam_wait" style={styles.waiting} alt="待批阅" />
        ) : null}
      </View>
      <State report={report} isScoreShown={isScoreShown} />
      <Dashed style={styles.dashed} />
      <Fact label={itn("practiseSubmitTime")} value={formatTime(report.submit_time)} />
      <Fact label={itn("practiseAnswerTime")} value={formatSeconds(report.answer_time)} />
      {report.is_show_group === YesOrNoEnum.YES ? (
        <WechatJoinView
          title={report.group_name}
          type={report.group_type}
          url={report.group_url}
          isBuy
          viewStyle={styles.group}
        />
      ) : null}
      {user_answer_count > 1 ? (
        <Touchable
          style={styles.records}
          onPress={() => routeTo("practiseExamRecord", { id: test_id, title: name })}
        >
          <Text style={styles.recordsText}>{itn("practiseExamRecord")}</Text>
          <Image picture="module_practise_exam_arrow_ic" style={styles.arrow} />
        </Touchable>
      ) : null}
    </View>
  );
}

function State({ report: { audit, test_status }, isScoreShown }: Result) {
  // This has to come before the next check. Undefined is falsy too, so the message for hidden
  // scores would otherwise flash up while the rule is on its way.
  if (isScoreShown === undefined) return null;
  if (!isScoreShown) return <Text style={styles.submitted}>考试提交成功</Text>;
  // With audit on, the remark stays only while marking is awaited; a marked attempt falls through
  // to null. With audit off, the remark below shows whatever the status is.
  if (audit === YesOrNoEnum.YES && test_status === TestStatusEnum.WaitingReview)
    return <Hint text="考试含有主观题，该部分需等待老师批阅" />;
  return audit === YesOrNoEnum.NO ? <Hint text="本次考试中，主观题不进行批阅" /> : null;
}

const Fact = ({ label, value }: { label: string; value: string }) => (
  <Text style={styles.fact}>
    {label}：{value}
  </Text>
);

/**
 * Two rows of figures, drawn only when scores are shown. Scores pass through scoreText and carry a
 * unit, while the counts are printed as they come.
 */
const Scores = ({ report }: { report: ExamReportBean }) => (
  <>
    <Numbers
      items={[
        ["总分", scoreText(report.test_score)],
        ["客观题得分", scoreText(report.user_score)],
        ["主观题得分", scoreText(report.subjective_score)],
      ]}
      unit="分"
    />
    <Numbers
      items={[
        ["答对", report.right_count],
        ["答错", report.wrong_count],
        ["未作答", report.not_answer_count],
        ["主观题", report.short_answer_count],
      ]}
    />
  </>
);

/**
 * Labels serve as keys, so they must differ within one row. Each column has flex 1, which gives
 * three or four items equal widths. The unit is nested in the value's Text to share its line, and
 * therefore has to reset the bold weight.
 */
const Numbers = ({ items, unit = "" }: { items: [string, number | string][]; unit?: string }) => (
  <View style={[styles.card, styles.numbers]}>
    {items.map(([label, value]) => (
      <View key={label} style={styles.number}>
        <Text style={styles.value}>
          {value}
          <Text style={styles.unit}>{unit}</Text>
        </Text>
        <Text style={styles.label}>{label}</Text>
      </View>
    ))}
  </View>
);

/** Whether the learner may sit the exam again. */
function canRepeat({ times, user_answer_count, test_status, end_time }: ExamReportBean): boolean {
  // Zero times means no limit. With times at 3, a count of 2 allows another attempt and a count of
  // 3 doesn't.
  const hasTimes = times === 0 || user_answer_count < times;
  // Compared with the school's time, as the device clock may be wrong. The comparison is strict:
  // with an end of 1000, 999 still allows a repeat and 1000 doesn't.
  return hasTimes && isFinished(test_status) && end_time > schoolNow();
}

/**
 * The id is the attempt's and opens its paper, while a repeat goes by the exam's test_id.
 */
function Actions({ id, report, isScoreShown }: Result & { id: Id }) {
  // The flag is_analysis opens the paper for reading. Where scores are hidden the button leads to
  // the learner's own tab instead, so the marked paper isn't offered.
  const review = () => routeTo("practiseTestQuestion", { is_analysis: 1, report_id: id });
  return (
    <FooterButton>
      <BarButton
        type="ghost"
        onPress={isScoreShown ? review : () => globalRouter.switchTab("person")}
      >
        {isScoreShown ? "查看试卷" : "返回个人中心"}
      </BarButton>
      {canRepeat(report) ? (
        <BarButton
          type="primary"
          onPress={() => routeTo("practiseExamDetail", { id: report.test_id })}
        >
          重新考试
        </BarButton>
      ) : null}
    </FooterButton>
  );
}

/**
 * The underline is taken out of the flow at the stamp's own 90 by 63, so the score lies over it.
 * In numbers, paddingHorizontal overrides the card's padding of 16 at the sides, which leaves room
 * for four columns.
 */
const styles = {
  ...StyleSheet.create({
    content: { ...column, padding: 12, gap: 12 },
  }),
  ...ScaledStyleSheet.create({
    card: { padding: 16, borderRadius: 10, backgroundColor: "#fff" },
    head: { flexDirection: "row", minHeight: 56 },
    name: {
      flex: 1,
      fontSize: 18,
      lineHeight: 27,
      fontWeight: "bold",
      color: globalColors.titleColor,
    },
    stamp: { ...globalStyles.center, width: 90, height: 63, marginTop: -4 },
    underline: { position: "absolute", width: 90, height: 63 },
    score: { marginBottom: 16, fontSize: 32, fontWeight: "bold", color: "#F2554A" },
    waiting: { width: 64, height: 64 },
    submitted: { marginTop: 6, fontSize: 15, color: "#137333" },
    dashed: { marginTop: 14, marginBottom: 6 },
    fact: { marginTop: 8, fontSize: 13, color: globalColors.contentColor },
    group: { marginTop: 14, backgroundColor: "#F3FAF2" },
    records: { ...globalStyles.rowItemCenter, alignSelf: "flex-start", paddingTop: 14 },
    recordsText: { fontSize: 14, color: globalColors.mainTextColor },
    arrow: { width: 5, height: 9, marginLeft: 6 },
    numbers: { flexDirection: "row", paddingHorizontal: 4 },
    number: { flex: 1, alignItems: "center" },
    value: { fontSize: 20, fontWeight: "bold", color: globalColors.titleColor },
    unit: { fontSize: 12, fontWeight: "normal" },
    label: { marginTop: 6, fontSize: 12, color: globalColors.quietColor },
  }),
};
