/*
 * Chooses the footer of the exam page from the store's observable state, so it redraws when an
 * answer or a passing moment changes that state. Without an exam it draws nothing. Before sign-up
 * there is one button, disabled once the time is over; afterwards up to two buttons lead to the
 * report and into the exam.
 */
import { observer } from "mobx-react-lite";
import { schoolHours } from "../../../core/dates/format";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { YesOrNoEnum } from "../../../school/common/constants";
import { ExamStatusEnum } from "../../../school/exam/examVocabulary";
import { BarButton, FooterButton } from "../../../ui/page/FooterButton";
import type { ExamDetailStore } from "./ExamDetailStore";

/**
 * Typed as plain numbers so that `includes` accepts whatever code the school sends; an unknown
 * code gives no action button.
 */
const ACTIONS: number[] = Object.values(ExamStatusEnum);

/** The buttons to sign up for the exam, to sit it, and to see its report. */
export const ExamAction = observer(function ExamAction({ store }: { store: ExamDetailStore }) {
  const { exam, isClosed, isOver, enter, signUp } = store;
  if (!exam) return null;
  if (exam.is_apply !== YesOrNoEnum.YES) {
    return isOver ? (
      <FooterButton title="考试已结束" btnProps={{ disabled: true }} />
    ) : (
      <FooterButton title="立即报名" onSubmit={signUp} />
    );
  }

  const { last_report_id: id, exam_button, exam_title } = exam;
  const hasAction = ACTIONS.includes(exam_button);
  if (!id && !hasAction) return null;
  // A closed action only looks grey and stays pressable, since `enter` then tells the learner why
  // nothing happens, or asks the school again.
  return (
    <FooterButton>
      {id ? (
        <BarButton type="ghost" onPress={() => routeTo("practiseExamReport", { id })}>
          查看详情
        </BarButton>
      ) : null}
      {hasAction ? (
        <BarButton
          type="primary"
          style={isClosed && styles.closed}
          fontStyle={isClosed && styles.closedText}
          onPress={enter}
        >
          {schoolHours(exam_title)}
        </BarButton>
      ) : null}
    </FooterButton>
  );
});

const styles = ScaledStyleSheet.create({
  closed: { borderColor: "transparent", backgroundColor: globalColors.splitLineDark },
  closedText: { color: "#5F5F5F" },
});
