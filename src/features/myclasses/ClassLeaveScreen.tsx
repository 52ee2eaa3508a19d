/*
 * Sends a learner's request for leave from one lesson. The route parameters name the class, course
 * and lesson, and the reason is kept in a draft that belongs to the lesson. Submitting checks the
 * draft, posts it together with the ids, confirms with a toast, tells the lesson lists to reload
 * and goes back. A refused request leaves the form and its text in place.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { showToast } from "../../core/dialogs/dialogs";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { orRenew } from "../../core/http/lost/lostAnswers";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalColors, globalStyles } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { draftOf } from "../../school/drafts";
import { globalStore } from "../../school/globalStore";
import { StudyApi } from "../../school/study/StudyApi";
import { UPDATE_COURSE_STUDY_DETAIL } from "../../school/study/studyVocabulary";
import { Image } from "../../ui/kit/Image";
import { Text, TextInput } from "../../ui/kit/Text";
import { useErrand } from "../../ui/kit/useErrand";
import { FooterButton } from "../../ui/page/FooterButton";
import { SloganWrapper } from "../../ui/page/SloganWrapper";
import { TitledPage } from "../../ui/page/TitledPage";

/**
 * Serves both as the placeholder and as the toast for an empty form.
 */
const HINT = "请输入请假原因";

/** Asks for leave from a lesson of a class. */
export default observer(function ClassLeaveScreen(props: ScreenProps<"classLeave">) {
  const params = globalRouter.getParams(props);
  const { class_id = 0, course_id = 0, course_periods_id = 0 } = params;
  // The key contains the lesson, so a reason typed for one lesson doesn't turn up in the form of
  // another. Addresses without a lesson share the key that ends in 0.
  const draft = draftOf(`leave from lesson ${course_periods_id}`, { text: "" });
  const submit = useErrand(async (here) => {
    // An empty reason ends the errand before anything is sent.
    if (!draft.form.text) return showToast(HINT);
    // The account is read when the learner submits, not when the page is drawn.
    const uid = globalStore.accountStore.user_id;
    const lesson = { uid, class_id, course_id, course_periods_id };
    /** The lessons load again, and show whether the learner has leave. */
    const goToLessons = () => {
      // The event is sent outside `here`, so the reload doesn't depend on whether the way back is
      // still taken. Listeners must get it once for each successful request.
      sendEvent(UPDATE_COURSE_STUDY_DETAIL, true);
      here(() => globalRouter.goBack());
    };
    // If this rejects, the toast and the way back below are skipped and the learner stays on the
    // form. `orRenew` gets `goToLessons` too, so it can leave the form in the same way without the
    // toast for success.
    await draft.send(({ text }) =>
      orRenew(StudyApi.postAppLeave({ leave_cause: text, ...lesson }), goToLessons),
    );
    showToast("请假申请提交成功");
    goToLessons();
  });
  // `is_approve` may arrive as text, hence the conversion: "1" and 1 both show the notice about
  // the head teacher's approval, while a missing value becomes NaN and hides it.
  return (
    <TitledPage isBottomSafe>
      <SloganWrapper>
        <View style={styles.lesson}>
          <Text style={styles.course}>{params.course_title}</Text>
          <Text style={styles.period}>{params.period_title}</Text>
        </View>
        <TextInput
          style={styles.input}
          multiline
          placeholder={HINT}
          value={draft.form.text}
          onChangeText={(text) => draft.change({ text })}
        />
      </SloganWrapper>
      {Number(params.is_approve) === 1 ? (
        <View style={styles.notice}>
          <Image picture="module_myclasses_leave_tip_ic" style={styles.icon} />
          <Text style={styles.noticeText}>请假需要班主任审核，确定请假吗？</Text>
        </View>
      ) : null}
      <FooterButton title="提交" onSubmit={submit} />
    </TitledPage>
  );
});

/**
 * `textAlignVertical` matters on Android, where a multiline input that is taller than its text
 * would otherwise centre it.
 */
const styles = ScaledStyleSheet.create({
  lesson: { ...formColumn, paddingHorizontal: 15, backgroundColor: "#fff" },
  course: {
    paddingVertical: 14,
    fontSize: 16,
    lineHeight: 24,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  period: {
    paddingVertical: 14,
    borderTopWidth: 1,
    borderTopColor: globalColors.splitLine,
    fontSize: 14,
    lineHeight: 21,
    color: globalColors.contentColor,
  },
  input: {
    ...formColumn,
    height: 180,
    marginTop: 10,
    padding: 15,
    fontSize: 15,
    lineHeight: 22,
    color: globalColors.titleColor,
    textAlignVertical: "top",
    backgroundColor: "#fff",
  },
  notice: { ...globalStyles.rowCenter, gap: 6, padding: 10 },
  icon: { width: 16, height: 16 },
  noticeText: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: globalColors.mainTextColor },
});
