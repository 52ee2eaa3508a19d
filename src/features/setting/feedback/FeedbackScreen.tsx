/*
 * Lets the learner write a text, add pictures and send both to the school. Text and picture paths
 * live in a draft outside the component, and each edit goes through `draft.change`, which the
 * observer then shows. Sending takes the form from the draft, and a success is followed by a
 * toast, an event for the learner's list, and the way back.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { showToast } from "../../../core/dialogs/dialogs";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { globalRouter } from "../../../core/router/RouterManager";
import { globalColors } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { draftOf } from "../../../school/drafts";
import { orWritten } from "../../../school/justWritten";
import { FieldScroll } from "../../../ui/kit/FieldScroll";
import { TextInput } from "../../../ui/kit/Text";
import { useErrand } from "../../../ui/kit/useErrand";
import { FooterButton } from "../../../ui/page/FooterButton";
import { TitledPage } from "../../../ui/page/TitledPage";
import { PathUploader } from "../../../ui/upload/PathUploader";
import { picks } from "../../../ui/upload/picks";
import { SettingApi } from "../SettingApi";
import { MyFeedbackRefresh } from "./MyFeedbackRefresh";

/** Tells the school what is wrong, or what is missing. */
export default observer(function FeedbackScreen() {
  // The second argument is the empty form: no text and no pictures.
  const draft = draftOf("feedback", { text: "", paths: [] as string[] });
  const submit = useErrand(async (here) => {
    // A picture that is still being uploaded has no path in the draft yet, so sending now would
    // leave it out.
    if (!picks.areDone()) return;
    // The form comes in as an argument, so text and paths belong to the same moment. If the
    // sending fails, the error ends the errand here, and neither the toast nor the event follows.
    await draft.send(({ text, paths }) => {
      // The paths travel as one string: two pictures give a JSON array such as
      // `["a.png","b.png"]`, while none give an empty string and not `[]`.
      const sent = SettingApi.setFeedback(text, paths.length > 0 ? JSON.stringify(paths) : "");
      // The request is already under way when `orWritten` gets it. The last argument fetches the
      // first page of the learner's feedback, where the text can be looked for if no answer comes.
      return orWritten(text, sent, async () => (await SettingApi.getMyFeedback(1)).list);
    });
    showToast("反馈成功");
    // `MyFeedbackScreen` names this event among its refresh keys, so a list that is open below
    // this page fetches the new entry.
    sendEvent(MyFeedbackRefresh, true);
    here(() => globalRouter.goBack());
  });
  return (
    <TitledPage isBottomSafe>
      <FieldScroll style={styles.page} contentContainerStyle={[formColumn, styles.form]}>
        <View style={styles.box}>
          <TextInput
            style={styles.input}
            multiline
            maxLength={300}
            value={draft.form.text}
            onChangeText={(text) => draft.change({ text })}
            placeholder="请输入您的问题或反馈......"
            aria-label={itn("feedback")}
          />
        </View>
        <PathUploader
          showTip={false}
          paths={() => draft.form.paths}
          onChange={(paths) => draft.change({ paths })}
        />
      </FieldScroll>
      <FooterButton title="提交反馈" onSubmit={submit} />
    </TitledPage>
  );
});

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  form: { gap: 20, padding: 16 },
  box: {
    height: 156,
    padding: 12,
    borderRadius: 5,
    backgroundColor: globalColors.backgroundColor,
  },
  input: {
    flex: 1,
    padding: 0,
    fontSize: 14,
    lineHeight: 20,
    textAlignVertical: "top",
    color: globalColors.titleColor,
  },
});
