/*
 * Shows the remark on a lesson or lets the learner write one. A teacher gets the loaded
 * `t_remark`; a learner gets the input until `s_remark` is known to be filled, and from then on
 * the remark itself. Typed text lives in a draft, apart from `s_remark`, which holds what the
 * server returned. Submitting sends the draft, announces the change to the calendar list and goes
 * back.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { showToast } from "../../core/dialogs/dialogs";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { orFound } from "../../core/http/lost/lostAnswers";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalColors, globalStyles } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { draftOf } from "../../school/drafts";
import { ScheduleApi } from "../../school/schedule/ScheduleApi";
import { UPDATE_COURSE_CALENDAR_LIST } from "../../school/study/studyVocabulary";
import { Text, TextInput } from "../../ui/kit/Text";
import { useErrand } from "../../ui/kit/useErrand";
import { BarButton, FooterButton } from "../../ui/page/FooterButton";
import { SloganWrapper } from "../../ui/page/SloganWrapper";
import { TitledPage } from "../../ui/page/TitledPage";
import { LoadedView } from "../../ui/states/LoadedView";

/**
 * Limits the input and appears in the counter, so the two agree. The counter uses the string's
 * `length`, in which many emoji count as two.
 */
const LONGEST = 200;

/** What the learner says of a lesson, once, or what the teacher says of the learner. */
export default observer(function ScheduleCommentScreen(props: ScreenProps<"scheduleComment">) {
  const { id = "", type = "", role } = globalRouter.getParams(props);
  // Does two jobs: it is the text to show, and when it isn't empty it means that the learner has
  // already commented.
  const [s_remark, setRemark] = useState("");
  // The key contains both type and id, so drafts for different lessons don't mix.
  const draft = draftOf(`comment on lesson ${type} ${id}`, { text: "" });
  const seat = { type, student_times_id: id };
  // Besides returning the comment for `LoadedView`, it sets `s_remark`. For a learner that is what
  // swaps the input for the finished remark, possibly while the page is already in use.
  const load = async () => {
    const comment = await ScheduleApi.getCommentPeriods(seat);
    setRemark(comment.s_remark);
    return comment;
  };
  // For a teacher `LoadedView` calls `load`, so the effect below leaves it alone and the request
  // isn't made twice on opening.
  const isTeacher = role === "teacher";
  useEffect(() => {
    // The learner can write at once, even if the lesson can't be loaded.
    if (!isTeacher) load().catch(() => undefined);
  }, []);

  // An existing remark ends the errand before anything is sent. `orFound` gets a second way to an
  // answer besides the request: it loads the comment again and returns the stored `s_remark`.
  const submit = useErrand(async (here) => {
    if (s_remark) return showToast("已评价");
    await draft.send(({ text }) =>
      orFound(
        ScheduleApi.commentPeriods({ ...seat, s_remark: text }),
        async () => (await load()).s_remark,
      ),
    );
    // These steps wait for the sending, so a failure there skips the message, the event and the
    // way back, and the learner stays with the text.
    showToast("评价成功");
    sendEvent(UPDATE_COURSE_CALENDAR_LIST);
    here(() => globalRouter.goBack());
  });
  // In the input the return key closes the keyboard instead of starting a new line, because of
  // `blurAndSubmit`. It doesn't send the comment; that takes the button in the footer.
  return (
    <TitledPage isShowBottomLine isBottomSafe>
      {isTeacher ? (
        <LoadedView load={load}>{({ t_remark }) => <Remark text={t_remark} />}</LoadedView>
      ) : s_remark ? (
        <Remark text={s_remark} />
      ) : (
        <SloganWrapper style={styles.page}>
          <View style={styles.field}>
            <TextInput
              style={styles.input}
              multiline
              maxLength={LONGEST}
              submitBehavior="blurAndSubmit"
              returnKeyType="done"
              placeholder="请输入对本次课的评价"
              aria-label="对本次课的评价"
              value={draft.form.text}
              onChangeText={(text) => draft.change({ text })}
            />
            <Text style={styles.count}>
              {draft.form.text.length}/{LONGEST}
            </Text>
          </View>
        </SloganWrapper>
      )}
      <FooterButton>
        <BarButton onPress={() => globalRouter.goBack()}>取消</BarButton>
        <BarButton type="primary" onPress={submit}>
          提交评价
        </BarButton>
      </FooterButton>
    </TitledPage>
  );
});

/**
 * Shared by both roles, so a teacher's remark and a learner's look the same.
 */
const Remark = ({ text }: { text: string }) => (
  <SloganWrapper style={styles.page}>
    <View style={styles.remark}>
      <Text style={styles.text}>{text}</Text>
    </View>
  </SloganWrapper>
);

/**
 * Gives the finished remark and the input the same frame. `as const` keeps the literal types,
 * which the style sheet may need when the object is spread.
 */
const box = {
  ...formColumn,
  borderRadius: 8,
  backgroundColor: globalColors.backgroundColor,
} as const;

/**
 * `field` has a fixed height of 160. The input takes what the counter leaves of it, so the counter
 * stays at the bottom however long the text is.
 */
const styles = ScaledStyleSheet.create({
  page: { padding: 15, backgroundColor: "#fff" },
  remark: { ...box, padding: 12 },
  text: { fontSize: 15, lineHeight: 24, color: globalColors.titleColor, ...globalStyles.wordBreak },
  field: { ...box, height: 160 },
  input: {
    flex: 1,
    padding: 12,
    fontSize: 14,
    lineHeight: 21,
    color: globalColors.titleColor,
    textAlignVertical: "top",
  },
  count: {
    padding: 12,
    paddingTop: 0,
    textAlign: "right",
    fontSize: 12,
    color: globalColors.quietColor,
  },
});
