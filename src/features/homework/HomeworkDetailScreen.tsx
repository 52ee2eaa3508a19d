/*
 * Shows the particulars of one homework and, under them, a button that leads to its questions or
 * its report. `LoadedView` loads the detail and hands it to `Detail` for the text and to `Action`
 * for the button. The event of a hand-in is used twice: it is listed in `renewOn`, and it sets
 * `isDone`, so that the button changes without waiting for a new reply.
 */
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import type { Id } from "../../core/beans";
import { schoolTime } from "../../core/dates/format";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { globalRouter, routeTo } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalColors, globalStyles } from "../../core/style/colors";
import { column } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { NoOrYesEnum, YesOrNoEnum } from "../../school/common/constants";
import { ClassLiveStatusText } from "../../school/course/courseVocabulary";
import { HWSTATUS } from "../../school/practise/practiseVocabulary";
import { Text } from "../../ui/kit/Text";
import { FooterButton } from "../../ui/page/FooterButton";
import { TitledPage } from "../../ui/page/TitledPage";
import { LoadedView } from "../../ui/states/LoadedView";
import { HomeworkApi } from "./HomeworkApi";
import type { HomeworkBean } from "./homeworkBeans";
import { DEADLINE, HOMEWORK_DONE } from "./homeworkVocabulary";
import { lessonOf } from "./lessonOf";

/** What a homework asks for, with the way to its questions or its report. */
export default function HomeworkDetailScreen(props: ScreenProps<"homeworkDetail">) {
  // A route without an id falls back to 0.
  const { id = 0 } = globalRouter.getParams(props);
  // Handed in on the page above, which is known here before the school's answer says so.
  const [isDone, setDone] = useState(false);
  // Listens from mount to unmount, and takes the listener off again so that it doesn't outlive the
  // page. `isDone` isn't set back to false anywhere, so an older reply that still says "not handed
  // in" can't bring the answer button back.
  useEffect(() => {
    const handIn = addEventListener(HOMEWORK_DONE, () => setDone(true));
    return () => handIn.remove();
  }, []);
  return (
    <TitledPage isBottomSafe>
      <LoadedView load={() => HomeworkApi.getDetail(id)} renewOn={[HOMEWORK_DONE]}>
        {(detail) => (
          <>
            <ScrollView style={globalStyles.flex} contentContainerStyle={styles.content}>
              <Detail detail={detail} />
            </ScrollView>
            <Action id={id} status={detail.status} isDone={isDone} />
          </>
        )}
      </LoadedView>
    </TitledPage>
  );
}

/**
 * The button depends on what the school has said and on what this page has heard itself, so both
 * are passed.
 */
interface ActionProps {
  /** The id from the route. The detail may come with another one. */
  id: Id;
  /**
   * The state in the loaded detail, which can lag behind `isDone`.
   */
  status: number;
  /**
   * Once true, it outweighs `status`, except for a homework that was taken back.
   */
  isDone: boolean;
}

/**
 * With `NOSUBMIT` and `isDone` false the button leads to the questions. The same status with
 * `isDone` true leads to the report. An expired homework falls into the last branch and gets the
 * answer button too.
 */
function Action({ id, status, isDone }: ActionProps) {
  // Checked first, so that a homework taken back has no button even if it was handed in on this
  // page.
  if (status === HWSTATUS.HASWITHDRAWN) return null;
  // After the deadline the answering page itself sends the learner back.
  return isDone || status === HWSTATUS.NOREVIEW || status === HWSTATUS.ISREVIEW ? (
    <FooterButton title="查看报告" onSubmit={() => routeTo("homeworkReport", { id })} />
  ) : (
    <FooterButton title="立即答题" onSubmit={() => routeTo("answer", { id })} />
  );
}

/**
 * The rows about the lesson depend on `hw_type`: course and period for one kind, the arranged
 * lesson with its time for the other. `filter(Boolean)` drops an empty lesson or time, so that
 * `join` leaves no blank line. A dash stands for a period without a name and for a homework
 * without a score.
 */
const Detail = observer(function Detail({ detail }: { detail: HomeworkBean }) {
  return (
    <View style={styles.sheet}>
      <Text style={styles.name} role="heading">
        {detail.hw_name}
      </Text>
      {detail.hw_type === YesOrNoEnum.YES ? (
        <>
          <Row label={itn("attributionCourse")}>{detail.title}</Row>
          <Row label={itn("attributionPeriod")}>{detail.periods_name || "-"}</Row>
        </>
      ) : (
        <>
          <Row label="所属课次">
            {[lessonOf(detail), detail.arrange_detail.arrange_time].filter(Boolean).join("\n")}
          </Row>
          <Row label="课次类型">{ClassLiveStatusText[detail.hw_class_type]}</Row>
        </>
      )}
      <Row label={itn("limitTime")}>{schoolTime(detail.end_time, DEADLINE)}</Row>
      <Row label="题目数量">{detail.ques_count}</Row>
      <Row label="作业总分">{detail.is_set_score === NoOrYesEnum.NO ? "-" : detail.score}</Row>
      <Row label="作业备注">{detail.hw_remark}</Row>
    </View>
  );
});

/**
 * The label has a fixed width and the value takes the rest, so the values line up below each other
 * and long ones wrap in their own column.
 */
const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{children}</Text>
  </View>
);

const styles = ScaledStyleSheet.create({
  content: { ...column, padding: 12 },
  sheet: { padding: 18, gap: 14, borderRadius: 10, backgroundColor: "#fff" },
  name: { fontSize: 18, lineHeight: 27, fontWeight: "bold", color: globalColors.titleColor },
  row: { flexDirection: "row", gap: 16 },
  label: { width: 64, fontSize: 14, lineHeight: 22, color: globalColors.quietColor },
  value: { flex: 1, fontSize: 14, lineHeight: 22, color: globalColors.titleColor },
});
