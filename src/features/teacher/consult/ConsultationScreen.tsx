/*
 * Lets the learner write a question to a teacher and sends it. The fields have no state of their
 * own: each change goes into a draft that is named after the teacher's id, and the fields show
 * what the draft holds. Submitting checks both fields and sends the draft. Only then does it empty
 * the older draft, tell the lists to load again and go back, so none of this happens when sending
 * throws.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { View } from "react-native";
import { showToast } from "../../../core/dialogs/dialogs";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { draftOf } from "../../../school/drafts";
import { orWritten } from "../../../school/justWritten";
import { TeacherApi } from "../../../school/teacher/TeacherApi";
import { FieldScroll } from "../../../ui/kit/FieldScroll";
import { Text, TextInput } from "../../../ui/kit/Text";
import { useErrand } from "../../../ui/kit/useErrand";
import { FooterButton } from "../../../ui/page/FooterButton";
import { TitledPage } from "../../../ui/page/TitledPage";
import { CONSULTING_CENTER_REFRESH } from "./consultEvents";

/**
 * Both serve as the toast for an empty field and as the beginning of its placeholder, which adds
 * the length limit.
 */
const SUBJECT = "请填写咨询的主题";
const CONTENT = "请输入咨询的内容";

/** Asks a teacher something. */
export default observer(function ConsultationScreen(props: ScreenProps<"consultation">) {
  const { id = 0 } = globalRouter.getParams(props);
  // The version before kept the subject by itself.
  const older = draftOf(`subject for teacher ${id}`, { text: "" });
  // A subject left in the older draft is the starting value here, so it isn't lost.
  const draft = draftOf(`question for teacher ${id}`, { subject: older.form.text, text: "" });
  const submit = useErrand(async (here) => {
    // The first empty field ends the submission, so when both are empty only the hint for the
    // subject appears.
    if (!draft.form.subject) return showToast(SUBJECT);
    if (!draft.form.text) return showToast(CONTENT);
    await draft.send(({ subject, text }) =>
      orWritten(text, TeacherApi.addTeacherConsult(id, subject, text), async () => {
        // Gives orWritten the learner's questions to compare with the text, under the name
        // `content` that it expects. This is the first page of the learner's questions under "0",
        // the value of the tab for all, and not just those to this teacher.
        const { list } = await TeacherApi.getMyConsult(1, "0");
        return list.map(({ details, created_at }) => ({ content: details, created_at }));
      }),
    );
    // Otherwise a subject from the older draft would turn up again as the start of the next
    // question.
    older.change({ text: "" });
    sendEvent(CONSULTING_CENTER_REFRESH, true);
    here(() => globalRouter.goBack());
  });
  return (
    <TitledPage isBottomSafe>
      <FieldScroll keyboardDismissMode="on-drag" contentContainerStyle={formColumn}>
        <View style={styles.card}>
          <FieldLabel>咨询主题</FieldLabel>
          <TextInput
            style={styles.input}
            aria-label="咨询主题"
            placeholderTextColor={globalColors.quietColor}
            placeholder={`${SUBJECT}，限20个字符`}
            maxLength={20}
            value={draft.form.subject}
            onChangeText={(subject) => draft.change({ subject })}
          />
          <FieldLabel>咨询内容</FieldLabel>
          <TextInput
            style={[styles.input, styles.content]}
            aria-label="咨询内容"
            placeholderTextColor={globalColors.quietColor}
            placeholder={`${CONTENT}，限500个字符`}
            maxLength={500}
            multiline
            value={draft.form.text}
            onChangeText={(text) => draft.change({ text })}
          />
        </View>
      </FieldScroll>
      {/* After a failure what was typed stays. */}
      <FooterButton title={itn("release")} onSubmit={submit} />
    </TitledPage>
  );
});

/**
 * The star marks a field that submit insists on. It is nested in the label's Text so that both run
 * in one line.
 */
const FieldLabel = ({ children }: { children: ReactNode }) => (
  <Text style={styles.label}>
    <Text style={styles.star}>*</Text>
    {children}
  </Text>
);

/**
 * `content` comes after `input` in the style array and overrides its bottom margin of 20 with 0,
 * as it is the last thing in the card. Android centres the text of a tall field unless
 * `textAlignVertical` says otherwise.
 */
const styles = ScaledStyleSheet.create({
  card: { margin: 15, padding: 15, borderRadius: 8, backgroundColor: "#fff" },
  label: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  star: { color: globalColors.mainColor },
  input: {
    marginTop: 10,
    marginBottom: 20,
    padding: 12,
    borderRadius: 6,
    fontSize: 14,
    color: globalColors.titleColor,
    backgroundColor: globalColors.backgroundColor,
  },
  content: { height: 200, marginBottom: 0, textAlignVertical: "top" },
});
